/*
 * Plans and draws a gift box on two legs. Build draws legs, box and face from a few numbers that
 * Plan derives from t: height, lean, stride and whether it is startled. Lid is shared by Build and
 * by Burst, which replaces Build in the death animation.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A present with a bow that runs away on its own legs.</summary>
public sealed class RunawayPresent : Monster
{
    public override int Number => 60;

    /// <summary>
    /// The colour pairs repeat those of the two variations in Plan, so a change to one list belongs
    /// in the other too.
    /// </summary>
    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin =>
        [(152, [(Red, Blue), (Yellow, White)]), (153, [(Red, Gold), (Yellow, Purple)])];

    protected override void Plan()
    {
        Variation((Red, Blue), (Yellow, White));
        Variation((Red, Gold), (Yellow, Purple));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, 0.02f * Hop(t), 5 * Wave(t), 0));
        Loop("walk", 6, 3, (s, t) => Build(s, 0.09f * MathF.Abs(Wave(t)), 9 * Wave(t), Wave(t)));
        // The hop is over at t = 1 / 1.3, about 0.77, and the box then stands still until the end.
        Once("surprise", 6, 4, (s, t) => Build(s, 0.5f * Hop(Math.Min(1, t * 1.3f)), 0, 0, true)).Steps(4, 4, 4, 4, 8, 6).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 5, Burst).Steps(4, 4, 4, 4, 4, 16);
    }

    static void Build(Solids solids, float up, float lean, float stride, bool awake = false)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // The feet move in opposite directions, and only the forward one is lifted. With
            // stride 1, side 1 is at height 0.1 and depth 0.12, side -1 at 0.04 and -0.06.
            var foot = V(side * 0.12f, 0.04f + 0.06f * Math.Max(0, side * stride) + up, 0.03f + 0.09f * side * stride);
            solids.Part().Cone(V(side * 0.11f, 0.17f + up, 0), foot, 0.035f, 0.04f, Leather);
            solids.Egg(foot + V(0, 0, 0.03f), V(0.055f, 0.035f, 0.08f), Leather);
        }
        var s = solids.Part().At(V(0, 0.17f + up, 0), Turn(0, 0, lean));
        s.Box(V(0, 0.17f, 0), V(0.2f, 0.17f, 0.17f), Red);
        Lid(s.Part(), V(0, 0.38f + (awake ? 0.07f : 0), 0));
        s.Part().Box(V(0, 0.17f, 0.172f), V(0.045f, 0.17f, 0.01f), Yellow).NoShadow();
        foreach (var side in (int[])[-1, 1])
        {
            s.Pixels(V(side * 0.1f, 0.2f, 0.19f), Ink.Black, 2, awake ? 4 : 3, 0.1f);
            s.Pixels(V(side * 0.1f - 0.01f, 0.23f, 0.2f), Ink.White, 1, 1, 0.12f);
        }
    }

    static void Lid(Solids s, System.Numerics.Vector3 at)
    {
        s.Box(at, V(0.225f, 0.05f, 0.195f), Red).Lit(0.15f);
        s.Part().Box(at + V(0, 0.01f, 0.01f), V(0.05f, 0.05f, 0.2f), Yellow).NoShadow();
        foreach (var side in (int[])[-1, 1])
            s.Part().Egg(at + V(side * 0.09f, 0.15f, 0.02f), V(0.085f, 0.05f, 0.04f), Yellow, Turn(0, 0, side * 25));
        s.Part().Ball(at + V(0, 0.13f, 0.05f), 0.035f, Yellow).Lit(0.2f);
    }

    /// <summary>The lid flies off, and a flat box remains.</summary>
    static void Burst(Solids s, float t)
    {
        var flat = InOut(Math.Min(1, t * 1.6f));
        // Centre height and half height are the same value, so the bottom stays on the ground
        // while the box sinks from 0.17 to 0.03. It is flat at t = 0.625, before the lid ends its
        // flight at 0.8.
        s.Box(V(0, 0.03f + 0.14f * (1 - flat), 0), V(0.2f + 0.08f * flat, 0.03f + 0.14f * (1 - flat), 0.17f + 0.04f * flat), Red);
        Lid(s.Part().At(V(0.3f * t, 0.05f + 0.55f * Hop(Math.Min(1, t * 1.25f)), 0.1f), Turn(0, 0, -160 * Math.Min(1, t * 1.25f))), V(0, 0, 0));
    }
}
