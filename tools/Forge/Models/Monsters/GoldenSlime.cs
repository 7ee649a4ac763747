using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A golden slime that runs away from the hero.</summary>
public sealed class GoldenSlime : MeadowSlime
{
    public override int Number => 99;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [];

    protected override Ramp Jelly => Yellow;

    protected override void Crown(Solids s, System.Numerics.Vector3 top, float sway)
    {
        var crown = s.Part().At(top + V(0, 0.03f, 0.02f), Turn(10, 0, 12 * sway));
        crown.Drum(V(0, -0.02f, 0), V(0, 0.045f, 0), 0.12f, 0.13f, Gold);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            crown.Cone(V(0.12f * sin, 0.04f, 0.12f * cos), V(0.14f * sin, 0.13f, 0.14f * cos), 0.032f, 0.012f, Gold);
        }
        crown.Part().Ball(V(0, 0.015f, 0.13f), 0.03f, Pink).NoShadow();
    }
}
