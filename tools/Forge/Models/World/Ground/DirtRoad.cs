using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A trodden road: worn light in patches, with pebbles and small holes.</summary>
public sealed class DirtRoad : Ground
{
    protected override int Seed => 26;

    protected override int Thickness => 2;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var worn = Noise.At(x, y, 8) * 0.68f + Noise.At(x, y, 25) * 0.32f;
        var tone = worn < 0.28f ? 2 : worn < 0.7f ? 3 : 4;
        if (rim < 0.3f)
            tone = 2;
        return Earth[Pebble(x, y) ?? tone];
    }

    private int? Pebble(int x, int y)
    {
        const int cell = 16;
        var chance = Noise.Dot(x / cell, y / cell, Size / cell);
        var (u, v) = (x % cell - 2 - (int)(chance * 991) % 10, y % cell - 2 - (int)(chance * 577) % 10);
        return chance switch
        {
            > 0.72f => (u, v) switch { (0 or 1, 0) => 5, (0 or 1, 1) => 3, (0 or 1 or 2, 2) => 1, _ => null },
            > 0.5f => (u, v) switch { (0, 0) or (1, 0) => 2, _ => null },
            _ => null,
        };
    }

    protected override Ink Side(int depth, int x, int y) => Soil[depth == 1 ? 3 : 2];
}
