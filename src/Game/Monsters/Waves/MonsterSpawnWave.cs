using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The helpers that a boss summons, one after another at the same place. The boss waits until they are defeated.</summary>
public sealed class MonsterSpawnWave
{
    public List<int> monsterSpawnIds = [];
    public float spawnDelay;

    [JsonIgnore]
    public readonly List<Monster> spawnedInMonsters = [];

    [JsonIgnore]
    public bool spawnedIn;

    [JsonIgnore]
    public bool killedAll;

    [JsonIgnore]
    public int monsterCountLeft;

    Routine? currentSpawnRoutine;

    public void Init()
    {
        currentSpawnRoutine = null;
        spawnedIn = killedAll = false;
        spawnedInMonsters.Clear();
    }

    public void Spawn(int monsterLevel, Vector3 worldPos)
    {
        killedAll = false;
        if (currentSpawnRoutine is null && monsterSpawnIds.Count > 0)
            currentSpawnRoutine = Game.StartRunCR(SpawnCR(monsterLevel, worldPos));
    }

    IEnumerator SpawnCR(int monsterLevel, Vector3 worldPos)
    {
        monsterCountLeft = monsterSpawnIds.Count;
        foreach (var id in monsterSpawnIds)
        {
            var monster = Game.Def.MonsterDefs.GetDefOfId(id) is { } def
                ? ActorFactory.CreateMonster(def, monsterLevel, Game.player.OrNone()?.currentArea?.id ?? -1, worldPos, disableRewards: true, canBeElite: false)
                : null;
            if (monster is null)
            {
                CountAsBeaten(null);
                continue;
            }
            monster.OnDeath += OnMonsterDeath;
            spawnedInMonsters.Add(monster);
            yield return new WaitUntil(spawnDelay, Game.NotPaused);
        }
        currentSpawnRoutine = null;
        spawnedIn = true;
    }

    public void OnMonsterDeath(Monster monster) => CountAsBeaten(monster);

    /// <summary>A monster that couldn't be created also counts as defeated; otherwise the boss would wait for ever.</summary>
    void CountAsBeaten(Monster? monster)
    {
        monsterCountLeft--;
        if (monster is not null)
            spawnedInMonsters.Remove(monster);
        killedAll = monsterCountLeft <= 0;
    }

    /// <summary>Kills the helpers and stops spawning until the wave is started again.</summary>
    public void InstaKill()
    {
        currentSpawnRoutine?.Stop();
        foreach (var monster in spawnedInMonsters.ToArray())
            monster.InstaKill();
    }
}
