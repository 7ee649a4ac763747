using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The hero's raised guard: a shell of light in front of the hero that moves along and finally bursts.</summary>
public sealed class Guards : Effect
{
    const int Size = 72;

    protected override void Plan()
    {
        Variation((Ice, EffectRamps.Holy));
        Variation((Ice, Fire));
        Burst("guard", 5, 2, Size, (s, t) => Shell(s, Ease.Over(Min(1, 0.4f + t * 0.7f)), 0.9f * (1 - t), 0));
        Endless("guard_loop", 8, 4, Size, (s, t) => Shell(s, 1, 0, t));
        Burst("guard_disappear", 6, 3, Size, Fade);
        Burst("guard_break", 9, 3, 104, Break);
        Endless("barrier", 10, 4, 64, 72, 14, (s, t) => Barrier(s, t, 0));
        Burst("barrier_hit", 9, 2, 72, 80, 18, (s, t) => Barrier(s, t, 1 - t));
        Burst("shield_break", 9, 3, 80, ShieldBreak);
    }

    /// <summary>The shell is thickest at its crown, and a gleam moves along it.</summary>
    static void Shell(Stage s, float grown, float flash, float turn)
    {
        var radius = 26 * grown;
        s.Light(
                (x, y) =>
                {
                    var far = Sqrt(x * x + (y + 4) * (y + 4));
                    var height = (y + 4) / Max(1, far);
                    if (height < -0.15f)
                        return 0;
                    var rim = Max(0, 1 - Abs(far - radius) / (1.6f + 3.2f * Max(0, height)));
                    var gleam = Cos(Atan2(y + 4, x) - PI * (0.15f + 0.7f * turn)) > 0.96f ? 0.5f : 0;
                    return rim * (0.8f + 0.35f * height + gleam + flash);
                }
            )
            .Burn(Ice);
        Crest(s, radius - 3, grown, flash > 0.5f);
    }

    /// <summary>The shield at the shell's crown distinguishes it from the waves that weapons throw.</summary>
    static void Crest(Stage s, float y, float size, bool flashes)
    {
        Shield(Ice[1], 9.5f);
        Shield(Ice[5], 8.2f);
        Shield(Ice[flashes ? 5 : 3], 6.2f);
        s.Glint(0, y + 0.5f, 4.5f * size, Ice);

        void Shield(Ink ink, float half)
        {
            half *= size;
            s.Polygon(
                ink,
                (-half, y + 0.8f * half),
                (0, y + half),
                (half, y + 0.8f * half),
                (0.85f * half, y - 0.4f * half),
                (0, y - 1.2f * half),
                (-0.85f * half, y - 0.4f * half)
            );
        }
    }

    static void Fade(Stage s, float t)
    {
        s.Sickle(0, -4, 27 + 8 * t, 7 * (1 - t) + 1, 0, 180, 1.6f - 0.6f * t).Tear(1.5f * t, 6, 3).Burn(Ice);
        s.Sparks(Ice, t, 4, 7, 24, 36, 4, 6, 10, 170);
    }

    static void Break(Stage s, float t)
    {
        s.Splinters(Ice, t, 6, 12, 14, 46, 8, 16, -20, 200);
        s.Ring(0, 0, 14 + 30 * Ease.Out(t), 4 * (1 - t) + 0.8f, 1.3f - 0.4f * t).Tear(1.4f * t, 8, 2);
        s.Star(0, 6, 10, 34 * (1 - 2 * t), 15 * (1 - 2 * t), 9).Burn(Ice, 2);
    }

    /// <summary>A shield bursts into pieces of wood and iron.</summary>
    static void ShieldBreak(Stage s, float t)
    {
        s.Splinters(Wood, t, 3, 8, 5, 34, 9, 22).Splinters(Steel, t, 8, 6, 8, 36, 5, 18);
        s.Star(0, 0, 9, 28 * (1 - t * 1.8f), 12 * (1 - t * 1.7f), 11).Burn(Ice, 3);
    }

    /// <summary>Cells of light around the body; a hit runs through them.</summary>
    static void Barrier(Stage s, float t, float hit)
    {
        s.Light(
                (x, y) =>
                {
                    var far = Sqrt(x * x + (y - 22) * (y - 22));
                    if (far > 28)
                        return 0;
                    var (u, v) = (x / 7, (y - 22) / 6 + ((int)Floor(x / 7 + 40) % 2 == 0 ? 0.5f : 0));
                    var cell = Max(Abs(u - Floor(u) - 0.5f), Abs(v - Floor(v) - 0.5f)) > 0.4f ? 1 : 0;
                    var wave = Max(0, 1 - Abs(far - 30 * t) / 7) * hit * 1.6f;
                    return Max(0, 1 - Abs(far - 26.5f) / 2) * (0.9f + hit * 0.5f) + cell * (far > 17 ? 0.16f * far / 28 : 0) + cell * wave;
                }
            )
            .Burn(Ice);
    }
}
