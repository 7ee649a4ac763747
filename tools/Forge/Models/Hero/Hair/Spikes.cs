using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Spikes() : Hair(271)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.03f), V(0.205f, 0.185f, 0.19f), BrownHair);
        foreach (
            var (x, y, z) in ((float, float, float)[])
                [
                    (0, 0.36f, 0),
                    (-0.2f, 0.3f, 0),
                    (0.2f, 0.3f, 0),
                    (-0.1f, 0.32f, -0.2f),
                    (0.12f, 0.32f, -0.18f),
                    (0, 0.18f, -0.34f),
                    (-0.24f, 0.1f, -0.2f),
                    (0.24f, 0.1f, -0.2f),
                    (-0.12f, 0.24f, 0.2f),
                    (0.1f, 0.22f, 0.22f),
                    (-0.12f, -0.06f, -0.28f),
                    (0.12f, -0.06f, -0.28f),
                ]
        )
            head.Cone(V(x * 0.45f, 0.05f + y * 0.25f, z * 0.45f), V(x, y, z), 0.1f, 0.012f, BrownHair);
    }
}
