using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The monsters of a wave and how often they spawn. A run uses copies of the definition.</summary>
public class Wave : OrvDefinition
{
    /// <summary>Seconds from one spawn to the next.</summary>
    public float spawnRate;

    public WaveType waveType;
    public int waveSpawnCount;

    /// <summary>The possible groups. Each spawn picks one of them by weight.</summary>
    public MonsterSpawnArgs[] monsterSpawnArgs = [];

    [JsonIgnore]
    public int[] weights = [];

    [JsonIgnore]
    public float runTime;

    [JsonIgnore]
    public int curSpawnCount;

    /// <summary>True when the wave has ended.</summary>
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
