namespace Emberway.Forge;

/// <summary>
/// Three or four tones, in half tones above the key's first step. Written as the number of its root step; the tones come from the scale, or are
/// forced with M (major), m (minor), s (suspended fourth); 7 adds the seventh.
/// </summary>
public sealed class Chord
{
    readonly List<int> tones;

    Chord(List<int> tones) => this.tones = tones;

    public int Root => tones[0];

    public IReadOnlyList<int> Tones => tones;

    public static Chord Read(Scale scale, string text)
    {
        var end = text.AsSpan().IndexOfAnyInRange('1', '7') + 1;
        var name = text[..end];
        var kind = text[end..];
        var root = scale.Read(name);
        var step = name[^1] - '1';
        var shift = root - scale[step];
        int Above(int steps) => scale[step + steps] + shift;
        var tones = new List<int> { root, Above(2), Above(4) };
        if (kind.Contains('M'))
            (tones[1], tones[2]) = (root + 4, root + 7);
        else if (kind.Contains('m'))
            (tones[1], tones[2]) = (root + 3, root + 7);
        else if (kind.Contains('s'))
            (tones[1], tones[2]) = (root + 5, root + 7);
        if (kind.Contains('7'))
            tones.Add(kind.Contains('M') ? root + 10 : Above(6));
        return new Chord(tones);
    }

    /// <summary>The chord tone with the number 1, 3, 5 or 7, as musicians count; from 8 on an octave higher.</summary>
    public int Tone(int number)
    {
        var octave = (number - 1) / 7;
        var place = (number - 1) % 7 / 2;
        if ((number - 1) % 7 % 2 != 0 || place >= tones.Count)
            throw new ForgeException($"a chord of {tones.Count} tones has no tone {number}");
        return tones[place] + 12 * octave;
    }
}
