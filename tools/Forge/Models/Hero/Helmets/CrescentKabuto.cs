using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class CrescentKabuto() : Headgear(307)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.05f, -0.015f), V(0.21f, 0.19f, 0.2f), Red);
        head.Part().Drum(V(0, -0.07f, -0.05f), V(0, 0.05f, -0.02f), 0.27f, 0.2f, Red);
        head.Part().Hoop(V(0, 0.055f, -0.01f), 0.205f, 0.028f, Gold);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.03f, 0.14f, 0.19f), V(side * 0.17f, 0.24f, 0.18f), 0.036f, 0.034f, Gold);
            head.Cone(V(side * 0.17f, 0.24f, 0.18f), V(side * 0.2f, 0.4f, 0.16f), 0.034f, 0.012f, Gold);
        }
        head.Part().Ball(V(0, 0.25f, -0.015f), 0.035f, Gold);
    }
}
