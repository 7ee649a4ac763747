using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class WidowsCleaver() : Weapon(23, WeaponKind.Axe)
{
    protected override Ramp Edge => Red;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.14f, 0), V(0, 0.2f, 0), 0.03f, 0.03f, White);
        s.Part().Box(V(0.07f, 0.37f, 0), V(0.115f, 0.17f, 0.02f), Steel, 0.015f);
        s.Part().Blade(V(0.18f, 0.21f, 0.01f), V(0.18f, 0.53f, 0.01f), V(0, 0, 1), 0.022f, 0.022f, Red);
        s.Pixels(V(0, 0.48f, 0.1f), Black[2], 2, 2, 0.2f);
        s.Part().Cone(V(-0.05f, 0.19f, 0), V(0.06f, 0.19f, 0), 0.03f, 0.03f, Black);
    }
}
