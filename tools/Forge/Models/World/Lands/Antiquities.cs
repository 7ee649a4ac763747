/*
 * Models four weathered pieces of masonry and palms for a lagoon. Pieces registers each under a
 * name with the method that builds it, and the builder receives the Solids to fill. Palm also gets
 * a Chance, from which its copies take their differences, and Spout a time t, which moves its
 * water.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Other carvings by the builders of the arches, lying in the lagoon.</summary>
public sealed class Antiquities : Scenery
{
    protected override void Pieces()
    {
        Stand("colossus", 20, Head);
        Stand("portico", 22, Portico);
        Several("palm", 2, 13, Palm);
        Stand("spout", 0, 4, Spout);
    }

    /// <summary>The head of a giant statue, sunk to the chin.</summary>
    static void Head(Solids s)
    {
        // From here on s is the tilted frame, so face and crown lean together. A shape added
        // before this line would stay upright.
        s = s.At(V(0, 0, 0), Turn(-18, 8, -10));
        s.Box(V(0, 0.45f, 0), V(0.42f, 0.56f, 0.38f), OldStone, 0.26f).Lit(0.08f);
        s.Part().Cone(V(0, 0.62f, 0.37f), V(0, 0.36f, 0.44f), 0.04f, 0.085f, OldStone).Lit(0.1f);
        s.Pixels(V(0, 0.17f, 0.38f), OldStone[1], 8, 1, 0.3f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Cone(V(side * 0.08f, 0.67f, 0.37f), V(side * 0.3f, 0.69f, 0.31f), 0.04f, 0.035f, OldStone).Lit(0.1f);
            s.Pixels(V(side * 0.19f, 0.54f, 0.38f), OldStone[1], 5, 2, 0.3f);
        }
        s.Part().Hoop(V(0, 0.86f, 0), 0.41f, 0.055f, Gold);
        // Seven points stand evenly on the hoop and flare from radius 0.4 to 0.5.
        for (var i = 0; i < 7; i++)
            s.Cone(
                V(Cos(i * Tau / 7) * 0.4f, 0.88f, Sin(i * Tau / 7) * 0.4f),
                V(Cos(i * Tau / 7) * 0.5f, 1.16f, Sin(i * Tau / 7) * 0.5f),
                0.065f,
                0.015f,
                Gold
            );
    }

    static void Portico(Solids s)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Ruins.Pillar(s.Part().At(V(side * 0.42f, 0, 0), null, 0.85f), 1.5f, true);
        s.Part().Box(V(0, 1.54f, 0), V(0.72f, 0.1f, 0.2f), OldStone, 0.02f).NoShadow();
        s.Part().Box(V(-0.25f, 1.72f, 0), V(0.42f, 0.09f, 0.22f), OldStone, 0.02f, Turn(0, 0, 14)).NoShadow();
        // Seven marks run from -0.57 to 0.57, just in front of the lintel's face at z 0.2.
        for (var i = -3; i <= 3; i++)
            s.Pixels(V(i * 0.19f, 1.53f, 0.21f), Brook[2], 3, 2, 0.1f);
    }

    static void Palm(Solids s, Chance chance)
    {
        var (lean, high) = (chance.Between(0.15f, 0.4f), chance.Between(1.25f, 1.6f));
        // The sideways part grows with the square, so the trunk rises straight and bends near the
        // top: halfway up it has only a quarter of its lean.
        Vector3 Stem(float part) => V(lean * part * part, high * part, 0);
        // Each piece fills nine tenths of its seventh and widens upwards, which leaves the notched
        // rings of a palm trunk.
        for (var i = 0; i < 7; i++)
            s.Part().Cone(Stem(i / 7f), Stem((i + 0.9f) / 7), 0.065f, 0.09f - i * 0.003f, Wood);
        for (var i = 0; i < 8; i++)
        {
            // The lean also serves as the starting angle, so each crown is turned differently
            // without another random draw.
            var away = V(Cos(i * Tau / 8 + lean), 0, Sin(i * Tau / 8 + lean));
            // A frond rises 0.2 to this bend, and its second half then droops to 0.08 below the
            // crown.
            var bend = Stem(1) + away * 0.36f + V(0, 0.2f, 0);
            s.Part().Blade(Stem(1), bend, V(0, 1, 0), 0.04f, 0.12f, Leaf).Lit(0.05f).NoShadow();
            s.Blade(bend, Stem(1) + away * 0.72f - V(0, 0.08f, 0), V(0, 1, 0), 0.12f, 0.015f, Leaf).Lit(0.05f).NoShadow();
        }
    }

    /// <summary>A pier of the aqueduct, from whose broken end water still runs.</summary>
    static void Spout(Solids s, float t)
    {
        for (var i = 0; i < 7; i++)
            s.Part().Box(V(0, 0.11f + i * 0.22f, 0), V(i is 0 or 6 ? 0.48f : 0.4f, 0.11f, 0.22f), OldStone, 0.05f).Lit(i % 2 * 0.2f - 0.15f).NoShadow();
        s.Box(V(0, 1.55f, 0), V(0.14f, 0.01f, 0.26f), Brook, 0.005f).Glow(3);
        s.Box(V(0, 0.78f, 0.3f), V(0.14f, 0.78f, 0.02f), Brook, 0.01f).Glow(2);
        // Flecks in three columns fall by 0.5 for each unit of t. The remainder brings them back
        // to the top: at t 0 the first is at 1.5, at t 1 at 1.0.
        for (var i = 0; i < 9; i++)
            s.Pixels(V((i % 3 - 1) * 0.08f, 1.5f - (i * 0.37f + t * 0.5f) % 1.5f, 0.34f), Brook[i % 2 == 0 ? 5 : 4], 1, 4, 0.2f);
        // The phase differs from ball to ball, so the foam doesn't swell all at once.
        for (var i = -2; i <= 2; i++)
            s.Ball(V(i * 0.1f, 0.04f, 0.42f), 0.08f + 0.025f * Ease.Wave(t, i * 0.3f), Brook).Glow(5);
    }
}
