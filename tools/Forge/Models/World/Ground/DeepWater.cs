/*
 * Draws dark water with scattered wave marks and, within about three pixels of the border, lighter
 * lines on every even row; whole tiles get rim 1 and so only the marks.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Deep water whose bottom isn't visible.</summary>
public sealed class DeepWater : Ground
{
    protected override int Seed => 39;

    protected override float Ragged => 0.7f;

    protected override Ink Floor(int x, int y, float rim, int frame) =>
        rim < 0.6f && (y & 1) == 0 || Sprinkled(x, y, 16, 0.7f, [".www..", "w...ww"]) == 'w' ? Brook[3] : Brook[2];
}
