namespace Emberway;

public sealed class UIMapCloudLayer
{
    public int CloudCount;
    public Vector2 Direction;
    public float Speed;

    /// <summary>Paths of clips.</summary>
    public List<string> Clips = [];
}
