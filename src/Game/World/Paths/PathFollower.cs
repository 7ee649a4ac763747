/*
 * Lays a row of waypoints along the hero's lane and moves a position through them at a fixed
 * speed. Init has to come first, as it fills the list through LayPath and places the follower on
 * the first point; Tick then advances it. LayPath keeps no state, so it can also fill a list for
 * other callers.
 */
namespace Emberway;

/// <summary>Moves along the lane ahead of the hero, into the next section if necessary.</summary>
public sealed class PathFollower
{
    const float Lead = 0.3f;
    const float ArrivedDistance = 0.001f;

    public Player? playerSource;
    public readonly List<Vector2> pathWayPoints = [];
    public int curWaypointIndex;
    public Vector2 curWayPoint;
    public Vector2 currentDirection;
    public Vector2 currentPosition;
    public float speed;

    public void Init(Player player, float dist, int segments, float speed)
    {
        playerSource = player;
        this.speed = speed;
        LayPath(player, dist, segments, pathWayPoints);
        curWaypointIndex = 0;
        // Needs at least one segment, otherwise the list is empty and this throws. Since position
        // and waypoint are equal here, the first Tick moves on to the second point and sets the
        // direction.
        curWayPoint = currentPosition = pathWayPoints[0];
    }

    /// <summary>Fills the list with evenly spaced points on the hero's lane, up to that distance ahead.</summary>
    public static void LayPath(Player player, float dist, int segments, List<Vector2> points, float lead = Lead)
    {
        points.Clear();
        var section = player.onSection;
        var distance = player.distanceOnSection + lead;
        for (var i = 0; i < segments; i++)
        {
            Map.PlayerPathPosition(section, player.currentLane, player.currentLane, distance, 0, out var point, out var progress);
            points.Add(point.Vec2());
            section = Map.GetCurrentSection(point);
            // At the end of a section the distance starts again at 0 in the section found at that
            // point. Otherwise it grows evenly: 10 units in 5 segments make steps of 2.
            distance = progress >= 1 ? 0 : distance + dist / segments;
        }
    }

    public void Tick(float dt)
    {
        // Once the last point is the current one, the follower no longer aims at it but keeps its
        // direction, so it doesn't stop there.
        if (curWaypointIndex >= pathWayPoints.Count - 1)
        {
            MoveInCurrentDirection(dt);
            return;
        }
        if (Vector2.Distance(currentPosition, curWayPoint) <= ArrivedDistance)
        {
            curWayPoint = pathWayPoints[++curWaypointIndex];
            currentDirection = Toward(curWayPoint);
        }
        var step = speed * dt;
        // Lands exactly on the waypoint if the step would pass it, so that the arrival test
        // succeeds on the next tick.
        currentPosition = Vector2.Distance(currentPosition, curWayPoint) <= step ? curWayPoint : currentPosition + Toward(curWayPoint) * step;
    }

    public void MoveInCurrentDirection(float dt) => currentPosition += currentDirection * dt * speed;

    /// <summary>
    /// Normalizing a zero vector would give NaN, which would then spread into the position.
    /// </summary>
    Vector2 Toward(Vector2 point) => point == currentPosition ? Vector2.Zero : Vector2.Normalize(point - currentPosition);
}
