/*
 * Colours bare rock as cracked plates with a bright lip at the border, and a side that darkens
 * downwards.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Bare rock that is one step higher than the land, with vertical cracks in its side.</summary>
public sealed class Ledge : Ground
{
    protected override int Seed => 83;

    protected override int Thickness => 7;

    protected override float Ragged => 0.3f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        if (rim < 0.3f)
            return Slab[rim < 0.12f ? 2 : 5];
        var plate = Noise.PlotAt(x, y, 5, 8, 0.9f);
        // Grass grows along the cracks, but only where Patches is high, so it gathers in some
        // areas. It comes after the lip, which therefore stays unbroken, and before the rock,
        // which it covers.
        if (plate.Gap < 2.4f && Patches(x, y) > 0.55f)
            return Turf[plate.Gap < 1.2f ? 2 : 3];
        // Only the lit side of a plate gets a bevel; the shaded side goes straight to the face.
        return Slab[
            plate.Gap < 1 ? 2
            : plate.Gap < 3 && plate.Lit > 0 ? 5
            : plate.Chance < 0.4f ? 3
            : 4
        ];
    }

    protected override Ink Side(int depth, int x, int y) =>
        depth == Thickness
            ? Joint[1]
            : Noise.At(x, y, 44, 8) switch
            {
                < 0.3f => Joint[1],
                < 0.6f => Slab[1],
                _ => Slab[depth < 4 ? 2 : 1],
            };
}
