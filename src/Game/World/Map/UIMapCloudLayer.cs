namespace Emberway;

public sealed class UIMapCloudLayer
{
    public int CloudCount;
    public Vector2 Direction;
    public float Speed;

    /// <summary>The paths of the clips.</summary>
    public List<string> Clips = [];
}
