using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class IronCap() : Headgear(300)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.055f, -0.015f), V(0.215f, 0.19f, 0.205f), Steel);
        head.Part().Hoop(V(0, 0.045f, -0.01f), 0.205f, 0.032f, DarkSteel, Turn(-6));
        head.Box(V(0, -0.02f, 0.2f), V(0.022f, 0.07f, 0.02f), DarkSteel);
        head.Part().Ball(V(0, 0.25f, -0.015f), 0.035f, Gold);
        head.Cone(V(0, 0, -0.1f), V(0, -0.11f, -0.11f), 0.16f, 0.15f, DarkSteel);
    }
}
