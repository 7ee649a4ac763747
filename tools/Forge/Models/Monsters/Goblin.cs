using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Small, all ears and nose, with a club that is too large for him.</summary>
public sealed class Goblin : Monster
{
    private static readonly Stature Small = new() { HipHeight = 0.22f, Torso = 0.18f, Neck = 0.2f, Shoulder = 0.15f, Arm = 0.24f };

    protected override void Plan()
    {
        Variation((GreenSkin, BlueSkin), (Leather, Purple));
        Variation((GreenSkin, RedSkin), (Leather, DarkLeather), (Wood, Steel));
        Loop("idle", 6, 9, (s, t) => Build(s, Pose.Stand(t) with { RightHand = V(0.5f, -0.3f, 0.5f) }, Wave(t, -0.2f)));
        Loop("walk", 8, 5, (s, t) => Build(s, Pose.Walk(t, 0.8f) with { RightHand = V(0.5f, -0.3f, 0.5f) }, Wave(t * 2, 0.1f)));
        Once("meleeattack", 6, 4, (s, t) => Build(s, Strike(t), Keys(t, (0, 0), (0.4f, 1.5f), (0.6f, -2), (1, 0))))
            .Steps(8, 5, 3, 3, 6, 6).On(3, "EnableAttack").Hits(3, 0, -0.55f, 0.4f);
        Once("surprise", 4, 6, (s, t) => Build(s, Pose.Stand(0) with { Hips = V(0, 0.8f * Hop(t), 0), RightHand = V(1, 0.5f, 0.2f), LeftHand = V(1, 0.5f, 0.2f) }, 2));
    }

    private static Pose Strike(float t) => Pose.Keys(t,
        (0, Pose.Stand(0) with { RightHand = V(0.5f, -0.3f, 0.5f) }),
        (0.35f, new Pose { Chest = V(-18, -30, 0), RightHand = V(0.6f, 0.9f, -0.3f), LeftHand = V(0.6f, 0, 0.6f), Grip = V(0.3f, 0.8f, -0.8f), Hips = V(0, 0.1f, -0.1f) }),
        (0.6f, new Pose { Chest = V(38, 35, 0), RightHand = V(-0.2f, -0.4f, 1), LeftHand = V(0.8f, -0.3f, -0.5f), Grip = V(-0.3f, -0.5f, 1), Hips = V(0, -0.25f, 0.5f), RightFoot = V(0, 0, 0.5f) }),
        (1, Pose.Stand(0) with { RightHand = V(0.5f, -0.3f, 0.5f) }));

    private static void Build(Solids s, Pose pose, float ears)
    {
        var rig = new Rig(Small, pose);
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.07f, 0.06f, GreenSkin);
            s.Cone(leg.Joint, leg.End, 0.06f, 0.05f, GreenSkin);
            s.Egg(leg.End + V(0, 0, 0.04f).Turned(rig.Body), V(0.065f, 0.05f, 0.1f), GreenSkin, rig.Body);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.16f, 0.12f, Leather);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.14f, 0.03f, DarkLeather, rig.Body);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.055f, 0.045f, GreenSkin);
            s.Cone(arm.Joint, arm.End, 0.045f, 0.055f, GreenSkin);
            s.Ball(arm.End, 0.07f, GreenSkin);
        }
        var fist = rig.RightArm.End;
        s.Part().Cone(fist - rig.Grip * 0.08f, fist + rig.Grip * 0.34f, 0.035f, 0.095f, Wood);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.22f, 0.17f, 0.18f), GreenSkin);
        foreach (var side in (int[])[-1, 1])
        {
            head.Cone(V(side * 0.17f, 0.03f, -0.03f), V(side * 0.42f, 0.1f + 0.03f * ears, -0.08f), 0.075f, 0.015f, GreenSkin);
            head.Pixels(V(side * 0.095f, 0.02f, 0.16f), Gold[5], 2, 2, 0.1f);
            head.Pixels(V(side * 0.08f, 0.0f, 0.17f), Ink.Black, 1, 2, 0.1f);
        }
        head.Cone(V(0, -0.04f, 0.16f), V(0, -0.08f, 0.27f), 0.05f, 0.03f, GreenSkin);
    }
}
