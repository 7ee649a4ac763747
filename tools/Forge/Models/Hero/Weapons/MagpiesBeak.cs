/*
 * Builds a dagger shaped like a bird's head, with a bent black blade as the beak.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class MagpiesBeak() : Weapon(26, WeaponKind.Dagger)
{
    protected override Ramp Edge => White;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.05f, 0), V(0.03f, 0.2f, 0), V(0, 0, 1), 0.065f, 0.05f, Black);
        s.Blade(V(0.03f, 0.2f, 0), V(-0.035f, 0.4f, 0), V(0, 0, 1), 0.05f, 0.005f, Black);
        s.Part().Ball(V(0, 0.02f, 0), 0.06f, White);
        // The dark eye lies at z 0.1, in front of the white ball, whose surface reaches only 0.06.
        s.Pixels(V(0.015f, 0.03f, 0.1f), Black[1], 1, 1, 0.2f);
        s.Cone(V(0, -0.12f, 0), V(0, 0, 0), 0.028f, 0.03f, Navy);
        s.Part().Ball(V(0, -0.13f, 0.01f), 0.032f, Gold);
    }
}
