/*
 * Holds the poses and moves of a fighter with an axe as data: methods of t for movements that
 * repeat, single poses, and lists of Moments that are meant to be shown in order. Swipe, Smash and
 * Beast start with a mix from Rest and end with a mix back to it, so they join on to the stance.
 * Between those ends each has a wind-up, a blow whose Swept names the pose it came from, and a
 * recovery. Static fields are set from top to bottom, so a pose must stand above each field that
 * reads it.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public abstract partial class AxeFighter
{
    /// <summary>
    /// Stands first because Swipe, Smash, Beast and Open read it while they are being set.
    /// </summary>
    protected static readonly Pose Rest = Ready(0);

    /// <summary>The fighter stands on both feet, with the axe held across the body.</summary>
    protected static Pose Ready(float t) =>
        Pose.Stand(t) with
        {
            Chest = V(8 + 1.5f * Wave(t, 0.1f), -8, 0),
            Head = V(-2, 8, 0),
            RightHand = V(0.35f, -0.42f + 0.03f * Wave(t, -0.1f), 0.55f),
            LeftHand = V(0.45f, -0.55f + 0.03f * Wave(t, -0.1f), 0.35f),
            Grip = V(0.28f, 1, -0.15f),
            RightFoot = V(0.12f, 0, -0.08f),
            LeftFoot = V(0.12f, 0, 0.12f),
        };

    /// <summary>The fighter stands proudly, with the axe on the shoulder.</summary>
    protected static Pose Calm(float t) =>
        Pose.Stand(t) with
        {
            Chest = V(1.5f * Wave(t, 0.1f), 6, 0),
            Head = V(0, -6, 2 * Wave(t)),
            RightHand = V(0.12f, -0.3f + 0.03f * Wave(t, -0.1f), 0.5f),
            LeftHand = V(0.42f, -0.62f, -0.02f),
            Grip = V(0.75f, 0.9f, -0.35f),
            RightFoot = V(0.1f, 0, 0),
            LeftFoot = V(0.1f, 0, 0.05f),
        };

    /// <summary>
    /// Walk supplies the legs. The hands swing against each other, since Wave(t) enters with -0.3
    /// on the right and 0.5 on the left, and the head turns against the chest.
    /// </summary>
    protected static Pose Run(float t) =>
        Pose.Walk(t, 0.85f) with
        {
            Chest = V(22, 10 * Wave(t), 0),
            Head = V(-14, -6 * Wave(t), 0),
            RightHand = V(0.55f, -0.35f, 0.1f - 0.3f * Wave(t)),
            LeftHand = V(0.35f, -0.5f, 0.2f + 0.5f * Wave(t)),
            Grip = V(0.55f, 0.35f, -0.85f),
        };

    /// <summary>
    /// The head turns 38 against the chest's -46, so the face stays nearly forward. BeastBack and
    /// the first moment of Fall are built on this pose, so a change here reaches them too.
    /// </summary>
    protected static readonly Pose SwipeBack = new()
    {
        Chest = V(-4, -46, -8),
        Head = V(4, 38, 0),
        RightHand = V(0.75f, 0.28f, -0.1f),
        LeftHand = V(-0.1f, -0.1f, 0.85f),
        Grip = V(0.75f, 0.6f, -0.4f),
        Hips = V(-0.12f, -0.14f, -0.1f),
        LeftFoot = V(0.25f, 0, 0.35f),
        RightFoot = V(0.2f, 0, -0.2f),
    };
    /// <summary>
    /// The middle of the stroke: the chest has turned from -46 to 8 and the axe points forward. It
    /// is both the end of the first trail in Swipe and the start of the second.
    /// </summary>
    static readonly Pose SwipeHit = new()
    {
        Chest = V(28, 8, 4),
        Head = V(-18, -6, 0),
        RightHand = V(0, -0.3f, 0.95f),
        LeftHand = V(0.85f, -0.05f, -0.25f),
        Grip = V(0.1f, -0.25f, 1),
        Hips = V(0, -0.28f, 0.25f),
        LeftFoot = V(0.25f, 0, 0.45f),
        RightFoot = V(0.2f, 0, -0.25f),
    };
    /// <summary>
    /// The chest goes on to 58 and the grip swings to the other side, with x from 0.1 to -0.95. The
    /// feet stay as in SwipeHit, so only the upper body carries the stroke through.
    /// </summary>
    static readonly Pose SwipeThrough = new()
    {
        Chest = V(22, 58, 6),
        Head = V(-10, -46, 0),
        RightHand = V(-0.5f, -0.2f, 0.85f),
        LeftHand = V(0.85f, 0, -0.35f),
        Grip = V(-0.95f, 0.05f, 0.4f),
        Hips = V(0.1f, -0.24f, 0.2f),
        LeftFoot = V(0.25f, 0, 0.45f),
        RightFoot = V(0.2f, 0, -0.25f),
    };

    /// <summary>
    /// The wind-up creeps on through chest turns of -46, -54 and -58 while Glint rises to 1, which
    /// announces the blow. The fifth moment trails from SwipeBack to SwipeHit and the sixth from
    /// SwipeHit onwards, so the two trails join into one arc. The chest overshoots to 66 before the
    /// way back to Rest.
    /// </summary>
    protected static readonly Moment[] Swipe =
    [
        new(Pose.Mix(Rest, SwipeBack, 0.4f)),
        new(SwipeBack) { Mouth = 0.3f, Wind = -0.5f },
        new(SwipeBack with { Chest = V(-6, -54, -9) }) { Mouth = 0.4f, Glint = 0.6f },
        new(SwipeBack with { Chest = V(-8, -58, -10) }) { Mouth = 0.6f, Glint = 1 },
        new(SwipeHit)
        {
            Mouth = 1,
            Wind = 1.5f,
            Swept = SwipeBack,
        },
        new(SwipeThrough)
        {
            Mouth = 1,
            Wind = 1,
            Swept = SwipeHit,
            Strength = 0.7f,
        },
        new(SwipeThrough with { Chest = V(26, 66, 8) }) { Mouth = 0.5f },
        new(Pose.Mix(SwipeThrough, Rest, 0.6f)) { Mouth = 0.2f },
    ];

    /// <summary>
    /// The negative x of the left hand brings it across the body to the right one, so both hands
    /// lift the axe. SmashDown keeps this up, with -0.75.
    /// </summary>
    static readonly Pose SmashUp = new()
    {
        Chest = V(-14, 0, 0),
        Head = V(6, 0, 0),
        RightHand = V(0.1f, 0.85f, 0.1f),
        LeftHand = V(-0.7f, 0.65f, 0.25f),
        Grip = V(0.05f, 0.85f, -0.6f),
        Hips = V(0, 0.02f, -0.15f),
        RightFoot = V(0.15f, 0, -0.2f),
        LeftFoot = V(0.15f, 0, 0.25f),
    };
    /// <summary>
    /// Chest and hips do most of the blow: the pitch goes from -14 to 44 and the hips drop to
    /// -0.36, while the head tilts back by 30 to keep the face up.
    /// </summary>
    static readonly Pose SmashDown = new()
    {
        Chest = V(44, 0, 0),
        Head = V(-30, 0, 0),
        RightHand = V(0.08f, -0.5f, 0.8f),
        LeftHand = V(-0.75f, -0.32f, 0.7f),
        Grip = V(0, -0.72f, 0.8f),
        Hips = V(0, -0.36f, 0.12f),
        RightFoot = V(0.25f, 0, -0.15f),
        LeftFoot = V(0.25f, 0, 0.35f),
    };

    /// <summary>
    /// After the lift come three trembling moments, then a last stretch to -26 with full glint, and
    /// then the blow in the seventh moment. Only that one has Falls set. The hips sink a little
    /// further after it, from -0.36 to -0.42, before the fighter straightens up in two mixes.
    /// </summary>
    protected static readonly Moment[] Smash =
    [
        new(Pose.Mix(Rest, SmashUp, 0.5f)),
        new(SmashUp) { Mouth = 0.3f },
        Tremble(SmashUp, 0),
        Tremble(SmashUp, 1),
        Tremble(SmashUp, 2),
        new(SmashUp with { Chest = V(-26, 0, 0), Hips = V(0, 0.14f, -0.2f) })
        {
            Mouth = 1,
            Wind = -1,
            Glint = 1,
        },
        new(SmashDown)
        {
            Mouth = 1,
            Wind = 2,
            Swept = SmashUp,
            Falls = true,
        },
        new(SmashDown with { Hips = V(0, -0.42f, 0.15f) }) { Mouth = 0.3f, Wind = 0.5f },
        new(Pose.Mix(SmashDown, Rest, 0.5f)) { Mouth = 0.2f },
        new(Pose.Mix(SmashDown, Rest, 0.85f)),
    ];

    /// <summary>
    /// One moment of strain in a held pose. The chest turn flips between 3 and -3 with each i,
    /// while the lean back, the mouth and the glint grow. On SmashUp, i = 0, 1, 2 gives pitches of
    /// -14, -16, -18 and glints of 0, 0.25, 0.5. Beast uses 1 to 3, so its glint reaches 0.75
    /// before the full 1.
    /// </summary>
    static Moment Tremble(Pose pose, int i) =>
        new(pose with { Chest = pose.Chest + V(-2 * i, i % 2 == 0 ? 3 : -3, 0) }) { Mouth = 0.4f + 0.1f * i, Glint = 0.25f * i };

    /// <summary>The wind-up for a low swing around the whole body that sends out a projectile; the axe stays in the hand.</summary>
    static readonly Pose BeastBack = SwipeBack with
    {
        Chest = V(14, -62, -6),
        Head = V(-6, 52, 0),
        RightHand = V(0.8f, -0.25f, -0.35f),
        LeftHand = V(0.2f, 0.2f, 0.9f),
        Grip = V(0.6f, -0.5f, -0.7f),
        Hips = V(-0.1f, -0.3f, -0.1f),
    };
    /// <summary>
    /// The stroke ends high: the right hand rises from -0.25 to 0.55 and the hips from -0.3 to
    /// 0.02, so the axe comes up from below.
    /// </summary>
    static readonly Pose BeastUp = new()
    {
        Chest = V(-6, 26, 4),
        Head = V(0, -16, 0),
        RightHand = V(-0.05f, 0.55f, 0.85f),
        LeftHand = V(0.9f, -0.1f, -0.3f),
        Grip = V(-0.2f, 0.9f, 0.6f),
        Hips = V(0.05f, 0.02f, 0.25f),
        LeftFoot = V(0.25f, 0, 0.45f),
        RightFoot = V(0.2f, 0, -0.3f),
    };

    /// <summary>
    /// Built like Smash, but with the trembling from 1 to 3 and the trail in the seventh moment.
    /// BeastBack sets no feet of its own and keeps those of SwipeBack.
    /// </summary>
    protected static readonly Moment[] Beast =
    [
        new(Pose.Mix(Rest, BeastBack, 0.4f)),
        new(BeastBack) { Mouth = 0.3f, Wind = -0.5f },
        Tremble(BeastBack, 1),
        Tremble(BeastBack, 2),
        Tremble(BeastBack, 3),
        new(BeastBack with { Chest = V(18, -72, -8) }) { Mouth = 0.8f, Glint = 1 },
        new(BeastUp)
        {
            Mouth = 1,
            Wind = 2,
            Swept = BeastBack,
        },
        new(BeastUp with { Chest = V(-12, 36, 6), RightHand = V(-0.2f, 0.8f, 0.5f) }) { Mouth = 1, Wind = 1 },
        new(BeastUp) { Mouth = 0.5f },
        new(Pose.Mix(BeastUp, Rest, 0.6f)) { Mouth = 0.2f },
    ];

    /// <summary>
    /// Both hands are in front of the chest and the grip points sideways, with x at -0.95, so the
    /// shaft lies across the body as a bar.
    /// </summary>
    protected static readonly Pose Guard = new()
    {
        Chest = V(16, 0, 0),
        Head = V(-6, 0, 0),
        RightHand = V(0.25f, 0, 0.85f),
        LeftHand = V(0.35f, 0.1f, 0.8f),
        Grip = V(-0.95f, 0.3f, 0.1f),
        Hips = V(0, -0.2f, -0.2f),
        LeftFoot = V(0.2f, 0, 0.3f),
        RightFoot = V(0.25f, 0, -0.3f),
    };

    /// <summary>
    /// The feet stay at height 0 while the hips drop by 0.5, so it is the knees that bend.
    /// </summary>
    protected static readonly Pose Crouch = new()
    {
        Chest = V(38, 0, 0),
        Head = V(-28, 0, 0),
        RightHand = V(0.6f, -0.35f, -0.5f),
        LeftHand = V(0.7f, -0.35f, -0.5f),
        Grip = V(0.5f, 0.3f, -0.8f),
        Hips = V(0, -0.5f, -0.1f),
        RightFoot = V(0.2f, 0, 0),
        LeftFoot = V(0.2f, 0, 0),
    };
    /// <summary>
    /// Foot heights are given apart from the hips, so a leap has to raise both. The feet go to 1.15
    /// and 0.95, more than the 0.85 of the hips, which draws the legs up.
    /// </summary>
    protected static readonly Pose Leap = new()
    {
        Chest = V(-6, 0, 0),
        Head = V(8, 0, 0),
        RightHand = V(0.7f, 0.6f, 0.1f),
        LeftHand = V(0.9f, 0.4f, 0.1f),
        Grip = V(0.4f, 0.95f, 0),
        Hips = V(0, 0.85f, 0),
        RightFoot = V(0.2f, 1.15f, -0.15f),
        LeftFoot = V(0.2f, 0.95f, 0.35f),
    };

    /// <summary>
    /// Both arms hang down at -0.95. Dizzy sways around this pose, and Fall passes through it on
    /// the way to Knees.
    /// </summary>
    protected static readonly Pose Slack = new()
    {
        Chest = V(20, 0, 10),
        Head = V(14, 0, 16),
        RightHand = V(0.2f, -0.95f, 0.1f),
        LeftHand = V(0.2f, -0.95f, 0.1f),
        Grip = V(0.25f, -0.8f, 0.4f),
        Hips = V(0, -0.16f, 0),
        RightFoot = V(0.1f, 0, 0.1f),
    };

    /// <summary>
    /// Chest and hips sway with the same wave, while the head follows it with an offset of -0.12
    /// and so does not move in step with them.
    /// </summary>
    protected static Moment Dizzy(float t) =>
        new(Slack with { Chest = V(20 + 4 * Wave(t, 0.25f), 0, 10 * Wave(t)), Head = V(16, 0, 18 * Wave(t, -0.12f)), Hips = V(0.06f * Wave(t), -0.16f, 0) })
        {
            Awake = false,
            Mouth = 0.3f,
        };

    /// <summary>
    /// Wave(t * 2) shakes the body twice in each loop, while the head rolls once with Wave(t). Both
    /// factors are whole numbers, so the loop closes.
    /// </summary>
    protected static Moment Laugh(float t) =>
        new(
            new Pose
            {
                Chest = V(-14 + 5 * Wave(t * 2), 0, 0),
                Head = V(-12 + 8 * Wave(t * 2, 0.1f), 0, 4 * Wave(t)),
                RightHand = V(0.5f, -0.4f, 0.25f),
                LeftHand = V(0.35f, -0.35f + 0.04f * Wave(t * 2), 0.3f),
                Grip = V(0.2f, 1, 0.1f),
                Hips = V(0, 0.02f * Wave(t * 2), -0.05f),
                RightFoot = V(0.2f, 0, 0),
                LeftFoot = V(0.2f, 0, 0.05f),
            }
        )
        {
            // The mouth moves between 0.5 and 1 as the wave goes from -1 to 1, so it never shuts
            // during the laugh.
            Mouth = 0.75f + 0.25f * Wave(t * 2),
            Awake = false,
        };

    /// <summary>
    /// The feet lie 0.6 behind the body and the hips are 0.56 lower, which sets the knees on the
    /// ground.
    /// </summary>
    protected static readonly Pose Knees = new()
    {
        Chest = V(26, 0, 0),
        Head = V(18, 0, 0),
        RightHand = V(0.15f, -0.75f, 0.6f),
        LeftHand = V(0.15f, -0.8f, 0.5f),
        Grip = V(0.15f, 1, 0.1f),
        Hips = V(0, -0.56f, -0.1f),
        RightFoot = V(0.15f, 0.05f, -0.6f),
        LeftFoot = V(0.15f, 0.05f, -0.6f),
    };

    /// <summary>
    /// Unlike the attacks this list does not return to Rest: it ends on the knees, with Awake false
    /// only in the last moment. The first moment takes hips, feet, left hand and grip from
    /// SwipeBack.
    /// </summary>
    protected static readonly Moment[] Fall =
    [
        new(SwipeBack with { Chest = V(-24, 10, -8), Head = V(-20, 0, 0), RightHand = V(0.9f, 0.1f, 0.2f) }) { Mouth = 1, Wind = -1 },
        new(Slack) { Mouth = 0.6f },
        new(Pose.Mix(Slack, Knees, 0.5f)) { Mouth = 0.4f },
        new(Knees) { Mouth = 0.3f },
        new(Knees with { Chest = V(34, 0, 0) }) { Mouth = 0.2f, Awake = false },
    ];

    /// <summary>
    /// The hips are lower than in Knees, at -0.72, and both feet are forward and wide apart, so the
    /// fighter sits on the ground.
    /// </summary>
    protected static readonly Pose Seat = new()
    {
        Chest = V(4, 0, 0),
        Head = V(10, 0, 0),
        RightHand = V(0.3f, -0.55f, 0.6f),
        LeftHand = V(0.3f, -0.55f, 0.6f),
        Grip = V(0.1f, 1, 0),
        Hips = V(0, -0.72f, -0.15f),
        RightFoot = V(0.55f, 0.02f, 0.35f),
        LeftFoot = V(0.55f, 0.02f, 0.35f),
    };

    protected static readonly Pose Channel = new()
    {
        Chest = V(-12, 0, 0),
        Head = V(-14, 0, 0),
        RightHand = V(0.75f, 0.75f, 0.2f),
        LeftHand = V(0.75f, 0.8f, 0.2f),
        Grip = V(0.2f, 1, 0),
        Hips = V(0, 0.02f, 0),
        RightFoot = V(0.2f, 0, 0),
        LeftFoot = V(0.2f, 0, 0),
    };

    /// <summary>
    /// The grip is not set and keeps the value that a new Pose gives it. The stance of the legs is
    /// that of SwipeHit.
    /// </summary>
    protected static readonly Pose ThrowOff = new()
    {
        Chest = V(30, 34, 4),
        Head = V(-20, -24, 0),
        RightHand = V(-0.05f, -0.05f, 1),
        LeftHand = V(0.9f, -0.1f, -0.4f),
        Hips = V(0, -0.26f, 0.25f),
        LeftFoot = V(0.25f, 0, 0.45f),
        RightFoot = V(0.2f, 0, -0.25f),
    };
    /// <summary>
    /// Changes only the chest and the right hand; head, left hand, grip, hips and feet stay those
    /// of Rest and change with it.
    /// </summary>
    protected static readonly Pose Open = Rest with { Chest = V(8, -14, 0), RightHand = V(0.55f, 0.35f, 0.7f) };

    /// <summary>
    /// Wind is negative on the way up and positive on the way down. The landing sinks to -0.56, a
    /// little below the -0.5 of the crouch at the start, to take up the fall.
    /// </summary>
    protected static readonly Moment[] Jump =
    [
        new(Crouch) { Mouth = 0.2f },
        new(Pose.Mix(Crouch, Leap, 0.7f)) { Mouth = 0.6f, Wind = -1 },
        new(Leap) { Mouth = 0.6f, Wind = -0.5f },
        new(Pose.Mix(Leap, Crouch, 0.6f)) { Mouth = 0.3f, Wind = 1 },
        new(Crouch with { Hips = V(0, -0.56f, -0.1f) }) { Wind = 0.5f },
    ];
}
