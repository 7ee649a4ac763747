using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>One small scene for each ability, 24 pixels square, on the colour of its element.</summary>
public static partial class AbilityScenes
{
    public const int Size = 24;

    public sealed record Scene(int Id, Ramp Ground, Action<Stage> Draw);

    /// <summary>Draws the lit background and the scene on it.</summary>
    public static Picture Paint(Scene scene)
    {
        var stage = new Stage(Size, Size);
        stage.Picture.Paint(
            (x, y) =>
            {
                var far = Vector2.Distance(new(x, y), new(Size / 2f, Size / 2f + 1));
                return scene.Ground[
                    far < 7.5f ? 3
                    : far < 11.5f ? 2
                    : 1
                ];
            }
        );
        scene.Draw(stage);
        return stage.Picture;
    }

    static Stage Thing(this Stage s, Action<Solids> build, float lean = 0, float x = 0, float y = 0, float size = 1, float nod = 0) =>
        s.Model(solids => build(solids.At(V(x / 32, y / 32, 0), Turn(nod, 0, lean), size)), 0);

    /// <summary>A sickle of light that flies to the upper right.</summary>
    static Stage Moon(this Stage s, float x, float y, float radius, float awayX, float awayY, float hot = 1.5f) =>
        s.Light(
            (i, j) =>
            {
                var (outer, inner) = (Vector2.Distance(new(i, j), new(x, y)), Vector2.Distance(new(i, j), new(x - awayX, y - awayY)));
                return outer < radius && inner > radius ? hot * Math.Min(1, (inner - radius) / 3 + 0.3f) : 0;
            }
        );

