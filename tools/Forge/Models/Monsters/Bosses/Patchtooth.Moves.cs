/*
 * Holds the key poses of Patchtooth and the frames made from them. An attack typically mixes from
 * Rest into a wind-up, jumps to a strike pose and eases back, while small methods such as Swell
 * and Expect generate the trembling or waiting frames. Plan hands each array to Once and refers to
 * its frames by position in Steps, On, Plays, Hits and Shake, so adding or moving a frame means
 * changing those numbers too. Static fields are set in the order they are written, so a pose must
 * stand above the poses and arrays that use it.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Patchtooth's movements. Heavy attacks begin slowly and end fast.</summary>
public sealed partial class Patchtooth
{
    /// <summary>
    /// This is the idle clip's pose at t = 0, so moves that start and end near it join the idle
    /// without a jump.
    /// </summary>
    static readonly Pose Rest = Stand(Pose.Stand(0));

    /// <summary>
    /// The lean of 14 is added to the chest, which keeps the movement of the pose passed in. Hands
    /// and grip are replaced outright, and the rest passes through.
    /// </summary>
    static Pose Stand(Pose pose) =>
        pose with
        {
            Chest = pose.Chest + V(14, 0, 0),
            RightHand = V(0.22f, -0.5f, 0.5f),
            LeftHand = V(0.35f, -0.7f, 0.4f),
            Grip = V(0.12f, 1, -0.5f),
        };

    /// <summary>
    /// Chest and left hand override what Stand has just set, so Stand's extra lean doesn't count
    /// here; the right hand and grip still come from it.
    /// </summary>
    static Pose Stomp(float t) =>
        Stand(Pose.Walk(t, 0.5f)) with
        {
            Chest = V(16, 7 * Wave(t), 9 * Wave(t)),
            LeftHand = V(0.5f, -0.65f, 0.35f + 0.3f * Wave(t)),
        };

    /// <summary>
    /// The chest's second number carries the swing: -40 here, 6 at the hit and 52 after it, a twist
    /// of 92 in all.
    /// </summary>
    static readonly Pose SwipeBack = new()
    {
        Chest = V(-4, -40, -8),
        Head = V(4, 30, 0),
        RightHand = V(0.4f, 0.3f, 0.2f),
        LeftHand = V(0.15f, -0.25f, 0.8f),
        Grip = V(-0.75f, 0.8f, -0.15f),
        Hips = V(-0.1f, -0.12f, -0.1f),
        LeftFoot = V(0.2f, 0, 0.3f),
    };
    static readonly Pose SwipeHit = new()
    {
        Chest = V(34, 6, 4),
        Head = V(-22, -4, 0),
        RightHand = V(-0.3f, -0.35f, 0.95f),
        LeftHand = V(0.9f, -0.1f, -0.3f),
        Grip = V(0.1f, -0.6f, 0.9f),
        Hips = V(0, -0.3f, 0.25f),
        LeftFoot = V(0.2f, 0, 0.35f),
    };
    static readonly Pose SwipeThrough = new()
    {
        Chest = V(26, 52, 6),
        Head = V(-12, -40, 0),
        RightHand = V(-0.6f, -0.3f, 0.85f),
        LeftHand = V(0.9f, -0.1f, -0.35f),
        Grip = V(-0.9f, -0.1f, 0.5f),
        Hips = V(0.1f, -0.26f, 0.2f),
        LeftFoot = V(0.2f, 0, 0.35f),
    };

    /// <summary>
    /// Ten frames for the ten values in Steps. Damage, sound and shake sit on frame 5, SwipeHit.
    /// Its trail starts from the key pose SwipeBack, not from the further twisted frame shown just
    /// before it.
    /// </summary>
    static readonly Moment[] Swipe =
    [
        new(Pose.Mix(Rest, SwipeBack, 0.3f)),
        new(Pose.Mix(Rest, SwipeBack, 0.75f)) { Mouth = 0.3f },
        new(SwipeBack) { Mouth = 0.5f, Ears = -0.5f },
        new(SwipeBack with { Chest = V(-6, -52, -9) })
        {
            Mouth = 0.5f,
            Ears = -1,
            Glint = 0.5f,
        },
        new(SwipeBack with { Chest = V(-8, -56, -10) })
        {
            // A Glint of 1 sets off the flash in Axe. Plan holds this frame for 22 steps and the
            // hit for only 3, which gives the player time to react.
            Mouth = 0.7f,
            Ears = -1,
            Glint = 1,
        },
        new(SwipeHit)
        {
            Mouth = 1,
            Ears = 2,
            Swept = SwipeBack,
        },
        new(SwipeThrough)
        {
            Mouth = 1,
            Ears = 1,
            Swept = SwipeHit,
            Strength = 0.7f,
        },
        new(SwipeThrough with { Chest = V(30, 62, 8) }) { Mouth = 0.5f },
        new(Pose.Mix(SwipeThrough, Rest, 0.5f)) { Mouth = 0.2f },
        new(Pose.Mix(SwipeThrough, Rest, 0.85f)),
    ];

    static readonly Pose ChopUp = new()
    {
        Chest = V(-10, 0, 0),
        Head = V(8, 0, 0),
        RightHand = V(-0.62f, 0.76f, 0.25f),
        LeftHand = V(-0.66f, 0.56f, 0.35f),
        Grip = V(0.05f, 1, -0.1f),
        Hips = V(0, 0.02f, -0.12f),
    };
    static readonly Pose ChopDown = new()
    {
        Chest = V(40, 0, 0),
        Head = V(-30, 0, 0),
        RightHand = V(-0.6f, -0.62f, 0.75f),
        LeftHand = V(-0.6f, -0.45f, 0.7f),
        Grip = V(0, -0.8f, 0.7f),
        Hips = V(0, -0.4f, 0),
        RightFoot = V(0.25f, 0, 0),
        LeftFoot = V(0.25f, 0, 0),
    };

    /// <summary>
    /// Eleven frames, with the damage on frame 7, ChopDown. Edge is 1 while the axe is raised and
    /// falls back to -1 for the strike: the grip's y changes from 1 to -0.8, which reverses the
    /// axe's own x axis, so the opposite sign keeps the blade on the same side of the picture.
    /// </summary>
    static readonly Moment[] Chop =
    [
        new(Pose.Mix(Rest, ChopUp, 0.35f)),
        new(Pose.Mix(Rest, ChopUp, 0.8f)) { Mouth = 0.3f, Edge = 1 },
        Swell(0),
        Swell(1),
        Swell(2),
        Swell(3),
        new(ChopUp with { Chest = V(-24, 0, 0), Hips = V(0, 0.1f, -0.2f) })
        {
            // Ends the wind-up begun by Swell: the chest goes from -19 to -24 and Glint jumps from
            // 0.6 to 1, which brings the flash.
            Mouth = 1,
            Ears = -1,
            Edge = 1,
            Glint = 1,
        },
        new(ChopDown)
        {
            Mouth = 1,
            Ears = 2,
            Swept = ChopUp,
            Falls = true,
        },
        new(ChopDown with { Hips = V(0, -0.46f, 0.1f) }) { Mouth = 0.3f, Ears = -0.5f },
        new(Pose.Mix(ChopDown, Rest, 0.4f)) { Mouth = 0.2f },
        new(Pose.Mix(ChopDown, Rest, 0.8f)),
    ];

    /// <summary>Patchtooth trembles under the axe's weight, and the blade begins to shine.</summary>
    static Moment Swell(int i) =>
        new(ChopUp with { Chest = V(-16 - i, i % 2 == 0 ? 2 : -2, 0) })
        {
            // Over i = 0 to 3 the mouth opens from 0.4 to 0.7 and Glint climbs from 0 to 0.6,
            // staying below the 1 that would flash too early. The chest's sideways turn flips
            // between 2 and -2, which makes the tremble.
            Mouth = 0.4f + 0.1f * i,
            Edge = 1,
            Glint = 0.2f * i,
        };

    /// <summary>
    /// Head, hips and left foot are taken from SwipeBack, so a change there alters the throw as
    /// well.
    /// </summary>
    static readonly Pose ThrowBack = SwipeBack with
    {
        Chest = V(-12, -48, -10),
        RightHand = V(0.4f, 0.35f, 0.05f),
        LeftHand = V(0.2f, 0.1f, 0.9f),
        Grip = V(-0.3f, 1, -0.1f),
    };
    /// <summary>
    /// No Grip is set, since the frames built from this pose are unarmed and the grip only matters
    /// to the axe and its trail.
    /// </summary>
    static readonly Pose ThrowOff = new()
    {
        Chest = V(34, 30, 4),
        Head = V(-24, -20, 0),
        RightHand = V(-0.1f, -0.1f, 1),
        LeftHand = V(0.9f, -0.2f, -0.4f),
        Hips = V(0, -0.3f, 0.25f),
        LeftFoot = V(0.2f, 0, 0.3f),
    };
    static readonly Pose Wait = Rest with { Chest = V(12, -8, 0), RightHand = V(0.5f, 0.35f, 0.7f) };

    /// <summary>
    /// The axe leaves the hand on frame 3, where Plan fires "BossProjectile", and is back on frame
    /// 10. The five Expect frames last 22 steps each, so this stretch must fit the flight of the
    /// thrown axe.
    /// </summary>
    static readonly Moment[] Throw =
    [
        new(Pose.Mix(Rest, ThrowBack, 0.4f)),
        new(ThrowBack) { Mouth = 0.3f },
        new(ThrowBack with { Chest = V(-16, -56, -12) })
        {
            Mouth = 0.6f,
            Ears = -1,
            Glint = 0.6f,
        },
        new(ThrowOff)
        {
            Mouth = 1,
            Ears = 2,
            Armed = false,
        },
        new(ThrowOff with { Chest = V(38, 34, 6) })
        {
            Mouth = 0.6f,
            Ears = 1,
            Armed = false,
        },
        Expect(0),
        Expect(1),
        Expect(2),
        Expect(3),
        Expect(4),
        new(Pose.Mix(Wait, ThrowBack, 0.4f)) { Mouth = 0.4f },
        new(Pose.Mix(Rest, ThrowBack, 0.2f)),
    ];

    /// <summary>Patchtooth waits for the thrown axe to come back.</summary>
    static Moment Expect(int i) =>
        new(Pose.Mix(ThrowOff, Wait, Math.Min(1, 0.4f + 0.3f * i)) with { Head = V(-8, i % 2 == 0 ? 8 : -4, 0) })
        {
            // The weight towards Wait is 0.4, 0.7 and then 1 from i = 2 on; Math.Min stops it
            // there, and after that only head and ears move.
            Armed = false,
            Ears = i % 2,
            Mouth = 0.2f,
        };

    /// <summary>
    /// Shared by Crouch and by the recovery at the end of Sit.
    /// </summary>
    static readonly Pose Low = new()
    {
        Chest = V(42, 0, 0),
        Head = V(-34, 0, 0),
        RightHand = V(0.6f, -0.4f, -0.7f),
        LeftHand = V(0.6f, -0.4f, -0.7f),
        Grip = V(0.4f, 0.3f, -0.9f),
        Hips = V(0, -0.48f, -0.1f),
        RightFoot = V(0.2f, 0, 0),
        LeftFoot = V(0.2f, 0, 0),
    };

    /// <summary>
    /// Ends in its deepest bend without returning to Rest, because the jump loop continues from
    /// there.
    /// </summary>
    static readonly Moment[] Crouch =
    [
        new(Pose.Mix(Rest, Low, 0.4f)),
        new(Pose.Mix(Rest, Low, 0.8f)) { Mouth = 0.2f, Ears = -0.5f },
        new(Low) { Mouth = 0.3f, Ears = -1 },
        new(Low with { Hips = V(0, -0.54f, -0.1f), Chest = V(46, 0, 0) })
        {
            Mouth = 0.5f,
            Ears = -1.5f,
            Glint = 0.4f,
        },
    ];

    /// <summary>Patchtooth hangs in the air high above the shadow, about to land seat first.</summary>
    static Moment Hang(float t) => new(Fly(t)) { Mouth = 1, Ears = 2 + Wave(t) };

    /// <summary>
    /// Hands and feet take Wave with opposite signs on the two sides, so one limb rises as the
    /// other sinks.
    /// </summary>
    static Pose Fly(float t) =>
        new()
        {
            Chest = V(10, 0, 6 * Wave(t)),
            Head = V(-6, 0, 0),
            RightHand = V(0.7f, 0.85f + 0.1f * Wave(t), 0.2f),
            LeftHand = V(0.8f, 0.75f - 0.1f * Wave(t), 0.2f),
            Grip = V(0.5f, 0.9f, 0),
            Hips = V(0, 0.9f, 0),
            RightFoot = V(0.3f, 1.2f + 0.12f * Wave(t), 0.6f),
            LeftFoot = V(0.3f, 1.2f - 0.12f * Wave(t), 0.6f),
        };

    static readonly Pose Seat = new()
    {
        Chest = V(-6, 0, 0),
        Head = V(4, 0, 0),
        RightHand = V(0.9f, -0.3f, 0.3f),
        LeftHand = V(0.9f, -0.4f, 0.3f),
        Grip = V(0.9f, 0.3f, 0.3f),
        Hips = V(0, -0.6f, -0.45f),
        RightFoot = V(0.55f, 0.3f, 0.8f),
        LeftFoot = V(0.55f, 0.3f, 0.8f),
    };

    /// <summary>
    /// The hips fall from 0.6 through about -0.15 (0.3 * 0.9 - 0.7 * 0.6) to -0.68 on frame 2,
    /// where Slam plays. Frame 3 springs back to -0.6 and is held for 26 steps before he gets up by
    /// way of Low.
    /// </summary>
    static readonly Moment[] Sit =
    [
        new(Fly(0) with { Hips = V(0, 0.6f, 0), RightFoot = V(0.35f, 0.9f, 0.7f), LeftFoot = V(0.35f, 0.9f, 0.7f) }) { Mouth = 1, Ears = 3 },
        new(Pose.Mix(Fly(0), Seat, 0.7f)) { Mouth = 1, Ears = 3 },
        new(Seat with { Hips = V(0, -0.68f, -0.45f), Chest = V(12, 0, 0) })
        {
            // Closes the eye for the impact frame only.
            Mouth = 0.2f,
            Ears = -2,
            Awake = false,
        },
        new(Seat) { Mouth = 0.5f, Ears = 0.5f },
        new(Pose.Mix(Seat, Low, 0.6f)) { Mouth = 0.2f },
        new(Pose.Mix(Low, Rest, 0.6f)),
    ];

    static readonly Pose StampUp = new()
    {
        Chest = V(-12, 0, 0),
        Head = V(-8, 0, 0),
        RightHand = V(0.25f, 0.32f, 0.45f),
        LeftHand = V(0.7f, 0.45f, 0.4f),
        Grip = V(-0.85f, 0.75f, -0.1f),
        Hips = V(0.1f, 0.02f, 0),
        LeftFoot = V(0.3f, 0.75f, 0.4f),
    };
    static readonly Pose StampDown = new()
    {
        Chest = V(26, 0, 0),
        Head = V(-22, 0, 0),
        RightHand = V(-0.1f, -0.05f, 0.9f),
        LeftHand = V(0.9f, 0.3f, 0.3f),
        Grip = V(0.1f, -1, 0.15f),
        Hips = V(0, -0.34f, 0.1f),
        LeftFoot = V(0.4f, 0, 0.5f),
        RightFoot = V(0.2f, 0, -0.1f),
    };

    /// <summary>
    /// Roar starts on frame 2, the first Gather, and Slam falls on frame 6, StampDown. The clip
    /// stops in the stamped pose and does not return to Rest.
    /// </summary>
    static readonly Moment[] Stamp =
    [
        new(Pose.Mix(Rest, StampUp, 0.4f)) { Mouth = 0.3f },
        new(Pose.Mix(Rest, StampUp, 0.8f)) { Mouth = 0.6f },
        Gather(0),
        Gather(1),
        Gather(2),
        new(StampUp with { Chest = V(-22, 0, 0) })
        {
            Mouth = 1,
            Ears = -1,
            Glint = 1,
        },
        new(StampDown)
        {
            Mouth = 1,
            Ears = 2,
            Glint = 1,
        },
        new(StampDown with { Hips = V(0, -0.38f, 0.1f) }) { Mouth = 0.8f, Glint = 0.6f },
        new(StampDown)
        {
            Mouth = 0.9f,
            Ears = 0.5f,
            Glint = 0.4f,
        },
    ];

    static Moment Gather(int i) =>
        new(StampUp with { Chest = V(-14 - 2 * i, i % 2 == 0 ? 3 : -3, 0) })
        {
            // Glint runs 0, 0.3, 0.6 over the three calls and the chest leans -14, -16, -18,
            // leading up to the full 1 and -22 of the next frame.
            Mouth = 1,
            Ears = i % 2 == 0 ? 1 : 0.4f,
            Glint = 0.3f * i,
        };
}
