/*
 * Builds the ability sounds in code, each as a name paired with a mixture of synthesised layers.
 * Every class has its own iterator, and Compose joins them into one sequence with the learnable
 * abilities at the end. Within a recipe, + lays sounds over each other, * sets the level of a
 * layer and At delays it, while Drive and Room work on whatever stands in the brackets before
 * them. Recipes hold no common state, so one can be changed without its neighbours, but a change
 * to a helper such as MagicSounds.Bubbles is heard in several.
 */
using static Emberway.Forge.Material;
using static Emberway.Forge.Sound;
using static Emberway.Forge.Vowel;
using static Emberway.Forge.Wave;

namespace Emberway.Forge;

/// <summary>The sounds of the classes' abilities, each recognisable by ear alone.</summary>
public sealed class AbilitySounds : SoundFamily
{
    /// <summary>
    /// The spreads read all five iterators to the end before Compose returns, so every sound is
    /// built during the call, and an exception in one recipe leaves the caller with none of them.
    /// </summary>
    protected override IEnumerable<(string, Sound)> Compose() => [.. Adventurer(), .. Warrior(), .. Mage(), .. Rogue(), .. Learnt()];

    static IEnumerable<(string, Sound)> Adventurer()
    {
        // Method calls bind before * and * before +, so At and the factor after it belong to one
        // layer only: the ring starts at 0.05 at half level, and the falling return stroke starts
        // at 0.14, before the rising one of 0.26 has ended.
        yield return ("ability_slash", Whoosh(600, 4200, 0.26, 1) * 1.8 + Struck(Metal, 1480, 0.35).At(0.05) * 0.5 + Whoosh(3000, 900, 0.2, 2).At(0.14));
        yield return (
            "ability_patch",
            Crackle((1900, 500, 0.12), 0.14, 4).Band(2600, 1.2) * 1.3 + Thump(180, 0.06).At(0.12) * 0.5 + Notes(Harp, 0.09, "G4 C5 E5", 0.8).At(0.14)
        );
        yield return ("ability_thrust", Whoosh(1400, 5200, 0.13, 1.6) * 1.8 + (Struck(Metal, 1900, 0.2) * 0.6 + Thump(130, 0.08)).At(0.1));
        yield return (
            "ability_enchant",
            Whoosh(900, 6000, 0.5, 2) * 1.2 + Notes(Celesta, 0.06, "D6 F#6 A6 D7 F#7", 0.8).At(0.12) * 0.6 + Struck(Metal, 1175, 0.9) * 0.5
        );
        // The slam and its debris share one At, so they stay together when the moment of impact
        // moves. They start at 0.15, just before the 0.18 swing ends, which leaves no gap. Drive
        // takes the whole sum, so the factors inside also decide how strongly each layer enters
        // it.
        yield return (
            "ability_ground_strike",
            (Whoosh(900, 200, 0.18, 1) * 1.2 + (Slam(52, 0.42) * 1.7 + Debris(Stone, 18, 120, 700, 0.5, 7) * 0.6).At(0.15)).Drive(1.8)
        );
        yield return (
            "ability_rearm",
            Struck(Metal, 1250, 0.12) + Whoosh(900, 2900, 0.16).At(0.05) * 1.2 + (Struck(Metal, 1720, 0.4) * 0.8 + Thump(190, 0.06)).At(0.2)
        );
        // The two bells are close to a ratio of 3 to 2 (1175 / 784 is about 1.5), a fifth.
        // Changing one pitch alone loses that interval.
        yield return (
            "ability_virtue",
            (Struck(Bell, 784, 0.9) + Struck(Bell, 1175, 0.8).At(0.03) * 0.7 + Whoosh(1200, 7000, 0.5, 1.4) + Thump(80, 0.2) * 0.7).Room(0.8, 0.2)
        );
    }

