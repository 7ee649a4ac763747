using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Bombs, bows and broken arrows.</summary>
public sealed class Munitions : Effect
{
    protected override void Plan()
    {
        Variation((Black, Venom), (Red, Green));
        Variation((Black, Blue), (Red, Gold));
        Endless("bomb", 6, 3, 40, 48, 12, Bomb);
        Burst("bow_start", 5, 4, 40, 48, 20, (s, t) => Bow(s, 0.2f * t, 0));
        Endless("bow_hold", 4, 8, 40, 48, 20, (s, t) => Bow(s, 1 + 0.04f * Ease.Wave(t), 0));
        Burst("bow_release", 8, 3, 40, 72, 20, (s, t) => Bow(s, 0.25f * Cos(t * 14) * (1 - t), t));
        Endless("arrow", 1, 10, 16, 40, 20, (s, _) => Arrow(s));
        Burst("arrow_break", 8, 3, 48, (s, t) =>
            s.Splinters(Wood, t, 4, 6, 3, 20, 6, 14).Splinters(White, t, 6, 3, 3, 17, 4, 8).Star(0, 0, 6, 13 * (1 - 2 * t), 6 * (1 - 2 * t)).Burn(Impact, 3)
        );
        Burst("arrow_burst", 9, 3, 72, (s, t) =>
            s.Star(0, 0, 10, 34 * (1 - t), 10 * (1 - t), 18)
                .Ring(0, 0, 6 + 24 * Ease.Out(t), 4 * (1 - t) + 0.8f, 1.3f - 0.4f * t)
                .Tear(1.2f * t, 6, 4)
                .Burn(Fire, 1)
                .Splinters(Wood, t, 4, 7, 6, 30, 5, 10)
        );
        Burst("spiral", 9, 2, 48, 72, 10, (s, t) =>
            s.Whirl(0, 20, 22, 3, 3 * t, 0.9f, 1.5f - 0.8f * t, 0.5f).Stroke(0, 10, 0, 20 + 42 * Ease.Out(t), 0.6f, 3 * (1 - t), 1.5f).Burn(Heal, 2)
        );
        Burst("broken_shield", 14, 3, 40, 40, 8, BrokenShield);
        Endless("pixel", 2, 10, 8, (s, _) => s.Dot(0, 0, White[5]));
        Endless("nothing", 1, 10, 8, (_, _) => { });
    }

    static void Bomb(Stage s, float t)
    {
        s.Model(solids =>
        {
            solids.Ball(V(0, 0.27f, 0), 0.25f, Black).Lit(0.1f);
            solids.Part().Drum(V(0, 0.48f, 0), V(0.02f, 0.56f, 0), 0.08f, 0.08f, Red);
            solids.Part().Cone(V(0.02f, 0.56f, 0), V(0.12f, 0.68f, 0), 0.025f, 0.02f, Wood);
        });
        s.Star(5, 24, 8, 5 + 2 * Sin(t * 4 * PI), 2.5f, 40 * t).Burn(Fire, 3);
    }

    /// <summary>A bow seen from above, aimed up the road.</summary>
    static void Bow(Stage s, float drawn, float shot)
    {
        var bend = 2 + 3 * drawn;
        for (var x = -15f; x <= 15; x += 0.5f)
        {
            var y = 8 - x * x * bend / 60;
            s.Dot(x, y, Wood[0], 4);
        }
        for (var x = -14.5f; x <= 14.5f; x += 0.5f)
            s.Dot(
                x,
                8 - x * x * bend / 60,
                Wood[
                    Abs(x) > 11 ? 5
                    : x < 0 ? 4
                    : 3
                ],
                2
            );
        var end = 8 - 210 * bend / 60;
        var nock = end - 11 * drawn;
        s.Line(-14, end, 0, nock, White[4]).Line(14, end, 0, nock, White[4]);
        if (shot == 0)
            s.Line(0, nock, 0, nock + 21, Wood[4]).Figure(0, nock + 22, "..5..\n.454.\n4.4.4", Steel);
        else
            s.Stroke(0, 10 + 20 * shot, 0, 16 + 34 * shot, 0.5f, 3 * (1 - shot), 1.7f - shot).Burn(Ice, 2);
    }

    static void BrokenShield(Stage s, float t)
    {
        var apart = Max(0, t - 0.25f) * 12;
        s.Figure(-3 - apart, 16 - apart * apart * 0.1f, "3444.\n34554\n3454.\n3444.\n.344.\n.34..\n..3..", Steel)
            .Figure(4 + apart, 15 - apart * apart * 0.12f, ".443\n4543\n.443\n4443\n.43.\n43..\n3...", Steel);
        if (t < 0.3f)
            s.Star(0, 16, 8, 17 * (1 - 3 * t), 6 * (1 - 3 * t)).Burn(Impact, 3);
    }

    static void Arrow(Stage s)
    {
        s.Line(0, -14, 0, 12, Wood[0]).Line(-1, -14, -1, 12, Wood[4]).Figure(0, 13, "..0..\n.050.\n04530\n04330\n.000.", Steel);
        s.Figure(0, -13, "5.0.5\n45054\n.404.\n5.0.5\n45054", White);
    }
}
