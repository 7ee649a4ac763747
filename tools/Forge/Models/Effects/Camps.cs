using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Man-made things by the road: tents, carts, signs, gates and furniture. Palette rows show them weathered.</summary>
public sealed class Camps : Effect
{
    protected override void Plan()
    {
        Variation((Red, Blue), (Wood, Leather));
        Variation((Red, Green), (Wood, Stone), (Stone, DarkSteel));
        Variation((Red, White), (Wood, Bone));
        Thing("tent", 80, 72, Tent);
        Thing("cart", 72, 56, Cart);
        Thing("sign", 40, 48, s => Post(s, true));
        Thing("arrow_sign", 48, 48, s => Post(s, false));
        Thing("gate", 72, 72, s => Gate(s, 1));
        Thing("gate_broken", 72, 72, s => Gate(s, 0.4f));
        Thing("table", 56, 40, s => Table(s, 0.42f, 0.32f));
        Thing("stool", 32, 32, s => Table(s, 0.16f, 0.22f));
        Thing("basket", 32, 32, Basket);
        Thing("rope", 32, 24, s => Rope(s));
        Thing("pedestal", 40, 56, Pedestal);
        Thing("wall", 72, 48, Wall);
        Thing("bridge", 96, 40, Bridge);
        Thing("web", 56, 56, Web);
        Thing("counter", 72, 56, s =>
        {
            Table(s, 0.6f, 0.5f);
            s.Part().Egg(V(-0.3f, 0.62f, 0), V(0.16f, 0.1f, 0.14f), Wood);
            s.Part().Ball(V(0.25f, 0.62f, 0), 0.1f, Red);
        });
        Endless("curtain", 8, 6, 96, 80, 8, Curtain);
        Endless("flag", 8, 5, 48, 64, 8, Flag);
    }

    void Thing(string name, int width, int height, Action<Solids> build) => Endless(name, 1, 10, width, height, 10, (s, _) => s.Model(build));

