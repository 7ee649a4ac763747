namespace Emberway.Engine;

/// <summary>The layers of the world from back to front. Inside a layer the order counts, then the age.</summary>
public enum SortingLayer
{
    TilemapBottom,
    GroundEffect,
    Shadows,
    TilemapTop,
    Default,
    TilemapOver,
    PropsOverall,

    /// <summary>Panels that must lie over every other panel, whatever its order.</summary>
    FG,
}
