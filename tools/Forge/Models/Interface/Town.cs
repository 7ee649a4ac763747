using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Vell Town in the evening: a hill with a road that leads up it. The houses are separate sprites, see <see cref="TownHouses"/>.</summary>
public sealed class Town : Atlas
{
    const int Wide = 176;
    const int High = 300;

    /// <summary>The points of the road from the pond to the top of the hill.</summary>
    static readonly (float X, float Y)[] road = [(112, 300), (104, 268), (84, 246), (88, 220), (84, 196), (84, 168), (96, 146), (86, 128), (70, 120)];

    static readonly (float X, float Y)[] lane = [(90, 128), (112, 124), (128, 122)];

    static readonly (int X, int Y)[] lamps = [(70, 262), (112, 238), (66, 206), (104, 190), (76, 152), (108, 128)];

    protected override void Plan()
    {
        Sprite("scene", Scene);
        for (var i = 0; i < 4; i++)
        {
            var t = i / 4f;
            Sprite($"glitter_{i}", () => Glitter(t));
        }
        Icon("trunk", s => Wares.Chest(s, Wood, Gold, Red));
        Icon("flask", s => Wares.Flask(s, Venom, 2));
        Icon("helmet", s =>
        {
            s.Egg(V(0, 0, 0), V(0.24f, 0.24f, 0.22f), Steel);
            s.Part().Box(V(0, -0.04f, 0.19f), V(0.14f, 0.03f, 0.05f), Black);
            s.Part().Cone(V(0, 0.2f, 0), V(-0.1f, 0.4f, -0.06f), 0.06f, 0.09f, Red);
        });
        Icon("cauldron", s =>
        {
            s.Egg(V(0, -0.05f, 0), V(0.28f, 0.23f, 0.25f), DarkSteel);
            s.Part().Drum(V(0, 0.1f, 0), V(0, 0.13f, 0), 0.22f, 0.22f, Venom).Glow(4);
            s.Part().Ball(V(0.05f, 0.26f, 0), 0.06f, Venom).Glow(5);
        });
        Icon("anvil", s =>
        {
            s.Box(V(0, 0.1f, 0), V(0.24f, 0.07f, 0.12f), Steel, 0.02f);
            s.Part().Cone(V(0.2f, 0.11f, 0), V(0.42f, 0.13f, 0), 0.07f, 0.02f, Steel);
            s.Part().Box(V(0, -0.04f, 0), V(0.09f, 0.09f, 0.08f), DarkSteel);
            s.Part().Box(V(0, -0.16f, 0), V(0.17f, 0.05f, 0.12f), DarkSteel, 0.02f);
        });
        Icon("fish", s => Wares.Fish(s, Blue, Ice, 0.3f, 0.14f));
        Icon("bench", s =>
        {
            s.Box(V(0, 0.02f, 0.04f), V(0.32f, 0.03f, 0.11f), Wood);
            s.Part().Box(V(0, 0.2f, -0.1f), V(0.32f, 0.07f, 0.02f), Wood);
            foreach (var side in (int[])[-1, 1])
                s.Part().Cone(V(side * 0.26f, -0.2f, 0.05f), V(side * 0.26f, 0.26f, -0.1f), 0.03f, 0.03f, Leather);
        });
    }

    void Icon(string name, Action<Solids> build) => Sprite($"town_{name}", () => Camera.Fit(30, 0, 0, build));

