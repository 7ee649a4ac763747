/*
 * Adds the sprites of the bag screen: frames, marks, page dots and the page highlight. Frames are
 * stacked from Plates, each one pixel further in and in another shade, while the marks are text
 * pictures that Sign turns into coloured ones.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Bags: slots, pages and the marks on what lies in them.</summary>
public sealed partial class UI
{
    /// <summary>
    /// Each character is a pixel, and a letter gets its colour from the pairs passed to Sign, so a
    /// new letter needs a pair in each call. That is how the same tick appears in green and in
    /// stone.
    /// </summary>
    private const string Tick =
        """
        .......##.
        ......#ll#
        .##..#lg#.
        #ll##lg#..
        #glllg#...
        .#ggg#....
        ..###.....
        """;

    private const string Padlock =
        """
        ..#####..
        .#lssss#.
        .#s###s#.
        .#s#.#s#.
        #########
        #wyyyyyd#
        #yyy#yyd#
        #yyy#yyd#
        #yyyyydd#
        #########
        """;

    private void Bags()
    {
        Sprite("slot_inv", () => Slot(Steel), new Border(5));
        // The last step sets x and y from 5 to 11 to Ink.None, which leaves a frame with an open
        // middle.
        Sprite("slot_selected", () => new Picture(16, 16).Plate(0, 0, 16, 16, 2, Gold[0]).Plate(1, 1, 14, 14, 1, Gold[5]).Plate(2, 2, 12, 12, 1, Gold[4]).Plate(3, 3, 10, 10, 1, Gold[0]).Where((x, y) => x is > 4 and < 12 && y is > 4 and < 12, Ink.None), new Border(6));
        Sprite("panel_page", () => new Picture(16, 16).Plate(0, 0, 16, 16, 2, Leather[0]).Plate(1, 1, 14, 14, 1, Leather[3]).Rect(2, 1, 12, 1, Leather[5]).Rect(3, 3, 10, 10, Leather[1]), new Border(5));
        Sprite("icon_equipped", () => Sign(Tick, ('l', Green[5]), ('g', Green[4])));
        Sprite("icon_equipped_other", () => Sign(Tick, ('l', Stone[5]), ('g', Stone[4])));
        Sprite("icon_lock", () => Sign(Padlock, ('l', Steel[5]), ('s', Steel[4]), ('w', Gold[5]), ('y', Gold[4]), ('d', Gold[3])));
        Sprite("page_dot", () => new Picture(4, 4).Plate(0, 0, 4, 4, 1, Leather[0]).Rect(1, 1, 2, 2, Stone[3]));
        Sprite("page_highlight", () => new Picture(6, 6).Plate(0, 0, 6, 6, 1, Gold[0]).Plate(1, 1, 4, 4, 1, Gold[4]).Rect(2, 1, 2, 1, Gold[5]));
    }
}
