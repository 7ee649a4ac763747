/*
 * Builds the crops, harvest goods and slender trees of farmland. Pieces registers each builder by
 * name, and several names share one builder with other arguments: both sunflowers differ in
 * height, and poplar and cypress are the same Spire with another leaf ramp and height. Sunflower
 * and Ears take a time t and sway from fixed feet; Pumpkin, Cabbage and Spire vary through their
 * Chance.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What stands in the fields at the end of summer.</summary>
public sealed class Crops : Scenery
{
    protected override void Pieces()
    {
        Stand("sunflower_0", 6, 4, (s, t) => Sunflower(s, 0.85f, t));
        Stand("sunflower_1", 6, 4, (s, t) => Sunflower(s, 0.62f, t));
        Stand("ears", 0, 4, Ears);
        Stand("sheaf", 9, Sheaf);
        Stand("bale", 12, Bale);
        Several("pumpkin", 2, 7, Pumpkin);
        Several("cabbage", 2, 6, Cabbage);
        Several("poplar", 2, 12, (s, chance) => Spire(s, chance, Leaf, 2.1f));
        Several("cypress", 2, 10, (s, chance) => Spire(s, chance, Pine, 1.8f));
    }

    static void Sunflower(Solids s, float high, float t)
    {
        // Only the head moves with the wave. The stem is drawn to this same point, so the two stay
        // joined, and the leaves sit at fixed fractions of the height.
        var head = V(0.03f * Ease.Wave(t), high, 0.05f);
        s.Cone(V(0, 0, 0), head, 0.025f, 0.02f, Leaf);
        s.Egg(V(-0.1f, high * 0.4f, 0), V(0.1f, 0.04f, 0.06f), Leaf, Turn(0, 0, -20)).Lit(0.1f);
        s.Egg(V(0.1f, high * 0.58f, 0), V(0.1f, 0.04f, 0.06f), Leaf, Turn(0, 0, 20)).Lit(0.1f);
        // Petals and heart are placed relative to one snapped origin, so the flower moves as a
        // whole and its petals can't shift against each other.
        var face = s.Part().At(s.Snap(head), Turn(-38));
        for (var i = 0; i < 9; i++)
            face.Ball(V(Cos(i * Tau / 9) * 0.135f, Sin(i * Tau / 9) * 0.135f, 0.04f), 0.052f, Yellow).Lit(-0.02f).NoShadow();
        face.Egg(V(0, 0, 0.06f), V(0.09f, 0.09f, 0.04f), Bark).Lit(-0.2f);
    }

    static void Ears(Solids s, float t)
    {
        for (var i = -1; i <= 1; i++)
        {
            // The phase i * 0.1 makes the ears sway one after another. The outer two stand 0.08
            // lower than the middle one.
            var top = V(i * 0.13f + 0.04f * Ease.Wave(t, i * 0.1f), 0.42f - Abs(i) * 0.08f, 0);
            s.Cone(V(i * 0.06f, 0, 0), top, 0.018f, 0.018f, Straw).Glow(2);
            s.Part().Egg(top, V(0.035f, 0.1f, 0.035f), Straw, Turn(0, 0, -i * 14)).Glow(5);
        }
    }

    static void Sheaf(Solids s)
    {
        for (var i = 0; i < 9; i++)
        {
            var around = V(Cos(i * Tau / 9), 0, Sin(i * Tau / 9));
            // Each stalk leans in from radius 0.18 to 0.06 at the waist, and the next cone spreads
            // out again to 0.16. The hoop at y 0.33 hides the joint.
            s.Cone(around * 0.18f, around * 0.06f + V(0, 0.34f, 0), 0.05f, 0.04f, Straw).Lit(i % 2 * 0.15f);
            s.Cone(around * 0.06f + V(0, 0.36f, 0), around * 0.16f + V(0, 0.62f, 0), 0.035f, 0.055f, Straw).Lit(i % 2 * 0.15f);
        }
        s.Part().Hoop(V(0, 0.33f, 0), 0.11f, 0.03f, Bark);
    }

    static void Bale(Solids s)
    {
        s.Drum(V(0, 0.28f, -0.22f), V(0, 0.28f, 0.22f), 0.3f, 0.3f, Straw).Lit(0.08f);
        s.Hoop(V(0, 0.28f, 0.22f), 0.19f, 0.018f, Straw, Turn(90)).Glow(2);
        s.Hoop(V(0, 0.28f, 0.22f), 0.08f, 0.018f, Straw, Turn(90)).Glow(2);
        // The string's ring sticks out to 0.315, just beyond the bale's radius of 0.3, so it stays
        // visible.
        s.Hoop(V(0, 0.28f, 0), 0.295f, 0.02f, Bark, Turn(90));
    }

    static void Pumpkin(Solids s, Chance chance)
    {
        // Replacing s by a scaled copy of its space sizes ribs and stalk together.
        s = s.At(V(0, 0, 0), null, chance.Between(0.8f, 1.15f));
        for (var i = 0; i < 6; i++)
            s.Egg(V(Cos(i * Tau / 6) * 0.1f, 0.14f, Sin(i * Tau / 6) * 0.09f), V(0.1f, 0.14f, 0.1f), Orange).Lit(0.08f);
        s.Part().Cone(V(0, 0.25f, 0), V(0.04f, 0.36f, 0), 0.035f, 0.02f, Leaf);
    }

    static void Cabbage(Solids s, Chance chance)
    {
        // One throw turns all five leaves together, which keeps them evenly spaced.
        var turn = chance.Throw();
        for (var i = 0; i < 5; i++)
            s.Egg(V(Cos(turn + i * Tau / 5) * 0.12f, 0.05f, Sin(turn + i * Tau / 5) * 0.12f), V(0.09f, 0.06f, 0.09f), Pine).Lit(0.1f);
        s.Part().Ball(V(0, 0.13f, 0), 0.11f, YoungLeaf).Lit(0.15f);
    }

    /// <summary>A tree shaped like a flame: tufts of leaves that climb around its stem.</summary>
    static void Spire(Solids s, Chance chance, Ramp leaf, float high)
    {
        const int tufts = 26;
        s.Cone(V(0, 0, 0), V(0, 0.5f, 0), 0.07f, 0.06f, Bark);
        for (var i = 0; i < tufts; i++)
        {
            // Dividing by tufts - 1 lets part run from 0 to exactly 1; without the cast it would
            // be an integer division.
            var part = (float)i / (tufts - 1);
            // The sine gives the flame its belly. For a height of 2.1 the girth starts near 0.10,
            // peaks near 0.18 at about two fifths of the way up and ends near 0.02.
            var girth = Sin((0.18f + part * 0.78f) * PI) * 0.085f * high;
            // Steps of 2.4 radians, about 137 degrees, keep successive tufts from lining up; the
            // throw roughens the spiral.
            var angle = i * 2.4f + chance.Throw();
            s.Part()
                .Egg(V(Cos(angle) * girth, 0.45f + part * (high - 0.4f), Sin(angle) * girth), V(0.07f + girth * 0.45f, 0.24f, 0.07f + girth * 0.45f), leaf)
                .Lit(part * 0.14f);
        }
    }
}
