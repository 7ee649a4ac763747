/*
 * Holds the mech's key poses and lists the clips made from them. Loops compute a pose from the
 * time t through Stomp, Running, Dance or Wave. Single actions are rows of Moments, which the Once
 * at the end plays one per frame through Build. The numbers given to On, Plays and Shake are row
 * numbers counted from 0, and Steps has one duration per row, so rows and numbers must change
 * together. Attacks share a pattern: a slow wind-up with rising Heat, one very short frame for the
 * blow, then a slower return to Rest.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The mech's movements: steam announces each attack, which then comes suddenly.</summary>
public sealed partial class KoboldMech
{
    static readonly Pose Rest = Stand(Pose.Stand(0));

    /// <summary>
    /// Adds a forward lean of 8 to the given chest and replaces both hands, so any arm swing in the
    /// given pose is lost while hips and feet are kept.
    /// </summary>
    static Pose Stand(Pose pose) => pose with { Chest = pose.Chest + V(8, 0, 0), RightHand = V(0.32f, -0.72f, 0.42f), LeftHand = V(0.32f, -0.72f, 0.42f) };

    /// <summary>
    /// Wind-up of the punch. The chest turns by -38 and the head by 26 against it, so the face
    /// stays towards the target; Hit mirrors this.
    /// </summary>
    static readonly Pose Back = new()
    {
        Chest = V(-2, -38, -6),
        Head = V(4, 26, 0),
        RightHand = V(0.5f, 0.1f, -0.35f),
        LeftHand = V(0.25f, -0.3f, 0.75f),
        Hips = V(-0.1f, -0.12f, -0.15f),
        LeftFoot = V(0.2f, 0, 0.35f),
    };
    static readonly Pose Hit = new()
    {
        Chest = V(30, 34, 4),
        Head = V(-20, -24, 0),
        RightHand = V(-0.25f, -0.5f, 1.15f),
        LeftHand = V(0.75f, -0.4f, -0.3f),
        Hips = V(0, -0.26f, 0.3f),
        LeftFoot = V(0.2f, 0, 0.4f),
    };

    /// <summary>
    /// Both hands go overhead with equal values, and Below brings them down together. Slamming
    /// blends between these two and Rest.
    /// </summary>
    static readonly Pose Above = new()
    {
        Chest = V(-14, 0, 0),
        Head = V(6, 0, 0),
        RightHand = V(0.12f, 1, 0.15f),
        LeftHand = V(0.12f, 1, 0.15f),
        Hips = V(0, 0.08f, -0.15f),
    };
    static readonly Pose Below = new()
    {
        Chest = V(42, 0, 0),
        Head = V(-32, 0, 0),
        RightHand = V(-0.35f, -0.85f, 0.75f),
        LeftHand = V(-0.35f, -0.85f, 0.75f),
        Hips = V(0, -0.36f, 0.1f),
        RightFoot = V(0.25f, 0, 0),
        LeftFoot = V(0.25f, 0, 0),
    };

    /// <summary>
    /// Supplies the upper body for Running, which replaces the hips and feet in every frame.
    /// </summary>
    static readonly Pose Ram = new()
    {
        Chest = V(34, 22, 0),
        Head = V(-28, -18, 0),
        RightHand = V(-0.2f, -0.1f, 1),
        LeftHand = V(0.5f, -0.5f, -0.6f),
        Hips = V(0, -0.2f, 0.1f),
    };

    static readonly Pose Low = new()
    {
        Chest = V(30, 0, 0),
        Head = V(-24, 0, 0),
        RightHand = V(0.5f, -0.6f, -0.4f),
        LeftHand = V(0.5f, -0.6f, -0.4f),
        Hips = V(0, -0.42f, 0),
        RightFoot = V(0.2f, 0, 0),
        LeftFoot = V(0.2f, 0, 0),
    };
    /// <summary>
    /// The feet are set 0.1 higher than the hips, so the legs are tucked up in the air. The jump's
    /// top frame raises both by 0.35 and keeps that distance.
    /// </summary>
    static readonly Pose High = new()
    {
        Chest = V(2, 0, 0),
        RightHand = V(0.9f, 0.5f, 0.2f),
        LeftHand = V(0.9f, 0.5f, 0.2f),
        Hips = V(0, 0.95f, 0),
        RightFoot = V(0.25f, 1.05f, 0.2f),
        LeftFoot = V(0.25f, 1.05f, 0.2f),
    };

    static readonly Pose Aim = new()
    {
        Chest = V(4, -20, 0),
        Head = V(0, 16, 0),
        RightHand = V(-0.12f, -0.18f, 1),
        LeftHand = V(0.1f, -0.1f, 0.75f),
        Hips = V(0, -0.14f, -0.15f),
        RightFoot = V(0.15f, 0, -0.25f),
        LeftFoot = V(0.15f, 0, 0.3f),
    };
    /// <summary>
    /// Built from Aim, so it must stay below it: static fields are set in the order they are
    /// written. Feet, head and left hand are taken over unchanged.
    /// </summary>
    static readonly Pose Recoil = Aim with { Chest = V(-16, -34, 0), RightHand = V(0.15f, 0.15f, 0.7f), Hips = V(0, -0.18f, -0.4f) };

    /// <summary>
    /// The limp pose for both death and stun. Those clips replace Chest, and so swap its forward
    /// lean of 30 for their own where they rock.
    /// </summary>
    static readonly Pose Sagging = new()
    {
        Chest = V(30, 6, 8),
        Head = V(12, 10, 16),
        RightHand = V(0.25f, -1, 0.1f),
        LeftHand = V(0.25f, -1, 0.1f),
        Hips = V(0, -0.3f, 0),
        RightFoot = V(0.22f, 0, 0.1f),
        LeftFoot = V(0.22f, 0, -0.1f),
    };

    /// <summary>
    /// One swing to each side per cycle. The hands move opposite to each other, between 0.85 and
    /// -0.35 when Wave runs from -1 to 1. Math.Max cuts off one half of the wave, so one foot lifts
    /// while the other stays down; MathF.Abs lifts the hips on both sides.
    /// </summary>
    static Pose Dance(float t) =>
        new()
        {
            Chest = V(4, 14 * Wave(t), 12 * Wave(t)),
            Head = V(0, -10 * Wave(t), -8 * Wave(t)),
            RightHand = V(0.45f, 0.25f + 0.6f * Wave(t), 0.35f),
            LeftHand = V(0.45f, 0.25f - 0.6f * Wave(t), 0.35f),
            Hips = V(0.16f * Wave(t), 0.05f * MathF.Abs(Wave(t)), 0),
            RightFoot = V(0.1f, 0.4f * Math.Max(0, Wave(t)), 0.1f),
            LeftFoot = V(0.1f, 0.4f * Math.Max(0, -Wave(t)), 0.1f),
        };

    protected override void Plan()
    {
        Variation((Plate, Ramps.Purple), (Kobolds.Hide, Ramps.GreenSkin));
        Loop("kobold_mech_idle", 8, 8, (s, t) => Build(
                s,
                new Moment(Stand(Pose.Stand(t)))
                {
                    Ears = Wave(t),
                    Puff = t,
                    Heat = 0.35f + 0.15f * Wave(t),
                }
            ));
        Loop("kobold_mech_walk", 8, 6, (s, t) => Build(
                    s,
                    new Moment(Stomp(t))
                    {
                        Ears = Wave(t * 2),
                        Puff = t * 2 % 1,
                        Heat = 0.5f,
                    }
                ))
            .Plays(1, Step)
            .Plays(5, Step)
            .Shake(1, 1)
            .Shake(5, 1);
        Once(
                "kobold_mech_death",
                new(Pose.Mix(Rest, Sagging, 0.4f)) { Mouth = 1, Ears = 2 },
                new(Sagging with { Chest = V(-8, 0, -12) })
                {
                    Mouth = 1,
                    Ears = 2,
                    Heat = 1,
                    Puff = 0,
                },
                new(Sagging with { Chest = V(-4, 0, 14) })
                {
                    Mouth = 1,
                    Ears = -1,
                    Heat = 0.6f,
                    Puff = 0.5f,
                },
                new(Sagging with { Chest = V(-6, 0, -14) })
                {
                    Mouth = 1,
                    Ears = 2,
                    Heat = 1,
                    Puff = 0,
                },
                new(Pose.Mix(Rest, Sagging, 0.7f))
                {
                    Mouth = 1,
                    Ears = 1,
                    Heat = 0.6f,
                },
                new(Sagging)
                {
                    Mouth = 0.6f,
                    Ears = -1,
                    Heat = 0.1f,
                    Awake = false,
                },
                new(Sagging with { Hips = V(0, -0.46f, 0), Chest = V(36, 6, 8) })
                {
                    Ears = -1.5f,
                    Heat = 0,
                    Awake = false,
                }
            )
            .Steps(8, 10, 8, 10, 8, 8, 30)
            .Plays(1, Steam)
            .Plays(3, Steam)
            .Plays(5, Slam)
            .Shake(5, 3)
            .Hold();
        Loop("kobold_mech_happy_dance", 8, 5, (s, t) => Build(
                    s,
                    new Moment(Dance(t))
                    {
                        Mouth = 1,
                        Ears = 1.5f * Wave(t * 2),
                        Puff = t * 2 % 1,
                        Heat = 0.8f,
                    }
                ))
            .Plays(2, Step)
            .Plays(6, Step);
        Once(
                "kobold_mech_punch",
                new(Pose.Mix(Rest, Back, 0.4f)),
                new(Back) { Mouth = 0.4f, Heat = 0.6f },
                new(Back with { Chest = V(-6, -48, -8) })
                {
                    Mouth = 0.7f,
                    Heat = 0.8f,
                    Puff = 0.1f,
                    Ears = -1,
                },
                new(Back with { Chest = V(-8, -52, -8) })
                {
                    Mouth = 1,
                    Heat = 1,
                    Puff = 0.5f,
                    Ears = -1,
                },
                new(Hit)
                {
                    Mouth = 1,
                    Ears = 2,
                    Heat = 1,
                    Swept = Back,
                },
                new(Hit with { Chest = V(34, 40, 4) }) { Mouth = 1, Ears = 1 },
                new(Pose.Mix(Hit, Rest, 0.5f)) { Mouth = 0.4f },
                new(Pose.Mix(Hit, Rest, 0.85f))
            )
            .Steps(6, 6, 12, 14, 3, 14, 8, 7)
            .On(4, "DoDamage")
            .Plays(2, Steam)
            .Plays(4, Swing)
            .Shake(4, 1);
        Slamming("kobold_mech_ground_slam", "GroundSlamDamage");
        // The six frames put the two steps at 1 and 4, half a cycle apart.
        Loop("kobold_mech_charge", 6, 4, (s, t) => Build(
                    s,
                    new Moment(Running(t))
                    {
                        Mouth = 1,
                        Ears = 2 + Wave(t),
                        Puff = t,
                        Heat = 1,
                    }
                ))
            .Plays(1, Step)
            .Plays(4, Step);
        Once(
                "kobold_mech_jump",
                new(Pose.Mix(Rest, High, 0.9f)) { Mouth = 1, Ears = 2 },
                new(High with { Hips = V(0, 1.3f, 0), RightFoot = V(0.25f, 1.4f, 0.2f), LeftFoot = V(0.25f, 1.4f, 0.2f) }) { Mouth = 1, Ears = 2 },
                new(High) { Mouth = 1, Ears = 3 },
                new(Low)
                {
                    Mouth = 0.3f,
                    Ears = -2,
                    Puff = 0,
                },
                new(Low with { Hips = V(0, -0.3f, 0) }) { Mouth = 0.4f, Puff = 0.5f },
                new(Dance(0.25f))
                {
                    Mouth = 1,
                    Ears = 1.5f,
                    Heat = 1,
                },
                new(Dance(0.5f))
                {
                    Mouth = 1,
                    Ears = -1,
                    Heat = 1,
                },
                new(Dance(0.75f))
                {
                    Mouth = 1,
                    Ears = 1.5f,
                    Heat = 1,
                },
                new(Rest) { Mouth = 0.4f }
            )
            .Steps(6, 8, 5, 12, 9, 10, 6, 10, 8)
            .Plays(3, Slam)
            .Shake(3, 3);
        Once(
                "kobold_mech_shoot_fist",
                new(Pose.Mix(Rest, Aim, 0.5f)),
                new(Aim) { Mouth = 0.4f, Heat = 0.6f },
                new(Aim with { Chest = V(6, -18, 0) })
                {
                    Mouth = 0.7f,
                    Heat = 0.9f,
                    Puff = 0.1f,
                    Ears = -1,
                },
                new(Aim with { Chest = V(2, -22, 0) })
                {
                    Mouth = 1,
                    Heat = 1,
                    Puff = 0.5f,
                    Ears = -1,
                },
                new(Recoil)
                {
                    Mouth = 1,
                    Ears = 2,
                    Heat = 1,
                    Fist = false,
                },
                new(Pose.Mix(Recoil, Aim, 0.5f)) { Mouth = 0.6f, Fist = false },
                new(Pose.Mix(Aim, Rest, 0.4f)) { Fist = false },
                new(Pose.Mix(Aim, Rest, 0.9f)) { Mouth = 0.3f }
            )
            .Steps(6, 8, 12, 14, 4, 12, 14, 8)
            .On(4, "FistProjectile")
            .Plays(2, Steam)
            .Plays(4, Rocket)
            .Shake(4, 1);
        // The same movement without a game event; null keeps On from being called.
        Slamming("kobold_mech_ground_slam_stun", null);
        Loop("kobold_mech_stunned", 8, 8, (s, t) => Build(
                s,
                new Moment(Sagging with { Chest = V(24, 8 * Wave(t), 9 * Wave(t, 0.2f)), Head = V(10, 18 * Wave(t), 14) })
                {
                    Ears = -1,
                    Heat = 0.1f,
                    Awake = false,
                    Puff = t,
                }
            ));
        // The flying fist as a sprite of its own, drawn with the mech's Fist and four frames of
        // flame.
        Loop("fist", 4, 3, (s, t) =>
        {
            // Concatenate applies its first turn first: 90, then -38. Swapping the two could point
            // the fist elsewhere.
            var fist = s.At(Vector3.Zero, Quaternion.Concatenate(Turn(90), Turn(-38)));
            Fist(fist, 0.85f);
            fist.Part().Drum(V(0, 0, -0.32f), V(0, 0, -0.14f), 0.2f, 0.26f, Iron);
            // The flames trail towards -z, behind the wrist. MathF.Abs makes them lengthen twice
            // per cycle, and the inner one is offset by 0.3 so that both don't flicker together.
            fist.Part().Cone(V(0, 0, -0.4f), V(0, 0, -0.75f - 0.2f * MathF.Abs(Wave(t))), 0.2f, 0.02f, Ramps.Fire).Glow(4);
            fist.Part().Cone(V(0, 0, -0.38f), V(0, 0, -0.55f - 0.1f * MathF.Abs(Wave(t, 0.3f))), 0.12f, 0.02f, Ramps.Fire).Glow(5);
        });
    }

    /// <summary>
    /// Takes hips and feet from the walk but replaces the chest, so the lean of 8 added by Stand
    /// gives way to 10 with a roll from side to side.
    /// </summary>
    static Pose Stomp(float t) => Stand(Pose.Walk(t, 0.5f)) with { Chest = V(10, 6 * Wave(t), 8 * Wave(t)) };

    /// <summary>
    /// Takes the feet alone from a long stride of 1.1, while Ram keeps the arms and chest fixed in
    /// the charge. The hips bob twice per cycle, once for each step.
    /// </summary>
    static Pose Running(float t) =>
        Ram with
        {
            Hips = V(0, -0.2f + 0.08f * MathF.Abs(Wave(t)), 0.1f),
            RightFoot = Pose.Walk(t, 1.1f).RightFoot,
            LeftFoot = Pose.Walk(t, 1.1f).LeftFoot,
        };

    /// <summary>
    /// Builds a ground slam under the given name. If operation is set, that event fires on row 4,
    /// where the pose becomes Below and the sound and shake occur; otherwise the clip differs in
    /// nothing but its name.
    /// </summary>
    void Slamming(string name, string? operation)
    {
        var clip = Once(
                name,
                new(Pose.Mix(Rest, Above, 0.4f)) { Mouth = 0.3f },
                new(Above)
                {
                    Mouth = 0.6f,
                    Heat = 0.7f,
                    Puff = 0.1f,
                },
                new(Above with { Chest = V(-18, 2, 0) })
                {
                    Mouth = 0.8f,
                    Heat = 0.9f,
                    Puff = 0.4f,
                    Ears = -1,
                },
                new(Above with { Chest = V(-22, -2, 0), Hips = V(0, 0.16f, -0.2f) })
                {
                    Mouth = 1,
                    Heat = 1,
                    Puff = 0.8f,
                    Ears = -1,
                },
                new(Below)
                {
                    Mouth = 1,
                    Ears = 2,
                    Heat = 1,
                },
                new(Below with { Hips = V(0, -0.42f, 0.1f) }) { Mouth = 0.4f, Ears = -0.5f },
                new(Pose.Mix(Below, Rest, 0.4f)) { Mouth = 0.2f },
                new(Pose.Mix(Below, Rest, 0.8f))
            )
            .Steps(7, 8, 10, 18, 3, 20, 9, 8)
            .Plays(1, Steam)
            .Plays(4, Slam)
            .Shake(4, 3);
        // The clip exists by now, and On changes it in place, so its result isn't needed.
        if (operation is not null)
            clip.On(4, operation);
    }

    /// <summary>
    /// Spreads t from 0 to 1 over the rows: with eight rows, t = 4/7 picks row 4. Rounding guards
    /// against a product just below a whole number, which the cast alone would cut to the row
    /// before. Numbers can't be Moments, so the inner call goes to the inherited Once.
    /// </summary>
    Clip Once(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
