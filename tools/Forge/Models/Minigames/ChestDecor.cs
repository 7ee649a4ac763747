/*
 * Draws a living chest in two animations, a loop in which it dozes and a single run for the tap.
 * Plan turns the time t into a lid angle in degrees, a waking flag and a tongue length, and Build
 * makes the whole chest anew from these for each moment, without stored state.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The old chest beside the stage, which reacts when it is tapped.</summary>
public sealed class ChestDecor : Figure
{
    protected override string Folder => "minigames";
    protected override int Width => 72;
    protected override int Height => 80;
    protected override int PivotY => 62;

    protected override void Plan()
    {
        // The chest sleeps and snores a little.
        Loop("chest_decor_idle", 8, 10, (s, t) => Build(s, 7 + 6 * Ease.Wave(t), false, 0)).Still();
        // Three swings die away through the factor 1 - t. The lid uses Abs and opens on all three,
        // while the hop uses Max and leaves the ground only on the first and third. At t 1/6 the
        // lid stands at 57.5 degrees and the hop at 0.25. The tongue is longest at t 1/3, about
        // 0.67, and is gone at both ends.
        Once("chest_decor_tap", 14, 3, (s, t) =>
                Build(s.At(V(0, 0.3f * Max(0, Sin(t * 3 * PI)) * (1 - t), 0)), 20 + 45 * Abs(Sin(t * 3 * PI)) * (1 - t), true, Min(1, 3 * t) * (1 - t))
            )
            .Still();
    }

    static void Build(Solids s, float open, bool awake, float tongue)
    {
        s.Box(V(0, 0.22f, 0), V(0.5f, 0.22f, 0.32f), Purple, 0.03f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Box(V(side * 0.41f, 0.22f, 0.02f), V(0.06f, 0.23f, 0.33f), Copper);
        s.Part().Box(V(0, 0.45f, 0), V(0.44f, 0.015f, 0.26f), Black).Glow(1);
        for (var i = -2; i <= 2; i++)
            s.Part().Cone(V(i * 0.15f, 0.42f, 0.3f), V(i * 0.15f, 0.53f, 0.3f), 0.05f, 0.01f, Bone);
        if (tongue > 0)
        {
            s.Part().Cone(V(0, 0.46f, 0.1f), V(0.06f, 0.42f, 0.36f), 0.1f, 0.11f, Pink);
            // Only the tip follows the tongue value: at 0.67 it hangs down to about y 0.17, while
            // the root stays in the mouth.
            s.Cone(V(0.06f, 0.42f, 0.36f), V(0.1f, 0.42f - 0.38f * tongue, 0.42f), 0.11f, 0.09f, Pink);
        }
        // The hinge is the upper back edge of the box. The eyes are drawn in this frame too, so
        // they ride up with the lid.
        var lid = s.At(V(0, 0.46f, -0.32f), Turn(-open));
        lid.Part().Drum(V(-0.5f, 0, 0.32f), V(0.5f, 0, 0.32f), 0.31f, 0.31f, Purple);
        foreach (var x in (ReadOnlySpan<float>)[-0.41f, 0.41f])
            lid.Part().Drum(V(x - 0.06f, 0, 0.32f), V(x + 0.06f, 0, 0.32f), 0.325f, 0.325f, Copper);
        foreach (var x in (ReadOnlySpan<float>)[-0.17f, 0.17f])
        {
            var eye = V(x, 0.17f, 0.57f);
            if (!awake)
            {
                // A sleeping eye is just a flat line, and the continue skips the ball and pupil.
                lid.Pixels(eye, Purple[1], 4, 1, 0.2f);
                continue;
            }
            lid.Part().Ball(eye, 0.075f, Yellow).Glow(4);
            lid.Pixels(eye + V(0, 0, 0.08f), Ink.Black, 1, 3, 0.2f);
        }
    }
}
