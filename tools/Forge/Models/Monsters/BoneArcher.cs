/*
 * Draws a hooded skeleton with a bow and describes its clips. Each living clip makes a Pose, with
 * Ready for calm moves and with Shoot or Hit for attacks, and Build turns it into a Rig on which
 * the skeleton from Bones, the bow, the skull and the hood are drawn. The draw of the string and
 * the arrow are not part of the pose: they come as separate arguments, whose timing has to match
 * the keys in Shoot. Death uses no Rig; FallApart drops loose bones and receives Hood as the hat.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A skeleton with a bow; only one eye still burns below its hood.</summary>
public sealed class BoneArcher : Bones
{
    public override int Number => 12;

    protected override void Plan()
    {
        Variation((Bone, Stone), (Pine, Navy));
        Variation((Bone, Copper), (Pine, Red));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, Ready(Pose.Stand(t)), 0));
        Loop("walk", 8, 6, (s, t) => Build(s, Ready(Pose.Walk(t, 0.6f)), 0));
        // The arrow shows only between 0.2 and 0.7, and the draw drops from 1 to 0 between 0.7 and
        // 0.75. With nine frames spread evenly from 0 to 1, frame 6 is at 0.75, so the projectile
        // event comes when the string is loose and the arrow is gone from the bow.
        Once("rangeattack", 9, 5, (s, t) =>
                Build(s, Shoot(t), Keys(t, (0, 0), (0.25f, 0.05f), (0.6f, 1), (0.7f, 1), (0.75f, 0), (1, 0)), t is > 0.2f and < 0.7f)
            )
            .Steps(5, 5, 6, 6, 6, 10, 4, 7, 7)
            .On(6, "ProjectileShoot")
            .Plays(6, MonsterNoise.Sling)
            .Lunges(6, 0, 0.1f)
            .Lunges(7, 0, 0.06f);
        // With six frames spread evenly, frames 2 and 3 are at t = 0.4 and 0.6. These are the keys
        // of Hit, so the long warning and the blow show those poses unmixed.
        Once("meleeattack", 6, 4, (s, t) => Build(s, Hit(t), 0))
            .Steps(5, 5, 20, 3, 7, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Swipe)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) => Build(s, Ready(Pose.Stand(0)) with { Hips = V(0, 0.5f * Hop(t), 0), Head = V(-25 * Hop(t), 0, 0) }, 0))
            .Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 7, 4, (s, t) => FallApart(s, t, Hood)).Steps(4, 4, 4, 4, 4, 5, 20);
    }

    /// <summary>
    /// Both hands are replaced, but the chest turn is added, so the chest motion that Stand or Walk
    /// brings is kept.
    /// </summary>
    static Pose Ready(Pose pose) => pose with { LeftHand = V(0.7f, -0.35f, 0.45f), RightHand = V(0.35f, -0.75f, 0.2f), Chest = pose.Chest + V(6, -12, 0) };

    /// <summary>The archer aims down the road: the bow is held across the body, and the string is drawn to the cheek.</summary>
    static Pose Shoot(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.25f,
                new Pose
                {
                    Chest = V(0, -40, 0),
                    Head = V(0, 34, 0),
                    LeftHand = V(0.15f, 0.1f, 1),
                    RightHand = V(0, 0, 0.9f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(-6, -55, 0),
                    Head = V(0, 48, 0),
                    LeftHand = V(0.35f, 0.2f, 1.05f),
                    RightHand = V(0.5f, 0.2f, 0.2f),
                    Hips = V(0, -0.1f, -0.1f),
                    RightFoot = V(0, 0, -0.4f),
                }
            ),
            (
                0.72f,
                new Pose
                {
                    Chest = V(-6, -55, 0),
                    Head = V(0, 48, 0),
                    LeftHand = V(0.35f, 0.2f, 1.05f),
                    RightHand = V(0.9f, 0.2f, -0.2f),
                    Hips = V(0, -0.1f, -0.1f),
                    RightFoot = V(0, 0, -0.4f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    /// <summary>
    /// The bow serves as a club: the left hand goes from 0.9 up and behind the body to 1.1 in front
    /// of it, while the chest turns from 40 to -35.
    /// </summary>
    static Pose Hit(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-18, 40, 0),
                    LeftHand = V(0.5f, 0.9f, -0.2f),
                    RightHand = V(0.3f, -0.1f, 0.8f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(36, -35, 0),
                    Head = V(-15, 20, 0),
                    LeftHand = V(-0.1f, -0.2f, 1.1f),
                    RightHand = V(0.8f, -0.2f, -0.4f),
                    Hips = V(0, -0.1f, 0.4f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    /// <param name="draw">How far the string is drawn.</param>
    static void Build(Solids s, Pose pose, float draw, bool arrow = false)
    {
        var rig = new Rig(Tall, pose);
        Body(s, rig);
        s.Part()
            .Cone(rig.Chest + V(0.1f, 0.06f, -0.12f).Turned(rig.ChestTurn), rig.Chest + V(0.02f, -0.2f, -0.14f).Turned(rig.ChestTurn), 0.055f, 0.05f, Leather);
        Bow(s, rig, draw, arrow);
        Hood(Skull(s, rig, 0));
    }

    static void Bow(Solids s, Rig rig, float draw, bool arrow)
    {
        var (hand, other) = (rig.LeftArm.End, rig.RightArm.End);
        // The slant of the bow is fixed in the model's space and does not follow the turn of the
        // hand. Normalizing makes 0.34 a true length whatever the slope.
        var across = Vector3.Normalize(V(1, 0.45f, 0));
        // Drawing the string bends the bow: the tips go from 0.1 to 0.15 behind the hand.
        var back = V(0, 0.02f, -0.1f - 0.05f * draw);
        var (left, right) = (hand - across * 0.34f + back, hand + across * 0.34f + back);
        foreach (var end in (Vector3[])[left, right])
        {
            var bend = Mix(hand, end, 0.55f) + V(0, 0, 0.04f);
            s.Part().Cone(hand, bend, 0.026f, 0.024f, Wood);
            s.Cone(bend, end, 0.024f, 0.012f, Wood);
        }
        // A loose string runs straight between the tips, and a draw up to 0.02 counts as loose. A
        // draw of 0.5 puts the nock halfway to the right hand and 1 puts it on the hand; Min keeps
        // it from going past.
        var nock = draw > 0.02f ? Mix((left + right) / 2, other, Math.Min(1, draw)) : (left + right) / 2;
        s.Part().Cone(left, nock, 0.007f, 0.007f, White).NoShadow();
        s.Cone(nock, right, 0.007f, 0.007f, White).NoShadow();
        if (!arrow)
            return;
        // The shaft always ends 0.16 from the bow hand, so it looks longer the farther the nock is
        // pulled back. The small added vector tips its direction slightly down and forward.
        var tip = hand + Vector3.Normalize(hand - nock + V(0, -0.02f, 0.05f)) * 0.16f;
        s.Part().Cone(nock, tip, 0.011f, 0.011f, Wood).NoShadow();
        s.Part().Cone(tip, tip + (tip - nock) * 0.2f, 0.03f, 0.006f, Steel).NoShadow();
    }

    /// <summary>The hood covers one side of the face.</summary>
    static void Hood(Solids head)
    {
        head.Part().Egg(V(0, 0.06f, -0.035f), V(0.185f, 0.145f, 0.17f), Pine);
        head.Cone(V(0, 0.12f, -0.08f), V(0.05f, 0.12f, -0.26f), 0.12f, 0.03f, Pine).Melt(0.04f);
        // This egg lies on the positive x side only, so the eye at -0.075 stays free.
        head.Egg(V(0.12f, 0.02f, 0.09f), V(0.08f, 0.12f, 0.09f), Pine).Melt(0.03f);
        head.Part().Hoop(V(0, -0.11f, 0), 0.13f, 0.045f, Pine).Lit(-0.1f);
    }
}
