namespace Emberway.Utils;

/// <summary>Tweens for positions. Those between two positions take one more step after their end actions.</summary>
public static partial class TweenRoutines
{
    /// <param name="actuallyStarted">Called when the delay is over.</param>
    /// <param name="stopMovePredicate">Ends the movement at the current position, without end actions.</param>
    public static IEnumerator Move(
        Transform trans,
        Vector3 startPos,
        Vector3 endPos,
        float time,
        Curve? animCurve = null,
        bool hideWhenFinished = false,
        float startDelay = 0,
        Action? finishAction = null,
        Func<bool>? stopMovePredicate = null,
        bool pauseOnGamePause = false,
        Action? actuallyStarted = null
    ) =>
        Moving(
            trans,
            () => trans.LocalPosition = startPos,
            p => trans.LocalPosition = Blend(startPos, endPos, p),
            time,
            animCurve,
            startDelay,
            Ending(trans, hideWhenFinished, finishAction),
            stopMovePredicate,
            pauseOnGamePause,
            actuallyStarted
        );

    /// <summary>Both positions are read again in every step. They are in the plane, and the curve can't lead beyond them.</summary>
    public static IEnumerator Move(
        Transform trans,
        Func<Vector3> startPos,
        Func<Vector3> endPos,
        float time,
        Curve? animCurve = null,
        bool hideWhenFinished = false,
        float startDelay = 0,
        Action? finishAction = null,
        Func<bool>? stopMovePredicate = null,
        bool pauseOnGamePause = false
    ) =>
        Moving(
            trans,
            () => trans.LocalPosition = startPos(),
            p => trans.LocalPosition = new Vector3(Blend(startPos().Vec2(), endPos().Vec2(), System.Math.Clamp(p, 0, 1)), 0),
            time,
            animCurve,
            startDelay,
            Ending(trans, hideWhenFinished, finishAction),
            stopMovePredicate,
            pauseOnGamePause
        );

    /// <summary>Passes each position to a callback.</summary>
    public static IEnumerator Move(
        Action<Vector3> action,
        Vector3 startPos,
        Vector3 endPos,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishAction = null,
        Func<bool>? stopMovePredicate = null,
        bool pauseOnGamePause = false
    ) =>
        Moving(
            null,
            () => action(startPos),
            p => action(Blend(startPos, endPos, p)),
            time,
            animCurve,
            startDelay,
            finishAction,
            stopMovePredicate,
            pauseOnGamePause
        );

    /// <summary>Always ends at the arc's end, whatever the curve is.</summary>
    public static IEnumerator MoveAlongBezier(
        Transform trans,
        Bezier2 bez,
        float time,
        Curve? animCurve = null,
        float startDelay = 0,
        Action? finishAction = null,
        Func<bool>? stopMovePredicate = null,
        bool pauseOnGamePause = false
    ) =>
        Moving(
            trans,
            () => trans.LocalPosition = bez.A,
            p => trans.LocalPosition = bez.Evaluate(p),
            time,
            animCurve,
            startDelay,
            () =>
            {
                trans.LocalPosition = bez.C;
                finishAction?.Invoke();
            },
            stopMovePredicate,
            pauseOnGamePause
        );

    static Action Ending(Transform trans, bool hide, Action? finishAction) =>
        () =>
        {
            if (hide)
                trans.SetActive(false);
            finishAction?.Invoke();
        };

    static IEnumerator Moving(
        Transform? trans,
        Action begin,
        Action<float> show,
        float time,
        Curve? curve,
        float delay,
        Action? end,
        Func<bool>? stop,
        bool pausable,
        Action? started = null
    )
    {
        begin();
        if (delay > 0)
            yield return Wait(delay);
        started?.Invoke();
        foreach (var step in Steps(time, curve))
        {
            if (trans is { Destroyed: true })
                yield break;
            show(step.Progress);
            if (stop?.Invoke() == true)
                yield break;
            if (pausable && Game.IsPaused())
                yield return Engine.Wait.While(Game.IsPaused);
            yield return null;
        }
        end?.Invoke();
        yield return null;
    }

    /// <summary>
    /// Moves to a position in the world that may itself move, and ends on it. Without a position the object stays where it is; the end action runs in
    /// any case.
    /// </summary>
    public static IEnumerator MoveItWorld(Transform it, Func<Vector3?> getPos, float duration, float delay = 0, Curve? curve = null, Action? onFinished = null)
    {
        if (!it.Exists())
            yield break;
        if (delay > 0)
            yield return Wait(delay);
        var from = it.Position;
        for (var t = 0f; duration > 0 && Running(t, 1) && it.Exists(); )
        {
            t += Clock.Delta / duration;
            if (getPos() is not { } target)
                break;
            it.Position = Blend(from, target, curve?.Evaluate(t) ?? t);
            yield return null;
        }
        if (it.Exists())
            it.SetPosition(getPos());
        onFinished?.Invoke();
    }
}
