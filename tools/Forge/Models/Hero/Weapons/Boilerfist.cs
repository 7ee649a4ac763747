using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A knuckle of the kobolds' mech, with a handle for a human hand.</summary>
public sealed class Boilerfist() : Weapon(91, WeaponKind.Axe)
{
    protected override Ramp Edge => Shock;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.16f, 0), V(0, 0.36f, 0), 0.03f, 0.03f, Leather);
        s.Part().Box(V(0, 0.42f, 0), V(0.17f, 0.1f, 0.1f), Steel, 0.04f);
        foreach (var side in (int[])[-1, 1])
            s.Part().Box(V(side * 0.17f, 0.42f, 0), V(0.05f, 0.12f, 0.11f), DarkSteel, 0.03f);
        s.Part().Ball(V(0, 0.42f, 0.1f), 0.05f, Fire).Glow(4);
    }
}
