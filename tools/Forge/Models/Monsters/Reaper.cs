/*
 * Plans the animations of a floating robed monster and draws it for any moment of them. Plan
 * registers each animation with a function of the solids and a time t, which takes a Pose from
 * Hover, Reap or Call and hands it to Build; Fade does the same for the death. Build turns the
 * pose into a Rig, draws robe and arms around it, then leaves the weapon to Scythe and the skull
 * to Face. The class keeps no changing state, so a frame follows from t alone.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A very tall monster with a sharp scythe.</summary>
public sealed class Reaper : Monster
{
    public override int Number => 20;

    /// <summary>
    /// The Rig in Build and the call to Smear both take these proportions, so a change here moves
    /// body and smear together.
    /// </summary>
    static readonly Stature Gaunt = new()
    {
        HipHeight = 0.42f,
        Torso = 0.42f,
        Neck = 0.24f,
        Shoulder = 0.24f,
        Arm = 0.42f,
        ChinUp = 20,
    };

    protected override int Width => 144;
    protected override int Height => 128;

    protected override void Plan()
    {
        Variation((Black, Navy), (Red, Arcane));
        Variation((Black, White), (Red, Ice));
        Loop("idle", 8, 7, (s, t) => Build(s, Hover(t), t));
        // The new Chest replaces the whole vector from Hover, so the sway has to be given again
        // beside the deeper lean of 16.
        Loop("walk", 8, 6, (s, t) => Build(s, Hover(t) with { Chest = V(16, 0, 2 * Wave(t)) }, t));
        Once("meleeattack", 9, 4, (s, t) =>
            {
                // The blade is drawn longer only between 0.5 and 0.8, while Reap carries it across
                // the front.
                Build(s, Reap(t), t, t is > 0.5f and < 0.8f ? 1 : 0);
                // Smear gets the pose function itself, and it must be the one Build used. The span
                // opens at the wind-up key of Reap, 0.42, and closes at 0.625, which is 5 / 8: the
                // strike index over the last index of nine.
                Smear(s, Gaunt, Reap, t, 0.42f, 0.625f, 0.62f);
            })
            .Steps(6, 6, 7, 18, 3, 3, 6, 6, 6)
            .Strikes(5, warns: 3)
            .Plays(5, MonsterNoise.Slash)
            .Hits(5, 0, -1.05f, 0.8f)
            .Lunges(4, 0, -0.2f)
            .Lunges(5, 0, -0.35f)
            .Lunges(6, 0, -0.25f)
            .Lunges(7, 0, -0.1f);
        // The third argument of At falls from 1 to 0.1 in the first half and climbs back in the
        // second; both formulas give 0.1 at t = 0.5, so there is no jump. Turn reaches 720, two
        // full turns, so the last pose faces the same way as the first. The events are not listed
        // in order of index: 2 and 8 enclose the attack at 6.
        Once("ability_0", 10, 4, (s, t) =>
                Build(s.At(V(0, 0, 0), null, t < 0.5f ? 1 - 0.9f * In(t * 2) : 0.1f + 0.9f * Out(t * 2 - 1)), Hover(t) with { Turn = 720 * t }, t)
            )
            .On(2, "CantHitOn")
            .Plays(1, MonsterNoise.Shadow)
            .On(8, "CantHitOff")
            .On(6, "EnableAttack")
            .Plays(6, MonsterNoise.Slash)
            .Hits(6, 0, -1.05f, 0.7f);
        Once("specialStart", 7, 5, (s, t) => Build(s, Call(t), t, 0, t)).Plays(0, MonsterNoise.Ghost);
        // Holds Call(1), the pose in which specialStart ends, and lets the height swing around the
        // same 0.3, so the two animations join. The glow swings around 1, where specialStart
        // leaves it.
        Loop("specialCycle", 8, 5, (s, t) => Build(s, Call(1) with { Hips = V(0, 0.3f + 0.08f * Wave(t), 0) }, t, 0, 1 + 0.3f * Wave(t)));
        Once("surprise", 4, 6, (s, t) => Build(s, Hover(t) with { Head = V(-20 * Hop(t), 0, 0) }, t)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 8, 5, Fade).Steps(5, 5, 5, 5, 5, 5, 5, 16);
    }

    /// <summary>
    /// Resting pose, from which Reap and Call start and which Fade changes. The chest sways with an
    /// offset of 0.2 against the rise of the hips, so the two do not move in step.
    /// </summary>
    static Pose Hover(float t) =>
        new()
        {
            Hips = V(0, 0.12f + 0.07f * Wave(t), 0),
            Chest = V(9, 0, 2 * Wave(t, 0.2f)),
            RightHand = V(0.75f, -0.25f, 0.45f),
            LeftHand = V(0.3f, -0.65f, 0.45f),
            Grip = V(0.15f, 1, 0.1f),
        };

    /// <summary>
    /// The first and last keys are the same Hover(0), so the attack leaves from and returns to
    /// rest. The chest swings from -60 over 10 to 65 while the head turns the other way, 45, -5 and
    /// -50, which keeps the face near the target.
    /// </summary>
    static Pose Reap(float t) =>
        Pose.Keys(
            t,
            (0, Hover(0)),
            (
                0.42f,
                new Pose
                {
                    Hips = V(0, 0.25f, -0.1f),
                    Chest = V(-10, -60, 0),
                    Head = V(0, 45, 0),
                    RightHand = V(0.9f, 0.4f, -0.2f),
                    LeftHand = V(0.1f, 0.3f, 0.9f),
                    Grip = V(0.8f, 0.5f, -0.3f),
                }
            ),
            (
                0.55f,
                new Pose
                {
                    Hips = V(0, 0.1f, 0.2f),
                    Chest = V(25, 10, 0),
                    Head = V(-10, -5, 0),
                    RightHand = V(0.3f, -0.1f, 1),
                    LeftHand = V(0.2f, -0.1f, 0.9f),
                    Grip = V(0.1f, -0.2f, 1),
                }
            ),
            (
                0.7f,
                new Pose
                {
                    Hips = V(0, 0.05f, 0.3f),
                    Chest = V(28, 65, 0),
                    Head = V(-15, -50, 0),
                    RightHand = V(-0.3f, -0.2f, 1),
                    LeftHand = V(0.5f, -0.2f, 0.5f),
                    Grip = V(-0.7f, -0.2f, 0.7f),
                }
            ),
            (1, Hover(0))
        );

    /// <summary>
    /// Blends from rest to raised arms: t = 0 gives Hover(0), t = 1 the full pose.
    /// </summary>
    static Pose Call(float t) =>
        Pose.Mix(
            Hover(0),
            new Pose
            {
                Hips = V(0, 0.3f, 0),
                Chest = V(-12, 0, 0),
                RightHand = V(0.9f, 0.5f, 0.2f),
                LeftHand = V(0.8f, 0.7f, 0.3f),
                Grip = V(0.2f, 1, 0),
            },
            InOut(t)
        );

    /// <summary>
    /// Smear, 0 or 1, lengthens the blade; glow brightens the eyes and, above 0.2, lights a ball
    /// over the left hand.
    /// </summary>
    static void Build(Solids s, Pose pose, float t, float smear = 0, float glow = 0)
    {
        var rig = new Rig(Gaunt, pose);
        var hem = rig.Hips - V(0, 0.26f, 0.04f);
        s.Part().Cone(hem, rig.Chest, 0.2f, 0.2f, Black);
        // Seven strips hang from the hem at angles from -1.5 to 1.5 radians, the front half of a
        // circle. Strips with an odd i reach 0.06 lower, which makes the edge ragged, and the
        // offset 0.2 * i lets the waving run along the hem.
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(-1.5f + i * 0.5f);
            s.Cone(
                    hem + V(0.15f * sin, 0.03f, 0.12f * cos),
                    hem + V((0.27f + 0.03f * Wave(t, 0.2f * i)) * sin, -0.24f - 0.06f * (i % 2), 0.16f * cos),
                    0.09f,
                    0.01f,
                    Black
                )
                .Melt(0.02f);
        }
        s.Part().Cone(rig.Chest + V(-0.2f, 0.02f, 0.02f).Turned(rig.ChestTurn), rig.Chest + V(0.2f, 0.02f, 0.02f).Turned(rig.ChestTurn), 0.13f, 0.13f, Black);
        s.Part().Cone(rig.Chest + V(0, 0, 0.17f).Turned(rig.ChestTurn), hem + V(0, -0.1f, 0.2f), 0.03f, 0.02f, Red);
        foreach (var arm in (Limb[])[rig.LeftArm, rig.RightArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.085f, 0.075f, Black);
            // The sleeve widens and stops at three quarters of the forearm, so the bone hand at
            // its end stays visible.
            s.Cone(arm.Joint, Mix(arm.Joint, arm.End, 0.75f), 0.075f, 0.11f, Black);
            s.Part().Ball(arm.End, 0.06f, Bone);
        }
        Scythe(s, rig, smear);
        Face(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), glow);
        // The radius grows with glow, so the ball starts at about 0.018 rather than at full size.
        if (glow > 0.2f)
            s.Part().Ball(rig.LeftArm.End + V(0, 0.14f, 0.05f), 0.09f * glow, Red).Glow(5);
    }

    /// <summary>
    /// Coordinates are relative to the head, because Build has already moved and turned the solids
    /// it passes.
    /// </summary>
    static void Face(Solids head, float glow)
    {
        head.Egg(V(0, 0.03f, -0.03f), V(0.21f, 0.22f, 0.2f), Black);
        head.Cone(V(0, 0.14f, -0.08f), V(0, 0.24f, -0.3f), 0.14f, 0.03f, Black).Melt(0.05f);
        head.Part().Egg(V(0, 0.01f, 0.08f), V(0.13f, 0.13f, 0.12f), Bone);
        head.Egg(V(0, -0.1f, 0.11f), V(0.075f, 0.05f, 0.07f), Bone);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.06f, 0.015f, 0.2f), Ink.Black, 3, 4, 0.1f);
            // Sits 0.01 further forward than the black socket, so the red pupil shows in front of
            // it.
            head.Pixels(V(side * 0.06f, 0.005f, 0.21f), Red[glow > 0.2f ? 5 : 4], 1, 2, 0.12f);
        }
        head.Pixels(V(0, -0.055f, 0.21f), Ink.Black, 1, 2, 0.1f);
        head.Pixels(V(0, -0.1f, 0.19f), Ink.Black, 3, 1, 0.1f);
    }

    /// <summary>
    /// The shaft runs through the right fist, 0.5 of the grip below and 0.52 above. The blade hangs
    /// at the upper end, square to the shaft. The grip must not run parallel to (0, 0.25, 1), as
    /// the cross product would then have no direction.
    /// </summary>
    static void Scythe(Solids s, Rig rig, float smear)
    {
        var fist = rig.RightArm.End;
        var (foot, top) = (fist - rig.Grip * 0.5f, fist + rig.Grip * 0.52f);
        s.Part().Cone(foot, top, 0.026f, 0.03f, Wood);
        // The blade points away from the body, whatever the shaft's direction.
        var side = Vector3.Normalize(Vector3.Cross(rig.Grip, V(0, 0.25f, 1)));
        // A cross product may point to either side, so a positive X is flipped. A grip of (0.15,
        // 1, 0.1) gives about (0.98, -0.15, 0.04) and becomes (-0.98, 0.15, -0.04), on the side of
        // the right arm.
        side = side.X > 0 ? -side : side;
        // The knee lies slightly above the top of the shaft and the tip below it, which gives the
        // blade its hook. Smear moves only the tip, from 0.52 to 0.6.
        var (knee, tip) = (top + side * 0.26f + rig.Grip * 0.06f, top + side * (0.52f + 0.08f * smear) - rig.Grip * 0.12f);
        var face = Vector3.Cross(side, rig.Grip);
        s.Part().Blade(top - side * 0.06f, knee, face, 0.075f, 0.07f, Steel).NoShadow();
        s.Blade(knee, tip, face, 0.07f, 0.008f, Steel).NoShadow();
    }

    /// <summary>
    /// The body rises, tips back and shrinks to a tenth, while glow follows t.
    /// </summary>
    static void Fade(Solids s, float t)
    {
        var left = 1 - InOut(t);
        Build(
            s.At(V(0, 0.5f * t, 0), Turn(-10 * t), 0.1f + 0.9f * left),
            Hover(0) with
            {
                RightHand = V(0.9f, 0.5f, 0.2f),
                LeftHand = V(0.9f, 0.5f, 0.2f),
                Head = V(-25 * t, 0, 0),
            },
            t,
            0,
            t
        );
        // Six puffs, 60 degrees apart, spread from the body. By i % 3 they rise by 0, 0.5 or 1
        // until t = 1, and their radius falls from 0.1 to 0.02. They are placed on s itself,
        // without the shift and shrinking given to the body.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            s.Part().Ball(V((0.2f + 0.35f * t) * sin, 0.15f + 0.5f * t * (i % 3), (0.15f + 0.25f * t) * cos), 0.08f * left + 0.02f, Black);
        }
    }
}
