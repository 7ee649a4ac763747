/*
 * Builds every target from simple solids and registers it twice through Target: once standing and
 * bobbing, once falling over. The builders get a Solids that Target has already moved or tilted,
 * so they use fixed coordinates with the foot of the target near the origin and know nothing of
 * time. All of them finish with, or include, a call to Rings, which puts the bullseye on the
 * front, towards positive z. A new target needs one builder and one line in Plan.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The targets of the shooting gallery, each on its board.</summary>
public sealed class Targets : Effect
{
    protected override void Plan()
    {
        Target("default", s => Rings(s, V(0, 0.55f, 0), 0.42f));
        Target("duck", Duck);
        Target("dummy", s => Straw(s, Red));
        Target("patch", s => Straw(s, Wood));
        Target("pot", s => Pot(s, Wood));
        Target("gold_pot", s => Pot(s, Gold));
        Target("slime_blue", s => Slimy(s, Blue));
        Target("slime_gold", s => Slimy(s, Gold));
        Target("bat", Bat);
        Target("queen", Queen);
    }

    /// <summary>The target bobs as it moves along, and falls on its back when it is hit.</summary>
    void Target(string name, Action<Solids> build)
    {
        // Only the height changes, by at most a small multiple of the wave, so the same builder
        // serves both animations.
        Endless(name, 6, 6, 48, 56, 10, (s, t) => s.Model(solids => build(solids.At(V(0, 0.02f * Ease.Wave(t), 0))), 10));
        // The tilt turns about the origin, so parts near y = 0 stay in place and the top swings
        // back. Min stops the turn at 82 degrees even where the ease goes above 1. The name is
        // derived from the standing one, so the two stay paired.
        Burst($"{name}_down", 8, 2, 48, 56, 10, (s, t) => s.Model(solids => build(solids.At(V(0, 0, 0), Turn(-82 * Min(1, Ease.Over(t))))), 10)).Hold();
    }

    static void Rings(Solids s, System.Numerics.Vector3 at, float size)
    {
        // Four discs lie on top of each other, red and white in turn. Each starts 0.03 further
        // forward but is 0.04 thick, so they overlap and leave no gap. With a size of 0.42 the
        // radii are 0.42, 0.315, 0.21 and 0.105, and the smallest ends 0.13 in front of the given
        // place.
        for (var i = 0; i < 4; i++)
            s.Part().Drum(at + V(0, 0, i * 0.03f), at + V(0, 0, 0.04f + i * 0.03f), size * (1 - i * 0.25f), size * (1 - i * 0.25f), i % 2 == 0 ? Red : White);
    }

    static void Duck(Solids s)
    {
        s.Egg(V(0, 0.35f, 0), V(0.36f, 0.24f, 0.12f), Gold);
        s.Part().Ball(V(-0.22f, 0.68f, 0), 0.17f, Gold);
        s.Part().Cone(V(-0.36f, 0.66f, 0.02f), V(-0.52f, 0.64f, 0.02f), 0.06f, 0.03f, Red);
        // The eye lies at z = 0.2, just in front of the head, whose radius is 0.17; further back
        // it would be inside the ball.
        s.Pixels(V(-0.24f, 0.72f, 0.2f), Ink.Black, 2, 2);
        Rings(s, V(0.08f, 0.36f, 0.12f), 0.15f);
    }

    static void Straw(Solids s, Ramp cloth)
    {
        s.Cone(V(0, 0, 0), V(0, 0.5f, 0), 0.05f, 0.05f, Wood);
        s.Part().Egg(V(0, 0.5f, 0), V(0.25f, 0.27f, 0.14f), cloth);
        s.Part().Cone(V(-0.42f, 0.6f, 0), V(0.42f, 0.6f, 0), 0.07f, 0.07f, Gold);
        s.Part().Ball(V(0, 0.9f, 0), 0.18f, Gold);
        s.Pixels(V(-0.07f, 0.92f, 0.2f), Ink.Black, 2, 2);
        s.Pixels(V(0.05f, 0.92f, 0.2f), Ink.Black, 2, 2);
        // The depth of 0.14 equals that of the body, so the bullseye begins right at its surface.
        // Changing the body's depth means moving the rings too.
        Rings(s, V(0, 0.5f, 0.14f), 0.13f);
    }

    static void Pot(Solids s, Ramp clay)
    {
        s.Egg(V(0, 0.36f, 0), V(0.33f, 0.34f, 0.3f), clay);
        s.Part().Drum(V(0, 0.64f, 0), V(0, 0.76f, 0), 0.17f, 0.22f, clay);
        // Starts 0.02 inside the belly, whose depth is 0.3, so that the curved surface leaves no
        // gap behind the flat disc.
        Rings(s, V(0, 0.36f, 0.28f), 0.15f);
    }

    /// <summary>A goblin queen made of boards, with a crown.</summary>
    static void Queen(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.62f, 0), 0.32f, 0.16f, Purple);
        s.Part().Egg(V(0, 0.84f, 0), V(0.24f, 0.2f, 0.1f), Green);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Cone(V(side * 0.2f, 0.86f, 0), V(side * 0.44f, 0.94f, 0), 0.07f, 0.015f, Green);
            s.Pixels(V(side * 0.09f, 0.87f, 0.14f), Ink.Black, 2, 2);
            // The two outer points of the crown lean outwards; the middle one follows after the
            // loop and is slightly taller.
            s.Part().Cone(V(side * 0.14f, 1, 0), V(side * 0.17f, 1.17f, 0), 0.045f, 0.012f, Gold);
        }
        s.Part().Cone(V(0, 1, 0), V(0, 1.2f, 0), 0.045f, 0.012f, Gold);
        Rings(s, V(0, 0.36f, 0.26f), 0.15f);
    }

    static void Slimy(Solids s, Ramp ramp)
    {
        s.Egg(V(0, 0.28f, 0), V(0.4f, 0.32f, 0.3f), ramp);
        s.Pixels(V(-0.12f, 0.36f, 0.3f), Ink.Black, 2, 3);
        s.Pixels(V(0.1f, 0.36f, 0.3f), Ink.Black, 2, 3);
        // Sits below the middle of the body, where the surface has curved back to about 0.27, and
        // leaves room for the eyes above.
        Rings(s, V(0, 0.15f, 0.27f), 0.12f);
    }

    static void Bat(Solids s)
    {
        s.Ball(V(0, 0.5f, 0), 0.19f, Purple);
        Rings(s, V(0, 0.43f, 0.17f), 0.11f);
        // Wings, ears and eyes are written once for the right side of the x axis and mirrored by
        // the sign.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Blade(V(side * 0.12f, 0.52f, 0), V(side * 0.58f, 0.68f, 0), V(0, 0, 1), 0.16f, 0.05f, Purple);
            s.Part().Cone(V(side * 0.1f, 0.64f, 0), V(side * 0.14f, 0.82f, 0), 0.06f, 0.01f, Purple);
            s.Pixels(V(side * 0.08f, 0.54f, 0.2f), Gold[5], 2, 2);
        }
    }
}