    static Picture Scene()
    {
        var scene = new Picture(Wide, High).Steps(0, 0, Wide, 112, 0x1d1a40, 0x29235a, 0x3f2f70, 0x5e4080, 0x88548a, 0xb86c8c, 0xe08c80, 0xf4b080);
        var (chance, grain) = (new Chance(9), new Noise(5, 256));
        for (var i = 0; i < 40; i++)
            scene[(int)chance.Between(0, Wide), (int)(chance.Throw() * 60)] = i % 4 == 0 ? 0xfff6d8u : 0x9c8cc8u;
        scene.Oval(86, 70, 10, 10, 0x8c5c8c).Oval(86, 70, 8, 8, 0xf8ecd0).Oval(83, 67, 2, 1.6f, 0xdccab0).Oval(89, 73, 2, 1.5f, 0xdccab0);
        foreach (var (x, y, half) in ((float, float, float)[])[(28, 62, 15), (146, 46, 19), (112, 84, 12)])
            scene
                .Oval(x, y + 1.5f, half, 2, 0x7a5088)
                .Oval(x - half * 0.3f, y, half * 0.5f, 2.6f, 0xa4688e)
                .Oval(x + half * 0.3f, y - 1, half * 0.4f, 2.6f, 0xa4688e);
        // Mountains, woods, and the hill itself.
        scene.Where((x, y) => y > 96 - 16 * Abs(Sin(x * 0.045f + 0.4f)) - 5 * Sin(x * 0.13f), 0x513a74);
        scene.Where((x, y) => y > 104 - 7 * Sin(x * 0.05f + 2) - 3 * Abs(Sin(x * 0.31f)), 0x38345e);
        scene.Paint((x, y) => y < Crest(x) ? null : Ground(x, y, grain));
        Pond(scene);
        Terrace(scene, 134, 0.5f, 6);
        Terrace(scene, 190, 2.2f, 7);
        Pave(scene, road, 7, grain);
        Pave(scene, lane, 4.5f, grain);
        scene.Oval(88, 222, 24, 12, Stone[1]).Paint((x, y) => Pow((x - 88) / 23, 2) + Pow((y - 221) / 11, 2) < 1 ? Cobble(x, y, grain) : null);
        Plants(scene, chance);
        foreach (var (x, y) in lamps)
            Lamp(scene, x, y);
        Stand(scene, 88, 224, s => Well(s.At(V(0, 0, 0), null, 0.9f)));
        return scene;
    }

    /// <summary>The height of the hill's outline against the sky.</summary>
    static float Crest(float x) => 110 + 7 * Pow((x - 88) / 88, 2) * 2 - 2 * Sin(x * 0.09f);

    static uint Ground(float x, float y, Noise grain)
    {
        var light = grain.At(x, y, 24) * 0.6f + grain.At(x, y, 90) * 0.4f + (y - 120) * 0.0006f;
        return light > 0.62f ? 0x4f8454u
            : light > 0.48f ? 0x41734cu
            : light > 0.34f ? 0x386546u
            : 0x2f5640u;
    }

    /// <summary>A terrace in the hill, held by a stone wall.</summary>
    static void Terrace(Picture scene, float foot, float shift, int high) =>
        scene.Paint(
            (x, y) =>
            {
                var top = foot + 3 * Sin(x * 0.05f + shift);
                if (y < top || y >= top + high || NearRoad(x, y, 9))
                    return null;
                return y < top + 1 ? (Ink)0x6a9c5c
                    : y >= top + high - 1 ? (Ink)0x243c38
                    : ((int)(x + (int)(y / 3) * 3) % 6 == 0 || (int)y % 3 == 0) ? Stone[1]
                    : Stone[2];
            }
        );

    static Ink Cobble(float x, float y, Noise grain) =>
        ((int)y % 4 == 0 || ((int)x + (int)y / 4 * 3) % 6 == 0) ? (Ink)0x6c6070
        : grain.At(x, y, 128) > 0.55f ? (Ink)0xb0a090
        : (Ink)0x968880;

    static void Pave(Picture scene, (float X, float Y)[] way, float half, Noise grain) =>
        scene.Paint(
            (x, y) =>
            {
                var away = Away(way, x, y) + 1.5f * (grain.At(x, y, 60) - 0.5f);
                return away < half ? Cobble(x, y, grain)
                    : away < half + 1.2f ? (Ink)0x54505c
                    : null;
            }
        );

    static float Away((float X, float Y)[] way, float x, float y)
    {
        var least = float.MaxValue;
        for (var i = 1; i < way.Length; i++)
        {
            var ((ax, ay), (bx, by)) = (way[i - 1], way[i]);
            var part = Math.Clamp(((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) * (bx - ax) + (by - ay) * (by - ay)), 0, 1);
            least = Min(least, Sqrt(Pow(x - ax - part * (bx - ax), 2) + Pow(y - ay - part * (by - ay), 2)));
        }
        return least;
    }

    static bool NearRoad(float x, float y, float reach) => Away(road, x, y) < reach || Away(lane, x, y) < reach;

    static bool InPond(float x, float y, float rim) => Pow((x - 34) / (52 + rim), 2) + Pow((y - 284) / (26 + rim), 2) < 1 + 0.05f * Sin(x * 0.3f);

