/*
 * Paints a night scene as separate layers: the sky, a mountain with a burning tower, a valley with
 * villages, near trees, and the loose pieces of fire, glow and sparks. Plan ties each sprite name
 * to the static method or lambda that paints it. Those methods keep no state: each fills a new
 * Picture from back to front and returns it, so the order of calls decides what covers what.
 * Mountain also passes its picture on to WayUp and Tower, which must share its middle column.
 */
using static System.MathF;

namespace Emberway.Forge;

/// <summary>The story's picture of the great fire on its mountain, and of the valley below.</summary>
public sealed class StoryBeacon : StoryPicture
{
    /// <summary>
    /// First row of rock in the mountain picture. WayUp counts from it too, but Tower uses fixed
    /// rows with its walls ending at row 69, so a new value here means moving the tower as well.
    /// </summary>
    const int Peak = 62;

    protected override void Plan()
    {
        Sprite("sky", Sky);
        Sprite("mountain", Mountain);
        Sprite("valley", Valley);
        Sprite("near", Near);
        Sprite("halo", () => Glow(64, 0xff9a3c, 90, 6));
        Fire("fire", 10, 60, 84, (s, t) =>
            s.Flame(0, -34, 34, 70, t, 3, 1.5f).Flame(-9, -35, 18, 44, t, 5, 1.1f).Flame(10, -35, 18, 48, t, 8, 1.1f).Burn(Ramps.Fire)
        );
        Sprite("shade", Shade);
        Sprite("spark_a", () => new Picture(2, 2).Rect(0, 0, 2, 2, Ramps.Fire[4]));
        Sprite("spark_b", () => new Picture(1, 1).Rect(0, 0, 1, 1, Ramps.Fire[5]));
        Sprite("spark_c", () => new Picture(1, 2).Rect(0, 0, 1, 2, Ramps.Fire[3]));
    }

    static Picture Sky()
    {
        var sky = new Picture(Wide, High);
        sky.Steps(0, 0, Wide, High, 0x12122c, 0x171536, 0x1d1a40, 0x251f4a, 0x2f2554, 0x3c2c5e, 0x4d3466, 0x623d6b, 0x7a476c);
        Stars(sky, 4, 110, 190);
        // The second oval is a little smaller and sits 4 pixels right and 3 up, so a crescent of
        // the first stays visible at the lower left. It hides the rest with the second colour of
        // the steps above, so the two must change together.
        sky.Oval(28, 40, 9, 9, 0xf4ecd0).Oval(32, 37, 8, 8, 0x171536);
        return sky;
    }

    /// <summary>The mountain: the fire lights the rock around it red, and everything below is dark.</summary>
    static Picture Mountain()
    {
        var picture = new Picture(190, 240);
        var rock = new Noise(5, 64);
        const int middle = 95;
        picture.Paint(
            (x, y) =>
            {
                var down = y - Peak;
                if (down < 0)
                    return null;
                // Half the width of the rock in this row: 14 at the peak, then 0.44 more per row.
                // Floor turns depth and noise into jumps of 4 pixels, which form ledges, and the
                // two sides read different noise columns so that they don't mirror each other.
                var half = 14 + down * 0.44f + 4 * Floor(down / 17f + rock.At(x < middle ? 3 : 40, y, 10)) + 5 * (rock.At(x < middle ? 9 : 50, y, 24) - 0.5f);
                var aside = (x - middle) / half;
                if (Abs(aside) > 1)
                    return null;
                // Before the noise, the left edge (aside -1) gets 0.96 and the right edge 0.28, so
                // the light falls from the left, as it does on the tower.
                var shade = 0.62f - aside * 0.34f + 0.6f * (rock.At(x * 1.3f + y * 0.9f, (y - x * 0.6f) * 0.35f, 14) - 0.5f);
                // Falls from 1 at the peak to 0 at 92 rows down. Squared and cut to sixths below,
                // it gives a fire share of 0.75 at the peak, 0.375 at 23 rows (0.5625 * 6 floors
                // to 3) and 0.125 at 46 rows; from 55 rows on the share is 0.
                var warm = Max(0, 1 - down / 92f);
                var tone =
                    shade > 0.78f ? 0x5c4a80u
                    : shade > 0.55f ? 0x463a6cu
                    : shade > 0.32f ? 0x352c58u
                    : 0x282248u;
                return Mix(tone, shade > 0.55f ? 0xf08a4au : 0xa0404cu, Floor(warm * warm * 6) / 6 * 0.75f);
            }
        );
        WayUp(picture, middle);
        Tower(picture, middle);
        return picture;
    }

    static void WayUp(Picture picture, int middle)
    {
        // The sway grows from about 8 pixels to 36 and the width from 2 to 6, so the path seems to
        // come closer as it descends. The limit of 240 is the height of Mountain's picture.
        for (var y = Peak + 10; y < 240; y++)
        {
            var down = y - Peak;
            var x = middle + (int)(Sin(down * 0.085f) * (6 + down * 0.17f));
            picture.Rect(
                x - 1 - down / 60,
                y,
                2 + down / 40,
                1,
                down < 50 ? 0xd88a54u
                    : down < 100 ? 0x8a5a66u
                    : 0x67496au
            );
        }
    }

