namespace Emberway;

/// <summary>The position of the water at a fishing spot.</summary>
public sealed class FishingNookNC : NodeComponent
{
    public Vector2 bounds;
    public Vector2 effectBounds;
    public Vector2 offset;
}
