/*
 * Builds glowing mushrooms and lanterns. Pieces registers the builders, giving Toadstool and Caps
 * a ramp for the colour of their light. Toadstool is the shared shape behind single mushrooms,
 * small groups and the one on the stump house; Lantern likewise serves both Post and Garland. Both
 * helpers first move to a scaled space of their own, so callers only choose place and size.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Everything that gives light in the wood at night.</summary>
public sealed class Glimmers : Scenery
{
    protected override void Pieces()
    {
        Several("toadstool_blue", 2, 15, (s, chance) => Toadstool(s, chance, Ice, 1));
        Several("toadstool_violet", 2, 15, (s, chance) => Toadstool(s, chance, Arcane, 1));
        Several("caps_blue", 2, 7, (s, chance) => Caps(s, chance, Ice));
        Several("caps_violet", 2, 7, (s, chance) => Caps(s, chance, Arcane));
        Stand("paper_lantern", 5, 4, Post);
        Stand("stone_lantern", 9, 2, StoneLantern);
        Stand("stump_house", 19, StumpHouse);
        Sprite("garland", Garland);
    }

    static void Toadstool(Solids s, Chance chance, Ramp light, float size)
    {
        s = s.At(V(0, 0, 0), null, size);
        var top = V(chance.Between(-0.14f, 0.14f), chance.Between(0.8f, 1.15f), 0);
        s.Part().Cone(V(0, 0.03f, 0), top, 0.14f, 0.08f, Birch).Lit(0.3f);
        // The cap leans the way the stem does: a top at x 0.14 tilts it by 9.8 degrees.
        var cap = s.Part().At(top, Turn(-14, 0, -top.X * 70));
        cap.Egg(V(0, 0.08f, 0), V(0.46f, 0.2f, 0.42f), light).Lit(-0.42f).Melt(0.08f).NoShadow();
        cap.Egg(V(0, 0.2f, 0), V(0.27f, 0.2f, 0.26f), light).Lit(-0.42f).Melt(0.08f).NoShadow();
        for (var i = 0; i < 7; i++)
        {
            // The spots spiral outwards from 0.12 to 0.36, and their height drops with reach from
            // about 0.38 to 0.22 to follow the cap's curve.
            var reach = 0.12f + i * 0.04f;
            // Spot sizes are whole pixels and are chosen by size here: mushrooms smaller than 1
            // get single pixels, full ones get spots 3 or 2 wide and 2 high.
            cap.Pixels(
                V(Cos(i * 2.4f) * reach, 0.46f - reach * 0.68f, Sin(i * 2.4f) * reach),
                light[i % 2 == 0 ? 5 : 4],
                size < 1 ? 1 : 3 - i % 2,
                size < 1 ? 1 : 2,
                0.3f
            );
        }
    }

    static void Caps(Solids s, Chance chance, Ramp light)
    {
        // Both mushrooms draw from the same Chance in turn, so swapping the calls changes their
        // shapes.
        Toadstool(s.At(V(-0.1f, 0, -0.08f)), chance, light, 0.42f);
        Toadstool(s.At(V(0.16f, 0, 0.12f)), chance, light, 0.28f);
    }

    static void Post(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(-0.04f, 1.15f, 0), 0.05f, 0.035f, Bark).Lit(0.2f);
        s.Cone(V(-0.04f, 1.15f, 0), V(0.28f, 1.26f, 0), 0.035f, 0.022f, Bark).Lit(0.2f);
        Lantern(s, V(0.26f + 0.03f * Ease.Wave(t), 0.95f, 0), 1);
    }

    static void Lantern(Solids s, Vector3 at, float size)
    {
        // The place is snapped in the caller's space before the new space is scaled, so all parts
        // of the lantern keep their distances.
        s = s.Part().At(s.Snap(at), null, size);
        s.Egg(V(0, 0, 0), V(0.15f, 0.18f, 0.15f), Fire).Lit(-0.1f).NoShadow();
        // The bright core is shifted forward and reaches z 0.18, beyond the shell's 0.15, so that
        // it shows.
        s.Egg(V(0, 0.05f, 0.1f), V(0.085f, 0.11f, 0.08f), Fire).Glow(5);
        s.Cone(V(0, 0.17f, 0), V(0, 0.27f, 0), 0.05f, 0.015f, Bark);
        s.Cone(V(0, -0.18f, 0), V(0, -0.32f, 0), 0.02f, 0.02f, Fire).Glow(2);
    }

    static void StoneLantern(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.1f, 0), 0.22f, 0.18f, OldStone).Lit(0.1f);
        s.Part().Drum(V(0, 0.1f, 0), V(0, 0.42f, 0), 0.1f, 0.08f, OldStone).Lit(0.1f);
        s.Part().Box(V(0, 0.6f, 0), V(0.16f, 0.19f, 0.14f), OldStone, 0.02f).Lit(0.2f);
        s.Pixels(V(0, 0.56f, 0.15f), Fire[3], 6, 5, 0.1f);
        // Only the width of the flame changes, 2 pixels in the first half of t and 4 in the
        // second. The light lies at z 0.15, just before the stone's front at 0.14.
        s.Pixels(V(0, 0.55f, 0.15f), Fire[5], t < 0.5f ? 2 : 4, 3, 0.1f);
        s.Part().Drum(V(0, 0.84f, -0.04f), V(0, 1.02f, -0.04f), 0.28f, 0.04f, OldStone).Lit(0.1f);
    }

    /// <summary>A tree stump with a tiny house in it.</summary>
    static void StumpHouse(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 1, 0), 0.46f, 0.38f, Wood).Lit(0.15f);
        // Steps of 1.05 radians are about 60 degrees, so six roots go once around.
        for (var i = 0; i < 6; i++)
            s.Cone(V(0, 0.25f, 0), V(Cos(i * 1.05f) * 0.66f, 0.02f, Sin(i * 1.05f) * 0.5f - 0.1f), 0.2f, 0.05f, Wood).Melt(0.06f).Lit(0.15f);
        s.Part().Egg(V(0, 0.24f, 0.45f), V(0.14f, 0.25f, 0.06f), Fire).Glow(4);
        HouseParts.Window(s, V(-0.08f, 0.72f, 0.4f));
        // The fixed seed gives the stump the same mushroom on each build, as this builder receives
        // no Chance.
        Toadstool(s.At(V(0, 0.55f, -0.1f)), new Chance(3), Arcane, 0.8f);
    }

    /// <summary>A string of lanterns from one side of the road to the other.</summary>
    static void Garland(Solids s)
    {
        // The string hangs from (-1.9, 0.5) through (0, 0) to (1.9, 0.5), cut into 14 straight
        // links.
        const int links = 14;
        static Vector3 At(float part) => V((part - 0.5f) * 3.8f, 0.5f - 0.5f * Sin(part * PI), 0);
        for (var i = 0; i < links; i++)
        {
            s.Cone(At((float)i / links), At((i + 1f) / links), 0.018f, 0.018f, Bark).Glow(3);
            // Lanterns hang at the ends of links 0, 2, 4 and so on: seven in all, with one exactly
            // in the middle. At size 0.66 a lantern reaches about 0.18 above its centre, so a drop
            // of 0.17 lets it touch the string.
            if (i % 2 == 0)
                Lantern(s, At((i + 1f) / links) - V(0, 0.17f, 0), 0.66f);
        }
    }
}
