using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>A flying sword with a mind of its own.</summary>
public sealed class GhostSwords : Effect
{
    protected override void Plan()
    {
        Burst("sword_appear", 9, 3, 48, 64, 24, (s, t) => Sword(s, 0, Ease.Out(t), t, 0));
        Burst("sword_attack", 12, 2, 88, 88, 40, SwordAttack);
        Burst("sword_disappear", 8, 3, 48, 64, 24, (s, t) => Sword(s, 0, 1 - t, t, 0));
        Endless("sword_idle", 12, 5, 48, 64, 24, (s, t) => Sword(s, 3 * Sin(t * 2 * PI), 1, t, 0));
        Burst("sword_laugh", 14, 4, 48, 64, 24, (s, t) => Sword(s, Abs(Sin(t * 6 * PI)) * 4, 1, t, 1));
    }

    /// <summary>The sword points down and has two eyes in its guard.</summary>
    static void Sword(Stage s, float up, float there, float t, int laughing)
    {
        var tip = -18 + up;
        s.Stroke(0, tip, 0, tip + 27, 2, 6, 0.75f).Burn(Ice, 1, 3);
        s.Polygon(Ice[0], (-4, tip + 26), (0, tip - 1), (4, tip + 26))
            .Polygon(Ice[4], (-3, tip + 26), (0, tip), (0, tip + 26))
            .Polygon(Ice[3], (0, tip + 26), (0, tip), (3, tip + 26));
        s.Figure(0, tip + 28, "..0000000..\n.044444440.\n04444444440\n.033333330.\n..0000000..", Gold)
            .Figure(0, tip + 34, ".0000.\n.0430.\n.0430.\n.0430.\n003300\n.0000.", Purple);
        var eyes = laughing == 1 || t is > 0.45f and < 0.52f ? 0 : 2;
        s.Dot(-2.5f, tip + 28, Ink.Black, Math.Max(1, eyes)).Dot(2.5f, tip + 28, Ink.Black, Math.Max(1, eyes));
        if (there < 1)
            s.Picture.Where((x, y) => Sin(x * 2.3f + y * 1.7f) * 0.5f + 0.5f > there, Ink.None);
    }

    static void SwordAttack(Stage s, float t)
    {
        var turn = t < 0.35f ? -40 * Ease.Out(t / 0.35f) : -40 + 290 * Ease.InOut((t - 0.35f) / 0.65f);
        var (sin, cos) = SinCos((turn - 90) * PI / 180);
        s.Stroke(0, 0, cos * 30, sin * 30, 3.4f, 1, 1.5f).Burn(Ice, 2);
        s.Stroke(-sin * 6, cos * 6, sin * 6, -cos * 6, 1.7f, 1.7f, 1.2f).Stroke(0, 0, -cos * 8, -sin * 8, 1.7f, 1.7f, 1).Burn(Gold, 1);
        if (t is > 0.35f and < 0.9f)
            s.Sickle(0, 0, 33, 13 * (1 - t * 0.7f), turn - 90 - 130, turn - 92, 1.5f).Burn(Ice, 2);
    }
}
