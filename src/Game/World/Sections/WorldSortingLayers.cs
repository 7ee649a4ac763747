/*
 * Numbers the layers that a definition can name for its sprites; Count isn't one.
 */
namespace Emberway;

public enum WorldSortingLayers
{
    Default = 0,
    TilemapBottom = 1,
    GroundEffect = 2,
    Shadows = 3,
    TilemapTop = 4,
    TilemapOver = 5,
    PropsOverall = 6,
    Count = 7,
}
