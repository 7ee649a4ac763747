/*
 * Models the goal gate as an animation of six frames, plus a separate flat shadow. Pieces calls
 * Gate once for each frame with a time from 0 to 5/6; Gate sets a beacon on each side, then hangs
 * rope, flags and a medal between them. Along is the shared curve: rope, flags and medal all take
 * their place from it, so they stay together when its sag or width changes. Time moves only the
 * flags and flames.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Where a road has been cleared: two beacons, and flags between them.</summary>
public sealed class Goals : Scenery
{
    const float Side = 1.9f;
    const float High = 1.75f;
    /// <summary>
    /// Counts the pieces of rope, not the flags: flags hang at the 13 joints between the 14 pieces.
    /// </summary>
    const int Flags = 14;
    const int Frames = 6;

    static readonly Ramp[] cloths = [Tiles, Gold, Blue];

    protected override int Width => 160;

    protected override void Pieces()
    {
        Sprite("gate", s => Gate(s, 0));
        for (var frame = 1; frame < Frames; frame++)
        {
            // Declared inside the loop so that each lambda keeps its own time. A lambda that
            // captured frame would share one variable with the others and see its last value if it
            // ran after the loop.
            var time = (float)frame / Frames;
            Sprite($"gate~{frame}", s => Gate(s, time));
        }
        Sprite("gate_shadow", () => new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }
                .Oval(PivotX - 60, PivotY, 9, 4, Ink.Black)
                .Oval(PivotX + 63, PivotY, 9, 4, Ink.Black));
    }

    static void Gate(Solids s, float t)
    {
        // The two beacons get times 0.4 apart, so that their flames don't move in step.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Beacon(s, side * Side, t + side * 0.2f);
        for (var i = 0; i <= Flags; i++)
        {
            var (from, to) = (Along((i - 0.5f) / Flags), Along((i + 0.5f) / Flags));
            // The ends of the rope, 0 and 14, get no flag, because the beacons stand there.
            // Colours follow the index: flag 1 is Gold, 2 Blue, 3 Tiles.
            if (i is > 0 and < Flags)
                Flag(s, Mix(from, to, 0.5f), cloths[i % cloths.Length], Ease.Wave(t, i * 0.17f));
            if (i < Flags)
                s.Cone(Along((float)i / Flags), Along((i + 1f) / Flags), 0.022f, 0.022f, Birch).NoShadow();
        }
        // The medal hangs from the lowest point of the rope. Its layers are stacked along z, gold,
        // then blue, then the star, so that each shows in front of the one before.
        var medal = Along(0.5f) + V(0, -0.1f, 0.08f);
        s.Part().Drum(medal, medal + V(0, 0, 0.04f), 0.25f, 0.25f, Gold).NoShadow();
        s.Part().Drum(medal + V(0, 0, 0.04f), medal + V(0, 0, 0.07f), 0.19f, 0.19f, Blue).Lit(-0.3f).NoShadow();
        for (var ray = 0; ray < 5; ray++)
        {
            // Sine goes to x and cosine to y, so ray 0 points straight up and the others follow
            // every 72 degrees.
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / 5);
            s.Cone(medal + V(0, 0, 0.1f), medal + V(sin * 0.16f, cos * 0.16f, 0.1f), 0.07f, 0.012f, Gold).Lit(0.35f).NoShadow();
        }
    }

    static void Beacon(Solids s, float x, float t)
    {
        s.Part().Drum(V(x, 0, 0), V(x, 0.16f, 0), 0.2f, 0.17f, OldStone);
        s.Part().Cone(V(x, 0.1f, 0), V(x, High, 0), 0.08f, 0.065f, Bark);
        s.Part().Drum(V(x, High, 0), V(x, High + 0.12f, 0), 0.1f, 0.18f, Steel);
        var sway = 0.03f * Ease.Wave(t, 0.3f);
        s.Part().Egg(V(x, High + 0.26f, 0), V(0.14f, 0.17f, 0.12f), Fire).Glow(3).NoShadow();
        s.Egg(V(x + sway, High + 0.46f + 0.04f * Ease.Wave(t, 0.5f), 0), V(0.06f, 0.12f, 0.05f), Fire).Glow(3).NoShadow();
        s.Egg(V(x + sway / 2, High + 0.24f, 0.14f), V(0.07f, 0.1f + 0.02f * Ease.Wave(t), 0.03f), Fire).Glow(5).NoShadow();
    }

    static void Flag(Solids s, System.Numerics.Vector3 at, Ramp cloth, float wave) =>
        s.Part().Cone(at, at + V(0.03f * wave, -0.3f, 0.04f * wave), 0.095f, 0.008f, cloth).Lit(0.1f * wave).NoShadow();

    /// <summary>A rope that sags a little.</summary>
    static System.Numerics.Vector3 Along(float part) => V((part * 2 - 1) * Side, High - 0.08f - 0.9f * part * (1 - part), 0.02f);
}
