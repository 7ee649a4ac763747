/*
 * Paints the clearing as one picture and the stone for the hero as a second sprite. Plan hands
 * both painters to the atlas. Scene works from back to front, because later strokes cover earlier
 * ones: sky, stars, moon, grass, then trees. One Chance runs through the stars and on into Grass,
 * so an extra draw among the stars also moves the tufts.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The clearing in which the hero stands between runs.</summary>
public sealed class HubScene : Atlas
{
    const int Wide = 170;
    const int High = 300;
    const int Edge = 156;

    protected override void Plan()
    {
        Sprite("scene", Scene);
        Sprite("podium", Podium);
    }

    static Picture Scene()
    {
        var scene = new Picture(Wide, High);
        scene.Steps(0, 0, Wide, Edge, 0x1b1838, 0x1f1c40, 0x262149, 0x2f2754, 0x3d2f62, 0x4e3a6e, 0x654978, 0x7d5a80);
        var chance = new Chance(3);
        for (var i = 0; i < 46; i++)
            scene[(int)chance.Between(0, Wide), (int)(chance.Throw() * 112)] =
                i % 4 == 0 ? 0xfff6d8u
                : i % 4 == 1 ? 0xa89ed0u
                : 0x6c6298u;
        scene
            .Oval(118, 75, 11, 11, 0x463a70)
            .Oval(118, 75, 9, 9, 0xf4ecd0)
            .Oval(115, 73, 2, 2, 0xd8ccb4)
            .Oval(121, 79, 2.5f, 2, 0xd8ccb4)
            .Oval(120, 70, 1.4f, 1.4f, 0xd8ccb4);
        Grass(scene, chance);
        foreach (
            var (x, y, size, kind) in new[]
            {
                (64, 152, 0.7f, 0),
                (108, 151, 0.66f, 1),
                (20, 154, 0.9f, 1),
                (150, 153, 0.95f, 0),
                (86, 150, 0.5f, 0),
                (42, 160, 0.86f, 0),
                (128, 161, 0.9f, 1),
                (0, 168, 1.2f, 0),
                (168, 170, 1.15f, 1),
            }
        )
        {
            scene.Oval(x + 4, y, 21 * size, 6 * size, 0x274038);
            // The foot of the tree is at (60, 132) in its own picture, so this offset sets it on
            // (x, y). As x is also the seed, a tree that is moved sideways changes its shape.
            scene.Stamp(Tree(x, size, kind == 0), x - 60, y - 132);
        }
        return scene;
    }

    static void Grass(Picture scene, Chance chance)
    {
        // Starts at row 148, eight rows above Edge, and so covers the end of the sky.
        for (var y = Edge - 8; y < High; y++)
        {
            // The bands are 14 pixels wide and slip two pixels to the left with each row: in row
            // 148 the first darker band ends at x = 11, in row 149 at x = 9.
            for (var x = 0; x < Wide; x++)
                scene[x, y] = (x + 2 * y) / 14 % 2 == 0 ? 0x3a5f48u : 0x365843u;
        }
        for (var i = 0; i < 170; i++)
        {
            var (x, y) = ((int)chance.Between(0, Wide), (int)chance.Between(Edge, High));
            scene.Rect(x, y, 1, 2, 0x4d7a54).Rect(x + 2, y + 1, 1, 1, i % 9 == 0 ? 0xf0d478u : 0x2d4a3c);
        }
    }

    static Picture Tree(int seed, float size, bool pine)
    {
        var solids = new Solids(0, 20);
        if (pine)
            Pines.Tree(solids, seed, size);
        else
            Oaks.Tree(solids, seed, size * 0.9f, Leaf);
        return Camera.Draw(solids, 120, 140, 60, 132);
    }

    /// <summary>The round stone on which the hero stands, a little above the grass.</summary>
    static Picture Podium() =>
        new Picture(72, 28)
            .Oval(36, 16, 36, 11.5f, 0x1f3430)
            .Rect(2, 11, 68, 4, Navy[1])
            .Oval(36, 14, 34, 10.5f, Navy[1])
            .Oval(36, 13.5f, 33, 10, Navy[2])
            .Oval(36, 10, 34, 10, Stone[1])
            .Oval(36, 9.5f, 33, 9, Stone[3])
            .Oval(34, 8.5f, 27, 6.5f, Stone[4])
            .Oval(36, 9.5f, 22, 5, Stone[3]);
}
