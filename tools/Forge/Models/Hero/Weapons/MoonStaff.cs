/*
 * Builds a staff with a golden crescent around a ball, where Around gives the points of the arc.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class MoonStaff() : Weapon(3, WeaponKind.Staff)
{
    protected override Ramp Edge => Arcane;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.42f, 0), 0.026f, 0.026f, Navy);
        s.Part().Ball(V(0, 0.42f, 0), 0.045f, Gold);
        for (var i = 0; i < 6; i++)
        {
            var (from, to) = (Around(i), Around(i + 1));
            // A segment's end width equals the next one's start width, because (i + 1) - 2.5 is i
            // - 1.5. The widths grow from 0.015 to 0.039 and shrink to 0.003.
            s.Cone(from, to, 0.045f - 0.012f * MathF.Abs(i - 2.5f), 0.045f - 0.012f * MathF.Abs(i - 1.5f), Gold);
        }
        s.Part().Ball(V(0.01f, 0.55f, 0), 0.045f, Arcane).Lit(0.1f);
    }

    // The horns of the crescent moon point to the side.
    static System.Numerics.Vector3 Around(int step)
    {
        // Steps 0 to 6 run from about 76 to 367 degrees, which leaves the crescent open.
        var angle = MathF.PI * (0.42f + step * 0.27f);
        return V(0.01f + 0.13f * MathF.Cos(angle), 0.56f + 0.13f * MathF.Sin(angle), 0);
    }
}
