/*
 * Draws seven stones circling a burning spark with eyes, and lists the clips that animate them.
 * Plan registers the recolourings and the clips. Each clip hands a time t to Build, or to Scatter
 * for the death, and these place the solids for that moment from t and fixed numbers. Both read
 * the stones table by index, so a stone keeps its size and base angle when the ring falls apart.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Pebbles that circle around a spark.</summary>
public sealed class GravelSwarm : Monster
{
    public override int Number => 6;

    /// <summary>
    /// Finish writes 149 a clip list that points at this monster's own animations, so these pairs
    /// repeat the first Variation in Plan and have to change together with it.
    /// </summary>
    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(149, [(Stone, Ice), (Fire, Arcane)])];

    // Each stone's place on the ring, its distance from the middle, and its size.
    static readonly (float Place, float Out, float Size)[] stones =
    [
        (0, 1, 1.35f),
        (0.17f, 1.3f, 0.65f),
        (0.3f, 0.95f, 1.05f),
        (0.47f, 1.15f, 0.75f),
        (0.6f, 0.95f, 1.4f),
        (0.76f, 1.35f, 0.55f),
        (0.87f, 1, 0.85f),
    ];

    protected override void Plan()
    {
        Variation((Stone, Ice), (Fire, Arcane));
        Variation((Stone, Copper), (Fire, Venom));
        Loop("idle", 8, 5, (s, t) => Build(s, t, 0.22f, 0.32f + 0.03f * Wave(t)));
        Loop("walk", 8, 4, (s, t) => Build(s, t, 0.19f, 0.33f + 0.05f * Wave(t)));
        // The ring widens to 0.36 and rises as a warning, then snaps in to 0.12 at t = 0.55. The
        // factor 1.5 turns it one and a half times during the clip.
        Once("meleeattack", 7, 4, (s, t) =>
                Build(
                    s,
                    t * 1.5f,
                    Keys(t, (0, 0.22f), (0.4f, 0.36f), (0.55f, 0.12f), (0.75f, 0.14f), (1, 0.22f)),
                    Keys(t, (0, 0.3f), (0.4f, 0.5f), (0.55f, 0.2f), (1, 0.3f)),
                    t > 0.25f
                )
            )
            .Steps(3, 3, 20, 3, 4, 5, 5)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.SmallSwipe)
            .Lunges(2, 0, 0.12f)
            .Lunges(3, 0, -0.45f)
            .Lunges(4, 0, -0.45f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 4, 5, (s, t) => Build(s, t, 0.22f + 0.12f * Hop(t), 0.35f, true)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 4, Scatter).Steps(4, 4, 4, 4, 4, 16);
    }

    static void Build(Solids s, float t, float wide, float high, bool angry = false)
    {
        var spark = V(0, high, 0);
        // The ring faces the viewer, or a stone would always hide the spark.
        for (var i = 0; i < stones.Length; i++)
        {
            var (place, far, size) = stones[i];
            // Place counts in whole turns, so t from 0 to 1 brings a stone round once and the
            // loops close. At t = 0 the first stone has sin 0 and cos 1, which puts it at the top.
            var (sin, cos) = MathF.SinCos((t + place) * MathF.Tau);
            s.Part()
                .Egg(spark + V(wide * far * sin, wide * far * 0.85f * cos, -0.06f), V(0.085f, 0.066f, 0.07f) * size, Stone, Turn(0, 40 * i, 35 * i))
                .Lit(i % 3 == 1 ? -0.35f : 0);
        }
        var flicker = 0.03f * Wave(t * 3);
        s.Part().Ball(spark, angry ? 0.135f : 0.12f, Fire).Glow(angry ? 5 : 4);
        s.Cone(spark + V(0, 0.06f, 0), spark + V(flicker, 0.24f, 0), 0.07f, 0.01f, Fire).Glow(angry ? 5 : 4).Melt(0.03f);
        foreach (var side in (int[])[-1, 1])
        {
            s.Pixels(spark + V(side * 0.05f, 0.075f, 0.1f), Ink.Black, 1, 2, 0.2f);
            s.Pixels(spark + V(side * 0.08f, 0.11f, 0.1f), Ink.Black, 1, 1, 0.2f);
        }
    }

    static void Scatter(Solids s, float t)
    {
        for (var i = 0; i < stones.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(stones[i].Place * MathF.Tau);
            // Here cos moves a stone along z and not along y as in Build, so the upright ring
            // spreads out over the ground.
            var far = (0.15f + 0.32f * Out(t)) * stones[i].Out;
            // Math.Max stops the fall at a height of 0.05 once 1 - 2t turns negative. Odd stones
            // fly only 0.6 times as high, and 300 * t makes them tumble.
            s.Part()
                .Egg(
                    V(far * sin, 0.05f + Math.Max(0, 0.3f * (1 - 2 * t) + 0.35f * Hop(t)) * (i % 2 == 0 ? 1 : 0.6f), far * cos * 0.8f),
                    V(0.085f, 0.06f, 0.07f) * stones[i].Size,
                    Stone,
                    Turn(0, 40 * i, 35 * i + 300 * t)
                );
        }
        // The spark's radius shrinks from 0.11 to 0.06 at t = 0.25. Without the check it would
        // turn negative after t = 0.55.
        if (t < 0.5f)
            s.Part().Ball(V(0, 0.3f + 0.2f * t, 0), 0.1f * (1 - 2 * t) + 0.01f, Fire).Glow(5);
    }
}
