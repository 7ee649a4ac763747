/*
 * Builds the pieces of a flooded orchard: trees, dead wood, a mooring pile, a boat and a hut on
 * legs. Pieces registers each builder, and those passed to Several draw their differences from a
 * Chance. The order of those draws matters, since an added or moved draw changes what comes after
 * it. Round arrangements step by 2.4 radians, close to the golden angle, so that neighbours in the
 * sequence never line up.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A flooded orchard, and what still stands and lives in it.</summary>
public sealed class Mires : Scenery
{
    protected override void Pieces()
    {
        Several("drowned", 3, 0, Drowned);
        Several("willow", 2, 20, Willow);
        Several("snag", 3, 8, Snag);
        Several("pile", 2, 0, Pile);
        Stand("boat", 0, Boat);
        Stand("stilt_hut", 0, StiltHut);
    }

    static void Ripple(Solids s, float radius) => s.Hoop(V(0, 0, 0), radius, 0.016f, Brook).Glow(5);

    /// <summary>A fruit tree that stands in the water.</summary>
    static void Drowned(Solids s, Chance chance)
    {
        Ripple(s, 0.3f);
        // The lean is drawn before the seed, because arguments are evaluated from left to right.
        // Only the tree stands in the tilted space; the ripple and the fruit use the upright one.
        Oaks.Tree(s.At(V(0, 0, 0), Turn(0, 0, chance.Between(-8, 8))), chance.Seed(), 0.78f, Leaf);
        for (var i = 0; i < 11; i++)
        {
            var reach = 0.14f + i * 0.04f;
            // Abs keeps the fruit on the front half of the crown. The reach grows from 0.14 to
            // 0.54 while the height falls from about 1.23 to 0.85, which follows the crown's
            // slope.
            s.Part().Ball(V(Cos(i * 2.4f) * reach, 1.36f - reach * 0.95f, Abs(Sin(i * 2.4f)) * reach + 0.12f), 0.06f, Red).Lit(0.15f).NoShadow();
        }
    }

    static void Willow(Solids s, Chance chance)
    {
        s.Cone(V(0, 0, 0), V(0.06f, 1.2f, 0), 0.16f, 0.09f, Bark);
        s.Part().Egg(V(0, 1.4f, 0), V(0.42f, 0.24f, 0.38f), YoungLeaf);
        for (var i = 0; i < 34; i++)
        {
            var away = V(Cos(i * 2.4f), 0, Sin(i * 2.4f)) * (0.3f + i * 0.01f);
            var shoulder = away + V(0, 1.62f - i * 0.011f, 0);
            s.Part().Cone(away * 0.45f + V(0, 1.62f, 0), shoulder, 0.06f, 0.075f, YoungLeaf).NoShadow();
            // The vector away has no height, so scaling it moves the tip outwards only. The lowest
            // shoulder is at about 1.26 and the longest drop is 0.9, so a strand ends at least
            // 0.35 above the ground.
            s.Cone(shoulder, away * 1.1f + V(0, shoulder.Y - chance.Between(0.45f, 0.9f), 0), 0.075f, 0.02f, YoungLeaf)
                .Lit(chance.Between(-0.05f, 0.15f))
                .NoShadow();
        }
    }

    static void Snag(Solids s, Chance chance)
    {
        for (var i = 0; i < 4; i++)
            s.Cone(V(0, 0.15f, 0), V(Cos(i * 1.6f) * 0.24f, 0, Sin(i * 1.6f) * 0.2f), 0.07f, 0.025f, Bark).Lit(0.12f);
        Branch(s, chance, V(0, 0, 0), chance.Between(-0.15f, 0.15f), 0.62f, 0.11f);
    }

    /// <summary>
    /// Draws one limb and then grows two thinner ones from its end, one leaning to each side; lean
    /// is in radians from upright. Girth alone ends the recursion, so its factor must stay below 1.
    /// From 0.11 it goes to 0.068, 0.042 and 0.026, and the last is drawn before the test stops it:
    /// 1 + 2 + 4 + 8 = 15 limbs.
    /// </summary>
    static void Branch(Solids s, Chance chance, Vector3 from, float lean, float length, float girth)
    {
        var to = from + V(Sin(lean), Cos(lean), chance.Between(-0.2f, 0.2f)) * length;
        s.Cone(from, to, girth, girth * 0.66f, Bark).Lit(0.15f).NoShadow();
        if (girth < 0.04f)
            return;
        Branch(s, chance, to, lean - chance.Between(0.3f, 0.8f), length * chance.Between(0.55f, 0.8f), girth * 0.62f);
        Branch(s, chance, to, lean + chance.Between(0.3f, 0.8f), length * chance.Between(0.55f, 0.8f), girth * 0.62f);
    }

    static void Pile(Solids s, Chance chance)
    {
        var top = V(chance.Between(-0.04f, 0.04f), chance.Between(0.36f, 0.5f), 0);
        s.Drum(V(0, -0.1f, 0), top, 0.095f, 0.09f, Bark).Lit(0.05f);
        // Scaling the whole vector moves the binding sideways too, so it stays close to the middle
        // of a leaning pile.
        s.Part().Hoop(top * 0.6f, 0.095f, 0.028f, Straw).Lit(-0.1f);
    }

    static void Boat(Solids s)
    {
        // Everything after this is placed in the turned space, so hull, rail, seat and fruit keep
        // together.
        s = s.At(V(0, 0, 0), Turn(0, 24));
        s.Egg(V(0, 0.04f, 0), V(0.28f, 0.1f, 0.74f), Wood).Lit(-0.3f);
        for (var i = 0; i < 16; i++)
            s.Part().Cone(Rail(i), Rail(i + 1), 0.04f, 0.04f, Wood).NoShadow();
        s.Part().Box(V(0, 0.17f, 0.2f), V(0.25f, 0.02f, 0.08f), Wood, 0.01f);
        for (var i = 0; i < 6; i++)
            s.Part().Ball(V(Cos(i * 2.4f) * 0.11f, 0.2f, -0.22f + Sin(i * 2.4f) * 0.17f), 0.07f, Red).Lit(0.1f);

        // Point i of 16 around the rim; point 16 falls on point 0 and closes it. The squared
        // cosine narrows the bow and stern: at i = 2 the half width is 0.19, where a plain ellipse
        // would have 0.21.
        static Vector3 Rail(int i) => V(Cos(i * Tau / 16) * Abs(Cos(i * Tau / 16)) * 0.1f + Cos(i * Tau / 16) * 0.2f, 0.17f, Sin(i * Tau / 16) * 0.76f);
    }

    static void StiltHut(Solids s)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0, 0.5f])
            s.Part().Cone(V(x, 0, 0.5f), V(x, 0.5f, 0.5f), 0.055f, 0.05f, Bark).Lit(0.1f);
        s.Part().Box(V(0, 0.5f, 0.08f), V(0.62f, 0.035f, 0.52f), Wood, 0.01f);
        // Moves the origin up to the deck, so the wall, doorway and window heights below count
        // from the floor.
        s = s.At(V(0, 0.53f, -0.05f));
        HouseParts.House(s, V(0.48f, 0.6f, 0.35f), Bark, YoungLeaf);
        s.Pixels(V(0.2f, 0.22f, 0.36f), Ink.Black, 7, 11, 0.1f);
        HouseParts.Window(s, V(-0.2f, 0.36f, 0.35f));
    }
}
