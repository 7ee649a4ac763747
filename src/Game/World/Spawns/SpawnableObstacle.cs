/*
 * Describes an obstacle to create near a place; SpawnInObstacles offsets each entry from the same
 * point, not from the previous entry.
 */
namespace Emberway;

public class SpawnableObstacle
{
    public ObstacleType type;
    public Vector2 positionOffset;

    public SpawnableObstacle CloneIt() => (SpawnableObstacle)MemberwiseClone();

    public static void SpawnInObstacles(List<SpawnableObstacle> list, Vector2 spawnPos)
    {
        foreach (var entry in list)
            Game.CreateObstacle(entry.type, spawnPos + entry.positionOffset);
    }
}
