using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class TravellersSword() : Weapon(0, WeaponKind.Sword)
{
    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.06f, 0), V(0, 0.46f, 0), V(0, 0, 1), 0.055f, 0.045f, Steel);
        s.Blade(V(0, 0.46f, 0), V(0, 0.56f, 0), V(0, 0, 1), 0.045f, 0.005f, Steel);
        s.Part().Cone(V(-0.1f, 0.06f, 0), V(0.1f, 0.06f, 0), 0.028f, 0.028f, Gold);
        s.Cone(V(0, -0.1f, 0), V(0, 0.04f, 0), 0.028f, 0.028f, Leather);
        s.Ball(V(0, -0.12f, 0), 0.038f, Gold);
    }
}
