namespace Emberway.Utils;

/// <summary>
/// Routines that carry one property of one target from a start to an end. Nothing happens until a tween is started or
/// yielded; its first step then runs in that call. A tween whose target is gone ends without its end actions.
/// </summary>
public static partial class TweenRoutines
{
    public static Engine.Wait Wait(float seconds) => Engine.Wait.Seconds(seconds);

    /// <summary>Sums of 1/60 miss a round number by a hair; a tween must not last a step longer for it.</summary>
    internal static bool Running(float elapsed, float time) => elapsed < time - 1e-5f;

    static float Fraction(float elapsed, float time) => Running(elapsed, time) ? elapsed / time : 1;

    /// <summary>How far the value has come; curves may leave 0 to 1.</summary>
    internal static float Progress(float elapsed, float time, Curve? curve) => Shape(curve, Fraction(elapsed, time));

    static float Shape(Curve? curve, float t) => curve is { Length: > 0 } ? curve.Evaluate(t) : t;

    static float Blend(float from, float to, float progress) => from + progress * (to - from);

    static Vector3 Blend(Vector3 from, Vector3 to, float progress) => from + progress * (to - from);

    static Color Blend(Color from, Color to, float progress) =>
        new(Blend(from.R, to.R, progress), Blend(from.G, to.G, progress), Blend(from.B, to.B, progress), Blend(from.A, to.A, progress));
}
