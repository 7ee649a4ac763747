/*
 * Builds three tall and three small pines, each with its shadow, from one builder that varies them
 * by random seed and scale. Tree works from the ground up: the trunk, five storeys of drooping
 * branches, then a tip, with each storey narrower and holding fewer branches than the one below.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Slender trees with layers of drooping branches.</summary>
public sealed class Pines : Scenery
{
    protected override void Pieces()
    {
        for (var i = 0; i < 3; i++)
        {
            var seed = i;
            Stand($"pine_{i}", 19, s => Tree(s, seed + 5, 1));
            Stand($"small_{i}", 13, s => Tree(s, seed + 31, 0.66f));
        }
    }

    internal static void Tree(Solids s, int seed, float size)
    {
        var chance = new Chance(seed);
        s = s.At(V(0, 0, 0), null, size);
        s.Cone(V(0, 0, 0), V(0, 0.5f, 0), 0.10f, 0.08f, Bark);
        const int storeys = 5;
        for (var i = 0; i < storeys; i++)
        {
            // Part runs from 0 to 1, so the five storeys rise from 0.34 to 1.58 while reach
            // shrinks from 0.58 to 0.22 and branches fall from 9 to 5.
            var part = i / (storeys - 1f);
            var high = 0.34f + i * 0.31f;
            var reach = 0.58f - part * 0.36f;
            s.Part();
            var turn = chance.Between(0, 1);
            var branches = 9 - i;
            for (var k = 0; k < branches; k++)
            {
                var angle = turn + k * Tau / branches;
                var tip = V(Cos(angle) * reach, high - 0.05f, Sin(angle) * reach) * chance.Between(0.95f, 1.04f);
                s.Cone(V(0, high + 0.30f, 0), tip, 0.15f - part * 0.05f, 0.045f, Pine).Lit(part * 0.08f - 0.02f);
            }
        }
        s.Part().Cone(V(0, 1.66f, 0), V(0, 1.98f, 0), 0.09f, 0.02f, Pine).Lit(0.08f);
    }
}
