using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class TideTrident() : Weapon(9, WeaponKind.Spear)
{
    protected override Ramp Edge => Ice;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.54f, 0), 0.026f, 0.026f, Navy);
        s.Part().Cone(V(-0.11f, 0.56f, 0), V(0.11f, 0.56f, 0), 0.032f, 0.032f, Gold);
        foreach (var (x, high) in ((float, float)[])[(-0.12f, 0.72f), (0, 0.8f), (0.12f, 0.72f)])
            s.Cone(V(x, 0.57f, 0), V(x, high, 0), 0.034f, 0.012f, Gold);
        s.Part().Ball(V(0, 0.5f, 0.02f), 0.045f, Blue);
    }
}
