/*
 * Builds a small model for each kind of gear from simple solids, with the main part in a ramp that
 * the caller supplies. All is the shared table: the loot loops walk through it and name their
 * sprites after its entries, while the skill and blessing icons pick entries out of it. A caller
 * uses Build to get the entry's own lean, or Draw to set the lean itself. Shaft, Grip and Coat
 * hold what several entries have in common.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A plain shape for each kind of gear, in any colour: it shows the kind, but not the exact piece.</summary>
public static class GearShapes
{
    /// <summary>
    /// Draw expects to work upright, with the length of a weapon along y. Lean is a turn in degrees
    /// about z, kept apart from the drawing so that one shape can also lean the other way, as
    /// crossed axes do.
    /// </summary>
    public sealed record Shape(string Name, float Lean, Action<Solids, Ramp> Draw)
    {
        public void Build(Solids s, Ramp ramp) => Draw(s.At(Vector3.Zero, Turn(0, 0, Lean)), ramp);
    }

    /// <summary>
    /// The order matters: Arm takes an index into this array, and index 0 must stay the sword for
    /// the blessing that asks for it. The names matter too, because Gear takes the first match and
    /// the loot loops put them after "loot_".
    /// </summary>
    public static readonly Shape[] All = [new("sword", -45, (s, ramp) =>
        {
            s.Blade(V(0, -0.06f, 0), V(0, 0.3f, 0), V(0, 0, 1), 0.05f, 0.02f, ramp);
            Grip(s, -0.2f, 0.09f);
        }), new("dagger", -45, (s, ramp) =>
        {
            s.Blade(V(0, -0.02f, 0), V(0, 0.2f, 0), V(0, 0, 1), 0.06f, 0.01f, ramp);
            Grip(s, -0.17f, 0.06f);
        }), new("axe", -30, (s, ramp) =>
        {
            Shaft(s, -0.24f, 0.24f);
            s.Part().Blade(V(0, 0.13f, 0.02f), V(0.2f, 0.15f, 0.02f), V(0, 0, 1), 0.05f, 0.14f, ramp);
        }), new("spear", -45, (s, ramp) =>
        {
            Shaft(s, -0.32f, 0.12f);
            s.Part().Blade(V(0, 0.08f, 0), V(0, 0.32f, 0), V(0, 0, 1), 0.07f, 0.004f, ramp);
        }), new("staff", -45, (s, ramp) =>
        {
            Shaft(s, -0.3f, 0.14f);
            s.Part().Ball(V(0, 0.21f, 0), 0.085f, ramp);
        }), new("rod", -45, (s, ramp) =>
        {
            Shaft(s, -0.22f, 0.08f);
            Wares.Star(s.Part().At(V(0, 0.15f, 0)), 0.19f, ramp, 4, 0.5f);
        }), new("light", 0, (s, ramp) => Coat(s, 0.11f, ramp)), new("medium", 0, (s, ramp) =>
        {
            Coat(s, 0.13f, ramp);
            s.Part().Box(V(0, -0.08f, 0.08f), V(0.13f, 0.02f, 0.02f), Leather, 0.01f);
        }), new("heavy", 0, (s, ramp) =>
        {
            Coat(s, 0.15f, ramp);
            foreach (var x in (ReadOnlySpan<float>)[-0.15f, 0.15f])
                s.Part().Egg(V(x, 0.11f, 0.05f), V(0.075f, 0.055f, 0.07f), Gold);
        }), new("lighthelmet", 0, (s, ramp) =>
        {
            s.Egg(V(0, 0, 0), V(0.16f, 0.18f, 0.16f), ramp);
            s.Part().Egg(V(0, -0.05f, 0.1f), V(0.09f, 0.09f, 0.08f), Black);
        }), new("mediumhelmet", 0, (s, ramp) =>
        {
            s.Ball(V(0, 0, 0), 0.17f, ramp);
            s.Part().Box(V(0, -0.12f, 0.04f), V(0.15f, 0.06f, 0.12f), Black, 0.03f);
            s.Part().Hoop(V(0, -0.04f, 0), 0.17f, 0.03f, Gold);
        }), new("heavyhelmet", 0, (s, ramp) =>
        {
            s.Egg(V(0, -0.03f, 0), V(0.18f, 0.19f, 0.17f), ramp);
            s.Part().Box(V(0, -0.03f, 0.16f), V(0.11f, 0.025f, 0.03f), Black, 0.01f);
            s.Part().Egg(V(0, 0.16f, 0), V(0.04f, 0.1f, 0.16f), Red);
        }), new("accessory", 0, (s, ramp) =>
        {
            s.Hoop(V(0, -0.05f, 0), 0.13f, 0.035f, Gold, Turn(90));
            Wares.Gem(s.Part().At(V(0, 0.12f, 0.05f)), 0.7f, ramp);
        })];

    static void Shaft(Solids s, float from, float to) => s.Cone(V(0, from, 0), V(0, to, 0), 0.024f, 0.024f, Wood);

    /// <summary>
    /// The guard is a bar from -guard to guard at y = -0.06. The handle runs from end up to -0.07,
    /// so end has to lie below that, as -0.2 does for the sword.
    /// </summary>
    static void Grip(Solids s, float end, float guard)
    {
        s.Part().Cone(V(-guard, -0.06f, 0.01f), V(guard, -0.06f, 0.01f), 0.024f, 0.024f, Gold);
        s.Cone(V(0, end, 0), V(0, -0.07f, 0), 0.022f, 0.022f, Leather);
    }

    static void Coat(Solids s, float wide, Ramp ramp)
    {
        s.Box(V(0, -0.03f, 0), V(wide, 0.16f, 0.09f), ramp, 0.05f);
        // Each sleeve starts at x = ±wide and reaches 0.08 further out, so it follows the width of
        // the body: for 0.11 it runs from 0.11 to 0.19.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Cone(V(x * wide, 0.08f, 0), V(x * (wide + 0.08f), -0.06f, 0.03f), 0.06f, 0.045f, ramp).Lit(-0.1f);
    }
}
