using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Moonlight that strikes from above.</summary>
public sealed class Moons : Effect
{
    protected override void Plan()
    {
        Variation((Ice, Gloom));
        Burst("beam_start", 6, 3, 64, 220, 12, Gathering);
        Burst("beam", 10, 3, 64, 220, 12, Falling);
        Burst("burst", 11, 3, 104, 64, 24, Ripples);
        Burst("sparkle", 10, 3, 20, (s, t) => Crescent(s, t));
        Burst("life_beam", 26, 3, 72, 240, 14, LifeBeam);
        Burst("smite", 12, 2, 56, 200, 12, Smite);
    }

    /// <summary>A thin beam of light with a crescent moon over it.</summary>
    static void Gathering(Stage s, float t)
    {
        s.Beam(0, 0, 206, 1.5f + 2 * t, t, 0.8f + 0.5f * t, 0.3f).Ring(0, 0, 24 * (1 - t) + 3, 1.5f, 1, 0.4f).Burn(Ice);
    }

    static void Falling(Stage s, float t)
    {
        s.Beam(0, 0, 206, 19 * (1 - t * t), t, 1.7f - 0.7f * t, 0.5f + 0.4f * t);
        s.Beam(0, 0, 206, 7 * (1 - t * t), 2 * t, 1, 0.2f).Burn(Ice);
    }

    static void Ripples(Stage s, float t)
    {
        s.Ring(0, 0, 8 + 38 * Ease.Out(t), 6 * (1 - t) + 0.8f, 1.4f - 0.6f * t, 0.42f)
            .Ring(0, 0, 4 + 24 * Ease.Out(t), 3 * (1 - t) + 0.8f, 1.2f - 0.6f * t, 0.42f)
            .Tear(t, 8, 2);
        for (var i = 0; i < 9; i++)
        {
            var angle = i * 2 * PI / 9;
            var far = 12 + 24 * Ease.Out(t);
            s.Stroke(
                Cos(angle) * far,
                Sin(angle) * far * 0.42f,
                Cos(angle) * far,
                Sin(angle) * far * 0.42f + 20 * Ease.Hop(Min(1, t * 1.3f)),
                2.4f,
                0.4f,
                1.3f - 0.6f * t
            );
        }
        s.Burn(Ice, 2);
    }

    static void Crescent(Stage s, float t)
    {
        var size = 6.5f * Ease.Hop(t);
        s.Ball(0, 0, size, 1.6f).Ball(size * 0.55f, size * 0.35f, size, -3).Burn(Ice, 2);
    }

    /// <summary>A warm beam of light in which somebody can come down.</summary>
    static void LifeBeam(Stage s, float t)
    {
        var wide = 26 * Ease.Out(Min(1, t * 4)) * (t > 0.8f ? (1 - t) * 5 : 1);
        s.Beam(0, 0, 226, wide, 2 * t, 0.85f, 0.5f).Burn(Holy, 2, 4);
        s.Ring(0, 0, wide * 1.05f, 1.6f, 1.2f, 0.4f).Burn(Holy, 3).Motes(Holy, t, 5, 22, 24, 130, 3.5f);
    }

    /// <summary>A sword of light falls, and stands for an instant.</summary>
    static void Smite(Stage s, float t)
    {
        var low = t < 0.4f ? 150 * (1 - Ease.In(t / 0.4f)) : 0;
        var fade = Max(0, t - 0.5f) * 2;
        s.Stroke(0, low, 0, low + 46, 0.8f, 5 * (1 - fade), 1.7f - fade).Cut(0, low + 38, 0, 14 * (1 - fade), 3.4f, 1.7f - fade).Burn(Holy, 2);
        if (t >= 0.4f)
            s.Star(0, 2, 10, 30 * (1 - fade), 8 * (1 - fade), 18).Burn(Holy, 3);
    }
}
