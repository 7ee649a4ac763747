using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Signs that point to places beside the road: a signpost, a portal, and hanging boards for games, dungeons and ponds.</summary>
public sealed class Signs : Prop
{
    protected override void Plan()
    {
        Loop("signpost", 6, 9, Signpost);
        Loop("portal", 8, 5, Portal);
        Loop("target", 8, 8, (s, t) => Target(Board(s, t, Green)));
        Loop("skull", 8, 8, (s, t) => Skull(Board(s, t, Purple)));
        Loop("fish", 8, 8, (s, t) => Fish(Board(s, t, Blue), t));
    }

    static void Signpost(Solids s, float t)
    {
        s.Egg(V(0, 0.02f, 0), V(0.18f, 0.09f, 0.14f), Stone);
        s.Part().Cone(V(0, 0, 0), V(0, 1.25f, 0), 0.06f, 0.05f, Leather);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arm = s.Part().At(V(0, 0.84f + side * 0.2f, 0.09f), Turn(-20, 0, 6 * Ease.Wave(t, side * 0.2f)));
            arm.Box(V(side * 0.08f, 0, 0), V(0.28f, 0.11f, 0.025f), Wood).Lit(0.15f).NoShadow();
            arm.Box(V(side * 0.36f, 0, 0), V(0.11f, 0.11f, 0.025f), Wood, 0.01f, Turn(0, 0, 45)).Lit(0.15f).NoShadow();
            arm.Pixels(V(side * 0.12f, 0, 0.03f), Wood[1], 9, 1, 0.2f);
        }
    }

    static void Portal(Solids s, float t)
    {
        s.Box(V(0, 0.04f, 0), V(0.62f, 0.05f, 0.22f), Stone).Lit(-0.15f);
        var gate = s.Part().At(V(0, 0.72f, 0), Turn(-15));
        gate.Egg(V(0, 0, 0), V(0.46f, 0.6f, 0.02f), Arcane).Glow(1);
        for (var i = 0; i < 30; i++)
        {
            var reach = i % 10 / 10f;
            var angle = (i / 10 + t) * Tau / 3 - 3 * reach;
            gate.Ball(V(Cos(angle) * 0.44f * reach, Sin(angle) * 0.56f * reach, 0.02f), 0.06f, Arcane).Glow(5 - i % 10 / 3);
        }
        for (var i = 0; i < 12; i++)
            gate.Part()
                .Box(V(Cos(i * Tau / 12) * 0.52f, Sin(i * Tau / 12) * 0.64f, 0.04f), V(0.085f, 0.14f, 0.08f), i == 3 ? Gold : Stone, 0.03f, Turn(0, 0, i * 30));
    }

    /// <summary>Returns the face of the swinging board, for an emblem.</summary>
    static Solids Board(Solids s, float t, Ramp paint)
    {
        s.Egg(V(-0.44f, 0.02f, 0), V(0.15f, 0.08f, 0.12f), Stone);
        s.Part().Cone(V(-0.44f, 0, 0), V(-0.44f, 1.4f, 0), 0.055f, 0.045f, Leather);
        s.Part().Cone(V(-0.5f, 1.3f, 0), V(0.38f, 1.3f, 0), 0.04f, 0.04f, Wood).NoShadow();
        var face = s.Part().At(s.Snap(V(0.05f + 0.04f * Ease.Wave(t), 0.76f, 0)), Turn(-30));
        foreach (var x in (ReadOnlySpan<float>)[-0.2f, 0.2f])
            s.Cone(V(0.05f + x, 1.28f, 0), V(0.05f + x + 0.04f * Ease.Wave(t), 1, -0.12f), 0.02f, 0.02f, Stone).NoShadow();
        face.Box(V(0, 0, -0.03f), V(0.34f, 0.3f, 0.02f), Wood);
        face.Box(V(0, 0, -0.01f), V(0.29f, 0.25f, 0.02f), paint).Glow(2);
        return face.Part();
    }

    static void Target(Solids s)
    {
        for (var i = 0; i < 3; i++)
            s.Drum(V(0, 0, 0), V(0, 0, 0.02f + 0.01f * i), 0.22f - 0.075f * i, 0.22f - 0.075f * i, i == 1 ? Bone : Red).Glow(i == 1 ? 5 : 3);
    }

    static void Skull(Solids s)
    {
        s.Egg(V(0, 0.05f, 0.02f), V(0.2f, 0.16f, 0.04f), Bone).Glow(4);
        s.Box(V(0, -0.12f, 0.02f), V(0.11f, 0.08f, 0.02f), Bone).Glow(4);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Pixels(V(side * 0.085f, 0.03f, 0.06f), Ink.Black, 3, 3, 0.2f);
            s.Pixels(V(side * 0.04f, -0.15f, 0.06f), Bone[1], 1, 2, 0.2f);
        }
    }

    static void Fish(Solids s, float t)
    {
        s.Egg(V(-0.06f, 0, 0.02f), V(0.18f, 0.12f, 0.04f), Gold).Glow(4);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Cone(V(0.11f, 0, 0.02f), V(0.22f, side * 0.1f + 0.03f * Ease.Wave(2 * t), 0.02f), 0.035f, 0.04f, Gold).Glow(3);
        s.Pixels(V(-0.14f, 0.03f, 0.06f), Ink.Black, 2, 2, 0.2f);
    }
}
