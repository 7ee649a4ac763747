using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Altars of three old beasts in stone. Their eyes and runes burn while the beast is being called.</summary>
public sealed class Altars : Effect
{
    static readonly Ramp Rock = new("altar rock", 0x242444, 0x3e4668, 0x627088, 0x94a4a8, 0xd0dccc);
    static readonly Ramp Rune = new("altar rune", 0x204898, 0x2c84d4, 0x5cd0ec, 0xb8fcf0, 0xffffff);

    protected override void Plan()
    {
        foreach (var (name, beast) in ((string, Action<Solids, bool>)[])[("bear", Bear), ("warg", Warg), ("zu", Zu)])
        {
            Endless($"{name}_idle", 1, 30, 72, 112, 22, (s, t) => Altar(s, t, beast, false));
            Endless($"{name}_active", 8, 5, 72, 112, 22, (s, t) => Altar(s, t, beast, true));
        }
    }

    static void Altar(Stage s, float t, Action<Solids, bool> beast, bool called)
    {
        if (called)
            s.Light((x, y) => 0.8f - Sqrt(x * x + (y - 30) * (y - 30) * 0.5f) / (44 + 4 * Sin(t * 2 * PI)))
                .Only((x, y) => (int)Floor(x + y) % 2 == 0)
                .Burn(Rune, 1, 2);
        s.Model(solids =>
        {
            solids.Box(V(0, 0.12f, 0), V(0.72f, 0.14f, 0.52f), Rock, 0.06f);
            solids.Part().Box(V(0, 0.5f, 0), V(0.52f, 0.3f, 0.38f), Rock, 0.07f);
            solids.Part().Box(V(0, 0.84f, 0), V(0.62f, 0.08f, 0.46f), Rock, 0.05f);
            foreach (var (x, y) in ((float, float)[])[(-0.44f, 0.24f), (0.5f, 0.2f), (-0.3f, 0.94f)])
                solids.Part().Egg(V(x, y, 0.36f), V(0.2f, 0.07f, 0.12f), Leaf);
            var ink = called ? Rune[t is > 0.25f and < 0.75f ? 5 : 4] : Rock[1];
            foreach (
                var (x, y, wide, tall) in ((float, float, int, int)[])
                    [(0, 0.5f, 2, 9), (-0.12f, 0.58f, 5, 2), (0.12f, 0.42f, 5, 2), (-0.3f, 0.5f, 2, 5), (0.3f, 0.5f, 2, 5)]
            )
                solids.Pixels(V(x, y, 0.42f), ink, wide, tall, 0.3f);
            beast(solids.Part().At(V(0, 1.28f, 0)), called);
        });
        if (called)
            s.Motes(Rune, t, 5, 8, 50, 60, 3, 20);
    }

    static void Eyes(Solids head, bool called, float y, float apart, float z)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            head.Pixels(V(side * apart, y, z), called ? Rune[5] : Rock[1], 4, 3, 0.4f);
    }

    static void Bear(Solids head, bool called)
    {
        head.Egg(V(0, 0, 0), V(0.44f, 0.4f, 0.36f), Rock);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            head.Part().Ball(V(side * 0.35f, 0.34f, -0.02f), 0.14f, Rock);
        head.Part().Egg(V(0, -0.1f, 0.32f), V(0.2f, 0.15f, 0.18f), Rock).Lit(0.12f);
        head.Pixels(V(0, -0.02f, 0.52f), Rock[1], 5, 3, 0.4f);
        Eyes(head, called, 0.12f, 0.17f, 0.38f);
    }

    static void Warg(Solids head, bool called)
    {
        head.Egg(V(0, 0, 0), V(0.36f, 0.36f, 0.33f), Rock);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            head.Part().Cone(V(side * 0.22f, 0.24f, -0.02f), V(side * 0.34f, 0.66f, -0.1f), 0.13f, 0.02f, Rock);
            head.Part().Cone(V(side * 0.28f, -0.08f, 0.02f), V(side * 0.5f, -0.24f, 0), 0.13f, 0.02f, Rock);
        }
        head.Part().Cone(V(0, -0.04f, 0.24f), V(0, -0.2f, 0.54f), 0.17f, 0.1f, Rock).Lit(0.12f);
        head.Pixels(V(0, -0.12f, 0.64f), Rock[1], 5, 3, 0.4f);
        Eyes(head, called, 0.12f, 0.15f, 0.36f);
    }

    static void Zu(Solids head, bool called)
    {
        head.Egg(V(0, 0.04f, 0), V(0.31f, 0.36f, 0.31f), Rock);
        for (var i = -1; i <= 1; i++)
            head.Part().Blade(V(0.08f * i, 0.32f, -0.04f), V(0.32f * i, 0.8f - 0.1f * i * i, -0.14f), V(0, 0.3f, 1), 0.11f, 0.02f, Rock, 0.05f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            head.Part().Blade(V(side * 0.26f, -0.2f, 0), V(side * 0.68f, 0.22f, -0.06f), V(0, 0.2f, 1), 0.18f, 0.05f, Rock, 0.06f);
        head.Part().Cone(V(0, 0.02f, 0.26f), V(0, -0.3f, 0.5f), 0.14f, 0.025f, Rock).Lit(0.15f);
        Eyes(head, called, 0.15f, 0.14f, 0.34f);
    }
}
