using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The nine painted chests of the shell game. The content of an open chest rises between its back and its front, so the front is a separate picture,
/// cut out of the whole chest.
/// </summary>
public sealed class FairChest : Figure
{
    const float Wide = 0.42f;

    protected override string Folder => "minigames";
    protected override int Width => 64;
    protected override int Height => 72;
    protected override int PivotY => 58;

    protected override void Plan()
    {
        Loop("closed", 1, 10, (s, _) => Chest(s, 0)).Still();
        Once("bounce", 10, 2, (s, t) => Chest(s.At(V(0, 0.22f * Abs(Sin(t * 2 * PI)) * (1 - t), 0)), 16 * Abs(Sin(t * 3 * PI)) * (1 - t))).Hold().Still();
        Once("open", 8, 3, (s, t) => Chest(s, 105 * Ease.Over(t))).Hold().Still();
        Once("close", 7, 3, (s, t) => Chest(s, 105 * (1 - Ease.In(t)))).Hold().Still();
        Loop("front", 1, 10, _ => Front()).Still();
        Loop("tray", 1, 10, (s, _) => Cushion(s)).Still();
    }

    Picture Front()
    {
        var whole = Shoot(s => Chest(s, 105));
        var near = Shoot(Panel);
        return near.Paint((x, y) => near[(int)x, (int)y].IsNone ? Ink.None : whole[(int)x, (int)y]);
    }

    static void Panel(Solids s) => s.Box(V(0, 0.2f, 0.28f), V(Wide, 0.2f, 0.02f), Red, 0.02f);

    static void Chest(Solids s, float open)
    {
        s.Box(V(0, 0.2f, 0), V(Wide, 0.2f, 0.28f), Red, 0.03f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            s.Part().Box(V(side * 0.34f, 0.2f, 0.02f), V(0.055f, 0.21f, 0.28f), Gold);
        if (open > 12)
            s.Part().Box(V(0, 0.4f, 0), V(Wide - 0.06f, 0.015f, 0.21f), Black).Glow(1);
        else
            s.Part().Drum(V(0, 0.33f, 0.28f), V(0, 0.33f, 0.33f), 0.085f, 0.085f, White);
        var lid = s.At(V(0, 0.4f, -0.28f), Turn(-open));
        lid.Part().Drum(V(-Wide, 0, 0.28f), V(Wide, 0, 0.28f), 0.27f, 0.27f, Red);
        foreach (var x in (ReadOnlySpan<float>)[-0.34f, 0.34f])
            lid.Part().Drum(V(x - 0.055f, 0, 0.28f), V(x + 0.055f, 0, 0.28f), 0.285f, 0.285f, Gold);
    }

    /// <summary>The cushion on which a found coin lies until it is counted.</summary>
    static void Cushion(Solids s)
    {
        s.Egg(V(0, 0.06f, 0), V(0.27f, 0.07f, 0.2f), Purple).Lit(-0.2f);
        s.Part().Hoop(V(0, 0.04f, 0), 0.25f, 0.035f, Gold);
    }
}
