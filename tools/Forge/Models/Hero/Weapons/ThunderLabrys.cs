using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An axe with two blades and a spark between them.</summary>
public sealed class ThunderLabrys() : Weapon(5, WeaponKind.Axe)
{
    protected override Ramp Edge => Shock;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.16f, 0), V(0, 0.48f, 0), 0.028f, 0.028f, DarkLeather);
        s.Part().Blade(V(0.01f, 0.38f, 0), V(0.19f, 0.38f, 0), V(0, 0, 1), 0.06f, 0.16f, DarkSteel, 0.04f);
        s.Blade(V(-0.01f, 0.38f, 0), V(-0.19f, 0.38f, 0), V(0, 0, 1), 0.06f, 0.16f, DarkSteel, 0.04f);
        s.Part().Ball(V(0, 0.38f, 0.03f), 0.06f, Shock);
        s.Part().Ball(V(0, 0.5f, 0), 0.035f, Gold);
    }
}
