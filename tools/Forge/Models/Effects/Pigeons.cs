using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The bird that carries things home.</summary>
public sealed class Pigeons : Effect
{
    protected override void Plan()
    {
        Endless("pigeon_front", 6, 3, 40, 40, 14, (s, t) => Pigeon(s, t, 0));
        Endless("pigeon_side", 6, 3, 40, 40, 14, (s, t) => Pigeon(s, t, -80));
        Burst("pigeon_feathers", 16, 3, 56, Plumes);
    }

    static void Pigeon(Stage s, float t, float turn)
    {
        var solids = new Solids(turn, 20);
        var flap = Ease.Wave(t);
        Build(solids.At(V(0, 0.2f - 0.03f * flap, 0)), flap);
        s.Picture.Stamp(Camera.Draw(solids, 40, 40, 20, 26), 0, 0);
    }

    /// <summary>Builds the pigeon around its middle. The wings go from -1 (down) to 1 (up).</summary>
    public static void Build(Solids bird, float flap)
    {
        bird.Egg(V(0, 0, 0), V(0.13f, 0.13f, 0.2f), Stone);
        bird.Part().Ball(V(0, 0.13f, 0.16f), 0.09f, Navy).Lit(0.1f);
        bird.Part().Cone(V(0, 0.12f, 0.24f), V(0, 0.1f, 0.31f), 0.025f, 0.01f, Gold);
        bird.Part().Cone(V(0, 0, -0.18f), V(0, 0.02f, -0.36f), 0.06f, 0.08f, Navy);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            bird.Part().Egg(V(side * 0.24f, 0.08f + 0.13f * flap, -0.02f), V(0.2f, 0.035f, 0.12f), White, Turn(0, 0, side * 40 * flap));
        bird.Part().Box(V(0, -0.16f, 0.06f), V(0.09f, 0.06f, 0.05f), Leather);
    }

    static void Plumes(Stage s, float t)
    {
        s.Puffs(White, Min(1, t * 2.2f), 4, 5, 2, 12, 7, 3);
        foreach (var bit in Stage.Bits(7, 9))
        {
            var (x, y) = (bit.X * 22 * Ease.Out(t) + 3 * Sin(t * 9 + bit.Number), bit.Y * 20 * Ease.Out(t) - 16 * t * t);
            var lean = Sin(t * 9 + bit.Number * 2) * 3;
            if (t < 0.7f + 0.3f * bit.Far)
                s.Line(x - lean, y - 2, x + lean, y + 2, Stone[4]).Dot(x, y, White[5], 2);
        }
    }
}
