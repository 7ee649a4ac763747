/*
 * Draws liquids as flattened rings, rising streaks, puffs and a few soft shapes, each computed
 * from the time t alone. Plan maps names to drawing functions; some share one, such as the two
 * halves of a splash, which differ only in the range of angles given to Crown. Shapes laid down
 * together are coloured by the Burn that follows them, so a drawing with several colours
 * alternates between the two. Endless effects close their loop with remainders or full sine
 * cycles.
 */
using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Water and slime: splashes, waves, drops and acid.</summary>
public sealed class Waters : Effect
{
    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Venom, Fire, Gloom])
            Variation((Blue, ramp));
        // The venom drawings burn with Venom instead of Blue, so they need a pair of their own.
        Variation((Venom, Gloom));
        Burst("splash_behind", 9, 3, 64, 56, 14, (s, t) => Crown(s, t, 0, 180));
        Burst("splash_before", 9, 3, 64, 56, 14, (s, t) => Crown(s, t, 180, 360));
        // The second ring runs half a cycle ahead: at t = 0.25 the radii are 8 and 16. Each has
        // faded to a heat of 0.2 when it jumps back to the middle.
        Endless("ring", 12, 5, 48, 24, 12, (s, t) =>
            s.Ring(0, 0, 4 + 16 * t, 1.3f, 1.2f - t, 0.42f).Ring(0, 0, 4 + 16 * ((t + 0.5f) % 1), 1.3f, 1.2f - (t + 0.5f) % 1, 0.42f).Burn(Blue, 3)
        );
        Burst("ripple", 12, 4, 48, 24, 12, (s, t) => s.Ring(0, 0, 3 + 17 * t, 1.3f, 1.2f - 0.9f * t, 0.42f).Burn(Blue, 3));
        Burst("crest", 16, 5, 40, 12, 6, Crest);
        Burst("quench_behind", 12, 3, 64, 80, 14, (s, t) => s.Beam(0, 0, 64, 17 * (1 - t * t), t, 1.3f - 0.4f * t, 0.9f).Burn(Blue, 2));
        Burst("quench_before", 12, 3, 64, 80, 14, Drops);
        Burst("tears", 10, 3, 40, 32, 8, Tears);
        Burst("spit", 8, 3, 36, (s, t) => s.Sparks(Venom, t, 4, 9, 3, 15, 4, 10).Ball(0, 0, 9 * (1 - t), 1.3f).Burn(Venom, 2));
        Endless("puddle", 10, 5, 48, 28, 14, Puddle);
        Burst("venom_burst", 11, 3, 64, VenomBurst);
        Burst("venom_trail", 8, 3, 20, (s, t) => s.Puffs(Venom, t, 3, 3, 1, 4, 4.6f, 3));
        Burst("venom_cloud", 18, 3, 48, VenomCloud);
        Burst("bloom", 14, 3, 112, 96, 36, Bloom);
    }

    static void Crown(Stage s, float t, float from, float to)
    {
        // A start below 90 means the far half. The row y = 0 belongs to the near half only, so the
        // two pictures together make one full ring. The cut comes before the drops are laid down,
        // because near drops also rise above that row.
        s.Ring(0, 0, 6 + 17 * Ease.Out(t), 2.4f * (1 - t) + 0.8f, 1.3f - 0.7f * t, 0.42f).Only((_, y) => from < 90 ? y > 0 : y <= 0);
        foreach (var bit in Stage.Bits(from < 90 ? 4 : 9, 7, from, to))
        {
            var far = 8 + 14 * Ease.Out(t);
            // A parabola that is 0 at both ends and peaks at t = 0.5, at 27.2 times the size of
            // the drop.
            var high = (34 * t * (1 - t) * 3.2f) * bit.Size;
            s.Stroke(bit.X * far, bit.Y * far * 0.42f + high - 7 * (1 - t), bit.X * far, bit.Y * far * 0.42f + high, 1.2f, 2.6f * (1 - t), 1.4f - 0.7f * t);
        }
        s.Burn(Blue, 2);
    }

    /// <summary>Light on a small wave that comes and goes.</summary>
    static void Crest(Stage s, float t)
    {
        // One value scales length and heat of both glints, so they appear and vanish together.
        var high = Ease.Hop(t);
        s.Cut(0, 0, 0, 8 * high, 0.9f, 0.9f * high).Cut(5, -3, 0, 4 * high, 0.9f, 0.8f * high).Burn(Blue, 3, 4);
    }

    static void Drops(Stage s, float t)
    {
        foreach (var bit in Stage.Bits(5, 12, late: 0.5f))
        {
            // A drop lives for half of the whole time, counted from its own delay: with a delay of
            // 0.3 it rises from t = 0.3 to 0.8. Clamping gives exactly 0 before and 1 after, which
            // the strict test below leaves out.
            var age = Math.Clamp((t - bit.Late) * 2, 0, 1);
            if (age is > 0 and < 1)
                s.Stroke(bit.X * 20, 8 + 48 * age * bit.Far, bit.X * 20, 4 + 48 * age * bit.Far, 2.4f * bit.Size, 0.7f, 1.3f);
        }
        s.Burn(Blue, 2);
    }

    static void Tears(Stage s, float t)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var i = 0; i < 3; i++)
            {
                // The doubled time sends each tear along its path twice, and the thirds keep the
                // three on a side apart.
                var age = (t * 2 + i / 3f) % 1;
                s.Stroke(
                    side * (4 + 12 * age),
                    8 + 14 * age * (1 - age) * 2 - 12 * age,
                    side * (2 + 12 * age),
                    10 + 14 * age * (1 - age) * 2 - 12 * age,
                    1.8f,
                    0.6f,
                    1.3f
                );
            }
        }
        s.Burn(Blue, 3);
    }

    static void Puddle(Stage s, float t)
    {
        // The edge has five waves around it, a whole number, so it meets itself where the angle
        // jumps from PI to -PI. Time adds one full cycle, which closes the loop.
        s.Light((x, y) => 1.1f - Sqrt(x * x + y * y * 5.5f) / (19 + 2 * Sin(Atan2(y, x) * 5 + t * 2 * PI))).Burn(Slime, 1, 3);
        s.Ring(-5 + 2 * Sin(t * 2 * PI), 1, 2 + 2 * Ease.Hop(t), 0.9f, 1.1f, 0.6f).Burn(Slime, 4);
    }

    static void VenomBurst(Stage s, float t)
    {
        s.Puffs(Venom, t, 6, 9, 4, 23, 10, 4, 0.85f, darkest: 1);
        s.Sparks(Venom, t, 3, 10, 8, 30, 5, 12);
        if (t < 0.2f)
            s.Star(0, 0, 9, 26, 14, 12).Burn(Venom, 4);
    }

    /// <summary>Violet fumes with some green: an all-green cloud would look like a bush. It is thin enough to show the actors inside.</summary>
    static void VenomCloud(Stage s, float t)
    {
        var size = 8 + 12 * Ease.Out(t);
        // The violet cloud goes first at full size; the green one lies over it with puffs half as
        // large, so violet remains visible around it.
        Fumes(1, 0.8f).Burn(Gloom, 2, 4);
        Fumes(0.5f, 1).Burn(Venom, 3, 4);
        foreach (var bit in Stage.Bits(7, 2, late: 0.5f))
        {
            if (bit.Age(t) is > 0.1f and < 0.7f and var age)
                s.Ring(bit.X * 12 * bit.Far, bit.Y * 8 + 10 * age, 1.5f + 3 * age, 1.1f, 0.9f).Burn(Venom, 3, 4);
        }

        // Lays down four balls that circle the middle and returns the stage still uncoloured, so
        // that the caller chooses the ramp.
        Stage Fumes(float part, float hot)
        {
            for (var i = 0; i < 4; i++)
                s.Ball(Cos(i * 1.7f + 3 * t) * size * 0.5f, Sin(i * 1.7f + 3 * t) * size * 0.35f, size * 0.7f * part, hot - 0.3f * t);
            // A solid core shrinks with time and is gone at t = 0.6; outside it only every second
            // pixel of a chequered pattern stays. At t = 0.35 the core's radius is half the size.
            return s.Tear(0.25f + 0.3f * t, 6, 3, 0, 14 * t).Only((x, y) => x * x + y * y < size * size * (0.6f - t) || (int)Floor(x + Floor(y)) % 2 == 0);
        }
    }

    /// <summary>A flower opens where the bomb fell, and throws its petals.</summary>
    static void Bloom(Stage s, float t)
    {
        var open = Ease.Out(Min(1, t * 2.4f));
        for (var ring = 0; ring < 2; ring++)
        {
            for (var i = 0; i < 8; i++)
            {
                // The inner ring is turned by half a petal, 22.5 degrees, so its petals show
                // between the outer ones.
                var angle = (i + ring * 0.5f + t * 0.4f) * PI / 4;
                // The flower is fully open at about t = 0.42. From t = 0.55 on, the petals fly off
                // and shrink, and at t = 1 a tenth of their size is left.
                var far = (26 - 10 * ring) * open + Max(0, t - 0.55f) * 46;
                // Cut takes its angle in degrees, while the sine and cosine above use radians.
                s.Cut(
                        Cos(angle) * far,
                        Sin(angle) * far * 0.8f + 4,
                        angle * 180 / PI,
                        13 * (1 - Max(0, t - 0.55f) * 2),
                        5.5f * (1 - Max(0, t - 0.55f) * 2),
                        0.8f + 0.3f * ring
                    )
                    .Burn(Pink, 2);
            }
        }
        s.Ball(0, 4, 9 * (1 - t), 1.3f).Burn(Yellow, 2).Sparks(Heal, t, 5, 12, 12, 48, 7, 16);
    }
}
