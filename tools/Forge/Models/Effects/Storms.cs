using static System.MathF;
using static Emberway.Forge.EffectRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Lightning. A bolt consists of several pieces: each ends where the next one begins.</summary>
public sealed class Storms : Effect
{
    /// <summary>
    /// The size of one piece of a bolt from the sky: its height, its offset to the right, and the distance of its lower end below the pivot.
    /// </summary>
    const int PieceHigh = 100;
    const int PieceAside = 28;
    const int PieceBelow = 115;

    /// <summary>The length of one piece of a bolt between monsters.</summary>
    const int Link = 36;

    protected override void Plan()
    {
        foreach (var ramp in (ReadOnlySpan<Ramp>)[Ice, Gloom, Fire])
            Variation((Shock, ramp));
        Burst("column", 8, 2, 96, 112, PieceBelow + 6, Column);
        Burst("hit", 9, 2, 88, 88, 26, Hit);
        Burst("scorch", 14, 4, 72, 32, 16, Scorch);
        Burst("link", 8, 2, 36, 44, 22, (s, t) => Chain(s, t, false));
        Burst("link_end", 8, 2, 40, 52, 22, (s, t) => Chain(s, t, true));
        Endless("link_loop", 4, 2, 36, 44, 22, (s, t) => s.Bolt(0, -Link / 2, 0, Link / 2, 3 + (int)(t * 4), 0.12f * Link).Burn(Shock, 2));
        Burst("link_hit", 8, 2, 56, (s, t) => Crackle(s, t, 22, 5));
        Burst("shock", 10, 2, 64, (s, t) => Crackle(s, t, 27, 9));
        Burst("static", 12, 2, 112, Static);
        Burst("thunder_plate", 9, 2, 72, 80, 14, Plate);
    }

    /// <summary>The bolt strikes, weakens for a moment, strikes again and frays.</summary>
    static void Column(Stage s, float t)
    {
        var flash = (int)(t * 8);
        var chance = new Chance(flash + 4);
        s.Bolt(-PieceAside, -PieceBelow, 0, PieceHigh - PieceBelow, 4 + flash / 3, 0.09f * PieceHigh, flash is 2 or > 4 ? 2.4f : 5, 9);
        s.Bolt(-PieceAside * 0.6f, -PieceBelow + 38, -PieceAside * 0.6f + chance.Between(-30, 30), -PieceBelow + 12, flash + 2, 4, 1.6f, 4).Burn(Shock, 2);
    }

    static void Hit(Stage s, float t)
    {
        for (var i = 0; i < 6; i++)
        {
            var angle = (i + 0.3f * (int)(t * 9)) * 2 * PI / 6;
            s.Bolt(0, 0, Cos(angle) * 36 * Ease.Out(Min(1, 0.4f + t)), Sin(angle) * 17, i + (int)(t * 9), 5, 2.4f * (1 - t), 5);
        }
        s.Star(0, 4, 12, 38 * (1 - 1.4f * t), 16 * (1 - 1.3f * t), 9)
            .Ring(0, 0, 10 + 26 * Ease.Out(t), 3 * (1 - t) + 0.8f, 1.2f - 0.5f * t, 0.42f)
            .Burn(Shock, 2);
        s.Sparks(Shock, t, 4, 12, 10, 40, 9, 14, 10, 170);
    }

    /// <summary>A burnt star on the ground with the last sparks running over it.</summary>
    static void Scorch(Stage s, float t)
    {
        s.Char((x, y) => 1 - Max(0, t - 0.7f) * 3 - Sqrt(x * x + y * y * 5) / (24 + 9 * Cos(Atan2(y * 2.2f, x) * 7)));
        if (t < 0.6f)
        {
            var at = (int)(t * 14);
            s.Bolt(-18 + at * 5 % 20, -3, 4 + at * 7 % 15, 4 - at % 5, at, 3, 1.7f, 4).Burn(Shock, 2);
        }
    }

    static void Chain(Stage s, float t, bool end)
    {
        var top = end ? Link / 2 + 2 : Link / 2;
        s.Bolt(0, -Link / 2, 0, top, 3 + (int)(t * 4) * 2, 0.13f * Link, 3.4f * (1 - 0.7f * t)).Burn(Shock, 2);
        if (end)
            s.Star(0, top - 2, 8, 14 * (1 - t), 5 * (1 - t), (int)(t * 8) * 20).Burn(Shock, 3);
    }

    /// <summary>Little bolts that jump around a body.</summary>
    static void Crackle(Stage s, float t, float size, int seed)
    {
        var now = (int)(t * 10);
        foreach (var bit in Stage.Bits(seed + now, 4))
            s.Bolt(
                bit.X * size * 0.35f,
                bit.Y * size * 0.35f,
                bit.X * size - bit.Y * 8,
                bit.Y * size + bit.X * 8,
                seed + now * 3 + bit.Number,
                4,
                2.5f * (1 - 0.6f * t),
                4
            );
        s.Burn(Shock, 2);
    }

    /// <summary>A cage of lightning that opens around the hero.</summary>
    static void Static(Stage s, float t)
    {
        var radius = 16 + 32 * Ease.Out(t);
        var now = (int)(t * 12);
        for (var i = 0; i < 9; i++)
        {
            var (from, to) = (i * 2 * PI / 9 + now * 0.3f, (i + 1) * 2 * PI / 9 + now * 0.3f);
            s.Bolt(Cos(from) * radius, Sin(from) * radius, Cos(to) * radius, Sin(to) * radius, i + now * 7, 5, 2.7f * (1 - 0.6f * t), 4);
        }
        s.Burn(Shock, 2).Sparks(Shock, t, 5, 12, 14, 50, 8);
    }

    /// <summary>A disc of light in front of the body reflects the hit.</summary>
    static void Plate(Stage s, float t)
    {
        s.Ring(0, 22, 18 + 5 * t, 2.6f * (1 - t) + 0.8f, 1.4f - 0.6f * t).Ring(0, 22, 9 + 5 * t, 1.6f, 1.1f - 0.7f * t);
        for (var i = 0; i < 4; i++)
            s.Bolt(0, 22, Cos(i * PI / 2 + t * 2) * 30, 22 + Sin(i * PI / 2 + t * 2) * 30, i + (int)(t * 9), 5, 2.2f * (1 - t), 5);
        s.Burn(Shock, 2);
    }
}
