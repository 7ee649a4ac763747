using System.Numerics;
using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Great weapons made of light, swung once. The mega hammer lands in front of the hero, 0.6 seconds after it appears overhead.</summary>
public sealed class Hammers : Effect
{
    const int Frames = 18;
    const float Lands = 0.66f;

    /// <summary>The distance in pixels from the hero's feet to where the hammer lands.</summary>
    const int Ahead = 52;

    protected override void Plan()
    {
        Variation((Steel, Gold), (Ice, Shock));
        Variation((Steel, Copper), (Ice, Fire));
        Variation((Steel, Stone), (Ice, Earth));
        Burst("hammer", Frames, 3, 168, 144, 56, Hammer);
        Burst("hammer_behind", Frames, 3, 120, 144, 44, Behind);
        Burst("hammer_hit", 10, 3, 136, 120, 8, Impacted);
        Burst("smash", 11, 2, 104, 120, 40, (s, t) => Overhead(s, t, false));
        Burst("staff", 11, 2, 104, 120, 40, (s, t) => Overhead(s, t, true));
        Endless("dawn_axe", 4, 4, 192, 144, 122, (s, t) => GreatAxe(s, t));
        Endless("blade", 8, 4, 40, 18, 9, Blade);
        Endless("spiked_disc", 8, 3, 56, 32, 16, SpikedDisc);
    }

    /// <summary>
    /// The direction of the hammer's haft: it is drawn back to the hero's right, swings over the top and falls away from the viewer.
    /// </summary>
    static Vector3 Haft(float t)
    {
        var (back, top, down) = (V(1, 0.25f, 0.25f), V(0.2f, 1, -0.15f), V(0, -0.08f, -1));
        var fall = 2 * Ease.In(Math.Clamp((t - 0.42f) / (Lands - 0.42f), 0, 1));
        return Vector3.Normalize(
            fall == 0 ? Mix(V(0.6f, 1, 0), back, Ease.Out(t / 0.42f))
            : fall < 1 ? Mix(back, top, fall)
            : Mix(top, down, fall - 1)
        );
    }

    static void Hammer(Stage s, float t)
    {
        if (t is > 0.52f and < 0.8f)
            s.Sickle(14, 4, 46, 22 * (1 - (t - 0.52f) * 3), -10, t < Lands ? 100 : 150, 1.7f - (t - 0.52f) * 3).Burn(Ice, 3);
        s.Model(solids =>
        {
            var (hand, turn) = Weapon.Hold(solids, V(0, -0.5f, 0), Haft(t));
            var hammer = solids.At(hand, turn, Ease.Over(Min(1, t * 5)));
            hammer.Cone(V(0, 0, 0), V(0, 1.5f, 0), 0.055f, 0.06f, Wood);
            hammer.Part().Box(V(0, 1.7f, 0), V(0.46f, 0.27f, 0.27f), Steel, 0.06f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                hammer.Part().Box(V(side * 0.48f, 1.7f, 0), V(0.08f, 0.33f, 0.33f), Steel, 0.03f).Lit(0.2f);
            hammer.Part().Ball(V(0, 1.7f, 0.26f), 0.12f, Ice).Glow(4);
        });
    }

    static void Behind(Stage s, float t)
    {
        if (t < 0.5f)
            s.Gather(Ice, 2 * t, 5, 12, 34, 8, 1, 22, 14);
    }

    static void Impacted(Stage s, float t)
    {
        s.Puffs(Dust, t, 3, 9, 20, 54, 9, 6, 0.4f, y: Ahead).Splinters(Stone, t, 5, 9, 16, 52, 6, 20, 10, 170, 0, Ahead);
        s.Ring(0, Ahead, 22 + 40 * Ease.Out(t), 6 * (1 - t) + 1, 1.4f - 0.6f * t, 0.45f)
            .Tear(1.2f * t, 9, 4)
            .Star(0, Ahead, 12, 46 * (1 - 3 * t), 20 * (1 - 3 * t), 8)
            .Burn(Impact, 2);
    }

    static void Overhead(Stage s, float t, bool staff)
    {
        s.Sickle(0, 0, staff ? 42 : 46, (staff ? 9 : 17) * (1 - 0.6f * t), 95 - 80 * Ease.In(t), 95 - 125 * Ease.Out(Min(1, t * 2)), 1.8f - 0.8f * t)
            .Burn(Ice, 2);
        if (t > 0.4f)
            s.Star(38, -18, 10, 26 * (1 - t) * 1.6f, 10 * (1 - t) * 1.6f, 12).Burn(Ice, 3);
    }

    /// <summary>The axe is held by the upper end of its haft; its edge hangs down to the left.</summary>
    static void GreatAxe(Stage s, float t) =>
        s.Model(
            solids =>
            {
                var axe = solids.At(V(0, 0, 0), Turn(0, 0, 155 + 2 * Ease.Wave(t)));
                axe.Cone(V(0, 0.1f, 0), V(0, 3.1f, 0), 0.08f, 0.07f, Wood);
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    axe.Part().Blade(V(side * 0.1f, 2.6f, 0), V(side * 0.85f, 2.6f, 0), V(0, 0, 1), 0.2f, 0.75f, Steel, 0.06f);
                    axe.Part().Egg(V(side * 0.86f, 2.6f, 0), V(0.1f, 0.72f, 0.07f), Steel).Lit(0.3f);
                }
                axe.Part().Ball(V(0, 2.6f, 0.1f), 0.16f, Ice).Glow(4);
            },
            8
        );

    /// <summary>A blade 32 pixels long; several of them circle the hero.</summary>
    static void Blade(Stage s, float t)
    {
        s.Polygon(Steel[0], (-16, 0), (-8, 5), (12, 4), (16, 0), (12, -4), (-8, -5));
        s.Polygon(Steel[4], (-15, 0), (-8, 4), (12, 3), (15, 0)).Polygon(Steel[2], (-15, 0), (-8, -4), (12, -3), (15, 0));
        s.Glint(-12 + 24 * t, 1, 3.4f * Ease.Hop(t), Ice);
    }

    static void SpikedDisc(Stage s, float t)
    {
        for (var i = 0; i < 10; i++)
        {
            var angle = (i + t) * PI / 5;
            var (x, y) = (Cos(angle), Sin(angle) * 0.42f);
            s.Polygon(Steel[Sin(angle) > 0 ? 2 : 4], (x * 18 - y * 5, y * 18 + x * 3), (x * 27, y * 27), (x * 18 + y * 5, y * 18 - x * 3));
        }
        s.Ring(0, 0, 18, 2.4f, 1.1f, 0.42f).Burn(Steel, 1);
    }
}
