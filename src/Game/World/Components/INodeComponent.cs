/*
 * NodeComponent implements this; its TrySpawn asks CanSpawn before Spawn, whose result may be
 * null.
 */
namespace Emberway;

public interface INodeComponent
{
    void Reset();

    bool CanSpawn();

    bool CanSpawnDuringCredits();

    SceneObject? Spawn();

    void Tick(float dt);
}
