/*
 * Builds the fishing sounds as pairs of a name and a finished mix. Compose yields them one by one,
 * so a mix is only built when the caller asks for the next pair. Layers are added with +, delayed
 * with At in seconds and weighted with *. Splashes and bubbles are borrowed from FightSounds and
 * MagicSounds, while the flapping fish is made here by Flap.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Rod, float and fish; the looped sounds are elsewhere.</summary>
public sealed class PondSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        yield return ("fish_landed", Flap(0) + Flap(0.11) * 0.8 + Flap(0.2) * 0.6 + Notes(Marimba, 0.08, "C5 E5 G5 C6", 0.8).At(0.16));
        // Five celesta notes of 0.08 from 0.06 reach 0.46, just where the bell enters. Room
        // follows the bracket and so covers all layers.
        yield return (
            "fish_record",
            (Flap(0) * 0.6 + Notes(Celesta, 0.08, "G5 C6 E6 G6 C7", 0.9).At(0.06) * 0.8 + Notes(Bell, 0.16, "C5 G5 C6", 0.7).At(0.46) * 0.7).Room(0.7, 0.15)
        );
        yield return (
            "fish_flees",
            FightSounds.Splash(0.3, 800, 6) * 0.8 + Whoosh(900, 260, 0.4, 2).At(0.06) + MagicSounds.Bubbles(0.3, 7, 500, 1300, 6).At(0.2) * 0.6
        );
        yield return ("float_out", Tone(Sine, (380, 1300, 0.06), 0.08).Shape(0.004, 0.03, 0.05) + FightSounds.Splash(0.16, 1500, 8) * 0.5);
        yield return ("float_home", Struck(Wood, 1500, 0.3) + Struck(Wood, 1700, 0.3).At(0.05) + Struck(Metal, 2500, 0.06).At(0.09) * 0.5);
        // The voice sets in with the third note, at 2 * 0.17 = 0.34.
        yield return (
            "fish_lost",
            Notes(Marimba, 0.17, "E5 D#5 D5", 0.7) + Voice((230, 150, 0.4), Oh, Oo, 0.45, 0.95, 0.8).Shape(0.03, 0.2, 0.2).At(0.34) * 0.7
        );
        yield return ("great_cast", Whoosh(900, 4600, 0.3, 1.4) * 1.3 + Notes(Marimba, 0.06, "G5 D6", 0.7).At(0.12));
        yield return ("ace_timing", Struck(Wood, 1900, 0.25) + Notes(Celesta, 0.05, "D6 G6 B6 D7", 0.8).At(0.03));
        // The slide with the single point 120 stays level; it is written as a Slide so that Wobble
        // can act on it.
        yield return (
            "rod_repaired",
            Struck(Wood, 700, 0.7)
                + Struck(Wood, 880, 0.7).At(0.1)
                + Tone(Triangle, Slide.Through((0, 120)).Wobble(17, 0.2), 0.3).Shape(0.002, 0.08, 0.2).At(0.2)
                + Notes(Marimba, 0.08, "C5 G5", 0.8).At(0.3)
        );
        yield return (
            "lure_tied",
            Whoosh(2600, 4200, 0.09, 2) + Whoosh(2800, 4600, 0.09, 2).At(0.1) + Struck(Metal, 3100, 0.12).At(0.2) + Struck(Glass, 1760, 0.3).At(0.22) * 0.4
        );
    }

    /// <summary>
    /// At delays the bracket as a whole, so noise and thump stay together, while 1.3 raises the
    /// noise alone.
    /// </summary>
    static Sound Flap(double when) => (Noise(0.05, 4).Band(900, 0.8).Shape(0.001, 0.012, 0.04) * 1.3 + Thump(140, 0.06)).At(when);
}
