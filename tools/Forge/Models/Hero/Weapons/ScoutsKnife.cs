/*
 * Builds a plain knife with a slightly bent steel blade, a leather crossbar and a green grip.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class ScoutsKnife() : Weapon(6, WeaponKind.Dagger)
{
    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.04f, 0), V(0.01f, 0.24f, 0), V(0, 0, 1), 0.05f, 0.055f, Steel);
        // Starts with the first piece's end point and width, so the bend has no step.
        s.Blade(V(0.01f, 0.24f, 0), V(-0.03f, 0.36f, 0), V(0, 0, 1), 0.055f, 0.005f, Steel);
        s.Part().Cone(V(-0.055f, 0.04f, 0), V(0.055f, 0.04f, 0), 0.026f, 0.026f, Leather);
        s.Cone(V(0, -0.1f, 0), V(0, 0.03f, 0), 0.034f, 0.03f, Green);
    }
}
