using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Effects of potions, field dressings and food on the hero.</summary>
public sealed class Remedies : Effect
{
    const string Cross = "..444..\n..454..\n4445444\n4555554\n4445444\n..454..\n..444..";

    protected override void Plan()
    {
        Variation((Heal, Ice));
        Variation((Heal, Arcane));
        // The colours of the crumbs: apple, honey bread, drumstick, porridge, cheese and feast.
        foreach (var crumbs in (ReadOnlySpan<Ramp>)[Green, Gold, Copper, White, Yellow, Pink])
            Variation((Heal, Arcane), (Dust, crumbs));
        Burst("medic", 12, 3, 48, 72, 12, Medic);
        Burst("medic_behind", 10, 3, 64, 40, 16, (s, t) => s.Whirl(0, 0, 8 + 20 * Ease.Out(t), 4, 2 * t, 0.6f, 1.5f - t, 0.4f, 0.3f).Burn(Heal));
        Burst("heal_plus", 12, 3, 64, 88, 14, HealPlus);
        Burst("heal_plus_behind", 12, 3, 72, 96, 16, (s, t) =>
            s.Beam(0, 0, 80, 20 * (1 - t * t), t, 1.5f - 0.7f * t, 0.8f).Ring(0, 0, 12 + 20 * Ease.Out(t), 4 * (1 - t) + 1, 1.3f - 0.4f * t, 0.4f).Burn(Heal)
        );
        Burst("power", 10, 3, 56, 72, 12, Power);
        Burst("eat", 9, 3, 40, 40, 14, Crumbs);
        Burst("level_before", 12, 3, 72, 96, 14, (s, t) =>
            s.Motes(Holy, t, 6, 14, 28, 62, 5).Ring(0, 0, 8 + 24 * Ease.Out(t), 3 * (1 - t) + 1, 1.3f - 0.4f * t, 0.4f).Only((_, y) => y < 0).Burn(Holy, 2)
        );
        Burst("level_behind", 12, 3, 72, 112, 14, (s, t) => s.Beam(0, 0, 96, 22 * (1 - t * t), t, 1.5f - 0.5f * t).Burn(Holy));
        Burst("level_text", 20, 3, 72, 40, 4, LevelText);
    }

    /// <summary>A cross that appears on the hero, with light winding around it.</summary>
    static void Medic(Stage s, float t)
    {
        s.Motes(Heal, t, 4, 10, 20, 44, 3.4f);
        if (t < 0.8f)
            s.Figure(0, 24 + 10 * Ease.Out(t), Cross, Heal);
        s.Sickle(0, 24 + 10 * t, 15, 4 * (1 - t) + 1, 400 * t - 160, 400 * t, 1.6f - t, 0.5f).Burn(Heal, 2);
    }

    static void HealPlus(Stage s, float t)
    {
        foreach (var bit in Stage.Bits(6, 7, late: 0.5f))
        {
            var age = Math.Clamp((t - bit.Late) / 0.5f, 0, 1);
            if (age is > 0 and < 0.85f)
                s.Figure(bit.X * 22, 10 + 52 * age * bit.Far, bit.Size > 0.8f ? Cross : ".4.\n454\n.4.", Heal);
        }
        s.Motes(Heal, t, 9, 8, 26, 62, 3);
    }

    /// <summary>Blue drops that flow together and rise.</summary>
    static void Power(Stage s, float t)
    {
        s.Gather(Ice, t, 5, 14, 26, 8, 0.8f, 0, 18);
        s.Ball(0, 18 + 8 * t, 9 * Ease.Hop(Min(1, t * 1.2f)), 1.4f).Ring(0, 18, 4 + 20 * t, 1.5f, t > 0.55f ? 1.8f - 1.6f * t : 0).Burn(Ice, 2);
    }

    static void Crumbs(Stage s, float t)
    {
        foreach (var bit in Stage.Bits(3, 10))
        {
            var age = t * (0.7f + 0.3f * bit.Far);
            var (x, y) = (bit.X * 19 * Ease.Out(age), 4 + 16 * age * bit.Size - 34 * age * age);
            s.Figure(x, y, bit.Size > 0.7f ? "45.\n344\n.3." : "54\n43", Dust);
        }
    }

    static void LevelText(Stage s, float t)
    {
        const string word = """
            4....4444.4...4.4444.4......4...4.444.
            4....4....4...4.4....4......4...4.4..4
            4....444..4...4.444..4......4...4.444.
            4....4.....4.4..4....4......4...4.4...
            4444.4444...4...4444.4444....444..4...
            """;
        s.Figure(0, 10 + 14 * Ease.Over(Min(1, t * 3)), word, Holy);
        s.Picture.Outline(t is > 0.2f and < 0.32f ? Holy[5] : Holy[0]);
    }
}
