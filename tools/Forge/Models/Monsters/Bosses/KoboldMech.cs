/*
 * Builds the boss's 3D shape for one frame from a pose and a few settings, and draws its still
 * portrait. Build makes a single Rig from the pose and hands it to the leg, boiler, pilot and arm
 * methods, so each part hangs on the same joints. Boiler and Pilot also read the Moment for heat,
 * steam, face and levers. When a frame gives an earlier pose in Swept, Build adds a trail that
 * follows the right fist from that pose to the present one.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A boiler on legs with huge iron fists, driven by a small kobold.</summary>
public sealed partial class KoboldMech : Monster
{
    const int Step = 11005;
    const int Swing = 11004;
    const int Slam = 11009;
    const int Rocket = 3020;
    const int Steam = 3013;

    static readonly Ramp Plate = new("mech plate", 0x1c2c48, 0x28586a, 0x3e8c86, 0x7cc49c, 0xd6f2c4);
    static readonly Ramp Iron = DarkSteel.As("mech iron");

    /// <summary>
    /// Build and Sweep must both use these proportions, or the trail would leave the fist's path.
    /// </summary>
    static readonly Stature Huge = new()
    {
        HipHeight = 0.82f,
        Torso = 1.3f,
        Neck = 0.5f,
        Shoulder = 1.18f,
        Hip = 0.5f,
        Arm = 1.4f,
        ChinUp = 26,
    };

    public override int Number => 70;

    protected override int Width => 256;
    protected override int Height => 256;
    protected override int PivotY => 150;

    /// <summary>The mech in one frame: its pose, its pilot, its fire and its steam.</summary>
    readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }
        /// <summary>
        /// Moves the pilot's levers and hands as well as his ears.
        /// </summary>
        public float Ears { get; init; }

        /// <summary>How hot the boiler burns, 0 to 1.</summary>
        public float Heat { get; init; } = 0.35f;

        /// <summary>The age of the steam cloud over the chimney, from 0 to 1; below 0 there is none.</summary>
        public float Puff { get; init; } = -1;
        /// <summary>
        /// Governs the right fist only, since Build passes true for the left. These initialisers
        /// run only through the constructor that takes a pose; default(Moment) would give a
        /// sleeping pilot, no right fist and a fresh puff of steam.
        /// </summary>
        public bool Fist { get; init; } = true;
        public bool Awake { get; init; } = true;
        public Pose? Swept { get; init; }
        /// <summary>
        /// Scales nothing by itself: the caller scales the Solids and repeats the factor here, so
        /// that Pilot can adapt the head to a small picture.
        /// </summary>
        public float Size { get; init; } = 1;
    }

    public override Picture Portrait()
    {
        const float size = 0.44f;
        return Shoot(s => Build(s.At(Vector3.Zero, null, size), new Moment(Rest) { Size = size }));
    }

    static void Build(Solids s, Moment now)
    {
        var rig = new Rig(Huge, now.Pose);
        Legs(s, rig);
        Boiler(s, rig, now);
        Pilot(s, rig, now);
        Arm(s, rig, rig.LeftArm, 1, true);
        Arm(s, rig, rig.RightArm, -1, now.Fist);
        if (now.Swept is { } before)
            s.Trail(Steel, 1, Sweep(before, now.Pose));
    }

    /// <summary>
    /// Rebuilds the rig at eleven evenly spaced mixes, both ends included, because the hand follows
    /// the joints and not a straight line. Each pair spans 0.84 across x, centred on the right
    /// hand.
    /// </summary>
    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to)
    {
        const int steps = 10;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Huge, Pose.Mix(from, to, (float)step / steps));
                    return (rig.RightArm.End - V(0.42f, 0, 0), rig.RightArm.End + V(0.42f, 0, 0));
                }),
        ];
    }

    static void Legs(Solids s, Rig rig)
    {
        foreach (var (leg, side) in ((Limb, int)[])[(rig.RightLeg, -1), (rig.LeftLeg, 1)])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.24f, 0.22f, Iron);
            s.Part().Ball(leg.Joint, 0.29f, Plate);
            s.Part().Drum(leg.Joint, leg.End + V(0, 0.24f, 0), 0.2f, 0.3f, Plate);
            // The foot takes its turn from the body, not from the shin, so a bent knee does not
            // tip it; side makes the two feet turn opposite ways by 10 degrees.
            var foot = s.Part().At(leg.End, Quaternion.Concatenate(Turn(0, side * 10), rig.Body));
            foot.Box(V(0, 0.08f, 0.12f), V(0.36f, 0.16f, 0.46f), Iron, 0.1f);
            foreach (var toe in (int[])[-1, 1])
                foot.Part().Box(V(toe * 0.18f, 0.04f, 0.56f), V(0.15f, 0.12f, 0.14f), Steel, 0.05f);
        }
    }

    static void Boiler(Solids s, Rig rig, Moment now)
    {
        s.Part().Drum(rig.Hips - V(0, 0.2f, 0).Turned(rig.Body), rig.Hips + V(0, 0.24f, 0).Turned(rig.Body), 0.62f, 0.74f, Iron);
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Egg(V(0, -0.46f, 0.04f), V(1.08f, 0.86f, 0.92f), Plate);
        chest.Part().Hoop(V(0, -0.06f, 0.02f), 0.94f, 0.1f, Iron);
        chest.Part().Hoop(V(0, -0.92f, 0.04f), 0.86f, 0.1f, Iron);
        for (var i = -3; i <= 3; i++)
        {
            // Seven rivets, 0.42 radians apart, run from -1.26 to 1.26, about 72 degrees to either
            // side of the front, so the back has none.
            var (x, z) = (MathF.Sin(i * 0.42f), MathF.Cos(i * 0.42f));
            chest.Part().Ball(V(x * 1.02f, -0.06f, 0.02f + z * 1.02f), 0.055f, Steel);
        }
        // The furnace door, with bars like a grin.
        var door = chest.At(V(0, -0.5f, 0.9f), Turn(-6));
        door.Part().Drum(V(0, 0, -0.1f), V(0, 0, 0.1f), 0.47f, 0.43f, Iron);
        // Heat from 0 to 1 gives a glow of 1 to 4: the default 0.35 makes 1.19, which rounds to 1
        // and gives 2.
        door.Part().Drum(V(0, 0, 0.08f), V(0, 0, 0.13f), 0.34f, 0.34f, Fire).Glow(1 + (int)MathF.Round(3.4f * now.Heat));
        foreach (var bar in (int[])[-1, 0, 1])
            door.Part().Box(V(bar * 0.17f, 0, 0.16f), V(0.035f, 0.36f, 0.04f), Iron, 0.01f);
        door.Part().Box(V(0, -0.02f, 0.17f), V(0.34f, 0.03f, 0.04f), Iron, 0.01f);

        chest.Part().Drum(V(0.52f, 0.2f, -0.62f), V(0.6f, 1.12f, -0.7f), 0.19f, 0.16f, Iron);
        chest.Part().Hoop(V(0.6f, 1.1f, -0.7f), 0.18f, 0.06f, Plate);
        chest.Part().Drum(V(-0.5f, 0.2f, -0.62f), V(-0.54f, 0.78f, -0.68f), 0.14f, 0.12f, Iron);
        // Leaves the method, so anything that must show without steam has to be added above this
        // point.
        if (now.Puff < 0)
            return;
        // As Puff goes from 0 to 1 the balls rise by 0.5 and shrink from 1.15 to 0.35 of their
        // size; the largest goes from 0.276 to 0.084.
        foreach (var (x, y, size) in ((float, float, float)[])[(0.6f, 1.25f, 0.24f), (0.72f, 1.5f, 0.2f), (0.52f, 1.66f, 0.16f)])
            chest.Part().Ball(V(x + 0.1f * now.Puff, y + 0.5f * now.Puff, -0.7f), size * (1.15f - 0.8f * now.Puff), White).Lit(-0.25f * now.Puff);
    }

    static void Pilot(Solids s, Rig rig, Moment now)
    {
        var seat = s.Part().At(rig.Chest, rig.ChestTurn);
        seat.Hoop(V(0, 0.28f, -0.02f), 0.56f, 0.13f, Leather);
        seat.Part().Drum(V(0, 0.1f, -0.02f), V(0, 0.24f, -0.02f), 0.5f, 0.5f, Black);
        seat.Part().Cone(V(0, 0.1f, -0.06f), V(0, 0.42f, -0.02f), 0.26f, 0.2f, Leather);
        foreach (var side in (int[])[-1, 1])
        {
            // Side flips the sign, so one lever rises as the other sinks: with Ears at 1 the tops
            // are at 0.6 and 0.44. The arm and hand below repeat the term and must change with it,
            // or the hands would let go.
            seat.Part().Cone(V(side * 0.36f, 0.2f, 0.24f), V(side * 0.4f, 0.52f + 0.08f * side * now.Ears, 0.34f), 0.035f, 0.035f, Steel);
            seat.Part().Cone(V(side * 0.2f, 0.4f, 0), V(side * 0.4f, 0.54f + 0.08f * side * now.Ears, 0.34f), 0.08f, 0.07f, Kobolds.Hide);
            seat.Part().Ball(V(side * 0.4f, 0.56f + 0.08f * side * now.Ears, 0.34f), 0.1f, Red);
        }
        // The head hangs on the rig's head joint and not on the seat, so it can turn apart from
        // the chest. Below full size the last argument answers 1 for any count; otherwise it
        // doubles the count.
        Kobolds.Head(
            s.Part().At(s.Snap(rig.Head + V(0, 0.14f, 0.12f)), rig.HeadTurn, 1.75f),
            now.Mouth,
            now.Ears,
            now.Awake,
            now.Size < 1 ? _ => 1 : count => 2 * count
        );
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side, bool fist)
    {
        s.Part().Ball(arm.Root, 0.44f, Plate);
        s.Part().Cone(arm.Root + V(0, 0.3f, 0), arm.Root + V(side * 0.16f, 0.66f, 0), 0.13f, 0.015f, Steel);
        s.Part().Cone(arm.Root, arm.Joint, 0.2f, 0.2f, Iron);
        s.Part().Ball(arm.Joint, 0.26f, Plate);
        s.Part().Cone(arm.Joint, arm.End, 0.16f, 0.16f, Steel);
        s.Part().Drum(Mix(arm.Joint, arm.End, 0.45f), Mix(arm.Joint, arm.End, 0.85f), 0.3f, 0.36f, Plate);
        // The fist points along the forearm. Without it a glowing drum shows at the end of the
        // plated cuff.
        if (fist)
            Fist(s.Part().At(arm.End, Facing(arm.End - arm.Joint)), 1);
        else
            s.Part().Drum(Mix(arm.Joint, arm.End, 0.82f), Mix(arm.Joint, arm.End, 0.92f), 0.24f, 0.22f, Fire).Glow(3);
    }

    /// <summary>The rotation that turns an object's front, which is z, towards a direction.</summary>
    static Quaternion Facing(Vector3 along)
    {
        // The direction must not be zero, as normalizing it would give NaN.
        var z = Vector3.Normalize(along);
        // A nearly vertical direction is almost parallel to UnitY and their cross product almost
        // vanishes, so UnitZ steps in. For straight down, x becomes UnitX and y becomes UnitZ.
        var x = Vector3.Cross(MathF.Abs(z.Y) > 0.95f ? Vector3.UnitZ : Vector3.UnitY, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        // System.Numerics multiplies row vectors, so the rows are where the three axes end up.
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    static void Fist(Solids fist, float size)
    {
        fist = fist.At(Vector3.Zero, null, size);
        fist.Box(V(0, 0, 0.16f), V(0.42f, 0.36f, 0.34f), Steel, 0.14f);
        foreach (var finger in (int[])[-1, 0, 1])
            fist.Part().Box(V(finger * 0.27f, 0.02f, 0.5f), V(0.13f, 0.3f, 0.14f), Steel, 0.08f).Lit(0.1f);
        fist.Part().Box(V(0, 0.34f, 0.2f), V(0.3f, 0.07f, 0.2f), Iron, 0.04f);
    }
}
