/*
 * Divides the area of the current and the next section into square nodes and marks those that
 * touch an obstacle. MasterGridUpdate sets the dimensions, lets Fill create the nodes, and then
 * has GridBlock add its marks. The searches in AStar depend on the lookups here, which turn world
 * positions into nodes and nodes into their neighbours. The lookups share the origin, node size
 * and dimensions with the array, so these values have to change together.
 */
namespace Emberway;

/// <summary>A single grid over both sections of the level, used for finding paths around obstacles.</summary>
public static class MasterGrid
{
    public static MapSection? currentMapSection;
    public static MapSection? nextMapSection;
    public static float AStarNodeRadius;
    public static float AStarNodeDiameter;
    public static Node[,] grid = new Node[0, 0];
    public static Vector3 bottomLeft;
    public static int finalGridWidth;
    public static int finalGridHeight;

    /// <summary>
    /// Also tells whether there is a grid: the position lookups test it for zero before they touch
    /// the array.
    /// </summary>
    public static int MaxSize => finalGridWidth * finalGridHeight;

    public static void MasterGridUpdate(MapSection currentSection, MapSection nextSection)
    {
        using var bench = Bench.Begin($"[MapSection] ==> {nextSection.Name} BuildPathFindGrid: ", showLog: true);
        currentMapSection = currentSection;
        nextMapSection = nextSection;
        var settings = Game.Def.astarSettings;
        AStarNodeRadius = settings.nodeRadius;
        AStarNodeDiameter = settings.nodeDiameter;
        var left = MathF.Min(currentSection.Min.X, nextSection.Min.X);
        var right = MathF.Max(currentSection.Max.X, nextSection.Max.X);
        // The origin is the lower edge of the current section and the heights are added up, so the
        // grid fits only if the next section continues directly above.
        bottomLeft = new Vector3(left, currentSection.Min.Y, 0);
        var height = currentSection.TilemapWorldBounds.Size.Y + nextSection.TilemapWorldBounds.Size.Y;
        finalGridWidth = (int)MathF.Round((right - left) / AStarNodeDiameter);
        finalGridHeight = (int)MathF.Round(height / AStarNodeDiameter);
        Fill(AStarNodeRadius + settings.nodePadding, settings.unwalkableMask);
        // Has to follow Fill, which replaces every node and with it all marks made on the old
        // ones.
        GridBlock.MarkAll();
    }

    static void Fill(float reach, int mask)
    {
        grid = new Node[finalGridWidth, finalGridHeight];
        // The box is centred on the first cell of the row, so it is doubled to let its right half
        // span the whole row. With 20 cells of 0.5 and a reach of 0.25, it measures 20.5 by 0.5.
        var strip = new Vector2(finalGridWidth * AStarNodeDiameter + reach, reach) * 2;
        for (var y = 0; y < finalGridHeight; y++)
        {
            // Most colliders are far away, so the nearby ones are queried once for each row.
            var near = Physics.OverlapBox((bottomLeft + CellOffset(0, y)).Vec2(), strip, 0, Game.genericCollisionHits, mask);
            for (var x = 0; x < finalGridWidth; x++)
            {
                var center = bottomLeft + CellOffset(x, y);
                var walled = false;
                for (var i = 0; i < near && !walled; i++)
                    walled = Game.genericCollisionHits[i].OverlapsCircle(center.Vec2(), reach);
                // The result is stored twice, so that the section's own walls stay known when
                // walkable is changed later.
                grid[x, y] = new Node(center, x, y) { walled = walled, walkable = !walled };
            }
        }
    }

    /// <summary>
    /// The radius moves the point from the corner of the cell to its centre: with a diameter of
    /// 0.5, column 3 is at 1.75.
    /// </summary>
    static Vector3 CellOffset(int x, int y) => new(x * AStarNodeDiameter + AStarNodeRadius, y * AStarNodeDiameter + AStarNodeRadius, 0);

