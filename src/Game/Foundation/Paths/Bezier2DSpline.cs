namespace Emberway;

/// <summary>Arcs joined end to end, which form the lane of a section. The points are start, control, joint, control, joint and so on.</summary>
public sealed class Bezier2DSpline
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

    /// <summary>Adds a straight curve to the new end; moving its control point bends it.</summary>
    public void AddCurve(Vector3 end)
    {
        points.Add(LastPoint().MidPoint(end));
        points.Add(end);
    }

    /// <summary>The first curve can't be removed.</summary>
    public void RemoveCurve()
    {
        if (Count > 3)
            points.RemoveRange(Count - 2, 2);
    }

    /// <summary>Every curve takes the same part of the time, whatever its length.</summary>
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

    /// <summary>The point at that height, for a spline that rises from start to end. Not found beyond its ends.</summary>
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

    // Positions by distance along the spline. The lengths are calculated once, on first use.

    CurveInfo[] minMaxDists = [];

    public float totalDist { get; private set; }

    /// <summary>The curve of the last distance, with its length and the covered part.</summary>
    public int curIndex { get; private set; }

    public float curLineDist { get; private set; }

    public float curLineProgress { get; private set; }

    public void CalculateLength()
    {
        totalDist = 0;
        minMaxDists = new CurveInfo[CurveCount];
        for (var curve = 0; curve < CurveCount; curve++)
        {
            var length = Utils.Math.Bezier2DLength(points[2 * curve], points[2 * curve + 1], points[2 * curve + 2]);
            minMaxDists[curve] = new CurveInfo(length, totalDist, 2 * curve);
            totalDist += length;
        }
    }

    void MeasureOnce()
    {
        if (minMaxDists.Length == 0)
            CalculateLength();
    }

    /// <param name="progress">Above 1 behind the end.</param>
    public void EvaluateDist(float curDist, out Vector3 pos, out float progress)
    {
        MeasureOnce();
        progress = totalDist > 0 ? curDist / totalDist : 1;
        curIndex = FindCurve(curDist);
        curLineDist = minMaxDists[curIndex].totalDist;
        curLineProgress = PartOf(curLineDist, curDist - minMaxDists[curIndex].startDist);
        pos = EvaluateCurve(curIndex, curLineProgress);
    }

    /// <summary>A joint belongs to the later curve, and distances outside to the last one.</summary>
    int FindCurve(float dist)
    {
        for (var i = minMaxDists.Length - 1; i >= 0; i--)
        {
            if (minMaxDists[i].startDist <= dist && dist <= minMaxDists[i].endDist)
                return i;
        }
        return minMaxDists.Length - 1;
    }

    static float PartOf(float length, float dist) => length > 0 ? Math.Clamp(dist / length, 0, 1) : 0;

    public void EvaluateDistFromProgress(float progress, out float distanceOnSpline)
    {
        MeasureOnce();
        var (curve, local) = Split(progress);
        distanceOnSpline = minMaxDists[curve].startDist + local * minMaxDists[curve].totalDist;
    }

    public Vector3 SplineCurveEvaluate(int curveIndex, float dist)
    {
        MeasureOnce();
        return EvaluateCurve(curveIndex, PartOf(minMaxDists[curveIndex].totalDist, dist));
    }

    // The spline as a list of points, for finding the nearest one.

    readonly List<Vector3> segmentPoints = [];

    public IReadOnlyList<Vector3> SegmentPoints => segmentPoints;

    /// <summary>Joints are in the list twice, once for each curve.</summary>
    public void Segment(int segCount)
    {
        segmentPoints.Clear();
        for (var curve = 0; curve < CurveCount; curve++)
        {
            segmentPoints.Add(points[2 * curve]);
            for (var j = 1; j < segCount; j++)
                segmentPoints.Add(EvaluateCurve(curve, j / (float)segCount));
            segmentPoints.Add(points[2 * curve + 2]);
        }
    }

    public int ClosestSegmentIndex(Vector3 point)
    {
        var best = 0;
        for (var i = 1; i < segmentPoints.Count; i++)
        {
            if (segmentPoints[i].SqrDistanceToV3(point) < segmentPoints[best].SqrDistanceToV3(point))
                best = i;
        }
        return best;
    }

    public Vector3 ClosestSegmentPoint(Vector3 point) => segmentPoints[ClosestSegmentIndex(point)];
}
