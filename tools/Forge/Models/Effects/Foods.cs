using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Food and drink, and things that are carried overhead.</summary>
public sealed class Foods : Effect
{
    protected override void Plan()
    {
        Endless("grapes", 6, 5, 40, (s, t) => s.Model(solids => Grapes(solids.At(V(0, 0, 0), Turn(0, 0, 12 * Ease.Wave(t))))));
        Endless("ham", 8, 3, 40, (s, t) => s.Model(solids => Ham(solids.At(V(0, 0, 0), Turn(0, 0, 360 * t)))));
        Endless("candy", 8, 4, 32, (s, t) => s.Model(solids => Candy(solids.At(V(0, 0, 0), Turn(0, 0, 15 * Ease.Wave(t)))), 0));
        Endless("leaf", 10, 5, 40, (s, t) => s.Model(solids => Sprig(solids.At(V(0, 0.04f * Ease.Wave(t), 0), Turn(0, 0, 14 * Ease.Wave(t, 0.25f)))), 0));
        Endless("potion", 8, 4, 28, (s, t) => s.Model(solids => Potion(solids.At(V(0, 0, 0), Turn(0, 0, 8 * Ease.Wave(t)))), 0));
        Endless("heart", 8, 5, 28, (s, t) => s.Model(solids => Heart(solids, 1 + 0.08f * Ease.Wave(t)), 0));
        Burst("heart_up", 16, 3, 28, 56, 8, (s, t) =>
            s.Figure(3 * Sin(t * 8), 6 + 36 * t, t > 0.85f ? ".4.4.\n44444\n.444.\n..4.." : ".44.44.\n4554554\n4554444\n.44443.\n..443..\n...3...", Red)
        );
        Endless("egg", 10, 5, 28, 32, 8, (s, t) =>
            s.Model(solids => solids.At(V(0, 0, 0), Turn(0, 0, t > 0.7f ? 10 * Sin(t * 60) : 0)).Egg(V(0, 0.3f, 0), V(0.2f, 0.28f, 0.2f), Bone))
        );
        Endless("snake_egg", 10, 5, 36, 40, 8, (s, t) => s.Model(solids => SnakeEgg(solids.At(V(0, 0, 0), Turn(0, 0, t > 0.6f ? 12 * Sin(t * 60) : 0)))));
    }

    /// <summary>A leathery, spotted egg, with a snake awake inside.</summary>
    static void SnakeEgg(Solids s)
    {
        s.Egg(V(0, 0.4f, 0), V(0.28f, 0.38f, 0.28f), Leaf);
        foreach (
            var (x, y, size) in ((float, float, int)[])
                [(-0.12f, 0.56f, 3), (0.08f, 0.62f, 2), (0.14f, 0.42f, 3), (-0.06f, 0.36f, 2), (-0.16f, 0.3f, 2), (0.04f, 0.2f, 3)]
        )
            s.Pixels(V(x, y, 0.3f), Purple[2], size, size - 1, 0.4f);
    }

    static void Grapes(Solids s)
    {
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i <= 3 - row; i++)
                s.Part().Ball(V((i - (3 - row) / 2f) * 0.15f, 0.18f - row * 0.13f, 0.04f * (i % 2)), 0.085f, Purple);
        }
        s.Part().Egg(V(0.08f, 0.34f, 0), V(0.12f, 0.05f, 0.1f), Leaf, Turn(0, 0, 20));
    }

    static void Ham(Solids s)
    {
        s.Egg(V(0, 0.06f, 0), V(0.2f, 0.24f, 0.17f), Copper);
        s.Part().Cone(V(0, -0.14f, 0), V(0, -0.3f, 0), 0.05f, 0.045f, Bone);
        s.Ball(V(-0.04f, -0.33f, 0), 0.05f, Bone);
        s.Ball(V(0.04f, -0.33f, 0), 0.05f, Bone);
    }

    static void Candy(Solids s)
    {
        s.Ball(V(0, 0, 0), 0.16f, Pink);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Cone(V(side * 0.15f, 0, 0), V(side * 0.33f, 0, 0), 0.03f, 0.11f, Pink).Lit(0.2f);
    }

    static void Sprig(Solids s)
    {
        s.Cone(V(0, -0.3f, 0), V(0, 0.25f, 0), 0.025f, 0.02f, Wood);
        for (var i = 0; i < 5; i++)
            s.Part()
                .Egg(
                    V((i % 2 == 0 ? 1 : -1) * (i == 4 ? 0 : 0.14f), -0.12f + i * 0.12f, 0.05f),
                    V(0.14f, 0.07f, 0.04f),
                    Leaf,
                    Turn(0, 0, i == 4 ? 90 : (i % 2 == 0 ? 30 : -30))
                );
    }

    static void Potion(Solids s)
    {
        s.Ball(V(0, -0.08f, 0), 0.2f, Blue);
        s.Part().Drum(V(0, 0.1f, 0), V(0, 0.24f, 0), 0.07f, 0.07f, Ice);
        s.Part().Drum(V(0, 0.24f, 0), V(0, 0.32f, 0), 0.06f, 0.07f, Wood);
        s.Pixels(V(-0.08f, 0, 0.2f), White[5], 2, 2);
    }

    static void Heart(Solids s, float size)
    {
        s = s.At(V(0, 0, 0), null, size);
        s.Ball(V(-0.11f, 0.08f, 0), 0.15f, Red);
        s.Ball(V(0.11f, 0.08f, 0), 0.15f, Red);
        s.Cone(V(0, 0.02f, 0), V(0, -0.2f, 0), 0.2f, 0.03f, Red).Melt(0.08f);
        s.Pixels(V(-0.13f, 0.14f, 0.2f), White[5], 2, 2);
    }
}
