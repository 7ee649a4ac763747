/*
 * Draws sawn log ends in rows, each odd row shifted by half a log, and colours each pixel by its
 * distance from the centre of its log. The border isn't treated apart, as Floor ignores rim.
 */
using static System.MathF;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>A wall of upright logs, seen from above: a ring of bark around each sawn end.</summary>
public sealed class LogWall : Ground
{
    const int Log = 16;

    protected override int Seed => 131;

    protected override float Ragged => 0.08f;

    protected override int Thickness => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var row = y / Log;
        // The half pixel puts the centre between pixels, so u runs evenly from -7.5 to 7.5. A
        // log's outermost pixels reach 7.52, just under the limit of 7.6, so neighbouring logs
        // touch.
        var u = Wrap(x + row % 2 * (Log / 2)) % Log - Log / 2 + 0.5f;
        var v = y % Log - Log / 2 + 0.5f;
        var reach = Sqrt(u * u + v * v);
        if (reach > 7.6f)
            return Bark[0];
        if (reach > 6)
            return Bark[v < 0 ? 3 : 1];
        // Without the noise, dark rings would lie at distances 0 to 1 and 3 to 4; the noise makes
        // them uneven.
        var ring = (int)(reach + Noise.At(x, y, 12)) % 3 == 0;
        return Bark[
            ring ? 3
            : u + v < 0 ? 5
            : 4
        ];
    }

    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness
            ? Bark[0]
            : Bark[
                x % 8 is 0 ? 0
                : x % 8 < 4 ? 2
                : 1
            ];
}
