using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A troll who has been lying down for years, so that moss and plants grow on it.</summary>
public sealed class MossTroll : Monster
{
    static readonly Ramp Hide = new("troll hide", 0x2c2c4c, 0x4c5470, 0x748490, 0xa8bcb4, 0xe4f0d4);

    static readonly Stature Broad = new()
    {
        HipHeight = 0.4f,
        Torso = 0.46f,
        Neck = 0.22f,
        Shoulder = 0.34f,
        Hip = 0.16f,
        Arm = 0.56f,
        ChinUp = 24,
    };

    public override int Number => 22;

    protected override int Width => 128;
    protected override int Height => 128;

    protected override void Plan()
    {
        Variation((Hide, Leather), (Leaf, Orange));
        Variation((Hide, RedSkin));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, Stoop(Pose.Stand(t))));
        Loop("walk", 8, 6, (s, t) => Build(s, Stoop(Pose.Walk(t, 0.6f)) with { Chest = V(22, 8 * Wave(t), 8 * Wave(t)) }));
        Loop("fun_idle", 8, 11, (s, t) => Build(s, Asleep(t), false)).Plays(2, MonsterNoise.Snore);
        Once("wake", 6, 6, (s, t) =>
            Build(
                s,
                Pose.Mix(Asleep(0), Stoop(Pose.Stand(0)) with { RightHand = V(0.8f, 0.9f, 0.2f), LeftHand = V(0.8f, 0.9f, 0.2f), Chest = V(-14, 0, 0) }, t),
                t > 0.3f,
                t
            )
        );
        Once("meleeattack", 7, 5, (s, t) => Build(s, Pound(t), true, Hop(t)))
            .Steps(8, 9, 20, 4, 4, 12, 8)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Pound)
            .Lunges(4, 0, -0.25f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 5, 7, (s, t) =>
                Build(s, Stoop(Pose.Stand(0)) with { Chest = V(-16, 0, 0), RightHand = V(0.9f, 0.5f, 0.2f), LeftHand = V(0.9f, 0.5f, 0.2f) }, true, 1)
            )
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 5, (s, t) => Build(s, Falling(t), t < 0.3f, 1)).Steps(5, 5, 5, 5, 5, 20);
    }

    static Pose Stoop(Pose pose) => pose with { Chest = pose.Chest + V(18, 0, 0), RightHand = V(0.25f, -0.85f, 0.35f), LeftHand = V(0.25f, -0.85f, 0.35f) };

    static Pose Asleep(float t) =>
        new()
        {
            Hips = V(0, -0.62f, -0.2f),
            Chest = V(34 + 3 * Wave(t), 0, 6),
            Head = V(22 + 3 * Wave(t), 0, 14),
            RightHand = V(0.05f, -0.5f, 0.75f),
            LeftHand = V(0.05f, -0.55f, 0.75f),
            RightFoot = V(0.3f, 0.05f, 0.9f),
            LeftFoot = V(0.3f, 0.05f, 0.9f),
        };

    static Pose Pound(float t) =>
        Pose.Keys(
            t,
            (0, Stoop(Pose.Stand(0))),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-20, 0, 0),
                    RightHand = V(0.1f, 1, 0.1f),
                    LeftHand = V(0.1f, 1, 0.1f),
                    Hips = V(0, 0.08f, -0.15f),
                }
            ),
            (
                0.62f,
                new Pose
                {
                    Chest = V(50, 0, 0),
                    Head = V(-30, 0, 0),
                    RightHand = V(-0.3f, -0.75f, 0.8f),
                    LeftHand = V(-0.3f, -0.75f, 0.8f),
                    Hips = V(0, -0.3f, 0.2f),
                    RightFoot = V(0.2f, 0, 0),
                    LeftFoot = V(0.2f, 0, 0),
                }
            ),
            (1, Stoop(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, bool awake = true, float mouth = 0)
    {
        var rig = new Rig(Broad, pose);
        Legs(s, rig, 0.14f, Hide);
        s.Part().Egg(rig.Hips + V(0, 0.04f, 0), V(0.25f, 0.2f, 0.2f), Leather);
        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Egg(V(0, -0.2f, 0.02f), V(0.36f, 0.34f, 0.3f), Hide);
        chest.Egg(V(0, 0.02f, -0.05f), V(0.4f, 0.22f, 0.26f), Hide).Melt(0.05f);
        chest.Part().Egg(V(0, 0.14f, -0.12f), V(0.38f, 0.16f, 0.22f), Leaf);
        foreach (var (x, z) in ((float, float)[])[(-0.24f, 0), (0.2f, -0.06f), (0.02f, 0.02f)])
        {
            chest.Part().Cone(V(x, 0.24f, z - 0.1f), V(x, 0.38f, z - 0.1f), 0.03f, 0.03f, Bone);
            chest.Part().Egg(V(x, 0.4f, z - 0.1f), V(0.09f, 0.055f, 0.09f), Red);
        }
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Ball(arm.Root, 0.16f, Hide);
            Arm(s, arm, 0.115f, Hide);
        }
        var head = s.Part().At(s.Snap(rig.Head + V(0, 0, 0.14f).Turned(rig.ChestTurn)), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.22f, 0.18f, 0.18f), Hide);
        head.Part().Egg(V(0, -0.12f - 0.03f * mouth, 0.05f), V(0.2f, 0.09f, 0.15f), Hide).Lit(0.05f);
        head.Part().Cone(V(0, 0.01f, 0.16f), V(0, -0.05f, 0.25f), 0.06f, 0.075f, Hide);
        head.Part().Egg(V(0, 0.14f, -0.04f), V(0.17f, 0.08f, 0.14f), Leaf);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.1f, 0.05f, 0.17f), awake ? Gold[5] : Ink.Black, 3, awake ? 2 : 1, 0.14f);
            head.Part().Cone(V(side * 0.1f, -0.11f, 0.17f), V(side * 0.11f, 0, 0.21f), 0.03f, 0.01f, Bone).NoShadow();
            head.Cone(V(side * 0.19f, 0.02f, 0), V(side * 0.33f, 0.08f, -0.05f), 0.05f, 0.015f, Hide);
        }
    }
}
