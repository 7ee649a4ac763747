/*
 * Plans and draws a walking tree with roots for feet and a crown of leaves. Plan gets its poses
 * from Ready, Strike or the inherited Falling and passes them to Build with the time and a flag
 * for anger. Build makes a Rig from Oak and lays bark over the limbs, then places the head and
 * hangs face and crown on it. Time reaches Build only for the sway of the leaves; the body moves
 * through the pose alone.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A walking oak with slow but heavy strikes.</summary>
public sealed class Treant : Monster
{
    static readonly Ramp Bark = new("oak bark", 0x2c1c30, 0x523440, 0x7c5648, 0xa88058, 0xdcb884);

    public override int Number => 1003;

    public override int AboveFace => 14;

    protected override int Width => 128;
    protected override int Height => 112;

    static readonly Stature Oak = new()
    {
        HipHeight = 0.34f,
        Torso = 0.5f,
        Neck = 0.2f,
        Shoulder = 0.36f,
        Hip = 0.17f,
        Arm = 0.62f,
        ChinUp = 20,
    };

    protected override void Plan()
    {
        Variation((Leaf, Orange));
        Fallen();
        Loop("idle", 6, 10, (s, t) => Build(s, Ready(Pose.Stand(t)), t));
        // The two shakes are four apart in a loop of eight, half a walk cycle, so there is one for
        // each foot.
        Loop("walk", 8, 7, (s, t) => Build(s, Ready(Pose.Walk(t, 0.5f)), t)).Shake(1, 1).Shake(5, 1);
        Once("meleeattack", 8, 4, (s, t) =>
            {
                Build(s, Strike(t), t, t is > 0.4f and < 0.8f);
                // The span 0.43 to 4 / 7 is the way between the two middle keys of Strike, from
                // raised arm to blow. 4 / 7 is also the strike index over the last index of eight,
                // so these numbers must change together with the count.
                Smear(s, Oak, Strike, t, 0.43f, 4 / 7f, 0.16f);
            })
            .Steps(8, 8, 8, 22, 3, 8, 8, 8)
            .Strikes(4, warns: 3)
            .Plays(4, MonsterNoise.Swipe)
            .Lunges(4, 0, -0.25f)
            .Lunges(5, 0, -0.2f)
            .Shake(4, 2);
        Once("surprise", 4, 7, (s, t) => Build(s, Ready(Pose.Stand(0)) with { Chest = V(-16 * Hop(t), 0, 0) }, t, true)).Plays(0, MonsterNoise.Startled);
        // Anger ends at t = 0.4: the eyes dim and the mouth closes while the tree is still
        // falling.
        Once("death", 7, 5, (s, t) => Build(s, Falling(t), t, t < 0.4f)).Steps(5, 5, 5, 5, 5, 5, 24).Plays(0, MonsterNoise.Creak).Shake(5, 2);
    }

    /// <summary>
    /// Replaces hands and grip and keeps the rest, so the walk moves legs and body while the arms
    /// stay in front.
    /// </summary>
    static Pose Ready(Pose pose) => pose with { RightHand = V(0.4f, -0.6f, 0.45f), LeftHand = V(0.4f, -0.6f, 0.45f), Grip = V(0.1f, -0.6f, 0.8f) };

    /// <summary>
    /// Only the right arm strikes, from above the head to the front. The left swings back at the
    /// same time as a counterweight, and both ends are the resting pose.
    /// </summary>
    static Pose Strike(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.43f,
                new Pose
                {
                    Chest = V(-20, -24, 0),
                    RightHand = V(0.3f, 1, -0.1f),
                    LeftHand = V(0.7f, -0.2f, 0.5f),
                    Grip = V(0, 1, -0.2f),
                    Hips = V(0, 0.05f, -0.2f),
                }
            ),
            (
                4 / 7f,
                new Pose
                {
                    Chest = V(38, 14, 0),
                    RightHand = V(0, -0.35f, 1),
                    LeftHand = V(0.8f, -0.2f, -0.3f),
                    Grip = V(0, -0.6f, 0.8f),
                    Hips = V(0, -0.2f, 0.3f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float t, bool angry = false)
    {
        var rig = new Rig(Oak, pose);
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.End, 0.15f, 0.15f, Bark);
            // Three roots fan out from the foot. The square makes the middle one longest, 0.2
            // forward against 0.15 for the outer two.
            for (var i = -1; i <= 1; i++)
                s.Part().Cone(leg.End, leg.End + V(0.16f * i, -0.03f, 0.2f - 0.05f * i * i), 0.075f, 0.02f, Bark);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.27f, 0.33f, Bark);
        s.Part().Egg(Mix(rig.Hips, rig.Chest, 0.3f) + V(0.14f, 0, 0.24f), V(0.1f, 0.06f, 0.06f), Leaf);
        foreach (var (arm, side) in ((Limb, int)[])[(rig.LeftArm, 1), (rig.RightArm, -1)])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.14f, 0.1f, Bark);
            s.Part().Cone(arm.Joint, arm.End, 0.11f, 0.16f, Bark);
            // Direction of the forearm with length 1, so the twigs below reach 0.2 past the hand
            // however the arm is bent. Elbow and hand must not coincide, as there would be no
            // direction.
            var along = System.Numerics.Vector3.Normalize(arm.End - arm.Joint);
            foreach (var finger in (int[])[-1, 0, 1])
                s.Part().Cone(arm.End, arm.End + along * 0.2f + V(0.1f * finger, 0, 0.05f), 0.06f, 0.015f, Bark);
            // Side pushes the leaves outwards, so its sign has to fit the arm it is paired with in
            // the list.
            s.Part().Egg(arm.Root + V(side * 0.06f, 0.15f, 0), V(0.2f, 0.11f, 0.17f), Leaf);
        }
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, -0.02f, 0), V(0.27f, 0.24f, 0.24f), Bark);
        head.Part().Cone(V(0, 0, 0.22f), V(0.02f, -0.08f, 0.36f), 0.055f, 0.04f, Bark);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.11f, 0.05f, 0.23f), Ink.Black, 4, 3, 0.14f);
            // Drawn 0.01 in front of the black socket, so the fire stays visible inside it.
            head.Pixels(V(side * 0.105f, 0.045f, 0.24f), Fire[angry ? 5 : 4], 2, 2, 0.16f);
            head.Part().Cone(V(side * 0.2f, 0.17f, 0.16f), V(side * 0.05f, 0.11f, 0.25f), 0.04f, 0.03f, Bark);
        }
        head.Pixels(V(0, -0.13f, 0.25f), Ink.Black, 5, angry ? 4 : 1, 0.14f);
        // Four clumps of leaves, given as position and size. The x value also serves as the offset
        // of the wave, so the clumps sway out of step with one another.
        foreach (
            var (x, y, z, size) in ((float, float, float, float)[])
                [(0, 0.34f, -0.06f, 0.27f), (-0.27f, 0.26f, -0.02f, 0.19f), (0.28f, 0.27f, -0.04f, 0.2f), (0.1f, 0.52f, -0.1f, 0.17f)]
        )
            head.Part().Egg(V(x + 0.012f * Wave(t, x), y, z), V(size, size * 0.8f, size * 0.9f), Leaf);
    }
}
