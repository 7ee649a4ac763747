using static System.MathF;
using static Emberway.Forge.EffectRamps;

namespace Emberway.Forge;

/// <summary>Effects shown on an actor with an ailment.</summary>
public sealed class Ailments : Effect
{
    protected override void Plan()
    {
        Endless("stun", 12, 3, 40, 20, 10, Stunned);
    }

    /// <summary>Three stars that go round the head; those behind it are small and dim.</summary>
    static void Stunned(Stage s, float t)
    {
        for (var i = 0; i < 3; i++)
        {
            var angle = (t / 3 + i / 3f) * 2 * PI;
            var (x, y, near) = (Cos(angle) * 14, Sin(angle) * 4, Sin(angle) < 0);
            for (var trail = 1; trail < 4; trail++)
                s.Dot(Cos(angle - trail * 0.22f) * 14, Sin(angle - trail * 0.22f) * 4, Holy[near ? 4 : 3]);
            s.Ball(x, y, near ? 2.4f : 1.4f, 1.4f).Burn(Holy, 3).Glint(x, y, near ? 3 : 2, Holy);
        }
    }
}
