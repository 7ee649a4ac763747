/*
 * Provides the common skeleton for monsters: its measures, a body drawn on a posed Rig, a skull
 * and a collapse. A subclass makes a Rig with Tall, calls Body and then Skull, and draws its
 * headgear in the space that Skull returns. FallApart works without a Rig: it derives the place of
 * each bone from t alone through Drop, then draws the same skull and the subclass's hat.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The base class for skeletons.</summary>
public abstract class Bones : Monster
{
    protected static readonly Stature Tall = new()
    {
        HipHeight = 0.32f,
        Torso = 0.26f,
        Neck = 0.2f,
        Shoulder = 0.16f,
        Arm = 0.28f,
    };

    protected static void Body(Solids s, Rig rig)
    {
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.034f, 0.03f, Bone);
            s.Cone(leg.Joint, leg.End, 0.036f, 0.028f, Bone);
            s.Egg(leg.End + V(0, 0, 0.03f).Turned(rig.Body), V(0.045f, 0.03f, 0.075f), Bone, rig.Body);
        }
        s.Part().Egg(rig.Hips, V(0.1f, 0.055f, 0.07f), Bone, rig.Body);
        s.Part().Cone(rig.Hips, rig.Chest, 0.035f, 0.035f, Bone).Lit(-0.3f);
        // The ribs narrow downwards: radii 0.115, 0.101 and 0.087 at 0.02, 0.085 and 0.15 below
        // the chest point.
        for (var i = 0; i < 3; i++)
            s.Part().Hoop(rig.Chest + V(0, -0.02f - 0.065f * i, 0).Turned(rig.ChestTurn), 0.115f - 0.014f * i, 0.026f, Bone, rig.ChestTurn);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.036f, 0.028f, Bone);
            s.Cone(arm.Joint, arm.End, 0.028f, 0.03f, Bone);
            s.Ball(arm.End, 0.045f, Bone);
        }
    }

    /// <summary>Draws the skull and returns the head's own space, for headgear.</summary>
    protected static Solids Skull(Solids s, Rig rig, float jaw) => Skull(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), jaw);

    protected static Solids Skull(Solids head, float jaw)
    {
        head.Egg(V(0, 0.02f, 0), V(0.165f, 0.145f, 0.16f), Bone);
        head.Egg(V(0, -0.08f - 0.025f * jaw, 0.05f), V(0.1f, 0.055f, 0.09f), Bone);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.075f, 0, 0.16f), Ink.Black, 3, 3, 0.1f);
            head.Pixels(V(side * 0.075f, 0, 0.17f), Fire[4], 1, 1, 0.12f);
        }
        // The mouth is made of whole pixels, so it opens in one jump when jaw passes 0.5, while
        // the chin moves evenly.
        head.Pixels(V(0, -0.08f, 0.15f), Ink.Black, 3, jaw > 0.5f ? 2 : 1, 0.1f);
        return head;
    }

    /// <summary>The skeleton falls apart: the bones drop, and the skull rolls.</summary>
    protected static void FallApart(Solids s, float t, Action<Solids> hat)
    {
        for (var i = 0; i < 9; i++)
        {
            // A step of 2.4 radians, about 137.5 degrees, scatters the bones to all sides. Higher
            // bones land farther out: the factor for x grows from 0.14 to 0.364.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var from = V(0.1f * sin, 0.12f + 0.07f * i, 0.05f * cos);
            var place = Drop(from, V((0.14f + 0.028f * i) * sin, 0.04f, (0.12f + 0.028f * i) * cos), t, 0.1f);
            var turned = Turn(90 * t * cos, 130 * i + 200 * t, 90 + 60 * t * sin);
            var half = V(0, 0.07f + 0.01f * (i % 3), 0).Turned(turned);
            s.Part().Cone(place - half, place + half, 0.034f, 0.028f, Bone);
        }
        Skull(s.Part().At(Drop(V(0, 0.75f, 0), V(0.12f, 0.14f, 0.22f), t, 0.2f), Turn(-26, 0, -110 * InOut(t))), 1);
        // The hat falls on its own path to the other side of the skull, so it must draw itself
        // around the origin of the space it gets.
        hat(s.Part().At(Drop(V(0, 0.78f, 0), V(-0.3f, 0.05f, 0.1f), t, 0.35f), Turn(-10, 0, 30 * t)));
    }

    static Vector3 Drop(Vector3 from, Vector3 to, float t, float bounce)
    {
        var down = Math.Min(1, t * 1.9f);
        // The square makes the fall speed up: at down = 0.5 a bone is halfway sideways but has
        // dropped only a quarter of the height.
        var place = Mix(from, to, down) with { Y = from.Y + (to.Y - from.Y) * down * down };
        // The bounce starts at 0.52, just before the landing at about 0.526, and is over at about
        // 0.94.
        return t > 0.52f ? place + V(0, bounce * Hop(Math.Min(1, (t - 0.52f) * 2.4f)), 0) : place;
    }
}
