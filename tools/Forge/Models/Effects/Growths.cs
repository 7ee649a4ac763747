using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Roots, vines and snakes that come out of the ground.</summary>
public sealed class Growths : Effect
{
    protected override void Plan()
    {
        Variation((Leaf, Purple), (Wood, Gloom));
        Burst("wild", 26, 3, 64, 72, 12, Wild);
        Burst("vine", 26, 3, 56, 112, 12, Vine);
        Burst("bough", 30, 3, 80, 96, 14, Bough);
        Burst("snake_behind", 18, 3, 72, 104, 14, (s, t) => Serpents(s, t, false));
        Burst("snake_before", 18, 3, 72, 104, 14, (s, t) => Serpents(s, t, true));
        Burst("burrow", 12, 3, 40, 32, 10, Burrow);
        // The tongue hangs down from its pivot, so that the game can stretch it downwards.
        Endless("tongue", 6, 4, 14, 24, 24, (s, _) =>
            s.Polygon(Pink[0], (-5, -24), (-5, 0), (5, 0), (5, -24))
                .Polygon(Pink[3], (-4, -24), (-4, 0), (4, 0), (4, -24))
                .Polygon(Pink[4], (-3, -24), (-3, 0), (-1, 0), (-1, -24))
        );
        Endless("tongue_tip", 6, 4, 24, 20, 8, (s, _) => s.Model(solids => solids.Ball(V(0, 0, 0), 0.24f, Pink), 0));
    }

    /// <summary>Thorny shoots close around a monster.</summary>
    static void Wild(Stage s, float t)
    {
        var grown = Ease.Over(Min(1, t * 3)) * (t > 0.82f ? (1 - t) / 0.18f : 1);
        if (grown < 0.08f)
            return;
        s.Model(solids =>
        {
            for (var i = 0; i < 6; i++)
            {
                var angle = (i + 0.5f) * PI / 3;
                var root = V(Cos(angle) * 0.55f, 0, Sin(angle) * 0.4f);
                var bend = V(Cos(angle) * 0.66f, 0.55f * grown, Sin(angle) * 0.5f);
                var tip = V(Cos(angle) * 0.2f, 1.05f * grown, Sin(angle) * 0.15f);
                solids.Part().Cone(root, bend, 0.085f, 0.065f, Leaf);
                solids.Cone(bend, tip, 0.065f, 0.015f, Leaf);
                solids.Part().Cone(bend, bend + V(Cos(angle) * 0.15f, 0.05f, 0), 0.03f, 0.005f, Bone);
            }
        });
        s.Puffs(Dust, Min(1, t * 2.4f), 5, 7, 10, 24, 6, 4, 0.4f);
    }

    static void Vine(Stage s, float t)
    {
        var grown = Ease.Out(Min(1, t * 3)) * (t > 0.82f ? (1 - t) / 0.18f : 1);
        s.Model(solids =>
        {
            for (var i = 0; i < 14 * grown; i++)
            {
                var (from, to) = (i * 0.2f, (i + 1) * 0.2f);
                solids.Cone(
                    V(Sin(from * 2.6f + t * 4) * 0.24f, from, 0),
                    V(Sin(to * 2.6f + t * 4) * 0.24f, to, 0),
                    0.12f - i * 0.006f,
                    0.115f - i * 0.006f,
                    Leaf
                );
                if (i % 3 == 1)
                    solids
                        .Part()
                        .Egg(
                            V(Sin(from * 2.6f + t * 4) * 0.24f + (i % 2 == 0 ? 0.2f : -0.2f), from + 0.05f, 0.08f),
                            V(0.16f, 0.08f, 0.05f),
                            Leaf,
                            Turn(0, 0, i % 2 == 0 ? 25 : -25)
                        )
                        .Lit(0.12f);
            }
        });
        s.Puffs(Dust, Min(1, t * 2.4f), 4, 6, 6, 18, 6, 4, 0.4f);
    }

    /// <summary>A hand of roots that holds its target.</summary>
    static void Bough(Stage s, float t)
    {
        var grown = Ease.Over(Min(1, t * 4)) * (t > 0.85f ? (1 - t) / 0.15f : 1);
        var grip = 0.12f * Sin(t * 24) * (t > 0.3f ? 1 : 0);
        s.Model(solids =>
        {
            for (var i = 0; i < 5; i++)
            {
                var angle = (i * 72 + 18) * PI / 180;
                var elbow = V(Cos(angle) * 0.85f, 0.75f * grown, Sin(angle) * 0.55f);
                solids.Part().Cone(V(Cos(angle) * 0.5f, 0, Sin(angle) * 0.35f), elbow, 0.15f, 0.11f, Wood);
                solids.Cone(elbow, V(Cos(angle) * (0.25f + grip), 1.45f * grown, Sin(angle) * 0.2f), 0.11f, 0.03f, Wood);
                solids.Part().Egg(elbow + V(0, 0.12f, 0), V(0.15f, 0.08f, 0.12f), Leaf);
            }
        });
        s.Puffs(Dust, Min(1, t * 2.4f), 6, 8, 14, 32, 7, 5, 0.4f);
    }

    static void Serpents(Stage s, float t, bool before)
    {
        var grown = Ease.Out(Min(1, t * 3)) * (t > 0.75f ? (1 - t) * 4 : 1);
        if (grown < 0.08f)
            return;
        var side = before ? 1 : -1;
        s.Model(solids =>
        {
            var last = V(side * 0.35f, 0, 0);
            for (var i = 1; i <= 10; i++)
            {
                var up = i / 10f;
                var next = V(side * (0.35f - 0.3f * up + 0.24f * Sin(up * 5 + t * 6)), 2.2f * up * grown, 0);
                solids.Cone(last, next, 0.16f - 0.05f * up, 0.155f - 0.05f * up, GreenSkin);
                last = next;
            }
            solids.Part().Egg(last + V(-side * 0.06f, 0.06f, 0.05f), V(0.2f, 0.13f, 0.17f), GreenSkin);
            solids.Pixels(last + V(-side * 0.1f, 0.12f, 0.24f), Shock[4], 2, 2, 0.4f);
            solids.Part().Cone(last + V(-side * 0.2f, 0.02f, 0.08f), last + V(-side * 0.42f, 0.04f + 0.04f * Sin(t * 40), 0.08f), 0.02f, 0.01f, Red);
        });
        s.Puffs(Dust, Min(1, t * 1.8f), before ? 5 : 8, 6, 8, 28, 7, 5, 0.4f);
    }

    static void Burrow(Stage s, float t)
    {
        var high = 9 * Ease.Hop(0.15f + 0.85f * t);
        s.Smoke(Earth, [(0, high * 0.3f, high, 0), (-7, 0, high * 0.7f, 0), (7, 0, high * 0.7f, 0)]);
        s.Sparks(Earth, t, 4, 7, 4, 16, 3, 12, 20, 160);
    }
}
