/*
 * Paints the whole map once and cuts it into tiles, and builds four locked walls from solids. Draw
 * lays the ground, then collects plants and the castle as delayed drawings, so that it can sort
 * them by height before any is put down. Road and stops fix the course that both the ground and
 * the planting follow. Positions count upwards from the lower edge and sideways from the middle,
 * while picture rows count downwards, so a height y becomes row High - y.
 */
using static System.MathF;
using static Emberway.Forge.Landmarks;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The adventure map: one long picture of the road, cut into one tile for each land, with the last land on top. The road runs through the positions
/// of the lands and areas in levels/map.txt, which are counted from the middle of the picture's lower edge.
/// </summary>
public sealed class MapAtlas : Atlas
{
    const int Wide = 170;
    const int Tile = 240;
    const int High = 3 * Tile;

    /// <summary>
    /// Must stay in rising order of Y, because Road walks up the list. The first and last stops lie
    /// outside the picture, at -20 and 740, so they only steer the road at its ends.
    /// </summary>
    static readonly (float X, float Y)[] stops =
    [
        (0, -20),
        (-30, 50),
        (32, 122),
        (-18, 192),
        (2, 240),
        (34, 290),
        (-32, 362),
        (22, 434),
        (0, 480),
        (-32, 520),
        (30, 582),
        (-4, 644),
        (0, 740),
    ];

    /// <summary>
    /// The tiles share this one picture, which is drawn when the first of them asks for it.
    /// </summary>
    readonly Lazy<Picture> whole = new(Draw);

    protected override void Plan()
    {
        for (var i = 0; i < 3; i++)
        {
            // A copy for each pass: the lambda would otherwise see the final value of i. Rows
            // count from the top, so map1 is the last land (heights 480 to 720) and map3 the
            // first.
            var top = i * Tile;
            Sprite($"map{i + 1}", () => whole.Value.Crop(0, top, Wide, Tile));
        }
        Sprite("wall1", () => Wall(Palisade));
        Sprite("wall2", () => Wall(Palisade));
        Sprite("wall3", () => Wall(Masonry));
        Sprite("wall4", () => Wall(Thorns));
    }

    /// <summary>The x position of the road's middle at the given height.</summary>
    static float Road(float y)
    {
        var i = 0;
        // Stops at the last pair at the latest, so i + 1 stays in range. The clamp then holds the
        // road at the end stop for heights beyond the list.
        while (i < stops.Length - 2 && stops[i + 1].Y < y)
            i++;
        var (from, to) = (stops[i], stops[i + 1]);
        return from.X + (to.X - from.X) * Ease.InOut(Math.Clamp((y - from.Y) / (to.Y - from.Y), 0, 1));
    }

