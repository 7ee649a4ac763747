namespace Emberway;

/// <summary>Drops obstacles behind what carries it.</summary>
public partial class ObstacleEmitter
{
    public List<ObstacleType> obstacleTypes = [];
    public Vector2 emitPosition;
    public float emitDelay;
    public float emitRate;
    public float emitWidth;
    public bool useEmitDistance;
    public float emitDist;
    public float emitDistMin;
    public float emitDistMax;
}
