/*
 * Builds furnishings of a ruined castle: armour, a candle stand and a hanging cage. Pieces
 * registers the three builders. Knight takes no time and is a fixed shape, while Candles and Cage
 * get a t and derive their motion from Ease.Wave.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What is left of the burnt castle.</summary>
public sealed class Keeps : Scenery
{
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("knight", 10, Knight);
        Stand("candles", 8, 4, Candles);
        Stand("cage", 10, 4, Cage);
    }

    /// <summary>An empty suit of armour that seems to breathe.</summary>
    static void Knight(Solids s)
    {
        s.Box(V(0, 0.08f, 0), V(0.26f, 0.08f, 0.22f), OldStone, 0.02f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Cone(V(side * 0.1f, 0.16f, 0), V(side * 0.1f, 0.62f, 0), 0.09f, 0.1f, DarkSteel);
            s.Part().Ball(V(side * 0.26f, 1.02f, 0), 0.13f, DarkSteel).Lit(0.1f);
            // The forearms run inwards and forward to meet at the sword's hilt, so moving the
            // blade means moving these ends too.
            s.Cone(V(side * 0.27f, 0.95f, 0), V(side * 0.12f, 0.74f, 0.22f), 0.07f, 0.06f, DarkSteel);
        }
        s.Part().Egg(V(0, 0.84f, 0), V(0.22f, 0.28f, 0.16f), DarkSteel);
        s.Part().Egg(V(0, 1.24f, 0), V(0.14f, 0.17f, 0.15f), DarkSteel).Lit(0.1f);
        // The slit lies at z 0.15, exactly at the front of the helmet.
        s.Pixels(V(0, 1.24f, 0.15f), Fire[2], 6, 1, 0.2f);
        s.Part().Cone(V(0, 1.38f, -0.02f), V(0.02f, 1.6f, -0.12f), 0.05f, 0.09f, Velvet).Lit(0.2f);
        // The blade points down from 0.8 to 0.14 and stands at z 0.28, clear of the plinth's front
        // at 0.22.
        s.Part().Blade(V(0, 0.8f, 0.28f), V(0, 0.14f, 0.28f), V(0, 0, 1), 0.06f, 0.03f, Steel);
        s.Cone(V(-0.15f, 0.8f, 0.28f), V(0.15f, 0.8f, 0.28f), 0.028f, 0.028f, Gold);
    }

    static void Candles(Solids s, float t)
    {
        s.Drum(V(0, 0, 0), V(0, 0.05f, 0), 0.18f, 0.1f, DarkSteel);
        s.Part().Cone(V(0, 0.04f, 0), V(0, 0.9f, 0), 0.03f, 0.03f, DarkSteel);
        for (var i = -1; i <= 1; i++)
        {
            s.Part().Cone(V(0, 0.72f, 0), V(i * 0.2f, 0.86f, 0), 0.022f, 0.022f, DarkSteel);
            // The middle candle stands 0.08 higher than the outer two.
            var foot = V(i * 0.2f, 0.88f + (i == 0 ? 0.08f : 0), 0);
            s.Part().Drum(foot, foot + V(0, 0.14f, 0), 0.035f, 0.035f, Bone).Lit(0.15f);
            // Position and brightness use the same wave, shifted by 0.3 per candle, so the flames
            // don't flicker in step.
            s.Part().Ball(foot + V(0.01f * Ease.Wave(t, i * 0.3f), 0.2f, 0), 0.04f, Fire).Glow(Ease.Wave(t, i * 0.3f) > 0 ? 5 : 4).NoShadow();
        }
    }

    static void Cage(Solids s, float t)
    {
        // The origin is moved to the hanging point at height 1.5, so one turn swings chain, cage
        // and contents like a pendulum. All y values below are therefore negative; the floor at
        // -1.1 hangs 0.4 above the ground.
        var swing = s.At(V(0, 1.5f, 0), Turn(0, 0, 4 * Ease.Wave(t)));
        swing.Cone(V(0, 0, 0), V(0, -0.4f, 0), 0.02f, 0.02f, Steel);
        swing.Part().Drum(V(0, -0.4f, 0), V(0, -0.52f, 0), 0.05f, 0.25f, DarkSteel);
        swing.Part().Drum(V(0, -1.1f, 0), V(0, -1.04f, 0), 0.25f, 0.25f, DarkSteel);
        // Eight bars stand at radius 0.23, just inside the 0.25 of roof and floor, and run
        // slightly into both.
        for (var i = 0; i < 8; i++)
            swing
                .Part()
                .Cone(
                    V(Cos(i * Tau / 8) * 0.23f, -0.5f, Sin(i * Tau / 8) * 0.23f),
                    V(Cos(i * Tau / 8) * 0.23f, -1.05f, Sin(i * Tau / 8) * 0.23f),
                    0.018f,
                    0.018f,
                    Steel
                );
        // With half a height of 0.09 it rests exactly on the floor's top at -1.04.
        swing.Part().Egg(V(0, -0.95f, 0), V(0.11f, 0.09f, 0.1f), Bone);
    }
}
