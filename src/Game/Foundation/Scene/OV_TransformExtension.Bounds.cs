namespace Emberway;

public static partial class OV_TransformExtension
{
    /// <summary>Moves and stretches the box; one that is turned isn't made larger to hold its corners.</summary>
    public static Bounds TransformBounds(this Transform transform, Bounds localBounds)
    {
        var center = transform.TransformPoint(localBounds.Center);
        return new Bounds(center, Vector3.Abs(transform.TransformPoint(localBounds.Center + localBounds.Extents) - center));
    }
}
