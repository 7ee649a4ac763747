/*
 * Builds the hero's weapon clips as lists of beats, each a pose with a number of steps. Swing
 * turns a few angles into a pose, Forehand, Backhand, Overhead, Lunge and Spin string such poses
 * into strokes, and Swings slices and joins the strokes into named clips, which MakeTable
 * collects. The slices rely on one layout: the wind-up at index 0, the cutting beats from index 1,
 * the follow-through behind them. Adding or removing a beat in a stroke therefore changes other
 * clips too. No clip may start with a cut, because Trail needs an earlier pose and throws without
 * one.
 */
using static System.MathF;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    /// <summary>
    /// One pose of a swing. Angles are in degrees, to the right of the running direction and upwards. In front of the hero the blade is held higher
    /// than at the side; otherwise the head would hide it.
    /// </summary>
    /// <param name="twist">Turns the chest to the hero's left.</param>
    static Pose Swing(float twist, float hand, float blade, float handUp = 0, float bladeUp = 0, float reach = 0.95f, float lean = 16) =>
        new()
        {
            Chest = V(lean, twist, 0),
            Head = V(-lean / 2, -twist * 0.6f, 0),
            RightHand = Aim(hand + twist, handUp + lean * Cos(hand * PI / 180), reach),
            Grip = Aim(blade + twist, bladeUp + lean * Cos(blade * PI / 180)),
            LeftHand = V(0.65f, -0.35f, twist > 0 ? -0.5f : 0.45f),
        };

    /// <summary>
    /// Returns a copy with WeaponOn set; pose, steps and Cuts stay as they were. The strokes put it
    /// on their first cutting beat, so a stroke over two cuts carries the mark once.
    /// </summary>
    static Beat Struck(this Beat beat) => beat with { WeaponOn = "EnableCollision" };

    // A swing from the hero's right to the left: wind-up, a cut over two frames, and a follow-through from the weapon's weight.
    static Beat[] Forehand(float t = 0) =>
        [
            At(3, Swing(-42, 105, 140, 20, 40, 0.85f, 4).OnTheRun(t)),
            Cut(2, Swing(-10, 50, 45, 25, 32, 1, 14).OnTheRun(t + 0.12f)).Struck(),
            Cut(3, Swing(34, -20, -62, 20, 24, 1, 22).OnTheRun(t + 0.2f)),
            At(4, Swing(46, -48, -108, 2, 8, 0.95f, 20).OnTheRun(t + 0.35f)),
            At(6, Swing(30, -30, -80, -25, 40, 0.75f, 14).OnTheRun(t + 0.55f)),
            At(6, Pose.Mix(Swing(10, 20, 0, -35, 70, 0.7f), Run(t + 0.75f), 0.7f).OnTheRun(t + 0.75f)),
        ];

    /// <summary>
    /// The way back, from the hero's left to the right. Swing adds the twist to the blade's angle,
    /// so Aim gets 44 - 120 = -76 for the wind-up, then -20 and 42 for the cuts and 75 for the
    /// follow-through. The last beat is the plain Run pose, which needs no OnTheRun.
    /// </summary>
    static Beat[] Backhand(float t = 0) =>
        [
            At(3, Swing(44, -55, -120, 15, 42, 0.75f, 6).OnTheRun(t)),
            Cut(2, Swing(18, -15, -38, 25, 32, 1, 14).OnTheRun(t + 0.12f)).Struck(),
            Cut(3, Swing(-24, 50, 66, 20, 22, 1, 20).OnTheRun(t + 0.2f)),
            At(4, Swing(-40, 85, 115, 5, 5, 1, 16).OnTheRun(t + 0.35f)),
            At(6, Swing(-22, 75, 95, -25, 40, 0.8f, 12).OnTheRun(t + 0.55f)),
            At(6, Run(t + 0.75f)),
        ];

    // A swing from behind the left shoulder over the head, down to where the body doesn't hide the weapon.
    static Beat[] Overhead(float weight = 1) =>
        [
            At((int)(5 * weight), Swing(20, -25, -110, 60, 22, 1.1f, -8) with { Hips = V(0, 0.12f, -0.1f), LeftHand = V(-0.2f, 0.9f, 0.1f) }),
            Cut(2, Swing(8, 0, -30, 62, 66, 1.1f, 8) with { Hips = V(0, 0.05f, 0.1f), LeftHand = V(-0.2f, 0.6f, 0.6f), LeftFoot = V(0.1f, 0, 0.5f) }).Struck(),
            Cut(
                3,
                Swing(12, 30, 24, 5, 2, 1.05f, 36) with
                {
                    Hips = V(-0.1f, -0.35f, 0.3f),
                    LeftHand = V(-0.3f, -0.35f, 0.8f),
                    LeftFoot = V(0.1f, 0, 0.75f),
                    RightFoot = V(0.1f, 0, -0.5f),
                }
            ) with
            {
                Smashes = true,
            },
            At(
                (int)(7 * weight),
                Swing(10, 32, 26, 0, -2, 1, 33) with
                {
                    Hips = V(-0.1f, -0.28f, 0.25f),
                    LeftHand = V(-0.3f, -0.4f, 0.8f),
                    LeftFoot = V(0.1f, 0, 0.75f),
                    RightFoot = V(0.1f, 0, -0.5f),
                }
            ),
            At(5, Swing(4, 40, 35, -30, 50, 0.8f, 18) with { LeftFoot = V(0.1f, 0, 0.3f) }),
        ];

    // A thrust straight ahead, past the shoulder.
    static Beat[] Lunge(float side = 0, int hold = 5) =>
        [
            At(3, Swing(-42, 130, 20, 5, 25, 0.6f, 4) with { Hips = V(0, -0.1f, -0.2f), LeftHand = V(0.1f, 0, 0.9f), RightFoot = V(0.1f, 0, -0.4f) }),
            Cut(
                    2,
                    Swing(30, 28 + side, 12 + side, 30, 34, 1.05f, 24) with
                    {
                        Hips = V(0, -0.25f, 0.5f),
                        LeftFoot = V(0.1f, 0, 0.9f),
                        RightFoot = V(0.1f, 0, -0.4f),
                        LeftHand = V(0.7f, -0.1f, -0.8f),
                    }
                )
                .Struck(),
            At(
                hold,
                Swing(34, 26 + side, 12 + side, 28, 34, 1.05f, 26) with
                {
                    Hips = V(0, -0.28f, 0.55f),
                    LeftFoot = V(0.1f, 0, 0.95f),
                    RightFoot = V(0.1f, 0, -0.4f),
                    LeftHand = V(0.7f, 0, -0.8f),
                }
            ),
            At(5, Swing(0, 45, 30, -30, 45, 0.7f, 14) with { Hips = V(0, -0.1f, 0.2f), LeftFoot = V(0.1f, 0, 0.3f) }),
        ];

    // A full turn with the weapon held out; the trail closes the circle.
    static Beat[] Spin(int turns, int steps, float up = 0, float reach = 1)
    {
        // The wind-up has to come first, since the loop below adds nothing but cuts.
        var beats = new List<Beat> { At(4, Swing(-45, 100, 130, 5, 5, 0.8f, 4) with { Hips = V(0, -0.2f, 0) }) };
        // One beat for each quarter turn: 3 turns make 12 beats.
        for (var i = 0; i < turns * 4; i++)
        {
            // Turn grows by 90 from beat to beat (20, 110, 200, 290, then 380) and doesn't fall
            // back when a new round starts. The remainders lift one foot at a time by 0.15: the
            // left one when i is even, the right one when it is odd.
            var pose = Swing(0, 75, 88, up, up, reach, 8) with
            {
                Turn = 90 * i + 20,
                Hips = V(0, -0.12f, 0),
                LeftHand = V(0.95f, 0, -0.1f),
                RightFoot = V(0.2f, i % 2 * 0.15f, 0),
                LeftFoot = V(0.2f, (i + 1) % 2 * 0.15f, 0),
            };
            // The first quarter of each round is struck, and Again is set from the second round
            // on. With 3 turns, beats 0, 4 and 8 are struck, and 4 and 8 have Again.
            beats.Add(i % 4 == 0 ? Cut(steps, pose).Struck() with { Again = i > 0 } : Cut(steps, pose));
        }
        // The last cut stands at 360 * turns - 70, so this beat turns the remaining 70 degrees in
        // the same direction: from 290 to 360 after one round.
        beats.Add(At(5, Swing(30, 20, 40, -15, 10, 0.9f, 20) with { Turn = 360 * turns, Hips = V(0, -0.3f, 0.1f), LeftFoot = V(0.2f, 0, 0.4f) }));
        beats.Add(At(5, Run(0.1f) with { Turn = 360 * turns }));
        return [.. beats];
    }

    // Keeps the turn at 360 degrees after a spin: turning back to 0 would draw a trail all around the hero.
    static IEnumerable<Beat> AfterSpin(Beat[] beats) => beats.Select(beat => beat with { Pose = beat.Pose with { Turn = 360 } });

    /// <summary>
    /// Caps the length and never stretches it: with a limit of 3, a beat of 6 steps becomes 3 and a
    /// cut of 2 stays 2.
    /// </summary>
    static Beat Faster(this Beat beat, int steps) => beat with { Steps = Math.Min(beat.Steps, steps) };

    /// <summary>
    /// The order here is free, because MakeTable sorts the clips by Names. Each name must be unique
    /// and listed there, or building the table fails.
    /// </summary>
    static IEnumerable<HeroClip> Swings()
    {
        yield return Once("attack_2", Forehand()) with
        {
            Wind = 0.8f,
        };
        // Starting at 0.5 moves the legs on by half a unit of Run's time compared with attack_2:
        // the beats take Run at 0.5, 0.62, 0.7 and so on up to 1.25.
        yield return Once("Attack", Backhand(0.5f)) with
        {
            Wind = 0.8f,
        };
        yield return Once("Thrust", Lunge()) with
        {
            Wind = 0.6f,
        };
        // Two strokes in one: the forehand up to its first follow-through, beats 0 to 3, then the
        // overhead without its wind-up. That follow-through serves as the wind-up of the second
        // cut, and both strokes keep their struck beat.
        yield return Once("slash", Forehand(0.5f)[..4].Concat(Overhead()[1..]).ToArray()) with
        {
            Wind = 0.5f,
        };
        // Two long beats of its own replace the forehand's wind-up. Of the forehand, [1..4] takes
        // both cuts and the first follow-through; their hips and feet are overwritten, so the hero
        // strikes from a wide stance instead of running.
        yield return Once(
            "mighty_swing",
            [
                At(
                    10,
                    Swing(-58, 125, 160, 10, 20, 0.95f, 0) with
                    {
                        Hips = V(0, -0.35f, -0.15f),
                        LeftHand = V(-0.4f, -0.1f, 0.7f),
                        RightFoot = V(0.25f, 0, -0.4f),
                        LeftFoot = V(0.2f, 0, 0.2f),
                    }
                ),
                At(
                    4,
                    Swing(-64, 130, 172, 14, 24, 0.95f, -4) with
                    {
                        Hips = V(0, -0.42f, -0.2f),
                        LeftHand = V(-0.4f, -0.1f, 0.7f),
                        RightFoot = V(0.25f, 0, -0.4f),
                        LeftFoot = V(0.2f, 0, 0.2f),
                    }
                ),
                .. Forehand()[1..4]
                    .Select(beat =>
                        beat with
                        {
                            Pose = beat.Pose with { Hips = V(0, -0.3f, 0.3f), LeftFoot = V(0.2f, 0, 0.8f), RightFoot = V(0.2f, 0, -0.5f) },
                        }
                    ),
                At(8, Swing(48, -35, -100, -25, 10, 0.9f, 26) with { Hips = V(0, -0.3f, 0.25f), LeftFoot = V(0.2f, 0, 0.7f), RightFoot = V(0.2f, 0, -0.4f) }),
            ]
        ) with
        {
            Wind = 0.4f,
        };
        yield return Once("whirlwind", Spin(3, 2));
        // The weight lengthens the wind-up and the follow-through but not the cuts. The cast drops
        // fractions: 7 * 1.4 = 9.8 gives 9 steps.
        yield return Once("ground_strike", Jump(Overhead(1.4f)));
        // The two raised poses stand in for the overhead's wind-up, which [1..] leaves out; the
        // second lifts the hips by 0.08.
        yield return Once("virtue_strike", [Raise(8), Raise(4, 0.08f), .. Overhead()[1..]]);
        // Crouch, leap, fall, landing and recovery. No beat cuts, so Trail returns its default for
        // the whole clip.
        yield return Once(
            "stomp",
            At(5, Stand(0) with { Hips = V(0, -0.4f, 0), Chest = V(24, 0, 0) }),
            At(
                5,
                Stand(0) with
                {
                    Hips = V(0, 0.7f, 0),
                    Chest = V(-8, 0, 0),
                    RightFoot = V(0.1f, 0.9f, 0.3f),
                    LeftFoot = V(0.1f, 0.55f, 0),
                    RightHand = V(0.8f, 0.7f, 0),
                    LeftHand = V(0.8f, 0.7f, 0),
                }
            ),
            At(
                3,
                Stand(0) with
                {
                    Hips = V(0, 0.35f, 0),
                    Chest = V(10, 0, 0),
                    RightFoot = V(0.1f, 0.3f, 0.3f),
                    LeftFoot = V(0.1f, 0.3f, 0),
                    RightHand = V(0.9f, 0.5f, 0),
                    LeftHand = V(0.9f, 0.5f, 0),
                }
            ),
            At(
                8,
                Stand(0) with
                {
                    Hips = V(0, -0.55f, 0),
                    Chest = V(28, 0, 0),
                    RightFoot = V(0.5f, 0, 0.2f),
                    LeftFoot = V(0.5f, 0, 0),
                    RightHand = V(0.9f, -0.3f, 0),
                    LeftHand = V(0.9f, -0.3f, 0),
                }
            ),
            At(6, Stand(0) with { Hips = V(0, -0.2f, 0), Chest = V(14, 0, 0) })
        );
        // Spin(1, 2) has seven beats, and [1..5] keeps just the four cuts, behind a wind-up made
        // here. The spin ends at 290 degrees, and AfterSpin holds the whole lunge at 360. That
        // value fits a spin of one round; after more rounds it would turn the hero back.
        yield return Once(
            "weapon_special",
            [
                At(6, Swing(-50, 110, 140, 30, 40, 0.9f, 0) with { Hips = V(0, -0.3f, -0.1f), LeftHand = V(0, 0.1f, 0.9f) }),
                .. Spin(1, 2)[1..5],
                .. AfterSpin(Lunge()),
            ]
        ) with
        {
            Wind = 0.5f,
        };
        // The cap of 3 shortens the forehand from 24 steps to 17, all of it taken from the
        // follow-through.
        yield return Once("eviscerate_attack_1", [.. Forehand().Select(beat => beat.Faster(3))]) with
        {
            Wind = 0.9f,
        };
        yield return Once("eviscerate_attack_2", [.. Backhand().Select(beat => beat.Faster(3))]) with
        {
            Wind = 0.9f,
        };
        // Here [..5] keeps the spin's own wind-up and its four cuts. The overhead then starts
        // directly with its cut, using the spin's last pose as the start of the movement.
        yield return Once("eviscerate_attack_3", [.. Spin(1, 2)[..5], .. AfterSpin(Overhead()[1..])]) with
        {
            Wind = 0.6f,
        };
    }

    /// <summary>The hero holds the weapon up to the sky.</summary>
    static Beat Raise(int steps, float higher = 0) =>
        At(
            steps,
            Stand(0) with
            {
                Hips = V(0, higher, 0),
                Chest = V(-8, -8, 0),
                Head = V(-16, 0, 0),
                RightHand = V(0.78f, 1.05f, 0.1f),
                Grip = V(0.25f, 1, 0),
                LeftHand = V(0.5f, -0.75f, -0.25f),
            }
        );

    // The same strike during a jump: the hero rises for the wind-up and comes down with the cut.
    static Beat[] Jump(Beat[] blow)
    {
        // The crouch goes in front, so the result has one beat more than the blow. The blow needs
        // at least two beats: the first becomes the top of the jump, the second the fall.
        var crouch = At(4, Stand(0) with { Hips = V(0, -0.5f, 0), Chest = V(30, 0, 0), RightHand = V(0.7f, -0.5f, -0.5f), LeftHand = V(0.7f, -0.5f, -0.5f) });
        // Feet have their own height, so they must be raised along with the hips or they would
        // stay near the ground. At 0.7 of this, 0.595, they match the hips' 0.6 during the fall.
        // Later beats keep their own feet and so land.
        var tucked = V(0.1f, 0.85f, -0.1f);
        return
        [
            crouch,
            blow[0] with
            {
                Pose = blow[0].Pose with { Hips = V(0, 0.95f, 0), RightFoot = tucked, LeftFoot = tucked },
            },
            blow[1] with
            {
                Pose = blow[1].Pose with { Hips = V(0, 0.6f, 0.2f), RightFoot = tucked * 0.7f, LeftFoot = tucked * 0.7f },
            },
            .. blow[2..],
        ];
    }
}
