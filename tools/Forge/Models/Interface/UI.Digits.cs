using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The damage numbers: one set of digits for each kind of number, two of the sets with larger digits.</summary>
public sealed partial class UI
{
    static readonly string[] digitNames = [.. "0123456789!+-".Select(digit => $"{digit}"), "dot", "comma"];

    static readonly Ink rim = new(0x140c1c);

    /// <summary>The digits, each five pixels wide and seven high.</summary>
    static readonly string[] small =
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
        ".....\n.....\n.....\n.....\n.....\n.##..\n.#...",
    ];

    void Digits()
    {
        // The sets in order: normal damage, damage taken by the hero, health, power, critical, magical, and critical magical damage.
        foreach (
            var (font, ink, large) in new (int, Ink, bool)[]
            {
                (1, Ink.White, false),
                (3, new Ink(0xff5c4c), false),
                (4, Green[4], false),
                (5, Blue[5], false),
                (7, new Ink(0xffd830), true),
                (8, new Ink(0xffc4fc), false),
                (9, new Ink(0xffc4fc), true),
            }
        )
        {
            for (var i = 0; i < small.Length; i++)
            {
                var rows = small[i];
                Sprite($"dmg{font}_{digitNames[i]}", () => large ? LargeDigit(rows, ink) : SmallDigit(rows, ink));
            }
        }
    }

    /// <summary>A digit in one colour with a dark outline that overlaps its neighbours', so that numbers are readable on any background.</summary>
    static Picture SmallDigit(string rows, Ink ink) => OnFoot(Paint(new Picture(7, 10), rows.Split('\n'), ink));

    /// <summary>The same shape a little taller and broader; the middle column and the straight rows are doubled.</summary>
    static Picture LargeDigit(string rows, Ink ink)
    {
        var lines = rows.Split('\n');
        return OnFoot(Paint(new Picture(8, 12), [.. new[] { 0, 1, 1, 2, 3, 4, 5, 5, 6 }.Select(y => lines[y].Insert(2, lines[y][2..3]))], ink));
    }

    static Picture Paint(Picture picture, string[] lines, Ink ink) => picture.Letters(1, 1, string.Join('\n', lines), ('#', ink));

    /// <summary>Adds an outline that is heavier below.</summary>
    static Picture OnFoot(Picture digit)
    {
        digit.Outline(rim);
        return new Picture(digit.Width, digit.Height).Paint((x, y) => digit[(int)x, (int)y - 1].IsNone ? null : rim).Stamp(digit, 0, 0);
    }
}