    static void Tent(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 1.35f, 0), 0.95f, 0.05f, Red);
        for (var i = 0; i < 4; i++)
            s.Part().Cone(V(-0.75f + i * 0.5f, 0.02f, 0.75f - Abs(i - 1.5f) * 0.2f), V(0, 1.36f, 0.04f), 0.05f, 0.02f, Bone);
        s.Part().Cone(V(0, 0, 0.93f), V(0, 0.62f, 0.52f), 0.2f, 0.03f, Black);
        s.Part().Ball(V(0, 1.4f, 0), 0.06f, Gold);
    }

    static void Cart(Solids s)
    {
        s.Box(V(0, 0.42f, 0), V(0.62f, 0.17f, 0.36f), Wood, 0.03f);
        s.Part().Box(V(0, 0.6f, 0), V(0.54f, 0.05f, 0.28f), Leather);
        foreach (var side in (ReadOnlySpan<float>)[-0.4f, 0.4f])
        {
            s.Part().Drum(V(side, 0.24f, 0.38f), V(side, 0.24f, 0.45f), 0.25f, 0.25f, Wood);
            s.Part().Ball(V(side, 0.24f, 0.46f), 0.06f, Gold);
        }
        s.Part().Cone(V(0.6f, 0.42f, 0.2f), V(0.95f, 0.1f, 0.3f), 0.04f, 0.035f, Wood);
    }

    static void Post(Solids s, bool plain)
    {
        s.Cone(V(0, 0, 0), V(0, 0.75f, 0), 0.055f, 0.05f, Wood);
        s.Part().Box(V(0, 0.85f, 0.04f), V(plain ? 0.4f : 0.34f, 0.2f, 0.04f), Wood);
        if (!plain)
            s.Part().Cone(V(0.34f, 0.85f, 0.04f), V(0.56f, 0.85f, 0.04f), 0.2f, 0.02f, Wood);
        s.Pixels(V(0, 0.9f, 0.1f), Leather[1], 14, 1, 0.1f);
        s.Pixels(V(0, 0.8f, 0.1f), Leather[1], 10, 1, 0.1f);
    }

    static void Gate(Solids s, float whole)
    {
        for (var i = 0; i < 6; i++)
            s.Part()
                .Cone(
                    V(-0.75f + i * 0.3f, 0, 0),
                    V(-0.75f + i * 0.3f + (1 - whole) * 0.1f * (i % 3 - 1), (1.3f + 0.1f * (i % 2)) * (i % 2 == 0 ? whole : 1), 0),
                    0.12f,
                    0.05f,
                    Wood
                );
        if (whole < 1)
            return;
        s.Part().Cone(V(-0.9f, 0.45f, 0.13f), V(0.9f, 0.45f, 0.13f), 0.06f, 0.06f, Leather);
        s.Part().Cone(V(-0.9f, 0.95f, 0.13f), V(0.9f, 0.95f, 0.13f), 0.06f, 0.06f, Leather);
    }

    static void Table(Solids s, float half, float high)
    {
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            s.Part().Cone(V(x * half * 0.8f, 0, z * half * 0.45f), V(x * half * 0.8f, high, z * half * 0.45f), 0.045f, 0.045f, Wood);
        s.Part().Box(V(0, high, 0), V(half, 0.05f, half * 0.62f), Wood);
    }

    static void Basket(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.3f, 0), 0.2f, 0.28f, Wood);
        for (var i = 1; i < 4; i++)
            s.Part().Hoop(V(0, i * 0.09f, 0), 0.19f + i * 0.025f, 0.02f, Leather);
        s.Part().Ball(V(-0.08f, 0.33f, 0.05f), 0.1f, Red);
        s.Part().Ball(V(0.1f, 0.34f, 0), 0.1f, Red);
    }

    static void Rope(Solids s)
    {
        for (var i = 0; i < 3; i++)
            s.Part().Hoop(V(0, 0.06f + i * 0.08f, 0), 0.27f - i * 0.035f, 0.05f, Wood);
    }

    static void Pedestal(Solids s)
    {
        s.Box(V(0, 0.1f, 0), V(0.42f, 0.1f, 0.34f), Stone);
        s.Part().Drum(V(0, 0.18f, 0), V(0, 0.85f, 0), 0.25f, 0.21f, Stone);
        s.Part().Box(V(0, 0.92f, 0), V(0.35f, 0.08f, 0.28f), Stone);
    }

    static void Wall(Solids s)
    {
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4 - row / 2; i++)
                s.Part().Box(V(-0.72f + i * 0.48f + row % 2 * 0.2f, 0.15f + row * 0.3f, 0), V(0.22f, 0.14f, 0.18f), Stone, 0.04f);
        }
    }

    static void Bridge(Solids s)
    {
        for (var i = 0; i < 9; i++)
            s.Part().Box(V(-1.2f + i * 0.3f, 0.12f - 0.03f * Sin(i * 0.39f), 0), V(0.13f, 0.04f, 0.42f), Wood);
        s.Part().Cone(V(-1.35f, 0.4f, 0.45f), V(1.35f, 0.4f, 0.45f), 0.035f, 0.035f, Leather);
    }

    static void Web(Solids s)
    {
        for (var i = 0; i < 8; i++)
            s.Cone(V(0, 0.75f, 0), V(Cos(i * PI / 4) * 0.75f, 0.75f + Sin(i * PI / 4) * 0.72f, 0), 0.014f, 0.012f, White).Glow(4);
        for (var ring = 1; ring < 4; ring++)
        {
            for (var i = 0; i < 8; i++)
            {
                var (from, to) = (i * PI / 4, (i + 1) * PI / 4);
                s.Cone(
                        V(Cos(from) * ring * 0.2f, 0.75f + Sin(from) * ring * 0.2f, 0),
                        V(Cos(to) * ring * 0.2f, 0.75f + Sin(to) * ring * 0.2f, 0),
                        0.012f,
                        0.012f,
                        White
                    )
                    .Glow(3);
            }
        }
    }

    static void Curtain(Stage s, float t) =>
        s.Model(solids =>
        {
            solids.Cone(V(-1.4f, 1.9f, 0), V(1.4f, 1.9f, 0), 0.05f, 0.05f, Gold);
            for (var i = 0; i < 13; i++)
                solids
                    .Part()
                    .Cone(
                        V(-1.3f + i * 0.216f, 1.86f, 0),
                        V(-1.3f + i * 0.216f + 0.03f * Ease.Wave(t, i * 0.13f), 0.08f, 0.05f * Ease.Wave(t, i * 0.13f)),
                        0.11f,
                        0.13f,
                        Red
                    )
                    .Lit(i % 2 == 0 ? 0.08f : -0.08f);
        });

    static void Flag(Stage s, float t) =>
        s.Model(solids =>
        {
            solids.Cone(V(-0.4f, 0, 0), V(-0.4f, 1.6f, 0), 0.045f, 0.035f, Wood);
            for (var i = 0; i < 7; i++)
                solids
                    .Part()
                    .Box(
                        V(-0.3f + i * 0.13f, 1.3f + 0.04f * Ease.Wave(t, -i * 0.15f), 0.05f * Ease.Wave(t, -i * 0.15f)),
                        V(0.075f, 0.24f - i * 0.022f, 0.02f),
                        Red,
                        0.01f
                    )
                    .Lit(0.12f * Ease.Wave(t, -i * 0.15f));
            solids.Part().Ball(V(-0.4f, 1.64f, 0), 0.07f, Gold);
        });
}
