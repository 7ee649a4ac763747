/*
 * Draws a curtained stage of 170 by 300 pixels and three goods, each as a sprite of its own. Plan
 * names the sprites and hands over the functions that make them. Stage paints flat shapes straight
 * onto a picture, from back to front, so a later shape covers an earlier one. The goods are built
 * from solids instead, and Draw gives all three the same picture size and ground line.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The small stage on which a travelling trader shows goods.</summary>
public sealed class AdvertScene : Atlas
{
    const int Wide = 170;
    const int High = 300;

    protected override void Plan()
    {
        Sprite("stage", Stage);
        Sprite("jam", () => Draw(Jam));
        Sprite("boots", () => Draw(Boots));
        Sprite("kettle", () => Draw(Kettle));
    }

    static Picture Stage()
    {
        var scene = new Picture(Wide, High);
        scene.Steps(0, 0, Wide, High, 0x1b1838, 0x221c42, 0x2b224e, 0x372a5a, 0x2b224e, 0x221c42);
        scene.Polygon(0x4a3a68, (76, 58), (94, 58), (138, 204), (32, 204)).Polygon(0x64507c, (80, 58), (90, 58), (120, 204), (50, 204));
        scene.Rect(8, 204, 154, 26, Wood[2]).Rect(8, 204, 154, 2, Wood[4]).Rect(8, 222, 154, 8, Wood[1]);
        for (var x = 24; x < 160; x += 22)
            scene.Rect(x, 206, 1, 16, Wood[1]);
        scene.Oval(85, 212, 34, 6, Wood[1]).Oval(85, 210, 32, 6, Wood[3]);
        // Six folds hang on each side. Wide - 6 - x mirrors a strip six pixels wide: the fold at 8
        // gets its partner at 156, which ends 8 pixels from the right edge. The remainder ends
        // every second fold one pixel higher, at 203.
        for (var x = 8; x < 44; x += 6)
        {
            Fold(scene, x, 204 - (x - 8) / 6 % 2);
            Fold(scene, Wide - 6 - x, 204 - (x - 8) / 6 % 2);
        }
        for (var x = 8; x < 162; x += 14)
            scene.Oval(x + 7, 60, 7, 12, Red[1]).Oval(x + 7, 59, 6, 11, Red[3]).Rect(x + 3, 69, 8, 1, Gold[3]);
        // The beam must follow the scallops, because it hides their tops. It ends at row 58, where
        // the folds begin.
        scene.Rect(4, 44, 162, 14, Wood[1]).Rect(4, 44, 162, 11, Wood[3]).Rect(4, 44, 162, 2, Wood[4]);
        for (var x = 12; x < 162; x += 12)
            scene.Oval(x + 1, 50, 3, 3, Gold[1]).Oval(x + 1, 49, 2, 2, Gold[4]);
        return scene;
    }

    static void Fold(Picture scene, int x, int bottom) =>
        scene.Rect(x, 58, 6, bottom - 58, Red[2]).Rect(x, 58, 1, bottom - 58, Red[1]).Rect(x + 3, 58, 2, bottom - 58, Red[3]);

    static Picture Draw(Action<Solids> build)
    {
        var solids = new Solids(0, 18);
        build(solids);
        return Camera.Draw(solids, 64, 72, 32, 64);
    }

    static void Jam(Solids s)
    {
        s.Drum(V(0, 0.02f, 0), V(0, 0.95f, 0), 0.56f, 0.56f, Red);
        s.Drum(V(0, 0.95f, 0), V(0, 1.12f, 0), 0.5f, 0.42f, Red);
        s.Part().Drum(V(0, 1.12f, 0), V(0, 1.3f, 0), 0.54f, 0.5f, Yellow);
        s.Part().Box(V(0, 0.5f, 0.5f), V(0.32f, 0.24f, 0.08f), White);
        s.Part().Ball(V(0, 0.5f, 0.62f), 0.12f, Green);
    }

    static void Boots(Solids s)
    {
        foreach (var x in new[] { -0.32f, 0.32f })
        {
            s.Part().Drum(V(x, 0.2f, -0.1f), V(x, 1.1f, -0.1f), 0.22f, 0.28f, Leather);
            s.Cone(V(x, 0.18f, -0.05f), V(x * 1.15f, 0.14f, 0.45f), 0.2f, 0.17f, Leather);
            s.Part().Drum(V(x, 1.02f, -0.1f), V(x, 1.2f, -0.1f), 0.32f, 0.32f, Gold);
        }
    }

    static void Kettle(Solids s)
    {
        s.Egg(V(0, 0.55f, 0), V(0.6f, 0.52f, 0.6f), Copper);
        s.Cone(V(0.5f, 0.5f, 0.1f), V(0.88f, 0.95f, 0.15f), 0.13f, 0.08f, Copper);
        s.Part().Drum(V(0, 1, 0), V(0, 1.08f, 0), 0.3f, 0.24f, Steel);
        s.Ball(V(0, 1.16f, 0), 0.09f, Gold);
        // The quarter turn stands the hoop upright as a handle, with its top at 0.95 + 0.55 = 1.5.
        s.Part().Hoop(V(0, 0.95f, 0), 0.55f, 0.05f, DarkSteel, Turn(90, 0, 0));
    }
}
