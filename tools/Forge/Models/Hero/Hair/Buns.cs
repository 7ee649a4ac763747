using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Buns() : Hair(273)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.035f), V(0.208f, 0.185f, 0.19f), BrownHair);
        head.Cone(V(-0.14f, 0.09f, 0.1f), V(0, 0.15f, 0.14f), 0.06f, 0.045f, BrownHair);
        head.Cone(V(0.14f, 0.09f, 0.1f), V(0, 0.15f, 0.14f), 0.06f, 0.045f, BrownHair);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Ball(V(side * 0.17f, 0.19f, -0.07f), 0.105f, BrownHair);
            head.Part().Hoop(V(side * 0.13f, 0.14f, -0.06f), 0.06f, 0.028f, Gold, Turn(0, 0, side * -40));
        }
    }
}
