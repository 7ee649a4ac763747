namespace Emberway.Engine;

/// <summary>The layers of the world from back to front. Within a layer the order counts, then the age.</summary>
public enum SortingLayer
{
    TilemapBottom,
    GroundEffect,
    Shadows,
    TilemapTop,
    Default,
    TilemapOver,
    PropsOverall,

    /// <summary>Panels that must be drawn above all others, whatever their order.</summary>
    FG,
}
