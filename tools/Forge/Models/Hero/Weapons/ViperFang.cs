using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A dagger bent like a snake's fang and dripping with venom.</summary>
public sealed class ViperFang() : Weapon(7, WeaponKind.Dagger)
{
    protected override Ramp Edge => Venom;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.04f, 0), V(0.05f, 0.17f, 0), V(0, 0, 1), 0.05f, 0.05f, Bone);
        s.Blade(V(0.05f, 0.17f, 0), V(0.03f, 0.28f, 0), V(0, 0, 1), 0.05f, 0.035f, Bone);
        s.Blade(V(0.03f, 0.28f, 0), V(-0.04f, 0.38f, 0), V(0, 0, 1), 0.035f, 0.005f, Venom);
        s.Part().Ball(V(0, 0.03f, 0.02f), 0.05f, Venom);
        s.Cone(V(0, -0.11f, 0), V(0, 0.02f, 0), 0.028f, 0.03f, Purple);
    }
}
