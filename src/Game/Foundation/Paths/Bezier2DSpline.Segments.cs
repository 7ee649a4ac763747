namespace Emberway;

/// <summary>The spline as a row of points, for finding what is near.</summary>
public sealed partial class Bezier2DSpline
{
    readonly List<Vector3> segmentPoints = [];

    public IReadOnlyList<Vector3> SegmentPoints => segmentPoints;

    /// <summary>Joints stand in the row twice, once for each curve.</summary>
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
