/*
 * Colours black slabs by the distance to their nearest joint: the joint itself, a bevel beside it,
 * then the slab's face. One heat value serves both joint and bevel, so the stone glows only beside
 * joints that burn.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Cracked black slabs, with fire still glowing in some joints.</summary>
public sealed class CinderSlabs : Ground
{
    protected override int Seed => 103;

    protected override float Ragged => 0.35f;

    protected override int Thickness => 5;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var slab = Noise.PlotAt(x, y, 6, 8, 0.75f);
        var heat = Noise.At(x, y, 5);
        // Tested before the joints, so that no fire reaches the outline.
        if (rim < 0.15f)
            return Basalt[1];
        if (slab.Gap < 1.2f)
            return heat > 0.76f ? Fire[3]
                : heat > 0.68f ? Fire[2]
                : heat > 0.58f ? Fire[1]
                : Basalt[1];
        // At heat 0.72 both the joint and this bevel glow; at 0.69 the joint still burns, but the
        // bevel shows plain stone, light or dark by the side it faces.
        if (slab.Gap < 3.2f)
            return heat > 0.7f ? Velvet[2] : Basalt[slab.Lit > 0 ? 5 : 2];
        return Basalt[
            Sprinkled(x, y, 8, 0.2f, ["dd.", "..d"]) == 'd' ? 2
            : slab.Chance < 0.5f ? 3
            : 4
        ];
    }

    protected override Ink Side(int depth, int x, int y) => depth == Thickness ? Velvet[1] : Basalt[x % 5 == 0 ? 1 : 2];
}
