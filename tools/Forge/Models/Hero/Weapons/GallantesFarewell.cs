/*
 * Builds a slim sword whose blade narrows in one piece, with a golden crossbar, a hoop around the
 * grip and a red ribbon.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The sword that Gallante left standing in the ground.</summary>
public sealed class GallantesFarewell() : Weapon(93, WeaponKind.Sword)
{
    protected override Ramp Edge => White;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.07f, 0), V(0, 0.6f, 0), V(0, 0, 1), 0.04f, 0.006f, Steel);
        s.Part().Cone(V(-0.08f, 0.05f, 0), V(0.08f, 0.05f, 0), 0.028f, 0.028f, Gold);
        s.Part().Hoop(V(0, -0.03f, 0.02f), 0.075f, 0.016f, Gold, Turn(90));
        s.Cone(V(0, -0.12f, 0), V(0, 0.02f, 0), 0.026f, 0.026f, Blue);
        // The ribbon starts just below the grip's end and widens as it hangs out to the side.
        s.Part().Blade(V(0, -0.13f, 0), V(0.09f, -0.25f, 0), V(0, 0, 1), 0.03f, 0.05f, Red);
    }
}
