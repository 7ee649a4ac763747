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
        alphaSetter?.Invoke(startAlpha);
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            alphaSetter?.Invoke(Blend(startAlpha, endAlpha, step.Progress));
            if (!step.IsLast)
                yield return null;
        }
        alphaSetter?.Invoke(endAlpha);
        finishedAction?.Invoke();
    }

    public static IEnumerator Fade(
        UIPanel panel,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? onFinished = null
    )
    {
        panel.Alpha = startAlpha;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!panel.Exists())
                yield break;
            panel.Alpha = Blend(startAlpha, endAlpha, step.Progress);
            yield return null;
        }
        onFinished?.Invoke();
    }

    /// <summary>With a time of 0 it ends at once, even with a delay.</summary>
    public static IEnumerator Fade(
        UIWidget widget,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? onFinished = null
    )
    {
        if (time <= 0)
        {
            widget.Alpha = endAlpha;
            onFinished?.Invoke();
            yield break;
        }
        widget.Alpha = startAlpha;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!widget.Exists())
                yield break;
            widget.Alpha = Blend(startAlpha, endAlpha, step.Progress);
            yield return null;
        }
        onFinished?.Invoke();
    }

    /// <summary>Changes only the alpha. Ends in the step that reaches the last value.</summary>
    public static IEnumerator Fade(
        SpriteRenderer sprite,
        float startAlpha,
        float endAlpha,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishedAction = null
    )
    {
        sprite.Color = sprite.Color.WithAlpha(startAlpha);
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!sprite.Exists())
                yield break;
            sprite.Color = sprite.Color.WithAlpha(Blend(startAlpha, endAlpha, step.Progress));
            if (!step.IsLast)
                yield return null;
        }
        finishedAction?.Invoke();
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
