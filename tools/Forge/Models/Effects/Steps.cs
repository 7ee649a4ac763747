using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Dust under running feet, and ripples around feet in water.</summary>
public sealed class Steps : Effect
{
    protected override void Plan()
    {
        Variation((Dust, Smoke), (Blue, Venom));
        Variation((Dust, Ice), (Blue, Fire));
        Burst("dust", 6, 3, 20, (s, t) => s.Puffs(Dust, t, 2, 3, 0, 5, 4.2f, 3, 0.7f));
        Burst("shadow", 7, 3, 24, Shadow);
        Burst("ripple", 7, 4, 32, Ripple);
        Endless("wading", 8, 6, 32, 16, 8, Wading);
        Endless("splashing", 6, 3, 40, 24, 10, Splashing);
    }

    static void Shadow(Stage s, float t)
    {
        s.Flame(-3, -3, 6, 12 * (1 - t) + 3, t, 3, 1.3f - t).Flame(3, -4, 5, 9 * (1 - t) + 2, t, 5, 1.2f - t).Burn(Gloom);
    }

    static void Ripple(Stage s, float t)
    {
        s.Ring(0, 0, 3 + 9 * Ease.Out(t), 1.2f, 1.1f - 0.7f * t, 0.45f).Burn(Blue, 3);
        s.Sparks(Blue, t, 4, 4, 2, 8, 2, 6, 20, 160);
    }

    static void Wading(Stage s, float t) => s.Ring(0, 0, 9 + Sin(t * 2 * PI), 1.1f, 0.95f, 0.4f).Tear(0.5f, 8, 3, 64 * t).Burn(Blue, 3);

    static void Splashing(Stage s, float t)
    {
        s.Ring(0, 0, 11 + 1.5f * Sin(t * 4 * PI), 1.6f, 1.1f, 0.4f).Tear(0.6f, 6, 2, 64 * t).Burn(Blue, 3);
        foreach (var bit in Stage.Bits(5, 8, 15, 165))
        {
            var age = (t + bit.Late + bit.Number * 0.37f) % 1;
            s.Dot(bit.X * (8 + 6 * age), 1 + 12 * age * (1 - age) * bit.Size * 2, Blue[5], bit.Size > 0.85f ? 2 : 1);
        }
    }
}
