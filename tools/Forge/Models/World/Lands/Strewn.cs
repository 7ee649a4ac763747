/*
 * Draws small flat ground details as text, where each letter stands for a colour. Pieces places
 * one or more drawings on a named tile, each with its column, its row and a key from letters to
 * inks. A letter means something only through the key beside it: l is a blossom colour for petals,
 * red for apples and bone for skulls.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>Small things that lie on the ground, for each land.</summary>
public sealed class Strewn : FlatTiles
{
    /// <summary>
    /// The indentation before the closing quotes is stripped from each row, so they must stay in
    /// line with the drawing. The w cells are water around the floating fruit.
    /// </summary>
    const string Apple = """
        ..s.
        .lrr
        wrrdw
        .www.
        """;

    const string Lotus = """
        ...l...
        .p.l.p.
        .pplpp.
        ggpypgg
        .ggggg.
        """;

    const string Skull = """
        .lll.
        lllll
        l.l.m
        .lmm.
        """;

    /// <summary>
    /// The dark rim d runs along the top and both sides but not the bottom, which makes the water
    /// look sunken.
    /// </summary>
    const string Puddle = """
        ...dddddd....
        .ddwwwwwwddd.
        dwwwllwwwwwwd
        .wwwwwwwlww..
        ...wwwwww....
        """;

    protected override void Pieces()
    {
        Tile("petals_0", (1, 2, "l....p\n...l..\n.p....", Petals), (8, 10, "p..l\n....\n.l..", Petals));
        Tile("petals_1", (7, 3, "..l.\np...\n...p", Petals), (2, 11, "l..p", Petals));
        Tile("straws", (2, 3, "ss...\n..s..\n.....\n...ss", [('s', Straw[4])]), (9, 10, "..s\nss.", [('s', Straw[3])]));
        Tile("apples_0", (2, 3, Apple, Floating), (9, 9, Apple, Floating));
        Tile("apples_1", (6, 5, Apple, Floating));
        Tile("lotus", (4, 5, Lotus, [('l', Blossom[5]), ('p', Blossom[3]), ('y', Straw[5]), ('g', Leaf[3])]));
        Tile("bones_0", (3, 4, Skull, Bleached));
        Tile("bones_1", (2, 8, "l....l\n.llll.\nm....m", Bleached), (10, 2, "l..\n.l.\n..m", Bleached));
        Tile("embers", (2, 3, "a.....\n....b.\n......\n.b...a\n..a...", [('a', Fire[2]), ('b', Fire[3])]));
        Tile("puddle", (1, 5, Puddle, [('d', Earth[1]), ('w', Brook[3]), ('l', Brook[5])]));
        // The last flower is a single b, the colour of the others' hearts, and reads as a bud.
        Tile("moonflowers", (2, 3, ".a.\naba\n.a.", Moonlit), (9, 9, ".a.\naba\n.a.", Moonlit), (11, 2, "b", Moonlit));
    }

    static (char, Ink)[] Petals => [('l', Blossom[5]), ('p', Blossom[4])];

    /// <summary>
    /// The key of both apple tiles; it needs an entry for each letter in Apple, including w for the
    /// water.
    /// </summary>
    static (char, Ink)[] Floating => [('s', Leaf[4]), ('l', Red[5]), ('r', Red[3]), ('d', Red[2]), ('w', Brook[4])];

    static (char, Ink)[] Bleached => [('l', Bone[3]), ('m', Bone[2])];

    static (char, Ink)[] Moonlit => [('a', Ice[2]), ('b', Ice[4])];
}
