/*
 * Draws single frames of a hooded snake boss from a Moment, which holds the pose of the upper half
 * and a few dials for mouth, hood, tail and stone. Build turns the pose into a Rig with the
 * stature Tall, and the drawing methods hang their shapes on its joints: Coils from the hips to
 * the tail tip, Trunk between hips and chest, Arm on each side, Cowl and Head in one shared space
 * that follows the head. Once turns a list of moments into a clip, and Portrait draws one smaller
 * resting frame. These methods keep nothing between frames, so the moment alone decides the
 * picture.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The mother of the wood's snakes: a wide hood, two quick hands and a very long tail.</summary>
public sealed partial class Naga : Monster
{
    const int Laugh = 11044;
    const int Claws = 11045;
    const int Spit = 11046;
    const int Charge = 11047;
    const int Lull = 11049;
    const int Fall = 11050;
    const int Gaze = 11052;
    const int Eyes = 11053;
    const int Earth = 11054;
    const int Hiss = 11055;
    const int Swipe = 11056;

    /// <summary>
    /// In each ramp the five colours run from dark to light; keep that order when changing a
    /// colour.
    /// </summary>
    static readonly Ramp Scales = new("naga scales", 0x142858, 0x1f5490, 0x3690be, 0x6ccbd8, 0xc6f4e4);
    static readonly Ramp Underside = new("naga underside", 0x4e4058, 0x8a7468, 0xc8ae7c, 0xf0dca0, 0xfffad6);
    static readonly Ramp Hood = new("naga hood", 0x3a1450, 0x6e2472, 0xb04482, 0xe87c90, 0xffc4b0);

    /// <summary>
    /// Build and Sweep both make their rigs from this stature. They must keep sharing it, or the
    /// trail would part from the hand that is drawn.
    /// </summary>
    static readonly Stature Tall = new()
    {
        HipHeight = 0.95f,
        Torso = 0.92f,
        Neck = 0.62f,
        Shoulder = 0.56f,
        Hip = 0.2f,
        Arm = 1.12f,
        ChinUp = 22,
    };

    public override int Number => 71;

    protected override int Width => 224;
    protected override int Height => 256;
    protected override int PivotY => 152;

    /// <summary>The naga in one frame: the pose of the upper half, and whether the lower half is coiled or glides.</summary>
    readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }

        /// <summary>0 when the hood is folded against the neck, 1 when it is spread wide.</summary>
        public float Hood { get; init; } = 0.7f;

        /// <summary>0 when the tail lies in rings, 1 when it is stretched out behind.</summary>
        public float Glide { get; init; }

        /// <summary>The phase of the waves along the body, in full waves.</summary>
        public float Wave { get; init; }

        /// <summary>How brightly the stone on the hood shines.</summary>
        public float Stone { get; init; }
        /// <summary>
        /// When false, Head leaves out the iris and the pupil, so only the black bar of each eye
        /// remains. The starting values of this struct apply only through its constructor;
        /// default(Moment) would have Size 0 and Awake false.
        /// </summary>
        public bool Awake { get; init; } = true;
        /// <summary>
        /// The pose from which the right hand has just come; null draws no trail.
        /// </summary>
        public Pose? Swept { get; init; }
        /// <summary>
        /// The scale at which the solids are drawn. It has to equal the scale given to At, because
        /// only the pixel counts are derived from it.
        /// </summary>
        public float Size { get; init; } = 1;

        /// <summary>
        /// Scales a pixel count but never lets it reach zero, so small features survive in the
        /// portrait. MathF.Round takes halves to the even number: at size 0.5 a count of 5 gives
        /// 2.5 and then 2, 3 gives 1.5 and then 2, and 1 gives 0, which is raised to 1.
        /// </summary>
        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    public override Picture Portrait()
    {
        // One constant feeds both the scaled space and the moment, which keeps solids and pixel
        // marks in proportion.
        const float size = 0.5f;
        return Shoot(s => Build(s.At(Vector3.Zero, null, size), new Moment(Rest) { Size = size }));
    }

    static void Build(Solids s, Moment now)
    {
        // The joints are worked out once and shared by the parts below, so waist, arms and head
        // meet at the same points.
        var rig = new Rig(Tall, now.Pose);
        Coils(s, rig, now);
        // Cowl and Head both draw in this space, so the hood follows each turn of the head.
        var back = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        Cowl(back, now);
        Trunk(s, rig);
        // The side is 1 for the left arm and -1 for the right; Arm uses it to mirror the claw
        // lengths.
        foreach (var (arm, side) in ((Limb, int)[])[(rig.LeftArm, 1), (rig.RightArm, -1)])
            Arm(s, rig, arm, side);
        Head(back, now);
        if (now.Swept is { } before)
            s.Trail(Gold, 1, Sweep(before, now.Pose));
    }

    /// <summary>
    /// Samples the path of the right hand as 13 pairs of points, both ends included, by mixing the
    /// two poses and building a rig for each step. Mixing poses and not hand positions lets the
    /// trail follow the swing of the arm instead of a straight line.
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
                    // The cast comes before the division; with whole numbers each step before the
                    // last would give 0.
                    var rig = new Rig(Tall, Pose.Mix(from, to, (float)step / steps));
                    // The direction of the forearm, which needs some length to be normalised. The
                    // outer edge lies 0.62 beyond the hand, a little past the claw tips.
                    var along = Vector3.Normalize(rig.RightArm.End - rig.RightArm.Joint);
                    return (rig.RightArm.End, rig.RightArm.End + along * 0.62f);
                }),
        ];
    }

    /// <summary>The tail from the waist to its tip, in segments that become thinner.</summary>
    static void Coils(Solids s, Rig rig, Moment now)
    {
        const int pieces = 26;
        var at = rig.Hips;
        for (var i = 1; i <= pieces; i++)
        {
            // Runs from 1/26 to exactly 1, so the last piece ends at the full length of the tail.
            var part = i / (float)pieces;
            // An angle in radians: 12.9 over the whole tail makes slightly more than two rings.
            var around = part * 12.9f + 0.9f;
            // The rings widen from the waist outwards. The clamp holds the start until part is
            // about 0.09 and reaches its end at about 0.68, after which the radius stays the same.
            var wide = 0.36f + 0.76f * InOut(Math.Clamp(part * 1.7f - 0.15f, 0, 1));
            // The height falls in two slopes that meet at 0.72 when part is 0.4, so the body has
            // no step there. From about 0.87 on, the floor of 0.2 keeps the rings from sinking
            // lower.
            var rings = V(
                wide * MathF.Sin(around),
                part < 0.4f ? 0.84f - 0.3f * part : Math.Max(0.2f, 0.72f - 1.1f * (part - 0.4f)),
                wide * 0.92f * MathF.Cos(around) - 0.1f
            );
            // The last seventh leaves the rings and rises. The fractions reach 1 at the tip, which
            // ends 0.55 aside and about 0.3 higher, and sways with the wave.
            if (part > 0.86f)
                rings += V(0.55f * (part - 0.86f) / 0.14f, 0.3f * (part - 0.86f) / 0.14f + 0.06f * Wave(now.Wave), 0.1f);
            // The stretched tail runs back to z -4.2. Its sideways swing grows from the waist to
            // full strength at part 0.5, so the hips stay steady, and adding a whole number to
            // Wave gives the same curve again.
            var stream = V(
                0.85f * MathF.Sin(now.Wave * 2 * MathF.PI - part * 9) * MathF.Min(1, part * 2),
                MathF.Max(0.24f, 0.8f - 1.9f * part),
                -4.3f * part + 0.1f
            );
            var to = Mix(rings, stream, now.Glide);
            // Pulls the first joint 60 percent of the way back to the hips, so the tail leaves the
            // waist without a sudden bend.
            if (i == 1)
                to = Mix(to, rig.Hips, 0.6f);
            // The radius shrinks with the square of part: the body stays thick for long and thins
            // mostly near the end, from 0.35 to 0.1. Each piece begins 0.012 wider than it ends,
            // which gives the segments a slight edge.
            var thick = 0.35f - 0.25f * part * part;
            var piece = s.Part().Cone(at, to, thick + 0.012f, thick, Scales);
            if (i % 2 == 0)
                piece.Lit(-0.16f);
            // The next piece starts where this one ends, so the chain has no gaps.
            at = to;
        }
        // Starts with radius 0.1, the same as the end of the last piece.
        s.Part().Cone(at, at + V(0.12f, 0.22f, 0.05f), 0.1f, 0.03f, Gold);
    }

    static void Trunk(Solids s, Rig rig)
    {
        s.Part().Cone(rig.Hips, Mix(rig.Hips, rig.Chest, 0.55f), 0.42f, 0.34f, Scales);
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Egg(V(0, -0.1f, 0), V(0.54f, 0.4f, 0.34f), Scales);
        // Five belly plates step down by 0.18 each, from the chest to -0.74. They are placed in
        // the space of the chest and therefore bend with it.
        for (var i = 0; i < 5; i++)
            chest.Part().Egg(V(0, -0.02f - 0.18f * i, 0.2f - 0.01f * i), V(0.27f, 0.12f, 0.17f), Underside);
        chest.Part().Hoop(V(0, 0.12f, 0.02f), 0.4f, 0.075f, Gold, Turn(-12));
        chest.Part().Egg(V(0, 0.02f, 0.42f), V(0.11f, 0.13f, 0.08f), Hood);
        chest.Part().Cone(V(0, 0.1f, 0), V(0, 0.42f, 0.04f), 0.22f, 0.19f, Scales);
        s.Part().Hoop(rig.Hips + V(0, 0.1f, 0), 0.42f, 0.07f, Gold, rig.Body);
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side)
    {
        s.Part().Ball(arm.Root, 0.2f, Scales);
        s.Cone(arm.Root, arm.Joint, 0.16f, 0.12f, Scales);
        s.Part().Hoop(Mix(arm.Root, arm.Joint, 0.55f), 0.15f, 0.045f, Gold, rig.ChestTurn);
        s.Part().Cone(arm.Joint, arm.End, 0.13f, 0.12f, Scales);
        s.Part().Cone(Mix(arm.Joint, arm.End, 0.6f), Mix(arm.Joint, arm.End, 0.86f), 0.16f, 0.17f, Gold);
        s.Part().Ball(arm.End, 0.16f, Scales);
        var along = Vector3.Normalize(arm.End - arm.Joint);
        // A direction across both the forearm and the line of sight, so the claws fan out in view
        // of the camera. The forearm must not point exactly along that line, as the cross product
        // would then be zero.
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        // The lengths mirror by side: on the left arm claw -1 reaches 0.50 and claw 1 reaches
        // 0.42, on the right arm the other way round.
        foreach (var finger in (int[])[-1, 0, 1])
            s.Part().Cone(arm.End + across * finger * 0.11f, arm.End + across * finger * 0.2f + along * (0.46f - 0.04f * finger * side), 0.065f, 0.012f, Gold);
    }

    static void Cowl(Solids head, Moment now)
    {
        // Folded gives 0.36, the default of 0.7 gives 0.71 and fully spread gives 0.86. Lobes,
        // lining and spots all take their place from this width, so they stay together as the hood
        // opens.
        var wide = 0.36f + 0.5f * now.Hood;
        // The result is dropped, because the call matters for what follows: the lobes and the neck
        // are drawn on head without a Part of their own.
        head.Part();
        foreach (var side in (int[])[-1, 1])
        {
            head.Egg(V(side * wide * 0.5f, -0.2f, -0.16f), V(wide * 0.68f, 0.74f, 0.12f), Scales, Turn(0, 0, side * -14)).Melt(0.05f);
            head.Cone(V(side * 0.12f, -0.2f, -0.12f), V(side * 0.1f, -0.9f, -0.06f), 0.26f, 0.22f, Scales).Melt(0.05f);
        }
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Egg(V(side * wide * 0.52f, -0.22f, -0.07f), V(wide * 0.48f, 0.56f, 0.09f), Hood, Turn(0, 0, side * -14));
            // The spots appear only on a hood that is open far enough to show them.
            if (now.Hood > 0.35f)
                head.Part().Egg(V(side * wide * 0.68f, -0.1f, 0.01f), V(0.1f, 0.15f, 0.05f), Underside).Lit(0.1f);
        }
    }

    static void Head(Solids head, Moment now)
    {
        head.Part().Egg(V(0, 0.12f, 0.1f), V(0.36f, 0.3f, 0.36f), Scales);
        head.Cone(V(0, 0.08f, 0.3f), V(0, 0.02f, 0.58f), 0.25f, 0.18f, Scales).Melt(0.05f);
        // The jaw has its own space with the hinge at its origin, so a turn opens it. The angle
        // goes from 8 degrees when shut to 46 when Mouth is 1.
        var jaw = head.At(V(0, -0.06f, 0.12f), Turn(8 + 38 * now.Mouth));
        jaw.Part().Cone(V(0, -0.03f, 0.08f), V(0, -0.02f, 0.48f), 0.19f, 0.13f, Underside);
        // Throat and fangs are left out while the mouth is nearly shut, where they would stick out
        // through the jaw.
        if (now.Mouth > 0.15f)
        {
            head.Part()
                .Cone(
                    V(0, -0.1f - 0.06f * now.Mouth, 0.25f),
                    V(0, -0.08f - 0.14f * now.Mouth, 0.5f),
                    0.11f + 0.07f * now.Mouth,
                    0.09f + 0.06f * now.Mouth,
                    Hood
                )
                .Lit(-0.5f);
            foreach (var side in (int[])[-1, 1])
                head.Part().Cone(V(side * 0.11f, -0.05f, 0.62f), V(side * 0.12f, -0.3f, 0.66f), 0.045f, 0.01f, Bone).NoShadow();
        }
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.06f, 0.27f, 0.4f), V(side * 0.34f, 0.33f, 0.2f), 0.065f, 0.075f, Scales).Lit(0.1f);
            var eye = V(side * 0.2f, 0.18f, 0.42f);
            // The eye is stacked from back to front, with each layer 0.01 nearer: a black bar, the
            // golden iris, then a slit one pixel wide.
            head.Pixels(eye, Ink.Black, now.Pixels(5), now.Pixels(3), 0.25f);
            if (now.Awake)
            {
                head.Pixels(eye + V(0, 0, 0.01f), Gold[5], now.Pixels(3), now.Pixels(3), 0.27f);
                head.Pixels(eye + V(0, 0, 0.02f), Ink.Black, 1, now.Pixels(3), 0.29f);
            }
        }
        head.Part().Hoop(V(0, 0.3f, 0.06f), 0.3f, 0.05f, Gold, Turn(18));
        // The glow goes from 2 for a dull stone to 5 for a full one; a Stone of 0.5 gives 4.
        head.Part().Egg(V(0, 0.42f, 0.34f), V(0.11f, 0.14f, 0.08f), Fire).Glow(2 + (int)MathF.Round(3 * now.Stone));
        // Only a stone near its peak throws four rays; the lower one is shorter.
        if (now.Stone > 0.9f)
        {
            foreach (var (x, y) in ((float, float)[])[(0.5f, 0), (-0.5f, 0), (0, 0.5f), (0, -0.4f)])
                head.Part().Cone(V(0, 0.42f, 0.42f), V(x, 0.42f + y, 0.46f), 0.08f, 0.012f, Gold).Glow(5);
        }
    }

    /// <summary>
    /// Makes a clip with one frame for each moment. Since t runs from 0 to 1, it is stretched over
    /// the indices and rounded, so a product just below a whole number still finds its own moment.
    /// At least one moment is needed.
    /// </summary>
    Clip Once(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
