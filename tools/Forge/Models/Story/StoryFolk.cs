/*
 * Builds the figures of the story's pictures from simple solids such as cones, eggs and balls,
 * most of them posed for a moment t in a looping cycle. People start from a Rig that joins a
 * Stature to a Pose; Legs, Arms and Head read its joints, and each person's method adds clothes,
 * hair and props around them. Head hands back its own space, so hair and hats follow the turn of
 * the head. The animals and the cart have no Rig and are worked out from t directly. Hero takes a
 * finished Rig from its caller.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The people in the story's pictures.</summary>
public static class StoryFolk
{
    /// <summary>
    /// Only ChinUp is set, so the other measures of a grown-up keep the defaults of Stature; a
    /// change to those reaches Olly and Mother, but not the values that Little sets itself.
    /// </summary>
    static readonly Stature Grown = new() { ChinUp = 12 };
    static readonly Stature Little = new()
    {
        ChinUp = 12,
        HipHeight = 0.22f,
        Torso = 0.18f,
        Neck = 0.2f,
        Shoulder = 0.12f,
        Arm = 0.2f,
    };

    /// <summary>
    /// Takes every position from the joints of the rig, so a new pose needs no change here. Both
    /// cones are 0.075 thick where they meet at Joint, which keeps the leg free of a step there.
    /// </summary>
    public static void Legs(Solids s, Rig rig, Ramp legs, Ramp boots)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.085f, 0.075f, legs);
            s.Cone(leg.Joint, leg.End, 0.075f, 0.065f, boots);
            s.Egg(leg.End + V(0, 0, 0.04f), V(0.075f, 0.055f, 0.12f), boots);
        }
    }

    /// <summary>
    /// The hand is a ball of radius 0.06 around the arm's end, wider than the cuff's 0.05, so it
    /// covers the end of the sleeve. Callers place what a hand holds at the same End point.
    /// </summary>
    public static void Arms(Solids s, Rig rig, Ramp sleeve)
    {
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.075f, 0.065f, sleeve);
            s.Cone(arm.Joint, arm.End, 0.06f, 0.05f, sleeve);
            s.Ball(arm.End, 0.06f, Skin);
        }
    }

    /// <summary>Draws a head with eyes that can be closed, and returns its own space.</summary>
    public static Solids Head(Solids s, Rig rig, bool awake = true)
    {
        // Positions from here on are relative to the head's centre and turn with HeadTurn,
        // including those that callers add through the returned space.
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.2f, 0.19f, 0.19f), Skin);
        head.Ball(V(0, -0.03f, 0.2f), 0.035f, Skin);
        // The eyes lie at z 0.18, just in front of the skin, which is at about 0.17 there; further
        // back they would sink into the face.
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.09f, 0.01f, 0.18f), Ink.Black, awake ? 1 : 2, awake ? 3 : 1, 0.1f);
        return head;
    }

    /// <summary>Uncle Olly, with a beard and a stick, holding a lantern in front.</summary>
    public static void Olly(Solids s, float t)
    {
        // The pose begins as a plain walk, then the chest and both hands are overridden. The right
        // hand gets a fixed place, so the steps don't swing the lantern, while the left moves back
        // and forth around 0.5 to work the stick.
        var rig = new Rig(
            Grown,
            Pose.Walk(t, 0.42f) with
            {
                Chest = V(14, 0, 0),
                RightHand = V(0.1f, -0.2f, 0.9f),
                LeftHand = V(0.25f, -0.6f, 0.5f + 0.15f * Wave(t)),
            }
        );
        Legs(s, rig, Leather, DarkLeather);
        s.Part().Cone(rig.Hips + V(0, 0.03f, 0), rig.Chest, 0.2f, 0.17f, Green);
        s.Part().Egg(rig.Chest + V(0, -0.06f, -0.24f), V(0.2f, 0.22f, 0.16f), Red);
        Arms(s, rig, Green);
        var stick = rig.LeftArm.End;
        // The stick starts 0.16 above the hand, but its foot has the fixed height 0.03, so it
        // reaches the ground however high the hand is.
        s.Part().Cone(stick + V(0, 0.16f, 0.02f), V(stick.X, 0.03f, stick.Z + 0.06f), 0.028f, 0.022f, Wood);
        Lantern(s, rig.RightArm.End);
        var head = Head(s, rig);
        head.Part().Egg(V(0, -0.16f, 0.1f), V(0.14f, 0.17f, 0.1f), WhiteHair);
        head.Part().Drum(V(0, 0.09f, 0), V(0, 0.12f, 0), 0.29f, 0.29f, Orange);
        head.Cone(V(0, 0.12f, 0), V(0, 0.3f, -0.05f), 0.18f, 0.1f, Orange);
    }

    /// <summary>
    /// Hangs a stack from the hand: handle, lid, lit glass and base. The glass meets the lid at
    /// -0.1 and the base at -0.26, so moving one of these heights means moving its neighbour too.
    /// </summary>
    public static void Lantern(Solids s, Vector3 hand)
    {
        s.Part().Cone(hand, hand + V(0, -0.08f, 0.04f), 0.015f, 0.015f, DarkSteel);
        s.Part().Drum(hand + V(0, -0.26f, 0.04f), hand + V(0, -0.1f, 0.04f), 0.075f, 0.06f, Ramps.Fire).Glow(5);
        s.Part().Drum(hand + V(0, -0.1f, 0.04f), hand + V(0, -0.06f, 0.04f), 0.085f, 0.04f, DarkSteel);
        s.Part().Drum(hand + V(0, -0.3f, 0.04f), hand + V(0, -0.26f, 0.04f), 0.085f, 0.085f, DarkSteel);
    }

    public static void Mother(Solids s, float t)
    {
        // Both hands get the same fixed target, which takes them out of the walk's swing to carry
        // the basket. The basket itself is placed from the right arm alone.
        var rig = new Rig(Grown, Pose.Walk(t, 0.4f) with { RightHand = V(0.1f, -0.5f, 0.6f), LeftHand = V(0.1f, -0.5f, 0.6f) });
        Legs(s, rig, Blue, Leather);
        s.Part().Cone(rig.Hips + V(0, 0.08f, 0), V(0, 0.12f, 0.03f * Wave(t)), 0.17f, 0.27f, Blue);
        s.Part().Cone(rig.Hips, rig.Chest, 0.15f, 0.16f, Yellow);
        Arms(s, rig, Yellow);
        var basket = rig.RightArm.End + V(0.05f, -0.05f, 0.06f);
        s.Part().Drum(basket + V(0, -0.12f, 0), basket + V(0, 0.02f, 0), 0.13f, 0.17f, Wood);
        // The centres are 0.03 above the rim and the radius is 0.065, so the balls sit partly sunk
        // in the basket.
        foreach (var (x, z) in new[] { (-0.06f, 0.05f), (0.07f, 0.03f), (0, -0.06f) })
            s.Part().Ball(basket + V(x, 0.05f, z), 0.065f, Red);
        var head = Head(s, rig);
        head.Part().Egg(V(0, 0.07f, -0.06f), V(0.22f, 0.2f, 0.19f), RedHair);
        head.Part().Ball(V(0, 0.14f, -0.25f), 0.1f, RedHair);
    }

    /// <summary>A child who skips along the road.</summary>
    public static void Child(Solids s, float t)
    {
        // Hop runs twice in a cycle because t * 2 % 1 starts again at t = 0.5: t = 0.25 and t =
        // 0.75 both give 0.5. The hands get opposite heights, one up while the other is down.
        var rig = new Rig(
            Little,
            Pose.Walk(t, 0.7f) with
            {
                Hips = V(0, 0.45f * Hop(t * 2 % 1), 0),
                RightHand = V(0.7f, 0.3f * Wave(t), 0.3f),
                LeftHand = V(0.7f, -0.3f * Wave(t), 0.3f),
            }
        );
        Legs(s, rig, White, Red);
        s.Part().Cone(rig.Hips + V(0, -0.03f, 0), rig.Chest, 0.2f, 0.11f, Pink);
        Arms(s, rig, Pink);
        var head = Head(s, rig);
        head.Part().Egg(V(0, 0.07f, -0.05f), V(0.22f, 0.19f, 0.2f), BlondHair);
        foreach (var side in (int[])[-1, 1])
            head.Part().Egg(V(side * 0.24f, 0, -0.08f), V(0.07f, 0.13f, 0.07f), BlondHair, Turn(0, 0, side * 20));
    }

    /// <summary>A donkey.</summary>
    public static void Donkey(Solids s, float t)
    {
        var middle = V(0, 0.56f + 0.015f * Wave(t * 2), 0);
        for (var i = 0; i < 4; i++)
        {
            var (side, front) = (i % 2 * 2 - 1, i < 2);
            // Legs 0 and 3 are at opposite corners and step together; legs 1 and 2 follow half a
            // cycle later.
            var phase = t + (i is 0 or 3 ? 0 : 0.5f);
            var hip = middle + V(side * 0.12f, -0.1f, front ? 0.28f : -0.28f);
            // Max cuts off the negative part of the wave, so the foot lifts and then rests at 0.05
            // instead of sinking into the ground. Its height doesn't use middle, so the body can
            // bob above planted feet.
            var foot = V(side * 0.12f, 0.05f + 0.09f * Math.Max(0, Wave(phase, 0.25f)), hip.Z + 0.12f * Wave(phase));
            // The knee is halfway between hip and foot, pushed forward on front legs and back on
            // hind ones. The next cone repeats the expression, and the two must stay equal or the
            // leg comes apart.
            s.Part().Cone(hip, Mix(hip, foot, 0.5f) + V(0, 0, front ? 0.03f : -0.04f), 0.09f, 0.055f, GreyFur);
            s.Cone(Mix(hip, foot, 0.5f) + V(0, 0, front ? 0.03f : -0.04f), foot, 0.055f, 0.045f, GreyFur);
            s.Ball(foot, 0.055f, Black);
        }
        s.Part().Cone(middle + V(0, 0, -0.26f), middle + V(0, 0.01f, 0.26f), 0.21f, 0.2f, GreyFur);
        s.Part().Hoop(middle + V(0, 0, 0.05f), 0.2f, 0.04f, Red, Turn(90));
        s.Part().Cone(middle + V(0, 0.05f, -0.44f), middle + V(0, -0.2f, -0.5f), 0.03f, 0.05f, Black);
        var neck = middle + V(0, 0.32f, 0.52f + 0.02f * Wave(t * 2, 0.2f));
        s.Part().Cone(middle + V(0, 0.06f, 0.3f), neck, 0.14f, 0.11f, GreyFur);
        s.Part().Cone(neck, neck + V(0, -0.1f, 0.27f), 0.13f, 0.085f, GreyFur);
        s.Egg(neck + V(0, -0.12f, 0.3f), V(0.09f, 0.08f, 0.09f), White);
        s.Pixels(neck + V(-0.11f, 0.02f, 0.08f), Ink.Black, 2, 2, 0.2f);
        s.Pixels(neck + V(0.11f, 0.02f, 0.08f), Ink.Black, 2, 2, 0.2f);
        foreach (var side in (int[])[-1, 1])
            s.Part().Cone(neck + V(side * 0.07f, 0.08f, -0.03f), neck + V(side * 0.13f, 0.36f, -0.09f - 0.04f * Wave(t, side * 0.2f)), 0.05f, 0.03f, GreyFur);
    }

    /// <summary>A cart full of pumpkins, with somebody asleep on top.</summary>
    public static void Cart(Solids s, float t)
    {
        s.Part().Box(V(0, 0.46f, 0), V(0.26f, 0.04f, 0.46f), Wood);
        s.Part().Box(V(-0.26f, 0.56f, 0), V(0.03f, 0.1f, 0.48f), Wood);
        s.Part().Box(V(0.26f, 0.56f, 0), V(0.03f, 0.1f, 0.48f), Wood);
        s.Part().Cone(V(0.2f, 0.46f, 0.4f), V(0.14f, 0.5f, 1), 0.03f, 0.03f, Wood);
        foreach (
            var (x, y, z, size) in new[] { (-0.1f, 0.62f, 0.28f, 0.17f), (0.1f, 0.62f, 0.25f, 0.16f), (0, 0.62f, -0.08f, 0.19f), (0, 0.62f, -0.34f, 0.15f) }
        )
        {
            s.Part().Egg(V(x, y, z), V(size, size * 0.85f, size), Orange);
            // The stalk starts inside the pumpkin, whose top is at 0.85 of its size, so no gap
            // shows. For size 0.17 it runs from 0.119 to 0.187 above the centre.
            s.Cone(V(x, y + size * 0.7f, z), V(x, y + size * 1.1f, z), 0.025f, 0.02f, Leaf);
        }
        foreach (var side in (int[])[-1, 1])
        {
            var hub = V(side * 0.33f, 0.25f, -0.05f);
            s.Part().Hoop(hub, 0.22f, 0.04f, DarkLeather, Turn(0, 0, 90));
            for (var i = 0; i < 3; i++)
            {
                // Each cone runs through the hub from rim to rim, so three make six spokes, 60
                // degrees apart. From t = 0 to 1 the wheel turns by just those 60 degrees, which
                // puts each spoke where its neighbour was and closes the loop without a jump.
                var (sin, cos) = MathF.SinCos((t + i) * MathF.PI / 3);
                s.Cone(hub + V(0, 0.2f * sin, 0.2f * cos), hub - V(0, 0.2f * sin, 0.2f * cos), 0.022f, 0.022f, Wood);
            }
        }
    }

    public static void Dog(Solids s, float t)
    {
        var middle = V(0, 0.25f + 0.03f * Math.Abs(Wave(t)), 0);
        for (var i = 0; i < 4; i++)
        {
            var (side, front) = (i % 2 * 2 - 1, i < 2);
            // The front legs move almost together and the hind ones 0.45 of a cycle away from
            // them, a bounding run unlike the donkey's diagonal steps. The small shift by side
            // keeps each pair from looking like one leg.
            var phase = t + (front ? 0 : 0.45f) + side * 0.06f;
            var hip = middle + V(side * 0.07f, -0.04f, front ? 0.15f : -0.15f);
            s.Part().Cone(hip, V(side * 0.07f, 0.03f + 0.07f * Math.Max(0, Wave(phase, 0.25f)), hip.Z + 0.12f * Wave(phase)), 0.05f, 0.035f, White);
        }
        s.Part().Cone(middle + V(0, 0, -0.14f), middle + V(0, 0.01f, 0.14f), 0.11f, 0.12f, White);
        s.Part().Egg(middle + V(0.02f, 0.05f, -0.06f), V(0.11f, 0.08f, 0.12f), BrownFur);
        s.Part().Cone(middle + V(0, 0.05f, -0.22f), middle + V(0.05f * Wave(t * 2), 0.24f, -0.3f), 0.035f, 0.025f, BrownFur);
        var head = s.Part().At(middle + V(0, 0.19f, 0.24f));
        head.Ball(V(0, 0, 0), 0.12f, White);
        head.Cone(V(0, -0.03f, 0.08f), V(0, -0.05f, 0.19f), 0.065f, 0.05f, White);
        head.Pixels(V(0, -0.02f, 0.24f), Ink.Black, 2, 2, 0.2f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.1f, 0.02f, 0.07f), Ink.Black, 1, 2, 0.2f);
            head.Part().Cone(V(side * 0.09f, 0.08f, -0.02f), V(side * 0.14f, -0.04f + 0.05f * Wave(t * 2), -0.05f), 0.05f, 0.04f, BrownFur);
        }
    }

    /// <summary>The hero at the beginning of the game: tousled hair, a blue tunic and a red cape.</summary>
    public static void Hero(Solids s, Rig rig, float wind, bool awake = true)
    {
        Legs(s, rig, Leather, DarkLeather);
        s.Part().Cone(rig.Hips, rig.Chest, 0.16f, 0.17f, Blue);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.15f, 0.035f, Gold, rig.Body);
        Arms(s, rig, Blue);
        // Points behind the chest and turns with it, so the cape stays on the hero's back. The
        // drops below are taken from plain y and hang down whichever way the chest faces.
        var back = V(0, 0, -1).Turned(rig.ChestTurn);
        var top = rig.Chest + back * 0.15f + V(0, 0.05f, 0);
        var middle = top + back * (0.08f + 0.14f * wind) - V(0, 0.2f, 0);
        // With wind 0 the hem hangs 0.1 behind top and 0.4 below it; with wind 1 it flies 0.46
        // behind and only 0.3 below.
        s.Part().Cloth(back, Red, (top, 0.14f), (middle, 0.18f), (middle + back * (0.02f + 0.22f * wind) - V(0, 0.2f - 0.1f * wind, 0), 0.2f));
        var head = Head(s, rig, awake);
        head.Part().Egg(V(0, 0.08f, -0.04f), V(0.24f, 0.2f, 0.22f), BrownHair);
        head.Cone(V(-0.1f, 0.13f, 0.13f), V(0.12f, 0.09f, 0.2f), 0.07f, 0.04f, BrownHair);
        head.Cone(V(0.02f, 0.24f, -0.05f), V(0.1f, 0.34f, -0.02f), 0.07f, 0.02f, BrownHair);
        head.Cone(V(-0.08f, 0.22f, -0.1f), V(-0.16f, 0.3f, -0.14f), 0.07f, 0.02f, BrownHair);
    }
}
