/*
 * Translates the layer named in a definition into the renderer's own, as Breakable does when it
 * appears and when it breaks. Values without a case of their own, such as Count, become Default.
 */
namespace Emberway;

public static class WorldSortingLayersExtensions
{
    public static SortingLayer ToSortingLayer(this WorldSortingLayers layer) =>
        layer switch
        {
            WorldSortingLayers.TilemapBottom => SortingLayer.TilemapBottom,
            WorldSortingLayers.GroundEffect => SortingLayer.GroundEffect,
            WorldSortingLayers.Shadows => SortingLayer.Shadows,
            WorldSortingLayers.TilemapTop => SortingLayer.TilemapTop,
            WorldSortingLayers.TilemapOver => SortingLayer.TilemapOver,
            WorldSortingLayers.PropsOverall => SortingLayer.PropsOverall,
            _ => SortingLayer.Default,
        };
}
