namespace Emberway;

/// <summary>Moves an object along a list of points, each stretch at its own speed.</summary>
public sealed class WaypointFlight
{
    const int CurvePoints = 10;
    const float Arrived = 0.001f;

    /// <summary>The lowest factor for the speed; at 0 the object would never arrive.</summary>
    const float SlowestModifier = 0.02f;

    public readonly List<Vector2> pathWayPoints = [];
    public readonly List<float> pathSpeedModifiers = [];
    public float curPathSpeedModifier = 1;
    public int curWaypointIndex;
    public Vector2 curWayPoint;

    /// <summary>The object is on the last stretch, or has no points.</summary>
    public bool IsEnding => curWaypointIndex >= pathWayPoints.Count - 1;

    public void Clear()
    {
        pathWayPoints.Clear();
        pathSpeedModifiers.Clear();
        Begin();
    }

    /// <summary>Starts at the first point.</summary>
    public void Begin()
    {
        curWaypointIndex = 0;
        curPathSpeedModifier = 1;
        curWayPoint = pathWayPoints.Count > 0 ? pathWayPoints[0] : Vector2.Zero;
    }

    /// <summary>Creates an arc that bends towards the middle point; the speed changes evenly along it.</summary>
    public void FollowCurve(Vector2 start, Vector2 mid, Vector2 end, float startPace = 1, float endPace = 1, int pointCount = CurvePoints)
    {
        var curve = new Bezier2(new Vector3(start, 0), new Vector3(mid, 0), new Vector3(end, 0));
        Bezier2.GetPointsFromCurve(curve, pathWayPoints, pointCount);
        Bezier2.GetPathSpeedModifiers(pathSpeedModifiers, pointCount, startPace, endPace);
        Begin();
    }

    /// <summary>Adds a point in front of the one that the object is moving to.</summary>
    public void Insert(Vector2 point)
    {
        pathWayPoints.Insert(curWaypointIndex, point);
        if (pathSpeedModifiers.Count >= curWaypointIndex)
            pathSpeedModifiers.Insert(curWaypointIndex, curPathSpeedModifier);
        curWayPoint = point;
    }

    /// <summary>
    /// Returns the new position. Reaching a point and turning to the next one take a step each; after the last turn the object flies straight on.
    /// </summary>
    public Vector2 Move(Vector2 from, float way, ref Vector2 direction)
    {
        if (IsEnding)
            return from + direction * way;
        if (Vector2.Distance(from, curWayPoint) < Arrived)
        {
            curWayPoint = pathWayPoints[++curWaypointIndex];
            direction = from.DirectionTo(curWayPoint);
            curPathSpeedModifier = pathSpeedModifiers.Count == pathWayPoints.Count ? pathSpeedModifiers[curWaypointIndex] : 1;
        }
        return from.MoveTowards(curWayPoint, way * MathF.Max(curPathSpeedModifier, SlowestModifier));
    }
}
