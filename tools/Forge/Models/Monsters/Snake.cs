using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A young cobra: the front third of the body is upright, the rest follows on the ground.</summary>
public abstract class Snake : Monster
{
    protected static readonly Ramp Scales = new("young scales", 0x143c4c, 0x1c6c64, 0x38a070, 0x8cd46c, 0xe4f89c);

    /// <param name="head">The position of the head.</param>
    /// <param name="nod">How far the head is bent down, in degrees.</param>
    /// <param name="coils">0 when the body lies in a ring, 1 when it trails behind in waves.</param>
    protected static void Build(Solids s, Vector3 head, float nod, float mouth, float coils, float wave, bool awake = true)
    {
        var at = V(0, 0.14f, 0);
        for (var i = 1; i <= 12; i++)
        {
            var part = i / 12f;
            var ring = V(0.3f * MathF.Sin(part * 7), 0.1f - 0.04f * part, 0.27f * MathF.Cos(part * 7) - 0.05f);
            var trail = V(0.2f * MathF.Sin(wave * 6.28f - part * 8), 0.09f, -0.95f * part);
            var to = Mix(ring, trail, coils);
            s.Part().Cone(at, to, 0.115f - 0.07f * part, 0.11f - 0.07f * part, Scales).Lit(i % 2 == 0 ? -0.15f : 0);
            at = to;
        }
        var from = V(0, 0.12f, 0);
        var lift = V(head.X * 0.3f, Math.Max(0.2f, head.Y * 0.8f), -0.12f + head.Z * 0.3f);
        at = from;
        for (var i = 1; i <= 5; i++)
        {
            var t = i / 5f;
            var to = Mix(Mix(from, lift, t), Mix(lift, head, t), t);
            s.Part().Cone(at, to, 0.115f, 0.105f, Scales).Melt(0.02f);
            s.Cone(at + V(0, 0, 0.06f), to + V(0, 0, 0.06f), 0.07f, 0.07f, Bone);
            at = to;
        }
        var skull = s.Part().At(s.Snap(head), Turn(nod - 22));
        skull.Egg(V(0, -0.08f, -0.05f), V(0.21f, 0.2f, 0.05f), Scales);
        skull.Egg(V(0, 0.03f, 0.04f), V(0.13f, 0.1f, 0.15f), Scales);
        skull.Part().Egg(V(0, -0.05f - 0.04f * mouth, 0.08f), V(0.1f, 0.04f + 0.03f * mouth, 0.12f), mouth > 0.3f ? Red : Scales);
        foreach (var side in (int[])[-1, 1])
        {
            skull.Pixels(V(side * 0.09f, 0.07f, 0.13f), awake ? Gold[5] : Ink.Black, 2, awake ? 2 : 1, 0.1f);
            if (awake)
                skull.Pixels(V(side * 0.085f, 0.065f, 0.14f), Ink.Black, 1, 2, 0.12f);
            skull.Pixels(V(side * 0.1f, 0.13f, 0.13f), Scales[1], 3, 1, 0.1f);
            if (mouth > 0.3f)
                skull.Pixels(V(side * 0.05f, -0.05f, 0.2f), Ink.White, 1, 3, 0.14f);
        }
    }
}
