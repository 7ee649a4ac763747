namespace Emberway;

public sealed class AreaWave : OrvDefinition, IAreaWave
{
    public int areaId;
    public int waveId;
    public float distance;
    public float spawnRateOverride = -1;

    public int GetWaveId() => waveId;

    public float GetDistance() => distance;

    public bool GetEnabled() => enabled;

    public float GetSpawnRateOverride() => spawnRateOverride;
}
