using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A round goblin with a cooking pot on the head, a bag of stones and a sling that is always turning.</summary>
public sealed class GoblinSlinger : Monster
{
    public override int Number => 3;

    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(146, [(GreenSkin, BlueSkin), (Copper, Gold), (Blue, Purple)])];

    static readonly Stature Round = new()
    {
        HipHeight = 0.2f,
        Torso = 0.2f,
        Neck = 0.2f,
        Shoulder = 0.16f,
        Arm = 0.25f,
    };

    protected override void Plan()
    {
        Variation((GreenSkin, Skin), (Copper, DarkSteel), (Blue, Red));
        Variation((GreenSkin, BlueSkin), (Copper, Gold), (Blue, Purple));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Ready(Pose.Stand(t)), 250 + 25 * Wave(t)));
        Loop("walk", 8, 5, (s, t) => Build(s, Ready(Pose.Walk(t, 0.7f)), 250 + 50 * Wave(t)));
        Once("rangeattack", 10, 4, (s, t) => Build(s, Throw(t), Keys(t, (0, 250), (0.66f, 1150), (0.75f, 1360), (1, 1330)), t < 0.7f))
            .Steps(5, 4, 4, 3, 3, 3, 4, 5, 6, 6)
            .On(7, "ProjectileShoot")
            .Plays(7, MonsterNoise.Sling)
            .Lunges(7, 0, -0.12f);
        Once("meleeattack", 6, 4, (s, t) => Build(s, Bump(t), 250, true, -6 * Hop(t)))
            .Steps(4, 4, 20, 3, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Swipe)
            .Lunges(2, 0, 0.12f)
            .Lunges(3, 0, -0.4f)
            .Lunges(4, 0, -0.25f);
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Ready(Pose.Stand(0)) with { Hips = V(0, 0.7f * Hop(t), 0), LeftHand = V(1, 0.6f, 0.2f) }, 250, true, 12 * Hop(t))
            )
            .Plays(0, MonsterNoise.Startled);
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), 300, false, 25 * t, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    static Pose Ready(Pose pose) => pose with { RightHand = V(0.7f, -0.3f, 0.4f) };

    static Pose Throw(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.2f,
                new Pose
                {
                    RightHand = V(0.7f, 1, 0),
                    LeftHand = V(0.7f, 0, 0.6f),
                    Chest = V(-8, -15, 0),
                }
            ),
            (
                0.66f,
                new Pose
                {
                    RightHand = V(0.8f, 1, -0.2f),
                    LeftHand = V(0.6f, 0.3f, 0.8f),
                    Chest = V(-16, -35, 0),
                    Hips = V(0, -0.1f, -0.2f),
                }
            ),
            (
                0.78f,
                new Pose
                {
                    RightHand = V(0.1f, 0.2f, 1.1f),
                    LeftHand = V(0.9f, 0.2f, -0.5f),
                    Chest = V(28, 35, 0),
                    Hips = V(0, -0.1f, 0.3f),
                    LeftFoot = V(0, 0.3f, -0.5f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    /// <summary>The slinger strikes with the pot on the head.</summary>
    static Pose Bump(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-22, 0, 0),
                    Head = V(-15, 0, 0),
                    Hips = V(0, -0.25f, -0.2f),
                    RightHand = V(0.8f, -0.2f, -0.5f),
                    LeftHand = V(0.8f, -0.2f, -0.5f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(60, 0, 0),
                    Head = V(25, 0, 0),
                    Hips = V(0, 0.1f, 0.6f),
                    RightHand = V(0.9f, 0.3f, -0.7f),
                    LeftHand = V(0.9f, 0.3f, -0.7f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    /// <param name="swing">The sling's angle around the hand, in degrees.</param>
    static void Build(Solids s, Pose pose, float swing, bool loaded = true, float potTilt = 0, bool awake = true)
    {
        var rig = new Rig(Round, pose);
        Legs(s, rig, 0.07f, GreenSkin);
        s.Part().Egg((rig.Hips + rig.Chest) / 2, V(0.2f, 0.17f, 0.18f), Blue, rig.ChestTurn);
        s.Part().Cone(rig.Chest + V(-0.14f, 0, 0.07f).Turned(rig.ChestTurn), rig.Hips + V(0.15f, 0.03f, 0.1f).Turned(rig.Body), 0.022f, 0.022f, Leather);
        s.Part().Ball(rig.Hips + V(0.2f, 0.02f, 0.05f).Turned(rig.Body), 0.09f, Leather);
        Arm(s, rig.LeftArm, 0.052f, GreenSkin);
        Arm(s, rig.RightArm, 0.052f, GreenSkin);
        Sling(s, rig, swing, loaded);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, -0.02f, 0), V(0.2f, 0.15f, 0.17f), GreenSkin);
        head.Ball(V(0, -0.06f, 0.18f), 0.065f, GreenSkin).Lit(0.1f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Cone(V(side * 0.17f, -0.03f, -0.03f), V(side * 0.36f, -0.1f, -0.06f), 0.06f, 0.02f, GreenSkin);
            head.Pixels(V(side * 0.09f, 0.01f, 0.17f), awake ? Gold[5] : Ink.Black, 2, awake ? 2 : 1, 0.1f);
            if (awake)
                head.Pixels(V(side * 0.075f, 0, 0.18f), Ink.Black, 1, 1, 0.12f);
        }
        var pot = head.Part().At(V(0, 0.1f, -0.01f), Turn(-8 - potTilt));
        pot.Drum(V(0, -0.01f, 0), V(0, 0.14f, 0), 0.195f, 0.16f, Copper);
        pot.Hoop(V(0, 0, 0), 0.19f, 0.026f, Copper).Lit(0.15f);
        pot.Part().Cone(V(0.19f, 0.05f, 0), V(0.36f, 0.08f, 0), 0.024f, 0.03f, Copper);
    }

    static void Sling(Solids s, Rig rig, float swing, bool loaded)
    {
        var (sin, cos) = MathF.SinCos(swing * MathF.PI / 180);
        var fist = rig.RightArm.End;
        var end = fist + V(-0.24f * cos, 0.24f * sin, 0.05f);
        s.Part().Cone(fist, end, 0.013f, 0.013f, Leather).NoShadow();
        s.Part().Ball(end, loaded ? 0.055f : 0.025f, loaded ? Stone : Leather).NoShadow();
    }
}
