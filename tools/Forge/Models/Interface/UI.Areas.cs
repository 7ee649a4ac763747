/*
 * Draws the large area signs and the two skull icons for difficulty, handing each to Sprite as a
 * name with a function that makes its picture. Some signs are painted on the spot, while the keep
 * and the temples come from helpers that take colour ramps, so that one shape can be drawn in
 * other materials. Both temple helpers make just a gable and pass it to Colonnade, which paints
 * the rest into that same picture and returns it. Later shapes cover earlier ones, and Outline
 * comes last so that it follows the finished shape.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The large signs of dungeons and rushes, by the id of their area.</summary>
public sealed partial class UI
{
    void Areas()
    {
        Sprite("area_icon_large_7", () => Keep(Wood, GreenSkin));
        Sprite("area_icon_large_15", () => Temple(Stone, Leaf));
        Sprite("area_icon_large_20", () => Keep(DarkSteel, Fire));
        // The sun is painted first, so the pyramid stands in front of it. Its two faces share the
        // edge from (15, 8) to (20, 30).
        Sprite("area_icon_large_13", () =>
            new Picture(34, 34)
                .Oval(25, 9, 5, 5, Yellow[5])
                .Polygon(Gold[4], (2, 30), (15, 8), (20, 30))
                .Polygon(Gold[2], (15, 8), (30, 30), (20, 30))
                .Rect(0, 29, 34, 3, Gold[3])
                .Outline(Black[0])
        );
        Sprite("icon_difficulty_full", () => Sign(Skull, ('w', Bone[5]), ('b', Red[4])));
        Sprite("icon_difficulty_empty", () => Sign(Skull, ('w', Leather[4]), ('b', Leather[3])));
        Sprite("area_icon_large_30", () => RooflessTemple(Bone, Leaf));
        Sprite("area_icon_large_31", () =>
            new Picture(34, 34)
                .Oval(17, 14, 12, 12, Bone[5])
                .Rect(11, 22, 12, 8, Bone[4])
                .Oval(12, 15, 3.5f, 4, Black[0])
                .Oval(22, 15, 3.5f, 4, Black[0])
                .Rect(14, 24, 1, 6, Black[0])
                .Rect(17, 24, 1, 6, Black[0])
                .Rect(20, 24, 1, 6, Black[0])
                .Outline(Black[0])
        );
        Sprite("area_icon_large_55", () =>
            new Picture(34, 34)
                .Rect(15, 6, 3, 24, Wood[2])
                .Polygon(Wood[2], (17, 14), (26, 5), (28, 7), (18, 18))
                .Polygon(Wood[2], (16, 12), (8, 4), (6, 6), (15, 16))
                .Rect(2, 22, 22, 3, White[4])
                .Rect(8, 27, 24, 3, White[3])
                .Rect(12, 17, 18, 2, White[5])
                .Outline(Black[0])
        );
    }

    static Picture Keep(Ramp wall, Ramp light)
    {
        var keep = new Picture(34, 34).Rect(4, 12, 26, 18, wall[3]).Rect(4, 12, 4, 18, wall[4]).Rect(2, 6, 8, 24, wall[4]).Rect(24, 6, 8, 24, wall[2]);
        // Battlements are three pixels wide in steps of four, which leaves gaps of one. Those at x
        // 2, 6, 26 and 30 start at row 3, on the towers; those from 10 to 22 start at row 9, on
        // the lower wall.
        for (var x = 2; x < 32; x += 4)
            keep.Rect(x, x is < 10 or > 22 ? 3 : 9, 3, 4, wall[4]);
        return keep.Oval(17, 24, 5, 6, Black[1])
            .Rect(12, 24, 10, 6, Black[1])
            .Rect(5, 11, 2, 4, light[5])
            .Rect(27, 11, 2, 4, light[5])
            .Rect(16, 24, 2, 4, light[4])
            .Outline(Black[0]);
    }

    static Picture Temple(Ramp stone, Ramp growth) =>
        Colonnade(new Picture(34, 34).Polygon(stone[4], (17, 3), (32, 12), (2, 12)).Polygon(stone[5], (17, 3), (17, 12), (2, 12)), stone, growth);

    /// <summary>Only the corners of the gable are left.</summary>
    static Picture RooflessTemple(Ramp stone, Ramp growth) =>
        Colonnade(
            new Picture(34, 34).Polygon(stone[5], (2, 12), (12, 6), (11, 9), (14, 10), (13, 12)).Polygon(stone[4], (32, 12), (27, 9), (28, 11), (25, 12)),
            stone,
            growth
        );

    static Picture Colonnade(Picture gable, Ramp stone, Ramp growth)
    {
        var temple = gable.Rect(3, 12, 28, 3, stone[3]).Rect(2, 27, 30, 4, stone[3]).Rect(2, 27, 30, 1, stone[5]);
        // Four columns, at x 5, 12, 19 and 26, fill rows 15 to 26, exactly between the beam and
        // the base.
        for (var x = 5; x < 30; x += 7)
            temple.Rect(x, 15, 4, 12, stone[3]).Rect(x, 15, 2, 12, stone[5]);
        return temple.Rect(6, 11, 3, 6, growth[4]).Rect(24, 10, 2, 9, growth[3]).Rect(14, 25, 5, 3, growth[4]).Outline(Black[0]);
    }
}
