using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Warning signs for an attack that is about to come: a reader's mark, and a gaze that turns its target to stone.</summary>
public sealed class DarkSigns : Effect
{
    protected override void Plan()
    {
        Variation((Arcane, Shock));
        Variation((Arcane, Venom));
        Burst("skull", 16, 3, 64, (s, t) => Skull(s, t));
        Gaze();
        Burst("fangs", 12, 3, 112, Fangs);
        Endless("acid", 10, 5, 80, 72, 30, (s, t) =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = SinCos(i * 0.9f + t * Tau);
                s.Ball(sin * 17 + 4 * Sin(i * 2.1f), cos * 9 + 3 * Cos(i * 1.7f), 13 + 3 * Sin(t * Tau + i), 0.62f);
            }
            s.Tear(0.35f, 9, 3, 0, 20 * t).Burn(Venom, 1, 4).Motes(Venom, t, 3, 8, 56, 40);
        });
    }

    /// <summary>A circle that closes around a skull, and shuts.</summary>
    static void Skull(Stage s, float t)
    {
        s.Ring(0, 0, 27 - 9 * t, 2.5f, 1.3f, 0.8f).Ring(0, 0, 22 - 6 * t, 1.5f, 0.9f, 0.8f);
        for (var i = 0; i < 6; i++)
        {
            var angle = i * Tau / 6 + 2.2f * t;
            s.Ball(Cos(angle) * (25 - 8 * t), Sin(angle) * (20 - 6.4f * t), 2.5f, 1.5f);
        }
        s.Burn(Arcane, 1);
        if (t > 0.8f && (int)(t * 40) % 2 == 0)
            return;
        s.Model(
            solids =>
            {
                var skull = solids.At(V(0, 0.06f, 0), null, 0.7f + 0.25f * t);
                skull.Ball(V(0, 0, 0), 0.25f, Bone);
                skull.Part().Box(V(0, -0.22f, 0.05f), V(0.13f, 0.09f, 0.1f), Bone, 0.04f);
                foreach (var side in (int[])[-1, 1])
                {
                    skull.Pixels(V(side * 0.1f, 0, 0.25f), Ink.Black, 4, 4, 0.4f);
                    skull.Pixels(V(side * 0.1f, 0, 0.26f), Arcane[5], 2, 2, 0.42f);
                }
                for (var tooth = -1; tooth <= 1; tooth++)
                    skull.Pixels(V(tooth * 0.07f, -0.24f, 0.25f), Ink.Black, 1, 3, 0.4f);
            },
            0
        );
    }

    /// <summary>Fangs that hang in the air for a moment and then snap shut.</summary>
    static void Fangs(Stage s, float t)
    {
        var open = Ease.Keys(t, (0, 0.5f), (0.35f, 1), (0.5f, 0), (1, 0));
        s.Ring(0, 0, 20 + 26 * Ease.Out(t), 6 * (1 - t) + 1).Tear(0.5f, 7, 2).Burn(Venom, 1);
        if (t < 0.85f)
        {
            s.Model(
                solids =>
                {
                    foreach (var side in (int[])[-1, 1])
                    {
                        foreach (var jaw in (int[])[-1, 1])
                        {
                            var root = V(side * 0.42f, jaw * (0.35f + 0.75f * open), 0);
                            solids.Part().Cone(root, root + V(-side * 0.06f, -jaw * 0.34f, 0.05f), 0.14f, 0.1f, Bone);
                            solids.Cone(root + V(-side * 0.06f, -jaw * 0.34f, 0.05f), root + V(-side * 0.2f, -jaw * 0.66f, 0.05f), 0.1f, 0.012f, Bone);
                        }
                    }
                },
                0
            );
        }
        if (t > 0.45f)
            s.Sparks(Venom, (t - 0.45f) / 0.55f, 3, 10, 8, 44);
    }

    /// <summary>
    /// The gaze runs beside the clip of the monster that casts it, so its frames have the same durations: gathering, holding, striking, fading.
    /// </summary>
    void Gaze() =>
        Burst("gaze", 12, 6, 64, 116, 58, (s, t) =>
            {
                var strength =
                    t < 0.13f ? 0
                    : t < 0.45f ? 0.35f + 0.2f * Sin(t * 90)
                    : t < 0.72f ? 0.9f
                    : t < 0.84f ? 2
                    : 1.4f * (1 - t) / 0.16f;
                if (strength <= 0)
                    return;
                s.Light(
                        (x, y) =>
                        {
                            var wide = 13 + 15 * Clamp((54 - y) / 100);
                            var inside = wide - Abs(x);
                            return inside < 0 || Abs(y) > 55
                                ? -9
                                : (inside < 2 ? 0.8f : 0.3f + 0.14f * Sin(x / wide * 11 + t * 9) + 0.06f * Sin(y * 0.11f + t * 30)) * strength;
                        }
                    )
                    .Burn(Gold, 1);
                if (t > 0.7f)
                    s.Splinters(Stone, (t - 0.7f) / 0.3f, 4, 16, 20, 46, 4, 10);
            })
            .Steps(14, 7, 7, 7, 7, 10, 10, 10, 8, 10, 10, 9);

    static float Clamp(float value) => Math.Clamp(value, 0, 1);
}
