using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class RangersHood() : Headgear(303)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.035f, -0.04f), V(0.23f, 0.215f, 0.21f), Pine);
        head.Cone(V(0, 0.06f, -0.16f), V(0, -0.16f, -0.3f), 0.15f, 0.02f, Pine);
        head.Cone(V(0, -0.08f, -0.1f), V(0, -0.16f, -0.08f), 0.17f, 0.17f, Pine);
        head.Part().Hoop(V(0, 0.02f, 0.09f), 0.17f, 0.035f, Pine, Turn(82));
        head.Cone(V(-0.08f, 0.13f, 0.13f), V(0.08f, 0.12f, 0.14f), 0.05f, 0.04f, BrownHair);
        head.Part().Cone(V(0.17f, 0.12f, -0.04f), V(0.27f, 0.33f, -0.12f), 0.03f, 0.012f, Red);
    }
}
