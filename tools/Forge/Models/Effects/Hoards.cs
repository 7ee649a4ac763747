using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Chests in all their states, and the small carts on rails.</summary>
public sealed class Hoards : Effect
{
    protected override void Plan()
    {
        Variation((Wood, Purple), (Gold, Steel));
        Variation((Wood, Red));
        Endless("chest", 1, 10, 56, 56, 12, (s, _) => s.Model(solids => Chest(solids, 0)));
        Burst("chest_open", 8, 3, 56, 72, 12, (s, t) => s.Model(solids => Chest(solids, 105 * Ease.Over(t)))).Hold();
        Burst("chest_close", 7, 3, 56, 72, 12, (s, t) => s.Model(solids => Chest(solids, 105 * (1 - Ease.In(t))))).Hold();
        Burst("chest_bounce", 10, 2, 56, 72, 12, (s, t) =>
            s.Model(solids => Chest(solids.At(V(0, 0.25f * Abs(Sin(t * 2 * PI)) * (1 - t), 0)), 12 * Abs(Sin(t * 3 * PI)) * (1 - t)))
        );
        Endless("coin", 8, 4, 24, 24, 4, (s, t) =>
            s.Model(solids => solids.Egg(V(0, 0.22f, 0), V(Max(0.035f, 0.19f * Abs(Cos(t * PI))), 0.19f, 0.05f), Gold), 0)
        );
        Endless("minecart", 4, 4, 64, 56, 12, (s, t) => s.Model(solids => Minecart(solids.At(V(0, 0.02f * Ease.Wave(t), 0)), true)));
        Endless("minecart_behind", 4, 4, 64, 56, 12, (s, t) => s.Model(solids => Minecart(solids.At(V(0, 0.02f * Ease.Wave(t), 0)), false)));
        Endless("fish", 6, 4, 40, 32, 16, (s, t) => s.Model(solids => Fish(solids, t)));
    }

    static void Chest(Solids s, float open)
    {
        s.Box(V(0, 0.22f, 0), V(0.5f, 0.22f, 0.32f), Wood, 0.03f);
        foreach (var x in (ReadOnlySpan<float>)[-0.4f, 0.4f])
            s.Part().Box(V(x, 0.22f, 0.02f), V(0.06f, 0.23f, 0.33f), Gold);
        if (open > 30)
            s.Part().Egg(V(0, 0.42f, 0), V(0.4f, 0.1f, 0.22f), Gold).Glow(4);
        var lid = s.At(V(0, 0.44f, -0.32f), Turn(-open));
        lid.Part().Drum(V(-0.5f, 0, 0.32f), V(0.5f, 0, 0.32f), 0.3f, 0.3f, Wood);
        foreach (var x in (ReadOnlySpan<float>)[-0.4f, 0.4f])
            lid.Part().Drum(V(x - 0.06f, 0, 0.32f), V(x + 0.06f, 0, 0.32f), 0.32f, 0.32f, Gold);
        if (open < 15)
            s.Part().Box(V(0, 0.4f, 0.35f), V(0.08f, 0.1f, 0.04f), Steel);
    }

    static void Minecart(Solids s, bool front)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Drum(V(side * 0.42f, 0.14f, 0.3f), V(side * 0.42f, 0.14f, 0.38f), 0.14f, 0.14f, Steel);
        s.Part().Box(V(0, 0.42f, front ? 0.3f : -0.3f), V(0.58f, 0.25f, 0.05f), DarkSteel);
        if (!front)
            s.Part().Box(V(0, 0.26f, 0), V(0.55f, 0.06f, 0.32f), DarkSteel).Lit(-0.2f);
        s.Part().Box(V(0, 0.66f, front ? 0.31f : -0.31f), V(0.62f, 0.05f, 0.06f), Gold);
    }

    static void Fish(Solids s, float t)
    {
        var bend = 0.12f * Ease.Wave(t);
        s.Egg(V(0, 0, 0), V(0.3f, 0.17f, 0.12f), Blue);
        s.Part().Cone(V(0.26f, 0, 0), V(0.5f, bend * 2, 0), 0.05f, 0.16f, Blue).Lit(0.12f);
        s.Part().Cone(V(0, 0.13f, 0), V(0.12f, 0.28f, 0), 0.08f, 0.03f, Blue);
        s.Pixels(V(-0.18f, 0.04f, 0.14f), Ink.Black, 2, 2);
    }
}
