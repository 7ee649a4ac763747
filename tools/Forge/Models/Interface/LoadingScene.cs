/*
 * Paints the dusk landscape in one picture and draws the title as a sprite of its own. Scene calls
 * its layers from far to near, and each covers the lower end of those before it, so their order
 * matters: the meadow, for one, hides the feet of the hills and of the beacon's mound. RoadMiddle
 * and RoadHalf give the shape of the road to the road itself, its stones and the embers, which
 * keeps the three together. Each scattered layer has a Chance with its own seed, so a change in
 * one leaves the others as they are.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;

namespace Emberway.Forge;

/// <summary>The background of the loading screen: the road at dusk, the beacon at its end, and the game's title.</summary>
public sealed class LoadingScene : Atlas
{
    const int Wide = 170;
    const int High = 300;
    const int Horizon = 152;

    /// <summary>
    /// The dusk ramps are made once from the daylight ramps; Tree then swaps one for the other in
    /// the finished picture.
    /// </summary>
    static readonly Ramp DuskPine = Pine.In("dusk", Dusk);
    static readonly Ramp DuskBark = Bark.In("dusk", Dusk);

    protected override void Plan()
    {
        Sprite("scene", Scene);
        Sprite("logo", () => Title.Draw("EMBERWAY"));
    }

    /// <summary>Changes a colour for the light at dusk: less green, and warmer.</summary>
    static uint Dusk(uint colour)
    {
        var (red, green, blue) = (colour >> 16 & 255, colour >> 8 & 255, colour & 255);
        // Mixes each channel with a fixed dusk tone, in whole numbers. White gives red (255 * 66 +
        // 884) / 100 = 177, green 149 and blue 206, so no channel can run over into its neighbour.
        return (red * 66 + 26 * 34) / 100 << 16 | (green * 56 + 20 * 34) / 100 << 8 | (blue * 74 + 52 * 34) / 100;
    }

    static Picture Scene()
    {
        var scene = new Picture(Wide, High);
        Sky(scene);
        Hills(scene);
        Beacon(scene);
        Meadow(scene);
        Road(scene);
        Woods(scene);
        return scene;
    }

    static void Sky(Picture scene)
    {
        scene.Steps(0, 0, Wide, Horizon, 0x15132e, 0x1b1839, 0x231d47, 0x2f2456, 0x402c66, 0x573571, 0x743f74, 0x974a6c, 0xbd5a5c, 0xde7a4e, 0xf4a557);
        var chance = new Chance(11);
        for (var i = 0; i < 60; i++)
        {
            // The product of two throws crowds the stars towards the top: about 85 of 100 fall in
            // the upper 50 rows, away from the glow of the sun.
            var (x, y) = ((int)chance.Between(0, Wide), (int)(chance.Throw() * chance.Throw() * 100));
            scene[x, y] =
                i % 5 == 0 ? 0xfff6d8u
                : i % 2 == 0 ? 0x8f86c0u
                : 0x5d5492u;
        }
        // The largest disc comes first, or it would hide the smaller ones. The meadow later covers
        // what hangs below the horizon.
        foreach (var (radius, ink) in new (float, Ink)[] { (40, 0xf0944f), (33, 0xf7b060), (26, 0xffd07a), (21, 0xfff0b4) })
            scene.Oval(85, Horizon - 4, radius, radius, ink);
        Cloud(scene, 16, 92, 44, 0x8a4670, 0xb25a68);
        Cloud(scene, 118, 80, 50, 0x6c3c72, 0x964c70);
        Cloud(scene, 128, 112, 34, 0xcf6c56, 0xf09a5c);
        Cloud(scene, 6, 118, 30, 0xcf6c56, 0xf09a5c);
    }

    static void Cloud(Picture scene, int x, int y, int width, Ink shade, Ink light)
    {
        scene.Plate(x, y, width, 3, 1, shade).Plate(x + width / 5, y - 2, width / 2, 3, 1, shade);
        // The light goes on the lowest row of each plate, since the sun stands below the clouds.
        scene.Rect(x + 2, y + 2, width - 6, 1, light).Rect(x + width / 5 + 2, y, width / 3, 1, light);
    }

    static void Hills(Picture scene)
    {
        Ridge(scene, 132, 13, 0.055f, 1.1f, 0x6a3a6c, 0x8f4a6a);
        Ridge(scene, 143, 9, 0.083f, 4.0f, 0x45295a, 0x653764);
    }

    static void Ridge(Picture scene, float middle, float swing, float stretch, float shift, Ink shade, Ink edge)
    {
        for (var x = 0; x < Wide; x++)
        {
            // The bracket lies between -0.6 and 1.3, so the far ridge (middle 132, swing 13) keeps
            // its top between rows 115 and 139. The factor 2.3 keeps the two waves from falling
            // into step.
            var top = (int)(middle - swing * (Sin(x * stretch + shift) * 0.6f + Abs(Sin(x * stretch * 2.3f + shift)) * 0.7f));
            scene.Rect(x, top, 1, Horizon + 8 - top, shade);
            scene[x, top] = edge;
        }
    }

    /// <summary>The beacon at the end of the road: a tower with a fire on top.</summary>
    static void Beacon(Picture scene)
    {
        scene.Polygon(0x2e1f48, (56, 162), (70, 146), (79, 141), (92, 141), (101, 146), (116, 162));
        scene.Rect(80, 104, 11, 40, 0x2a1c42).Rect(80, 104, 2, 40, 0x5a3460).Rect(78, 100, 15, 5, 0x2a1c42).Rect(78, 100, 15, 1, 0x7c4264);
        // Four teeth of three pixels with gaps of one fill the 15 pixels of the parapet exactly.
        for (var x = 78; x < 93; x += 4)
            scene.Rect(x, 97, 3, 3, 0x2a1c42);
        scene.Rect(84, 113, 2, 4, 0xffc850).Rect(87, 124, 2, 3, 0xff8a2c).Rect(84, 136, 4, 8, 0x140e24);
        scene.Oval(85.5f, 86, 17, 17, 0x8a4772).Oval(85.5f, 87, 12, 12, 0xb25c66);
        Flame(scene, 85, 98, 21);
    }

    static void Flame(Picture scene, int x, int foot, int high)
    {
        // Four flames share one foot, each shorter and of a higher tone than the last, so the hot
        // core is drawn on top.
        foreach (var (part, tone) in new[] { (1f, 2), (0.78f, 3), (0.56f, 4), (0.34f, 5) })
        {
            var tall = high * part;
            // Here up runs from 0 at the foot to 1 at the tip. The flame is widest a third of the
            // way up, where a height of 21 gives about 8 pixels to each side, and the sway grows
            // with up, so the foot stays in place.
            scene.Where(
                (i, j) =>
                    (foot - j) / tall is > 0 and < 1 and var up && Abs(i - x - 0.5f - Sin(up * 5) * up * 2) < tall * (Sqrt(up) * (1 - up) * 0.86f + 0.05f),
                Fire[tone]
            );
        }
    }

    static void Meadow(Picture scene)
    {
        scene.Steps(0, Horizon + 6, Wide, High - Horizon - 6, 0x47395a, 0x3d3856, 0x343953, 0x2c3a50, 0x26394c, 0x213547, 0x1d3042, 0x192a3c, 0x162436);
        var chance = new Chance(5);
        for (var i = 0; i < 420; i++)
        {
            var (x, y) = ((int)chance.Between(0, Wide), (int)chance.Between(Horizon + 8, High));
            // Tufts lengthen towards the viewer: one pixel at the horizon, two from row 214 and
            // three from row 276.
            var near = (y - Horizon) / (float)(High - Horizon);
            scene.Rect(x, y, 1 + (int)(near * 2.4f), 1, i % 3 == 0 ? 0x5b5a6au : 0x31485au);
        }
    }

    /// <summary>
    /// Both road functions take way from 0 at the far end to 1 at the lower edge. The bend vanishes
    /// at 0, so the road starts at x = 85, below the beacon's door.
    /// </summary>
    static float RoadMiddle(float way) => 85 + Sin(way * 5.4f) * 17 * way * (1.25f - way);

    static float RoadHalf(float way) => 2.2f + Pow(way, 1.45f) * 44;

    static void Road(Picture scene)
    {
        for (var y = Horizon + 6; y < High; y++)
        {
            var way = (y - Horizon - 6) / (float)(High - Horizon - 6);
            var (middle, half) = (RoadMiddle(way), RoadHalf(way));
            for (var x = 0; x < Wide; x++)
            {
                // The place across the road, from -1 at its left edge to 1 at its right, so the
                // tones widen with the road. At the far end the half width of 2.2 leaves four
                // pixels, 83 to 86.
                var aside = (x + 0.5f - middle) / half;
                if (Abs(aside) < 1)
                    scene[x, y] =
                        Abs(aside) > 0.9f ? 0x3c2a44u
                        : aside < -0.45f ? 0x8a5a5cu
                        : aside < 0.35f ? 0xa66f60u
                        : 0x74495au;
            }
        }
        var chance = new Chance(23);
        for (var i = 0; i < 130; i++)
        {
            // The root moves stones towards the viewer: three of four get a way above 0.5.
            var way = Sqrt(chance.Throw());
            var y = Horizon + 8 + (int)(way * (High - Horizon - 10));
            var x = (int)(RoadMiddle(way) + RoadHalf(way) * chance.Between(-0.8f, 0.8f));
            var size = 1 + (int)(way * 4);
            scene.Rect(x, y, size, 1 + size / 3, i % 2 == 0 ? 0xc38a6cu : 0x63405au);
        }
        Embers(scene);
    }

    static void Embers(Picture scene)
    {
        var chance = new Chance(31);
        for (var i = 0; i < 46; i++)
        {
            var way = chance.Throw();
            // An ember rises above its place on the road by up to 4 rows far away and almost 30
            // close by. Its x still comes from way, the place it rose from.
            var y = Horizon + 4 + (int)(way * 140) - (int)chance.Between(0, 26 * way + 4);
            var x = (int)(RoadMiddle(way) + RoadHalf(way) * chance.Between(-1.25f, 1.25f));
            var size = way > 0.6f && i % 3 == 0 ? 2 : 1;
            scene.Rect(
                x,
                y,
                size,
                size,
                Fire[
                    i % 4 == 0 ? 5
                    : i % 4 == 1 ? 4
                    : 3
                ]
            );
        }
    }

    static void Woods(Picture scene)
    {
        foreach (
            var (x, y, size, seed) in new[]
            {
                (40, 168, 0.40f, 5),
                (128, 167, 0.38f, 6),
                (22, 174, 0.52f, 7),
                (146, 174, 0.5f, 8),
                (54, 172, 0.36f, 9),
                (116, 173, 0.4f, 2),
                (6, 186, 0.74f, 1),
                (163, 188, 0.78f, 3),
                (30, 194, 0.62f, 4),
                (142, 200, 0.7f, 12),
                (14, 222, 1.0f, 14),
                (160, 230, 1.1f, 15),
                (-4, 262, 1.5f, 16),
                (172, 274, 1.55f, 17),
            }
        )
        {
            // Trees are listed roughly from far to near, so the large ones at the sides cover the
            // small ones.
            scene.Oval(x + 5 * size, y - 1, 19 * size, 5 * size, 0x17182e);
            scene.Stamp(Tree(seed, size), x - 60, y - 132);
        }
    }

    static Picture Tree(int seed, float size)
    {
        var solids = new Solids(0, 20);
        Pines.Tree(solids, seed, size);
        return Camera.Draw(solids, 120, 140, 60, 132).Recoloured(Pine, DuskPine).Recoloured(Bark, DuskBark);
    }
}
