/*
 * Manages the alternative paths of a section and answers where their lanes run.
 * TrySwitchPathByType chooses the current path, which the entry, exit and position queries use
 * without a null check, so a path has to be selected first. Lanes are stored in local coordinates,
 * and the queries convert them with the section's transform.
 */
namespace Emberway;

public sealed partial class MapSection
{
    public int SplitPathCount => paths.Count;

    /// <summary>The last path of that type; if there is none, the first path.</summary>
    public MapPath? GetFirstPathOfType(MapPathType type) => paths.FindLast(path => path.type == type) ?? paths.FirstOrDefault();

    public bool HasPathOfType(MapPathType pathType) => paths.Exists(path => path.type == pathType);

    public void SetCurrentPath(MapPathType pathType) => TrySwitchPathByType(pathType);

    public bool TrySwitchPathByType(MapPathType pathType)
    {
        // Fails only if the section has no paths, since a missing type falls back to the first
        // one.
        if (GetFirstPathOfType(pathType) is not { } path)
            return false;
        currentPath = path;
        currentPathIndex = path.pathIndex;
        return true;
    }

    public MapPath AddPath()
    {
        // The index equals the place in the list; it stays right because RemoveLastPath takes
        // paths only from the end.
        var path = new MapPath { pathIndex = paths.Count };
        paths.Add(path);
        return path;
    }

    public void RemoveLastPath()
    {
        if (paths.Count > 0)
            paths.RemoveAt(paths.Count - 1);
        RebuildPathTypes();
    }

    /// <summary>
    /// An index outside the list adds one path at the end, whatever the number: index 5 with 2
    /// paths returns a new path with index 2.
    /// </summary>
    public MapPath GetPathOfIndex(int index) => index >= 0 && index < paths.Count ? paths[index] : AddPath();

    void RebuildPathTypes() => totalPathTypes = [.. paths.Select(path => path.type)];

    public Vector2 GetEntryPointLocalPos(LanePosition lane) => currentPath!.GetLaneEntry(lane);

    public Vector2 GetEntryPointWorldPos(LanePosition lane) => ToWorld(currentPath!.GetLaneEntry(lane));

    public Vector2 GetExitPointWorldPos(LanePosition lane) => ToWorld(currentPath!.GetLaneExit(lane));

    Vector2 ToWorld(Vector2 local)
    {
        // Without a living section there is no transform to use, so the point is returned
        // unconverted.
        if (!this.Exists())
            return local;
        var world = Transform.TransformPoint(new Vector3(local, 0));
        return new Vector2(world.X, world.Y);
    }

    /// <summary>The point of the lane at the height of a world position.</summary>
    public Vector3 PosOnPathFromWorldPos(Vector3 worldPos, LanePosition lane, out float finalProgress)
    {
        finalProgress = 0;
        if (!this.Exists())
            return worldPos;
        // The spline is in local coordinates, so the position is converted before the lookup and
        // the result is converted back.
        var local = currentPath!.GetLaneSpline(lane).LocalPosFromY(Transform.InverseTransformPoint(worldPos), out finalProgress);
        return Transform.TransformPoint(local);
    }

    /// <summary>The distance along the lane at the height of that position.</summary>
    public float DistOnPathFromWorldPos(Vector3 worldPos, LanePosition lane)
    {
        PosOnPathFromWorldPos(worldPos, lane, out var progress);
        // Progress is a position on the spline, not a length, so the spline has to translate it
        // into a distance.
        currentPath!.GetLaneSpline(lane).EvaluateDistFromProgress(progress, out var distance);
        return distance;
    }
}
