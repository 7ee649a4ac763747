/*
 * Builds a dagger with a golden crossbar, a glowing ball and a curved fang as its blade.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A dagger made of one of Sisara's fangs.</summary>
public sealed class SisarasKiss() : Weapon(90, WeaponKind.Dagger)
{
    protected override Ramp Edge => Venom;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.12f, 0), V(0, 0.02f, 0), 0.03f, 0.032f, Blue);
        s.Part().Cone(V(-0.1f, 0.05f, 0), V(0.1f, 0.05f, 0), 0.03f, 0.03f, Gold);
        // Cones instead of blades make the fang round. They meet at (0.07, 0.22), both 0.045 wide.
        s.Part().Cone(V(0.02f, 0.06f, 0), V(0.07f, 0.22f, 0), 0.055f, 0.045f, Bone);
        s.Cone(V(0.07f, 0.22f, 0), V(-0.01f, 0.4f, 0), 0.045f, 0.006f, Bone);
        s.Part().Ball(V(0, 0.05f, 0.03f), 0.038f, Venom).Glow(4);
    }
}
