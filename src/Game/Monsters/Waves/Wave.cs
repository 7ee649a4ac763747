using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>What comes, how often and how many times. Only copies of a definition are ever run.</summary>
public class Wave : OrvDefinition
{
    /// <summary>Seconds from one spawn to the next.</summary>
    public float spawnRate;

    public WaveType waveType;
    public int waveSpawnCount;

    /// <summary>One of these groups comes at a time.</summary>
    public MonsterSpawnArgs[] monsterSpawnArgs = [];

    [JsonIgnore]
    public int[] weights = [];

    [JsonIgnore]
    public float runTime;

    [JsonIgnore]
    public int curSpawnCount;

    /// <summary>It is over.</summary>
    [JsonIgnore]
    public bool dead;

    public Wave Clone()
    {
        var copy = (Wave)MemberwiseClone();
        copy.Init();
        return copy;
    }

    public void Init() => weights = [.. monsterSpawnArgs.Select(group => group.weight)];

    public MonsterSpawnArgs? GetWeightedSpawnInfo() => monsterSpawnArgs.Length == 0 ? null : monsterSpawnArgs[Utils.Array.Weights(weights)];

    public void CountSpawn()
    {
        curSpawnCount++;
        dead |= curSpawnCount >= waveSpawnCount;
    }
}
