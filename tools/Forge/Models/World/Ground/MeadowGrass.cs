/*
 * Colours grass from a dark outline through a light band into patches of three tones, with tufts
 * on top. The outline returns first, so no tuft breaks it.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Grass in soft patches, with tufts, and blades that hang over its border.</summary>
public sealed class MeadowGrass : Ground
{
    static readonly string[] Tuft = ["..l..", "l.l.l", "l.l.l", ".ddd."];

    protected override int Seed => 11;

    protected override int Thickness => 2;

    protected override float Fringe => 0.3f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.2f)
            return Turf[2];
        var patch = Patches(x, y);
        var tone =
            rim < 0.6f || patch > 0.56f ? 4
            : patch > 0.3f ? 3
            : 2;
        // Tufts shift the tone of the patch under them instead of setting a colour. As that is 2
        // to 4, the result stays within 1 to 5.
        return Turf[
            Sprinkled(x, y, 8, 0.26f, Tuft) switch
            {
                'l' => tone + 1,
                'd' => tone - 1,
                _ => tone,
            }
        ];
    }

    protected override Ink Side(int depth, int x, int y) => depth == 1 ? Turf[1] : Earth[1];
}
