/*
 * Paints turf in two tones and sprinkles blades over it, one step lighter or darker than the
 * ground they stand on. The base tone is 2 or 3, so the index stays within 1 to 4.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>The dark, rank grass under trees.</summary>
public sealed class TallGrass : Ground
{
    static readonly string[] Blades = ["l...l", ".l.l.", ".l.l.", "..d.."];

    protected override int Seed => 17;

    protected override float Ragged => 0.75f;

    protected override float Fringe => 0.55f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var tone = rim < 0.7f || Patches(x, y) > 0.45f ? 3 : 2;
        return DeepTurf[
            Sprinkled(x, y, 8, 0.6f, Blades) switch
            {
                'l' => tone + 1,
                'd' => tone - 1,
                _ => tone,
            }
        ];
    }
}
