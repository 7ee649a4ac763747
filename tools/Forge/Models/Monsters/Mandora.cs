/*
 * Draws a walking root with a face, a tuft of leaves and two red balls on its head. Plan pairs
 * each clip with a pose, a mouth opening and the time t. Build turns the pose into a Rig with the
 * proportions of Stump and draws legs, body, arms and head along it. Strike supplies the poses of
 * the attack, and Falling from the base class those of the death. The time itself only sways the
 * leaves.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A mandrake that walks by itself, screaming.</summary>
public sealed class Mandora : Monster
{
    static readonly Ramp Root = new("mandrake", 0x44242c, 0x784838, 0xac7c4c, 0xd8b070, 0xf8e4ac);

    public override int Number => 1002;

    static readonly Stature Stump = new()
    {
        HipHeight = 0.16f,
        Torso = 0.24f,
        Neck = 0.16f,
        Shoulder = 0.15f,
        Arm = 0.26f,
        ChinUp = 20,
    };

    protected override void Plan()
    {
        // Only the ramps named here change: the leaves drawn in Green and the balls drawn in Red
        // are not among them.
        Variation((Root, Red), (Leaf, Purple));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Pose.Stand(t), 0.1f, t));
        Loop("walk", 8, 4, (s, t) => Build(s, Pose.Walk(t, 0.9f), 0.3f, t));
        // The mouth opens along with the blow and is widest at t = 0.6, the key at which Strike
        // brings both hands down in front.
        Once("meleeattack", 7, 4, (s, t) => Build(s, Strike(t), Keys(t, (0, 0), (0.4f, 0.5f), (0.6f, 1), (1, 0.1f)), t))
            .Steps(6, 6, 16, 4, 4, 6, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Swipe)
            .Lunges(4, 0, -0.3f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Pose.Stand(0) with { Hips = V(0, 1.2f * Hop(t), 0), RightHand = V(0.7f, 0.8f, 0.1f), LeftHand = V(0.7f, 0.8f, 0.1f) }, 1, t)
            )
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), 0.4f, t, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    /// <summary>
    /// Starts and ends in the standing pose. In between, both arms go up as the body leans back by
    /// 20, then the chest swings to 34 and the hips push forwards from -0.2 to 0.4.
    /// </summary>
    static Pose Strike(float t) =>
        Pose.Keys(
            t,
            (0, Pose.Stand(0)),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-20, 0, 0),
                    RightHand = V(0.5f, 1, 0),
                    LeftHand = V(0.5f, 1, 0),
                    Hips = V(0, 0.1f, -0.2f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(34, 0, 0),
                    RightHand = V(0, -0.2f, 1.1f),
                    LeftHand = V(0, -0.2f, 1.1f),
                    Hips = V(0, -0.1f, 0.4f),
                }
            ),
            (1, Pose.Stand(0))
        );

    static void Build(Solids s, Pose pose, float mouth, float t, bool awake = true)
    {
        var rig = new Rig(Stump, pose);
        // Each leg is one cone from hip to foot that ignores the joint, so the stumps never show a
        // knee.
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.End, 0.08f, 0.05f, Root);
            s.Cone(leg.End, leg.End + V(0, -0.02f, 0.12f), 0.045f, 0.015f, Root);
        }
        s.Part().Egg(Mix(rig.Hips, rig.Chest, 0.4f), V(0.2f, 0.25f, 0.18f), Root, rig.ChestTurn);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.055f, 0.045f, Root);
            s.Cone(arm.Joint, arm.End, 0.045f, 0.04f, Root);
            // The three finger roots continue in the direction of the forearm. Normalize needs the
            // joint and the end to differ, since a length of zero gives no direction.
            var along = System.Numerics.Vector3.Normalize(arm.End - arm.Joint);
            foreach (var side in (int[])[-1, 0, 1])
                s.Cone(arm.End, arm.End + along * 0.1f + V(0.06f * side, 0, 0.03f), 0.025f, 0.008f, Root);
        }
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.22f, 0.19f, 0.19f), Root);
        // Closed eyes are not left out but pressed to a line one pixel high.
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.085f, 0.03f, 0.17f), Ink.Black, 3, awake ? 3 : 1, 0.12f);
        // The casts cut off fractions, so the mouth grows in whole pixels: 3 by 1 at 0.1, 4 by 3
        // at 0.5 and 5 by 5 at 1.
        head.Pixels(V(0, -0.08f, 0.18f), Ink.Black, 3 + (int)(2 * mouth), 1 + (int)(4 * mouth), 0.12f);
        // The square of i makes the tuft an arch, with heights of 0.48 in the middle, 0.43 beside
        // it and 0.28 outside. The offset 0.1 * i lets the sway run across the leaves.
        for (var i = -2; i <= 2; i++)
            head.Part()
                .Blade(
                    V(0.03f * i, 0.14f, 0),
                    V(0.15f * i + 0.03f * Wave(t, 0.1f * i), 0.48f - 0.05f * i * i, 0.02f),
                    V(0, 0.3f, 1),
                    0.075f,
                    0.015f,
                    i % 2 == 0 ? Leaf : Green,
                    0.03f
                );
        head.Part().Ball(V(0, 0.26f, 0.1f), 0.05f, Red);
        head.Part().Ball(V(0.08f, 0.22f, 0.12f), 0.045f, Red);
    }
}
