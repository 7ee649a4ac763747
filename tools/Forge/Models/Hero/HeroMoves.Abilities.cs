using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    /// <summary>The hero throws something up the level with the left hand.</summary>
    static Beat[] Throw(float height = 0.2f, int hold = 6) =>
        [
            At(
                4,
                Stand(0) with
                {
                    Hips = V(0, -0.2f, -0.1f),
                    Chest = V(-6, 40, 0),
                    Head = V(0, -26, 0),
                    LeftHand = V(0.5f, height, -0.75f),
                    RightHand = V(0.2f, -0.1f, 0.8f),
                    Grip = Aim(30, 50),
                    RightFoot = V(0.1f, 0, 0.3f),
                }
            ),
            At(
                3,
                Stand(0) with
                {
                    Hips = V(0, -0.15f, 0.3f),
                    Chest = V(28, -34, 0),
                    Head = V(-12, 20, 0),
                    LeftHand = V(-0.1f, 0.3f, 1),
                    RightHand = V(0.8f, -0.3f, -0.5f),
                    Grip = Aim(110, 30),
                    LeftFoot = V(0.1f, 0, 0.75f),
                    RightFoot = V(0.1f, 0, -0.35f),
                }
            ),
            At(
                hold,
                Stand(0) with
                {
                    Hips = V(0, -0.22f, 0.3f),
                    Chest = V(32, -42, 0),
                    Head = V(-12, 26, 0),
                    LeftHand = V(-0.3f, -0.1f, 0.95f),
                    RightHand = V(0.8f, -0.3f, -0.5f),
                    Grip = Aim(120, 30),
                    LeftFoot = V(0.1f, 0, 0.75f),
                    RightFoot = V(0.1f, 0, -0.35f),
                }
            ),
            At(5, Run(0.3f)),
        ];

    /// <summary>Arms pulled in, then thrown wide.</summary>
    static Beat[] Burst(int gather, int hold) =>
        [
            At(
                gather,
                Stand(0) with
                {
                    Hips = V(0, -0.45f, 0),
                    Chest = V(34, 0, 0),
                    Head = V(16, 0, 0),
                    RightHand = V(-0.35f, -0.2f, 0.55f),
                    LeftHand = V(-0.35f, -0.2f, 0.55f),
                    Grip = Aim(-30, 70),
                }
            ),
            At(
                3,
                Stand(0) with
                {
                    Hips = V(0, -0.5f, 0),
                    Chest = V(38, 0, 0),
                    Head = V(18, 0, 0),
                    RightHand = V(-0.4f, -0.25f, 0.5f),
                    LeftHand = V(-0.4f, -0.25f, 0.5f),
                    Grip = Aim(-35, 70),
                }
            ),
            At(
                3,
                Stand(0) with
                {
                    Hips = V(0, 0.25f, 0),
                    Chest = V(-20, 0, 0),
                    Head = V(-26, 0, 0),
                    RightHand = V(1, 0.45f, -0.1f),
                    LeftHand = V(1, 0.45f, -0.1f),
                    Grip = Aim(80, 45),
                    RightFoot = V(0.35f, 0, 0),
                    LeftFoot = V(0.35f, 0, 0),
                }
            ),
            At(
                hold,
                Stand(0) with
                {
                    Hips = V(0, 0.05f, 0),
                    Chest = V(-14, 0, 0),
                    Head = V(-20, 0, 0),
                    RightHand = V(1, 0.3f, -0.15f),
                    LeftHand = V(1, 0.3f, -0.15f),
                    Grip = Aim(85, 38),
                    RightFoot = V(0.35f, 0, 0),
                    LeftFoot = V(0.35f, 0, 0),
                }
            ),
            At(5, Stand(0.3f)),
        ];

    static IEnumerable<HeroClip> Abilities()
    {
        yield return Once("UseAbility", [Raise(4), .. Throw(0.5f)[1..]]);
        yield return Once(
            "enchant", // the free hand strokes along the raised blade
            At(5, Blade(-0.1f)),
            At(5, Blade(0.25f)),
            At(5, Blade(0.6f)),
            At(4, Blade(0.95f)),
            Raise(10, 0.05f),
            At(5, Run(0.2f))
        );
        yield return Once(
            "poison_tipped",
            At(6, Blade(0.9f) with { Head = V(16, -12, 0) }),
            At(6, Blade(0.5f) with { Head = V(16, -12, 0) }),
            At(6, Blade(0.1f) with { Head = V(16, -12, 0) }),
            At(3, Swing(-10, 40, 30, 20, 60)),
            At(9, Swing(-20, 70, 100, -10, 10)),
            At(4, Run(0.2f))
        );
        yield return Once(
            "rearm",
            At(5, Stand(0) with { Chest = V(-4, -20, 0), RightHand = Aim(20, 60, 0.9f), Grip = Aim(0, 80) }),
            At(4, Stand(0) with { Chest = V(6, -30, 0), RightHand = Aim(80, 20, 0.9f), Grip = Aim(120, 60) }),
            At(4, Stand(0) with { Chest = V(12, 20, 0), RightHand = Aim(-20, -10, 0.9f), Grip = Aim(-80, 20) }),
            At(8, Stand(0) with { Hips = V(0, -0.2f, 0), Chest = V(14, 0, 0), RightHand = Aim(10, 0, 0.8f), Grip = Aim(0, 84), LeftHand = V(-0.3f, 0, 0.7f) }),
            At(5, Run(0.2f))
        );
        yield return Once(
            "field_medic",
            At(4, Stand(0) with { Hips = V(0, -0.25f, 0), Chest = V(18, 14, 0), Head = V(12, 0, 0), LeftHand = V(0.1f, -0.5f, 0.5f) }),
            At(4, Stand(0) with { Hips = V(0, 0.1f, 0), Chest = V(-10, 0, 0), Head = V(-22, 0, 0), LeftHand = V(0.35f, 0.95f, 0.15f) }),
            At(10, Stand(0) with { Hips = V(0, 0, 0), Chest = V(-8, 0, 0), Head = V(-20, 0, 0), LeftHand = V(0.3f, 0.9f, 0.2f) }),
            At(5, Stand(0.2f))
        );
        yield return Once("bomb_barrage", [.. Throw(0.6f, 2)[..3], .. Throw(0.2f, 2)[..3], .. Throw(0.6f)]);
        yield return Once(
            "shadow_veil",
            At(5, Stand(0) with { Hips = V(0, -0.3f, 0), Chest = V(20, 0, 0), RightHand = V(0.9f, 0.2f, 0.2f), LeftHand = V(0.9f, 0.2f, 0.2f) }),
            At(
                4,
                Stand(0) with
                {
                    Hips = V(0, -0.5f, 0),
                    Chest = V(32, 30, 0),
                    Head = V(20, 0, 0),
                    RightHand = V(-0.5f, 0.1f, 0.6f),
                    LeftHand = V(0.4f, 0.2f, 0.6f),
                    Grip = Aim(-100, 10),
                }
            ),
            At(
                14,
                Stand(0) with
                {
                    Hips = V(0, -0.58f, 0),
                    Chest = V(38, 36, 0),
                    Head = V(24, 0, 0),
                    RightHand = V(-0.55f, 0, 0.6f),
                    LeftHand = V(0.1f, 0.1f, 0.7f),
                    Grip = Aim(-110, 5),
                }
            ),
            At(5, Run(0.2f))
        );
        yield return Once(
            "gut_shot",
            [
                At(
                    5,
                    Swing(-50, 150, 20, -40, -5, 0.8f, 26) with
                    {
                        Hips = V(0, -0.5f, -0.1f),
                        LeftHand = V(0.1f, 0, 0.9f),
                        LeftFoot = V(0.15f, 0, 0.4f),
                        RightFoot = V(0.2f, 0, -0.5f),
                    }
                ),
                Cut(2, Swing(10, 20, 5, -25, 10, 1, 24) with { Hips = V(0, -0.4f, 0.5f), LeftFoot = V(0.15f, 0, 0.9f) }).Struck(),
                Cut(3, Swing(40, -5, -5, 25, 45, 1.05f, 4) with { Hips = V(0, -0.1f, 0.6f), LeftFoot = V(0.15f, 0, 0.9f), RightFoot = V(0.1f, 0, -0.2f) }),
                At(7, Swing(44, -10, -10, 35, 55, 1, 0) with { Hips = V(0, -0.1f, 0.55f), LeftFoot = V(0.15f, 0, 0.9f), RightFoot = V(0.1f, 0, -0.2f) }),
                At(5, Run(0.3f)),
            ]
        );
        yield return Once(
            "pierce_strike",
            [
                At(
                    8,
                    Swing(-55, 155, 0, 5, 8, 0.75f, 0) with
                    {
                        Hips = V(0, -0.35f, -0.35f),
                        LeftHand = V(-0.05f, 0.05f, 0.95f),
                        RightFoot = V(0.1f, 0, -0.6f),
                        LeftFoot = V(0.1f, 0, 0.2f),
                    }
                ),
                .. Lunge(0, 9)[1..],
            ]
        );
        yield return Once(
            "shadow_touch",
            At(5, Stand(0) with { Hips = V(0, -0.25f, 0), Chest = V(16, 36, 0), LeftHand = V(0.4f, -0.3f, -0.6f) }),
            At(3, Stand(0) with { Hips = V(0, -0.35f, 0.3f), Chest = V(26, -30, 0), LeftHand = V(0, 0.05f, 1.05f), LeftFoot = V(0.1f, 0, 0.6f) }),
            At(12, Stand(0) with { Hips = V(0, -0.38f, 0.3f), Chest = V(28, -34, 4), LeftHand = V(0.05f, 0.15f, 1.05f), LeftFoot = V(0.1f, 0, 0.6f) }),
            At(5, Run(0.3f))
        );
        yield return Once(
            "eviscerate",
            [
                .. Forehand()[..4].Select(beat => beat.Faster(3)),
                .. Backhand()[1..4].Select(beat => beat.Faster(3) with { Again = beat.WeaponOn != null }),
                .. Lunge(0, 6)[1..],
            ]
        );

        var shadow = Overhead(1.4f);
        shadow[1] = shadow[1] with { WeaponOn = "EnableAbility" };
        yield return Once("shadow_strike", [At(5, Swing(-30, 90, 60, 30, 60, 0.9f, 4) with { Hips = V(0, -0.3f, -0.1f) }), .. shadow]);

        var fan = Throw(0.1f, 8);
        fan[^1] = fan[^1] with { WeaponOn = "DisableAbility" };
        yield return Once("blade_shot", fan);
        yield return Once(
            "shadow_knives",
            [
                .. Throw(0.1f, 2)[..3],
                Cut(2, Swing(-8, 45, 40, 8, 10)),
                Cut(3, Swing(38, -15, -55, 0, 5, 1, 22)),
                At(6, Swing(46, -30, -90, 0, 5, 1, 22)),
                At(4, Run(0.2f)),
            ]
        );
        yield return Once("fireball", [At(7, Gather(0.2f)), At(3, Gather(0.1f)), Push(3), Push(9, 0.04f), At(5, Run(0.3f))]);
        yield return Once("super_burst", Burst(8, 16));
        yield return Once("generic_casting", At(4, Gather(0)), At(5, Gather(0.25f)), At(5, Gather(0.5f)), Raise(4, 0.1f), Raise(12), At(5, Run(0.2f)));
        yield return Once(
            "ability_hellfire", // an urn, tipped forwards and held while it pours
            At(5, Stand(0) with { Chest = V(-10, 0, 0), RightHand = V(-0.25f, 0.35f, 0.6f), LeftHand = V(-0.25f, 0.35f, 0.6f) }) with
            {
                Unarmed = true,
            },
            At(4, Pour(0)) with
            {
                Unarmed = true,
            },
            At(12, Pour(0.1f)) with
            {
                Unarmed = true,
            },
            At(12, Pour(0)) with
            {
                Unarmed = true,
            },
            At(12, Pour(0.1f)) with
            {
                Unarmed = true,
            },
            At(5, Run(0.2f))
        );

        yield return Once("adventurer_super_intro", [Raise(6), Raise(4, 0.15f), .. Burst(5, 14)[1..4], Raise(10, 0.1f)]);
        yield return Once("warrior_super_intro", [.. Overhead(1.6f)[..4], .. Burst(6, 18)[..4]]);
        yield return Once(
            "mage_super_intro",
            At(6, Gather(0)),
            At(5, Gather(0.3f) with { Hips = V(0, 0.25f, 0) }),
            At(5, Gather(0.6f) with { Hips = V(0, 0.5f, 0) }),
            At(12, Float(0.65f)),
            At(12, Float(0.75f)),
            At(6, Float(0.4f))
        );
        yield return Once(
            "rogue_super_intro",
            At(
                6,
                Stand(0) with
                {
                    Hips = V(0, -0.55f, 0),
                    Chest = V(36, 0, 0),
                    Head = V(20, 0, 0),
                    RightHand = V(-0.5f, 0, 0.6f),
                    LeftHand = V(-0.5f, 0.15f, 0.6f),
                    Grip = Aim(-80, 40),
                }
            ),
            At(3, Stand(0) with { Turn = 120, Hips = V(0, 0.2f, 0), RightHand = V(0.9f, 0, 0.2f), LeftHand = V(0.9f, 0, 0.2f), Grip = Aim(85, 5) }),
            At(3, Stand(0) with { Turn = 240, Hips = V(0, 0.35f, 0), RightHand = V(0.95f, 0.1f, 0.2f), LeftHand = V(0.95f, 0.1f, 0.2f), Grip = Aim(85, 10) }),
            At(
                18,
                Stand(0) with
                {
                    Turn = 360,
                    Hips = V(0, -0.6f, 0),
                    Chest = V(30, 16, 0),
                    RightHand = V(0.95f, 0.1f, -0.4f),
                    LeftHand = V(0.2f, -0.9f, 0.5f),
                    RightFoot = V(0.7f, 0, -0.2f),
                    LeftFoot = V(0.2f, 0, 0.3f),
                    Grip = Aim(130, 20),
                }
            ),
            At(5, Stand(0.2f) with { Turn = 360 })
        );
    }

    // The weapon is held up beside the hero, with the left hand along the blade.
    static Pose Blade(float along) =>
        Stand(0) with
        {
            Chest = V(4, -24, 0),
            Head = V(4, -14, 0),
            RightHand = V(0.75f, 0.1f, 0.5f),
            Grip = V(0.35f, 1, -0.1f),
            LeftHand = Mix(V(-0.9f, 0.2f, 0.75f), V(-1.05f, 0.95f, 0.5f), along),
        };

    // Both hands circle around something that grows overhead.
    static Pose Gather(float t) =>
        Stand(0) with
        {
            Hips = V(0, -0.2f, -0.05f),
            Chest = V(2, 10 * Wave(t), 0),
            Head = V(-12, 0, 0),
            RightHand = V(0.55f + 0.12f * Wave(t), 0.95f + 0.3f * Wave(t, 0.25f), 0.25f),
            LeftHand = V(0.55f - 0.12f * Wave(t), 0.95f - 0.3f * Wave(t, 0.25f), 0.25f),
            Grip = Aim(35, 70),
        };

    static Beat Push(int steps, float back = 0) =>
        At(
            steps,
            Stand(0) with
            {
                Hips = V(0, -0.2f, 0.3f - back),
                Chest = V(24, 0, 0),
                Head = V(-14, 0, 0),
                RightHand = V(0.25f, 0.35f, 1.1f),
                LeftHand = V(0.25f, 0.35f, 1.1f),
                Grip = Aim(50, 55),
                LeftFoot = V(0.1f, 0, 0.7f),
                RightFoot = V(0.1f, 0, -0.4f),
            }
        );

    static Pose Pour(float sway) =>
        Stand(0) with
        {
            Hips = V(0, -0.25f, 0.1f),
            Chest = V(26 - 40 * sway, 60 * sway, 0),
            Head = V(-10, 0, 0),
            RightHand = V(-0.25f, 0.2f, 0.95f),
            LeftHand = V(-0.25f, 0.05f, 0.95f),
            LeftFoot = V(0.15f, 0, 0.5f),
            RightFoot = V(0.15f, 0, -0.3f),
        };

    // The hero floats with open arms.
    static Pose Float(float height) =>
        Stand(0) with
        {
            Hips = V(0, height, 0),
            Chest = V(-14, 0, 0),
            Head = V(-18, 0, 0),
            RightHand = V(0.9f, 0.25f, 0.1f),
            LeftHand = V(0.9f, 0.25f, 0.1f),
            Grip = Aim(30, 75),
            RightFoot = V(0.05f, height - 0.1f, -0.15f),
            LeftFoot = V(0.05f, height - 0.2f, -0.05f),
        };
}
