using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A helmet with rays all around and one bright slit.</summary>
public sealed class SunVisor() : Headgear(310)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.02f, 0), V(0.215f, 0.22f, 0.21f), Gold);
        head.Part().Box(V(0, -0.015f, 0.185f), V(0.135f, 0.03f, 0.035f), White, 0.015f).Glow(5);
        head.Part();
        for (var i = -3; i <= 3; i++)
            head.Cone(
                V(0.13f * MathF.Sin(i * 0.45f), 0.06f + 0.15f * MathF.Cos(i * 0.45f), 0.06f),
                V(0.3f * MathF.Sin(i * 0.5f), 0.06f + 0.32f * MathF.Cos(i * 0.5f), 0.02f),
                0.045f,
                0.008f,
                Yellow
            );
        head.Part().Hoop(V(0, -0.11f, 0), 0.18f, 0.032f, Orange);
    }
}
