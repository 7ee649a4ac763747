/*
 * Draws the dormouse from eggs, cones and balls, one frame at a time. Plan pairs each clip with a
 * callback that gets the Solids to draw into and a time t. The figure asleep and the figure
 * running have routines of their own, while idle, surprise and death share Sit and differ only in
 * the numbers they pass. No state is kept between frames, so a pose follows wholly from its
 * arguments.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sleepy ball of fur that mostly shows its legs when it runs.</summary>
public sealed class Dormouse : Monster
{
    public override int Number => 7;

    protected override void Plan()
    {
        Variation((Orange, GreyFur));
        Variation((Orange, BlondHair));
        Fallen();
        Loop("fun_idle", 8, 12, Sleep);
        Loop("idle", 6, 8, (s, t) => Sit(s, 0.02f * Wave(t), 0.4f * Wave(t * 2)));
        Loop("walk", 6, 3, Run);
        // The hop is timed by t * 1.3, held at 1 from about t = 0.77, so the jump is over before
        // the clip ends.
        Once("surprise", 7, 4, (s, t) => Sit(s, 0.55f * Hop(Math.Min(1, t * 1.3f)), 2.5f, true)).Steps(4, 4, 4, 4, 4, 8, 6).Plays(0, MonsterNoise.Startled);
        // The whole figure is moved and turned before Sit draws it. The -1 for the ears also shuts
        // the eyes.
        Once("deathFallback", 5, 5, (s, t) => Sit(s.At(V(0, 0.15f * Hop(t) + 0.17f * t, 0), Turn(-90 * InOut(t))), 0, -1)).Steps(4, 4, 4, 4, 16);
    }

    static void Body(Solids s, float size = 1)
    {
        // Only the orange egg grows with size; the white belly keeps its measures.
        s.Part().Egg(V(0, 0.17f, 0), V(0.18f, 0.17f, 0.17f) * size, Orange);
        s.Egg(V(0, 0.13f, 0.06f), V(0.14f, 0.12f, 0.13f), White).Melt(0.02f);
    }

    /// <summary>The dormouse sleeps, rolled up with its chin on the ground.</summary>
    static void Sleep(Solids s, float t)
    {
        // Breath scales the height of the body alone: with Wave at 1 it is 0.16 * 1.07, about
        // 0.171.
        var breath = 1 + 0.07f * Wave(t);
        s.Egg(V(-0.06f, 0.15f, -0.04f), V(0.23f, 0.16f * breath, 0.19f), Orange);
        s.Part().Cone(V(-0.26f, 0.07f, 0.02f), V(-0.12f, 0.05f, 0.22f), 0.06f, 0.07f, Orange).Lit(-0.1f);
        s.Ball(V(-0.06f, 0.05f, 0.25f), 0.07f, White);
        // Everything on the head is placed from the head's own middle, so moving or turning it
        // here carries the whole face along.
        var head = s.Part().At(s.Snap(V(0.13f, 0.14f, 0.14f)), Turn(-26, 0, -14));
        head.Egg(V(0, 0, 0), V(0.16f, 0.125f, 0.13f), Orange);
        head.Ball(V(0, -0.045f, 0.11f), 0.055f, White);
        head.Pixels(V(0, -0.03f, 0.17f), Pink[3], 2, 1, 0.1f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Egg(V(side * 0.13f, 0.11f, -0.02f), V(0.075f, 0.07f, 0.03f), Orange);
            head.Egg(V(side * 0.13f, 0.11f, 0.01f), V(0.045f, 0.04f, 0.02f), Pink);
            head.Pixels(V(side * 0.08f, 0.01f, 0.12f), Ink.Black, 3, 1, 0.1f);
        }
        // A bubble at the nose grows and shrinks with the breath.
        s.Part().Ball(V(0.27f, 0.13f, 0.3f), 0.05f + 0.035f * Wave(t), Ice).Lit(0.3f).NoShadow();
    }

    static void Sit(Solids s, float up, float ears, bool awake = false)
    {
        var at = s.At(V(0, up, 0));
        // The feet hang a little as the body rises, by 0.02 at the most: at up = 0.55 the Min
        // holds 0.4, which gives 0.03 - 0.02 = 0.01 above the body's origin.
        foreach (var side in (int[])[-1, 1])
            at.Part().Egg(V(side * 0.1f, 0.03f - 0.05f * Math.Min(0.4f, up), 0.1f), V(0.05f, 0.035f, 0.08f), Pink);
        at.Part().Cone(V(0.12f, 0.1f, -0.1f), V(0.32f, 0.16f + 0.05f * ears, -0.12f), 0.05f, 0.07f, Orange);
        Body(at);
        foreach (var side in (int[])[-1, 1])
            at.Part().Cone(V(side * 0.12f, 0.2f, 0.1f), V(side * (awake ? 0.25f : 0.06f), awake ? 0.3f : 0.15f, 0.19f), 0.034f, 0.03f, Orange);
        var head = at.Part().At(at.Snap(V(0, 0.4f, 0.05f)), Turn(-24));
        head.Egg(V(0, 0, 0), V(0.165f, 0.14f, 0.145f), Orange);
        head.Cone(V(0, -0.04f, 0.11f), V(0, -0.05f, 0.17f), 0.065f, 0.04f, White);
        head.Pixels(V(0, -0.03f, 0.21f), Pink[3], 2, 1, 0.1f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Egg(V(side * 0.14f, 0.12f, -0.02f), V(0.08f, 0.085f + 0.006f * ears, 0.03f), Orange);
            head.Egg(V(side * 0.14f, 0.12f, 0.01f), V(0.05f, 0.055f, 0.02f), Pink);
            // The ears value also drives the eyes. Below 0, and not awake, they shrink from three
            // rows to one, so idle blinks when its ear wave dips. The white glint goes only below
            // -0.5, which the death clip reaches with -1.
            head.Pixels(V(side * 0.08f, 0.01f, 0.13f), Ink.Black, awake ? 3 : 2, ears < 0 && !awake ? 1 : 3, 0.1f);
            if (ears >= -0.5f)
                head.Pixels(V(side * 0.08f - 0.01f, 0.03f, 0.14f), Ink.White, 1, 1, 0.12f);
        }
    }

    /// <summary>The dormouse runs away from the viewer, on all fours, with its tail in the air.</summary>
    static void Run(Solids solids, float t)
    {
        // The absolute value keeps the bounce from going below the ground. The half turn points
        // the head, at positive z, away from the viewer.
        var s = solids.At(V(0, 0.09f * MathF.Abs(Wave(t)), 0), Turn(0, 180));
        for (var i = 0; i < 4; i++)
        {
            // This gives -1, 1, -1, 1 for the four legs; the first two are the front pair. The
            // pairs reach in opposite directions: with Wave at 1 the front feet are at z = 0.25
            // and the hind feet at -0.25, and with Wave at -1 they meet near the middle, at -0.01
            // and 0.01.
            var side = i % 2 * 2 - 1;
            var reach = (i < 2 ? 1 : -1) * 0.13f * Wave(t);
            var foot = V(side * 0.11f, 0.03f, (i < 2 ? 0.12f : -0.12f) + reach);
            s.Part().Cone(V(side * 0.09f, 0.13f, i < 2 ? 0.1f : -0.08f), foot, 0.045f, 0.035f, Orange);
            s.Ball(foot, 0.04f, Pink);
        }
        s.Part().Egg(V(0, 0.18f, 0), V(0.16f, 0.15f, 0.22f), Orange);
        s.Part().Cone(V(0, 0.22f, -0.18f), V(0.06f * Wave(t), 0.42f, -0.3f), 0.045f, 0.075f, Orange);
        // The white tuft repeats the sideways term of the tail's end above; change both together
        // or the tuft comes off the tail.
        s.Ball(V(0.06f * Wave(t), 0.44f, -0.31f), 0.07f, White);
        s.Part().Ball(V(0, 0.26f, 0.22f), 0.13f, Orange);
        foreach (var side in (int[])[-1, 1])
            s.Part().Egg(V(side * 0.12f, 0.36f, 0.2f), V(0.07f, 0.07f, 0.03f), Orange);
    }
}
