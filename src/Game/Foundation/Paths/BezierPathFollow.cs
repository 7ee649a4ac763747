namespace Emberway;

/// <summary>Moves an object along an arc, from point to point. Its owner calls <see cref="FollowBezierPath"/> once a step.</summary>
public sealed class BezierPathFollow
{
    const int Waypoints = 10;
    const float Arrived = 0.001f;

    /// <summary>The lowest factor for the speed; at 0 the object would never arrive.</summary>
    const float SlowestModifier = 0.02f;

    readonly List<Vector2> pathWayPoints = new(Waypoints);
    readonly List<float> pathSpeedModifiers = new(Waypoints);
    BezierPathData bezierPathData;
    float curPathSpeedModifier;
    int curWaypointIndex;
    Vector2 curWayPoint;

    /// <summary>The object is moving along the path.</summary>
    public bool followingBezierPath;

    /// <summary>The owner moves the object only along paths.</summary>
    public bool followsBezierPath;
    public Vector2 currentDirection;
    public Action? onBezierPathFinished;

    public void Reset()
    {
        curWaypointIndex = 0;
        followingBezierPath = followsBezierPath = false;
    }

    /// <summary>The transform must already be at the start of the path.</summary>
    public void SetFollowBezier(BezierPathData data)
    {
        bezierPathData = data;
        var path = new Bezier2(new Vector3(data.startPosition, 0), new Vector3(data.controlPoint, 0), new Vector3(data.endPosition, 0));
        Bezier2.GetPointsFromCurve(path, pathWayPoints, Waypoints);
        if (data.curve is not null)
            Bezier2.GetPathSpeedModifiers(pathSpeedModifiers, Waypoints, data.curve);
        else
            Bezier2.GetPathSpeedModifiers(pathSpeedModifiers, Waypoints, 1, data.apexSpeedMod);
        curWayPoint = pathWayPoints[0];
        followingBezierPath = followsBezierPath = true;
    }

    public void FollowBezierPath(float dt)
    {
        if (!followingBezierPath)
            return;
        if (curWaypointIndex >= pathWayPoints.Count)
        {
            Reset();
            onBezierPathFinished?.Invoke();
            return;
        }
        var transform = bezierPathData.transform;
        if (Vector2.Distance(transform.Position.Vec2(), curWayPoint) < Arrived)
            TakeNextPoint(transform.Position.Vec2());
        transform.MoveTowards(curWayPoint, bezierPathData.speed * dt * MathF.Max(curPathSpeedModifier, SlowestModifier));
    }

    void TakeNextPoint(Vector2 from)
    {
        curWaypointIndex++;
        curWayPoint = pathWayPoints.ClampedElement(curWaypointIndex);
        currentDirection = curWayPoint == from ? Vector2.Zero : Vector2.Normalize(curWayPoint - from);
        curPathSpeedModifier = pathSpeedModifiers.ClampedElement(curWaypointIndex);
    }
}
