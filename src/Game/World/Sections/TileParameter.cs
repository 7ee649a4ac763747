namespace Emberway;

/// <summary>A named mark on a tile: a plain yes, or a whole number.</summary>
public readonly record struct TileParameter(string Name, int? Number = null)
{
    public bool IsFlag => Number is null;
}
