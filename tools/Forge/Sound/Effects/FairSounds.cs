/*
 * Builds the fairground's sounds as recipes: Compose yields pairs of a name and a Sound, each
 * mixed from voices, struck materials, noise and tones. A sum lays its layers over each other, a
 * factor sets a layer's level and At moves a layer later, so the order of events lies in the At
 * times and not in the order of the terms. Ho and Ratchet hold the two parts that are repeated
 * within a recipe.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Ludvig and the fairground games.</summary>
public sealed class FairSounds : SoundFamily
{
    /// <summary>
    /// An iterator: a recipe runs only when the caller asks for the next pair, and a second
    /// enumeration builds them again. Method calls bind before * and * before +, so a factor
    /// without brackets reaches only its own layer.
    /// </summary>
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // The starts lie 0.16 to 0.2 apart and each Ho voice lasts 0.15, so the syllables stay
        // separate. The pitch sinks from 205 to 150, and the longest wait comes before the last
        // one.
        yield return ("ludvig_laugh", Ho(0, 205) + Ho(0.17, 190) + Ho(0.33, 182) + Ho(0.5, 168) * 1.1 + Ho(0.7, 150) * 0.8);
        // Drive closes the voice's own chain, so the two stamps at 0.16 and 0.34 are added clean
        // beside it.
        yield return (
            "ludvig_angry",
            Voice(Slide.Through((0, 170), (0.1, 235), (0.34, 150)).Wobble(14, 0.05), Eh, Oh, 0.4, 0.95, 0.6).Tremble(24, 0.5).Shape(0.02, 0.24, 0.14).Drive(2.2)
                + (Thump(90, 0.12) * 0.8).At(0.16)
                + (Thump(86, 0.12) * 0.8).At(0.34)
        );
        yield return ("ludvig_cheer", Voice(Slide.Through((0, 190), (0.16, 330), (0.55, 260)), Oo, Ah, 0.62, 0.95, 0.4).Shape(0.03, 0.36, 0.22).Drive(1.4));
        yield return ("chest_drop", Whoosh(1500, 260, 0.24, 2) * 1.4);
        yield return ("chest_thud", Slam(78, 0.16) + Struck(Wood, 210, 0.7) + (Struck(Metal, 620, 0.15) * 0.35).At(0.02));
        yield return ("chest_slide", SoftNoise(0.2, 3).Band((700, 1500, 0.18), 1.2).Shape(0.02, 0.09, 0.09) * 1.6 + Struck(Wood, 380, 0.3) * 0.4);
        yield return ("cushion_coin", Thump(150, 0.06) * 0.5 + Notes(Bell, 0.05, "E6 C6", 0.4) * 0.7);
        yield return ("coin_counts", Notes(Bell, 0.045, "E6 G#6 B6", 0.5));
        yield return (
            "mimic_growl",
            Voice(Slide.Through((0, 150), (0.1, 210), (0.4, 110)), Ah, Eh, 0.42, 0.75, 1).Tremble(33, 0.8).Shape(0.02, 0.22, 0.16).Drive(3)
                + (Struck(Wood, 240, 0.5) * 0.8).At(0.36)
        );
        yield return (
            "arrow_in_wall",
            Struck(Wood, 165, 0.5) + Thump(120, 0.08) + Tone(Triangle, Slide.Through((0, 92)).Wobble(26, 0.2), 0.3).Shape(0.002, 0.05, 0.24) * 0.4
        );
        yield return ("arrows_pile", Debris(Wood, 18, 700, 1700, 0.7, 6) * 1.2);
        yield return ("cart_jump", Whoosh(380, 1500, 0.28, 2) * 1.2 + Debris(Metal, 8, 700, 1900, 0.2, 3) * 0.35 + Struck(Metal, 410, 0.25) * 0.5);
        yield return ("cart_land", (Thump(58, 0.28) * 1.3 + Struck(Metal, 290, 0.5) * 0.8 + Debris(Metal, 16, 500, 2300, 0.4, 4) * 0.5).Drive(1.6));
        // The brackets let one Tremble and one Shape cover both noise and saw, so the two layers
        // flutter and fade as one squeal.
        yield return (
            "cart_swerve",
            (Noise(0.34, 3).Band(3100, 5) * 1.1 + Tone(Saw, (1450, 1720, 0.3), 0.34).Band(1900, 4) * 0.5).Tremble(41, 0.5).Shape(0.02, 0.2, 0.12)
        );
        // The crash enters at 0.95, which is also the length of the falling tone. Change one
        // without the other and the cart lands too early or after a gap.
        yield return (
            "cart_falls",
            Tone(Triangle, Slide.Through((0, 760), (0.9, 170)).Wobble(7, 0.02), 0.95).Shape(0.02, 0.6, 0.3) * 0.7
                + (Thump(50, 0.4) + Debris(Metal, 20, 300, 1500, 0.5, 5) * 0.6).At(0.95)
        );
        yield return ("wrench", (Ratchet(0) + Ratchet(0.07) + Ratchet(0.14)) * 0.8 + (Struck(Metal, 990, 0.6) * 0.9).At(0.24));
        yield return ("streak", Notes(Marimba, 0.055, "G5 C6 E6 G6", 0.7) + (Struck(Bell, 2093, 0.6) * 0.6).At(0.2));
        // Two equal bell strokes and then the tune, in even steps of 0.13: 0, 0.13, 0.26.
        yield return ("game_begins", Struck(Bell, 880, 0.5) + Struck(Bell, 880, 0.5).At(0.13) + Notes(Marimba, 0.07, "C5 G5 C6 G6", 0.8).At(0.26));
        yield return ("game_bonus", Notes(Celesta, 0.045, "C6 F6 A6 C7 F7", 0.8) + Struck(Metal, 2100, 0.3).At(0.2) * 0.4);
        yield return (
            "best_shot",
            (Struck(Wood, 240, 0.8) + Notes(Bell, 0.09, "C6 E6 G6 C7", 0.7).At(0.03) + Whoosh(1500, 7000, 0.5, 1.5).At(0.1)).Room(0.6, 0.12)
        );
        yield return ("prize_chest", Struck(Wood, 320, 0.5) + Whoosh(700, 3400, 0.2).At(0.04) + Struck(Metal, 880, 0.12).At(0.03) * 0.5);
        // The fuse lasts 0.3 and the bang enters at 0.28, so they overlap by 0.02 and no silence
        // falls between them.
        yield return (
            "trick_bomb",
            SoftNoise(0.3, 5).High(4200).Tremble(37, 0.6).Shape(0.01, 0.24, 0.04) * 0.6
                + ((Thump(88, 0.2) + Noise(0.18).Low((2800, 300, 0.15)).Shape(0, 0.02, 0.16)).Drive(2) + Debris(Wood, 10, 400, 1500, 0.3, 4) * 0.4).At(0.28)
        );
        yield return ("prize_coin", Notes(Bell, 0.05, "E6 B6", 0.5) + Struck(Metal, 2500, 0.12) * 0.5);
        yield return ("prize_heart", Thump(74, 0.1) + Thump(74, 0.1).At(0.13) + Notes(Celesta, 0.08, "F5 A5 C6", 0.8).At(0.05));
        yield return ("cart_coin", Struck(Metal, 2500, 0.1) * 0.5 + Notes(Bell, 0.035, "A5 D6", 0.35));
        yield return ("round_next", Notes(Marimba, 0.09, "G5 G5 C6", 0.7) + Struck(Skin, 150, 0.5) + Struck(Skin, 150, 0.5).At(0.18));
        yield return ("letters_drop", Debris(Wood, 9, 420, 1300, 0.5, 8) + Whoosh(900, 300, 0.35, 2) * 0.5);
    }

    /// <summary>
    /// The pitch is the middle of a falling glide: 205 runs from 229.6 down to 180.4 within 0.13.
    /// At comes last, so the shaping is done on the syllable's own time, before it is moved.
    /// </summary>
    static Sound Ho(double when, double pitch) =>
        Voice((pitch * 1.12, pitch * 0.88, 0.13), Oh, Ah, 0.15, 0.92, 0.5).Shape(0.012, 0.07, 0.08).Drive(1.3).At(when);

    /// <summary>
    /// One tooth of the wrench, a metal and a bone click on the same instant; the caller sets the
    /// rhythm through the start time.
    /// </summary>
    static Sound Ratchet(double when) => (Struck(Metal, 1900, 0.06) + Struck(Bone, 1300, 0.3)).At(when);
}
