using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The numbers that jump out of a blow: one set of digits for each kind of number, two of them larger.</summary>
public sealed partial class UI
{
    private const string DigitNames = "0123456789!+-";

    /// <summary>Five pixels wide and seven high.</summary>
    private static readonly string[] small =
    [
        ".###.\n##.##\n##.##\n##.##\n##.##\n##.##\n.###.",
        "..##.\n.###.\n..##.\n..##.\n..##.\n..##.\n.####",
        "####.\n...##\n...##\n.###.\n##...\n##...\n#####",
        "####.\n...##\n...##\n.###.\n...##\n...##\n####.",
        "##.##\n##.##\n##.##\n#####\n...##\n...##\n...##",
        "#####\n##...\n####.\n...##\n...##\n...##\n####.",
        ".###.\n##...\n####.\n##.##\n##.##\n##.##\n.###.",
        "#####\n...##\n...##\n..##.\n..##.\n.##..\n.##..",
        ".###.\n##.##\n##.##\n.###.\n##.##\n##.##\n.###.",
        ".###.\n##.##\n##.##\n.####\n...##\n...##\n.###.",
        ".##..\n.##..\n.##..\n.##..\n.##..\n.....\n.##..",
        ".....\n..#..\n..#..\n#####\n..#..\n..#..\n.....",
        ".....\n.....\n.....\n####.\n.....\n.....\n.....",
        ".....\n.....\n.....\n.....\n.....\n.##..\n.##..",
    ];

    private void Digits()
    {
        // Normal, taken by the hero, health, power, critical, magical, magical and critical.
        foreach (
            var (font, ramp, large) in new[]
            {
                (1, White, false),
                (3, Red, false),
                (4, Green, false),
                (5, Blue, false),
                (7, Fire, true),
                (8, Purple, false),
                (9, Arcane, true),
            }
        )
        {
            for (var i = 0; i < small.Length; i++)
            {
                var rows = small[i];
                Sprite($"dmg{font}_{(i < DigitNames.Length ? DigitNames[i].ToString() : "dot")}", () =>
                    large ? LargeDigit(rows, ramp) : SmallDigit(rows, ramp)
                );
            }
        }
    }

    /// <summary>Light from above, and a dark rim that neighbours share.</summary>
    private static Picture SmallDigit(string rows, Ramp ramp)
    {
        var digit = new Picture(7, 9);
        Paint(digit, rows, (_, y) => ramp[
                y < 3 ? 5
                : y < 5 ? 4
                : 3
            ]);
        return digit.Outline(Dark(ramp));
    }

    /// <summary>Half as wide again, with a heavy foot.</summary>
    private static Picture LargeDigit(string rows, Ramp ramp)
    {
        var digit = new Picture(10, 13);
        var lines = rows.Split('\n');
        for (var y = 0; y < 10; y++)
        {
            for (var x = 0; x < 8; x++)
            {
                if (lines[y * 7 / 10][x * 5 / 8] == '#')
                    digit[x + 1, y + 1] = ramp[
                        y < 4 ? 5
                        : y < 7 ? 4
                        : 3
                    ];
            }
        }
        digit.Outline(Dark(ramp));
        var foot = new Picture(10, 13).Paint((x, y) => digit[(int)x, (int)y - 1].IsNone ? null : Dark(ramp));
        return foot.Stamp(digit, 0, 0);
    }

    private static Ink Dark(Ramp ramp) => ramp == White ? Black[1] : ramp[0];

    private static void Paint(Picture picture, string rows, Func<int, int, Ink> ink)
    {
        var lines = rows.Split('\n');
        for (var y = 0; y < lines.Length; y++)
        {
            for (var x = 0; x < lines[y].Length; x++)
            {
                if (lines[y][x] == '#')
                    picture[x + 1, y + 1] = ink(x, y);
            }
        }
    }
}
