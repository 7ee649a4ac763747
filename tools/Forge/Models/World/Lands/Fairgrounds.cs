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
        Stand("balloons", 6, 8, Balloons);
        Stand("hay", 15, Hay);
        Stand("keg", 9, Keg);
        Stand("booth", 26, Booth);
        Stand("pennant_0", 5, 6, (s, t) => Pennant(s, t, Tiles));
        Stand("pennant_1", 5, 6, (s, t) => Pennant(s, t, Blue));
        Stand("easel", 10, Easel);
    }

    /// <summary>A paper lantern on a crook.</summary>
    static void Lampion(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 1.35f, 0), 0.04f, 0.03f, Bark);
        s.Cone(V(0, 1.35f, 0), V(0.22f, 1.42f, 0), 0.03f, 0.025f, Bark);
        var swing = V(0.22f + 0.025f * Ease.Wave(t), 1.16f, 0.03f);
        s.Part().Egg(swing, V(0.14f, 0.17f, 0.14f), Fire).Glow(4);
        s.Part().Drum(swing + V(0, 0.14f, 0), swing + V(0, 0.18f, 0), 0.07f, 0.05f, Bark);
        s.Part().Drum(swing - V(0, 0.19f, 0), swing - V(0, 0.15f, 0), 0.05f, 0.07f, Bark);
    }

    static void Footlight(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.07f, 0), 0.11f, 0.11f, Gold);
        s.Part().Ball(V(0, 0.12f, 0), 0.08f, Fire).Glow(5);
    }

    static void Balloons(Solids s, float t)
    {
        s.Box(V(0, 0.06f, 0), V(0.07f, 0.06f, 0.07f), Bark);
        foreach (var (x, y, ramp, phase) in ((float, float, Ramp, float)[])[(-0.22f, 1.1f, Tiles, 0), (0.2f, 1.18f, Blue, 0.3f), (0, 1.42f, Gold, 0.6f)])
        {
            var at = V(x + 0.05f * Ease.Wave(t, phase), y + 0.02f * Ease.Wave(t, phase + 0.2f), 0);
            s.Part().Cone(V(0, 0.1f, 0), at - V(0, 0.2f, 0), 0.012f, 0.012f, Birch).NoShadow();
            s.Part().Egg(at, V(0.16f, 0.19f, 0.16f), ramp).Lit(0.08f).NoShadow();
        }
    }

    static void Hay(Solids s)
    {
        s.Box(V(0, 0.22f, 0), V(0.45f, 0.22f, 0.27f), Gold, 0.06f).Lit(-0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-0.22f, 0.22f])
            s.Part().Box(V(x, 0.22f, 0), V(0.02f, 0.23f, 0.28f), Bark);
    }

    static void Keg(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.26f, 0), 0.2f, 0.25f, Bark);
        s.Drum(V(0, 0.26f, 0), V(0, 0.52f, 0), 0.25f, 0.2f, Bark).Lit(0.06f);
        foreach (var y in (ReadOnlySpan<float>)[0.08f, 0.42f])
            s.Part().Hoop(V(0, y, 0), 0.225f, 0.022f, Steel);
    }

    /// <summary>A ticket booth with a striped roof.</summary>
    static void Booth(Solids s)
    {
        s.Box(V(0, 0.35f, 0), V(0.62f, 0.35f, 0.3f), Plaster);
        for (var i = 0; i < 6; i++)
            s.Part().Box(V(-0.52f + i * 0.208f, 0.35f, 0.31f), V(0.1f, 0.34f, 0.01f), i % 2 == 0 ? Tiles : Plaster, 0.005f);
        s.Part().Box(V(0, 0.73f, 0.04f), V(0.7f, 0.04f, 0.38f), Bark);
        s.Part().Box(V(0, 1, -0.2f), V(0.58f, 0.28f, 0.06f), Bark).Lit(-0.3f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Cone(V(side * 0.62f, 0.7f, 0.28f), V(side * 0.62f, 1.3f, 0.28f), 0.035f, 0.035f, Bark);
        for (var i = 0; i < 7; i++)
            s.Part().Cone(V(-0.66f + i * 0.22f, 1.52f, -0.25f), V(-0.69f + i * 0.23f, 1.26f, 0.42f), 0.12f, 0.125f, i % 2 == 0 ? Tiles : Plaster);
        s.Part().Ball(V(0, 1.66f, -0.2f), 0.07f, Gold);
    }

    static void Pennant(Solids s, float t, Ramp cloth)
    {
        s.Cone(V(0, 0, 0), V(0, 1.5f, 0), 0.035f, 0.025f, Bark);
        for (var i = 0; i < 6; i++)
        {
            var wave = 0.05f * Ease.Wave(t, -i * 0.14f);
            s.Part().Box(V(0.06f + i * 0.075f, 1.32f + wave, wave), V(0.04f, 0.17f - 0.025f * i, 0.015f), cloth, 0.01f).Lit(0.14f * Ease.Wave(t, -i * 0.14f));
        }
        s.Part().Ball(V(0, 1.52f, 0), 0.05f, Gold);
    }

    /// <summary>A board with the prices in chalk.</summary>
    static void Easel(Solids s)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Cone(V(side * 0.26f, 0, 0.05f), V(side * 0.1f, 0.95f, -0.05f), 0.03f, 0.03f, Bark);
        s.Part().Box(V(0, 0.56f, 0.05f), V(0.29f, 0.26f, 0.02f), Slate).Lit(-0.1f);
        for (var i = 0; i < 3; i++)
            s.Pixels(V(0, 0.7f - i * 0.13f, 0.09f), Birch[4], 10 - i * 3, 1, 0.1f);
    }
}
