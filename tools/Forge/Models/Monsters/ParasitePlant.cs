using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A plant that feeds on the root heart and spits its young at travellers.</summary>
public sealed class ParasitePlant : Monster
{
    static readonly Ramp Bulb = new("pitcher", 0x3c1444, 0x701c5c, 0xb03c70, 0xe87c88, 0xffc8b4);

    public override int Number => 1004;

    protected override int Height => 96;

    protected override void Plan()
    {
        Variation((Bulb, Yellow));
        Loop("idle", 8, 7, (s, t) => Build(s, 0.12f * Wave(t), 0.1f, 0, t));
        Loop("walk", 8, 5, (s, t) => Build(s, 0.3f * Wave(t), 0.1f, 0.1f * MathF.Abs(Wave(t)), t));
        Once("rangeattack", 7, 4, (s, t) =>
                Build(
                    s,
                    Keys(t, (0, 0), (0.45f, -0.9f), (0.6f, 0.9f), (1, 0)),
                    Keys(t, (0, 0.1f), (0.45f, 0), (0.6f, 1), (1, 0.1f)),
                    Keys(t, (0, 0), (0.45f, 0.5f), (0.6f, -0.3f), (1, 0)),
                    t
                )
            )
            .Steps(6, 7, 8, 16, 4, 6, 6)
            .On(4, "ProjectileShoot")
            .Plays(4, MonsterNoise.Squish);
        Once("surprise", 4, 6, (s, t) => Build(s, -0.6f * Hop(t), Hop(t), 0.3f * Hop(t), t)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 7, 5, (s, t) => Build(s.At(V(0, 0, 0), Turn(70 * InOut(t)), 1 - 0.4f * t), 0.5f * t, 0.6f, -0.4f * t, t))
            .Steps(5, 5, 5, 5, 5, 5, 18);
    }

    static void Build(Solids s, float bend, float mouth, float swollen, float t)
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.05f + 0.2f);
            s.Part()
                .Blade(
                    V(0.05f * sin, 0.05f, 0.05f * cos),
                    V(0.42f * sin, 0.12f + 0.03f * Wave(t, 0.2f * i), 0.34f * cos),
                    V(0, 1, 0.2f),
                    0.11f,
                    0.015f,
                    i % 2 == 0 ? Leaf : Green,
                    0.03f
                );
        }
        var middle = V(0.03f * Wave(t), 0.34f, -0.08f * bend - 0.06f);
        var neck = V(0.05f * Wave(t, 0.1f), 0.62f, 0.22f * bend);
        s.Part().Cone(V(0, 0.02f, 0), middle, 0.075f, 0.06f, Leaf);
        s.Cone(middle, neck, 0.06f, 0.055f, Leaf);
        foreach (var at in (float[])[0.3f, 0.7f])
            s.Part().Cone(Mix(middle, neck, at), Mix(middle, neck, at) + V(at > 0.5f ? 0.12f : -0.12f, 0.04f, 0.04f), 0.025f, 0.006f, Bone);
        var head = s.Part().At(s.Snap(neck + V(0, 0.1f, 0.03f)), Turn(-8 + 26 * bend));
        var size = 1 + 0.35f * swollen;
        head.Egg(V(0, 0.04f, 0), new System.Numerics.Vector3(0.24f, 0.2f, 0.22f) * size, Bulb);
        head.Part().Egg(V(0, -0.02f, 0.13f * size), V(0.17f, 0.03f + 0.11f * mouth, 0.11f) * size, Bulb).Lit(-0.9f);
        for (var i = -2; i <= 2; i++)
        {
            head.Part()
                .Cone(
                    V(0.065f * i, 0.02f + 0.09f * mouth, 0.22f * size - 0.012f * i * i),
                    V(0.065f * i, -0.05f + 0.07f * mouth, 0.24f * size - 0.012f * i * i),
                    0.025f,
                    0.006f,
                    Bone
                )
                .NoShadow();
            head.Part().Blade(V(0.09f * i, 0.16f, -0.06f), V(0.17f * i, 0.38f - 0.03f * i * i, -0.12f), V(0, 0.3f, 1), 0.07f, 0.012f, Leaf, 0.03f);
        }
        foreach (var (x, y) in ((float, float)[])[(-0.13f, 0.14f), (0.1f, 0.17f), (0.02f, 0.1f)])
            head.Pixels(V(x, y, 0.2f * size), Yellow[4], 2, 2, 0.14f);
    }
}
