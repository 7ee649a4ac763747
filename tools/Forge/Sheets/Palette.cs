namespace Emberway.Forge;

/// <summary>
/// Colour rows for indexed sheets: ten ramps of six columns, then black and white. The first row has the original colours, each further row replaces
/// some ramps. All sheets have their tones in the same columns, so one animated palette (frost, fire) fits all.
/// </summary>
public sealed class Palette(string name, params Ramp[] ramps)
{
    public const int Columns = 64;
    const int Black = 61;
    const int White = 62;

    readonly List<Ramp> slots = [.. ramps];
    readonly List<(Ramp From, Ramp To)[]> rows =
    [
        [],
    ];
    readonly Dictionary<int, Func<Ramp, Ramp>> moods = [];

    /// <summary>The palette's path among the resources.</summary>
    public string Path => $"Palettes/{name}";

    /// <summary>Adds a row in which some ramps are replaced by others.</summary>
    public Palette Row(params (Ramp From, Ramp To)[] changes)
    {
        rows.Add(changes);
        return this;
    }

    /// <summary>Adds a row in which the same rule changes every ramp, as for a season or a time of day.</summary>
    public Palette Row(Func<Ramp, Ramp> mood)
    {
        moods.Add(rows.Count, mood);
        rows.Add([]);
        return this;
    }

    /// <summary>The column of an ink; a new ramp takes the next free place.</summary>
    public byte Column(Ink ink)
    {
        if (ink.IsNone)
            return 0;
        if (ink.Ramp is not { } ramp)
            return ink == Ink.Black ? (byte)Black
                : ink == Ink.White ? (byte)White
                : throw new ForgeException($"{Path} can't hold the plain colour #{ink.Colour:x8}; draw with ramps");
        var slot = slots.IndexOf(ramp);
        if (slot < 0)
        {
            slot = slots.Count;
            slots.Add(ramp);
        }
        if (slot >= 10)
            throw new ForgeException($"{Path} needs more than ten ramps: {string.Join(", ", slots)}");
        return (byte)(1 + slot * Ramp.Tones + ink.Tone);
    }

    public void Write(Outputs outputs)
    {
        var picture = new Picture(Columns, rows.Count);
        for (var y = 0; y < rows.Count; y++)
        {
            foreach (var (from, _) in rows[y])
            {
                if (!slots.Contains(from))
                    throw new ForgeException($"row {y} of {Path} changes '{from}', which is not drawn");
            }
            for (var slot = 0; slot < slots.Count; slot++)
            {
                var change = Array.FindIndex(rows[y], pair => pair.From == slots[slot]);
                var ramp =
                    change >= 0 ? rows[y][change].To
                    : moods.TryGetValue(y, out var mood) ? mood(slots[slot])
                    : slots[slot];
                for (var tone = 0; tone < Ramp.Tones; tone++)
                    picture[1 + slot * Ramp.Tones + tone, y] = ramp[tone];
            }
            picture[Black, y] = Ink.Black;
            picture[White, y] = Ink.White;
        }
        outputs.Add(Path + ".png", Png.Colour(picture));
    }
}
