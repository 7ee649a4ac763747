/*
 * Holds the lanes of one path, each with its two ends and a spline between them, in the local
 * coordinates of the section. MapSection selects the current path and converts its points to world
 * positions.
 */
namespace Emberway;

/// <summary>A path through a section.</summary>
public sealed class MapPath
{
    public int pathIndex;
    public MapPathType type;

    /// <summary>The lanes, indexed by <see cref="LanePosition"/>.</summary>
    public List<MapLane> mapLanes = [];

    public MapLane GetLane(LanePosition lane) => mapLanes[(int)lane];

    public Vector2 GetLaneEntry(LanePosition lane) => GetLane(lane).entryPoint;

    public Vector2 GetLaneExit(LanePosition lane) => GetLane(lane).exitPoint;

    public Bezier2DSpline GetLaneSpline(LanePosition lane) => GetLane(lane).spline;

    /// <summary>
    /// Lanes have to be added in the order of LanePosition, because GetLane uses its value as the
    /// index.
    /// </summary>
    public void AddLane(Vector2 entry, Vector2 exit) => mapLanes.Add(NewMapLane(entry, exit));

    public static MapLane NewMapLane(Vector2 entryPos, Vector2 exitPos) =>
        new(entryPos, exitPos, new Bezier2DSpline(new Vector3(entryPos, 0), new Vector3(exitPos, 0)));
}
