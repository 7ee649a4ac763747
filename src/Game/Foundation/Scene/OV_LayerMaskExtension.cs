namespace Emberway;

public static class OV_LayerMaskExtension
{
    /// <summary>Layer 31 never counts as part of a mask.</summary>
    public static bool IsInLayerMask(this int mask, int layer) => (mask & 1 << layer) > 0;

    public static bool IsInLayerMask(this int mask, SceneObject item) => mask.IsInLayerMask(item.Layer);
}
