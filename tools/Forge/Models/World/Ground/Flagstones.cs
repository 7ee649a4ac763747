/*
 * Lays slabs of varying width in eight courses of 16 pixels. Floor shifts each course sideways,
 * asks Slab which stone covers the pixel, and then works with the position inside that stone.
 * Joints and outline return first; tone, wear, bevel and cracks apply only to what remains.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Old slabs in courses of different width, chipped and cracked, with moss in their joints.</summary>
public sealed class Flagstones : Ground
{
    const int Course = 16;

    protected override int Seed => 41;

    protected override float Ragged => 0.25f;

    protected override int Thickness => 7;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var row = y / Course;
        var shift = (int)(Noise.Dot(row, 3, Size) * 16);
        var (slab, left, width) = Slab(Wrap(x + shift), row);
        var (u, v) = (Wrap(x + shift) - left, y % Course);
        var tint = Noise.Dot(slab, row, Size);
        if (u == width - 1 || v == Course - 1)
            return Joint[Noise.At(x, y, 20) > 0.6f ? 3 : 2];
        if (rim < 0.14f)
            return Joint[2];
        var tone = tint < 0.6f ? 3 : 4;
        if (Noise.At(x, y, 20) > 0.8f)
            tone--;
        // Light on the top and left, shade on the bottom and right. Where both meet in a corner,
        // the two steps cancel out.
        if (v == 0 || u == 0)
            tone = Math.Min(tone + 1, 5);
        if (v == Course - 2 || u == width - 2)
            tone = Math.Max(tone - 1, 1);
        // The class name is needed because the method Slab hides the ramp of the same name.
        return Crack(u, v, tint) ? Joint[3] : GroundRamps.Slab[Math.Clamp(tone, 1, 5)];
    }

    (int Number, int Left, int Width) Slab(int x, int row)
    {
        for (int left = 0, number = 0; ; number++)
        {
            var width = Math.Min(
                Noise.Dot(number, row * 5 + 1, Size) switch
                {
                    < 0.3f => 14,
                    < 0.7f => 20,
                    _ => 26,
                },
                Size - left
            );
            // Takes in a remainder too narrow for a slab of its own: a slab of 20 at left 100
            // would leave 8, so it becomes 28 wide.
            if (Size - left - width < 10)
                width = Size - left;
            if (x < left + width)
                return (number, left, width);
            left += width;
        }
    }

    /// <summary>
    /// The crack moves one pixel right every two rows. At v 7 it is at u 7, where the short branch
    /// to u 10 starts.
    /// </summary>
    static bool Crack(int u, int v, float tint) => tint is > 0.36f and < 0.5f && (u == 4 + v / 2 || v == 7 && u is > 6 and < 11);

    /// <summary>
    /// Two rows of stones, with joints every ten pixels; from depth 4 on they shift by five.
    /// </summary>
    protected override Ink Side(int depth, int x, int y) => depth == Thickness || (x + depth / 4 * 5) % 10 == 0 ? Joint[1] : Joint[depth is 1 or 4 ? 4 : 3];
}
