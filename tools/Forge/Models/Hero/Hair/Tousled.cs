using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Short, uncombed hair.</summary>
public sealed class Tousled() : Hair(268)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.035f), V(0.215f, 0.19f, 0.195f), BrownHair);
        foreach (var (x, y) in ((float, float)[])[(-0.19f, 0.04f), (-0.08f, 0.11f), (0.03f, 0.09f), (0.19f, 0.05f)])
            head.Cone(V(x * 0.5f + 0.03f, 0.17f, 0.08f), V(x, y, 0.21f - 0.4f * MathF.Abs(x)), 0.07f, 0.016f, BrownHair);
        foreach (
            var (x, y, z) in ((float, float, float)[])
                [(-0.13f, -0.13f, -0.15f), (0, -0.16f, -0.17f), (0.13f, -0.13f, -0.15f), (-0.2f, -0.05f, -0.05f), (0.2f, -0.05f, -0.05f)]
        )
            head.Cone(V(x * 0.7f, 0, z * 0.8f), V(x * 1.1f, y, z * 1.25f), 0.08f, 0.02f, BrownHair);
        foreach (var (x, y, z) in ((float, float, float)[])[(-0.14f, 0.26f, -0.03f), (0.02f, 0.33f, -0.03f), (0.17f, 0.25f, -0.03f), (-0.25f, 0.1f, -0.04f)])
            head.Cone(V(x * 0.35f, y * 0.6f, z), V(x, y, z), 0.085f, 0.016f, BrownHair);
    }
}
