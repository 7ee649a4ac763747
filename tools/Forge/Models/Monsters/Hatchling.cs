/*
 * Lists the colours and clips of a small snake, whose body is drawn by the inherited Build. Each
 * clip gives Build a point that moves with t, so the motion comes from the path of that point.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A snake that has just hatched, and is angry about it.</summary>
public sealed class Hatchling : Snake
{
    public override int Number => 1006;

    protected override void Plan()
    {
        Variation((Scales, Orange));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, V(0.06f * Wave(t), 0.5f, 0.12f), 0, 0, 0, t));
        Loop("walk", 8, 4, (s, t) => Build(s, V(0.08f * Wave(t), 0.34f, 0.3f), 4, 0.2f, 1, t));
        // The point rises to 0.62 and draws back to z = -0.2, then dives to 0.22 and forward to
        // 0.6. It starts and ends at (0, 0.5, 0.12), around which idle sways, so the clips join
        // without a jump.
        Once("meleeattack", 6, 4, (s, t) =>
                Build(
                    s,
                    V(0, Keys(t, (0, 0.5f), (0.4f, 0.62f), (0.6f, 0.22f), (1, 0.5f)), Keys(t, (0, 0.12f), (0.4f, -0.2f), (0.6f, 0.6f), (1, 0.12f))),
                    0,
                    Keys(t, (0, 0), (0.4f, 1), (0.65f, 0.8f), (1, 0)),
                    0,
                    t
                )
            )
            .Steps(4, 4, 20, 3, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Bite)
            .Lunges(3, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) => Build(s, V(0, 0.5f + 0.3f * Hop(t), 0), -10, 1, 0, t)).Plays(0, MonsterNoise.Startled);
        // The point sinks from 0.7 to 0.1 while it drifts sideways and forwards.
        Once("deathFallback", 6, 5, (s, t) => Build(s, V(0.5f * t, 0.6f * (1 - t) + 0.1f, 0.3f * t), 20 * t, 0.7f, 0, t, t < 0.4f)).Steps(5, 5, 5, 5, 5, 20);
    }
}
