/*
 * Builds a black staff with a five-pointed golden crown, a glowing gem and two purple ribbons.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A staff with an empty crown on top.</summary>
public sealed class OldKingsWhisper() : Weapon(21, WeaponKind.Staff)
{
    protected override Ramp Edge => Arcane;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.42f, 0), 0.028f, 0.026f, Black);
        s.Part().Drum(V(0, 0.44f, 0), V(0, 0.51f, 0), 0.09f, 0.1f, Gold);
        // Even steps give tall points at 0.64 and odd ones short points at 0.59. In C#, -1 % 2 is
        // -1, so the test for 0 also works for negative steps.
        for (var i = -2; i <= 2; i++)
            s.Cone(V(0.045f * i, 0.5f, 0), V(0.055f * i, i % 2 == 0 ? 0.64f : 0.59f, 0), 0.026f, 0.01f, Gold);
        s.Part().Ball(V(0, 0.47f, 0.09f), 0.032f, Arcane).Glow(4);
        s.Part().Cone(V(0, 0.4f, 0), V(-0.09f, 0.33f, 0.02f), 0.035f, 0.012f, Purple);
        s.Cone(V(0, 0.4f, 0), V(0.09f, 0.33f, 0.02f), 0.035f, 0.012f, Purple);
    }
}
