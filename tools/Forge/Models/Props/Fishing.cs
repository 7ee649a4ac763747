using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The fish of the pond: shadows under the water, fish that fall into it, and the old carp.</summary>
public sealed class Fishing : Prop
{
    protected override void Plan()
    {
        // Palette rows for the falling fish: rare, then legendary.
        foreach (var (scales, fins) in new[] { (Purple, Pink), (Gold, Orange) })
            Variation((Steel, scales), (Blue, scales), (Orange, scales), (Red, fins));
        // A palette row for water at night.
        Variation((Ice, Blue));
        foreach (var (name, length) in new[] { ("tiny", 5), ("small", 7), ("medium", 10), ("large", 14) })
        {
            Loop($"{name}_coasting", 8, 9, t => Shadow(length, t, 0.12f));
            Loop($"{name}_swimming", 8, 5, t => Shadow(length, t, 0.3f));
            Loop($"{name}_fighting", 8, 3, t => Shadow(length, t, 0.6f, true));
        }
        foreach (var (name, size, scales) in new[] { ("small", 0.7f, Steel), ("medium", 1, Blue), ("large", 1.5f, Orange) })
        {
            Loop($"falling_{name}", 8, 4, (s, t) => Wares.Fish(s.At(V(0, 0.2f, 0), Turn(-38, 0, 360 * t), size), scales, Red));
            Once($"splash_{name}", 6, 4, t =>
                new Stage(64, 64)
                    .Ring(0, 0, size * (4 + 11 * Out(t)), 2.6f - 1.4f * t, flat: 0.5f)
                    .Tear(t)
                    .Burn(Ice, 3)
                    .Sparks(Ice, 0.1f + 0.8f * t, 3, 8, 2, 18 * size, 4, 8, 40, 140)
                    .Picture
            );
        }
        Once("old_carp_rise", 6, 6, t => Carp(Over(t), t, 0.3f));
        Loop("old_carp_idle", 6, 10, t => Carp(1 + 0.03f * Wave(t), t, 0.3f + 0.2f * Wave(t)));
        Loop("old_carp_laugh", 6, 5, t => Carp(1 + 0.07f * Wave(2 * t), t, 1 + 0.4f * Wave(2 * t)));
        Once("old_carp_sink", 6, 6, t => Carp(1 - In(t), t, 0.2f));
        for (var i = 0; i < 3; i++)
        {
            var size = 4 + 4 * i;
            Sprite($"fall_shadow_{i}", () => new Picture(32, 16).Oval(16, 8, size, size * 0.42f, Black[0]));
        }
    }

    /// <summary>A fish's shadow seen from above, with the head to the right; a wave runs from the head to the tail.</summary>
    static Picture Shadow(int length, float t, float beat, bool foam = false)
    {
        var stage = new Stage(48, 48);
        if (foam)
            stage.Ring(length * 0.5f, 0, length * (0.7f + 0.6f * t), 1.5f, 1.1f - t).Tear(0.5f).Burn(Ice, 3);
        // The middle of the fish lies on the sprite's position.
        return stage.Picture.Paint(
            (x, y) =>
            {
                var back = 0.5f - (x - 24) / (2 * length);
                if (back is < 0 or > 1)
                    return null;
                var aside = MathF.Abs(y - 24 - beat * length * back * back * Wave(t, -0.5f * back));
                var half = HalfWidth(back) * length;
                return aside < half - 0.9f ? Navy[1]
                    : aside < half + 0.2f ? Navy[2]
                    : null;
            }
        );
    }

    /// <summary>
    /// Half the width of the fish at a point along its body: nose, belly with two fins, narrow waist, tail. Relative to half its length.
    /// </summary>
    static float HalfWidth(float back)
    {
        var body = 0.36f * MathF.Sin(MathF.PI * MathF.Pow(Math.Min(1, back / 0.86f), 0.62f));
        var fins = back is > 0.34f and < 0.5f ? 0.34f + 1.5f * (back - 0.34f) : 0;
        var tail = back > 0.78f ? 0.08f + 1.5f * (back - 0.78f) : 0;
        return MathF.Max(MathF.Max(body, fins), tail);
    }

    static Picture Carp(float risen, float t, float gape)
    {
        var fish = new Stage(80, 96, 24)
            .Model(
                solids =>
                {
                    var s = solids.At(V(0, 1.3f * risen - 0.75f, 0), Turn(0, 0, 3 * Wave(t)));
                    s.Egg(V(0, -0.2f, 0), V(0.46f, 0.8f, 0.36f), Orange);
                    s.Part().Blade(V(0, 0.5f, 0), V(0, 0.82f, -0.1f), V(0, 0, 1), 0.16f, 0.03f, Red);
                    s.Part().Egg(V(0, 0, 0.34f), V(0.19f, 0.08f + 0.08f * gape, 0.08f), Gold);
                    s.Part().Egg(V(0, 0, 0.4f), V(0.12f, 0.025f + 0.07f * gape, 0.04f), Black);
                    foreach (var side in (int[])[-1, 1])
                    {
                        s.Part().Blade(V(side * 0.4f, -0.25f, 0), V(side * 0.72f, -0.15f + 0.12f * Wave(t), 0.05f), V(0, 0, 1), 0.06f, 0.17f, Red);
                        s.Part().Ball(V(side * 0.24f, 0.26f, 0.24f), 0.1f, White);
                        s.Pixels(V(side * 0.23f, 0.26f, 0.34f), Black[0], 3, gape > 0.55f ? 1 : 3, 0.1f);
                        s.Part().Cone(V(side * 0.14f, 0.39f, 0.28f), V(side * 0.46f, 0.34f, 0.24f), 0.05f, 0.025f, White);
                        s.Part().Cone(V(side * 0.19f, 0.02f, 0.38f), V(side * 0.36f + 0.04f * Wave(t), -0.36f, 0.42f), 0.04f, 0.018f, White);
                    }
                },
                10
            )
            .Bury()
            .Picture;
        return new Stage(80, 96, 24).Ring(0, 0, 18 + 7 * t, 2.5f - t, flat: 0.35f).Burn(Ice, 3).Picture.Stamp(fish, 0, 0);
    }
}
