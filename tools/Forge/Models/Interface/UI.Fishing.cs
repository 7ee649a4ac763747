/*
 * Draws the water panel and three small lessons for fishing. Each lesson starts from a fresh
 * picture made by Lesson, a framed piece of water, and paints its own subject over it: a float
 * with a hand, a float with an exclamation mark, and a fish on a line. The hand is the Glove text
 * of the touch controls, coloured here with inks of its own.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Pictures for fishing: the water behind a catch, and three pictures that explain the controls.</summary>
public sealed partial class UI
{
    void Fishing()
    {
        Sprite(
            "panel_water",
            () =>
                new Picture(20, 20)
                    .Plate(0, 0, 20, 20, 2, Leather[0])
                    .Plate(1, 1, 18, 18, 1, Gold[3])
                    .Rect(2, 2, 16, 16, Navy[1])
                    .Rect(3, 3, 14, 14, Blue[2])
                    .Rect(3, 3, 14, 1, Navy[2]),
            new Border(6)
        );
        Sprite("fishing_help_0", () =>
            Lesson()
                .Stamp(Tackle.Afloat(0, 0, 10, 1), -3, -5)
                .Letters(17, 19, Glove, ('#', Black[0]), ('w', White[5]), ('b', White[3]), ('y', Gold[4]), ('o', Gold[2]))
        );
        Sprite("fishing_help_1", () =>
            Lesson()
                .Stamp(Tackle.Afloat(-6, 20, 9, 1.3f), -3, 2)
                .Rect(15, 5, 4, 9, Black[0])
                .Rect(15, 15, 4, 4, Black[0])
                .Rect(16, 6, 2, 7, Yellow[5])
                .Rect(16, 16, 2, 2, Yellow[5])
        );
        Sprite("fishing_help_2", () =>
        {
            var picture = Lesson().Oval(13, 25, 8, 4, Navy[1]).Polygon(Navy[1], (6, 25), (2, 20), (2, 30));
            // The line climbs from the fish at (20, 25) to (30, 4). Multiplying before the integer
            // division matters, as i / 15 alone would stay 0; step 7 lands on (25, 15), the first
            // yellow one.
            for (var i = 0; i < 15; i++)
                picture.Rect(20 + i * 11 / 15, 25 - i * 3 / 2, 1, 2, i < 7 ? Red[4] : Yellow[4]);
            return picture;
        });
    }

    static Picture Lesson()
    {
        var water = new Picture(34, 38).Plate(0, 0, 34, 38, 2, Black[0]).Rect(1, 1, 32, 36, Blue[3]).Rect(1, 1, 32, 1, Blue[2]);
        // Two sines add up to 2 at most, so the limit of 1.75 leaves small flecks where both waves
        // are near their crests. The ranges keep them off the frame.
        return water.Where((x, y) => x is > 1 and < 33 && y is > 2 and < 37 && Sin(x * 0.5f + y) + Sin(y * 0.9f - x * 0.3f) > 1.75f, Blue[4]);
    }
}