    static IEnumerable<(string, Sound)> Warrior()
    {
        // Only the blow goes through Drive. The debris is added after it, so its level does not
        // change how the blow is driven.
        yield return (
            "ability_stomp",
            (Slam(54, 0.45) * 1.8 + Noise(0.16).Low((1600, 150, 0.14)).Shape(0, 0.02, 0.14)).Drive(2) + Debris(Clay, 12, 240, 800, 0.4, 5).At(0.04) * 0.8
        );
        // Three gulps of 0.07 start 0.13 apart, each a little lower than the last (240 to 560, 220
        // to 520, 200 to 480). The third ends at 0.33, so the sigh at 0.4 follows a short pause.
        yield return (
            "ability_quench",
            Tone(Sine, (240, 560, 0.05), 0.07).Shape(0.01, 0.03, 0.03)
                + Tone(Sine, (220, 520, 0.05), 0.07).Shape(0.01, 0.03, 0.03).At(0.13)
                + Tone(Sine, (200, 480, 0.05), 0.07).Shape(0.01, 0.03, 0.03).At(0.26)
                + Voice((190, 150, 0.4), Ah, Ah, 0.4, 0.9, 1.2).Shape(0.05, 0.12, 0.22).At(0.4) * 0.8
        );
        // Slide.Through takes pairs of time and value: the pitch jumps from 170 to 265 within 0.08
        // and then sinks to 205 at 0.5. A plain triple such as (190, 150, 0.4) is instead start,
        // end and duration.
        yield return (
            "ability_shout",
            Voice(Slide.Through((0, 170), (0.08, 265), (0.5, 205)).Wobble(8, 0.02), Eh, Ah, 0.55, 0.85, 0.5).Shape(0.015, 0.34, 0.18).Drive(2).Room(0.5, 0.12)
        );
        yield return (
            "ability_berserk",
            (
                Voice(Slide.Through((0, 92), (0.3, 150), (0.7, 84)), Oh, Ah, 0.72, 0.72, 1).Tremble(27, 0.7).Shape(0.04, 0.4, 0.26)
                + Thump(56, 0.14)
                + Thump(56, 0.14).At(0.2)
            ).Drive(2.6)
        );
        yield return ("ability_fury_swing", Whoosh(260, 1900, 0.3, 0.9) * 2.2 + Whoosh(1800, 400, 0.22, 1.2).At(0.14) + Struck(Metal, 640, 0.3).At(0.12) * 0.5);
        // The swings last 0.12 and start 0.1 apart, so each overlaps the next by 0.02 and they are
        // heard as one spin. Their ranges climb slightly, from 400 to 1500 up to 440 to 1700, to
        // keep them from sounding like one repeated sample.
        yield return (
            "ability_fury_axes",
            Whoosh(400, 1500, 0.12).Tremble(24, 0.3) * 1.4
                + Whoosh(420, 1600, 0.12).At(0.1) * 1.4
                + Whoosh(440, 1700, 0.12).At(0.2) * 1.4
                + Struck(Metal, 880, 0.2) * 0.5
        );
        yield return (
            "ability_fury_spirit",
            (
                SoftNoise(0.8, 7).Low(Slide.Through((0, 250), (0.2, 3400), (0.8, 300))).Shape(0.06, 0.2, 0.5) * 2
                + Voice((130, 195, 0.4), Oo, Ah, 0.7, 0.8, 1).Shape(0.1, 0.3, 0.3)
            ).Drive(1.6)
        );
    }

