/*
 * Colours a carpet from its border inwards: a dark outline, a golden hem, then a field of
 * diamonds. With Ragged at 0 and no fringe, its borders are straight.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A long carpet with a golden hem, worn thin in places.</summary>
public sealed class Carpet : Ground
{
    protected override int Seed => 101;

    protected override float Ragged => 0;

    protected override int Thickness => 2;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        // On a straight side, rim grows by 0.2 a pixel from 0.1, which gives one dark pixel and
        // two of gold.
        if (rim is > 0.2f and < 0.65f)
            return Straw[y % 4 == 0 ? 2 : 3];
        // Steps to the nearest knot, whose centres lie at x 0 and y 8 of each tile. Pixel (3, 10)
        // is 3 + 2 = 5 away and so on the diamond's outline.
        var fromKnot = Math.Abs((x + 8) % 16 - 8) + Math.Abs(y % 16 - 8);
        if (rim <= 0.2f || fromKnot == 5)
            return Velvet[2];
        return fromKnot < 2 ? Straw[2] : Velvet[Noise.At(x, y, 7) > 0.66f && (x + y) % 2 == 0 ? 4 : 3];
    }

    protected override Ink Side(int depth, int x, int y) => Velvet[1];
}
