using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The parts of windows: frames, ribbons, recesses, and the small buttons at their edges.</summary>
public sealed partial class UI
{
    static readonly Ramp paper = new("paper", 0x8a5844, 0xb88a60, 0xdcb884, 0xecd09c, 0xf8e6c0);

    const string Cross = """
        ##...##
        ###.###
        .#####.
        ..###..
        .#####.
        ###.###
        ##...##
        """;

    const string Point = """
        ...##
        ..###
        .###.
        ###..
        ###..
        .###.
        ..###
        ...##
        """;

    void Windows()
    {
        Sprite("panel_frame_brown", Window, new Border(9));
        Sprite(
            "panel_paper",
            () =>
                new Picture(16, 16).Plate(0, 0, 16, 16, 2, paper[1]).Plate(1, 1, 14, 14, 1, paper[3]).Rect(2, 1, 12, 1, paper[2]).Rect(2, 14, 12, 1, paper[5]),
            new Border(5)
        );
        Sprite("panel_dark", Shade, new Border(6));
        foreach (var (name, ramp) in new[] { ("red", Red), ("green", Green), ("blue", Blue), ("gold", Gold), ("purple", Purple) })
            Sprite($"ribbon_{name}", () => Ribbon(ramp), new Border(13, 8, 13, 8));
        Sprite("button_close", () => new Picture(17, 18).Bevel(0, 0, 17, 18, Red).Letters(5, 5, Cross, ('#', Red[0])).Letters(5, 4, Cross, ('#', Ink.White)));
        Sprite("button_previous", () => Arrow());
        Sprite("button_next", () => Arrow().Mirrored());
        Sprite("corner_gold", Corner);
    }

    /// <summary>
    /// A wooden frame with nails in its corners and a golden edge around the paper. The paper has a single tone, because a border between two tones
    /// would run through the text.
    /// </summary>
    static Picture Window()
    {
        var picture = new Picture(26, 26).Plate(0, 0, 26, 26, 2, Leather[0]).Plate(1, 1, 24, 24, 1, Leather[3]);
        picture.Rect(3, 1, 20, 1, Leather[5]).Rect(2, 2, 22, 1, Leather[4]).Rect(1, 23, 24, 1, Leather[2]).Rect(2, 24, 22, 1, Leather[1]);
        picture.Rect(4, 4, 18, 18, Leather[0]).Frame(5, 5, 16, 16, Gold[3]).Rect(5, 5, 16, 1, Gold[4]).Rect(5, 20, 16, 1, Gold[2]);
        picture.Rect(6, 6, 14, 14, paper[4]).Rect(6, 6, 14, 1, paper[2]).Rect(6, 6, 1, 14, paper[2]);
        foreach (var (x, y) in new[] { (2, 2), (21, 2), (2, 21), (21, 21) })
            picture.Rect(x, y, 3, 3, Gold[1]).Rect(x, y, 2, 2, Gold[4]);
        return picture;
    }

    /// <summary>A dark background for colourful content.</summary>
    static Picture Shade() =>
        new Picture(20, 20)
            .Plate(0, 0, 20, 20, 2, Leather[0])
            .Plate(1, 1, 18, 18, 1, Gold[2])
            .Rect(3, 1, 14, 1, Gold[4])
            .Rect(2, 18, 16, 1, Gold[1])
            .Rect(2, 2, 16, 16, Black[0])
            .Rect(3, 3, 14, 14, Black[2])
            .Rect(3, 3, 14, 1, Black[1]);

    /// <summary>A band over the upper edge of a window; its ends are folded back behind it.</summary>
    static Picture Ribbon(Ramp ramp)
    {
        var ribbon = new Picture(36, 22);
        foreach (var side in new[] { 0, 1 })
        {
            ribbon
                .Polygon(ramp[0], (0, 5), (12, 5), (12, 22), (0, 22), (4, 13.5f))
                .Polygon(ramp[3], (2, 6), (12, 6), (12, 18), (3, 18), (5.5f, 13.5f))
                .Polygon(ramp[2], (5.5f, 13.5f), (12, 13.5f), (12, 21), (2, 21));
            ribbon.Rect(7, 6, 1, 15, ramp[1]).Polygon(ramp[0], (6, 18), (12, 18), (12, 22), (11, 22));
            ribbon = ribbon.Mirrored();
        }
        return ribbon.Bevel(7, 0, 22, 19, ramp);
    }

    /// <summary>The button that leads to the previous item.</summary>
    static Picture Arrow() => new Picture(15, 20).Bevel(0, 0, 15, 20, Gold).Letters(5, 6, Point, ('#', Gold[1])).Letters(4, 5, Point, ('#', Ink.White));

    /// <summary>A golden ornament for the upper left corner of a special window.</summary>
    static Picture Corner() =>
        new Picture(18, 18)
            .Polygon(Gold[0], (0, 2), (2, 0), (18, 0), (18, 2), (14, 6), (10, 7), (7, 10), (6, 14), (2, 18), (0, 18))
            .Polygon(Gold[3], (1, 2), (2, 1), (16, 1), (13, 4.5f), (9, 6), (6, 9), (4.5f, 13), (1, 16))
            .Rect(2, 1, 13, 1, Gold[5])
            .Rect(1, 2, 1, 13, Gold[4])
            .Rect(3, 3, 4, 4, Gold[0])
            .Rect(3, 3, 3, 3, Red[4])
            .Rect(3, 3, 1, 1, Red[5]);
}
