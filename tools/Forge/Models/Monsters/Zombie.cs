/*
 * Models an animated zombie from simple solids and sets the timing, hits and sounds of its
 * animations. Plan gives each animation a function of the time t, which chooses a pose and hands
 * it to Build; Build turns the pose into a rig and hangs the body parts on it. Reach supplies the
 * outstretched arms shared by the idle, walking, surprised and rising figures, while Grab has its
 * own keyed poses for the bite. These helpers keep no state between frames, so a frame can be
 * drawn from its t alone.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A zombie who still tries to walk home.</summary>
public sealed class Zombie : Monster
{
    static readonly Ramp Flesh = new("grave flesh", 0x203048, 0x3a5a5c, 0x62906c, 0x9cc08a, 0xdcecb8);

    static readonly Stature Bent = new()
    {
        HipHeight = 0.32f,
        Torso = 0.28f,
        Neck = 0.2f,
        Shoulder = 0.17f,
        Arm = 0.32f,
        ChinUp = 18,
    };

    public override int Number => 17;

    protected override void Plan()
    {
        Variation((Flesh, BlueSkin), (Leather, Purple));
        Variation((Flesh, TanSkin), (Leather, Red));
        Fallen();
        Loop("idle", 8, 9, (s, t) => Build(s, Reach(Pose.Stand(t), t), 0.2f));
        // The right foot keeps 0.3 of its normal walking offset while the left foot keeps its full
        // stride, which makes the zombie drag one leg.
        Loop("walk", 8, 8, (s, t) =>
            Build(s, Reach(Pose.Walk(t, 0.45f), t) with { Chest = V(18, 10 * Wave(t), 14 * Wave(t)), RightFoot = Pose.Walk(t, 0.45f).RightFoot * 0.3f }, 0.3f)
        );
        // The mouth is wide open from 0.4 to 0.6 and shut at 0.75, just after Grab reaches
        // furthest forward at 0.65. Strike, bite sound and longest lunge share index 4, so they
        // have to move together, and Steps needs one duration for each of the seven frames.
        Once("meleeattack", 7, 4, (s, t) => Build(s, Grab(t), Keys(t, (0, 0.2f), (0.4f, 1), (0.6f, 1), (0.75f, 0), (1, 0.2f))))
            .Steps(7, 7, 18, 4, 8, 7, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Bite)
            .Lunges(3, 0, -0.15f)
            .Lunges(4, 0, -0.3f)
            .Lunges(5, 0, -0.1f);
        Once("surprise", 4, 7, (s, t) => Build(s, Reach(Pose.Stand(0), t) with { Head = V(-20, 30 * t, 20) }, 1)).Plays(0, MonsterNoise.Ghost);
        // The zombie climbs out of the ground, hands first.
        Once("appear", 9, 6, (s, t) =>
            {
                // The body starts 1.15 below its place and arrives as Out(t) reaches 1. The hands
                // override those from Reach and begin high, the right one at 1 and the left at
                // 0.8, then sink as the body rises, so they show first.
                Build(
                    s.At(V(0, -1.15f * (1 - Out(t)), 0)),
                    Reach(Pose.Stand(0), t) with
                    {
                        RightHand = V(0.2f, 1 - t, 0.4f),
                        LeftHand = V(0.3f, 0.8f - t, 0.3f),
                    },
                    0.6f
                );
                Earth(s, t);
            })
            .Plays(0, MonsterNoise.Rocks)
            .Plays(4, MonsterNoise.Groan);
        Once("death", 6, 5, (s, t) => Build(s, FallingAside(t), 0.6f, t < 0.5f)).Steps(5, 5, 5, 5, 5, 20);
    }

    static void Earth(Solids s, float t)
    {
        // The box is centred at -1.5 with a half-height of 1.5, so its top lies at y = 0 and what
        // is still underground stays out of sight.
        s.Hide(below => below.Box(V(0, -1.5f, 0), V(2, 1.5f, 2), Leather));
        for (var i = 0; i < 9; i++)
        {
            var around = i * 0.7f;
            // The clods keep a radius of 0.11 until t = 0.6, where 2.5 * (1 - t) drops below 1,
            // and then shrink to 0.01 at t = 1.
            s.Part().Ball(V(0.3f * MathF.Sin(around), 0.02f, 0.24f * MathF.Cos(around)), 0.1f * MathF.Min(1, 2.5f * (1 - t)) + 0.01f, Leather);
        }
    }

    /// <summary>
    /// Adds to the chest turn of the given pose but replaces its head and hands, so a walk keeps
    /// its steps and loses its arm swing.
    /// </summary>
    static Pose Reach(Pose pose, float t) =>
        pose with
        {
            Chest = pose.Chest + V(12, 0, 5),
            Head = V(8, 6 * Wave(t), 14),
            RightHand = V(0.05f, 0.1f + 0.08f * Wave(t), 0.9f),
            LeftHand = V(0.15f, -0.15f - 0.08f * Wave(t), 0.85f),
        };

    /// <summary>
    /// The first and last keys are the same pose, so the attack leaves from and returns to the same
    /// stance.
    /// </summary>
    static Pose Grab(float t) =>
        Pose.Keys(
            t,
            (0, Reach(Pose.Stand(0), 0)),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-14, 0, 0),
                    Head = V(-6, 0, 10),
                    RightHand = V(0.5f, 0.8f, 0.1f),
                    LeftHand = V(0.5f, 0.8f, 0.1f),
                    Hips = V(0, 0.05f, -0.2f),
                }
            ),
            (
                0.65f,
                new Pose
                {
                    Chest = V(50, 0, 0),
                    Head = V(-30, 0, 0),
                    RightHand = V(-0.2f, -0.3f, 1.1f),
                    LeftHand = V(-0.2f, -0.3f, 1.1f),
                    Hips = V(0, -0.2f, 0.45f),
                    RightFoot = V(0, 0, 0.5f),
                }
            ),
            (1, Reach(Pose.Stand(0), 0))
        );

    static void Build(Solids s, Pose pose, float mouth, bool awake = true)
    {
        var rig = new Rig(Bent, pose);
        Legs(s, rig, 0.07f, Leather, Flesh);
        s.Part().Cone(rig.Hips, rig.Chest, 0.15f, 0.16f, Navy);
        s.Part().Egg(rig.Hips + V(0.05f, 0.14f, 0.11f).Turned(rig.ChestTurn), V(0.08f, 0.08f, 0.05f), Bone);
        Arm(s, rig.RightArm, 0.05f, Flesh);
        Arm(s, rig.LeftArm, 0.05f, Flesh);
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.18f, 0.19f, 0.17f), Flesh);
        head.Part().Egg(V(0.06f, 0.14f, -0.04f), V(0.14f, 0.08f, 0.14f), BrownHair);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.08f, 0.02f, 0.16f), Ink.Black, 3, 3, 0.12f);
            // The pupils sit 0.01 in front of the black sockets and differ in colour and size.
            // Without them, as in the second half of the death, the sockets stay empty.
            if (awake)
                head.Pixels(V(side * 0.08f, 0.02f, 0.17f), side > 0 ? Gold[5] : Ink.White, 1, side > 0 ? 2 : 1, 0.14f);
        }
        // The cast drops the fraction: a mouth of 0.2 or 0.3 gives 1, 0.6 gives 2 and 1 gives 4.
        head.Pixels(V(0, -0.1f, 0.16f), Ink.Black, 4, 1 + (int)(3 * mouth), 0.12f);
    }
}
