/*
 * Plan registers each effect under a name, together with the function that draws it. A drawing
 * function gets a Stage and a time t, lays down shapes whose sizes and places are computed from t,
 * and then calls Burn with a ramp for them. Nothing is kept between calls, so any moment can be
 * drawn without the ones before it. Effects registered with Endless must look the same at t = 1 as
 * at t = 0, which is why their motion uses remainders, full sine cycles or symmetry.
 */
using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Effects of the super forms: the burst of power, the lunge, the landing.</summary>
public sealed class Supers : Effect
{
    protected override void Plan()
    {
        // Each pair couples another ramp with Holy, which the drawings here burn with except for
        // StarCircle.
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Fire, Arcane, Gloom])
            Variation((Holy, ramp));
        Burst("burst", 12, 3, 112, 120, 40, BurstOut);
        Burst("burst_behind", 12, 3, 128, 72, 30, (s, t) =>
            s.Ring(0, 0, 12 + 46 * Ease.Out(t), 8 * (1 - t) + 1, 1.4f - 0.5f * t, 0.45f)
                .Ring(0, 0, 6 + 34 * Ease.Out(t), 3 * (1 - t) + 1, 1.2f - 0.6f * t, 0.45f)
                .Tear(1.2f * t, 10, 2)
                .Burn(Holy)
        );
        Endless("idle", 10, 4, 64, 80, 16, Aura);
        Endless("moving", 8, 3, 56, 96, 40, Moving);
        Endless("star_circle", 16, 3, 80, 64, 22, StarCircle);
        Burst("trail_left", 8, 3, 56, 40, 10, (s, t) => Wake(s, t, -1));
        Burst("trail_right", 8, 3, 56, 40, 10, (s, t) => Wake(s, t, 1));
        Burst("trail", 7, 3, 32, 48, 16, (s, t) => s.Flame(0, -6, 14 * (1 - t * 0.5f), 30 * (1 - t * 0.4f), t, 4, 1.6f - 1.3f * t).Burn(Holy));
        Burst("dash_start", 7, 2, 72, 96, 20, DashStart);
        Burst("dash_end", 9, 3, 112, 96, 30, DashEnd);
        Burst("ground_strike", 16, 4, 112, 104, 30, GroundStrike);
    }

    static void BurstOut(Stage s, float t)
    {
        // The beam narrows with t * t, so it stays wide at first and collapses late: at t = 0.5 it
        // still has three quarters of its width.
        s.Beam(0, 0, 80, 26 * (1 - t * t), t, 1.6f - 0.8f * t, 0.7f).Burn(Holy);
        // Min(1, t * 8) lets the star shoot up until t = 0.125. The factor 1 - 1.2t then shrinks
        // it to nothing at about t = 0.83, before the beam has closed.
        s.Star(0, 18, 16, 54 * (1 - t * 1.2f) * Min(1, t * 8), 20 * (1 - t * 1.1f), 40 * t).Burn(Holy, 3);
        s.Sparks(Holy, t, 5, 18, 14, 52, 16, 0, 0, 360, 0, 18);
    }

    /// <summary>A ring of light around the hero's feet, from which rays rise behind the hero.</summary>
    static void Aura(Stage s, float t)
    {
        for (var i = 0; i < 7; i++)
        {
            // Steps of PI / 6 spread the seven rays over half a circle, where the sine is never
            // negative, so they start on the far side of the ring. The offset of 0.43 scatters
            // their ages: at t = 0 the first four are at 0, 0.43, 0.86 and 0.29.
            var (angle, age) = (i * PI / 6, (t + i * 0.43f) % 1);
            var (x, y) = (Cos(angle) * 23, 3 + Sin(angle) * 9 + 26 * age);
            s.Stroke(x, y, x, y + 20 * Ease.Hop(age), 2.4f, 0.5f, 1.3f - 0.5f * age);
        }
        s.Ring(0, 3, 22 + Sin(t * 2 * PI), 2.4f, 1.15f, 0.42f).Burn(Holy, 2).Motes(Holy, t, 5, 5, 22, 56, 3);
    }

    /// <summary>A turning star with eight points, over which the mage floats.</summary>
    static void StarCircle(Stage s, float t)
    {
        const float radius = 28,
            flat = 0.48f;
        for (var i = 0; i < 8; i++)
        {
            // Each stroke joins a point to the third one after it, which gives the eight-pointed
            // star. Over one loop the star turns by only PI / 4, so point i arrives where point i
            // + 1 began and the loop closes without a jump.
            var (from, to) = ((i + t) * PI / 4, (i + 3 + t) * PI / 4);
            s.Stroke(Cos(from) * radius, 3 + Sin(from) * radius * flat, Cos(to) * radius, 3 + Sin(to) * radius * flat, 1, 1, 0.7f);
        }
        s.Ring(0, 3, radius + 1, 2.4f, 1, flat).Burn(Arcane, 2, 4);
        for (var i = 0; i < 8; i++)
            s.Glint(Cos((i + t) * PI / 4) * radius, 3 + Sin((i + t) * PI / 4) * radius * flat, 3, Ice);
        s.Motes(Ice, t, 5, 6, 28, 36, 3);
    }

    static void Moving(Stage s, float t)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 0; i < 3; i++)
            {
                // The three streaks on a side are a third of a cycle apart. Their upper width
                // falls to zero as the age nears 1, which hides the jump back to the start.
                var at = (t + i / 3f) % 1;
                s.Stroke(side * (12 + 5 * i), 34 - 56 * at, side * (10 + 5 * i), 46 - 50 * at, 0.6f, 3.2f * (1 - at), 1.3f - 0.6f * at);
            }
        }
        s.Burn(Holy, 2);
    }

    static void DashStart(Stage s, float t)
    {
        s.Ring(0, 4, 8 + 24 * Ease.Out(t), 5 * (1 - t) + 1, 1.3f - 0.4f * t, 0.5f);
        // The upper end stops rising at t = 0.5 while the lower end still climbs, so the streak is
        // drawn out first and then shortens from below.
        s.Stroke(0, 70 * Ease.In(t), 0, 30 + 46 * Ease.Out(Min(1, t * 2)), 1, 10 * (1 - t), 1.8f - t).Burn(Holy, 2);
        s.Sparks(Holy, t, 4, 8, 8, 32, 9, 0, 190, 350);
    }

    static void DashEnd(Stage s, float t)
    {
        s.Puffs(Dust, t, 3, 8, 14, 44, 8, 5, 0.35f);
        // The star is gone at about t = 0.77, while the ring goes on widening until the end.
        s.Star(0, 12, 14, 48 * (1 - t * 1.3f), 17 * (1 - t * 1.2f), 5)
            .Ring(0, 4, 10 + 38 * Ease.Out(t), 5 * (1 - t) + 1, 1.3f - 0.5f * t, 0.45f)
            .Tear(1.2f * t, 9, 4)
            .Burn(Holy, 2);
    }

    /// <summary>A sword of light is driven into the ground, which bursts a moment later.</summary>
    static void GroundStrike(Stage s, float t)
    {
        if (t < 0.55f)
        {
            // The blade is 34 high and its tip falls from 60 to the ground within the first 0.55
            // of the time.
            var low = 60 * (1 - Ease.In(t / 0.55f));
            s.Stroke(0, low, 0, low + 34, 0.6f, 4.5f, 1.5f).Cut(0, low + 27, 0, 11, 3.2f).Burn(Holy, 2);
            // Leaving here keeps the dust, rays and ring out of the picture until the blade has
            // landed.
            return;
        }
        // The rest of the time is stretched to its own 0 to 1, so t = 0.775 gives an age of 0.5.
        var age = (t - 0.55f) / 0.45f;
        s.Puffs(Dust, age, 7, 9, 12, 46, 8, 6, 0.35f);
        for (var i = 0; i < 9; i++)
        {
            var angle = i * 2 * PI / 9;
            // The rays stand on a flattened circle. Their tips move out from 14 to 28 while their
            // height sinks from 34 to 0, so they fall outwards.
            s.Stroke(Cos(angle) * 14, Sin(angle) * 6, Cos(angle) * 14 * (1 + age), Sin(angle) * 6 + 34 * (1 - age), 5 * (1 - age), 0.5f, 1.6f - age);
        }
        s.Ring(0, 0, 10 + 40 * Ease.Out(age), 5 * (1 - age) + 1, 1.4f - 0.6f * age, 0.42f).Burn(Holy, 2);
    }

    /// <summary>Light and road dust that are thrown up to one side.</summary>
    static void Wake(Stage s, float t, int side)
    {
        // The two angle ranges mirror each other: -20 to 40 for the right becomes 140 to 200 for
        // the left.
        s.Puffs(Dust, t, 4, 3, 2, 14, 6, 4, 0.4f, side > 0 ? -20 : 140, side > 0 ? 40 : 200);
        for (var i = 0; i < 3; i++)
        {
            var (angle, reach) = (0.3f + 0.45f * i, 26 - 3 * i);
            // The outer end has a head start and stops at about t = 0.47. The inner end follows
            // slowly, so each streak stretches and is then used up from behind.
            var (near, far) = (reach * Ease.In(t), reach * Ease.Out(Min(1, 0.3f + 1.5f * t)));
            s.Stroke(side * (Cos(angle) * near - 6), Sin(angle) * near, side * (Cos(angle) * far - 6), Sin(angle) * far, 4.5f * (1 - t), 0.5f, 1.1f - 0.6f * t);
        }
        s.Burn(Holy, 2, 4);
    }
}
