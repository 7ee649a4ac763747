namespace Emberway;

/// <summary>Finds ways over the grid. Answers come at once, one a step, or with the next tick, as the settings say.</summary>
public static partial class AStar
{
    public const int straightValue = 10;
    public const int diagonalValue = 14;

    public static readonly Queue<PathRequest> pathRequests = new();
    public static readonly Queue<PathResult> pathResults = new();
    public static PathRequest currPathRequest;
    public static bool isProcessingPath;

    /// <summary>Requests whose answers have not been handed over yet.</summary>
    public static int currentThreadCount;

    /// <summary>Served at once when nothing else is; otherwise one a step, in order.</summary>
    public static void RequestPath(Vector3 pathStart, Vector3 pathEnd, SceneObject theObj, Action<Vector3[], bool> callBack)
    {
        pathRequests.Enqueue(new PathRequest(pathStart, pathEnd, theObj, callBack));
        TryProcessNext();
    }

    static void TryProcessNext()
    {
        if (isProcessingPath || !pathRequests.TryDequeue(out currPathRequest))
            return;
        isProcessingPath = true;
        var request = currPathRequest;
        var path = FindPath(request, out var success);
        try
        {
            Answer(new PathResult(path, success, request));
        }
        finally
        {
            isProcessingPath = false;
            Game.RunNextFrame(TryProcessNext);
        }
    }

    /// <summary>Searched now, answered by the next tick.</summary>
    public static void RequestPath(PathRequest request)
    {
        var path = FindPath(request, out var success);
        pathResults.Enqueue(new PathResult(path, success, request));
        currentThreadCount++;
    }

    public static void Tick()
    {
        if (!Game.Def.astarSettings.multiThreaded)
            return;
        for (var count = pathResults.Count; count > 0 && pathResults.TryDequeue(out var result); count--)
        {
            currentThreadCount--;
            Answer(result);
        }
    }

    static void Answer(PathResult result)
    {
        if (result.request.IsAwaited)
            result.request.callBack(result.path, result.success);
    }

    /// <summary>Nobody waits for an answer any more: the scene has been cleaned.</summary>
    public static void Clear()
    {
        pathRequests.Clear();
        pathResults.Clear();
        neighbours.Clear();
        closed.Clear();
        currentThreadCount = 0;
    }

    static Vector3[] FindPath(PathRequest request, out bool success)
    {
        success = false;
        if (MasterGrid.NodeFromWorldPoint(request.pathStart) is not { } start || MasterGrid.NodeFromWorldPoint(request.pathEnd) is not { } end)
            return [];
        return MainAlgorithm(start, end, out success);
    }
}
