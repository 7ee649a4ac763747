namespace Emberway;

public sealed class RaidFloorWave : OrvDefinition, IAreaWave
{
    public int raidFloorId;
    public int waveId;

    /// <summary>The distance on the floor at which the wave starts.</summary>
    public float distance;

    public float spawnRateOverride = -1;

    public int GetWaveId() => waveId;

    public float GetDistance() => distance;

    public bool GetEnabled() => enabled;

    public float GetSpawnRateOverride() => spawnRateOverride;
}
