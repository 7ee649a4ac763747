/*
 * Colours slab rock one pixel at a time. Floor bends a grid of 16-pixel blocks with noise and
 * tests rim, joints, glints and plain stone in that order, so a glint never covers a joint.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The rock around a mine: dark, broken into slabs, with a few green glints.</summary>
public sealed class MineRock : Ground
{
    const int Block = 16;

    protected override int Seed => 151;

    protected override float Ragged => 0.75f;

    protected override int Thickness => 12;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.16f)
            return Slab[3];
        var drift = (int)(Noise.At(x, y, 9) * 9);
        var row = Wrap(y + drift) / Block;
        // Odd rows move by half a block, 8 pixels, so upright joints don't line up from row to
        // row.
        var (u, v) = (Wrap(x + drift + row % 2 * (Block / 2)) % Block, Wrap(y + drift) % Block);
        if (u == 0 || v == 0)
            return Basalt[0];
        if (Sprinkled(x, y, 32, 0.2f, [".g", "gG", "gg"]) is var glint and not (' ' or '.'))
            return Green[glint == 'G' ? 5 : 3];
        return Basalt[
            v == 1 || u == 1 ? 4
            : Noise.At(x, y, 14) > 0.55f ? 3
            : 2
        ];
    }

    /// <summary>
    /// Upright cracks step 5 pixels sideways at depths 5 and 10.
    /// </summary>
    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness ? Basalt[0]
        : (x + depth / 5 * 5) % 11 == 0 ? Basalt[1]
        : Basalt[
            depth < 4 ? 4
            : depth < 9 ? 3
            : 2
        ];
}
