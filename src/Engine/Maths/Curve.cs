/*
 * Interpolates between keys with cubic Hermite polynomials. Evaluate finds the two keys around a
 * time and blends their values and tangents, while Linear and Through build keys with suitable
 * tangents. Keys must be in ascending order of time, since nothing here sorts or checks them.
 */
namespace Emberway.Engine;

/// <summary>A keyed function of time with tangents. Outside its keys it keeps the end values; between them it may exceed 0..1.</summary>
public sealed class Curve
{
    public Curve(params Key[] keys) => Keys = keys;

    public Key[] Keys { get; }

    public int Length => Keys.Length;

    public record struct Key(float Time, float Value, float In = 0, float Out = 0);

    public static Curve Linear(float from = 0, float to = 1) => new(new Key(0, from, to - from, to - from), new Key(1, to, to - from, to - from));

    /// <summary>A smooth curve through the points: each tangent follows the slope between its neighbours.</summary>
    public static Curve Through(params (float Time, float Value)[] points)
    {
        var keys = new Key[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = points[Math.Max(i - 1, 0)];
            var after = points[Math.Min(i + 1, points.Length - 1)];
            // An end point stands in for its missing neighbour: (0, 0), (1, 2), (2, 2) get the
            // slopes 2, 1 and 0. Equal times give 0 instead of a division by zero.
            var slope = after.Time > before.Time ? (after.Value - before.Value) / (after.Time - before.Time) : 0;
            keys[i] = new Key(points[i].Time, points[i].Value, slope, slope);
        }
        return new Curve(keys);
    }

    public float Evaluate(float time)
    {
        if (Keys.Length == 0)
            return 0;
        if (time <= Keys[0].Time)
            return Keys[0].Value;
        if (time >= Keys[^1].Time)
            return Keys[^1].Value;

        var next = 1;
        // The last key is later than the time here, so the search stops within the array.
        while (Keys[next].Time < time)
            next++;
        var a = Keys[next - 1];
        var b = Keys[next];
        var span = b.Time - a.Time;
        // An infinite tangent on either side makes a step that holds the first key's value.
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In))
            return a.Value;

        var t = (time - a.Time) / span;
        var t2 = t * t;
        var t3 = t2 * t;
        // Tangents are slopes per unit of time, so the span scales them to t, which runs from 0 to
        // 1.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * a.Out * span + (-2 * t3 + 3 * t2) * b.Value + (t3 - t2) * b.In * span;
    }
}
