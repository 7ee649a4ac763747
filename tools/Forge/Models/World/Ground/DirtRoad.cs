/*
 * Colours a road in layers: broad streaks give the base tone, and scattered crumbs and pebbles
 * replace it where they have a letter.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>A dirt road with wheel tracks, crumbs and pebbles.</summary>
public sealed class DirtRoad : Ground
{
    static readonly string[] Pebble = [".ll.", "lmmd", ".dd."];
    static readonly string[] Crumbs = ["dd...", "....l", ".l..."];

    protected override int Seed => 26;

    protected override int Thickness => 2;

    protected override float Fringe => 0.2f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        // Another noise shifts the x at which the streaks are read, so that the tracks bend.
        var streak = Noise.At(x + 3 * Noise.At(x, y, 1, 4), y, 22, 3) * 0.7f + Noise.At(x, y, 40, 26) * 0.3f;
        var tone =
            rim < 0.3f || streak < 0.26f ? 2
            : streak < 0.7f ? 3
            : 4;
        // The order of the arms decides overlaps. A pebble's light and middle letters win over
        // crumbs, but a crumb's 'l' comes before a pebble's 'd', so it covers the pebble's shadow.
        return Earth[
            (Sprinkled(x, y, 32, 0.6f, Pebble), Sprinkled(x, y, 16, 0.6f, Crumbs)) switch
            {
                ('l', _) => 5,
                ('m', _) or (_, 'l') => 4,
                ('d', _) => 1,
                (_, 'd') => 2,
                _ => tone,
            }
        ];
    }

    protected override Ink Side(int depth, int x, int y) => Soil[depth == 1 ? 3 : 2];
}
