/*
 * Lists the sprites of the interface's atlas. Plan registers the common buttons, frames, tabs and
 * bars itself, and calls one method for each further group, such as Windows, TopBar, Widgets and
 * Stalls. Slot, Row and Tab paint a shape in the ramps they are given, so that variants differ in
 * colour but not in size, and one Border suits them all.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The graphics of windows, buttons and all other parts of the interface.</summary>
public sealed partial class UI : Atlas
{
    /// <summary>
    /// A new group of sprites has to be called from here, as Stalls and TopBar are.
    /// </summary>
    protected override void Plan()
    {
        foreach (var (name, ramp) in new[] { ("blue", Blue), ("green", Green), ("red", Red), ("yellow", Yellow), ("wood", Leather), ("grey", Stone) })
            Sprite($"button_small_{name}", () => new Picture(16, 16).Bevel(0, 0, 16, 16, ramp), new Border(5, 6, 5, 7));
        Sprite("frame_3", () => Slot(Steel), new Border(5));
        Sprite("frame_rare", () => Slot(Blue), new Border(5));
        Sprite("frame_achievement", () => Row(Leather, Wood), new Border(5));
        Sprite("frame_blue", () => Row(Blue, Navy), new Border(5));
        Sprite("tab", () => Tab(Black, Black), new Border(5, 4, 5, 8));
        Sprite("tab_selected", () => Tab(Gold, Leather), new Border(5, 4, 5, 8));
        // The trough inside the outline is five pixels high, the height of bar_fill.
        Sprite("bar_back", () => new Picture(7, 7).Plate(0, 0, 7, 7, 1, Black[0]).Rect(1, 1, 5, 5, Black[2]), new Border(2));
        // These are the tones of Liquid(Green), written out; this sprite differs in having a
        // Border.
        Sprite("bar_fill", () => new Picture(3, 5).Steps(0, 0, 3, 5, Green[5], Green[4], Green[4], Green[3], Green[2]), new Border(1, 2, 1, 2));
        Sprite("scroll_back", () => new Picture(5, 7).Plate(0, 0, 5, 7, 1, Leather[1]), new Border(2));
        Sprite("scroll_handle", () => new Picture(5, 7).Plate(0, 0, 5, 7, 1, Gold[0]).Rect(1, 1, 3, 5, Gold[3]).Rect(1, 1, 1, 5, Gold[4]), new Border(2));
        Sprite("thumb", () => new Picture(9, 11).Bevel(0, 0, 9, 11, Gold));
        Sprite("white", () => new Picture(4, 4).Rect(0, 0, 4, 4, White[5]));
        Windows();
        Flags();
        Digits();
        Hud();
        Slots();
        Widgets();
        Items();
        Tools();
        Powers();
        ChestIcons();
        ChestClips();
        RelicChest();
        OptionSigns();
        LootSigns();
        TopBar();
        Podiums();
        MapSigns();
        Hub();
        SkillFrames();
        Stalls();
        Handbook();
        News();
        // Two dark squares in opposite corners of a lighter tile. Dark and light also alternate
        // across its edges, so copies laid side by side form an unbroken chequerboard.
        Sprite("checks", () => new Picture(8, 8).Rect(0, 0, 8, 8, Navy[2]).Rect(0, 0, 4, 4, Navy[1]).Rect(4, 4, 4, 4, Navy[1]));
    }

    /// <summary>
    /// From the outside in: a dark outline, a bright line with a lighter top, a second dark line,
    /// and a navy field of 10 by 10. The three lines take three pixels, which the Border of 5
    /// covers.
    /// </summary>
    static Picture Slot(Ramp rim) =>
        new Picture(16, 16)
            .Plate(0, 0, 16, 16, 1, rim[0])
            .Frame(1, 1, 14, 14, rim[3])
            .Rect(2, 1, 12, 1, rim[4])
            .Frame(2, 2, 12, 12, rim[0])
            .Rect(3, 3, 10, 10, Navy[1]);

    /// <summary>A row of a list that can be touched.</summary>
    static Picture Row(Ramp rim, Ramp face) =>
        new Picture(16, 16).Plate(0, 0, 16, 16, 1, rim[0]).Plate(1, 1, 14, 14, 1, face[2]).Plate(1, 1, 14, 12, 1, face[3]).Rect(2, 1, 12, 1, face[5]);

    /// <summary>
    /// The frame is 15 high and so runs over the outline in the last row, and the face then covers
    /// columns 2 to 13 down to that same row. This leaves the tab without a line along its bottom.
    /// </summary>
    static Picture Tab(Ramp rim, Ramp face) =>
        new Picture(16, 16).Plate(0, 0, 16, 16, 1, rim[0]).Frame(1, 1, 14, 15, rim[3]).Steps(2, 2, 12, 14, face[3], face[2]).Rect(2, 2, 12, 1, face[4]);
}
