/*
 * Draws round stones with a flat middle and a lit or shaded rim, set in joints of stone or moss.
 * The outline and the one row of Side share a colour and merge into a single band of earth.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Round stones laid by hand, with moss in some of the joints.</summary>
public sealed class Cobbles : Ground
{
    protected override int Seed => 47;

    protected override int Thickness => 1;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var stone = Noise.PlotAt(x, y, 13, 16, 0.45f);
        if (rim < 0.2f)
            return Earth[2];
        if (stone.Gap < 1.2f)
            return Noise.At(x, y, 6) > 0.72f ? Mossy[3] : Cobble[2];
        // The base tone is 3 or 4, so one step either way stays within 2 to 5.
        var tone = stone.Chance < 0.7f ? 3 : 4;
        return Cobble[
            stone.Gap > 3.2f ? tone
            : stone.Lit > 1.5f ? tone + 1
            : stone.Lit < -2.5f ? tone - 1
            : tone
        ];
    }

    protected override Ink Side(int depth, int x, int y) => Earth[2];
}
