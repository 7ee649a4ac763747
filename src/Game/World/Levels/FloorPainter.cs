namespace Emberway;

/// <summary>
/// Paints the ground tiles. Tiles are offset by half a cell: each covers the corner where four cells meet, so that a border runs through its middle.
/// Higher grounds are drawn over lower ones.
/// </summary>
public static class FloorPainter
{
    /// <summary>The width and height in tiles after which a ground's pattern repeats.</summary>
    public const int FieldTiles = 8;

    const int TilePixels = 16;

    public static TileLayer Paint(SectionPlan plan)
    {
        var layer = new TileLayer(plan.Columns, plan.Rows);
        for (var row = 0; row < plan.Rows; row++)
        {
            for (var column = 0; column < plan.Columns; column++)
                layer[column, row] = plan[column, row].Ground.Tile;
        }
        var around = new GroundDef[4];
        var seen = new List<GroundDef>(2 * around.Length);
        for (var row = 0; row <= plan.Rows; row++)
        {
            layer.PicturesOf(row).EnsureCapacity(plan.Columns + 1);
            for (var column = 0; column <= plan.Columns; column++)
            {
                for (var i = 0; i < around.Length; i++)
                    around[i] = GroundAt(plan, column - 1 + i % 2, row - 1 + i / 2);
                PaintCorner(layer, around, seen, column, row);
            }
        }
        return layer;
    }

    /// <summary>Beyond the section's ends the next section follows, which begins with the same ground.</summary>
    static GroundDef GroundAt(SectionPlan plan, int column, int row) => plan[Math.Clamp(column, 0, plan.Columns - 1), (row + plan.Rows) % plan.Rows].Ground;

    /// <param name="seen">A buffer that is reused to avoid allocations.</param>
    static void PaintCorner(TileLayer layer, GroundDef[] around, List<GroundDef> seen, int column, int row)
    {
        seen.Clear();
        foreach (var ground in around)
            See(ground);
        foreach (var ground in around)
            See(ground.Under ?? ground);
        foreach (var ground in seen)
        {
            var corners = 0;
            for (var i = 0; i < around.Length; i++)
                corners |= around[i].order >= ground.order ? 1 << i : 0;
            Add(layer, ground, corners, column, row);
        }

        // Keeps the list sorted, the lowest ground first.
        void See(GroundDef ground)
        {
            if (seen.Contains(ground))
                return;
            var at = seen.Count;
            while (at > 0 && seen[at - 1].order > ground.order)
                at--;
            seen.Insert(at, ground);
        }
    }

    static void Add(TileLayer layer, GroundDef ground, int corners, int column, int row)
    {
        var tile = new Rect(column % FieldTiles * TilePixels, (FieldTiles - 1 - row % FieldTiles) * TilePixels, TilePixels, TilePixels);
        if (TilePicture.Part(ground.SpritesFor(corners), tile, (new Vector2(column, row) - new Vector2(0.5f)) * TileMap.CellSize) is { } picture)
            layer.PicturesOf(row).Add(picture);
    }
}
