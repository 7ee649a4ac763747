namespace Emberway;

/// <summary>One cell of a tile map as the game's rules see it.</summary>
public sealed class Tile(string name, params TileParameter[] parameters)
{
    /// <summary>With marks as people write them: "path", "liquid 2".</summary>
    public Tile(string name, IEnumerable<string> marks)
        : this(name, [.. marks.Select(TileParameter.Parse)]) { }

    public string Name { get; } = name;

    /// <summary>In order; some readers want the last that fits, some only look at the first.</summary>
    public TileParameter[] Parameters { get; } = parameters;

    public override string ToString() => Name;
}
