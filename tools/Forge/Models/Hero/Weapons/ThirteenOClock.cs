using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A dagger made of the hand of a clock.</summary>
public sealed class ThirteenOClock() : Weapon(27, WeaponKind.Dagger)
{
    protected override Ramp Edge => Gold;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.06f, 0), V(0, 0.28f, 0), V(0, 0, 1), 0.028f, 0.028f, DarkSteel);
        s.Blade(V(0, 0.26f, 0), V(0, 0.4f, 0), V(0, 0, 1), 0.07f, 0.004f, DarkSteel);
        s.Part().Drum(V(0, 0.04f, 0), V(0, 0.04f, 0.04f), 0.08f, 0.08f, Gold);
        s.Part().Drum(V(0, 0.04f, 0.04f), V(0, 0.04f, 0.05f), 0.055f, 0.055f, White);
        s.Pixels(V(0, 0.05f, 0.1f), Black[1], 1, 2, 0.2f);
        s.Pixels(V(0.03f, 0.04f, 0.1f), Black[1], 1, 1, 0.2f);
        s.Cone(V(0, -0.12f, 0), V(0, -0.04f, 0), 0.026f, 0.028f, Leather);
    }
}
