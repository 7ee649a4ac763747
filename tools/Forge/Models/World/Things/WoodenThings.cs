/*
 * Draws wooden things, such as crates, barrels, racks and a scarecrow, and how they break. Stages
 * takes callbacks for the whole thing, the cracked thing and one loose piece, and turns them into
 * idle, hurt and death animations. The mine props and the cage are registered by hand because they
 * have no cracked pose. Plank and Stave draw the flying pieces, which Breaking.Burst asks for by
 * number. The static methods keep no state, so a pose follows from its arguments.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Crates, barrels and similar things: whole, cracked and broken.</summary>
public sealed class WoodenThings : Prop
{
    protected override void Plan()
    {
        Stages("crate", s => Crate(s, false), s => Crate(s, true), (s, i) => Plank(s, i, Wood));
        Stages("barrel", s => Barrel(s, false), s => Barrel(s, true), (s, i) => Stave(s, i));
        // Damage to the rack shows as missing blades: three when whole, one when hit.
        Stages("rack", s => Rack(s, 3), s => Rack(s, 1), (s, i) => Plank(s, i, Bark));
        // The scarecrow is hurt by leaning 14 degrees. Its pieces alternate between straw and
        // wood, though Plank swaps in leather for every third one.
        Stages("scarecrow", s => Scarecrow(s, 0), s => Scarecrow(s, 14), (s, i) => Plank(s, i, i % 2 == 0 ? BlondHair : Bark));
        Loop("pillars_idle", 1, 10, (s, _) => Pillars(s));
        Once("pillars_death", 7, 3, (s, t) => Breaking.Burst(s, t, 12, 10, 0.5f, 0.6f, (piece, i) => Plank(piece, i, Bark))).Hold();
        // Registered with Once although it is an idle pose, so one playing holds a single run of
        // the hare's hop.
        Once("cage_idle", 4, 9, Cage);
        Once("cage_death", 6, 3, (s, t) => Breaking.Burst(s, t, 8, 8, 0.4f, 0.55f, (piece, i) => Plank(piece, i, Bark))).Hold();
    }

    /// <summary>The first hit cracks the thing; the last one breaks it into pieces that fly apart.</summary>
    void Stages(string name, Action<Solids> whole, Action<Solids> cracked, Action<Solids, int> piece)
    {
        Loop(name + "_idle", 1, 10, (s, _) => whole(s));
        Once(name + "_hurt", 4, 3, (s, t) => cracked(s.At(Breaking.Shaken(t))));
        // The burst's third value comes from the name: 8 for "crate", 9 for "barrel", 7 for "rack"
        // and 12 for "scarecrow". Renaming a thing changes how its burst is fed.
        Once(name + "_death", 7, 3, (s, t) => Breaking.Burst(s, t, name.Length + 3, 9, 0.45f, 0.62f, piece)).Hold();
    }

    static void Crate(Solids s, bool cracked)
    {
        // Replacing s turns everything drawn later, damage included, so that the crate shows a
        // corner.
        s = s.At(V(0, 0, 0), Turn(0, 32));
        s.Box(V(0, 0.23f, 0), V(0.22f, 0.22f, 0.22f), Wood, 0.01f).Lit(-0.1f);
        // One side is described once and repeated at quarter turns. Each pass adds a single corner
        // post, so four passes give all four.
        for (var side = 0; side < 4; side++)
        {
            var wall = s.Part().At(V(0, 0, 0), Turn(0, side * 90));
            wall.Box(V(0.21f, 0.24f, 0.21f), V(0.04f, 0.24f, 0.04f), Wood, 0.005f).Lit(0.08f);
            wall.Box(V(0, 0.04f, 0.21f), V(0.24f, 0.04f, 0.04f), Wood, 0.005f).Lit(0.08f);
            wall.Box(V(0, 0.44f, 0.21f), V(0.24f, 0.04f, 0.04f), Wood, 0.005f).Lit(0.08f);
            // The slanting braces are what a hit removes, so the hole and loose board drawn below
            // are not hidden behind one.
            if (!cracked)
                wall.Box(V(0, 0.24f, 0.22f), V(0.26f, 0.035f, 0.025f), Wood, 0.005f, Turn(0, 0, 45)).Lit(0.08f);
            wall.Part().Box(V(0.215f, 0.445f, 0.215f), V(0.045f, 0.045f, 0.045f), Steel, 0.01f);
        }
        if (!cracked)
            return;
        s.Part().Box(V(-0.04f, 0.25f, 0.22f), V(0.1f, 0.09f, 0.02f), Black, 0.01f).Lit(-0.2f);
        s.Part().Box(V(0.06f, 0.53f, 0.02f), V(0.14f, 0.02f, 0.05f), Wood, 0.005f, Turn(20, 30, 18));
    }

    static void Barrel(Solids s, bool cracked)
    {
        // Two drums meet at their widest, 0.24 at a height of 0.28, which gives the barrel its
        // belly. Both values must match in the two calls.
        s.Drum(V(0, 0, 0), V(0, 0.28f, 0), 0.19f, 0.24f, Wood);
        s.Drum(V(0, 0.28f, 0), V(0, 0.56f, 0), 0.24f, 0.19f, Wood);
        s.Drum(V(0, 0.56f, 0), V(0, 0.57f, 0), 0.16f, 0.16f, Leather);
        // The result is dropped, so the call matters only for its effect on s before the hoops are
        // drawn.
        s.Part();
        s.Hoop(V(0, 0.1f, 0), 0.212f, 0.026f, Steel);
        if (!cracked)
        {
            s.Hoop(V(0, 0.45f, 0), 0.215f, 0.026f, Steel);
            return;
        }
        // In the cracked barrel the upper hoop has slipped: it sits 0.05 higher and tilts by 16
        // degrees.
        s.Hoop(V(0.02f, 0.5f, 0), 0.215f, 0.026f, Steel, Turn(0, 0, 16));
        s.Part().Box(V(0.03f, 0.3f, 0.225f), V(0.05f, 0.12f, 0.02f), Black, 0.01f).Lit(-0.2f);
        s.Part().Cone(V(0.1f, 0.2f, 0.25f), V(0.16f, 0.42f, 0.26f), 0.025f, 0.02f, Wood);
    }

    static void Rack(Solids s, int blades)
    {
        s.Box(V(0, 0.05f, 0), V(0.34f, 0.05f, 0.12f), Bark, 0.01f);
        s.Part().Cone(V(-0.3f, 0, 0), V(-0.3f, 0.62f, 0), 0.035f, 0.035f, Bark);
        s.Cone(V(0.3f, 0, 0), V(0.3f, 0.62f, 0), 0.035f, 0.035f, Bark);
        s.Part().Cone(V(-0.3f, 0.5f, 0), V(0.3f, 0.5f, 0), 0.03f, 0.03f, Bark);
        for (var i = 0; i < blades; i++)
        {
            // Blades fill the rack from the left at -0.18, 0 and 0.18, so a count of one leaves
            // the left blade. A fourth would land at 0.36, outside the posts at 0.3.
            var x = -0.18f + i * 0.18f;
            s.Part().Blade(V(x, 0.12f, 0.08f), V(x, 0.62f, 0.02f), V(0, 0, 1), 0.04f, 0.03f, Steel);
            s.Cone(V(x - 0.06f, 0.64f, 0.02f), V(x + 0.06f, 0.64f, 0.02f), 0.022f, 0.022f, Gold);
            s.Cone(V(x, 0.64f, 0.02f), V(x, 0.76f, 0), 0.02f, 0.02f, Leather);
        }
    }

    static void Scarecrow(Solids s, float lean)
    {
        // The turn is around the foot of the pole, so the figure leans while its base stays in the
        // ground.
        s = s.At(V(0, 0, 0), Turn(0, 0, lean));
        s.Cone(V(0, 0, 0), V(0, 0.95f, 0), 0.035f, 0.03f, Bark);
        s.Part().Cone(V(-0.42f, 0.68f, 0), V(0.42f, 0.68f, 0), 0.035f, 0.035f, Bark);
        s.Part().Cone(V(0, 0.42f, 0.02f), V(0, 0.7f, 0.02f), 0.16f, 0.13f, Red);
        s.Cone(V(-0.3f, 0.68f, 0.02f), V(0.3f, 0.68f, 0.02f), 0.07f, 0.07f, Red);
        s.Part().Cone(V(-0.44f, 0.68f, 0), V(-0.34f, 0.67f, 0.02f), 0.02f, 0.05f, BlondHair);
        s.Cone(V(0.44f, 0.68f, 0), V(0.34f, 0.67f, 0.02f), 0.02f, 0.05f, BlondHair);
        s.Part().Ball(V(0, 0.92f, 0.02f), 0.14f, Leather);
        s.Part().Hoop(V(0, 1.0f, 0.02f), 0.16f, 0.035f, BlondHair);
        s.Cone(V(0, 1.0f, 0.02f), V(0.03f, 1.18f, 0), 0.12f, 0.03f, BlondHair);
        s.Pixels(V(-0.05f, 0.92f, 0.16f), Ink.Black, 1, 2, 0.1f);
        s.Pixels(V(0.06f, 0.92f, 0.16f), Ink.Black, 1, 2, 0.1f);
    }

    /// <summary>A wicker dome, so that the hare inside is seen from above.</summary>
    static void Cage(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.06f, 0), 0.35f, 0.35f, Bark);
        // Only the hare gets the hop and the scale of 1.3. The rods below are drawn on s itself
        // and stay still.
        Hare(s.Part().At(V(0, 0.04f + 0.05f * Ease.Hop(t), 0), null, 1.3f));
        s.Part();
        for (var i = 0; i < 6; i++)
        {
            // Six rods stand 60 degrees apart. Each is made of three straight pieces that share
            // end points and bend inwards to meet at the top, at 0.8.
            var rod = s.At(V(0, 0, 0), Turn(0, 30 + i * 60));
            rod.Cone(V(0, 0.05f, 0.32f), V(0, 0.52f, 0.31f), 0.018f, 0.018f, Wood).NoShadow();
            rod.Cone(V(0, 0.52f, 0.31f), V(0, 0.74f, 0.18f), 0.018f, 0.018f, Wood).NoShadow();
            rod.Cone(V(0, 0.74f, 0.18f), V(0, 0.8f, 0), 0.018f, 0.018f, Wood).NoShadow();
        }
        s.Part().Ball(V(0, 0.83f, 0), 0.06f, Gold).NoShadow();
    }

    /// <summary>
    /// Draws the hare around the origin with its feet near y = 0, so a caller places and scales it
    /// through At, as Cage does.
    /// </summary>
    public static void Hare(Solids s)
    {
        s.Egg(V(-0.02f, 0.11f, 0), V(0.13f, 0.11f, 0.1f), White);
        s.Ball(V(0.02f, 0.23f, 0.05f), 0.085f, White);
        s.Cone(V(-0.02f, 0.28f, 0.03f), V(-0.05f, 0.42f, 0), 0.028f, 0.02f, White);
        s.Cone(V(0.06f, 0.28f, 0.03f), V(0.09f, 0.42f, 0), 0.028f, 0.02f, White);
        s.Pixels(V(-0.02f, 0.24f, 0.13f), Ink.Black, 1, 1, 0.1f);
        s.Pixels(V(0.06f, 0.24f, 0.13f), Ink.Black, 1, 1, 0.1f);
    }

    /// <summary>Two old pit props with a plank nailed across them.</summary>
    static void Pillars(Solids s)
    {
        // The posts differ in height, 0.84 and 0.72, and the boards tilt in opposite directions,
        // so the support looks makeshift.
        s.Cone(V(-0.2f, 0, 0), V(-0.19f, 0.84f, 0), 0.07f, 0.06f, Bark);
        s.Part().Cone(V(0.2f, 0, 0), V(0.19f, 0.72f, 0), 0.07f, 0.06f, Bark);
        s.Part().Box(V(0, 0.5f, 0.07f), V(0.3f, 0.05f, 0.02f), Wood, 0.005f, Turn(0, 0, 9)).Lit(0.08f);
        s.Part().Box(V(0, 0.28f, 0.07f), V(0.28f, 0.05f, 0.02f), Wood, 0.005f, Turn(0, 0, -7)).Lit(0.08f);
    }

    /// <summary>
    /// The piece number sets the half-length to 0.13, 0.16 or 0.19. The shortest kind is leather
    /// whatever ramp was passed, so the caller's choice shows on the other two.
    /// </summary>
    static void Plank(Solids s, int i, Ramp ramp) => s.Box(V(0, 0, 0), V(0.13f + i % 3 * 0.03f, 0.022f, 0.045f), i % 3 == 0 ? Leather : ramp, 0.008f);

    static void Stave(Solids s, int i)
    {
        // Every fourth piece, starting with the first, is a steel hoop among the wooden staves.
        if (i % 4 == 0)
            s.Hoop(V(0, 0, 0), 0.13f, 0.02f, Steel);
        else
            s.Box(V(0, 0, 0), V(0.15f, 0.022f, 0.04f), Wood, 0.01f);
    }
}
