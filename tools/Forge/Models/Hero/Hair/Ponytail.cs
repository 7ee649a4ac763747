using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Ponytail() : Hair(269)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.035f), V(0.208f, 0.185f, 0.19f), BrownHair);
        head.Cone(V(-0.13f, 0.1f, 0.1f), V(0.02f, 0.14f, 0.15f), 0.07f, 0.05f, BrownHair);
        head.Cone(V(0.13f, 0.09f, 0.1f), V(0.04f, 0.14f, 0.15f), 0.06f, 0.045f, BrownHair);
        head.Part().Ball(V(0, 0.12f, -0.22f), 0.055f, Red);
        var tail = hero.Hang(V(0, 0.13f, -0.25f), 0.38f, 4, true, 0.14f);
        head.Part();
        for (var i = 1; i < tail.Length; i++)
            body.Cone(tail[i - 1], tail[i], i == 1 ? 0.06f : 0.085f, i == tail.Length - 1 ? 0.025f : 0.085f, BrownHair);
    }
}
