/*
 * Registers the basilisk's clips and holds the key poses that they are made of. Plan gives Loop a
 * drawing function that computes its moment from t, while Once gets a list of times and moments,
 * between which At mixes before Build draws the result. Most of the poses are variants of Rest
 * made with "with", so a change to Rest reaches them too. Snap and Erupt build attacks that share
 * their keys and differ in name and operation. Steps has one number per frame, and On, Plays and
 * Shake start with a frame index, so they must be checked whenever frames or keys change.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The basilisk's movements: low and sideways, with attacks from below.</summary>
public sealed partial class Basilisk
{
    /// <summary>
    /// Static fields are initialised from top to bottom, so Rest has to stand above the poses
    /// derived from it, and Bitten above Shut. If moved below, they would copy a zeroed Moment.
    /// </summary>
    static readonly Moment Rest = new();

    /// <summary>
    /// The phase offsets keep neck, tail and crown from moving in step. Time enters through Wave
    /// alone, so the clip closes where Wave completes its cycle.
    /// </summary>
    static Moment Breathe(float t) =>
        Rest with
        {
            Head = V(0.06f * Wave(t), 1.65f + 0.05f * Wave(t, -0.1f), 1.05f),
            Look = V(0, 4 * Wave(t), 0),
            Tail = V(-1.5f + 0.12f * Wave(t, 0.2f), 0.9f + 0.14f * Wave(t), -0.4f),
            Throat = 0.1f + 0.1f * Wave(t),
            Crown = 0.6f + 0.15f * Wave(t, 0.3f),
        };

    static readonly Moment Drawn = Rest with { Head = V(0, 2.2f, 0.1f), Look = V(6, 0, 0), Mouth = 0.8f, Crown = 1, Rise = 0.1f, Tail = V(-1.3f, 1.5f, -0.6f) };
    static readonly Moment Bitten = Rest with
    {
        Head = V(0, 0.7f, 2.35f),
        Look = V(12, 0, 0),
        Mouth = 1,
        Crown = 0.5f,
        Rise = -0.1f,
        Tail = V(-1.4f, 0.4f, -1.2f),
    };
    static readonly Moment Shut = Bitten with { Head = V(0, 0.55f, 2.45f), Mouth = 0 };
    static readonly Moment Full = Rest with { Head = V(0, 2.3f, 0.35f), Look = V(-14, 0, 0), Throat = 1, Mouth = 0, Crown = 1, Rise = 0.1f };
    static readonly Moment Breathed = Rest with { Head = V(0, 1.5f, 1.6f), Look = V(8, 0, 0), Throat = 0.3f, Mouth = 1, Crown = 1 };
    static readonly Moment TailUp = Rest with { Head = V(0.3f, 1.5f, 1.1f), Look = V(0, -16, 6), Tail = V(-1.2f, 2.7f, -0.2f), Crown = 1 };
    static readonly Moment TailDown = Rest with { Head = V(0.6f, 1.6f, 0.5f), Look = V(0, -24, 8), Tail = V(0.2f, 0.25f, 2.5f), Crown = 0.8f, Mouth = 0.6f };
    /// <summary>
    /// Buried is still small here, so the body stays visible while the head and hands already reach
    /// for the ground.
    /// </summary>
    static readonly Moment Diving = Rest with { Head = V(0, 0.4f, 1.8f), Look = V(34, 0, 0), Hands = V(0.6f, 0.1f, 1.5f), Buried = 0.15f, Crown = 0.1f };
    static readonly Moment Under = Rest with { Head = V(0, 1.2f, 1f), Buried = 1 };
    static readonly Moment Burst = Rest with
    {
        Head = V(0, 2.8f, 0.9f),
        Look = V(-20, 0, 0),
        Mouth = 1,
        Crown = 1,
        Rise = 0.4f,
        Hands = V(1.2f, 1.5f, 0.7f),
        Buried = 0.2f,
    };

    protected override void Plan()
    {
        // Each pair names a ramp that the drawing code uses and the one that takes its place in
        // the variation. Belly is not listed.
        Variation((Scales, Ramps.Purple), (Crest, Ramps.Ice));
        Loop("basilisk_idle", 8, 9, (s, t) => Build(s, Breathe(t)));
        // Awake falls from 1 to 0 between the keys 0.4 and 0.8, and Head stops drawing the open
        // eyes once the mix is down to 0.5. The slam and the shake share frame 6, at about 0.86,
        // when the head is sinking to the ground.
        Once(
                "basilisk_death",
                8,
                (0, Drawn),
                (0.2f, Drawn with { Head = V(0.5f, 2.2f, 0.3f), Look = V(0, 20, 20) }),
                (0.4f, Drawn with { Head = V(-0.5f, 2.1f, 0.3f), Look = V(0, -20, -20) }),
                (0.8f, Shut with { Awake = 0, Look = V(24, 14, 20) }),
                (1, Shut with { Awake = 0, Look = V(28, 14, 24), Head = V(0.2f, 0.4f, 2.1f), Crown = 0, Rise = -0.3f })
            )
            .Steps(6, 10, 10, 10, 8, 6, 8, 34)
            .Plays(0, LastCry)
            .Plays(6, Slam)
            .Shake(6, 2)
            .Hold();
        // Look, Throat and Crown still come from Breathe; Pace moves the limbs, and head and tail
        // get wider swings of their own.
        Loop("basilisk_walk", 8, 5, (s, t) =>
            Build(s, Breathe(t) with { Pace = t, Head = V(0.14f * Wave(t), 1.4f, 1.25f), Tail = V(-0.4f + 1.1f * Wave(t), 0.5f, -1.9f) })
        );
        // With nine frames spread evenly from 0 to 1, frame 6 lies at 0.75, inside the stretch
        // from 0.72 to 0.88 where Breathed is held. The cloud therefore appears while the mouth is
        // fully open.
        Once("basilisk_acid_breath", 9, (0, Rest), (0.35f, Full with { Throat = 0.6f }), (0.6f, Full), (0.72f, Breathed), (0.88f, Breathed), (1, Rest))
            .Steps(7, 9, 10, 12, 16, 6, 18, 14, 9)
            .On(6, "SpawnAcidCloud")
            .Plays(1, Inhale)
            .Plays(6, Talk);
        Once(
                "basilisk_anticipate",
                7,
                (0, Rest),
                (0.4f, Drawn with { Mouth = 0.2f }),
                (0.6f, Breathed with { Mouth = 1, Head = V(0, 1.9f, 1.2f) }),
                (0.85f, Breathed with { Head = V(0, 1.95f, 1.2f) }),
                (1, Rest)
            )
            .Steps(7, 8, 9, 8, 20, 20, 9)
            .Plays(3, Talk)
            .Shake(4, 2);
        Snap("basilisk_attack_1", "DoDamage", 15);
        // Eleven frames put the keys on exact tenths: frame 5 is 0.5 and frame 8 is 0.8, the two
        // Bitten poses. Damage and bite sound sit on those frames, so they have to move together
        // with the keys.
        Once(
                "basilisk_attack_2",
                11,
                (0, Rest),
                (0.25f, Drawn),
                (0.4f, Drawn),
                (0.5f, Bitten),
                (0.6f, Shut),
                (0.7f, Drawn),
                (0.8f, Bitten),
                (0.9f, Shut),
                (1, Rest)
            )
            .Steps(6, 7, 10, 16, 10, 3, 10, 10, 3, 14, 8)
            .On(5, "DoDamage")
            .On(8, "DoDamage")
            .Plays(2, Talk)
            .Plays(5, Bite)
            .Plays(8, Bite);
        Once("basilisk_burrow_down", 8, (0, Rest), (0.35f, Drawn with { Head = V(0, 2, 0.6f) }), (0.55f, Diving), (1, Under with { Head = V(0, 0.4f, 1.4f) }))
            .Steps(7, 7, 9, 6, 5, 5, 5, 8)
            .Plays(3, Dig)
            .Shake(4, 1);
        // Both clips start and end with Under, so they follow on from the underground loop. The
        // operation fires on frame 4, at 0.5, midway between the two Burst keys, while the body is
        // still coming up.
        Erupt("basilisk_unburrow_attack_3", "BloodDrainDamage");
        Erupt("basilisk_unburrow_attack_4", "KnockupDamage");
        // Buried reaches 0 at 0.9, which removes the mound, and the clip ends on Rest.
        Once("basilisk_unburrow_idletransition", 7, (0, Under), (0.6f, Rest with { Buried = 0.25f, Head = V(0, 2, 1) }), (0.9f, Rest), (1, Rest))
            .Steps(8, 6, 6, 6, 7, 8, 8)
            .Plays(1, Dig)
            .Shake(2, 1);
        Once(
                "basilisk_tailswipe",
                9,
                (0, Rest),
                (0.4f, TailUp),
                (0.6f, TailUp with { Tail = V(-1.3f, 2.9f, -0.5f) }),
                (0.72f, TailDown),
                (0.85f, TailDown),
                (1, Rest)
            )
            .Steps(6, 7, 8, 12, 18, 4, 4, 14, 9)
            .On(6, "TailSwipeProjectile")
            .Plays(4, Talk)
            .Plays(6, Swish)
            .Shake(6, 1);
        // The body is left out at Buried 1, so Pace only makes the mound heave.
        Loop("basilisk_underground", 6, 6, (s, t) => Build(s, Under with { Pace = t })).Plays(0, Tunnel);
        Loop("basilisk_stunned", 8, 8, (s, t) =>
            Build(
                s,
                Rest with
                {
                    Head = V(0.3f * Wave(t), 0.95f, 1.7f),
                    Look = V(20, 16 * Wave(t), 14 * Wave(t, 0.2f)),
                    Awake = 0,
                    Crown = 0,
                    Mouth = 0.3f,
                    Rise = -0.12f,
                    Tail = V(-1.5f, 0.25f, -0.8f),
                }
            )
        );
    }

    /// <summary>
    /// The wait is used for frames 3 and 4, the drawn-back poses before the strike. Frame 5 lies at
    /// 0.625, just past the Bitten key at 0.62, and carries operation, bite and shake.
    /// </summary>
    void Snap(string name, string operation, int wait) =>
        Once(name, 9, (0, Rest), (0.35f, Drawn), (0.5f, Drawn with { Head = V(0, 2.3f, -0.05f) }), (0.62f, Bitten), (0.75f, Shut), (0.85f, Shut), (1, Rest))
            .Steps(6, 7, 8, wait, wait, 3, 12, 8, 8)
            .On(5, operation)
            .Plays(3, Talk)
            .Plays(5, Bite)
            .Shake(5, 1);

    /// <summary>The ground swells, and the basilisk bursts out of it.</summary>
    void Erupt(string name, string operation) =>
        Once(
                name,
                9,
                (0, Under),
                (0.3f, Under with { Pace = 0.5f }),
                (0.45f, Burst with { Buried = 0.5f }),
                (0.55f, Burst),
                (0.7f, Bitten with { Buried = 0.1f }),
                (0.8f, Shut with { Buried = 0.1f }),
                (1, Under)
            )
            .Steps(14, 14, 12, 4, 5, 5, 16, 9, 8)
            .On(4, operation)
            .Plays(0, Dig)
            .Plays(4, Slam)
            .Plays(5, Drain)
            .Shake(1, 1)
            .Shake(4, 3);
}
