using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Explosions: a white flash, a fireball that opens from the inside, and the smoke after it.</summary>
public sealed class Blasts : Effect
{
    protected override void Plan()
    {
        Variation((Fire, Arcane));
        Variation((Fire, Ice));
        Variation((Fire, Venom));
        Variation((Fire, Gloom));
        Variation((Arcane, Shock));
        Burst("small", 8, 3, 64, (s, t) => Blast(s, t, 20, 1));
        Burst("large", 10, 3, 112, (s, t) => Blast(s, t, 38, 2)).Shake(0, 2);
        Burst("pop", 8, 3, 72, Pop);
        Burst("bomb", 10, 3, 96, (s, t) => Blast(s, t, 30, 3));
        Burst("mega_bomb", 12, 3, 144, Mega).Shake(0, 3);
        Burst("magic_bomb", 11, 3, 96, Magic);
        Burst("fireworks", 16, 4, 128, Fireworks);
    }

    static void Blast(Stage s, float t, float size, int seed)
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

    /// <summary>A second wave runs over the ground before the fire has gone.</summary>
    static void Mega(Stage s, float t)
    {
        s.Ring(0, -10, 20 + 50 * Ease.Out(t), 5 * (1 - t) + 1, 1.3f - 0.7f * t, 0.5f).Burn(Fire, 2);
        Blast(s, t, 48, 5);
    }

    /// <summary>The light contracts, and then opens in rings.</summary>
    static void Magic(Stage s, float t)
    {
        if (t < 0.25f)
        {
            s.Ring(0, 0, 36 * (1 - t * 4) + 3, 3, 1.3f).Ball(0, 0, 8 + 20 * t).Burn(Arcane, 2);
            return;
        }
        var age = (t - 0.25f) / 0.75f;
        s.Ring(0, 0, 6 + 34 * Ease.Out(age), 7 * (1 - age) + 1, 1.5f - 0.6f * age)
            .Ring(0, 0, 4 + 24 * Ease.Out(age), 3 * (1 - age) + 0.8f, 1.2f - 0.6f * age)
            .Tear(1.3f * age, 9, 3);
        s.Whirl(0, 0, 30, 5, age * 2, 0.8f, 1.3f - 1.3f * age).Ball(0, 0, 22 * (1 - age * 1.4f), 1.7f).Burn(Arcane);
        s.Sparks(Arcane, age, 6, 14, 12, 44, 9);
    }

    /// <summary>A rocket rises and opens into a flower of two colours, whose glitter sinks.</summary>
    static void Fireworks(Stage s, float t)
    {
        const float opens = 0.25f;
        if (t < opens)
        {
            var way = t / opens;
            var height = -60 + 60 * Ease.Out(way);
            s.Line(0, height - 16 * (1 - way) - 3, 0, height, Fire[3]).Dot(0, height, Fire[5], 3);
            return;
        }
        var age = (t - opens) / (1 - opens);
        s.Star(0, 0, 12, 34 * (1 - 3 * age), 14 * (1 - 3 * age), 9).Burn(Fire, 3);
        s.Sparks(Arcane, age, 4, 26, 4, 60, 22, 16).Sparks(Fire, age, 9, 20, 3, 42, 16, 14).Sparks(Fire, age, 5, 12, 2, 24, 10, 10);
        if (age > 0.35f)
            s.Motes(Fire, (age - 0.35f) / 0.65f, 6, 16, 44, -14, 4, -6);
    }

    /// <summary>A small round explosion that ends at once in a ring of little clouds.</summary>
    static void Pop(Stage s, float t)
    {
        s.Puffs(Smoke, t, 7, 7, 10, 26, 7, 3, darkest: 1);
        s.Ring(0, 0, 6 + 17 * Ease.Out(t), 7 * (1 - t), 1.6f - 1.1f * t).Star(0, 0, 9, 26 * (1 - 2 * t), 14 * (1 - 2 * t), 11).Burn(Fire);
    }
}
