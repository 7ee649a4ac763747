/*
 * Builds a short rod with two copper prongs that hold a red heart with a glowing core.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A rod with a beating heart.</summary>
public sealed class HeartOfZaru() : Weapon(96, WeaponKind.Rod)
{
    protected override Ramp Edge => Fire;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.14f, 0), V(0, 0.26f, 0), 0.028f, 0.03f, Purple);
        s.Part().Cone(V(-0.03f, 0.26f, 0), V(-0.11f, 0.42f, 0), 0.03f, 0.012f, Copper);
        s.Part().Cone(V(0.03f, 0.26f, 0), V(0.11f, 0.42f, 0), 0.03f, 0.012f, Copper);
        // Two balls and a cone that narrows downwards make the heart. The glowing ball's centre is
        // level with their front, 0.02 + 0.06 = 0.08, so it shows.
        s.Part().Ball(V(-0.035f, 0.42f, 0.02f), 0.06f, Red);
        s.Ball(V(0.035f, 0.42f, 0.02f), 0.06f, Red);
        s.Cone(V(0, 0.4f, 0.02f), V(0, 0.31f, 0.02f), 0.06f, 0.012f, Red);
        s.Part().Ball(V(0, 0.41f, 0.08f), 0.028f, Fire).Glow(5);
    }
}
