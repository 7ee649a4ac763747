/*
 * Builds plants that can be cut down, each with an idle loop and a death clip, and for bushes and
 * trees also a hurt clip. Idle clips add a small sway or breathing from Ease.Wave; hurt clips
 * reuse the same builders with Breaking.Shaken as an offset; death clips let Breaking.Burst throw
 * the pieces, in some cases over remains that stay. Random numbers start from the same seed on
 * each call, because a new seed per frame would make the plant flicker.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Plants that the hero cuts down: tall grass, bushes, mushrooms, and trees that contain something.</summary>
public sealed class GreenThings : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 84;

    protected override void Plan()
    {
        Loop("grass_idle", 6, 8, (s, t) => Grass(s, t, YoungLeaf, 1));
        Once("grass_death", 5, 3, (s, t) => Cut(s, t, YoungLeaf)).Hold();
        Loop("temple_grass_idle", 6, 8, (s, t) => Grass(s, t, Ivy, 0.9f));
        Once("temple_grass_death", 5, 3, (s, t) => Cut(s, t, Ivy)).Hold();

        Loop("bush_idle", 4, 14, (s, t) => Bush(s, Ease.Wave(t) * 0.012f, 7));
        Once("bush_hurt", 4, 3, (s, t) => Bush(s.At(Breaking.Shaken(t)), 0, 4));
        Once("bush_death", 6, 3, (s, t) => Leaves(s, t, Leaf)).Hold();

        Loop("mushroom_idle", 4, 12, (s, t) => Mushroom(s, 1 + 0.03f * Ease.Wave(t)));
        Once("mushroom_death", 5, 3, (s, t) =>
                Breaking.Burst(s, t, 5, 6, 0.2f, 0.4f, (piece, i) => piece.Egg(V(0, 0, 0), V(0.08f, 0.03f, 0.07f), i % 2 == 0 ? Red : Bone))
            )
            .Hold();

        // A null fruit means a plain tree, and Gold makes Tree draw one large egg with a dark
        // opening instead of scattered fruit.
        foreach (var (name, fruit) in (ReadOnlySpan<(string, Ramp?)>)[("tree", null), ("apple_tree", Red), ("bee_tree", Gold)])
        {
            Loop(name + "_idle", 4, 15, (s, t) => Tree(s, Ease.Wave(t) * 0.01f, fruit));
            Once(name + "_hurt", 5, 3, (s, t) => Tree(s.At(Breaking.Shaken(t, 0.04f)), 0, fruit));
            Once(name + "_death", 7, 4, (s, t) => Fall(s, t)).Hold();
        }
    }

    static void Grass(Solids s, float t, Ramp leaf, float size)
    {
        var chance = new Chance(6);
        for (var i = 0; i < 13; i++)
        {
            var foot = V(chance.Between(-0.24f, 0.24f), 0, chance.Between(-0.14f, 0.16f));
            var high = chance.Between(0.28f, 0.46f) * size;
            // Each blade is 0.06 further on in the wave than the one before, so that the sway runs
            // through the grass; the random lean is the same in each frame.
            var sway = Ease.Wave(t, i * 0.06f) * 0.035f + chance.Between(-0.07f, 0.07f);
            s.Part().Cone(foot, foot + V(sway * 0.4f, high * 0.6f, 0), 0.035f, 0.03f, leaf).Lit(-0.05f);
            s.Cone(foot + V(sway * 0.4f, high * 0.6f, 0), foot + V(sway, high, 0), 0.03f, 0.012f, leaf).Lit(0.08f);
        }
    }

    /// <summary>Cut grass: the stubble stays, and the blades fly off.</summary>
    static void Cut(Solids s, float t, Ramp leaf)
    {
        var chance = new Chance(6);
        for (var i = 0; i < 9; i++)
        {
            var foot = V(chance.Between(-0.22f, 0.22f), 0, chance.Between(-0.12f, 0.14f));
            s.Part().Cone(foot, foot + V(0, 0.09f, 0), 0.03f, 0.022f, leaf).Lit(-0.08f);
        }
        // At t = 1 the flying blades are gone and only the stubble is drawn.
        if (t < 1)
            Breaking.Burst(s, t, 4, 7, 0.35f, 0.5f, (piece, _) => piece.Cone(V(-0.07f, 0, 0), V(0.07f, 0, 0), 0.025f, 0.01f, leaf));
    }

    static void Bush(Solids s, float breathe, int heaps)
    {
        for (var i = 0; i < heaps; i++)
        {
            var angle = i * 1.05f + 0.3f;
            // Steps of 1.05 radians put the first six heaps in a ring; the seventh, with i = 6,
            // goes in the middle and on top, and doesn't breathe.
            var reach = i == 6 ? 0 : 0.2f + breathe;
            s.Part().Egg(V(Cos(angle) * reach, i == 6 ? 0.3f : 0.16f, Sin(angle) * reach * 0.8f), V(0.17f, 0.15f, 0.16f), Leaf).Lit(i == 6 ? 0.04f : -0.06f);
        }
    }

    static void Leaves(Solids s, float t, Ramp leaf)
    {
        // The factor 1 - t * 2 would reach zero at t = 0.5, so the collapsing bush is dropped from
        // 0.4 on, while its height is still positive.
        if (t < 0.4f)
            s.Egg(V(0, 0.12f, 0), V(0.24f, 0.14f * (1 - t * 2), 0.2f), leaf).Lit(-0.1f);
        for (var i = 0; i < 4; i++)
            s.Part().Cone(V(0, 0, 0), V(Cos(i * 1.6f) * 0.12f, 0.13f, Sin(i * 1.6f) * 0.08f), 0.025f, 0.015f, Bark);
        Breaking.Burst(s, t, 9, 9, 0.35f, 0.6f, (piece, _) => piece.Egg(V(0, 0, 0), V(0.07f, 0.02f, 0.045f), leaf));
    }

    static void Mushroom(Solids s, float high)
    {
        s.Cone(V(0, 0, 0), V(0, 0.2f * high, 0), 0.085f, 0.07f, Bone);
        s.Part().Egg(V(0, 0.25f * high, 0), V(0.22f, 0.13f, 0.2f), Red);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.1f, 0.08f), (0.06f, 0.12f), (0.12f, -0.02f), (-0.02f, -0.06f)])
            s.Egg(V(x, 0.25f * high + 0.1f, z), V(0.04f, 0.025f, 0.035f), Bone).NoShadow();
    }

    /// <summary>Like the trees of the wood, but with fruit.</summary>
    static void Tree(Solids s, float sway, Ramp? fruit)
    {
        // Sway becomes a tilt in degrees: 0.01 tips the tree by 0.9 about its foot.
        s = s.At(V(0, 0, 0), Turn(0, 0, sway * 90));
        Oaks.Tree(s, 24, 0.8f, YoungLeaf);
        if (fruit == Gold)
        {
            s.Part().Egg(V(0.44f, 0.46f, 0.5f), V(0.13f, 0.17f, 0.12f), Gold);
            s.Pixels(V(0.44f, 0.44f, 0.64f), Ink.Black, 2, 2, 0.2f);
            return;
        }
        // The remainder spreads the fruit over four heights: i * 3 % 4 gives 0, 3, 2, 1 and then
        // repeats, so the first four hang at 0.9, 1.38, 1.22 and 1.06. A null fruit ends the loop
        // at once.
        for (var i = 0; fruit is not null && i < 7; i++)
            s.Pixels(V(-0.42f + i * 0.14f, 0.9f + i * 3 % 4 * 0.16f, 0.62f), fruit[i % 2 == 0 ? 3 : 4], 3, 3, 0.6f);
    }

    /// <summary>The trunk tips over; a stump and the crown's leaves remain.</summary>
    static void Fall(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.14f, 0), 0.11f, 0.1f, Bark);
        s.Drum(V(0, 0.14f, 0), V(0, 0.145f, 0), 0.08f, 0.08f, Wood);
        // Of the twelve pieces, numbers 0, 4 and 8 are bits of trunk and the other nine are
        // leaves.
        Breaking.Burst(s, t, 13, 12, 0.9f, 0.7f, (piece, i) =>
        {
            if (i % 4 == 0)
                piece.Cone(V(-0.14f, 0, 0), V(0.14f, 0, 0), 0.045f, 0.035f, Bark);
            else
                piece.Egg(V(0, 0, 0), V(0.1f, 0.03f, 0.07f), Leaf);
        });
    }
}
