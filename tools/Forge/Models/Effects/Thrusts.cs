/*
 * Registers thrusting attacks that are drawn upwards from near the pivot. Each drawing function
 * computes lengths, widths and heat from t, and burns with Ice, the ramp that Plan pairs with the
 * others for its variations.
 */
using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Thrusts that go straight up the road.</summary>
public sealed class Thrusts : Effect
{
    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Fire, Shock, Arcane, Gloom, Holy, Blood])
            Variation((Ice, ramp));
        Burst("thrust", 7, 2, 48, 96, 16, Thrust);
        Burst("thrust_behind", 7, 2, 56, 64, 20, Recoil);
        Burst("virtue", 10, 3, 88, 112, 30, Virtue);
        Burst("jab", 6, 2, 28, 64, 10, (s, t) => s.Cut(0, 22, 90, 26 * Ease.Out(Min(1, 0.4f + t)), 5 * (1 - t), 1.9f - t).Burn(Ice, 2));
        Burst("stabs", 10, 2, 56, 72, 10, Stabs);
    }

    /// <summary>A lance of light that breaks through rings.</summary>
    static void Thrust(Stage s, float t)
    {
        // The tip stops climbing at about t = 0.45; after that only the tail moves.
        var tip = 24 + 50 * Ease.Out(Min(1, t * 2.2f));
        // The tail trails the tip by a distance that shrinks to nothing, and Max keeps it from
        // starting below the ground line. The second stroke begins with the width at which the
        // first ends, so shaft and point join smoothly.
        s.Stroke(0, Max(0, tip - 64 * (1 - t)), 0, tip - 8, 0.5f, 6 * (1 - t), 1.8f - t).Stroke(0, tip - 8, 0, tip, 6 * (1 - t), 0.4f, 1.6f - t).Burn(Ice, 2);
        foreach (var at in (ReadOnlySpan<float>)[0.3f, 0.62f])
            s.Ring(0, tip * at, 4 + 14 * t, 1.6f, 1.2f - t, 0.35f).Burn(Ice, 2);
    }

    static void Recoil(Stage s, float t)
    {
        s.Ring(0, 0, 8 + 16 * Ease.Out(t), 3.4f * (1 - t) + 0.8f, 1.2f - 0.5f * t, 0.4f).Burn(Ice, 2);
        s.Sparks(Ice, t, 3, 8, 6, 26, 9, 0, 200, 340);
    }

    /// <summary>A cross of light that is drawn in two strokes and then flares up.</summary>
    static void Virtue(Stage s, float t)
    {
        // Stays 0 until t = 0.45, shortly after the second stroke is complete at t = 0.43, and
        // reaches 0.99 at the end.
        var fade = Max(0, t - 0.45f) * 1.8f;
        s.Beam(0, 44 - 60 * Ease.Out(Min(1, t * 4)), 78, 8 * (1 - fade), t, 1.7f - fade, 0.3f + fade);
        if (t > 0.18f)
            s.Cut(0, 50, 0, 34 * Ease.Out(Min(1, (t - 0.18f) * 4)), 6.5f * (1 - fade), 1.9f - fade);
        s.Burn(Ice, 2);
        s.Sparks(Ice, t, 8, 12, 10, 42, 10, 0, 0, 360, 0, 50);
    }

    static void Stabs(Stage s, float t)
    {
        for (var i = 0; i < 5; i++)
        {
            // Stab i starts at about t = 0.14 * i and lasts 0.42, so up to three overlap and the
            // fifth ends just before t = 1.
            var age = t * 2.4f - i * 0.34f;
            // i * 2 % 5 - 2 visits the lanes in the order -2, 0, 2, -1, 1, so neighbours don't
            // follow each other. Lane -2 gives x = -16 and an angle of 100 degrees, which fans the
            // stabs outwards.
            if (age is > 0 and < 1)
                s.Cut((i * 2 % 5 - 2) * 8, 26 + i % 2 * 6, 90 + (i * 2 % 5 - 2) * -5, 25 * Ease.Out(Min(1, 0.4f + age)), 4 * (1 - age), 1.9f - age);
        }
        s.Burn(Ice, 2);
    }
}
