/*
 * Registers the layers of an evening road and six travellers who walk along it. The scenery
 * methods paint wide strips, using Ridge for the ground lines and Plant for the trees, while Walk
 * turns a StoryFolk method into numbered frames. Tints are mixed in after drawing and differ in
 * strength: half for the woods, much less for travellers and lamp post, so those stand out.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The story's picture of the long road on a fine evening: everybody walks home under the lamps.</summary>
public sealed class StoryTravellers : StoryPicture
{
    /// <summary>
    /// The length shared by the woods and the road, almost twice the width of the sky.
    /// </summary>
    const int Long = 330;

    protected override void Plan()
    {
        Sprite("sky", Sky);
        Sprite("hills", Hills);
        Sprite("woods", Woods);
        Sprite("road", Road);
        Sprite("near", Near);
        Sprite("post", Post);
        Sprite("glow", () => Glow(26, 0xffb84c, 80, 4));
        Walk("olly", 60, 78, StoryFolk.Olly);
        Walk("mother", 60, 78, StoryFolk.Mother);
        Walk("child", 48, 66, StoryFolk.Child);
        Walk("donkey", 84, 76, StoryFolk.Donkey);
        Walk("cart", 100, 62, StoryFolk.Cart);
        Walk("dog", 48, 40, StoryFolk.Dog);
    }

    /// <summary>
    /// Makes eight frames, name_0 to name_7, with t in steps of 0.125. Scale, view and tint are the
    /// same for all travellers, so they keep their sizes relative to each other; width and height
    /// only set the frame around them.
    /// </summary>
    void Walk(string name, int width, int height, Action<Solids, float> build) =>
        Run(name, 8, t => Lit(Figure(width, height, s => build(s.At(default, null, 1.35f), t), 68, 14), static (colour, _, _) => Mix(colour, 0x5a3468, 0.16f)));

    /// <summary>
    /// The position is ignored but must be accepted, because Lit passes it. Half of each channel
    /// comes from the tint, so white becomes 0x9c94ad.
    /// </summary>
    static uint Dusk(uint colour, int x, int y) => Mix(colour, 0x3a2a5c, 0.5f);

    static Picture Sky()
    {
        var sky = new Picture(Wide, High);
        sky.Steps(0, 0, Wide, 190, 0x2a2254, 0x3a2b62, 0x50366c, 0x6e4474, 0x924f72, 0xb85f68, 0xdc7c5c, 0xf4a05a, 0xffc46c);
        // The stars come before the clouds, which therefore cover them.
        Stars(sky, 9, 34, 60);
        sky.Oval(122, 152, 25, 25, 0xffd07a).Oval(122, 152, 20, 20, 0xffe9a8);
        foreach (
            var (x, y, width, shade, light) in new[]
            {
                (10, 66, 50, 0x8a4a78u, 0xc46a70u),
                (96, 48, 56, 0x6c4276u, 0xa45a74u),
                (52, 104, 44, 0xcf6c60u, 0xffa868u),
                (120, 92, 46, 0xb86068u, 0xf09468u),
            }
        )
        {
            // A cloud is two plates, the upper one half as wide and three rows higher. For x 10
            // and width 50 it starts at x 20 and is 25 wide.
            sky.Plate(x, y, width, 5, 2, shade).Plate(x + width / 5, y - 3, width / 2, 5, 2, shade);
            sky.Rect(x + 3, y + 4, width - 8, 1, light).Rect(x + width / 5 + 3, y - 3, width / 3, 1, light);
        }
        return sky.Rect(0, 190, Wide, High - 190, 0x6a4260);
    }

    static Picture Hills()
    {
        var picture = new Picture(230, 110);
        // The farther ridge must come first: each one is filled down to the bottom, so in the
        // other order it would bury the nearer one.
        Ridge(picture, 26, 13, 0.05f, 2.2f, 0x8a4c70, 0xd0746c);
        Ridge(picture, 46, 12, 0.04f, 5.2f, 0x64406a, 0xa8606c, 0x7a4a6c);
        return picture;
    }

    static Picture Woods()
    {
        var picture = new Picture(Long, 170);
        Ridge(picture, 132, 6, 0.05f, 1, 0x3e3a5c, 0x7c5a6c, 0x4e4664);
        for (var i = 0; i < 13; i++)
            Plant(picture, 8 + i * 26 + i % 3 * 5, 142 - i % 2 * 8, i + 3, 0.62f + 0.12f * (i % 3), i % 3 == 0, Dusk);
        return picture;
    }

    static Picture Road()
    {
        var picture = new Picture(Long, 110);
        picture.Steps(0, 4, Long, 106, 0x4e5a5c, 0x46525a, 0x3e4a56);
        picture
            .Rect(0, 18, Long, 42, 0x9a6c62)
            .Rect(0, 18, Long, 2, 0xd09a70)
            .Rect(0, 20, Long, 6, 0xb07c66)
            .Rect(0, 52, Long, 8, 0x80585c)
            .Rect(0, 60, Long, 2, 0x33344c);
        var chance = new Chance(17);
        for (var i = 0; i < 220; i++)
        {
            // The rows 22 to 58 keep even the two-pixel stones inside the road, which ends at row
            // 60.
            var (x, y) = ((int)chance.Between(0, Long), (int)chance.Between(22, 58));
            picture.Rect(x, y, 2 + i % 4, 1 + i % 2, i % 3 == 0 ? 0xc08c70u : 0x7e565cu);
        }
        for (var i = 0; i < 260; i++)
        {
            // The grass grows only on the verges, a third of it above the road and the rest below.
            var (x, y) = ((int)chance.Between(0, Long), i % 3 == 0 ? (int)chance.Between(2, 18) : (int)chance.Between(62, 108));
            picture.Rect(x, y - 3, 1, 4, i % 2 == 0 ? 0x6c7a64u : 0x5a6a60u).Rect(x + 1, y - 1, 1, 2, 0x46525au);
            if (i % 13 == 0)
                picture.Rect(x, y - 4, 2, 2, i % 2 == 0 ? 0xf0d478u : 0xe88aa0u);
        }
        return picture;
    }

    /// <summary>A dark foreground shape that passes close to the viewer.</summary>
    static Picture Near()
    {
        var picture = new Picture(Long + 90, 80);
        // The trees' feet are at row 92 or lower in a picture 80 rows high, so only the upper
        // parts show. The light function gives every pixel one colour, which turns them into a
        // silhouette.
        for (var i = 0; i < 30; i++)
            Plant(picture, i * 14 + i % 4 * 6, 92 + i % 3 * 6, i, 0.5f + 0.1f * (i % 3), i % 5 == 0, static (_, _, _) => 0x1c1a3a);
        return picture;
    }

    static Picture Post() =>
        Lit(
            Figure(
                40,
                100,
                static s =>
                {
                    s.Part().Cone(V(0, 0.05f, 0), V(0, 2.35f, 0), 0.065f, 0.05f, DarkSteel);
                    s.Part().Drum(V(0, 0, 0), V(0, 0.14f, 0), 0.16f, 0.1f, DarkSteel);
                    s.Part().Cone(V(0, 2.3f, 0), V(0.34f, 2.5f, 0), 0.04f, 0.035f, DarkSteel);
                    // The glass fills the space between base and lid, from 2.08 to 2.34; all three
                    // heights belong together.
                    s.Part().Drum(V(0.36f, 2.08f, 0), V(0.36f, 2.34f, 0), 0.1f, 0.14f, Ramps.Fire).Glow(5);
                    s.Part().Drum(V(0.36f, 2.34f, 0), V(0.36f, 2.46f, 0), 0.17f, 0.03f, DarkSteel);
                    s.Part().Drum(V(0.36f, 2.03f, 0), V(0.36f, 2.08f, 0), 0.11f, 0.11f, DarkSteel);
                },
                0,
                6
            ),
            static (colour, _, _) => Mix(colour, 0x3a2a5c, 0.12f)
        );
}
