/*
 * Builds a spear along the y axis, with a wooden shaft, a steel point and a red tuft.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class AshSpear() : Weapon(8, WeaponKind.Spear)
{
    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.56f, 0), 0.025f, 0.025f, Wood);
        // The point starts 0.04 below the shaft's end, which leaves no gap. Its halves meet at y
        // 0.62.
        s.Part().Blade(V(0, 0.52f, 0), V(0, 0.62f, 0), V(0, 0, 1), 0.03f, 0.07f, Steel);
        s.Blade(V(0, 0.62f, 0), V(0, 0.8f, 0), V(0, 0, 1), 0.07f, 0.005f, Steel);
        s.Part().Cone(V(0, 0.52f, 0), V(0.05f, 0.42f, 0.02f), 0.045f, 0.02f, Red);
    }
}
