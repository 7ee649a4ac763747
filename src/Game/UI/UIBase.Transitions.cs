using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Motions from which views build their opening and closing. A closing motion starts from the state that an interrupted opening has reached. A time
/// of 0 means the default time of all windows.
/// </summary>
public abstract partial class UIBase
{
    /// <summary>The screen edge from which the view slides in, and to which it leaves.</summary>
    public UIPosition transInPos = UIPosition.None;
    public UIPosition transOutPos = UIPosition.None;

    public Curve transInCurve = new();
    public Curve transOutCurve = new();

    public static float windowTransSpeed => UI.CurrentSettings?.windowTransSpeed ?? 0;

    protected static float SpeedMul(float factor) => windowTransSpeed * factor;

    static float TimeOr(float time) => time == 0 ? windowTransSpeed : time;

    protected static IEnumerator FadeInDimCR(UIWidget widget, float speed = 0) => FadeInCR(widget, Colors.BG_DIM_ALPHA, speed);

    protected static IEnumerator FadeOutDimCR(UIWidget widget, float speed = 0) => FadeOutCR(widget, speed);

    protected static IEnumerator FadeInCR(UIWidget target, float finalAlpha = 1, float time = 0, float startAlpha = 0, Action? onFinished = null) =>
        TweenRoutines.Fade(target, startAlpha, finalAlpha, TimeOr(time), onFinished: onFinished);

    protected static IEnumerator FadeOutCR(UIWidget target, float time = 0, Action? onFinished = null) =>
        TweenRoutines.Fade(target, target.Alpha, 0, TimeOr(time), onFinished: onFinished);

    protected static IEnumerator FadeCR(UIWidget target, bool @in, float time = 0, float fadeToAlpha = 1, Action? onFinished = null) =>
        @in ? FadeInCR(target, fadeToAlpha, time, 0, onFinished) : FadeOutCR(target, time, onFinished);

    protected IEnumerator MoveInCR(Transform transform) =>
        TweenRoutines.Move(transform, new Vector3(TransInPos(), 0), mainPosition, windowTransSpeed, UI.curves.transIn);

    protected IEnumerator MoveOutCR(Transform transform) =>
        TweenRoutines.Move(transform, transform.LocalPosition, new Vector3(TransOutPos(), 0), windowTransSpeed, UI.curves.transOut);

    /// <summary>Pops a window in: it fades in, overshoots its size, and slides to its place.</summary>
    protected IEnumerator JuicyShowCR(UIWidget widget, Vector2 startLocalPos, Vector2 endLocalPos, float time = 0, float scaleStart = 0.35f)
    {
        time = TimeOr(time);
        StartMotion(TweenRoutines.Fade(widget, 0, 1, time));
        StartMotion(TweenRoutines.Scale(widget.Transform, new Vector3(scaleStart, scaleStart, 1), Vector3.One, time, UI.curves.hugeOverShoot));
        return TweenRoutines.Move(widget.Transform, new Vector3(startLocalPos, 0), new Vector3(endLocalPos, 0), time, UI.curves.transIn);
    }

    protected IEnumerator JuicyHideCR(UIWidget widget, Vector2 startLocalPos, Vector2 endLocalPos, float time = 0, float endScale = 0.15f)
    {
        time = TimeOr(time);
        var start = state == State.TransOut && widget.Alpha < 1 ? widget.Transform.LocalPosition : new Vector3(startLocalPos, 0);
        StartMotion(TweenRoutines.Fade(widget, widget.Alpha, 0, time));
        StartMotion(TweenRoutines.Scale(widget.Transform, widget.Transform.LocalScale, new Vector3(endScale, endScale, 1), time, UI.curves.transOut));
        return TweenRoutines.Move(widget.Transform, start, new Vector3(endLocalPos, 0), time, UI.curves.transOut);
    }

    /// <summary>Like <see cref="JuicyShowCR"/>, but spinning, on a curved path, and half as long again.</summary>
    protected IEnumerator JuicySpinningShowCR(
        UIWidget widget,
        Vector2 startLocalPos,
        Vector2 midLocalPos,
        Vector2 endLocalPos,
        float rotation,
        float time = 0,
        float scaleStart = 0.35f
    )
    {
        time = TimeOr(time) * 1.5f;
        StartMotion(TweenRoutines.Fade(widget, 0, 1, time));
        StartMotion(TweenRoutines.Scale(widget.Transform, new Vector3(scaleStart, scaleStart, 1), Vector3.One, time, UI.curves.hugeOverShoot));
        StartMotion(TweenRoutines.Spin(widget.Transform, rotation, 0, time, UI.curves.hugeOverShoot));
        return TweenRoutines.MoveAlongBezier(
            widget.Transform,
            new Bezier2(new Vector3(startLocalPos, 0), new Vector3(midLocalPos, 0), new Vector3(endLocalPos, 0)),
            time,
            UI.curves.transIn
        );
    }
}
