using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The spirit beasts that Birandi calls: a bear, the pack and the great bird. They come down the road, towards the hero.</summary>
public sealed class SpiritBeasts : Effect
{
    static readonly Ramp Ghost = new("ghost fur", 0x20389c, 0x3470d0, 0x5cb4ec, 0xa4ecf8, 0xf4ffff);
    static readonly Ramp Pale = new("ghost light", 0x3c8cd8, 0x6cd4ec, 0xb4f8f0, 0xe8fffc, 0xffffff);

    protected override void Plan()
    {
        Variation((Ghost, Red), (Pale, Fire));
        Endless("wolf_run", 8, 3, 72, 96, 30, Wolf);
        Endless("bird_fly", 8, 4, 112, 80, 40, Bird);
        Endless("bird_hover", 8, 5, 144, 112, 66, Hover);
        Burst("wolf_howl", 14, 4, 96, 112, 56, Howl);
        Endless("bird_cry", 8, 5, 96, 112, 56, Cry);
        Burst("bear_swing", 12, 3, 160, 144, 60, Bear);
    }

    static void Aura(Stage s, float t, float y, float width, float height) =>
        s.Light((x, at) => 0.66f - Sqrt(x * x / (width * width) + (at - y) * (at - y) / (height * height)) + 0.04f * Sin(t * 2 * PI))
            .Only((x, at) => (int)Floor(x + at) % 2 == 0)
            .Burn(Pale, 1, 2);

