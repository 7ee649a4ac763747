/*
 * Registers the small reward icons and the chests. Treasure and Chests pass model builders to
 * Thing, either directly or through Sparkling, which adds a glint on top, and Hop, which lifts and
 * tilts the model first. Effects such as glints and motes are drawn after the model so that they
 * lie over it.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Rewards that fly to their counters: coins, gems, gifts.</summary>
public sealed partial class UIAnims
{
    void Treasure()
    {
        // Both names get the same drawing, so a change here alters the two sprites together.
        foreach (var name in new[] { "mini_coin", "coin" })
            Loop(name, 6, 12, 12, (s, t) => Thing(s, solids => Wares.Coin(solids, t, 1.15f)));
        foreach (var name in new[] { "mini_gem", "gem" })
            Loop(name, 6, 12, 12, (s, t) => Sparkling(s, t, solids => Wares.Gem(solids.At(V(0, 0.01f, 0), Turn(0, 60 * t)), 1.05f, Ice)));
        Loop("mini_energy", 6, 12, 14, (s, t) => Sparkling(s, t, solids => Wares.Bolt(solids, 0.8f, Shock)));
        Loop("mini_gift", 6, 14, 14, (s, t) => Thing(s, solids => Wares.Gift(solids.At(V(0, 0, 0), Turn(0, 0, 12 * Ease.Wave(t)), 0.8f))));
        Loop("mini_seed", 6, 12, 14, (s, t) => Thing(s, solids => Wares.Seed(solids.At(V(0, 0, 0), Turn(0, 0, 14 * Ease.Wave(t)), 0.9f))));
        // A full turn over six frames is 60 degrees a frame, and the step from the last frame to
        // the first is just as large.
        Loop("wall_pebble", 6, 10, 10, (s, t) =>
            Thing(s, solids => solids.At(V(0, 0, 0), Turn(0, 0, 360 * t)).Box(V(0, 0, 0), V(0.1f, 0.07f, 0.08f), Stone, 0.03f))
        );
        // The icons beside balances shine now and then.
        Loop("coin_spin", 6, 14, 14, (s, t) => Thing(s, solids => Wares.Coin(solids, t, 1.45f)));
        Loop("gem_shine", 6, 16, 16, (s, t) =>
        {
            Thing(s, solids => Wares.Gem(solids, 1.3f, Ice));
            // Frame 0 has t = 0 and stays plain; the glint then crosses the gem from left to right
            // in the other five.
            if (t > 0.1f)
                s.Glint(-3 + 7 * t, 4 - 4 * t, 4 * Ease.Hop(t), White);
        });
    }

    static void Sparkling(Stage stage, float t, Action<Solids> build)
    {
        Thing(stage, build);
        // Within these limits the size stays above zero. Of six frames, those at 1/3, 1/2 and 2/3
        // pass, with sizes of about 0.33, 2 and 0.33.
        if (t is > 0.3f and < 0.7f)
            stage.Glint(2, 3, 2 - 10 * Abs(t - 0.5f), White);
    }

    void Chests()
    {
        for (var i = 0; i < Wares.ChestLooks.Length; i++)
        {
            var (name, body, bands, jewel) = Wares.ChestLooks[i];
            // Hop lifts the chest only in the first half of the loop and rocks it twice over the
            // whole. Lift and tilt are both zero at t = 0 and t = 1, so the loop joins up.
            Loop($"chest_{i}", 6, 24, 24, (s, t) => Hop(s, t, solids => Wares.Chest(solids, body, bands, jewel)));
        }
        // This name continues the numbering above, so an entry at index 5 of Wares.ChestLooks
        // would use it as well.
        Loop("chest_5", 6, 24, 24, (s, t) => Hop(s, t, solids => Wares.Chest(solids, Green, Gold, Yellow)));
        Loop("mystery_chest", 6, 24, 24, (s, t) => Hop(s, t, solids => Wares.Chest(solids, Blue, Steel, Yellow)));
        Loop("super_mystery_chest", 6, 26, 26, (s, t) =>
        {
            Hop(s, t, solids => Wares.Chest(solids, Red, Gold, Yellow));
            s.Motes(Yellow, t, 3, 5, 9, 12, 3, -4);
        });
        Once("bonus_chest_open", 8, 48, 48, (s, t) =>
        {
            Thing(s, solids => Wares.Chest(solids.At(V(0, -0.2f, 0)), Wood, Gold, Red, Ease.Out(t), Gold));
            s.Sparks(Yellow, t, 4, 9, 4, 22, 6, 6, 20, 160);
        });
        // Star and ball shrink with 1 - t. Once ends at t = 0.9375, where the ball's radius is
        // 0.75, so the burst is almost gone without a frame of its own for that.
        Once("bonus_light_burst", 8, 56, 56, (s, t) =>
            s.Star(0, 0, 10, 27 * (1 - 0.6f * t), 8 * (1 - t), 20 * t).Ball(0, 0, 12 * (1 - t)).Burn(Yellow, 2).Sparks(Yellow, t, 8, 12, 6, 27)
        );
    }

    /// <summary>The object hops as if it were about to open.</summary>
    static void Hop(Stage stage, float t, Action<Solids> build) =>
        Thing(stage, solids => build(solids.At(V(0, 0.07f * Max(0, Sin(t * 2 * PI)), 0), Turn(0, 0, 7 * Sin(t * 4 * PI)), 0.95f)));
}
