namespace Emberway;

/// <summary>The names are also those of the text tables and the flag sprites.</summary>
public enum LocalizedLanguage
{
    English = 0,
    Chinese = 1,
    Korean = 2,
    Japanese = 3,
    German = 4,
    Spanish = 5,
    French = 6,
    Italian = 7,
    Portuguese = 8,
    Russian = 9,
    Count = 10,
}
