/*
 * Draws traps that strike: spikes, jaws, a stone face and a falling block, and also a web that
 * only sways and shrinks away. Each trap has a method that registers its animations and a static
 * one that draws a pose from one or two numbers, such as how far the spikes are out or how high
 * the block hangs. Attacks drive these numbers with Ease.Keys, whose pairs are a time and a value.
 * Steps then gives each frame its own value, and On ties the name "EnableAttack" to a frame of the
 * spikes, jaws and block. The curves, Steps and frame numbers depend on each other, so they must
 * be changed together.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Traps: spikes that shoot out of the ground, jaws, darts from a stone face, a falling block.</summary>
public sealed class Traps : Prop
{
    protected override int Height => 144;
    protected override int PivotY => 108;

    protected override void Plan()
    {
        Spikes("spikes", Bark, Steel);
        Spikes("stone_spikes", OldStone, Bone);
        Jaws();
        Face();
        Block();
        Loop("web_idle", 4, 12, (s, t) => Web(s, 0.01f * Ease.Wave(t)));
        // Two effects add up: the whole web scales down to 0.8, and left pulls the threads in
        // until they reach the centre at t = 1.
        Once("web_death", 5, 3, (s, t) => Web(s.At(V(0, 0, 0), null, 1 - 0.2f * t), 0, 1 - t)).Hold();
    }

    /// <summary>Spikes that quiver, shoot out on the second frame and sink back.</summary>
    void Spikes(string name, Ramp frame, Ramp points)
    {
        Once(name + "_appear", 4, 4, (s, t) => Bed(s.At(V(0, 0, 0), null, 0.3f + 0.7f * Ease.Over(t)), frame, points, 0));
        // At 0.12 the points are about 0.05 high, so they just show above the bed.
        Loop(name + "_idle", 1, 10, (s, _) => Bed(s, frame, points, 0.12f));
        // The points first duck, then overshoot to 1.15, settle near full height and return to
        // 0.12. That is the idle value, so the attack joins the idle pose at both ends.
        Once(name + "_attack", 9, 4, (s, t) =>
                Bed(s, frame, points, Ease.Keys(t, (0, 0.12f), (0.12f, 0.02f), (0.25f, 1.15f), (0.4f, 1), (0.7f, 0.95f), (1, 0.12f)))
            )
            .Steps(9, 7, 2, 8, 8, 6, 4, 4, 4)
            .On(2, "EnableAttack")
            .Shake(2, 1);
        Once(name + "_hurt", 4, 3, (s, t) => Bed(s.At(Breaking.Shaken(t)), frame, points, 0.3f));
        Once(name + "_death", 6, 3, (s, t) => Breaking.Burst(s, t, 21, 9, 0.2f, 0.5f, (piece, i) =>
                {
                    if (i % 2 == 0)
                        piece.Cone(V(-0.08f, 0, 0), V(0.08f, 0, 0), 0.035f, 0.006f, points);
                    else
                        piece.Box(V(0, 0, 0), V(0.09f, 0.025f, 0.04f), frame, 0.01f);
                }))
            .Hold();
        Once(name + "_disappear", 4, 4, (s, t) => Bed(s.At(V(0, -0.1f * t, 0), null, 1 - 0.7f * t), frame, points, 0));
    }

    static void Bed(Solids s, Ramp frame, Ramp points, float out_)
    {
        s.Box(V(0, 0.02f, 0), V(0.34f, 0.03f, 0.28f), frame, 0.02f);
        s.Part().Box(V(0, 0.045f, 0), V(0.27f, 0.012f, 0.21f), Black, 0.01f).Lit(-0.1f);
        for (var i = 0; i < 9; i++)
        {
            // The remainder picks the column and the whole-number division picks the row. Spike 5
            // is in column 2 and row 1, at x = 0.18 and z = 0.
            var foot = V(-0.18f + i % 3 * 0.18f, 0.05f, -0.13f + i / 3 * 0.13f);
            var high = 0.42f * out_;
            // Very short spikes are skipped. When the attack ducks to 0.02 the height is 0.0084,
            // so the bed looks empty for a moment.
            if (high > 0.02f)
                s.Part().Cone(foot, foot + V(0, high, 0), 0.045f, 0.006f, points);
        }
    }

    void Jaws()
    {
        Loop("jaws_idle", 1, 10, (s, _) => Jaw(s, 0));
        // A negative value opens the jaws slightly past flat before they snap. They give a little
        // to 0.9 and end fully shut.
        Once("jaws_attack", 6, 3, (s, t) => Jaw(s, Ease.Keys(t, (0, 0), (0.2f, -0.08f), (0.4f, 1), (0.6f, 0.9f), (1, 1))))
            .Steps(6, 3, 2, 4, 8, 12)
            .On(2, "EnableAttack")
            .Shake(2, 1);
        Once("jaws_death", 6, 3, (s, t) =>
                Breaking.Burst(s, t, 31, 8, 0.2f, 0.45f, (piece, i) =>
                    piece.Cone(V(-0.07f, 0, 0), V(0.07f, 0, 0), 0.03f, i % 2 == 0 ? 0.005f : 0.03f, DarkSteel)
                )
            )
            .Hold();
    }

    static void Jaw(Solids s, float shut)
    {
        s.Drum(V(0, 0, 0), V(0, 0.03f, 0), 0.1f, 0.1f, DarkSteel);
        s.Drum(V(0, 0.03f, 0), V(0, 0.05f, 0), 0.07f, 0.07f, Red);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Each half turns around the middle, and side mirrors the direction: a shut value of 1
            // gives 82 degrees one way and -82 the other, so the halves meet above the plate.
            var half = s.Part().At(V(0, 0.03f, 0), Turn(0, 0, side * 82 * shut));
            for (var i = 0; i < 5; i++)
            {
                // Five teeth are spread evenly from -1.2 to 1.2 radians, and each leans slightly
                // towards the middle.
                var angle = (i - 2) * 0.6f;
                var at = V(side * Cos(angle) * 0.3f, 0.02f, Sin(angle) * 0.26f);
                half.Ball(at, 0.045f, DarkSteel);
                half.Cone(at, at + V(-side * 0.02f, 0.14f, 0), 0.035f, 0.005f, Steel);
            }
        }
    }

    void Face()
    {
        Loop("face_idle", 1, 10, (s, _) => Face(s, 0));
        Once("face_attack", 7, 4, (s, t) => Face(s, Ease.Keys(t, (0, 0), (0.25f, 0.5f), (0.4f, 1), (0.7f, 1), (1, 0)))).Steps(6, 6, 4, 6, 6, 4, 4);
        // The value 0.3 opens the mouth a little, but the eyes stay dull because they need more
        // than 0.3 to light up.
        Once("face_hurt", 4, 3, (s, t) => Face(s.At(Breaking.Shaken(t, 0.03f)), 0.3f));
        Once("face_death", 7, 3, (s, t) =>
                Breaking.Burst(s, t, 17, 10, 0.7f, 0.5f, (piece, i) => piece.Box(V(0, 0, 0), V(0.1f - i % 3 * 0.02f, 0.05f, 0.07f), OldStone, 0.02f))
            )
            .Hold();
    }

    static void Face(Solids s, float wrath)
    {
        s.Box(V(0, 0.05f, 0), V(0.35f, 0.06f, 0.24f), OldStone, 0.03f);
        s.Part().Box(V(0, 0.46f, 0), V(0.29f, 0.42f, 0.19f), OldStone, 0.14f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Box(V(side * 0.14f, 0.66f, 0.18f), V(0.13f, 0.035f, 0.05f), OldStone, 0.02f, Turn(0, 0, side * 18));
            s.Part().Egg(V(side * 0.31f, 0.5f, 0), V(0.06f, 0.15f, 0.08f), OldStone);
            s.Part().Cone(V(side * 0.2f, 0.8f, 0), V(side * 0.33f, 1.08f, 0), 0.08f, 0.02f, Bone);
        }
        s.Part().Cone(V(0, 0.56f, 0.2f), V(0, 0.44f, 0.23f), 0.035f, 0.055f, OldStone);
        // Wrath raises the half-height of the mouth from 0.05 to 0.09.
        s.Part().Box(V(0, 0.24f, 0.185f), V(0.13f, 0.05f + 0.04f * wrath, 0.02f), Black, 0.02f).Lit(-0.2f);
        // The eyes have three levels: up to 0.3 they are dull, 0.5 gives ramp entry 4, and
        // anything above 0.8 gives entry 5.
        var eye = wrath > 0.3f ? Venom[wrath > 0.8f ? 5 : 4] : Venom[2];
        s.Pixels(V(-0.13f, 0.52f, 0.24f), eye, 4, 2, 0.2f);
        s.Pixels(V(0.14f, 0.52f, 0.24f), eye, 4, 2, 0.2f);
    }

    void Block()
    {
        Loop("block_idle", 4, 10, (s, t) => Block(s, 1.25f + 0.02f * Ease.Wave(t), 0));
        // The block lifts a little, drops to 0, rests there until 0.65 and rises to 1.25, the
        // height around which the idle loop floats. Dust starts at 0.27, just before the landing
        // at 0.3, and grows to almost 1 by t = 0.6.
        Once("block_attack", 9, 4, (s, t) =>
                Block(s, Ease.Keys(t, (0, 1.25f), (0.18f, 1.33f), (0.3f, 0), (0.65f, 0), (1, 1.25f)), t is > 0.27f and < 0.6f ? (t - 0.27f) * 3 : 0)
            )
            .Steps(8, 5, 2, 10, 10, 8, 7, 7, 7)
            .On(3, "EnableAttack")
            .Shake(3, 2);
        Once("block_death", 7, 3, (s, t) =>
                Breaking.Burst(s, t, 27, 11, 0.5f, 0.6f, (piece, i) => piece.Box(V(0, 0, 0), V(0.12f - i % 3 * 0.02f, 0.06f, 0.08f), OldStone, 0.02f))
            )
            .Hold();
    }

    static void Block(Solids s, float high, float dust)
    {
        // The worn slab on which the block falls.
        s.Box(V(0, 0.01f, 0), V(0.36f, 0.02f, 0.31f), OldStone, 0.02f).Lit(-0.12f);
        // A dark disc marks the slab while the block hangs above it, and is dropped once the block
        // is within 0.2 of the ground.
        if (high > 0.2f)
            s.Part().Drum(V(0, 0.03f, 0), V(0, 0.034f, 0), 0.24f, 0.24f, OldStone).Lit(-0.4f).NoShadow();
        // The centre is raised by the block's own half-height of 0.24, so high measures to its
        // underside. Everything drawn on stone falls and turns with it.
        var stone = s.Part().At(V(0, 0.24f + high, 0), Turn(0, 16));
        stone.Box(V(0, 0, 0), V(0.3f, 0.24f, 0.25f), OldStone, 0.07f);
        stone.Part().Hoop(V(0, 0.28f, 0), 0.09f, 0.028f, DarkSteel, Turn(90));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            stone.Part().Box(V(side * 0.13f, 0.11f, 0.25f), V(0.11f, 0.025f, 0.03f), DarkSteel, 0.01f, Turn(0, 0, side * 22));
            stone.Pixels(V(side * 0.12f, 0.02f, 0.28f), Fire[4], 3, 2, 0.2f);
            stone.Part().Cone(V(side * 0.3f, 0, 0), V(side * 0.45f, 0, 0), 0.08f, 0.01f, Steel);
        }
        stone.Part().Box(V(0, -0.12f, 0.25f), V(0.15f, 0.025f, 0.01f), Black, 0.01f);
        // Zero dust draws no puffs. As dust grows they spread and shrink; the radius would reach 0
        // at a dust of 1.25, so the caller's range must stay below that.
        for (var i = 0; i < 6 && dust > 0; i++)
            s.Part().Ball(V(Cos(i * 1.05f) * (0.4f + dust * 0.3f), 0.08f + dust * 0.1f, Sin(i * 1.05f) * 0.3f), 0.1f * (1 - dust * 0.8f), Bone).Glow(3);
    }

    static void Web(Solids s, float sway, float left = 1)
    {
        for (var i = 0; i < 8; i++)
        {
            var angle = i * Tau / 8 + 0.2f;
            var tip = V(Cos(angle) * 0.42f * left + sway, 0.02f, Sin(angle) * 0.36f * left);
            s.Cone(V(0, 0.02f, 0), tip, 0.009f, 0.009f, White).Glow(4);
            // The last spoke's neighbour is a full turn past the first spoke, so the rings close
            // without a special case.
            var next = angle + Tau / 8;
            for (var ring = 1; ring <= 3; ring++)
            {
                // The rings cross the spokes at 0.3, 0.6 and 0.9 of their length. They leave out
                // sway, so only the outer ends of the spokes move.
                var part = ring * 0.3f * left;
                s.Cone(
                        V(Cos(angle) * 0.42f * part, 0.02f, Sin(angle) * 0.36f * part),
                        V(Cos(next) * 0.42f * part, 0.02f, Sin(next) * 0.36f * part),
                        0.007f,
                        0.007f,
                        White
                    )
                    .Glow(3);
            }
        }
    }
}
