/*
 * Builds the hero's chain attack clips, each a named run of beats that pair a pose with a count.
 * Chains yields them in turn: some are written pose by pose, others are spliced from the beats
 * that Lunge, Forehand, Backhand and Overhead return. Where a clip strikes more than once, beats
 * of the later strikes carry Again. Twirl serves two staff clips and takes a function that gives
 * the grip at each point of the turn. Because Chains is an iterator, its poses are built only
 * while a caller enumerates it, and afresh each time.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    static IEnumerable<HeroClip> Chains()
    {
        yield return Once("chain_pierce", Lunge(0, 7));
        // Turn runs on through -60, -190, -330 and -360, one whole circle in one direction. The
        // closing Run repeats -360, which faces the same way as 0 but keeps the number level with
        // the beat before it.
        yield return Once(
            "chain_backwards_slash",
            [
                At(3, Swing(60, -60, -140, 0, 20, 0.7f, 6)),
                Cut(2, Swing(20, -10, -20, 10, 10) with { Turn = -60 }).Struck(),
                Cut(2, Swing(-20, 60, 80, 15, 20) with { Turn = -190, Hips = V(0, 0.2f, 0) }),
                Cut(3, Swing(-40, 85, 110, 10, 25) with { Turn = -330, Hips = V(0, 0.1f, 0) }),
                At(
                    6,
                    Swing(-42, 90, 130, 0, 30, 0.95f, 20) with
                    {
                        Turn = -360,
                        Hips = V(0, -0.35f, 0),
                        LeftFoot = V(0.3f, 0, 0.5f),
                        RightFoot = V(0.2f, 0, -0.4f),
                    }
                ),
                At(4, Run(0.2f) with { Turn = -360 }),
            ]
        );
        // The left foot moves ahead from 0.3 to 0.5 and 0.6 while the hips pass from -0.2 to 0.2,
        // so the weight follows the blade forward.
        yield return Once(
            "chain_swordchargedshot",
            [
                At(
                    9,
                    Swing(-45, 140, 170, -10, 10, 0.8f, 10) with
                    {
                        Hips = V(0, -0.35f, -0.2f),
                        LeftHand = V(0, 0, 0.9f),
                        LeftFoot = V(0.1f, 0, 0.3f),
                        RightFoot = V(0.2f, 0, -0.4f),
                    }
                ),
                Cut(2, Swing(0, 40, 30, 25, 35) with { LeftFoot = V(0.1f, 0, 0.5f) }).Struck(),
                Cut(3, Swing(36, -10, -20, 50, 65, 1, 4) with { Hips = V(0, 0.1f, 0.2f), LeftFoot = V(0.1f, 0, 0.6f) }),
                At(8, Swing(40, -15, -35, 55, 70, 1, 0) with { Hips = V(0, 0, 0.2f), LeftFoot = V(0.1f, 0, 0.6f) }),
                At(5, Run(0.3f)),
            ]
        );
        yield return Once("chain_overheadattack", Jump(Overhead()));
        // Takes the first four forehand beats and drops the first backhand beat, so the second
        // slash starts from the end of the first. Again is set just on backhand beats that have a
        // WeaponOn; the others pass through unchanged.
        yield return Once(
            "chain_doubleslash",
            [.. Forehand()[..4].Select(beat => beat.Faster(3)), .. Backhand()[1..].Select(beat => beat.WeaponOn == null ? beat : beat with { Again = true })]
        ) with
        {
            Wind = 0.8f,
        };

        // Two lunges joined by a short pull back. The slices rely on Lunge's beat order: beats 0
        // to 2 make the first jab, beat 1 of the second lunge is repeated with Again, and beats 2
        // onwards finish it.
        yield return Once(
            "chain_staff_jab",
            [
                .. Lunge(0, 2)[..3],
                At(2, Swing(-20, 120, 5, 0, 5, 0.6f, 14) with { LeftHand = V(0.1f, -0.1f, 0.9f), LeftFoot = V(0.1f, 0, 0.7f) }),
                Lunge(-8)[1] with
                {
                    Again = true,
                },
                .. Lunge(-8, 4)[2..],
            ]
        );
        yield return Once("chain_staff_forwardtwirl", Twirl(t => V(Wave(t), Wave(t, 0.25f), 0.15f), 0));
        // One unit of t is a full circle: t = 0 aims at 90, t = 0.25 at 0 and t = 1 at -270, the
        // same direction as 90. The 85 selects the overhead hands in Twirl.
        yield return Once("chain_staff_overheadtwirl", Twirl(t => Aim(90 - 360 * t, 5), 85));
        yield return Once("chain_staff_orbit", Spin(2, 3, 12));

        yield return Once("chain_dagger_stab", [.. Lunge(6, 3).Select(beat => beat.Faster(4))]) with
        {
            Wind = 0.7f,
        };
        yield return Once("chain_dagger_whirlwind", Spin(2, 2, -6, 0.85f));
        // Even i draws the blade back and odd i cuts, giving cuts at i = 1, 3 and 5, with Again on
        // the last two. The angles shift with i: the cut at 1 is Swing(26, 4, -2, 5, 2) and the
        // one at 5 is Swing(26, 40, 30, -31, -22). OnTheRun advances by 0.1 a beat, and the next
        // beat carries on at 0.6.
        yield return Once(
            "chain_dagger_highspeed",
            [
                .. Enumerable
                    .Range(0, 6)
                    .Select(i =>
                        i % 2 == 1
                            ? Cut(2, Swing(26, -5 + 9 * i, -10 + 8 * i, 14 - 9 * i, 8 - 6 * i, 1.05f, 26).OnTheRun(0.1f * i)).Struck() with
                            {
                                Again = i > 1,
                            }
                            : At(2, Swing(-20, 95, 30, 5, 10, 0.55f, 20).OnTheRun(0.1f * i))
                    ),
                At(4, Swing(32, -25, -40, 0, 5, 1.05f, 28).OnTheRun(0.6f)),
                At(5, Run(0.8f)),
            ]
        ) with
        {
            Wind = 0.9f,
        };
        // The feet rise and fall with the hips, from a crouch at -0.5 up to 1.2 and back to -0.5.
        // Turn grows from 120 to 360 and stays there in the last beat.
        yield return Once(
            "chain_dagger_jump",
            [
                At(3, Stand(0) with { Hips = V(0, -0.5f, 0), Chest = V(30, 0, 0) }),
                At(3, Swing(-30, 110, 100, 40, 50, 0.9f, -6) with { Hips = V(0, 1, 0), RightFoot = V(0.1f, 0.9f, -0.2f), LeftFoot = V(0.1f, 1.1f, 0.2f) }),
                Cut(2, Swing(0, 40, 20, 20, 20) with { Turn = 120, Hips = V(0, 1.2f, 0.2f), RightFoot = V(0.1f, 1.1f, -0.2f), LeftFoot = V(0.1f, 1.1f, 0.2f) })
                    .Struck(),
                Cut(2, Swing(30, 10, 0, 0, -10) with { Turn = 270, Hips = V(0, 0.8f, 0.3f), RightFoot = V(0.1f, 0.7f, 0), LeftFoot = V(0.1f, 0.7f, 0) }) with
                {
                    Again = true,
                },
                At(
                    6,
                    Swing(20, 10, -10, -20, -15, 1, 36) with
                    {
                        Turn = 360,
                        Hips = V(0, -0.5f, 0.2f),
                        RightFoot = V(0.4f, 0, -0.3f),
                        LeftFoot = V(0.3f, 0, 0.4f),
                    }
                ),
                At(4, Run(0.1f) with { Turn = 360 }),
            ]
        );
        // The slices drop each later swing's opening beat. Here Again is overwritten on each beat
        // of the second and third swings, so it becomes false where WeaponOn is null. Smashes is
        // cleared on the overhead beats.
        yield return Once(
            "chain_dagger_tripleslash",
            [
                .. Forehand()[..3].Select(beat => beat.Faster(2)),
                .. Backhand()[1..3].Select(beat => beat.Faster(2) with { Again = beat.WeaponOn != null }),
                .. Overhead()[1..].Select(beat => beat with { Again = beat.WeaponOn != null, Smashes = false }),
            ]
        ) with
        {
            Wind = 0.6f,
        };
    }

    // The hero twirls the weapon about its middle.
    static Beat[] Twirl(Func<float, System.Numerics.Vector3> blade, float up)
    {
        // An up above 45 puts both hands over the head; otherwise they are held out in front. The
        // blade function does not affect this choice, so the two arguments must agree.
        var hold = Stand(0) with
        {
            Chest = V(10, 0, 0),
            RightHand = up > 45 ? V(0.2f, 1.3f, 0.1f) : V(0.05f, 0.85f, 0.9f),
            LeftHand = up > 45 ? V(0.2f, 1.1f, 0.1f) : V(0.1f, 0.6f, 0.9f),
            Hips = V(0, -0.12f, 0),
        };
        // The eight cuts sample t from 0 to 1.75 in quarters, two full turns, with -0.3 as the
        // lead-in and 2.05 as the follow-through. WeaponOn falls on i = 0 and 4, the start of each
        // turn. The divisors must stay floats, as integer division would freeze the grip for four
        // beats at a time.
        return
        [
            At(4, hold with { Grip = blade(-0.3f), Chest = V(2, -20, 0) }),
            .. Enumerable
                .Range(0, 8)
                .Select(i =>
                    Cut(2, hold with { Grip = blade(i / 4f), Hips = V(0, -0.12f + 0.05f * Wave(i / 8f), 0) }) with
                    {
                        WeaponOn = i % 4 == 0 ? "EnableCollision" : null,
                        Again = i == 4,
                    }
                ),
            At(5, hold with { Grip = blade(2.05f), Chest = V(18, 14, 0), Hips = V(0, -0.25f, 0.1f) }),
            At(5, Run(0.2f)),
        ];
    }
}
