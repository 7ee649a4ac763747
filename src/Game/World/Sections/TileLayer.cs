namespace Emberway;

/// <summary>The pictures and properties of a tile map. Created once for each section and shared by all its placed copies.</summary>
public sealed class TileLayer(int columns, int rows)
{
    readonly Tile?[] tiles = new Tile?[columns * rows];
    readonly List<TilePicture>[] pictures = [.. Enumerable.Range(0, rows + 1).Select(_ => new List<TilePicture>())];

    public int Columns { get; } = columns;

    public int Rows { get; } = rows;

    public bool IsEmpty => Array.TrueForAll(pictures, row => row.Count == 0);

    /// <summary>Column and row count from the lower left corner. Null outside the map.</summary>
    public Tile? this[int column, int row]
    {
        get => column >= 0 && row >= 0 && column < Columns && row < Rows ? tiles[row * Columns + column] : null;
        set => tiles[row * Columns + column] = value;
    }

    /// <summary>The pictures of a row in drawing order; rows are drawn from the top down.</summary>
    public List<TilePicture> PicturesOf(int row) => pictures[Math.Clamp(row, 0, Rows)];
}
