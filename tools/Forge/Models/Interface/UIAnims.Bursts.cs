/*
 * Paints the short effects of the interface on a stage whose middle is (0, 0). Balls, Taps and
 * Flashes register clips through Loop and Once, each with an action that paints the stage for a
 * time t; factors such as 1 - t make shapes shrink or thin out as a clip runs. Ball, Paper and
 * Sheen are painters that these actions call. Flashes also calls Sweeps for the upgrade bars and
 * BossBars, which registers single sprites instead of clips.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Thrown balls, marks left by touches, and flashes.</summary>
public sealed partial class UIAnims
{
    void Balls()
    {
        var colours = new[] { Red, Blue, Green };
        for (var i = 0; i < colours.Length; i++)
        {
            var ramp = colours[i];
            // Gives the three balls the seeds 2, 3 and 4, so that their scraps don't share one
            // seed.
            var seed = i + 2;
            Loop($"confetti_ball_idle_{i}", 4, 12, 12, (s, t) => Ball(s, t, ramp));
            // The star is an argument of Paper and is therefore painted first, under the scraps.
            // Its radii fall from 15 and 6 to half of that at t = 0.2 and to zero at t = 0.4,
            // after which the scraps carry the clip.
            Once($"confetti_ball_death_{i}", 9, 56, 56, (s, t) =>
                Paper(s.Star(0, 0, 8, 15 * (1 - 2.5f * t), 6 * (1 - 2.5f * t)).Burn(Yellow, 3), t, seed, 22, 25)
            );
        }
        Loop("confetti_snow_ball_idle", 4, 12, 12, (s, t) => Ball(s, t, Ice));
        Once("confetti_snow_ball_death", 8, 48, 48, (s, t) => s.Puffs(White, t, 5, 6, 2, 12, 6).Splinters(Ice, t, 6, 8, 3, 21, 3, 9));
        Loop("confetti_seed_ball_idle", 4, 12, 12, (s, t) => Ball(s, t, Leaf));
        Once("confetti_seed_ball_death", 8, 48, 48, (s, t) => Paper(s.Ring(0, 0, 4 + 15 * Ease.Out(t), 3 * (1 - t)).Burn(Leaf, 2), t, 7, 14, 20, Leaf, Wood));
        Once("fireworks", 9, 64, 64, (s, t) =>
        {
            s.Star(0, 0, 10, 15 * (1 - 2.5f * t), 7 * (1 - 2.5f * t)).Burn(Yellow, 2);
            s.Sparks(Pink, t, 3, 17, 3, 31, 12, 8).Sparks(Fire, t, 8, 13, 3, 25, 10, 7).Sparks(Yellow, t, 5, 9, 2, 17, 8, 6);
            // The motes come last and have a clock of their own, which runs from 0 to 1 over the
            // rest of the clip: t = 0.725 gives 0.5.
            if (t > 0.45f)
                s.Motes(Yellow, (t - 0.45f) / 0.55f, 6, 9, 21, 6, 3, -4);
        });
    }

    /// <summary>
    /// The white gleam stays in place while a golden dot circles the middle at a distance of 3. It
    /// makes exactly one turn as t goes from 0 to 1, so the loop closes without a jump; at t = 0.25
    /// it is at (0, 3).
    /// </summary>
    static void Ball(Stage stage, float t, Ramp ramp) =>
        stage.Ball(0, 0, 4.6f).Burn(ramp, 2, 4).Dot(-1, 1, Ink.White, 2).Dot(Cos(t * 2 * PI) * 3, Sin(t * 2 * PI) * 3, Gold[4], 2);

    /// <summary>Scraps of paper that burst out, tumble and sink.</summary>
    static void Paper(Stage stage, float t, int seed, int count, float reach, params Ramp[] colours)
    {
        // Callers that name no ramps get these five.
        if (colours.Length == 0)
            colours = [Red, Yellow, Blue, Green, Pink];
        foreach (var bit in Stage.Bits(seed, count, late: 0.15f))
        {
            // Each scrap has its own age. It is skipped before its start and disappears at an age
            // that depends on its size: with a Size of 0.4, after 0.85.
            var age = bit.Age(t);
            if (age <= 0 || age > 0.75f + 0.25f * bit.Size)
                continue;
            // Every third scrap stays nearer to the middle.
            var far = reach * bit.Far * (bit.Number % 3 == 1 ? 0.45f : 1) * Ease.Out(age);
            // The fall grows with the square of the age, 2.75 at 0.5 and 11 at 1, so scraps first
            // fly outwards and sink later.
            var (x, y) = (bit.X * far, bit.Y * far - 11 * age * age);
            // One of four positions, which changes with each ninth of the age. Adding the number
            // puts neighbours out of step: scrap 6 at age 0.5 has (4 + 6) % 4 = 2.
            var (ramp, turned) = (colours[bit.Number % colours.Length], ((int)(age * 9) + bit.Number) % 4);
            // In position 1 the scrap shows a small bright dot, as if seen from its edge. The
            // second dot sits one higher, moves aside in odd positions and is bright in position
            // 3, which makes the scrap seem to tumble.
            stage.Dot(x, y, ramp[turned == 1 ? 5 : 4], turned == 1 ? 1 : 2);
            stage.Dot(x + turned % 2, y + 1, ramp[turned == 3 ? 5 : 3]);
        }
    }

    void Taps()
    {
        Once("tap_1", 7, 40, 40, (s, t) => s.Ring(0, 0, 2 + 5 * Ease.Out(t), 2 * (1 - t)).Burn(White, 3));
        Once("tap_2", 7, 40, 40, (s, t) => s.Star(0, 0, 8, 7 * (1 - t), 3 * (1 - t), 30 * t).Burn(Yellow, 2));
        // The second ring starts smaller but grows faster, and overtakes the first when Ease.Out
        // reaches a third.
        Once("tap_3", 7, 40, 40, (s, t) => s.Ring(0, 0, 1 + 4 * Ease.Out(t), 2 * (1 - t)).Ring(0, 0, 7 * Ease.Out(t), 1.6f * (1 - t)).Burn(Ice, 3));
    }

    void Flashes()
    {
        Once("upgrade_burst", 8, 56, 56, (s, t) =>
            s.Star(0, 0, 12, 26 * (1 - 0.7f * t), 10 * (1 - 1.1f * t), 15 * t)
                .Ring(0, 0, 5 + 20 * Ease.Out(t), 3 * (1 - t))
                .Burn(Yellow, 2)
                .Sparks(Yellow, t, 3, 10, 8, 27)
        );
        Sweeps();
        Once("details_button", 6, 20, 20, (s, t) => Sheen(s, t, 20, White));
        Once("transfer_flash", 6, 36, 36, (s, t) =>
            s.Ball(0, 0, 19 * (1 - t), 1.8f).Ring(0, 0, 6 + 12 * t, 2.5f * (1 - t)).Burn(White, 2).Sparks(Ice, t, 4, 8, 6, 17)
        );
        // The glint runs faster than the clip and ends at t = 5/6; Min keeps the value given to
        // Hop from going above 1.
        Once("equip_effect", 7, 40, 40, (s, t) =>
            s.Ring(0, 0, 19 - 8 * t, 3 * (1 - t)).Burn(Yellow, 2).Gather(Yellow, t, 6, 9, 19).Glint(0, 0, 9 * Ease.Hop(Min(1, t * 1.2f)), White)
        );
        Once("skill_star", 7, 28, 28, (s, t) => s.Star(0, 0, 5, 13 * Ease.Hop(t), 6 * Ease.Hop(t), 18 + 40 * t).Burn(Yellow, 2));
        Once("skill_upgrade", 8, 44, 44, (s, t) => s.Ring(0, 0, 5 + 15 * Ease.Out(t), 3 * (1 - t)).Burn(Green, 2).Motes(Green, t, 4, 9, 14, 16, 4, -8));
        Once("shiny_lock", 7, 24, 24, (s, t) => s.Glint(-4 + 8 * t, 4 - 8 * t, 6 * Ease.Hop(t), Yellow));
        Once("class_switch_effect", 8, 72, 72, (s, t) => s.Beam(0, -30, 34, 18 * (1 - t), t).Burn(Arcane, 2).Motes(Arcane, t, 3, 12, 22, 28, 4, -26));
        foreach (var (name, ramp) in new[] { ("adventurer", Blue), ("warrior", Fire), ("mage", Arcane), ("rogue", Venom) })
            Once($"{name}_switch", 8, 72, 72, (s, t) =>
                s.Ring(0, -26, 8 + 24 * Ease.Out(t), 4 * (1 - t), 1.2f, 0.4f).Beam(0, -26, 34, 15 * (1 - t), t).Burn(ramp, 2).Sparks(ramp, t, 5, 11, 10, 34)
            );
        Once("sell_poof", 8, 44, 44, (s, t) => s.Puffs(White, t, 6, 7, 3, 14, 6, 3).Sparks(Gold, t, 3, 8, 4, 20, 4, 7));
        Once("recycle_scrap", 8, 36, 36, (s, t) => s.Splinters(Steel, t, 5, 8, 3, 16, 6, 12).Sparks(Fire, t, 3, 5, 3, 15));
        Once("wall_crumble", 9, 64, 64, (s, t) => s.Puffs(Stone, t, 5, 9, 6, 24, 9, 4).Splinters(Stone, t, 4, 11, 4, 28, 5, 20));
        Once("special_charge", 7, 40, 40, (s, t) => s.Gather(Yellow, t, 7, 11, 19).Ball(0, 0, 7 * t).Burn(Yellow, 2));
        BossBars();
    }

    /// <summary>A band of light that runs over a thing from the left.</summary>
    static void Sheen(Stage stage, float t, int width, Ramp ramp)
    {
        // As the eased time goes from 0 to 1, the band's middle moves from 1.1 half widths left of
        // the centre to 1.1 right of it: from -11 to 11 for a width of 20.
        var at = (Ease.InOut(t) * 2.2f - 1.1f) * width / 2;
        // Half of y is added to x, which slants the band. Its light fades to nothing at a fifth of
        // the width from its middle line.
        stage.Light((x, y) => 1.3f * Max(0, 1 - Abs(x + y * 0.5f - at) / (width * 0.2f))).Burn(ramp, 3);
    }

    void BossBars()
    {
        for (var i = 0; i < 5; i++)
        {
            var t = i / 5f;
            Sprite($"boss_bar_in_{i}", () => BossBar(t));
            // Plays the opening backwards: out_0 has the openness of in_4, 0.8, and out_4 that of
            // in_0.
            Sprite($"boss_bar_out_{i}", () => BossBar(0.8f - t));
        }
    }

    /// <summary>The rim of the boss's health bar opens from its middle.</summary>
    static Picture BossBar(float open)
    {
        // The cast cuts off the fraction, then halving and doubling whole numbers rounds down to
        // an even width, so that the bar stays centred on column 75. A value of 85.6 becomes 84,
        // which starts at column 33. At most it is 150, the width of the picture.
        var (picture, width) = (new Picture(150, 24), (int)(20 + 130 * Ease.Out(open)) / 2 * 2);
        // The rim is brightest while it moves and takes its calmer gold only above 0.7, thus in
        // the frames with an openness of 0.8.
        return picture
            .Plate(75 - width / 2, 5, width, 14, 2, Black[0])
            .Plate(76 - width / 2, 6, width - 2, 12, 1, Gold[open > 0.7f ? 3 : 5])
            .Plate(77 - width / 2, 7, width - 4, 10, 1, Black[1]);
    }

    /// <summary>Light that runs along a bar that has grown.</summary>
    void Sweeps()
    {
        // Keep the order of upgrade_bar_fill0 to upgrade_bar_fill3 in Widgets, since the names
        // share these numbers.
        var ramps = new[] { Green, Blue, Orange, Yellow };
        for (var i = 0; i < ramps.Length; i++)
        {
            var ramp = ramps[i];
            Once($"upgrade_sweep_{i}", 9, 136, 17, (s, t) =>
            {
                // The front starts and ends beyond the bar, whose light is kept within 66 of the
                // middle. Behind the front the light fades, from 1.8 to zero after about 47
                // pixels. The ball and sparks stop at 66, while the front runs on to 80 and lets
                // the tail fade.
                var front = -80 + 160 * t;
                s.Light((x, y) => Abs(y) > 3.5f || Abs(x) > 66 || x > front ? 0 : 1.8f - (front - x) / 26)
                    .Ball(Math.Min(front, 66), 0, 8, 1.4f)
                    .Burn(ramp, 3)
                    .Sparks(ramp, t, 4, 6, 2, 14, 5, 0, 100, 260, Math.Min(front, 66));
            });
        }
    }
}
