namespace Emberway;

/// <summary>Arcs joined end to end: the lane of a section. Its points are start, control, joint, control, joint and so on.</summary>
public sealed partial class Bezier2DSpline
{
    readonly List<Vector3> points;

    public Bezier2DSpline(Vector3 start, Vector3 end) => points = [start, start.MidPoint(end), end];

    public int Count => points.Count;

    public int CurveCount => Count / 2;

    public Vector3 this[int index]
    {
        get => points[index];
        set => points[index] = value;
    }

    public void SetFirstPoint(Vector3 pos) => points[0] = pos;

    public void SetLastPoint(Vector3 pos) => points[^1] = pos;

    public Vector3 LastPoint() => points[^1];

    /// <summary>Straight on to the new end, until its control point is moved.</summary>
    public void AddCurve(Vector3 end)
    {
        points.Add(LastPoint().MidPoint(end));
        points.Add(end);
    }

    /// <summary>The first curve always stays.</summary>
    public void RemoveCurve()
    {
        if (Count > 3)
            points.RemoveRange(Count - 2, 2);
    }

    /// <summary>Every curve takes the same part of the time, however long it is.</summary>
    public Vector3 Evaluate(float time)
    {
        var (curve, local) = Split(time);
        return EvaluateCurve(curve, local);
    }

    public int GetCurveIndex(float time) => Split(time).Curve;

    (int Curve, float Local) Split(float time)
    {
        if (time >= 1)
            return (CurveCount - 1, 1);
        var place = Math.Max(time, 0) * CurveCount;
        var curve = Math.Min((int)place, CurveCount - 1);
        return (curve, place - curve);
    }

    Vector3 EvaluateCurve(int curve, float local) => Utils.Math.QuardBezierPoint(local, points[2 * curve], points[2 * curve + 1], points[2 * curve + 2]);

    /// <summary>The point at that height, on a spline that climbs from start to end. None is found beyond its ends.</summary>
    public Vector3 LocalPosFromY(Vector3 localPosition, out float finalProgress)
    {
        const float closeEnough = 0.1f;
        const int tries = 21;

        finalProgress = 1;
        if (Evaluate(1) is var end && end.Y < localPosition.Y)
            return end;
        finalProgress = 0;
        if (Evaluate(0) is var start && start.Y > localPosition.Y)
            return start;
        finalProgress = 0.5f;
        var step = 0.5f;
        for (var i = 0; i < tries; i++)
        {
            var point = Evaluate(finalProgress);
            if (MathF.Abs(localPosition.Y - point.Y) < closeEnough)
                return point;
            step *= 0.5f;
            finalProgress += localPosition.Y > point.Y ? step : -step;
        }
        return localPosition;
    }
}
