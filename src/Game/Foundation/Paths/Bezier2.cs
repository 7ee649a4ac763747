namespace Emberway;

/// <summary>An arc from A to C that bends towards B.</summary>
public sealed class Bezier2(Vector3 start, Vector3 mid, Vector3 end)
{
    public Vector3 A = start;
    public Vector3 B = mid;
    public Vector3 C = end;

    /// <summary>Bends towards a point beside the middle of the straight line.</summary>
    public Bezier2(Vector3 start, Vector3 end, float midXOffset, float midYOffset)
        : this(start, start.MidPoint(end).ModXY(midXOffset, midYOffset), end) { }

    /// <summary>Calculated on every read.</summary>
    public float Length => Utils.Math.Bezier2DLength(A, B, C);

    public Vector3 Evaluate(float t) => Utils.Math.QuardBezierPoint(t, A, B, C);

    /// <summary>Fills the list with that many points, including both ends.</summary>
    public static void GetPointsFromCurve(Bezier2 curve, List<Vector2> points, int pointCount)
    {
        points.Clear();
        for (var i = 0; i < pointCount; i++)
            points.Add(curve.Evaluate(i / (pointCount - 1f)).Vec2());
    }

    public static void GetPathSpeedModifiers(List<float> speedModifiers, int count, float start, float end)
    {
        speedModifiers.Clear();
        for (var i = 0; i < count; i++)
            speedModifiers.Add(float.Lerp(start, end, i / (count - 1f)));
    }

    public static void GetPathSpeedModifiers(List<float> speedModifiers, int count, Curve curve)
    {
        speedModifiers.Clear();
        for (var i = 0; i < count; i++)
            speedModifiers.Add(curve.Evaluate(i / (count - 1f)));
    }

    public void DrawUsingLineRenderer(LineRenderer renderer, int iterations)
    {
        var line = new Vector3[iterations];
        for (var i = 0; i < iterations; i++)
            line[i] = Evaluate(i / (iterations - 1f));
        renderer.SetPoints(line);
    }
}