    static IEnumerable<(string, Sound)> Mage()
    {
        yield return ("ability_cure", (Notes(Harp, 0.06, "E5 G5 B5 E6", 0.7) + Struck(Glass, 1318, 0.9).At(0.2) * 0.4).Room(0.6, 0.15));
        yield return (
            "ability_remedy",
            MagicSounds.Bubbles(0.3, 9, 700, 1900, 8) * 0.8 + (Notes(Celesta, 0.07, "A5 C#6 E6", 0.8) + Struck(Bell, 1760, 0.4) * 0.4).At(0.2)
        );
        // The crackle climbs from 200 to 2600 in 0.45, and the glass and metal strike at 0.42, as
        // it reaches the top. If the climb gets longer, the strike must move with it.
        yield return (
            "ability_frost_armor",
            Crackle((200, 2600, 0.45), 0.5, 6).High(3000) * 1.1
                + Debris(Glass, 12, 1500, 4200, 0.45, 11) * 0.5
                + (Struck(Glass, 660, 1.1) + Struck(Metal, 990, 0.4) * 0.5).At(0.42)
        );
        yield return (
            "ability_mana_shield",
            Bent((260, 520, 0.3), 1.5, (0.4, 2.2, 0.3), 0.7).Shape(0.04, 0.3, 0.35) * 0.7 + Notes(Glass, 0.08, "D6 A6", 1).At(0.22) * 0.6
        );
        yield return ("ability_regen", Notes(Harp, 0.13, "C5 G5 C5 G5 E6", 0.9) * 0.8 + SoftNoise(0.7, 3).Band((500, 1400, 0.6), 3).Shape(0.2, 0.2, 0.3) * 0.8);
        yield return (
            "ability_life",
            (Notes(Harp, 0.05, "C5 E5 G5 C6 E6 G6 C7", 0.8) + Voice((523, 523, 0.9), Oo, Ah, 0.95, 1.2, 0.6).Shape(0.25, 0.3, 0.4).At(0.15) * 0.5).Room(
                1.1,
                0.25
            )
        );
        // The peak of the whoosh and the highest point of the filter slide (3200) are both at
        // 0.15, so the flame swells once. Move the two together, or it swells twice.
        yield return (
            "ability_flame_wave",
            Whoosh(160, 1700, 0.8, 0.7, peak: 0.15) * 2.4
                + SoftNoise(0.8, 8).Low(Slide.Through((0, 400), (0.15, 3200), (0.8, 400))).Shape(0.03, 0.3, 0.4)
                + Crackle(300, 0.8, 9).High(1900).Shape(0.05, 0.4, 0.35)
        );
        // The jumps come faster, higher and weaker: the gaps shrink from 0.11 to 0.1 to 0.09, the
        // pitch rises by 400 each time and the level falls from 1 to 0.6. Each has its own seed,
        // so the crackles differ.
        yield return (
            "ability_chain_lightning",
            (Zap(0, 1700, 3) + Zap(0.11, 2100, 4) * 0.9 + Zap(0.21, 2500, 5) * 0.8 + Zap(0.3, 2900, 6) * 0.6).Drive(2.4).Room(0.5, 0.15)
        );
        // The factor 5 is applied before Drive, so it sets how hard the rumble is driven and not
        // just how loud it ends up. The stones are added afterwards and keep their own level.
        yield return (
            "ability_quake",
            (SoftNoise(1.2, 6).Band((130, 85, 1.2), 0.8).Tremble(13, 0.7).Shape(0.05, 0.6, 0.5) * 5 + Thump(40, 0.6) * 1.2).Drive(1.7)
                + Debris(Stone, 34, 70, 420, 1.1, 12) * 0.8
        );
        // The whoosh is written as falling from 4200 to 160 and then reversed, so it rises while
        // the saw tone sinks from 150 to 38. Backwards is called on the whoosh alone; on the whole
        // sum it would turn the tone round as well.
        yield return (
            "ability_black_hole",
            (Tone(Saw, (150, 38, 1), 1.1).Low((1500, 150, 1), 3).Tremble(12, 0.4).Shape(0.2, 0.5, 0.35) + Whoosh(4200, 160, 1, 1.2).Backwards() * 1.3).Room(
                0.9,
                0.2
            )
        );
        // The fall lasts 0.5 and the impact begins at 0.42, so the blow cuts into its end. Slam
        // and noise are driven together, the debris is not, and the outer At delays all three by
        // the same time.
        yield return (
            "ability_meteor",
            Whoosh(3600, 260, 0.5, 0.9) * 1.6
                + ((Slam(40, 0.7) * 2 + Noise(0.8, 5).Low((4200, 90, 0.6)).Shape(0.001, 0.06, 0.7)).Drive(2.6) + Debris(Stone, 20, 90, 500, 0.8, 9) * 0.4).At(
                    0.42
                )
        );
        yield return (
            "ability_brilliance",
            (Notes(Glass, 0.04, "A6 E6 C#7 A7", 0.9) * 0.8 + Noise(0.4, 4).High((3000, 9000, 0.3)).Shape(0.004, 0.06, 0.32) * 0.5).Room(0.7, 0.2)
        );
    }

