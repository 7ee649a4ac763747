/*
 * Plans and draws a snake that sits in a hole ringed by stones. Each animation ends in Rooted,
 * which sinks the snake, calls the inherited Build and hides whatever lies below ground. Spit
 * gives the head and mouth for both attacks, which differ only in timing and events.
 */
using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A snake that stays in its place and spits at the hero.</summary>
public sealed class SnakeTurret : Snake
{
    public override int Number => 1005;

    protected override void Plan()
    {
        Variation((Scales, Blue));
        Fallen();
        // The last argument sinks the body by 1.2 at first and by 0 at the end, so it rises out of
        // the ground.
        Once("appear", 7, 6, (s, t) => Rooted(s, V(0, 0.9f * Over(t), 0.1f), 0, 0.5f * t, t, 1.2f * (1 - Out(t)))).Plays(0, MonsterNoise.Rocks);
        Loop("idle", 8, 8, (s, t) => Rooted(s, V(0.1f * Wave(t), 0.9f + 0.04f * Wave(t * 2), 0.1f), 0, 0, t, 0));
        Loop("walk", 8, 8, (s, t) => Rooted(s, V(0.1f * Wave(t), 0.9f + 0.04f * Wave(t * 2), 0.1f), 0, 0, t, 0));
        Once("meleeattack", 7, 5, (s, t) => Spit(s, t)).Steps(6, 6, 20, 4, 9, 7, 6).Strikes(3, warns: 2).Plays(3, MonsterNoise.Bite);
        Once("rangeattack", 7, 5, (s, t) => Spit(s, t)).Steps(7, 7, 14, 4, 9, 7, 6).On(3, "ProjectileShoot").Plays(3, MonsterNoise.Squish);
        Once("surprise", 4, 6, (s, t) => Rooted(s, V(0, 0.9f + 0.25f * Hop(t), 0), -12, 1, t, 0)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 6, 5, (s, t) => Rooted(s, V(0.5f * t, 0.9f - 0.8f * t, 0.2f + 0.2f * t), 20 * t, 0.7f, t, 0, t < 0.4f)).Steps(5, 5, 5, 5, 5, 20);
    }

    /// <summary>
    /// The head draws up and back until 0.35 and darts low and forward at 0.5, with the mouth fully
    /// open. That is 3 / 6, the index of the strike and of the shot.
    /// </summary>
    static void Spit(Solids s, float t) =>
        Rooted(
            s,
            V(0, Keys(t, (0, 0.9f), (0.35f, 1.05f), (0.5f, 0.6f), (1, 0.9f)), Keys(t, (0, 0.1f), (0.35f, -0.3f), (0.5f, 0.5f), (1, 0.1f))),
            0,
            Keys(t, (0, 0), (0.35f, 0.2f), (0.5f, 1), (1, 0)),
            t,
            0
        );

    static void Rooted(Solids s, Vector3 head, float nod, float mouth, float t, float below, bool awake = true)
    {
        // Coils is fixed at 0, so the body lies in its ring.
        Build(s.At(V(0, -0.16f - below, 0), null, 1.15f), head, nod, mouth, 0, t, awake);
        // The box reaches from -3 to 0 in height, so its top is the ground line.
        s.Hide(ground => ground.Box(V(0, -1.5f, 0), V(2, 1.5f, 2), Leather));
        // Ten steps of 0.63 radians come to almost exactly one full circle.
        for (var i = 0; i < 10; i++)
            s.Part().Ball(V(0.33f * MathF.Sin(i * 0.63f), 0, 0.3f * MathF.Cos(i * 0.63f)), 0.09f + 0.03f * (i % 3), i % 3 == 0 ? Stone : Leather);
    }
}
