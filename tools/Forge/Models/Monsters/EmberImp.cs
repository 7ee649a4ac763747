/*
 * Draws a hovering imp from a pose. Each clip in Plan builds a Pose for the time t, and Build
 * joins it with the fixed proportions in Tiny to make a Rig, whose points and turns place the
 * wings, limbs, body and head. Build also takes the time itself, because the wingbeat and the
 * flicker of the ember in the chest run apart from the pose. Nothing is carried over from one
 * frame to the next.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A living spark from the dragon's fire.</summary>
public sealed class EmberImp : Monster
{
    /// <summary>
    /// The five shades run from dark to light. Wing bones, limbs, body and head all use this ramp,
    /// so the one swap to Navy in Plan recolours them together.
    /// </summary>
    static readonly Ramp Coal = new("coal", 0x1c1230, 0x3a1f44, 0x64305a, 0x9c4c64, 0xe08c70);

    static readonly Stature Tiny = new()
    {
        HipHeight = 0.16f,
        Torso = 0.15f,
        Neck = 0.18f,
        Shoulder = 0.13f,
        Arm = 0.22f,
        ChinUp = 22,
    };

    public override int Number => 32;

    protected override void Plan()
    {
        Variation((Coal, Navy), (Fire, Ice));
        Fallen();
        // The hips stay above 0 through the whole wave, from 0.3 to 0.9 when Wave runs from -1 to
        // 1, and this makes the imp hover. Walking moves the middle up to 0.7.
        Loop("idle", 6, 6, (s, t) => Build(s, Pose.Stand(t) with { Hips = V(0, 0.6f + 0.3f * Wave(t), 0) }, t));
        Loop("walk", 6, 4, (s, t) =>
            Build(
                s,
                Pose.Stand(t) with
                {
                    Hips = V(0, 0.7f + 0.3f * Wave(t), 0),
                    Chest = V(24, 0, 0),
                    RightHand = V(0.6f, -0.4f, -0.5f),
                    LeftHand = V(0.6f, -0.4f, -0.5f),
                },
                t
            )
        );
        // The long step of 20 falls on frame 2, the one given as the warning, just before the
        // strike on frame 3.
        Once("meleeattack", 6, 4, (s, t) => Build(s, Claw(t), t, 1))
            .Steps(4, 4, 20, 3, 6, 5)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.SmallSwipe)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.15f);
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Pose.Stand(0) with { Hips = V(0, 0.6f + 1.2f * Hop(t), 0), RightHand = V(1, 0.6f, 0.2f), LeftHand = V(1, 0.6f, 0.2f) }, t, 1)
            )
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), t, 0.5f, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    /// <summary>
    /// The first and last keys are the same pose, at idle's middle height of 0.6, so the attack
    /// ends where it began. In between the imp rises to 1.2 and draws back, then dives to 0.1 with
    /// its hips 0.8 forward.
    /// </summary>
    static Pose Claw(float t) =>
        Pose.Keys(
            t,
            (0, Pose.Stand(0) with { Hips = V(0, 0.6f, 0) }),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-20, -20, 0),
                    RightHand = V(0.6f, 1, -0.1f),
                    LeftHand = V(0.6f, 1, -0.1f),
                    Hips = V(0, 1.2f, -0.4f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(40, 10, 0),
                    RightHand = V(-0.1f, -0.5f, 1.1f),
                    LeftHand = V(-0.1f, -0.5f, 1.1f),
                    Hips = V(0, 0.1f, 0.8f),
                }
            ),
            (1, Pose.Stand(0) with { Hips = V(0, 0.6f, 0) })
        );

    static void Build(Solids s, Pose pose, float t, float mouth = 0, bool awake = true)
    {
        var rig = new Rig(Tiny, pose);
        foreach (var side in (int[])[-1, 1])
        {
            // The wings beat on twice the time of the hover. Once the imp is no longer awake they
            // stay at -1, the bottom of the stroke.
            var beat = awake ? Wave(t * 2) : -1;
            // The offsets are turned with the chest, so the wings stay on the back when it bends
            // or twists.
            var root = rig.Chest + V(side * 0.06f, 0, -0.08f).Turned(rig.ChestTurn);
            var wrist = root + V(side * 0.2f, 0.2f + 0.06f * beat, -0.08f).Turned(rig.ChestTurn);
            s.Part()
                .Cloth(V(0, 0, 1), Red, (wrist, 0.03f), (Mix(wrist, root, 0.5f) + V(side * 0.12f, -0.06f, 0), 0.1f), (root + V(side * 0.14f, -0.16f, 0), 0.1f));
            s.Part().Cone(root, wrist, 0.028f, 0.018f, Coal);
            s.Part().Cone(wrist, wrist + V(side * 0.16f, -0.12f + 0.05f * beat, 0), 0.018f, 0.01f, Coal);
        }
        Legs(s, rig, 0.045f, Coal);
        s.Part().Cone(rig.Hips, rig.Chest, 0.11f, 0.1f, Coal);
        // The glow flickers between 4 and 5: t * 6 is cut to a whole number, and odd ones add 1.
        // At t = 0.2 that is 1, so 5; at t = 0.4 it is 2, so 4.
        s.Part().Ball(rig.Chest + V(0, -0.06f, 0.08f).Turned(rig.ChestTurn), 0.05f, Fire).Glow(4 + (int)(t * 6) % 2);
        Arm(s, rig.RightArm, 0.035f, Coal);
        Arm(s, rig.LeftArm, 0.035f, Coal);
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.2f, 0.16f, 0.16f), Coal);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.12f, 0.1f, 0), V(side * 0.22f, 0.3f, -0.02f), 0.05f, 0.01f, Copper);
            head.Pixels(V(side * 0.085f, 0.01f, 0.15f), awake ? Fire[5] : Ink.Black, 3, awake ? 2 : 1, 0.1f);
        }
        // The cast rounds down, so a mouth of 0 gives one row, 0.5 gives two and 1 gives three.
        // Above 0.4 it shows fire instead of black.
        head.Pixels(V(0, -0.08f, 0.15f), mouth > 0.4f ? Fire[4] : Ink.Black, 5, 1 + (int)(2 * mouth), 0.1f);
    }
}
