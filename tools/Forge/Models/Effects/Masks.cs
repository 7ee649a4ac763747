using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The glowing faces of the old beasts over their altars.</summary>
public sealed class Masks : Effect
{
    protected override void Plan()
    {
        Variation((Copper, Green), (Stone, Green), (Blue, Green), (Arcane, Venom));
        foreach (var (name, ramp, face) in ((string, Ramp, Action<Solids, Ramp>)[])[("bear", Copper, Bear), ("warg", Stone, Warg), ("zu", Blue, Zu)])
        {
            Endless(name, 12, 4, 56, (s, t) => Mask(s, t, ramp, face));
            Burst($"{name}_end", 8, 3, 56, (s, t) => Leave(s, t, ramp, face));
            Burst($"{name}_cancel", 9, 3, 72, (s, t) => Break(s, t, ramp, face));
            Burst($"{name}_activate", 10, 3, 72, (s, t) => Enter(s, t, ramp, face));
            Endless($"{name}_active", 12, 4, 64, (s, t) => Burn(s, t, ramp, face));
        }
    }

    /// <summary>The mask sinks back into the stone.</summary>
    static void Leave(Stage s, float t, Ramp ramp, Action<Solids, Ramp> face)
    {
        s.Model(solids => face(solids.At(V(0, -0.5f * t, 0), null, 1 - 0.8f * Ease.In(t)), ramp), 0);
        s.Gather(Arcane, t, 4, 9, 24, 6);
    }

    static void Break(Stage s, float t, Ramp ramp, Action<Solids, Ramp> face)
    {
        if (t < 0.35f)
            s.Model(solids => face(solids.At(V(0.08f * Sin(t * 60), 0, 0), Turn(0, 0, 10 * Sin(t * 50))), ramp), 0);
        else
            s.Star(0, 0, 8, 26 * (1.35f - t), 9 * (1.35f - t)).Burn(Arcane, 2).Splinters(ramp, (t - 0.35f) / 0.65f, 4, 11, 6, 32, 7, 14);
    }

    static void Enter(Stage s, float t, Ramp ramp, Action<Solids, Ramp> face)
    {
        s.Ring(0, 0, 6 + 28 * Ease.Out(t), 5 * (1 - t) + 1).Burn(Arcane, 2);
        s.Model(solids => face(solids.At(V(0, 0, 0), Turn(0, 360 * Ease.Out(t)), 1 + 0.35f * Ease.Hop(t)), ramp), 0);
    }

    /// <summary>The mask burns after the beast has answered the call.</summary>
    static void Burn(Stage s, float t, Ramp ramp, Action<Solids, Ramp> face)
    {
        for (var i = -1; i <= 1; i++)
            s.Flame(i * 12, -16, 17, 42 - 6 * Abs(i), t + 0.3f * i, i + 3, 1.3f);
        s.Burn(Arcane, 1);
        s.Model(solids => face(solids.At(V(0, 0.03f * Ease.Wave(t), 0)), ramp), 0);
    }

    static void Mask(Stage s, float t, Ramp ramp, Action<Solids, Ramp> face)
    {
        s.Light((x, y) => 0.62f - Sqrt(x * x + y * y) / (44 + 3 * Sin(t * 2 * PI))).Only((x, y) => (int)Floor(x + y) % 2 == 0).Burn(Arcane, 1);
        s.Model(solids => face(solids.At(V(0, 0.03f * Ease.Wave(t), 0)), ramp), 0);
        s.Motes(Arcane, t, 4, 5, 22, 16, 3, -8);
    }

    static void Eyes(Solids s, float height, float apart)
    {
        s.Pixels(V(-apart, height, 0.5f), Shock[4], 3, 2, 1);
        s.Pixels(V(apart, height, 0.5f), Shock[4], 3, 2, 1);
    }

    static void Bear(Solids s, Ramp ramp)
    {
        s.Ball(V(0, 0, 0), 0.42f, ramp);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Ball(V(side * 0.33f, 0.33f, 0), 0.13f, ramp);
        s.Part().Egg(V(0, -0.12f, 0.34f), V(0.19f, 0.14f, 0.12f), Bone);
        s.Pixels(V(0, -0.06f, 0.5f), Ink.Black, 4, 2, 1);
        Eyes(s, 0.1f, 0.16f);
    }

    static void Warg(Solids s, Ramp ramp)
    {
        s.Egg(V(0, 0.05f, 0), V(0.35f, 0.36f, 0.3f), ramp);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Cone(V(side * 0.24f, 0.28f, 0), V(side * 0.34f, 0.62f, 0), 0.13f, 0.02f, ramp);
        s.Part().Cone(V(0, -0.05f, 0.25f), V(0, -0.32f, 0.4f), 0.18f, 0.1f, ramp).Lit(0.1f);
        s.Pixels(V(0, -0.24f, 0.6f), Ink.Black, 4, 3, 1);
        Eyes(s, 0.1f, 0.15f);
    }

    static void Zu(Solids s, Ramp ramp)
    {
        s.Egg(V(0, 0.05f, 0), V(0.32f, 0.36f, 0.3f), ramp);
        for (var i = -1; i <= 1; i++)
            s.Part().Cone(V(i * 0.08f, 0.35f, 0), V(i * 0.24f, 0.68f, 0), 0.07f, 0.02f, Red);
        s.Part().Cone(V(0, 0, 0.25f), V(0, -0.42f, 0.4f), 0.15f, 0.02f, Gold);
        Eyes(s, 0.14f, 0.15f);
    }
}
