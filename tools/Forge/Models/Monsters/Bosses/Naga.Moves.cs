/*
 * Defines the naga's key poses and turns them into named animation clips. Plan registers the
 * clips: Loop computes each frame from a phase t, while Once lists fixed moments whose lengths,
 * events, sounds and shakes are chained on afterwards. Most of the listed moments are a shared
 * pose, a mix of two, or a pose with a few values replaced, so changing one static pose alters
 * several clips. The three melee attacks share Strike and differ in name, event and waiting time.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The naga's movements: she sways for a while and then strikes suddenly.</summary>
public sealed partial class Naga
{
    /// <summary>
    /// The sway at phase 0. Clips that end in a mix close to Rest therefore lead back into the idle
    /// loop without a visible jump.
    /// </summary>
    static readonly Pose Rest = Sway(0);

    /// <summary>
    /// The head turns against the chest by nearly the same angle, 5 against 6, which keeps the face
    /// steady while the body sways. The hands get opposite signs, so one rises as the other sinks.
    /// </summary>
    static Pose Sway(float t) =>
        new()
        {
            Hips = V(0.08f * Wave(t), 0.03f * Wave(t * 2), 0),
            Chest = V(4, 6 * Wave(t), 6 * Wave(t)),
            Head = V(0, -5 * Wave(t), -5 * Wave(t)),
            RightHand = V(0.5f, -0.45f + 0.06f * Wave(t, 0.2f), 0.45f),
            LeftHand = V(0.5f, -0.45f - 0.06f * Wave(t, 0.2f), 0.45f),
        };

    /// <summary>
    /// The wind-up of a strike, with the hips drawn back and the chest twisted to -38.
    /// </summary>
    static readonly Pose Back = new()
    {
        Hips = V(-0.1f, 0.1f, -0.25f),
        Chest = V(-14, -38, -8),
        Head = V(4, 30, 0),
        RightHand = V(0.6f, 0.75f, 0.1f),
        LeftHand = V(0.2f, -0.2f, 0.8f),
    };
    /// <summary>
    /// The end of the blow. From Back the hips travel 0.8 forward, from -0.25 to 0.55, and the
    /// chest twist swings from -38 to 34.
    /// </summary>
    static readonly Pose Through = new()
    {
        Hips = V(0, -0.2f, 0.55f),
        Chest = V(38, 34, 6),
        Head = V(-26, -22, 0),
        RightHand = V(-0.45f, -0.55f, 0.95f),
        LeftHand = V(0.9f, 0, -0.3f),
    };

    static readonly Pose Call = new()
    {
        Hips = V(0, 0.22f, 0),
        Chest = V(-12, 0, 0),
        Head = V(-6, 0, 0),
        RightHand = V(0.75f, 0.9f, 0.2f),
        LeftHand = V(0.75f, 0.9f, 0.2f),
    };
    /// <summary>
    /// The counterpart of Call: the hands go from 0.9 down to -0.9 and the hips from 0.22 to -0.28,
    /// which makes the slam in naga_snake_attack.
    /// </summary>
    static readonly Pose Low = new()
    {
        Hips = V(0, -0.28f, 0.3f),
        Chest = V(40, 0, 0),
        Head = V(-28, 0, 0),
        RightHand = V(0.3f, -0.9f, 0.6f),
        LeftHand = V(0.3f, -0.9f, 0.6f),
    };

    /// <summary>
    /// Leaning back before a spit or a gaze; Spat is the release, 0.85 further forward at the hips.
    /// </summary>
    static readonly Pose Drawn = new()
    {
        Hips = V(0, 0.2f, -0.4f),
        Chest = V(-20, 0, 0),
        Head = V(10, 0, 0),
        RightHand = V(0.8f, -0.1f, -0.4f),
        LeftHand = V(0.8f, -0.1f, -0.4f),
    };
    static readonly Pose Spat = new()
    {
        Hips = V(0, -0.1f, 0.45f),
        Chest = V(34, 0, 0),
        Head = V(-22, 0, 0),
        RightHand = V(0.9f, -0.3f, -0.4f),
        LeftHand = V(0.9f, -0.3f, -0.4f),
    };

    /// <summary>
    /// Sets no Head, so the head keeps the Pose default here.
    /// </summary>
    static readonly Pose Weave = new()
    {
        Hips = V(0, 0.1f, 0),
        Chest = V(0, 0, 0),
        RightHand = V(-0.05f, 0.15f, 0.85f),
        LeftHand = V(-0.05f, -0.05f, 0.85f),
    };

    /// <summary>
    /// Here the head bends the same way as the chest instead of against it, which tucks it into the
    /// coil.
    /// </summary>
    static readonly Pose Curled = new()
    {
        Hips = V(0.1f, -0.5f, 0.25f),
        Chest = V(58, 20, 18),
        Head = V(26, 10, 14),
        RightHand = V(0.2f, -0.7f, 0.4f),
        LeftHand = V(0.2f, -0.7f, 0.4f),
    };

    /// <summary>
    /// Only the hips, chest and head move with t; the hands stay trailing behind.
    /// </summary>
    static Pose Gliding(float t) =>
        new()
        {
            Hips = V(0.12f * Wave(t), -0.18f, 0.3f),
            Chest = V(26, 8 * Wave(t), 5 * Wave(t)),
            Head = V(-20, -6 * Wave(t), 0),
            RightHand = V(0.6f, -0.4f, -0.5f),
            LeftHand = V(0.6f, -0.4f, -0.5f),
        };

    /// <summary>
    /// Replaces everything Weave sets except the hips. The second argument of Wave shifts the
    /// hands' height against their sideways motion, so they circle instead of sliding along a line.
    /// </summary>
    static Pose Lulling(float t) =>
        Weave with
        {
            Chest = V(0, 16 * Wave(t), 8 * Wave(t)),
            Head = V(0, -10 * Wave(t), -8 * Wave(t)),
            RightHand = V(0.1f + 0.25f * Wave(t), 0.15f + 0.25f * Wave(t, 0.25f), 0.85f),
            LeftHand = V(0.1f - 0.25f * Wave(t), 0.05f - 0.25f * Wave(t, 0.25f), 0.85f),
        };

    /// <summary>
    /// In the chained calls, moments are counted from 0, and Steps gets one length per moment:
    /// adding or removing a moment means adjusting Steps and every later index in On, Plays and
    /// Shake. The event names are plain strings that the compiler does not check.
    /// </summary>
    protected override void Plan()
    {
        Variation((Scales, Ramps.Green), (Hood, Ramps.Orange));
        // Inside the initialisers, Wave and Hood set values of the Moment, whereas Wave(t) calls a
        // function. The mouth opens only for a short stretch of the cycle.
        Loop("naga_idle", 10, 8, (s, t) => Build(
                s,
                new Moment(Sway(t))
                {
                    Wave = t,
                    Hood = 0.7f + 0.1f * Wave(t, 0.2f),
                    Mouth = t is > 0.55f and < 0.75f ? 0.3f : 0,
                }
            ));
        // The chest is thrown to 20 and then -22 while Stone flickers, then she sinks from Call
        // into Curled as the hood folds from 1 to 0. Awake turns false at moment 5, before she
        // lies fully curled. The last moment settles the hips by another 0.06 and has the longest
        // step, 40.
        Once(
                "naga_death",
                new(Drawn)
                {
                    Mouth = 1,
                    Hood = 1,
                    Stone = 1,
                },
                new(Drawn with { Chest = V(-26, 20, 14) })
                {
                    Mouth = 1,
                    Hood = 1,
                    Stone = 0.6f,
                },
                new(Drawn with { Chest = V(-24, -22, -14) })
                {
                    Mouth = 1,
                    Hood = 0.8f,
                    Stone = 1,
                },
                new(Call with { Chest = V(-10, 10, 16) })
                {
                    Mouth = 1,
                    Hood = 0.6f,
                    Stone = 0.4f,
                },
                new(Pose.Mix(Call, Curled, 0.5f)) { Mouth = 0.7f, Hood = 0.3f },
                new(Pose.Mix(Call, Curled, 0.85f))
                {
                    Mouth = 0.5f,
                    Hood = 0.1f,
                    Awake = false,
                },
                new(Curled)
                {
                    Mouth = 0.4f,
                    Hood = 0,
                    Awake = false,
                },
                new(Curled with { Hips = V(0.1f, -0.56f, 0.25f) })
                {
                    Mouth = 0.2f,
                    Hood = 0,
                    Awake = false,
                }
            )
            .Steps(6, 10, 10, 12, 10, 8, 10, 40)
            .Plays(0, Fall)
            .Shake(6, 2)
            .Hold();
        // Keeps only the hips and head of Call. While Wave stays between -1 and 1, the mouth stays
        // between 0.2 and 1.
        Loop("naga_laugh", 6, 5, (s, t) => Build(
                    s,
                    new Moment(Call with { Chest = V(-8 + 6 * Wave(t), 0, 0), RightHand = V(0.9f, 0.1f, 0.3f), LeftHand = V(0.9f, 0.1f, 0.3f) })
                    {
                        Mouth = 0.6f + 0.4f * Wave(t),
                        Hood = 1,
                        Wave = t,
                    }
                ))
            .Plays(0, Laugh);
        // Only the hips still come from Sway; the larger swings of chest and head and the hanging
        // hands are set here.
        Loop("naga_stun", 8, 8, (s, t) => Build(
                s,
                new Moment(
                    Sway(t) with
                    {
                        Chest = V(20, 14 * Wave(t), 12 * Wave(t)),
                        Head = V(16, 14 * Wave(t), 14),
                        RightHand = V(0.3f, -0.9f, 0.2f),
                        LeftHand = V(0.3f, -0.9f, 0.2f),
                    }
                )
                {
                    Hood = 0.1f,
                    Awake = false,
                    Mouth = 0.3f,
                    Wave = t,
                }
            ));
        // Ends in Weave with the hood at 1, the base from which naga_sleep_loop moves.
        Once(
                "naga_sleep_start",
                new(Pose.Mix(Rest, Weave, 0.4f)),
                new(Pose.Mix(Rest, Weave, 0.8f)) { Hood = 0.9f, Stone = 0.4f },
                new(Weave) { Hood = 1, Stone = 0.8f }
            )
            .Steps(8, 8, 10)
            .Plays(0, Hiss);
        // The fixed chest and hands override Gliding, so its chest sway is lost and just the hips
        // and head still move.
        Loop("naga_dash", 6, 3, (s, t) => Build(
                s,
                new Moment(Gliding(t) with { Chest = V(40, 0, 0), RightHand = V(0.35f, -0.2f, -0.9f), LeftHand = V(0.35f, -0.2f, -0.9f) })
                {
                    Glide = 1,
                    Wave = t,
                    Hood = 0.15f,
                    Mouth = 0.6f,
                }
            ));
        // The wait counts twice, so the hit comes after 5 + 6 + 2 * 16 = 43 steps; the offset
        // attack below, with 8, hits after 27.
        Strike("naga_attack", "DoDamage", 16);
        Strike("naga_offset_attack", "DoDamage", 8);
        // Stone climbs to 1 through the wind-up. The gaze starts with moment 4, after 42 steps,
        // but the damage event waits for moment 5, 30 steps later. The small chest change from 20
        // to 22 and back makes the jolt that goes with the shake.
        Once(
                "naga_petrify",
                new(Pose.Mix(Rest, Drawn, 0.5f)) { Hood = 0.9f },
                new(Drawn) { Hood = 1, Stone = 0.4f },
                new(Drawn with { Chest = V(-24, 0, 0) }) { Hood = 1, Stone = 0.7f },
                new(Drawn with { Chest = V(-26, 0, 0) }) { Hood = 1, Stone = 1 },
                new(Spat with { Chest = V(20, 0, 0) })
                {
                    Hood = 1,
                    Stone = 1,
                    Mouth = 1,
                },
                new(Spat with { Chest = V(22, 0, 0) })
                {
                    Hood = 1,
                    Stone = 1,
                    Mouth = 0.9f,
                },
                new(Spat with { Chest = V(20, 0, 0) })
                {
                    Hood = 1,
                    Stone = 0.8f,
                    Mouth = 1,
                },
                new(Pose.Mix(Spat, Rest, 0.6f)) { Hood = 0.8f, Stone = 0.3f }
            )
            .Steps(6, 8, 12, 16, 30, 8, 20, 9)
            .On(2, "ShowpPetrifySection")
            .On(5, "PetrifyDamage")
            .Plays(2, Eyes)
            .Plays(4, Gaze)
            .Shake(5, 1);
        // The mouth shuts for the long hold of 22, so its opening marks the release: moment 3
        // brings the event and the spit sound together, after 38 steps.
        Once(
                "naga_poison_strike",
                new(Pose.Mix(Rest, Drawn, 0.5f)) { Mouth = 0.2f },
                new(Drawn) { Mouth = 0.1f, Hood = 1 },
                new(Drawn with { Chest = V(-26, 0, 0), Head = V(18, 0, 0) }) { Hood = 1 },
                new(Spat) { Mouth = 1, Hood = 0.5f },
                new(Spat with { Chest = V(38, 0, 0) }) { Mouth = 1, Hood = 0.5f },
                new(Pose.Mix(Spat, Rest, 0.5f)) { Mouth = 0.4f },
                new(Pose.Mix(Spat, Rest, 0.85f))
            )
            .Steps(7, 9, 22, 4, 16, 9, 8)
            .On(3, "DoPoisonStrike")
            .Plays(1, Hiss)
            .Plays(3, Spit);
        // She rises a little further during the hold of 16, then drops to Low without a moment in
        // between. The sound and the shake both belong to moment 3, where she lands.
        Once(
                "naga_snake_attack",
                new(Pose.Mix(Rest, Call, 0.5f)) { Mouth = 0.3f },
                new(Call)
                {
                    Mouth = 0.6f,
                    Hood = 1,
                    Stone = 0.5f,
                },
                new(Call with { Hips = V(0, 0.28f, 0) })
                {
                    Mouth = 0.8f,
                    Hood = 1,
                    Stone = 1,
                },
                new(Low)
                {
                    Mouth = 0.5f,
                    Hood = 0.6f,
                    Stone = 1,
                },
                new(Low with { Hips = V(0, -0.32f, 0.3f) })
                {
                    Mouth = 0.3f,
                    Hood = 0.6f,
                    Stone = 0.6f,
                },
                new(Pose.Mix(Low, Weave, 0.6f)) { Hood = 0.8f, Stone = 0.3f }
            )
            .Steps(7, 9, 16, 4, 18, 9)
            .Plays(1, Hiss)
            .Plays(3, Earth)
            .Shake(3, 2);
        // Hips, mouth and Stone share Wave(t * 2) and so pulse together, at twice the rate of the
        // chest's sway.
        Loop("naga_snake_summon", 8, 6, (s, t) => Build(
                    s,
                    new Moment(Call with { Hips = V(0, 0.22f + 0.05f * Wave(t * 2), 0), Chest = V(-10, 8 * Wave(t), 8 * Wave(t)) })
                    {
                        Mouth = 0.5f + 0.3f * Wave(t * 2),
                        Hood = 1,
                        Stone = 0.5f + 0.4f * Wave(t * 2),
                        Wave = t,
                    }
                ))
            .Plays(0, Charge);
        // Uses Gliding unchanged, unlike the dash, so the chest sways too.
        Loop("naga_snake_slither", 8, 5, (s, t) => Build(
                s,
                new Moment(Gliding(t))
                {
                    Glide = 1,
                    Wave = t,
                    Hood = 0.5f,
                }
            ));
        // The other loops pass t to the Moment's Wave; this one holds it at 0, leaving a rise and
        // fall of the hips by 0.03 as the only motion.
        Loop("naga_intro_idle", 8, 12, (s, t) => Build(
                s,
                new Moment(Curled with { Hips = V(0.1f, -0.5f + 0.03f * Wave(t), 0.25f) })
                {
                    Hood = 0,
                    Awake = false,
                    Wave = 0,
                }
            ));
        // Starts in the curl of naga_intro_idle so the two clips join. The first three moments
        // uncurl towards Rest, and the next two lean back before the lunge at moment 5, where the
        // laugh and the shake begin. Moment 6 is then held longest, for 34.
        Once(
                "naga_intro_appear",
                new(Curled) { Hood = 0 },
                new(Pose.Mix(Curled, Rest, 0.3f)) { Hood = 0.1f },
                new(Pose.Mix(Curled, Rest, 0.7f)) { Hood = 0.3f },
                new(Pose.Mix(Rest, Drawn, 0.7f)) { Hood = 0.6f, Mouth = 0.3f },
                new(Drawn)
                {
                    Hood = 1,
                    Mouth = 0.6f,
                    Stone = 0.5f,
                },
                new(Spat with { Chest = V(18, 0, 0) })
                {
                    Hood = 1,
                    Mouth = 1,
                    Stone = 1,
                },
                new(Spat with { Chest = V(20, 0, 0) })
                {
                    Hood = 1,
                    Mouth = 0.9f,
                    Stone = 1,
                },
                new(Pose.Mix(Spat, Rest, 0.7f)) { Hood = 0.8f }
            )
            .Steps(16, 10, 9, 8, 12, 8, 34, 9)
            .Plays(1, Hiss)
            .Plays(5, Laugh)
            .Shake(5, 2);
        // The hands and chest follow t while Stone pulses twice as fast, between 0.2 and 0.8 as
        // long as Wave stays between -1 and 1.
        Loop("naga_sleep_loop", 8, 7, (s, t) => Build(
                s,
                new Moment(Lulling(t))
                {
                    Hood = 1,
                    Stone = 0.5f + 0.3f * Wave(t * 2),
                    Wave = t,
                }
            ));
        // Continues from the Weave hands of the sleep loop. The hips draw back to -0.3 for 14
        // steps before the throw, so the projectile event at moment 2 comes 20 steps into the
        // clip.
        Once(
                "naga_sleep_end",
                new(Weave with { Hips = V(0, 0.15f, -0.2f) }) { Hood = 1, Stone = 0.8f },
                new(Weave with { Hips = V(0, 0.18f, -0.3f), Chest = V(-14, 0, 0) }) { Hood = 1, Stone = 1 },
                new(Spat with { RightHand = V(0.3f, 0.1f, 1), LeftHand = V(0.3f, 0.1f, 1) })
                {
                    Hood = 1,
                    Stone = 1,
                    Mouth = 1,
                },
                new(Pose.Mix(Spat, Weave, 0.5f)) { Hood = 1, Mouth = 0.4f }
            )
            .Steps(6, 14, 5, 10)
            .On(2, "SleepProjectile")
            .Plays(2, Lull);
        // With a wait of 10 the hit comes after 31 steps, between the two attacks above.
        Strike("naga_dash_attack", "DoDashDamage", 10);
    }

    /// <summary>
    /// Builds an eight-moment melee clip. The wait is used for both moments of the deepening
    /// wind-up, where the chest twists on from -48 to -52 and Stone rises to 1, so raising it by 1
    /// delays the hit by 2. Moment 4 is the blow: event, swipe sound, shake and the Swept start
    /// pose all belong to it and must move together. The last two moments mix back towards Rest, 50
    /// and then 85 percent of the way.
    /// </summary>
    void Strike(string name, string operation, int wait) =>
        Once(
                name,
                new(Pose.Mix(Rest, Back, 0.5f)) { Hood = 0.8f },
                new(Back) { Mouth = 0.4f, Hood = 1 },
                new(Back with { Chest = V(-18, -48, -8) })
                {
                    Mouth = 0.7f,
                    Hood = 1,
                    Stone = 0.6f,
                },
                new(Back with { Chest = V(-20, -52, -8) })
                {
                    Mouth = 0.9f,
                    Hood = 1,
                    Stone = 1,
                },
                new(Through)
                {
                    Mouth = 1,
                    Hood = 0.6f,
                    Swept = Back,
                },
                new(Through with { Chest = V(42, 42, 6) }) { Mouth = 0.8f, Hood = 0.6f },
                new(Pose.Mix(Through, Rest, 0.5f)) { Mouth = 0.2f },
                new(Pose.Mix(Through, Rest, 0.85f))
            )
            .Steps(5, 6, wait, wait, 3, 12, 8, 7)
            .On(4, operation)
            .Plays(1, Hiss)
            .Plays(4, Swipe)
            .Shake(4, 1);
}