    static IEnumerable<(string, Sound)> Rogue()
    {
        yield return (
            "ability_gut_shot",
            Tone(Triangle, (330, 120, 0.06), 0.1).Shape(0.001, 0.02, 0.08)
                + Whoosh(1500, 4200, 0.12).At(0.03) * 1.2
                + (Thump(115, 0.12) * 1.3 + Noise(0.06).Low(1800).Shape(0, 0.01, 0.05)).At(0.14)
        );
        yield return (
            "ability_shadow_veil",
            (Whoosh(2600, 300, 0.5, 1.6) * 1.6 + Tone(Sine, (620, 155, 0.5), 0.55).Shape(0.04, 0.2, 0.3) * 0.5).Room(0.7, 0.25)
        );
        yield return (
            "ability_poison_tip",
            Struck(Metal, 2100, 0.25) * 0.6 + MagicSounds.Bubbles(0.45, 16, 380, 1200, 9).At(0.06) + SoftNoise(0.4, 4).High(4200).Shape(0.05, 0.1, 0.25) * 0.4
        );
        yield return ("ability_blade_shot", Struck(Metal, 2400, 0.2) + Whoosh(2400, 6500, 0.18, 1.8) * 1.5 + Struck(Metal, 2900, 0.15).At(0.06) * 0.6);
        yield return (
            "ability_pierce",
            Whoosh(2000, 7000, 0.1, 2) * 1.6 + (Struck(Metal, 1560, 0.5) + Noise(0.05).High(3000).Shape(0, 0.01, 0.05) + Thump(150, 0.07)).At(0.08)
        );
        yield return (
            "ability_shadow_touch",
            (
                Tone(Triangle, Slide.Through((0, 233), (0.5, 116)).Wobble(5, 0.04), 0.6).Shape(0.06, 0.2, 0.32)
                + Whoosh(900, 240, 0.5, 3)
                + Voice(98, Oo, Oo, 0.55, 0.7, 1.6).Shape(0.05, 0.2, 0.3) * 0.5
            ).Room(0.7, 0.25)
        );
        // Five knives, 0.06 apart, for i from 0 to 4: the last starts at 0.24, with its whoosh
        // from 2800 and its ring at 2820. Aggregate has no start value and would throw on an empty
        // sequence, so the count must stay at least 1.
        yield return (
            "ability_shadow_knives",
            Enumerable
                .Range(0, 5)
                .Select(i => (Whoosh(1800 + 250 * i, 5200, 0.09, 2) * 1.3 + Struck(Metal, 2300 + 130 * i, 0.1) * 0.3).At(0.06 * i))
                .Aggregate((a, b) => a + b)
        );
        yield return (
            "ability_poison_bomb",
            Struck(Glass, 1050, 0.2)
                + Debris(Glass, 12, 1500, 4200, 0.25, 5) * 0.4
                + (FightSounds.Poof(0.4) + MagicSounds.Bubbles(0.6, 22, 200, 700, 12)).At(0.06)
        );
        // Three cuts start at 0, 0.075 and 0.15, and their upper ends rise from 3800 to 4800. The
        // last one runs until 0.25, so the ring at 0.2 falls within it. A different number of cuts
        // needs a different time for the ring.
        yield return (
            "ability_eviscerate",
            Enumerable.Range(0, 3).Select(i => (Whoosh(900, 3800 + 500 * i, 0.1, 1.2) * 1.7).At(0.075 * i)).Aggregate((a, b) => a + b)
                + (Struck(Metal, 1180, 0.4) * 0.6).At(0.2)
        );
    }

