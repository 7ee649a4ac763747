using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class NightWrap() : Headgear(306)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.03f, -0.02f), V(0.205f, 0.195f, 0.19f), Black);
        head.Part().Egg(V(0, -0.09f, 0.05f), V(0.175f, 0.08f, 0.15f), Black);
        head.Part().Hoop(V(0, 0.06f, -0.01f), 0.195f, 0.036f, Red, Turn(-8));
        head.Box(V(0, 0.08f, 0.2f), V(0.06f, 0.03f, 0.015f), Steel, 0.01f);
        head.Part();
        foreach (var (side, length) in ((float, float)[])[(-0.06f, 0.3f), (0.07f, 0.22f)])
        {
            var tail = hero.Hang(V(side, 0.05f, -0.2f), length, 3, true, 0.3f);
            for (var i = 1; i < tail.Length; i++)
                body.Cone(tail[i - 1], tail[i], 0.032f, 0.032f, Red);
        }
    }
}
