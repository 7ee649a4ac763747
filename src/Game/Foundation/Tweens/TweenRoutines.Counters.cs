namespace Emberway.Utils;

/// <summary>Tweens for numbers that count up, and for the sizes of interface sprites.</summary>
public static partial class TweenRoutines
{
    /// <summary>Shows the first number before the delay, and ends in the step that reaches the last one.</summary>
    public static IEnumerator IntCounter(
        Action<int>? intSetter,
        int startInt,
        int endInt,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishedAction = null
    )
    {
        intSetter?.Invoke(startInt);
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            intSetter?.Invoke((int)MathF.Round(Blend(startInt, endInt, step.Progress)));
            if (!step.IsLast)
                yield return null;
        }
        intSetter?.Invoke(endInt);
        finishedAction?.Invoke();
    }

    /// <summary>Shows the first number only after the delay. The last one isn't rounded.</summary>
    public static IEnumerator FloatCounter(
        Action<float>? floatSetter,
        float startFloat,
        float endFloat,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishedAction = null,
        bool roundToInt = false
    )
    {
        if (startDelay > 0)
            yield return Wait(startDelay);
        floatSetter?.Invoke(startFloat);
        foreach (var step in Steps(time, animCurve))
        {
            var value = Blend(startFloat, endFloat, step.Progress);
            floatSetter?.Invoke(roundToInt ? MathF.Round(value) : value);
            if (!step.IsLast)
                yield return null;
        }
        floatSetter?.Invoke(endFloat);
        finishedAction?.Invoke();
    }

    /// <summary>Sizes are rounded down to whole pixels.</summary>
    public static IEnumerator SizeChange(
        UISprite sprite,
        Vector2 start,
        Vector2 end,
        float time,
        Curve? animCurve = null,
        bool hideWhenFinished = false,
        float startDelay = 0,
        Action? finishAction = null
    )
    {
        sprite.Size = start;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!sprite.Exists())
                yield break;
            sprite.Size = Blend(start, end, step.Progress);
            yield return null;
        }
        if (hideWhenFinished)
            sprite.SetActive(false);
        finishAction?.Invoke();
    }

    /// <summary>Grows to the second size and returns to the first; runs on the controller.</summary>
    public static void Pop(UISprite sprite, Vector2 start, Vector2 end) =>
        Game.StartCR(SizeChange(sprite, start, end, UI.Style.bulgeSpeed, Game.Def.curves.buttonBulge, finishAction: () => sprite.Size = start));
}
