/*
 * Defines the hero's running and standing poses and the clips for moving, dodging, guarding, being
 * stunned, sleeping, dying and getting up. Run and Stand map a phase t to a pose, and the other
 * HeroMoves clips also start from them or blend back to them. Running yields the clips and ends by
 * passing on those of Falls, whose death and recovery clips share the same lying and kneeling
 * poses. Blinking and Leap each build a variant from arguments.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    /// <summary>
    /// The feet use the same Stride half a cycle apart, so they alternate. The arms have opposite
    /// signs on the same wave and so swing against each other, the left one further (0.75 against
    /// 0.3). Taking the absolute value lifts the hips twice per cycle and keeps them from dropping
    /// below -0.08.
    /// </summary>
    static Pose Run(float t) =>
        Pose.Walk(t, 1.05f) with
        {
            Hips = V(0, -0.08f + 0.24f * MathF.Abs(Wave(t, 0.25f)), 0),
            Chest = V(14, 12 * Wave(t), 4 * Wave(t, 0.25f)),
            Head = V(-6, -9 * Wave(t), 0),
            RightHand = V(0.62f, -0.5f, 0.35f - 0.3f * Wave(t)),
            LeftHand = V(0.55f, -0.5f, 0.15f + 0.75f * Wave(t)),
            RightFoot = Stride(t),
            LeftFoot = Stride(t + 0.5f),
            Grip = V(0.38f, 0.8f + 0.08f * Wave(t * 2), 0.22f),
        };

    // The heel rises as soon as the foot leaves the ground, which is the most visible part of a run from behind.
    static System.Numerics.Vector3 Stride(float t) => V(0.16f, 0.62f * Math.Max(0, Wave(t, 0.36f)), 0.66f * Wave(t) - 0.14f);

    /// <summary>
    /// Of the parts set here, only the hands follow t. The feet and the grip are fixed, so a
    /// standing loop does not slide on the ground. Callers that add their own motion pass 0.
    /// </summary>
    static Pose Stand(float t) =>
        Pose.Stand(t) with
        {
            RightHand = V(0.55f, -0.62f + 0.04f * Wave(t, -0.1f), 0.3f),
            LeftHand = V(0.35f, -0.8f + 0.04f * Wave(t, -0.1f), 0.1f),
            RightFoot = V(0.12f, 0, -0.08f),
            LeftFoot = V(0.12f, 0, 0.1f),
            Grip = V(0.45f, 0.75f, 0.25f),
        };

    static IEnumerable<HeroClip> Running()
    {
        yield return Loop("Run", 8, 4, Run) with
        {
            Wind = 1,
        };
        yield return Loop("Idle", 6, 9, Stand);
        // Turn is set after Blinking because the with expression copies the clip; the copy still
        // refers to the beat array that Blinking has changed.
        yield return Blinking(Loop("FrontIdle", 8, 9, Stand)) with
        {
            Turn = 0,
        };
        yield return Blinking(Loop("SideIdle", 8, 9, Stand)) with
        {
            Turn = 40,
        };

        // The hips keep x at 0 throughout a leap, so the clip shows the lean and the jump but no
        // sideways travel of its own.
        yield return Leap("move_lanes", -1);
        yield return Leap("move_lanes_2", 1);
        // The body spins once, with Turn at 60, 190, 320 and then 360, while the hips swing out to
        // 0.45 and back. Run's phase advances from 0.2 to 0.65, so the stride goes on under the
        // spin.
        yield return Once(
            "dodge",
            At(2, Run(0.2f) with { Hips = V(0, -0.3f, 0), Chest = V(30, 20, 25) }),
            At(3, Run(0.3f) with { Hips = V(0.3f, -0.25f, 0), Chest = V(25, 60, 40), Turn = 60 }),
            At(3, Run(0.4f) with { Hips = V(0.45f, -0.1f, 0), Chest = V(15, 20, 20), Turn = 190 }),
            At(3, Run(0.5f) with { Hips = V(0.2f, -0.2f, 0), Chest = V(20, 0, -10), Turn = 320 }),
            At(4, Run(0.65f) with { Turn = 360 })
        ) with
        {
            Wind = 0.8f,
        };

        // Built from a new Pose rather than from Stand, so anything not listed here has Pose's own
        // default.
        var braced = new Pose
        {
            Hips = V(0, -0.3f, -0.1f),
            Chest = V(16, 18, 0),
            Head = V(6, -12, 0),
            RightHand = V(-0.15f, 0.05f, 0.85f),
            LeftHand = V(0.05f, -0.1f, 0.8f),
            Grip = V(-0.75f, 0.65f, 0.1f),
            RightFoot = V(0.25f, 0, -0.55f),
            LeftFoot = V(0.2f, 0, 0.5f),
        };
        // The hips absorb the block: they drop to -0.42, rest at -0.3 for the long beat, then rise
        // to -0.22 before the blend back to Run. The blends at both ends soften the change from
        // and to the stride.
        yield return Once(
            "guard",
            At(2, Pose.Mix(Run(0.25f), braced, 0.6f)),
            At(3, braced with { Hips = V(0, -0.42f, -0.05f) }),
            At(16, braced),
            At(6, braced with { Chest = V(12, 14, 0), Hips = V(0, -0.22f, -0.08f) }),
            At(4, Pose.Mix(braced, Run(0), 0.6f))
        );

        // Stand(0) freezes the base pose, so the movement comes from these waves alone. Chest and
        // head use different phase offsets, which makes the head lag and loll instead of moving as
        // one piece with the body.
        yield return Loop("stunned", 8, 6, t =>
            Stand(0) with
            {
                Hips = V(0.1f * Wave(t), -0.18f, 0),
                Chest = V(16 + 5 * Wave(t, 0.25f), 0, 9 * Wave(t)),
                Head = V(14 * Wave(t, 0.1f), 0, 16 * Wave(t, -0.15f)),
                RightHand = V(0.3f, -0.92f, 0.25f + 0.15f * Wave(t)),
                LeftHand = V(0.3f, -0.92f, 0.25f - 0.15f * Wave(t)),
                Grip = V(0.5f, -0.5f, 0.3f),
            }
        );
        // Only the chest and head follow t, as slow breathing; hands, hips and feet stay put on
        // the ground.
        yield return Loop("sleep", 6, 12, t => new Pose
        {
            Hips = V(0, -0.68f, -0.15f),
            Chest = V(24 + 4 * Wave(t), 0, 4),
            Head = V(26 + 5 * Wave(t, -0.1f), 0, 14),
            RightHand = V(0.35f, -0.75f, 0.6f),
            LeftHand = V(0.15f, -0.75f, 0.65f),
            Grip = V(0.85f, 0.05f, 0.3f),
            RightFoot = V(0.45f, 0.05f, 0.6f),
            LeftFoot = V(0.45f, 0.05f, 0.6f),
        });

        // An iterator cannot yield a whole sequence at once, so the clips of Falls are passed on
        // one at a time, after the others.
        foreach (var clip in Falls())
            yield return clip;
    }

    /// <summary>
    /// Closes the eyes on the last beat, so the blink comes once per loop. It writes into the
    /// clip's own beat array and returns the same clip, so do not pass one whose beats are shared
    /// with another clip.
    /// </summary>
    static HeroClip Blinking(HeroClip clip)
    {
        // A clip without beats would give -1 here and throw on the next line.
        var last = clip.Beats.Length - 1;
        // Steps is replaced as well as Eyes, so the blink has a length of its own, whatever Loop
        // gave that beat.
        clip.Beats[last] = clip.Beats[last] with { Eyes = Eyes.Closed, Steps = 5 };
        return clip;
    }

    // A side of 1 leaps to the hero's right.
    static HeroClip Leap(string name, int side) =>
        Once(
            name,
            At(2, Run(0.1f) with { Hips = V(0, -0.3f, 0), Chest = V(20, -12 * side, 10 * side), RightFoot = V(0.1f, 0, 0.1f), LeftFoot = V(0.1f, 0, -0.1f) }),
            At(
                4,
                Run(0.2f) with
                {
                    Hips = V(0, 0.45f, 0),
                    Chest = V(8, -8 * side, 24 * side),
                    Head = V(0, 0, -10 * side),
                    Grip = V(0.8f, 0.5f, 0),
                    RightFoot = V(side > 0 ? 0.5f : -0.1f, 0.5f, -0.3f),
                    LeftFoot = V(side > 0 ? -0.1f : 0.5f, 0.5f, -0.3f),
                    RightHand = V(0.95f, 0.1f, 0),
                    LeftHand = V(0.95f, 0.1f, 0),
                }
            ),
            At(
                3,
                Run(0.3f) with
                {
                    Hips = V(0, 0.25f, 0),
                    Chest = V(12, 0, 12 * side),
                    RightFoot = V(0.3f, 0.2f, 0.1f),
                    LeftFoot = V(0.3f, 0.2f, 0.1f),
                    RightHand = V(0.85f, 0.3f, 0.1f),
                    LeftHand = V(0.85f, 0.3f, 0.1f),
                }
            ),
            At(3, Run(0.4f) with { Hips = V(0, -0.35f, 0), Chest = V(24, 0, -6 * side), RightFoot = V(0.25f, 0, 0.1f), LeftFoot = V(0.25f, 0, -0.1f) })
        ) with
        {
            Wind = 0.7f,
        };

    /// <summary>
    /// The clips depend on shared poses: deathLaunch ends in exactly the lying pose with which
    /// standup begins, and both death and standup pass through kneeling. A change to one of these
    /// poses therefore moves several clips together.
    /// </summary>
    static IEnumerable<HeroClip> Falls()
    {
        // The hero lies across the road; otherwise the head would hide the body.
        var lying = new Pose
        {
            Hips = V(-0.75f, -0.68f, 0.35f),
            Turn = -82,
            Tip = V(86, 0, 0),
            Head = V(-16, 0, 20),
            RightHand = V(0.8f, 0.7f, 0.1f),
            LeftHand = V(0.5f, -0.45f, 0.3f),
            Grip = V(0.9f, 0.5f, 0.1f),
            RightFoot = V(0.25f, 0.12f, 0.1f),
            LeftFoot = V(0.2f, 0.02f, 0),
        };
        // This pose sets no Turn or Tip, so the body is upright here; the beats on either side of
        // it supply the fall or the rise.
        var kneeling = new Pose
        {
            Hips = V(0, -0.5f, 0),
            Chest = V(30, 0, 0),
            Head = V(24, 0, 0),
            RightHand = V(0.4f, -0.85f, 0.3f),
            LeftHand = V(0.1f, -0.4f, 0.6f),
            RightFoot = V(0.15f, 0.02f, -0.65f),
            LeftFoot = V(0.15f, 0.02f, -0.55f),
            Grip = V(0.7f, -0.3f, 0.5f),
        };
        // The hero falls forwards, onto the shadow that the game puts there.
        var fallen = lying with { Hips = V(1.15f, -0.68f, -0.45f) };
        // The hero staggers on Run phases, kneels, then topples. The landing bounces around the
        // resting hip height of -0.68: first -0.74, then -0.55, then rest. OnDeathEnded sits on
        // the last beat, so it belongs to the final pose and not to the impact.
        yield return Once(
            "death",
            At(4, Run(0.1f) with { Chest = V(-16, 10, -8), Head = V(-24, 0, 0), RightHand = V(0.9f, 0.2f, -0.2f), LeftHand = V(0.9f, 0.2f, -0.2f) }),
            At(5, Run(0.3f) with { Hips = V(0, -0.2f, 0), Chest = V(22, -12, 12), Head = V(20, 0, 0), RightHand = V(0.7f, -0.3f, 0.5f) }),
            At(5, Run(0.6f) with { Hips = V(0.1f, -0.3f, 0), Chest = V(30, 12, -12), Head = V(10, 0, 0), LeftHand = V(0.6f, -0.1f, 0.7f) }),
            At(9, kneeling with { Chest = V(12, 0, 0), Head = V(-10, 0, 0) }),
            At(8, kneeling),
            At(3, fallen with { Hips = V(0.5f, -0.4f, 0.2f), Turn = -50, Tip = V(48, 0, 0) }),
            At(3, fallen with { Hips = fallen.Hips - V(0, 0.06f, 0), Tip = V(90, 0, 0) }),
            At(4, fallen with { Hips = fallen.Hips + V(0, 0.13f, 0), Tip = V(80, 0, 0) }),
            At(20, fallen) with
            {
                On = "OnDeathEnded",
            }
        ) with
        {
            Holds = true,
        };
        // Tip runs from -50 to -350 while the hips climb to 2.1 and fall again. The body then
        // lands at -0.74, rebounds to -0.4 and settles in the lying pose, which Holds keeps.
        yield return Once(
            "deathLaunch",
            At(3, lying with { Hips = V(0, 0.4f, 0), Turn = -20, Tip = V(-50, 0, 0) }),
            At(4, lying with { Hips = V(0, 1.5f, 0), Turn = -40, Tip = V(-130, 0, 0) }),
            At(4, lying with { Hips = V(0, 2.1f, 0), Turn = -60, Tip = V(-220, 0, 0) }),
            At(4, lying with { Hips = V(-0.2f, 1.8f, 0), Turn = -75, Tip = V(-300, 0, 0) }),
            At(4, lying with { Hips = V(-0.5f, 0.6f, 0.2f), Tip = V(-350, 0, 0) }),
            At(3, lying with { Hips = V(-0.75f, -0.74f, 0.35f), Tip = V(90, 0, 0) }),
            At(4, lying with { Hips = V(-0.75f, -0.4f, 0.35f), Tip = V(76, 0, 0) }),
            At(20, lying)
        ) with
        {
            Holds = true,
        };
        // Starts from the unmodified lying pose so that it joins on to the end of deathLaunch.
        // Turn and Tip shrink to -50 and 60 before kneeling drops them. The hips then overshoot to
        // 0.06, dip to -0.1 and come to rest.
        yield return Once(
            "standup",
            At(8, lying),
            At(
                5,
                lying with
                {
                    Hips = V(-0.5f, -0.6f, 0.25f),
                    Turn = -50,
                    Tip = V(60, 0, 0),
                    RightHand = V(0.6f, -0.3f, 0.5f),
                    LeftHand = V(0.6f, -0.3f, 0.5f),
                }
            ),
            At(7, kneeling),
            At(5, kneeling with { Hips = V(0, -0.4f, 0), Chest = V(22, 0, 0), Head = V(0, 0, 0), LeftFoot = V(0.15f, 0, 0.35f) }),
            At(4, Stand(0) with { Hips = V(0, 0.06f, 0), Chest = V(-8, 0, 0), Head = V(-10, 0, 0), RightHand = V(0.8f, 0.2f, 0.2f) }),
            At(6, Stand(0) with { Hips = V(0, -0.1f, 0) }),
            At(5, Stand(0.3f))
        );
    }
}
