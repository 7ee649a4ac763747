/*
 * Builds half a curtain from a row of red cones with gold hems below a gold rod, and lets a wave
 * run through the folds.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>One half of the stage's curtain; the other half is its mirror image.</summary>
public sealed class StageCurtain : Figure
{
    const int Folds = 11;
    const float Wide = 3.1f;
    const float High = 7.4f;

    protected override string Folder => "minigames";
    protected override int Width => 112;
    protected override int Height => 256;
    protected override int PivotY => 244;

    /// <summary>The curtain hangs vertically and is seen from the front.</summary>
    protected override float Tilt => 0;

    protected override void Plan() => Loop("hanging", 8, 7, Build).Still();

    static void Build(Solids s, float t)
    {
        for (var i = 0; i < Folds; i++)
        {
            // Each fold takes the middle of its own slice of Wide, so the row is centred on zero,
            // from about -1.41 to 1.41.
            var x = (i + 0.5f) / Folds * Wide - Wide / 2;
            // Only the lower end and the hem sway, while the top stays on the rod; 0.17 per fold
            // shifts the phase between neighbours.
            var sway = 0.035f * Ease.Wave(t, i * 0.17f);
            s.Part().Cone(V(x, High, 0), V(x + sway, 0.12f, 0.06f), 0.15f, 0.17f, Red).Lit(i % 2 == 0 ? 0.09f : -0.12f);
            s.Part().Cone(V(x + sway - 0.13f, 0.16f, 0.16f), V(x + sway + 0.13f, 0.16f, 0.16f), 0.05f, 0.05f, Gold);
        }
        s.Part().Cone(V(-Wide / 2, High - 0.06f, 0.2f), V(Wide / 2, High - 0.06f, 0.2f), 0.09f, 0.09f, Gold);
    }
}
