using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Effects of the ember spirit.</summary>
public sealed class Spirits : Effect
{
    protected override void Plan()
    {
        Endless("ember_spirit", 10, 4, 40, 48, 16, Ember);
        Burst("ember_merge", 14, 3, 72, (s, t) =>
            s.Gather(Fire, Min(1, t * 1.3f), 6, 18, 32, 9).Ball(0, 0, 14 * Ease.In(t), 1.5f).Star(0, 0, 10, t > 0.75f ? 130 * (1 - t) : 0, 12, 9).Burn(Fire, 2)
        );
        Burst("ember_revive", 16, 3, 72, 80, 30, (s, t) =>
            s.Flame(0, -6, 30 * Ease.Hop(Min(1, t + 0.1f)), 52 * Ease.Out(t), t * 2, 4, 1.5f).Burn(Fire).Gather(Fire, t, 5, 14, 32, 7)
        );
    }

    /// <summary>The fire spirit, with a face and two small arms.</summary>
    static void Ember(Stage s, float t)
    {
        s.Flame(0, -5, 21, 33, t, 3, 1.4f).Ball(0, 2, 9.5f, 0.8f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Ball(side * 11, 3 + 2 * Sin(t * 2 * PI + side), 3, 1);
        s.Burn(Fire).Dot(-3, 3, Ink.Black, 2).Dot(3, 3, Ink.Black, 2).Dot(0, 0, Red[2], 2);
    }
}
