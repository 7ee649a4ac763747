namespace Emberway;

/// <summary>A named mark on a tile: a plain yes, or a whole number.</summary>
public readonly record struct TileParameter(string Name, int? Number = null)
{
    public bool IsFlag => Number is null;

    public static TileParameter Parse(string text) =>
        text.Split(' ') is [var name, var number] && int.TryParse(number, out var value) ? new(name, value) : new(text);
}
