namespace Emberway;

/// <summary>Where the water of a fishing spot lies.</summary>
public sealed class FishingNookNC : NodeComponent
{
    public Vector2 bounds;
    public Vector2 effectBounds;
    public Vector2 offset;
}
