/*
 * Builds the lights, props and flags of a fairground. Pieces registers each builder by name, and
 * both pennants share one builder with a different cloth. Lampion and Pennant take a time t and
 * move only their hanging parts, while the poles stand still.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What stands around Ludvig's stages.</summary>
public sealed class Fairgrounds : Scenery
{
    protected override void Pieces()
    {
        Stand("lampion", 6, 6, Lampion);
        Stand("footlight", 4, Footlight);
        Stand("hay", 15, Hay);
        Stand("keg", 9, Keg);
        Stand("pennant_0", 5, 6, (s, t) => Pennant(s, t, Tiles));
        Stand("pennant_1", 5, 6, (s, t) => Pennant(s, t, Blue));
    }

    /// <summary>A paper lantern on a crook.</summary>
    static void Lampion(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 1.35f, 0), 0.04f, 0.03f, Bark);
        s.Cone(V(0, 1.35f, 0), V(0.22f, 1.42f, 0), 0.03f, 0.025f, Bark);
        // Body and both caps are placed from this one point, so the lantern swings without coming
        // apart.
        var swing = V(0.22f + 0.025f * Ease.Wave(t), 1.16f, 0.03f);
        s.Part().Egg(swing, V(0.14f, 0.17f, 0.14f), Fire).Glow(4);
        s.Part().Drum(swing + V(0, 0.14f, 0), swing + V(0, 0.18f, 0), 0.07f, 0.05f, Bark);
        s.Part().Drum(swing - V(0, 0.19f, 0), swing - V(0, 0.15f, 0), 0.05f, 0.07f, Bark);
    }

    static void Footlight(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.07f, 0), 0.11f, 0.11f, Gold);
        // The ball reaches down to y 0.04, inside the holder that ends at 0.07, so no gap shows.
        s.Part().Ball(V(0, 0.12f, 0), 0.08f, Fire).Glow(5);
    }

    static void Hay(Solids s)
    {
        s.Box(V(0, 0.22f, 0), V(0.45f, 0.22f, 0.27f), Gold, 0.06f).Lit(-0.06f);
        // The bands are 0.01 larger than the bale in height and depth, which keeps them visible on
        // its faces.
        foreach (var x in (ReadOnlySpan<float>)[-0.22f, 0.22f])
            s.Part().Box(V(x, 0.22f, 0), V(0.02f, 0.23f, 0.28f), Bark);
    }

    static void Keg(Solids s)
    {
        // Two drums meet at y 0.26 with radius 0.25 and narrow to 0.2 at the ends, which gives the
        // keg its belly.
        s.Drum(V(0, 0, 0), V(0, 0.26f, 0), 0.2f, 0.25f, Bark);
        s.Drum(V(0, 0.26f, 0), V(0, 0.52f, 0), 0.25f, 0.2f, Bark).Lit(0.06f);
        foreach (var y in (ReadOnlySpan<float>)[0.08f, 0.42f])
            s.Part().Hoop(V(0, y, 0), 0.225f, 0.022f, Steel);
    }

    static void Pennant(Solids s, float t, Ramp cloth)
    {
        s.Cone(V(0, 0, 0), V(0, 1.5f, 0), 0.035f, 0.025f, Bark);
        for (var i = 0; i < 6; i++)
        {
            // The phase falls by 0.14 per strip, so the wave runs along the cloth. It shifts each
            // strip up and forward and also sets its light; the strips overlap slightly and shrink
            // towards the tip.
            var wave = 0.05f * Ease.Wave(t, -i * 0.14f);
            s.Part().Box(V(0.06f + i * 0.075f, 1.32f + wave, wave), V(0.04f, 0.17f - 0.025f * i, 0.015f), cloth, 0.01f).Lit(0.14f * Ease.Wave(t, -i * 0.14f));
        }
        s.Part().Ball(V(0, 1.52f, 0), 0.05f, Gold);
    }
}
