namespace Emberway;

/// <summary>Which wave begins at which distance of the run.</summary>
public interface IAreaWave
{
    int GetWaveId();

    float GetDistance();

    bool GetEnabled();

    /// <summary>-1 keeps the wave's own rate.</summary>
    float GetSpawnRateOverride();
}
