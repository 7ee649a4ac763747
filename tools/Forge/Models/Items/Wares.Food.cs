/*
 * Builds food out of eggs, drums, cones and blades added to the Solids passed in. Most colours are
 * fixed here, while Bowl takes its own from the caller. Feast lays a smaller Drumstick and Apple
 * on a plate, so a change to either of those shows up there too.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Food for the road.</summary>
public static partial class Wares
{
    public static void Apple(Solids s)
    {
        // The halves reach 0.13 from centres only 0.07 off the middle, so they overlap and can
        // melt into one body with a dip on top.
        foreach (var x in (ReadOnlySpan<float>)[-0.07f, 0.07f])
            s.Egg(V(x, -0.03f, 0), V(0.13f, 0.16f, 0.14f), Red).Melt(0.04f);
        s.Part().Cone(V(0, 0.1f, 0), V(0.02f, 0.22f, 0), 0.016f, 0.02f, Wood);
        s.Part().Blade(V(0.02f, 0.15f, 0.03f), V(0.15f, 0.21f, 0.03f), V(0, 0, 1), 0.05f, 0.004f, Leaf);
        s.Pixels(V(-0.1f, 0.05f, 0.2f), Ink.White, 2, 2, 0.3f);
    }

    public static void Bread(Solids s)
    {
        s.Egg(V(0, -0.03f, 0), V(0.27f, 0.16f, 0.16f), Wood);
        // The three cuts start at x -0.16, -0.03 and 0.1, and each ends 0.07 further right, which
        // gives them the same slant.
        for (var i = -1; i <= 1; i++)
            s.Part().Cone(V(i * 0.13f - 0.03f, 0.02f, 0.13f), V(i * 0.13f + 0.04f, 0.11f, 0.08f), 0.026f, 0.026f, Yellow).Lit(0.2f);
        s.Part().Cone(V(0.1f, 0.12f, 0.06f), V(0.12f, -0.06f, 0.15f), 0.05f, 0.03f, Gold).Lit(0.1f);
    }

    public static void Drumstick(Solids s)
    {
        s.Cone(V(-0.24f, 0, 0), V(0, 0, 0), 0.035f, 0.035f, Bone);
        foreach (var y in (ReadOnlySpan<float>)[-0.035f, 0.035f])
            s.Ball(V(-0.26f, y, 0), 0.045f, Bone);
        s.Part().Cone(V(-0.03f, 0, 0), V(0.14f, 0, 0), 0.06f, 0.16f, Copper);
        s.Pixels(V(0.1f, 0.09f, 0.2f), Copper[5], 3, 1, 0.3f);
    }

    /// <summary>A bowl of steaming soup.</summary>
    public static void Bowl(Solids s, Ramp bowl, Ramp soup, Ramp bits)
    {
        s.Drum(V(0, -0.16f, 0), V(0, 0.02f, 0), 0.12f, 0.26f, bowl);
        s.Part().Egg(V(0, 0.03f, 0.02f), V(0.22f, 0.06f, 0.2f), soup).Lit(0.1f);
        s.Part().Ball(V(-0.08f, 0.08f, 0.1f), 0.04f, bits).Lit(0.1f);
        s.Part().Ball(V(0.07f, 0.08f, 0.12f), 0.035f, bits).Lit(0.1f);
        // The step of 2 skips 0, leaving two wisps. The left one rises straight at x -0.08, while
        // the right one leans from 0.08 to 0.12.
        for (var i = -1; i <= 1; i += 2)
            s.Part().Cone(V(i * 0.08f, 0.16f, 0), V(i * 0.1f + 0.02f, 0.24f, 0), 0.014f, 0.014f, White).Glow(4);
    }

    public static void Cheese(Solids s)
    {
        s.Drum(V(0, -0.1f, 0), V(0, 0.08f, 0), 0.25f, 0.25f, Yellow);
        s.Part().Drum(V(0, 0.08f, 0), V(0, 0.1f, 0), 0.2f, 0.2f, Yellow).Lit(0.15f);
        // At z 0.23 the balls break through the wall of the wheel, whose radius is 0.25. At x 0.05
        // the wall lies at about 0.245 and the ball reaches 0.26.
        foreach (var (x, y, r) in new[] { (-0.12f, -0.03f, 0.04f), (0.05f, 0.02f, 0.03f), (0.14f, -0.04f, 0.035f) })
            s.Part().Ball(V(x, y, 0.23f), r, Wood).Lit(-0.2f);
    }

    public static void Feast(Solids s)
    {
        s.Drum(V(0, -0.17f, 0), V(0, -0.13f, 0), 0.2f, 0.29f, Steel);
        Drumstick(s.Part().At(V(-0.06f, 0, 0.05f), Turn(0, 0, 20), 0.75f));
        Apple(s.Part().At(V(0.15f, -0.04f, 0.1f), null, 0.5f));
        s.Part().Egg(V(-0.17f, -0.09f, 0.12f), V(0.08f, 0.06f, 0.06f), Leaf);
    }

    public static void Candy(Solids s)
    {
        s.Ball(V(0, 0, 0), 0.14f, Pink);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(x * 0.12f, 0, 0), V(x * 0.28f, 0, 0), V(0, 0, 1), 0.02f, 0.12f, Purple);
        s.Part().Cone(V(-0.08f, -0.08f, 0.11f), V(0.06f, 0.1f, 0.1f), 0.022f, 0.022f, White).Lit(0.1f);
    }

    public static void Leaflet(Solids s)
    {
        // The two blades share the point at y 0.02 and the width 0.13 there; change both together,
        // or the outline gets a step.
        s.Blade(V(0, -0.16f, 0), V(0, 0.02f, 0), V(0, 0, 1), 0.03f, 0.13f, Leaf);
        s.Blade(V(0, 0.02f, 0), V(0, 0.26f, 0), V(0, 0, 1), 0.13f, 0.004f, Leaf);
        s.Part().Cone(V(0, -0.27f, 0.03f), V(0, 0.18f, 0.04f), 0.016f, 0.008f, Green).Lit(0.35f);
    }
}
