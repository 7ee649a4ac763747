/*
 * Builds the scenery pieces of a mine from simple solids, with y pointing up from the ground at 0.
 * Pieces gives each piece a name and hands its builder to Stand or Several; the builder then fills
 * the Solids it receives. Lamp also takes a time t for its flicker, and Crystal takes a Chance for
 * its variation.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What the miners have left beside their tracks.</summary>
public sealed class Mines : Scenery
{
    protected override void Pieces()
    {
        Stand("lamp", 5, 6, Lamp);
        Several("crystal", 3, 9, Crystal);
        Stand("ore", 13, Ore);
        Stand("prop", 6, Prop);
        Stand("tools", 9, Tools);
    }

    static void Lamp(Solids s, float t)
    {
        s.Cone(V(0, 0, 0), V(0, 0.95f, 0), 0.04f, 0.035f, Bark);
        s.Cone(V(0, 0.95f, 0), V(0.2f, 0.98f, 0), 0.03f, 0.025f, Bark);
        // The cast drops the fraction, so the glow is 4 while the wave is below 0.2 and 5 above
        // it: a wave of 0 gives 0.9 and thus 4, a wave of 1 gives 1.4 and thus 5.
        s.Part().Drum(V(0.2f, 0.66f, 0), V(0.2f, 0.84f, 0), 0.08f, 0.07f, Fire).Glow(4 + (int)(0.9f + 0.5f * Ease.Wave(t)));
        s.Part().Drum(V(0.2f, 0.84f, 0), V(0.2f, 0.92f, 0), 0.1f, 0.03f, DarkSteel);
        s.Part().Drum(V(0.2f, 0.61f, 0), V(0.2f, 0.66f, 0), 0.09f, 0.09f, DarkSteel);
    }

    static void Crystal(Solids s, Chance chance)
    {
        for (var i = 0; i < 5; i++)
        {
            var foot = V(chance.Between(-0.2f, 0.2f), 0, chance.Between(-0.08f, 0.14f));
            var tip = foot + V(chance.Between(-0.2f, 0.2f), chance.Between(0.3f, 0.75f), chance.Between(-0.1f, 0.1f));
            // The shaft takes 70 % of the length and the point the rest. Both are 0.09 wide where
            // they meet, so no step shows.
            s.Part().Drum(foot, Mix(foot, tip, 0.7f), 0.08f, 0.09f, Green).Lit(0.1f);
            s.Drum(Mix(foot, tip, 0.7f), tip, 0.09f, 0.008f, Green).Lit(0.25f);
        }
    }

    static void Ore(Solids s)
    {
        // Stand passes no Chance, so a fixed seed keeps the heap the same on each run.
        var chance = new Chance(4);
        for (var i = 0; i < 9; i++)
            s.Part()
                .Egg(
                    V(chance.Between(-0.34f, 0.34f), chance.Between(0.04f, 0.22f), chance.Between(-0.1f, 0.2f)),
                    V(0.15f, 0.12f, 0.13f),
                    i % 4 == 0 ? Green : OldStone
                );
    }

    /// <summary>Two posts and a beam against the rock.</summary>
    static void Prop(Solids s)
    {
        s.Cone(V(0, 0, 0), V(0, 1.5f, 0), 0.1f, 0.09f, Bark);
        s.Part().Cone(V(-0.3f, 1.52f, 0.04f), V(0.3f, 1.56f, 0.04f), 0.09f, 0.09f, Bark);
        s.Part().Cone(V(0, 1.05f, 0.05f), V(0.24f, 1.48f, 0.05f), 0.05f, 0.05f, Bark);
    }

    static void Tools(Solids s)
    {
        s.Drum(V(0.12f, 0, 0), V(0.12f, 0.3f, 0), 0.15f, 0.19f, Bark);
        s.Part().Cone(V(-0.2f, 0, 0.08f), V(-0.08f, 0.8f, -0.05f), 0.028f, 0.025f, Wood);
        s.Part().Cone(V(-0.34f, 0.7f, -0.03f), V(-0.08f, 0.82f, -0.03f), 0.015f, 0.045f, Steel);
        // The two halves of the head share this starting point and its 0.045 thickness, and taper
        // to 0.015 at the ends.
        s.Cone(V(-0.08f, 0.82f, -0.03f), V(0.18f, 0.74f, -0.03f), 0.045f, 0.015f, Steel);
    }
}
