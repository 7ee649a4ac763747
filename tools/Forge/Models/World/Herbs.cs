/*
 * Builds small plant tiles from drawings in letters. A drawing holds only shape; the ink list
 * passed with it gives each letter its colour, so one drawing serves several plants. Pieces names
 * the tiles and lists the drawings in each, and Flowers does this for the kinds that come in two
 * arrangements.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Small plants, each in one tile: tufts, flowers, mushrooms, lilies.</summary>
public sealed class Herbs : FlatTiles
{
    /// <summary>
    /// The closing quotes set how much indentation is cut from each row, so they must move together
    /// with the drawing. Dots have no entry in the ink lists.
    /// </summary>
    const string TallTuft = """
        ......a.........
        ..a...a..a......
        ..a..ba..a..a...
        ..ab.ba.ba..a...
        ...b.bb.b..ba...
        ...bbbb.bb.b....
        ....cbbbbbbc....
        .....cccccc.....
        """;

    const string LowTuft = """
        ....a......
        .a..a...a..
        .a.ba..a...
        ..bbb.ba...
        ...cbbbc...
        ....ccc....
        """;

    const string Daisy = """
        .f.
        fyf
        .f.
        .s.
        """;

    const string Tulip = """
        f.f
        fff
        .f.
        .s.
        ss.
        """;

    const string Clover = """
        .aa.a.
        aabaa.
        .bba..
        ..c...
        """;

    const string Mushroom = """
        .rrr.
        rwrrr
        rrrwr
        .www.
        .wd..
        """;

    /// <summary>
    /// The dots inside the third and fourth rows cut the notch into the pad.
    /// </summary>
    const string LilyPad = """
        ..aaaaa...
        .aabaaaab.
        aaabba.bbb
        aabbb..bbb
        .bbbbbbbb.
        ..bbbbb...
        """;

    protected override void Pieces()
    {
        Tile("tuft_0", (2, 5, TallTuft, Grass(SceneryRamps.YoungLeaf)));
        Tile("tuft_1", (1, 8, LowTuft, Grass(Leaf)));
        Tile("tuft_2", (0, 3, LowTuft, Grass(SceneryRamps.YoungLeaf)), (5, 9, LowTuft, Grass(Leaf)));
        Tile("clover", (2, 3, Clover, Grass(Leaf)), (8, 9, Clover, Grass(SceneryRamps.YoungLeaf)));
        Flowers("daisies", Daisy, White, Yellow);
        Flowers("buttercups", Daisy, Yellow, White);
        Flowers("tulips", Tulip, Red, Yellow);
        Flowers("bellflowers", Tulip, Purple, Yellow);
        Flowers("cornflowers", Daisy, Blue, White);
        Tile("mushrooms", (2, 3, Mushroom, Cap), (9, 8, Mushroom, Cap));
        Tile("lily_0", (3, 4, LilyPad, Pads));
        // The flower borrows the daisy's shape, but its stem letter is pink too, so it reads as a
        // blossom lying on the pads.
        Tile("lily_1", (1, 1, LilyPad, Pads), (6, 8, LilyPad, Pads), (9, 7, Daisy, [('f', Pink[4]), ('y', Yellow[4]), ('s', Pink[2])]));
    }

    static (char, Ink)[] Cap => [('r', Red[3]), ('w', Bone[4]), ('d', Bone[2])];

    static (char, Ink)[] Pads => [('a', Leaf[4]), ('b', Leaf[2])];

    /// <summary>
    /// Tips take the lightest tone and the foot the darkest. TallTuft, LowTuft and Clover share
    /// these three letters, so any leaf ramp fits them all.
    /// </summary>
    static (char, Ink)[] Grass(Ramp leaf) => [('a', leaf[4]), ('b', leaf[3]), ('c', leaf[1])];

    /// <summary>
    /// Makes two tiles from one shape: "tulips" gives tulips_0 with three flowers and tulips_1 with
    /// two. The second flower of the first tile is one tone darker, so the group doesn't look
    /// stamped.
    /// </summary>
    void Flowers(string name, string shape, Ramp petals, Ramp heart)
    {
        (char, Ink)[] inks = [('f', petals[4]), ('y', heart[4]), ('s', Leaf[2])];
        (char, Ink)[] shaded = [('f', petals[3]), ('y', heart[3]), ('s', Leaf[1])];
        Tile(name + "_0", (2, 3, shape, inks), (9, 6, shape, shaded), (5, 10, shape, inks));
        Tile(name + "_1", (10, 2, shape, inks), (4, 8, shape, inks));
    }
}
