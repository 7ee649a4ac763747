/*
 * Builds pillars, walls, rubble, a statue and urns from stone, copper and ivy. Pieces combines the
 * builders: an overgrown variant first draws the plain pillar or wall and then lays Creeper or
 * Hanging over it, so their heights and radii have to fit each other. Builders that need
 * irregularity start their own Chance from a fixed seed, which makes a piece repeatable; adding or
 * moving a draw changes the numbers that later draws receive.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The remains of an old temple: pillars, walls as wide as a tile, a guardian, urns and ivy.</summary>
public sealed class Ruins : Scenery
{
    /// <summary>
    /// Shared by the full-height walls and by Hanging, which measures its ivy down from it.
    /// </summary>
    const float WallHigh = 0.72f;

    protected override void Pieces()
    {
        Stand("pillar", 12, s => Pillar(s, 1.55f, true));
        Stand("pillar_ivy", 12, s =>
        {
            Pillar(s, 1.55f, true);
            Creeper(s, 5, 1.4f, 0.19f);
        });
        Stand("pillar_broken", 12, s =>
        {
            Pillar(s, 0.85f, false);
            Creeper(s, 9, 0.5f, 0.19f);
        });
        Stand("pillar_stub", 12, s => Pillar(s, 0.42f, false));
        Stand("fallen", 26, Fallen);
        Stand("wall", 9, s => Wall(s, 3, WallHigh, false));
        Stand("wall_ivy", 9, s =>
        {
            Wall(s, 4, WallHigh, false);
            Hanging(s, 7);
        });
        Stand("low_wall", 9, s => Wall(s, 5, 0.34f, true));
        Stand("wall_end", 9, s => Wall(s, 6, 0.5f, true));
        Stand("rubble_0", 9, s => Rubble(s, 3));
        Stand("rubble_1", 9, s => Rubble(s, 8));
        Stand("guardian", 16, Guardian);
        Stand("urn", 7, s => Urn(s, 1));
        Stand("urns", 10, s =>
        {
            Urn(s.At(V(-0.16f, 0, -0.08f)), 1);
            s.Part();
            Urn(s.At(V(0.14f, 0, 0.1f)), 0.75f);
        });
    }

    internal static void Pillar(Solids s, float high, bool whole)
    {
        s.Box(V(0, 0.06f, 0), V(0.27f, 0.07f, 0.27f), OldStone, 0.02f);
        s.Part().Drum(V(0, 0.13f, 0), V(0, 0.2f, 0), 0.22f, 0.2f, OldStone);
        s.Part().Drum(V(0, 0.2f, 0), V(0, high, 0), 0.17f, 0.155f, OldStone);
        for (var i = 0; i < 3; i++)
        {
            // Joints fall at 0.6, 1.0 and 1.4, and one within 0.1 of the top is left out: a pillar
            // of 1.55 gets all three, 0.85 gets one and the stub of 0.42 none.
            var joint = 0.2f + (i + 1) * 0.4f;
            if (joint < high - 0.1f)
                s.Hoop(V(0, joint, 0), 0.162f, 0.012f, OldStone).Lit(-0.3f).NoShadow();
        }
        if (whole)
        {
            s.Part().Drum(V(0, high, 0), V(0, high + 0.08f, 0), 0.17f, 0.24f, OldStone);
            s.Part().Box(V(0, high + 0.13f, 0), V(0.27f, 0.055f, 0.27f), OldStone, 0.02f).Lit(0.05f);
            return;
        }
        for (var i = 0; i < 4; i++)
            s.Box(
                V(Cos(i * 1.7f) * 0.08f, high + 0.01f * i, Sin(i * 1.7f) * 0.08f),
                V(0.07f, 0.05f + 0.02f * i, 0.07f),
                OldStone,
                0.02f,
                Turn(10 * i, 30 * i, 14)
            );
    }

    static void Creeper(Solids s, int seed, float high, float radius)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < 16; i++)
        {
            var part = i / 15f;
            // The angle grows with the height from 0.7 to about 4.1 radians, so the leaves wind a
            // little more than half way round the shaft.
            var angle = 0.7f + part * 3.4f + chance.Between(-0.3f, 0.3f);
            s.Egg(V(Cos(angle) * radius, 0.06f + part * high, Sin(angle) * radius), V(0.075f, 0.05f, 0.06f) * chance.Between(0.8f, 1.3f), Ivy)
                .Lit(chance.Between(-0.05f, 0.15f))
                .NoShadow();
        }
    }

    static void Fallen(Solids s)
    {
        for (var i = 0; i < 3; i++)
        {
            var at = V(-0.56f + i * 0.46f, 0.17f, 0.04f * i);
            s.Part().Drum(at, at + V(0.41f, 0, 0.03f), 0.175f, 0.165f, OldStone);
        }
        s.Part().Box(V(0.86f, 0.1f, 0.12f), V(0.1f, 0.12f, 0.16f), OldStone, 0.03f, Turn(0, 24, 20));
        var chance = new Chance(4);
        for (var i = 0; i < 8; i++)
            s.Egg(V(-0.5f + i * 0.15f, 0.34f, chance.Between(-0.04f, 0.1f)), V(0.08f, 0.035f, 0.07f), Ivy).Melt(0.02f).NoShadow();
    }

    /// <summary>Three courses of blocks, as wide as a tile so that walls can be laid side by side.</summary>
    internal static void Wall(Solids s, int seed, float high, bool broken)
    {
        var chance = new Chance(seed);
        const float course = 0.17f;
        // A course starts only if more than 0.05 of the height is left above its base, so 0.72
        // gives four courses, 0.5 gives three and 0.34 gives two.
        for (var row = 0; row * course < high - 0.05f; row++)
        {
            var y = row * course + course / 2;
            // Odd rows move the joint between the two blocks from 0 to 0.12, so that joints don't
            // line up. One block grows by what the other loses, which keeps the outer ends at
            // -0.247 and 0.247 and lets walls meet side by side.
            var split = row % 2 == 0 ? 0 : 0.12f;
            // Only courses near the top of a broken wall wear away: with a height of 0.5 these are
            // the upper two, with 0.34 the upper one. Other courses make no draw here, so the flag
            // also changes the shades that the blocks get afterwards.
            var worn = broken && (row + 2) * course > high ? chance.Between(0, 0.08f) : 0;
            s.Part().Box(V(-0.125f + split / 2, y, 0), V(0.122f + split / 2 - worn, course / 2, 0.13f), OldStone, 0.015f).Lit(chance.Between(-0.05f, 0.06f));
            s.Part().Box(V(0.125f + split / 2, y, 0), V(0.122f - split / 2, course / 2 - worn, 0.13f), OldStone, 0.015f).Lit(chance.Between(-0.05f, 0.06f));
        }
    }

    static void Hanging(Solids s, int seed)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < 15; i++)
        {
            var x = -0.22f + i % 5 * 0.11f;
            // Integer division splits the 15 leaves into three rows of five, at 0.72, 0.60 and
            // 0.48 before the random shift. The first row lies along the top at z 0.02, and the
            // others hang just in front of the wall's face, which is at 0.13.
            var y = WallHigh - i / 5 * 0.12f + chance.Between(-0.04f, 0.02f);
            s.Egg(V(x, y, i < 5 ? 0.02f : 0.14f), V(0.07f, 0.055f, 0.06f) * chance.Between(0.8f, 1.2f), Ivy).Lit(chance.Between(0, 0.12f)).NoShadow();
        }
    }

    internal static void Rubble(Solids s, int seed)
    {
        var chance = new Chance(seed);
        for (var i = 0; i < 6; i++)
        {
            var at = V(chance.Between(-0.24f, 0.24f), 0.06f, chance.Between(-0.14f, 0.16f));
            s.Part()
                .Box(
                    at,
                    V(0.09f, 0.07f, 0.08f) * chance.Between(0.6f, 1.2f),
                    OldStone,
                    0.02f,
                    Turn(chance.Between(-20, 20), chance.Between(0, 90), chance.Between(-20, 20))
                );
        }
    }

    /// <summary>A seated stone warrior on a plinth, with faintly glowing eyes.</summary>
    static void Guardian(Solids s)
    {
        s.Box(V(0, 0.14f, 0), V(0.34f, 0.14f, 0.3f), OldStone, 0.02f);
        s.Part().Box(V(0, 0.31f, 0), V(0.29f, 0.05f, 0.25f), OldStone, 0.01f).Lit(0.05f);
        s.Part().Egg(V(0, 0.66f, -0.02f), V(0.23f, 0.32f, 0.17f), OldStone);
        s.Part().Egg(V(-0.25f, 0.8f, 0), V(0.12f, 0.11f, 0.12f), OldStone);
        s.Egg(V(0.25f, 0.8f, 0), V(0.12f, 0.11f, 0.12f), OldStone);
        s.Part().Cone(V(-0.27f, 0.74f, 0.02f), V(-0.08f, 0.5f, 0.2f), 0.08f, 0.07f, OldStone);
        s.Cone(V(0.27f, 0.74f, 0.02f), V(0.08f, 0.5f, 0.2f), 0.08f, 0.07f, OldStone);
        s.Part().Blade(V(0, 0.4f, 0.24f), V(0, 1.0f, 0.2f), V(0, 0, 1), 0.05f, 0.05f, OldStone).Lit(0.1f);
        s.Part().Egg(V(0, 1.06f, 0), V(0.16f, 0.18f, 0.16f), OldStone);
        s.Part().Cone(V(0, 1.2f, -0.08f), V(0, 1.3f, 0.04f), 0.04f, 0.05f, OldStone);
        // The head reaches 0.16 forward, and the eyes are set at that depth so that the stone
        // doesn't hide them.
        s.Pixels(V(-0.06f, 1.06f, 0.16f), Ice[4], 2, 1, 0.1f);
        s.Pixels(V(0.07f, 1.06f, 0.16f), Ice[4], 2, 1, 0.1f);
        var chance = new Chance(12);
        for (var i = 0; i < 9; i++)
            s.Egg(V(chance.Between(-0.3f, -0.1f), 0.3f + i * 0.07f, 0.16f), V(0.06f, 0.045f, 0.05f), Ivy).NoShadow();
    }

    static void Urn(Solids s, float size)
    {
        s = s.At(V(0, 0, 0), null, size);
        s.Drum(V(0, 0, 0), V(0, 0.05f, 0), 0.09f, 0.08f, Copper);
        s.Egg(V(0, 0.2f, 0), V(0.17f, 0.17f, 0.17f), Copper);
        s.Part().Drum(V(0, 0.34f, 0), V(0, 0.42f, 0), 0.08f, 0.12f, Copper);
        // A thin black disc inside the wider rim makes the neck look hollow.
        s.Drum(V(0, 0.42f, 0), V(0, 0.425f, 0), 0.085f, 0.085f, Black);
        s.Hoop(V(0, 0.22f, 0), 0.168f, 0.015f, Gold).NoShadow();
    }
}
