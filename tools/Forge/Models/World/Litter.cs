/*
 * Draws pebbles, cracks and leaves on flat tiles from three text drawings. Pieces reuses each
 * drawing at other positions, given as column and row, so that one or two copies make different
 * tiles. The keys turn letters into inks.
 */
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Small things on the ground: pebbles, cracks, fallen leaves.</summary>
public sealed class Litter : FlatTiles
{
    const string Pebbles = """
        .ll.....
        llmd....
        mmdd..l.
        .dd..lmd
        ......d.
        """;

    const string Crack = """
        .c..........
        .cc.........
        ..c...c.....
        ..cccc.c....
        .....c..cc..
        .....cc...c.
        ......c.....
        """;

    const string Leaves = """
        .a........b.
        ab......a...
        .......ab...
        ...b........
        ..bb....b...
        .........bb.
        """;

    protected override void Pieces()
    {
        Tile("pebbles_0", (3, 5, Pebbles, Rocky));
        Tile("pebbles_1", (1, 2, Pebbles, Rocky), (7, 9, Pebbles, Rocky));
        Tile("crack_0", (2, 4, Crack, [('c', Joint[2])]));
        Tile("crack_1", (3, 1, Crack, [('c', Joint[2])]), (1, 8, Crack, [('c', Joint[3])]));
        Tile("leaves_0", (2, 4, Leaves, Fallen));
        // The drawing is 12 by 6, so the second copy fills columns 4 to 15 and rows 9 to 14;
        // further right it would pass column 15.
        Tile("leaves_1", (0, 0, Leaves, Fallen), (4, 9, Leaves, Fallen));
    }

    static (char, Ink)[] Rocky => [('l', Gravel[5]), ('m', Gravel[3]), ('d', Gravel[1])];

    static (char, Ink)[] Fallen => [('a', Orange[3]), ('b', Copper[2])];
}
