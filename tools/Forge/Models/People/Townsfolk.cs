/*
 * Builds the named townspeople, each as a function of a place to draw in and a time t. A figure
 * starts from a standing or walking pose, changes the hands or head, and passes it to Body, which
 * draws legs, coat, arms and face and returns the rig and the head. Clothes, hair and tools are
 * then attached to those two, so they follow the pose without any sums of their own. No state is
 * held between calls, and the same t gives the same picture.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>People who appear both on the road and in the interface. Time runs from 0 to 1 in a loop.</summary>
public static class Townsfolk
{
    /// <summary>
    /// Body uses this stature for each figure, so a change here reshapes the whole cast and shifts
    /// whatever hangs from their hands.
    /// </summary>
    static readonly Stature Stout = new()
    {
        HipHeight = 0.3f,
        Torso = 0.24f,
        Neck = 0.22f,
        Shoulder = 0.16f,
        Arm = 0.3f,
        ChinUp = 20,
    };

    /// <summary>Mixy, who never stands still and shakes a green flask.</summary>
    public static void Mixy(Solids s, float t)
    {
        // The hand moves at twice the pace of the head. Whole factors of t, here and in the other
        // figures, let a movement close when the loop starts again.
        var pose = Pose.Stand(t) with { Head = V(0, 0, 9 * Wave(t)), RightHand = V(0.9f, 0.3f + 0.3f * Wave(2 * t), 0.3f) };
        // The mouth opens while Wave(2 * t) is above zero, which is also when the flask hand is in
        // the upper half of its swing.
        var (rig, head) = Body(s, pose, DarkSkin, Green, Leather, Wave(2 * t) > 0);
        Hair(head, PinkHair);
        foreach (var side in (int[])[-1, 1])
        {
            // Multiplying by side gives the two balls of hair opposite movements: one goes up
            // while the other goes down.
            head.Part().Ball(V(side * 0.25f, 0.14f + 0.03f * side * Wave(t), -0.04f), 0.11f, PinkHair);
            head.Part().Ball(V(side * 0.08f, 0.16f, 0.13f), 0.055f, Ice);
        }
        Wares.Flask(s.Part().At(rig.RightArm.End + V(0, 0.14f, 0.08f), null, 0.7f), Venom, 1);
    }

    /// <summary>Moxy, Mixy's sister, who draws out a long thread.</summary>
    public static void Moxy(Solids s, float t)
    {
        var (rig, head) = Body(
            s,
            Pose.Stand(t) with
            {
                RightHand = V(0.7f + 0.25f * Wave(t), 0.2f + 0.4f * Wave(t), 0.4f),
                LeftHand = V(0.1f, -0.4f, 0.7f),
            },
            DarkSkin,
            Red,
            Black
        );
        // The skirt runs from just above the hips down to y = 0.08 and widens from 0.15 to 0.25,
        // which covers most of the legs that Body has drawn.
        s.Part().Drum(rig.Hips + V(0, 0.05f, 0), V(0, 0.08f, 0), 0.15f, 0.25f, Red);
        Hair(head, BlackHair);
        head.Part().Ball(V(0, 0.3f, -0.06f), 0.12f, BlackHair);
        head.Part().Cone(V(-0.22f, 0.27f, 0), V(0.22f, 0.38f, 0), 0.022f, 0.022f, Gold);
        s.Part().Ball(rig.LeftArm.End + V(0, 0, 0.08f), 0.085f, Yellow);
        // The thread is stretched between the two hand positions of the rig, so it grows and
        // shrinks as the right hand moves and needs no animation of its own.
        s.Cone(rig.LeftArm.End + V(0, 0, 0.1f), rig.RightArm.End, 0.018f, 0.018f, Yellow);
        s.Part().Cone(rig.RightArm.End, rig.RightArm.End + V(0, 0.3f, 0), 0.03f, 0.012f, Steel);
    }

    /// <summary>The angler: hat, beard, and a fish that swings from the rod.</summary>
    public static void Halmon(Solids s, float t)
    {
        var (rig, head) = Body(s, Pose.Stand(t) with { RightHand = V(0.6f, -0.3f, 0.5f) }, TanSkin, Blue, DarkLeather);
        head.Part().Egg(V(0, -0.17f, 0.08f), V(0.16f, 0.13f, 0.12f), WhiteHair);
        head.Part().Drum(V(0, 0.12f, 0), V(0, 0.15f, 0), 0.32f, 0.32f, Yellow);
        head.Part().Drum(V(0, 0.15f, 0), V(0, 0.25f, -0.02f), 0.2f, 0.16f, Yellow);
        head.Part().Hoop(V(0, 0.17f, 0), 0.195f, 0.03f, Navy);
        var fist = rig.RightArm.End;
        // CopySign gives the offset the sign of the fist's x, so the rod leans away from the body
        // on whichever side the hand is: a fist at x = -0.4 puts the tip at -0.66.
        var tip = fist + V(MathF.CopySign(0.26f, fist.X), 0.9f, 0);
        // Rod, line and fish form a chain: the tip comes from the fist, the hook from the tip and
        // the fish from the hook. Moving the hand therefore carries the rest along.
        var hook = tip + V(0.05f * Wave(t), -0.36f, 0.03f);
        s.Part().Cone(fist, tip, 0.03f, 0.018f, Wood);
        s.Part().Cone(tip, hook, 0.015f, 0.015f, White);
        // The turn of 90 stands the fish on end below the hook. Its swing has a phase of 0.25
        // against the line, so the two don't move in step.
        Wares.Fish(s.Part().At(hook - V(0, 0.1f, 0), Turn(0, 0, 90 + 20 * Wave(t, 0.25f)), 0.55f), Orange, Red);
    }

    /// <summary>The pedlar, who carries the whole shop in a pack and counts on the fingers.</summary>
    public static void Pedlar(Solids s, float t)
    {
        var (rig, head) = Body(
            s,
            Pose.Stand(t) with
            {
                RightHand = V(0.75f, 0.15f + 0.2f * Wave(t), 0.5f),
                LeftHand = V(0.5f, -0.3f, 0.6f),
            },
            TanSkin,
            Purple,
            Leather
        );
        // The pack and the red roll share z = -0.28 behind the chest and are placed from
        // rig.Chest, not from the ground, so they move with the body.
        s.Part().Egg(rig.Chest + V(0, 0.1f, -0.28f), V(0.3f, 0.36f, 0.2f), Leather);
        s.Part().Drum(rig.Chest + V(-0.36f, 0.42f, -0.28f), rig.Chest + V(0.36f, 0.42f, -0.28f), 0.09f, 0.09f, Red);
        Hair(head, BlackHair);
        head.Part().Egg(V(0, -0.13f, 0.1f), V(0.16f, 0.1f, 0.1f), BlackHair);
        head.Part().Drum(V(0, 0.12f, 0), V(0, 0.15f, 0), 0.31f, 0.31f, Orange);
        head.Part().Drum(V(0, 0.15f, 0), V(0, 0.29f, -0.02f), 0.19f, 0.14f, Orange);
        head.Part().Hoop(V(0, 0.17f, 0), 0.19f, 0.03f, Red);
        // The coin bobs at twice the pace of the hand beneath it, and t is passed on so that
        // Wares.Coin can animate it as well.
        Wares.Coin(s.Part().At(rig.RightArm.End + V(0, 0.13f + 0.05f * Wave(2 * t), 0.06f), null, 0.45f), t);
    }

    /// <summary>Ruzado, the dealer in curiosities, with a stone floating over the palm.</summary>
    public static void Ruzado(Solids s, float t)
    {
        var (rig, head) = Body(
            s,
            Pose.Stand(t) with
            {
                RightHand = V(0.85f, 0.2f + 0.12f * Wave(t), 0.5f),
                LeftHand = V(0.25f, -0.35f, 0.6f),
                Head = V(0, 6 * Wave(t), 0),
            },
            BrownSkin,
            Pink,
            Purple
        );
        // The robe reaches down to y = 0.04, which leaves little more than the feet of the figure
        // in view.
        s.Part().Drum(rig.Hips + V(0, 0.03f, 0), V(0, 0.04f, 0), 0.17f, 0.27f, Pink);
        s.Part().Hoop(rig.Hips + V(0, 0.04f, 0), 0.18f, 0.035f, Gold);
        head.Part().Egg(V(0, 0.17f, -0.02f), V(0.25f, 0.14f, 0.22f), Purple);
        head.Part().Cone(V(-0.2f, 0.12f, 0.1f), V(0.2f, 0.19f, 0.1f), 0.05f, 0.05f, Gold);
        head.Part().Ball(V(0, 0.2f, 0.21f), 0.045f, Red).Glow(4);
        foreach (var side in (int[])[-1, 1])
            head.Part().Cone(V(side * 0.02f, -0.07f, 0.18f), V(side * 0.19f, -0.13f, 0.14f), 0.025f, 0.008f, BlackHair);
        // The gem has the same wave as the hand but adds 0.05 of its own, so the gap between them
        // widens as the hand rises.
        Wares.Gem(s.Part().At(rig.RightArm.End + V(0, 0.2f + 0.05f * Wave(t), 0.05f), null, 0.5f), 1, Arcane);
    }

    /// <summary>Gus the smith, with the hammer on the shoulder.</summary>
    public static void Gus(Solids s, float t)
    {
        var (rig, head) = Body(s, Pose.Stand(t) with { RightHand = V(0.45f, 0.5f + 0.05f * Wave(t), 0.3f) }, TanSkin, White, DarkLeather);
        s.Part().Box(rig.Chest + V(0, -0.14f, 0.12f), V(0.15f, 0.22f, 0.05f), Leather, 0.04f);
        head.Part().Egg(V(0, -0.17f, 0.07f), V(0.17f, 0.15f, 0.13f), RedHair);
        head.Part().Hoop(V(0, 0.08f, -0.01f), 0.19f, 0.03f, Red, Turn(8));
        var fist = rig.RightArm.End;
        // Handle and hammer head are separate offsets from the fist. The handle ends at (0.08,
        // 0.3, -0.14) and the head is centred at (0.09, 0.33, -0.15), so they have to be changed
        // together to stay joined.
        s.Part().Cone(fist - V(0.02f, 0.12f, 0), fist + V(0.08f, 0.3f, -0.14f), 0.03f, 0.03f, Wood);
        s.Part().Box(fist + V(0.09f, 0.33f, -0.15f), V(0.16f, 0.08f, 0.08f), Steel, 0.02f, Turn(0, 20, 12));
    }

    /// <summary>Celina, who writes down everything that lives along the road.</summary>
    public static void Celina(Solids s, float t)
    {
        // Three small strokes of the writing hand fall into one loop, while the head nods once
        // over the page.
        var (rig, head) = Body(
            s,
            Pose.Stand(t) with
            {
                RightHand = V(0.35f + 0.08f * Wave(3 * t), 0.05f, 0.8f),
                LeftHand = V(0.2f, -0.1f, 0.75f),
                Head = V(10 + 8 * Wave(t), 0, 0),
            },
            BrownSkin,
            Green,
            Leather
        );
        Hair(head, RedHair);
        head.Part().Cone(V(0.17f, 0.14f, 0.05f), V(0.3f, 0.4f, -0.04f), 0.03f, 0.012f, White);
        // The book is held by the left hand and tilted to face the writer; the callback for its
        // contents does nothing, so no drawing is added there.
        Wares.Book(s.Part().At(rig.LeftArm.End + V(0.05f, 0.06f, 0.07f), Turn(-50, 0, 0), 0.6f), Leather, _ => { });
        s.Part().Cone(rig.RightArm.End, rig.RightArm.End + V(0.05f, 0.2f, 0.03f), 0.012f, 0.03f, White);
    }

    /// <summary>Adelyn the alchemist, who stirs a flask.</summary>
    public static void Adelyn(Solids s, float t)
    {
        // The two waves of the right hand are a quarter of a turn apart with the same size of 0.1,
        // so the hand goes round in a circle instead of along a line.
        var (rig, head) = Body(
            s,
            Pose.Stand(t) with
            {
                RightHand = V(0.7f + 0.1f * Wave(t), 0.25f + 0.1f * Wave(t, 0.25f), 0.5f),
                LeftHand = V(0.6f, -0.2f, 0.55f),
            },
            Skin,
            Purple,
            Black
        );
        s.Part().Drum(rig.Hips + V(0, 0.05f, 0), V(0, 0.05f, 0), 0.15f, 0.25f, Purple);
        Hair(head, WhiteHair);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.2f, 0.03f, -0.03f), V(side * 0.22f, -0.2f, -0.04f), 0.06f, 0.04f, WhiteHair);
            head.Part().Hoop(V(side * 0.08f, 0.17f, 0.13f), 0.06f, 0.016f, Gold, Turn(60));
        }
        Wares.Flask(s.Part().At(rig.RightArm.End + V(0, 0.14f, 0.08f), null, 0.7f), Arcane, 2);
        // The height follows t itself and not a wave: the bubble climbs from 0.34 to 0.46 above
        // the hand and starts again at the bottom with each new loop.
        s.Part().Ball(rig.RightArm.End + V(0.04f * Wave(t), 0.34f + 0.12f * t, 0.08f), 0.035f, Arcane).Glow(5);
    }

    /// <summary>Sydney, the guard of the lower gate.</summary>
    public static void Sydney(Solids s, float t, bool talking)
    {
        var pose = Pose.Stand(t) with { RightHand = V(0.8f, -0.2f, 0.3f) };
        var (rig, head) = Body(
            s,
            talking ? pose with { LeftHand = V(0.8f, 0.3f * Wave(t), 0.5f), Head = V(5 * Wave(2 * t), 0, 0) } : pose,
            BrownSkin,
            Red,
            Steel,
            talking && Wave(2 * t) > 0
        );
        s.Part().Egg(rig.Chest + V(0, -0.06f, 0.05f), V(0.15f, 0.13f, 0.13f), Steel);
        Hair(head, Steel);
        head.Part().Cone(V(0, 0.24f, 0), V(0.1f + 0.04f * Wave(t), 0.36f, -0.1f), 0.04f, 0.08f, Red);
        // Keeps x and z of the hand but drops y to 0, so the spear stands on the ground and
        // doesn't bob with the arm. The shaft ends at 1.15, where the steel point begins.
        var foot = rig.RightArm.End with { Y = 0 };
        s.Part().Cone(foot, foot + V(0, 1.15f, 0), 0.028f, 0.028f, Wood);
        s.Part().Cone(foot + V(0, 1.15f, 0), foot + V(0, 1.4f, 0), 0.065f, 0.01f, Steel);
    }

    /// <summary>The runner with a torch on the loading screen.</summary>
    public static void Runner(Solids s, float t)
    {
        var (rig, head) = Body(s.At(V(0, 0, 0), Turn(0, 55)), Pose.Walk(t, 1.1f) with { LeftHand = V(0.5f, 0.2f, 0.9f) }, Skin, Blue, Leather);
        Hair(head, BrownHair);
        // Repeats the turn of 55 given to Body, because the rig's positions are measured in that
        // turned space. With a different turn here the torch would leave the hand.
        var torch = s.At(V(0, 0, 0), Turn(0, 55)).Part().At(rig.LeftArm.End);
        torch.Cone(V(0, -0.05f, 0), V(0, 0.2f, 0.1f), 0.03f, 0.04f, Wood);
        torch.Part().Cone(V(0, 0.27f, 0.12f), V(0, 0.46f + 0.04f * Wave(2 * t), 0.04f * Wave(t)), 0.085f, 0.02f, Fire).Glow(4);
    }

    /// <summary>
    /// The hair is wider than the head, 0.225 against 0.2, but is set back: its front reaches z =
    /// 0.15, behind the eyes at 0.18, and so leaves the face free.
    /// </summary>
    static void Hair(Solids head, Ramp ramp) => head.Part().Egg(V(0, 0.08f, -0.05f), V(0.225f, 0.18f, 0.2f), ramp);

    /// <summary>
    /// Draws the parts common to the figures and returns the rig in the space of s, but the head as
    /// a space of its own with its origin at the head's centre. Callers have to keep the two apart
    /// when they place things.
    /// </summary>
    static (Rig Rig, Solids Head) Body(Solids s, Pose pose, Ramp skin, Ramp coat, Ramp boots, bool speaking = false)
    {
        var rig = new Rig(Stout, pose);
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            // A leg is one straight piece from root to end and ignores the joint, unlike the arms
            // below.
            s.Part().Cone(leg.Root, leg.End, 0.07f, 0.055f, boots);
            s.Egg(leg.End + V(0, 0, 0.04f), V(0.07f, 0.05f, 0.1f), boots);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.17f, 0.14f, coat);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            // Both halves of the arm have a radius of 0.055 at the joint, so the elbow shows no
            // step.
            s.Part().Cone(arm.Root, arm.Joint, 0.06f, 0.055f, coat);
            s.Cone(arm.Joint, arm.End, 0.055f, 0.05f, coat);
            s.Ball(arm.End, 0.06f, skin);
        }
        // Position and turn are applied once here, so face, hair and hats given in head
        // coordinates share the same snapped origin.
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.2f, 0.185f, 0.185f), skin);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.075f, 0, 0.18f), Ink.Black, 1, 2, 0.1f);
        head.Pixels(V(0, -0.1f, 0.16f), Red[1], 2, speaking ? 2 : 1);
        return (rig, head);
    }
}
