/*
 * Composes the sounds of elements, spells, charging, special powers and revival as named recipes.
 * Compose yields them lazily; larger ones are built in stages, with a rush or hiss first and the
 * main event moved behind it by At, and often one Drive or Room around the whole. Chord and Power
 * stack sustained tones, Tweet gives a bird-like chirp, and Bubbles scatters many small tones from
 * seeded dice. Bubbles is also used by the place sounds, and the last recipe borrows its cloud
 * from FightSounds, so those two methods tie the classes together.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Elements and powers. Each element has its own material: fire breathes, ice splinters, lightning tears, poison bubbles.</summary>
public sealed class MagicSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // The debris stays outside Drive and enters at 0.12, so the stones are heard as falling
        // after the blast and not as part of its roar.
        yield return (
            "explosion",
            (Noise(0.9, 2).Low((5200, 110, 0.7)).Shape(0.001, 0.05, 0.85) * 1.2 + Thump(46, 0.6) * 1.6).Drive(2.4)
                + Debris(Stone, 14, 130, 600, 0.7, 3).At(0.12) * 0.2
        );
        // The fuse is 0.26 long and the blast enters at 0.24, a short overlap that leaves no hole
        // before the bang. Drive works on the blast alone.
        yield return (
            "bomb",
            SoftNoise(0.26, 3).High(3800).Tremble(41, 0.5).Shape(0.01, 0.2, 0.05) * 0.7
                + (Slam(70, 0.3) * 1.5 + Noise(0.3).Low((3000, 200, 0.2)).Shape(0, 0.03, 0.28)).Drive(2.5).At(0.24)
        );
        yield return (
            "fire",
            SoftNoise(0.6, 4).Low(Slide.Through((0, 300), (0.1, 2600), (0.6, 350))).Shape(0.03, 0.12, 0.5) * 2
                + Crackle((250, 60, 0.6), 0.65, 5).High(1800) * 1.3
        );
        yield return ("fire_loop", (SoftNoise(2.6, 6).Band(430, 0.6).Tremble(5.3, 0.35) + Crackle(46, 2.6, 7).Band(2600, 0.6) * 3).Looped(0.4));
        yield return (
            "fireball",
            Whoosh(220, 1500, 0.4, 0.8) * 2 + Tone(Saw, (240, 95, 0.35), 0.36).Low(700).Shape(0.01, 0.08, 0.28) * 0.5 + Crackle(160, 0.4, 3).High(2000) * 0.8
        );
        yield return (
            "ice",
            Debris(Glass, 20, 2100, 7600, 0.4, 4) * 0.6
                + Noise(0.12).High((4000, 8500, 0.12)).Shape(0.002, 0.03, 0.1) * 0.5
                + Struck(Glass, 1320, 0.8).At(0.03) * 0.6
        );
        yield return ("ice_shatter", Thump(160, 0.08) + Debris(Glass, 44, 1100, 6800, 0.8, 9) * 0.7 + Noise(0.06).High(2500).Shape(0, 0.01, 0.06));
        yield return (
            "lightning",
            (
                Crackle(Slide.Through((0, 9000), (0.05, 2500), (0.12, 8000), (0.3, 300)), 0.34, 5).High(900) * 1.6
                + Tone(Saw, Slide.Through((0, 1900), (0.04, 160), (0.09, 1100), (0.2, 70)), 0.26).Shape(0, 0.06, 0.2) * 0.6
            ).Drive(3)
        );
        // A sharp crack of 0.3 and a rumble of 2.2 start together; the crack ends first and leaves
        // the rumble rolling. Room surrounds both, so they seem to come from the same distance.
        yield return (
            "thunder",
            (Crackle((4000, 300, 0.25), 0.3, 8).High(500) * 0.6 + SoftNoise(2.2, 9).Band((420, 110, 1.8), 0.7).Tremble(3.1, 0.6).Shape(0.03, 0.3, 2) * 3).Room(
                1.4,
                0.2
            )
        );
        yield return ("poison", Bubbles(0.7, 26, 240, 900, 5) + SoftNoise(0.6, 4).High(3600).Shape(0.05, 0.15, 0.4) * 0.35);
        yield return (
            "earth",
            (SoftNoise(0.9, 5).Band(190, 0.8).Tremble(19, 0.6).Shape(0.04, 0.35, 0.5) * 4).Drive(1.5) + Debris(Stone, 26, 90, 520, 0.8, 6) * 0.7
        );
        yield return ("wind", SoftNoise(0.9, 7).Band(Slide.Through((0, 450), (0.15, 1150), (0.9, 420)), 4).Shape(0.06, 0.3, 0.5));
        // The curve starts and ends at 420, and its last point lies at 4.4, the length of the
        // noise. With unequal ends the wind would jump in pitch each time the loop comes round.
        yield return (
            "wind_loop",
            (SoftNoise(4.4, 8).Band(Slide.Through((0, 420), (1.2, 900), (2.1, 560), (3.1, 1100), (4.4, 420)), 5) + SoftNoise(4.4, 9).High(4200) * 0.18).Looped(
                0.6
            )
        );
        yield return (
            "light",
            (Chord("C5 G5 D6 E6", 1.1, 0.12) + Notes(Celesta, 0.06, "E7 C7 G6 E6", 0.7) * 0.3 + Whoosh(3000, 8000, 0.7, 1.5) * 0.5).Room(0.9, 0.2)
        );
        // The two saws lie 5.5 apart at the start and 2.5 at the end, so their beating slows down
        // while they sink. Shape and Room stand outside the brackets and fade saws and voice as
        // one.
        yield return (
            "dark",
            (
                Tone(Saw, (92, 62, 0.9), 0.95).Low((1100, 240, 0.8), 3)
                + Tone(Saw, (97.5, 64.5, 0.9), 0.95).Low((900, 220, 0.8), 3)
                + Voice(110, Oo, Oh, 0.95, 0.7, 1.5) * 0.6
            )
                .Shape(0.08, 0.3, 0.6)
                .Room(0.8, 0.2)
        );
        yield return (
            "beam",
            (Bent((320, 345, 0.7), 2.01, (2.5, 1.4, 0.7), 0.75) * 0.7 + Bent(643, 1.5, 1.2, 0.75) * 0.4).Tremble(31, 0.4).Shape(0.03, 0.4, 0.32)
        );
        yield return (
            "ghost",
            (
                Tone(Sine, Slide.Through((0, 620), (0.25, 880), (0.8, 410)).Wobble(6.5, 0.03), 0.85).Shape(0.12, 0.3, 0.42)
                + SoftNoise(0.8, 3).Band((1100, 700, 0.8), 8).Shape(0.15, 0.2, 0.4) * 2
            ).Room(1, 0.3)
        );
        // Away and back: the first tone falls from 1800 to 190 in 0.2, and at 0.2 the second
        // begins its climb from 230 to 2100.
        yield return (
            "teleport",
            Tone(Sine, (1800, 190, 0.2), 0.22).Tremble(44, 0.6).Shape(0.004, 0.12, 0.09)
                + Tone(Sine, (230, 2100, 0.16), 0.18).Tremble(52, 0.6).Shape(0.02, 0.11, 0.05).At(0.2)
        );
        yield return ("spell", Whoosh(700, 3400, 0.3, 2.5) * 1.4 + Bent((440, 880, 0.2), 1.5, (2, 0.3, 0.3), 0.34).Shape(0.02, 0.08, 0.24) * 0.6);

        yield return ("heal", (Notes(Harp, 0.07, "C5 E5 G5 B5 D6 G6", 0.6) + Chord("C5 E5 G5", 0.9, 0.15) * 0.6).Room(0.7, 0.15));
        // Both saws double their pitch over 0.28, 196 to 392 and 294 to 588, so they stay a fifth
        // apart all the way. The bell at 0.27 crowns the end of the climb, an octave above the
        // upper saw.
        yield return (
            "buff",
            Tone(Saw, (196, 392, 0.28), 0.5).Low((600, 4200, 0.3), 1.5).Shape(0.03, 0.25, 0.22) * 0.5
                + Tone(Saw, (294, 588, 0.28), 0.5).Low((600, 4200, 0.3)).Shape(0.03, 0.25, 0.22) * 0.4
                + Struck(Bell, 1175, 0.5).At(0.27) * 0.5
        );
        // The two squares keep a ratio of about 1.41, a tritone, from start (466 and 330) to end
        // (185 and 131), and they share one wobble. Change one pitch alone and the sour interval
        // drifts away.
        yield return (
            "debuff",
            Tone(Square, Slide.Through((0, 466), (0.5, 185)).Wobble(11, 0.05), 0.55).Low((2200, 500, 0.5)).Shape(0.01, 0.25, 0.28)
                + Tone(Square, Slide.Through((0, 330), (0.5, 131)).Wobble(11, 0.05), 0.55).Low(1200).Shape(0.01, 0.25, 0.28) * 0.7
        );
        // Chirps come every 0.17 and last 0.13, so 0.04 of quiet parts them. The two pitches take
        // turns.
        yield return ("stun", Tweet(0, 1900) + Tweet(0.17, 2250) + Tweet(0.34, 1900) + Tweet(0.51, 2250) + Struck(Wood, 330));
        yield return ("barrier", Bent((170, 340, 0.25), 2, (0.5, 3, 0.25), 0.7).Shape(0.05, 0.2, 0.42) * 0.7 + Struck(Glass, 523, 1.4).At(0.2) * 0.8);

        // Each rate runs through whole cycles in the 1 second passed to Endless: 110, 220 and 660
        // for the tones, 9 and 18 for the trembles. A rate such as 110.5 would end in the middle
        // of a cycle and break the seam.
        yield return (
            "charge_loop",
            (Tone(Saw, 110, 1.1).Low(900, 3).Tremble(9, 0.5) * 0.6 + Tone(Triangle, 220, 1.1) * 0.4 + Tone(Sine, 660, 1.1).Tremble(18, 0.8) * 0.25).Endless(1)
        );
        yield return ("charge_step", Struck(Glass, Pitch.Of("D6"), 0.5) + Tone(Triangle, (440, 587, 0.04), 0.12).Shape(0.003, 0.05, 0.06) * 0.6);
        // The sine starts at 587, where the glide of the charge step ends, and climbs an octave to
        // 1175, so the last step and this signal follow on from each other.
        yield return (
            "charge_ready",
            Struck(Glass, Pitch.Of("A6"), 0.8) + Struck(Glass, Pitch.Of("D7"), 0.8).At(0.05) + Tone(Sine, (587, 1175, 0.08), 0.3).Shape(0.01, 0.06, 0.22) * 0.6
        );
        yield return (
            "special_release",
            (
                Whoosh(240, 4400, 0.38, 0.8) * 2.4
                + Thump(62, 0.34) * 1.2
                + Tone(Saw, (880, 147, 0.22), 0.34).Low((5000, 500, 0.3)).Shape(0.002, 0.05, 0.28) * 0.5
            ).Drive(1.7)
        );
        yield return ("super_ready", (Notes(Celesta, 0.05, "D5 A5 D6 F#6 A6") + Chord("D5 A5 F#6", 0.8, 0.05).At(0.2)).Room(0.6, 0.15));
        // The rush would last 0.55 but is cut at 0.3, exactly where the blow enters. The cut and
        // the At time belong together: a longer rush would run on under the blow and weaken it.
        yield return (
            "super_start",
            (
                Whoosh(160, 3800, 0.55, 1).For(0.3) * 2
                + (Thump(50, 0.6) * 1.6 + Noise(0.5).Low((8000, 300, 0.4)).Shape(0, 0.04, 0.45) * 0.7 + Power(0.9)).At(0.3)
            )
                .Drive(1.8)
                .Room(0.8, 0.12)
        );
        yield return ("super_end", Tone(Saw, (392, 98, 0.5), 0.55).Low((3200, 200, 0.5)).Shape(0.005, 0.2, 0.34) * 0.6 + Whoosh(300, 1500, 0.55, 1) * 1.4);
        yield return (
            "level_up",
            (Notes(Marimba, 0.07, "G4 C5 E5 G5 C6") * 0.8 + Power(0.9).At(0.3) * 0.8 + Notes(Celesta, 0.07, "C6 E6 G6 C7 E7", 0.9).At(0.32) * 0.5).Room(
                0.7,
                0.12
            )
        );

        yield return (
            "ember",
            (Crackle(Slide.Through((0, 60), (0.5, 900), (1.3, 60)), 1.3, 6).High(2300) * 0.7 + Chord("A4 E5 B5 E6", 1.3, 0.35) * 0.8).Room(0.8, 0.2)
        );
        yield return (
            "ember_ignite",
            SoftNoise(0.7, 5).Low(Slide.Through((0, 200), (0.14, 4200), (0.7, 400))).Shape(0.1, 0.08, 0.5) * 2
                + Notes(Celesta, 0.07, "E5 A5 C#6 E6 A6", 1.1).At(0.12) * 0.8
        );
        // The rush is cut at 0.5 and the chord enters at 0.45, so here the two overlap a little
        // and the chord grows out of the rush.
        yield return (
            "revive",
            (
                Whoosh(300, 5000, 0.9, 1.2).For(0.5) * 1.4
                + (Chord("D4 A4 D5 F#5 A5", 1.5, 0.02) + Notes(Harp, 0.06, "D5 F#5 A5 D6 F#6 A6", 0.7) * 0.7 + Thump(58, 0.4) * 0.6).At(0.45)
            ).Room(1.1, 0.2)
        );
        yield return ("poof", FightSounds.Poof(0.36));
    }

    /// <summary>
    /// Each note is a wobbling triangle with a sine 0.4 percent above it, which beats slowly. The
    /// wobble rate grows with the place in the list, 4.6, 4.9, 5.2 and so on, so the notes do not
    /// sway in step. The three Shape times add up to the full length: 1.1 seconds with a rise of
    /// 0.12 give 0.12, 0.22 and 0.76. The rise has to stay below 0.8 of the length, or the last
    /// time turns negative.
    /// </summary>
    static Sound Chord(string notes, double seconds, double rise) =>
        notes
            .Split(' ')
            .Select(
                (note, i) =>
                    (
                        Tone(Triangle, Slide.Through((0, Pitch.Of(note))).Wobble(4.6 + 0.3 * i, 0.003), seconds) + Tone(Sine, Pitch.Of(note) * 1.004, seconds)
                    ).Shape(rise, seconds * 0.2, seconds * 0.8 - rise)
            )
            .Aggregate((a, b) => a + b) * 0.22;

    /// <summary>
    /// Only roots and fifths of C over two octaves, with no third, so the chord is neither major
    /// nor minor. 392.9 lies 0.9 above twice 196, which sets up a slow beat between those two saws.
    /// </summary>
    static Sound Power(double seconds) =>
        new[] { 130.8, 196, 261.6, 392.9, 523.3 }
            .Select(pitch => Tone(Saw, pitch, seconds).Low((4200, 700, seconds)).Shape(0.004, seconds * 0.25, seconds * 0.7))
            .Aggregate((a, b) => a + b) * 0.2;

    /// <summary>
    /// A quick hook up and down: 1900 jumps to 2565 at 0.05 and ends at 1805. The curve's times are
    /// fixed and fit the tone of 0.13.
    /// </summary>
    static Sound Tweet(double when, double pitch) =>
        Tone(Sine, Slide.Through((0, pitch), (0.05, pitch * 1.35), (0.12, pitch * 0.95)), 0.13).Shape(0.01, 0.07, 0.05).At(when) * 0.7;

    /// <summary>
    /// Low has to be above zero, since it is a divisor. A count of zero gives plain silence of the
    /// asked length. Below 0.08 seconds the range of start times turns negative.
    /// </summary>
    public static Sound Bubbles(double seconds, int count, double low, double high, int seed)
    {
        // The draws are taken in a fixed order for each bubble: pitch, length, level, start.
        // Reordering them or adding one gives every later bubble other values, and so changes the
        // sound for a known seed.
        var dice = new Dice(seed);
        var sum = Silence(seconds);
        for (var i = 0; i < count; i++)
        {
            // Spreads pitches evenly by interval and not by frequency, so the low ones are not
            // crowded out. Between 240 and 900 a roll of 0.5 gives about 465, not the plain middle
            // of 570.
            var pitch = low * Math.Pow(high / low, dice.Roll());
            var length = dice.Between(0.03, 0.07);
            // The start range stops 0.08 before the end and the longest bubble is about 0.07, so
            // even the last one fits into the length.
            sum += (Tone(Sine, (pitch, pitch * 1.8, length), length).Shape(0.005, length * 0.4, length * 0.6) * dice.Between(0.3, 0.8)).At(
                dice.Roll() * (seconds - 0.08)
            );
        }

        return sum;
    }
}
