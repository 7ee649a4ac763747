namespace Emberway.Engine;

/// <summary>How a sprite covers a widget of another size.</summary>
public enum UISpriteType
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>The border keeps its width, the rest is stretched.</summary>
    Sliced,

    /// <summary>Repeated from the lower left.</summary>
    Tiled,
}
