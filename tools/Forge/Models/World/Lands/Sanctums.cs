/*
 * Builds two animated temple pieces, a stone idol and a water basin. Pieces registers both with
 * builders that take a time t, so a builder may run again for another moment and must place its
 * still parts identically. Only the eyes of the idol and the glints on the water change with t.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The overgrown remains of the forest's temple.</summary>
public sealed class Sanctums : Scenery
{
    /// <summary>
    /// The height and the pivot belong together: they differ by 32, and changing one alone moves
    /// that relation.
    /// </summary>
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("idol", 14, 4, Idol);
        Stand("basin", 11, 4, Basin);
    }

    /// <summary>A squat stone face with shining eyes.</summary>
    static void Idol(Solids s, float t)
    {
        s.Box(V(0, 0.1f, 0), V(0.36f, 0.1f, 0.3f), OldStone, 0.02f);
        s.Part().Box(V(0, 0.68f, 0), V(0.28f, 0.5f, 0.24f), OldStone, 0.08f);
        s.Part().Box(V(0, 1.12f, 0.04f), V(0.32f, 0.1f, 0.27f), OldStone, 0.04f).Lit(0.1f);
        s.Part().Box(V(0, 0.78f, 0.26f), V(0.06f, 0.14f, 0.05f), OldStone, 0.03f).Lit(0.1f);
        s.Part().Box(V(0, 0.44f, 0.25f), V(0.17f, 0.05f, 0.01f), Black).Glow(1);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Pixels(V(side * 0.14f, 0.9f, 0.25f), Venom[Ease.Wave(t) > 0 ? 4 : 3], 4, 3, 0.3f);
        // The Chance is made anew from the same seed in each call, so the ivy does not jump about
        // while the eyes flicker.
        var chance = new Chance(9);
        for (var i = 0; i < 12; i++)
            s.Egg(V(chance.Between(-0.32f, 0.32f), 0.16f + i * 0.09f, 0.24f), V(0.08f, 0.05f, 0.05f), Ivy).NoShadow();
    }

    static void Basin(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.34f, 0), 0.16f, 0.12f, OldStone);
        s.Part().Drum(V(0, 0.34f, 0), V(0, 0.52f, 0), 0.2f, 0.38f, OldStone);
        s.Drum(V(0, 0.5f, 0), V(0, 0.53f, 0), 0.32f, 0.32f, Ice).Glow(2);
        for (var i = 0; i < 4; i++)
            s.Pixels(V(Cos(i * 1.7f + t * Tau) * 0.2f, 0.54f, Sin(i * 1.7f + t * Tau) * 0.16f), Ice[4], 2, 1, 0.3f);
    }
}
