namespace Emberway.Forge;

/// <summary>An instrument and its position in the room.</summary>
/// <param name="Voice">Creates one note from its pitch, its seconds, and 1 or 2 for the two sides of a wide instrument.</param>
/// <param name="Middle">The key around which the instrument plays; 60 is middle C.</param>
public sealed record Player(Func<double, double, int, Sound> Voice, int Middle, double Volume, double Hall = 0.25, double Side = 0, bool Wide = false)
{
    /// <summary>The same instrument, an octave lower.</summary>
    public Player Low => this with { Middle = Middle - 12 };

    /// <summary>The tone in the octave nearest to the instrument's middle.</summary>
    public int Near(int tone) => tone + 12 * (int)Math.Floor((Middle + 5.5 - tone) / 12);
}