    static void Tower(Picture picture, int middle)
    {
        picture
            .Rect(middle - 11, 28, 22, 42, 0x3a2a50)
            .Rect(middle - 11, 28, 5, 42, 0x8a4a58)
            .Rect(middle - 11, 28, 2, 42, 0xe0834e)
            .Rect(middle + 7, 28, 4, 42, 0x2a2040);
        // The whole-number division y / 6 goes 5, 6, 7 and so on, so its parity shifts every other
        // course of bricks by 5 pixels.
        for (var y = 33; y < 68; y += 6)
            picture.Rect(middle - 6 + y / 6 % 2 * 5, y, 7, 1, 0x2a2040);
        picture.Rect(middle - 2, 42, 4, 7, 0xffc850).Rect(middle - 2, 42, 1, 7, 0xff8a2c).Rect(middle - 3, 60, 6, 10, 0x1a1430);
        picture.Polygon(0x3a2a50, (middle - 17, 20), (middle + 17, 20), (middle + 12, 29), (middle - 12, 29));
        picture.Rect(middle - 18, 17, 36, 4, 0xe0834e).Rect(middle - 18, 17, 36, 1, 0xffd47c).Rect(middle - 18, 20, 36, 1, 0x6a3450);
        // Five battlements, 8 pixels apart; the last starts at middle + 14 and ends flush with the
        // 36 pixel platform.
        for (var x = middle - 18; x < middle + 16; x += 8)
            picture.Rect(x, 13, 4, 4, 0xa65a4c).Rect(x, 13, 4, 1, 0xffc870);
    }

    /// <summary>Villages between the hills, each window with a light.</summary>
    static Picture Valley()
    {
        var picture = new Picture(190, 210);
        Ridge(picture, 26, 12, 0.045f, 0.6f, 0x3a2f5c, 0x7a4a6c, 0x523a66);
        House(picture, 24, 30, 10);
        House(picture, 38, 26, 8);
        House(picture, 150, 22, 9);
        Ridge(picture, 66, 14, 0.036f, 3.6f, 0x2d2850, 0x5f4070, 0x40335e);
        House(picture, 120, 62, 13);
        House(picture, 138, 66, 15);
        House(picture, 158, 64, 12);
        for (var i = 0; i < 9; i++)
            Plant(picture, 6 + i * 8 + i % 3 * 3, 84 + i % 4 * 5, i + 2, 0.3f + 0.03f * (i % 3), true, Night);
        Ridge(picture, 122, 16, 0.03f, 0.9f, 0x232244, 0x4a3a66, 0x312d54);
        House(picture, 30, 122, 18);
        House(picture, 56, 114, 16);
        House(picture, 74, 124, 19);
        for (var i = 0; i < 7; i++)
            Plant(picture, 108 + i * 13, 138 + i % 3 * 9, i + 12, 0.5f + 0.05f * (i % 3), true, Night);
        return picture;
    }

    static uint Night(uint colour, int x, int y) => Mix(Mix(colour, 0x1c1c40, 0.62f), 0xa0505c, x < 58 ? 0.14f : 0);

    static void House(Picture picture, int x, int y, int size)
    {
        // The y passed in is the foot of the wall. Size 18 gives a wall 11 high and a roof that
        // narrows from 22 pixels to 2; the last row is 2 wide for even sizes and 3 for odd ones,
        // so the width can't drop below zero.
        var (high, roof) = (size * 5 / 8, size / 2 + 1);
        picture.Rect(x, y - high, size, high, 0x4a3a60).Rect(x, y - high, size / 3, high, 0x6a4a68);
        for (var i = 0; i <= roof; i++)
            picture
                .Rect(x - 2 + i, y - high - i, size + 4 - 2 * i, 1, i == 0 ? 0x2a1f40u : 0x7a3a50u)
                .Rect(x - 2 + i, y - high - i, Math.Max(1, (size + 4 - 2 * i) / 4), 1, 0xb85a54);
        var window = Math.Max(2, size / 6);
        picture.Rect(x + size / 4, y - high + 2, window, window + 1, 0xffd86c).Rect(x + size * 5 / 8, y - high + 2, window, window + 1, 0xffb84c);
        picture.Rect(x + size * 3 / 4, y - high - roof + 1, 2, roof / 2 + 1, 0x4a2c48);
    }

    static Picture Near()
    {
        var picture = new Picture(200, 230);
        // Sorted by foot row, so that trees standing lower in the picture are painted over those
        // behind them.
        foreach (
            var (x, y, size, seed) in new[]
            {
                (12, 168, 1.25f, 3),
                (188, 176, 1.35f, 5),
                (34, 196, 1.0f, 9),
                (168, 204, 1.05f, 7),
                (2, 222, 1.5f, 1),
                (198, 226, 1.55f, 2),
            }
        )
            Plant(picture, x, y, seed, size, true, static (colour, _, _) => Mix(colour, 0x121230, 0.72f));
        return picture;
    }

    /// <summary>A dark gradient at the lower edge of every picture, behind the story's text.</summary>
    static Picture Shade()
    {
        var shade = new Picture(180, 90);
        // Whole-number division makes bands of 4 rows: opacity 0, then 22, then 44, up to the
        // limit of 232 from row 44 down.
        for (var y = 0; y < 90; y++)
            shade.Rect(0, y, 180, 1, new Ink(0x100e26, Math.Min(232, y / 4 * 22)));
        return shade;
    }
}
