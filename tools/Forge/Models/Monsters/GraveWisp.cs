using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A small skull in a cold flame, which follows the gravecaller's bell.</summary>
public sealed class GraveWisp : Monster
{
    public override int Number => 1000;

    protected override void Plan()
    {
        Variation((Ice, Venom));
        Variation((Ice, Fire));
        Loop("idle", 6, 5, (s, t) => Build(s, t, 0));
        Loop("walk", 6, 4, (s, t) => Build(s, t, 0));
        Once("rangeattack", 6, 4, (s, t) => Build(s, t, Keys(t, (0, 0), (0.5f, 1), (0.65f, -0.6f), (1, 0))))
            .Steps(5, 5, 7, 4, 5, 5)
            .On(3, "ProjectileShoot")
            .Plays(3, MonsterNoise.Phantom)
            .Lunges(3, 0, 0.1f);
        Once("deathFallback", 5, 4, (s, t) => Build(s.At(V(0, 0.25f * t, 0), null, 1 - 0.85f * t), t, 1)).Steps(4);
    }

    static void Build(Solids s, float t, float mouth)
    {
        var middle = V(0, 0.62f + 0.05f * Wave(t), 0);
        for (var i = 0; i < 5; i++)
        {
            var sway = 0.05f * Wave(t, 0.17f * i);
            s.Cone(
                    middle + V(0.09f * (i - 2) / 2, 0.04f, -0.1f),
                    middle + V(0.11f * (i - 2) + sway, 0.24f + 0.1f * (2 - Math.Abs(i - 2)) + 0.05f * Wave(t, 0.3f * i), -0.14f) * (1 + 0.45f * mouth),
                    0.1f + 0.04f * mouth,
                    0.015f,
                    Ice
                )
                .Glow((i % 2 == 0 ? 3 : 2) + (mouth > 0.5f ? 2 : 0));
        }
        var head = s.Part().At(s.Snap(middle), Turn(-20));
        head.Egg(V(0, 0.02f, 0), V(0.13f, 0.115f, 0.12f), Bone);
        head.Egg(V(0, -0.07f - 0.03f * Math.Max(0, mouth), 0.04f), V(0.08f, 0.045f, 0.07f), Bone);
        foreach (var side in (int[])[-1, 1])
        {
            head.Pixels(V(side * 0.055f, 0.01f, 0.12f), Ink.Black, 2, 3, 0.1f);
            head.Pixels(V(side * 0.055f, 0, 0.13f), Ice[4], 1, 1, 0.12f);
        }
        if (mouth > 0.3f)
            head.Pixels(V(0, -0.07f, 0.12f), Ice[5], 3, 2, 0.1f);
    }
}
