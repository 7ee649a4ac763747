/*
 * Paints moss in tones taken from smooth patches, darker towards the rim, and lets Stone replace
 * single pixels of it. The outermost rim returns first, so no stone shows there.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Moss in cushions over fallen stones, whose edges are visible here and there.</summary>
public sealed class MossyEarth : Ground
{
    protected override int Seed => 53;

    protected override float Fringe => 0.25f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.16f)
            return Mossy[1];
        var cushion = Patches(x, y);
        var tone = cushion < 0.5f ? 3 : 4;
        if (rim < 0.42f)
            tone = Math.Max(2, tone - 1);
        // The lower edge of a cushion is in shadow.
        if (cushion > 0.5f && Patches(x, y + 2) < 0.5f)
            tone = 2;
        return Stone(x, y) ?? Mossy[tone];
    }

    /// <summary>
    /// Each 32-pixel cell holds at most one stone, and one random value settles its presence, place
    /// and width. It starts at most 19 across and 21 down and measures at most 8 by 5, so it can't
    /// cross the cell's border.
    /// </summary>
    Ink? Stone(int x, int y)
    {
        const int cell = 32;
        var chance = Noise.Dot(x / cell, y / cell, Size / cell);
        if (chance < 0.45f)
            return null;
        var (u, v) = (x % cell - 6 - (int)(chance * 991) % 14, y % cell - 8 - (int)(chance * 577) % 14);
        var width = 5 + (int)(chance * 37) % 4;
        if (u < 0 || u >= width || v is < 0 or > 4 || (u == 0 || u == width - 1) && v is 0 or 4)
            return null;
        return v switch
        {
            0 => Slab[4],
            1 or 2 => Slab[3],
            3 => Slab[2],
            _ => Joint[1],
        };
    }

    protected override Ink Side(int depth, int x, int y) => Soil[depth == 3 ? 1 : 2];
}
