/*
 * Paints large blocks with light upper edges, inside a dark and a light band along the rim. Moss
 * is tested before the block's tones, so it covers joints and faces alike.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Great blocks of a former temple, with moss in every joint.</summary>
public sealed class TempleWall : Ground
{
    protected override int Seed => 137;

    protected override float Ragged => 0.12f;

    protected override int Thickness => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.3f)
            return Slab[rim < 0.12f ? 1 : 5];
        var block = Noise.PlotAt(x, y, 4, 8, 0.12f);
        if (Patches(x, y) > 0.62f)
            return Mossy[Noise.At(x, y, 40) > 0.6f ? 4 : 3];
        return Slab[
            block.Gap < 1.4f ? 1
            : block.Gap < 3.4f && block.Lit > 0 ? 5
            : block.Chance < 0.5f ? 3
            : 4
        ];
    }

    /// <summary>
    /// Joints move by 8 pixels at depth 4, half their spacing of 16, so the two courses are
    /// staggered.
    /// </summary>
    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness || depth == 4 || (x + depth / 4 * 8) % 16 == 0 ? Joint[1]
        : Noise.At(x, y, 30) > 0.66f ? Mossy[2]
        : Slab[depth < 4 ? 2 : 1];
}
