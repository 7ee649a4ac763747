/*
 * Paints a dark road as a background scene with trees, plus separate sprites for lamp posts,
 * light, smoke, eyes and two dancing goblins. Plan registers them all, and some names are put
 * together from a prefix and a size or index, so a search for a full name such as lit_small finds
 * nothing here. The drawing methods are static and build a new Picture on each call. Horizon ties
 * the sky, the ridge, the ground and the road in Scene together.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The story's picture of the same road without its lamps, with goblins and glowing eyes in the dark.</summary>
public sealed class StoryDarkness : StoryPicture
{
    const int Horizon = 110;

    protected override void Plan()
    {
        Sprite("scene", Scene);
        Sprite("trees", Trees);
        foreach (var (name, size) in new[] { ("small", 0.5f), ("middle", 0.8f), ("large", 1.25f) })
        {
            Sprite("post_" + name, () => Post(size, false));
            Sprite("lit_" + name, () => Post(size, true));
        }
        Sprite("glow", () => Glow(40, 0xffb84c, 96, 5));
        Sprite("pool", () => Pool(46, 15));
        Run("puff", 8, static t => new Stage(28, 40, 10).Puffs(Black, 0.1f + 0.85f * t, 5, 6, 2, 18, 5, 12, 0.5f).Picture);
        for (var i = 0; i < 4; i++)
        {
            // Half-heights of the lids per frame come from this table: two frames wide open, one
            // half closed, one nearly shut. It is read into a local because a lambda that captured
            // i would see the loop's shared counter and not this frame's value.
            var open = new[] { 5, 5, 3, 1 }[i];
            Sprite($"eyes_{i}", () => Eyes(open));
        }
        Run("goblin", 8, static t => Goblin(t, false));
        Run("ruffian", 8, static t => Goblin(t, true));
    }

    static Picture Scene()
    {
        var scene = new Picture(Wide, High);
        scene.Steps(0, 0, Wide, Horizon + 4, 0x0e0d24, 0x12112c, 0x171535, 0x1d1a3f, 0x251f48, 0x2e2650);
        Stars(scene, 6, 50, 80);
        Ridge(scene, Horizon - 12, 12, 0.06f, 1.4f, 0x1c1a3c, 0x3a2f5c);
        // Painted after the ridge, so the ground covers whatever of the sky and ridge lies below
        // the horizon.
        scene.Steps(0, Horizon, Wide, High - Horizon, 0x242446, 0x202242, 0x1d203e, 0x1a1e3a, 0x171b36, 0x141832);
        for (var y = Horizon; y < High; y++)
        {
            var way = (y - Horizon) / (float)(High - Horizon);
            // The bend fades out towards the viewer, where the road is centred on column 85, while
            // its half width grows from 2 to nearly 64. Halfway down (way 0.5) the middle is near
            // 90 and the half width about 27.
            var (middle, half) = (85 + MathF.Sin(way * 4.4f) * 13 * (1 - way), 2 + MathF.Pow(way, 1.3f) * 62);
            for (var x = 0; x < Wide; x++)
            {
                var aside = (x + 0.5f - middle) / half;
                if (MathF.Abs(aside) < 1)
                    scene[x, y] =
                        MathF.Abs(aside) > 0.92f ? 0x211c38u
                        : aside < -0.4f ? 0x4a3a58u
                        : aside < 0.4f ? 0x554260u
                        : 0x40334fu;
            }
        }
        var chance = new Chance(12);
        for (var i = 0; i < 150; i++)
        {
            // The square root crowds the stones towards the near end: half of all even throws land
            // beyond 0.7. Their size grows with the same value.
            var way = MathF.Sqrt(chance.Throw());
            var (x, y) = ((int)(85 + chance.Between(-0.8f, 0.8f) * (2 + way * 60)), Horizon + 4 + (int)(way * 180));
            scene.Rect(x, y, 1 + (int)(way * 5), 1 + (int)(way * 1.6f), i % 2 == 0 ? 0x67506au : 0x372c48u);
        }
        return scene;
    }

    static Picture Trees()
    {
        var picture = new Picture(200, 260);
        // Listed from far to near, as later trees cover earlier ones. The dark share rises with
        // size, from 0.684 at 0.4 to 0.756 at 1.6, so near trees stand out as darker shapes.
        foreach (
            var (x, y, size, seed) in new[]
            {
                (72, 92, 0.4f, 2),
                (132, 92, 0.42f, 3),
                (56, 102, 0.56f, 4),
                (148, 104, 0.6f, 5),
                (40, 120, 0.8f, 6),
                (164, 124, 0.84f, 7),
                (20, 152, 1.1f, 8),
                (184, 158, 1.2f, 9),
                (2, 206, 1.55f, 10),
                (200, 216, 1.6f, 11),
            }
        )
            Plant(picture, x, y, seed, size, true, (colour, _, _) => Mix(colour, 0x14142e, 0.66f + 0.06f * size));
        return picture;
    }

    /// <summary>
    /// Lit and unlit posts use the same canvas, scale and angle, so one can replace the other in
    /// place. Only the glass, its glow and the night tint differ.
    /// </summary>
    static Picture Post(float size, bool lit) =>
        Lit(
            Figure(
                50,
                130,
                figure =>
                {
                    var s = figure.At(default, null, size);
                    s.Part().Cone(V(0, 0.05f, 0), V(0, 1.5f, 0), 0.055f, 0.045f, DarkSteel);
                    s.Part().Drum(V(0, 0, 0), V(0, 0.12f, 0), 0.14f, 0.09f, DarkSteel);
                    var glass = s.Part().Drum(V(0, 1.5f, 0), V(0, 1.78f, 0), 0.1f, 0.15f, lit ? Ramps.Fire : Navy);
                    if (lit)
                        glass.Glow(5);
                    s.Part().Drum(V(0, 1.78f, 0), V(0, 1.92f, 0), 0.19f, 0.03f, DarkSteel);
                },
                0,
                8
            ),
            (colour, _, _) => Mix(colour, 0x1a1838, lit ? 0.15f : 0.45f)
        );

    static Picture Pool(int halfWidth, int halfHeight)
    {
        var pool = new Picture(2 * halfWidth, 2 * halfHeight);
        // Goes from the largest oval to the smallest, since a later one would otherwise hide the
        // rest. For a half width of 46 the rings are 46, 34.5, 23 and 11.5 wide, with opacity 22,
        // 40, 58 and 76.
        for (var ring = 0; ring < 4; ring++)
            pool.Oval(halfWidth, halfHeight, halfWidth * (1 - ring / 4f), halfHeight * (1 - ring / 4f), new Ink(0xffa84c, 22 + 18 * ring));
        return pool;
    }

    static Picture Eyes(int open)
    {
        var eyes = new Picture(17, 7);
        foreach (var x in new[] { 3.5f, 13.5f })
            eyes.Oval(x, 3.5f, 3.4f, open / 2f + 0.4f, 0xc8741c).Oval(x, 3.5f, 2.8f, open / 2f, 0xffd84a);
        // The pupils are 3 rows high, which just fits an opening of 3; at 1 they would stick out
        // over the lids, so they are left out.
        return open > 2 ? eyes.Rect(3, 2, 1, 3, 0x1a0f1e).Rect(13, 2, 1, 3, 0x1a0f1e) : eyes;
    }

    /// <summary>
    /// The second goblin dances half a loop behind, faces the other way and has its green skin
    /// swapped for red. The type needs its Forge prefix here because this method has the same name.
    /// </summary>
    static Picture Goblin(float t, bool other)
    {
        var picture = Figure(
            84,
            84,
            s => Forge.Goblin.Build(s.At(default, null, 1.7f), Forge.Goblin.Dance(other ? (t + 0.5f) % 1 : t), Ease.Wave(t * 2)),
            other ? 20 : -20,
            18,
            8
        );
        return Lit(other ? picture.Recoloured(GreenSkin, RedSkin) : picture, static (colour, _, _) => Mix(colour, 0x1e1c48, 0.36f));
    }
}
