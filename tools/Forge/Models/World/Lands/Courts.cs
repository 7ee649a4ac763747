/*
 * Builds garden and palace scenery out of simple solids. Pieces hands each builder to Stand or
 * Several under a name; the Several builders draw their variety from a Chance, while the moving
 * ones place their parts from a time t. A builder only adds shapes to the Solids it receives and
 * keeps nothing between calls. Standard is open to the rest of the assembly and leaves the cloth
 * to HouseParts.Banner.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A palace garden that nobody has weeded since the king left.</summary>
public sealed class Courts : Scenery
{
    protected override void Pieces()
    {
        Several("hedge", 3, 9, Hedge);
        Stand("topiary_ball", 8, s => Topiary(s, true));
        Stand("topiary_cone", 8, s => Topiary(s, false));
        Several("nettle", 3, 6, Nettle);
        Stand("fountain", 20, 4, Fountain);
        Stand("banner", 6, 4, (s, t) => Standard(s, Purple, t));
        Stand("throne", 16, Throne);
    }

    /// <summary>The hedge is as deep as a tile is high, so that neighbouring hedges join in both directions.</summary>
    static void Hedge(Solids s, Chance chance)
    {
        // Boxes take a centre and half sizes, so this one runs from y -0.01 to 0.49 and leaves no
        // gap at the ground.
        s.Box(V(0, 0.24f, 0), V(0.26f, 0.25f, 0.44f), Ivy, 0.16f).Lit(-0.12f);
        for (var i = 0; i < 22; i++)
        {
            // The first 14 tufts lie on top at y 0.45 and the other 8 cover the front at z 0.42,
            // which breaks up the box's straight edges where the viewer sees them.
            var at =
                i < 14
                    ? V(chance.Between(-0.24f, 0.24f), 0.45f, chance.Between(-0.44f, 0.4f))
                    : V(chance.Between(-0.2f, 0.2f), chance.Between(0.08f, 0.4f), 0.42f);
            s.Ball(at, 0.085f, Ivy).Lit(chance.Between(-0.15f, 0.05f)).NoShadow();
        }
    }

    static void Topiary(Solids s, bool round)
    {
        s.Drum(V(0, 0, 0), V(0, 0.24f, 0), 0.13f, 0.2f, OldStone).Lit(0.1f);
        s.Part().Cone(V(0, 0.2f, 0), V(0, 0.6f, 0), 0.035f, 0.035f, Bark);
        for (var i = 0; i < (round ? 2 : 4); i++)
        {
            // Two balls of radius 0.25 and 0.16 sit at y 0.68 and 1.10 and almost touch. The cone
            // has four flat layers 0.22 apart, each 0.3 high, so they overlap while their radius
            // shrinks from 0.25 to 0.085.
            var radius = round ? 0.25f - i * 0.09f : 0.25f - i * 0.055f;
            var at = V(0, round ? 0.68f + i * 0.42f : 0.48f + i * 0.22f, 0);
            s.Part().Egg(at, V(radius, round ? radius : 0.15f, radius), Ivy).Lit(0.08f);
            s.Pixels(at + V(radius * 0.3f, 0, radius), Ivy[2], 2, 1, 0.2f);
            s.Pixels(at + V(-radius * 0.4f, radius * 0.3f, radius), Ivy[5], 2, 1, 0.2f);
        }
    }

    static void Nettle(Solids s, Chance chance)
    {
        // The step of 2 skips 0, which gives one stem on each side.
        for (var stem = -1; stem <= 1; stem += 2)
        {
            var (foot, top) = (V(stem * 0.08f, 0, stem * 0.06f), V(stem * 0.14f, chance.Between(0.5f, 0.8f), stem * 0.06f));
            s.Part().Cone(foot, top, 0.02f, 0.015f, Ivy);
            for (var i = 0; i < 6; i++)
            {
                // The integer division i / 2 puts leaves in pairs at 0.4, 0.68 and 0.96 of the
                // stem. Below, i % 2 sends one of each pair left and the other right, shorter
                // towards the top.
                var at = Mix(foot, top, 0.4f + i / 2 * 0.28f);
                s.Cone(at, at + V((i % 2 * 2 - 1) * (0.17f - i / 2 * 0.035f), -0.06f, 0.04f), 0.05f, 0.012f, Ivy).Lit(0.1f + i * 0.03f).NoShadow();
            }
            s.Pixels(top + V(0, 0.03f, 0.04f), Purple[5], 1, 2, 0.2f);
        }
    }

    static void Fountain(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.16f, 0), 0.58f, 0.58f, OldStone);
        s.Part().Hoop(V(0, 0.2f, 0), 0.55f, 0.065f, OldStone).Lit(0.1f);
        s.Drum(V(0, 0.16f, 0), V(0, 0.18f, 0), 0.5f, 0.5f, Brook).Glow(3);
        // The ripple widens from 0.24 at t 0 to 0.46 at t 1, which stays inside the water's radius
        // of 0.5.
        s.Hoop(V(0, 0.18f, 0), 0.24f + t * 0.22f, 0.015f, Brook).Glow(4);
        s.Part().Drum(V(0, 0.18f, 0), V(0, 0.6f, 0), 0.1f, 0.06f, OldStone);
        s.Part().Drum(V(0, 0.58f, 0), V(0, 0.72f, 0), 0.1f, 0.27f, OldStone).Lit(0.1f);
        s.Drum(V(0, 0.72f, 0), V(0, 0.73f, 0), 0.21f, 0.21f, Brook).Glow(4);
        s.Cone(V(0, 0.72f, 0), V(0, 1.05f, 0), 0.025f, 0.04f, Brook).Glow(5);
        for (var i = 0; i < 12; i++)
        {
            // Three rings of four drops share one path. At t 1 a ring has the age and direction
            // that the next ring has at t 0, so the loop closes without a jump. The oldest ring
            // ends at age 1 and y 0.20, just above the water at 0.18.
            var (age, angle) = ((i / 4 + t) / 3, i * Tau / 4 + 0.5f);
            s.Ball(V(Cos(angle) * age * 0.42f, 1.05f + age * 0.5f - age * age * 1.35f, Sin(angle) * age * 0.42f), 0.03f, Brook).Glow(5);
        }
    }

    internal static void Standard(Solids s, Ramp cloth, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.14f, 0), 0.15f, 0.1f, OldStone);
        s.Part().Cone(V(0, 0.1f, 0), V(0, 1.6f, 0), 0.03f, 0.025f, Bark);
        s.Cone(V(0, 1.6f, 0), V(0, 1.76f, 0), 0.05f, 0.01f, Gold);
        HouseParts.Banner(s, V(0, 1.48f, 0.04f), 0.95f, cloth, t);
    }

    static void Throne(Solids s)
    {
        s.Box(V(0, 0.07f, 0), V(0.5f, 0.07f, 0.42f), OldStone, 0.02f);
        s.Part().Box(V(0, 0.75f, -0.2f), V(0.3f, 0.62f, 0.06f), Gold, 0.05f).Lit(0.1f);
        s.Part().Box(V(0, 0.82f, -0.14f), V(0.21f, 0.42f, 0.03f), Purple, 0.03f).Lit(0.1f);
        s.Part().Box(V(0, 0.3f, 0.04f), V(0.25f, 0.14f, 0.2f), Purple, 0.06f);
        // The middle spike reaches 1.62 and the outer two 1.52, leaning outwards. Only the outer
        // passes add an armrest.
        for (var i = -1; i <= 1; i++)
        {
            s.Part().Cone(V(i * 0.24f, 1.34f, -0.2f), V(i * 0.28f, 1.62f - Abs(i) * 0.1f, -0.2f), 0.07f, 0.02f, Gold).Lit(0.1f);
            if (i != 0)
                s.Box(V(i * 0.31f, 0.36f, 0.02f), V(0.06f, 0.24f, 0.22f), Gold, 0.04f);
        }
    }
}
