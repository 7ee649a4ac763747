namespace Emberway.Utils;

/// <summary>
/// Routines that change one property of one target from a start to an end value. A tween begins when it is started or yielded; its first step runs in
/// that call. When its target is destroyed, a tween ends without its end actions. Some tweens end in the step that reaches the end value, others one
/// or two steps later: callers rely on each one's own timing.
/// </summary>
public static partial class TweenRoutines
{
    public static Engine.Wait Wait(float seconds) => Engine.Wait.Seconds(seconds);

    /// <summary>Sums of 1/60 can miss a round number slightly; a tween must not last a step longer for it.</summary>
    internal static bool Running(float elapsed, float time) => elapsed < time - 1e-5f;

    static float Fraction(float elapsed, float time) => Running(elapsed, time) ? elapsed / time : 1;

    /// <summary>The progress of the value; curves may go beyond 0 and 1.</summary>
    internal static float Progress(float elapsed, float time, Curve? curve) => Shape(curve, Fraction(elapsed, time));

    static float Shape(Curve? curve, float t) => curve is { Length: > 0 } ? curve.Evaluate(t) : t;

    /// <summary>One step of a tween: the progress, and whether it is the last step.</summary>
    readonly record struct Step(float Progress, bool IsLast);

    /// <summary>One step per call, by the frame's time. No steps for a time of 0.</summary>
    static IEnumerable<Step> Steps(float time, Curve? curve)
    {
        for (var elapsed = 0f; Running(elapsed, time); )
        {
            elapsed += Clock.Delta;
            yield return new Step(Progress(elapsed, time, curve), !Running(elapsed, time));
        }
    }

    /// <summary>The same with the controller's time, which stops during adverts.</summary>
    static IEnumerable<Step> ControllerSteps(float time, Curve? curve)
    {
        for (var elapsed = 0f; Running(elapsed, time); )
        {
            elapsed += Game.dt;
            yield return new Step(Progress(elapsed, time, curve), !Running(elapsed, time));
        }
    }

    static float Blend(float from, float to, float progress) => from + progress * (to - from);

    static Vector2 Blend(Vector2 from, Vector2 to, float progress) => from + progress * (to - from);

    static Vector3 Blend(Vector3 from, Vector3 to, float progress) => from + progress * (to - from);

    static Color Blend(Color from, Color to, float progress) =>
        new(Blend(from.R, to.R, progress), Blend(from.G, to.G, progress), Blend(from.B, to.B, progress), Blend(from.A, to.A, progress));
}
