namespace Emberway.Engine;

/// <summary>The colours of indexed sprites: a column for each index, a row for each variation.</summary>
public sealed class Palette(string name, Texture texture)
{
    public string Name { get; } = name;

    public Texture Texture { get; } = texture;

    public int Rows => Texture.Height;

    /// <summary>The back end's own data for the palette.</summary>
    public object? Handle { get; set; }
}
