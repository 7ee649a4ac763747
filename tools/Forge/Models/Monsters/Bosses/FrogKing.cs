/*
 * Models a giant crowned frog out of simple solids and registers its animation clips. Plan names
 * each clip and gives it a callback; apart from the rolling clip, every callback turns the clip
 * time into a Moment, a small record of pose values, and hands it to Build. Build sets up nested
 * coordinate spaces and passes the same Moment to the methods that add legs, cape, trunk, arms and
 * head. Looping poses are computed from time, while one-off clips step through the static pose
 * arrays, so the frame numbers in Plan's cues are positions in those arrays. Static fields are
 * initialised from top to bottom, so an array or table must stay below whatever it reads.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A giant frog with a crown, the king of the mire.</summary>
public sealed class FrogKing : Monster
{
    const int Croak = 11075;
    const int Vomit = 11073;
    /// <summary>
    /// Used for the frog's own bite and tongue strikes; the clip named koro_king_hit plays Land
    /// instead.
    /// </summary>
    const int Hit = 11074;
    const int Land = 11009;

    /// <summary>
    /// Solids are drawn directly with these ramps and a recolouring swaps one ramp for another, so
    /// a part changes colour only if its ramp is named as a From. Belly and Tongue appear in no
    /// pair and look the same in each variation.
    /// </summary>
    static readonly Ramp Back = new("mire back", 0x0e3444, 0x14585c, 0x1f8864, 0x5cbc5c, 0xbcec74);
    static readonly Ramp Belly = new("mire belly", 0x5c5444, 0x94885c, 0xc8b878, 0xeee4a0, 0xfffcd8);
    static readonly Ramp Robe = new("king's robe", 0x3c1038, 0x741c4c, 0xb0304c, 0xe05c4c, 0xfca47c);
    static readonly Ramp Tongue = new("tongue", 0x58183c, 0x9c2c54, 0xdc5474, 0xf88c98, 0xffccc8);
    static readonly Ramp Ice = new("winter back", 0x1c2c64, 0x2c54a0, 0x4890d0, 0x84ccf0, 0xdcf8ff);
    static readonly Ramp Ochre = new("ochre back", 0x4c2034, 0x8c3c34, 0xcc702c, 0xf0ac3c, 0xffe48c);

    /// <summary>
    /// Shared by Kin and Plan, so an edit here changes the colours of number 156 and of the second
    /// variation together. It must stay below Back, Robe and Ice, or it would capture them before
    /// they are set.
    /// </summary>
    static readonly (Ramp From, Ramp To)[] Winter = [(Back, Ice), (Robe, Purple)];

    public override int Number => 76;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(156, Winter)];

    protected override int Width => 288;
    protected override int Height => 256;
    protected override int PivotY => 176;

    /// <summary>
    /// The empty parameter list gives the struct a constructor that runs the initialisers below, so
    /// new Moment starts awake and at size 1. default(Moment), or an unfilled array element, skips
    /// them and has closed eyes and size 0.
    /// </summary>
    readonly record struct Moment()
    {
        /// <summary>How much taller, and therefore slimmer, the body is than at rest.</summary>
        public float Stretch { get; init; }

        /// <summary>The height above the ground.</summary>
        public float High { get; init; }
        /// <summary>
        /// 0 is shut and 1 is the widest any pose uses. Head draws a closed lip line up to 0.08 and
        /// an open mouth above that, so the 0.05 in Hops still shows the line while the 0.12 of the
        /// angry idle opens it.
        /// </summary>
        public float Mouth { get; init; }

        /// <summary>How far the throat and the cheeks are inflated.</summary>
        public float Cheeks { get; init; }
        public bool Awake { get; init; } = true;
        public bool Cross { get; init; }
        public bool Tears { get; init; }

        /// <summary>The hind legs: 0 folded, 1 stretched out behind.</summary>
        public float Legs { get; init; }

        /// <summary>The hands' offset from their resting position: forwards and upwards.</summary>
        public Vector3 Hands { get; init; }

        /// <summary>How far the tongue hangs out, in units.</summary>
        public float Lick { get; init; }
        /// <summary>
        /// Rotation in degrees about the body's x, y and z axes. The strikes use a positive X and
        /// the wind-ups before them a negative one. Legs and arms ignore it, because Build attaches
        /// them to the untilted root.
        /// </summary>
        public Vector3 Tilt { get; init; }
        /// <summary>
        /// Read only by Head to move the tears, so a pose without Tears can leave it at 0.
        /// </summary>
        public float Time { get; init; }
        public float Size { get; init; } = 1;

        /// <summary>
        /// Scales a pixel count by Size but never lets it vanish. At the portrait's 0.45, 16
        /// becomes 7 and 3 becomes 1, while 1 would round to 0 and is held at 1.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    public override Picture Portrait()
    {
        // The scale is needed twice: s.At shrinks the solids, and Moment.Size shrinks the pixel
        // counts of the painted details, which are plain numbers passed to Pixels.
        const float size = 0.45f;
        return Shoot(s => Build(s.At(V(0, 0, 0), null, size), new Moment { Size = size }));
    }

    protected override void Plan()
    {
        Variation((Back, Ochre), (Robe, Navy));
        Variation(Winter);
        Loop("koro_king_idle", 8, 9, (s, t) => Build(s, Rest(t)));
        // The with expression keeps Rest's breathing, blink and Time and replaces only the values
        // named, so a change to Rest also reaches this clip and the crying one.
        Loop("koro_king_idle_anger", 8, 6, (s, t) => Build(s, Rest(t) with { Cross = true, Cheeks = 0.5f + 0.4f * Wave(t), Mouth = 0.12f }));
        // Steps takes one value for each moment, here eight for the eight entries of Die. Cues
        // count from 0, so Land and the shake fall on Die[5], where the swollen body collapses.
        // Adding or removing a pose means updating both.
        Play("koro_king_death", Die).Steps(8, 10, 10, 10, 10, 12, 14, 40).Plays(5, Land).Shake(5, 2);
        Loop("koro_king_jump", 8, 5, (s, t) => Build(s, Hops(t))).Plays(6, 11005).Shake(6, 1);
        // Time has to come through from Rest, since the tears take their position from it.
        Loop("koro_king_cry", 8, 7, (s, t) =>
            Build(s, Rest(t) with { Awake = false, Tears = true, Mouth = 0.5f + 0.3f * Wave(t * 2), Stretch = 0.05f * Wave(t * 2) })
        );
        // Frame 3 is the forward snap, with the mouth still open, and carries the damage, sound,
        // hit and shake together. The lunge is set separately for frames 3, 4 and 5, so moving the
        // strike in Bite means moving all of these cues.
        Play("koro_king_bite", Bite)
            .Steps(8, 9, 22, 4, 4, 14, 9)
            .On(3, "DoDamage")
            .Plays(3, Hit)
            .Hits(3, 0, -0.75f, 1.05f)
            .Lunges(3, 0, -0.45f)
            .Lunges(4, 0, -0.5f)
            .Lunges(5, 0, -0.25f)
            .Shake(3, 1);
        Play("koro_king_bad_breath_charge", Gulp).Steps(9, 9, 9, 14);
        Loop("koro_king_bad_breath", 6, 5, (s, t) => Build(
                s,
                new Moment
                {
                    Mouth = 1,
                    Cross = true,
                    Stretch = -0.06f,
                    Cheeks = 0.3f + 0.1f * Wave(t * 2),
                }
            ));
        // The range copies the first three poses of Gulp, matching the three steps and leaving out
        // the fullest one.
        Play("koro_king_bile_spit_start", Gulp[..3]).Steps(8, 9, 12);
        Play("koro_king_bile_spit", Spit).Steps(8, 9, 16, 4, 10, 8).On(3, "SpawnBile").Plays(3, Croak);
        Play("koro_king_roleout_start", Curl).Steps(8, 8, 9, 16).Plays(0, Croak);
        Loop("koro_king_roleout", 8, 3, (s, t) => Roll(s, t));
        Play("koro_king_tongue_lash", Lash).Steps(8, 9, 20, 3, 4, 6, 12, 9).On(4, "DoDamage").Plays(3, Hit).Hits(4, 0, -1.1f, 0.85f).Shake(4, 1);
        // The tongue is not drawn in this clip: no pose in Long sets Lick. Frame 4 only opens the
        // mouth, raises StartTongue and has the largest step value, 60.
        Play("koro_king_tongue_lash_long", Long).Steps(8, 9, 9, 26, 60, 9).On(4, "StartTongue").Plays(4, Hit);
        Play("koro_king_vomit", Retch).Steps(9, 9, 9, 9, 18, 6, 20, 10, 9).On(5, "VomitSpawn").Plays(5, Vomit).Shake(5, 1);
        Play(
                "koro_king_hit",
                new Moment
                {
                    Stretch = -0.2f,
                    Awake = false,
                    Mouth = 0.8f,
                    Legs = 0.6f,
                    Hands = V(0.3f, 0.5f, 0),
                },
                new Moment
                {
                    High = 0.3f,
                    Awake = false,
                    Mouth = 1,
                    Legs = 1,
                    Hands = V(0.4f, 0.9f, 0),
                    Tilt = V(-25, 0, 10),
                },
                new Moment
                {
                    High = 0.35f,
                    Awake = false,
                    Mouth = 1,
                    Legs = 1,
                    Hands = V(0.4f, 0.9f, 0),
                    Tilt = V(-30, 0, -10),
                }
            )
            .Steps(5, 9, 30)
            .Plays(0, Land);
    }

    /// <summary>
    /// Makes one frame per moment and maps time back to an index by rounding. With seven moments, t
    /// = 0.5 gives 0.5 * 6 = 3. Rounding rather than truncating keeps a value such as 2.9999 from
    /// falling back to the previous pose.
    /// </summary>
    Clip Play(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));

    /// <summary>
    /// The eyes close while t is from 0.8 to 0.9 inclusive. With eight frames spaced evenly from 0,
    /// only the last, at 0.875, would blink; another frame count could miss the window altogether.
    /// </summary>
    static Moment Rest(float t) =>
        new()
        {
            Stretch = 0.025f * Wave(t),
            Cheeks = 0.25f + 0.25f * Wave(t, -0.2f),
            Time = t,
            Awake = t is < 0.8f or > 0.9f,
        };

    static Moment Hops(float t)
    {
        // The frog is airborne from t = 0.2 to 0.85, and that span of 0.65 is rescaled to 0..1 for
        // Hop, so t = 0.525 is halfway. Outside it up is 0, which selects the squashed crouch with
        // folded legs below.
        var up = t < 0.2f || t > 0.85f ? 0 : Hop((t - 0.2f) / 0.65f);
        // In the air, stretch and legs fade with 1 - t, so the body is longest just after
        // take-off: at t = 0.25 the legs are 0.75 extended, at 0.75 only 0.25.
        return new Moment
        {
            High = 0.75f * up,
            Stretch = up > 0 ? 0.14f * (1 - t) : -0.16f,
            Legs = up > 0 ? 1 - t : 0,
            Hands = V(0.1f, 0.4f * up, 0.1f * up),
            Cheeks = 0.2f,
            Mouth = 0.05f,
            Time = t,
        };
    }

    static readonly Moment[] Bite =
    [
        new() { Stretch = -0.08f, Cross = true },
        new()
        {
            Stretch = 0.08f,
            Cross = true,
            Mouth = 0.5f,
            Tilt = V(-10, 0, 0),
        },
        new()
        {
            Stretch = 0.14f,
            Cross = true,
            Mouth = 1,
            Tilt = V(-18, 0, 0),
            Hands = V(0.25f, 0.5f, 0),
        },
        new()
        {
            Stretch = -0.1f,
            Cross = true,
            Mouth = 1,
            Tilt = V(24, 0, 0),
            Legs = 0.7f,
        },
        new()
        {
            Stretch = -0.14f,
            Awake = false,
            Mouth = 0,
            Cheeks = 0.8f,
            Tilt = V(22, 0, 0),
            Legs = 0.6f,
        },
        new()
        {
            Stretch = -0.06f,
            Cheeks = 0.6f,
            Tilt = V(8, 0, 0),
        },
        new() { Cheeks = 0.2f },
    ];

    /// <summary>
    /// Shared by three clips: the breath charge uses all four poses, the bile start the first
    /// three, and Spit reuses three of them. The cheeks grow from 0 to 1.6 as the body leans
    /// further back.
    /// </summary>
    static readonly Moment[] Gulp =
    [
        new()
        {
            Stretch = 0.06f,
            Mouth = 0.4f,
            Tilt = V(-8, 0, 0),
        },
        new()
        {
            Stretch = 0.1f,
            Cheeks = 0.8f,
            Cross = true,
            Tilt = V(-12, 0, 0),
        },
        new()
        {
            Stretch = 0.1f,
            Cheeks = 1.3f,
            Cross = true,
            Tilt = V(-14, 0, 2),
        },
        new()
        {
            Stretch = 0.12f,
            Cheeks = 1.6f,
            Cross = true,
            Tilt = V(-16, 0, -2),
        },
    ];

    /// <summary>
    /// Must stay below Gulp, whose elements are copied in when this array is initialised. Gulp[2]
    /// is skipped, so the cheeks jump from 0.8 to 1.6 before frame 3 opens the mouth, where Plan
    /// attaches SpawnBile.
    /// </summary>
    static readonly Moment[] Spit =
    [
        Gulp[0],
        Gulp[1],
        Gulp[3],
        new()
        {
            Stretch = -0.12f,
            Cross = true,
            Mouth = 0.8f,
            Tilt = V(16, 0, 0),
            Lick = 0.15f,
        },
        new()
        {
            Stretch = -0.06f,
            Mouth = 0.4f,
            Tilt = V(10, 0, 0),
        },
        new() { Cheeks = 0.2f },
    ];

    /// <summary>
    /// Tucks the frog in by tilting it up to 34 degrees and drawing the hands back by 0.5. Roll
    /// takes no Moment, so nothing set here carries over into the ball.
    /// </summary>
    static readonly Moment[] Curl =
    [
        new()
        {
            Stretch = -0.08f,
            Cross = true,
            Cheeks = 0.4f,
        },
        new()
        {
            Stretch = -0.14f,
            Cross = true,
            Cheeks = 0.7f,
            Hands = V(0, 0, -0.3f),
        },
        new()
        {
            Stretch = -0.16f,
            Cross = true,
            Cheeks = 0.9f,
            Hands = V(-0.1f, 0.1f, -0.4f),
            Tilt = V(20, 0, 0),
        },
        new()
        {
            Stretch = -0.2f,
            Cross = true,
            Cheeks = 1,
            Hands = V(-0.1f, 0.1f, -0.5f),
            Tilt = V(34, 0, 0),
        },
    ];

    /// <summary>
    /// The Y tilt winds up to 30 degrees and then sweeps through to -22 while the tongue is out.
    /// Lick peaks at 1.7 in frame 4, the one carrying DoDamage.
    /// </summary>
    static readonly Moment[] Lash =
    [
        new()
        {
            Stretch = -0.05f,
            Cheeks = 0.5f,
            Cross = true,
        },
        new()
        {
            Stretch = 0.06f,
            Cheeks = 0.9f,
            Cross = true,
            Tilt = V(-10, 20, 0),
        },
        new()
        {
            Stretch = 0.08f,
            Cheeks = 1.1f,
            Cross = true,
            Tilt = V(-14, 30, 0),
        },
        new()
        {
            Stretch = -0.04f,
            Mouth = 0.8f,
            Cross = true,
            Tilt = V(6, 10, 0),
            Lick = 0.9f,
        },
        new()
        {
            Stretch = -0.08f,
            Mouth = 0.9f,
            Cross = true,
            Tilt = V(12, -6, 0),
            Lick = 1.7f,
        },
        new()
        {
            Stretch = -0.06f,
            Mouth = 0.8f,
            Cross = true,
            Tilt = V(10, -22, 0),
            Lick = 1.2f,
        },
        new() { Mouth = 0.4f, Lick = 0.4f },
        new() { Cheeks = 0.4f },
    ];

    static readonly Moment[] Long =
    [
        new()
        {
            Stretch = -0.05f,
            Cheeks = 0.5f,
            Cross = true,
        },
        new()
        {
            Stretch = 0.06f,
            Cheeks = 0.9f,
            Cross = true,
            Tilt = V(-10, 0, 0),
        },
        new()
        {
            Stretch = 0.1f,
            Cheeks = 1.2f,
            Cross = true,
            Tilt = V(-14, 0, 2),
        },
        new()
        {
            Stretch = 0.12f,
            Cheeks = 1.5f,
            Cross = true,
            Tilt = V(-18, 0, -2),
        },
        new()
        {
            Stretch = -0.1f,
            Mouth = 1,
            Cross = true,
            Tilt = V(12, 0, 0),
            Legs = 0.3f,
        },
        new() { Cheeks = 0.4f },
    ];

    /// <summary>
    /// The body alternates between tall and squashed while the cheeks fill from 0.6 to 1.8. Frame 5
    /// then drops them to 0 and opens the mouth, in step with the VomitSpawn cue.
    /// </summary>
    static readonly Moment[] Retch =
    [
        new()
        {
            Stretch = 0.04f,
            Awake = false,
            Cheeks = 0.6f,
            Hands = V(-0.2f, 0.5f, 0),
        },
        new()
        {
            Stretch = -0.1f,
            Awake = false,
            Cheeks = 1,
            Hands = V(-0.2f, 0.5f, 0),
        },
        new()
        {
            Stretch = 0.08f,
            Cheeks = 1.2f,
            Hands = V(-0.2f, 0.5f, 0),
        },
        new()
        {
            Stretch = -0.1f,
            Awake = false,
            Cheeks = 1.5f,
            Hands = V(-0.2f, 0.5f, 0),
        },
        new()
        {
            Stretch = 0.14f,
            Cheeks = 1.8f,
            Tilt = V(-16, 0, 0),
        },
        new()
        {
            Stretch = -0.16f,
            Awake = false,
            Mouth = 1,
            Tilt = V(26, 0, 0),
            Lick = 0.3f,
        },
        new()
        {
            Stretch = -0.1f,
            Awake = false,
            Mouth = 1,
            Tilt = V(22, 0, 0),
            Lick = 0.35f,
        },
        new()
        {
            Mouth = 0.4f,
            Tilt = V(8, 0, 0),
            Lick = 0.2f,
        },
        new() { Cheeks = 0.2f },
    ];

    /// <summary>
    /// Frames 3 and 4 swell the cheeks to 2 before frame 5 empties them. The last three poses sink
    /// gradually from -0.24 to -0.3, leaving the body at 0.7 of its resting height.
    /// </summary>
    static readonly Moment[] Die =
    [
        new()
        {
            Stretch = 0.16f,
            Mouth = 1,
            Hands = V(0.4f, 0.9f, 0),
            Tilt = V(-14, 0, 0),
        },
        new()
        {
            Stretch = -0.06f,
            Mouth = 0.7f,
            Awake = false,
            Tilt = V(0, 0, 12),
        },
        new()
        {
            Stretch = 0.04f,
            Mouth = 0.6f,
            Awake = false,
            Tilt = V(0, 0, -12),
        },
        new()
        {
            Stretch = 0.12f,
            Cheeks = 1.4f,
            Tilt = V(-12, 0, 6),
        },
        new()
        {
            Stretch = 0.2f,
            Cheeks = 2,
            Tilt = V(-18, 0, -4),
        },
        new()
        {
            Stretch = -0.24f,
            Mouth = 0.9f,
            Awake = false,
            Lick = 0.6f,
            Legs = 0.9f,
            Tilt = V(8, 0, 0),
        },
        new()
        {
            Stretch = -0.28f,
            Mouth = 0.6f,
            Awake = false,
            Lick = 0.8f,
            Legs = 1,
            Tilt = V(8, 0, 0),
        },
        new()
        {
            Stretch = -0.3f,
            Mouth = 0.5f,
            Awake = false,
            Lick = 0.8f,
            Legs = 1,
            Tilt = V(8, 0, 0),
        },
    ];

    /// <summary>The frog king rolled up into a ball, turning head over heels.</summary>
    static void Roll(Solids s, float t)
    {
        // One full turn per loop makes the end meet the start. The centre at 1.05 holds the 1.02
        // ball just clear of the ground. The wind streaks are added to s rather than ball, so they
        // stay upright, and they run three whole cycles per loop, offset by 0.4 from each other.
        var ball = s.At(V(0, 1.05f, 0), Turn(360 * t));
        ball.Ball(V(0, 0, 0), 1.02f, Back);
        ball.Part().Egg(V(0, 0.1f, 0.3f), V(0.8f, 0.82f, 0.78f), Belly);
        foreach (var side in (int[])[-1, 1])
        {
            ball.Part().Ball(V(side * 0.52f, 0.84f, 0.3f), 0.27f, Back);
            ball.Part().Egg(V(side * 0.86f, -0.3f, 0.3f), V(0.34f, 0.55f, 0.5f), Back);
            ball.Part().Cone(V(side * 0.8f, 0.2f, 0.5f), V(side * 0.4f, 0, 1f), 0.16f, 0.14f, Back);
            ball.Part().Egg(V(side * 0.5f, -0.6f, 0.86f), V(0.26f, 0.3f, 0.16f), Belly);
        }
        foreach (var (x, y, z) in ((float, float, float)[])[(0.3f, 0.3f, -0.95f), (-0.4f, -0.1f, -0.92f), (0.1f, -0.6f, -0.82f), (-0.2f, 0.7f, -0.7f)])
            ball.Part().Ball(V(x, y, z), 0.15f, Back).Lit(-0.25f);
        Crown(ball.At(V(0, 1.05f, 0.05f)));
        // Streaks of wind above the rolling body.
        for (var i = 0; i < 3; i++)
            s.Part()
                .Cone(
                    V(-0.7f + 0.7f * i, 1.75f + 0.3f * ((t * 3 + i * 0.4f) % 1), -0.6f),
                    V(-0.7f + 0.7f * i, 2.3f + 0.5f * ((t * 3 + i * 0.4f) % 1), -0.9f),
                    0.05f,
                    0.01f,
                    White
                )
                .Glow(4);
    }

    static void Build(Solids s, Moment now)
    {
        // Width moves against height at a little under half the rate, to suggest a constant bulk:
        // a stretch of 0.2 gives 1.2 tall and 0.91 wide, and -0.3 gives 0.7 and 1.135.
        var (tall, wide) = (1 + now.Stretch, 1 - 0.45f * now.Stretch);
        var root = s.At(V(0, now.High, 0));
        HindLegs(root, now);
        // Tilt pivots at 0.25 above the root and carries cape, trunk and head. Legs and arms hang
        // from root, so they rise with High but stay planted when the body leans.
        var body = root.At(V(0, 0.25f, 0), Turn(now.Tilt.X, now.Tilt.Y, now.Tilt.Z));
        Cape(body, now, tall, wide);
        Trunk(body, now, tall, wide);
        Arms(root, now, tall, wide);
        // The head's anchor scales with tall to stay on top of the trunk. Head itself receives
        // only wide, so its features keep their height when the body stretches.
        Head(body.Part().At(body.Snap(V(0, 1.34f * tall, 0.3f)), null), now, wide);
    }

    static void HindLegs(Solids s, Moment now)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var hip = V(side * 0.8f, 0.5f, -0.2f);
            // Knee and foot each blend between a folded position in front of the hip and a
            // stretched one behind it, so Legs = 0.5 lands midway. The side factor of -1 or 1
            // mirrors the whole leg.
            var knee = Mix(V(side * 1.38f, 0.78f, 0.25f), V(side * 1.2f, 0.2f, -0.7f), now.Legs);
            var foot = Mix(V(side * 1.2f, 0.08f, 0.5f), V(side * 1.55f, -0.35f, -1.1f), now.Legs);
            s.Part().Cone(hip, knee, 0.48f, 0.34f, Back);
            s.Part().Cone(knee, foot, 0.27f, 0.17f, Back);
            Toes(s, foot, side, 0.42f);
            s.Part().Ball(Mix(hip, knee, 0.6f) + V(side * 0.12f, 0.34f, 0.1f), 0.1f, Back).Lit(-0.25f);
        }
    }

    static void Toes(Solids s, Vector3 foot, int side, float length)
    {
        foreach (var toe in (int[])[-1, 0, 1])
        {
            // The middle toe reaches the full length and the outer two 0.1 less, so feet get 0.42
            // and 0.32 and hands 0.26 and 0.16. The toes point along z however the limb is posed,
            // and side shifts them slightly outwards.
            var tip = foot + V(side * 0.08f + 0.24f * toe, -0.02f, length - 0.1f * Math.Abs(toe));
            s.Part().Cone(foot, tip, 0.1f, 0.06f, Back);
            s.Ball(tip, 0.1f, Belly);
        }
    }

    static void Cape(Solids body, Moment now, float tall, float wide)
    {
        body.Part().Egg(V(0, 0.92f * tall, -0.36f), V(1.16f * wide, 0.86f * tall, 0.74f), Robe);
        for (var i = -4; i <= 4; i++)
        {
            // The fur hem runs around the back in nine balls, through about 96 degrees to either
            // side. Its height ignores tall, so the hem stays level while the robe above
            // stretches.
            var (sin, cos) = MathF.SinCos(0.42f * i);
            body.Part().Ball(V(1.12f * wide * sin, 0.14f + 0.05f * MathF.Abs(i), -0.4f - 0.62f * cos + 0.3f), 0.19f, White);
        }
        foreach (var side in (int[])[-1, 1])
        {
            // Trims the front edges from the shoulder, at x 0.98 and z 0.12, down and forwards to
            // the chest, at x 0.65 and z 0.72.
            for (var i = 0; i < 4; i++)
                body.Part().Ball(V(side * (0.98f - 0.11f * i) * wide, (1.16f - 0.12f * i) * tall, 0.12f + 0.2f * i), 0.17f, White);
        }
    }

    static void Trunk(Solids body, Moment now, float tall, float wide)
    {
        body.Part().Egg(V(0, 0.62f * tall, 0.05f), V(1.08f * wide, 0.74f * tall, 0.88f), Back);
        body.Part().Egg(V(0, 0.5f * tall, 0.32f), V(0.86f * wide, 0.62f * tall, 0.72f), Belly);
        for (var i = 0; i < 3; i++)
            body.Pixels(V(0, (0.28f + 0.17f * i) * tall, 1.05f), Belly[2], now.Pixels(16 - 3 * i), 1, 0.4f);
        // A chain of office with a coin.
        for (var i = -4; i <= 4; i++)
            body.Part().Ball(V(0.19f * wide * i, (0.78f + 0.022f * i * i) * tall, 1.02f - 0.035f * i * i), 0.075f, Gold);
        body.Part().Drum(V(0, 0.62f * tall, 1.04f), V(0, 0.62f * tall, 1.13f), 0.17f, 0.17f, Gold);
        // Sits 0.02 in front of the coin's face at z 1.13, so the coin does not cover it.
        body.Pixels(V(0, 0.62f * tall, 1.15f), Robe[4], now.Pixels(3), now.Pixels(3), 0.3f);
    }

    static void Arms(Solids s, Moment now, float tall, float wide)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // The arms live in root space, so the body's 0.25 lift is added here by hand; it must
            // match the offset in Build or the shoulders leave the trunk.
            var shoulder = V(side * 0.88f * wide, 0.25f + 0.88f * tall, 0.42f);
            // X is mirrored, so a positive value spreads the hands and a negative one brings them
            // together. Y counts 1.6 times: Retch's (-0.2, 0.5, 0) puts them 0.64 from the middle
            // and 0.9 high.
            var hand = V(side * (0.84f + now.Hands.X), 0.1f + now.Hands.Y * 1.6f, 1.02f + now.Hands.Z);
            var elbow = Bend(shoulder, hand, 0.62f, 0.62f, V(side, 0.2f, -0.2f));
            s.Part().Cone(shoulder, elbow, 0.25f, 0.17f, Back);
            s.Part().Cone(elbow, hand, 0.18f, 0.13f, Back);
            s.Part().Hoop(Mix(elbow, hand, 0.7f), 0.14f, 0.045f, Gold);
            Toes(s, hand, side, 0.26f);
        }
    }

    static void Head(Solids head, Moment now, float wide)
    {
        var full = now.Cheeks;
        head.Egg(V(0, 0.1f, 0), V(0.98f * wide, 0.46f, 0.72f), Back);
        head.Part()
            .Egg(V(0, -0.2f - 0.26f * now.Mouth - 0.05f * full, 0.08f), V((0.9f + 0.05f * full) * wide, 0.24f + 0.14f * full, 0.66f + 0.08f * full), Belly);
        foreach (var side in (int[])[-1, 1])
        {
            // Above 0.7 a separate bulge appears on each side, starting at about 0.2 and reaching
            // 0.382 when Cheeks is 2. Below that only the throat swells.
            if (full > 0.7f)
                head.Part().Ball(V(side * 0.82f, -0.12f, 0.26f), 0.2f + 0.14f * (full - 0.7f), Back).Lit(0.1f);
            head.Part().Ball(V(side * 0.52f, 0.48f, 0.12f), 0.31f, Back);
            if (now.Awake)
            {
                head.Part().Ball(V(side * 0.53f, 0.5f, 0.24f), 0.235f, Gold);
                head.Pixels(V(side * 0.5f, 0.49f, 0.5f), Ink.Black, now.Pixels(5), now.Pixels(3), 0.3f);
            }
            else
            {
                head.Pixels(V(side * 0.53f, 0.42f, 0.46f), Ink.Black, now.Pixels(9), now.Pixels(1), 0.3f);
            }
            if (now.Cross)
                head.Part().Cone(V(side * 0.8f, 0.78f, 0.24f), V(side * 0.26f, 0.56f, 0.42f), 0.1f, 0.1f, Back).Lit(-0.1f);
            head.Pixels(V(side * 0.12f, 0.2f, 0.74f), Ink.Black, now.Pixels(2), 1, 0.3f);
            head.Part().Ball(V(side * 0.74f, 0.14f, 0.4f), 0.085f, Back).Lit(-0.25f);
            if (now.Tears)
            {
                // Each eye sheds two drops per loop, the left half a cycle apart from the right:
                // at Time 0.25 the right drop is at 0.5 and the left is back at 0. Two whole
                // cycles let the loop close without a jump.
                var drop = (now.Time * 2 + (side < 0 ? 0.5f : 0)) % 1;
                head.Part().Ball(V(side * (0.66f + 0.4f * drop), 0.42f + 0.5f * Hop(drop) - 0.4f * drop, 0.62f), 0.11f * (1 - 0.4f * drop), White).Glow(4);
            }
        }
        if (now.Mouth > 0.08f)
        {
            head.Part().Egg(V(0, -0.1f - 0.14f * now.Mouth, 0.42f), V(0.72f * wide, 0.06f + 0.27f * now.Mouth, 0.36f), Tongue).Lit(-0.9f);
            head.Part().Egg(V(0, -0.2f - 0.26f * now.Mouth, 0.56f), V(0.4f, 0.06f + 0.07f * now.Mouth, 0.26f), Tongue);
        }
        else
        {
            // Thirteen short dashes form the lips; the squared terms lift the corners by 0.162 and
            // bend them back around the face.
            for (var i = -6; i <= 6; i++)
                head.Pixels(V(0.125f * i * wide, -0.06f + 0.0045f * i * i, 0.8f - 0.011f * i * i), Ink.Black, now.Pixels(4), 1, 0.45f);
        }
        // Nothing here checks Mouth, so a pose that sets Lick must also open the mouth. For Lash's
        // 1.7 the tip lies 1.7 forward of the root and 0.595 below it.
        if (now.Lick > 0)
        {
            var root = V(0, -0.2f - 0.2f * now.Mouth, 0.6f);
            var tip = root + V(0, -0.35f * now.Lick, now.Lick);
            head.Part().Cone(root, tip, 0.17f, 0.14f, Tongue);
            head.Ball(tip, 0.22f, Tongue);
        }
        Crown(head.At(V(0.05f, 0.62f, 0.02f), Turn(-4, 0, -7)));
    }

    static void Crown(Solids crown)
    {
        crown.Part().Hoop(V(0, 0, 0), 0.3f, 0.075f, Gold);
        crown.Part().Egg(V(0, 0.06f, 0), V(0.25f, 0.18f, 0.25f), Robe);
        for (var i = 0; i < 7; i++)
        {
            // Spaces seven spikes evenly around the ring. The first has sine 0 and cosine 1, which
            // puts it at the front, and it alone gets the tongue-coloured jewel.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            crown.Part().Cone(V(0.3f * sin, 0.02f, 0.3f * cos), V(0.38f * sin, 0.36f, 0.36f * cos), 0.08f, 0.02f, Gold);
            crown.Part().Ball(V(0.39f * sin, 0.38f, 0.37f * cos), 0.055f, i == 0 ? Tongue : White);
        }
    }
}
