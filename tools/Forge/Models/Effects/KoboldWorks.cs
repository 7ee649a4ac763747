using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Effects of the kobolds' machines.</summary>
public sealed class KoboldWorks : Effect
{
    protected override void Plan()
    {
        Endless("shockwave", 6, 3, 96, 56, 24, (s, t) =>
        {
            s.Sickle(0, -26, 42, 12 + 2 * Ease.Wave(t), 22, 158, 1.8f).Sickle(0, -30, 32, 6, 30, 150, 1.2f).Tear(0.35f, 6, 3, 0, 40 * t).Burn(Shock, 1);
            s.Splinters(Stone, t, 5, 8, 8, 30, 4, 12);
        });
        Burst("boom", 9, 3, 96, (s, t) =>
            s.Ball(0, 0, 28 * (1 - t) + 4, 1.7f * (1 - t))
                .Ring(0, 0, 8 + 34 * Ease.Out(t), 6 * (1 - t) + 1)
                .Star(0, 0, 9, 44 * (1 - t), 12 * (1 - t), 25)
                .Burn(Fire)
                .Splinters(Steel, t, 4, 10, 6, 42, 6, 18)
                .Puffs(Smoke, t, 4, 7, 6, 28, 9)
        );
    }
}
