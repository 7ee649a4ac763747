/*
 * Runs an A* search over the nodes of MasterGrid. MainAlgorithm repeatedly takes the best open
 * node, and Spread offers its neighbours a route through it. Once the target is taken, RetracePath
 * follows the parent links back and turns them into world positions. Costs and parents are stored
 * in the nodes themselves and the two collections are shared, so one search has to end before the
 * next begins.
 */
namespace Emberway;

public static partial class AStar
{
    static readonly List<Node> neighbours = new(8);
    static readonly HashSet<Node> closed = [];

    /// <summary>From the node next to the start to the target. Sets off from a blocked node too, but never reaches one.</summary>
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
            // The gCost of an earlier search may still be in the node, so it is compared only if
            // the node is open in this search.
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
        // Diagonal steps cover the shorter axis and straight ones the rest: for 5 columns and 2
        // rows, 14 * 2 + 10 * 3 = 58.
        return diagonalValue * Math.Min(dx, dy) + straightValue * Math.Abs(dx - dy);
    }

    static Vector3[] RetracePath(Node start, Node finish)
    {
        var path = new List<Node>();
        for (var node = finish; node != start; node = node.parent!)
            path.Add(node);
        var settings = Game.Def.astarSettings;
        // The lower limit of 1 guarantees at least two nodes, because SimplifyPath reads the first
        // two unchecked.
        if (settings.simplifyPath && path.Count > Math.Max(settings.simplifyCutoffCount, 1))
            path = SimplifyPath(path);
        path.Reverse();
        return [.. path.Select(MasterGrid.GetNodeWorldPos)];
    }

    /// <summary>Keeps both ends, the node next to the target and every node at which the way turns, so that no corner is cut.</summary>
    static List<Node> SimplifyPath(List<Node> path)
    {
        var kept = new List<Node> { path[0], path[1] };
        for (var i = 2; i < path.Count; i++)
        {
            // The list still runs from the target back to the start. The last index is tested
            // first because DirectionAt(i + 1) would read past the end.
            if (i == path.Count - 1 || DirectionAt(i) != DirectionAt(i + 1))
                kept.Add(path[i]);
        }
        return kept;

        (int X, int Y) DirectionAt(int index) => (path[index - 1].gridX - path[index].gridX, path[index - 1].gridY - path[index].gridY);
    }
}
