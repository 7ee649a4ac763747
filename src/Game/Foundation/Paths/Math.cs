namespace Emberway.Utils;

public static class Math
{
    /// <summary>The highest number of steps for measuring a curve.</summary>
    const int MostSamples = 20000;

    public static Vector3 QuardBezierPoint(float t, Vector3 start, Vector3 mid, Vector3 end)
    {
        var u = 1 - t;
        return u * u * start + 2 * t * u * mid + t * t * end;
    }

    /// <summary>Uses about a thousand samples per unit between the ends; 0 for equal ends.</summary>
    public static float Bezier2DLength(Vector3 start, Vector3 mid, Vector3 end)
    {
        var step = 0.001f / Vector3.Distance(start, end);
        if (step >= 1)
            return 0;
        var samples = (int)MathF.Min(MathF.Ceiling(1 / step), MostSamples);
        var length = 0f;
        var last = start;
        for (var i = 1; i < samples; i++)
        {
            var point = QuardBezierPoint(i / (float)samples, start, mid, end);
            length += Vector3.Distance(last, point);
            last = point;
        }
        return length + Vector3.Distance(last, end);
    }

    /// <summary>A point on the edge counts as outside.</summary>
    public static bool InRadius(Vector3 point, Vector3 center, float radius) => point.InRadius(center, radius);
}
