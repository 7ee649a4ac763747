namespace Emberway.Forge;

/// <summary>The hero's own melody. Most tunes quote it somewhere: whole, slowed down, in minor, or only its first leap.</summary>
public static class HeroTheme
{
    public const string Call = "1 - - 5 3 - 2 3 | 5 - - - 4 3 2 - | 3 - - 1 3 - 4 5 | 6 - - - 5 - - -";
    public const string Answer = "1' - - 7 6 - 5 3 | 4 - - 3 2 - 1 2 | 3 - - 1 2 - 7, - | 1 - - - - - - -";
    public const string Chords = "1 5 1 4+5 6 2 1+5 1";
}
