using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A helmet like a lantern, with the head inside as its wick.</summary>
public sealed class LanternMask() : Headgear(308)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.02f, 0), V(0.205f, 0.205f, 0.2f), Fire).Lit(0.1f);
        for (var i = 0; i < 6; i++)
        {
            var turn = Turn(0, 60 * i + 30);
            head.Part().Cone(V(0, 0.16f, 0.13f).Turned(turn), V(0, 0, 0.212f).Turned(turn), 0.024f, 0.026f, DarkSteel);
            head.Cone(V(0, 0, 0.212f).Turned(turn), V(0, -0.13f, 0.14f).Turned(turn), 0.026f, 0.024f, DarkSteel);
        }
        head.Part().Drum(V(0, 0.15f, 0), V(0, 0.25f, 0), 0.18f, 0.05f, Copper);
        head.Part().Hoop(V(0, 0.29f, 0), 0.045f, 0.014f, Copper, Turn(90));
        head.Part().Hoop(V(0, -0.14f, 0), 0.15f, 0.03f, Copper);
    }
}
