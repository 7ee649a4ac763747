namespace Emberway;

/// <summary>A cell of the path-finding grid. In comparisons, the node with the lower cost is the greater one.</summary>
public sealed class Node(Vector3 worldPosition, int gridX, int gridY) : IHeapItem<Node>
{
    public bool walkable;

    /// <summary>The section itself blocks this node, whatever else stands there.</summary>
    public bool walled;

    public Vector3 worldPosition = worldPosition;
    public int gridX = gridX;
    public int gridY = gridY;
    public int gCost;
    public int hCost;
    public Node? parent;

    public int HeapIndex { get; set; }

    public int fCost => gCost + hCost;

    public int CompareTo(Node? other)
    {
        if (other is null)
            return 1;
        var order = fCost.CompareTo(other.fCost);
        return -(order == 0 ? hCost.CompareTo(other.hCost) : order);
    }
}
