using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A dagger shaped like a rose with a long thorn.</summary>
public sealed class ThornAndKiss() : Weapon(28, WeaponKind.Dagger)
{
    protected override Ramp Edge => Pink;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.11f, 0), V(0, 0.04f, 0), 0.024f, 0.026f, Leaf);
        s.Cone(V(0, 0.04f, 0), V(0.035f, 0.2f, 0), 0.028f, 0.026f, Green);
        s.Cone(V(0.035f, 0.2f, 0), V(-0.02f, 0.4f, 0), 0.026f, 0.004f, Green);
        s.Cone(V(0.03f, 0.16f, 0), V(0.09f, 0.21f, 0), 0.02f, 0.004f, Green);
        s.Cone(V(0.02f, 0.27f, 0), V(-0.05f, 0.3f, 0), 0.018f, 0.004f, Green);
        s.Part().Ball(V(0, 0.04f, 0.03f), 0.066f, Red);
        s.Part().Ball(V(0.005f, 0.05f, 0.07f), 0.036f, Pink);
    }
}
