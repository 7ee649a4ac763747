/*
 * Draws the world map once, as a picture of 148 by 592 pixels, and cuts it into four sprites;
 * place signs and clouds are separate sprites to lay over it. Draw paints sea and land first, then
 * Wilds, Road and Compass on top. Map positions count upwards from the lower left while picture
 * rows count downwards, so each step converts with High - y. The stops array steers both the road
 * and the space that Wilds leaves free, and Coast serves both the shoreline and the distance kept
 * from it.
 */
using static System.MathF;
using static Emberway.Forge.Landmarks;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The old map of the whole world: drawn in ink on parchment and cut into squares from the bottom up, with the signs of its places and the clouds
/// that drift over it. The places have the positions from tuning/WorldMapDef.json, counted from the lower left corner.
/// </summary>
public sealed class WorldMap : Atlas
{
    const int Square = 148;
    const int Squares = 4;
    const int High = Square * Squares;
    const int PlaceSize = 30;
    const int PlaceFrames = 4;

    static readonly Ramp ink = new("map ink", 0x5c3434, 0x8a5844, 0xb88c62, 0xdcbc8a, 0xf0d8a8);
    static readonly Ramp water = new("map water", 0x4c6a78, 0x6c98a0, 0x94bcb4, 0xa8ccbc, 0xc4dcc4);

    /// <summary>The stops of the road from the town to the castle.</summary>
    static readonly (float X, float Y)[] stops =
    [
        (104, 36),
        (46, 78),
        (100, 124),
        (48, 174),
        (102, 222),
        (46, 270),
        (98, 320),
        (46, 372),
        (102, 422),
        (52, 476),
        (84, 540),
    ];

    /// <summary>
    /// Counted from the lower left like the stops; Draw turns it into a picture row, and Wilds
    /// compares it unturned.
    /// </summary>
    static readonly (float X, float Y) compass = (34, 34);

    /// <summary>
    /// Draw runs when a square first asks for the value, and all four squares are cut from that one
    /// picture, so their edges match.
    /// </summary>
    readonly Lazy<Picture> whole = new(Draw);

    protected override void Plan()
    {
        for (var i = 0; i < Squares; i++)
        {
            // Square 0 is the bottom of the map: its top row is 592 - 148 = 444, and square 3
            // starts at row 0.
            var top = High - (i + 1) * Square;
            Sprite($"world_map_{i}", () => whole.Value.Crop(0, top, Square, Square));
        }
        Place("town", (s, t) => Town(s, t));
        Place("lane", (s, t) => Oaks.Tree(s.At(V(0, 0, 0), Turn(0, 0, 2 * Ease.Wave(t))), 3, 0.9f, Leaf));
        Place("mill", (s, t) => Mill(s, 90 * t));
        Place("heath", (s, t) => Standing(s, t));
        Place("toll", (s, t) => TollBar(s.At(V(0, 0.02f * Ease.Wave(t), 0))));
        Place("arches", (s, t) => Archway(s, true));
        Place("court", (s, t) => Throne(s.At(V(0, 0, 0), null, 0.8f)));
        Place("wood", (s, t) => Lantern(s.At(V(0, 0, 0), Turn(0, 0, 3 * Ease.Wave(t)))));
        Place("orchard", (s, t) => Sunken(s, t));
        Place("mile", (s, t) => Mountain(s, t));
        Place("castle", (s, t) => Castle(s.At(V(0, 0, 0), null, 0.42f)));
        Sprite("cloud_0", () => Cloud(40, 20, (12, 12, 8), (21, 9, 9), (30, 13, 7)));
        Sprite("cloud_1", () => Cloud(30, 16, (10, 9, 6), (19, 8, 7)));
        Sprite("cloud_2", () => Cloud(48, 18, (10, 11, 6), (20, 8, 7), (30, 9, 7), (39, 12, 5)));
    }

    void Place(string name, Action<Solids, float> build)
    {
        for (var i = 0; i < PlaceFrames; i++)
        {
            // The cast avoids whole-number division, which would give 0 for each frame. t is 0,
            // 0.25, 0.5 and 0.75; it leaves out 1, which would repeat the first frame of a loop.
            var t = (float)i / PlaceFrames;
            Sprite($"place_{name}_{i}", () => Camera.Fit(PlaceSize, 0, 20, s => build(s, t)));
        }
    }

    static void Town(Solids s, float t)
    {
        foreach (var (x, z, roof) in new[] { (-0.3f, -0.1f, Tiles), (0.28f, -0.14f, Blue), (0.02f, 0.16f, Tiles) })
        {
            s.Part().Box(V(x, 0.16f, z), V(0.18f, 0.16f, 0.14f), Plaster, 0.02f);
            s.Part().Blade(V(x, 0.3f, z), V(x, 0.56f, z), V(0, 0, 1), 0.25f, 0.02f, roof);
            // Of the four frames, those at 0.25 and 0.5 show the Fire tone and the other two
            // Yellow, so the windows flicker once a loop.
            s.Pixels(V(x, 0.14f, z + 0.16f), t is > 0.2f and < 0.6f ? Fire[4] : Yellow[5], 2, 2, 0.3f);
        }
    }

