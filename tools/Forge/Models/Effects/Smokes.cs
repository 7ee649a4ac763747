using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Dust and smoke for landing, running, bursting and vanishing.</summary>
public sealed class Smokes : Effect
{
    protected override void Plan()
    {
        Variation((Dust, Smoke));
        Variation((Dust, Gloom));
        Variation((Dust, Venom));
        Variation((Dust, Ice));
        Burst("dust", 7, 3, 40, Cloud);
        Burst("poof", 8, 3, 64, Poof);
        Burst("land", 7, 3, 72, Landing);
    }

    /// <summary>One rolling cloud of dust; the game combines many of them into a large one.</summary>
    static void Cloud(Stage s, float t) => s.Puffs(Dust, t, 3, 5, 1, 9, 9, 6, 0.8f);

    /// <summary>The puff of smoke when something vanishes.</summary>
    static void Poof(Stage s, float t)
    {
        s.Puffs(Dust, t, 5, 9, 6, 24, 11, 5, 0.85f);
        if (t < 0.3f)
            s.Star(0, 0, 10, 20 * (1 - t), 11, 8).Burn(Dust, 4);
    }

    /// <summary>Dust that a heavy landing drives along the ground to both sides.</summary>
    static void Landing(Stage s, float t)
    {
        s.Puffs(Dust, t, 4, 5, 8, 32, 8, 5, 0.25f, -35, 35);
        s.Puffs(Dust, t, 9, 5, 8, 32, 8, 5, 0.25f, 145, 215);
    }
}
