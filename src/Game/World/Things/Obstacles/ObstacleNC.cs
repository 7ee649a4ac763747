/*
 * Spawns an obstacle at the node's world position through Game.CreateObstacle and returns its
 * scene object.
 */
namespace Emberway;

public sealed class ObstacleNC : NodeComponent
{
    public ObstacleType obstacleType;

    public override SceneObject? Spawn() => Game.CreateObstacle(this, WorldPos).Object;
}
