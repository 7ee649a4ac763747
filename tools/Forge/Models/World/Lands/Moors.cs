/*
 * Builds the pieces of a heath: carved stones, birches, bushes, a stone table and a cairn. Pieces
 * registers them; the builders given to Several vary through their Chance, while Dolmen and Cairn
 * use plain arithmetic and come out the same each time. The two kinds of bush share one builder
 * and differ in size and colour ramps. Positive z faces the front, which is where carvings and
 * bark marks are put.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The heath: standing stones, birches and gorse.</summary>
public sealed class Moors : Scenery
{
    protected override void Pieces()
    {
        Several("menhir", 3, 11, Menhir);
        Several("birch", 3, 14, BirchTree);
        Several("gorse", 2, 11, (s, chance) => Bushes.Bush(s, chance.Seed(), 1.15f, Leaf, Yellow));
        Several("ling", 2, 8, (s, chance) => Bushes.Bush(s, chance.Seed(), 0.85f, Ling, Ling));
        Stand("dolmen", 24, Dolmen);
        Stand("cairn", 9, Cairn);
    }

    static void Menhir(Solids s, Chance chance)
    {
        var high = chance.Between(0.5f, 0.72f);
        // The carvings and ivy are added to this turned space as well, so they stay on the face of
        // the stone however it leans.
        s = s.At(V(0, 0, 0), Turn(0, chance.Between(10, 25), chance.Between(-6, 6)));
        s.Box(V(0, high * 0.7f, 0), V(0.23f, high * 0.8f, 0.15f), OldStone, 0.09f).Melt(0.06f).Lit(0.08f);
        s.Box(V(-0.03f, high * 1.4f, 0), V(0.17f, high * 0.55f, 0.12f), OldStone, 0.09f, Turn(0, 0, chance.Between(-9, 9))).Melt(0.06f).Lit(0.08f);
        s.Pixels(V(0, high * 1.1f, 0.17f), Ice[3], 1, 9, 0.2f);
        for (var i = 0; i < 3; i++)
            s.Pixels(V(chance.Throw() < 0.5f ? -0.05f : 0.05f, high * 1.1f + (i - 1) * 0.12f, 0.17f), Ice[4], 2, 1, 0.2f);
        for (var i = 0; i < 3; i++)
            s.Egg(V(chance.Between(-0.22f, 0.2f), 0.05f, 0.15f), V(0.1f, 0.07f, 0.06f), Ivy);
    }

    static void BirchTree(Solids s, Chance chance)
    {
        var top = V(chance.Between(0.05f, 0.2f), 1.35f, 0);
        s.Cone(V(0, 0, 0), top, 0.075f, 0.045f, Birch).Lit(0.3f);
        // The marks climb from 11 % to 55 % of the trunk. Scaling top makes them follow its lean,
        // and the remainder puts odd ones 0.02 to the right and even ones 0.02 to the left.
        for (var i = 1; i < 6; i++)
            s.Pixels(top * (i * 0.11f) + V(i % 2 * 0.04f - 0.02f, 0, 0.07f), Birch[0], 2, 1, 0.2f);
        for (var i = 0; i < 16; i++)
        {
            // The reach shrinks from 0.36 to 0.09 while the height rises from 0.2 below the
            // trunk's top to 0.475 above it, so the crown narrows to a point and gets lighter
            // upwards.
            var reach = 0.36f - i * 0.018f;
            var at = top + V(Cos(i * 2.4f) * reach, -0.2f + i * 0.045f, Sin(i * 2.4f) * reach);
            s.Part().Egg(at, V(0.15f, 0.17f, 0.14f) * chance.Between(0.85f, 1.15f), YoungLeaf).Lit(i * 0.01f - 0.03f).NoShadow();
            s.Pixels(at + V(-0.04f, 0.06f, 0.14f), YoungLeaf[i % 2 == 0 ? 5 : 2], 2, 1, 0.1f);
        }
    }

    static void Dolmen(Solids s)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Box(V(side * 0.42f, 0.48f, 0), V(0.17f, 0.52f, 0.17f), OldStone, 0.07f, Turn(0, 14, side * 4)).Lit(0.08f);
        s.Part().Box(V(0, 1.1f, 0), V(0.7f, 0.14f, 0.21f), OldStone, 0.08f, Turn(0, 4, 3));
        for (var i = 0; i < 5; i++)
            s.Egg(V(-0.5f + i * 0.13f, 1.22f, i % 2 * 0.1f), V(0.12f, 0.035f, 0.1f), Ivy).NoShadow();
    }

    static void Cairn(Solids s)
    {
        for (var i = 0; i < 4; i++)
            s.Part().Egg(V(i % 2 * 0.04f, 0.09f + i * 0.15f, 0), V(0.27f - i * 0.055f, 0.1f, 0.2f - i * 0.035f), OldStone).Lit(0.05f);
    }
}
