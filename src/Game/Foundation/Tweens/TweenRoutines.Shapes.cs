namespace Emberway.Utils;

/// <summary>Tweens for scale and rotation, and shaking.</summary>
public static partial class TweenRoutines
{
    public static IEnumerator Scale(
        Transform trans,
        Vector3 startScale,
        Vector3 endScale,
        float time,
        Curve? animCurve = null,
        bool hideWhenFinished = false,
        float startDelay = 0
    )
    {
        trans.LocalScale = startScale;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!trans.Exists())
                yield break;
            trans.LocalScale = Blend(startScale, endScale, step.Progress);
            yield return null;
        }
        trans.LocalScale = endScale;
        if (hideWhenFinished)
            trans.SetActive(false);
    }

    /// <summary>The curve gives the scale itself, for width and height.</summary>
    public static IEnumerator ScaleFromCurve(Transform trans, float time, Curve? animCurve)
    {
        foreach (var step in Steps(time, animCurve))
        {
            if (!trans.Exists())
                yield break;
            trans.LocalScale = new Vector3(step.Progress, step.Progress, trans.LocalScale.Z);
            yield return null;
        }
        yield return null;
    }

    /// <summary>From 0 to 360 degrees the object turns once.</summary>
    public static IEnumerator Spin(
        Transform trans,
        float startRotation,
        float endRotation,
        float time,
        Curve? animCurve = null,
        bool hideWhenFinished = false,
        float startDelay = 0
    )
    {
        trans.LocalRotation = startRotation;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var step in Steps(time, animCurve))
        {
            if (!trans.Exists())
                yield break;
            trans.LocalRotation = Blend(startRotation, endRotation, step.Progress);
            yield return null;
        }
        trans.LocalRotation = endRotation;
        if (hideWhenFinished)
            trans.SetActive(false);
        yield return null;
    }

    /// <summary>Enlarges the object a little and lets it shrink to its normal size; runs on the controller. Invisible objects are skipped.</summary>
    public static Routine? Pop(Transform transform, float popTime = 0.1f, float growth = 0.1f) =>
        transform.Object.ActiveInTree ? Game.StartCR(Scale(transform, new Vector3(1 + growth, 1 + growth, 1), Vector3.One, popTime)) : null;

    /// <summary>Scales to the size and back.</summary>
    public static IEnumerator Bulge(Transform trans, Vector3 scaleTo, float time, Curve? animCurveOut = null, Curve? animCurveIn = null, float startDelay = 0)
    {
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var wait in Bulging(trans, trans.LocalScale, scaleTo, time, animCurveOut, animCurveIn))
            yield return wait;
    }

    public static IEnumerator Bulge(
        Transform trans,
        Vector3 min,
        Vector3 max,
        float time,
        Curve? animCurveOut = null,
        Curve? animCurveIn = null,
        float startDelay = 0
    )
    {
        trans.LocalScale = min;
        if (startDelay > 0)
            yield return Wait(startDelay);
        foreach (var wait in Bulging(trans, min, max, time, animCurveOut, animCurveIn))
            yield return wait;
    }

    /// <summary>The way back reads the curve from its end. Both ways may overshoot a little.</summary>
    static IEnumerable Bulging(Transform trans, Vector3 from, Vector3 to, float time, Curve? curveOut, Curve? curveIn)
    {
        var half = time * 0.5f;
        var i = 0f;
        while (Running(i, half) && trans.Exists())
        {
            i += Clock.Delta;
            trans.LocalScale = Blend(from, to, Shape(curveOut, i / half));
            yield return null;
        }
        while (Running(0, i) && trans.Exists())
        {
            i -= Clock.Delta;
            trans.LocalScale = Blend(from, to, Shape(curveIn, i / half));
            yield return null;
        }
        trans.LocalScale = from;
        yield return null;
    }

    public static IEnumerator Shake(
        Transform transform,
        float magnitude,
        float frequency,
        float time,
        Curve? magnitudeCurve = null,
        Curve? frequencyCurve = null,
        float startDelay = 0
    ) => Shake([transform], magnitude, frequency, time, magnitudeCurve, frequencyCurve, startDelay);

    /// <summary>Moves all objects sideways together, around the middle of their parents, and then returns them to their positions.</summary>
    /// <param name="frequency">In radians per second.</param>
    public static IEnumerator Shake(
        Transform[] transforms,
        float magnitude,
        float frequency,
        float time,
        Curve? magnitudeCurve = null,
        Curve? frequencyCurve = null,
        float startDelay = 0
    )
    {
        if (startDelay > 0)
            yield return Wait(startDelay);
        var places = System.Array.ConvertAll(transforms, transform => transform.LocalPosition);
        var phase = 0f;
        for (var i = 0f; Running(i, time); )
        {
            i += Game.dt;
            var x = ShakeXOffsetCalculation(Fraction(i, time), magnitude, frequency, magnitudeCurve, frequencyCurve, ref phase);
            for (var k = 0; k < transforms.Length; k++)
                transforms[k].LocalPosition = new Vector3(x, transforms[k].LocalPosition.Y, places[k].Z);
            yield return null;
        }
        for (var k = 0; k < transforms.Length; k++)
            transforms[k].LocalPosition = places[k];
    }

    /// <summary>The offset reaches two thirds of the magnitude.</summary>
    static float ShakeXOffsetCalculation(float t, float magnitude, float frequency, Curve? magnitudeCurve, Curve? frequencyCurve, ref float phase)
    {
        phase += Factor(frequencyCurve, t) * Clock.Delta * frequency;
        return 2 / MathF.PI * Factor(magnitudeCurve, t) * magnitude * MathF.Sin(phase);
    }

    static float Factor(Curve? curve, float t) => curve is { Length: > 0 } ? curve.Evaluate(t) : 1;
}
