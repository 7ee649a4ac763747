namespace Emberway;

public partial class SpawnableObstacle
{
    public ObstacleType type;
    public Vector2 positionOffset;
}
