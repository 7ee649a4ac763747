/*
 * Draws a fish of a given kind at a moment of its swim. Draw takes the proportions and ramps from
 * the table of kinds, lays a row of overlapping eggs from head to tail, adds fins, eye and mouth,
 * and finally calls the marks of the kind, if it has them. Sway moves the body, tail, eye and
 * mouth, so these stay together. The head points to positive x, and nothing is kept between calls.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The fish of the ponds, each kind with its own look: as an icon, and alive on the scales.</summary>
public static class Catch
{
    /// <summary>The shape and colours of one kind of fish. Length and height are half of the whole fish's.</summary>
    sealed record Build(float Length, float Height, Ramp Back, Ramp Belly, Ramp Fins, Action<Solids, float>? Marks = null);

    /// <summary>
    /// The index in this table is the kind that Draw takes, so inserting or moving a row changes
    /// which fish a number means. Body and fins scale with Length and Height, but the marks use
    /// fixed coordinates; a row with new proportions may need its marks moved too.
    /// </summary>
    static readonly Build[] kinds =
    [
        new(0.6f, 0.15f, Stone, White, Steel),
        new(0.72f, 0.34f, Orange, White, Red, Scales),
        new(0.98f, 0.2f, Navy, Purple, Purple, Lantern),
        new(1, 0.42f, Gold, Copper, Copper, Whiskers),
        new(0.62f, 0.26f, Leaf, Yellow, Orange, Stripes),
        new(0.7f, 0.13f, Leather, Bone, Wood, Barbels),
        new(0.78f, 0.28f, Copper, Yellow, DarkLeather, Shine),
        new(1.05f, 0.1f, Slime, Venom, Green, Ribbon),
        new(0.84f, 0.23f, Blue, Ice, Purple, Moons),
        new(1.12f, 0.24f, Purple, Pink, Arcane, Stars),
    ];

    /// <summary>
    /// Draw accepts 0 to Count - 1 and throws for any other kind.
    /// </summary>
    public static int Count => kinds.Length;

    /// <param name="t">The time from 0 to 1, in which the tail beats once.</param>
    public static void Draw(Solids s, int kind, float t)
    {
        var fish = kinds[kind];
        const int Joints = 9;
        // Here back runs from 0 at the head to 1 at the tail, and x from 0.8 to -0.7 of Length.
        // The joints are 0.1875 of Length apart with a half length of 0.17, so neighbours overlap
        // and the body has no gaps.
        for (var i = 0; i < Joints; i++)
        {
            var back = i / (Joints - 1f);
            var (x, y) = (fish.Length * (0.8f - 1.5f * back), Sway(fish, back, t));
            // The power shifts the thickest place towards the head: the sine peaks at back 0.26,
            // is about 0.76 at the first joint and falls to 0.13 at the tail.
            var high = fish.Height * Sin(PI * Pow(0.14f + 0.8f * back, 0.66f));
            s.Egg(V(x, y, 0), V(fish.Length * 0.17f, high, high * 0.6f), fish.Back).Melt(0.04f);
            // The belly is lower and slightly further forward than the back, so it covers the
            // lower flank and leaves the back's colour along the top.
            s.Egg(V(x, y - 0.35f * high, 0.04f), V(fish.Length * 0.16f, high * 0.68f, high * 0.58f), fish.Belly).Melt(0.02f);
        }
        // The tail starts at the last joint. Its tip asks Sway for 1.25, past the end of the body,
        // so it swings wider and later than the root.
        var (tail, tip) = (V(-0.7f * fish.Length, Sway(fish, 1, t), 0), V(-0.7f * fish.Length - 0.24f, Sway(fish, 1.25f, t), 0));
        // The floor of 0.14 gives the slimmest kinds, with heights of 0.13 and 0.1, a tail that
        // can still be seen.
        var spread = MathF.Max(0.14f, fish.Height) * (0.95f + 0.15f * Ease.Wave(t));
        s.Part().Blade(tail, tip + V(0, 0.5f * spread, 0), V(0, 0, 1), 0.05f, 0.1f, fish.Fins);
        s.Blade(tail, tip - V(0, 0.5f * spread, 0), V(0, 0, 1), 0.05f, 0.1f, fish.Fins);
        s.Part().Blade(V(0.12f * fish.Length, fish.Height * 0.8f, 0), V(-0.22f * fish.Length, fish.Height * 1.25f, 0), V(0, 0, 1), 0.07f, 0.05f, fish.Fins);
        s.Part()
            .Blade(
                V(0.3f * fish.Length, -0.35f * fish.Height, 0.62f * fish.Height),
                V(0.08f * fish.Length, -(0.9f + 0.2f * Ease.Wave(t, 0.3f)) * fish.Height, 0.75f * fish.Height),
                V(0, 0, 1),
                0.05f,
                0.07f,
                fish.Fins
            );
        // The 0.1 is about the value of back at this x, as (0.8 - 0.66) / 1.5 = 0.09, so the eye
        // moves with the head beneath it.
        var eye = V(0.66f * fish.Length, 0.2f * fish.Height + Sway(fish, 0.1f, t), 0.6f * fish.Height);
        s.Part().Ball(eye, 0.045f + 0.05f * fish.Height, White).Lit(0.3f);
        s.Pixels(eye + V(0.015f, 0, 0.1f), Ink.Black, 1, 2, 0.5f);
        // The mouth opens and closes.
        s.Pixels(V(0.9f * fish.Length, -0.18f * fish.Height + Sway(fish, 0.05f, t), 0.5f * fish.Height), fish.Back[1], 3, t < 0.5f ? 1 : 2, 0.5f);
        fish.Marks?.Invoke(s, t);
    }

    /// <summary>
    /// The swing grows with back, from none at 0 to 0.05 of Length at 1, and the phase falls behind
    /// by up to 0.4 of a beat. That delay makes the bend travel down the body instead of lifting it
    /// as a whole.
    /// </summary>
    static float Sway(Build fish, float back, float t) => 0.05f * fish.Length * back * Ease.Wave(t, -0.4f * back);

    /// <summary>
    /// The depth of 0.3 is in front of the thickest body in the table, whose belly reaches at most
    /// 0.04 + 0.58 * 0.42 = 0.28.
    /// </summary>
    static void Dots(Solids s, Ink ink, int size, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
            s.Pixels(V(x, y, 0.3f), ink, size, size, 0.6f);
    }

    static void Scales(Solids s, float t) => Dots(s, Yellow[5], 2, (0.2f, 0.12f), (0, 0.18f), (-0.2f, 0.1f), (0.1f, -0.02f), (-0.1f, 0), (-0.3f, -0.03f));

    static void Stripes(Solids s, float t)
    {
        // The stripes shrink from 7 pixels to 4 as the body narrows towards the tail.
        for (var i = 0; i < 4; i++)
            s.Pixels(V(0.24f - 0.17f * i, 0.07f, 0.3f), Pine[1], 1, 7 - i, 0.6f);
    }

    static void Shine(Solids s, float t) => Dots(s, Yellow[5], 1, (0.3f, 0.12f), (0.2f, 0.15f), (0.1f, 0.16f), (0, 0.16f), (-0.1f, 0.14f), (-0.2f, 0.11f));

    static void Moons(Solids s, float t) => Dots(s, White[5], 2, (0.26f, 0.06f), (0.04f, 0.1f), (-0.18f, 0.05f), (-0.36f, 0.06f));

    static void Stars(Solids s, float t)
    {
        // Each star hops a fifth of the loop apart from its neighbour, and the remainder by 1
        // keeps the shifted time within the loop.
        for (var i = 0; i < 5; i++)
            Wares.Star(s.Part().At(V(0.48f - 0.25f * i, 0.05f + 0.02f * (i % 2), 0.26f)), 0.06f + 0.03f * Ease.Hop((t + i * 0.2f) % 1), Shock, 4, 0.4f);
        s.Part().Cone(V(0.86f, 0.02f, 0), V(1.16f, 0.08f, 0), 0.07f, 0.015f, Pink);
    }

    static void Lantern(Solids s, float t)
    {
        // The stalk's end and the light share this point, so they bob together while the lower
        // stalk stays still.
        var lamp = V(1, 0.34f + 0.03f * Ease.Wave(t), 0);
        s.Part().Cone(V(0.6f, 0.14f, 0), V(0.78f, 0.38f, 0), 0.02f, 0.015f, Navy);
        s.Cone(V(0.78f, 0.38f, 0), lamp, 0.015f, 0.012f, Navy);
        s.Part().Ball(lamp, 0.08f, Shock).Glow(5);
        for (var i = 0; i < 4; i++)
            s.Pixels(V(0.84f - 0.06f * i, -0.06f, 0.3f), White[5], 1, 2, 0.6f);
    }

    static void Whiskers(Solids s, float t)
    {
        foreach (var (x, far) in new[] { (0.78f, 0.5f), (0.7f, 0.42f) })
        {
            var end = V(x + 0.12f + 0.05f * Ease.Wave(t, x), -far, 0.3f);
            s.Part().Cone(V(x, -0.08f, 0.28f), end, 0.03f, 0.012f, White).Lit(0.2f);
        }
        s.Part().Cone(V(0.58f, 0.2f, 0.3f), V(0.74f, 0.24f, 0.3f), 0.035f, 0.02f, White);
        Dots(s, Gold[5], 2, (0.2f, 0.12f), (0, 0.18f), (-0.2f, 0.1f), (0.05f, 0), (-0.15f, -0.02f));
    }

    static void Barbels(Solids s, float t)
    {
        foreach (var x in (ReadOnlySpan<float>)[0.56f, 0.62f])
            s.Part().Cone(V(x, -0.04f, 0.1f), V(x + 0.08f, -0.2f + 0.02f * Ease.Wave(t, x), 0.1f), 0.014f, 0.008f, Leather);
        Dots(s, DarkLeather[1], 2, (0.24f, 0.06f), (0.02f, 0.07f), (-0.2f, 0.05f));
    }

    /// <summary>One long fin from neck to tail.</summary>
    static void Ribbon(Solids s, float t)
    {
        // Each blade waves 0.13 of a beat after the one before it, and its tip moves twice as far
        // as its root, so a ripple runs along the fin.
        for (var i = 0; i < 8; i++)
        {
            var (x, wave) = (0.5f - 0.17f * i, 0.03f * Ease.Wave(t, -0.13f * i));
            s.Part().Blade(V(x, 0.07f + wave, 0), V(x - 0.12f, 0.23f + 2 * wave, 0), V(0, 0, 1), 0.08f, 0.05f, Green);
        }
    }
}
