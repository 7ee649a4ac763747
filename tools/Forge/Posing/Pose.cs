using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The pose of a two-legged figure. Hands are placed relative to their shoulder in arm lengths, feet relative to their resting place in leg lengths,
/// both as (outwards, up, forwards), so that one pose fits small and tall figures. Angles are in degrees: (nod forwards, turn to its left, lean to
/// its right).
/// </summary>
public readonly record struct Pose()
{
    /// <summary>Moves the hips, in leg lengths: (to its left, up, forwards).</summary>
    public Vector3 Hips { get; init; }

    /// <summary>Turns the whole figure about its vertical axis.</summary>
    public float Turn { get; init; }

    /// <summary>Tips the whole figure about its hips, for falls and flips; the feet then leave the ground with it.</summary>
    public Vector3 Tip { get; init; }

    public Vector3 Chest { get; init; }
    public Vector3 Head { get; init; }
    public Vector3 RightHand { get; init; } = V(0.25f, -0.85f, 0.15f);
    public Vector3 LeftHand { get; init; } = V(0.25f, -0.85f, 0.15f);
    public Vector3 RightFoot { get; init; }
    public Vector3 LeftFoot { get; init; }

    /// <summary>The direction of the object in the right hand, as (outwards, up, forwards).</summary>
    public Vector3 Grip { get; init; } = V(0.2f, 0.7f, 0.6f);

    /// <summary>Standing and breathing.</summary>
    public static Pose Stand(float time) =>
        new()
        {
            Hips = V(0, -0.02f - 0.02f * Wave(time), 0),
            Chest = V(1.5f * Wave(time, 0.1f), 0, 0),
            RightHand = V(0.28f, -0.82f + 0.04f * Wave(time, -0.1f), 0.2f),
            LeftHand = V(0.28f, -0.82f + 0.04f * Wave(time, -0.1f), 0.2f),
        };

    /// <summary>One step with each leg; the stride is in leg lengths, about 0.5 for walking and 1 for running.</summary>
    public static Pose Walk(float time, float stride = 0.5f) =>
        new()
        {
            Hips = V(0, 0.06f * stride * MathF.Abs(Wave(time, 0.25f)) * 2 - 0.06f, 0),
            Chest = V(8 * stride, 9 * stride * Wave(time), 3 * stride * Wave(time, 0.25f)),
            RightFoot = Pace(time, stride),
            LeftFoot = Pace(time + 0.5f, stride),
            RightHand = V(0.3f, -0.75f, 0.15f - 0.6f * stride * Wave(time)),
            LeftHand = V(0.3f, -0.75f, 0.15f + 0.6f * stride * Wave(time)),
        };

    /// <summary>Interpolates between two poses.</summary>
    public static Pose Mix(Pose a, Pose b, float part) =>
        new()
        {
            Hips = Space.Mix(a.Hips, b.Hips, part),
            Turn = a.Turn + (b.Turn - a.Turn) * part,
            Tip = Space.Mix(a.Tip, b.Tip, part),
            Chest = Space.Mix(a.Chest, b.Chest, part),
            Head = Space.Mix(a.Head, b.Head, part),
            RightHand = Space.Mix(a.RightHand, b.RightHand, part),
            LeftHand = Space.Mix(a.LeftHand, b.LeftHand, part),
            RightFoot = Space.Mix(a.RightFoot, b.RightFoot, part),
            LeftFoot = Space.Mix(a.LeftFoot, b.LeftFoot, part),
            Grip = Arc(a.Grip, b.Grip, part),
        };

    /// <summary>Moves from pose to pose; each is reached at its time.</summary>
    public static Pose Keys(float time, params ReadOnlySpan<(float Time, Pose Pose)> keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return Mix(keys[i - 1].Pose, keys[i].Pose, InOut(Math.Clamp((time - keys[i - 1].Time) / (keys[i].Time - keys[i - 1].Time), 0, 1)));
        }
        return keys[^1].Pose;
    }

    static Vector3 Pace(float time, float stride) => V(0, 0.4f * stride * Math.Max(0, Wave(time, 0.25f)), 0.7f * stride * Wave(time));
}
