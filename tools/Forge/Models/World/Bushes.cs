/*
 * Builds small plants from a few solids each and registers them as sprites under their names.
 * Bush, Fern and Reeds each start a Chance from the given seed, so a plant looks the same every
 * time, and another seed gives another variant. Each takes its random numbers in a fixed order; an
 * extra throw changes everything drawn after it.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Low plants: bushes with berries or blossoms, ferns and reeds.</summary>
public sealed class Bushes : Scenery
{
    protected override int Width => 64;
    protected override int Height => 64;
    protected override int PivotY => 46;

    protected override void Pieces()
    {
        Stand("bush_0", 11, s => Bush(s, 2, 1, Leaf, null));
        Stand("bush_1", 13, s => Bush(s, 7, 1.2f, Leaf, null));
        Stand("berries", 11, s => Bush(s, 11, 1.05f, Leaf, Red));
        Stand("roses", 11, s => Bush(s, 15, 1.05f, YoungLeaf, Pink));
        Stand("hydrangea", 12, s => Bush(s, 19, 1.15f, Leaf, Blue));
        Stand("fern_0", 9, s => Fern(s, 4, 7));
        Stand("fern_1", 7, s => Fern(s, 9, 5));
        Stand("reeds_0", 7, s => Reeds(s, 3, 7));
        Stand("reeds_1", 6, s => Reeds(s, 8, 5));
    }

    /// <summary>
    /// Scales the whole bush through its own space, so the measures below hold for size 1. Without
    /// a blossom ramp the bush is only leaves; a ramp that is given needs entries 4 and 5.
    /// </summary>
    internal static void Bush(Solids s, int seed, float size, Ramp leaf, Ramp? blossom)
    {
        var chance = new Chance(seed);
        s = s.At(V(0, 0, 0), null, size);
        for (var i = 0; i < 7; i++)
        {
            // Six steps of 1.05 radians make a full ring; the seventh egg has reach 0 and sits
            // higher, as the crown.
            var angle = i * 1.05f + chance.Between(0, 0.5f);
            var reach = i == 6 ? 0 : 0.19f;
            var high = i == 6 ? 0.26f : 0.14f;
            s.Part()
                .Egg(V(Cos(angle) * reach, high, Sin(angle) * reach * 0.8f), V(0.15f, 0.13f, 0.14f) * chance.Between(0.9f, 1.15f), leaf)
                .Lit(i == 6 ? 0.04f : -0.08f);
        }
        for (var i = 0; blossom is not null && i < 9; i++)
        {
            // The range covers a little more than the half circle with positive z, so most
            // blossoms are at the front.
            var angle = chance.Between(-0.6f, 3.7f);
            var reach = chance.Between(0.02f, 0.26f);
            // Blossoms further out sit lower, following the round shape: reach 0.02 gives a height
            // of about 0.41, reach 0.26 about 0.24.
            var at = V(Cos(angle) * reach, 0.42f - reach * 0.7f, Sin(angle) * reach + 0.1f);
            s.Pixels(at, blossom[4], 2, 2, 0.2f);
            s.Pixels(at + V(-0.016f, 0.02f, 0.01f), blossom[5], 1, 1, 0.2f);
        }
    }

    static void Fern(Solids s, int seed, int fronds)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < fronds; i++)
        {
            var angle = i * Tau / fronds + chance.Between(-0.2f, 0.2f);
            var (x, z) = (Cos(angle), Sin(angle));
            var reach = chance.Between(0.26f, 0.36f);
            // The frond climbs to a bend at 0.6 of its reach, then droops to 0.13. Both cones
            // share that point and the thickness 0.05, so they must be changed together.
            s.Part().Cone(V(0, 0.02f, 0), V(x * reach * 0.6f, 0.24f, z * reach * 0.6f), 0.035f, 0.05f, Ivy).Lit(0.02f);
            s.Cone(V(x * reach * 0.6f, 0.24f, z * reach * 0.6f), V(x * reach, 0.13f, z * reach), 0.05f, 0.015f, Ivy).Lit(0.06f);
        }
    }

    static void Reeds(Solids s, int seed, int count)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < count; i++)
        {
            var foot = V(chance.Between(-0.2f, 0.2f), 0, chance.Between(-0.12f, 0.12f));
            var top = foot + V(chance.Between(-0.09f, 0.09f), chance.Between(0.42f, 0.7f), 0);
            s.Part().Cone(foot, top, 0.028f, 0.012f, YoungLeaf);
            // Every second reed, starting with the first, carries a thicker brown head on its top
            // fifth: four of seven, or three of five.
            if (i % 2 == 0)
                s.Cone(Mix(foot, top, 0.8f), top, 0.04f, 0.035f, Bark);
        }
    }
}
