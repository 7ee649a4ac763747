namespace Emberway;

/// <summary>
/// Lays the grounds. The pictures lie between the cells: each shows the corner where four cells meet, so that a border runs
/// softly through its middle. Higher grounds are laid over lower ones.
/// </summary>
public static class FloorPainter
{
    /// <summary>A field of ground is this many tiles wide and high before it repeats itself.</summary>
    public const int FieldTiles = 8;

    const int TilePixels = 16;
    const int AllCorners = 15;

    public static TileLayer Paint(SectionPlan plan)
    {
        var layer = new TileLayer(plan.Columns, plan.Rows);
        for (var row = 0; row < plan.Rows; row++)
        {
            for (var column = 0; column < plan.Columns; column++)
                layer[column, row] = plan[column, row].Ground.Tile;
        }
        for (var row = 0; row <= plan.Rows; row++)
        {
            for (var column = 0; column <= plan.Columns; column++)
                PaintCorner(plan, layer, column, row);
        }
        return layer;
    }

    static void PaintCorner(SectionPlan plan, TileLayer layer, int column, int row)
    {
        GroundDef[] around = [At(column - 1, row - 1), At(column, row - 1), At(column - 1, row), At(column, row)];
        GroundDef[] seen = [.. around.Union(around.Select(ground => ground.Under ?? ground)).OrderBy(ground => ground.order)];
        foreach (var ground in seen)
        {
            var corners = 0;
            for (var i = 0; i < around.Length; i++)
                corners |= around[i].order >= ground.order ? 1 << i : 0;
            Add(layer, ground, corners == AllCorners ? "whole" : $"edge_{corners}", column, row);
        }

        // Beyond its ends lies the next section, which begins just as this one does.
        GroundDef At(int x, int y) => plan[Math.Clamp(x, 0, plan.Columns - 1), (y + plan.Rows) % plan.Rows].Ground;
    }

    static void Add(TileLayer layer, GroundDef ground, string name, int column, int row)
    {
        var set = Resources.Load<SpriteSet>($"Sprites/world/ground/{ground.Sheet}")
            ?? throw new ContentException("levels/legend.txt", 0, $"there is no ground \"{ground.Sheet}\"");
        Sprite[] sprites = set.Find(name) is { } still
            ? [still]
            : [.. set.Sprites.Where(sprite => sprite.Name.StartsWith(name + "_", StringComparison.Ordinal))];
        var tile = new Rect(column % FieldTiles * TilePixels, (FieldTiles - 1 - row % FieldTiles) * TilePixels, TilePixels, TilePixels);
        if (TilePicture.Part(sprites, tile, (new Vector2(column, row) - new Vector2(0.5f)) * TileMap.CellSize) is { } picture)
            layer.PicturesOf(row).Add(picture);
    }
}