    /// <summary>
    /// Drops only the references to the sections; the grid stays, so paths can still be found.
    /// </summary>
    public static void ClearMapSections()
    {
        currentMapSection = null;
        nextMapSection = null;
    }

    [StaticReset]
    public static void Reset()
    {
        ClearMapSections();
        grid = new Node[0, 0];
        AStarNodeRadius = AStarNodeDiameter = 0;
        finalGridWidth = 0;
        finalGridHeight = 0;
    }

    /// <summary>Positions outside the grid return the nearest node at its edge. Returns null only when there is no grid.</summary>
    public static Node? NodeFromWorldPoint(Vector3 worldPos)
    {
        if (MaxSize == 0)
            return null;
        var column = (int)((worldPos.X - bottomLeft.X) / AStarNodeDiameter);
        var row = (int)((worldPos.Y - bottomLeft.Y) / AStarNodeDiameter);
        // Clamping maps outside positions to the edge. With a diameter of 0.5 and 20 columns, an
        // offset of 1.7 gives column 3, and an offset of 12 gives 24, which becomes 19.
        return grid[Math.Clamp(column, 0, finalGridWidth - 1), Math.Clamp(row, 0, finalGridHeight - 1)];
    }

    /// <summary>Appends the nodes under a box, row by row; nodes that are already in the list are added again.</summary>
    public static void NodesFromWorldPoint(Vector3 center, Vector2 size, List<Node> nodes)
    {
        if (MaxSize == 0)
            return;
        // Two samples for each cell, and at least two on each axis, keep the samples less than a
        // node apart, so no row or column between them is skipped. A size of 1 with a diameter of
        // 0.5 gives 4 samples, at -0.375, -0.125, 0.125 and 0.375 from the centre.
        var columns = 2 * Math.Max(1, (int)MathF.Round(size.X / AStarNodeDiameter));
        var rows = 2 * Math.Max(1, (int)MathF.Round(size.Y / AStarNodeDiameter));
        var cell = new Vector2(size.X / columns, size.Y / rows);
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var offset = new Vector3((column + 0.5f) * cell.X - size.X / 2, (row + 0.5f) * cell.Y - size.Y / 2, 0);
                nodes.Add(NodeFromWorldPoint(center + offset)!);
            }
        }
    }

    /// <summary>The positions of the nodes around a point, column by column. Outside the grid the nodes at its edge are repeated.</summary>
    public static List<Vector3> NodePositionsInBlock(Vector3 center, int size, Func<Node, bool>? test = null)
    {
        var positions = new List<Vector3>();
        var half = size / 2;
        // Runs evenly to both sides of the centre, so a size of 3 gives 3 by 3 positions and a
        // size of 4 gives 5 by 5. Without a grid the list stays empty.
        for (var column = -half; column <= half && MaxSize > 0; column++)
        {
            for (var row = -half; row <= half; row++)
            {
                var node = NodeFromWorldPoint(center + new Vector3(column, row, 0) * AStarNodeDiameter)!;
                if (test is null || test(node))
                    positions.Add(node.worldPosition);
            }
        }
        return positions;
    }

    public static void GetNeighbors(Node node, List<Node> nodeList)
    {
        nodeList.Clear();
        // The limits are cut at the edge instead of repeating nodes: an inner node has 8
        // neighbours, a corner of a larger grid 3. Blocked nodes are included; the search skips
        // them itself.
        for (var x = Math.Max(node.gridX - 1, 0); x <= Math.Min(node.gridX + 1, finalGridWidth - 1); x++)
        {
            for (var y = Math.Max(node.gridY - 1, 0); y <= Math.Min(node.gridY + 1, finalGridHeight - 1); y++)
            {
                if (x != node.gridX || y != node.gridY)
                    nodeList.Add(grid[x, y]);
            }
        }
    }

    public static Vector3 GetNodeWorldPos(Node node) => bottomLeft + CellOffset(node.gridX, node.gridY);
}
