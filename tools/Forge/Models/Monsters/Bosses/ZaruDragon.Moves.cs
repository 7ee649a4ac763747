/*
 * Defines the dragon's key poses and the clips made from them. Most clips list pairs of a time
 * from 0 to 1 and a pose, and the loops compute a Moment from t and hand it to Build. Poses copy
 * Rest or another pose and change a few values, so an edit to a base reaches all that derive from
 * it. Breath and Bite hold the shared timing of attacks that come in variants. Plan also ties
 * events, sounds and shakes to frame numbers, which must move along with the key times.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The dragon's movements: it draws back slowly and then attacks fast.</summary>
public sealed partial class ZaruDragon
{
    /// <summary>
    /// Static fields are set from top to bottom, so a pose must stand below the one it copies: Rest
    /// first, Reared before Roaring and Calling, Landed before Struck, Bitten before Lunging.
    /// </summary>
    static readonly Moment Rest = new();

    /// <summary>
    /// The second argument of Wave shifts each part in time, so head, chest, wings and tail don't
    /// move in step.
    /// </summary>
    static Moment Breathe(float t) =>
        Rest with
        {
            Head = V(0.05f * Wave(t), 2.15f + 0.07f * Wave(t, -0.1f), 1.35f),
            Look = V(3 * Wave(t, 0.15f), 3 * Wave(t), 0),
            Rise = 0.03f * Wave(t, 0.1f),
            Wings = 0.15f + 0.05f * Wave(t, 0.2f),
            Flick = Wave(t, 0.3f),
            Glow = 0.15f + 0.1f * Wave(t, 0.1f),
        };

    static readonly Moment Reared = Rest with
    {
        Head = V(0, 3.35f, 0.1f),
        Look = V(-14, 0, 0),
        Mouth = 0.3f,
        Rise = 0.32f,
        Lean = -10,
        Wings = 1,
        Near = V(1.5f, 1.1f, 1.1f),
        Far = V(1.5f, 1.1f, 1.1f),
    };
    /// <summary>
    /// Keeps the lean, the open wings and the raised hands of Reared; only the head comes forward
    /// and the mouth opens.
    /// </summary>
    static readonly Moment Roaring = Reared with { Mouth = 1, Glow = 0.4f, Head = V(0, 3.1f, 0.7f), Look = V(-4, 0, 0) };
    static readonly Moment Landed = Rest with { Head = V(0, 1.3f, 2.1f), Look = V(8, 0, 0), Mouth = 0.8f, Rise = -0.18f, Lean = 8, Wings = 0.75f };

    static readonly Moment HandUp = Rest with
    {
        Head = V(-0.35f, 2.6f, 0.9f),
        Look = V(-2, 18, -6),
        Near = V(1.15f, 2.5f, 1.5f),
        NearGrip = 1,
        Rise = 0.14f,
        Sway = 6,
        Wings = 0.55f,
        Mouth = 0.3f,
    };
    /// <summary>
    /// Copies Rest and not HandUp, so the claw's grip is dropped as the hand falls from a height of
    /// 2.5 to 0.05 and reaches out to z = 3.35.
    /// </summary>
    static readonly Moment HandDown = Rest with
    {
        Head = V(0.1f, 1.75f, 1.9f),
        Look = V(8, 12, 8),
        Near = V(0.62f, 0.05f, 3.35f),
        Rise = -0.12f,
        Sway = -7,
        Wings = 0.35f,
        Mouth = 0.9f,
    };

    static readonly Moment Coiled = Rest with { Head = V(0, 2.75f, 0.15f), Look = V(4, 0, 0), Mouth = 0.75f, Lean = -5, Wings = 0.5f, Glow = 0.2f };
    static readonly Moment Bitten = Rest with { Head = V(0, 0.62f, 3f), Look = V(14, 0, 0), Mouth = 0, Lean = 9, Rise = -0.1f, Wings = 0.3f };
    /// <summary>
    /// Stops 0.3 short of Bitten and a little higher, with the mouth wide open. Going from here to
    /// Bitten snaps the jaws shut over the last stretch.
    /// </summary>
    static readonly Moment Lunging = Bitten with { Head = V(0, 0.95f, 2.7f), Mouth = 1, Look = V(4, 0, 0) };

    /// <summary>
    /// A side of 0 keeps the head in the middle; 1 moves it by 0.5 and turns it by 10. Glow 1
    /// lights chest, neck and throat.
    /// </summary>
    static Moment Filled(float side) =>
        Rest with
        {
            Head = V(0.5f * side, 2.8f, 0.55f),
            Look = V(-16, 10 * side, 0),
            Mouth = 0.25f,
            Glow = 1,
            Lean = -6,
            Wings = 0.7f,
        };

    /// <summary>
    /// Takes the same side as Filled, so a shot leaves from the side where the breath was drawn.
    /// Glow stays at 1 to keep the fire in the open mouth.
    /// </summary>
    static Moment Spat(float side) => Rest with { Head = V(0.42f * side, 1.9f, 1.9f), Look = V(8, 4 * side, 0), Mouth = 1, Glow = 1, Lean = 5, Wings = 0.3f };

    /// <summary>Both hands are raised to call something out of the ground.</summary>
    static readonly Moment Calling = Reared with
    {
        Head = V(0, 2.95f, 0.5f),
        Near = V(1.45f, 2.2f, 1.1f),
        Far = V(1.45f, 2.2f, 1.1f),
        NearGrip = 1,
        Rise = 0.2f,
        Wings = 0.8f,
        Mouth = 0.6f,
    };
    /// <summary>
    /// Comes from Landed, so the head is low and the body pressed down, with both hands flat on the
    /// ground in front.
    /// </summary>
    static readonly Moment Struck = Landed with { Near = V(1.2f, 0.05f, 2f), Far = V(1.2f, 0.05f, 2f), Wings = 0.4f };

    /// <summary>The dragon opens its chest, where its heart used to be.</summary>
    static readonly Moment Open = Rest with
    {
        Head = V(0, 3.1f, 0.1f),
        Look = V(-18, 0, 0),
        Near = V(1.75f, 0.7f, 0.9f),
        Far = V(1.75f, 0.7f, 0.9f),
        Glow = 1,
        Wings = 1,
        Mouth = 0.5f,
        Lean = -6,
    };

    /// <summary>
    /// Eyes at 0 shuts the eyes, and Rise at -0.42 sinks the trunk while the hands stay near the
    /// ground.
    /// </summary>
    static readonly Moment Down = Rest with
    {
        Head = V(0.15f, 0.35f, 2.85f),
        Look = V(26, 10, 14),
        Mouth = 0.35f,
        Rise = -0.42f,
        Lean = 6,
        Wings = 0,
        Eyes = 0,
        Near = V(1.7f, 0.06f, 1.5f),
        Far = V(1.75f, 0.06f, 1.1f),
    };

    static readonly Moment Burning = Spat(0) with { Head = V(0, 1.7f, 1.6f), Look = V(16, 0, 0), Wings = 1 };

    /// <summary>
    /// Adds the tremble to the head's own position, so it works on any pose. The two axes run at
    /// different speeds, 4 and 3, which keeps the head from shaking along a straight line.
    /// </summary>
    static Moment Shaking(Moment at, float t, float by = 0.04f) => at with { Head = at.Head + V(by * Wave(t * 4), by * Wave(t * 3, 0.2f), 0), Flick = Wave(t) };

    protected override void Plan()
    {
        // Palette rows for the dragon after its heart has stopped: row by row it turns to stone.
        Variation((Scales, Purple), (Skin, Purple));
        // A row names only the ramps it swaps: Belly joins in the second and Copper, used for
        // horns and spikes, in the third.
        Variation((Scales, GreyFur), (Skin, Black), (Belly, Leather));
        Variation((Scales, Stone), (Skin, DarkSteel), (Belly, Stone.As("zaru stone belly")), (Copper, GreyFur));

        Loop("zaru_dragon_idle", 8, 9, (s, t) => Build(s, Breathe(t)));
        // The dragon ducks a little before it rears. It ends in Roaring, where the next clip
        // begins, so change the two ends together.
        Once("zaru_dragon_forward_to_back", 7, (0, Rest), (0.25f, Rest with { Head = V(0, 1.8f, 1.5f), Rise = -0.1f }), (0.75f, Reared), (1, Roaring))
            .Steps(6, 8, 6, 6, 6, 8, 36)
            .Plays(2, Wingbeat)
            .Plays(6, Roar)
            .Shake(6, 3);
        Once("zaru_dragon_back_to_forward", 6, (0, Roaring), (0.35f, Reared), (0.6f, Landed), (1, Rest)).Steps(6, 7, 4, 10, 8, 7).Plays(3, Crush).Shake(3, 3);
        // The hands hang in the air from 0.45 to 0.6 with only a small lift of the body, and then
        // strike within 0.12. The event and the crash share frame 5 for that reason.
        Once("zaru_dragon_bone_pillar", 8, (0, Rest), (0.45f, Calling), (0.6f, Calling with { Rise = 0.3f }), (0.72f, Struck), (1, Rest))
            .Steps(6, 6, 7, 12, 14, 4, 16, 8)
            .On(5, "BonePillar")
            .Plays(5, Crush)
            .Plays(6, Bones);
        Once("zaru_dragon_bone_tunnel", 8, (0, Rest), (0.35f, Reared), (0.6f, Landed), (0.8f, Landed with { Mouth = 0.3f }), (1, Rest))
            .Steps(6, 6, 14, 4, 4, 18, 10, 8)
            .On(5, "BoneTunnel")
            .Plays(3, Growl)
            .Plays(5, Tunnel)
            .Shake(5, 2);
        Breath("zaru_dragon_charge_flame_wave", 0, "FlameWave");
        Breath("zaru_dragon_charge_flame_wave_right", 1, "FlameWaveRight");
        // HandDown stands at both 0.66 and 0.78 to keep the hand on the ground. Of the ten frame
        // lengths, the hit on frame 6 is the shortest, 3, and the one after it the longest, 48.
        Once(
                "zaru_dragon_crush",
                10,
                (0, Rest),
                (0.33f, HandUp),
                (0.55f, HandUp with { Near = V(1.2f, 2.75f, 1.3f), Sway = 9 }),
                (0.66f, HandDown),
                (0.78f, HandDown),
                (1, Rest)
            )
            .Steps(6, 7, 8, 12, 14, 16, 3, 48, 10, 8)
            .On(6, "DoCrushDamage")
            .Plays(3, Growl)
            .Plays(6, Crush);
        Once("zaru_dragon_dark_inferno_charge", 6, (0, Rest), (0.5f, Filled(0)), (1, Filled(0) with { Head = V(0, 3.2f, 0.2f), Wings = 1 }))
            .Steps(8, 8, 8, 10, 12, 24)
            .Plays(1, Growl);
        // Ends in Burning, the loop shakes around Burning, and the end clip starts from it, so
        // these three clips join without a jump.
        Once("zaru_dragon_dark_inferno_start", 3, (0, Filled(0)), (1, Burning)).Steps(4, 4, 6).Plays(1, Inferno);
        Loop("zaru_dragon_dark_inferno_loop", 6, 4, (s, t) => Build(s, Shaking(Burning, t)));
        Once("zaru_dragon_dark_inferno_end", 4, (0, Burning), (1, Rest)).Steps(6, 8, 8, 8);
        Once("zaru_dragon_fire_ball_rear", 8, (0, Rest), (0.45f, Filled(1)), (0.6f, Filled(1)), (0.72f, Spat(1)), (1, Rest))
            .Steps(6, 8, 9, 12, 14, 4, 14, 9)
            .On(5, "FireballRight")
            .Plays(1, Growl)
            .Plays(5, Fireball);
        // Differs from the single shot in that Spat is held from 0.66 to 0.85, over frames of
        // length 22 and 20.
        Once("zaru_dragon_fire_ball_rear_multi", 9, (0, Rest), (0.4f, Filled(0)), (0.55f, Filled(0)), (0.66f, Spat(0)), (0.85f, Spat(0)), (1, Rest))
            .Steps(6, 8, 9, 12, 14, 4, 22, 20, 9)
            .On(5, "Fireball")
            .Plays(1, Growl)
            .Plays(5, Fireball);
        Bite("zaru_dragon_bite", 16, 48);
        // Down appears first with Eyes at 1 and then as it is, so the eyes go out only after the
        // head has reached the ground.
        Once(
                "zaru_dragon_death",
                10,
                (0, Rest),
                (0.2f, Roaring),
                (0.45f, Roaring with { Head = V(0.4f, 3.1f, 0.4f), Sway = 8, Glow = 1 }),
                (0.75f, Down with { Eyes = 1 }),
                (1, Down)
            )
            .Steps(6, 8, 10, 10, 12, 12, 8, 6, 10, 30)
            .Plays(2, Roar)
            .Plays(7, Crush)
            .Shake(7, 3)
            .Hold();
        Breath("zaru_dragon_charge_condemn", 0, "Condemn");
        Breath("zaru_dragon_charge_condemn_right", 1, "CondemnRight");
        // Ends in Open and holds it. The "zaru_dragon_fall" clip starts from the same pose.
        Once(
                "zaru_dragon_show_heart",
                9,
                (0, Rest),
                (0.3f, Open with { Head = V(0, 1.9f, 1.2f), Near = V(0.7f, 0.9f, 1.6f), Far = V(0.7f, 0.9f, 1.6f) }),
                (0.6f, Open),
                (1, Open)
            )
            .Steps(6, 7, 8, 7, 6, 10, 18, 9, 8)
            .On(5, "ShowHeart")
            .Plays(2, Groan)
            .Plays(5, Roar)
            .Shake(5, 2)
            .Hold();
        Bite("zaru_dragon_bite_fast", 8, 36);
        // The head lands at 0.7, bounces from 0.35 up to 0.5 and settles again. Unlike in the
        // death clip, the eyes go out during the fall itself.
        Once(
                "zaru_dragon_fall",
                7,
                (0, Open),
                (0.3f, Roaring with { Sway = -7, Eyes = 1 }),
                (0.7f, Down),
                (0.82f, Down with { Head = V(0.15f, 0.5f, 2.8f) }),
                (1, Down)
            )
            .Steps(6, 9, 9, 6, 5, 8, 12)
            .Plays(1, Groan)
            .Plays(4, Crush)
            .Shake(4, 3)
            .Hold();
    }

    /// <summary>The dragon fills its throat, shows the glow inside, and breathes out.</summary>
    void Breath(string name, float side, string operation) =>
        Once(name, 9, (0, Rest), (0.35f, Filled(side)), (0.66f, Filled(side) with { Head = V(0.5f * side, 3f, 0.35f) }), (0.76f, Spat(side)), (1, Rest))
            .Steps(6, 8, 10, 14, 14, 10, 4, 16, 9)
            .On(2, "ChargeEffect")
            .On(6, operation)
            .Plays(1, Growl);

    /// <summary>
    /// The wait is used for two frames in a row before the lunge, and rest for the frame of the
    /// bite. With 16 the windup before frame 5 adds up to 50, with 8 only to 34. Damage, sound and
    /// shake all sit on frame 6, where the jaws close.
    /// </summary>
    void Bite(string name, int wait, int rest) =>
        Once(
                name,
                9,
                (0, Rest),
                (0.38f, Coiled),
                (0.5f, Coiled with { Head = V(0, 2.9f, -0.05f), Mouth = 1 }),
                (0.62f, Lunging),
                (0.75f, Bitten),
                (0.85f, Bitten),
                (1, Rest)
            )
            .Steps(5, 6, 7, wait, wait, 3, rest, 8, 7)
            .On(6, "DoChompDamage")
            .Plays(3, Growl)
            .Plays(6, Chomp)
            .Shake(6, 1);
}
