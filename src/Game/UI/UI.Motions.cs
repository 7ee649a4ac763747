namespace Emberway;

/// <summary>Routines that move things of the interface, also while the game is paused.</summary>
public static partial class UI
{
    /// <summary>Whatever becomes of the target on the way, the end is told. Without a target at the start nothing happens.</summary>
    public static IEnumerator MoveItLocalCR(Transform? Target, Displacement D, float Duration, Curve? Curve = null, Action? OnFinished = null)
    {
        if (!Target.Exists())
            yield break;
        var from = Target.LocalPosition;
        var to = D.From(from);
        for (var t = 0f; Duration > 0 && Utils.TweenRoutines.Running(t, 1) && Target.Exists();)
        {
            t += Clock.UnscaledDelta / Duration;
            Target.LocalPosition = from + (to - from) * (Curve?.Evaluate(t) ?? Math.Min(t, 1));
            yield return null;
        }
        if (Target.Exists())
            Target.LocalPosition = to;
        OnFinished?.Invoke();
    }

    /// <summary>Up and down around its place; each round takes four times as long as the speed says.</summary>
    /// <param name="Condition">Asked before each round; by default as long as it can be seen.</param>
    public static IEnumerator HoverItWhileCR(Transform It, float Amount, float Speed, Func<bool>? Condition = null, Action? OnDone = null)
    {
        var (place, quarter) = (It.LocalPosition, 1 / Speed);
        Condition ??= () => It.Exists() && It.Object.ActiveInTree;
        while (Condition())
        {
            yield return MoveItLocalCR(It, ToOffsetY(-Amount / 2), quarter);
            yield return MoveItLocalCR(It, ToOffsetY(Amount), 2 * quarter);
            yield return MoveItLocalCR(It, ToOffsetY(-Amount / 2), quarter);
        }
        if (It.Exists())
            It.LocalPosition = place;
        OnDone?.Invoke();
    }

    /// <summary>For the icons of tabs; <see cref="SetTabSelected(bool, UISprite, Transform, TweenPosition)"/> switches them on and off.</summary>
    public static TweenPosition AddTweenFromTo(SceneObject obj, Vector2 from, Vector2 to, Curve curve)
    {
        var tween = obj.Add<TweenPosition>();
        (tween.From, tween.To, tween.Curve, tween.Repeat) = (new Vector3(from, 0), new Vector3(to, 0), curve, UITweenRepeat.Loop);
        return tween;
    }
}
