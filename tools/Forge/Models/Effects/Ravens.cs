using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>A shadow raven, seen from above. Its sprite flies upwards, and the game rotates it.</summary>
public sealed class Ravens : Effect
{
    protected override void Plan()
    {
        Variation((Gloom, Fire), (Black, Red));
        Endless("raven", 8, 3, 56, 48, 24, Raven);
        Burst("feather", 7, 3, 20, Feather);
    }

    /// <summary>A feather that rocks as it sinks.</summary>
    static void Feather(Stage s, float t)
    {
        var (x, y, rock) = (3 * Sin(t * 6), 4 - 8 * t, 40 + 50 * Sin(t * 6));
        s.Cut(x, y, rock, 6 * (1 - 0.6f * t), 2.6f * (1 - 0.6f * t), 0.75f).Burn(Gloom, 1, 3);
    }

    static void Raven(Stage s, float t)
    {
        var flap = Sin(t * 2 * PI);
        for (var i = 0; i < 3; i++)
            s.Flame((i - 1) * 5, -18 - i % 2 * 3, 7, 14, 1 - t + i * 0.3f, i + 2, 0.9f);
        s.Burn(Gloom, 1, 3);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (wide, back) = (21 + 3 * flap, 5 * flap);
            s.Polygon(
                Gloom[4],
                (side * 2, 8),
                (side * wide * 0.55f, 11 + back),
                (side * (wide + 1), 2 + back),
                (side * wide * 0.7f, -4),
                (side * wide * 0.45f, -8),
                (side * 2, -6)
            );
            s.Polygon(
                Black[1],
                (side * 2, 7),
                (side * wide * 0.55f, 10 + back),
                (side * wide, 2 + back),
                (side * wide * 0.7f, -3),
                (side * wide * 0.45f, -6),
                (side * 2, -5)
            );
            s.Line(side * 4, 4, side * wide * 0.8f, 3 + back, Black[3]);
        }
        s.Polygon(Black[2], (-3, -12), (-4, 4), (0, 15), (4, 4), (3, -12)).Polygon(Black[1], (-5, -17), (-2, -8), (2, -8), (5, -17));
        s.Dot(-2, 10, Gloom[5]).Dot(2, 10, Gloom[5]);
    }
}
