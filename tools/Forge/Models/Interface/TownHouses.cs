using System.Numerics;
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The houses of Vell Town. When a resident is at home, the window is lit and the fire burns; the other houses are dark.</summary>
public sealed class TownHouses : Atlas
{
    const int Frames = 6;
    const int Wide = 72;
    const int High = 92;
    const int Foot = 74;

    delegate void House(Solids s, float t, bool home);

    protected override void Plan()
    {
        Build(0, Trunk);
        Build(1, Flasks);
        Build(2, Helmets);
        Build(3, Tower);
        Build(4, Smithy);
        Build(5, Hut);
        Build(6, Bench);
    }

    void Build(int id, House house)
    {
        Sprite($"house_{id}_away", () => Draw(house, 0, false));
        for (var i = 0; i < Frames; i++)
        {
            var t = (float)i / Frames;
            Sprite($"house_{id}_{i}", () => Draw(house, t, true));
        }
    }

    static Picture Draw(House house, float t, bool home)
    {
        var solids = new Solids(0, 26);
        house(solids, t, home);
        return Camera.Draw(solids, Wide, High, Wide / 2, Foot);
    }

    static void Window(Solids s, Vector3 middle, bool lit, float t)
    {
        s.Part().Box(middle, V(0.12f, 0.13f, 0.02f), Bark, 0.005f).Lit(-0.1f);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
            s.Pixels(middle + V(x * 0.048f, y * 0.06f, 0.03f), lit ? Fire[y > 0 || t > 0.5f ? 5 : 4] : Navy[2], 2, 2);
    }

    static void Door(Solids s, Vector3 foot, Ramp wood)
    {
        s.Part().Box(foot + V(0, 0.2f, 0), V(0.13f, 0.24f, 0.03f), wood, 0.03f).Lit(-0.1f);
        s.Pixels(foot + V(0.06f, 0.2f, 0.04f), Gold[4]);
    }

    static void Smoke(Solids s, Vector3 from, float t, Ramp ramp)
    {
        for (var i = 0; i < 3; i++)
        {
            var up = (t + i / 3f) % 1;
            s.Part().Ball(from + V(0.1f * Sin(up * 5) + 0.08f * up, 0.08f + 0.42f * up, 0), 0.05f + 0.06f * up * (1.6f - up), ramp).NoShadow();
        }
    }

