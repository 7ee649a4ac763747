/*
 * Mixes the boss sounds from synthesised voices, noise, tones and debris. Compose is an iterator
 * that yields name and sound in pairs and passes on those of Voices halfway through, so a sound is
 * built only when the caller asks for it. The small helpers at the end each make one syllable or
 * call at a given time and pitch; laughs, horns and bird calls are sums of them, mostly with one
 * Room around the sum so that the parts share the same reverberation.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Sounds of bosses: low, slow and with reverberation.</summary>
public sealed class BossSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // The second roar follows the first about one and a half times higher (93 against 62, 171
        // against 118) and quieter. Both curves have their points at the same times, so the voices
        // rise and fall as one throat; a point moved in one must be moved in the other.
        yield return (
            "boss_roar",
            (
                Roar(Slide.Through((0, 62), (0.25, 118), (0.9, 96), (1.5, 48)), 1.5, 0.62)
                + Roar(Slide.Through((0, 93), (0.25, 171), (0.9, 139), (1.5, 70)), 1.5, 0.75) * 0.6
            ).Room(1.2, 0.18)
        );
        yield return (
            "boss_slam",
            (
                (Thump(45, 0.7) * 1.5 + Noise(0.4).Low((4200, 160, 0.35)).Shape(0, 0.04, 0.36) * 1.4).Drive(2.6)
                + Debris(Stone, 30, 80, 480, 0.9, 4).At(0.05) * 0.35
            ).Room(0.9, 0.12)
        );
        yield return (
            "boss_step",
            (Slam(56, 0.3) * 1.3 + Noise(0.12).Low((1800, 200, 0.1)).Shape(0, 0.02, 0.1) * 0.9).Drive(2) + Debris(Stone, 8, 180, 700, 0.2, 8) * 0.4
        );
        // The filter closes from 6000 to 260 by 1.9, the time at which the pitch reaches 34, so
        // the voice darkens as it sinks. The body hits the ground at 1.5, before the roar of 2 is
        // over.
        yield return (
            "boss_death",
            (
                Roar(Slide.Through((0, 150), (0.25, 190), (1.9, 34)), 2, 0.7).Low(Slide.Through((0, 6000), (0.5, 3500), (1.9, 260)))
                + Debris(Stone, 40, 70, 420, 1.6, 5).At(0.6) * 0.25
                + (Thump(36, 0.9) * 1.6).At(1.5)
            ).Room(1.5, 0.2)
        );
        yield return (
            "boss_groan",
            (Voice(Slide.Through((0, 88), (0.2, 104), (0.8, 58)), Oh, Oo, 0.85, 0.72, 0.7).Shape(0.05, 0.35, 0.42).Drive(2)).Room(0.6, 0.12)
        );
        // Each syllable lasts 0.1 and the starts are at least 0.11 apart, so they stay separate.
        // The uneven pitches make it a laugh and not a scale.
        yield return ("goblin_laugh", Hee(0, 330) + Hee(0.11, 390) + Hee(0.22, 350) + Hee(0.33, 420) + Hee(0.45, 300));
        // An iterator cannot yield a sequence in one go, so the entries are handed on one by one,
        // and they too are built only on demand.
        foreach (var voice in Voices())
            yield return voice;
        yield return ("warning", (Horn(0) + Horn(0.34)).Room(0.6, 0.15));
        // Both layers last 1.9 and Looped works on their sum. Keep the lengths equal, or one layer
        // drops out before the end of the loop.
        yield return ("tunnel_loop", (SoftNoise(1.9, 6).Band(240, 0.9).Tremble(13, 0.8) * 2 + Crackle(240, 1.9, 5).Low(1600) * 2.2).Looped(0.3));
        // Unlike Shape, Swell here follows a single rise from nearly nothing to its highest level
        // at 0.85, close to the end at 0.9, so the breath breaks off at its loudest.
        yield return (
            "inhale",
            SoftNoise(0.9, 4).Band((500, 2300, 0.85), 1.5).Swell((0.03, 1, 0.85)) * 2 + Voice(70, Oo, Ah, 0.9, 0.7, 2).Swell((0.02, 0.5, 0.85))
        );
        yield return (
            "vomit",
            Voice(Slide.Through((0, 92), (0.3, 128), (0.8, 70)).Wobble(13, 0.12), Oh, Eh, 0.85, 0.75, 1.4).Tremble(17, 0.8).Shape(0.03, 0.45, 0.35).Drive(2.5)
                * 0.8
                + MagicSounds.Bubbles(0.8, 24, 190, 620, 6) * 0.7
        );
        yield return ("birds", Caw(0, 620) + Caw(0.26, 560) + Caw(0.43, 690) * 0.7 + Caw(0.72, 600) * 0.8);
        yield return (
            "wolf",
            Tone(Triangle, Slide.Through((0, 310), (0.3, 560), (0.9, 590), (1.3, 400)).Wobble(5, 0.012), 1.3).Shape(0.12, 0.7, 0.5).Room(1, 0.25)
        );
        // The same syllable as the goblin's, but falling steadily from 470 to 350 with gaps that
        // widen from 0.13 to 0.15, so it fades away instead of cackling.
        yield return ("elf_laugh", (Hee(0, 470) + Hee(0.13, 440) * 1.1 + Hee(0.27, 400) + Hee(0.42, 350) * 0.8).Room(0.9, 0.2));
        yield return (
            "croak",
            Voice(Slide.Through((0, 74), (0.12, 112), (0.5, 62)).Wobble(19, 0.1), Oh, Ah, 0.55, 0.8, 1.2).Tremble(38, 0.9).Shape(0.01, 0.3, 0.22).Drive(3)
                + MagicSounds.Bubbles(0.4, 10, 160, 420, 5) * 0.4
        );
        yield return (
            "root_creak",
            (
                Tone(Saw, Slide.Through((0, 70), (0.5, 150), (0.9, 90)).Wobble(31, 0.25), 0.9).Band((420, 1100, 0.7), 2).Tremble(27, 0.9).Shape(0.03, 0.5, 0.3)
                    * 0.9
                + Debris(Wood, 26, 160, 900, 0.8, 6) * 0.7
                + Thump(48, 0.4)
            ).Drive(2)
        );
    }

    /// <summary>Bosses with more sounds than a roar.</summary>
    static IEnumerable<(string, Sound)> Voices()
    {
        yield return ("queen_laugh", (Ho(0, 236) + Ho(0.17, 262) + Ho(0.33, 248) + Ho(0.5, 290) * 1.1 + Ho(0.72, 205) * 1.2).Room(0.8, 0.15));
        yield return (
            "queen_groan",
            Voice(Slide.Through((0, 232), (0.18, 268), (0.7, 148)), Eh, Oo, 0.75, 0.7, 0.5).Shape(0.04, 0.35, 0.32).Drive(1.8).Room(0.6, 0.12)
        );
        // The upper roar keeps to three times the pitch of the lower one (92 and 276, 74 and 222,
        // 36 and 108), so it strengthens an overtone and is not heard as a second animal.
        yield return (
            "dragon_roar",
            (
                Roar(Slide.Through((0, 48), (0.35, 92), (1.2, 74), (1.9, 36)), 1.9, 0.5)
                + Roar(Slide.Through((0, 145), (0.35, 276), (1.2, 222), (1.9, 108)), 1.9, 0.9) * 0.4
                + Crackle(160, 1.7, 5).Band(900, 1).Swell((0.05, 1, 1.7)) * 0.8
            ).Room(1.6, 0.25)
        );
        yield return (
            "dragon_growl",
            Voice(Slide.Through((0, 44), (0.5, 58), (1.1, 38)), Oo, Oh, 1.15, 0.5, 1.6).Tremble(17, 0.85).Shape(0.15, 0.5, 0.5).Drive(4).Room(1, 0.15)
        );
        // The hisses overlap the laugh at both ends: the first runs until 0.2 while the laugh
        // starts at 0.16, and the second starts at 0.62, before the last syllable ends at 0.66.
        yield return (
            "naga_laugh",
            (Sss(0, 0.2) * 0.5 + Hee(0.16, 300) + Hee(0.29, 272) + Hee(0.42, 288) + Hee(0.56, 244) + Sss(0.62, 0.5) * 0.6).Room(0.8, 0.18)
        );
        yield return (
            "naga_death",
            (
                Voice(Slide.Through((0, 310), (0.25, 420), (1.5, 92)), Ee, Oh, 1.6, 0.85, 1).Tremble(21, 0.5).Shape(0.03, 0.8, 0.75).Drive(2.5)
                + Sss(0.5, 1.2) * 0.8
            ).Room(1.2, 0.2)
        );
        // The voices are a fifth apart throughout (82 and 123, 92 and 138, 66 and 99) but form
        // different vowels. Shape and Room follow the sum, so both fade together.
        yield return (
            "necro_voice",
            (
                Voice(Slide.Through((0, 82), (0.3, 92), (0.9, 66)), Oh, Ee, 0.95, 0.78, 2.6).Tremble(6, 0.4)
                + Voice(Slide.Through((0, 123), (0.3, 138), (0.9, 99)), Oo, Eh, 0.95, 0.9, 3) * 0.5
            )
                .Shape(0.1, 0.45, 0.4)
                .Room(1.6, 0.4)
        );
        yield return (
            "necro_death",
            (
                Voice(Slide.Through((0, 190), (0.4, 230), (1.9, 48)), Ah, Oo, 2, 0.8, 2.4).Tremble(9, 0.6).Shape(0.08, 0.9, 1)
                + Debris(Bone, 34, 300, 1500, 1.5, 5).At(0.5) * 0.6
            ).Room(1.8, 0.4)
        );
        yield return (
            "basilisk_groan",
            (
                Voice(Slide.Through((0, 64), (0.25, 96), (0.9, 52)), Eh, Ah, 0.95, 0.6, 1.4).Tremble(34, 0.9).Shape(0.04, 0.45, 0.4).Drive(3)
                + Sss(0.1, 0.8) * 0.5
            ).Room(0.8, 0.15)
        );
        yield return (
            "patchtooth_yell",
            (
                Voice(Slide.Through((0, 150), (0.12, 245), (0.5, 262), (0.8, 170)), Oh, Ah, 0.85, 0.92, 0.9).Tremble(24, 0.35).Shape(0.02, 0.5, 0.3).Drive(3)
            ).Room(0.7, 0.12)
        );
    }

    /// <summary>
    /// The pitch falls through the syllable, from 1.15 to 0.8 times the given one: 200 runs from
    /// 230 to 160. Hee rises instead, which makes it the lighter laugh.
    /// </summary>
    static Sound Ho(double when, double pitch) =>
        Voice((pitch * 1.15, pitch * 0.8, 0.14), Oh, Ah, 0.16, 0.78, 0.5).Shape(0.012, 0.07, 0.08).Drive(1.4).At(when);

    /// <summary>
    /// The last two Shape times grow with the length, while the first stays at 0.04, so a long hiss
    /// starts as sharply as a short one. For 0.8 they are 0.4 and 0.36.
    /// </summary>
    static Sound Sss(double when, double seconds) => SoftNoise(seconds, 4).High((3400, 5200, seconds), 1.4).Shape(0.04, seconds * 0.5, seconds * 0.45).At(when);

    static Sound Roar(Slide pitch, double seconds, double size) =>
        Voice(pitch, Oh, Ah, seconds, size, 2).Tremble(29, 0.6).Shape(0.08, seconds * 0.5, seconds * 0.5).Drive(5);

    static Sound Hee(double when, double pitch) => Voice((pitch, pitch * 1.3, 0.08), Ee, Eh, 0.1, 1.15, 0.4).Shape(0.006, 0.05, 0.05).At(when);

    /// <summary>
    /// Two tones about a fifth apart slide up into place within 0.05. The steady one at 176.5 lies
    /// just above the 175 that the lower reaches, and this slight mistuning roughens the horn. Each
    /// blast lasts 0.3, so two that start 0.34 apart stay separate.
    /// </summary>
    static Sound Horn(double when) =>
        (
            (Tone(Saw, (168, 175, 0.05), 0.3) + Tone(Saw, (251, 262, 0.05), 0.3) * 0.8 + Tone(Saw, 176.5, 0.3)).Low((700, 2600, 0.08)).Shape(0.02, 0.2, 0.1)
            * 0.5
        ).At(when);

    /// <summary>
    /// The times of the curve are fixed and only its heights follow the pitch: 600 rises to 690 at
    /// 0.06 and drops to 480 at 0.2.
    /// </summary>
    static Sound Caw(double when, double pitch) =>
        Voice(Slide.Through((0, pitch), (0.06, pitch * 1.15), (0.2, pitch * 0.8)), Ah, Eh, 0.2, 1.35, 2)
            .Tremble(62, 0.7)
            .Shape(0.01, 0.09, 0.1)
            .Drive(3)
            .At(when);
}
