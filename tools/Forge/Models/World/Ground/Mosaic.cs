/*
 * Paints stones of two by two pixels, whose colour follows from their distance to the nearest ring
 * centre.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Small stones in blue and golden rings.</summary>
public sealed class Mosaic : Ground
{
    protected override int Seed => 89;

    protected override float Ragged => 0.25f;

    protected override int Thickness => 1;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        // Distances are counted in stones and added, which gives diamonds: at x 8, y 16 it is 4 +
        // 0, a blue ring.
        var ring = (Math.Abs(x / 2 % 16 - 8) + Math.Abs(y / 2 % 16 - 8)) % 8;
        if (rim < 0.35f)
            return Brick[4];
        if (Noise.At(x / 2 * 2, y / 2 * 2, 9) > 0.7f)
            return Slab[3];
        return ring switch
        {
            0 or 1 => Straw[3],
            4 or 5 => Brook[2 + (x / 2 + y / 2) % 2],
            _ => Slab[4 + (x / 2 + y / 2) % 2],
        };
    }

    protected override Ink Side(int depth, int x, int y) => Joint[3];
}
