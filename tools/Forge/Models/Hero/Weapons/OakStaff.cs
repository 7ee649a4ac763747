/*
 * Builds a forked wooden staff with an ice crystal between the branches.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A crooked branch that has grown around a crystal.</summary>
public sealed class OakStaff() : Weapon(2, WeaponKind.Staff)
{
    protected override Ramp Edge => Ice;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.34f, 0), V(0, 0.4f, 0), 0.026f, 0.032f, Wood);
        s.Cone(V(0, 0.4f, 0), V(0.08f, 0.5f, 0), 0.034f, 0.03f, Wood);
        s.Cone(V(0, 0.4f, 0), V(-0.08f, 0.5f, 0), 0.034f, 0.03f, Wood);
        // Only the branch at positive x goes on, bending inwards over the crystal, so the fork is
        // uneven.
        s.Cone(V(0.08f, 0.5f, 0), V(0.05f, 0.6f, 0), 0.03f, 0.015f, Wood);
        s.Part().Egg(V(0, 0.53f, 0.02f), V(0.055f, 0.085f, 0.055f), Ice).Lit(0.1f);
    }
}
