/*
 * Holds the models that several icons build on, such as body parts, a shield, a flame and a page.
 * Each method draws around the origin of the Solids it gets, so callers place and scale a shape by
 * passing a space made with At. Arm and Gear draw weapons and armour from GearShapes instead of
 * having models of their own. The public methods can also be used by other atlases, as the
 * blessings do.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Shapes that several skill icons use.</summary>
public sealed partial class Skills
{
    /// <summary>
    /// Calls Draw and not Build, so the lean stored with the shape is left out and the argument is
    /// the whole turn. The index has to lie within GearShapes.All, or the access throws.
    /// </summary>
    public static void Arm(Solids s, int shape, Ramp ramp, float lean) => GearShapes.All[shape].Draw(s.At(default, Turn(0, 0, lean)), ramp);

    /// <summary>
    /// Finds the shape by its exact name and keeps its own lean. First throws when no name matches,
    /// so renaming an entry in GearShapes breaks its users when the icon is drawn.
    /// </summary>
    static void Gear(Solids s, string name, Ramp ramp) => GearShapes.All.First(shape => shape.Name == name).Build(s, ramp);

    public static void Boot(Solids s, Ramp ramp)
    {
        s.Cone(V(-0.07f, -0.1f, 0), V(-0.07f, 0.18f, 0), 0.1f, 0.11f, ramp);
        s.Egg(V(0.06f, -0.15f, 0.02f), V(0.18f, 0.09f, 0.1f), ramp);
        s.Part().Box(V(0.02f, -0.24f, 0.02f), V(0.2f, 0.03f, 0.1f), DarkLeather, 0.01f);
        s.Part().Drum(V(-0.07f, 0.16f, 0), V(-0.07f, 0.22f, 0), 0.13f, 0.13f, Gold);
    }

    static void Fist(Solids s)
    {
        s.Ball(V(0, 0, 0), 0.14f, Skin);
        // The four fingers lie in front of the palm at y = 0.09, 0.03, -0.03 and -0.09. Each is
        // 0.035 in half height, more than half the step of 0.06, so they touch.
        for (var finger = 0; finger < 4; finger++)
            s.Part().Egg(V(0.02f, 0.09f - 0.06f * finger, 0.1f), V(0.1f, 0.035f, 0.06f), Skin);
    }

    static void Eye(Solids s, Ramp iris)
    {
        s.Egg(V(0, 0, 0), V(0.29f, 0.16f, 0.1f), White);
        // Iris and pupil come forward in steps, with centres at z = 0.06 and 0.14, so that each
        // shows in front of the last. The white glint is at 0.25, before them all.
        s.Part().Ball(V(0, 0, 0.06f), 0.11f, iris);
        s.Part().Ball(V(0, 0, 0.14f), 0.05f, Black);
        s.Pixels(V(-0.05f, 0.05f, 0.25f), Ink.White, 2, 1, 0.4f);
        s.Part().Cone(V(-0.26f, 0.1f, 0.05f), V(0, 0.2f, 0.05f), 0.03f, 0.035f, BrownHair);
        s.Cone(V(0, 0.2f, 0.05f), V(0.26f, 0.1f, 0.05f), 0.035f, 0.03f, BrownHair);
    }

    public static void Head(Solids s)
    {
        s.Ball(V(0, -0.06f, 0), 0.19f, Skin);
        s.Part().Egg(V(0, 0.04f, -0.02f), V(0.2f, 0.13f, 0.19f), BrownHair);
        foreach (var x in (ReadOnlySpan<float>)[-0.09f, 0.05f])
            s.Pixels(V(x, -0.08f, 0.22f), Black[0], 2, 1, 0.4f);
    }

    /// <summary>
    /// Two layers of the same outline, the face 0.05 in front of the rim. In each, an even upper
    /// blade meets a tapering lower one at y = -0.02 with the same width, 0.22 or 0.17; the
    /// difference of 0.05 is the visible rim.
    /// </summary>
    public static void Shield(Solids s, Ramp face, Ramp rim)
    {
        s.Blade(V(0, 0.2f, 0), V(0, -0.02f, 0), V(0, 0, 1), 0.22f, 0.22f, rim);
        s.Blade(V(0, -0.02f, 0), V(0, -0.3f, 0), V(0, 0, 1), 0.22f, 0.01f, rim);
        s.Part().Blade(V(0, 0.16f, 0.05f), V(0, -0.02f, 0.05f), V(0, 0, 1), 0.17f, 0.17f, face);
        s.Blade(V(0, -0.02f, 0.05f), V(0, -0.24f, 0.05f), V(0, 0, 1), 0.17f, 0.01f, face);
    }

    public static void Skull(Solids s)
    {
        s.Ball(V(0, 0.05f, 0), 0.2f, Bone);
        s.Box(V(0, -0.13f, 0.04f), V(0.11f, 0.08f, 0.1f), Bone, 0.03f);
        foreach (var x in (ReadOnlySpan<float>)[-0.085f, 0.085f])
            s.Part().Ball(V(x, 0.02f, 0.17f), 0.055f, Black);
    }

    static void Flame(Solids s, Ramp ramp)
    {
        s.Ball(V(0, 0, 0), 0.11f, ramp).Glow(5);
        // Both tongues start inside the ball and are melted into it, so the flame reads as one
        // body; the higher one leans right and the lower one left.
        s.Cone(V(0, 0.02f, 0), V(0.03f, 0.2f, 0), 0.1f, 0.01f, ramp).Melt(0.03f);
        s.Cone(V(-0.05f, 0.02f, 0), V(-0.09f, 0.13f, 0), 0.06f, 0.01f, ramp).Melt(0.03f);
    }

    static void Breeze(Solids s, float y) => s.Part().Cone(V(0.04f, y, 0.2f), V(0.34f, y + 0.05f, 0.2f), 0.018f, 0.024f, Ice).Glow(5);

    public static void Page(Solids s, Ramp paper)
    {
        s.Box(V(0, 0, 0), V(0.18f, 0.24f, 0.015f), paper, 0.02f);
        // The lines of writing are at y = 0.14, 0.05, -0.04 and -0.13. The last stops at x = 0,
        // half as long as the others, like the end of a paragraph.
        for (var i = 0; i < 4; i++)
            s.Part().Cone(V(-0.12f, 0.14f - i * 0.09f, 0.03f), V(i == 3 ? 0 : 0.12f, 0.14f - i * 0.09f, 0.03f), 0.012f, 0.012f, Navy);
    }
}
