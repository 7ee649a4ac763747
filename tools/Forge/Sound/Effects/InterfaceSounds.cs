/*
 * Composes the sounds of buttons, windows, counters, purchases and rewards as named recipes.
 * Compose yields them lazily, and most pair a dry knock or click with a short run of notes, rising
 * for yes, open and gain, falling for back and close. Buzz, Coin and Chord build the parts that
 * need more than one call or come back in several recipes. They keep no state, so recipes can be
 * reordered or changed one at a time.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Wood and small bells, all in C without half tones, so that they always sound well together.</summary>
public sealed class InterfaceSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        yield return ("button_press", Struck(Wood, 640, 0.7) + Thump(210, 0.07) * 0.7);
        yield return ("button_yes", Struck(Wood, 700, 0.5) * 0.6 + Notes(Marimba, 0.075, "G5 C6", 0.6));
        yield return ("button_back", Struck(Wood, 480, 0.6) * 0.6 + Notes(Marimba, 0.085, "A4 E4", 0.6));
        // The first buzz lasts 0.09 and the second starts at 0.13, so a gap of 0.04 keeps them
        // apart as a short and a long one.
        yield return ("refuse", Buzz(0.09) + Buzz(0.17).At(0.13));
        yield return ("select", Struck(Celesta, Pitch.Of("E6"), 0.25) + Struck(Wood, 1250, 0.35) * 0.5);
        yield return ("tab_switch", Struck(Wood, 960, 0.5) + Whoosh(1500, 4200, 0.11) * 1.5);
        yield return ("window_open", Whoosh(420, 2600, 0.24, peak: 0.2) * 1.4 + Notes(Marimba, 0.06, "C5 G5 C6", 0.8).At(0.02) * 0.7);
        // Backwards turns the rising whoosh round, so it is heard falling from 1500 to 320, in the
        // same direction as the notes.
        yield return ("window_close", Whoosh(320, 1500, 0.2).Backwards() * 1.6 + Notes(Marimba, 0.06, "G4 C4", 0.6) * 0.7);
        yield return ("page_slide", Whoosh(600, 2700, 0.26, 0.9, peak: 0.2));
        yield return ("paper", Crackle(Slide.Through((0, 300), (0.08, 2600), (0.3, 500)), 0.34, 3).Band(3600, 1.2) + Whoosh(2500, 5200, 0.32, 0.9) * 0.8);
        yield return ("typing_tick", Struck(Bone, 1500, 0.35));
        // The two tones lie an octave apart, 2093 over 1046, so they fuse into one tick.
        yield return ("counter_tick", Struck(Glass, 2093, 0.08) + Tone(Triangle, 1046, 0.03).Shape(0.001, 0.004, 0.03) * 0.4);
        yield return ("wheel_tick", Struck(Wood, 1900, 0.3) + Struck(Wood, 330, 0.4).At(0.006));
        yield return ("scratch_out", Crackle((2400, 300, 0.25), 0.28, 5).Band(1500, 0.9) * 1.4 + Slam(95, 0.2).At(0.2) * 0.8);

        yield return ("equip", Whoosh(500, 1700, 0.14) + Thump(170, 0.1).At(0.07) + Struck(Metal, 1350, 0.12).At(0.09) * 0.5);
        yield return ("equip_fine", Struck(Metal, 1250, 0.5) * 0.6 + Thump(170, 0.1) + Notes(Celesta, 0.055, "C6 E6 G6 C7", 0.7).At(0.07) * 0.7);
        yield return (
            "upgrade",
            Struck(Metal, 980, 0.35) + Thump(240, 0.08) + Notes(Marimba, 0.08, "C5 E5 G5 C6").At(0.1) + Struck(Celesta, Pitch.Of("C7"), 0.6).At(0.34) * 0.4
        );
        yield return ("maxed", Struck(Metal, 740, 0.6) + Notes(Celesta, 0.06, "C5 E5 G5 C6 E6 G6 C7").At(0.08) + Chord("C4 G4 E5 C6", 0.9).At(0.5) * 0.8);
        // Coins climb here, from 1850 to 2100, while in the sale below they fall from 1900 to
        // 1250; the direction tells the two apart.
        yield return ("purchase", (Coin(0, 1850) + Coin(0.05, 2100) + Struck(Bell, 1568, 0.4).At(0.14) * 0.9 + Struck(Wood, 300, 0.8).At(0.12)).Room(0.3, 0.1));
        yield return ("sell", Coin(0, 1900) + Coin(0.07, 1650) + Coin(0.13, 1450) + Coin(0.21, 1250) + Thump(150, 0.1).At(0.26));
        // The steps of a lock in order: two light clicks at 0 and 0.09, the heavy bolt at 0.2, and
        // the notes only at 0.32, once the bolt has moved.
        yield return (
            "unlock",
            Struck(Metal, 1500, 0.08)
                + Struck(Metal, 1150, 0.1).At(0.09)
                + (Thump(130, 0.14) + Struck(Metal, 420, 0.25)).At(0.2)
                + Notes(Celesta, 0.1, "G5 D6").At(0.32) * 0.8
        );
        yield return ("collect", Tone(Sine, (420, 1300, 0.07), 0.08).Shape(0.004, 0.03, 0.05) + Notes(Celesta, 0.05, "G5 C6 E6", 0.5).At(0.05));
        yield return ("item_appear", Whoosh(900, 4600, 0.3, 2, peak: 0.25) * 1.4 + Notes(Celesta, 0.045, "D6 G6 A6", 0.6).At(0.05) * 0.7);
        yield return (
            "achievement",
            (Notes(Celesta, 0.1, "G5 C6 E6 G6") + Chord("C5 E5 G5 C6", 0.7).At(0.4) + Struck(Bell, 1046, 0.7).At(0.4) * 0.5).Room(0.8, 0.15)
        );
        // The extra D6 enters at 0.07, the same number that is passed to Notes; keep the two
        // equal.
        yield return ("mastery", Notes(Marimba, 0.07, "D5 A5", 0.5) + Struck(Celesta, Pitch.Of("D6"), 0.2).At(0.07) * 0.3);
        yield return (
            "reward_burst",
            Noise(0.3).Low((6000, 500, 0.25)).Shape(0.002, 0.02, 0.28) * 0.7 + Debris(Glass, 26, 1568, 6300, 0.8, 4) * 0.35 + Chord("C5 G5 E6", 0.8) * 0.8
        );
        yield return ("reward_rattle", Debris(Wood, 16, 260, 620, 0.7, 8) + Debris(Metal, 10, 1500, 3000, 0.7, 9) * 0.2);
        // The whistle lasts 0.5 and the burst enters at 0.5. Room closes the burst's chain only,
        // so the rising whistle stays dry and near.
        yield return (
            "fireworks",
            Tone(Sine, (700, 2300, 0.5), 0.5).Shape(0.05, 0.3, 0.2) * 0.3
                + (Thump(70, 0.4) + Crackle((1500, 60, 0.9), 1, 2).High(2500) * 1.2).At(0.5).Room(0.9, 0.2)
        );
    }

    /// <summary>
    /// Two squares a half tone apart, 220 and 233, rub against each other about 13 times a second,
    /// which gives the rough refusal. The middle Shape time is what is left after 0.03, so the
    /// length has to be above that: 0.09 leaves 0.06.
    /// </summary>
    static Sound Buzz(double seconds) =>
        Tone(Square, 220, seconds).Low(1500).Shape(0.004, seconds - 0.03, 0.04) + Tone(Square, 233, seconds).Low(1300).Shape(0.004, seconds - 0.03, 0.04);

    static Sound Coin(double when, double pitch) => Struck(Metal, pitch, 0.18).At(when);

    /// <summary>
    /// Names are parted by exactly one space; two in a row would pass an empty name to Pitch.Of.
    /// Split returns at least one entry, so Aggregate, which throws on an empty sequence, has
    /// something to start from. The factor 0.35 is the same for any number of notes, so a fuller
    /// chord is also a louder one.
    /// </summary>
    static Sound Chord(string notes, double seconds) =>
        notes.Split(' ').Select(note => Tone(Triangle, Pitch.Of(note), seconds).Shape(0.01, 0.05, seconds)).Aggregate((a, b) => a + b) * 0.35;
}
