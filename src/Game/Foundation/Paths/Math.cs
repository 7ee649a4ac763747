namespace Emberway.Utils;

public static class Math
{
    /// <summary>Long curves are measured in this many steps and no more.</summary>
    const int MostSamples = 20000;

    public static Vector3 QuardBezierPoint(float t, Vector3 start, Vector3 mid, Vector3 end)
    {
        var u = 1 - t;
        return u * u * start + 2 * t * u * mid + t * t * end;
    }

    /// <summary>About a thousand samples for each unit between the ends; nothing when they coincide.</summary>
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

    /// <summary>The rim is outside.</summary>
    public static bool InRadius(Vector3 point, Vector3 center, float radius) => point.InRadius(center, radius);
}
