/*
 * Gives several bosses a pair of sounds, a call and a fall, that share the same materials so that
 * both are recognised as one creature. Compose yields them pair by pair as the caller reads on.
 * The helpers make single barks, titters and crows, which scale their pitch curves from one given
 * pitch; a recipe strings them together by start time and puts one Room around the result. Falls
 * mostly let pitch or pace sink and place the impact near the end of the voice.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>The calls of some bosses when they see the hero, and the sounds of their deaths.</summary>
public sealed class BossVoices : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // A drunk raider: a hard laugh, and a growl that drops at the end.
        yield return ("raider_call", (Bark(0, 128, 0.16) + Bark(0.2, 142, 0.16) + Bark(0.4, 118, 0.5) * 1.1).Room(0.6, 0.12));
        // The thump and the clang of metal share one At. They come at 1, while the voice of 1.15
        // is still sinking towards 64, so the body lands before the cry has quite ended.
        yield return (
            "raider_fall",
            (
                Voice(Slide.Through((0, 165), (0.15, 198), (1.1, 64)), Ah, Oh, 1.15, 0.82, 0.9).Tremble(31, 0.5).Shape(0.02, 0.6, 0.5).Drive(3.5)
                + (Thump(52, 0.5) + Struck(Metal, 310, 0.8) * 0.25).At(1)
            ).Room(0.8, 0.14)
        );
        // Breath through an empty ribcage, and a distant bell.
        yield return (
            "reaper_call",
            (
                Voice(Slide.Through((0, 96), (0.6, 74), (1.6, 88)), Oo, Ee, 1.6, 0.9, 5).Swell(Slide.Through((0, 0.02), (0.6, 1), (1.2, 0.7), (1.6, 0.01)))
                + Struck(Bell, 196, 1.6) * 0.45
            ).Room(2.2, 0.45)
        );
        // The bell is lower than in the call (147 against 196) and waits until 0.9, halfway
        // through the breath, so it tolls over the fading voice.
        yield return (
            "reaper_fall",
            (
                SoftNoise(1.9, 5).Band(Slide.Through((0, 2600), (0.5, 1500), (1.9, 240)), 2.4).Shape(0.05, 0.9, 0.9) * 2.4
                + Voice(Slide.Through((0, 240), (0.4, 300), (1.9, 70)), Ee, Oo, 1.9, 1, 3).Tremble(7, 0.7).Shape(0.1, 0.8, 1) * 0.7
                + Struck(Bell, 147, 2).At(0.9) * 0.4
            ).Room(2.4, 0.45)
        );
        // A kettle that lets off steam, a horn, and a cheerful driver.
        yield return (
            "mech_call",
            (
                SoftNoise(0.9, 3).High(2600).Shape(0.01, 0.25, 0.6) * 0.9
                + (Tone(Square, 116, 0.45) + Tone(Square, 146, 0.45) * 0.8).Low((500, 2200, 0.1)).Shape(0.02, 0.3, 0.12).At(0.15) * 0.5
                + Chuckle(0.72, 410)
            ).Room(0.7, 0.14)
        );
        // The engine and the steam move in opposite directions: the tone drops to 24 while its
        // filter closes, and the noise filter rises from 1800 to 5200. The final thump comes at
        // 1.4, under the last of both.
        yield return (
            "mech_fall",
            (
                Tone(Saw, Slide.Through((0, 140), (0.3, 210), (1.7, 24)), 1.8).Tremble(23, 0.8).Low(Slide.Through((0, 3000), (1.8, 260))).Shape(0.01, 0.9, 0.8)
                    * 0.6
                + SoftNoise(1.4, 4).High(Slide.Through((0, 1800), (1.4, 5200))).Shape(0.02, 0.5, 0.9).At(0.2) * 0.8
                + Debris(Metal, 26, 160, 1500, 1.3, 7).At(0.5) * 0.45
                + Thump(40, 0.8).At(1.4) * 1.3
            ).Room(1, 0.16)
        );
        // A creature without a mouth: creaking wood and a heartbeat.
        yield return (
            "heart_call",
            (
                Slam(44, 0.35) * 1.3
                + Slam(40, 0.4).At(0.22)
                + Tone(Saw, Slide.Through((0, 52), (0.7, 88), (1.5, 46)).Wobble(9, 0.12), 1.5)
                    .Mouth(Oo, Oh, 1.5, 0.6)
                    .Tremble(19, 0.7)
                    .Shape(0.2, 0.6, 0.6)
                    .At(0.3) * 1.2
            ).Room(1.3, 0.28)
        );
        // The beats come at 0, 0.42, 1.05 and 1.9, so the gaps grow from 0.42 to 0.63 to 0.85
        // while the pitch sinks from 46 to 32: the heart slows down and stops.
        yield return (
            "heart_fall",
            (
                Slam(46, 0.4) * 1.4
                + Slam(43, 0.4).At(0.42) * 1.2
                + Slam(38, 0.5).At(1.05)
                + Thump(32, 0.8).At(1.9) * 0.8
                + Tone(Saw, Slide.Through((0, 110), (0.4, 132), (2, 30)).Wobble(13, 0.2), 2).Mouth(Oh, Oo, 2, 0.55).Tremble(24, 0.8).Shape(0.05, 1, 0.9)
                + Debris(Wood, 30, 120, 800, 1.7, 9).At(0.3) * 0.6
            ).Room(1.5, 0.28)
        );
        // A very large voice inside an iron helmet, and a chain.
        yield return (
            "hulk_call",
            (
                Voice(Slide.Through((0, 46), (0.3, 78), (1, 58), (1.5, 40)), Oo, Ah, 1.5, 0.5, 1.2)
                    .Tremble(15, 0.5)
                    .Shape(0.08, 0.7, 0.6)
                    .Drive(4)
                    .Band(420, 0.4)
                + Debris(Metal, 14, 500, 1900, 0.8, 3) * 0.3
            ).Room(1.2, 0.2)
        );
        yield return (
            "hulk_fall",
            (
                Voice(Slide.Through((0, 92), (0.35, 108), (1.8, 30)), Ah, Oo, 1.9, 0.5, 1.4).Tremble(12, 0.6).Shape(0.05, 0.9, 0.9).Drive(4).Band(380, 0.4)
                + Debris(Metal, 40, 260, 2100, 1.6, 8).At(0.6) * 0.5
                + Thump(34, 1).At(1.5) * 1.5
            ).Room(1.4, 0.2)
        );
        // A proud bird: three rising notes when it calls, falling ones when it dies.
        yield return ("duelist_call", (Crow(0, 520, 0.12) + Crow(0.15, 640, 0.12) + Crow(0.3, 860, 0.45) * 1.1).Room(0.7, 0.16));
        // The cries start at 0, 0.32 and 0.62, each just after the one before has ended (0.3 and
        // 0.58). The metal rings at 1, during the last cry, which runs until 1.22.
        yield return (
            "duelist_fall",
            (Crow(0, 980, 0.3) + Crow(0.32, 720, 0.26) * 0.9 + Crow(0.62, 500, 0.6) * 0.8 + Struck(Metal, 1250, 1.4).At(1) * 0.3).Room(0.8, 0.16)
        );
    }

    /// <summary>
    /// The pitch drops from 1.2 to 0.8 times the given one over the whole length, so a long bark
    /// falls more slowly: 118 goes from 141.6 to 94.4 in 0.5.
    /// </summary>
    static Sound Bark(double when, double pitch, double seconds) =>
        Voice((pitch * 1.2, pitch * 0.8, seconds), Ah, Oh, seconds, 0.82, 1.1).Tremble(37, 0.4).Shape(0.01, seconds * 0.5, seconds * 0.5).Drive(3).At(when);

    /// <summary>
    /// The titters are timed from 0 and then delayed together, so a chuckle at 0.72 has its second
    /// titter at 0.82. The last is the highest, which keeps it cheerful.
    /// </summary>
    static Sound Chuckle(double when, double pitch) =>
        (Titter(0, pitch) + Titter(0.1, pitch * 1.12) + Titter(0.2, pitch * 0.96) + Titter(0.31, pitch * 1.2)).At(when) * 0.8;

    static Sound Titter(double when, double pitch) => Voice((pitch, pitch * 1.25, 0.07), Ee, Eh, 0.09, 1.2, 0.5).Shape(0.006, 0.05, 0.04).At(when);

    /// <summary>
    /// The peak comes at 30 percent of the length, so short and long crows have the same contour.
    /// For 520 and 0.12, the pitch goes from 442 to 520 at 0.036 and down to 364.
    /// </summary>
    static Sound Crow(double when, double pitch, double seconds) =>
        Voice(Slide.Through((0, pitch * 0.85), (seconds * 0.3, pitch), (seconds, pitch * 0.7)).Wobble(27, 0.05), Eh, Ah, seconds, 1.3, 0.8)
            .Tremble(71, 0.5)
            .Shape(0.01, seconds * 0.55, seconds * 0.45)
            .Drive(2)
            .At(when);
}
