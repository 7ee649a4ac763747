using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Pebbles that circle around one angry spark.</summary>
public sealed class GravelSwarm : Monster
{
    public override int Number => 6;

    private const int Stones = 6;

    protected override void Plan()
    {
        Variation((Stone, Ice), (Fire, Arcane));
        Variation((Stone, Copper), (Fire, Venom));
        Loop("idle", 8, 5, (s, t) => Build(s, t, 0.22f, 0.32f + 0.03f * Wave(t)));
        Loop("walk", 8, 4, (s, t) => Build(s, t, 0.19f, 0.33f + 0.05f * Wave(t)));
        Once("meleeattack", 7, 4, (s, t) => Build(s, t * 1.5f, Keys(t, (0, 0.22f), (0.4f, 0.36f), (0.55f, 0.12f), (0.75f, 0.14f), (1, 0.22f)), Keys(t, (0, 0.3f), (0.4f, 0.5f), (0.55f, 0.2f), (1, 0.3f)), t > 0.25f))
            .Steps(5, 5, 9, 3, 4, 5, 5).On(3, "EnableAttack").Plays(3, MonsterNoise.SmallSwipe).Lunges(2, 0, 0.12f).Lunges(3, 0, -0.45f).Lunges(4, 0, -0.45f).Lunges(5, 0, -0.2f);
        Once("surprise", 4, 5, (s, t) => Build(s, t, 0.22f + 0.12f * Hop(t), 0.35f, true)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 4, Scatter).Steps(4, 4, 4, 4, 4, 16);
    }

    private static void Build(Solids s, float t, float wide, float high, bool angry = false)
    {
        var spark = V(0, high, 0);
        // The ring faces the viewer, or a stone would always hide the spark.
        for (var i = 0; i < Stones; i++)
        {
            var (sin, cos) = MathF.SinCos((t + (float)i / Stones) * MathF.Tau);
            s.Part().Egg(spark + V(wide * sin, wide * 0.85f * cos, -0.05f + 0.04f * (i % 2)), V(0.08f, 0.068f, 0.07f) * (0.8f + 0.14f * (i % 3)), Stone, Turn(0, 40 * i, 35 * i));
        }
        s.Part().Ball(spark, angry ? 0.13f : 0.105f, Fire).Glow(angry ? 5 : 4);
        foreach (var side in (int[])[-1, 1])
            s.Pixels(spark + V(side * 0.05f, 0.1f, 0.09f), Ink.Black, angry ? 2 : 1, 2, 0.06f);
    }

    private static void Scatter(Solids s, float t)
    {
        for (var i = 0; i < Stones; i++)
        {
            var (sin, cos) = MathF.SinCos((float)i / Stones * MathF.Tau);
            var far = 0.15f + 0.32f * Out(t);
            s.Part().Egg(V(far * sin, 0.05f + Math.Max(0, 0.3f * (1 - 2 * t) + 0.35f * Hop(t)) * (i % 2 == 0 ? 1 : 0.6f), far * cos * 0.8f), V(0.08f, 0.06f, 0.07f) * (0.85f + 0.12f * (i % 3)), Stone, Turn(0, 40 * i, 35 * i + 300 * t));
        }
        if (t < 0.5f)
            s.Part().Ball(V(0, 0.3f + 0.2f * t, 0), 0.1f * (1 - 2 * t) + 0.01f, Fire).Glow(5);
    }
}
