using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An old goblin under a beast's skull, with a long robe and a green light on the staff.</summary>
public sealed class GoblinShaman : Monster
{
    public override int Number => 2;

    static readonly Stature Stooped = new()
    {
        HipHeight = 0.2f,
        Torso = 0.2f,
        Neck = 0.19f,
        Shoulder = 0.14f,
        Arm = 0.26f,
    };

    protected override void Plan()
    {
        Variation((GreenSkin, BlueSkin), (Purple, Navy), (Venom, Ice));
        Variation((GreenSkin, RedSkin), (Purple, DarkLeather), (Venom, Fire));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, Lean(Pose.Stand(t)), Wave(t, -0.2f), 0.3f + 0.2f * Wave(t)));
        Loop("walk", 8, 6, (s, t) => Build(s, Lean(Pose.Walk(t, 0.5f)) with { Chest = V(12, 0, 7 * Wave(t)) }, Wave(t, -0.2f), 0.3f));
        Once("meleeattack", 6, 4, (s, t) => Build(s, Poke(t), 0, Keys(t, (0, 0.3f), (0.4f, 1), (1, 0.3f))))
            .Steps(4, 4, 20, 3, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Swipe)
            .Lunges(3, 0, -0.2f)
            .Lunges(4, 0, -0.1f);
        Once("ability_0", 9, 5, (s, t) => Build(s, Chant(t), Wave(t * 3), Keys(t, (0, 0.3f), (0.5f, 1), (0.65f, 2.2f), (1, 0.3f))))
            .Steps(6, 6, 6, 6, 6, 5, 8, 6, 6)
            .On(5, "ShamanHeal")
            .Plays(5, MonsterNoise.Spell);
        Once("surprise", 4, 6, (s, t) => Build(s, Lean(Pose.Stand(0)) with { Hips = V(0, 0.9f * Hop(t), 0), LeftHand = V(1, 0.7f, 0.2f) }, 2, 0.6f))
            .Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 4, (s, t) => Build(s, Falling(t), -2, 0, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    static Pose Lean(Pose pose) => pose with { Chest = pose.Chest + V(12, 0, 0), RightHand = V(0.75f, -0.15f, 0.55f), Grip = V(0.05f, 1, 0.1f) };

    static Pose Poke(float t) =>
        Pose.Keys(
            t,
            (0, Lean(Pose.Stand(0))),
            (
                0.36f,
                new Pose
                {
                    Chest = V(-10, -25, 0),
                    RightHand = V(0.6f, 0.7f, 0),
                    LeftHand = V(0.5f, 0.2f, 0.6f),
                    Grip = V(0, 1, -0.3f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(35, 20, 0),
                    RightHand = V(0.1f, 0, 1),
                    LeftHand = V(0.8f, -0.3f, 0),
                    Grip = V(0, -0.4f, 1),
                    Hips = V(0, 0, 0.4f),
                }
            ),
            (1, Lean(Pose.Stand(0)))
        );

    /// <summary>The shaman shakes the staff at the sky until the spell works.</summary>
    static Pose Chant(float t) =>
        Pose.Keys(
            t,
            (0, Lean(Pose.Stand(0))),
            (
                0.5f,
                new Pose
                {
                    Chest = V(8, 0, 0),
                    RightHand = V(0.5f, 0, 0.6f),
                    LeftHand = V(0.5f, -0.1f, 0.7f),
                    Grip = V(-0.1f, 1, 0.2f),
                    Hips = V(0, -0.3f, 0),
                }
            ),
            (
                0.65f,
                new Pose
                {
                    Chest = V(-18, 0, 0),
                    Head = V(-10, 0, 0),
                    RightHand = V(0.45f, 1.1f, 0.2f),
                    LeftHand = V(0.7f, 1, 0.2f),
                    Grip = V(0, 1, 0.1f),
                    Hips = V(0, 0.35f, 0),
                }
            ),
            (
                0.85f,
                new Pose
                {
                    Chest = V(-10, 0, 0),
                    RightHand = V(0.5f, 0.9f, 0.2f),
                    LeftHand = V(0.8f, 0.6f, 0.2f),
                    Grip = V(0, 1, 0.1f),
                    Hips = V(0, 0.1f, 0),
                }
            ),
            (1, Lean(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float sway, float light, bool awake = true)
    {
        var rig = new Rig(Stooped, pose);
        Legs(s, rig, 0.05f, GreenSkin);
        var hem = rig.Hips - V(0, 0.13f, 0).Turned(rig.Body);
        s.Part().Drum(hem, rig.Chest, 0.2f, 0.1f, Purple);
        s.Hoop(hem + V(0, 0.03f, 0).Turned(rig.Body), 0.19f, 0.025f, Gold, rig.Body);
        foreach (var side in (int[])[-1, 1])
            s.Part().Ball(rig.Chest + V(side * 0.07f, -0.06f - 0.03f * side, 0.12f).Turned(rig.ChestTurn), 0.03f, Bone).NoShadow();
        Arm(s, rig.LeftArm, 0.05f, Purple, GreenSkin);
        Arm(s, rig.RightArm, 0.05f, Purple, GreenSkin);
        Staff(s, rig, light);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, -0.03f, 0), V(0.18f, 0.14f, 0.16f), GreenSkin);
        head.Cone(V(0, -0.07f, 0.14f), V(0, -0.14f, 0.23f), 0.045f, 0.02f, GreenSkin);
        head.Cone(V(0, -0.14f, 0.08f), V(0.02f * sway, -0.3f, 0.12f), 0.06f, 0.01f, WhiteHair);
        foreach (var side in (int[])[-1, 1])
        {
            head.Cone(V(side * 0.15f, -0.02f, -0.02f), V(side * 0.33f, -0.05f, -0.05f), 0.055f, 0.012f, GreenSkin);
            head.Pixels(V(side * 0.08f, -0.01f, 0.15f), awake ? Venom[5] : Ink.Black, 2, 1, 0.1f);
        }
        // The skull sits on the forehead, and its horns make the shaman look twice as tall.
        head.Part().Egg(V(0, 0.11f, 0.02f), V(0.17f, 0.11f, 0.17f), Bone);
        head.Cone(V(0, 0.1f, 0.14f), V(0, 0.07f, 0.23f), 0.07f, 0.05f, Bone);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.07f, 0.115f, 0.2f), Ink.Black, 2, 2, 0.1f);
            head.Part().Cone(V(side * 0.13f, 0.17f, -0.02f), V(side * 0.26f, 0.24f, -0.04f), 0.045f, 0.035f, Wood);
            head.Cone(V(side * 0.26f, 0.24f, -0.04f), V(side * 0.25f, 0.38f, -0.06f), 0.035f, 0.008f, Wood);
        }
    }

    static void Staff(Solids s, Rig rig, float light)
    {
        var fist = rig.RightArm.End;
        var top = fist + rig.Grip * 0.32f;
        s.Part().Cone(fist - rig.Grip * 0.28f, top, 0.024f, 0.03f, Wood);
        s.Part().Ball(top + rig.Grip * 0.07f, 0.065f + 0.03f * light, Venom).Glow(light > 1 ? 5 : 4);
        if (light > 0.8f)
            s.Part().Hoop(top + rig.Grip * 0.07f, 0.13f + 0.05f * light, 0.012f, Venom, Turn(90)).Glow(4);
    }
}
