using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The ghost of a passenger who didn't pay the ferryman. It grasps at the living.</summary>
public sealed class Phantom : Monster
{
    static readonly Ramp Shroud = new("shroud", 0x16305c, 0x285c7c, 0x4c949c, 0x98d0bc, 0xecfce4);
    static readonly Ramp Glow = new("shroud glow", 0x0c6464, 0x18a880, 0x58e490, 0xb8fcac, 0xfcfff0);

    public override int Number => 1001;

    protected override void Plan()
    {
        Variation((Shroud, Purple), (Glow, Fire));
        Loop("idle", 8, 6, (s, t) => Build(s, t, 0, 0));
        Loop("walk", 8, 5, (s, t) => Build(s, t, 0.35f, 0));
        Once("meleeattack", 7, 4, (s, t) => Build(s, t, Keys(t, (0, 0), (0.4f, -0.6f), (0.6f, 1), (1, 0)), Keys(t, (0, 0), (0.4f, 1), (0.6f, 1), (1, 0))))
            .Steps(6, 6, 16, 4, 4, 6, 6)
            .Strikes(4, warns: 2)
            .Plays(4, MonsterNoise.Ghost)
            .Lunges(4, 0, -0.3f)
            .Lunges(5, 0, -0.2f);
        Once("surprise", 4, 6, (s, t) => Build(s.At(V(0, 0.3f * Hop(t), 0)), t, -0.4f, 1)).Plays(0, MonsterNoise.Startled);
        Once("deathFallback", 7, 4, (s, t) => Build(s.At(V(0, 0.7f * t, 0), Turn(0, 200 * t), 1 - 0.85f * In(t)), t, -0.5f, 1));
    }

    static void Build(Solids s, float t, float reach, float mouth)
    {
        var body = s.At(V(0, 0.34f + 0.05f * Wave(t), 0), Turn(14 * reach));
        body.Part().Cone(V(0, 0.02f, 0), V(0, 0.46f, 0), 0.17f, 0.19f, Shroud);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(-1.5f + 0.6f * i);
            body.Part()
                .Cone(
                    V(0.12f * sin, 0.04f, 0.1f * cos),
                    V((0.21f + 0.05f * Wave(t, 0.2f * i)) * sin, -0.28f - 0.06f * (i % 2), 0.1f * cos - 0.06f),
                    0.08f,
                    0.01f,
                    i % 2 == 0 ? Shroud : Glow
                );
        }
        foreach (var side in (int[])[-1, 1])
        {
            var hand = V(side * (0.3f - 0.06f * reach), 0.26f + 0.24f * Math.Abs(Math.Min(0, reach)), 0.26f + 0.24f * reach + 0.03f * Wave(t, side * 0.2f));
            body.Part().Cone(V(side * 0.16f, 0.42f, 0.02f), hand, 0.09f, 0.12f, Shroud);
            foreach (var finger in (int[])[-1, 0, 1])
                body.Part().Cone(hand + V(0.05f * finger, 0, 0.05f), hand + V(0.06f * finger, -0.12f, 0.14f), 0.025f, 0.012f, Bone).NoShadow();
        }
        var head = body.Part().At(body.Snap(V(0, 0.6f, 0.04f)), Turn(-20));
        head.Egg(V(0, 0.02f, -0.04f), V(0.22f, 0.23f, 0.2f), Shroud);
        head.Cone(V(0, 0.14f, -0.1f), V(0.03f, 0.3f, -0.3f), 0.12f, 0.02f, Shroud).Melt(0.04f);
        head.Part().Egg(V(0, -0.01f, 0.07f), V(0.145f, 0.15f, 0.1f), Shroud).Lit(-0.9f);
        foreach (var side in (int[])[-1, 1])
            head.Pixels(V(side * 0.065f, 0.03f, 0.17f), Glow[5], 2, 3, 0.12f);
        head.Pixels(V(0, -0.08f, 0.17f), Glow[mouth > 0.5f ? 4 : 2], 3, 1 + (int)(3 * mouth), 0.12f);
    }
}
