/*
 * Adds the shapes of each landmark to the Solids that the caller passes in, and keeps no state of
 * its own. Models stand on y = 0 around x = 0, with their front details at larger z. What varies
 * between uses, such as the turn of the sails, a broken arch or a fort's colours, comes in as a
 * parameter.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The landmarks of the areas, used on signs, in pictures and on the map.</summary>
public static class Landmarks
{
    public static void Post(Solids s, float x, float high) => s.Part().Cone(V(x, 0, 0), V(x, high, 0), 0.06f, 0.055f, Wood);

    /// <param name="sails">The rotation of the sails, in degrees.</param>
    public static void Mill(Solids s, float sails)
    {
        s.Drum(V(0, 0, 0), V(0, 0.62f, 0), 0.28f, 0.2f, Bone);
        s.Part().Cone(V(0, 0.62f, 0), V(0, 0.9f, 0), 0.22f, 0.02f, Red);
        // The four sails are alike and a quarter turn apart, so the mill looks the same again
        // after 90 degrees.
        foreach (var lean in (ReadOnlySpan<float>)[35, 125, 215, 305])
            s.Part().At(V(0, 0.64f, 0.26f), Turn(0, 0, lean + sails)).Blade(V(0, 0.05f, 0), V(0, 0.48f, 0), V(0, 0, 1), 0.07f, 0.08f, Wood);
        // The hub shares the sails' pivot height but lies 0.04 further forward, so it covers their
        // inner ends.
        s.Part().Ball(V(0, 0.64f, 0.3f), 0.05f, DarkLeather);
    }

    public static void Archway(Solids s, bool whole)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.34f, 0.34f])
            s.Part().Box(V(x, 0.3f, 0), V(0.1f, 0.3f, 0.1f), OldStone, 0.02f);
        // Seven stones stand 30 degrees apart on a half circle from right to left, and each is
        // turned to follow the curve.
        for (var i = 0; i < 7; i++)
        {
            var angle = i * MathF.PI / 6;
            // A broken arch lacks stone 3, the top one at 90 degrees, and stone 4 to its left, at
            // 120.
            if (whole || i is not (3 or 4))
                s.Part().Box(V(0.34f * MathF.Cos(angle), 0.62f + 0.32f * MathF.Sin(angle), 0), V(0.1f, 0.09f, 0.1f), OldStone, 0.02f, Turn(0, 0, i * 30 - 90));
        }
        s.Part().Egg(V(0.36f, 0.62f, 0.1f), V(0.12f, 0.08f, 0.08f), Ivy);
    }

    public static void Fort(Solids s, Ramp roof, Ramp light)
    {
        s.Box(V(0, 0.25f, 0), V(0.34f, 0.25f, 0.15f), OldStone, 0.02f);
        // The middle tower is 0.2 higher than the outer ones. Each roof starts at its own tower's
        // top, so a changed height carries the roof with it.
        foreach (var (x, high) in new[] { (-0.36f, 0.62f), (0.36f, 0.62f), (0, 0.82f) })
        {
            s.Part().Drum(V(x, 0, 0.05f), V(x, high, 0.05f), 0.13f, 0.12f, OldStone);
            s.Part().Cone(V(x, high, 0.05f), V(x, high + 0.3f, 0.05f), 0.17f, 0.01f, roof);
        }
        s.Part().Egg(V(0, 0.14f, 0.22f), V(0.1f, 0.17f, 0.04f), light).Glow(3);
    }

    public static void TollBar(Solids s)
    {
        Post(s, -0.42f, 0.75f);
        Post(s, 0.42f, 0.5f);
        // Five pieces from -0.34 to 0.34; the odd count gives red at both ends.
        for (var i = 0; i < 5; i++)
            s.Part().Box(V(-0.34f + 0.17f * i, 0.5f, 0.05f), V(0.085f, 0.055f, 0.04f), i % 2 == 0 ? Red : White);
    }

    public static void Throne(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.07f, 0), 0.5f, 0.48f, OldStone);
        // The second step begins at 0.07, where the first one ends.
        s.Part().Drum(V(0, 0.07f, 0), V(0, 0.14f, 0), 0.38f, 0.36f, OldStone).Lit(0.08f);
        s.Part().Egg(V(0, 0.6f, -0.14f), V(0.24f, 0.38f, 0.05f), Gold);
        s.Part().Egg(V(0, 0.58f, -0.08f), V(0.16f, 0.28f, 0.05f), Purple);
        s.Part().Box(V(0, 0.22f, 0.06f), V(0.2f, 0.08f, 0.14f), Gold, 0.02f);
        s.Part().Egg(V(0, 0.34f, 0.08f), V(0.19f, 0.07f, 0.15f), Purple).Lit(0.1f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Part().Cone(V(0.25f * side, 0.14f, 0.14f), V(0.25f * side, 0.44f, 0.14f), 0.04f, 0.06f, Gold);
            s.Part().Cone(V(0.32f * side, 0.1f, -0.1f), V(0.46f * side, 0.86f, -0.1f), 0.07f, 0.01f, Ivy);
            // The side thorn starts on the main stem: at height 0.35 the stem has covered a third
            // of its rise and reached about x 0.37.
            s.Cone(V(0.37f * side, 0.35f, -0.1f), V(0.6f * side, 0.55f, -0.1f), 0.04f, 0.01f, Ivy);
        }
        s.Part().Ball(V(0, 1.02f, -0.1f), 0.07f, Red).Glow(4);
    }

    public static void Lantern(Solids s)
    {
        s.Cone(V(0, 0, 0), V(0, 1.5f, 0), 0.06f, 0.05f, Wood);
        s.Part().Cone(V(0, 1.45f, 0), V(0.34f, 1.5f, 0), 0.05f, 0.04f, Wood);
        // The light hangs beneath the arm's end at x 0.34, slightly forward, and the copper cap
        // closes its top.
        s.Part().Egg(V(0.36f, 1.2f, 0.05f), V(0.17f, 0.21f, 0.17f), Fire).Glow(5);
        s.Part().Drum(V(0.36f, 1.39f, 0.05f), V(0.36f, 1.46f, 0.05f), 0.13f, 0.08f, Copper);
    }

    /// <summary>The castle at the end of the road.</summary>
    public static void Castle(Solids s)
    {
        s.Box(V(0, 0.5f, 0), V(1.1f, 0.5f, 0.3f), OldStone, 0.02f);
        // The inner towers are the taller pair. Battlement, roof and window are all measured from
        // high, so roofs end at 2.2 and 2.65.
        foreach (var (x, high) in new[] { (-1.15f, 1.5f), (1.15f, 1.5f), (-0.55f, 1.95f), (0.55f, 1.95f) })
        {
            s.Part().Drum(V(x, 0, 0.1f), V(x, high, 0.1f), 0.3f, 0.27f, OldStone);
            s.Part().Drum(V(x, high, 0.1f), V(x, high + 0.12f, 0.1f), 0.34f, 0.34f, OldStone).Lit(0.06f);
            s.Part().Cone(V(x, high + 0.12f, 0.1f), V(x, high + 0.7f, 0.1f), 0.3f, 0.02f, Purple);
            // The tower's front lies at about z 0.4, its middle at 0.1 plus a radius of 0.3, so
            // the window must be beyond that to be seen.
            s.Pixels(V(x, high - 0.3f, 0.42f), Yellow[5], 2, 3, 0.3f);
        }
        s.Part().Egg(V(0, 0.32f, 0.3f), V(0.28f, 0.42f, 0.08f), Black).Glow(1);
        s.Part().Box(V(0, 1.02f, 0.1f), V(0.4f, 0.08f, 0.24f), OldStone, 0.02f);
    }
}