    /// <summary>Trimly's house, which is a trunk.</summary>
    static void Trunk(Solids s, float t, bool home)
    {
        s.Box(V(0, 0.36f, 0), V(0.72f, 0.36f, 0.4f), Wood, 0.03f);
        s.Part().Cone(V(-0.38f, 0.74f, 0), V(0.38f, 0.74f, 0), 0.4f, 0.4f, Wood).Lit(0.08f);
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            s.Part().Box(V(x, 0.36f, 0.02f), V(0.06f, 0.37f, 0.41f), Gold, 0.02f);
            s.Part().Hoop(V(x, 0.74f, 0), 0.41f, 0.045f, Gold, Turn(0, 0, 90));
        }
        s.Part().Box(V(0, 0.74f, 0.38f), V(0.7f, 0.04f, 0.05f), Gold, 0.01f);
        Door(s, V(0.02f, 0.02f, 0.42f), Red);
        s.Part().Box(V(0.02f, 0.66f, 0.46f), V(0.1f, 0.11f, 0.03f), Gold, 0.03f);
        s.Pixels(V(0.02f, 0.66f, 0.5f), Ink.Black, 2, 3);
        Window(s, V(-0.36f, 0.4f, 0.42f), home, t);
        Window(s, V(0.4f, 0.4f, 0.42f), home, t);
        s.Part().Box(V(0.36f, 1.2f, -0.1f), V(0.08f, 0.16f, 0.08f), OldStone, 0.02f);
        if (home)
            Smoke(s, V(0.36f, 1.36f, -0.1f), t, White);
    }

    static void Cottage(Solids s, Ramp wall, Ramp roof, float t, bool home, Ramp smoke, Ramp door)
    {
        const float front = 0.4f;
        HouseParts.House(s, V(0.56f, 0.68f, front), wall, roof);
        s.Part();
        HouseParts.Beam(s, V(-0.52f, 0.66f, front), V(0.52f, 0.66f, front));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            HouseParts.Beam(s, V(side * 0.53f, 0, front), V(side * 0.53f, 0.66f, front));
        Door(s, V(0.22f, 0.02f, front), door);
        Window(s, V(-0.22f, 0.36f, front), home, t);
        Window(s, V(0, 0.86f, front), home, t);
        s.Part().Box(V(0.32f, 1.22f, -0.15f), V(0.09f, 0.24f, 0.09f), OldStone, 0.02f).NoShadow();
        if (home)
            Smoke(s, V(0.32f, 1.46f, -0.15f), t, smoke);
    }

    /// <summary>A board that hangs beside the door.</summary>
    static void Sign(Solids s, float x, float t, Ramp board, Action<Solids> thing)
    {
        s.Part().Cone(V(x * 0.8f, 0.74f, 0.42f), V(x * 1.5f, 0.74f, 0.42f), 0.025f, 0.025f, Bark);
        var swing = s.Part().At(V(x * 1.28f, 0.52f, 0.44f), Turn(0, 0, 5 * Ease.Wave(t)));
        swing.Box(V(0, 0, 0), V(0.17f, 0.15f, 0.02f), board, 0.02f);
        thing(swing.Part().At(V(0, 0, 0.06f), null, 0.5f));
    }

    static void Flasks(Solids s, float t, bool home)
    {
        Cottage(s, Green, Tiles, t, home, Venom, Pink);
        Sign(s, -0.6f, t, Wood, sign => Wares.Flask(sign, Fire, 1));
        // A board that mends the roof.
        s.Part().Box(V(-0.36f, 1.02f, 0.3f), V(0.14f, 0.02f, 0.12f), Wood, 0.01f, Turn(0, 0, 40)).NoShadow();
    }

    static void Helmets(Solids s, float t, bool home)
    {
        Cottage(s, Red, Slate, t, home, White, Gold);
        HouseParts.Banner(s, V(-0.24f, 0.66f, 0.46f), 0.2f, Purple, t);
        Sign(s, 0.6f, t, Gold, sign => sign.Egg(V(0, 0, 0), V(0.22f, 0.22f, 0.2f), Steel));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Ball(V(side * 0.66f, 0.14f, 0.5f), 0.14f, Leaf);
    }

    /// <summary>The tower leans to one side.</summary>
    static void Tower(Solids s, float t, bool home)
    {
        var lean = s.At(V(0, 0, 0), Turn(0, 0, 5));
        lean.Drum(V(0, 0, 0), V(0, 1.1f, 0), 0.38f, 0.31f, OldStone);
        for (var i = 0; i < 9; i++)
            lean.Pixels(V(0.26f * Sin(i * 2.1f), 0.1f + i * 0.11f, 0.35f), OldStone[1], 3, 1);
        lean.Part().Drum(V(0, 1.08f, 0), V(0, 1.2f, 0), 0.4f, 0.42f, Wood);
        lean.Part().Drum(V(0, 1.2f, 0), V(0, 1.86f, 0), 0.46f, 0.03f, Purple);
        lean.Part().Ball(V(0, 1.88f, 0), 0.05f, Gold);
        Door(lean, V(0.02f, 0.02f, 0.36f), Purple);
        Window(lean, V(0.02f, 0.78f, 0.33f), home, t);
        // A pipe that leads the fumes out of the tower.
        lean.Part().Cone(V(0.3f, 0.7f, 0.1f), V(0.52f, 0.7f, 0.14f), 0.06f, 0.06f, Copper);
        lean.Part().Cone(V(0.52f, 0.66f, 0.14f), V(0.52f, 1.0f, 0.14f), 0.06f, 0.08f, Copper);
        s.Part().Egg(V(-0.5f, 0.12f, 0.3f), V(0.18f, 0.15f, 0.17f), DarkSteel);
        s.Part().Drum(V(-0.5f, 0.22f, 0.3f), V(-0.5f, 0.24f, 0.3f), 0.15f, 0.15f, home ? Venom : Navy).Glow(home ? 4 : 1);
        if (!home)
            return;
        Smoke(lean, V(0.52f, 1.04f, 0.14f), t, PinkHair);
        s.Part().Ball(V(-0.5f + 0.05f * Ease.Wave(t), 0.3f + 0.2f * t, 0.3f), 0.045f, Venom).Glow(5);
    }

    static void Smithy(Solids s, float t, bool home)
    {
        s.Box(V(-0.12f, 0.42f, -0.1f), V(0.6f, 0.42f, 0.36f), OldStone, 0.03f);
        for (var i = 0; i < 12; i++)
            s.Pixels(V(-0.62f + i * 0.09f, 0.12f + i * 5 % 7 * 0.1f, 0.28f), OldStone[1], 3, 1);
        s.Part().Box(V(-0.12f, 0.95f, -0.08f), V(0.72f, 0.05f, 0.5f), Slate, 0.02f, Turn(14)).Lit(0.05f);
        s.Part()
            .Box(V(-0.3f, 0.3f, 0.26f), V(0.26f, 0.28f, 0.02f), home ? Fire : Black)
            .Glow(
                home
                    ? t > 0.5f
                        ? 4
                        : 3
                    : 1
            );
        s.Part().Box(V(0.42f, 0.75f, -0.16f), V(0.17f, 0.75f, 0.18f), OldStone, 0.02f);
        s.Pixels(V(0.42f, 1.5f, -0.1f), home ? Fire[4] : Ink.Black, 6, 2);
        s.Part().Box(V(0.2f, 0.2f, 0.56f), V(0.17f, 0.05f, 0.09f), Steel, 0.02f);
        s.Part().Cone(V(0.34f, 0.21f, 0.56f), V(0.5f, 0.23f, 0.56f), 0.05f, 0.02f, Steel);
        s.Part().Drum(V(0.2f, 0, 0.56f), V(0.2f, 0.15f, 0.56f), 0.12f, 0.1f, Wood);
        s.Part().Drum(V(-0.66f, 0, 0.45f), V(-0.66f, 0.26f, 0.45f), 0.13f, 0.14f, Wood);
        if (!home)
            return;
        Smoke(s, V(0.42f, 1.52f, -0.16f), t, GreyFur);
        for (var i = 0; i < 4; i++)
            s.Pixels(V(0.2f + 0.2f * Sin(i * 2 + t * 6), 0.3f + (t + i * 0.27f) % 1 * 0.3f, 0.6f), Fire[5], 1, 1, 0.2f);
    }

    /// <summary>A hut on posts over the pond, with a boat below.</summary>
    static void Hut(Solids s, float t, bool home)
    {
        foreach (var (x, z) in ((float, float)[])[(-0.46f, 0.3f), (0.46f, 0.3f), (-0.46f, -0.3f), (0.46f, -0.3f)])
            s.Part().Cone(V(x, -0.1f, z), V(x, 0.34f, z), 0.05f, 0.05f, Bark);
        s.Part().Box(V(0.06f, 0.34f, 0.06f), V(0.74f, 0.035f, 0.48f), Wood, 0.01f);
        var hut = s.At(V(-0.04f, 0.36f, -0.06f), null, 0.86f);
        HouseParts.House(hut, V(0.5f, 0.5f, 0.32f), Wood, Straw);
        Door(hut, V(0.2f, 0.02f, 0.32f), Blue);
        Window(hut, V(-0.2f, 0.3f, 0.32f), home, t);
        s.Part().Cone(V(0.62f, 0.38f, 0.36f), V(0.96f, 1.0f, 0.4f), 0.02f, 0.012f, Wood);
        s.Part().Cone(V(0.96f, 1.0f, 0.4f), V(0.98f, 0.12f + 0.04f * Ease.Wave(t), 0.5f), 0.008f, 0.008f, White).NoShadow();
        s.Ball(V(0.98f, 0.08f + 0.04f * Ease.Wave(t), 0.5f), 0.05f, Red);
        var boat = s.Part().At(V(-0.6f, 0.03f + 0.02f * Ease.Wave(t), 0.72f), Turn(0, 12, 2 * Ease.Wave(t)));
        boat.Egg(V(0, 0, 0), V(0.34f, 0.12f, 0.15f), Red);
        boat.Part().Egg(V(0, 0.07f, 0.01f), V(0.26f, 0.06f, 0.1f), Leather).NoShadow();
        if (home)
            Smoke(s, V(0.3f, 1.2f, -0.1f), t, White);
    }

    /// <summary>A bench with a view, and the cat that owns it.</summary>
    static void Bench(Solids s, float t, bool home)
    {
        Oaks.Tree(s.At(V(-0.42f, 0, -0.3f)), 4, 0.82f, YoungLeaf);
        s.Part().Box(V(0.2f, 0.26f, 0.3f), V(0.46f, 0.035f, 0.13f), Wood).Lit(0.1f);
        s.Part().Box(V(0.2f, 0.5f, 0.16f), V(0.46f, 0.07f, 0.025f), Wood);
        foreach (var x in (ReadOnlySpan<float>)[-0.18f, 0.58f])
            s.Part().Cone(V(x, 0, 0.3f), V(x, 0.56f, 0.16f), 0.035f, 0.035f, Bark);
        s.Part().Egg(V(0.48f, 0.36f, 0.32f), V(0.15f, 0.09f + 0.01f * Ease.Wave(t), 0.1f), Orange);
        s.Part().Ball(V(0.36f, 0.38f, 0.36f), 0.075f, Orange);
        s.Pixels(V(0.34f, 0.45f, 0.38f), Orange[1], 1, 2);
        s.Pixels(V(0.41f, 0.45f, 0.38f), Orange[1], 1, 2);
        if (home)
            Ludvig.Welcome(s.Part().At(V(-0.02f, 0, 0.5f), null, 0.78f), t);
    }
}
