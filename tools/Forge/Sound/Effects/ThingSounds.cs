/*
 * Builds the sounds of breaking, collecting, eating and opening things as pairs of a name and a
 * mix. Compose yields them lazily and times their layers against each other with At, so changing
 * the length of one layer often means moving the start of the next. Clink, Leaves, Gulp, Crunch
 * and Creak make the parts that several mixes or several moments of one mix need. They keep no
 * state: what differs between two uses comes in through pitch, start, length or seed.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Things along the road that break, open, clink or are drunk.</summary>
public sealed class ThingSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        yield return (
            "break_crate",
            Thump(105, 0.16)
                + Noise(0.08).Low(3500).Shape(0, 0.015, 0.08) * 0.7
                + Debris(Wood, 22, 150, 900, 0.45, 3) * 0.7
                + Crackle((1800, 100, 0.3), 0.35, 4).Band(1500, 0.7) * 0.7
        );
        yield return ("break_pot", Debris(Clay, 24, 520, 3200, 0.42, 5) * 0.7 + Noise(0.05).Band(3200, 0.7).Shape(0, 0.008, 0.05) + Thump(190, 0.07) * 0.6);
        yield return ("break_bush", Leaves(0.38, 7) + Debris(Wood, 4, 420, 900, 0.12, 8) * 0.3);
        yield return ("cut_grass", Crackle((9000, 900, 0.14), 0.16, 9).Band(2300, 1.1) * 1.5 + Struck(Bone, 1100, 0.3) * 0.3);
        yield return ("break_stone", Thump(66, 0.3) * 1.2 + Debris(Stone, 30, 120, 900, 0.7, 5) * 0.8 + Crackle((2400, 60, 0.6), 0.7, 6).Low(1600) * 1.2);
        // Three stages overlap: the wood cracks at 0, the leaves run from 0.25 to 0.75, and the
        // trunk hits at 0.62 while they still rustle. The last bracket gives the slam and its
        // splinters one common start.
        yield return (
            "tree_fall",
            Debris(Wood, 9, 300, 800, 0.35, 11) * 0.5 + Leaves(0.5, 12).At(0.25) * 0.8 + (Slam(58, 0.35) * 1.2 + Debris(Wood, 8, 120, 300, 0.3, 13)).At(0.62)
        );

        // In the three numbered coin sounds the celesta note starts together with the last clink,
        // here at 0.03; move both or they fall apart.
        yield return ("coin_1", Clink(1180, 0.16) * 0.6 + Clink(1480, 0.2).At(0.03) * 0.5 + Struck(Celesta, Pitch.Of("E6"), 0.25).At(0.03));
        yield return ("coin_2", Clink(1760, 0.12) * 0.5 + Clink(1320, 0.22).At(0.07) * 0.6 + Struck(Celesta, Pitch.Of("B5"), 0.25).At(0.07));
        yield return (
            "coin_3",
            Clink(1480, 0.1) * 0.5 + Clink(1870, 0.1).At(0.04) * 0.5 + Clink(2220, 0.16).At(0.08) * 0.5 + Struck(Celesta, Pitch.Of("G6"), 0.2).At(0.08)
        );
        // The bounces come closer together and get weaker: gaps of 0.12 and 0.07, strengths of 1,
        // 0.6 and 0.35.
        yield return ("coin_fall", Clink(1900, 0.2) + Clink(1940, 0.16).At(0.12) * 0.6 + Clink(1970, 0.12).At(0.19) * 0.35);
        // The long B6 enters at 0.1, together with the third note (2 * 0.05).
        yield return ("gem", Notes(Glass, 0.05, "G6 D7 G7", 0.8) + Struck(Glass, Pitch.Of("B6"), 1.1).At(0.1) * 0.5);
        // Each point is a time and a pitch. Repeating 392 at 0.1 holds the tone level, so that it
        // jumps within 0.01 seconds instead of gliding; 587 / 392 is about 1.5, a fifth. The
        // second thump falls on the end of that jump.
        yield return (
            "heart",
            Tone(Sine, Slide.Through((0, 392), (0.1, 392), (0.11, 587), (0.4, 587)), 0.36).Shape(0.01, 0.16, 0.2)
                + Thump(78, 0.12) * 0.5
                + Thump(78, 0.12).At(0.11) * 0.5
        );
        // After the cork, the gulps follow every 0.14 seconds and rise in pitch, as in a bottle
        // that empties.
        yield return (
            "potion",
            Struck(Wood, 900, 0.4) + Tone(Sine, (260, 900, 0.03), 0.04).Shape(0.002, 0.01, 0.03) + Gulp(0.14, 230) + Gulp(0.28, 260) + Gulp(0.42, 300)
        );
        // Each bite has its own seed, so that the three don't sound like one repeated recording.
        yield return ("eat", Crunch(0, 1) + Crunch(0.15, 2) * 0.8 + Crunch(0.29, 3) * 0.6);
        yield return (
            "experience",
            Tone(Sine, (780, 1175, 0.04), 0.07).Shape(0.004, 0.02, 0.05) * 0.6
                + Struck(Celesta, Pitch.Of("D6"), 0.08).At(0.03)
                + Struck(Glass, Pitch.Of("A6"), 0.12).At(0.03) * 0.25
        );
        yield return (
            "droplet_burst",
            Tone(Sine, (240, 900, 0.05), 0.07).Shape(0.003, 0.02, 0.05)
                + Debris(Glass, 9, 1300, 3100, 0.28, 6) * 0.35
                + Noise(0.05).Band(1500, 1).Shape(0.001, 0.01, 0.05) * 0.5
        );
        yield return ("droplet_bounce", Tone(Sine, (310, 620, 0.05), 0.06).Shape(0.002, 0.015, 0.045));
        // The whoosh lasts 0.8 seconds and so lies under all seven notes of 0.1. Both go through
        // the same Room.
        yield return ("secret", (Notes(Celesta, 0.1, "A4 E5 B4 F#5 C5 G5 E6", 0.8) + Whoosh(900, 3500, 0.8, 1) * 0.3).Room(0.8, 0.2));

        // The lid thumps at 0.32, exactly when the creak ends; the whoosh starts just before, to
        // cover the seam.
        yield return (
            "chest_open",
            Creak(0.32, 210, 330) * 0.9
                + Thump(120, 0.1).At(0.32)
                + Whoosh(1200, 6000, 0.5, 2).At(0.3) * 1.2
                + Notes(Celesta, 0.05, "C6 G6 C7 E7", 0.8).At(0.36) * 0.5
        );
        yield return ("chest_land", Slam(84, 0.18) + Struck(Wood, 170, 1.2) + Struck(Metal, 700, 0.1).At(0.03) * 0.4 + Struck(Wood, 210).At(0.12) * 0.4);
        yield return ("creak", Creak(0.6, 260, 430));
        // The slam starts at 0.15, before the creak of 0.16 has ended, which leaves no gap. Room
        // belongs to the slam's bracket only, so the creak stays dry.
        yield return (
            "door_shut",
            Creak(0.16, 240, 200) * 0.5 + (Slam(64, 0.3) + Struck(Wood, 130, 1.4) + Struck(Metal, 480, 0.15) * 0.5).At(0.15).Room(0.5, 0.15)
        );
        // Shape acts on the rumble and the crackle together. The closing blow lies outside that
        // bracket, at 0.95, so it keeps its full force while the rumble fades.
        yield return (
            "gate",
            (SoftNoise(1, 5).Band(260, 1.2).Tremble(17, 0.8) * 1.6 + Crackle(300, 1, 6).Band(700, 3) * 1.5).Shape(0.08, 0.75, 0.2)
                + (Thump(55, 0.35) * 1.3 + Struck(Metal, 190, 0.5)).At(0.95)
        );
        yield return ("splash", FightSounds.Splash(0.5, 520, 4) + Thump(110, 0.14) * 0.5);
        yield return ("plip", Tone(Sine, (620, 1500, 0.05), 0.06).Shape(0.002, 0.02, 0.04));
    }

    /// <summary>A small, thin piece of metal: two tones that are nearly the same make it shimmer.</summary>
    static Sound Clink(double pitch, double ring) => (Struck(Metal, pitch, ring) + Struck(Metal, pitch * 1.013, ring)).Low(7500) * 0.5;

    /// <summary>
    /// The crackle swells from 2500 to 7000 in the first 30 percent and then dies down to 700: for
    /// 0.5 seconds, the peak lies at 0.15. The points scale with the length, so the course stays
    /// the same for a short bush and a long tree.
    /// </summary>
    static Sound Leaves(double seconds, int seed) =>
        Crackle(Slide.Through((0, 2500), (seconds * 0.3, 7000), (seconds, 700)), seconds, seed).Band(4300, 0.6).Shape(0.01, seconds * 0.4, seconds * 0.6) * 1.3;

    /// <summary>
    /// The tone rises to 1.9 times its pitch, from 230 to 437, within 0.07 of its 0.09 seconds. The
    /// noise is centred on three times the pitch and so climbs along from gulp to gulp. Both parts
    /// need the same At.
    /// </summary>
    static Sound Gulp(double when, double pitch) =>
        Tone(Sine, (pitch, pitch * 1.9, 0.07), 0.09).Shape(0.008, 0.04, 0.05).At(when)
        + Noise(0.08, 3).Band(pitch * 3, 5).Shape(0.01, 0.03, 0.05).At(when) * 0.6;

    /// <summary>
    /// The crackle falls from 5200 to 500 within 0.09 seconds, which makes a hard bite with a short
    /// tail.
    /// </summary>
    static Sound Crunch(double when, int seed) => (Crackle((5200, 500, 0.09), 0.11, seed).Band(1900, 0.7) * 1.4 + Thump(180, 0.05) * 0.4).At(when);

    /// <summary>The creak of dry wood that sticks and slips.</summary>
    static Sound Creak(double seconds, double from, double to) =>
        Tone(Saw, Slide.Through((0, 38), (seconds * 0.6, 74), (seconds, 52)).Wobble(9, 0.12), seconds)
            .Band((from * 3, to * 3, seconds), 9)
            .Shape(0.05, seconds * 0.6, seconds * 0.4) * 1.6
        + Crackle(260, seconds, 3).Band((from * 5, to * 5, seconds), 6).Shape(0.04, seconds * 0.6, seconds * 0.4) * 1.2;
}
