using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The ways down into the dungeons: a palisade, an overgrown temple and a burnt castle.</summary>
public sealed class Gates : Prop
{
    protected override int Width => 112;
    protected override int Height => 112;
    protected override int PivotY => 90;

    protected override void Plan()
    {
        Entrance("fortress", Fortress);
        Entrance("temple", Temple);
        Entrance("castle", Castle);
    }

    void Entrance(string name, Action<Solids, float, float> build)
    {
        Loop(name + "_idle", 6, 8, (s, t) => build(s, t, 0));
        Once(name + "_open", 6, 3, (s, t) => build(s, t, Ease.Out(t)));
    }

    static void Torch(Solids s, Vector3 at, float t)
    {
        s.Part().Cone(at - V(0, 0.3f, 0), at, 0.035f, 0.045f, Wood);
        s.Part().Drum(at, at + V(0.02f * Ease.Wave(2 * t), 0.24f + 0.05f * Ease.Wave(3 * t), 0), 0.085f, 0.01f, Fire).Glow(4).NoShadow();
        s.Ball(at + V(0, 0.06f, 0.05f), 0.05f, Fire).Glow(5).NoShadow();
    }

    static void Fortress(Solids s, float t, float open)
    {
        for (var i = -4; i <= 4; i++)
        {
            var door = Abs(i) < 2;
            var top = door ? 0.95f : 1.25f + 0.12f * (i * 7 % 3);
            var lift = door ? 0.85f * open : 0;
            var foot = V(i * 0.2f, lift, door ? 0.02f : 0);
            s.Part().Drum(foot, V(i * 0.2f, top, foot.Z), 0.1f, 0.1f, door ? DarkLeather : Wood).Lit(0.04f * (i % 2));
            if (!door)
                s.Drum(V(i * 0.2f, top, 0), V(i * 0.2f, top + 0.26f, 0), 0.1f, 0.01f, Wood).Lit(0.15f);
        }
        s.Part().Box(V(0, 0.5f, -0.14f), V(0.3f, 0.5f, 0.01f), DarkLeather).Glow(0);
        s.Part().Box(V(0, 1.06f, 0.12f), V(0.5f, 0.07f, 0.05f), Leather);
        s.Part().Egg(V(0, 1.24f, 0.18f), V(0.18f, 0.18f, 0.14f), Bone);
        s.Box(V(0, 1.08f, 0.22f), V(0.1f, 0.07f, 0.07f), Bone, 0.02f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Cone(V(side * 0.14f, 1.34f, 0.16f), V(side * 0.36f, 1.56f, 0.16f), 0.06f, 0.012f, Bone);
            s.Pixels(V(side * 0.07f, 1.25f, 0.34f), Ink.Black, 3, 3, 0.2f);
            Torch(s, V(side * 0.52f, 0.9f, 0.2f), t + side * 0.2f);
        }
    }

    static void Temple(Solids s, float t, float open)
    {
        for (var i = 0; i < 3; i++)
            s.Part().Box(V(0, 0.05f + 0.09f * i, 0.28f - 0.12f * i), V(0.62f - 0.06f * i, 0.05f, 0.16f), Stone).Lit(-0.05f * i);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Box(V(side * 0.56f, 0.62f, 0), V(0.17f, 0.62f, 0.17f), Stone, 0.03f);
            s.Part().Box(V(side * 0.56f, 1.24f, 0.02f), V(0.22f, 0.07f, 0.21f), Stone, 0.02f).Lit(0.1f);
            for (var i = 0; i < 7; i++)
                s.Egg(V(side * (0.42f + 0.26f * Sin(i * 2.1f) * 0.5f), 0.2f + i * 0.17f, 0.18f), V(0.1f, 0.07f, 0.06f), Leaf).NoShadow();
        }
        s.Part().Box(V(0, 1.42f, 0), V(0.78f, 0.11f, 0.2f), Stone, 0.03f);
        s.Part().Box(V(0, 1.6f, 0), V(0.4f, 0.1f, 0.17f), Stone, 0.03f).Lit(0.05f);
        s.Part().Ball(V(0, 1.58f, 0.2f), 0.09f, Green).Glow(Ease.Wave(t) > 0 || open > 0 ? 5 : 3);
        for (var i = 0; i < 8; i++)
            s.Egg(V(-0.7f + i * 0.2f, 1.34f - 0.08f * (i % 3), 0.2f), V(0.11f, 0.07f, 0.05f), Leaf).Lit(0.1f).NoShadow();
        s.Part()
            .Box(V(0, 0.78f, -0.08f), V(0.4f, 0.52f, 0.02f), open > 0.2f ? Green : DarkSteel)
            .Glow(
                open > 0.6f ? 4
                : open > 0.2f ? 3
                : 1
            );
    }

    static void Castle(Solids s, float t, float open)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Drum(V(side * 0.68f, 0, 0), V(side * 0.68f, 1.35f, 0), 0.26f, 0.23f, DarkSteel);
            s.Part().Drum(V(side * 0.68f, 1.35f, 0), V(side * 0.68f, 1.48f, 0), 0.29f, 0.29f, DarkSteel).Lit(0.08f);
            for (var i = 0; i < 5; i++)
                s.Part().Box(V(side * 0.68f + 0.25f * Cos(i * Tau / 5 + 0.9f), 1.54f, 0.25f * Sin(i * Tau / 5 + 0.9f)), V(0.06f, 0.08f, 0.06f), DarkSteel);
            s.Pixels(V(side * 0.68f, 0.95f, 0.26f), Fire[Ease.Wave(t, side * 0.25f) > 0 ? 4 : 3], 2, 5, 0.3f);
        }
        s.Part().Box(V(0, 1.12f, 0), V(0.46f, 0.26f, 0.16f), DarkSteel, 0.02f);
        for (var i = -1; i <= 1; i++)
            s.Part().Box(V(i * 0.28f, 1.44f, 0), V(0.09f, 0.08f, 0.14f), DarkSteel).Lit(0.06f);
        s.Part()
            .Box(V(0, 0.44f, -0.02f), V(0.42f, 0.46f, 0.02f), Fire)
            .Glow(
                open > 0.3f ? 3
                : Ease.Wave(t) > 0 ? 2
                : 1
            );
        for (var i = -2; i <= 2; i++)
            s.Part().Cone(V(i * 0.17f, 0.06f + 0.8f * open, 0.08f), V(i * 0.17f, 0.92f, 0.08f), 0.028f, 0.028f, Steel);
        for (var i = 0; i < 3; i++)
        {
            var y = 0.22f + 0.26f * i;
            if (y > 0.8f * open)
                s.Part().Cone(V(-0.4f, y, 0.1f), V(0.4f, y, 0.1f), 0.024f, 0.024f, Steel);
        }
        s.Part().Egg(V(0, 1.14f, 0.2f), V(0.13f, 0.13f, 0.08f), Bone).Lit(0.1f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Pixels(V(side * 0.05f, 1.15f, 0.29f), Fire[3], 2, 2, 0.2f);
    }
}