    static void Pond(Picture scene) =>
        scene.Paint(
            (x, y) =>
                InPond(x, y, -2)
                    ? (
                        y < 276 ? (Ink)0x5a6ea4
                        : (int)y % 6 == 0 && ((int)x + (int)y * 3) % 19 < 7 ? (Ink)0x7c92c4
                        : (Ink)0x42568c
                    )
                : InPond(x, y, 1) ? (Ink)0x8c9c74
                : null
        );

    static Picture Glitter(float t)
    {
        var light = new Picture(96, 44);
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (i * 37 % 92, i * 17 % 42);
            if (InPond(x, y + 256, -5) && (i + (int)(t * 4)) % 4 == 0)
                light.Rect(x, y, 3 + i % 3, 1, i % 5 == 0 ? 0xfce0a8u : 0xa8bce4u);
        }
        return light;
    }

    static void Plants(Picture scene, Chance chance)
    {
        for (var i = 0; i < 240; i++)
        {
            var (x, y) = ((int)chance.Between(0, Wide), (int)chance.Between(126, High));
            if (NearRoad(x, y, 10) || InPond(x, y, 3))
                continue;
            scene
                .Rect(x, y, 1, 2, 0x5c9458)
                .Rect(
                    x + 2,
                    y + 1,
                    1,
                    1,
                    i % 7 == 0 ? 0xf4d078u
                        : i % 7 == 1 ? 0xe89cb0u
                        : 0x2c4c3cu
                );
        }
        foreach (
            var (x, y, seed, size, pine) in ((int, int, int, float, bool)[])
                [
                    (4, 132, 2, 0.62f, true),
                    (18, 136, 4, 0.5f, true),
                    (166, 134, 7, 0.62f, true),
                    (170, 176, 5, 0.6f, false),
                    (2, 184, 9, 0.6f, false),
                    (170, 268, 3, 0.7f, false),
                ]
        )
            Stand(scene, x, y, s =>
            {
                if (pine)
                    Pines.Tree(s, seed, size);
                else
                    Oaks.Tree(s, seed, size, Leaf);
            });
        for (var i = 0; i < 12; i++)
        {
            var (x, tall) = (i * 29 % 84, 7 + i * 5 % 8);
            if (!InPond(x, 297, -8))
                continue;
            scene.Rect(x, 300 - tall, 1, tall, Leaf[2]);
            if (i % 3 == 0)
                scene.Rect(x - 1, 298 - tall, 2, 4, Leather[2]);
        }
    }

    static void Stand(Picture scene, int x, int y, Action<Solids> build)
    {
        var solids = new Solids(0, 24);
        build(solids);
        scene.Stamp(Camera.Draw(solids, 120, 140, 60, 120), x - 60, y - 120);
    }

    static void Lamp(Picture scene, int x, int y)
    {
        scene.Paint((i, j) => Sqrt(Pow(i - x, 2) + Pow((j - y + 14) * 1.1f, 2)) < 13 && ((int)i + (int)j) % 2 == 0 && j > Crest(i) ? (Ink)0xa08c58 : null);
        scene.Rect(x, y - 11, 1, 12, DarkSteel[1]).Rect(x - 1, y, 3, 1, DarkSteel[1]);
        scene.Rect(x - 1, y - 15, 3, 4, Fire[4]).Rect(x, y - 14, 1, 2, Fire[5]).Rect(x - 2, y - 16, 5, 1, DarkSteel[2]).Rect(x - 1, y - 17, 3, 1, DarkSteel[2]);
    }

    static void Well(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.26f, 0), 0.32f, 0.32f, Stone);
        s.Part().Drum(V(0, 0.26f, 0), V(0, 0.27f, 0), 0.24f, 0.24f, Navy);
        foreach (var side in (int[])[-1, 1])
        {
            s.Part().Cone(V(side * 0.3f, 0.2f, 0), V(side * 0.3f, 0.9f, 0), 0.035f, 0.035f, Wood);
            s.Part().Box(V(0, 0.98f, side * 0.1f), V(0.42f, 0.025f, 0.16f), Red, 0.01f, Turn(side * 40)).NoShadow();
        }
        s.Part().Drum(V(0, 0.48f, 0), V(0, 0.62f, 0), 0.07f, 0.09f, Wood);
    }
}
