using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Magic in preparation: casting circles, and power that winds around a weapon.</summary>
public sealed class Enchantments : Effect
{
    protected override void Plan()
    {
        // One palette row for each kind of casting, in the game's order.
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Fire, Ice, Shock, Earth, Holy, Gloom, Venom, Heal, Blood])
            Variation((Arcane, ramp));
        Burst("circle_start", 10, 3, 80, 48, 22, (s, t) => Circle(s, Min(0.3f, t * 0.3f), t));
        Endless("circle", 16, 4, 80, 48, 22, (s, t) => Circle(s, 0.5f, t / 8));
        Burst("circle_end", 8, 3, 80, 48, 22, (s, t) => Circle(s, 0.7f + 0.3f * t, t / 8));
        Burst("enchant", 12, 3, 56, 72, 14, Enchant);
        Burst("enchant_behind", 12, 3, 64, 40, 18, (s, t) => Circle(s, t, 0.3f + t));
        Burst("rearm", 10, 3, 64, 64, 14, (s, t) => s.Gather(Ice, t, 3, 16, 30, 9, 0.9f, 0, 18).Ball(0, 18, t > 0.7f ? 16 * (1 - t) * 3 : 3 * t).Burn(Ice, 2));
        Burst("rearm_behind", 10, 3, 72, 40, 18, (s, t) =>
            s.Ring(0, 0, 30 * (1 - Ease.In(t)) + 2, 2.4f, 1.2f, 0.4f).Ring(0, 0, 18 * (1 - Ease.In(t)), 1.6f, 1, 0.4f).Burn(Ice, 2)
        );
        Burst("cast_before", 14, 3, 64, 72, 14, Casting);
        Burst("cast_behind", 14, 3, 80, 48, 22, (s, t) => Circle(s, t, 0.5f * t));
    }

    /// <summary>Two ribbons climb around the body and meet over it.</summary>
    static void Enchant(Stage s, float t)
    {
        for (var i = 0; i < 26; i++)
        {
            var along = t * 1.5f - i * 0.02f;
            if (along is < 0 or > 1)
                continue;
            foreach (var side in (ReadOnlySpan<int>)[1, -1])
            {
                var angle = along * 2.4f * PI;
                if (Sin(angle) * side < 0.25f)
                    s.Ball(Cos(angle) * side * 17 * (1 - 0.6f * along), 2 + 44 * along - Sin(angle) * side * 4, 3.2f * (1 - i / 26f) + 0.6f, 1.2f);
            }
        }
        s.Burn(Arcane, 2);
        if (t > 0.6f)
            s.Glint(0, 46, 9 * Ease.Hop((t - 0.6f) / 0.4f), Arcane);
    }

    /// <summary>A ring with signs that turns on the ground.</summary>
    static void Circle(Stage s, float t, float turn)
    {
        var grown = 30 * Ease.Out(Min(1, t * 3));
        var light = t > 0.7f ? (1 - t) / 0.3f : 1;
        s.Ring(0, 0, grown, 1.5f, 1.2f * light, 0.4f).Ring(0, 0, grown * 0.66f, 1.3f, light, 0.4f);
        s.Light(
                (x, y) =>
                {
                    var (far, angle) = (Sqrt(x * x + y * y * 6.25f) / Max(1, grown), Atan2(y * 2.5f, x) / (2 * PI) + turn);
                    return far is > 0.73f and < 0.92f && Sin(angle * 16 * PI) > 0 && Sin(angle * 37 * PI + far * 9) > -0.2f ? 0.9f * light : 0;
                }
            )
            .Burn(Arcane);
    }

    static void Casting(Stage s, float t)
    {
        s.Gather(Arcane, Min(1, t * 1.35f), 6, 16, 28, 7, 0.9f, 0, 22);
        s.Motes(Arcane, t, 3, 12, 26, 44, 4);
        if (t > 0.72f)
            s.Star(0, 22, 8, 30 * (1 - t) * 3, 9 * (1 - t) * 3, t * 90).Burn(Arcane, 2);
    }
}
