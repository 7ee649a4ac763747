using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Pressure plates in the road, each with an emblem for its effect.</summary>
public sealed class Switches : Prop
{
    const int Raised = 3;
    const string Left = "....#......|...##......|..#########|.##########|###########|.##########|..#########|...##......|....#......";

    protected override void Plan()
    {
        Plate("coin", Gold, "...#####...|..#######..|.####o####.|.###o#o###.|.###o#o###.|.###o#o###.|.####o####.|..#######..|...#####...");
        Plate("left", Orange, Left);
        Plate("ahead", Orange, ".....#.....|....###....|...#####...|..#######..|.#########.|...#####...|...#####...|...#####...|...#####...");
        Plate("right", Orange, string.Concat(Left.Reverse()));
        Plate("skull", Bone, "..#######..|.#########.|.#########.|.#oo###oo#.|.#oo###oo#.|.####o####.|..#######..|...#o#o#...|...#o#o#...");
        Plate("heart", Red, ".###...###.|#####.#####|###########|###########|.#########.|..#######..|...#####...|....###....|.....#.....");
        Plate("drop", Blue, ".....#.....|.....#.....|....###....|...#####...|..#######..|..#######..|..#######..|..#######..|...#####...");
        Plate("star", Arcane, ".....#.....|....###....|###########|.#########.|..#######..|...#####...|..#######..|..###.###..|.##.....##.");
        Plate("book", Green, ".###...###.|#####o#####|#ooo#o#ooo#|#####o#####|#ooo#o#ooo#|#####o#####|#####o#####|#####o#####|....###....");
    }

    void Plate(string name, Ramp ramp, string emblem)
    {
        var rows = emblem.Split('|');
        Loop($"{name}_up", 6, 4, t => Draw(rows, ramp, Stone, Raised, gleam: 26 * t - 4)).Steps(40, 4);
        Once($"{name}_off", 3, 3, t => Draw(rows, Stone, Stone, (int)Round(2 * (1 - t)))).Hold();
        Once($"{name}_right", 6, 3, t => Draw(rows, ramp, Green, t == 0 ? 1 : 0, gleam: 26 * t).Paint((x, y) => Halo(x, y, t))).Hold();
        Once($"{name}_wrong", 6, 3, t => Draw(rows, Stone, Red, t == 0 ? 1 : 0, shift: (int)Round(2 * (1 - t) * Cos(5 * PI * t)))).Hold();
    }

    static Picture Draw(string[] emblem, Ramp ramp, Ramp rim, int height, float gleam = -9, int shift = 0)
    {
        var (left, top) = (12 + shift, 12 - height);
        var picture = new Picture(48, 40) { PivotX = 24, PivotY = 20 }
            .Bevel(10, 10, 28, 21, rim, 3, 2)
            .Plate(11, 11, 26, 18, 2, rim[1])
            .Bevel(left, top, 23, 16 + height, rim, 2, 1 + height)
            .Plate(left + 2, top + 2, 19, 12, 2, Black[2]);
        for (var y = 0; y < emblem.Length; y++)
        {
            for (var x = 0; x < emblem[y].Length; x++)
            {
                if (emblem[y][x] != '.')
                    picture[left + 6 + x, top + 3 + y] = ramp[
                        emblem[y][x] == 'o' ? 1
                        : Abs(x + y - gleam) < 2 ? 5
                        : (y < 5 ? 4 : 3) - (ramp == Stone ? 1 : 0)
                    ];
            }
        }
        return picture.Outline();
    }

    /// <summary>A ring that leaves the plate and thins out.</summary>
    static Ink? Halo(float x, float y, float t) =>
        t is > 0 and < 1 && Abs(float.Hypot(x - 24, (y - 20) * 1.25f) - 14 - 10 * t) < 1.4f * (1 - t) ? Green[5] : null;
}
