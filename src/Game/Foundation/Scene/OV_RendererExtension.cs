/*
 * Compares a renderer's bounds with the view of each active camera that draws its layer, ignoring
 * depth.
 */
namespace Emberway;

public static class OV_RendererExtension
{
    /// <summary>Whether a camera shows the renderer.</summary>
    public static bool IsVisible(this Renderer renderer)
    {
        if (!renderer.ActiveAndEnabled)
            return false;
        var bounds = renderer.Bounds;
        var area = Rect.FromMinMax(bounds.Min.Vec2(), bounds.Max.Vec2());
        foreach (var camera in Camera.Active)
        {
            // The layer picks one bit, for layer 3 the value 8. Comparing with != 0 also covers
            // layer 31, where 1 << 31 is negative.
            if ((camera.Mask & 1 << renderer.Object.Layer) != 0 && camera.View.Overlaps(area))
                return true;
        }
        return false;
    }
}
