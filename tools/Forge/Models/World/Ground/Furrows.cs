/*
 * Shades furrows that repeat every eight rows, which divides the field's 128 evenly, so they meet
 * at its seam. Noise added to y makes them waver before the remainder picks the tone: a bright
 * crest, a face with scattered light clods, then two darker steps.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A ploughed bed.</summary>
public sealed class Furrows : Ground
{
    protected override int Seed => 71;

    protected override float Ragged => 0.2f;

    protected override int Thickness => 2;

    protected override Ink Floor(int x, int y, float rim, int frame) =>
        rim < 0.2f
            ? Soil[2]
            : Soil[
                ((y + (int)(Noise.At(x, y, 24, 2) * 2.4f)) % 8) switch
                {
                    0 => 5,
                    < 4 => Noise.Dot(x, y, Size) > 0.9f ? 5 : 4,
                    < 6 => 3,
                    _ => 2,
                }
            ];

    protected override Ink Side(int depth, int x, int y) => Soil[1];
}
