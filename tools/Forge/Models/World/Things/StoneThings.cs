/*
 * Draws a pillar in five stages of ruin, two pots and a gravestone. Plan registers the pillar as
 * still sprites, one for each number of drums left, while the pots and the grave get idle, hurt
 * and death animations. The static methods draw one pose from a plain argument: drums standing,
 * cracked or not, or degrees of lean. Deaths use Breaking.Burst with small pieces in place of the
 * whole model.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Breakable things in the ruins: pots, a gravestone, and a pillar that breaks piece by piece.</summary>
public sealed class StoneThings : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 84;

    protected override void Plan()
    {
        for (var stage = 0; stage < 5; stage++)
        {
            // Stage 0 keeps four drums and stage 4 keeps none. The callback captures this local
            // and not the loop variable, which all passes share and which would read 5 if the
            // callback ran after the loop.
            var left = 4 - stage;
            Sprite($"pillar_{stage}", s => Pillar(s, left));
        }
        Pot("small_pot", 0.72f);
        Pot("large_pot", 1.15f);
        Loop("grave_idle", 1, 10, (s, _) => Grave(s, 0));
        Once("grave_hurt", 4, 3, (s, t) => Grave(s.At(Breaking.Shaken(t)), 7));
        Once("grave_death", 7, 3, (s, t) => Breaking.Burst(s, t, 15, 8, 0.4f, 0.5f, Chunk)).Hold();
    }

    static void Pillar(Solids s, int drums)
    {
        s.Box(V(0, 0.06f, 0), V(0.26f, 0.07f, 0.26f), OldStone, 0.02f);
        // Drums are 0.28 high but placed 0.29 apart, which leaves a thin joint. Odd ones are
        // shifted by 0.01 and lit differently, so the joints show.
        for (var i = 0; i < drums; i++)
            s.Part().Drum(V(0.01f * (i % 2), 0.13f + i * 0.29f, 0), V(0.01f * (i % 2), 0.41f + i * 0.29f, 0), 0.175f, 0.17f, OldStone).Lit(i % 2 * 0.03f);
        // The grooves span the whole stack, so their centre and half-height follow from the number
        // of drums: 0.71 and 0.54 for four. With no drums the half-height would be -0.04, hence
        // the test in the loop condition.
        for (var i = 0; drums > 0 && i < 3; i++)
            s.Part()
                .Box(V(-0.1f + i * 0.1f, 0.13f + drums * 0.145f, i == 1 ? 0.175f : 0.145f), V(0.012f, drums * 0.145f - 0.04f, 0.012f), OldStone, 0.003f)
                .Lit(-0.2f);
        // The capital belongs to the whole pillar alone. Its underside is at 1.34 - 0.06 = 1.28,
        // exactly the top of the fourth drum.
        if (drums == 4)
            s.Part().Box(V(0, 1.34f, 0), V(0.24f, 0.06f, 0.22f), OldStone, 0.02f, Turn(0, 14, -3));
        // Each missing drum lies on the ground with a lump of rubble. The angle depends on i
        // alone, so rubble from earlier stages stays where it was when the next drum falls.
        for (var i = 0; i < 4 - drums; i++)
        {
            var angle = 0.6f + i * 1.9f;
            s.Part()
                .Drum(
                    V(Cos(angle) * 0.4f - 0.1f, 0.1f, Sin(angle) * 0.24f),
                    V(Cos(angle) * 0.4f + 0.12f, 0.1f, Sin(angle) * 0.24f + 0.05f),
                    0.12f,
                    0.11f,
                    OldStone
                );
            s.Part().Box(V(Cos(angle + 0.8f) * 0.36f, 0.05f, Sin(angle + 0.8f) * 0.28f), V(0.06f, 0.045f, 0.05f), OldStone, 0.02f, Turn(10, 40 * i, 0));
        }
    }

    void Pot(string name, float size)
    {
        Loop(name + "_idle", 1, 10, (s, _) => Pot(s.At(V(0, 0, 0), null, size), false));
        Once(name + "_hurt", 4, 3, (s, t) => Pot(s.At(Breaking.Shaken(t), null, size), true));
        // The burst gets an unscaled s, so size is multiplied in by hand. Both pot names have nine
        // letters and so pass the same third value.
        Once(name + "_death", 6, 3, (s, t) =>
                Breaking.Burst(s, t, name.Length, 8, 0.32f * size, 0.42f * size, (piece, i) =>
                    piece.Egg(V(0, 0, 0), V(0.1f, 0.025f, 0.07f) * size, i % 4 == 0 ? Gold : Copper)
                )
            )
            .Hold();
    }

    static void Pot(Solids s, bool cracked)
    {
        s.Drum(V(0, 0, 0), V(0, 0.06f, 0), 0.1f, 0.09f, Copper);
        s.Egg(V(0, 0.22f, 0), V(0.2f, 0.19f, 0.2f), Copper);
        s.Part().Drum(V(0, 0.38f, 0), V(0, 0.47f, 0), 0.09f, 0.13f, Copper);
        s.Drum(V(0, 0.47f, 0), V(0, 0.475f, 0), 0.095f, 0.095f, Black);
        s.Hoop(V(0, 0.24f, 0), 0.198f, 0.016f, Gold).NoShadow();
        // The crack is a black egg pushed through the front of the belly, so it must reach further
        // forward than the pot's own surface.
        if (cracked)
            s.Part().Egg(V(0.05f, 0.25f, 0.17f), V(0.07f, 0.09f, 0.05f), Black);
    }

    static void Grave(Solids s, float lean)
    {
        s.Box(V(0, 0.04f, 0), V(0.25f, 0.05f, 0.16f), OldStone, 0.02f);
        // The base is drawn before s is replaced, so it stays level. What follows is placed
        // relative to the foot of the stone and tilts around it.
        s = s.Part().At(V(0, 0.06f, 0), Turn(0, 0, lean));
        s.Box(V(0, 0.2f, 0), V(0.18f, 0.2f, 0.06f), OldStone, 0.02f);
        // This drum lies along z, and its radius equals the slab's half-width of 0.18, which gives
        // the stone a round top.
        s.Drum(V(0, 0.4f, -0.06f), V(0, 0.4f, 0.06f), 0.18f, 0.18f, OldStone);
        s.Part().Box(V(0, 0.34f, 0.065f), V(0.02f, 0.12f, 0.01f), OldStone, 0.003f).Lit(-0.35f);
        s.Box(V(0, 0.38f, 0.065f), V(0.075f, 0.02f, 0.01f), OldStone, 0.003f).Lit(-0.35f);
    }

    /// <summary>
    /// The piece number picks one of three half-lengths: 0.1, 0.08 or 0.06.
    /// </summary>
    static void Chunk(Solids s, int i) => s.Box(V(0, 0, 0), V(0.1f - i % 3 * 0.02f, 0.05f, 0.07f), OldStone, 0.02f);
}
