namespace Emberway;

/// <summary>A cell of a tile map, as used by the game's rules.</summary>
public sealed class Tile(string name, params TileParameter[] parameters)
{
    /// <summary>Reads the parameters from texts such as "path" and "liquid 2".</summary>
    public Tile(string name, IEnumerable<string> marks)
        : this(name, [.. marks.Select(TileParameter.Parse)]) { }

    public string Name { get; } = name;

    /// <summary>The order matters: some callers use the last matching parameter, others only check the first.</summary>
    public TileParameter[] Parameters { get; } = parameters;

    public override string ToString() => Name;
}
