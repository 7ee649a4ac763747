/*
 * Builds the ruins of a toll station: house, tower, barrier, milestone, broken wagon and street
 * lamp. Pieces registers them with Stand, so each has one form, and StreetLamp alone takes a time
 * t. The house and the wagon lean on HouseParts for walls, door, window and wheels, and add their
 * own details in the same coordinates. Where a piece needs irregularity, it comes from a fixed
 * seed or from remainders, so results repeat.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The remains of an old toll station.</summary>
public sealed class Tolls : Scenery
{
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("tollhouse", 26, TollHouse);
        Stand("tower", 20, Tower);
        Stand("barrier", 6, Barrier);
        Stand("milestone", 7, Milestone);
        Stand("wreck", 20, Wreck);
        Stand("streetlamp", 5, 2, StreetLamp);
    }

    static void TollHouse(Solids s)
    {
        // The depth of the front wall; door, window, awning and sign are all placed from it, so
        // they move along when it changes.
        const float front = 0.42f;
        HouseParts.House(s, V(0.6f, 0.8f, front), OldStone, Slate);
        for (var i = 0; i < 12; i++)
            s.Pixels(V(-0.45f + i * 0.37f % 0.95f, 0.08f + i * 0.075f, front), OldStone[2], 4, 1, 0.1f);
        HouseParts.Door(s, V(-0.26f, 0.02f, front));
        HouseParts.Window(s, V(0.22f, 0.42f, front));
        for (var i = 0; i < 4; i++)
            s.Part().Box(V(0.04f + i * 0.12f, 0.7f, front + 0.08f), V(0.06f, 0.015f, 0.13f), i % 2 == 0 ? Tiles : Birch, 0.005f, Turn(30)).NoShadow();
        s.Part().Drum(V(0, 1.04f, front), V(0, 1.04f, front + 0.04f), 0.1f, 0.1f, Fire).Lit(0.2f);
    }

    static void Tower(Solids s)
    {
        const int courses = 9,
            stones = 10;
        var chance = new Chance(5);
        s.Drum(V(0, 0, 0), V(0, 1.7f, 0), 0.42f, 0.42f, OldStone).Lit(-0.25f);
        for (var i = 0; i < (courses + 1) * stones; i++)
        {
            // Odd courses are shifted by half a stone, so the joints do not line up. For i = 13
            // the course is 1 and the angle is 13.5 tenths of a turn, which is 126 degrees after a
            // full circle.
            var (course, angle) = (i / stones, (i + i / stones % 2 * 0.5f) * Tau / stones);
            var crown = course >= courses - 1;
            // Leaves out every second stone of the top course to form battlements, and the stones
            // at the back of the wall, where the plain cylinder remains. A skipped stone draws
            // nothing from chance, so changing this test also changes the shades and the ivy that
            // follow.
            if (course == courses && i % 2 == 0 || !crown && Sin(angle) < -0.3f)
                continue;
            var radius = crown ? 0.5f : 0.42f;
            s.Box(
                    V(Cos(angle) * radius, 0.1f + course * 0.21f, Sin(angle) * radius),
                    V(0.07f, 0.1f, radius * 0.32f),
                    OldStone,
                    0.03f,
                    Turn(0, -angle * 180 / PI)
                )
                .Lit(chance.Between(-0.2f, 0.05f))
                .NoShadow();
        }
        s.Pixels(V(0, 1.15f, 0.5f), Ink.Black, 4, 8, 0.2f);
        s.Pixels(V(0, 1.12f, 0.5f), Fire[3], 2, 5, 0.2f);
        for (var i = 0; i < 14; i++)
            s.Egg(V(-0.3f + chance.Between(-0.12f, 0.16f), i * 0.07f, 0.42f), V(0.09f, 0.06f, 0.07f), Ivy).Lit(0.1f).NoShadow();
    }

    /// <summary>A toll barrier that stays raised.</summary>
    static void Barrier(Solids s)
    {
        var (hinge, tip) = (V(0, 0.4f, 0.1f), V(0.75f, 1.95f, 0.1f));
        s.Box(V(0, 0.25f, 0), V(0.09f, 0.27f, 0.08f), Bark, 0.02f);
        // The counterweight sits behind the hinge on the pole's line. The pole leans about 26
        // degrees from upright, which the turn of 25 matches.
        s.Part().Box(hinge - V(0.12f, 0.2f, 0), V(0.1f, 0.1f, 0.08f), OldStone, 0.03f, Turn(0, 0, -25));
        // Called once before the loop, so that the seven stripes count as one pole and not as
        // seven parts.
        s.Part();
        for (var i = 0; i < 7; i++)
            s.Drum(Mix(hinge, tip, i / 7f), Mix(hinge, tip, (i + 1) / 7f), 0.05f, 0.05f, i % 2 == 0 ? Tiles : Birch).Lit(0.2f);
    }

    static void Milestone(Solids s)
    {
        s.Box(V(0, 0.17f, 0), V(0.15f, 0.19f, 0.08f), Birch, 0.02f).Lit(0.1f);
        s.Drum(V(0, 0.36f, -0.08f), V(0, 0.36f, 0.08f), 0.15f, 0.15f, Tiles);
        for (var i = -1; i <= 1; i++)
            s.Pixels(V(i * 0.0625f, 0.14f, 0.09f), Birch[1], 1, 3, 0.1f);
    }

    static void Wreck(Solids s)
    {
        // Only the bed and its cover tilt; s itself stays level, so the wheels below are placed
        // from the ground.
        var bed = s.At(V(0, 0.3f, 0), Turn(0, 0, -13));
        bed.Box(V(0, 0, 0), V(0.48f, 0.1f, 0.24f), Wood, 0.01f);
        bed.Part().Drum(V(-0.42f, 0.24f, 0), V(0.1f, 0.24f, 0), 0.29f, 0.27f, Plaster);
        for (var i = 0; i < 4; i++)
            bed.Part().Hoop(V(-0.4f + i * 0.27f, 0.24f, 0), 0.29f, 0.02f, Bark, Turn(0, 0, 90));
        HouseParts.Wheel(s, V(-0.3f, 0.22f, 0.32f), 0.2f);
        HouseParts.Wheel(s.At(V(0.45f, 0.04f, 0.42f), Turn(-80)), V(0, 0, 0), 0.19f);
    }

    static void StreetLamp(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.2f, 0), 0.11f, 0.05f, Slate);
        s.Cone(V(0, 0.1f, 0), V(0, 1.05f, 0), 0.035f, 0.03f, Slate);
        s.Part().Drum(V(0, 1.05f, 0), V(0, 1.36f, 0), 0.07f, 0.12f, Fire).Glow(4);
        // The flame is four high in the first half of the cycle and three in the second.
        s.Pixels(V(0, 1.17f, 0.1f), Fire[5], 2, t < 0.5f ? 4 : 3, 0.2f);
        s.Part().Drum(V(0, 1.38f, -0.03f), V(0, 1.54f, -0.03f), 0.15f, 0.02f, Slate);
    }
}
