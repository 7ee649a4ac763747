/*
 * Draws rocks, thorny stems, stone spires, holes and mud as named animations. Plan registers them
 * through Loop and Once, handing over callbacks that build one pose for a time t. Rock, Thorns and
 * Spires come as pairs: the instance method registers a set of animations, and the static method
 * of the same name draws a single pose into the Solids it receives. Holes differ, since they are
 * painted as flat ovals on a Picture instead of being built from solids. Deaths replace the pose
 * with loose pieces drawn through Breaking.Burst. No pose keeps state, so a frame depends on its
 * arguments alone.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Natural obstacles: rocks, thorns, holes and bubbling mud.</summary>
public sealed class Hazards : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 84;

    protected override void Plan()
    {
        Rock("rock_small", 0.72f);
        Rock("rock_medium", 1);
        Rock("rock_large", 1.4f);
        Thorns("bramble", Ivy, 0.34f);
        Thorns("thorn", Purple, 0.5f);
        Spires();
        Loop("hole_small_idle", 1, 10, _ => Hole(9, 6));
        Loop("hole_medium_idle", 1, 10, _ => Hole(14, 9));
        Loop("hole_large_idle", 1, 10, _ => Hole(20, 12));
        Loop("mud_idle", 8, 7, Mud);
        Once("mud_attack", 6, 4, (s, t) => Splash(s, t)).On(2, "EnableAttack");
    }

    /// <summary>
    /// The poses share one unscaled model, and size is applied through At. The name is a prefix, so
    /// "rock_small" yields "rock_small_idle" and so on.
    /// </summary>
    void Rock(string name, float size)
    {
        // The offset shrinks from 0.9 to 0 as Ease.In goes from 0 to 1, so the rock comes down
        // from above onto its place.
        Once(name + "_appear", 5, 3, (s, t) => Rock(s.At(V(0, 0.9f * (1 - Ease.In(t)), 0), null, size), 0));
        Loop(name + "_idle", 1, 10, (s, _) => Rock(s.At(V(0, 0, 0), null, size), 0));
        Once(name + "_hurt", 4, 3, (s, t) => Rock(s.At(Breaking.Shaken(t, 0.03f), null, size), 1));
        // Here s is not scaled through At, so the distances and the pieces are multiplied by size
        // by hand. The name's length also goes into the burst: 10 for rock_small and rock_large,
        // 11 for rock_medium, so a rename changes that input.
        Once(name + "_death", 7, 3, (s, t) =>
                Breaking.Burst(s, t, name.Length, 9, 0.35f * size, 0.5f * size, (piece, i) =>
                    piece.Box(V(0, 0, 0), V(0.12f - i % 3 * 0.025f, 0.06f, 0.08f) * size, Stone, 0.03f * size)
                )
            )
            .Hold();
    }

    static void Rock(Solids s, int cracks)
    {
        s.Box(V(0, 0.17f, 0), V(0.21f, 0.22f, 0.18f), Stone, 0.03f, Turn(18, 38, -20));
        s.Box(V(-0.02f, 0.15f, 0), V(0.23f, 0.18f, 0.19f), Stone, 0.03f, Turn(-14, -12, 24));
        s.Part().Box(V(0.2f, 0.08f, 0.14f), V(0.12f, 0.11f, 0.11f), Stone, 0.02f, Turn(16, 40, 22));
        s.Part().Box(V(-0.22f, 0.05f, 0.15f), V(0.09f, 0.08f, 0.08f), Stone, 0.02f, Turn(24, -36, -14));
        // Zero cracks draws nothing. One crack gives four marks that step down from 0.32 to 0.215,
        // while i % 2 shifts them sideways into a zigzag.
        for (var i = 0; i < cracks * 4; i++)
            s.Pixels(V(-0.06f + i % 2 * 0.03f + i * 0.01f, 0.32f - i * 0.035f, 0.2f), Stone[0], 1, 2, 0.3f);
    }

    void Thorns(string name, Ramp stem, float high)
    {
        Once(name + "_appear", 5, 4, (s, t) => Thorns(s, stem, high * Ease.Over(t), 0));
        Loop(name + "_idle", 6, 9, (s, t) => Thorns(s, stem, high, 0.03f * Ease.Wave(t)));
        // The stems lean back to -0.12, whip over to 0.22 and end upright, growing taller on the
        // way. Steps holds seven values for the seven frames, so change both together.
        Once(name + "_attack", 7, 3, (s, t) => Thorns(s, stem, high * (1 + 0.5f * Ease.Hop(t)), Ease.Keys(t, (0, 0), (0.3f, -0.12f), (0.5f, 0.22f), (1, 0))))
            .Steps(6, 6, 3, 2, 5, 5, 5)
            .On(3, "EnableAttack");
        Once(name + "_hurt", 4, 3, (s, t) => Thorns(s.At(Breaking.Shaken(t)), stem, high * 0.9f, 0));
        Once(name + "_death", 6, 3, (s, t) => Breaking.Burst(s, t, 19, 10, high, 0.5f, (piece, i) =>
                {
                    piece.Cone(V(-0.09f, 0, 0), V(0.09f, 0, 0), 0.03f, 0.02f, stem);
                    // Even-numbered pieces carry a thorn, the others are bare stem.
                    if (i % 2 == 0)
                        piece.Cone(V(0, 0, 0), V(0.02f, 0.07f, 0), 0.015f, 0.003f, Bone);
                }))
            .Hold();
        // The factor ends at 0.1 and not at 0, so a bramble of 0.34 is still 0.034 high at t = 1.
        Once(name + "_disappear", 5, 4, (s, t) => Thorns(s, stem, high * (1 - 0.9f * t), 0));
    }

    static void Thorns(Solids s, Ramp stem, float high, float sway)
    {
        for (var i = 0; i < 6; i++)
        {
            // Six steps of 1.05 radians come to about a full turn, which spreads the stems around
            // the middle.
            var angle = i * 1.05f + 0.3f;
            var foot = V(Cos(angle) * 0.22f, 0, Sin(angle) * 0.14f);
            var top = V(Cos(angle + 0.9f) * 0.1f + sway, high, Sin(angle + 0.9f) * 0.08f);
            // The foot ignores sway, the top moves by it and the end by 1.6 times as much, so a
            // stem bends from its root instead of sliding.
            var end = V(Cos(angle + 2.2f) * 0.32f + sway * 1.6f, high * 0.3f, Sin(angle + 2.2f) * 0.22f);
            s.Part().Cone(foot, top, 0.045f, 0.038f, stem);
            s.Cone(top, end, 0.038f, 0.02f, stem);
            for (var k = 1; k < 4; k++)
            {
                // The thorns sit at 0.28, 0.56 and 0.84 of the way from the top to the drooping
                // end.
                var at = Mix(top, end, k * 0.28f);
                s.Cone(at, at + V(Cos(angle + k) * 0.05f, 0.09f, 0.02f), 0.018f, 0.003f, Bone).NoShadow();
            }
        }
    }

    void Spires()
    {
        Once("spires_appear", 5, 3, (s, t) => Spires(s, Ease.Over(t)));
        Loop("spires_idle", 1, 10, (s, _) => Spires(s, 1));
        Once("spires_hurt", 4, 3, (s, t) => Spires(s.At(Breaking.Shaken(t, 0.03f)), 1));
        Once("spires_death", 7, 3, (s, t) =>
                Breaking.Burst(s, t, 23, 10, 0.5f, 0.5f, (piece, _) => piece.Cone(V(-0.09f, 0, 0), V(0.1f, 0, 0), 0.055f, 0.02f, Stone))
            )
            .Hold();
    }

    static void Spires(Solids s, float out_)
    {
        // Each entry is x, z and full height. The factor 1.15 on x tips the side spires outwards,
        // while the one at x = 0 stays upright, and out_ scales the height alone.
        foreach (
            var (x, z, high) in (ReadOnlySpan<(float, float, float)>)
                [(0, -0.08f, 0.78f), (-0.2f, 0.04f, 0.5f), (0.2f, 0, 0.58f), (0.06f, 0.14f, 0.34f), (-0.08f, 0.18f, 0.24f)]
        )
            s.Part().Cone(V(x, 0, z), V(x * 1.15f, high * out_, z), 0.12f, 0.012f, Stone);
    }

    /// <summary>The edge is light, because holes also lie on the dark floor of a mine.</summary>
    Picture Hole(float wide, float high)
    {
        var picture = new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY };
        var (x, y) = (PivotX, PivotY);
        // The ovals go from largest to smallest, and each covers the middle of the one before, so
        // the order makes the rims. Their centres also shift by up to 2.5 in y, which leaves the
        // rim thicker on one side. The last oval takes 2 off the height, so high must stay above
        // 2.
        picture.Oval(x, y, wide + 3, high + 3, GroundRamps.Soil[1]);
        picture.Oval(x, y, wide + 2, high + 2, GroundRamps.Earth[5]);
        picture.Oval(x, y + 0.5f, wide + 1, high + 1, GroundRamps.Earth[2]);
        picture.Oval(x, y + 1, wide, high, GroundRamps.Soil[1]);
        picture.Oval(x, y + 2.5f, wide - 1, high - 2, Black[1]);
        return picture;
    }

    static void Mud(Solids s, float t)
    {
        s.Egg(V(0, 0, 0), V(0.42f, 0.03f, 0.34f), DarkLeather);
        for (var i = 0; i < 5; i++)
        {
            // Each bubble runs 0.23 of a cycle ahead of the previous one, and the remainder wraps
            // it round. Bubble 4 at t = 0.5 gives 1.42, so its life is 0.42. The wrap also lets
            // the loop join its end to its start.
            var life = (t + i * 0.23f) % 1;
            var size = 0.09f * Ease.Hop(life);
            // Bubbles for which Ease.Hop is at or below a sixth are left out, as 0.09 / 6 = 0.015.
            if (size > 0.015f)
                s.Part().Ball(V(Cos(i * 2.4f) * 0.22f, 0.02f + size * 0.4f, Sin(i * 2.4f) * 0.16f), size, Venom).Lit(-0.15f);
        }
    }

    static void Splash(Solids s, float t)
    {
        // The bubbling pool stays underneath, so the attack adds drops to the idle picture.
        Mud(s, t);
        for (var i = 0; i < 8; i++)
        {
            var angle = i * Tau / 8;
            // Drops move outwards evenly with t, while Ease.Hop sets their height. They shrink
            // from 0.07 to 0.028 and so never reach zero size.
            s.Part().Ball(V(Cos(angle) * 0.35f * t, 0.5f * Ease.Hop(t) + 0.05f, Sin(angle) * 0.26f * t), 0.07f * (1 - 0.6f * t), Venom);
        }
    }
}