    /// <summary>Abilities that any class can learn.</summary>
    static IEnumerable<(string, Sound)> Learnt()
    {
        yield return (
            "ability_ragnarok",
            (
                Tone(Saw, (58, 36, 0.9), 0.95).Low(700, 2).Shape(0.01, 0.4, 0.5)
                + Thump(38, 0.8) * 1.8
                + Noise(0.9, 8).Low((5200, 120, 0.8)).Shape(0.001, 0.08, 0.8)
            )
                .Drive(2.2)
                .Room(0.9, 0.15)
        );
        // The flame is shifted by 0.06 as a whole, so its brightest point, 0.12 in its own time,
        // is heard at 0.18, after the first clay debris.
        yield return (
            "ability_hellfire",
            Debris(Clay, 14, 500, 2300, 0.25, 7) * 0.7
                + (SoftNoise(0.8, 5).Low(Slide.Through((0, 500), (0.12, 4200), (0.8, 350))).Shape(0.02, 0.25, 0.5) * 2.2).Drive(1.7).At(0.06)
        );
        yield return (
            "ability_poison_flow",
            MagicSounds.Bubbles(0.9, 34, 160, 620, 15) + SoftNoise(0.9, 6).Band((420, 900, 0.8), 2).Tremble(9, 0.5).Shape(0.1, 0.4, 0.4) * 1.3
        );
        yield return (
            "ability_mega_cool",
            Thump(72, 0.25) * 1.3 + Struck(Glass, 392, 1.2) + Debris(Glass, 16, 900, 3000, 0.35, 14) * 0.5 + Crackle((2400, 200, 0.5), 0.55, 8).High(3600) * 0.6
        );
        yield return ("ability_snowball", Whoosh(500, 1500, 0.2, 1) * 1.6 + Crackle((3000, 600, 0.1), 0.12, 6).Band(1500, 0.8));
        yield return (
            "ability_ice_bomb",
            (Thump(84, 0.24) * 1.4 + Noise(0.25).High((2500, 8000, 0.2)).Shape(0, 0.03, 0.2) * 0.6).Drive(1.6) + Debris(Glass, 50, 900, 7600, 0.9, 15) * 0.7
        );
        yield return (
            "ability_snow_roller",
            SoftNoise(1, 9).Band((260, 700, 0.9), 1).Tremble(8, 0.7).Shape(0.12, 0.5, 0.35) * 3
                + Crackle(700, 0.9, 10).Band(1900, 0.8).Shape(0.1, 0.5, 0.3) * 0.7
        );
        // Six knocks, 0.135 apart. The thumps sink steadily from 95 to 75, while i % 3 makes the
        // wood repeat 175, 197, 219, so the log seems to turn twice as it rolls.
        yield return (
            "ability_log_roller",
            Enumerable.Range(0, 6).Select(i => (Thump(95 - 4 * i, 0.1) + Struck(Wood, 175 + 22 * (i % 3), 0.9) * 0.7).At(0.135 * i)).Aggregate((a, b) => a + b)
        );
        yield return (
            "ability_vine",
            Crackle(Slide.Through((0, 300), (0.3, 3400), (0.6, 500)), 0.62, 7).Band(1300, 0.9).Shape(0.02, 0.4, 0.2) * 1.5
                + Tone(Saw, (44, 92, 0.5), 0.55).Band((300, 900, 0.5), 6).Shape(0.05, 0.3, 0.2) * 1.4
        );
    }

    /// <summary>
    /// One jump of the lightning: a crackle and a saw tone that drops from the given pitch to 140,
    /// both 0.09 long. Only the start of the drop depends on the pitch, so higher jumps fall
    /// further in the same time. The delay comes last and moves both layers.
    /// </summary>
    static Sound Zap(double when, double pitch, int seed) =>
        (Crackle((8000, 900, 0.07), 0.09, seed).High(1100) * 1.5 + Tone(Saw, (pitch, 140, 0.07), 0.09).Shape(0, 0.03, 0.06) * 0.6).At(when);
}
