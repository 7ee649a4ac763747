using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The ice dragon, seen from above as it flies up the road, and the block of ice that throws out shards.</summary>
public sealed class Azures : Effect
{
    const int Joints = 30;
    const float Top = 66;

    protected override void Plan()
    {
        Endless("dragon", 10, 4, 120, 200, 100, Dragon);
        Endless("block", 8, 5, 64, 72, 20, (s, t) => Block(s).Glint(-8 + 18 * t, 18 + 8 * Sin(t * 2 * PI), 5 * Sin(t * PI), Ice));
        Burst("block_hurt", 4, 3, 64, 72, 20, (s, t) => Block(s, 1.5f * Sin(t * 4 * PI)).Splinters(Ice, t, 4, 7, 8, 34, 6, 20, 10, 170, 0, 14));
        Burst("block_break", 7, 3, 88, 80, 24, (s, t) =>
            s.Ring(0, 12, 10 + 26 * Ease.Out(t), 6 * (1 - t) + 1, 1.3f - 0.7f * t, 0.5f)
                .Burn(Ice, 2)
                .Splinters(Ice, t, 9, 14, 6, 42, 9, 40, 0, 360, 0, 14)
                .Puffs(White, t, 5, 6, 6, 30, 9, 8, 0.5f)
        );
    }

    static void Dragon(Stage s, float t)
    {
        Breath(s, t);
        s.Model(
            solids =>
            {
                for (var i = Joints; i > 0; i--)
                {
                    solids.Cone(Joint(i, t), Joint(i - 1, t), Girth(i), Girth(i - 1), Blue).Lit(0.08f);
                    if (i % 2 == 0 && i < Joints - 1)
                        solids.Cone(Joint(i, t) + V(0, Girth(i), 0), Joint(i, t) + V(0, Girth(i) + 0.12f, 0.2f), 0.07f, 0.01f, Ice).Lit(0.2f);
                }
                Legs(solids, t, 7);
                Legs(solids, t, 18);
                Head(solids.At(Joint(0, t), Turn(0, 10 * Sin(t * 2 * PI))));
            },
            Top
        );
    }

    /// <summary>The position of one joint between neck and tail; a wave runs through the body.</summary>
    static Vector3 Joint(int number, float t)
    {
        var part = number / (float)Joints;
        return V(0.62f * Sin((t - part * 1.35f) * 2 * PI) * (0.18f + part), 0, -1.9f + part * 4.5f);
    }

    static float Girth(int number)
    {
        var part = number / (float)Joints;
        return 0.05f + 0.2f * Sin(Min(1, part * 1.6f + 0.35f) * PI * 0.5f) * (1 - part * part);
    }

    static void Legs(Solids solids, float t, int joint)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (hip, reach) = (Joint(joint, t), 0.12f * Sin(t * 2 * PI + side + joint));
            var knee = hip + V(side * 0.42f, -0.05f, -0.1f + reach);
            solids.Cone(hip, knee, 0.12f, 0.08f, Blue);
            for (var claw = -1; claw <= 1; claw++)
                solids.Cone(knee, knee + V(side * 0.06f + claw * 0.08f, -0.03f, -0.22f), 0.05f, 0.015f, White);
        }
    }

    static void Head(Solids head)
    {
        for (var i = -3; i <= 3; i++)
            head.Cone(V(i * 0.07f, 0.04f, 0.02f), V(i * 0.16f, 0.06f, 0.5f - Abs(i) * 0.07f), 0.08f, 0.01f, Ice).Lit(0.1f);
        head.Part().Egg(V(0, 0.06f, -0.12f), V(0.24f, 0.18f, 0.25f), Blue).Lit(0.1f);
        head.Egg(V(0, 0.03f, -0.42f), V(0.15f, 0.12f, 0.24f), Blue).Lit(0.14f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            head.Cone(V(side * 0.13f, 0.16f, 0), V(side * 0.3f, 0.24f, 0.42f), 0.055f, 0.015f, White);
            head.Cone(V(side * 0.1f, 0, -0.58f), V(side * 0.42f, 0.05f, -0.3f), 0.025f, 0.01f, Ice).Glow();
            head.Ball(V(side * 0.08f, 0.1f, -0.6f), 0.045f, Blue);
            head.Pixels(V(side * 0.15f, 0.24f, -0.24f), Yellow[4], 2, 2, 0.2f);
        }
    }

    /// <summary>The cold air that the dragon trails behind it.</summary>
    static void Breath(Stage s, float t)
    {
        for (var i = 0; i < 16; i++)
        {
            var part = (i / 16f + t) % 1;
            s.Glint(34 * Sin(i * 2.4f + part), 60 - 150 * part, 4.5f * Sin(part * PI), Ice);
        }
        for (var i = 0; i < 5; i++)
        {
            var part = (i / 5f + t) % 1;
            var x = (i % 2 == 0 ? -1 : 1) * (22 + 5 * i);
            s.Cut(x, 60 - 140 * part, 90, 16 * Sin(part * PI), 1.6f, 1);
        }
        s.Burn(Ice, 2, 4);
    }

    static Stage Block(Stage s, float shake = 0) =>
        s.Model(solids =>
        {
            var block = solids.At(V(shake / 32, 0, 0));
            foreach (
                var (x, z, lean, high, wide) in ((float, float, float, float, float)[])
                    [
                        (0, -0.1f, 0.04f, 1.5f, 0.27f),
                        (-0.3f, 0, -0.2f, 1, 0.2f),
                        (0.3f, 0.02f, 0.24f, 1.1f, 0.21f),
                        (-0.08f, 0.16f, -0.1f, 0.72f, 0.2f),
                        (0.22f, 0.22f, 0.2f, 0.5f, 0.15f),
                        (-0.4f, 0.2f, -0.26f, 0.42f, 0.13f),
                    ]
            )
            {
                var (foot, waist) = (V(x, 0, z), V(x + lean * 0.65f, high * 0.65f, z));
                block.Part().Drum(foot, waist, wide * 0.8f, wide, Ice).Lit(-0.22f);
                block.Drum(waist, V(x + lean, high, z), wide, 0.02f, Ice).Lit(-0.05f);
            }
        });
}
