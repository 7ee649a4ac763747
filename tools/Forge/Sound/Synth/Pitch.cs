namespace Emberway.Forge;

public static class Pitch
{
    const string Letters = "C D EF G A B";

    /// <summary>The frequency in hertz of a note such as "A4", "F#3" or "Eb5".</summary>
    public static double Of(string note)
    {
        var letter = Letters.IndexOf(note[0]);
        if (letter < 0 || !char.IsDigit(note[^1]))
            throw new ForgeException($"'{note}' is no note");
        var shift =
            note.Length == 3
                ? note[1] == '#'
                    ? 1
                    : -1
                : 0;
        return Of((note[^1] - '0' + 1) * 12 + letter + shift);
    }

    /// <summary>The frequency in hertz of a key, counted in half tones; 69 is the A to which orchestras tune.</summary>
    public static double Of(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);
}
