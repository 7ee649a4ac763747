/*
 * Paints a sunrise landscape in layers and the hero's movements in front of it: tying a shoe,
 * rising, standing and running off. Plan registers the sprites; each hero frame passes a Pose
 * through Hero, which draws the figure and gives it the warm tint of Morning, also used for the
 * stone. The runs are meant to join, so the pose and turn at the end of one must match the start
 * of the next. The landscape methods each return a new Picture, and the only shared data is
 * constant.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The story's picture of the next morning: the hero ties a shoe by the road.</summary>
public sealed class StoryDawn : StoryPicture
{
    const int Horizon = 128;
    static readonly Stature Tall = new() { ChinUp = 16 };

    protected override void Plan()
    {
        Sprite("sky", Sky);
        // The disc is centred at 46 because that is the radius given to the glow.
        Sprite("sun", () => Glow(46, 0xffe08c, 150, 5).Oval(46, 46, 17, 17, 0xfff6c8));
        Sprite("hills", Hills);
        Sprite("meadow", Meadow);
        Sprite("oak", () => Tree(3, 1.7f, false, static (colour, x, _) => Mix(colour, x > 60 ? 0xffc07cu : 0x5a4a7cu, 0.2f)));
        Sprite("stone", () => Morning(Figure(52, 36, static s =>
                {
                    s.Part().Egg(V(0, 0.24f, 0), V(0.62f, 0.32f, 0.36f), OldStone);
                    s.Egg(V(0.42f, 0.16f, 0.1f), V(0.3f, 0.22f, 0.28f), OldStone);
                })));
        Run("tying", 8, static t => Hero(Tying(t), 0.05f * Wave(t), true, -28));
        for (var i = 0; i < 6; i++)
        {
            // Dividing by 5 for 6 frames makes t reach both 0 and 1. The first frame is therefore
            // exactly Tying(0) at turn -28 and the last Pose.Stand(0) at turn -18, the values used
            // by the tying and standing runs; change them together.
            var t = i / 5f;
            Sprite($"rising_{i}", () =>
                Hero(Pose.Keys(t, (0, Tying(0)), (0.35f, Up(0.3f)), (0.7f, Up(0.12f)), (1, Pose.Stand(0))), 0.3f * Hop(t), true, -28 + 10 * t)
            );
        }
        Run("standing", 8, static t => Hero(Pose.Stand(t) with { Head = V(-12, 0, 0) }, 0.08f * Wave(t), true, -18));
        Run("running", 8, static t => Hero(Pose.Walk(t, 0.9f) with { Chest = V(12, 0, 0) }, 0.8f + 0.15f * Wave(t * 2), true, 176, 1.5f));
        // The same movement as the run above at size 0.9 in place of 1.5. Any change to the stride
        // belongs in both, or the hero changes gait in the distance.
        Run("far", 8, static t => Hero(Pose.Walk(t, 0.9f) with { Chest = V(12, 0, 0) }, 0.8f + 0.15f * Wave(t * 2), true, 176, 0.9f));
        Fire("ember", 10, 44, 56, static (s, t) => StorySpark.Ember(s, t, -3));
        Sprite("glow", () => Glow(30, 0xffc070, 96, 5));
        Sprite("mark", () =>
            new Picture(7, 15)
                .Plate(0, 0, 7, 10, 1, 0xffffff)
                .Plate(1, 1, 5, 8, 1, Gold[4])
                .Plate(0, 10, 7, 5, 1, 0xffffff)
                .Rect(2, 11, 3, 3, Gold[4])
                .Outline(Ink.Black)
        );
        Sprite("seed_a", () => new Picture(3, 3).Rect(1, 0, 1, 3, 0xfff6e0).Rect(0, 1, 3, 1, 0xfff6e0));
        Sprite("seed_b", () => new Picture(2, 1).Rect(0, 0, 2, 1, 0xffe0a0));
        Run("bird", 4, static t =>
            new Picture(11, 7).Line(5, 3, 1, 3 + (int)(2.4f * Wave(t)), 0x4a3a60).Line(5, 3, 9, 3 + (int)(2.4f * Wave(t)), 0x4a3a60).Rect(5, 3, 2, 1, 0x4a3a60)
        );
    }

    /// <summary>The hero bends over, with one foot on the stone.</summary>
    static Pose Tying(float t) =>
        new()
        {
            Hips = V(0, -0.25f, -0.1f),
            Chest = V(48, 0, 0),
            Head = V(-18, 0, 0),
            RightFoot = V(0, 0.75f, 0.85f),
            LeftFoot = V(0, 0, -0.2f),
            RightHand = V(-0.25f, -0.72f + 0.14f * Wave(t * 2), 0.66f),
            LeftHand = V(-0.25f, -0.72f - 0.14f * Wave(t * 2), 0.66f),
        };

    /// <summary>
    /// A leap with both arms raised. The hips rise by twice the given value, so the keys in Plan
    /// lift them by 0.6 and then 0.24 before the hero stands.
    /// </summary>
    static Pose Up(float high) =>
        Pose.Stand(0) with
        {
            Hips = V(0, high * 2, 0),
            RightHand = V(0.9f, 0.5f, 0.2f),
            LeftHand = V(0.9f, 0.5f, 0.2f),
            Head = V(-16, 0, 0),
        };

    static Picture Hero(Pose pose, float wind, bool awake, float turn, float size = 1.5f) =>
        Morning(Figure(80, 96, s => StoryFolk.Hero(s.At(default, null, size), new Rig(Tall, pose), wind, awake), turn, 14, 10));

    static Picture Morning(Picture picture) => Lit(picture, static (colour, _, _) => Mix(colour, 0xffb87c, 0.1f));

    static Picture Sky()
    {
        var sky = new Picture(Wide, High);
        sky.Steps(0, 0, Wide, Horizon + 20, 0x5a5a9c, 0x7268a4, 0x9078a8, 0xb48aa4, 0xd8a09c, 0xf4b890, 0xffd08c, 0xffe49c);
        foreach (
            var (x, y, width, shade, light) in new[]
            {
                (14, 36, 44, 0x8c78acu, 0xe0a8a4u),
                (104, 26, 50, 0x8c78acu, 0xd8a0a8u),
                (66, 66, 56, 0xd09ca0u, 0xffd0a0u),
                (-8, 82, 48, 0xe8b094u, 0xffe0a8u),
                (126, 90, 46, 0xf0bc90u, 0xfff0b4u),
            }
        )
        {
            // Each cloud is two overlapping plates; for width 50 the upper one starts 10 pixels in
            // and is 25 wide. One cloud starts at column -8, so drawing must put up with pixels
            // outside the picture.
            sky.Plate(x, y, width, 5, 2, shade).Plate(x + width / 5, y - 3, width / 2, 5, 2, shade);
            sky.Rect(x + 3, y + 4, width - 8, 1, light).Rect(x + width / 5 + 3, y - 3, width / 3, 1, light);
        }
        return sky;
    }

    /// <summary>The hills, with the distant tower whose fire is out.</summary>
    static Picture Hills()
    {
        var picture = new Picture(200, 110);
        picture.Polygon(0x9a7ca4, (66, 70), (88, 34), (100, 30), (116, 36), (140, 70)).Polygon(0xc89ca4, (66, 70), (88, 34), (96, 31), (92, 52), (84, 70));
        picture.Rect(96, 10, 9, 24, 0x80689a).Rect(96, 10, 3, 24, 0xb08ca4).Rect(93, 7, 15, 4, 0x80689a).Rect(93, 7, 15, 1, 0xd0a8a8);
        // The ridges come last so that they lie in front of the mountain.
        Ridge(picture, 62, 9, 0.06f, 2.4f, 0x8a8c94, 0xe0c090, 0xa09a90);
        Ridge(picture, 78, 9, 0.045f, 5, 0x6c9070, 0xd8cc84, 0x8aa878);
        return picture;
    }

    static Picture Meadow()
    {
        var picture = new Picture(190, 200);
        Ridge(picture, 18, 5, 0.04f, 1, 0x5a8c58, 0xc4d078, 0x7ca864);
        for (var y = 16; y < 200; y++)
        {
            var way = (y - 16) / 184f;
            // The factor way * (1.4 - way) * 2 is 0 at the far end, so the path starts straight at
            // column 98, and peaks at way 0.7. There the middle is near 86 and the half width
            // about 28.
            var (middle, half) = (98 + MathF.Sin(way * 4.6f + 0.4f) * 26 * way * (1.4f - way) * 2, 2 + MathF.Pow(way, 1.2f) * 40);
            for (var x = 0; x < 190; x++)
            {
                var aside = (x + 0.5f - middle) / half;
                if (MathF.Abs(aside) < 1)
                    picture[x, y] =
                        MathF.Abs(aside) > 0.9f ? 0x8a6a4cu
                        : aside < -0.3f ? 0xd0a06cu
                        : aside < 0.45f ? 0xc08c5cu
                        : 0xa87850u;
                else if ((x * 7 + y * 13) % 97 < 2)
                    picture[x, y] = 0x8cbc68u;
            }
        }
        var chance = new Chance(6);
        for (var i = 0; i < 170; i++)
        {
            var (x, y) = ((int)chance.Between(0, 190), 30 + (int)(170 * chance.Throw()));
            // Skips spots whose red part is above 0x9a: the path's surface, flowers and the light
            // blades of earlier tufts. The path's edge, with red 0x8a, still takes grass. Both
            // throws happen before the test, and a skipped spot isn't tried again, so fewer than
            // 170 tufts can appear.
            if ((picture[x, y].Colour & 0xff0000) > 0x9a0000)
                continue;
            picture.Rect(x, y - 2, 1, 3, 0x9ccc70).Rect(x + 1, y - 1, 1, 2, 0x46784c);
            if (i % 6 == 0)
                picture.Rect(
                    x,
                    y - 4,
                    2,
                    2,
                    i % 4 == 0 ? 0xffe070u
                        : i % 3 == 0 ? 0xf08ca4u
                        : 0xffffffu
                );
        }
        return picture;
    }
}
