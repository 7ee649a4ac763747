using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>People who stand by the road until the hero speaks to them.</summary>
public sealed class Folk : Effect
{
    protected override int Width => 56;
    protected override int Height => 72;
    protected override int PivotY => 60;

    protected override void Plan()
    {
        Loop("woman", 8, 8, (s, t) => Woman(s, new Rig(Narrow, Pose.Stand(t)))).Still();
        Loop("woman_distress", 8, 5, (s, t) => Woman(s, new Rig(Narrow, Calling(t)))).Still();
        Loop("woman_cheer", 8, 5, (s, t) => Woman(s, new Rig(Narrow, Cheering(t)))).Still();
    }

    static readonly Stature Narrow = new() { Shoulder = 0.15f };

    /// <summary>Both arms are raised, and the weight shifts from foot to foot.</summary>
    static Pose Calling(float t) =>
        Pose.Stand(t) with
        {
            Hips = V(0.3f * Ease.Wave(t), 0.12f * MathF.Abs(Ease.Wave(t)), 0),
            RightHand = V(0.5f, 0.85f + 0.2f * Ease.Wave(t * 2), 0.1f),
            LeftHand = V(0.5f, 0.85f - 0.2f * Ease.Wave(t * 2), 0.1f),
        };

    static Pose Cheering(float t) =>
        Pose.Stand(t) with
        {
            Hips = V(0, 0.6f * Ease.Hop(t), 0),
            RightHand = V(0.35f, 0.95f, 0.1f),
            LeftHand = V(0.35f, 0.95f, 0.1f),
        };

    static void Body(Solids s, Rig rig, Ramp cloth, Ramp legs)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.085f, 0.075f, legs);
            s.Cone(leg.Joint, leg.End, 0.075f, 0.06f, legs);
            s.Egg(leg.End + V(0, 0, 0.04f), V(0.075f, 0.05f, 0.11f), Leather);
        }
        s.Part().Cone(rig.Hips, rig.Chest, 0.16f, 0.17f, cloth);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.07f, 0.06f, cloth);
            s.Cone(arm.Joint, arm.End, 0.06f, 0.055f, cloth);
            s.Ball(arm.End, 0.06f, Skin);
        }
    }

    static Solids Face(Solids s, Rig rig)
    {
        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.2f, 0.19f, 0.18f), Skin);
        head.Pixels(V(-0.08f, 0, 0.18f), Ink.Black, 1, 2, 0.1f);
        head.Pixels(V(0.08f, 0, 0.18f), Ink.Black, 1, 2, 0.1f);
        return head;
    }

    /// <summary>Mona, in a long dress and an apron, with a kerchief and a braid as in her portrait.</summary>
    static void Woman(Solids s, Rig rig)
    {
        Body(s, rig, Blue, Blue);
        var hem = rig.Hips + V(0, -0.3f, 0);
        s.Part().Drum(rig.Hips + V(0, 0.04f, 0), hem, 0.17f, 0.28f, Blue);
        s.Part().Hoop(hem, 0.27f, 0.025f, White);
        s.Part().Drum(rig.Hips + V(0, 0.02f, 0.11f), hem + V(0, 0.06f, 0.15f), 0.09f, 0.14f, White);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.165f, 0.03f, Red);
        var head = Face(s, rig);
        head.Part().Egg(V(0, 0.06f, -0.05f), V(0.225f, 0.19f, 0.2f), BrownHair);
        foreach (var (x, y, size) in ((float, float, float)[])[(0.22f, -0.1f, 0.07f), (0.23f, -0.2f, 0.065f), (0.21f, -0.3f, 0.055f)])
            head.Part().Ball(V(x, y, 0.1f), size, BrownHair);
        head.Part().Ball(V(0.2f, -0.37f, 0.12f), 0.035f, Red);
        head.Part().Egg(V(0, 0.15f, -0.03f), V(0.24f, 0.11f, 0.21f), Red);
        foreach (var turn in (int[])[-1, 1])
            head.Part().Cone(V(-0.21f, 0.13f, 0.06f), V(-0.31f, 0.13f + 0.06f * turn, 0.07f), 0.035f, 0.025f, Red);
    }
}
