namespace Emberway;

/// <summary>Animations of widgets that appear or disappear.</summary>
public sealed partial class Game
{
    const float JuiceTime = 0.2f;

    static readonly Vector3 juicyScale = new(1.2f, 1.2f, 1);

    /// <summary>Lets a widget grow in, or bulge if it is visible already; false shrinks and hides it.</summary>
    public static Routine JuicyShow(Transform t, bool active)
    {
        if (!active)
            return Run(Utils.TweenRoutines.Scale(t, Vector3.One, Vector3.Zero, 0.1f, Def.curves.transOut, true));
        if (t.Object.ActiveSelf)
        {
            t.LocalScale = Vector3.One;
            return Run(Utils.TweenRoutines.Bulge(t, juicyScale, JuiceTime, Def.curves.bulgeOut));
        }
        t.Object.SetActive(true);
        return Run(Utils.TweenRoutines.Scale(t, Vector3.Zero, Vector3.One, JuiceTime, Def.curves.hugeOverShoot));
    }

    public static void JuicyShow(Transform t, bool active, float delay) => DelayedFunction(() => JuicyShow(t, active), delay);

    /// <summary>Sparkles on a widget, and lets it bulge.</summary>
    public static void JuiceCombo(UIWidget widget, bool fireworks)
    {
        if (fireworks)
            UI.ShowFireworkLine(widget, 6, 0, true);
        widget.Sparkle(2, 5, 0.05f);
        Run(Utils.TweenRoutines.Bulge(widget.Transform, juicyScale, JuiceTime));
    }
}
