using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An empty robe with a bell that summons other monsters.</summary>
public sealed class Gravecaller : Monster
{
    public override int Number => 9;

    static readonly Stature Hollow = new()
    {
        HipHeight = 0.3f,
        Torso = 0.3f,
        Neck = 0.17f,
        Shoulder = 0.17f,
        Arm = 0.3f,
        ChinUp = 18,
    };

    protected override void Plan()
    {
        Variation((Navy, Purple), (Arcane, Venom));
        Variation((Navy, DarkLeather), (Arcane, Fire));
        Fallen();
        Loop("idle", 8, 7, (s, t) => Build(s, Float(t), t, 0));
        Loop("walk", 8, 5, (s, t) => Build(s, Float(t) with { Chest = V(16, 0, 0) }, t, 0));
        Once("meleeattack", 7, 4, (s, t) => Build(s, Claw(t), t, 0, t is > 0.25f and < 0.7f))
            .Steps(5, 5, 20, 3, 5, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Swipe)
            .Lunges(2, 0, 0.1f)
            .Lunges(3, 0, -0.4f)
            .Lunges(4, 0, -0.35f)
            .Lunges(5, 0, -0.15f);
        Once("ability_0", 9, 5, (s, t) => Build(s, Ring(t), t, 30 * Wave(t * 4), true))
            .Steps(6, 5, 5, 5, 5, 5, 8, 6, 6)
            .On(6, "RangedBuddyAttack")
            .Plays(2, MonsterNoise.Ghost);
        Once("ability_1", 8, 5, (s, t) => Build(s, Raise(Hop(t)), t, 25 * Wave(t * 3), true))
            .Steps(6, 6, 8, 12, 5, 6, 6, 6)
            .Strikes(4, warns: 2, "ShamanBurst")
            .Hits(4, 0, -1.1f, 1)
            .Plays(1, MonsterNoise.Ghost)
            .Plays(4, MonsterNoise.Spell);
        Once("specialStart", 6, 5, (s, t) => Build(s, Raise(t), t, 0, true)).Plays(0, MonsterNoise.Ghost);
        Once("specialCycle", 8, 5, (s, t) => Build(s, Raise(1) with { Hips = V(0, 0.15f + 0.08f * Wave(t), 0) }, t, 20 * Wave(t * 2), true));
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Float(t) with { Chest = V(-18 * Hop(t), 0, 0), RightHand = V(0.9f, 0.4f, 0.3f), LeftHand = V(0.9f, 0.4f, 0.3f) }, t, 0, true)
            )
            .Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 7, 4, Sink).Steps(4, 4, 4, 5, 5, 5, 16);
    }

    static Pose Float(float t) =>
        new()
        {
            Hips = V(0, 0.12f + 0.1f * Wave(t), 0),
            Chest = V(8, 0, 3 * Wave(t, 0.2f)),
            RightHand = V(0.55f, -0.35f, 0.55f),
            LeftHand = V(0.45f, -0.55f, 0.45f),
        };

    static Pose Ring(float t) =>
        Float(t) with
        {
            RightHand = V(0.5f + 0.2f * Wave(t * 4), 0.7f + 0.2f * Hop(t), 0.5f),
            LeftHand = V(0.7f, 0.1f, 0.6f),
            Chest = V(-6, 0, 0),
        };

    static Pose Raise(float t) =>
        Pose.Mix(
            Float(0),
            new Pose
            {
                Hips = V(0, 0.2f, 0),
                Chest = V(-14, 0, 0),
                RightHand = V(0.55f, 1, 0.2f),
                LeftHand = V(0.55f, 1, 0.2f),
            },
            InOut(t)
        );

    static Pose Claw(float t) =>
        Pose.Keys(
            t,
            (0, Float(0)),
            (
                0.36f,
                new Pose
                {
                    Hips = V(0, 0.3f, -0.1f),
                    Chest = V(-22, 0, 0),
                    RightHand = V(0.6f, 0.7f, -0.2f),
                    LeftHand = V(0.8f, 0.9f, 0.1f),
                }
            ),
            (
                0.55f,
                new Pose
                {
                    Hips = V(0, 0, 0.4f),
                    Chest = V(42, 0, 0),
                    Head = V(-20, 0, 0),
                    RightHand = V(0.4f, -0.2f, 0.9f),
                    LeftHand = V(0.1f, -0.2f, 1.1f),
                }
            ),
            (1, Float(0))
        );

    static void Build(Solids s, Pose pose, float t, float bell, bool bright = false)
    {
        var rig = new Rig(Hollow, pose);
        var hem = rig.Hips - V(0, 0.2f, 0.03f);
        s.Part().Cone(hem, rig.Hips, 0.2f, 0.15f, Navy);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(-1.3f + i * 0.65f);
            s.Cone(hem + V(0.14f * sin, 0, 0.12f * cos), hem + V(0.2f * sin, -0.17f - 0.04f * Wave(t, 0.23f * i), 0.14f * cos), 0.075f, 0.012f, Navy)
                .Melt(0.02f);
        }
        s.Cone(rig.Hips, rig.Chest, 0.15f, 0.17f, Navy);
        s.Part().Cone(rig.Chest + V(0, -0.05f, 0.16f).Turned(rig.ChestTurn), hem + V(0, 0, 0.17f), 0.016f, 0.016f, Arcane).Glow(bright ? 4 : 2);
        foreach (var arm in (Limb[])[rig.LeftArm, rig.RightArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.07f, 0.07f, Navy);
            s.Cone(arm.Joint, arm.End, 0.07f, 0.1f, Navy);
            foreach (var finger in (float[])[-0.04f, 0, 0.04f])
                s.Part()
                    .Cone(
                        arm.End + V(finger, -0.02f, 0.05f).Turned(rig.ChestTurn),
                        arm.End + V(finger * 1.7f, -0.1f, 0.11f).Turned(rig.ChestTurn),
                        0.022f,
                        0.01f,
                        Bone
                    );
        }
        Bell(s, rig, bell);
        Hood(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), bright);
    }

    static void Bell(Solids s, Rig rig, float swing)
    {
        var bell = s.Part().At(rig.RightArm.End + V(0, -0.05f, 0.1f).Turned(rig.ChestTurn), Turn(0, 0, swing));
        bell.Drum(V(0, -0.17f, 0), V(0, -0.04f, 0), 0.095f, 0.05f, Gold);
        bell.Hoop(V(0, -0.17f, 0), 0.095f, 0.02f, Gold);
        bell.Part().Ball(V(0, -0.2f, 0), 0.03f, DarkLeather);
    }

    static void Hood(Solids head, bool bright)
    {
        head.Egg(V(0, 0.03f, -0.02f), V(0.19f, 0.19f, 0.18f), Navy);
        head.Cone(V(0, 0.14f, -0.05f), V(0.02f, 0.31f, -0.13f), 0.11f, 0.015f, Navy).Melt(0.04f);
        head.Part().Egg(V(0, -0.01f, 0.1f), V(0.125f, 0.13f, 0.09f), Black).Lit(-0.6f);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.055f, 0.015f, 0.19f), Arcane[bright ? 5 : 4], 2, bright ? 3 : 2, 0.1f);
    }

    /// <summary>The robe collapses, and the bell lies on top.</summary>
    static void Sink(Solids s, float t)
    {
        var left = 1 - InOut(Math.Min(1, t * 1.4f));
        s.Cone(V(0, 0.06f, 0), V(0, 0.08f + 0.5f * left, 0), 0.24f + 0.08f * (1 - left), 0.12f + 0.1f * (1 - left), Navy);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            s.Egg(V(0.26f * sin, 0.04f, 0.2f * cos), V(0.12f, 0.045f, 0.09f), Navy).Melt(0.03f);
        }
        if (left > 0.1f)
            Hood(s.Part().At(V(0, 0.14f + 0.62f * left, 0.03f), Turn(-18 + 30 * (1 - left))), false);
        var bell = s.Part().At(V(0.16f, 0.12f + 0.35f * left + 0.2f * Hop(t), 0.2f), Turn(0, 30, 80 * (1 - left)));
        bell.Drum(V(0, -0.07f, 0), V(0, 0.06f, 0), 0.095f, 0.05f, Gold);
    }
}
