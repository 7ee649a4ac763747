/*
 * Draws the basilisk from solids for a given Moment, and mixes moments for the clips that are made
 * from keys. Build is the way in: above ground it calls Body, which draws tail, trunk, limbs, neck
 * and head; when partly buried it sinks the body, hides the ground below and adds the Mound. The
 * drawing methods are static and take what varies from the Moment, so a frame depends on no
 * earlier one. Positions have y pointing up and positive z towards the head.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A basilisk with a crown of horns, a belly for digging and a long tail.</summary>
public sealed partial class Basilisk : Monster
{
    /// <summary>
    /// The constants from here to LastCry are the numbers that the clips hand to Plays.
    /// </summary>
    const int Talk = 11068;
    const int Drain = 11069;
    const int Inhale = 11070;
    const int Bite = 11024;
    const int Swish = 11004;
    const int Slam = 11009;
    const int Dig = 3016;
    const int Tunnel = 11071;
    const int LastCry = 11007;

    static readonly Ramp Scales = new("basilisk scales", 0x15343c, 0x25603e, 0x4a9440, 0x94cc50, 0xe8f890);
    static readonly Ramp Belly = new("basilisk belly", 0x5a3a3a, 0x966848, 0xce9c58, 0xf2d080, 0xfff8c4);
    static readonly Ramp Crest = new("basilisk crest", 0x5a1038, 0xa02438, 0xe04c34, 0xfc8c44, 0xffd888);

    public override int Number => 81;

    protected override int Width => 256;
    protected override int Height => 256;
    protected override int PivotY => 136;

    /// <summary>
    /// The empty parameter list makes new() run the initialisers below. A default value would skip
    /// them and leave Size and Awake at 0.
    /// </summary>
    readonly record struct Moment()
    {
        /// <summary>
        /// Rise is not added to the head, the hands or the tail's end, so a pose that lifts the
        /// body has to place these itself.
        /// </summary>
        public Vector3 Head { get; init; } = V(0, 1.65f, 1.05f);
        /// <summary>
        /// Angles in degrees for Turn. A positive x tips the snout down, and Body takes 24 off it,
        /// so zero means a raised snout.
        /// </summary>
        public Vector3 Look { get; init; }
        public float Mouth { get; init; }

        /// <summary>How far the throat is inflated.</summary>
        public float Throat { get; init; }
        public Vector3 Tail { get; init; } = V(-1.5f, 0.9f, -0.4f);
        /// <summary>
        /// One vector serves both hands: x is mirrored for the other side.
        /// </summary>
        public Vector3 Hands { get; init; } = V(0.95f, 0.1f, 0.95f);
        public float Rise { get; init; }
        public float Crown { get; init; } = 0.6f;

        /// <summary>0 when the basilisk stands on the ground, 1 when it is completely buried.</summary>
        public float Buried { get; init; }
        public float Pace { get; init; }
        /// <summary>
        /// A number rather than a bool so that Mix can blend it; the eyes are open above 0.5.
        /// </summary>
        public float Awake { get; init; } = 1;
        public float Size { get; init; } = 1;

        /// <summary>
        /// Rounds halves to the even number and never returns less than 1. At Size 0.5, 5 gives 2,
        /// 3 gives 2 and 1 gives 1.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));

        /// <summary>
        /// A new property needs a line here, or mixed moments fall back to its default. Size is not
        /// mixed and so comes out as 1.
        /// </summary>
        public static Moment Mix(Moment a, Moment b, float t) =>
            new()
            {
                Head = Space.Mix(a.Head, b.Head, t),
                Look = Space.Mix(a.Look, b.Look, t),
                Mouth = float.Lerp(a.Mouth, b.Mouth, t),
                Throat = float.Lerp(a.Throat, b.Throat, t),
                Tail = Space.Mix(a.Tail, b.Tail, t),
                Hands = Space.Mix(a.Hands, b.Hands, t),
                Rise = float.Lerp(a.Rise, b.Rise, t),
                Crown = float.Lerp(a.Crown, b.Crown, t),
                Buried = float.Lerp(a.Buried, b.Buried, t),
                Pace = float.Lerp(a.Pace, b.Pace, t),
                Awake = float.Lerp(a.Awake, b.Awake, t),
            };
    }

    /// <summary>
    /// The factor in At shrinks the solids, while Size shrinks the exact pixels of the eyes; both
    /// must have the same value.
    /// </summary>
    public override Picture Portrait() => Shoot(s => Build(s.At(Vector3.Zero, null, 0.5f), Rest with { Size = 0.5f, Head = V(0, 2.1f, 0.8f) }));

    static void Build(Solids s, Moment now)
    {
        // The small threshold keeps a remainder left by mixing from drawing a mound around a
        // standing basilisk.
        if (now.Buried > 0.01f)
        {
            // Buried 0.5 lowers the body by 1.3. From 0.98 on it is skipped altogether, so the
            // pose no longer matters.
            var place = s.At(V(0, -2.6f * now.Buried, 0));
            if (now.Buried < 0.98f)
                Body(place, now);
            // Covers what has sunk below ground level; otherwise the lowered body would show
            // beneath the mound.
            s.Hide(ground => ground.Box(V(0, -3, 0), V(4, 3, 4), Leather));
            Mound(s, now);
            return;
        }
        Body(s, now);
    }

    static void Mound(Solids s, Moment now)
    {
        for (var i = 0; i < 14; i++)
        {
            // Fourteen steps of 0.449 make 6.286, about one full turn, so the lumps close into a
            // ring. The term i * 5 % 3 runs 0, 2, 1 and varies their size without randomness.
            var (sin, cos) = MathF.SinCos(i * 0.449f);
            var size = 0.2f + 0.07f * (i * 5 % 3) + 0.04f * Wave(now.Pace, i * 0.3f);
            s.Part().Ball(V(0.95f * sin, 0.02f, 0.8f * cos), size, i % 4 == 0 ? Stone : Leather);
        }
        // Closes the middle of the ring when the body is nearly or fully gone, and leaves two horn
        // tips showing.
        if (now.Buried > 0.9f)
        {
            s.Part().Egg(V(0, 0, 0), V(0.85f, 0.34f + 0.06f * Wave(now.Pace), 0.72f), Leather);
            s.Part().Cone(V(-0.1f, 0.2f, 0.1f), V(-0.1f, 0.62f, 0.12f), 0.1f, 0.02f, Crest);
            s.Part().Cone(V(0.18f, 0.2f, 0), V(0.2f, 0.5f, 0), 0.09f, 0.02f, Crest);
        }
    }

    static void Body(Solids s, Moment now)
    {
        Tail(s, now);
        var body = s.At(V(0, now.Rise, 0));
        foreach (var side in (int[])[-1, 1])
        {
            // The sides are half a cycle apart. The hind foot subtracts the step that the hand
            // adds, so diagonal limbs move together.
            var step = 0.22f * Wave(now.Pace, side * 0.25f);
            body.Part().Egg(V(side * 0.85f, 0.5f, -0.65f), V(0.4f, 0.5f, 0.55f), Scales);
            s.Part().Egg(V(side * 1.05f, 0.08f, -0.2f - step), V(0.26f, 0.14f, 0.4f), Scales);
            var hand = V(side * now.Hands.X, now.Hands.Y, now.Hands.Z + step);
            var shoulder = V(side * 0.7f, 0.85f + now.Rise, 0.35f);
            // Bend gets two lengths of 0.5 and a direction that pushes the elbow outwards and
            // back.
            var elbow = Bend(shoulder, hand, 0.5f, 0.5f, V(side, 0.2f, -0.5f));
            s.Part().Cone(shoulder, elbow, 0.25f, 0.19f, Scales);
            s.Part().Cone(elbow, hand, 0.2f, 0.17f, Scales);
            foreach (var finger in (int[])[-1, 0, 1])
                s.Part().Cone(hand + V(finger * 0.13f, 0, 0.08f), hand + V(finger * 0.2f, -0.06f, 0.34f), 0.075f, 0.012f, Bone);
        }
        body.Part().Egg(V(0, 0.72f, -0.25f), V(0.86f, 0.64f, 0.95f), Scales);
        for (var i = 0; i < 4; i++)
            body.Part().Egg(V(0, 0.42f + 0.2f * i, 0.42f + 0.04f * i), V(0.48f - 0.03f * i, 0.15f, 0.32f), Belly);

        // The neck is a curve from the shoulders to the nape, pulled towards lift. In Bitten the
        // head is at 0.7, which would put lift at 1.025; the minimum of 1.2 keeps the neck arched
        // over a low strike.
        Vector3 from = V(0, 1 + now.Rise, 0.25f),
            nape = now.Head + V(0, -0.02f, -0.22f),
            lift = V(now.Head.X * 0.3f, MathF.Max(1.2f, now.Head.Y * 0.75f + 0.5f), 0.2f);
        var at = from;
        for (var i = 1; i <= 6; i++)
        {
            var t = i / 6f;
            // Mixing two mixes gives a quadratic curve that starts at from and ends exactly at
            // nape when t is 1.
            var to = Mix(Mix(from, lift, t), Mix(lift, nape, t), t);
            var thick = 0.44f - 0.12f * t;
            s.Part().Cone(at, to, thick, thick - 0.02f, Scales).Melt(0.03f);
            // The throat's radius grows from about 0.6 to 1.1 times the neck's, so an inflated
            // throat bulges out past the scales.
            s.Part()
                .Cone(
                    Mix(at, to, 0.2f) + V(0, -0.04f, thick * 0.5f),
                    Mix(at, to, 0.8f) + V(0, -0.04f, thick * 0.5f),
                    thick * (0.62f + 0.5f * now.Throat),
                    thick * (0.6f + 0.5f * now.Throat),
                    Belly
                )
                .Lit(0.3f * now.Throat);
            s.Part().Cone(to + V(0, thick * 0.7f, -thick * 0.4f), to + V(0, thick + 0.3f * now.Crown, -thick * 0.8f), 0.1f, 0.012f, Crest);
            at = to;
        }
        Head(s.Part().At(s.Snap(now.Head), Turn(now.Look.X - 24, now.Look.Y, now.Look.Z)), now);
    }

    static void Tail(Solids s, Moment now)
    {
        Vector3 from = V(0, 0.55f + now.Rise, -0.95f),
            bend = V(now.Tail.X * 0.35f, 0.5f, -1.7f);
        var at = from;
        for (var i = 1; i <= 9; i++)
        {
            var t = i / 9f;
            var to = Mix(Mix(from, bend, t), Mix(bend, now.Tail, t), t);
            // Tapers from 0.46 on the first segment to 0.09 on the last, which ends at the bony
            // club.
            var thick = 0.42f * (1 - t) + 0.09f;
            s.Part().Cone(at, to, thick + 0.03f, thick, Scales).Lit(i % 2 == 0 ? -0.12f : 0);
            if (i is > 1 and < 9)
                s.Part().Cone(to + V(0, thick * 0.7f, 0), to + V(0, thick + 0.16f, -0.05f), 0.07f, 0.012f, Crest);
            at = to;
        }
        s.Part().Ball(now.Tail, 0.2f, Bone);
        foreach (var (x, y, z) in ((float, float, float)[])[(0.36f, 0.1f, 0.1f), (-0.36f, 0.1f, 0.1f), (0, 0.4f, 0), (0, -0.1f, 0.38f)])
            s.Part().Cone(now.Tail, now.Tail + V(x, y, z), 0.1f, 0.012f, Bone);
    }

    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0.1f, 0), V(0.42f, 0.34f, 0.42f), Scales);
        head.Cone(V(0, 0.06f, 0.26f), V(0, 0, 0.68f), 0.3f, 0.21f, Scales).Melt(0.06f);
        // The jaw hangs 8 degrees open when Mouth is 0 and 48 degrees when it is 1.
        var jaw = head.At(V(0, -0.1f, 0.08f), Turn(8 + 40 * now.Mouth));
        jaw.Part().Cone(V(0, -0.04f, 0.1f), V(0, -0.03f, 0.6f), 0.25f, 0.17f, Belly);
        if (now.Mouth > 0.15f)
            head.Part()
                .Cone(V(0, -0.12f - 0.08f * now.Mouth, 0.25f), V(0, -0.1f - 0.18f * now.Mouth, 0.58f), 0.13f + 0.09f * now.Mouth, 0.1f + 0.08f * now.Mouth, Red)
                .Lit(-0.5f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.17f, -0.06f, 0.66f), V(side * 0.18f, -0.26f, 0.7f), 0.055f, 0.012f, Bone).NoShadow();
            head.Part().Cone(V(side * 0.06f, 0.28f, 0.42f), V(side * 0.4f, 0.36f, 0.2f), 0.08f, 0.085f, Scales).Lit(0.1f);
            var eye = V(side * 0.24f, 0.2f, 0.42f);
            // The eye is layered: a black field, then a smaller fiery one and a pupil, each set
            // slightly further forward. Without the upper two it looks shut.
            head.Pixels(eye, Ink.Black, now.Pixels(5), now.Pixels(4), 0.28f);
            if (now.Awake > 0.5f)
            {
                head.Pixels(eye + V(0, 0, 0.01f), Fire[4], now.Pixels(4), now.Pixels(3), 0.3f);
                head.Pixels(eye + V(0, 0, 0.02f), Ink.Black, 1, now.Pixels(3), 0.32f);
            }
            head.Part().Blade(V(side * 0.36f, 0.02f, 0), V(side * (0.6f + 0.3f * now.Crown), 0.1f, -0.2f), V(0, 0.4f, 1), 0.22f, 0.02f, Crest, 0.05f);
        }
        // The square lowers the outer horns: at Crown 0.6 the middle tip stands at 0.82 and the
        // outermost at 0.58.
        for (var i = -2; i <= 2; i++)
            head.Part().Cone(V(0.14f * i, 0.36f, 0.02f), V(0.25f * i, 0.62f + 0.34f * now.Crown - 0.06f * i * i, -0.12f), 0.1f, 0.015f, Crest);
    }

    Clip Once(string name, int frames, params (float Time, Moment Moment)[] keys) => Once(name, frames, 6, (s, t) => Build(s, At(t, keys)));

    /// <summary>
    /// Needs at least one key, in rising order of time. Easing applies to each stretch between two
    /// keys, so the movement slows down at the keys. A time before the first key gives its moment,
    /// and one at or after the last key gives the last. Two equal times make a jump.
    /// </summary>
    static Moment At(float t, (float Time, Moment Moment)[] keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            var (from, to) = (keys[i - 1], keys[i]);
            if (t < to.Time)
                return Moment.Mix(from.Moment, to.Moment, InOut(Math.Clamp((t - from.Time) / (to.Time - from.Time), 0, 1)));
        }
        return keys[^1].Moment;
    }
}
