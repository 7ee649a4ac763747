using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Flowing() : Hair(270)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.035f), V(0.215f, 0.19f, 0.195f), BrownHair);
        head.Cone(V(-0.16f, 0.05f, 0.08f), V(0, 0.16f, 0.12f), 0.06f, 0.06f, BrownHair);
        head.Cone(V(0.16f, 0.05f, 0.08f), V(0, 0.16f, 0.12f), 0.06f, 0.06f, BrownHair);
        foreach (var side in (int[])[-1, 0, 1])
        {
            var lock1 = hero.Hang(V(side * 0.12f, 0, -0.14f + 0.03f * MathF.Abs(side)), 0.4f - 0.04f * MathF.Abs(side), 4, true, 0.1f);
            for (var i = 1; i < lock1.Length; i++)
                body.Cone(lock1[i - 1], lock1[i], 0.1f - 0.008f * i, i == lock1.Length - 1 ? 0.025f : 0.092f - 0.008f * i, BrownHair).Melt(0.015f);
        }
    }
}
