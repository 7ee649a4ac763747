/*
 * Composes the sounds of a fight as named recipes, from footsteps and swings through hits and
 * guards to cries and monster deaths. Compose yields them one by one; sounds with numbered
 * variants come from loops that feed the number into a helper, where it shifts pitches, times and
 * noise seeds together. Step, Smack, Rip and Blow serve only this class. Poof and Splash are
 * public because the magic and place sounds mix them in too, so a change to either is heard there
 * as well.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>Blades, bodies and the hero's voice in a fight. The swing is heard before the hit, and the hit tells what was struck.</summary>
public sealed class FightSounds : SoundFamily
{
    protected override IEnumerable<(string, Sound)> Compose()
    {
        // The number does more than name the variant. In Step, feet 1, 2 and 3 start their rustle
        // at 1200, 1500 and 1800 and put the ground thump at 105, 114 and 123, so the three differ
        // but stay of one kind.
        for (var foot = 1; foot <= 3; foot++)
        {
            yield return ($"footstep_grass_{foot}", Step(foot));
            // Pitches 1020, 1140 and 1260, with the foot as noise seed, so the three splashes
            // differ in grain as well as in height.
            yield return ($"footstep_water_{foot}", Splash(0.16, 900 + 120 * foot, foot));
        }

        for (var swing = 1; swing <= 2; swing++)
        {
            // Swing 1 sweeps from 560 to 3000 and swing 2 from 620 to 3300. The second layer keeps
            // its range and changes only by the seed.
            yield return ($"swing_sword_{swing}", Whoosh(500 + 60 * swing, 2700 + 300 * swing, 0.22, 1.6, swing) + Whoosh(2600, 5600, 0.18, 6, swing) * 0.5);
            // The second stroke is both higher and longer: 1150 to 4200 in 0.1, then 1400 to 4900
            // in 0.12.
            yield return ($"swing_dagger_{swing}", Whoosh(900 + 250 * swing, 3500 + 700 * swing, 0.08 + 0.02 * swing, 1.6, swing, 0.25));
        }

        yield return ("swing_axe", Whoosh(160, 820, 0.38, 1.5, peak: 0.08) * 1.4 + Whoosh(500, 1900, 0.3, 1, peak: 0.1) * 0.5);
        yield return (
            "swing_staff",
            Whoosh(260, 900, 0.28, 2.4)
                + Tone(Triangle, Slide.Through((0, 150), (0.13, 290), (0.3, 170)), 0.3).Shape(0.09, 0.04, 0.2) * 0.35
                + Debris(Glass, 7, 2600, 4800, 0.22, 3) * 0.1
        );
        yield return ("swing_bow", Struck(Lute, 165, 0.16) * 1.4 + Noise(0.02).Band(1800).Shape(0, 0.004, 0.02) + Whoosh(1700, 5200, 0.16, 3).At(0.02) * 0.9);
        yield return ("swing_miss", Whoosh(150, 620, 0.24, 1.2) + Whoosh(250, 900, 0.12, 1.5, 5).At(0.1) * 0.5);

        // Smack branches on the exact values 2 and 3: kind 2 opens its noise at 5200 and louder
        // for the slap, kind 3 adds bone splinters, and other kinds add Silence(0) so that the sum
        // keeps its form. Its two noises use seeds kind and kind + 5, here 1 to 3 and 6 to 8, so
        // they never share one. A fourth hit would sound like a higher version of the first.
        for (var hit = 1; hit <= 3; hit++)
            yield return ($"hit_flesh_{hit}", Smack(hit));
        yield return (
            "hit_bone",
            Struck(Bone, 620, 1.2) + Struck(Bone, 905).At(0.018) * 0.8 + Debris(Bone, 5, 900, 2000, 0.14, 2) * 0.5 + Thump(140, 0.05) * 0.5
        );
        yield return (
            "hit_slime",
            Noise(0.22, 3).Band(Slide.Through((0, 1300), (0.07, 320), (0.13, 780), (0.22, 260)), 7).Shape(0.004, 0.07, 0.14) * 3
                + Tone(Sine, (130, 420, 0.12), 0.14).Shape(0.01, 0.05, 0.08) * 0.7
        );
        yield return ("hit_metal", Struck(Metal, 610, 0.45) + Noise(0.02).High(3000).Shape(0, 0.003, 0.02) + Thump(170, 0.05) * 0.5);
        yield return ("hit_wood", Struck(Wood, 235, 1.1) * 1.3 + Struck(Wood, 410, 0.6) + Noise(0.025).Band(1500, 0.7).Shape(0, 0.004, 0.025));
        yield return (
            "hit_magic",
            Bent((980, 260, 0.13), 1.41, (2.2, 0.3, 0.13), 0.18).Shape(0.002, 0.015, 0.16)
                + SoftNoise(0.09, 6).Band((3200, 900, 0.08), 1).Shape(0, 0.012, 0.08)
                + Thump(150, 0.07) * 0.7
        );
        // Only the bracketed thump and noise are driven. The metal and bone are added afterwards,
        // so they keep their ring over the rough body.
        yield return (
            "hit_critical",
            (Thump(95, 0.18) + Noise(0.1).Low((8000, 700, 0.09)).Shape(0, 0.025, 0.09) * 1.6).Drive(2.4)
                + Struck(Metal, 1320, 0.4) * 0.45
                + Struck(Bone, 520) * 0.6
        );
        yield return (
            "arrow_hit",
            Struck(Wood, 390, 0.7)
                + Noise(0.02).Band(2600).Shape(0, 0.003, 0.02)
                + Tone(Triangle, Slide.Through((0, 190)).Wobble(34, 0.16), 0.22).Shape(0.002, 0.01, 0.2) * 0.5
        );

        yield return ("block", Struck(Metal, 265, 0.3) * 0.8 + Struck(Wood, 170) + Thump(115, 0.1) + Noise(0.03).Low(3000).Shape(0, 0.006, 0.03));
        yield return ("parry", Struck(Metal, 990, 0.8) + Struck(Metal, 1480, 0.7).At(0.012) * 0.6 + Whoosh(2200, 5200, 0.2, 3) * 0.4 + Thump(170, 0.06) * 0.5);
        yield return (
            "block_break",
            Struck(Metal, 300, 0.4) + Debris(Metal, 12, 500, 2100, 0.45, 6) * 0.45 + Debris(Wood, 9, 180, 600, 0.4, 7) * 0.8 + Thump(75, 0.22)
        );
        yield return ("reflect", Tone(Sine, (500, 2100, 0.1), 0.18).Shape(0.002, 0.03, 0.15) * 0.7 + Struck(Metal, 2100, 0.35) * 0.6);
        // Two quick steps at 0 and 0.075, then the scuff at 0.16, just after the second one, which
        // lasts 0.08, has ended.
        yield return (
            "dodge",
            Whoosh(900, 1500, 0.07, 2.5) * 1.3 + Whoosh(700, 1200, 0.08, 2.5, 3).At(0.075) + Crackle((3200, 500, 0.1), 0.13, 6).Band(2600, 0.8).At(0.16) * 0.9
        );
        yield return ("jump", Tone(Triangle, (190, 520, 0.16), 0.19).Shape(0.008, 0.08, 0.1) * 0.6 + Whoosh(500, 1900, 0.2) * 0.9);
        yield return ("land", Slam(72, 0.14) + Crackle((3000, 200, 0.12), 0.16, 9).Band(1100, 0.7) * 0.9);

        // A groan, a short cry, and breath that is knocked out.
        yield return (
            "hero_hurt_1",
            Voice(Slide.Through((0, 205), (0.04, 235), (0.2, 140)), Ah, Oh, 0.2, 1.05, 0.35).Shape(0.01, 0.06, 0.13).At(0.02) + Blow * 0.22
        );
        // Blow starts at 0 and the cry 0.015 later, so the body is struck before the voice
        // answers. The other two hurt sounds wait 0.02 for the same reason.
        yield return (
            "hero_hurt_2",
            Voice(Slide.Through((0, 290), (0.05, 385), (0.17, 270)), Eh, Ee, 0.17, 1.05, 0.3).Shape(0.006, 0.06, 0.07).At(0.015) + Blow * 0.22
        );
        yield return (
            "hero_hurt_3",
            Voice(Slide.Through((0, 150), (0.1, 178), (0.3, 105)), Oo, Eh, 0.3, 1.05, 1.8).Shape(0.05, 0.08, 0.17).At(0.02) + Blow * 0.22
        );
        yield return ("hero_effort", Voice((165, 205, 0.12), Eh, Ah, 0.15, 1.05, 0.9).Shape(0.012, 0.05, 0.1));
        yield return (
            "hero_cheer",
            Voice(Slide.Through((0, 210), (0.12, 340), (0.4, 300)).Wobble(6, 0.015), Eh, Ee, 0.42, 1.05, 0.25).Shape(0.02, 0.25, 0.16).Room(0.4, 0.12)
        );
        // The fall of the body enters at 0.56, while the 0.62 long voice is still fading, so the
        // two are joined.
        yield return (
            "hero_death",
            Voice(Slide.Through((0, 230), (0.12, 220), (0.6, 92)), Ah, Oo, 0.62, 1.05, 0.4).Shape(0.01, 0.24, 0.4)
                + (Thump(62, 0.3) * 0.5 + Debris(Metal, 5, 420, 1100, 0.3, 3) * 0.08).At(0.56)
        );
        // The second beat is lower and softer and follows after 0.2. Low and For act on the pair,
        // so both beats are dulled alike and the whole is set to 0.85, which leaves a rest after
        // them.
        yield return ("heartbeat", (Slam(48, 0.16) + Slam(42, 0.18).At(0.2) * 0.8).Low(700).For(0.85));
        yield return (
            "surprised",
            Voice(Slide.Through((0, 390), (0.07, 740), (0.17, 620)), Oh, Ee, 0.17, 1.3, 0.3).Shape(0.004, 0.08, 0.08)
                + Struck(Marimba, Pitch.Of("A6"), 0.3).At(0.05) * 0.3
        );

        // A yelp, a grunt with a second thought, and a squeal.
        yield return (
            "monster_death_1",
            Voice(Slide.Through((0, 330), (0.1, 390), (0.42, 70)).Wobble(27, 0.1), Eh, Oo, 0.45, 0.85, 0.8).Shape(0.006, 0.16, 0.3).Drive(2) * 0.7
                + Poof(0.32).At(0.2) * 0.9
        );
        // Swell takes the place of Shape because the loudness has to dip in the middle: down to
        // 0.3 at 0.16 and back to 1 at 0.21. The pitch turns at almost the same times, 165 at 0.15
        // and 225 at 0.22, and that makes two syllables. Move the two curves together, and keep
        // the last Swell point at 0.52, the length of the voice.
        yield return (
            "monster_death_2",
            Voice(Slide.Through((0, 205), (0.07, 250), (0.15, 165), (0.22, 225), (0.5, 58)).Wobble(19, 0.08), Ah, Oh, 0.52, 0.78, 0.9)
                .Swell(Slide.Through((0, 0.01), (0.02, 1), (0.13, 0.9), (0.16, 0.3), (0.21, 1), (0.52, 0.01)))
                .Drive(2.4) * 0.7
                + Poof(0.36).At(0.26) * 0.65
        );
        yield return (
            "monster_death_3",
            Voice(Slide.Through((0, 430), (0.05, 620), (0.2, 410), (0.36, 130)).Wobble(33, 0.12), Ee, Ah, 0.38, 0.95, 0.7).Shape(0.004, 0.12, 0.26).Drive(1.8)
                * 0.7
                + Poof(0.28).At(0.16) * 0.65
        );
        // The first two bones, 0.014 apart, are heard as one crunch; the third at 0.11 is a
        // separate, lower one.
        yield return (
            "bite",
            Struck(Bone, 480, 1.2) + Struck(Bone, 760).At(0.014) + Noise(0.08).Low(1200).Shape(0.002, 0.02, 0.07) * 0.8 + (Struck(Bone, 410) * 0.7).At(0.11)
        );
        // Three tears 0.045 apart, each 0.1 long, so they overlap into one swipe. The first
        // argument is both the noise seed and the step down in level.
        yield return ("claw", Rip(1, 0) + Rip(2, 0.045) + Rip(3, 0.09));
        yield return (
            "spit",
            Noise(0.05, 2).Band((900, 2800, 0.04), 2).Shape(0.002, 0.02, 0.04) * 2
                + Noise(0.16, 5).Band((2100, 500, 0.14), 5).Shape(0.01, 0.04, 0.12).At(0.04) * 2.4
        );
        yield return ("growl", Voice(Slide.Through((0, 74), (0.3, 96), (0.8, 62)), Oo, Ah, 0.85, 0.75, 1.2).Tremble(26, 0.75).Shape(0.09, 0.4, 0.4).Drive(3));
        yield return ("hiss", SoftNoise(0.75, 4).Band(Slide.Through((0, 2200), (0.3, 4200), (0.75, 2600)), 0.9).Shape(0.04, 0.3, 0.45));
        // Two strokes of 0.15 back to back fill 0.3, and 0.34 less the 0.04 passed to Looped is
        // the same 0.3. Change the stroke length and both of the other numbers have to follow.
        yield return ("whip_loop", (Whoosh(500, 2300, 0.15, 2) + Whoosh(450, 1900, 0.15, 2, 4).At(0.15)).For(0.34).Looped(0.04));
    }

    /// <summary>
    /// The noise closes from 2400 to 260 over the whole length, while the low thud below it stays
    /// 0.14 long whatever the length. A longer poof therefore gets more air but no longer thud.
    /// </summary>
    public static Sound Poof(double seconds) =>
        SoftNoise(seconds, 8).Low((2400, 260, seconds)).Shape(0.006, 0.03, seconds) * 2 + Tone(Sine, (170, 60, 0.1), 0.14).Shape(0.002, 0.02, 0.12) * 0.8;

    /// <summary>
    /// Noise falls from 2.6 times the pitch to the pitch itself, and two rising drops follow. For
    /// pitch 900 and 0.3 seconds the noise runs from 2340 to 900, one drop rises from 450 to 990 at
    /// 0.03 and the other from 630 to 1350 at 0.18. The drops have fixed lengths, so below about
    /// 0.125 seconds the last one would outlast the noise.
    /// </summary>
    public static Sound Splash(double seconds, double pitch, int seed) =>
        SoftNoise(seconds, seed).Band((pitch * 2.6, pitch, seconds), 1).Shape(0.004, 0.02, seconds) * 2
        + Tone(Sine, (pitch * 0.5, pitch * 1.1, 0.06), 0.07).Shape(0.004, 0.02, 0.05).At(0.03) * 0.5
        + Tone(Sine, (pitch * 0.7, pitch * 1.5, 0.04), 0.05).Shape(0.004, 0.01, 0.04).At(seconds * 0.6) * 0.35;

    /// <summary>A foot in the grass: blades that bend, some that break, and the ground below.</summary>
    static Sound Step(int foot) =>
        SoftNoise(0.11, foot).Band((900 + 300 * foot, 500 + 100 * foot, 0.1), 0.7).Shape(0.006 + 0.004 * foot, 0.02, 0.08) * 1.4
        + Crackle((1500, 300, 0.08), 0.1, foot).Band(1700 + 350 * foot, 0.8) * 0.25
        + Thump(96 + 9 * foot, 0.06) * 0.35;

    /// <summary>A blow on a body: a dull one, one with a slap, and one that crunches, since they are heard all the time.</summary>
    static Sound Smack(int kind) =>
        (
            Thump(96 + 17 * kind, 0.12)
            + Noise(0.08, kind).Low((kind == 2 ? 5200 : 2900, 700, 0.06)).Shape(0.001, 0.014, 0.07) * (kind == 2 ? 1.5 : 1.1)
            + Noise(0.05, kind + 5).Band(700 + 350 * kind, 2).Shape(0, 0.01, 0.05) * 1.6
            + (kind == 3 ? Debris(Bone, 4, 700, 1500, 0.06, 4) * 0.6 : Silence(0))
        ).Drive(1.8);

    /// <summary>What hits the hero, below the cry.</summary>
    static Sound Blow => Thump(105, 0.1) + Noise(0.05, 4).Low((2400, 500, 0.05)).Shape(0, 0.01, 0.05);

    /// <summary>
    /// Each later tear is softer: seeds 1, 2 and 3 give levels 1.3, 1.1 and 0.9. The factor reaches
    /// zero at 7.5 and turns negative above it, so seeds have to stay small.
    /// </summary>
    static Sound Rip(int seed, double when) => (Noise(0.1, seed).Band((3300, 900, 0.08), 1.4).Shape(0.002, 0.012, 0.08) * (1.5 - 0.2 * seed)).At(when);
}
