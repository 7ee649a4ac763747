/*
 * Builds desert plants, half-buried ruins and a trader's stall. Pieces registers the builders;
 * Cactus and Thorns vary with their Chance, while the ruins and the awning come out the same each
 * time. Cactus draws its trunk and upright arms through Ribbed. Face and Column first lay sand
 * with Drift and only then move to a tilted space, so that the sand stays level while the stone
 * leans.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Ruins in the sand, and desert plants.</summary>
public sealed class Deserts : Scenery
{
    protected override void Pieces()
    {
        Several("cactus", 3, 9, Cactus);
        Several("thorns", 2, 8, Thorns);
        Stand("face", 22, Face);
        Stand("column", 11, Column);
        Stand("awning", 20, Awning);
    }

    static void Cactus(Solids s, Chance chance)
    {
        var height = chance.Between(0.75f, 1.15f);
        Ribbed(s, V(0, 0, 0), V(0, height, 0), 0.14f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Each side decides for itself, so a cactus can have two arms, one or none.
            if (chance.Throw() < 0.25f)
                continue;
            // An arm first goes sideways to foot + 0.05 and then up to foot + rise. As rise is at
            // least 0.24, the upright piece is never shorter than 0.19.
            var (foot, reach, rise) = (chance.Between(0.25f, 0.45f), chance.Between(0.26f, 0.34f), chance.Between(0.24f, 0.4f));
            s.Part().Cone(V(0, foot, 0.02f), V(side * reach, foot + 0.05f, 0.04f), 0.085f, 0.09f, Ivy).Lit(0.05f);
            Ribbed(s, V(side * reach, foot + 0.05f, 0.04f), V(side * reach, foot + rise, 0.04f), 0.09f);
        }
        if (chance.Throw() < 0.6f)
            s.Part().Ball(V(0, height + 0.12f, 0.03f), 0.06f, Blossom).Glow(4);
    }

    /// <summary>
    /// Draws a tapering stem with three light ribs on the side that faces the viewer. The ribs'
    /// offsets scale with girth and shrink towards the top, so they follow the taper on trunk and
    /// arms alike.
    /// </summary>
    static void Ribbed(Solids s, System.Numerics.Vector3 from, System.Numerics.Vector3 to, float girth)
    {
        s.Part().Cone(from, to, girth, girth * 0.9f, Ivy).Lit(0.08f);
        for (var i = -1; i <= 1; i++)
            s.Cone(from + V(i * girth * 0.6f, 0, girth * 0.85f), to + V(i * girth * 0.5f, 0, girth * 0.7f), 0.018f, 0.014f, Leaf).Lit(0.3f).NoShadow();
    }

    /// <summary>A dry, wiry thorn bush.</summary>
    static void Thorns(Solids s, Chance chance)
    {
        for (var i = 0; i < 16; i++)
        {
            // The direction is fixed by i and spreads the branches around the middle; only length,
            // height and light are random.
            var (turn, reach) = (i * 2.4f, chance.Between(0.2f, 0.38f));
            var tip = V(Cos(turn) * reach, chance.Between(0.16f, 0.44f), Sin(turn) * reach * 0.7f);
            s.Cone(V(0, 0.02f, 0), tip, 0.03f, 0.012f, Bark).Lit(chance.Between(0, 0.25f)).NoShadow();
            // A side twig leaves each branch at 70 percent of its length, turned by one radian, so
            // it starts on the branch wherever the tip landed.
            s.Cone(tip * 0.7f, tip * 0.7f + V(Cos(turn + 1) * 0.12f, 0.1f, 0), 0.02f, 0.01f, Bark).Lit(0.2f).NoShadow();
        }
    }

    /// <summary>The face of a buried statue. It looks slightly past the viewer.</summary>
    static void Face(Solids s)
    {
        // This must come before s is replaced, or the sand would tilt along with the head.
        Drift(s, 0.72f);
        s = s.Part().At(V(0, 0.1f, 0), Turn(-16, 14, 12));
        s.Egg(V(0, 0.42f, 0), V(0.46f, 0.58f, 0.4f), OldStone).Lit(0.1f);
        s.Box(V(0, 0.8f, 0.02f), V(0.5f, 0.13f, 0.42f), OldStone, 0.06f).Lit(0.15f);
        s.Part().Cone(V(0, 0.56f, 0.4f), V(0, 0.32f, 0.47f), 0.05f, 0.08f, OldStone).Lit(0.2f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The strongly lowered light turns these flat eggs into shaded eyes.
            s.Part().Egg(V(side * 0.19f, 0.52f, 0.35f), V(0.1f, 0.05f, 0.06f), OldStone).Lit(-0.35f);
            s.Part().Box(V(side * 0.47f, 0.42f, -0.02f), V(0.07f, 0.42f, 0.22f), OldStone, 0.04f).Lit(0.05f);
        }
        s.Pixels(V(0, 0.18f, 0.4f), OldStone[1], 9, 1, 0.1f);
    }

    static void Column(Solids s)
    {
        Drift(s, 0.42f);
        s = s.Part().At(V(0, 0, 0), Turn(0, 0, 13));
        // The shaft starts at -0.1 because a lean of 13 degrees lifts one edge of the foot by
        // about 0.04; that edge still stays below the ground.
        s.Drum(V(0, -0.1f, 0), V(0, 1.05f, 0), 0.19f, 0.17f, OldStone).Lit(0.1f);
        for (var i = -1; i <= 1; i++)
            s.Cone(V(i * 0.1f, 0, 0.17f), V(i * 0.09f, 1, 0.15f), 0.014f, 0.014f, OldStone).Lit(-0.3f).NoShadow();
        // The capital has a turn of its own on top of the column's lean, so it looks knocked
        // loose.
        s.Part().Box(V(0.02f, 1.06f, 0), V(0.17f, 0.05f, 0.16f), OldStone, 0.03f, Turn(14, 20, 10)).Lit(0.2f);
    }

    /// <summary>A trader's awning, with nobody under it.</summary>
    static void Awning(Solids s)
    {
        // The front poles are 0.72 high and the back ones 1, and the cloth slopes down to the
        // viewer between them.
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            s.Part().Cone(V(x, 0, 0.3f), V(x, 0.72f, 0.3f), 0.03f, 0.03f, Bark).Lit(0.1f);
            s.Part().Cone(V(x, 0, -0.3f), V(x, 1, -0.3f), 0.03f, 0.03f, Bark);
        }
        // Strips 0.2 wide at steps of 0.2 meet edge to edge from -0.6 to 0.6, alternately red and
        // plaster.
        for (var i = 0; i < 6; i++)
            s.Part().Box(V(-0.5f + i * 0.2f, 0.87f, 0), V(0.1f, 0.02f, 0.36f), i % 2 == 0 ? Red : Plaster, 0.005f, Turn(22)).Lit(0.12f).NoShadow();
        s.Part().Drum(V(-0.28f, 0, 0.1f), V(-0.28f, 0.3f, 0.1f), 0.11f, 0.08f, Tiles).Lit(0.1f);
        s.Part().Drum(V(-0.02f, 0, 0.16f), V(-0.02f, 0.22f, 0.16f), 0.1f, 0.07f, Tiles).Lit(0.15f);
        s.Part().Box(V(0.28f, 0.09f, 0.1f), V(0.15f, 0.09f, 0.12f), Wood, 0.02f).Lit(0.1f);
    }

    /// <summary>Sand that has gathered around the foot of an object.</summary>
    static void Drift(Solids s, float reach) => s.Egg(V(0, 0, 0.06f), V(reach, 0.13f, reach * 0.62f), Sand).Lit(0.1f);
}
