namespace Emberway.Engine;

/// <summary>How a sprite covers a widget of a different size.</summary>
public enum UISpriteType
{
    /// <summary>Stretches the whole sprite.</summary>
    Simple,

    /// <summary>Keeps the width of the border and stretches the rest.</summary>
    Sliced,

    /// <summary>Repeats the sprite from the lower left.</summary>
    Tiled,
}
