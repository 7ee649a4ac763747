/*
 * Decides when a spawner on the map may fire and sets its counters to their start.
 * MapSection.SpawnAll asks CanSpawn before it calls SpawnNow, and Reset has to run first, because
 * it corrects unusable settings.
 */
namespace Emberway;

/// <summary>Triggers its activation bundle when the top of the screen reaches it. Its own monster settings are kept for old content.</summary>
public sealed class SpawnerNC : NodeComponent
{
    public const float MAX_TRIGGER_RADIUS = 5;

    /// <summary>
    /// As spawnCount this lifts the limit, whereas a spawnCount of 0 blocks the spawner.
    /// </summary>
    const int Unlimited = -1;

    public Color spawnerColor = Color.Black;
    public List<MonsterSpawnParams> monsterSpawnIDs = [];
    public float spawnActivationOffset = 1;
    public float spawnActivationRadius = 2;
    public float spawnRate = 2;
    public float spawnDelay;
    public int spawnCount = Unlimited;
    public int spawnAmount = 1;
    public int minLevel = 1;
    public int maxLevel = 5;
    public int levelOffset;
    public bool spawnsWithinCameraBounds;
    public bool disableRewards;
    public Spawnables? onSpawnSpawnables;

    public float curSpawnTime;
    public int curSpawnCount;

    public override bool CanSpawn()
    {
        var view = CameraController.worldBounds;
        // The camera's side of the test is the middle of its upper edge, not its centre.
        var top = new Vector2(view.Center.X, view.Max.Y);
        return Game.CircleWithinCircle(top, WorldPos - new Vector2(0, spawnActivationOffset), MAX_TRIGGER_RADIUS, spawnActivationRadius)
            && (spawnCount == Unlimited || curSpawnCount < spawnCount)
            && Game.player.OrNone()?.onSection.OrNone()?.currentNode?.nodeType != MapNodeType_NOT_USED.Outpost
            && MeetsConditionalCheck();
    }

    public override void Reset()
    {
        spawnAmount = Math.Max(spawnAmount, 1);
        if (spawnRate <= 0)
            spawnRate = 1;
        curSpawnCount = 0;
        // Uses the rate as corrected above: a rate of 0 and a delay of 3 give 4.
        curSpawnTime = spawnRate + spawnDelay;
    }
}
