/*
 * Scatters leaves that thin out towards the border and leaves the gaps transparent, so that the
 * ground below shows through.
 */
using static Emberway.Forge.GroundRamps;

namespace Emberway.Forge;

/// <summary>Tiny leaves that close over still water.</summary>
public sealed class Duckweed : Ground
{
    protected override int Seed => 43;

    protected override float Ragged => 0.8f;

    protected override float Fringe => 0.7f;

    protected override Ink Floor(int x, int y, float rim, int frame)
    {
        var leaf = Noise.PlotAt(x, y, 26, 36, 0.8f);
        // The limit rises from 0.35 at the border to 0.9 inside. A leaf with chance 0.5 appears
        // from rim 0.28 on, and the darkest leaves, from 0.6, only beyond 0.45.
        return leaf.Gap < 0.8f || leaf.Chance > 0.35f + rim * 0.55f
            ? Ink.None
            : Turf[
                leaf.Chance < 0.2f ? 5
                : leaf.Chance < 0.6f ? 4
                : 3
            ];
    }
}
