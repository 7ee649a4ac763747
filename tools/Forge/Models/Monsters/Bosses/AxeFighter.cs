using System.Numerics;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The base class for fighters with a long axe. It has the movements; the subclass draws the fighter.</summary>
public abstract partial class AxeFighter : Monster
{
    protected override int Width => 256;
    protected override int Height => 256;
    protected override int PivotY => 168;

    /// <summary>The fighter in one frame: the pose, the face, and the axe's previous pose.</summary>
    protected readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }
        public bool Awake { get; init; } = true;
        public bool Armed { get; init; } = true;

        /// <summary>How far cape and hair are blown back.</summary>
        public float Wind { get; init; }

        /// <summary>How brightly the blade's edge shines; 1 is a flash that announces the strike.</summary>
        public float Glint { get; init; }
        public Pose? Swept { get; init; }

        /// <summary>True when the axe came straight down, not from the side.</summary>
        public bool Falls { get; init; }
        public float Strength { get; init; } = 1;

        /// <summary>The scale of the figure. Exact pixels have to be scaled separately.</summary>
        public float Size { get; init; } = 1;

        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    protected abstract Stature Measures { get; }

    /// <summary>The ramp of the axe's trail.</summary>
    protected abstract Ramp Streak { get; }

    protected abstract void Figure(Solids s, Rig rig, Moment now);

    /// <summary>Draws the haft and the blade from their flat side; the haft runs along y through the fist.</summary>
    protected abstract void Axe(Solids axe, Moment now);

    public override Picture Portrait()
    {
        const float size = 0.5f;
        return Shoot(s => Build(s.At(V(0, 0, 0), null, size), new Moment(Rest) { Armed = false, Size = size }));
    }

    protected void Build(Solids s, Moment now)
    {
        var rig = new Rig(Measures, now.Pose);
        Figure(s, rig, now);
        if (now.Armed)
            Axe(s.Part().At(rig.RightArm.End, Upright(s, rig.Grip)), now);
        if (now.Swept is { } before)
            s.Trail(Streak, now.Strength, Sweep(before, now.Pose, now.Falls));
    }

    (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to, bool falls)
    {
        const int steps = 14;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Measures, Pose.Mix(from, to, (float)step / steps));
                    var blade = rig.RightArm.End + rig.Grip * 1.25f;
                    var half = falls ? V(0.36f, 0, 0) : rig.Grip * 0.42f;
                    return (blade - half, blade + half);
                }),
        ];
    }

    /// <summary>The rotation with which a held object always shows its flat side.</summary>
    protected static Quaternion Upright(Solids s, Vector3 along)
    {
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        var flat = Vector3.Cross(across, along);
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(across.X, across.Y, across.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1)
        );
    }

    protected static void Flash(Solids s, Vector3 at, Ramp ramp)
    {
        foreach (
            var (x, y) in ((float, float)[])
                [(0.42f, 0), (-0.42f, 0), (0, 0.42f), (0, -0.42f), (0.15f, 0.15f), (-0.15f, -0.15f), (0.15f, -0.15f), (-0.15f, 0.15f)]
        )
            s.Part().Cone(at, at + V(x, y, 0), 0.09f, 0.012f, ramp).Glow(5);
    }

    protected Clip Once(string name, params Moment[] moments) =>
        Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
