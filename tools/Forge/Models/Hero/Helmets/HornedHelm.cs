using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class HornedHelm() : Headgear(304)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.045f, -0.015f), V(0.215f, 0.2f, 0.205f), DarkSteel);
        head.Part().Hoop(V(0, 0.04f, -0.01f), 0.205f, 0.034f, Copper);
        head.Cone(V(0, 0.22f, 0.1f), V(0, 0.2f, -0.16f), 0.03f, 0.03f, Copper);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.19f, 0.09f, 0), V(side * 0.31f, 0.13f, 0), 0.06f, 0.05f, Bone);
            head.Cone(V(side * 0.31f, 0.13f, 0), V(side * 0.36f, 0.3f, 0.02f), 0.05f, 0.015f, Bone);
        }
        head.Part().Cone(V(0, 0, -0.1f), V(0, -0.13f, -0.12f), 0.165f, 0.15f, BrownFur);
    }
}
