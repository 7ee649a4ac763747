/*
 * Models a duelling bird with a sword and describes its clips. Loops compute a Moment from t,
 * while single moves are lists of Moments that the private Once plays one per frame; each Moment
 * holds a Pose and the state of beak, wings, eyes and blade. Build makes a Rig from the pose,
 * draws the bird on it, and calls Face and Sword. When a Moment names the pose the blade came
 * from, Sweep adds the trail of the stroke. The named poses are shared between clips, so a change
 * to Rest, Back or Crow shows in several of them.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A duelling bird with a sword, who pauses before each strike.</summary>
public sealed class AvianDuelist : Monster
{
    const int Shing = 11078;
    const int Pound = 11079;
    const int Slash = 3001;

    static readonly Ramp Feathers = new("duelist feathers", 0x4c4870, 0x8480a4, 0xbcbcd0, 0xe8e8ee, 0xffffff);
    /// <summary>
    /// Coat and Sash are the keys of the Variation in Plan, so a part changes colour there only if
    /// it is drawn in one of them; Feathers stay as they are.
    /// </summary>
    static readonly Ramp Coat = new("duelist coat", 0x1c2254, 0x2c3f8c, 0x4268c0, 0x76a0e4, 0xc4e0fc);
    static readonly Ramp Sash = new("duelist sash", 0x58123c, 0xa02440, 0xdc4448, 0xf8845c, 0xffc890);

    /// <summary>
    /// Build and Sweep both make their Rig from these measures. With different ones the trail would
    /// part from the blade.
    /// </summary>
    static readonly Stature Lean = new()
    {
        HipHeight = 0.92f,
        Torso = 0.72f,
        Neck = 0.5f,
        Shoulder = 0.42f,
        Hip = 0.2f,
        Arm = 0.85f,
        ChinUp = 22,
    };

    public override int Number => 80;

    protected override int Width => 224;
    protected override int Height => 224;
    protected override int PivotY => 136;

    /// <summary>
    /// Everything that Build needs to know about one picture. The defaults below are set only by
    /// the constructor that takes a Pose: default(Moment) has Spread and Size at zero and Awake
    /// false.
    /// </summary>
    readonly record struct Moment(Pose Pose)
    {
        /// <summary>
        /// At 0 the beak is shut; at 1 its lower half has dropped by 0.04 at the root and 0.12 at
        /// the tip.
        /// </summary>
        public float Beak { get; init; }

        /// <summary>How far wings and tail are spread.</summary>
        public float Spread { get; init; } = 0.2f;
        /// <summary>
        /// Lightens the blade in proportion, and from 0.95 on Sword also draws a star near the tip.
        /// </summary>
        public float Glint { get; init; }
        public bool Awake { get; init; } = true;
        /// <summary>
        /// The pose from which the blade has come. If it is set, Build draws a trail from there to
        /// Pose; null draws none.
        /// </summary>
        public Pose? Swept { get; init; }
        public float Size { get; init; } = 1;

        /// <summary>
        /// Eye marks are given in whole pixels, so they are scaled here and not by the space. At
        /// the portrait's 0.62 a count of 4 gives 2.48 and so 2, and a count of 1 stays 1, because
        /// Max keeps a mark from vanishing.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    /// <summary>
    /// The idle stance at t = 0. Attack, surprise and death mix from or towards it, which joins
    /// them to the idle clip.
    /// </summary>
    static readonly Pose Rest = Stand(0);

    static Pose Stand(float t) =>
        new()
        {
            Hips = V(0, -0.03f - 0.03f * Wave(t), 0),
            Chest = V(2, -16, 2 * Wave(t)),
            Head = V(0, 12, 0),
            RightHand = V(0.35f, -0.35f + 0.04f * Wave(t, 0.2f), 0.65f),
            LeftHand = V(0.35f, -0.6f, -0.35f),
            Grip = V(0.05f, 0.85f, 0.5f),
            RightFoot = V(0.1f, 0, 0.25f),
            LeftFoot = V(0.12f, 0, -0.2f),
        };

    /// <summary>
    /// The chest turns to -46 and the head 38 the other way, so the face stays nearly on the
    /// opponent during the wind-up.
    /// </summary>
    static readonly Pose Back = new()
    {
        Hips = V(0, -0.12f, -0.2f),
        Chest = V(-6, -46, -4),
        Head = V(0, 38, 0),
        RightHand = V(0.7f, 0.35f, -0.1f),
        LeftHand = V(0.2f, 0.05f, 0.85f),
        Grip = V(0.1f, 0.5f, 0.9f),
        RightFoot = V(0.15f, 0, 0.3f),
        LeftFoot = V(0.15f, 0, -0.35f),
    };
    /// <summary>
    /// From Back to here the hips move from -0.2 to 0.55 and the chest turns from -46 to 30. Sweep
    /// mixes the same two poses, so a change to either also bends the trail.
    /// </summary>
    static readonly Pose Thrust = new()
    {
        Hips = V(0, -0.3f, 0.55f),
        Chest = V(32, 30, 4),
        Head = V(-20, -22, 0),
        RightHand = V(-0.2f, -0.35f, 1.15f),
        LeftHand = V(0.8f, 0.3f, -0.6f),
        Grip = V(-0.1f, -0.6f, 1),
        RightFoot = V(0.1f, 0, 0.8f),
        LeftFoot = V(0.1f, 0, -0.3f),
    };

    /// <summary>
    /// The feet are not set, so they keep the values that a new Pose gives them.
    /// </summary>
    static readonly Pose Crow = new()
    {
        Hips = V(0, 0.05f, 0),
        Chest = V(-16, 0, 0),
        Head = V(-14, 0, 0),
        RightHand = V(0.35f, 1, 0.2f),
        LeftHand = V(0.9f, 0.4f, 0.1f),
        Grip = V(0, 1, 0),
    };

    /// <summary>
    /// The scale is given twice, to At for the solids and to Size for the eye pixels; the two
    /// numbers must agree.
    /// </summary>
    public override Picture Portrait() => Shoot(s => Build(s.At(Vector3.Zero, null, 0.62f), new Moment(Rest) { Size = 0.62f }));

    protected override void Plan()
    {
        Variation((Coat, Ramps.Purple), (Sash, Gold));
        Loop("avian_duelist_idle", 8, 8, (s, t) => Build(s, new Moment(Stand(t)) { Spread = 0.2f + 0.06f * Wave(t) }));
        // Walk supplies the legs. Chest, hands and grip are replaced, so both arms and the sword
        // stay stretched out behind the running bird.
        Loop("avian_duelist_run", 8, 4, (s, t) =>
            Build(
                s,
                new Moment(
                    Pose.Walk(t, 0.95f) with
                    {
                        Chest = V(22, 8 * Wave(t), 0),
                        RightHand = V(0.5f, -0.3f, -0.5f),
                        LeftHand = V(0.5f, -0.2f, -0.5f),
                        Grip = V(0.3f, 0.3f, -0.9f),
                    }
                )
                {
                    Spread = 0.5f,
                }
            )
        );
        // Six moments go with six values in Steps. The eyes close at the fifth, when the bow is
        // complete, and the last one only sinks the hips from -0.55 to -0.7.
        Once(
                "avian_duelist_death",
                new(Crow) { Beak = 1, Spread = 1 },
                new(Crow with { Chest = V(-24, 20, 10) }) { Beak = 1, Spread = 0.8f },
                new(Pose.Mix(Crow, Rest, 0.6f)) { Beak = 0.5f, Spread = 0.4f },
                new(Bow(0.6f)) { Beak = 0.3f, Spread = 0.2f },
                new(Bow(1)) { Spread = 0.1f, Awake = false },
                new(Bow(1) with { Hips = V(0, -0.7f, 0) }) { Spread = 0, Awake = false }
            )
            .Steps(6, 12, 10, 12, 18, 40)
            .Plays(0, Pound)
            .Hold();
        // Frame numbers count from zero through this list: 3 is the wind-up with full glint, where
        // Shing plays, and 4 is the thrust with the trail, the damage event and Slash. A moment
        // inserted before them shifts all these numbers, and Steps then needs one more value.
        Once(
                "avian_duelist_attack",
                new(Pose.Mix(Rest, Back, 0.5f)),
                new(Back) { Spread = 0.4f, Beak = 0.2f },
                new(Back with { Chest = V(-8, -54, -4) }) { Spread = 0.6f, Glint = 0.5f },
                new(Back with { Chest = V(-10, -58, -4) })
                {
                    Spread = 0.7f,
                    Glint = 1,
                    Beak = 0.5f,
                },
                new(Thrust)
                {
                    Spread = 1,
                    Beak = 1,
                    Swept = Back,
                },
                new(Thrust with { Chest = V(34, 36, 4) }) { Spread = 0.8f, Beak = 0.6f },
                new(Pose.Mix(Thrust, Rest, 0.5f)) { Spread = 0.4f },
                new(Pose.Mix(Thrust, Rest, 0.85f))
            )
            .Steps(5, 6, 12, 15, 3, 14, 7, 6)
            .On(4, "DoDamage")
            .Plays(3, Shing)
            .Plays(4, Slash)
            .Shake(4, 1);
        // Back lends only the head, the arms and the grip. The raised hips and the feet, 0.3 and
        // 0.4 up and behind the body, take the bird off the ground.
        Loop("avian_duelist_reverse_dash", 4, 4, (s, t) =>
            Build(
                s,
                new Moment(
                    Back with
                    {
                        Chest = V(34, -30 + 6 * Wave(t), 0),
                        Hips = V(0, 0.2f, 0.1f),
                        RightFoot = V(0.1f, 0.4f, -0.6f),
                        LeftFoot = V(0.1f, 0.3f, -0.9f),
                    }
                )
                {
                    Spread = 1,
                    Glint = 0.5f,
                }
            )
        );
        // The chest pitch goes -16, -20, -18, -20 over the middle four moments, which makes the
        // held crow quiver.
        Once(
                "avian_duelist_surprise",
                new(Pose.Mix(Rest, Crow, 0.5f)) { Spread = 0.6f },
                new(Crow)
                {
                    Spread = 1,
                    Beak = 0.6f,
                    Glint = 0.5f,
                },
                new(Crow with { Chest = V(-20, 0, 0) })
                {
                    Spread = 1,
                    Beak = 1,
                    Glint = 1,
                },
                new(Crow with { Chest = V(-18, 0, 0) })
                {
                    Spread = 0.9f,
                    Beak = 0.9f,
                    Glint = 0.4f,
                },
                new(Crow with { Chest = V(-20, 0, 0) }) { Spread = 1, Beak = 1 },
                new(Pose.Mix(Crow, Rest, 0.6f)) { Spread = 0.5f }
            )
            .Steps(7, 8, 12, 10, 16, 8)
            .Plays(1, Shing);
        // The sword alone, turning. The inner shift of -0.5 runs along the blade and brings its
        // middle near the origin, and a full turn of 360 lets the loop close. The star appears
        // when Wave(t) is at least 0.9.
        Loop("sword", 8, 3, (s, t) => Sword(s.At(V(0, 0, 0), Turn(-38, 360 * t, 0)).At(V(0, -0.5f, 0), null, 0.9f), 0.5f + 0.5f * Wave(t)));
    }

    /// <summary>
    /// Leads from Rest at 0 to the deepest bow at 1, with the hips 0.55 lower and the sword
    /// pointing down. Death passes through 0.6 on the way to 1.
    /// </summary>
    static Pose Bow(float t) =>
        Pose.Mix(
            Rest,
            new Pose
            {
                Hips = V(0, -0.55f, 0),
                Chest = V(52, 0, 0),
                Head = V(24, 0, 0),
                RightHand = V(0.2f, -0.7f, 0.6f),
                LeftHand = V(0.4f, -0.4f, 0.5f),
                Grip = V(0, -1, 0.2f),
                RightFoot = V(0.2f, 0, 0.4f),
                LeftFoot = V(0.1f, 0, -0.5f),
            },
            t
        );

    static void Build(Solids s, Moment now)
    {
        var rig = new Rig(Lean, now.Pose);
        foreach (var side in (int[])[-1, 1])
        {
            var root = rig.Chest + V(side * 0.2f, -0.05f, -0.25f).Turned(rig.ChestTurn);
            for (var i = 0; i < 5; i++)
            {
                // The angle is in radians, measured from straight down. With Spread at 0.2 the
                // outermost feather stands at 0.7 and the innermost at 0.22; with Spread at 1 they
                // stand at 1.7, just above level, and 0.42.
                var angle = (0.35f + 1.25f * now.Spread) * (1 - i * 0.2f) + 0.1f;
                var reach = 1.15f - 0.1f * i;
                var tip = root + V(side * reach * MathF.Sin(angle), -reach * MathF.Cos(angle) + 0.15f, -0.12f).Turned(rig.ChestTurn);
                s.Part().Blade(root, tip, V(0, 0.3f, 1), 0.13f, 0.06f, i % 2 == 0 ? Feathers : Coat, 0.05f);
            }
        }
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.2f, 0.15f, Coat);
            s.Part().Cone(leg.Joint, leg.End + V(0, 0.05f, 0), 0.085f, 0.06f, Gold);
            foreach (var toe in (int[])[-1, 0, 1])
                s.Part().Cone(leg.End + V(0, 0.03f, 0), leg.End + V(toe * 0.15f, 0, 0.26f).Turned(rig.Body), 0.055f, 0.015f, Gold);
        }
        s.Part().Cone(rig.Hips, Mix(rig.Hips, rig.Chest, 0.8f), 0.27f, 0.33f, Coat);
        // Solids drawn through this space lean and turn with the chest, while the belt below
        // follows the turn of the body.
        var chest = s.At(rig.Chest, rig.ChestTurn);
        chest.Egg(V(0, -0.1f, 0), V(0.42f, 0.32f, 0.3f), Coat);
        chest.Part().Egg(V(0, 0.04f, 0.2f), V(0.22f, 0.26f, 0.16f), Feathers);
        chest.Part().Cone(V(0.32f, 0.1f, 0.16f), V(-0.24f, -0.55f, 0.26f), 0.06f, 0.06f, Sash);
        s.Part().Hoop(rig.Hips + V(0, 0.08f, 0), 0.28f, 0.07f, Sash, rig.Body);
        s.Part().Blade(rig.Hips + V(0.24f, 0.05f, 0.14f), rig.Hips + V(0.4f, -0.5f, 0.1f), V(0, 0, 1), 0.1f, 0.13f, Sash);
        foreach (var arm in (Limb[])[rig.LeftArm, rig.RightArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.15f, 0.11f, Coat);
            s.Part().Cone(arm.Joint, arm.End, 0.12f, 0.1f, Feathers);
            s.Part().Ball(arm.End, 0.12f, Leather);
        }
        Face(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), now);
        Sword(s.Part().At(rig.RightArm.End, Upright(s, rig.Grip)), now.Glint);
        // Sweep returns points in the space of the Rig, so the trail is drawn in s and not in the
        // sword's own space.
        if (now.Swept is { } before)
            s.Trail(Steel, 1, Sweep(before, now.Pose));
    }

    static void Face(Solids head, Moment now)
    {
        head.Egg(V(0, -0.24f, -0.02f), V(0.24f, 0.28f, 0.22f), Feathers);
        head.Egg(V(0, 0.06f, 0), V(0.28f, 0.28f, 0.27f), Feathers);
        head.Part().Cone(V(0, 0.03f, 0.2f), V(0, -0.06f, 0.52f), 0.12f, 0.02f, Gold);
        head.Part().Cone(V(0, -0.06f - 0.04f * now.Beak, 0.18f), V(0, -0.12f - 0.12f * now.Beak, 0.4f), 0.09f, 0.02f, Gold).Lit(-0.2f);
        head.Part().Egg(V(0, -0.2f, 0.24f), V(0.07f, 0.13f, 0.06f), Sash);
        // Each feather of the crest starts 0.11 farther back than the one before but ends 0.2
        // farther back, so the crest fans out.
        for (var i = 0; i < 4; i++)
            head.Part().Cone(V(0, 0.28f, 0.14f - 0.11f * i), V(0, 0.56f - 0.03f * i, 0.16f - 0.2f * i), 0.08f, 0.03f, Sash);
        foreach (var side in (int[])[-1, 1])
        {
            var eye = V(side * 0.14f, 0.12f, 0.24f);
            // A closed eye is a black line one pixel high, without the gold.
            head.Pixels(eye, Ink.Black, now.Pixels(4), now.Pixels(now.Awake ? 3 : 1), 0.2f);
            if (now.Awake)
                head.Pixels(eye + V(0, 0, 0.01f), Gold[5], now.Pixels(2), now.Pixels(2), 0.22f);
            head.Part().Cone(V(side * 0.05f, 0.2f, 0.24f), V(side * 0.26f, 0.27f, 0.1f), 0.045f, 0.04f, Feathers).Lit(0.1f);
        }
    }

    /// <summary>
    /// The sword is built along its own y axis with the hand at the origin. Build relies on this
    /// when it places the sword with Upright, and Sweep relies on the tip being at 1.25.
    /// </summary>
    static void Sword(Solids sword, float glint)
    {
        sword.Cone(V(0, -0.16f, 0), V(0, 0.14f, 0), 0.05f, 0.05f, Leather);
        sword.Part().Ball(V(0, -0.2f, 0), 0.08f, Gold);
        sword.Part().Cone(V(-0.2f, 0.16f, 0), V(0.2f, 0.16f, 0), 0.05f, 0.05f, Gold);
        sword.Part().Blade(V(0, 0.18f, 0), V(0, 1.25f, 0), V(0, 0, 1), 0.1f, 0.02f, Steel, 0.05f).Lit(0.15f + 0.5f * glint);
        if (glint < 0.95f)
            return;
        foreach (var (x, y) in ((float, float)[])[(0.34f, 0), (-0.34f, 0), (0, 0.34f), (0, -0.34f)])
            sword.Part().Cone(V(0, 1.2f, 0.1f), V(x, 1.2f + y, 0.1f), 0.07f, 0.012f, Steel).Glow(5);
    }

    /// <summary>
    /// Gives the turn that lays a sword's y axis along the given direction and shows its flat side
    /// to the viewer as far as that allows. The direction must have length 1 and must not point
    /// straight at the viewer, as the cross product would then be zero and have no direction. With
    /// along = (0, 1, 0) and a viewer at (0, 0, 1), across is x and flat is z, so nothing turns.
    /// </summary>
    static Quaternion Upright(Solids s, Vector3 along)
    {
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        var flat = Vector3.Cross(across, along);
        // System.Numerics multiplies row vectors, so the rows say where the axes go: x to across,
        // y to along, z to flat.
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(across.X, across.Y, across.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1)
        );
    }

    /// <summary>
    /// Follows the blade between two poses in 12 equal steps, which gives 13 pairs of points with
    /// both ends included. Each step mixes the whole pose and makes a new Rig, so the trail curves
    /// as the arm does instead of cutting straight across.
    /// </summary>
    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to)
    {
        const int steps = 12;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Lean, Pose.Mix(from, to, (float)step / steps));
                    // The trail covers the blade from 0.5 to its tip at 1.25; a longer blade in
                    // Sword needs the same number here.
                    return (rig.RightArm.End + rig.Grip * 0.5f, rig.RightArm.End + rig.Grip * 1.25f);
                }),
        ];
    }

    /// <summary>
    /// Plays one moment per frame and needs at least one. Rounding matters because t is a fraction:
    /// for moment 3 of 8, t * 7 may come out a little below 3, and cutting it off would show moment
    /// 2 again.
    /// </summary>
    Clip Once(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
