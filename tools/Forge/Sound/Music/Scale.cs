namespace Emberway.Forge;

/// <summary>The seven steps of a key, in half tones above the first step.</summary>
public sealed class Scale(params int[] steps)
{
    public static readonly Scale Major = new(0, 2, 4, 5, 7, 9, 11);
    public static readonly Scale Minor = new(0, 2, 3, 5, 7, 8, 10);
    public static readonly Scale Dorian = new(0, 2, 3, 5, 7, 9, 10);

    /// <summary>Half tones above the first step; steps below 0 and above 6 lie in other octaves.</summary>
    public int this[int step] => steps[(step % 7 + 7) % 7] + 12 * (int)Math.Floor(step / 7.0);

    /// <summary>Reads a step such as "5", "#4", "b7," (an octave lower) or "1'" (an octave higher).</summary>
    public int Read(string text)
    {
        var shift = text[0] switch
        {
            '#' => 1,
            'b' => -1,
            _ => 0,
        };
        var rest = shift == 0 ? text : text[1..];
        if (rest[0] is < '1' or > '7' || rest.Skip(1).Any(mark => mark is not ('\'' or ',')))
            throw new ForgeException($"'{text}' is no step of a scale");
        return this[rest[0] - '1'] + shift + 12 * (rest.Count(mark => mark == '\'') - rest.Count(mark => mark == ','));
    }
}
