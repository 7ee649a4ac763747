using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Hit effects. Their palette has a row for each element, in the game's order.</summary>
public sealed class Hits : Effect
{
    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Arcane, Holy, Gloom, Fire, Ice, Shock, Earth, Venom, Blood, White])
            Variation((Impact, ramp));
        Burst("melee", 6, 3, 56, Melee);
        Burst("melee_critical", 8, 3, 80, MeleeCritical);
        Burst("special", 10, 3, 112, Special);
        Burst("slam", 9, 3, 96, (s, t) => Slam(s, t));
        Burst("projectile", 5, 3, 44, Projectile);
        Burst("projectile_critical", 7, 3, 68, ProjectileCritical);
    }

    /// <summary>A cut across the target out of a jagged flash.</summary>
    static void Melee(Stage s, float t)
    {
        s.Sparks(Impact, t, 3, 4, 3, 14, 5);
        s.Cut(0, 0, 24, 14 * Ease.Out(Math.Min(1, 0.5f + t)), 3 * (1 - t * 0.9f), 1.7f - 0.8f * t).Tear(1.6f * Math.Max(0, t - 0.4f), 5);
        s.Star(0, 0, 8, 9 * (1 - t * 1.5f), 4 * (1 - t * 1.4f), 10).Burn(Impact, 2);
    }

    /// <summary>Two cuts, a large flash and a ring that breaks.</summary>
    static void MeleeCritical(Stage s, float t)
    {
        s.Ring(0, 0, 4 + 14 * Ease.Out(t), 2.5f * (1 - t) + 0.6f, 1.3f - 0.3f * t).Tear(1.5f * t, 6, 4).Burn(Impact, 2);
        s.Sparks(Impact, t, 8, 6, 6, 20, 7);
        var reach = 20 * Ease.Out(Math.Min(1, 0.5f + t));
        s.Cut(0, 0, 32, reach, 3.5f * (1 - t), 1.8f - t).Cut(0, 0, -28, reach * 0.85f, 3 * (1 - t), 1.8f - t);
        s.Star(0, 0, 10, 15 * (1 - t * 1.4f), 6 * (1 - t * 1.3f), 4).Burn(Impact, 2);
    }

    static void Projectile(Stage s, float t)
    {
        s.Sparks(Impact, t, 5, 3, 3, 11, 4);
        s.Ring(0, 0, 2 + 7 * Ease.Out(t), 2.2f * (1 - t) + 0.6f, 1.3f - 0.4f * t).Tear(1.2f * t, 7, 2);
        s.Star(0, 0, 6, 8 * (1 - t * 1.6f), 4 * (1 - t * 1.5f), 15).Burn(Impact, 2);
    }

    static void ProjectileCritical(Stage s, float t)
    {
        s.Sparks(Impact, t, 9, 5, 4, 17, 6);
        s.Ring(0, 0, 3 + 11 * Ease.Out(t), 2.6f * (1 - t) + 0.6f, 1.3f - 0.3f * t).Tear(1.3f * t, 6, 6);
        s.Star(0, 0, 8, 16 * (1 - t * 1.3f), 4 * (1 - t * 1.3f)).Ball(0, 0, 6 * (1 - t * 1.5f)).Burn(Impact, 2);
    }

    /// <summary>A wheel of cuts, with a second flash out of the first.</summary>
    static void Special(Stage s, float t)
    {
        s.Sparks(Impact, t, 6, 16, 14, 54, 14);
        for (var i = 0; i < 5; i++)
            s.Cut(0, 0, i * 36 + 60 * t, 52 * Ease.Out(Math.Min(1, 0.35f + t * 1.4f)), 5.5f * (1 - t), 1.7f - t);
        s.Ring(0, 0, 10 + 38 * Ease.Out(t), 5 * (1 - t) + 0.8f, 1.3f - 0.3f * t).Tear(1.5f * t, 9, 4);
        s.Star(0, 0, 14, 42 * (1 - Math.Abs(t - 0.25f) * 2.2f), 15 * (1 - Math.Abs(t - 0.25f) * 2.2f), 120 * t).Burn(Impact, 2);
    }

    /// <summary>The hit of a heavy object: a flat flash with a crown of short rays.</summary>
    static void Slam(Stage s, float t)
    {
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5 + 0.2f);
            var far = 16 + 24 * Ease.Out(t);
            s.Stroke(cos * far, sin * far * 0.7f, cos * (far + 12 * (1 - t)), sin * (far + 12 * (1 - t)) * 0.7f, 4.5f * (1 - t), 0.5f, 1.8f - t);
        }
        s.Ball(0, 0, 22 * (1 - 1.7f * t), 1.8f).Burn(Impact, 2);
    }
}
