namespace Emberway;

/// <summary>What a tile map shows and what its cells say. Made once a section; all its placed copies share it.</summary>
public sealed class TileLayer(int columns, int rows)
{
    readonly Tile?[] tiles = new Tile?[columns * rows];
    readonly List<TilePicture>[] pictures = [.. Enumerable.Range(0, rows + 1).Select(_ => new List<TilePicture>())];

    public int Columns { get; } = columns;

    public int Rows { get; } = rows;

    public bool IsEmpty => Array.TrueForAll(pictures, row => row.Count == 0);

    /// <summary>Counted from the lower left. There is nothing outside.</summary>
    public Tile? this[int column, int row]
    {
        get => column >= 0 && row >= 0 && column < Columns && row < Rows ? tiles[row * Columns + column] : null;
        set => tiles[row * Columns + column] = value;
    }

    /// <summary>The sprites of a row, to be drawn in order; rows are drawn from the top down.</summary>
    public List<TilePicture> PicturesOf(int row) => pictures[Math.Clamp(row, 0, Rows)];
}
