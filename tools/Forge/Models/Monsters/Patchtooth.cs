using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The troll of the mill: one golden tooth, a patched belly, and a millstone on a stick.</summary>
public sealed class Patchtooth : Monster
{
    public override int Number => 87;

    private static readonly Stature Huge = new() { HipHeight = 0.46f, Torso = 0.66f, Neck = 0.3f, Shoulder = 0.52f, Hip = 0.26f, Arm = 0.82f, ChinUp = 22 };

    protected override int Width => 208;
    protected override int Height => 192;

    protected override void Plan()
    {
        Variation((BlueSkin, RedSkin));
        Variation((BlueSkin, GreyFur), (Leather, DarkLeather));
        Once("appear", 8, 6, (s, t) => Build(s, Roar(t), Hop(t))).Steps(8, 8, 8, 8, 12, 10, 8, 8).Shake(4, 2);
        Loop("idle", 8, 9, (s, t) => Build(s, Stand(Pose.Stand(t)), 0));
        Loop("walk", 8, 8, (s, t) => Build(s, Stand(Pose.Walk(t, 0.5f)) with { Chest = V(10, 0, 8 * Wave(t)) }, 0)).Shake(2, 1).Shake(6, 1);
        Once("meleeattack", 9, 5, (s, t) => Build(s, Smash(t), t > 0.4f ? 1 : 0.3f))
            .Steps(8, 8, 9, 14, 3, 10, 8, 8, 7).On(4, "EnableAttack").Plays(4, MonsterNoise.Pound).Hits(4, 0, -1.3f, 1).Shake(4, 3);
        Once("meleeattack2", 9, 5, (s, t) => Build(s, Sweep(t), 0.6f))
            .Steps(8, 8, 8, 12, 3, 3, 8, 8, 7).On(5, "EnableAttack").Plays(5, MonsterNoise.Pound).Hits(5, 0, -1.2f, 1.3f);
        Once("specialStart", 6, 6, (s, t) => Build(s, Belch(t * 0.5f), t));
        Loop("specialCycle", 6, 5, (s, t) => Build(s, Belch(0.5f) with { Head = V(-8 + 8 * Wave(t), 10 * Wave(t), 0) }, 1.3f));
        Once("specialEnd", 5, 6, (s, t) => Build(s, Belch(0.5f + t * 0.5f), 1 - t));
        Once("happy", 8, 6, (s, t) => Build(s, Stand(Pose.Stand(t)) with { Hips = V(0, 0.25f * MathF.Abs(Wave(t)), 0), LeftHand = V(0.5f, 0.9f, 0.2f), Chest = V(0, 0, 8 * Wave(t)) }, 1));
        Once("surprise", 5, 7, (s, t) => Build(s, Stand(Pose.Stand(0)) with { Chest = V(-14 * Hop(t), 0, 0), LeftHand = V(0.9f, 0.3f, 0.3f) }, Hop(t))).Plays(0, MonsterNoise.Startled);
        Once("death", 9, 6, (s, t) => Build(s, Falling(t), 1, t < 0.3f)).Steps(8, 8, 6, 5, 5, 6, 8, 8, 30).Shake(5, 3);
    }

    private static Pose Stand(Pose pose) => pose with { Chest = pose.Chest + V(12, 0, 0), RightHand = V(0.35f, -0.55f, 0.35f), LeftHand = V(0.3f, -0.6f, 0.3f), Grip = V(0.35f, 0.5f, 0.4f) };

    private static Pose Roar(float t) => Pose.Mix(Stand(Pose.Stand(0)), new Pose { Chest = V(-20, 0, 0), Head = V(-15, 0, 0), RightHand = V(0.8f, 0.5f, 0.2f), LeftHand = V(0.8f, 0.6f, 0.2f), Grip = V(0.3f, 1, 0) }, InOut(Hop(t)));

    private static Pose Belch(float t) => Pose.Mix(Stand(Pose.Stand(0)), new Pose { Chest = V(24, 0, 0), Head = V(-24, 0, 0), RightHand = V(0.7f, -0.2f, -0.2f), LeftHand = V(0.1f, -0.6f, 0.8f), Hips = V(0, -0.15f, 0), Grip = V(0.6f, 0.6f, -0.2f) }, InOut(Hop(t)));

    private static Pose Smash(float t) => Pose.Keys(t,
        (0, Stand(Pose.Stand(0))),
        (0.38f, new Pose { Chest = V(-24, -10, 0), RightHand = V(0, 1, -0.1f), LeftHand = V(0, 0.9f, 0.3f), Grip = V(0, 0.6f, -0.9f), Hips = V(0, 0.12f, -0.1f) }),
        (0.5f, new Pose { Chest = V(34, 5, 0), Head = V(-25, 0, 0), RightHand = V(-0.2f, -0.3f, 1), LeftHand = V(-0.2f, -0.3f, 1), Grip = V(0, -0.7f, 0.8f), Hips = V(0, -0.25f, 0.3f) }),
        (0.75f, new Pose { Chest = V(32, 5, 0), Head = V(-22, 0, 0), RightHand = V(-0.2f, -0.35f, 0.95f), LeftHand = V(-0.2f, -0.35f, 0.95f), Grip = V(0, -0.7f, 0.8f), Hips = V(0, -0.22f, 0.3f) }),
        (1, Stand(Pose.Stand(0))));

