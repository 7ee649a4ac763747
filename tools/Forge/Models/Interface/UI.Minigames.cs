using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Hearts, counters and bars of the minigames.</summary>
public sealed partial class UI
{
    const string SmallHeart = """
        .###.###.
        #rrr#rrr#
        #rwrrrrr#
        #rrrrrrr#
        .#rrrrr#.
        ..#rrr#..
        ...#r#...
        ....#....
        """;

    const int ComboSections = 6;

    void Minigames()
    {
        Sprite("icon_hp", () => HeartWith(9, 9));
        Sprite("icon_hp_three_quarter", () => HeartWith(9, 4));
        Sprite("icon_hp_half", () => HeartWith(4, 4));
        Sprite("icon_hp_quarter", () => HeartWith(4, 0));
        Sprite("icon_hp_empty", () => HeartWith(0, 0));
        Sprite("minecart_counter", () => Wheel(0));
        for (var i = 0; i < ComboSections; i++)
        {
            var lit = i + 1;
            Sprite($"minecart_counter_{i}", () => Wheel(lit));
        }
    }

    /// <summary>A heart whose lower and upper halves are filled up to the given columns; the rest is dark.</summary>
    static Picture HeartWith(int low, int high)
    {
        var heart = Sign(SmallHeart, ('r', Red[4]), ('w', Ink.White));
        heart.Where((x, y) => heart[(int)x, (int)y] is { IsNone: false } ink && ink != Black[0] && x >= (y >= 4 ? low : high), Black[3]);
        return heart;
    }

    /// <summary>A ring of sections, of which the given number is lit.</summary>
    static Picture Wheel(int lit)
    {
        var wheel = new Picture(32, 32).Oval(16, 16, 16, 16, Black[0]).Oval(16, 16, 15, 15, Stone[2]);
        for (var i = 0; i < ComboSections; i++)
        {
            var section = i;
            wheel.Where((x, y) => Section(x - 15.5f, y - 15.5f, section), i < lit ? Yellow[5 - i / 3] : Black[2]);
        }
        return wheel.Oval(16, 16, 9, 9, Black[0]).Oval(16, 16, 8, 8, Navy[2]);
    }

    static bool Section(float x, float y, int section)
    {
        var turn = (Atan2(x, -y) / Tau + 1) % 1 * ComboSections;
        return Sqrt(x * x + y * y) < 14 && (int)turn == section && turn - section is > 0.09f and < 0.91f;
    }
}
