namespace Emberway;

/// <summary>A named property of a tile: a simple flag, or an integer.</summary>
public readonly record struct TileParameter(string Name, int? Number = null)
{
    public bool IsFlag => Number is null;

    public static TileParameter Parse(string text) =>
        text.Split(' ') is [var name, var number] && int.TryParse(number, out var value) ? new(name, value) : new(text);
}
