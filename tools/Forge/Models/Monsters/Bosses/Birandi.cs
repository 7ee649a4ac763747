/*
 * Defines an elf with an axe: her colours, her clips, the poses that belong to her alone, and the
 * solids she is drawn from. Plan registers the clips; its drawing functions make a Moment and pass
 * it to the inherited Build, which sets up a Rig from Measures and calls Figure, then Axe if she
 * is armed, then the trail in the Streak ramp. Poses such as Rest, Guard or Seat and arrays such
 * as Swipe come from the base class. In the clips made from arrays one moment is one frame, so the
 * array's length must match the numbers in Steps and the frames named in On, Plays and Shake.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The elf of Lantern Wood, who wears a bear's skin. Her axe glows with the spirits that she calls.</summary>
public sealed class Birandi : AxeFighter
{
    const int Step = 11080;
    const int Slash = 11015;
    const int Parried = 11014;
    const int Dodged = 11013;
    const int Laughs = 11035;

    /// <summary>
    /// The internal ramps, like BearHood, can be used by other models in the assembly, so a change
    /// to them may alter more than this figure.
    /// </summary>
    internal static readonly Ramp Dusk = new("dusk skin", 0x34205c, 0x5a3484, 0x8a58ac, 0xba88cc, 0xecc4ec);
    static readonly Ramp Pelt = new("pelt", 0x1e1630, 0x382a42, 0x5c4654, 0x866c6c, 0xbca490);
    internal static readonly Ramp Hair = new("moon hair", 0x46487c, 0x7a86b4, 0xb2c4dc, 0xe2eff6, 0xffffff);
    internal static readonly Ramp Teal = new("teal", 0x14304c, 0x1c5868, 0x2a8c84, 0x62c49c, 0xc4f4c0);
    static readonly Ramp Spirit = new("spirit", 0x2848a0, 0x3c8cd8, 0x6cd4ec, 0xb4f8f0, 0xffffff);
    static readonly Ramp Fury = new("fury", 0x8c1c3c, 0xd83c34, 0xfc7c3c, 0xffc468, 0xfff4c0);

    public override int Number => 75;

    protected override Stature Measures { get; } =
        new()
        {
            HipHeight = 1.08f,
            Torso = 0.72f,
            Neck = 0.5f,
            Shoulder = 0.46f,
            Hip = 0.21f,
            Arm = 0.95f,
            ChinUp = 26,
        };

    /// <summary>
    /// Using the blade's own ramp makes the trail match the edge.
    /// </summary>
    protected override Ramp Streak => Spirit;

    protected override void Plan()
    {
        // Spirit colours the blade's edge, the trail, the flash and the eyes, so all of these turn
        // to Fury together; the teal clothes and feathers turn red.
        Variation((Spirit, Fury), (Teal, Red));
        Loop("birandi_idle", 8, 9, (s, t) => Build(s, new Moment(Calm(t)) { Wind = 0.3f * Wave(t) }));
        Loop("birandi_idle2", 8, 7, (s, t) => Build(s, new Moment(Ready(t)) { Wind = 0.3f * Wave(t), Mouth = 0.15f }));
        // Wind swings twice per loop, once for each step. The step sounds on frames 1 and 5 are
        // half of the eight frames apart.
        Loop("birandi_run", 8, 5, (s, t) => Build(s, new Moment(Run(t)) { Wind = 1.6f + 0.3f * Wave(t * 2) })).Plays(1, Step).Plays(5, Step);
        // The long hold of 22 on frame 3 comes just before the blow; damage, sound, hit and shake
        // all share frame 4.
        Once("birandi_axe_swipe", Swipe).Steps(7, 8, 8, 22, 3, 3, 14, 8).On(4, "DoDamage").Plays(4, Slash).Hits(4, 0, -0.8f, 0.95f).Shake(4, 1);
        Once("birandi_beast_swing", Beast).Steps(7, 8, 8, 8, 8, 18, 3, 10, 16, 8).On(6, "SpawnDamageBeast").Plays(6, Slash).Shake(6, 2);
        Once("birandi_block", Parry).Steps(2, 8, 8, 6).Plays(0, Parried);
        Once("birandi_catch", Catch).Steps(4, 8, 8);
        Once("birandi_death", Fall).Steps(10, 14, 10, 16, 30).On(3, "Death");
        Once("birandi_jump", Jump).Steps(6, 5, 12, 5, 8).Plays(1, Dodged);
        Once("birandi_overhead_smash", Smash).Steps(8, 8, 8, 8, 8, 22, 3, 26, 9, 8).On(6, "DoDamage").Plays(6, Slash).Hits(6, 0, -0.9f, 0.95f).Shake(6, 3);
        Loop("birandi_sit", 6, 10, (s, t) => Build(s, Sitting(t)));
        Once("birandi_stand", Rise).Steps(14, 12, 9, 9, 16, 10).Plays(3, Slash);
        // The start clip raises the pose from 0 to 1 with the wave standing at 0, and the loop
        // begins at raised 1 and wave 0. Both meet in the same moment, so there is no jump between
        // them.
        Once("birandi_summon_start", 5, 6, (s, t) => Build(s, Calling(t, 0)));
        Loop("birandi_summon_loop", 8, 6, (s, t) => Build(s, Calling(1, t)));
        Once("birandi_throw", Throw).Steps(8, 9, 22, 3, 12, 10).On(3, "ThrowAxe").Plays(3, Slash);
        Loop("birandi_throw_idle", 6, 8, (s, t) => Build(s, Waiting(t)));
        Once("birandi_death_end", Vanish).Steps(10, 12, 14, 40).On(2, "Death");
        Once("birandi_laugh_start", StartLaugh).Steps(7, 8, 8).Plays(1, Laughs);
        Loop("birandi_laugh_loop", 6, 6, (s, t) => Build(s, Laugh(t)));
        Loop("birandi_stunned", 8, 8, (s, t) => Build(s, Dizzy(t)));
        // The axe alone, spinning as it flies. Concatenate applies the spin first and then
        // Upright, so the axe turns in its flat plane and keeps that side to the viewer. The inner
        // shift of -0.55 moves the centre of the spin from the fist up along the haft, and a full
        // 360 degrees closes the loop.
        Loop("axe", 8, 3, (s, t) =>
            Axe(
                s.At(V(0, 0, 0), System.Numerics.Quaternion.Concatenate(Turn(0, 0, 360 * t), Upright(s, V(0, 1, 0)))).At(V(0, -0.55f, 0)),
                new Moment(Rest) { Glint = 0.5f }
            )
        );
    }

    /// <summary>
    /// Begins at the moment of impact, with Glint 1 for the flash; the second frame pushes the hips
    /// back by 0.4 before she returns towards Rest.
    /// </summary>
    static readonly Moment[] Parry =
    [
        new(Guard) { Glint = 1 },
        new(Guard with { Chest = V(-6, 0, 0), Hips = V(0, -0.2f, -0.4f) }) { Mouth = 0.4f, Wind = 1 },
        new(Guard) { Mouth = 0.2f },
        new(Pose.Mix(Guard, Rest, 0.6f)),
    ];

    /// <summary>
    /// The first frame has the hand thrown back by the caught axe. The mixes then go 40 and 80
    /// percent of the way from Open to Rest.
    /// </summary>
    static readonly Moment[] Catch =
    [
        new(Open with { Chest = V(-14, -30, 0), RightHand = V(0.7f, 0.45f, 0.3f), Grip = V(0.5f, 0.8f, 0) }) { Mouth = 0.5f, Wind = 1 },
        new(Pose.Mix(Open, Rest, 0.4f)) { Mouth = 0.2f },
        new(Pose.Mix(Open, Rest, 0.8f)),
    ];

    /// <summary>
    /// The third moment flashes and is held longest as a warning. Armed is false from the fourth
    /// on, the frame on which ThrowAxe fires, so the axe is not in her hand and in the air at once.
    /// The last moment leans towards Open, the pose in which Waiting goes on.
    /// </summary>
    static readonly Moment[] Throw =
    [
        new(Pose.Mix(Rest, SwipeBack, 0.5f)),
        new(SwipeBack with { RightHand = V(0.5f, 0.5f, -0.2f), Grip = V(0.2f, 1, -0.3f) }) { Mouth = 0.3f },
        new(SwipeBack with { Chest = V(-12, -56, -10), RightHand = V(0.5f, 0.55f, -0.3f), Grip = V(0.1f, 0.9f, -0.6f) }) { Mouth = 0.6f, Glint = 1 },
        new(ThrowOff)
        {
            Mouth = 1,
            Armed = false,
            Wind = 1.5f,
        },
        new(ThrowOff with { Chest = V(34, 38, 6) })
        {
            Mouth = 0.6f,
            Armed = false,
            Wind = 1,
        },
        new(Pose.Mix(ThrowOff, Open, 0.6f)) { Armed = false },
    ];

    /// <summary>
    /// Sitting keeps the eyes closed; here Awake has its default, so she opens them on the first
    /// frame. The fourth moment raises the axe and flashes, together with the sound on frame 3.
    /// </summary>
    static readonly Moment[] Rise =
    [
        new(Seat with { Head = V(-14, 0, 0) }) { Mouth = 0.1f },
        new(Pose.Mix(Seat, Crouch, 0.6f)),
        new(Pose.Mix(Crouch, Rest, 0.6f)) { Wind = 0.5f },
        new(SwipeBack with { Chest = V(-10, -30, 0), RightHand = V(0.6f, 0.75f, 0), Grip = V(0.2f, 1, 0) })
        {
            Mouth = 0.6f,
            Glint = 1,
            Wind = 1,
        },
        new(SwipeBack with { Chest = V(-6, -20, 0), RightHand = V(0.6f, 0.75f, 0), Grip = V(0.1f, 1, 0) }) { Mouth = 1 },
        new(Rest) { Mouth = 0.2f },
    ];

    /// <summary>
    /// Ends with Laugh(0), the moment with which the laughing loop starts, so that one runs into
    /// the other.
    /// </summary>
    static readonly Moment[] StartLaugh =
    [
        new(Pose.Mix(Rest, Knees, 0.2f)) { Mouth = 0.2f },
        new(Pose.Mix(Rest, Laugh(0).Pose, 0.5f)) { Mouth = 0.5f },
        Laugh(0),
    ];

    /// <summary>
    /// She closes her eyes on the third moment, the frame on which Death fires. Armed is not
    /// cleared, so the axe stays in her hand to the end.
    /// </summary>
    static readonly Moment[] Vanish =
    [
        new(Knees with { Head = V(-10, 0, 0) }) { Mouth = 0.2f },
        new(Knees with { Head = V(-34, 0, 0), Chest = V(0, 0, 0), LeftHand = V(0.7f, 0.6f, 0.4f) }) { Mouth = 0.3f, Wind = 0.5f },
        new(Knees with { Head = V(-40, 0, 0), Chest = V(-14, 0, 0), LeftHand = V(0.8f, 0.9f, 0.2f) })
        {
            Mouth = 0.6f,
            Awake = false,
            Wind = 1,
        },
        new(Knees with { Head = V(10, 0, 14), Chest = V(30, 0, 8) }) { Awake = false },
    ];

    /// <summary>
    /// The chest leans between 2.5 and 5.5 degrees, a slow breath with closed eyes.
    /// </summary>
    static Moment Sitting(float t) => new(Seat with { Chest = V(4 + 1.5f * Wave(t), 0, 0) }) { Awake = false, Wind = 0.15f * Wave(t) };

    /// <summary>
    /// The value raised blends from Rest to the calling pose, and t drives the hovering. Hips and
    /// LeftHand replace what Pose.Mix gave, so the eased blend does not apply to them. The factor 1
    /// + Wave keeps the hips from dropping below 0: fully raised, they float between 0 and 0.1.
    /// </summary>
    static Moment Calling(float raised, float t) =>
        new(
            Pose.Mix(Rest, Channel, InOut(raised)) with
            {
                Hips = V(0, 0.05f * raised * (1 + Wave(t)), 0),
                LeftHand = Mix(Rest.LeftHand, Channel.LeftHand + V(0, 0.06f * Wave(t), 0), raised),
            }
        )
        {
            // When she is fully raised, Mouth runs from 0.2 to 0.6 and Glint from 0.2 to 0.8,
            // which stays below the flash at 1.
            Mouth = 0.4f * raised + 0.2f * raised * Wave(t * 2),
            Wind = raised * (0.8f + 0.4f * Wave(t * 2)),
            Glint = 0.5f * raised + 0.3f * raised * Wave(t),
        };

    static Moment Waiting(float t) => new(Open with { Head = V(-4, 8 * Wave(t), 0) }) { Armed = false };

    protected override void Figure(Solids s, Rig rig, Moment now)
    {
        Cape(s, rig, now);
        Legs(s, rig);
        Trunk(s, rig);
        Head(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), now);
        // The last argument is the side on the x axis: 1 for the left arm, -1 for the right. It
        // mirrors the shoulder and decides which arm wears feathers.
        Arm(s, rig, rig.LeftArm, 1);
        Arm(s, rig, rig.RightArm, -1);
    }

    /// <summary>The bear's back, with its paws and the feathers of the great bird sewn to the hem.</summary>
    static void Cape(Solids s, Rig rig, Moment now)
    {
        var back = s.Part().At(rig.Chest, rig.ChestTurn);
        // Idle clips let Wind swing below 0. The cape ignores that half, or it would be pushed
        // forward through her back; the braids do follow it.
        var blown = MathF.Max(0, now.Wind);
        // The knot stays fixed while middle and hem rise and move back. With blown at 1 the hem
        // goes from 0.4 to 1.02 behind the chest and from 1.3 to 0.7 below it.
        var (knot, middle, hem) = (V(0, 0.12f, -0.3f), V(0, -0.62f + 0.2f * blown, -0.44f - 0.32f * blown), V(0, -1.3f + 0.6f * blown, -0.4f - 0.62f * blown));
        back.Cloth(V(0, 0.4f, 1), Pelt, (knot, 0.36f), (middle, 0.52f), (hem, 0.56f + 0.06f * blown));
        // Seven feathers start from the hem, so they follow the cape when it blows. The even ones,
        // -2, 0 and 2, are teal and the other four pale.
        for (var i = -3; i <= 3; i++)
        {
            var root = hem + V(0.16f * i, 0.08f, 0.02f);
            back.Part()
                .Blade(root, root + V(0.03f * i, -0.34f + 0.1f * blown, -0.06f - 0.14f * blown), V(0, 0.4f, 1), 0.1f, 0.02f, i % 2 == 0 ? Teal : Hair, 0.04f);
        }
    }

    static void Legs(Solids s, Rig rig)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.23f, 0.16f, Dusk);
            s.Part().Cone(Mix(leg.Joint, leg.End, 0.1f), leg.End + V(0, 0.08f, 0), 0.18f, 0.16f, Leather);
            s.Part().Hoop(Mix(leg.Joint, leg.End, 0.08f), 0.15f, 0.085f, Hair, rig.Body);
            // The foot's offset has to be turned with the body, or the toes would keep pointing
            // along z when she turns.
            s.Part().Egg(leg.End + V(0, 0.02f, 0.12f).Turned(rig.Body), V(0.17f, 0.13f, 0.27f), Leather, rig.Body);
        }
    }

    static void Trunk(Solids s, Rig rig)
    {
        // Chest and hips turn separately, so the waist is drawn between their two positions,
        // outside either frame, and covers the gap.
        s.Part().Cone(rig.Hips + V(0, 0.06f, 0), Mix(rig.Hips, rig.Chest, 0.55f), 0.29f, 0.25f, Dusk);
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Egg(V(0, -0.14f, 0.02f), V(0.42f, 0.34f, 0.3f), Teal);
        chest.Part().Cone(V(0.36f, 0.14f, 0.18f), V(-0.24f, -0.34f, 0.28f), 0.05f, 0.05f, Leather);
        var hips = s.Part().At(rig.Hips, rig.Body);
        hips.Hoop(V(0, 0.04f, 0), 0.27f, 0.075f, Leather);
        hips.Part().Ball(V(0, 0.04f, 0.35f), 0.1f, Gold);
        // The cloth faces outwards and forwards, so the same three points, mirrored, make a panel
        // on each hip.
        foreach (var side in (int[])[-1, 1])
        {
            hips.Part()
                .Cloth(
                    V(side, 0, 1),
                    Teal,
                    (V(side * 0.22f, 0, 0.2f), 0.15f),
                    (V(side * 0.33f, -0.32f, 0.22f), 0.17f),
                    (V(side * 0.38f, -0.58f, 0.18f), 0.07f)
                );
            hips.Part().Cone(V(side * 0.32f, 0, -0.1f), V(side * 0.42f, -0.5f, -0.14f), 0.13f, 0.04f, Hair);
        }
        hips.Part().Cloth(V(0, 0, 1), Leather, (V(0, -0.02f, 0.3f), 0.15f), (V(0, -0.34f, 0.36f), 0.17f), (V(0, -0.68f, 0.34f), 0.1f));
        hips.Pixels(V(0, -0.3f, 0.4f), Gold[4], 3, 3, 0.2f);

        // A necklace of teeth, and the pelt around her shoulders.
        for (var i = -2; i <= 2; i++)
            chest.Part().Cone(V(0.11f * i, 0.1f - 0.02f * i * i, 0.27f), V(0.12f * i, -0.06f - 0.02f * i * i, 0.33f), 0.045f, 0.012f, Bone);
        for (var i = -3; i <= 3; i++)
        {
            // Leaves out the middle tuft, so that the pelt lies on both shoulders and the necklace
            // stays visible.
            if (i == 0)
                continue;
            var x = 0.17f * i;
            chest.Part().Cone(V(x, 0.22f, -0.02f), V(x * 1.22f, -0.02f + 0.02f * Math.Abs(i), 0.24f - 0.04f * Math.Abs(i)), 0.16f, 0.05f, Pelt);
        }
    }

    /// <summary>The bear's head, which lies over her forehead. The function scales the pixels of its eyes and nose.</summary>
    internal static void BearHood(Solids head, Func<int, int> pixels)
    {
        // The function stands in for a Moment in the signature: that type is protected, so an
        // internal method could not expose it. Positions are relative to the head.
        head.Egg(V(0, 0.2f, -0.1f), V(0.43f, 0.36f, 0.4f), Pelt);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Ball(V(side * 0.33f, 0.5f, -0.08f), 0.13f, Pelt);
            head.Ball(V(side * 0.33f, 0.49f, 0), 0.07f, Dusk).Lit(-0.3f);
        }
        head.Part().Egg(V(0, 0.38f, 0.27f), V(0.17f, 0.12f, 0.2f), Pelt).Lit(0.15f);
        head.Pixels(V(0, 0.42f, 0.47f), Ink.Black, pixels(4), pixels(2), 0.2f);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.21f, 0.46f, 0.26f), Ink.Black, pixels(2), pixels(2), 0.2f);
    }

    static void Head(Solids head, Moment now)
    {
        BearHood(head, now.Pixels);
        head.Part().Egg(V(0, -0.02f, 0.06f), V(0.31f, 0.3f, 0.29f), Dusk);
        // Two teeth of the bear hang from the hood over her forehead.
        for (var i = -1; i <= 1; i += 2)
            head.Part().Cone(V(i * 0.14f, 0.25f, 0.34f), V(i * 0.13f, 0.14f, 0.37f), 0.035f, 0.012f, Bone).NoShadow();
        foreach (var side in (int[])[-1, 1])
        {
            // Ears, and braids that reach to the belt.
            head.Part().Cone(V(side * 0.28f, 0, 0.05f), V(side * 0.66f, 0.16f, -0.1f), 0.085f, 0.012f, Dusk);
            // Both pieces of the braid use the same point at y -0.3; if one is changed alone, the
            // braid comes apart. The lower end swings further than that point and rises whichever
            // way the wind blows.
            head.Part().Cone(V(side * 0.29f, 0.1f, 0.14f), V(side * 0.34f, -0.3f, 0.2f - 0.1f * now.Wind), 0.1f, 0.09f, Hair);
            head.Cone(
                V(side * 0.34f, -0.3f, 0.2f - 0.1f * now.Wind),
                V(side * 0.31f, -0.68f + 0.1f * MathF.Abs(now.Wind), 0.2f - 0.25f * now.Wind),
                0.09f,
                0.05f,
                Hair
            );
            // The ring sits about four fifths of the way down the lower piece. Its wind factor of
            // 0.22 lies between those of the two ends, 0.1 and 0.25, so it stays on the braid.
            head.Part().Ball(V(side * 0.315f, -0.6f + 0.1f * MathF.Abs(now.Wind), 0.2f - 0.22f * now.Wind), 0.07f, Gold);
            if (now.Awake)
            {
                // The lighter iris is set a little forward and towards the nose, so it lies on the
                // black field. When she is asleep, one black line replaces both.
                head.Pixels(V(side * 0.13f, 0.03f, 0.34f), Ink.Black, now.Pixels(4), now.Pixels(4), 0.2f);
                head.Pixels(V(side * 0.12f, 0.015f, 0.35f), Spirit[4], now.Pixels(2), now.Pixels(3), 0.22f);
            }
            else
            {
                head.Pixels(V(side * 0.13f, 0.01f, 0.34f), Ink.Black, now.Pixels(4), 1, 0.2f);
            }
            head.Pixels(V(side * 0.17f, -0.085f, 0.32f), Teal[3], now.Pixels(4), 1, 0.2f);
            head.Pixels(V(side * 0.19f, -0.13f, 0.3f), Teal[3], now.Pixels(2), 1, 0.2f);
        }
        // The width is cut off and the height rounded: Mouth 0 gives 3 by 1, 0.5 gives 4 by 3 and
        // 1 gives 5 by 4, before Pixels scales them.
        head.Pixels(V(0, -0.16f, 0.33f), Ink.Black, now.Pixels(3 + (int)(2 * now.Mouth)), now.Pixels(1 + (int)MathF.Round(3 * now.Mouth)), 0.2f);
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side)
    {
        s.Part().Cone(arm.Root, arm.Joint, 0.17f, 0.13f, Dusk);
        s.Part().Cone(arm.Joint, arm.End, 0.14f, 0.13f, Dusk);
        // The bracer covers the forearm from 25 to 85 percent and is thicker than the arm, so it
        // lies over the skin.
        s.Part().Cone(Mix(arm.Joint, arm.End, 0.25f), Mix(arm.Joint, arm.End, 0.85f), 0.165f, 0.15f, Leather);
        s.Part().Ball(arm.End, 0.155f, Dusk);
        // The pad sits slightly outside the joint. Its offset is turned with the chest, so it
        // stays on the shoulder when she twists.
        var shoulder = s.Part().At(arm.Root + V(side * 0.03f, 0.09f, 0).Turned(rig.ChestTurn), rig.ChestTurn);
        shoulder.Egg(V(0, 0, 0), V(0.23f, 0.18f, 0.23f), Pelt);
        // Only the left shoulder gets the three feathers that follow.
        if (side < 0)
            return;
        // A greater lean puts the tip lower and further forward: the heights are 0.44, 0.26 and
        // 0.08. The first is pale, the others teal.
        foreach (var lean in (float[])[-0.1f, 0.08f, 0.26f])
            shoulder
                .Part()
                .Blade(V(0.1f, 0.08f, lean * 0.5f), V(0.42f, 0.34f - lean, lean - 0.1f), V(0, 0.3f, 1), 0.07f, 0.012f, lean < 0 ? Hair : Teal, 0.03f);
    }

    protected override void Axe(Solids axe, Moment now)
    {
        // The fist is at the origin, with 0.7 of the haft below it and 1.36 above. The blade sits
        // near 1.2, close to the 1.25 that the inherited Sweep uses for the trail, so a longer
        // haft needs a change there too.
        axe.Cone(V(0, -0.7f, 0), V(0, 1.36f, 0), 0.05f, 0.055f, Wood);
        axe.Part().Cone(V(0, -0.12f, 0), V(0, 0.14f, 0), 0.066f, 0.066f, Teal);
        axe.Part().Cone(V(0, -0.72f, 0), V(0, -0.86f, 0), 0.07f, 0.03f, Bone);
        axe.Part().Blade(V(-0.03f, 1.16f, 0), V(-0.34f, 1.2f, 0), V(0, 0, 1), 0.13f, 0.34f, DarkSteel, 0.06f);
        // This is the shining edge in front of the steel. It overlaps the steel by 0.01 so that no
        // gap shows, and Glint brightens it.
        axe.Part().Blade(V(-0.33f, 1.2f, 0), V(-0.55f, 1.22f, 0), V(0, 0, 1), 0.5f, 0.4f, Spirit, 0.04f).Lit(0.2f + now.Glint);
        axe.Part().Cone(V(0.05f, 1.16f, 0), V(0.34f, 1.28f, 0), 0.1f, 0.015f, Bone);
        axe.Part().Box(V(0, 1.16f, 0), V(0.1f, 0.17f, 0.09f), Gold, 0.03f);
        // Two feathers hang from below the blade; the x value also picks their colour, so 0.17 is
        // pale and 0.1 teal.
        foreach (var (x, y) in ((float, float)[])[(0.1f, 0.62f), (0.17f, 0.72f)])
            axe.Part().Blade(V(0.03f, 0.95f, 0.05f), V(x, y - 0.1f, 0.08f), V(0, 0, 1), 0.05f, 0.015f, x > 0.12f ? Hair : Teal, 0.03f);
        // The flash needs a full 1. Values below it, such as the 0.5 of the flying axe, only
        // brighten the edge.
        if (now.Glint >= 1)
            Flash(axe, V(-0.48f, 1.6f, 0.2f), Spirit);
    }
}