    static void Standing(Solids s, float t)
    {
        foreach (var (x, high) in new[] { (-0.34f, 0.5f), (0, 0.78f), (0.32f, 0.42f) })
            s.Part().Cone(V(x, 0, 0), V(x, high, 0), 0.13f, 0.09f, OldStone);
        s.Part().Egg(V(-0.12f, 0.05f, 0.2f), V(0.2f, 0.08f, 0.08f), Purple).Lit(0.1f * Ease.Wave(t));
    }

    static void Sunken(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.05f, 0), 0.5f, 0.5f, water);
        s.Part().Cone(V(-0.05f, 0.02f, 0), V(0.05f, 0.5f, 0), 0.07f, 0.04f, Bark);
        s.Part().Egg(V(0.05f, 0.62f, 0), V(0.28f, 0.2f, 0.2f), Ivy);
        s.Part().Ball(V(0.3f, 0.2f + 0.06f * Ease.Wave(t), 0.2f), 0.07f, Venom).Glow(4);
    }

    static void Mountain(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.62f, 0), 0.56f, 0.15f, DarkLeather);
        s.Part().Drum(V(-0.4f, 0, 0.1f), V(-0.4f, 0.28f, 0.1f), 0.26f, 0.05f, DarkLeather);
        s.Part().Egg(V(0, 0.62f, 0), V(0.14f, 0.05f, 0.13f), Fire).Glow(4);
        // The cut to a whole number gives a glow of 3 in the first two frames and 4 in the last
        // two.
        s.Part().Cone(V(0.05f, 0.58f, 0.14f), V(0.18f, 0.2f, 0.42f), 0.05f, 0.03f, Fire).Glow(3 + (int)(2 * t));
        // The puff rises and swells over the loop, from radius 0.09 to 0.1275 in the last frame,
        // then starts again small at the summit.
        s.Part().Ball(V(0.06f * Ease.Wave(t), 0.8f + 0.1f * t, 0), 0.09f + 0.05f * t, GreyFur);
    }

    static Picture Cloud(int width, int height, params (float X, float Y, float Radius)[] puffs)
    {
        var cloud = new Picture(width, height);
        foreach (var (x, y, radius) in puffs)
            cloud.Oval(x, y, radius, radius * 0.85f, White[3]);
        // A second pass, so that no puff's shade covers a neighbour's light. The light ovals are
        // smaller and moved up and left, which leaves shade at the lower right. Radii need to be
        // above about 2.4, or the light oval's height drops to zero.
        foreach (var (x, y, radius) in puffs)
            cloud.Oval(x - 1, y - 1.5f, radius - 1.5f, radius * 0.85f - 2, White[5]);
        // Cuts the cloud's lower edge flat.
        return cloud.Where((_, y) => y > height - 4, Ink.None).Outline(White[2]);
    }

    /// <summary>The distance from the map's middle to the coast at the given height.</summary>
    static float Coast(float y, int side, Noise rough) =>
        61 + 7 * Sin(y * 0.021f + 2 * side) + 17 * (rough.At(y, 90 * side + 100, 40) - 0.5f) + 7 * (rough.At(y, 50 * side + 300, 130) - 0.5f);

    static Picture Draw()
    {
        var map = new Picture(Square, High);
        // Rough shapes the coast and is handed on to Wilds, which has to compute the very same
        // coastline; grain only speckles the surface.
        var (rough, grain) = (new Noise(11, 1024), new Noise(4, 256));
        map.Paint(
            (i, j) =>
            {
                var (x, y) = (i - Square / 2f, High - j);
                // Shore is the distance to the coast, positive on land and negative at sea. The
                // sign of x selects the left or right coastline, so the two sides differ.
                var shore = Coast(y, Math.Sign(x), rough) - Abs(x);
                // The lower and upper coasts are added by taking the smallest distance, so a pixel
                // is land only if it lies inside all of them.
                shore = Min(shore, Min(y - 8 - 5 * rough.At(i, 3, 40), High - 14 - y + 9 * rough.At(i, 9, 50)));
                var speck = grain.At(i, j, 64);
                // Outwards from land come an ink line up to 1.3 pixels wide, a band of water, a
                // thin second line around -4 that echoes the coast, then open sea with pen strokes
                // and a few light specks.
                if (shore < 0)
                    return shore > -1.3f ? ink[0]
                        : shore is > -4.6f and < -3.6f ? water[0]
                        : Wave(i, j) ? water[1]
                        : water[speck > 0.8f ? 4 : 3];
                // A rim of 2.5 pixels along the shore is darker; further in, rare high and low
                // noise values add light and dark specks to the parchment.
                return shore < 2.5f ? ink[2]
                    : speck > 0.88f ? ink[5]
                    : speck < 0.06f ? ink[3]
                    : ink[4];
            }
        );
        Wilds(map, rough);
        Road(map);
        // Compass expects a picture row, so the height is turned over here.
        Compass(map, (int)compass.X, High - (int)compass.Y);
        return map;
    }

    /// <summary>Short strokes in rows, like a sea drawn with a pen.</summary>
    static bool Wave(float x, float y) => (int)y % 7 == 3 && ((int)x + (int)y / 7 * 5) % 11 < 4;

    /// <summary>Little woods, hills and mountains between the places.</summary>
    static void Wilds(Picture map, Noise rough)
    {
        // One fixed sequence places everything. A change to the steps or to the number of throws
        // moves all the drawings that follow.
        var chance = new Chance(21);
        for (var y = High - 18; y > 16; y -= 11)
        {
            for (var x = 14f + chance.Between(0, 8); x < Square - 12; x += chance.Between(11, 17))
            {
                var away = x - Square / 2f;
                // Skips spots near the coast, around a stop, along the road and at the compass. A
                // stop keeps more room above than below: the one at (104, 36) clears x from 83 to
                // 125 and y from 22 to 58.
                if (
                    Coast(y, Math.Sign(away), rough) - Abs(away) < 11
                    || Array.Exists(stops, stop => Abs(stop.X - x) < 21 && y - stop.Y is > -14 and < 22)
                    || NearRoad(x, y)
                    || Abs(x - compass.X) + Abs(y - compass.Y) < 20
                )
                    continue;
                // Centres a drawing 9 letters wide on x and turns the height into a picture row.
                var (left, top) = ((int)x - 4, High - y - 6);
                // The first matching band wins: mountains above 420 and between 150 and 200, then
                // woods above 330 or below 60. Elsewhere a throw decides, and about half the spots
                // stay empty.
                if (y > 420 || y is > 150 and < 200)
                    map.Letters(left, top, "....a....\n...aoa...\n..aoo#a..\n.aooo##a.\nao.oo###a", ('a', ink[1]), ('#', ink[2]), ('o', ink[3]));
                else if (y is > 330 or < 60)
                    map.Letters(left, top, "...a...\n..a#a..\n..###..\n.a###a.\n...a...", ('a', ink[1]), ('#', Leaf[4]));
                else if (chance.Throw() < 0.5f)
                    map.Letters(left, top, ".aaa...\na##.a..\na###a..\n.aaa...\n..a....", ('a', ink[1]), ('#', Leaf[5]));
            }
        }
    }

    static bool NearRoad(float x, float y)
    {
        for (var i = 1; i < stops.Length; i++)
        {
            var ((ax, ay), (bx, by)) = (stops[i - 1], stops[i]);
            // Part is how far along the leg the nearest point lies, held between its two ends. For
            // the first leg, the point (75, 57) gives 0.5, its very middle. Neighbouring stops
            // must differ, as the divisor is the leg's squared length.
            var part = Math.Clamp(((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
            // 64 is 8 squared, compared without a root. The test uses the straight leg, and 8
            // leaves room for the bow of up to 5 that Road adds.
            if (Pow(x - ax - part * (bx - ax), 2) + Pow(y - ay - part * (by - ay), 2) < 64)
                return true;
        }
        return false;
    }

    /// <summary>A dashed red line between the places.</summary>
    static void Road(Picture map)
    {
        for (var i = 1; i < stops.Length; i++)
        {
            var ((ax, ay), (bx, by)) = (stops[i - 1], stops[i]);
            var length = Sqrt((bx - ax) * (bx - ax) + (by - ay) * (by - ay));
            for (var at = 0f; at < length; at += 0.5f)
            {
                // Each 6 units of road draw the steps from 0 to 3 and leave out those from 3.5 to
                // 5.5, which makes the dashes.
                if (at % 6 > 3.4f)
                    continue;
                // The bow is zero at both stops, so the legs meet there, and it changes sides with
                // each leg to make the road wind.
                var bow = 5 * Sin(PI * at / length) * (i % 2 == 0 ? 1 : -1);
                var (x, y) = (ax + (bx - ax) * at / length, ay + (by - ay) * at / length + bow);
                map.Rect((int)x, High - (int)y, 2, 2, Red[3]);
            }
        }
    }

    /// <summary>
    /// Takes picture pixels, so y - 10 points up. The red needle comes last and covers the upper
    /// half of the ink cross except for a thin rim.
    /// </summary>
    static void Compass(Picture map, int x, int y) =>
        map.Polygon(ink[0], (x, y - 10), (x + 3, y), (x, y + 10), (x - 3, y))
            .Polygon(ink[0], (x - 10, y), (x, y - 3), (x + 10, y), (x, y + 3))
            .Polygon(Red[3], (x, y - 9), (x + 2, y), (x - 2, y));
}
