/*
 * Scatters flat stones and returns no ink between them. Plots with a low chance are left out
 * whole, and the edges of the others are light or dark by the side they face.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Flat stones that lie apart in the earth.</summary>
public sealed class SteppingStones : Ground
{
    protected override int Seed => 49;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var stone = Noise.PlotAt(x, y, 9, 12, 0.7f);
        if (stone.Chance < 0.22f || stone.Gap < 2)
            return Ink.None;
        if (rim < 0.2f || stone.Gap < 4 && stone.Lit < -1)
            return Earth[1];
        return Gravel[
            stone.Gap < 4 && stone.Lit > 1 ? 5
            : stone.Chance < 0.6f ? 3
            : 4
        ];
    }
}
