/*
 * Builds a sword with a steel blade, a gold line along it, and an orange mane around a golden
 * ball.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword with a lion's mane as its guard.</summary>
public sealed class Lionheart() : Weapon(13, WeaponKind.Sword)
{
    protected override Ramp Edge => Gold;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.08f, 0), V(0, 0.46f, 0), V(0, 0, 1), 0.07f, 0.06f, Steel);
        s.Blade(V(0, 0.46f, 0), V(0, 0.6f, 0), V(0, 0, 1), 0.06f, 0.005f, Steel);
        s.Part().Blade(V(0, 0.1f, 0.03f), V(0, 0.4f, 0.03f), V(0, 0, 1), 0.016f, 0.01f, Gold);
        s.Part();
        for (var i = 0; i < 7; i++)
        {
            // The angle rises by 60 degrees a step, from straight down at i = 0 to straight up at
            // i = 3. For i = 1 it is -30 degrees, and the tuft ends near (0.087, 0.023).
            var angle = MathF.PI * (i / 3f - 0.5f);
            s.Cone(V(0, 0.06f, 0), V(0.1f * MathF.Cos(angle), 0.06f + 0.075f * MathF.Sin(angle), 0), 0.045f, 0.02f, Orange);
        }
        s.Part().Ball(V(0, 0.06f, 0.05f), 0.05f, Gold);
        s.Cone(V(0, -0.12f, 0), V(0, 0, 0), 0.03f, 0.028f, Red);
        s.Ball(V(0, -0.14f, 0), 0.038f, Gold);
    }
}
