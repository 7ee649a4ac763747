/*
 * Draws boulders, smaller rocks, a stump and a log on a canvas smaller than the one Scenery sets.
 * Boulder gets its variants from a seed and a number, while Stump and Log use fixed measurements
 * and so come out the same every time.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Boulders with moss on their heads, stumps and fallen trunks.</summary>
public sealed class Rocks : Scenery
{
    protected override int Width => 96;
    protected override int Height => 80;
    protected override int PivotY => 56;

    protected override void Pieces()
    {
        for (var i = 0; i < 3; i++)
        {
            // A for variable is shared by the lambdas that capture it, so each pass copies i; a
            // lambda run after the loop would otherwise read 3.
            var seed = i;
            Stand($"boulder_{i}", 15, s => Boulder(s, seed + 2, 1, i: seed));
            Stand($"rock_{i}", 8, s => Boulder(s, seed + 12, 0.55f, i: seed));
        }
        Stand("stump", 9, Stump);
        Stand("log", 20, Log);
    }

    internal static void Boulder(Solids s, int seed, float size, int i)
    {
        var chance = new Chance(seed);
        s = s.At(V(0, 0, 0), Turn(0, chance.Between(-40, 40)), size);
        s.Box(V(0, 0.19f, 0), V(0.3f, 0.22f, 0.24f), OldStone, 0.05f, Turn(chance.Between(8, 16), 0, chance.Between(-16, 16)));
        s.Box(V(0, 0.17f, 0), V(0.27f, 0.22f, 0.25f), OldStone, 0.05f, Turn(-12, 45, 18));
        s.Part().Box(V(0.26f, 0.1f, 0.18f), V(0.16f, 0.14f, 0.15f), OldStone, 0.03f, Turn(16, 36, 20));
        s.Part().Box(V(-0.3f, 0.06f, 0.17f), V(0.11f, 0.1f, 0.1f), OldStone, 0.03f, Turn(22, -30, -14));
        // Variant 1 stays bare; the others get five flat patches of moss at 0.44, just above the
        // first box, whose top is at 0.19 + 0.22 = 0.41 before it is tilted.
        if (i == 1)
            return;
        for (var k = 0; k < 5; k++)
            s.Egg(V(chance.Between(-0.22f, 0.16f), 0.44f, chance.Between(-0.1f, 0.14f)), V(0.13f, 0.035f, 0.1f), Ivy).Melt(0.02f).NoShadow();
    }

    static void Stump(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.26f, 0), 0.21f, 0.18f, Bark);
        for (var i = 0; i < 6; i++)
            s.Cone(V(0, 0.08f, 0), V(Cos(i * 1.05f) * 0.28f, 0.01f, Sin(i * 1.05f) * 0.26f), 0.07f, 0.03f, Bark).Melt(0.04f);
        // The cut face is a disc of radius 0.155 on a top of radius 0.18, which leaves a rim of
        // bark around it.
        s.Part().Drum(V(0, 0.26f, 0), V(0, 0.275f, 0), 0.155f, 0.155f, Wood).Lit(0.1f);
        s.Hoop(V(0, 0.275f, 0), 0.09f, 0.012f, Bark).NoShadow();
    }

    static void Log(Solids s)
    {
        s.Drum(V(-0.55f, 0.16f, 0.05f), V(0.5f, 0.16f, -0.08f), 0.16f, 0.14f, Bark);
        s.Part().Drum(V(-0.57f, 0.16f, 0.052f), V(-0.55f, 0.16f, 0.05f), 0.12f, 0.12f, Wood).Lit(0.12f);
        s.Part().Cone(V(0.1f, 0.26f, 0), V(0.2f, 0.46f, -0.05f), 0.05f, 0.035f, Bark);
        for (var k = 0; k < 6; k++)
            s.Egg(V(-0.34f + k * 0.12f, 0.31f - 0.004f * k, 0.02f), V(0.09f, 0.03f, 0.07f), Ivy).Melt(0.02f).NoShadow();
    }
}
