namespace Emberway;

/// <summary>The cells of the path-finding grid that an object blocks. They are marked again whenever the grid is rebuilt.</summary>
public sealed class GridBlock
{
    static readonly List<GridBlock> standing = [];

    Bounds box;

    public List<Node> Nodes { get; } = [];

    public void Stand(Vector2 center, Vector2 size)
    {
        Clear();
        box = Bounds.FromSize(new Vector3(center, 0), new Vector3(size, 0));
        standing.Add(this);
        Mark();
    }

    /// <summary>Frees the cells, except for those that a wall or another object still blocks.</summary>
    public void Clear()
    {
        if (!standing.Remove(this))
            return;
        foreach (var node in Nodes)
            node.walkable = !node.walled;
        Nodes.Clear();
        MarkAll();
    }

    void Mark()
    {
        Nodes.Clear();
        MasterGrid.NodesFromWorldPoint(box.Center, new Vector2(box.Size.X, box.Size.Y), Nodes);
        // Objects on a section that has been left behind must not block the edge of the new grid.
        Nodes.RemoveAll(node => !box.Expand(MasterGrid.AStarNodeDiameter).Contains(node.worldPosition with { Z = box.Center.Z }));
        foreach (var node in Nodes)
            node.walkable = false;
    }

    public static void MarkAll()
    {
        foreach (var block in standing)
            block.Mark();
    }

    [StaticReset]
    public static void Reset() => standing.Clear();
}
