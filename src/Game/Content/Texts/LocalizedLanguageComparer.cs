namespace Emberway;

/// <summary>Lets maps be keyed by language without boxing.</summary>
public sealed class LocalizedLanguageComparer : IEqualityComparer<LocalizedLanguage>
{
    public bool Equals(LocalizedLanguage x, LocalizedLanguage y) => (int)x == (int)y;

    public int GetHashCode(LocalizedLanguage language) => ((int)language).GetHashCode();
}
