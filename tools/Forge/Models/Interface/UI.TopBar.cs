/*
 * Registers the pictures of the hub's top bar, its progress and energy bars, and the boards and
 * shelf below it. TopBar gives Sprite a name, a function that paints the picture and, for many of
 * them, a Border. Pictures are built from the outside in: a black shape first, then smaller ones
 * over it, so the order of the calls decides what stays visible. Liquid, LevelField, Hanging and
 * Works paint the larger or shared pieces, and Works widens a board made by Hanging.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The bar at the top of the hub, and the panels that hang below it.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The call that uses this gives colours for 'w' and 'l' only, so another letter here needs a
    /// colour there too. Keep all rows at eleven characters.
    /// </summary>
    const string Gear = """
        ....###....
        .##.#w#.##.
        .#w##w##w#.
        .##wwwww##.
        ###ww#ww###
        #www#.#lll#
        ###ww#ll###
        .##wllll##.
        .#w##l##l#.
        .##.#l#.##.
        ....###....
        """;

    void TopBar()
    {
        Sprite(
            "topbar",
            () => new Picture(6, 27).Rect(0, 0, 6, 27, Black[1]).Rect(0, 0, 6, 1, Black[2]).Rect(0, 19, 6, 8, new Ink(0x1e1934)),
            new Border(1, 9, 1, 2)
        );
        Sprite("topbar_line", () => new Picture(4, 4).Steps(0, 0, 4, 4, Black[0], Gold[4], Gold[2], Black[0]), new Border(1));
        // The groove is 19 high because the lower strip of the bar starts at row 19; it covers
        // just the part above that strip.
        Sprite("topbar_groove", () => new Picture(2, 19).Rect(0, 0, 1, 19, Black[0]).Rect(1, 0, 1, 19, Black[3]));
        Sprite("topbar_stud", () => Sign("...#...\n..#l#..\n.#lly#.\n#llyyd#\n.#yyd#.\n..#d#..\n...#...", ('l', Gold[5]), ('y', Gold[4]), ('d', Gold[2])));
        // The gold edge is two pixels wide and leaves a black square of 16, from 3 to 18. The
        // field of topbar_level is 14 wide, so it fits in there with one pixel to spare on each
        // side.
        Sprite("topbar_status", () =>
            new Picture(22, 22)
                .Plate(0, 0, 22, 22, 1, Black[0])
                .Plate(1, 1, 20, 20, 1, Gold[3])
                .Rect(2, 1, 18, 1, Gold[5])
                .Rect(2, 20, 18, 1, Gold[2])
                .Plate(3, 3, 16, 16, 1, Black[0])
        );
        Sprite("topbar_level", LevelField);
        Sprite("topbar_options", () => new Picture(17, 18).Bevel(0, 0, 17, 18, Blue).Stamp(Sign(Gear, ('w', Ink.White), ('l', Navy[5])), 3, 2));
        foreach (var (name, rim, fill) in new[] { ("normal", Black, Green), ("hard", Orange, Yellow), ("heroic", Purple, Red) })
        {
            // The rim normally takes step 3 of its ramp, but the black one takes step 4, a lighter
            // tone that stands out from the black outline and trough. So "hard" gets Orange[3]
            // around a yellow filling, and "normal" gets Black[4] around a green one.
            Sprite(
                $"playerprogress_bar_{name}",
                () =>
                    new Picture(9, 9)
                        .Plate(0, 0, 9, 9, 1, Black[0])
                        .Frame(1, 1, 7, 7, rim == Black ? Black[4] : rim[3])
                        .Rect(2, 2, 5, 5, Black[2])
                        .Rect(2, 2, 5, 1, Black[1]),
                new Border(3)
            );
            Sprite($"playerprogress_bar_fill_{name}", () => Liquid(fill));
        }
        // The same picture as playerprogress_bar_fill_normal, under a name without a difficulty. A
        // new colour for one has to be given to the other as well if they are to stay alike.
        Sprite("playerprogress_bar_fill", () => Liquid(Green));
        Sprite("topbar_energy_back", () => new Picture(5, 4).Plate(0, 0, 5, 4, 1, Black[0]).Rect(1, 1, 3, 2, Black[3]), new Border(2, 1, 2, 1));
        Sprite("topbar_energy_fill", () => new Picture(3, 2).Steps(0, 0, 3, 2, Yellow[5], Yellow[3]));
        Sprite("topbar_notice", () => Hanging(Leather, Wood), new Border(6, 5, 6, 4));
        Sprite("topbar_news", () => Hanging(Blue, Navy), new Border(6, 5, 6, 4));
        Sprite("topbar_works", Works, new Border(10, 5, 10, 4));
        // The leather starts at row 0 without a black line, so the shelf is open at the top. Below
        // it come gold in rows 19 to 22 and black in row 23; row 24 is black too but shorter,
        // which rounds the foot, and row 25 stays unpainted.
        Sprite(
            "topbar_shelf",
            () =>
                new Picture(18, 26)
                    .Rect(0, 0, 18, 24, Black[0])
                    .Rect(1, 0, 16, 23, Leather[2])
                    .Rect(1, 0, 16, 6, Leather[1])
                    .Rect(1, 19, 16, 2, Gold[3])
                    .Rect(1, 21, 16, 2, Gold[2])
                    .Rect(2, 24, 14, 1, Black[0]),
            new Border(4, 7, 4, 7)
        );
        Sprite(
            "topbar_shelf_cell",
            () =>
                new Picture(16, 16)
                    .Plate(0, 0, 16, 16, 1, Black[0])
                    .Plate(1, 1, 14, 14, 1, Leather[4])
                    .Rect(2, 1, 12, 1, Leather[5])
                    .Plate(2, 2, 12, 12, 1, Leather[1])
                    .Rect(3, 3, 10, 4, Leather[2]),
            new Border(4, 4, 4, 9)
        );
    }

    /// <summary>The content of a bar: light above, dark below, as in all bars that fill up.</summary>
    static Picture Liquid(Ramp ramp) => new Picture(3, 5).Steps(0, 0, 3, 5, ramp[5], ramp[4], ramp[4], ramp[3], ramp[2]);

    /// <summary>A red cloth with two folds, behind the level number.</summary>
    static Picture LevelField() =>
        new Picture(14, 14)
            .Rect(0, 0, 14, 14, Red[2])
            .Rect(0, 0, 14, 5, Red[3])
            .Rect(0, 0, 14, 1, Red[4])
            .Rect(3, 1, 1, 13, Red[2])
            .Rect(10, 1, 1, 13, Red[2])
            .Rect(0, 11, 14, 3, Red[1]);

    /// <summary>A board that hangs from the bar, which hides its upper edge.</summary>
    static Picture Hanging(Ramp rim, Ramp face) =>
        new Picture(16, 16)
            .Rect(0, 0, 16, 15, Black[0])
            .Rect(1, 15, 14, 1, Black[0])
            .Rect(1, 0, 14, 14, rim[3])
            .Rect(1, 13, 14, 1, rim[2])
            .Rect(2, 0, 12, 12, face[2])
            .Rect(2, 0, 12, 4, face[1])
            .Rect(2, 11, 12, 1, rim[4]);

    /// <summary>
    /// Stretches a board of 16 columns to 32 without distorting its ends. Columns 0 to 7 are copied
    /// as they are, 24 to 31 come from 8 to 15, and those between repeat column 8. The stripes keep
    /// to the face of the board, and the middle stays plain. Their test on (x + y) % 6 gives bands
    /// three wide with gaps of three, and moves them one step to the left with each row: x = 6 is
    /// painted at y = 0, x = 5 at y = 1.
    /// </summary>
    static Picture Works()
    {
        var board = Hanging(Yellow, Black);
        var wide = new Picture(32, 16);
        for (var x = 0; x < 32; x++)
        {
            for (var y = 0; y < 16; y++)
                wide[x, y] = board[
                    x < 8 ? x
                    : x > 23 ? x - 16
                    : 8,
                    y
                ];
        }
        // Slanted stripes at both ends, like those of a building site.
        return wide.Where((x, y) => y < 13 && (x is > 1 and < 9 || x is > 23 and < 30) && (x + y) % 6 < 3, Yellow[4]);
    }
}
