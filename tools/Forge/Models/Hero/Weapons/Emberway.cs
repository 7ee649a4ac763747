/*
 * Builds a black sword with a glowing line along its blade. The class shares its name with the
 * root namespace, so the usings must stay above the namespace line: below it, the name would mean
 * this class.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword with a road of embers along its blade.</summary>
public sealed class Emberway() : Weapon(17, WeaponKind.Sword)
{
    protected override Ramp Edge => Fire;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.08f, 0), V(0, 0.48f, 0), V(0, 0, 1), 0.085f, 0.07f, Black);
        s.Blade(V(0, 0.48f, 0), V(0, 0.66f, 0), V(0, 0, 1), 0.07f, 0.005f, Black);
        // The three glowing pieces share their end points and swing between x -0.016 and 0.016.
        // They lie at z 0.03, in front of the black blade, which would otherwise hide them.
        s.Part().Blade(V(0.012f, 0.1f, 0.03f), V(-0.016f, 0.26f, 0.03f), V(0, 0, 1), 0.026f, 0.022f, Fire).Glow(4);
        s.Blade(V(-0.016f, 0.26f, 0.03f), V(0.016f, 0.42f, 0.03f), V(0, 0, 1), 0.022f, 0.02f, Fire).Glow(5);
        s.Blade(V(0.016f, 0.42f, 0.03f), V(0, 0.6f, 0.03f), V(0, 0, 1), 0.02f, 0.005f, Fire).Glow(5);
        s.Part().Cone(V(0, 0.05f, 0), V(-0.12f, 0.13f, 0), 0.035f, 0.012f, Gold);
        s.Cone(V(0, 0.05f, 0), V(0.12f, 0.13f, 0), 0.035f, 0.012f, Gold);
        s.Part().Ball(V(0, 0.05f, 0.03f), 0.05f, Fire).Lit(0.2f);
        s.Cone(V(0, -0.12f, 0), V(0, 0.01f, 0), 0.03f, 0.03f, Red);
        s.Ball(V(0, -0.14f, 0), 0.04f, Gold);
    }
}
