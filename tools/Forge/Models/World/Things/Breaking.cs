using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Pieces of something that bursts: they fly out, turn over, bounce once and lie where they fell.</summary>
public static class Breaking
{
    const float Landing = 0.6f;

    /// <param name="t">0 is whole, 1 is at rest.</param>
    /// <param name="piece">Builds one piece around its own middle.</param>
    public static void Burst(Solids s, float t, int seed, int pieces, float high, float reach, Action<Solids, int> piece)
    {
        // The first frame already shows the pieces moving apart.
        t = 0.14f + 0.86f * t;
        var chance = new Chance(seed);
        for (var i = 0; i < pieces; i++)
        {
            var angle = i * Tau / pieces + chance.Between(-0.5f, 0.5f);
            var far = reach * chance.Between(0.45f, 1);
            var start = high * chance.Between(0.2f, 1);
            var turn = chance.Between(90, 260) * (chance.Throw() < 0.5f ? -1 : 1);
            var out_ = far * Ease.Out(t);
            var up = t < Landing ? start * (1 - Ease.In(t / Landing)) + 0.35f * Ease.Hop(t / Landing) : 0.06f * Ease.Hop((t - Landing) / (1 - Landing));
            // All pieces lie flat in the end, whatever their rotation was.
            var flat = Ease.InOut(Math.Clamp(t / Landing, 0, 1));
            piece(
                s.Part()
                    .At(
                        V(Cos(angle) * out_, up + 0.04f, Sin(angle) * out_ * 0.8f),
                        Turn(turn * (1 - flat) + 90 * (i % 2), turn * 0.6f * flat, 20 * (1 - flat))
                    ),
                i
            );
        }
    }

    /// <summary>A shake that fades out, for things that are hit but don't break.</summary>
    public static Vector3 Shaken(float t, float strength = 0.05f) => V(Sin(t * 18) * strength * (1 - t), 0, 0);
}
