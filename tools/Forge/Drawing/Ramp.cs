namespace Emberway.Forge;

/// <summary>
/// A material's colours: 0 is its outline, 1 to 5 go from cold shadow to warm light. Palettes replace whole ramps, so that the same drawing can be
/// shown in other colours.
/// </summary>
public sealed class Ramp
{
    public const int Tones = 6;
    readonly uint[] colours;

    public Ramp(string name, uint shadow, uint dark, uint middle, uint light, uint shine)
        : this(name, [Outline(shadow), shadow, dark, middle, light, shine]) { }

    Ramp(string name, uint[] colours)
    {
        Name = name;
        this.colours = colours;
    }

    public string Name { get; }

    public Ink this[int tone] => new(this, Math.Clamp(tone, 0, Tones - 1));

    /// <summary>The same colours under another name, for a part that variations recolour separately.</summary>
    public Ramp As(string name) => new(name, colours);

    /// <summary>A ramp with every colour changed by the given function, for example for another light.</summary>
    public Ramp In(string light, Func<uint, uint> change) => new($"{Name} {light}", [.. colours.Select(change)]);

    public uint Colour(int tone) => colours[tone];

    public override string ToString() => Name;

    static uint Outline(uint colour)
    {
        var red = (colour >> 16 & 255) * 50 / 100;
        var green = (colour >> 8 & 255) * 46 / 100;
        var blue = (colour & 255) * 62 / 100;
        return red << 16 | green << 8 | blue;
    }
}
