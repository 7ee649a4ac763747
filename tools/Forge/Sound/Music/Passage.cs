namespace Emberway.Forge;

/// <summary>
/// Some bars of a tune: its chords, one per bar ("1 4 5" or, for two in a bar, "1 4+5"), and what is played over them. The steps of a bar share its
/// time evenly: in "1 - 2 3" the first note is as long as the other two together; "-" holds a note, "." is a rest.
/// </summary>
public sealed class Passage
{
    static readonly int[] Divisions = [1, 2, 3, 4, 6, 8, 12, 16];
    readonly Scale scale;
    readonly int tonic;
    readonly int beatsPerBar;
    readonly Chord[][] chords;

    public Passage(Scale scale, int tonic, int beatsPerBar, string chords)
    {
        (this.scale, this.tonic, this.beatsPerBar) = (scale, tonic, beatsPerBar);
        this.chords =
        [
            .. chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(bar => Array.ConvertAll(bar.Split('+'), name => Chord.Read(scale, name))),
        ];
    }

    public List<Note> Notes { get; } = [];

    public int Beats => chords.Length * beatsPerBar;

    /// <summary>Adds a melody in steps of the scale.</summary>
    public Passage Sing(Player player, string melody, double strength = 1)
    {
        var first = player.Near(tonic);
        Lay(player, melody, strength, (text, _) => first + scale.Read(text));
        return this;
    }

    /// <summary>Adds a figure in tones of the current chord: 1, 3, 5, 8, 10 and so on.</summary>
    public Passage Figure(Player player, string figure, double strength = 1)
    {
        Lay(player, figure, strength, (text, chord) =>
        {
            var number = text.TrimEnd(',');
            return player.Near(tonic + chord.Root) + chord.Tone(int.Parse(number)) - chord.Root - 12 * (text.Length - number.Length);
        });
        return this;
    }

    /// <summary>Adds whole chords, with each tone in the nearest octave, so that one chord flows into the next.</summary>
    public Passage Hold(Player player, double strength = 1)
    {
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var length = beatsPerBar / (double)chords[bar].Length;
            for (var part = 0; part < chords[bar].Length; part++)
                foreach (var tone in chords[bar][part].Tones)
                    Notes.Add(new Note(player, bar * beatsPerBar + part * length, length, player.Near(tonic + tone), strength));
        }

        return this;
    }

    /// <summary>Adds a rhythm: "x" is a beat, "X" a strong one, "o" a soft one. Its bars are repeated.</summary>
    public Passage Beat(Player player, string rhythm, double strength = 1)
    {
        var bars = rhythm.Split('|', StringSplitOptions.TrimEntries);
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var steps = bars[bar % bars.Length];
            Check(steps.Length, rhythm);
            for (var i = 0; i < steps.Length; i++)
            {
                var force = steps[i] switch
                {
                    'X' => 1.0,
                    'x' => 0.7,
                    'o' => 0.4,
                    '.' => 0,
                    _ => throw new ForgeException($"'{steps[i]}' in '{rhythm}' is no beat"),
                };
                if (force > 0)
                    Notes.Add(new Note(player, (bar + i / (double)steps.Length) * beatsPerBar, 0.5, player.Middle, force * strength));
            }
        }

        return this;
    }

    void Lay(Player player, string line, double strength, Func<string, Chord, int> key)
    {
        var bars = line.Split('|', StringSplitOptions.TrimEntries);
        if (chords.Length % bars.Length != 0)
            throw new ForgeException($"'{line}' has {bars.Length} bars, its chords {chords.Length}");
        Note? open = null;
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var steps = bars[bar % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            Check(steps.Length, bars[bar % bars.Length]);
            var length = beatsPerBar / (double)steps.Length;
            for (var i = 0; i < steps.Length; i++)
            {
                if (steps[i] == "-")
                {
                    open = open is { } held ? held with { Beats = held.Beats + length } : throw new ForgeException($"'{line}' begins with a held note");
                    continue;
                }

                Close(ref open);
                if (steps[i] == ".")
                    continue;
                var chord = chords[bar][i * chords[bar].Length / steps.Length];
                var stress =
                    i == 0 ? 1
                    : i * 2 == steps.Length ? 0.93
                    : 0.86;
                open = new Note(player, bar * beatsPerBar + i * length, length, key(steps[i], chord), strength * stress);
            }
        }

        Close(ref open);
    }

    void Close(ref Note? open)
    {
        if (open is { } note)
            Notes.Add(note);
        open = null;
    }

    static void Check(int steps, string bar)
    {
        if (!Divisions.Contains(steps))
            throw new ForgeException($"{steps} steps don't fit into the bar '{bar}'");
    }
}
