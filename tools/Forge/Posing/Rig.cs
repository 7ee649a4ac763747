using System.Numerics;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The joints of a two-legged figure in a pose, to which its solids are attached.</summary>
public sealed class Rig
{
    public Rig(Stature stature, Pose pose)
    {
        var leg = stature.HipHeight;
        var upright = Turn(0, pose.Turn);
        Body = Quaternion.Concatenate(Turn(pose.Tip.X, pose.Tip.Y, pose.Tip.Z), upright);
        var spine = Turn(pose.Chest.X, pose.Chest.Y, pose.Chest.Z);
        ChestTurn = Quaternion.Concatenate(spine, Body);
        HeadTurn = Quaternion.Concatenate(
            Quaternion.Concatenate(Turn(pose.Head.X - stature.ChinUp, pose.Head.Y, pose.Head.Z), Quaternion.Slerp(Quaternion.Identity, spine, 0.5f)),
            Body
        );
        Hips = V(pose.Hips.X * leg, leg + pose.Hips.Y * leg, pose.Hips.Z * leg).Turned(upright);
        Chest = Hips + V(0, stature.Torso, 0).Turned(ChestTurn);
        Head = Chest + V(0, stature.Neck, 0.02f).Turned(Quaternion.Concatenate(Turn(pose.Chest.X * 0.6f, pose.Chest.Y, pose.Chest.Z * 0.6f), Body));
        RightArm = Arm(stature, -1, pose.RightHand);
        LeftArm = Arm(stature, 1, pose.LeftHand);
        var ground = pose.Tip == Vector3.Zero ? Vector3.Zero : Hips - V(0, leg, 0).Turned(Body);
        RightLeg = Leg(stature, -1, pose.RightFoot, ground);
        LeftLeg = Leg(stature, 1, pose.LeftFoot, ground);
        Grip = Vector3.Normalize((pose.Grip * V(-1, 1, 1)).Turned(ChestTurn));
    }

    public Vector3 Hips { get; }
    public Vector3 Chest { get; }
    public Vector3 Head { get; }

    /// <summary>The rotations of the whole figure, its chest and its head; for <see cref="Solids.At"/>.</summary>
    public Quaternion Body { get; }
    public Quaternion ChestTurn { get; }
    public Quaternion HeadTurn { get; }

    public Limb RightArm { get; }
    public Limb LeftArm { get; }
    public Limb RightLeg { get; }
    public Limb LeftLeg { get; }

    /// <summary>The direction of the object in the right hand.</summary>
    public Vector3 Grip { get; }

    Limb Arm(Stature stature, int side, Vector3 hand)
    {
        var shoulder = Chest + V(side * stature.Shoulder, 0, 0).Turned(ChestTurn);
        var wanted = shoulder + (hand * V(side, 1, 1) * stature.Arm).Turned(ChestTurn);
        // Short arms may stretch a little, because they could not reach over a large head otherwise.
        var end = Reach(shoulder, wanted, stature.Arm * 1.4f);
        var elbow = Bend(shoulder, end, stature.Arm * 0.52f, stature.Arm * 0.52f, V(side * 0.7f, -0.4f, -0.7f).Turned(ChestTurn));
        return new Limb(shoulder, elbow, end);
    }

    Limb Leg(Stature stature, int side, Vector3 foot, Vector3 ground)
    {
        var leg = stature.HipHeight;
        var hip = Hips + V(side * stature.Hip, 0, 0).Turned(Body);
        var wanted = ground + (V(side * stature.Hip * 1.15f, 0.05f, 0) + foot * V(side, 1, 1) * leg).Turned(Body);
        var end = Reach(hip, wanted, leg * 1.05f);
        var knee = Bend(hip, end, leg * 0.5f, leg * 0.5f, V(side * 0.15f, 0, 1).Turned(Body));
        return new Limb(hip, knee, end);
    }
}
