using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A staff with four fingers of ice, the longest of them pointing up.</summary>
public sealed class Rimefinger() : Weapon(18, WeaponKind.Staff)
{
    protected override Ramp Edge => Ice;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.4f, 0), 0.025f, 0.03f, White);
        s.Part().Ball(V(0, 0.42f, 0), 0.05f, Blue);
        foreach (var (x, high) in ((float, float)[])[(-0.1f, 0.56f), (-0.035f, 0.64f), (0.05f, 0.72f), (0.12f, 0.54f)])
            s.Part().Drum(V(x * 0.4f, 0.42f, 0), V(x, high, 0), 0.035f, 0.006f, Ice);
    }
}
