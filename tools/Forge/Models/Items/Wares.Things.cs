/*
 * Builds the loose items of the game, from keys and bait to bags and medals, by adding shapes to
 * the Solids passed in. Hook, Ring and Medal are only settings: they place a frame with At and let
 * a callback draw the bait, stone or sign in it. Where a model has several like pieces, a loop
 * over offsets or tuples places them. Dust, Ingot and Ticket take their sparkles and emblem from
 * Star, which another part of the class holds.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Keys, feathers, fish and the rest.</summary>
public static partial class Wares
{
    public static void Key(Solids s, Ramp metal, Ramp jewel)
    {
        s.Hoop(V(0, 0.16f, 0), 0.1f, 0.032f, metal, Turn(90));
        s.Part().Ball(V(0, 0.16f, 0), 0.05f, jewel).Lit(0.1f);
        s.Part().Cone(V(0, 0.05f, 0), V(0, -0.27f, 0), 0.03f, 0.03f, metal);
        // The two bits start at x 0, inside the shaft, so no gap can show; the lower one is
        // longer, 0.11 against 0.09.
        s.Cone(V(0, -0.24f, 0), V(0.11f, -0.24f, 0), 0.028f, 0.028f, metal);
        s.Cone(V(0, -0.14f, 0), V(0.09f, -0.14f, 0), 0.028f, 0.028f, metal);
    }

    public static void Feather(Solids s, Ramp vane, Ramp tip)
    {
        s.Blade(V(0, -0.18f, 0), V(0, 0.08f, 0), V(0, 0, 1), 0.04f, 0.11f, vane);
        s.Part().Blade(V(0, 0.06f, 0.01f), V(0.02f, 0.3f, 0.01f), V(0, 0, 1), 0.11f, 0.01f, tip);
        s.Part().Cone(V(0, -0.32f, 0.04f), V(0.01f, 0.2f, 0.05f), 0.013f, 0.006f, Gold).Lit(0.3f);
    }

    public static void Fish(Solids s, Ramp scales, Ramp fins, float length = 0.24f, float height = 0.1f)
    {
        s.Egg(V(0.03f, 0, 0), V(length, height, height * 0.7f), scales);
        // The body ends at 0.03 - length and the tail starts at 0.05 - length, so the root stays
        // 0.02 inside the body for any length. With the default 0.24 the tail runs from -0.19 to
        // -0.34.
        s.Part().Blade(V(-length + 0.05f, 0, 0), V(-length - 0.1f, 0, 0), V(0, 0, 1), 0.02f, height * 1.15f, fins);
        // The fin starts at 0.7 of the height, inside the body, and rises to 1.6 of it, so it
        // grows along with taller fish.
        s.Part().Blade(V(0, height * 0.7f, 0), V(-0.07f, height * 1.6f, 0), V(0, 0, 1), 0.07f, 0.02f, fins);
        s.Pixels(V(length * 0.75f, height * 0.25f, 0.2f), Ink.Black, 1, 1, 0.4f);
        s.Pixels(V(length * 0.3f, -height * 0.35f, 0.2f), scales[5], 3, 1, 0.4f);
    }

    public static void Worm(Solids s)
    {
        // Six balls run from x -0.2 to 0.2 on a sine wave, growing from 0.055 to 0.08 in radius,
        // and each overlaps the next. Ball 0 is the bright Venom tail; the head is the last ball,
        // which is why the eye below sits at x 0.2.
        for (var i = 0; i < 6; i++)
            s.Ball(V(-0.2f + i * 0.08f, 0.07f * MathF.Sin(i * 1.5f), 0), 0.055f + 0.005f * i, i == 0 ? Venom : Pink).Lit(i == 0 ? 0.4f : 0).Melt(0.02f);
        s.Pixels(V(0.2f, 0.09f, 0.2f), Ink.Black, 1, 1, 0.4f);
    }

    /// <summary>A tin fishing lure that flashes as it turns.</summary>
    public static void Spinner(Solids s)
    {
        s.Egg(V(0, -0.02f, 0), V(0.1f, 0.2f, 0.04f), Steel, Turn(0, 0, 18)).Lit(0.15f);
        s.Part().Ball(V(-0.03f, 0.14f, 0.05f), 0.035f, Red);
        s.Pixels(V(0.02f, 0.02f, 0.2f), Ink.White, 1, 4, 0.4f);
        s.Part().Blade(V(0.07f, -0.2f, 0), V(0.12f, -0.32f, 0), V(0, 0, 1), 0.03f, 0.09f, Red);
    }

    public static void Firefly(Solids s)
    {
        s.Egg(V(0, -0.08f, 0), V(0.08f, 0.13f, 0.08f), Shock).Glow(5);
        s.Part().Ball(V(0, 0.08f, 0), 0.07f, Navy);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(x * 0.04f, 0.04f, 0.05f), V(x * 0.22f, -0.04f, 0.02f), V(0, 0, 1), 0.04f, 0.09f, Ice).Lit(0.2f);
    }

    public static void Hook(Solids s, Action<Solids> bait)
    {
        // The bait is drawn first, at four fifths of its size and a little low, which leaves room
        // for the shank above it. The shank and its eyelet lie at z 0.06, in front of the bait's
        // middle. The callback must not be null.
        bait(s.At(V(0, -0.06f, 0), null, 0.8f));
        s.Part().Cone(V(0, 0.05f, 0.06f), V(0, 0.27f, 0.06f), 0.012f, 0.012f, Steel).Lit(0.2f);
        s.Hoop(V(0, 0.29f, 0.06f), 0.03f, 0.012f, Steel, Turn(90));
    }

    public static void Nails(Solids s)
    {
        // The x value serves as depth too, so the nails are staggered from back left to front
        // right and do not cross in one plane.
        foreach (var (x, lean) in new[] { (-0.11f, 24f), (0.02f, -8f), (0.13f, -34f) })
        {
            // Shaft and head are built upright in this tilted frame, so the flat head stays square
            // to its nail whatever the lean.
            var nail = s.Part().At(V(x, -0.02f, x), Turn(0, 0, lean));
            nail.Cone(V(0, -0.22f, 0), V(0, 0.16f, 0), 0.012f, 0.03f, DarkSteel);
            nail.Drum(V(0, 0.16f, 0), V(0, 0.2f, 0), 0.07f, 0.07f, Steel);
        }
    }

    public static void Dust(Solids s, Ramp ramp)
    {
        s.Egg(V(0, -0.13f, 0), V(0.22f, 0.09f, 0.15f), ramp);
        s.Egg(V(-0.03f, -0.05f, 0), V(0.12f, 0.1f, 0.1f), ramp);
        foreach (var (x, y) in new[] { (-0.17f, 0.08f), (0.05f, 0.15f), (0.18f, 0.02f), (-0.05f, 0.24f) })
            Star(s.Part().At(V(x, y, 0.1f)), 0.065f, Shock, 4, 0.4f);
    }

    public static void Drop(Solids s, Ramp ramp)
    {
        s.Ball(V(0, -0.08f, 0), 0.16f, ramp);
        // The cone begins inside the ball, just above its centre, and narrows from 0.14 to 0.01,
        // so the two melt into one drop without a shoulder.
        s.Cone(V(0, -0.04f, 0), V(0.01f, 0.24f, 0), 0.14f, 0.01f, ramp).Melt(0.04f);
        s.Pixels(V(-0.08f, -0.04f, 0.2f), Ink.White, 1, 3, 0.3f);
    }

    public static void Ingot(Solids s, Ramp metal)
    {
        // Two bars lie at the bottom and one on top. Each is turned about its own centre, so the
        // stack keeps its places if the angle changes.
        foreach (var (x, y, z) in new[] { (-0.1f, -0.1f, 0f), (0.12f, -0.1f, 0.05f), (0.01f, 0.08f, 0.02f) })
            s.Part().Box(V(x, y, z), V(0.12f, 0.07f, 0.08f), metal, 0.02f, Turn(12, 24));
        Star(s.Part().At(V(0.02f, 0.12f, 0.2f)), 0.08f, Ice, 4, 0.4f);
    }

    public static void Pot(Solids s)
    {
        s.Ball(V(0, -0.09f, 0), 0.17f, Leather);
        s.Part().Drum(V(0, 0.06f, 0), V(0, 0.1f, 0), 0.08f, 0.1f, Leather);
        foreach (var (x, y, r) in new[] { (0f, 0.16f, 0.08f), (0.1f, 0.22f, 0.07f), (-0.07f, 0.24f, 0.06f) })
            s.Part().Ball(V(x, y, -0.02f), r, White).Lit(0.1f);
    }

    public static void Gift(Solids s)
    {
        s.Box(V(0, -0.07f, 0), V(0.19f, 0.15f, 0.15f), Red, 0.02f);
        // The ribbon is 0.01 taller than the box and set 0.02 forward, so it stands out from the
        // red at the top and front instead of sharing its surface.
        s.Part().Box(V(0, -0.07f, 0.02f), V(0.04f, 0.16f, 0.15f), Gold, 0.01f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Hoop(V(x * 0.08f, 0.15f, 0.02f), 0.055f, 0.024f, Gold, Turn(90, 0, 0));
    }

    public static void Seed(Solids s)
    {
        s.Egg(V(0, -0.08f, 0), V(0.11f, 0.14f, 0.1f), Wood);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(0, 0.06f, 0.02f), V(x * 0.15f, 0.22f, 0.02f), V(0, 0, 1), 0.07f, 0.01f, Green);
    }

    public static void Bag(Solids s, Ramp cloth, Ramp tie, float size = 1)
    {
        // From here on s is the moved and scaled frame, so the numbers below are those of a bag of
        // size 1.
        s = s.At(V(0, -0.04f, 0), null, size);
        s.Egg(V(0, -0.08f, 0), V(0.21f, 0.18f, 0.17f), cloth);
        s.Cone(V(0, 0.05f, 0), V(0, 0.14f, 0), 0.1f, 0.07f, cloth).Melt(0.03f);
        // The cloth above the tie fans out in three flaps. For i = -1 the tip is at (-0.12, 0.22)
        // and darker, for 0 at (0, 0.25), and for 1 at (0.12, 0.22) and lighter.
        for (var i = -1; i <= 1; i++)
            s.Part().Cone(V(i * 0.03f, 0.16f, 0), V(i * 0.12f, 0.25f - 0.03f * Math.Abs(i), 0.01f * i), 0.04f, 0.06f, cloth).Lit(0.08f * i);
        s.Part().Hoop(V(0, 0.14f, 0), 0.085f, 0.026f, tie);
    }

    public static void Rod(Solids s, Ramp wood, Ramp reel)
    {
        s.Cone(V(-0.24f, -0.26f, 0), V(0.24f, 0.26f, 0), 0.034f, 0.012f, wood);
        s.Part().Ball(V(-0.1f, -0.15f, 0.06f), 0.07f, reel);
        // The line starts at the tip of the rod and ends inside the red float, so these three
        // shapes have to be moved together.
        s.Part().Cone(V(0.24f, 0.26f, 0.02f), V(0.26f, -0.1f, 0.02f), 0.007f, 0.007f, White).Glow(4);
        s.Part().Ball(V(0.26f, -0.13f, 0.02f), 0.045f, Red);
    }

    public static void Ring(Solids s, Ramp metal, Action<Solids> stone)
    {
        // At 78 degrees the ring is not quite upright, so some of its inner side can be seen.
        s.Hoop(V(0, -0.07f, 0), 0.16f, 0.04f, metal, Turn(78));
        stone(s.Part().At(V(0, 0.14f, 0.06f)));
    }

    public static void Medal(Solids s, Ramp metal, Ramp ribbon, Action<Solids> sign)
    {
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(x * 0.03f, 0, -0.04f), V(x * 0.13f, 0.28f, -0.04f), V(0, 0, 1), 0.06f, 0.06f, ribbon);
        // Both ends share one y and differ in z, which turns the drum into a disc facing the
        // front. The ribbons lie behind it at -0.04 and the sign before it at 0.06.
        s.Part().Drum(V(0, -0.08f, -0.02f), V(0, -0.08f, 0.03f), 0.17f, 0.17f, metal);
        sign(s.Part().At(V(0, -0.08f, 0.06f)));
    }

    public static void Ticket(Solids s)
    {
        s.Box(V(0, 0, 0), V(0.27f, 0.14f, 0.02f), Yellow, 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.27f, 0.27f])
            s.Part().Ball(V(x, 0, 0.03f), 0.045f, Leather);
        Star(s.Part().At(V(0, 0, 0.05f)), 0.09f, Red);
    }
}
