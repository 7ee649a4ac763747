/*
 * Draws a heavy goblin with a stone-headed club and a door on its left arm. Plan makes the idle,
 * walk and attack clips twice, with and without the door, and adds the clips for blocking and for
 * losing it. Most poses pass through Guard, which sets the stance, and then go to Build, which
 * makes a Rig from them and draws the figure. The door is a separate drawing placed at the left
 * hand, and the breaking clip leaves it out and draws loose planks instead.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A huge goblin with a small head, who uses a front door as a shield.</summary>
public sealed class GoblinBruiser : Monster
{
    public override int Number => 8;

    /// <summary>
    /// Number 144 has the same colour swaps as the first variation in Plan, but its own copy of
    /// them.
    /// </summary>
    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(144, [(GreenSkin, BlueSkin), (Wood, Steel)])];

    /// <summary>
    /// The attack's Smear is given these same proportions as the Rig in Build, so that it follows
    /// the arm that is drawn.
    /// </summary>
    static readonly Stature Wide = new()
    {
        HipHeight = 0.24f,
        Torso = 0.36f,
        Neck = 0.17f,
        Shoulder = 0.26f,
        Hip = 0.14f,
        Arm = 0.4f,
        ChinUp = 18,
    };

    protected override void Plan()
    {
        Variation((GreenSkin, BlueSkin), (Wood, Steel));
        Variation((GreenSkin, RedSkin), (Wood, DarkLeather), (Red, Navy));
        Fallen();
        // The second round adds "damaged" to each name, such as "idledamaged", and draws no door.
        // Each round has its own door variable, so the callbacks keep the right value when they
        // run later.
        foreach (var (ending, door) in ((string, bool)[])[("", true), ("damaged", false)])
        {
            Loop("idle" + ending, 6, 10, (s, t) => Build(s, Guard(Pose.Stand(t)), door));
            // The chest is set after Guard and so replaces its lean: here it is 10 forward with a
            // sway of up to 9 either way while Wave stays within 1.
            Loop("walk" + ending, 8, 7, (s, t) => Build(s, Guard(Pose.Walk(t, 0.55f)) with { Chest = V(10, 0, 9 * Wave(t)) }, door));
            Once("meleeattack" + ending, 7, 5, (s, t) =>
                {
                    Build(s, Smash(t), door);
                    // The smear's times, 0.36 and 0.5, fit the swing between Smash's keys at 0.34
                    // and 0.5. Retiming those keys means changing these as well.
                    Smear(s, Wide, Smash, t, 0.36f, 0.5f, 0.42f);
                })
                .Steps(6, 6, 24, 3, 8, 8, 7)
                .Strikes(3, warns: 2)
                .Plays(3, MonsterNoise.Pound)
                .Lunges(3, 0, -0.25f)
                .Lunges(4, 0, -0.25f)
                .Lunges(5, 0, -0.1f)
                .Shake(3, 1);
        }
        // The lunges have the opposite sign to those of the attack, so the blow pushes the bruiser
        // the other way. The door is always there, since only a bruiser that still has it can
        // block.
        Once("block", 4, 5, (s, t) => Build(s, Block(t), true)).Steps(3, 6, 6, 5).Lunges(1, 0, 0.12f).Lunges(2, 0, 0.06f);
        Once("shieldbreak", 6, 4, Splinter).Steps(3, 4, 4, 4, 6, 6).Lunges(1, 0, 0.15f).Lunges(2, 0, 0.1f);
        Once("surprise", 4, 7, (s, t) => Build(s, Guard(Pose.Stand(0)) with { Hips = V(0, 0.5f * Hop(t), 0), Chest = V(-12 * Hop(t), 0, 0) }, true))
            .Plays(0, MonsterNoise.Startled);
        // The bruiser falls without its door, whichever set of clips came before.
        Once("deathFallback", 6, 5, (s, t) => Build(s, Falling(t), false, t < 0.3f)).Steps(6, 6, 5, 4, 4, 20).Shake(3, 2);
    }

    /// <summary>
    /// The lean of 8 is added to the chest of the pose passed in, but the hands and the grip are
    /// replaced. A walk therefore keeps its legs and loses its arm swing, which holds the door in
    /// front.
    /// </summary>
    static Pose Guard(Pose pose) =>
        pose with
        {
            Chest = pose.Chest + V(8, 0, 0),
            RightHand = V(0.4f, -0.75f, 0.3f),
            LeftHand = V(0.05f, -0.45f, 0.75f),
            Grip = V(0.4f, 0.4f, 0.6f),
        };

    /// <summary>
    /// The keys at 0.5 and 0.75 are nearly alike, so the club stays down for a while before the
    /// bruiser straightens up. The head turns back by 30 while the chest bends 32 forward, which
    /// keeps the face towards the viewer. Both ends are the guard stance, so the clip joins on to
    /// idle.
    /// </summary>
    static Pose Smash(float t) =>
        Pose.Keys(
            t,
            (0, Guard(Pose.Stand(0))),
            (
                0.34f,
                new Pose
                {
                    Chest = V(-22, -20, 0),
                    RightHand = V(0.3f, 1, -0.2f),
                    LeftHand = V(0.5f, -0.3f, 0.6f),
                    Grip = V(0, 0.7f, -0.8f),
                    Hips = V(0, 0.15f, -0.2f),
                    LeftFoot = V(0, 0.4f, 0.2f),
                }
            ),
            (
                0.5f,
                new Pose
                {
                    Chest = V(32, 20, 0),
                    Head = V(-30, 0, 0),
                    RightHand = V(-0.2f, -0.4f, 1),
                    LeftHand = V(0.9f, -0.2f, 0.1f),
                    Grip = V(-0.1f, -0.7f, 0.8f),
                    Hips = V(0, -0.3f, 0.4f),
                    LeftFoot = V(0, 0, 0.4f),
                }
            ),
            (
                0.75f,
                new Pose
                {
                    Chest = V(28, 18, 0),
                    Head = V(-25, 0, 0),
                    RightHand = V(-0.1f, -0.5f, 0.9f),
                    LeftHand = V(0.8f, -0.2f, 0.1f),
                    Grip = V(-0.1f, -0.7f, 0.8f),
                    Hips = V(0, -0.25f, 0.3f),
                }
            ),
            (1, Guard(Pose.Stand(0)))
        );

    /// <summary>The bruiser hides behind the door, which shakes.</summary>
    static Pose Block(float t) =>
        Guard(Pose.Stand(0)) with
        {
            Chest = V(20, 0, 5 * Wave(t * 1.5f)),
            Head = V(25, 0, 0),
            LeftHand = V(-0.15f, -0.15f, 0.95f),
            RightHand = V(0.2f, -0.6f, -0.2f),
            Hips = V(0, -0.4f * Hop(0.2f + 0.6f * t), -0.2f),
        };

    /// <summary>The door flies into its planks, and the bruiser stares at what is left of it.</summary>
    static void Splinter(Solids s, float t)
    {
        // The figure is built without the door because the planks below take its place. The head's
        // sideways turn grows with t and is not undone within the clip.
        Build(
            s,
            Guard(Pose.Stand(0)) with
            {
                Chest = V(-25 * Hop(t), 0, 0),
                Head = V(-15 * Hop(t), -25 * t, 0),
                LeftHand = V(0.6f, 0.5f * Hop(t) - 0.2f, 0.6f),
            },
            false
        );
        // There are three planks, -1, 0 and 1, and from t = 0.9 on none is drawn.
        for (var plank = -1; plank <= 1 && t < 0.9f; plank++)
        {
            // The planks start 0.14 apart, the same as the gap between the lines on the door, so
            // at first they stand where its boards were. The outer ones then fly apart: at t = 0.8
            // they are at x = 0.79 and -0.29, while the middle one stays at 0.25 and alone comes
            // forward.
            var place = V(0.25f + plank * (0.14f + 0.5f * t), 0.45f + 0.45f * Hop(t) - 0.35f * t, 0.5f + 0.15f * t * (1 - Math.Abs(plank)));
            // Each plank gets a spin of its own: at t = 0.5 the turns are 42.5, -12.5 and -67.5.
            // The added 25 keeps the middle one from standing still.
            s.Part().Box(place, V(0.065f, 0.3f - 0.1f * t, 0.03f), Wood, 0.02f, Turn(0, 0, -t * (110 * plank + 25)));
        }
    }

    static void Build(Solids s, Pose pose, bool door, bool awake = true)
    {
        var rig = new Rig(Wide, pose);
        Legs(s, rig, 0.1f, DarkLeather, GreenSkin);
        // The belly sits halfway between hips and chest, so it follows when the body bends and
        // leaves no gap.
        var belly = (rig.Hips + rig.Chest) / 2;
        s.Part().Egg(belly, V(0.28f, 0.25f, 0.24f), GreenSkin, rig.ChestTurn);
        s.Egg(rig.Chest, V(0.33f, 0.17f, 0.21f), GreenSkin, rig.ChestTurn).Melt(0.04f);
        s.Part().Hoop(rig.Hips + V(0, 0.06f, 0), 0.25f, 0.045f, Red, rig.Body);
        // The buckle has the belt's height of 0.06, and its forward offset is turned with the
        // body, so it stays on the front of the belt.
        s.Part().Box(rig.Hips + V(0, 0.06f, 0.27f).Turned(rig.Body), V(0.06f, 0.05f, 0.03f), Gold, 0.02f, rig.Body);

        s.Part().Hoop(rig.Chest + V(0, 0.07f, 0.02f).Turned(rig.ChestTurn), 0.17f, 0.085f, BrownFur, rig.ChestTurn);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0.04f), V(0.16f, 0.14f, 0.15f), GreenSkin);
        head.Egg(V(0, -0.08f, 0.1f), V(0.145f, 0.07f, 0.1f), GreenSkin).Lit(0.1f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Cone(V(side * 0.13f, 0.03f, 0), V(side * 0.26f, 0.1f, -0.02f), 0.05f, 0.012f, GreenSkin);
            // The black socket is always drawn; only the gold in it depends on awake, so a fallen
            // bruiser has dark eyes.
            head.Pixels(V(side * 0.075f, 0.03f, 0.18f), Ink.Black, 3, 2, 0.1f);
            if (awake)
                head.Pixels(V(side * 0.07f, 0.015f, 0.19f), Gold[5], 2, 1, 0.12f);
            head.Pixels(V(side * 0.075f, -0.07f, 0.2f), Ink.White, 1, 2, 0.12f);
        }
        head.Pixels(V(0, -0.085f, 0.2f), Ink.Black, 4, 1, 0.12f);
        head.Part().Cone(V(0, 0.12f, 0.02f), V(0, 0.26f, -0.03f), 0.055f, 0.02f, Red);

        Arm(s, rig.RightArm, 0.1f, GreenSkin);
        var fist = rig.RightArm.End;
        s.Part().Cone(fist - rig.Grip * 0.12f, fist + rig.Grip * 0.3f, 0.035f, 0.04f, DarkLeather);
        // With a Grip of length 1 the stone reaches back to 0.24, and the handle ends at 0.3, so
        // the two overlap and show no gap.
        s.Part().Ball(fist + rig.Grip * 0.38f, 0.14f, Stone);
        Arm(s, rig.LeftArm, 0.1f, GreenSkin);
        // The door follows the left hand but takes its turn from the body, not from ChestTurn. Its
        // place is 0.12 in front of the hand, in the body's direction.
        if (door)
            Door(s.Part().At(rig.LeftArm.End + V(0, 0, 0.12f).Turned(rig.Body), rig.Body));
    }

    /// <summary>
    /// All places are counted from the door's own origin, so the caller alone decides where it
    /// stands and how it is turned.
    /// </summary>
    static void Door(Solids door)
    {
        door.Box(V(0, 0.04f, 0), V(0.21f, 0.32f, 0.035f), Wood);
        // The lines at -0.07 and 0.07 divide the front, from -0.21 to 0.21, into three equal
        // boards. Splinter breaks the door into the same number, so keep the two in step.
        foreach (var x in (float[])[-0.07f, 0.07f])
            door.Box(V(x, 0.04f, 0.034f), V(0.008f, 0.3f, 0.008f), Wood, 0.004f).Lit(-0.35f);
        // The bands lie 0.21 below and above the middle of the board at 0.04, so they move with it
        // only if these numbers are changed too.
        foreach (var y in (float[])[-0.17f, 0.25f])
            door.Part().Box(V(-0.03f, y, 0.04f), V(0.17f, 0.03f, 0.015f), DarkSteel);
        door.Part().Ball(V(0.14f, 0.03f, 0.06f), 0.035f, Gold);
    }
}
