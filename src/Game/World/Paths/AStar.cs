namespace Emberway;

/// <summary>Finds paths on the grid. Depending on the settings, results are returned at once, one a step, or on the next tick.</summary>
public static class AStar
{
    public const int straightValue = 10;
    public const int diagonalValue = 14;

    public static readonly Queue<PathRequest> pathRequests = new();
    public static readonly Queue<PathResult> pathResults = new();
    public static PathRequest currPathRequest;
    public static bool isProcessingPath;

    /// <summary>The number of requests whose results haven't been returned yet.</summary>
    public static int currentThreadCount;

    /// <summary>Handled at once when no other request is waiting; otherwise one request is handled each step, in order.</summary>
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

    /// <summary>Searches at once, and returns the result on the next tick.</summary>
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

    /// <summary>Drops all requests, because the scene has been cleared.</summary>
    [StaticReset]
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

    static readonly List<Node> neighbours = new(8);
    static readonly HashSet<Node> closed = [];

    /// <summary>Returns the path from the node after the start to the target. A blocked node can be the start, but never the target.</summary>
    public static Vector3[] MainAlgorithm(Node startNode, Node endNode, out bool success)
    {
        success = startNode == endNode && endNode.walkable;
        if (success || !endNode.walkable)
            return [];
        var open = new Heap<Node>(MasterGrid.MaxSize);
        closed.Clear();
        startNode.gCost = 0;
        startNode.hCost = GetDistance(startNode, endNode);
        open.Add(startNode);
        while (open.Count > 0)
        {
            var node = open.RemoveFirst();
            closed.Add(node);
            if (node == endNode)
            {
                success = true;
                return RetracePath(startNode, endNode);
            }
            Spread(node, endNode, open);
        }
        return [];
    }

    static void Spread(Node node, Node endNode, Heap<Node> open)
    {
        MasterGrid.GetNeighbors(node, neighbours);
        foreach (var neighbour in neighbours)
        {
            if (!neighbour.walkable || closed.Contains(neighbour))
                continue;
            var cost = node.gCost + GetDistance(node, neighbour);
            var known = open.Contains(neighbour);
            if (known && cost >= neighbour.gCost)
                continue;
            neighbour.gCost = cost;
            neighbour.hCost = GetDistance(neighbour, endNode);
            neighbour.parent = node;
            if (known)
                open.UpdateItem(neighbour);
            else
                open.Add(neighbour);
        }
    }

    public static int GetDistance(Node a, Node b)
    {
        var dx = Math.Abs(a.gridX - b.gridX);
        var dy = Math.Abs(a.gridY - b.gridY);
        return diagonalValue * Math.Min(dx, dy) + straightValue * Math.Abs(dx - dy);
    }

    static Vector3[] RetracePath(Node start, Node finish)
    {
        var path = new List<Node>();
        for (var node = finish; node != start; node = node.parent!)
            path.Add(node);
        var settings = Game.Def.astarSettings;
        if (settings.simplifyPath && path.Count > Math.Max(settings.simplifyCutoffCount, 1))
            path = SimplifyPath(path);
        path.Reverse();
        return [.. path.Select(MasterGrid.GetNodeWorldPos)];
    }

    /// <summary>Keeps both ends, the node next to the target and every node at which the path turns, so that no corner is cut.</summary>
    static List<Node> SimplifyPath(List<Node> path)
    {
        var kept = new List<Node> { path[0], path[1] };
        for (var i = 2; i < path.Count; i++)
        {
            if (i == path.Count - 1 || DirectionAt(i) != DirectionAt(i + 1))
                kept.Add(path[i]);
        }
        return kept;

        (int X, int Y) DirectionAt(int index) => (path[index - 1].gridX - path[index].gridX, path[index - 1].gridY - path[index].gridY);
    }
}
