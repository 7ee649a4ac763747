/*
 * Builds a sword from three blade pieces, with a raised white guard, a navy grip and an icy
 * pommel.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword with a blade that winds like a river.</summary>
public sealed class Riverblade() : Weapon(12, WeaponKind.Sword)
{
    protected override Ramp Edge => Ice;

    protected override void Forge(Solids s)
    {
        // The pieces swing to x 0.045, back to -0.03 and out to 0.03. Each starts with the point
        // and width where the last one ended, so the bends stay closed.
        s.Blade(V(0, 0.05f, 0), V(0.045f, 0.22f, 0), V(0, 0, 1), 0.06f, 0.055f, Blue);
        s.Blade(V(0.045f, 0.22f, 0), V(-0.03f, 0.4f, 0), V(0, 0, 1), 0.055f, 0.05f, Blue);
        s.Blade(V(-0.03f, 0.4f, 0), V(0.03f, 0.6f, 0), V(0, 0, 1), 0.05f, 0.005f, Ice);
        s.Part().Cone(V(-0.085f, 0.09f, 0), V(0, 0.04f, 0.01f), 0.026f, 0.03f, White);
        s.Cone(V(0, 0.04f, 0.01f), V(0.085f, 0.09f, 0), 0.03f, 0.026f, White);
        s.Cone(V(0, -0.1f, 0), V(0, 0.03f, 0), 0.028f, 0.028f, Navy);
        s.Ball(V(0, -0.12f, 0), 0.036f, Ice);
    }
}
