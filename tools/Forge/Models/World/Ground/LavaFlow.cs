/*
 * Animates lava in eight frames: plates of crust sway sideways while the cracks between them widen
 * and narrow.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Molten rock under a crust that drifts apart and closes again.</summary>
public sealed class LavaFlow : Ground
{
    protected override int Seed => 107;

    protected override int Frames => 8;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var time = (float)frame / Frames;
        var crust = Noise.PlotAt(x + Sin((y / (float)Size * 4 + time) * Tau), y, 6, 9, 1);
        // Squaring the noise keeps most cracks narrow and opens a few wide. The result can't fall
        // below 1.2 - 0.8 = 0.4, so the division below never meets zero.
        var open = 1.2f + 11 * Pow(Noise.At(x, y, 4), 2) + 0.8f * Sin((time + crust.Chance) * Tau);
        // At gap 2, an opening of 5 gives 0.4 and bright fire; one of 1.25 gives 1.6 and only a
        // dim glow.
        return (crust.Gap / open) switch
        {
            < 0.12f => Fire[4],
            < 0.45f => Fire[3],
            < 1 => Fire[2],
            < 1.7f => Fire[1],
            < 2.6f => Velvet[2],
            _ => Velvet[1],
        };
    }
}
