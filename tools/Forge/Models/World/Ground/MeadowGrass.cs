using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Grass with darker and lighter patches, and blades that only show where the patches meet.</summary>
public sealed class MeadowGrass : Ground
{
    protected override int Seed => 11;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var patch = Noise.At(x, y, 9) * 0.7f + Noise.At(x, y, 31) * 0.3f;
        var tone = patch < 0.36f ? 2 : patch < 0.66f ? 3 : 4;
        if (rim < 0.16f)
            return Turf[1];
        if (rim < 0.42f)
            tone = Math.Max(2, tone - 1);
        return Turf[Blade(x, y) switch
        {
            1 => Math.Min(tone + 1, 5),
            -1 => tone - 1,
            _ => tone,
        }];
    }

    /// <summary>Small tufts on a loose grid: three lit blades and the shade at their foot.</summary>
    private int Blade(int x, int y)
    {
        const int cell = 8;
        var (i, j) = (x / cell, y / cell);
        var chance = Noise.Dot(i, j, Size / cell);
        if (chance < 0.62f)
            return 0;
        var (u, v) = (x % cell - (int)(chance * 97) % 3, y % cell - (int)(chance * 57) % 3);
        return (u, v) switch
        {
            (1, 1) or (1, 2) or (3, 0) or (3, 1) or (3, 2) or (5, 2) => 1,
            (2, 3) or (3, 3) or (4, 3) => chance > 0.8f ? -1 : 0,
            _ => 0,
        };
    }

    protected override Ink Side(int depth, int x, int y) => depth == 1 ? Soil[2] : depth == 2 ? Soil[Noise.Dot(x / 2, y, Size) > 0.7f ? 3 : 2] : Soil[1];
}
