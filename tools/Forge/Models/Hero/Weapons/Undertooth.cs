using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A spear made of a huge tooth that was found in the ground.</summary>
public sealed class Undertooth() : Weapon(94, WeaponKind.Spear)
{
    protected override Ramp Edge => Venom;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.5f, 0), 0.026f, 0.028f, Leather);
        s.Part().Cone(V(0, 0.5f, 0), V(0.03f, 0.66f, 0), 0.055f, 0.045f, Bone);
        s.Cone(V(0.03f, 0.66f, 0), V(-0.02f, 0.84f, 0), 0.045f, 0.006f, Bone);
        s.Part().Cone(V(-0.02f, 0.5f, 0.02f), V(-0.13f, 0.58f, 0.02f), 0.03f, 0.008f, Red);
        s.Part().Cone(V(0.02f, 0.5f, 0.02f), V(0.14f, 0.56f, 0.02f), 0.03f, 0.008f, Red);
    }
}
