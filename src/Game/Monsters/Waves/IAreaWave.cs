namespace Emberway;

/// <summary>The start of a wave: which wave, and at which distance of the run.</summary>
public interface IAreaWave
{
    int GetWaveId();

    float GetDistance();

    bool GetEnabled();

    /// <summary>Replaces the wave's own spawn rate; -1 keeps it.</summary>
    float GetSpawnRateOverride();
}
