/*
 * Builds throwing, shooting and swinging gear by adding simple shapes to the Solids it is given,
 * so the result of a call is what it leaves in that object and not a return value. The models sit
 * around the origin, with y upwards and greater z towards the front, and mirrored pieces come from
 * loops over a negative and a positive x. Ramp parameters let the caller choose the colours, and
 * Book also lets the caller draw the emblem. Shuriken borrows Star, which the same partial class
 * shares with the other wares.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Things to throw, shoot and swing.</summary>
public static partial class Wares
{
    public static void Knife(Solids s)
    {
        s.Blade(V(0, -0.04f, 0), V(0, 0.28f, 0), V(0, 0, 1), 0.065f, 0.004f, Steel);
        s.Part().Cone(V(-0.07f, -0.05f, 0), V(0.07f, -0.05f, 0), 0.02f, 0.02f, DarkSteel);
        s.Part().Cone(V(0, -0.24f, 0), V(0, -0.07f, 0), 0.03f, 0.028f, Red);
        // A Hoop lies flat around the y axis unless it is turned, as the gold band of Urn does.
        // Turn(90) stands this ring up so that its hole faces the front.
        s.Hoop(V(0, -0.27f, 0), 0.035f, 0.014f, Steel, Turn(90));
    }

    public static void Shuriken(Solids s)
    {
        Star(s, 0.3f, Steel, 4, 0.36f);
        s.Part().Hoop(V(0, 0, 0.05f), 0.045f, 0.024f, DarkSteel, Turn(90));
    }

    public static void Dart(Solids s, Ramp feather, Ramp point)
    {
        s.Cone(V(0, -0.08f, 0), V(0, 0.1f, 0), 0.035f, 0.026f, Wood);
        s.Part().Cone(V(0, 0.1f, 0), V(0, 0.3f, 0), 0.024f, 0.003f, point);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(x * 0.01f, -0.08f, 0), V(x * 0.08f, -0.28f, 0), V(0, 0, 1), 0.03f, 0.07f, feather);
    }

    public static void Boomerang(Solids s, Ramp wood, Ramp edge)
    {
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Cone(V(0, 0.17f, 0), V(x * 0.22f, -0.15f, 0), 0.065f, 0.05f, wood).Melt(0.04f);
            s.Part().Ball(V(x * 0.22f, -0.15f, 0.02f), 0.056f, edge);
        }
        s.Part().Ball(V(0, 0.17f, 0.05f), 0.035f, edge).Lit(0.1f);
    }

    public static void Bow(Solids s, Ramp wood, Ramp arrow)
    {
        // This must stay a constant, because the static local function On reads it and could not
        // capture a variable.
        const int parts = 8;
        for (var i = 0; i < parts; i++)
            s.Cone(On(i), On(i + 1), 0.034f, 0.034f, wood);
        s.Part().Cone(On(0), On(parts), 0.009f, 0.009f, White).Glow(4);
        s.Part().Cone(V(-0.2f, 0, 0.04f), V(0.2f, 0, 0.04f), 0.018f, 0.018f, arrow).Glow(4);
        s.Part().Blade(V(0.16f, 0, 0.05f), V(0.31f, 0, 0.05f), V(0, 0, 1), 0.07f, 0.004f, arrow).Lit(0.2f);

        static System.Numerics.Vector3 On(int i)
        {
            // The cast keeps the division from being a whole-number one, which would give 0 for
            // every i below 8. The angle runs from -1.25 to 1.25 radians, so On(0) is about
            // (-0.01, -0.27), On(4) is (0.18, 0) and On(8) is about (-0.01, 0.27); the string
            // joins the two ends.
            var angle = (i / (float)parts - 0.5f) * 2.5f;
            return V(MathF.Cos(angle) * 0.28f - 0.1f, MathF.Sin(angle) * 0.28f, 0);
        }
    }

    public static void Book(Solids s, Ramp cover, Action<Solids> sign)
    {
        s.Box(V(0.015f, 0, -0.03f), V(0.19f, 0.23f, 0.05f), White, 0.01f);
        s.Part().Box(V(0, 0, 0.03f), V(0.2f, 0.25f, 0.025f), cover, 0.02f);
        s.Part().Box(V(-0.17f, 0, 0.04f), V(0.03f, 0.25f, 0.03f), cover, 0.02f).Lit(-0.2f);
        foreach (var y in (ReadOnlySpan<float>)[-0.21f, 0.21f])
            s.Part().Box(V(0.17f, y, 0.05f), V(0.035f, 0.035f, 0.02f), Gold, 0.01f);
        // The sign is drawn last, at z 0.08, because the cover reaches 0.055 and the spine 0.07.
        // It is called without a check, so it must not be null.
        sign(s.Part().At(V(0.02f, 0, 0.08f)));
    }

    public static void Urn(Solids s, Ramp clay, Ramp ghost)
    {
        s.Egg(V(0, -0.09f, 0), V(0.17f, 0.16f, 0.16f), clay);
        s.Drum(V(0, -0.25f, 0), V(0, -0.21f, 0), 0.1f, 0.08f, clay);
        s.Part().Drum(V(0, 0.05f, 0), V(0, 0.09f, 0), 0.09f, 0.12f, clay);
        s.Part().Hoop(V(0, -0.08f, 0), 0.163f, 0.02f, Gold);
        s.Part().Egg(V(0.02f, 0.18f, 0), V(0.08f, 0.1f, 0.07f), ghost).Glow(4);
        s.Part().Cone(V(0.02f, 0.1f, 0), V(-0.04f, 0.06f, 0), 0.05f, 0.02f, ghost).Glow(3);
        s.Pixels(V(-0.01f, 0.2f, 0.2f), ghost[0], 1, 2, 0.5f);
        s.Pixels(V(0.06f, 0.2f, 0.2f), ghost[0], 1, 2, 0.5f);
    }

    public static void Hammer(Solids s, Ramp head, Ramp bands)
    {
        s.Cone(V(0, -0.28f, 0), V(0, 0.14f, 0), 0.032f, 0.032f, Leather);
        s.Part().Box(V(0, 0.16f, 0), V(0.2f, 0.11f, 0.1f), head, 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.17f, 0.17f])
            s.Part().Box(V(x, 0.16f, 0), V(0.045f, 0.13f, 0.12f), bands, 0.02f);
        s.Part().Ball(V(0, -0.29f, 0), 0.045f, bands);
    }

    public static void Caltrops(Solids s)
    {
        foreach (var (x, y, size) in new[] { (-0.12f, 0.08f, 0.8f), (0.13f, 0.05f, 0.75f), (0, -0.13f, 0.95f) })
        {
            // Depth is the negated height, so the lowest and largest caltrop (y -0.13) comes to
            // the front at z 0.13.
            var one = s.Part().At(V(x, y, -y), null, size);
            foreach (var angle in (ReadOnlySpan<float>)[0, 120, 240])
            {
                // Sine goes to x and cosine to y, so angle 0 points straight up and 120 points to
                // about (0.13, -0.08).
                var way = angle * MathF.PI / 180;
                one.Cone(V(0, 0, 0), V(MathF.Sin(way) * 0.15f, MathF.Cos(way) * 0.15f, 0.02f), 0.035f, 0.003f, Steel);
            }
        }
    }
}
