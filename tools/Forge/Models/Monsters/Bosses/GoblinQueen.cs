using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A very large goblin queen with two chins, a crown, and a gown made of a theatre's curtain.</summary>
public sealed partial class GoblinQueen : Monster
{
    const int Step = 11005;
    const int Swing = 11004;
    const int Slam = 11009;
    const int Roar = 11003;
    const int Bump = 11000;
    const int Whistles = 11006;
    const int Eats = 11008;
    const int Groan = 11034;
    const int LastCry = 11007;

    internal static readonly Ramp Gown = new("curtain", 0x301038, 0x5c1a54, 0x982c64, 0xd0506c, 0xf8967c);
    static readonly Ramp Rage = new("rage skin", 0x4c1c34, 0x8c3430, 0xc8682c, 0xeca444, 0xffe48c);
    static readonly Ramp Frost = new("frost gown", 0x1c2460, 0x2c4ca0, 0x4c8cd4, 0x8ccdf0, 0xe0f8ff);

    static readonly (Ramp From, Ramp To)[] Winter = [(GreenSkin, BlueSkin), (Gown, Frost), (Red, White)];

    public override int Number => 10;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(78, Winter)];

    protected override int Width => 288;
    protected override int Height => 288;
    protected override int PivotY => 200;

    static readonly Stature Vast = new()
    {
        HipHeight = 0.92f,
        Torso = 1.24f,
        Neck = 0.52f,
        Shoulder = 0.86f,
        Hip = 0.46f,
        Arm = 1.36f,
        ChinUp = 26,
    };

    /// <summary>The queen in one frame.</summary>
    readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }
        public float Ears { get; init; }
        public bool Awake { get; init; } = true;
        public bool Cross { get; init; }

        /// <summary>The ham in her hand: 0 for none, 1 for a whole one, 2 for a half-eaten one.</summary>
        public int Ham { get; init; }

        /// <summary>True when she holds a goblin by the scruff.</summary>
        public bool Subject { get; init; }

        /// <summary>The pose of the previous frame, from which the hand's trail starts.</summary>
        public Pose? Swept { get; init; }
        public bool Left { get; init; }
        public float Size { get; init; } = 1;

        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    public override Picture Portrait()
    {
        const float size = 0.42f;
        return Shoot(s => Build(s.At(V(0, 0, 0), null, size), new Moment(Idle(0)) { Size = size }));
    }

    static void Build(Solids s, Moment now)
    {
        var rig = new Rig(Vast, now.Pose);
        Skirts(s, rig);
        Trunk(s, rig);
        Head(s.Part().At(s.Snap(rig.Head + V(0, -0.04f, 0.3f).Turned(rig.ChestTurn)), rig.HeadTurn), now);
        Arm(s, rig, rig.LeftArm, 1);
        Arm(s, rig, rig.RightArm, -1);
        if (now.Ham > 0)
            Meal(s.Part().At(rig.RightArm.End, Upright(s, rig.Grip)), now.Ham);
        if (now.Subject)
            Goblin.Build(s.Part().At(rig.RightArm.End + V(0, 0.05f, 0.12f), Turn(-20, 0, 12), 1.15f), Monster.Falling(0.1f), 2);
        if (now.Swept is { } before)
            s.Trail(White, 1, Sweep(before, now.Pose, now.Left));
    }

    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to, bool left)
    {
        const int steps = 12;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Vast, Pose.Mix(from, to, (float)step / steps));
                    var arm = left ? rig.LeftArm : rig.RightArm;
                    var along = Vector3.Normalize(arm.End - arm.Root);
                    return (arm.End - along * 0.1f, arm.End + along * 0.5f);
                }),
        ];
    }

    static void Skirts(Solids s, Rig rig)
    {
        foreach (var (leg, side) in ((Limb, int)[])[(rig.RightLeg, -1), (rig.LeftLeg, 1)])
        {
            s.Part().Cone(Mix(leg.Joint, leg.End, 0.45f), leg.End + V(0, 0.14f, 0), 0.28f, 0.25f, GreenSkin);
            var foot = s.Part().At(leg.End, Quaternion.Concatenate(Turn(0, side * 16), rig.Body));
            foot.Egg(V(0, 0, 0.18f), V(0.26f, 0.18f, 0.36f), Gold);
            foot.Part().Ball(V(0, 0.14f, 0.4f), 0.09f, Red);
        }
        var hips = s.Part().At(rig.Hips, rig.Body);
        hips.Egg(V(0, -0.02f, 0.02f), V(0.92f, 0.56f, 0.78f), Gown);
        var knees = (rig.LeftLeg.Joint + rig.RightLeg.Joint) / 2 - rig.Hips;
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(-1.9f + i * 0.475f);
            hips.Part()
                .Cone(V(0.62f * sin, -0.1f, 0.5f * cos), V(0.98f * sin, -0.62f, 0.78f * cos) + V(0, 0, knees.Z * 0.3f), 0.24f, 0.2f, Gown)
                .Lit(i % 2 == 0 ? 0 : -0.12f);
            hips.Part().Ball(V(1.02f * sin, -0.72f, 0.84f * cos) + V(0, 0, knees.Z * 0.3f), 0.15f, White);
        }
    }

    static void Trunk(Solids s, Rig rig)
    {
        var belly = s.Part().At(Mix(rig.Hips, rig.Chest, 0.4f), rig.ChestTurn);
        belly.Egg(V(0, -0.04f, 0.14f), V(0.88f, 0.68f, 0.78f), Gown);
        belly.Egg(V(0, 0.6f, 0.02f), V(0.94f, 0.5f, 0.58f), Gown).Melt(0.2f);
        // The worn laces of the gown.
        for (var i = 0; i < 4; i++)
        {
            belly.Pixels(V(-0.07f, 0.42f - 0.2f * i, 0.96f), Gold[4], 3, 1, 0.35f);
            belly.Pixels(V(0.07f, 0.34f - 0.2f * i, 0.96f), Gold[3], 3, 1, 0.35f);
        }
        var belt = s.Part().At(rig.Hips + V(0, 0.2f, 0).Turned(rig.Body), rig.Body);
        belt.Hoop(V(0, 0, 0.06f), 0.82f, 0.1f, Gold);
        belt.Part().Ball(V(0, -0.02f, 0.92f), 0.19f, Gold);
        belt.Part().Ball(V(0, -0.02f, 1.05f), 0.11f, Red);

        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        foreach (var side in (int[])[-1, 1])
            chest.Part().Egg(V(side * 0.28f, -0.12f, 0.42f), V(0.33f, 0.29f, 0.27f), GreenSkin);
        // An ermine collar.
        for (var i = -5; i <= 5; i++)
        {
            var x = 0.18f * i;
            var y = 0.18f - 0.008f * i * i;
            chest.Part().Ball(V(x, y - 0.02f, 0.4f - 0.028f * i * i), 0.19f, White);
            if (i % 2 == 0)
                chest.Pixels(V(x, y - 0.04f, 0.62f - 0.028f * i * i), Ink.Black, 1, 2, 0.3f);
        }
        for (var i = -3; i <= 3; i++)
            chest.Part().Ball(V(0.11f * i, -0.1f - 0.1f + 0.018f * i * i, 0.7f - 0.02f * i * i), 0.065f, i == 0 ? Red : Gold);
    }

    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0.08f, 0), V(0.5f, 0.44f, 0.44f), GreenSkin);
        var jaw = head.At(V(0, -0.2f - 0.12f * now.Mouth, 0.12f), Turn(10 * now.Mouth));
        jaw.Part().Egg(V(0, -0.06f, 0), V(0.56f, 0.26f, 0.4f), GreenSkin).Lit(0.04f);
        jaw.Part().Egg(V(0, -0.16f, -0.04f), V(0.6f, 0.2f, 0.36f), GreenSkin).Lit(-0.08f);
        head.Part().Egg(V(0, -0.15f - 0.06f * now.Mouth, 0.42f), V(0.2f + 0.08f * now.Mouth, 0.075f + 0.12f * now.Mouth, 0.12f), Red);
        if (now.Mouth > 0.2f)
            head.Pixels(V(0, -0.15f - 0.06f * now.Mouth, 0.56f), Ink.Black, now.Pixels((int)(5 + 4 * now.Mouth)), now.Pixels((int)(1 + 5 * now.Mouth)), 0.3f);
        else
            head.Pixels(V(0, -0.15f, 0.55f), Ink.Black, now.Pixels(7), 1, 0.3f);
        head.Part().Cone(V(0.15f, -0.2f - 0.1f * now.Mouth, 0.5f), V(0.17f, -0.04f - 0.1f * now.Mouth, 0.53f), 0.05f, 0.02f, White).NoShadow();
        head.Part().Cone(V(0, 0.08f, 0.4f), V(0, -0.02f, 0.6f), 0.09f, 0.11f, GreenSkin).Lit(0.12f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Egg(V(side * 0.3f, -0.06f, 0.34f), V(0.13f, 0.1f, 0.1f), GreenSkin).Lit(0.14f);
            head.Pixels(V(side * 0.33f, -0.05f, 0.45f), Red[4], now.Pixels(3), now.Pixels(2), 0.3f);
            head.Pixels(V(side * 0.2f, 0.13f, 0.44f), Gown[3], now.Pixels(6), now.Pixels(5), 0.3f);
            if (now.Awake)
            {
                head.Pixels(V(side * 0.19f, 0.11f, 0.45f), Gold[5], now.Pixels(5), now.Pixels(3), 0.32f);
                head.Pixels(V(side * 0.16f, 0.1f, 0.46f), Ink.Black, now.Pixels(2), now.Pixels(3), 0.34f);
            }
            else
            {
                head.Pixels(V(side * 0.19f, 0.1f, 0.45f), Ink.Black, now.Pixels(5), 1, 0.32f);
            }
            head.Part().Cone(V(side * 0.36f, now.Cross ? 0.34f : 0.3f, 0.34f), V(side * 0.09f, now.Cross ? 0.2f : 0.32f, 0.45f), 0.04f, 0.045f, Red);
            head.Part().Cone(V(side * 0.42f, 0.08f, -0.02f), V(side * 1.12f, 0.46f + 0.1f * now.Ears, -0.16f), 0.18f, 0.025f, GreenSkin);
            head.Cone(V(side * 0.52f, 0.1f, 0.08f), V(side * 0.96f, 0.36f + 0.08f * now.Ears, 0), 0.085f, 0.015f, GreenSkin).Lit(-0.35f);
            head.Part().Hoop(V(side * 0.72f, 0.02f + 0.05f * now.Ears, 0.06f), 0.11f, 0.035f, Gold, Turn(75));
            head.Part().Ball(V(side * 0.72f, -0.14f + 0.05f * now.Ears, 0.08f), 0.065f, Gown);
        }
        Hair(head);
    }

    /// <summary>The hair, held up by two bones under the crown.</summary>
    internal static void Hair(Solids head)
    {
        head.Part().Egg(V(0, 0.4f, -0.12f), V(0.5f, 0.3f, 0.42f), Red);
        foreach (var side in (int[])[-1, 1])
            head.Part().Ball(V(side * 0.44f, 0.38f, 0.02f), 0.2f, Red);
        head.Part().Egg(V(0, 0.74f, -0.18f), V(0.36f, 0.3f, 0.33f), Red);
        head.Part().Egg(V(0.04f, 1.02f, -0.22f), V(0.22f, 0.22f, 0.21f), Red);
        head.Part().Cone(V(-0.5f, 0.9f, -0.04f), V(0.5f, 0.72f, 0.02f), 0.04f, 0.04f, White);
        foreach (var (x, y) in ((float, float)[])[(-0.54f, 0.95f), (-0.53f, 0.86f), (0.54f, 0.76f), (0.53f, 0.67f)])
            head.Ball(V(x, y, 0), 0.06f, White);
        head.Part().Hoop(V(0, 0.44f, 0), 0.4f, 0.075f, Gold);
        for (var i = -2; i <= 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.55f);
            head.Part().Cone(V(0.4f * sin, 0.46f, 0.4f * cos), V(0.5f * sin, 0.78f - 0.05f * Math.Abs(i), 0.44f * cos), 0.085f, 0.02f, Gold);
            head.Part().Ball(V(0.42f * sin, 0.46f, 0.46f * cos), 0.05f, i == 0 ? Gown : Red);
        }
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side)
    {
        s.Part().Egg(arm.Root + V(side * 0.05f, 0.04f, 0).Turned(rig.ChestTurn), V(0.42f, 0.38f, 0.4f), Gown);
        s.Part().Cone(Mix(arm.Root, arm.Joint, 0.4f), arm.Joint, 0.27f, 0.23f, GreenSkin);
        s.Part().Cone(arm.Joint, arm.End, 0.26f, 0.2f, GreenSkin);
        foreach (var high in (float[])[0.55f, 0.75f])
            s.Part().Hoop(Mix(arm.Joint, arm.End, high), 0.21f, 0.05f, Gold, Along(arm.End - arm.Joint));
        s.Part().Ball(arm.End, 0.26f, GreenSkin);
        var along = Vector3.Normalize(arm.End - arm.Joint);
        foreach (var finger in (int[])[-1, 0, 1])
        {
            var knuckle = arm.End + along * 0.17f + s.Viewer * 0.12f + Vector3.Normalize(Vector3.Cross(along, s.Viewer)) * finger * 0.14f;
            s.Egg(knuckle, new Vector3(0.09f), GreenSkin).Lit(0.06f);
            s.Pixels(knuckle + along * 0.08f + s.Viewer * 0.08f, Red[4], 2, 1, 0.2f);
        }
    }

    static Quaternion Along(Vector3 way)
    {
        way = Vector3.Normalize(way);
        var axis = Vector3.Cross(Vector3.UnitY, way);
        return axis.LengthSquared() < 1e-5f
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Acos(Math.Clamp(way.Y, -1, 1)));
    }

    static void Meal(Solids ham, int left)
    {
        ham.Cone(V(0, -0.1f, 0), V(0, 0.3f, 0), 0.06f, 0.06f, White);
        ham.Part().Ball(V(-0.05f, -0.14f, 0), 0.075f, White);
        ham.Ball(V(0.05f, -0.14f, 0), 0.075f, White);
        if (left == 1)
            ham.Part().Egg(V(0, 0.52f, 0), V(0.27f, 0.35f, 0.24f), Leather).Lit(0.2f);
        else
            ham.Part().Egg(V(0.07f, 0.4f, 0), V(0.17f, 0.2f, 0.16f), Leather).Lit(0.2f);
    }

    static Quaternion Upright(Solids s, Vector3 along)
    {
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        var flat = Vector3.Cross(across, along);
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(across.X, across.Y, across.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1)
        );
    }
}
