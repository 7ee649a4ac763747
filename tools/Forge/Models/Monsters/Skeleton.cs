/*
 * Plans and draws a skeleton with sword, shield and helmet on top of the shared parts of Bones.
 * Plan takes the standing and walking poses, passes them through Slack for the drooping posture,
 * and hands them to Build with an opening for the jaw. Chop supplies the attack, starting and
 * ending in that same posture. Build draws Body and Skull and then puts Helmet on the skull; the
 * death animation gives Helmet to FallApart instead.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A watchman of long ago: the helmet is rusty, the jaw hangs, the sword drags behind.</summary>
public sealed class Skeleton : Bones
{
    public override int Number => 11;

    protected override void Plan()
    {
        Variation((Bone, Stone), (Purple, Red), (DarkSteel, Copper));
        Variation((Bone, Venom), (Purple, Navy), (DarkSteel, Gold));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, Slack(Pose.Stand(t)) with { Head = V(0, 0, 6 * Wave(t)) }, 0.1f + 0.1f * Wave(t)));
        // The absolute value keeps the jaw from going below zero and opens it twice in a loop,
        // once for each step.
        Loop("walk", 8, 6, (s, t) => Build(s, Slack(Pose.Walk(t, 0.6f)) with { Head = V(0, 0, 9 * Wave(t)) }, 0.2f * MathF.Abs(Wave(t))));
        Once("meleeattack", 7, 4, (s, t) =>
            {
                Build(s, Chop(t), Keys(t, (0, 0), (0.4f, 1), (1, 0)));
                // The span ends at 0.5, which is 3 / 6: the strike index over the last index of
                // seven. Stature and pose function must match those behind the Build call above.
                Smear(s, Tall, Chop, t, 0.38f, 0.5f, 0.4f);
            })
            .Steps(5, 5, 20, 3, 4, 7, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Slash)
            .Lunges(2, 0, 0.08f)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.3f)
            .Lunges(5, 0, -0.12f);
        Once("surprise", 4, 6, (s, t) => Build(s, Slack(Pose.Stand(0)) with { Hips = V(0, 0.5f * Hop(t), 0), Head = V(-25 * Hop(t), 0, 0) }, 1))
            .Plays(0, MonsterNoise.Startled);
        // Helmet is passed as a function, so its signature is bound to what FallApart expects.
        Once("deathFallback", 7, 4, (s, t) => FallApart(s, t, Helmet)).Steps(4, 4, 4, 4, 4, 5, 20);
    }

    /// <summary>
    /// Adds its lean to the chest of the given pose but replaces both hands and the grip, so any
    /// arm swing of the walk is dropped. Feet, hips and head come through unchanged.
    /// </summary>
    static Pose Slack(Pose pose) =>
        pose with
        {
            Chest = pose.Chest + V(10, 0, -5),
            RightHand = V(0.45f, -0.75f, -0.05f),
            LeftHand = V(0.3f, -0.3f, 0.7f),
            Grip = V(0.5f, -0.55f, -0.2f),
        };

    /// <summary>
    /// Winds up until 0.36, strikes by 0.55, and then barely moves until 0.75, so that the blow has
    /// weight before the return.
    /// </summary>
    static Pose Chop(float t) =>
        Pose.Keys(
            t,
            (0, Slack(Pose.Stand(0))),
            (
                0.36f,
                new Pose
                {
                    Chest = V(-20, -40, 0),
                    Head = V(0, 25, 0),
                    RightHand = V(0.4f, 1, -0.3f),
                    LeftHand = V(0.2f, -0.1f, 0.9f),
                    Grip = V(0.2f, 0.7f, -0.8f),
                    Hips = V(0, 0, -0.15f),
                }
            ),
            (
                0.55f,
                new Pose
                {
                    Chest = V(38, 40, 0),
                    Head = V(-20, -20, 0),
                    RightHand = V(-0.1f, -0.25f, 1.1f),
                    LeftHand = V(0.9f, -0.1f, -0.2f),
                    Grip = V(-0.2f, -0.4f, 1),
                    Hips = V(0, -0.2f, 0.4f),
                    RightFoot = V(0, 0, 0.5f),
                }
            ),
            (
                0.75f,
                new Pose
                {
                    Chest = V(34, 42, 0),
                    Head = V(-20, -20, 0),
                    RightHand = V(-0.3f, -0.4f, 1),
                    LeftHand = V(0.8f, -0.2f, -0.2f),
                    Grip = V(-0.4f, -0.5f, 0.8f),
                    Hips = V(0, -0.2f, 0.3f),
                    RightFoot = V(0, 0, 0.4f),
                }
            ),
            (1, Slack(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float jaw)
    {
        var rig = new Rig(Tall, pose);
        Body(s, rig);
        var fist = rig.RightArm.End;
        // The blade starts 0.05 of the grip away from the fist, which leaves room for the guard
        // drawn across the hand next.
        s.Part().Blade(fist + rig.Grip * 0.05f, fist + rig.Grip * 0.46f, V(1, 0.2f, 0.2f).Turned(rig.ChestTurn), 0.055f, 0.02f, Steel).NoShadow();
        s.Part().Cone(fist + V(-0.06f, 0, 0).Turned(rig.ChestTurn), fist + V(0.06f, 0, 0).Turned(rig.ChestTurn), 0.022f, 0.022f, DarkLeather);
        // The shield turns with the chest and not with the forearm, so it keeps facing where the
        // body faces. Drum and boss below are in its own coordinates.
        var shield = s.Part().At(rig.LeftArm.End + V(0, 0, 0.06f).Turned(rig.ChestTurn), rig.ChestTurn);
        shield.Drum(V(0, 0, -0.02f), V(0, 0, 0.03f), 0.17f, 0.15f, Purple);
        shield.Part().Ball(V(0, 0, 0.04f), 0.05f, Gold);
        var head = Skull(s, rig, jaw);
        Helmet(head);
    }

    /// <summary>
    /// Expects solids already placed at the skull, as Skull returns them.
    /// </summary>
    static void Helmet(Solids head)
    {
        head.Part().Egg(V(0, 0.075f, -0.015f), V(0.175f, 0.12f, 0.175f), DarkSteel);
        head.Hoop(V(0, 0.05f, 0), 0.165f, 0.024f, Copper);
        head.Part().Cone(V(0, 0.16f, 0.02f), V(0, 0.2f, -0.16f), 0.04f, 0.02f, Purple);
    }
}
