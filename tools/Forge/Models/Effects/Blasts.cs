using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Explosions: a white flash, a fireball that tears open from the inside, and the smoke it leaves.</summary>
public sealed class Blasts : Effect
{
    protected override void Plan()
    {
        Variation((Fire, Arcane));
        Variation((Fire, Ice));
        Variation((Fire, Venom));
        Variation((Fire, Gloom));
        Burst("small", 8, 3, 64, (s, t) => Blast(s, t, 20, 1));
        Burst("large", 10, 3, 112, (s, t) => Blast(s, t, 38, 2)).Shake(0, 2);
    }

    private static void Blast(Stage s, float t, float size, int seed)
    {
        if (t > 0.25f)
            s.Puffs(Smoke, (t - 0.25f) / 0.75f, seed + 4, 9, size * 0.4f, size * 1.05f, size * 0.42f, size * 0.35f, 0.9f, darkest: 1);
        s.Sparks(Fire, t, seed, 12, size * 0.5f, size * 1.3f, size * 0.4f, size * 0.4f);
        var radius = size * (0.55f + 0.5f * Ease.Out(t));
        foreach (var bit in Stage.Bits(seed + 9, 7))
            s.Ball(bit.X * radius * 0.55f, bit.Y * radius * 0.5f, radius * 0.62f * bit.Size, 1.5f - 1.2f * t);
        s.Ball(0, size * 0.15f * t, radius * 1.1f * Ease.Out(t), -2.4f * t).Tear(1.9f * t, size * 0.3f, seed, 0, t * 8).Burn(Fire);
        if (t < 0.2f)
            s.Star(0, 0, 14, size * 1.25f, size * 0.6f, 5, 2).Burn(Fire, 4);
    }
}
