/*
 * Builds a staff with a dark bottle in a golden collar, a glowing bolt on its front and a ball as
 * the stopper.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A staff with a storm inside a bottle.</summary>
public sealed class Stormglass() : Weapon(20, WeaponKind.Staff)
{
    protected override Ramp Edge => Shock;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.4f, 0), 0.026f, 0.026f, DarkSteel);
        s.Part().Drum(V(0, 0.38f, 0), V(0, 0.43f, 0), 0.04f, 0.07f, Gold);
        // The bottle's bottom, 0.56 - 0.13 = 0.43, rests on the collar's top. Its depth of 0.1 is
        // also the z of the bolt, which must not sink inside.
        s.Part().Egg(V(0, 0.56f, 0), V(0.11f, 0.13f, 0.1f), Navy);
        s.Part().Blade(V(0.04f, 0.65f, 0.1f), V(-0.03f, 0.56f, 0.1f), V(0, 0, 1), 0.016f, 0.03f, Shock).Glow(5);
        s.Blade(V(0.03f, 0.57f, 0.1f), V(-0.04f, 0.47f, 0.1f), V(0, 0, 1), 0.03f, 0.004f, Shock).Glow(5);
        s.Pixels(V(-0.06f, 0.63f, 0.13f), Ink.White, 1, 2, 0.3f);
        s.Part().Ball(V(0, 0.7f, 0), 0.03f, Gold);
    }
}
