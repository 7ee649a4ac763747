namespace Emberway.Engine;

/// <summary>Colours for indexed sprites: a column an index, a row a variation.</summary>
public sealed class Palette(string name, Texture texture)
{
    public string Name { get; } = name;

    public Texture Texture { get; } = texture;

    public int Rows => Texture.Height;

    /// <summary>What the back end keeps for it.</summary>
    public object? Handle { get; set; }
}
