/*
 * Builds a dagger with a bent purple blade, a glowing line along it and a black guard around a
 * glowing eye.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A dagger with an eye in its guard.</summary>
public sealed class NobodysBusiness() : Weapon(29, WeaponKind.Dagger)
{
    protected override Ramp Edge => Arcane;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.05f, 0), V(0.02f, 0.26f, 0), V(0, 0, 1), 0.06f, 0.055f, Purple);
        s.Blade(V(0.02f, 0.26f, 0), V(-0.02f, 0.42f, 0), V(0, 0, 1), 0.055f, 0.004f, Purple);
        s.Part().Blade(V(0.022f, 0.1f, 0.03f), V(0.01f, 0.34f, 0.03f), V(0, 0, 1), 0.014f, 0.006f, Arcane).Glow(5);
        // The guard's halves meet at (0, 0.03) with the same width and rise to both sides. The eye
        // sits there at z 0.04, in front of them.
        s.Part().Cone(V(-0.075f, 0.08f, 0), V(0, 0.03f, 0), 0.016f, 0.03f, Black);
        s.Cone(V(0, 0.03f, 0), V(0.075f, 0.08f, 0), 0.03f, 0.016f, Black);
        s.Part().Egg(V(0, 0.035f, 0.04f), V(0.03f, 0.02f, 0.02f), Arcane).Glow(5);
        s.Cone(V(0, -0.12f, 0), V(0, 0.01f, 0), 0.028f, 0.028f, Black);
    }
}