    public static readonly Scene[] All =
    [
        new(0, Red, s =>
            s.Cut(0, 0, 40, 13, 2.2f).Cut(0, 1, -35, 13, 2.2f).Cut(0, -1, 90, 12, 1.8f).Cut(0, 0, 4, 12, 1.6f).Burn(White, 3).Ball(0, 0, 3, 2).Burn(Fire, 3)
        ),
        new(1, Red, s =>
            s.Flame(-6, -10, 9, 15, 0.2f, 3)
                .Flame(6, -10, 9, 15, 0.6f, 5)
                .Flame(0, -11, 12, 22, 0.1f, 2)
                .Burn(Fire, 2)
                .Figure(0, -4, "0...0\n.0.0.\n.....\n.000.", Black)
        ),
        new(2, Green, s => s.Puffs(Venom, 0.3f, 3, 7, 4, 10, 5, 3).Thing(solids => Wares.Bomb(solids, Purple, Venom), 0, 0, -1, 0.85f)),
        new(3, Navy, s => s.Thing(
                    solids =>
                    {
                        solids.Cone(V(0, -0.36f, 0), V(0, 0, 0), 0.045f, 0.03f, Steel);
                        solids.Part().Ball(V(0, 0.01f, 0), 0.065f, Gold);
                        solids.Part().Hoop(V(0, -0.14f, 0), 0.08f, 0.024f, Copper);
                    },
                    0,
                    3
                )
                .Bolt(-8, 12, 3, 1, 12, 3, 1, 4)
                .Burn(Yellow, 3)
                .Sparks(Yellow, 0.2f, 3, 7, 3, 9, 4, 0, 0, 360, 3, 1)),
        new(4, Orange, s => s.Star(-3, -7, 8, 11, 4).Burn(Fire, 3).Thing(solids => Wares.Hammer(solids, Steel, Gold), 32, 2, 2, 0.95f)),
        new(5, Purple, s => s.Ball(0, 2, 12, 0.9f).Burn(Arcane, 1, 2).Figure(0, 1, Raven, Black)),
        new(6, Blue, s => s.Moon(-2, -2, 12, 5, 3.5f).Burn(White, 3).Sparks(White, 0.3f, 5, 5, 4, 13, 5, 0, 190, 260, 8, 8)),
        new(7, Navy, s =>
            s.Thing(solids => GearShapes.All.First(shape => shape.Name == "heavy").Build(solids, Blue), 0, 0, 0, 0.9f)
                .Bolt(-10, 9, -9, -10, 3, 2.5f, 0.9f, 5)
                .Bolt(9, 10, 10, -9, 8, 2.5f, 0.9f, 5)
                .Burn(Yellow, 3)
        ),
        new(8, Red, s => s.Ring(0, -8, 9, 2.5f, 1.2f, 0.35f).Burn(Fire, 2).Beam(0, -9, 13, 6.5f, 0.3f).Burn(Fire, 2)),
        new(9, Green, s => s.Puffs(Venom, 0.35f, 8, 8, 3, 10, 6.5f, 0, 0.7f).Figure(-2, 1, "00..00\n00..00\n......\n..00..", Green)),
        new(10, DarkSteel, s =>
        {
            foreach (var (x, y) in new[] { (-5f, 4f), (5f, -5f), (3f, 3f) })
                s.Line(x - 8, y - 8, x - 2, y - 2, White[4]).Thing(Wares.Knife, -45, x, y, 0.75f);
        }),
        new(11, Orange, s => s.Star(4, 5, 9, 12, 5).Burn(Fire, 3).Thing(Arrow, -45, -2, -2, 0.95f)),
        new(12, Purple, s =>
            s.Whirl(0, 0, 13, 3, 0.3f, 1.4f, 1.6f).Burn(Arcane, 2).Ring(0, 0, 4.6f, 1.4f, 1.5f).Burn(Arcane, 4).Polygon(Black[0], Round(0, 0, 4))
        ),
        new(13, Gold, s => s.Ball(0, -9, 11, 1.4f)
                .Burn(Yellow, 3)
                .Thing(solids =>
                {
                    solids.Blade(V(0, 0.12f, 0), V(0, -0.34f, 0), V(0, 0, 1), 0.11f, 0.02f, Steel);
                    solids.Part().Cone(V(-0.15f, 0.14f, 0), V(0.15f, 0.14f, 0), 0.035f, 0.035f, Gold);
                    solids.Part().Cone(V(0, 0.16f, 0), V(0, 0.34f, 0), 0.032f, 0.032f, Red);
                })),
        new(14, Leaf, s =>
            s.Thing(Arrow, -45, 0, 0, 1.05f).Sickle(-4, -4, 6, 2.4f, 210, -60, 1.4f, 0.55f).Sickle(3, 3, 7, 2.6f, 210, -60, 1.4f, 0.55f).Burn(Ice, 3)
        ),
        new(15, Blue, s =>
        {
            s.Thing(solids => solids.Ball(V(0, 0, 0), 0.25f, White), 0, 2, 1);
            foreach (var y in (ReadOnlySpan<int>)[5, 0, -5])
                s.Line(-12, y - 2, -8 + Math.Abs(y) / 3f, y - 1, White[5]);
            s.Dot(-4, -9, White[5], 2).Dot(8, -9, White[5], 2).Dot(-3, 9, White[4]);
        }),
        new(16, Blue, s => s.Star(0, -1, 12, 13, 4).Burn(Ice, 2).Thing(solids => Wares.Flask(solids, Ice, 1), 14, 0, 0, 1.35f)),
        new(17, Pine, s =>
        {
            s.Polygon(White[4], (-12, -12), (-12, -5), (12, -9), (12, -12))
                .Thing(
                    solids =>
                    {
                        solids.Ball(V(0, 0, 0), 0.3f, White);
                        solids.Part().Cone(V(-0.12f, 0.14f, 0.24f), V(0.02f, 0.22f, 0.22f), 0.02f, 0.012f, Wood);
                        solids.Part().Cone(V(0.08f, -0.1f, 0.28f), V(0.2f, -0.06f, 0.24f), 0.018f, 0.01f, Wood);
                    },
                    0,
                    0,
                    0
                );
        }),
        new(18, Blue, s =>
        {
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3 + MathF.PI / 6);
                s.Stroke(0, 0, cos * 11, sin * 11, 1.2f, 1.1f)
                    .Stroke(cos * 6, sin * 6, cos * 9 - sin * 3, sin * 9 + cos * 3, 1, 0.9f)
                    .Stroke(cos * 6, sin * 6, cos * 9 + sin * 3, sin * 9 - cos * 3, 1, 0.9f);
            }
            s.Burn(Ice, 3);
        }),
        new(19, Leaf, s => s.Thing(
                solids =>
                {
                    solids.Drum(V(-0.26f, 0, 0), V(0.22f, 0, 0.05f), 0.15f, 0.15f, Wood);
                    solids.Part().Drum(V(0.22f, 0, 0.05f), V(0.26f, 0, 0.06f), 0.14f, 0.13f, Bone);
                    solids.Part().Hoop(V(0.27f, 0, 0.07f), 0.07f, 0.014f, Wood, Turn(0, 90));
                    solids.Part().Cone(V(-0.1f, 0.12f, 0.05f), V(-0.16f, 0.24f, 0.08f), 0.035f, 0.02f, Wood);
                    solids.Part().Egg(V(-0.15f, 0.26f, 0.08f), V(0.06f, 0.035f, 0.03f), Leaf);
                },
                16,
                0,
                0,
                1.05f
            )),
        new(20, Stone, s => s.Thing(solids =>
                {
                    foreach (var (x, y, lean, size) in new[] { (-0.2f, -0.16f, 22f, 0.8f), (0.2f, -0.18f, -24f, 0.7f), (0.01f, -0.06f, 0f, 1.2f) })
                        solids.Part().Cone(V(x, y - 0.16f, 0.02f), V(x - lean * 0.004f, y + 0.3f * size, 0.02f), 0.11f * size, 0.012f, Copper);
                })
                .Polygon(Leather[0], (-12, -12), (-12, -8), (-5, -9), (0, -7), (6, -9), (12, -8), (12, -12))),
    ];

    const string Raven = """
        ..00................
        .1000.........000...
        .10000.......00000..
        .110000.....0005000.
        ..110000....00000033
        ..1110000..00000.3..
        ...1110000000000....
        ....111000000000....
        ....0111000000000...
        ...001110000000000..
        ..00001100000000000.
        .00000000000000.000.
        0000.00000000....00.
        .00....00000......0.
        ......0.3..3........
        .......333.333......
        """;

    static void Arrow(Solids s)
    {
        s.Cone(V(0, -0.3f, 0), V(0, 0.2f, 0), 0.024f, 0.024f, Wood);
        s.Part().Blade(V(0, 0.16f, 0), V(0, 0.36f, 0), V(0, 0, 1), 0.09f, 0.004f, Steel);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(0, -0.18f, 0), V(x * 0.08f, -0.33f, 0), V(0, 0, 1), 0.02f, 0.05f, Red);
    }

    static (float X, float Y)[] Round(float x, float y, float radius) =>
        [.. Enumerable.Range(0, 16).Select(i => (x + radius * MathF.Cos(i * MathF.PI / 8), y + radius * MathF.Sin(i * MathF.PI / 8)))];
}
