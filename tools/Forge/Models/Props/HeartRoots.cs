using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The root that the root heart drives out of the road. It blocks the way, strikes, and bleeds when it is cut.</summary>
public sealed class HeartRoots : Prop
{
    static readonly Ramp Bark = new("root bark", 0x241a30, 0x443240, 0x6a4e4c, 0x947658, 0xc8ac78);
    static readonly Ramp Vein = new("vein", 0x681c2c, 0xc0442c, 0xfc8c34, 0xffd064, 0xfffad0);

    protected override int Width => 128;
    protected override int Height => 128;
    protected override int PivotY => 100;

    protected override void Plan()
    {
        Once("root_appear", 7, 4, (s, t) => Build(s, Over(Math.Max(0.05f, t)), 0, t, 0.8f));
        Loop("root_idle", 8, 7, (s, t) => Build(s, 1, 0.06f * Wave(t), t, 0.3f + 0.3f * Wave(t)));
        Once("root_attack", 8, 4, (s, t) =>
                Build(s, 1, Keys(t, (0, 0), (0.45f, -0.55f), (0.6f, 1.1f), (0.75f, 0.9f), (1, 0)), t, Keys(t, (0, 0.3f), (0.45f, 1), (1, 0.3f)))
            )
            .Steps(7, 8, 9, 18, 3, 6, 8, 8)
            .On(4, "EnableAttack");
        Once("root_hurt", 4, 3, (s, t) => Build(s.At(V(0.06f * MathF.Cos(t * 9) * (1 - t), 0, 0)), 0.94f, -0.15f * (1 - t), t, 1));
        Once("root_death", 9, 4, (s, t) =>
            {
                Build(s, 1 - 0.85f * In(t), 0.4f * t, t, 1 - t);
                for (var i = 0; i < 7; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * 0.9f);
                    s.Part()
                        .Ball(V(0.8f * t * sin, 0.4f + 1.2f * Hop(t) * (0.5f + 0.1f * i), 0.6f * t * cos), 0.09f * (1 - 0.8f * t), i % 2 == 0 ? Vein : Bark);
                }
            })
            .Hold();
        Once("root_disappear", 6, 4, (s, t) => Build(s, 1 - 0.9f * t, 0, t, 0.4f));
    }

    static void Build(Solids s, float grown, float lean, float t, float heat)
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.05f + 0.4f);
            s.Part().Box(V(0.44f * sin, 0.04f, 0.34f * cos), V(0.13f, 0.07f, 0.1f), Stone, 0.03f, Turn(20 * sin, 40 * i, 14));
        }
        for (var i = -1; i <= 1; i++)
        {
            var tall = (i == 0 ? 1.9f : 1.25f) * grown;
            var from = V(0.24f * i, 0, i == 0 ? 0 : 0.08f);
            for (var joint = 1; joint <= 5; joint++)
            {
                var up = joint / 5f;
                var to = V(
                    0.24f * i + 0.24f * i * up + 0.12f * MathF.Sin(up * 5 + i + 6.28f * t * 0.16f),
                    tall * up * (1 - 0.25f * Math.Abs(lean) * up),
                    0.08f + 1.2f * lean * up * up
                );
                var (thick, thin) = ((i == 0 ? 0.23f : 0.16f) * (1.1f - 0.17f * (joint - 1)), (i == 0 ? 0.23f : 0.16f) * (1.1f - 0.17f * joint));
                if (joint == 1)
                    s.Part();
                s.Cone(from, to, thick, thin, Bark);
                if (grown > 0.5f)
                {
                    s.Pixels(
                        Mix(from, to, 0.5f) + V(0, 0, thick + 0.02f),
                        Vein[
                            heat > 0.7f ? 5
                            : heat > 0.35f ? 4
                            : 3
                        ],
                        2,
                        4,
                        0.2f
                    );
                    s.Part().Cone(to, to + V(joint % 2 == 0 ? 0.2f : -0.2f, 0.1f, 0.05f), 0.05f, 0.01f, Bone);
                }
                from = to;
            }
        }
    }
}
