using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class Bob() : Hair(272)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.04f, -0.03f), V(0.222f, 0.195f, 0.205f), BrownHair);
        for (var i = -3; i <= 3; i++)
        {
            var (x, z) = (0.17f * MathF.Sin(i * 0.5f), -0.04f - 0.15f * MathF.Cos(i * 0.5f));
            head.Cone(V(x, 0.02f, z), V(x * 1.12f, -0.14f, z * 1.05f), 0.07f, 0.05f, BrownHair);
        }
        head.Cone(V(-0.14f, 0.11f, 0.12f), V(0.14f, 0.11f, 0.12f), 0.065f, 0.065f, BrownHair);
        head.Part().Hoop(V(0, 0.07f, -0.02f), 0.215f, 0.022f, Red, Turn(-38));
        head.Ball(V(0.15f, 0.2f, -0.02f), 0.05f, Red);
        head.Ball(V(0.06f, 0.25f, -0.03f), 0.05f, Red);
    }
}
