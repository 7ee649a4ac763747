/*
 * Pairs the ids of gear definitions with functions that draw their icons. A caller reads All and
 * calls the function of an entry, which hands Wares.Icon a builder; simple shapes from Wares are
 * set up in the table itself, the others are the private methods below it. A builder adds solids
 * round the origin, with y up and positive z towards the viewer, and returns nothing. The builders
 * share no state, so an icon can be changed without touching the others.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Accessories aren't visible on the hero, so they only have icons. They are listed by the ids of the game's gear definitions.</summary>
public static class Accessories
{
    /// <summary>
    /// The entries hold functions and not pictures, so filling the table draws nothing; the work
    /// happens when Icon is called. The ids run from 400 to 423 without a gap and none is used
    /// twice. An id ties the icon to a gear definition, so a new picture for the same item has to
    /// keep it.
    /// </summary>
    public static readonly (int Id, Func<Picture> Icon)[] All =
    [
        (400, () => Wares.Icon(s => Wares.Ring(s, Copper, stone => Wares.Shard(stone, 0.6f, Green)))),
        (401, () => Wares.Icon(Clover, 12)),
        (402, () => Wares.Icon(Whisker)),
        (403, () => Wares.Icon(Charm)),
        (404, () => Wares.Icon(s => Wares.Feather(s, BrownFur, White), -30)),
        (405, () => Wares.Icon(Claw)),
        (406, () => Wares.Icon(Hourglass, -12)),
        (407, () => Wares.Icon(Heart)),
        (408, () => Wares.Icon(Tooth, 14)),
        (409, () => Wares.Icon(Bells)),
        (410, () => Wares.Icon(s => Wares.Ring(s, DarkSteel, stone => Wares.Bomb(stone.At(default, null, 0.45f), Navy, Fire)))),
        (411, () => Wares.Icon(Watch, 10)),
        (412, () => Wares.Icon(s => Wares.Flask(s, Pink, 1), -12)),
        (413, () => Wares.Icon(s => Wares.Medal(s, Gold, Navy, sign => Wares.Star(sign, 0.1f, White)))),
        (414, () => Wares.Icon(Candle)),
        (415, () => Wares.Icon(s => Wares.Ring(s, Leaf, stone => Wares.Shard(stone, 0.6f, Red)))),
        (416, () => Wares.Icon(Baton, -40)),
        (417, () => Wares.Icon(s => Wares.Book(s, Navy, sign => Wares.Star(sign, 0.1f, Yellow, 4, 0.3f)), 8)),
        (418, () => Wares.Icon(Dice, 12)),
        (419, () => Wares.Icon(s => Wares.Feather(s, Red, Fire), 30)),
        (420, () => Wares.Icon(Drum)),
        (421, () => Wares.Icon(s => Wares.Bag(s, Purple, Gold, 0.9f))),
        (422, () => Wares.Icon(s => Wares.Ring(s, Steel, stone => Wares.Orb(stone, 0.07f, Yellow)))),
        (423, () => Wares.Icon(Hand)),
    ];

    /// <summary>
    /// The layers depend on z: the case reaches 0.05 forward, the dial 0.04 + 0.03 = 0.07, and the
    /// hands lie at 0.1, so they stay in front of both. Both hands start at the centre; the upright
    /// one is 0.11 long and the other about 0.085, which tells them apart.
    /// </summary>
    static void Watch(Solids s)
    {
        s.Hoop(V(0, 0.24f, 0), 0.05f, 0.016f, Gold, Turn(90));
        s.Part().Egg(V(0, 0, 0), V(0.2f, 0.2f, 0.05f), Gold);
        s.Part().Egg(V(0, 0, 0.04f), V(0.15f, 0.15f, 0.03f), Bone);
        s.Part().Cone(V(0, 0, 0.1f), V(0, 0.11f, 0.1f), 0.016f, 0.012f, Black);
        s.Cone(V(0, 0, 0.1f), V(0.08f, -0.03f, 0.1f), 0.016f, 0.012f, Black);
    }

    static void Candle(Solids s)
    {
        s.Drum(V(0, -0.24f, 0), V(0, -0.2f, 0), 0.16f, 0.14f, Copper);
        // The wax starts at -0.2, where the foot ends. The flame's lowest point is 0.16 - 0.085 =
        // 0.075, which leaves a gap of 0.015 above the wax.
        s.Part().Drum(V(0, -0.2f, 0), V(0, 0.06f, 0), 0.07f, 0.065f, Bone);
        s.Part().Egg(V(0, 0.16f, 0.02f), V(0.05f, 0.085f, 0.04f), Fire).Glow(4);
    }

    static void Baton(Solids s)
    {
        s.Cone(V(0, -0.2f, 0), V(0, 0.3f, 0), 0.024f, 0.012f, White);
        s.Part().Egg(V(0, -0.22f, 0), V(0.06f, 0.09f, 0.06f), Red);
    }

    static void Dice(Solids s)
    {
        s.Box(V(0, 0, 0), V(0.17f, 0.17f, 0.14f), Bone, 0.04f);
        // The face of the box is at z 0.14. Balls of radius 0.032 at 0.16 are sunk into it at the
        // back and stand out to 0.192, so the pips read as raised dots.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.09f, 0.09f), (0, 0), (0.09f, -0.09f), (0.09f, 0.09f), (-0.09f, -0.09f)])
            s.Part().Ball(V(x, y, 0.16f), 0.032f, Red);
    }

    static void Drum(Solids s)
    {
        s.Drum(V(0, -0.16f, 0), V(0, 0.12f, 0), 0.19f, 0.19f, Red);
        s.Part().Drum(V(0, 0.12f, 0), V(0, 0.16f, 0), 0.2f, 0.2f, Gold);
        s.Part().Egg(V(0, 0.16f, 0.03f), V(0.17f, 0.05f, 0.12f), Bone);
    }

    static void Hand(Solids s)
    {
        s.Box(V(0, -0.08f, 0), V(0.12f, 0.12f, 0.05f), Stone, 0.04f);
        // The fingers are 0.066 apart at the palm and 0.08 apart at the tips, so they fan out: the
        // first goes from x -0.1 to -0.12, the last from 0.098 to 0.12. The outer two end at 0.18
        // and the inner two at 0.25.
        for (var i = 0; i < 4; i++)
            s.Part().Cone(V(-0.1f + 0.066f * i, 0.02f, 0), V(-0.12f + 0.08f * i, i is 0 or 3 ? 0.18f : 0.25f, 0), 0.034f, 0.028f, Stone);
        s.Part().Cone(V(0.11f, -0.08f, 0.02f), V(0.22f, 0.05f, 0.02f), 0.036f, 0.03f, Stone);
    }

    static void Clover(Solids s)
    {
        s.Cone(V(0, 0, 0), V(0.05f, -0.26f, 0), 0.02f, 0.024f, Leaf);
        // The pairs are signs that mirror one leaf into four quarters round (0, 0.06). For (1, 1)
        // the balls are at (0.115, 0.14) and (0.08, 0.175), on either side of the diagonal, which
        // gives the notch of a heart; the cone widens from the centre to fill the leaf between
        // them.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, 1), (1, 1), (-1, -1), (1, -1)])
        {
            s.Part().Ball(V(0.115f * x, 0.06f + 0.08f * y, 0.02f), 0.075f, Green);
            s.Ball(V(0.08f * x, 0.06f + 0.115f * y, 0.02f), 0.075f, Green);
            s.Cone(V(0, 0.06f, 0.02f), V(0.09f * x, 0.06f + 0.09f * y, 0.02f), 0.02f, 0.08f, Green);
        }
        s.Pixels(V(0, 0.06f, 0.15f), Green[5], 1, 1, 0.3f);
    }

    static void Whisker(Solids s)
    {
        // Neighbouring cones share a point of Bend and a radius, so the whisker has no steps: cone
        // 0 ends with 0.025 and cone 1 starts with 0.028 - 0.003 = 0.025. Change both radii
        // together.
        for (var i = 0; i < 6; i++)
            s.Cone(Bend(i), Bend(i + 1), 0.028f - 0.003f * i, 0.025f - 0.003f * i, White);
        s.Part().Hoop(Bend(0) + V(0.03f, 0, 0.02f), 0.045f, 0.018f, Gold, Turn(90));
        s.Part().Ball(Bend(0) + V(-0.05f, -0.06f, 0.03f), 0.045f, Red).Lit(0.1f);

        // The square term flattens the climb: y rises from -0.2 at point 0 to about 0.045 at point
        // 5, and only to 0.051 at point 6. The ring and the bead also hang on Bend(0), so they
        // follow when the curve is moved.
        static System.Numerics.Vector3 Bend(int i) => V(-0.2f + 0.075f * i, -0.2f + 0.085f * i - 0.012f * i * i * 0.6f, 0);
    }

    static void Charm(Solids s)
    {
        s.Hoop(V(0, 0.12f, 0), 0.13f, 0.018f, Leather, Turn(90));
        // The three drums form one outline, as each meets the next at the same height and radius:
        // 0.06 at y -0.02 and 0.1 at y -0.1.
        s.Part().Drum(V(0, -0.02f, 0.02f), V(0, 0.03f, 0.02f), 0.06f, 0.04f, Gold);
        s.Part().Drum(V(0, -0.1f, 0.03f), V(0, -0.02f, 0.03f), 0.1f, 0.06f, Fire).Lit(0.15f);
        s.Drum(V(0, -0.24f, 0.03f), V(0, -0.1f, 0.03f), 0.01f, 0.1f, Fire);
        s.Pixels(V(-0.03f, -0.08f, 0.2f), Ink.White, 1, 2, 0.3f);
    }

    static void Claw(Solids s)
    {
        // Three cones make the curve, each starting at the point and radius where the last one
        // ended, from 0.075 at the root down to 0.006 at the tip. Moving a joint means changing it
        // in two lines.
        s.Cone(V(-0.12f, 0.16f, 0), V(0.08f, 0.08f, 0), 0.075f, 0.065f, Bone);
        s.Cone(V(0.08f, 0.08f, 0), V(0.12f, -0.08f, 0), 0.065f, 0.04f, Bone);
        s.Cone(V(0.12f, -0.08f, 0), V(0.04f, -0.22f, 0), 0.04f, 0.006f, Bone);
        s.Part().Drum(V(-0.2f, 0.19f, 0), V(-0.1f, 0.15f, 0), 0.09f, 0.095f, Gold);
        s.Part().Hoop(V(-0.22f, 0.2f, 0), 0.045f, 0.016f, Leather, Turn(90));
    }

    static void Hourglass(Solids s)
    {
        foreach (var y in (ReadOnlySpan<float>)[-1, 1])
        {
            s.Part().Drum(V(0, 0.2f * y, 0), V(0, 0.25f * y, 0), 0.15f, 0.15f, Wood);
            s.Part().Drum(V(0, 0, 0), V(0, 0.19f * y, 0), 0.025f, 0.115f, Ice);
        }
        // The sand is set 0.02 forward to bring it through the glass. At y 0.1 the glass has a
        // radius of about 0.072, while the front of the sand is at 0.07 + 0.02 = 0.09.
        s.Part().Drum(V(0, -0.18f, 0.02f), V(0, -0.08f, 0.02f), 0.11f, 0.04f, Gold).Lit(0.1f);
        s.Part().Drum(V(0, 0.06f, 0.02f), V(0, 0.1f, 0.02f), 0.04f, 0.07f, Gold).Lit(0.1f);
        foreach (var x in (ReadOnlySpan<float>)[-0.13f, 0.13f])
            s.Part().Cone(V(x, -0.2f, 0), V(x, 0.2f, 0), 0.016f, 0.016f, Wood);
    }

    static void Heart(Solids s)
    {
        // From here on s is the lowered frame, so the heights below are measured from a point 0.14
        // under the icon's origin.
        s = s.At(V(0, -0.14f, 0));
        foreach (var x in (ReadOnlySpan<float>)[-0.075f, 0.075f])
        {
            s.Ball(V(x, 0.22f, 0), 0.1f, Wood).Melt(0.03f);
            s.Cone(V(x * 0.9f, 0.18f, 0), V(0, 0.03f, 0), 0.09f, 0.02f, Wood).Melt(0.03f);
        }
        s.Part().Hoop(V(0, 0.18f, 0.1f), 0.045f, 0.012f, DarkLeather, Turn(90));
        s.Part().Cone(V(0.02f, 0.3f, 0.02f), V(0.08f, 0.38f, 0.02f), 0.018f, 0.012f, Leaf);
        s.Egg(V(0.12f, 0.39f, 0.02f), V(0.06f, 0.035f, 0.02f), Green);
    }

    static void Tooth(Solids s)
    {
        s.Box(V(0, 0.08f, 0), V(0.12f, 0.1f, 0.07f), Gold, 0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Cone(V(0.065f * x, 0.02f, 0), V(0.09f * x, -0.2f, 0), 0.062f, 0.016f, Gold);
        s.Pixels(V(-0.06f, 0.14f, 0.15f), Ink.White, 2, 1, 0.3f);
        s.Pixels(V(-0.07f, 0.11f, 0.15f), Ink.White, 1, 1, 0.3f);
    }

    static void Bells(Solids s)
    {
        s.Hoop(V(0, 0.2f, 0), 0.05f, 0.016f, Red, Turn(90));
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            // Each bell has its own frame, and the sign x mirrors its place, its lean and the
            // start of its cord. The depth changes sign as well, which sets one bell slightly in
            // front of the other.
            var bell = s.At(V(0.12f * x, -0.04f, 0.02f * x), Turn(0, 0, 18 * x));
            bell.Part().Cone(V(-0.03f * x, 0.21f, 0), V(0, 0.1f, 0), 0.014f, 0.014f, Red);
            bell.Part().Ball(V(0, 0.06f, 0), 0.062f, Gold);
            bell.Drum(V(0, -0.1f, 0), V(0, 0.06f, 0), 0.115f, 0.06f, Gold);
            bell.Part().Ball(V(0, -0.12f, 0.02f), 0.03f, DarkSteel);
        }
    }
}
