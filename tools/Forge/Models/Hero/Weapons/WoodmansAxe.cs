using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class WoodmansAxe() : Weapon(4, WeaponKind.Axe)
{
    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.14f, 0), V(0, 0.46f, 0), 0.026f, 0.03f, Wood);
        s.Part().Blade(V(-0.02f, 0.38f, 0), V(0.2f, 0.37f, 0), V(0, 0, 1), 0.05f, 0.15f, Steel, 0.04f);
        s.Box(V(-0.03f, 0.38f, 0), V(0.045f, 0.05f, 0.04f), DarkSteel);
        s.Part().Cone(V(0, -0.08f, 0), V(0, 0.05f, 0), 0.032f, 0.032f, Red);
    }
}
