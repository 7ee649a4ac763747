using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A tall, crooked goblin with a red scarf over the nose and a knife in each hand.</summary>
public sealed class GoblinRuffian : Monster
{
    public override int Number => 1;

    static readonly Stature Lanky = new()
    {
        HipHeight = 0.34f,
        Torso = 0.26f,
        Neck = 0.17f,
        Shoulder = 0.15f,
        Arm = 0.36f,
        ChinUp = 20,
    };

    protected override void Plan()
    {
        Variation((GreenSkin, TanSkin), (Red, Navy), (DarkLeather, Purple));
        Variation((GreenSkin, PurpleSkin), (Red, Yellow), (DarkLeather, Leather));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Crouch(Pose.Stand(t)) with { Hips = V(0.12f * Wave(t), -0.16f - 0.03f * Wave(t * 2), 0) }, Wave(t, -0.2f)));
        Loop("walk", 8, 4, (s, t) => Build(s, Crouch(Pose.Walk(t, 1)), Wave(t * 2, 0.1f)));
        Once("meleeattack", 7, 4, (s, t) =>
            {
                Build(s, Slash(t), 1.5f * Wave(t), t is > 0.45f and < 0.7f ? 1 : 0);
                Smear(s, Lanky, Slash, t, 0.4f, 2 / 3f, 0.28f);
            })
            .Steps(4, 4, 18, 3, 3, 6, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Slash)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.42f)
            .Lunges(5, 0, -0.2f);
        Once("meleeattack2", 7, 4, (s, t) => Build(s, Stab(t), 2 * Hop(t)))
            .Steps(4, 4, 20, 3, 5, 5, 5)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Slash)
            .Lunges(2, 0, 0.1f)
            .Lunges(3, 0, -0.4f)
            .Lunges(4, 0, -0.4f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) =>
                Build(
                    s,
                    Crouch(Pose.Stand(0)) with
                    {
                        Hips = V(0, 0.5f * Hop(t), 0),
                        Chest = V(-15, 0, 0),
                        RightHand = V(0.45f, 0.3f + 0.5f * Hop(t), 0.4f),
                        LeftHand = V(0.55f, 0.1f + 0.5f * Hop(t), 0.4f),
                        Grip = V(0.3f, 0.9f, 0.2f),
                        RightFoot = V(0.2f, 0.9f * Hop(t), 0.3f),
                    },
                    2
                )
            )
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 4, (s, t) => Build(s, FallingAside(t), -2, 0, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    static Pose Crouch(Pose pose) =>
        pose with
        {
            Hips = pose.Hips + V(0, -0.14f, 0),
            Chest = pose.Chest + V(26, 0, 0),
            Head = V(-8, 0, 0),
            RightHand = V(0.75f, -0.35f, 0.35f + 0.3f * pose.RightHand.Z),
            LeftHand = V(0.75f, -0.35f, 0.35f + 0.3f * pose.LeftHand.Z),
            Grip = V(0.35f, 0.1f, 0.9f),
        };

    /// <summary>Both knives are drawn back behind the shoulders and cross in front.</summary>
    static Pose Slash(float t) =>
        Pose.Keys(
            t,
            (0, Crouch(Pose.Stand(0))),
            (
                0.34f,
                new Pose
                {
                    Chest = V(-12, 0, 0),
                    RightHand = V(1, 0.6f, -0.3f),
                    LeftHand = V(1, 0.6f, -0.3f),
                    Grip = V(0.6f, 0.7f, -0.3f),
                    Hips = V(0, -0.25f, -0.2f),
                }
            ),
            (
                0.66f,
                new Pose
                {
                    Chest = V(45, 0, 0),
                    Head = V(-20, 0, 0),
                    RightHand = V(-0.45f, -0.35f, 0.9f),
                    LeftHand = V(-0.45f, -0.45f, 0.85f),
                    Grip = V(-0.7f, -0.3f, 0.7f),
                    Hips = V(0, -0.2f, 0.4f),
                    RightFoot = V(0, 0, 0.6f),
                }
            ),
            (1, Crouch(Pose.Stand(0)))
        );

    /// <summary>The ruffian turns aside, then stabs down with the whole arm.</summary>
    static Pose Stab(float t) =>
        Pose.Keys(
            t,
            (0, Crouch(Pose.Stand(0))),
            (
                0.33f,
                new Pose
                {
                    Chest = V(5, -55, 0),
                    Head = V(0, 40, 0),
                    RightHand = V(0.5f, 0.5f, -0.6f),
                    LeftHand = V(0.4f, -0.2f, 0.8f),
                    Grip = V(0, 0.2f, 1),
                    Hips = V(0, -0.3f, -0.1f),
                }
            ),
            (
                0.55f,
                new Pose
                {
                    Chest = V(40, 45, 0),
                    Head = V(-20, -30, 0),
                    RightHand = V(0, -0.2f, 1.3f),
                    LeftHand = V(0.9f, 0.1f, -0.6f),
                    Grip = V(0, -0.2f, 1),
                    Hips = V(0, -0.3f, 0.5f),
                    RightFoot = V(0, 0, 0.7f),
                    LeftFoot = V(0, 0, -0.4f),
                }
            ),
            (1, Crouch(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float ears, float smear = 0, bool awake = true)
    {
        var rig = new Rig(Lanky, pose);
        Legs(s, rig, 0.06f, GreenSkin, DarkLeather);
        s.Part().Cone(rig.Hips, rig.Chest, 0.1f, 0.13f, DarkLeather);
        s.Part().Cone(rig.Chest + V(-0.13f, 0.03f, 0.05f).Turned(rig.ChestTurn), rig.Hips + V(0.1f, 0.03f, 0.08f).Turned(rig.Body), 0.03f, 0.03f, Leather);
        Knife(s, rig, rig.LeftArm, rig.Grip * V(-1, 1, 1), smear);
        Knife(s, rig, rig.RightArm, rig.Grip, smear);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.16f, 0.17f, 0.16f), GreenSkin);
        head.Egg(V(0, -0.07f, 0.03f), V(0.17f, 0.09f, 0.155f), Red);
        head.Cone(V(0.1f, -0.08f, -0.12f), V(0.2f + 0.03f * ears, -0.16f, -0.2f), 0.05f, 0.02f, Red);
        foreach (var side in (int[])[-1, 1])
        {
            head.Cone(V(side * 0.13f, 0.04f, -0.03f), V(side * 0.27f, 0.22f + 0.03f * ears, -0.08f), 0.055f, 0.012f, GreenSkin);
            head.Pixels(V(side * 0.085f, 0.05f, 0.15f), Ink.Black, 3, 2, 0.1f);
            if (awake)
                head.Pixels(V(side * 0.075f, 0.03f, 0.16f), Gold[5], 2, 1, 0.12f);
        }
        head.Cone(V(0, 0.13f, -0.02f), V(0, 0.24f, -0.14f), 0.05f, 0.015f, BlackHair);
    }

    static void Knife(Solids s, Rig rig, Limb arm, System.Numerics.Vector3 grip, float smear)
    {
        Arm(s, arm, 0.045f, GreenSkin, DarkLeather);
        var tip = arm.End + grip * (0.27f + 0.1f * smear);
        s.Part().Blade(arm.End + grip * 0.03f, tip, V(0, 1, 0.3f).Turned(rig.ChestTurn), 0.05f, 0.012f, Steel).NoShadow();
    }
}