    static void Wolf(Stage s, float t)
    {
        Aura(s, t, 14, 36, 42);
        s.Model(solids =>
        {
            var bound = 0.14f * Sin(t * 2 * PI);
            var body = solids.At(V(0, 0.12f + MathF.Max(0, bound), 0));
            // Fore and hind legs gather and stretch.
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var fore = Sin((t + 0.07f * side) * 2 * PI);
                body.Part().Cone(V(side * 0.22f, 0.45f, -0.75f), V(side * 0.28f, 0.06f + 0.1f * Max(0, -fore), -0.85f - 0.4f * fore), 0.14f, 0.06f, Ghost);
                body.Part().Cone(V(side * 0.2f, 0.45f, 0.35f), V(side * 0.24f, 0.04f + 0.14f * Max(0, fore), 0.55f + 0.45f * fore), 0.14f, 0.075f, Ghost);
            }
            body.Part().Cone(V(0, 0.62f, -0.75f), V(0, 0.66f, 0.3f), 0.27f, 0.34f, Ghost);
            body.Part().Cone(V(0, 0.7f, -0.9f), V(0.18f * Sin(t * 2 * PI), 1.0f, -1.5f), 0.12f, 0.03f, Pale);
            for (var i = -2; i <= 2; i++)
                body.Part().Cone(V(0.13f * i, 0.85f - 0.03f * i * i, 0.35f), V(0.2f * i, 1.06f - 0.05f * i * i, -0.05f), 0.13f, 0.02f, Pale);
            Muzzle(body.At(V(0, 0.86f - 0.06f * bound, 0.66f), Turn(-26)), 0.45f);
        });
        s.Motes(Pale, t, 6, 6, 34, 40, 3, 20);
    }

    static void Muzzle(Solids head, float open)
    {
        head.Part().Egg(V(0, 0.04f, 0), V(0.27f, 0.25f, 0.26f), Ghost);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            head.Part().Cone(V(side * 0.16f, 0.18f, -0.04f), V(side * 0.26f, 0.5f, -0.12f), 0.1f, 0.015f, Ghost);
            head.Part().Cone(V(side * 0.22f, -0.02f, 0), V(side * 0.4f, -0.12f, -0.06f), 0.1f, 0.015f, Pale);
            head.Pixels(V(side * 0.12f, 0.08f, 0.27f), Fire[4], 3, 2, 0.4f);
        }
        head.Part().Cone(V(0, -0.02f, 0.2f), V(0, -0.06f, 0.5f), 0.13f, 0.085f, Ghost).Lit(0.12f);
        head.Part().Cone(V(0, -0.12f, 0.2f), V(0, -0.16f - 0.3f * open, 0.4f), 0.1f, 0.06f, Ghost);
        head.Pixels(V(0, -0.02f, 0.6f), Ink.Black, 4, 2, 0.4f);
    }

    /// <summary>Feathers from the shoulder to the tip; raised is 1 for wings held high.</summary>
    static void Wings(Solids body, float raised, float span)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var elbow = V(side * 0.55f * span, 0.3f + 0.35f * raised, -0.12f);
            var tip = V(side * 1.35f * span, 0.15f + 0.9f * raised, -0.2f);
            body.Part().Cone(V(side * 0.18f, 0.3f, -0.05f), elbow, 0.13f, 0.11f, Ghost);
            body.Cone(elbow, tip, 0.11f, 0.04f, Ghost);
            for (var i = 0; i < 7; i++)
            {
                var root = i < 3 ? Mix(V(side * 0.18f, 0.3f, -0.08f), elbow, i / 3f) : Mix(elbow, tip, (i - 3) / 3.4f);
                body.Part()
                    .Blade(
                        root,
                        root + V(side * (0.02f + 0.07f * i), -0.5f + 0.03f * i, -0.24f),
                        V(0, 0.5f, 1),
                        0.12f,
                        0.03f,
                        i % 2 == 0 ? Pale : Ghost,
                        0.03f
                    );
            }
        }
    }

    static void Beak(Solids head, float open)
    {
        head.Part().Egg(V(0, 0, 0), V(0.24f, 0.25f, 0.25f), Pale);
        for (var i = -1; i <= 1; i++)
            head.Part().Blade(V(0.06f * i, 0.18f, -0.04f), V(0.2f * i, 0.52f, -0.2f), V(0, 0.4f, 1), 0.07f, 0.015f, Ghost, 0.03f);
        head.Part().Cone(V(0, -0.02f, 0.2f), V(0, -0.22f, 0.46f), 0.11f, 0.02f, Gold);
        if (open > 0)
            head.Part().Cone(V(0, -0.1f, 0.16f), V(0, -0.28f - 0.2f * open, 0.26f), 0.07f, 0.02f, Gold);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            head.Pixels(V(side * 0.12f, 0.05f, 0.24f), Ink.Black, 2, 2, 0.4f);
    }

    static void Bird(Stage s, float t)
    {
        Aura(s, t, 8, 58, 34);
        s.Model(solids =>
        {
            var body = solids.At(V(0, 0.15f + 0.06f * Sin(t * 2 * PI), 0), Turn(14));
            body.Part().Cone(V(0, 0.22f, -0.5f), V(0, 0.22f, 0.2f), 0.14f, 0.24f, Ghost);
            for (var i = -1; i <= 1; i++)
                body.Part().Blade(V(0.06f * i, 0.24f, -0.45f), V(0.24f * i, 0.3f, -1.05f), V(0, 1, 0), 0.11f, 0.05f, Pale, 0.03f);
            Wings(body, 0.35f * Sin(t * 2 * PI + 1), 1);
            Beak(body.At(V(0, 0.34f, 0.42f)), 0);
        });
    }

    static void Hover(Stage s, float t)
    {
        Aura(s, t, -4, 74, 52);
        s.Model(solids =>
        {
            var body = solids.At(V(0, -0.6f + 0.1f * Sin(t * 2 * PI), 0), null, 1.25f);
            body.Part().Cone(V(0, -0.15f, -0.1f), V(0, 0.35f, 0), 0.2f, 0.28f, Ghost);
            for (var i = -2; i <= 2; i++)
                body.Part().Blade(V(0.05f * i, -0.2f, -0.1f), V(0.2f * i, -0.75f, -0.16f), V(0, 0.2f, 1), 0.1f, 0.04f, i % 2 == 0 ? Pale : Ghost, 0.03f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                body.Part().Cone(V(side * 0.1f, -0.2f, 0.1f), V(side * 0.13f, -0.42f, 0.2f), 0.05f, 0.03f, Gold);
            Wings(body, 0.45f + 0.45f * Sin(t * 2 * PI), 1.05f);
            Beak(body.At(V(0, 0.66f, 0.14f)), 0.5f + 0.5f * Sin(t * 4 * PI));
        });
        s.Motes(Pale, t, 3, 8, 70, 50, 3, -6);
    }

    static void Howl(Stage s, float t)
    {
        var there = Min(1, Min(t * 4, (1 - t) * 4));
        s.Ring(0, 0, 12 + 30 * t, 5 * (1 - t), 1.2f * there).Ring(0, 0, 4 + 22 * t, 4 * (1 - t), there).Burn(Pale, 1);
        s.Model(solids =>
        {
            var neck = solids.At(V(0, -0.95f + 0.35f * Ease.Out(there), 0), null, 0.3f + 1.05f * there);
            for (var i = -2; i <= 2; i++)
                neck.Part().Cone(V(0.1f * i, 0.1f, 0), V(0.2f * i, -0.4f, 0.05f), 0.16f, 0.02f, i % 2 == 0 ? Ghost : Pale);
            Muzzle(neck.At(V(0, 0.34f, 0.05f), Turn(-46 * Ease.Out(Min(1, t * 2.5f)))), 1);
        });
        s.Motes(Pale, t, 8, 7, 40, 46, 3, -20);
    }

    static void Cry(Stage s, float t)
    {
        Aura(s, t, -8, 40, 46);
        s.Model(solids =>
        {
            var neck = solids.At(V(0, -0.7f + 0.05f * Sin(t * 2 * PI), 0), null, 1.5f);
            for (var i = -2; i <= 2; i++)
                neck.Part().Blade(V(0.08f * i, 0.2f, 0), V(0.18f * i, -0.4f, 0.06f), V(0, 0.2f, 1), 0.13f, 0.03f, i % 2 == 0 ? Ghost : Pale, 0.05f);
            Beak(neck.At(V(0, 0.32f, 0.05f), Turn(-12)), 0.5f + 0.5f * Sin(t * 4 * PI));
        });
        s.Ring(0, 0, 10 + 30 * t, 4 * (1 - t), 1 - t).Burn(Pale, 1);
    }

    /// <summary>The bear rears up out of the light and strikes down with both paws.</summary>
    static void Bear(Stage s, float t)
    {
        var reared = Ease.Keys(t, (0, 0.2f), (0.3f, 1), (0.45f, 1), (0.6f, -0.5f), (1, -0.6f));
        var there = Min(1, (1 - t) * 3);
        Aura(s, t, 16, 70 * there, 60 * there);
        s.Model(solids =>
        {
            var body = solids.At(V(0, 0.1f, -0.3f), Turn(-18 * reared), 0.5f + 0.75f * there);
            body.Egg(V(0, 0.55f, 0), V(0.75f, 0.8f, 0.55f), Ghost);
            body.Part().Egg(V(0, 0.5f, 0.24f), V(0.45f, 0.55f, 0.4f), Pale);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var paw = V(side * (0.95f - 0.25f * Max(0, -reared)), 0.7f + 1.05f * reared, 0.6f + 0.7f * Max(0, -reared));
                body.Part().Cone(V(side * 0.6f, 1, 0), paw, 0.32f, 0.27f, Ghost);
                body.Ball(paw, 0.3f, Ghost);
                foreach (var claw in (ReadOnlySpan<int>)[-1, 0, 1])
                    body.Part().Cone(paw + V(0.15f * claw, -0.08f, 0.22f), paw + V(0.19f * claw, -0.36f, 0.38f), 0.06f, 0.012f, Bone).NoShadow();
            }
            var head = body.At(V(0, 1.45f, 0.3f), Turn(8 - 14 * reared));
            head.Part().Egg(V(0, 0, 0), V(0.46f, 0.42f, 0.4f), Ghost);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                head.Part().Ball(V(side * 0.36f, 0.34f, -0.05f), 0.14f, Ghost);
                head.Pixels(V(side * 0.17f, 0.1f, 0.42f), Fire[4], 4, 3, 0.5f);
            }
            head.Part().Egg(V(0, -0.08f, 0.36f), V(0.2f, 0.15f, 0.2f), Pale);
            head.Part().Egg(V(0, -0.28f, 0.32f), V(0.18f, 0.13f, 0.14f), Blood).Lit(-0.2f);
            head.Pixels(V(0, 0, 0.58f), Ink.Black, 6, 3, 0.5f);
        });
        if (t > 0.55f)
            s.Cut(-22, -22, 100, 34 * (1 - t) * 2, 5).Cut(0, -26, 90, 40 * (1 - t) * 2, 6).Cut(22, -22, 80, 34 * (1 - t) * 2, 5).Burn(Pale, 2);
    }
}
