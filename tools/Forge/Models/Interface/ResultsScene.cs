/*
 * Paints three full backgrounds and the loose pieces that go with them, such as clouds, flags and
 * badges. Each background is built from far to near with the same helpers, Stars, Beams, Ridge,
 * Pines and Castle, and whatever comes later covers what is there. Ridge and Pines fill everything
 * below their outline down to the lower edge, so the sky, sun and stars must be finished before
 * them. The scattering helpers make their own Chance, so a scene looks the same on each run and
 * its layers do not disturb one another.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The backgrounds of the result screens: night over a fallen hero, dawn over a dungeon, and flags over a rush.</summary>
public sealed class ResultsScene : Atlas
{
    const int Wide = 170;
    const int High = 300;

    protected override void Plan()
    {
        Sprite("night", Night);
        Sprite("dawn", Dawn);
        Sprite("triumph", Triumph);
        Sprite("brazier", Brazier);
        Sprite("halo", Halo);
        Sprite("cloud_small", () => Cloud(72, 26, 5));
        Sprite("cloud_large", () => Cloud(100, 34, 2));
        Sprite("flag_left", () => Flag(Red));
        Sprite("flag_right", () => Flag(Blue));
        Sprite("laurel", Laurel);
        Sprite("badge", () => Badge(Gold, Navy));
        Sprite("badge_rush", () => Badge(Steel, Purple));
    }

    static Picture Night()
    {
        var scene = new Picture(Wide, High).Steps(0, 0, Wide, 112, 0x12102b, 0x171434, 0x1c183e, 0x231d48, 0x2b2352, 0x35295c, 0x453268, 0x5c3c70);
        Stars(scene, 4, 90, 96);
        // A disc of radius 9 without a disc of radius 8, set up and to the right, leaves a
        // crescent.
        scene.Where((x, y) => Hypot(x - 140, y - 62) < 9 && Hypot(x - 144, y - 59) > 8, 0xf0e8d2);
        Ridge(scene, 108, 16, 0.05f, 0.4f, 0x31265a, 0x4d3c7c);
        Ridge(scene, 122, 10, 0.08f, 2.1f, 0x241c48, 0x382c62);
        Pines(scene, 140, 0x171331);
        // The road leads into the dark, and the ember lights its nearest part.
        var patches = new Noise(6, 256);
        scene.Paint(
            (x, y) =>
            {
                var rough = patches.At(x, y * 3, 24);
                // The road winds with the sine and widens from about 9 to 46 pixels on each side.
                // The noise adds to the distance, so it only bites into the edges and never widens
                // the road.
                var (away, half) = (Abs(x - 85 - 14 * Sin(y * 0.035f)) + 6 * rough, 8 + (y - 140) * 0.24f);
                // Null leaves the pixel as it is, which keeps the sky, ridges and pines above row
                // 144.
                return y < 144 ? null
                    : away < half - 7 ? 0x3d3358u
                    : away < half ? 0x2f284cu
                    : rough > 0.55f ? 0x1f2640u
                    : 0x1a1d38u;
            }
        );
        var chance = new Chance(9);
        for (var i = 0; i < 130; i++)
            scene.Rect((int)chance.Between(0, Wide), (int)chance.Between(146, High), 1, i % 9 == 0 ? 1 : 2, i % 9 == 0 ? 0x8ce0d0u : 0x2c3854u);
        return scene;
    }

    static float Hypot(float x, float y) => Sqrt(x * x + y * y);

    /// <summary>Firelight in three rings.</summary>
    static Picture Halo() =>
        new Picture(84, 84).Paint(
            (x, y) =>
                Hypot(x - 42, y - 42) is < 42 and var away
                    ? new Ink(
                        0xff9a48,
                        away < 19 ? 76
                            : away < 30 ? 44
                            : 20
                    )
                    : null
        );

    static Picture Dawn()
    {
        var scene = new Picture(Wide, High).Steps(
            0,
            0,
            Wide,
            High,
            0x2b3c7a,
            0x3b5590,
            0x5276a6,
            0x7599b4,
            0xa3b8b4,
            0xd6cfa6,
            0xf6d88c,
            0xfbc36a,
            0xf2a352,
            0xc97a4e,
            0x8f5450
        );
        // The beams share their centre with the sun and come first, so the discs cover the point
        // where they meet.
        Beams(scene, 85, 178, 0xffe9a8);
        foreach (var (radius, ink) in new (float, Ink)[] { (34, 0xfbd27c), (27, 0xffe29a), (21, 0xfff4cc) })
            scene.Oval(85, 178, radius, radius, ink);
        Ridge(scene, 186, 14, 0.05f, 2.4f, 0xa86a5c, 0xe0a070);
        // Stands between the two ridges: in front of the far one, with its foot hidden by the near
        // one.
        Castle(scene, 30, 178, 0x7c4c58, 0xd08c64);
        Ridge(scene, 210, 10, 0.09f, 0.9f, 0x70434f, 0xa96856);
        Pines(scene, 232, 0x4b2e44);
        return scene;
    }

    static Picture Triumph()
    {
        var scene = new Picture(Wide, High).Steps(
            0,
            0,
            Wide,
            High,
            0x1c1a52,
            0x2a2470,
            0x3d3390,
            0x5646a8,
            0x7a5cba,
            0xa176c4,
            0xcc93c8,
            0xf0b6c0,
            0xffd9b8,
            0xe8a8a8,
            0x8c5a8c
        );
        Beams(scene, 85, 92, 0xb98ad0);
        Stars(scene, 9, 40, 110);
        var chance = new Chance(15);
        for (var i = 0; i < 90; i++)
            scene.Rect(
                (int)chance.Between(0, Wide),
                (int)chance.Between(0, High),
                2,
                i % 2 + 1,
                (i % 5) switch
                {
                    0 => Yellow[5],
                    1 => Red[4],
                    2 => Green[4],
                    3 => Blue[5],
                    _ => Ink.White,
                }
            );
        // Comes last, so the confetti, which is strewn over the full height, seems to fall behind
        // the hills.
        Ridge(scene, 232, 12, 0.06f, 1.2f, 0x6a4480, 0xa26c9c);
        return scene;
    }

    static void Stars(Picture scene, int seed, int count, int depth)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
            scene[(int)chance.Between(0, Wide), (int)(chance.Throw() * depth)] =
                i % 5 == 0 ? 0xfff6d8u
                : i % 2 == 0 ? 0xa89ed0u
                : 0x5d5492u;
    }

    /// <summary>Beams of light around a position, broken up where they thin out.</summary>
    static void Beams(Picture scene, float x, float y, uint ink) =>
        scene.Paint(
            (i, j) =>
            {
                var (dx, dy) = (i - x, j - y);
                var away = Sqrt(dx * dx + dy * dy);
                // The sine of 14 times the angle makes 14 beams around the circle, and the limit
                // of 0.35 leaves each a little narrower than the gap beside it.
                var beam = Sin(Atan2(dy, dx) * 14) > 0.35f;
                // Only every second pixel is set, like a chequerboard, and beyond 90 pixels only
                // those with an even column too, which is one in four. The sky shows through the
                // rest, so the beams fade without half-clear colours.
                return beam && away < 150 && ((int)i + (int)j) % 2 == 0 && (away < 90 || (int)i % 2 == 0) ? ink : null;
            }
        );

    static void Ridge(Picture scene, float middle, float swing, float stretch, float shift, Ink shade, Ink edge)
    {
        for (var x = 0; x < Wide; x++)
        {
            // The bracket stays between -0.6 and 1.3. For a middle of 210 and a swing of 10 the
            // top lies between rows 197 and 216.
            var top = (int)(middle - swing * (Sin(x * stretch + shift) * 0.6f + Abs(Sin(x * stretch * 2.3f + shift)) * 0.7f));
            scene.Rect(x, top, 1, High - top, shade).Rect(x, top, 1, 1, edge);
        }
    }

    static void Pines(Picture scene, int foot, Ink ink)
    {
        // The foot is also the seed, so moving the row up or down changes the heights of its
        // trees.
        var chance = new Chance(foot);
        for (var x = -4; x < Wide + 8; x += 9)
        {
            var high = chance.Between(26, 50);
            // Four triangles from the bottom up, each narrower. For a height of 40 the lowest has
            // its point at foot - 8 and is 20 wide, the highest at foot - 32 and is 8 wide. Trees
            // stand 9 apart, so their skirts overlap into a closed wood.
            for (var part = 0; part < 4; part++)
                scene.Polygon(
                    ink,
                    (x, foot + 8 - high * (0.4f + part * 0.2f)),
                    (x + 4 + 2 * (3 - part), foot + 10 - high * part * 0.2f),
                    (x - 4 - 2 * (3 - part), foot + 10 - high * part * 0.2f)
                );
        }
        scene.Rect(0, foot + 4, Wide, High - foot - 4, ink);
    }

    static void Castle(Picture scene, int x, int foot, Ink shade, Ink lit)
    {
        // Each block is given as its offset, width and height. All end 40 rows below the foot, in
        // Dawn at row 218, just under the lowest point that the near ridge can have.
        foreach (var (at, width, high) in new[] { (0, 26, 18), (3, 8, 40), (16, 7, 30), (9, 9, 25) })
        {
            // Its foot lies behind the nearer hills.
            scene.Rect(x + at, foot - high, width, high + 40, shade).Rect(x + at + width - 2, foot - high, 2, high + 40, lit);
            for (var tooth = 0; tooth < width; tooth += 3)
                scene.Rect(x + at + tooth, foot - high - 2, 2, 2, shade);
        }
        // The roof is centred on the tower at offset 3 and rests on its teeth at foot - 42, so it
        // must move with that tower.
        scene.Polygon(shade, (x + 1, foot - 42), (x + 7, foot - 56), (x + 13, foot - 42));
    }

    static Picture Cloud(int width, int height, int seed)
    {
        var stage = new Stage(width, height);
        var chance = new Chance(seed);
        // Nine balls run from side to side, and the outermost are cut to 0.68 of their size, which
        // tapers the cloud at both ends.
        for (var i = -4; i <= 4; i++)
            stage.Ball(i * width * 0.1f, chance.Between(-3, 2) - height * 0.1f, height * chance.Between(0.3f, 0.46f) * (1 - 0.08f * Abs(i)), 1.1f);
        return stage.Burn(Bone.As("cloud"), 3).Picture;
    }

    /// <summary>
    /// Each part is laid in black and then again one pixel smaller in its colour, which leaves the
    /// outline. The light tones are on the left and the dark ones on the right.
    /// </summary>
    static Picture Brazier() =>
        new Picture(54, 84)
            .Rect(19, 22, 16, 62, Black[0])
            .Rect(20, 22, 14, 62, Stone[2])
            .Rect(21, 22, 4, 62, Stone[3])
            .Rect(31, 22, 3, 62, Stone[1])
            .Rect(20, 40, 14, 2, Stone[1])
            .Rect(20, 60, 14, 2, Stone[1])
            .Rect(12, 76, 30, 8, Black[0])
            .Rect(13, 77, 28, 6, Stone[2])
            .Rect(13, 77, 28, 2, Stone[3])
            .Rect(35, 79, 6, 4, Stone[1])
            .Polygon(Black[0], (2, 5), (52, 5), (44, 21), (38, 25), (16, 25), (10, 21))
            .Polygon(DarkSteel[3], (4, 7), (50, 7), (43, 20), (37, 23), (17, 23), (11, 20))
            .Polygon(DarkSteel[4], (4, 7), (24, 7), (22, 23), (17, 23), (11, 20))
            .Rect(1, 2, 52, 5, Black[0])
            .Rect(2, 3, 50, 3, Gold[3])
            .Rect(2, 3, 50, 1, Gold[5])
            .Oval(27, 3, 20, 2, Fire[2]);

    /// <summary>A flag that hangs from a pole; the game moves it when it is shaken.</summary>
    static Picture Flag(Ramp cloth)
    {
        // The pole goes first, so the cloth hides it except at the top, in the notch and below.
        var flag = new Picture(30, 96).Rect(13, 0, 4, 96, Black[0]).Rect(14, 1, 2, 94, Gold[3]).Rect(2, 4, 26, 3, Black[0]).Rect(3, 5, 24, 1, Gold[4]);
        flag.Polygon(Black[0], (3, 7), (27, 7), (27, 66), (15, 56), (3, 66))
            .Polygon(cloth[3], (4, 7), (26, 7), (26, 63), (15, 54), (4, 63))
            .Polygon(cloth[4], (6, 7), (11, 7), (11, 56), (6, 60))
            .Polygon(cloth[2], (21, 7), (26, 7), (26, 63), (21, 59));
        return flag.Polygon(Gold[4], (15, 18), (18, 26), (25, 27), (19, 32), (21, 40), (15, 35), (9, 40), (11, 32), (5, 27), (12, 26));
    }

    static Picture Laurel()
    {
        var laurel = new Picture(92, 56);
        for (var side = -1; side < 2; side += 2)
        {
            for (var i = 0; i < 8; i++)
            {
                // The turn runs from 0.35 to 2.45. A branch starts near the middle at the bottom
                // (x = 59, y = 42), swings out to about 84 and comes back to 70 at the top, so the
                // wreath stays open there. side mirrors it about x = 46.
                var turn = 0.35f + i * 0.3f;
                var (x, y) = (46 + side * 38 * Sin(turn), 12 + 34 * Cos(turn - 0.5f) * 0.9f);
                laurel.Oval(x, y, 6.5f, 3.4f, Black[0]).Oval(x, y, 5.5f, 2.4f, Leaf[4]).Oval(x - 1, y - 1, 3, 1, Leaf[5]);
            }
        }
        return laurel;
    }

    /// <summary>
    /// The bright rim sits one pixel higher than the dark one below it, so a dark edge shows at the
    /// bottom and the badge looks thick. The raised oval on the face works as a gleam.
    /// </summary>
    static Picture Badge(Ramp rim, Ramp face) =>
        new Picture(56, 56)
            .Oval(28, 28, 28, 28, Black[0])
            .Oval(28, 28, 27, 27, rim[2])
            .Oval(28, 27, 26.5f, 26, rim[4])
            .Oval(28, 27, 24, 24, rim[3])
            .Oval(28, 28, 22.5f, 22.5f, Black[0])
            .Oval(28, 28, 21.5f, 21.5f, face[2])
            .Oval(28, 24, 19, 16, face[3]);
}
