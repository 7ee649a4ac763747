/*
 * Mixes solid models with flat light. A drawing function passes Model a callback that places
 * boxes, balls and drums for the time t, and lays glows, flames or motes before or after it, so
 * the order of calls decides what covers what. Roller serves both the snowball and the log through
 * a flag. The looping objects repeat their motion a whole number of times, so their last picture
 * leads back to the first.
 */
using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Magical objects: a book that turns its own pages, an urn that breathes fire, and things that roll down the road.</summary>
public sealed class Wonders : Effect
{
    protected override void Plan()
    {
        Endless("book", 10, 4, 56, 48, 20, Spellbook);
        Burst("rune", 12, 3, 16, 24, 6, Rune);
        Burst("urn", 30, 3, 48, 72, 12, Urn);
        Endless("snowball", 8, 3, 72, 64, 16, (s, t) => Roller(s, t, White, false));
        Endless("log", 8, 3, 96, 56, 16, (s, t) => Roller(s, t, Wood, true));
        Burst("log_burst", 11, 3, 128, 88, 28, (s, t) =>
            s.Splinters(Wood, t, 5, 14, 12, 58, 11, 26).Splinters(Leaf, t, 8, 8, 10, 50, 5, 12).Puffs(Dust, t, 4, 9, 14, 44, 10, 5, 0.45f)
        );
    }

    /// <summary>An open book whose pages turn by themselves.</summary>
    static void Spellbook(Stage s, float t)
    {
        // A faint glow that ends 23 pixels from the middle and keeps every second pixel only. It
        // precedes the model so that the book covers it.
        s.Light((x, y) => 0.5f - Sqrt(x * x + y * y) / 46).Only((x, y) => (int)Floor(x + y) % 2 == 0).Burn(Arcane, 1);
        s.Model(solids =>
        {
            // Replaces the parameter, so that covers and pages alike float and turn with the book.
            solids = solids.At(V(0, -0.1f + 0.05f * Ease.Wave(t), 0), Turn(35));
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                solids.Part().Box(V(side * 0.27f, 0, 0), V(0.27f, 0.03f, 0.34f), Purple, 0.01f, Turn(0, 0, side * 12));
                solids.Part().Box(V(side * 0.25f, 0.06f, 0), V(0.23f, 0.03f, 0.29f), Bone, 0.01f, Turn(0, 0, side * 12));
            }
            // Swings from -75 to 75 degrees twice per loop; at t = 0.25 the page stands upright at
            // 0.
            var turned = 150 * ((t * 2) % 1) - 75;
            // The middle of the page moves on an arc by the same angle that tilts it. This keeps
            // the lower edge near the spine: upright, the middle is at 0.28 and the page reaches
            // 0.2 down from there, to 0.08.
            solids
                .Part()
                .Box(V(-Sin(turned * PI / 180) * 0.22f, 0.08f + Cos(turned * PI / 180) * 0.2f, 0), V(0.012f, 0.2f, 0.28f), Bone, 0.005f, Turn(0, 0, turned))
                .Lit(0.2f);
        });
        s.Motes(Arcane, t, 4, 6, 18, 20, 3, 4);
    }

    static void Rune(Stage s, float t)
    {
        string[] signs = ["4.4\n444\n.4.\n.4.", "444\n4..\n.4.\n444", ".4.\n4.4\n444\n4.4", "44.\n.44\n44.\n.44"];
        // Each sign shows for a quarter of the time, so t = 0.6 picks the third. The time must
        // stay below 1, or the index leaves the array.
        s.Figure(0, 4 + 10 * t, signs[(int)(t * 4)], Arcane);
    }

    /// <summary>The urn's lid falls off, and the urn breathes fire until it disappears.</summary>
    static void Urn(Stage s, float t)
    {
        // The fire grows from t = 0.12 to 0.245, burns at full height, and shrinks from 0.85 to
        // nothing at 1; at t = 0.925 it is half as high.
        var burn = Math.Clamp((t - 0.12f) * 8, 0, 1) * (t > 0.85f ? (1 - t) / 0.15f : 1);
        s.Model(solids =>
        {
            solids.Drum(V(0, 0, 0), V(0, 0.08f, 0), 0.14f, 0.17f, Gold);
            solids.Part().Egg(V(0, 0.34f, 0), V(0.28f, 0.27f, 0.28f), Copper);
            solids.Part().Drum(V(0, 0.54f, 0), V(0, 0.66f, 0), 0.14f, 0.19f, Gold);
            solids.Pixels(V(-0.12f, 0.36f, 0.3f), Fire[4], 2, 2);
            solids.Pixels(V(0.08f, 0.36f, 0.3f), Fire[4], 2, 2);
        });
        // Skips the flame while it would be too small to see, also before it starts.
        if (burn > 0.05f)
            s.Flame(0, 19, 16, 34 * burn, t * 4, 3, 1.6f).Burn(Fire);
    }

    static void Roller(Stage s, float t, Ramp ramp, bool log)
    {
        s.Model(solids =>
        {
            if (!log)
            {
                // The height of the middle equals the radius, so the ball rests on y = 0; the log
                // does the same with 0.4.
                solids.Ball(V(0, 0.62f, 0), 0.62f, ramp);
                // Six lumps, a sixth of a turn apart, go once around the x axis per loop. They
                // alone show that the plain ball rolls.
                for (var i = 0; i < 6; i++)
                    solids
                        .Part()
                        .Ball(V(0, 0.62f, 0) + V(Sin(i * 2.2f) * 0.45f, Cos((t + i / 6f) * 2 * PI) * 0.42f, Sin((t + i / 6f) * 2 * PI) * 0.42f), 0.16f, ramp)
                        .Lit(-0.12f);
                return;
            }
            solids.Drum(V(-1.1f, 0.4f, 0), V(1.1f, 0.4f, 0), 0.4f, 0.4f, ramp);
            solids.Part().Drum(V(1.1f, 0.4f, 0), V(1.13f, 0.4f, 0), 0.33f, 0.33f, Bone).Lit(-0.1f);
            for (var i = 0; i < 9; i++)
            {
                // The bark marks are spread along the log from -0.9 to 0.86, each at its own
                // angle, and make one full turn per loop.
                var (angle, x) = ((t + i * 0.29f) * 2 * PI, -0.9f + i * 0.22f);
                solids.Part().Box(V(x, 0.4f + Cos(angle) * 0.38f, Sin(angle) * 0.38f), V(0.09f, 0.03f, 0.03f), ramp).Lit(-0.3f);
            }
        });
    }
}