    private static Pose Sweep(float t) => Pose.Keys(t,
        (0, Stand(Pose.Stand(0))),
        (0.38f, new Pose { Chest = V(8, -60, 0), Head = V(0, 45, 0), RightHand = V(0.9f, 0.1f, -0.3f), LeftHand = V(0.2f, -0.2f, 0.9f), Grip = V(0.9f, 0.2f, -0.3f), Hips = V(0, -0.15f, 0) }),
        (0.62f, new Pose { Chest = V(20, 60, 0), Head = V(-10, -45, 0), RightHand = V(-0.3f, -0.2f, 1), LeftHand = V(0.9f, 0, -0.2f), Grip = V(-0.8f, -0.1f, 0.7f), Hips = V(0, -0.2f, 0.2f) }),
        (1, Stand(Pose.Stand(0))));

    private static void Build(Solids s, Pose pose, float mouth, bool awake = true)
    {
        var rig = new Rig(Huge, pose);
        Legs(s, rig, 0.19f, BlueSkin);
        var belly = s.Part().At(Mix(rig.Hips, rig.Chest, 0.42f), rig.ChestTurn);
        belly.Egg(V(0, 0, 0.03f), V(0.5f, 0.46f, 0.44f), BlueSkin);
        belly.Egg(V(0, 0.34f, -0.02f), V(0.6f, 0.3f, 0.38f), BlueSkin).Melt(0.08f);
        belly.Part().Box(V(0.17f, -0.02f, 0.42f), V(0.12f, 0.11f, 0.05f), Leather, 0.03f, Turn(0, 18, 12));
        foreach (var (x, y) in ((float, float)[])[(0.04f, 0.06f), (0.04f, -0.08f), (0.3f, 0.07f), (0.3f, -0.08f)])
            belly.Pixels(V(x, y, 0.47f), Ink.White, 2, 1, 0.15f);
        s.Part().Cone(rig.Hips + V(-0.4f, 0.06f, 0).Turned(rig.Body), rig.Hips + V(0.4f, 0.06f, 0).Turned(rig.Body), 0.22f, 0.22f, Leather);
        s.Part().Cone(rig.Hips + V(0, 0.04f, 0.24f).Turned(rig.Body), rig.Hips + V(0.02f, -0.22f, 0.26f).Turned(rig.Body), 0.15f, 0.11f, BrownFur);
        Head(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), mouth, awake);
        Arm(s, rig.LeftArm, 0.17f, BlueSkin);
        Arm(s, rig.RightArm, 0.17f, BlueSkin);
        Millstone(s, rig);
    }

    private static void Head(Solids head, float mouth, bool awake)
    {
        head.Egg(V(0, 0.02f, 0), V(0.3f, 0.25f, 0.27f), BlueSkin);
        head.Egg(V(0, -0.15f - 0.05f * mouth, 0.1f), V(0.3f, 0.14f, 0.22f), BlueSkin).Lit(0.08f);
        head.Part().Egg(V(0, -0.02f, 0.29f), V(0.1f, 0.13f, 0.1f), BlueSkin).Lit(0.1f);
        head.Pixels(V(0, -0.13f - 0.02f * mouth, 0.3f), Ink.Black, 13, 1 + (int)(3 * Math.Min(1.2f, mouth)), 0.2f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.14f, 0.08f, 0.27f), Ink.Black, 5, 3, 0.15f);
            if (awake)
                head.Pixels(V(side * 0.13f, 0.06f, 0.28f), Gold[5], 2, 2, 0.17f);
            head.Part().Cone(V(side * 0.26f, 0.05f, -0.02f), V(side * 0.46f, 0.02f, -0.06f), 0.1f, 0.03f, BlueSkin);
            head.Part().Cone(V(side * 0.17f, -0.2f, 0.26f), V(side * 0.18f, -0.03f - 0.04f * mouth, 0.31f), 0.045f, 0.015f, side < 0 ? Gold : Bone).NoShadow();
        }
        for (var i = -2; i <= 2; i++)
            head.Part().Cone(V(0.07f * i, 0.22f, -0.02f), V(0.12f * i, 0.38f - 0.03f * Math.Abs(i), -0.1f), 0.06f, 0.012f, GreenHair);
    }

    private static void Millstone(Solids s, Rig rig)
    {
        var fist = rig.RightArm.End;
        s.Part().Cone(fist - rig.Grip * 0.3f, fist + rig.Grip * 0.5f, 0.055f, 0.06f, Wood);
        var stone = fist + rig.Grip * 0.55f;
        var axis = Vector3.Normalize(Vector3.Cross(rig.Grip, V(1, 0.2f, 0.1f)));
        s.Part().Drum(stone - axis * 0.09f, stone + axis * 0.09f, 0.3f, 0.3f, Stone);
        s.Part().Drum(stone - axis * 0.12f, stone + axis * 0.12f, 0.08f, 0.08f, Wood);
    }
}
