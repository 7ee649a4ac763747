namespace Emberway.Forge;

/// <summary>The frequencies of a mouth's three resonances for one vowel.</summary>
public sealed record Vowel(double First, double Second, double Third)
{
    public static readonly Vowel Ah = new(730, 1090, 2440);
    public static readonly Vowel Eh = new(530, 1840, 2480);
    public static readonly Vowel Ee = new(270, 2290, 3010);
    public static readonly Vowel Oh = new(570, 840, 2410);
    public static readonly Vowel Oo = new(300, 870, 2240);
}
