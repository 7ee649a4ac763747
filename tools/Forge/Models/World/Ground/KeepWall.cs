/*
 * Lays bricks of 16 by 8 pixels inside a stone rim, with odd rows shifted by half a brick. Both
 * sizes divide the field's 128, so the pattern meets at its seam.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The top of a castle's wall: black bricks with traces of fire.</summary>
public sealed class KeepWall : Ground
{
    protected override int Seed => 139;

    protected override float Ragged => 0.05f;

    protected override int Thickness => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.3f)
            return Slab[rim < 0.12f ? 0 : 3];
        var (row, v) = (y / 8, y % 8);
        var u = Wrap(x + row % 2 * 8) % 16;
        if (v == 7 || u == 15)
            return Noise.At(x, y, 7) > 0.74f ? Fire[1] : Basalt[1];
        return Basalt[
            v == 0 || u == 0 ? 5
            : Noise.Dot((x + row % 2 * 8) / 16, row, Size) < 0.5f ? 2
            : 3
        ];
    }

    /// <summary>
    /// Depths 4 and 8 are level joints, with three rows of brick above each. Upright joints lie at
    /// x 0 in the upper course and x 8 in the lower.
    /// </summary>
    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness || depth == 4 || (x + depth / 4 * 8) % 16 == 0 ? Basalt[0] : Basalt[depth < 4 ? 3 : 2];
}
