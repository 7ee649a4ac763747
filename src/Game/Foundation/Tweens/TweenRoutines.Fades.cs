namespace Emberway.Utils;

/// <summary>Tweens for transparency.</summary>
public static partial class TweenRoutines
{
    /// <summary>Ends exactly on the last alpha, in the step that reaches it.</summary>
    public static IEnumerator Fade(
        Action<float>? alphaSetter,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishedAction = null
    )
    {
        return Fading(null, alpha => alphaSetter?.Invoke(alpha), startAlpha, endAlpha, time, animCurve, startDelay, End, endsAtOnce: true);

        void End()
        {
            alphaSetter?.Invoke(endAlpha);
            finishedAction?.Invoke();
        }
    }

    public static IEnumerator Fade(
        UIPanel panel,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? onFinished = null
    ) => Fading(panel, alpha => panel.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished);

    /// <summary>With a time of 0 it ends at once, even with a delay.</summary>
    public static IEnumerator Fade(
        UIWidget widget,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? onFinished = null
    ) =>
        time > 0
            ? Fading(widget, alpha => widget.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished)
            : Fading(widget, alpha => widget.Alpha = alpha, endAlpha, endAlpha, 0, null, 0, onFinished, endsAtOnce: true);

    /// <summary>Changes only the alpha. Ends in the step that reaches the last value.</summary>
    public static IEnumerator Fade(
        SpriteRenderer sprite,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishedAction = null
    ) =>
        Fading(
            sprite,
            alpha => sprite.Color = sprite.Color.WithAlpha(alpha),
            startAlpha,
            endAlpha,
            time,
            animCurve,
            startDelay,
            finishedAction,
            endsAtOnce: true
        );

    /// <param name="faded">The fade ends without its end action when this object is destroyed.</param>
    /// <param name="endsAtOnce">Ends in the step that reaches the last alpha, not in the next one.</param>
    static IEnumerator Fading(
        Component? faded,
        Action<float> show,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? curve,
        float delay,
        Action? end,
        bool endsAtOnce = false
    )
    {
        show(startAlpha);
        if (delay > 0)
            yield return Wait(delay);
        foreach (var step in Steps(time, curve))
        {
            if (faded is { Destroyed: true })
                yield break;
            show(Blend(startAlpha, endAlpha, step.Progress));
            if (!endsAtOnce || !step.IsLast)
                yield return null;
        }
        end?.Invoke();
    }

    /// <summary>Fades out, in, out and so on, that many times; each way back uses the inverted alphas.</summary>
    public static IEnumerator FlickerAlpha(UISprite sprite, float startAlpha, float endAlpha, float time, int count, Action? onFinished = null)
    {
        for (var pass = 0; pass < count; pass++)
            yield return pass % 2 == 0 ? Fade(sprite, startAlpha, endAlpha, time) : Fade(sprite, 1 - startAlpha, 1 - endAlpha, time);
        sprite.Alpha = endAlpha;
        onFinished?.Invoke();
    }

    /// <summary>Switches hard between two alphas. The curve gives the duration of each blink relative to the longest.</summary>
    public static IEnumerator RetroAlphaFlicker(
        SpriteRenderer renderer,
        float startAlpha,
        float endAlpha,
        float maxFlickerTime,
        float time,
        Curve? animCurve = null,
        Action? onFinished = null,
        float startDelay = 0
    )
    {
        if (startDelay > 0)
            yield return new WaitUntil(startDelay, Game.NotPaused);
        var hold = 0f;
        var atStart = true;
        foreach (var step in ControllerSteps(time, animCurve))
        {
            if (!renderer.Exists())
                yield break;
            hold -= Game.dt;
            if (hold <= 0)
            {
                hold = step.Progress * maxFlickerTime;
                renderer.Color = renderer.Color.WithAlpha(atStart ? startAlpha : endAlpha);
                atStart = !atStart;
            }
            yield return null;
        }
        renderer.Color = renderer.Color.WithAlpha(endAlpha);
        onFinished?.Invoke();
    }
}
