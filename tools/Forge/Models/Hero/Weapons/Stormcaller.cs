/*
 * Builds a sword with a jagged blade in three pieces, a slanted guard and a yellow pommel.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword in the shape of a flash of lightning.</summary>
public sealed class Stormcaller() : Weapon(14, WeaponKind.Sword)
{
    protected override Ramp Edge => Shock;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.05f, 0), V(0.055f, 0.2f, 0), V(0, 0, 1), 0.06f, 0.06f, Shock);
        // Starts 0.085 to the side of the last piece's end and 0.02 below it. This jump makes the
        // zigzag, so the ends must not be joined.
        s.Blade(V(-0.03f, 0.18f, 0), V(0.05f, 0.38f, 0), V(0, 0, 1), 0.06f, 0.055f, Shock);
        s.Blade(V(-0.035f, 0.36f, 0), V(0.03f, 0.62f, 0), V(0, 0, 1), 0.055f, 0.005f, Shock);
        s.Part().Cone(V(-0.1f, 0.02f, 0), V(0.1f, 0.09f, 0), 0.028f, 0.028f, DarkSteel);
        s.Cone(V(0, -0.1f, 0), V(0, 0.03f, 0), 0.028f, 0.028f, Purple);
        s.Ball(V(0, -0.12f, 0), 0.038f, Yellow);
    }
}
