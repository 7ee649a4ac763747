using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The trails of blades and claws. Each has a bright edge and fades from its rear end.</summary>
public sealed class Slashes : Effect
{
    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Fire, Shock, Arcane, Gloom, Holy, Blood])
            Variation((Ice, ramp));
        Burst("slash", 6, 2, 88, Slash);
        Burst("slash_behind", 6, 2, 96, (s, t) => s.Sickle(0, -10, 43, 5 * (1 - t), 190 - 150 * t, 10, 1.1f - 0.5f * t, 0.8f).Burn(Ice, 2, 3));
        Burst("claws", 7, 2, 80, Claws);
        Burst("wide_cut", 10, 2, 144, 96, 40, WideCut);
    }

    static void Slash(Stage s, float t)
    {
        var lead = 170 - 170 * Ease.Out(Math.Min(1, t * 1.7f + 0.25f));
        var tail = 175 - 150 * Ease.In(t);
        s.Sickle(0, -10, 38, 11 * (1 - t * 0.7f), tail, lead, 1.9f - 0.8f * t, 0.8f).Tear(1.2f * Math.Max(0, t - 0.35f), 6, 2).Burn(Ice, 2);
    }

    /// <summary>A cut from one side of the hero to the other: a bright blade, a thinner one behind it, and flying scraps.</summary>
    static void WideCut(Stage s, float t)
    {
        var lead = 200 - 220 * Ease.Out(Math.Min(1, t * 2 + 0.2f));
        s.Sickle(0, -22, 56, 19 * (1 - t * 0.8f), 200 - 190 * Ease.In(t), lead, 2.1f - t, 0.75f);
        s.Sickle(0, -26, 42, 6 * (1 - t), 195 - 170 * Ease.In(t), lead + 14, 1.4f - 0.8f * t, 0.75f).Tear(1.3f * Math.Max(0, t - 0.4f), 6, 2).Burn(Ice, 2);
        s.Sparks(Ice, t, 7, 12, 30, 66, 5, 0, 20, 160, 0, -14);
    }

    /// <summary>Three cuts, each starting a moment after the previous one.</summary>
    static void Claws(Stage s, float t)
    {
        for (var i = 0; i < 3; i++)
        {
            var age = Math.Clamp(t * 1.3f - i * 0.12f, 0, 1);
            if (age > 0)
                s.Cut((i - 1) * 13, (i - 1) * -4, -68, 32 * Ease.Out(Math.Min(1, age * 2)), 4.5f * (1 - age), 1.8f - age);
        }
        s.Burn(Ice, 2);
    }
}
