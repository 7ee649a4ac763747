using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class FoxHood() : Headgear(305)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.035f, -0.035f), V(0.225f, 0.21f, 0.205f), Orange);
        head.Cone(V(0, -0.07f, -0.09f), V(0, -0.15f, -0.08f), 0.17f, 0.16f, Orange);
        head.Cone(V(-0.07f, 0.14f, 0.13f), V(0.07f, 0.14f, 0.13f), 0.05f, 0.05f, White);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.13f, 0.16f, -0.03f), V(side * 0.19f, 0.36f, -0.05f), 0.09f, 0.018f, Orange);
            head.Cone(V(side * 0.18f, 0.33f, -0.05f), V(side * 0.19f, 0.37f, -0.05f), 0.035f, 0.016f, Black);
        }
    }
}
