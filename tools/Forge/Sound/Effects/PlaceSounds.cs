/*
 * Composes the sounds of roadside games, fishing and workshops as named recipes, many of them
 * loops. Compose yields them lazily; helpers below build single events such as a plop, a horn note
 * or a hammer blow, and the recipe sets them on a time line. Water sounds are mixed from
 * FightSounds.Splash and MagicSounds.Bubbles, so changes there are heard here too. In several
 * loops the event spacing, the total length and the number passed to Looped or Endless are tuned
 * to one another and have to be changed together.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Roadside games, the fishing pond and the town's workshops.</summary>
public sealed class PlaceSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // Two tones near each other share the wobble rate of 31, and Tremble uses 31 as well, so
        // pitch and loudness flutter together like the pea in a whistle.
        yield return (
            "whistle",
            (
                Tone(Sine, Slide.Through((0, 2150), (0.04, 2500)).Wobble(31, 0.03), 0.42)
                + Tone(Sine, Slide.Through((0, 2300), (0.04, 2690)).Wobble(31, 0.03), 0.42)
                + Noise(0.42).Band(2600, 3) * 0.5
            )
                .Tremble(31, 0.6)
                .Shape(0.01, 0.33, 0.07)
        );
        yield return (
            "curtain",
            SoftNoise(0.75, 4).Band(Slide.Through((0, 900), (0.4, 2400), (0.75, 1100)), 0.7).Shape(0.07, 0.4, 0.28) * 1.4
                + Debris(Metal, 20, 2200, 4200, 0.7, 5) * 0.14
        );
        yield return ("clapping", Clapping(1.9));
        // One falling sigh in three voices. Starts, ends, glide times and the fifth Voice argument
        // all differ a little, so it is heard as a small crowd and not as one thick voice.
        yield return (
            "aww",
            (Voice((250, 165, 0.8), Ah, Oh, 0.9, 1, 0.5) + Voice((315, 205, 0.85), Ah, Oh, 0.9, 1.12, 0.5) + Voice((198, 130, 0.8), Ah, Oh, 0.9, 0.92, 0.5))
                .Shape(0.1, 0.35, 0.45)
                .Room(0.5, 0.2)
        );
        // Notes start every 0.36 and last 0.3, stepping down by half tones: 233, 220, 208. Wah
        // keeps the beat by entering at 1.08, three times 0.36.
        yield return ("sad_trombone", Trombone(0, 233, 0.3) + Trombone(0.36, 220, 0.3) + Trombone(0.72, 208, 0.3) + Wah(1.08));
        yield return ("bullseye", Struck(Wood, 330, 0.8) + Notes(Marimba, 0.06, "E5 A5 C#6 E6", 0.8).At(0.05) + Struck(Bell, 1760, 0.4).At(0.22) * 0.5);
        yield return ("second", Struck(Wood, 1050, 0.6) + Struck(Wood, 525, 0.5) * 0.6);
        yield return ("round_new", Notes(Marimba, 0.1, "C5 G5 E5 C6") + Struck(Skin, 130, 0.6).At(0.3) * 0.7);
        yield return ("round_won", (Brass("G4", 0, 0.09) + Brass("G4", 0.12, 0.09) + Brass("C5", 0.24, 0.45) + Brass("E5", 0.24, 0.45) * 0.7).Room(0.5, 0.12));
        // The pairs of clacks start at 0.1 and 0.7, which is 0.6 apart, and 1.25 less the 0.05
        // passed to Looped is 1.2, twice that. So the wheels keep their beat across the seam.
        yield return (
            "cart_loop",
            (SoftNoise(1.25, 5).Band(420, 1) * 0.35 + Clack(0.1) + Clack(0.22) * 0.8 + Clack(0.7) + Clack(0.82) * 0.8).For(1.25).Looped(0.05)
        );
        yield return ("cart_hit", Thump(74, 0.2) + Struck(Metal, 230, 0.5) + Debris(Wood, 10, 200, 700, 0.3, 6) * 0.5);

        // Fifteen clicks 0.04 apart take 0.6, and 0.62 less the 0.02 passed to Looped is also 0.6,
        // so the click rate does not stumble at the seam. Count, spacing and length have to change
        // together.
        yield return (
            "reel_loop",
            Enumerable
                .Range(0, 15)
                .Select(i => (Struck(Bone, 1700, 0.5) + Struck(Metal, 2900, 0.03) * 0.5).At(0.02 + i * 0.04))
                .Aggregate((a, b) => a + b)
                .For(0.62)
                .Looped(0.02)
        );
        yield return ("nibble", Plop(560, 0.05) * 0.8 + Plop(690, 0.04).At(0.09) * 0.6);
        yield return ("plop", Plop(300, 0.12) + FightSounds.Splash(0.3, 900, 4) * 0.5);
        yield return (
            "gulp",
            Plop(170, 0.22) * 1.3 + FightSounds.Splash(0.5, 560, 8).At(0.05) * 0.8 + MagicSounds.Bubbles(0.5, 16, 240, 900, 5).At(0.16) * 0.5
        );
        yield return ("fish_bonk", Struck(Wood, 210, 0.25) + Voice((190, 120, 0.3), Oh, Ah, 0.34, 0.8, 0.5).Shape(0.02, 0.12, 0.2).At(0.06) * 0.8);
        yield return ("heave", Whoosh(420, 1700, 0.35, 3) + FightSounds.Splash(0.6, 620, 9).At(0.14));
        yield return (
            "fish_call",
            (Tone(Sine, (130, 98, 0.9), 1.1).Tremble(9, 0.4).Shape(0.1, 0.6, 0.4) + MagicSounds.Bubbles(1.2, 40, 200, 1100, 11) * 0.6).Room(0.6, 0.2)
        );
        // The same sum as for the reel: eight steps of 0.06 are 0.48, which is 0.5 less 0.02. The
        // wood alternates between 900 and 1020, so the count has to stay even, or two equal knocks
        // would meet at the seam.
        yield return (
            "winding_loop",
            Enumerable
                .Range(0, 8)
                .Select(i => (Struck(Wood, 900 + 120 * (i % 2), 0.12) + Struck(Bone, 2100, 0.06) * 0.5).At(0.02 + i * 0.06))
                .Aggregate((a, b) => a + b)
                .For(0.5)
                .Looped(0.02)
        );
        yield return ("whiz_loop", (SoftNoise(0.9, 3).Band(1900, 6) * 1.6 + Tone(Triangle, 950, 0.9) * 0.12).Tremble(30, 0.8).Looped(0.1));
        yield return (
            "line_snap",
            Struck(Lute, 740, 0.12)
                + Noise(0.03).High(2800).Shape(0, 0.004, 0.03) * 1.2
                + Tone(Triangle, Slide.Through((0, 880), (0.3, 330)).Wobble(23, 0.08), 0.32).Shape(0.002, 0.06, 0.24) * 0.4
        );
        // In the 0.8 passed to Endless the saws run through 132 and 198 whole cycles, and wobble
        // and tremble through 8 each. Pick new rates so that this still holds.
        yield return (
            "tension_loop",
            (Tone(Saw, Slide.Through((0, 165)).Wobble(10, 0.02), 0.9).Band(1300, 3) + Tone(Saw, 247.5, 0.9).Band(1900, 4) * 0.6).Tremble(10, 0.5).Endless(0.8)
        );
        // The last splash starts at 0.8 and lasts 0.3, so it is over before 1.3; the soft noise
        // below runs the full length and fills the space between splashes.
        yield return (
            "splash_loop",
            (
                FightSounds.Splash(0.4, 620, 2)
                + FightSounds.Splash(0.35, 800, 3).At(0.28)
                + FightSounds.Splash(0.4, 560, 5).At(0.52)
                + FightSounds.Splash(0.3, 900, 6).At(0.8)
                + SoftNoise(1.3, 7).Band(1200, 0.7) * 0.5
            )
                .For(1.3)
                .Looped(0.15)
        );
        // The band curve ends at 620, where it began, so the stream has no step in tone when it
        // comes round.
        yield return (
            "water_loop",
            (
                SoftNoise(3.2, 4).Band(Slide.Through((0, 620), (1, 900), (2, 560), (3.2, 620)), 0.8) * 0.8 + MagicSounds.Bubbles(3.2, 90, 600, 2300, 8) * 0.5
            ).Looped(0.5)
        );

        yield return ("bubbles_loop", (MagicSounds.Bubbles(2.4, 62, 170, 760, 3) + SoftNoise(2.4, 5).Low(420) * 0.5).Looped(0.2));
        yield return ("anvil", Struck(Metal, 880, 1.1) + Struck(Metal, 1337, 0.6) * 0.4 + Thump(190, 0.05) * 0.7);
        yield return ("anvil_loop", (Hammer(0.05) + Hammer(0.62) + Hammer(0.86) * 0.5 + SoftNoise(2.3, 6).Low(500) * 0.35).For(2.3).Looped(0.25));
        // The strokes start 0.8 apart, half of the 1.6 that is left when 0.15 is taken from 1.75,
        // so the grinding stays even from one round to the next.
        yield return ("whetstone_loop", (Grind(0.05, 0.55, 2600) + Grind(0.85, 0.5, 3100)).For(1.75).Looped(0.15));
        yield return ("chimes_loop", Debris(Celesta, 9, 1046, 2093, 2.2, 12).For(3.2).Looped(0.5));
        // The odd 221.25 is there for the seam: over 0.8 it makes 177 whole cycles beside the 172
        // of 215, while 221 would make 176.8. The wobbles of 10 and 20 fit with 8 and 16.
        yield return (
            "buzz_loop",
            (
                Tone(Saw, Slide.Through((0, 215)).Wobble(10, 0.04), 0.9).Band(950, 1.3)
                + Tone(Saw, Slide.Through((0, 221.25)).Wobble(20, 0.03), 0.9).Band(1700, 2) * 0.7
            ).Endless(0.8)
        );
    }

    /// <summary>Something round falls into the water and takes air down with it.</summary>
    static Sound Plop(double pitch, double seconds) => Tone(Sine, (pitch, pitch * 2.4, seconds), seconds + 0.03).Shape(0.002, seconds * 0.5, seconds * 0.5);

    /// <summary>
    /// Scatters 110 short bursts over the length. The number of claps is fixed, so a longer sound
    /// is thinner, not just longer.
    /// </summary>
    static Sound Clapping(double seconds)
    {
        // The fixed seed belongs to the order of draws below: band, level, start. Another draw in
        // between would shift all the claps after it.
        var dice = new Dice(4);
        var sum = Silence(seconds);
        for (var i = 0; i < 110; i++)
            sum += (Noise(0.035, i).Band(dice.Between(900, 2100), 1.6).Shape(0.001, 0.004, 0.03) * dice.Between(0.3, 1)).At(dice.Roll() * (seconds - 0.05));
        // Applause swells until 0.3, holds, and dies from 60 percent of the length, 1.14 for 1.9
        // seconds. The points only stay in order for lengths above 0.5.
        return sum.Swell(Slide.Through((0, 0.3), (0.3, 1), (seconds * 0.6, 1), (seconds, 0.05)));
    }

    /// <summary>
    /// One saw slides up to the note from 3 percent below within 0.03, like a lip finding it, while
    /// the other holds 0.4 percent above. The tones run 0.12 past the given length to leave room
    /// for the release of 0.1, so short notes ring into the next one.
    /// </summary>
    static Sound Brass(string note, double when, double seconds) =>
        (
            (Tone(Saw, (Pitch.Of(note) * 0.97, Pitch.Of(note), 0.03), seconds + 0.12) + Tone(Saw, Pitch.Of(note) * 1.004, seconds + 0.12))
                .Low(Slide.Through((0, 500), (0.05, 3600), (seconds + 0.1, 1700)))
                .Shape(0.012, seconds, 0.1) * 0.3
        ).At(when);

    /// <summary>
    /// The note is reached from 4 percent below: 233 starts at about 223.7. The length has to be
    /// above 0.08, or the filter curve's points fall out of order.
    /// </summary>
    static Sound Trombone(double when, double pitch, double seconds) =>
        (
            Tone(Saw, (pitch * 0.96, pitch, 0.05), seconds)
                .Low(Slide.Through((0, 350), (0.08, 1700), (seconds, 600)), 1.6)
                .Shape(0.03, seconds * 0.7, seconds * 0.25) * 0.5
        ).At(when);

    /// <summary>
    /// The filter opens to 1700 twice, at 0.15 and 0.55, and closes to 600 between them; that makes
    /// the two wails while the pitch only sinks slowly from 196 to 174.
    /// </summary>
    static Sound Wah(double when) =>
        (
            Tone(Saw, Slide.Through((0, 196), (0.9, 174)).Wobble(5.5, 0.025), 1)
                .Low(Slide.Through((0, 400), (0.15, 1700), (0.35, 600), (0.55, 1700), (1, 300)), 1.8)
                .Shape(0.03, 0.6, 0.35) * 0.5
        ).At(when);

    static Sound Clack(double when) => (Struck(Metal, 330, 0.06) + Thump(95, 0.07)).At(when) * 0.8;

    static Sound Hammer(double when) => (Struck(Metal, 880, 0.7) * 0.7 + Thump(180, 0.05) * 0.6).At(when);

    /// <summary>
    /// Each stroke climbs by half its pitch, 2600 to 3900, over its whole length. Hold and release
    /// scale with the length, but the rise stays at 0.1.
    /// </summary>
    static Sound Grind(double when, double seconds, double pitch) =>
        (SoftNoise(seconds, 3).Band((pitch, pitch * 1.5, seconds), 4).Shape(0.1, seconds * 0.5, seconds * 0.4) * 1.6).At(when);
}
