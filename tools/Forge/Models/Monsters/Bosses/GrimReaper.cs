/*
 * Models a robed reaper from simple solids and lists its animation clips. Plan ties a clip name to
 * a function of the time t, which yields a Moment: a pose plus the state of souls, jaw and blade.
 * Build turns that pose into a Rig and passes it to the methods that draw gown, ribs, arms,
 * lantern, head and scythe. The two scythe strokes come from the tables Reap and Hurl, whose row
 * numbers must agree with the frame numbers used in Plan. Rise and Perish add mist or fleeing
 * souls around a call to Build. Nothing is kept between frames, so a picture depends on its
 * arguments alone.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The ferryman of the lagoon. The lights between the ribs and in the lantern are the souls of travellers.</summary>
public sealed class GrimReaper : Monster
{
    const int Slash = 11004;
    const int Wail = 3005;

    static readonly Ramp Robe = new("drowned robe", 0x0e142c, 0x1a2646, 0x2c4060, 0x4a6880, 0x86a4ac);
    static readonly Ramp Lining = new("lining", 0x2c1044, 0x521c62, 0x82307c, 0xb85494, 0xeca0b8);
    static readonly Ramp Soul = new("soul", 0x0c6464, 0x18a880, 0x58e490, 0xb8fcac, 0xfcfff0);
    static readonly Ramp Rust = new("old brass", 0x33243c, 0x5e4440, 0x8e6c44, 0xbc9c58, 0xecdc98);

    public override int Number => 74;

    protected override int Width => 288;
    protected override int Height => 256;
    protected override int PivotY => 184;

    /// <summary>
    /// Build and Sweep both make their rigs from these proportions. If they differed, the trail
    /// would no longer follow the blade that is drawn.
    /// </summary>
    static readonly Stature Gaunt = new()
    {
        HipHeight = 1.1f,
        Torso = 1.08f,
        Neck = 0.5f,
        Shoulder = 0.56f,
        Arm = 1.2f,
        ChinUp = 18,
    };

    /// <summary>
    /// All that one frame needs beyond the choice of armed or not. The defaults below apply when
    /// the constructor runs; default(Moment) would skip them and leave Soul, Strength and Size at
    /// zero.
    /// </summary>
    readonly record struct Moment(Pose Pose, float Time)
    {
        /// <summary>How brightly the souls burn.</summary>
        public float Soul { get; init; } = 0.3f;
        public float Jaw { get; init; }
        /// <summary>
        /// Brightens the blade's last piece by degrees; the star at its tip needs a full 1.
        /// </summary>
        public float Glint { get; init; }
        /// <summary>
        /// The pose the stroke comes from. Null means no trail; otherwise Build sweeps the blade
        /// from here to Pose.
        /// </summary>
        public Pose? Swept { get; init; }
        public float Strength { get; init; } = 1;
        /// <summary>
        /// Must match the scale given to Solids.At, because eyes and teeth are sized in pixel
        /// counts and would otherwise stay large on a small figure.
        /// </summary>
        public float Size { get; init; } = 1;

        /// <summary>
        /// Never returns less than 1, so a feature can't vanish at small sizes. With Size 0.44, 5
        /// gives 2 (from 2.2) and 2 gives 1 (from 0.88).
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    public override Picture Portrait()
    {
        // Used twice below: once to scale the solids and once for the pixel counts.
        const float size = 0.44f;
        return Shoot(s => Build(s.At(V(0, 0, 0), null, size), new Moment(Hover(0), 0) { Size = size, Soul = 0.6f }, armed: false));
    }

    protected override void Plan()
    {
        Variation((Robe, Lining), (Soul, Fire));
        Loop("undead_reaper_idle", 8, 8, (s, t) => Build(s, new Moment(Hover(t), t)));
        Loop("undead_reaper_walk", 8, 7, (s, t) => Build(s, new Moment(Drift(t), t)));
        // Steps holds one duration for each of the nine rows of Reap. Row 4, the full wind-up, is
        // held for 22; row 5 is the cut, so damage, sound, hit and shake all sit on 5. Adding or
        // removing a row means moving these numbers too.
        Once("undead_reaper_attack_boss", Reap).Steps(8, 9, 9, 9, 22, 3, 3, 14, 9).On(5, "DoDamage").Plays(5, Slash).Hits(5, 0, -0.9f, 1.05f).Shake(5, 2);
        Once("undead_reaper_appear", 9, 5, (s, t) => Rise(s, t)).Plays(1, Wail);
        // The appearance played backwards: t = 0 gives the whole figure and t = 1 the mist alone.
        Once("undead_reaper_disappear_boss", 9, 5, (s, t) => Rise(s, 1 - t)).Plays(1, Wail);
        // Start, loop and end share Call, and the first argument carries the arms up, holds them
        // at 1 and brings them down, so the three clips join without a jump.
        Once("undead_reaper_expel_start", 6, 7, (s, t) => Build(s, Call(InOut(t), t))).Plays(2, Wail);
        Loop("undead_reaper_expel_loop", 8, 6, (s, t) => Build(s, Call(1, t)));
        Once("undead_reaper_expel_end", 5, 6, (s, t) => Build(s, Call(1 - InOut(t), t)));
        Once("undead_reaper_lantern", 8, 9, (s, t) => Build(s, Show(t))).Plays(2, Wail);
        Once("undead_reaper_surprise", 5, 6, (s, t) =>
            Build(s, new Moment(Hover(t) with { Head = V(-24 * Hop(t), 0, 0), Hips = V(0, 0.15f + 0.2f * Hop(t), 0) }, t) { Jaw = Hop(t) })
        );
        // Seven durations for the seven rows of Hurl. The projectile leaves on row 4, where the
        // pose becomes Cut.
        Once("undead_reaper_boss_projectile", Hurl).Steps(8, 9, 9, 24, 3, 12, 9).On(4, "BossProjectile").Plays(4, Slash).Shake(4, 1);
        Once("undead_reaper_death_boss", 14, 7, Perish).Steps(8, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7, 10, 24).Plays(1, Wail).Shake(8, 2);
    }

    /// <summary>
    /// Plays a table row by row: t from 0 to 1 is spread over the row numbers, so with nine rows t
    /// = 0.625 picks row 5. Rounding comes before the cast because the cast cuts off decimals, and
    /// a product just under 5 would show row 4 again. The inner call passes numbers and a function,
    /// so it reaches the inherited Once and not this one.
    /// </summary>
    Clip Once(string name, Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));

    /// <summary>
    /// The resting pose that most others start from or return to. The differing second arguments of
    /// Wave keep hands, head and hips from moving in step.
    /// </summary>
    static Pose Hover(float t) =>
        new()
        {
            Hips = V(0, 0.14f + 0.05f * Wave(t), 0),
            Chest = V(12, 0, 2 * Wave(t, 0.2f)),
            Head = V(-2, 4 * Wave(t, 0.1f), 0),
            RightHand = V(0.72f, -0.2f + 0.03f * Wave(t, 0.1f), 0.4f),
            LeftHand = V(0.6f, -0.2f + 0.04f * Wave(t, -0.1f), 0.5f),
            Grip = V(0.12f, 1, 0.1f),
        };

    static Pose Drift(float t) => Hover(t) with { Chest = V(26, 0, 3 * Wave(t)), Head = V(-16, 0, 0), LeftHand = V(0.5f, -0.35f, -0.2f) };

    /// <summary>
    /// Wind-up for both strokes. The chest turns by -56 and the head by 46 the other way, which
    /// keeps the face near the target while the scythe goes back.
    /// </summary>
    static readonly Pose Back = new()
    {
        Hips = V(0, 0.26f, -0.1f),
        Chest = V(-8, -56, 0),
        Head = V(0, 46, 0),
        RightHand = V(0.85f, 0.45f, -0.15f),
        LeftHand = V(0.1f, 0.25f, 0.85f),
        Grip = V(0.75f, 0.65f, -0.25f),
    };
    static readonly Pose Cut = new()
    {
        Hips = V(0, 0.02f, 0.2f),
        Chest = V(30, 10, 0),
        Head = V(-16, -6, 0),
        RightHand = V(0.15f, -0.25f, 1),
        LeftHand = V(0.7f, -0.1f, 0.4f),
        Grip = V(0.05f, -0.25f, 1),
    };
    /// <summary>
    /// End of the swing: the chest has passed from -56 in Back through 10 in Cut to 62, and the
    /// head again turns against it.
    /// </summary>
    static readonly Pose Through = new()
    {
        Hips = V(0, 0, 0.25f),
        Chest = V(28, 62, 0),
        Head = V(-14, -48, 0),
        RightHand = V(-0.35f, -0.2f, 0.95f),
        LeftHand = V(0.8f, -0.1f, 0.1f),
        Grip = V(-0.85f, -0.05f, 0.55f),
    };

    /// <summary>
    /// Static fields are set in the order they are written, so this table must stay below Back, Cut
    /// and Through. The second value of a row feeds the sway of robe, lantern and mist; it does not
    /// time the playback, which Steps does.
    /// </summary>
    static readonly Moment[] Reap =
    [
        new(Pose.Mix(Hover(0), Back, 0.4f), 0),
        new(Pose.Mix(Hover(0), Back, 0.8f), 0.1f) { Soul = 0.5f },
        new(Back, 0.2f)
        {
            Soul = 0.7f,
            Jaw = 0.3f,
            Glint = 0.3f,
        },
        new(Back with { Chest = V(-10, -64, 0) }, 0.3f)
        {
            Soul = 0.9f,
            Jaw = 0.5f,
            Glint = 0.6f,
        },
        new(Back with { Chest = V(-12, -68, 0) }, 0.4f)
        {
            // Glint reaches 1 in this row alone, so the star flashes on the last frame before the
            // cut.
            Soul = 1,
            Jaw = 1,
            Glint = 1,
        },
        new(Cut, 0.5f)
        {
            Soul = 1,
            Jaw = 1,
            Swept = Back,
        },
        new(Through, 0.6f)
        {
            Soul = 0.8f,
            Jaw = 0.8f,
            Swept = Cut,
            Strength = 0.7f,
        },
        new(Through with { Chest = V(30, 70, 0) }, 0.7f) { Soul = 0.5f, Jaw = 0.4f },
        new(Pose.Mix(Through, Hover(0), 0.6f), 0.9f),
    ];

    /// <summary>
    /// Like Reap, but the scythe is held upright overhead and the hips rise from 0.26 to 0.36
    /// before the cut. There is no follow-through row, so the single trail runs from Back to Cut.
    /// </summary>
    static readonly Moment[] Hurl =
    [
        new(Pose.Mix(Hover(0), Back, 0.5f), 0),
        new(Back with { Grip = V(0.3f, 1, -0.4f) }, 0.15f) { Soul = 0.6f, Glint = 0.3f },
        new(Back with { Grip = V(0.3f, 1, -0.5f), Hips = V(0, 0.32f, -0.1f) }, 0.3f)
        {
            Soul = 0.8f,
            Glint = 0.6f,
            Jaw = 0.4f,
        },
        new(Back with { Grip = V(0.3f, 1, -0.6f), Hips = V(0, 0.36f, -0.1f) }, 0.45f)
        {
            Soul = 1,
            Glint = 1,
            Jaw = 1,
        },
        new(Cut, 0.6f)
        {
            Soul = 1,
            Jaw = 1,
            Swept = Back,
        },
        new(Cut with { Chest = V(36, 14, 0) }, 0.75f) { Soul = 0.5f, Jaw = 0.4f },
        new(Pose.Mix(Cut, Hover(0), 0.6f), 0.9f),
    ];

    /// <summary>
    /// Blends from rest (raised 0) to both arms lifted (raised 1). The resting side is Hover(0) and
    /// not Hover(t), so with raised at 0 the pose stands still whatever t is.
    /// </summary>
    static Moment Call(float raised, float t) =>
        new(
            Pose.Mix(
                Hover(0),
                new Pose
                {
                    Hips = V(0, 0.36f + 0.06f * Wave(t), 0),
                    Chest = V(-14, 0, 0),
                    Head = V(-10, 0, 0),
                    RightHand = V(0.9f, 0.55f + 0.04f * Wave(t), 0.2f),
                    LeftHand = V(0.85f, 0.75f + 0.05f * Wave(t, 0.3f), 0.25f),
                    Grip = V(0.2f, 1, 0),
                },
                raised
            ),
            t
        )
        {
            // With raised at 0 this is 0.3, the default of Soul. At 1 it swings around 1 and may
            // go above it, which makes the lights larger still.
            Soul = 0.3f + raised * (0.7f + 0.25f * Wave(t * 2)),
            Jaw = raised * (0.7f + 0.3f * Wave(t * 2)),
        };

    /// <summary>
    /// The first and last keys are the same resting pose, so the clip can follow idle and return to
    /// it. Soul and Jaw swell and sink with Hop over the same time.
    /// </summary>
    static Moment Show(float t) =>
        new(
            Pose.Keys(
                t,
                (0, Hover(0)),
                (0.35f, Hover(0) with { LeftHand = V(0.25f, 0.35f, 0.9f), Head = V(0, -8, 0) }),
                (0.75f, Hover(0) with { LeftHand = V(0.3f, 0.4f, 0.9f), Head = V(-6, -8, 0) }),
                (1, Hover(0))
            ),
            t
        )
        {
            Soul = 0.3f + 0.9f * Hop(t),
            Jaw = 0.6f * Hop(t),
        };

    /// <summary>The reaper rises out of the mist, from the hem to the hood.</summary>
    static void Rise(Solids s, float there)
    {
        // Below this the figure is left out and the mist stands alone. With nine frames the second
        // has t = 0.125, so the body is missing in the first frame only.
        if (there > 0.12f)
        {
            // Growth is complete at there = 0.8, leaving the last fifth for the mist to clear
            // around a full-sized figure.
            var size = InOut(Math.Min(1, there * 1.25f));
            // While it grows the figure also rises by 0.4 and unwinds through 200 degrees. The
            // scythe waits until size passes 0.4.
            Build(
                s.At(V(0, -0.4f * (1 - size), 0), Turn(0, 200 * (1 - size)), 0.15f + 0.85f * size),
                new Moment(Hover(there), there) { Soul = 1.4f - there, Size = 0.3f + 0.7f * size },
                armed: size > 0.4f
            );
        }
        var mist = Hop(Math.Clamp(there, 0.02f, 0.98f));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 3 * there);
            // Since 4 and 9 share no factor, (i * 4) % 9 gives each height once but in mixed order
            // (0, 4, 8, 3, 7 and so on), so the puffs climb as a cloud and not as a spiral stair.
            s.Part().Ball(V(0.8f * sin, 0.2f + 1.8f * there * ((i * 4) % 9) / 9, 0.5f * cos), 0.05f + 0.24f * mist, i % 3 == 0 ? Soul : Robe);
        }
    }

    static void Perish(Solids s, float t)
    {
        // The fall begins at t = 0.125 and ends at t = 0.75. Before it the body shakes with arms
        // raised; after it the heap lies still while the last souls leave.
        var fallen = InOut(Math.Clamp(t * 1.6f - 0.2f, 0, 1));
        var pose = Pose.Mix(
            Hover(t) with
            {
                Head = V(-30, 0, 0),
                Chest = V(-20 + 4 * Wave(t * 5), 0, 6 * Wave(t * 5)),
                RightHand = V(0.9f, 0.4f, 0.3f),
                LeftHand = V(0.9f, 0.6f, 0.3f),
            },
            new Pose
            {
                Hips = V(0, -0.62f, -0.1f),
                Chest = V(44, 0, 6),
                Head = V(26, 0, 10),
                RightHand = V(0.3f, -0.3f, 0.7f),
                LeftHand = V(0.35f, -0.7f, 0.5f),
                Grip = V(0.15f, 1, 0),
            },
            fallen
        );
        Build(s, new Moment(pose, t) { Soul = 1 - fallen, Jaw = 1 - 0.7f * fallen });
        // The captured souls fly away.
        for (var i = 0; i < 7; i++)
        {
            // Each soul has its own clock, 0.12 behind the one before. The first flies from t = 0
            // to about 0.59, the seventh starts near 0.42 and is almost gone at t = 1.
            var own = t * 1.7f - 0.12f * i;
            // Outside this range a soul has not left yet or has faded; past 1 the tail's radius
            // would turn negative.
            if (own is <= 0 or >= 1)
                continue;
            var at = V(0.5f * MathF.Sin(2.1f * i + 5 * own), 1.2f + 2.2f * own, 0.5f);
            s.Part().Ball(at, 0.17f * (1 - 0.6f * own), Soul).Glow(4);
            s.Cone(at, at - V(0.12f * MathF.Sin(2.1f * i + 5 * own), 0.4f, 0), 0.12f * (1 - own), 0.01f, Soul).Glow(3);
        }
    }

    static void Build(Solids s, Moment now, bool armed = true)
    {
        var rig = new Rig(Gaunt, now.Pose);
        Gown(s, rig, now);
        Ribs(s, rig, now);
        Arms(s, rig);
        Lantern(s, rig, now);
        // Skull, hood and eyes are placed from one snapped point, so they shift together. The
        // offset of 0.12 is turned with the chest and keeps the head in front of a bent back.
        Head(s.Part().At(s.Snap(rig.Head + V(0, 0, 0.12f).Turned(rig.ChestTurn)), rig.HeadTurn), now);
        if (armed)
            Scythe(s.Part().At(rig.RightArm.End, Upright(s, rig.Grip)), now);
        // Drawn from the earlier pose to the present one, so the trail ends where the blade now
        // is.
        if (now.Swept is { } before)
            s.Trail(Soul, now.Strength, Sweep(before, now.Pose));
    }

    static void Gown(Solids s, Rig rig, Moment now)
    {
        var hem = rig.Hips - V(0, 0.5f, 0.06f);
        s.Part().Cone(hem, rig.Chest - V(0, 0.2f, 0), 0.5f, 0.42f, Robe);
        for (var i = 0; i < 11; i++)
        {
            // Eleven strips fan from -2.1 to 2.1 radians, with 0 at the front, so the tatters
            // leave a gap at the back. Their lengths repeat in threes through i % 3.
            var (sin, cos) = MathF.SinCos(-2.1f + i * 0.42f);
            var sway = 0.07f * Wave(now.Time, 0.13f * i);
            s.Part()
                .Cone(
                    hem + V(0.36f * sin, 0.12f, 0.3f * cos),
                    hem + V((0.64f + sway) * sin, -0.42f - 0.16f * (i % 3), 0.46f * cos + sway),
                    0.19f,
                    0.015f,
                    i % 4 == 1 ? Lining : Robe
                );
        }
        // Mist takes the place of the feet.
        for (var i = 0; i < 5; i++)
        {
            // Five puffs, a fifth of a cycle apart, sink and shrink. The remainder sends a
            // finished puff back to the start, and Time 0 and 1 give the same set, so loops show
            // no seam.
            var at = (now.Time + i * 0.2f) % 1;
            s.Part().Ball(hem + V(0.55f * Wave(0.2f * i), -0.35f - 0.35f * at, 0.15f), 0.13f * (1 - at), Soul).Glow(2);
        }
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Cone(V(-0.46f, 0.04f, 0), V(0.46f, 0.04f, 0), 0.27f, 0.27f, Robe);
        foreach (var side in (int[])[-1, 1])
            chest
                .Part()
                .Cloth(
                    V(side * 0.3f, 0, 1),
                    Lining,
                    (V(side * 0.34f, 0.16f, 0.24f), 0.1f),
                    (V(side * 0.38f, -0.5f, 0.36f), 0.12f),
                    (V(side * 0.44f, -1.2f, 0.44f), 0.07f)
                );
    }

    static void Ribs(Solids s, Rig rig, Moment now)
    {
        var cage = s.Part().At(rig.Chest + V(0, -0.38f, 0.24f).Turned(rig.ChestTurn), rig.ChestTurn);
        cage.Egg(V(0, 0, 0), V(0.3f, 0.38f, 0.18f), Robe).Lit(-0.6f);
        // The light grows with Soul: its half-width term is 0.158 at rest and 0.2 at Soul = 1. It
        // sits behind the bones drawn next, which therefore stand out against it.
        cage.Part().Egg(V(0, -0.02f, 0.16f), V(0.14f + 0.06f * now.Soul, 0.19f + 0.08f * now.Soul, 0.09f), Soul).Glow(now.Soul > 0.7f ? 5 : 4);
        for (var i = 0; i < 4; i++)
        {
            foreach (var side in (int[])[-1, 1])
                cage.Part()
                    .Cone(V(side * 0.04f, 0.24f - 0.15f * i, 0.24f), V(side * (0.29f - 0.03f * i), 0.19f - 0.17f * i, 0.12f), 0.037f, 0.03f, Bone)
                    .NoShadow();
        }
        cage.Part().Cone(V(0, 0.3f, 0.23f), V(0, -0.24f, 0.25f), 0.035f, 0.03f, Bone).NoShadow();
    }

    static void Arms(Solids s, Rig rig)
    {
        // The second value is the side along x: the left arm is +1, the right -1.
        foreach (var (arm, side) in ((Limb, int)[])[(rig.LeftArm, 1), (rig.RightArm, -1)])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.24f, 0.2f, Robe);
            s.Cone(arm.Joint, Mix(arm.Joint, arm.End, 0.6f), 0.2f, 0.3f, Robe);
            // This band spans 0.55 to 0.66 of the forearm and covers the place at 0.6 where the
            // sleeve ends and the bare bone begins.
            s.Part().Cone(Mix(arm.Joint, arm.End, 0.55f), Mix(arm.Joint, arm.End, 0.66f), 0.27f, 0.24f, Lining);
            s.Part().Cone(Mix(arm.Joint, arm.End, 0.6f), arm.End, 0.07f, 0.06f, Bone);
            s.Part().Ball(arm.End, 0.13f, Bone);
            // Elbow and hand must not coincide, or there is no direction to normalize. The fingers
            // spread across this line and lean to the viewer so that they stay visible from any
            // arm angle.
            var along = Vector3.Normalize(arm.End - arm.Joint);
            foreach (var finger in (int[])[-1, 0, 1])
                s.Part()
                    .Cone(
                        arm.End,
                        arm.End + along * 0.1f + s.Viewer * 0.12f + Vector3.Normalize(Vector3.Cross(along, s.Viewer)) * finger * 0.1f,
                        0.05f,
                        0.035f,
                        Bone
                    )
                    .NoShadow();
            var plate = s.Part().At(arm.Root + V(side * 0.04f, 0.14f, 0).Turned(rig.ChestTurn), rig.ChestTurn);
            plate.Egg(V(0, 0, 0), V(0.3f, 0.2f, 0.3f), Rust);
            plate.Part().Cone(V(side * 0.1f, 0.1f, 0.04f), V(side * 0.34f, 0.42f, 0), 0.09f, 0.012f, Bone);
        }
    }

    static void Lantern(Solids s, Rig rig, Moment now)
    {
        var hook = rig.LeftArm.End - V(0, 0.1f, 0);
        // Offsets are in the figure's own axes and not the hand's, so the lantern hangs straight
        // down in every pose. Only this lower end swings; the hook stays at the hand.
        var at = hook + V(0.06f * Wave(now.Time, 0.2f), -0.62f, 0.08f);
        s.Part().Cone(hook, at + V(0, 0.3f, 0), 0.025f, 0.025f, Rust);
        s.Part().Drum(at + V(0, 0.2f, 0), at + V(0, 0.32f, 0), 0.2f, 0.06f, Rust);
        s.Part().Ball(at, 0.17f + 0.05f * now.Soul, Soul).Glow(now.Soul > 0.6f ? 5 : 4);
        s.Part().Drum(at - V(0, 0.26f, 0), at - V(0, 0.17f, 0), 0.16f, 0.2f, Rust);
        foreach (var (x, z) in ((float, float)[])[(-0.18f, 0.05f), (0.18f, 0.05f), (0, 0.2f)])
            s.Part().Cone(at + V(x, 0.2f, z), at + V(x, -0.18f, z), 0.025f, 0.025f, Rust).NoShadow();
    }

    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0.06f, -0.1f), V(0.46f, 0.5f, 0.42f), Robe);
        head.Cone(V(0, 0.34f, -0.18f), V(0.06f, 0.62f, -0.62f), 0.28f, 0.04f, Robe).Melt(0.1f);
        head.Part().Hoop(V(0, 0.04f, 0.14f), 0.37f, 0.08f, Lining, Turn(82));
        head.Part().Egg(V(0, 0.04f, 0.08f), V(0.33f, 0.36f, 0.24f), Robe).Lit(-0.8f);
        head.Part().Egg(V(0, 0.06f, 0.18f), V(0.26f, 0.27f, 0.24f), Bone);
        // Jaw lowers the chin by up to 0.09 at 1. The skull above is a separate solid and does not
        // move.
        head.Part().Egg(V(0, -0.21f - 0.09f * now.Jaw, 0.26f), V(0.16f, 0.1f, 0.13f), Bone);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.115f, 0.05f, 0.42f), Ink.Black, now.Pixels(5), now.Pixels(6), 0.25f);
            // Drawn after the black socket and slightly in front of it, so the spark shows inside.
            // The test is strict: the portrait's Soul of 0.6 still gets the dimmer eye.
            head.Pixels(V(side * 0.105f, 0.03f, 0.43f), Soul[now.Soul > 0.6f ? 5 : 4], now.Pixels(2), now.Pixels(now.Soul > 0.6f ? 4 : 3), 0.27f);
        }
        head.Pixels(V(0, -0.08f, 0.43f), Ink.Black, now.Pixels(2), now.Pixels(2), 0.25f);
        foreach (var x in (float[])[-0.08f, 0, 0.08f])
            head.Pixels(V(x, -0.165f, 0.42f), Ink.Black, 1, now.Pixels(2), 0.25f);
    }

    /// <summary>
    /// Works in the scythe's own space: the hand is at the origin, y runs along the shaft and the
    /// blade reaches towards -x.
    /// </summary>
    static void Scythe(Solids scythe, Moment now)
    {
        scythe.Cone(V(0, -1.35f, 0), V(0, 1.5f, 0), 0.055f, 0.065f, Rust);
        scythe.Part().Cone(V(0, -0.1f, 0), V(0, 0.16f, 0), 0.08f, 0.08f, Lining);
        scythe.Part().Ball(V(0, -1.38f, 0), 0.09f, Bone);
        // Three pieces form the curve. Each starts a little inside the previous one and at its end
        // width (0.21, then 0.15), which hides the joints.
        scythe.Part().Blade(V(0.1f, 1.42f, 0), V(-0.5f, 1.56f, 0), V(0, 0, 1), 0.2f, 0.21f, Steel, 0.05f);
        scythe.Blade(V(-0.46f, 1.55f, 0), V(-0.95f, 1.34f, 0), V(0, 0, 1), 0.21f, 0.15f, Steel, 0.05f);
        scythe.Blade(V(-0.92f, 1.36f, 0), V(-1.3f, 0.86f, 0), V(0, 0, 1), 0.15f, 0.012f, Steel, 0.05f).Lit(0.1f + now.Glint);
        // A small skull where the blade meets the shaft.
        scythe.Part().Ball(V(0, 1.42f, 0.06f), 0.15f, Bone);
        foreach (var x in (float[])[-0.055f, 0.055f])
            scythe.Pixels(V(x, 1.43f, 0.2f), Soul[now.Glint > 0.5f ? 5 : 3], now.Pixels(2), now.Pixels(2), 0.2f);
        // What follows is the star at the tip: four long rays and four short diagonal ones.
        if (now.Glint < 1)
            return;
        var tip = V(-1.2f, 1.05f, 0.2f);
        foreach (
            var (x, y) in ((float, float)[])
                [(0.42f, 0), (-0.42f, 0), (0, 0.42f), (0, -0.42f), (0.15f, 0.15f), (-0.15f, -0.15f), (0.15f, -0.15f), (-0.15f, 0.15f)]
        )
            scythe.Part().Cone(tip, tip + V(x, y, 0), 0.09f, 0.012f, Soul).Glow(5);
    }

    /// <summary>
    /// Rebuilds the rig at 15 points between the poses and returns the inner and outer edge of the
    /// blade's path. Mixing poses, not end points, makes the path bend as the arm does.
    /// </summary>
    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to)
    {
        const int steps = 14;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Gaunt, Pose.Mix(from, to, (float)step / steps));
                    // The edges end up 0.85 and 1.7 along the grip from the hand, which takes in
                    // the blade's height of 0.86 to 1.56 in Scythe.
                    var blade = rig.RightArm.End + rig.Grip * 1.35f;
                    return (blade - rig.Grip * 0.5f, blade + rig.Grip * 0.35f);
                }),
        ];
    }

    /// <summary>
    /// Gives the turn that lays the shaft along the grip and shows the blade's flat side to the
    /// viewer. It needs a direction of length 1 that does not point straight at the viewer, since
    /// the cross product would then be zero.
    /// </summary>
    static Quaternion Upright(Solids s, Vector3 along)
    {
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        var flat = Vector3.Cross(across, along);
        // The rows are where x, y and z go: y to the shaft's direction, z to the side nearest the
        // viewer, x across both.
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(across.X, across.Y, across.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1)
        );
    }
}
