/*
 * Builds the hero's spell clips, the scenes such as cheering and dancing, and the clips in which
 * he uses a tool. Spells describes each spell as two Cast poses, and Spell turns the pair into a
 * fixed rhythm of seven beats. Scenes yields its own clips and then those of Tools. Small
 * extension methods adjust finished beats and clips: Glad and Bare change one beat, Facing and
 * Unarmed a whole clip. Run, Stand, Jump, Overhead and the other shared poses and moves come from
 * the same partial class.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public static partial class HeroMoves
{
    /// <summary>A spell's two gestures: the hero gathers power, then releases it and holds the pose while the spell works.</summary>
    static HeroClip Spell(string name, Pose gather, Pose release, int hold = 14)
    {
        // Only the height differs from zero, so subtracting this lowers the hips without moving
        // them sideways or forwards.
        var sink = V(0, 0.06f, 0);
        // The counts outside the hold add up to 22, so a hold of 14 gives 36. The hold is split so
        // that odd values lose nothing: 15 becomes 7 and 8. A hold below 2 would leave the first
        // half with a count of 0. The weight of 1.12 asks Mix for a pose beyond release, from
        // which the next beat settles back. Scaling Chest by 1.15 deepens bow and twist alike, for
        // example a twist of -44 to -50.6.
        return Once(
            name,
            At(5, Pose.Mix(Run(0), gather, 0.7f)),
            At(5, gather),
            At(4, gather with { Hips = gather.Hips - sink, Chest = gather.Chest * 1.15f }),
            At(3, Pose.Mix(gather, release, 1.12f)),
            At(hold / 2, release),
            At(hold - hold / 2, release with { Hips = release.Hips - sink }),
            At(5, Pose.Mix(release, Run(0.2f), 0.6f))
        );
    }

    /// <summary>
    /// The head turns against the chest to keep the face towards the target: a bow of 40 gives -28
    /// and a twist of -44 gives 22. The value high moves only the hips; the feet stay where
    /// Stand(0) puts them. The grip is nullable because a default argument must be a constant,
    /// which Aim(25, 70) is not.
    /// </summary>
    static Pose Cast(Vector3 right, Vector3 left, float bow = 0, float twist = 0, float high = 0, Vector3? grip = null) =>
        Stand(0) with
        {
            Hips = V(0, high, 0),
            Chest = V(bow, twist, 0),
            Head = V(-bow * 0.7f, -twist * 0.5f, 0),
            RightHand = right,
            LeftHand = left,
            Grip = grip ?? Aim(25, 70),
        };

    static IEnumerable<HeroClip> Spells()
    {
        // Hand positions that several spells share. Changing one alters each gesture that uses it,
        // so write a separate vector to adjust a single spell.
        var heart = V(-0.45f, -0.1f, 0.5f);
        var up = V(0.42f, 1.22f, 0.1f);
        var wide = V(1, 0.1f, 0.1f);
        var ahead = V(0, 0.1f, 1);
        var low = V(0.35f, -0.7f, 0.6f);

        // Both hands go from low to raised while the hips rise from -0.35 to 0, and the bow turns
        // from 20 to -10, so the whole body opens upwards.
        yield return Spell("mage_ability_life", Cast(low, low, 20, 0, -0.35f), Cast(V(0.55f, 0.7f, 0.4f), V(0.55f, 0.7f, 0.4f), -10), 20);
        yield return Spell(
            "mage_ability_lunar",
            Cast(low, V(0.9f, -0.3f, -0.4f), 14, -30, -0.2f),
            Cast(up, V(0.7f, -0.3f, 0.3f), -14, 26, 0.06f, Aim(-30, 75)),
            16
        );
        // The twist swings from -44 to 36 as the right hand passes from behind the body (-0.7) to
        // straight ahead (1), which gives the throw its force.
        yield return Spell(
            "mage_ability_fireball",
            Cast(V(0.3f, -0.2f, -0.7f), ahead, 4, -44, -0.2f),
            Cast(ahead, V(0.6f, -0.3f, -0.5f), 24, 36, -0.2f, Aim(0, 12)),
            10
        );
        // Power gathers high and is released low: the hips drop from 0.2 to -0.6 and the hands
        // from 1.22 to -0.85.
        yield return Spell(
            "mage_ability_icenova",
            Cast(up, up, -14, 0, 0.2f, Aim(0, 85)),
            Cast(V(0.2f, -0.85f, 0.5f), V(0.2f, -0.85f, 0.5f), 40, 0, -0.6f, Aim(40, 65)),
            12
        );
        yield return Spell(
            "mage_ability_lightning",
            Cast(up, V(0.5f, -0.6f, 0.2f), -18, -10, 0.12f, Aim(0, 88)),
            Cast(V(0.1f, 0.25f, 1), V(0.9f, 0, -0.3f), 22, 10, -0.15f, Aim(0, 20)),
            10
        );
        // The sweep comes from opposite extremes: the grip's first angle goes from -80 to 90 while
        // the chest twists from 44 to -34.
        yield return Spell(
            "mage_ability_flamewave",
            Cast(V(-0.7f, 0.1f, 0.6f), heart, 10, 44, -0.1f, Aim(-80, 20)),
            Cast(wide, V(0.7f, -0.3f, 0.2f), 14, -34, -0.15f, Aim(90, 12)),
            12
        );
        yield return Spell(
            "mage_ability_chainlightning",
            Cast(heart, heart, 24, 0, -0.3f),
            Cast(V(0.4f, 0.3f, 0.9f), V(0.4f, 0.3f, 0.9f), 14, 0, -0.1f, Aim(10, 40)),
            16
        );
        // The largest bow of these spells, 44, tilts the head back by 30.8, so the hero still
        // looks ahead over the strike.
        yield return Spell(
            "mage_ability_quake",
            Cast(V(0.1f, 0.95f, 0.2f), V(-0.1f, 0.9f, 0.2f), -16, 0, 0.3f, Aim(0, 80)),
            Cast(V(0, -0.35f, 0.9f), V(-0.1f, -0.4f, 0.85f), 44, 0, -0.5f, Aim(20, 80)),
            14
        );
        yield return Spell(
            "mage_ability_blackhole",
            Cast(wide, wide, -8, 0, 0.05f, Aim(80, 40)),
            Cast(V(-0.2f, 0.3f, 0.8f), V(-0.2f, -0.1f, 0.8f), 18, 16, -0.25f, Aim(40, 60)),
            22
        );
        yield return Spell(
            "mage_ability_meteor",
            Cast(V(0.6f, 0.8f, -0.2f), V(0.6f, 0.8f, -0.2f), -22, 0, 0.12f, Aim(20, 80)),
            Cast(V(0.2f, -0.3f, 0.9f), V(0.2f, -0.3f, 0.9f), 32, 0, -0.35f, Aim(10, 25)),
            14
        );
        yield return Spell(
            "mage_ability_barrier",
            Cast(V(-0.3f, 0.1f, 0.7f), V(-0.3f, 0.1f, 0.7f), 16, 0, -0.2f),
            Cast(V(0.85f, 0.25f, 0.55f), V(0.85f, 0.25f, 0.55f), 4, 0, -0.1f, Aim(50, 60)),
            18
        );
        yield return Spell("mage_ability_cure", Cast(V(0.5f, -0.6f, 0.3f), heart, 22, -14, -0.15f), Cast(V(0.5f, -0.6f, 0.3f), up, -10, 12, 0.05f), 16);
        yield return Spell("mage_ability_remedy", Cast(low, V(0.5f, 0.8f, 0.4f), 6, 30), Cast(V(0.5f, -0.5f, 0.4f), V(-0.5f, 0.8f, 0.3f), 0, -24), 16);
        yield return Spell(
            "mage_ability_frostarmor",
            Cast(V(-0.6f, 0.15f, 0.5f), V(-0.6f, 0, 0.55f), 22, 0, -0.3f, Aim(-60, 60)),
            Cast(V(0.7f, -0.5f, 0.1f), V(0.7f, -0.5f, 0.1f), -12, 0, 0.08f, Aim(60, 50)),
            14
        );
        // The hips stay low in both gestures, at -0.6 and -0.45, so the hero remains crouched
        // during the long hold.
        yield return Spell(
            "mage_ability_regen",
            Cast(V(0.3f, -0.75f, 0.5f), V(0.1f, -0.5f, 0.6f), 26, 0, -0.6f),
            Cast(V(0.3f, -0.4f, 0.6f), V(0.3f, -0.1f, 0.7f), 8, 0, -0.45f),
            22
        );
        // The 0 for high is written out only because the grip follows it in the argument order.
        yield return Spell(
            "mage_ability_manashield",
            Cast(V(0.2f, 0.6f, 0.6f), V(0.2f, -0.7f, 0.5f), 8, 20),
            Cast(V(0.2f, -0.6f, 0.5f), V(0.3f, 0.75f, 0.5f), 8, -20, 0, Aim(60, 40)),
            18
        );
    }

    /// <summary>
    /// Returns a changed copy, yet the copy refers to the same beat array. Turn here belongs to the
    /// clip; the Turn inside each pose is left alone, so spins still play.
    /// </summary>
    static HeroClip Facing(this HeroClip clip) => clip with { Turn = 0 };

    static Beat Glad(this Beat beat) => beat with { Eyes = Eyes.Happy };

    /// <summary>
    /// Marks a single beat and leaves its pose and its WeaponOn as they are. Unarmed applies it to
    /// a whole clip, while the item scenes apply it beat by beat.
    /// </summary>
    static Beat Bare(this Beat beat) => beat with { Unarmed = true };

    static IEnumerable<HeroClip> Scenes()
    {
        // The crouch with clenched hands that begins cheer and class_change and that other beats
        // vary or blend with.
        var fist = Stand(0) with { Hips = V(0, -0.35f, 0), Chest = V(14, 0, 0), RightHand = V(0.4f, -0.3f, 0.5f), LeftHand = V(0.4f, -0.4f, 0.5f) };
        // The hips and both feet are raised together, so the hero leaves the ground instead of
        // stretching his legs.
        var jump = Stand(0) with
        {
            Hips = V(0, 0.6f, 0),
            Chest = V(-10, 0, 0),
            Head = V(-10, 0, 0),
            RightHand = Aim(15, 82),
            Grip = Aim(20, 80),
            LeftHand = V(0.5f, -0.4f, 0.3f),
            RightFoot = V(0.1f, 0.5f, -0.2f),
            LeftFoot = V(0.2f, 0.3f, 0.2f),
        };
        // The hips rise through 0.6 to 0.75 and fall to 0.4 before the landing in fist. Only the
        // pose is taken from Raise(1); wrapping it in At gives it a new count and none of that
        // beat's other settings.
        yield return Once(
                "cheer",
                At(5, fist),
                At(4, jump).Glad(),
                At(4, jump with { Hips = V(0, 0.75f, 0) }).Glad(),
                At(3, jump with { Hips = V(0, 0.4f, 0) }).Glad(),
                At(5, fist with { RightHand = Aim(20, 50), Grip = Aim(20, 80) }).Glad(),
                At(10, Raise(1).Pose).Glad(),
                At(5, Stand(0))
            )
            .Facing();

        // The feet take the same wave with opposite signs, cut off at zero, so at most one is off
        // the ground at a time. The hands also mirror each other around 0.35. The absolute value
        // makes the hips bounce on both sides of the sway.
        yield return Loop("loading_dance", 8, 7, t =>
            Stand(0) with
            {
                Hips = V(0.3f * Wave(t), -0.12f + 0.14f * MathF.Abs(Wave(t)), 0),
                Chest = V(2, 16 * Wave(t, 0.1f), 12 * Wave(t)),
                Head = V(0, -12 * Wave(t), -12 * Wave(t)),
                RightHand = V(0.8f, 0.35f * Wave(t) + 0.35f, 0.3f),
                LeftHand = V(0.8f, -0.35f * Wave(t) + 0.35f, 0.3f),
                Grip = Aim(45, 60),
                RightFoot = V(0.25f, Math.Max(0, 0.25f * Wave(t)), 0),
                LeftFoot = V(0.25f, Math.Max(0, -0.25f * Wave(t)), 0),
            }
        ) with
        {
            Turn = 0,
        };

        // Both hands share one point above the head, where the found item is shown. The two item
        // clips use this pose so that they fit together.
        var found = Stand(0) with { Chest = V(-6, 0, 0), Head = V(-8, 0, 0), RightHand = V(0.32f, 1.32f, 0.1f), LeftHand = V(0.32f, 1.32f, 0.1f) };
        // Each beat is Bare, because the hands hold the item. Holds keeps the last pose until
        // another clip takes over, and item_cheer_end then begins from the same pose, slightly
        // lower.
        yield return Once(
                "item_cheer_start",
                At(5, fist with { RightHand = V(-0.1f, -0.5f, 0.7f), LeftHand = V(-0.1f, -0.5f, 0.7f) }).Bare(),
                At(3, Pose.Mix(fist, found, 0.5f)).Bare(),
                At(3, found with { Hips = V(0, 0.3f, 0) }).Bare().Glad(),
                At(4, found with { Hips = V(0, 0.1f, 0) }).Bare().Glad(),
                At(40, found).Bare().Glad()
            )
            .Facing() with
        {
            Holds = true,
        };
        // Bare is absent from the last beat alone, so the weapon returns once the hands are back
        // down at the sides.
        yield return Once(
                "item_cheer_end",
                At(5, found with { Hips = V(0, -0.15f, 0) }).Bare().Glad(),
                At(5, Pose.Mix(found, fist, 0.6f)).Bare().Glad(),
                At(6, Stand(0)).Bare(),
                At(4, Stand(0.3f))
            )
            .Facing();
        // The spin goes through 90, 190 and 290 to 360, and each later beat repeats 360. Leaving
        // it out of one of them would put that beat a full circle away from its neighbours.
        yield return Once(
                "class_change",
                At(5, fist),
                At(3, Stand(0) with { Turn = 90, Hips = V(0, 0.3f, 0), RightHand = V(0.9f, 0.1f, 0), LeftHand = V(0.9f, 0.1f, 0) }),
                At(3, Stand(0) with { Turn = 190, Hips = V(0, 0.5f, 0), RightHand = V(0.9f, 0.3f, 0), LeftHand = V(0.9f, 0.3f, 0) }),
                At(3, Stand(0) with { Turn = 290, Hips = V(0, 0.3f, 0), RightHand = V(0.9f, 0.2f, 0), LeftHand = V(0.9f, 0.2f, 0) }),
                At(4, fist with { Turn = 360 }),
                At(6, Raise(1, 0.1f).Pose with { Turn = 360 }).Glad(),
                At(22, Raise(1).Pose with { Turn = 360 }).Glad(),
                At(5, Stand(0) with { Turn = 360 })
            )
            .Facing();
        // The hero floats: hips and feet are both raised, the feet stay fixed, and the hands bob a
        // little out of phase with the hips.
        yield return Loop("tutorial_merge", 8, 7, t =>
            Stand(0) with
            {
                Hips = V(0, 0.25f + 0.08f * Wave(t), 0),
                Chest = V(-22 + 3 * Wave(t, 0.1f), 0, 0),
                Head = V(-26, 0, 0),
                RightHand = V(0.85f, 0.1f + 0.1f * Wave(t, 0.2f), -0.25f),
                LeftHand = V(0.85f, 0.1f + 0.1f * Wave(t, 0.2f), -0.25f),
                Grip = Aim(100, -20),
                RightFoot = V(0.1f, 0.15f, -0.1f),
                LeftFoot = V(0.05f, 0.1f, 0.05f),
            }
        );

        foreach (var clip in Tools())
            yield return clip;
    }

    // The tools in these clips are sprites of their own, and the weapon is hidden.
    static IEnumerable<HeroClip> Tools()
    {
        // The body stands side-on at -58 while the head turns back by 40, towards the target. The
        // other bow poses derive from this one, so a change here carries through to them.
        var aim = Stand(0) with
        {
            Turn = -58,
            Chest = V(-4, -8, 0),
            Head = V(0, 40, 0),
            LeftHand = V(1.15f, 0.45f, 0.3f),
            RightHand = V(-0.2f, 0.2f, 0.7f),
            RightFoot = V(0.3f, 0, 0),
            LeftFoot = V(0.35f, 0, 0),
        };
        // Only the right hand and the chest differ from aim, so the bow arm stays still while the
        // string is pulled.
        var drawn = aim with { RightHand = V(0.55f, 0.25f, 0.2f), Chest = V(-8, -14, 0) };
        yield return Loop("bow_start", 6, 9, t =>
                aim with
                {
                    LeftHand = V(0.95f, -0.1f + 0.05f * Wave(t), 0.4f),
                    RightHand = V(0, -0.3f + 0.05f * Wave(t), 0.65f),
                    Hips = V(0, -0.03f * Wave(t), 0),
                }
            )
            .Unarmed();
        // Ends fully drawn and holds there, so the shot can be kept ready for as long as needed.
        // bow_shoot_release starts from the same drawn pose and is meant to follow it.
        yield return Once("bow_shoot_hold", At(4, aim), At(4, Pose.Mix(aim, drawn, 0.6f)), At(6, drawn), At(6, drawn with { Hips = V(0, -0.04f, 0) }))
            .Unarmed() with
        {
            Holds = true,
        };
        // The right hand flies on from 0.55 to 0.75 and 0.9, away from the string, before the arm
        // returns to aim.
        yield return Once(
                "bow_shoot_release",
                At(2, drawn with { RightHand = V(0.75f, 0.25f, -0.1f) }),
                At(6, drawn with { RightHand = V(0.9f, 0.3f, -0.2f), Chest = V(-12, -18, 0) }),
                At(5, aim),
                At(4, Stand(0))
            )
            .Unarmed();
        // The complete shot in one clip, for use on the move: it ends in Run, whereas
        // bow_shoot_release ends in Stand.
        yield return Once(
                "tool_bow",
                At(4, aim),
                At(5, drawn),
                At(3, drawn with { Hips = V(0, -0.06f, 0) }),
                At(6, drawn with { RightHand = V(0.85f, 0.3f, -0.15f), Chest = V(-10, -18, 0) }),
                At(5, Run(0.2f))
            )
            .Unarmed();
        // The left hand stays at the same point from the second beat to the fourth, as if holding
        // the book, while the right one rises to 0.7 and then 1.2. The argument name up picks the
        // short Cast overload.
        yield return Once(
                "tool_book",
                At(5, Cast(V(-0.1f, -0.2f, 0.65f), V(-0.1f, -0.2f, 0.65f), 16)),
                At(5, Cast(V(0.25f, -0.1f, 0.7f), V(0.1f, -0.1f, 0.7f), 18) with { Head = V(16, 0, 0) }),
                At(8, Cast(V(0.6f, 0.7f, 0.5f), V(0.1f, -0.1f, 0.7f), 10)),
                At(12, Cast(up: 1.2f)),
                At(5, Run(0.2f))
            )
            .Unarmed();
        yield return Once("tool_urn", At(5, Pour(0) with { Chest = V(-6, 0, 0) }), At(4, Pour(0.05f)), At(16, Pour(0)), At(5, Run(0.2f))).Unarmed();
        // Reuses the jumping overhead strike. Unarmed changes only the weapon's flag on each beat,
        // so the other settings of those beats remain.
        yield return Once("tool_hammer", Jump(Overhead(1.6f))).Unarmed();
        // The chest winds from -48 through 30 to 48 as the right hand goes from behind the body to
        // the front and across it. The left foot steps to 0.6 and stays there, which carries the
        // throw.
        yield return Once(
                "tool_boomerang",
                At(5, Stand(0) with { Chest = V(0, -48, 0), RightHand = V(0.9f, 0.2f, -0.5f), LeftHand = V(0, 0, 0.9f), RightFoot = V(0.1f, 0, -0.4f) }),
                At(3, Stand(0) with { Chest = V(24, 30, 0), RightHand = V(0, 0.2f, 1), LeftHand = V(0.7f, -0.2f, -0.5f), LeftFoot = V(0.1f, 0, 0.6f) }),
                At(7, Stand(0) with { Chest = V(28, 48, 0), RightHand = V(-0.5f, 0, 0.8f), LeftHand = V(0.7f, -0.2f, -0.5f), LeftFoot = V(0.1f, 0, 0.6f) }),
                At(5, Run(0.3f))
            )
            .Unarmed();

        // The common stance of the three fishing clips; both hands lie close together on the rod,
        // the right one higher and further out.
        var rod = Stand(0) with
        {
            Chest = V(8, 0, 0),
            RightHand = V(-0.1f, -0.15f, 0.8f),
            LeftHand = V(-0.1f, -0.35f, 0.65f),
            RightFoot = V(0.2f, 0, -0.1f),
            LeftFoot = V(0.2f, 0, 0.15f),
        };
        // The hands follow the hips with an offset of -0.1, so the rod seems to float after the
        // body.
        yield return Loop("fishing_idle", 6, 10, t =>
                rod with
                {
                    Hips = V(0, -0.05f - 0.03f * Wave(t), 0),
                    RightHand = V(-0.1f, -0.15f + 0.04f * Wave(t, -0.1f), 0.8f),
                }
            )
            .Unarmed();
        // Only the sideways parts of Haul depend on the side. The waves keep their sign, so both
        // fights pull in the same rhythm while the lean is mirrored.
        yield return Loop("fishing_fight_right", 6, 5, t => Haul(rod, t, -1)).Unarmed();
        yield return Loop("fishing_fight_left", 6, 5, t => Haul(rod, t, 1)).Unarmed();
    }

    /// <summary>
    /// Varies only the height of the right hand. The fixed twist of 10 gives the head -5, and the
    /// grip falls back to Aim(25, 70).
    /// </summary>
    static Pose Cast(float up) => Cast(V(0.45f, up, 0.2f), V(0.1f, -0.1f, 0.7f), 0, 10);

    // The hero leans away from a fish that pulls; a side of 1 is the hero's left.
    static Pose Haul(Pose rod, float t, int side) =>
        rod with
        {
            Hips = V(0.22f * side, -0.32f, -0.15f),
            Chest = V(-14 + 5 * Wave(t), 30 * side, -22 * side + 4 * Wave(t, 0.25f)),
            Head = V(6, -22 * side, 10 * side),
            RightHand = V(-0.1f, 0.1f + 0.12f * Wave(t), 0.75f),
            LeftHand = V(-0.1f, -0.1f + 0.12f * Wave(t), 0.7f),
            RightFoot = V(0.35f, 0, 0.2f),
            LeftFoot = V(0.35f, 0, 0.25f),
        };

    /// <summary>
    /// Bares each beat in the clip's own array and returns the same clip, so calls can be chained.
    /// Use it on newly built clips, since a copy made by a with expression shares that array. A
    /// clip with no beats comes back unchanged.
    /// </summary>
    static HeroClip Unarmed(this HeroClip clip)
    {
        for (var i = 0; i < clip.Beats.Length; i++)
            clip.Beats[i] = clip.Beats[i].Bare();
        return clip;
    }
}