    static Picture Draw()
    {
        var map = new Picture(Wide, High);
        Ground(map);
        var things = new List<(float Y, Action<Picture> Put)>();
        var chance = new Chance(7);
        for (var y = -8f; y < High + 20; y += 9)
        {
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // Planting starts at least 27 from the road's middle, which leaves the road and
                // its verge free.
                for (var away = 27 + chance.Between(0, 9); away < 130; away += chance.Between(15, 27))
                {
                    var (x, low) = (Road(y) + side * away + chance.Between(-3, 3), y + chance.Between(-5, 5));
                    // Up to 98 from the middle is allowed, though the picture ends at 85, so
                    // plants are cut by its edge. Around a stop more room is kept below (26) than
                    // above (13), because a thing that stands lower reaches up over the stop. The
                    // throw is only made for an x within bounds, so a change to the bounds shifts
                    // all later draws.
                    if (Abs(x) > 98 || chance.Throw() < 0.34f || stops.Any(stop => Abs(stop.X - x) < 25 && low - stop.Y is > -26 and < 13))
                        continue;
                    var (seed, kind) = ((int)chance.Between(0, 40), chance.Throw());
                    things.Add((low, picture => Stand(picture, x, low, 11, s => Plant(s, low, seed, kind))));
                }
            }
        }
        things.Add((660, picture => Stand(picture, -4, 660, 26, s => Castle(s.At(V(0, 0, 0), null, 0.52f)))));
        // The highest on the map is the farthest away and goes first; nearer things, and their
        // shades, then cover it. The castle is in the same list for this reason.
        foreach (var (_, put) in things.OrderByDescending(thing => thing.Y))
            put(map);
        return map;
    }

    static void Ground(Picture map)
    {
        var (patches, grain) = (new Noise(5, 256), new Noise(9, 256));
        map.Paint(
            (i, j) =>
            {
                var (x, y) = (i - Wide / 2f, High - j);
                var soft = grain.At(i, j, 40);
                // The border between two lands is blurred over a few rows.
                var land = Land(y + 14 * (soft - 0.5f));
                var away = Abs(x - Road(y)) + 5 * (grain.At(i, j, 26) - 0.5f);
                foreach (var (stopX, stopY) in stops.AsSpan(1, stops.Length - 2))
                {
                    // Stops on the border of two lands, at 240 and 480, get no clearing. With soft
                    // at 0.5, a clearing reaches 13 pixels sideways, since 13 - 6 + 1.5 is 8.5,
                    // but under 10 up and down, as 1.35 flattens it.
                    if (stopY % Tile != 0)
                        away = Min(away, Sqrt(Pow(x - stopX, 2) + Pow((y - stopY) * 1.35f, 2)) - 6 + 3 * soft);
                }
                // The road ends at the castle, which stands at 660; above it there is only grass.
                if (y > 662)
                    away = 99;
                if (away < 8.5f)
                    return land.Road[
                        away > 7 ? 0
                        : grain.At(i, j, 64) > 0.72f ? 3
                        : away < 3.4f ? 2
                        : 1
                    ];
                if (away < 10)
                    return land.Grass[0];
                var tone = patches.At(i, j * 1.4f, 12) + 0.25f * soft;
                return land.Grass[
                    tone < 0.42f ? 0
                    : tone < 0.74f ? 1
                    : 2
                ];
            }
        );
        var chance = new Chance(3);
        for (var i = 0; i < 900; i++)
        {
            var (x, y) = ((int)chance.Between(0, Wide), (int)chance.Between(0, High));
            if (Abs(x - Wide / 2f - Road(High - y)) < 15)
                continue;
            var land = Land(High - y);
            map.Rect(x, y, 1, 2, land.Grass[3]);
            if (i % 7 == 0)
                map.Rect(x + 2, y, 1, 1, land.Flower[i % 3]);
        }
    }

    /// <summary>
    /// The places in the arrays have fixed uses. Grass 0 to 2 are the ground, with 0 also for verge
    /// and shade, and 3 is for tufts; Road runs from edge to middle, with 3 for specks; Flower
    /// needs three colours.
    /// </summary>
    sealed record Look(uint[] Grass, uint[] Road, uint[] Flower);

    static readonly Look meadow = new([0x3a6b45, 0x47804a, 0x569150, 0x74ac58], [0x7c5638, 0xa97c4c, 0xc39a62, 0x8f6740], [0xffe08a, 0xf6f0e0, 0xf092ac]);
    static readonly Look ruins = new([0x4e5c48, 0x5e6d50, 0x70805a, 0x8d9a62], [0x565468, 0x83839a, 0xa0a2b0, 0x6c6c82], [0xd8b04c, 0xb8c48a, 0xd8e0d0]);
    static readonly Look wood = new([0x1f2f4c, 0x263c56, 0x2f4c60, 0x477474], [0x41365c, 0x5f5078, 0x7a688c, 0x4f4269], [0xffd45c, 0x8ce0d0, 0xc890e8]);

    static Look Land(float y) =>
        y < Tile ? meadow
        : y < 2 * Tile ? ruins
        : wood;

    /// <summary>A tree, rock or other thing beside the road, at less than half of its size in the game.</summary>
    static void Plant(Solids s, float y, int seed, float kind)
    {
        // One throw, kind, picks both the thing and its variant. In the first land 0.8 gives a
        // bush with pink, 0.9 one with yellow.
        s = s.At(V(0, 0, 0), null, 0.42f);
        if (y < Tile)
        {
            if (kind < 0.5f)
                Oaks.Tree(s, seed, 0.95f, Leaf);
            else if (kind < 0.76f)
                Pines.Tree(s, seed, 1);
            else
                Bushes.Bush(s, seed, 1.5f, Leaf, kind < 0.88f ? Pink : Yellow);
            return;
        }
        if (y < 2 * Tile)
        {
            if (kind < 0.3f)
                Ruins.Pillar(s, kind < 0.17f ? 1.55f : 0.8f, kind < 0.17f);
            else if (kind < 0.45f)
                Rocks.Boulder(s, seed, 1.3f, seed % 3);
            else if (kind < 0.62f)
                Ruins.Rubble(s.At(V(0, 0, 0), null, 1.6f), seed);
            else if (kind < 0.86f)
                Oaks.Tree(s, seed, 0.85f, Ivy);
            else
                Bushes.Bush(s, seed, 1.4f, Ivy, Red);
            return;
        }
        if (kind < 0.62f)
            Pines.Tree(s, seed, 0.95f + kind * 0.4f);
        else if (kind < 0.8f)
            Lantern(s);
        else
            Bushes.Bush(s, seed, 1.4f, Ivy, Ice);
    }

    static void Stand(Picture map, float x, float y, float shade, Action<Solids> build)
    {
        var (left, low) = ((int)(x + Wide / 2f), (int)(High - y));
        // The shade lies flat, three pixels to the right, and must come before the thing that
        // stands on it.
        map.Where((i, j) => Pow((i - left - 3) / shade, 2) + Pow((j - low) / (shade * 0.42f), 2) < 1, Land(y).Grass[0]);
        var solids = new Solids(0, 34);
        build(solids);
        // The solids' origin is drawn at (60, 96), so the offset brings it to the spot on the map.
        map.Stamp(Camera.Draw(solids, 120, 110, 60, 96), left - 60, low - 96);
    }

    static Picture Wall(Action<Solids> build)
    {
        var solids = new Solids(0, 30);
        build(solids);
        return Camera.Draw(solids, 132, 60, 66, 48);
    }

    static void Palisade(Solids s)
    {
        for (var i = -9; i <= 9; i++)
        {
            // The remainder is negative left of the middle, so the heights run from 0.62 to 0.94.
            var high = 0.78f + 0.08f * (i * 7 % 3);
            s.Part().Cone(V(i * 0.195f, 0, 0), V(i * 0.195f, high, 0), 0.105f, 0.1f, Wood).Lit(0.05f * (i % 2));
            s.Cone(V(i * 0.195f, high, 0), V(i * 0.195f, high + 0.2f, 0), 0.1f, 0.01f, Wood).Lit(0.1f);
        }
        foreach (var y in (ReadOnlySpan<float>)[0.24f, 0.62f])
            s.Part().Drum(V(-1.85f, y, 0.12f), V(1.85f, y, 0.12f), 0.05f, 0.05f, Leather);
        Seal(s);
    }

    static void Masonry(Solids s)
    {
        for (var i = -3; i <= 3; i++)
        {
            // Adding 20 gives the seven pieces the seeds 17 to 23, so each has its own.
            Ruins.Wall(s.At(V(i * 0.5f, 0, 0)), i + 20, 0.86f, false);
            s.Part().Box(V(i * 0.5f, 0.93f, 0), V(0.12f, 0.1f, 0.14f), OldStone, 0.02f).Lit(0.06f);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Ruins.Pillar(s.Part().At(V(1.85f * side, 0, 0.05f), null, 0.8f), 1.3f, true);
        Seal(s);
    }

    static void Thorns(Solids s)
    {
        for (var i = 0; i < 26; i++)
        {
            var (x, lean) = (-1.8f + i * 0.144f, 0.5f * Sin(i * 2.4f));
            s.Part().Cone(V(x, 0, 0.1f * Sin(i)), V(x + lean, 0.85f + 0.2f * Sin(i * 1.7f), 0), 0.09f, 0.02f, i % 2 == 0 ? Purple : Ivy);
            // The thorn starts at half the lean and a height of 0.45, about the middle of its
            // stem, and must follow if the stem changes.
            s.Part().Cone(V(x + lean * 0.5f, 0.45f, 0.05f), V(x + lean * 0.5f + 0.16f, 0.6f, 0.1f), 0.035f, 0.004f, Pink);
        }
        Seal(s);
    }

    /// <summary>The lock shows that the way can be opened later.</summary>
    static void Seal(Solids s)
    {
        // The lock lies at a z of about 0.3, in front of the rails at 0.12, and its keyhole
        // farther out still, so that neither is hidden.
        s.Part().Hoop(V(0, 0.66f, 0.3f), 0.12f, 0.035f, Steel, Turn(90));
        s.Part().Box(V(0, 0.44f, 0.32f), V(0.2f, 0.17f, 0.06f), Gold, 0.03f);
        s.Pixels(V(0, 0.47f, 0.45f), Ink.Black, 2, 3, 0.3f);
    }
}
