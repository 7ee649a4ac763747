namespace Emberway;

/// <summary>Begins the waves of a run one after the other, by the distance the hero has run.</summary>
public sealed partial class SpawnLogic
{
    readonly Dictionary<int, Wave> waveDic = [];
    readonly List<IAreaWave> areaWavesLeft = [];

    public bool hasBossWave;

    public event Action<WaveType, Wave>? OnEnterNewWave;

    public void Init(IEnumerable<Wave> waves, List<IAreaWave> areaWaves)
    {
        foreach (var wave in waves)
            waveDic.TryAdd(wave.id, wave);
        areaWavesLeft.AddRange(areaWaves);
        hasBossWave = areaWaves.Exists(placed => waveDic.GetValueOrDefault(placed.GetWaveId())?.waveType == WaveType.BOSS);
    }

    public void Tick(float currentDistance, float dt)
    {
        for (var i = 0; i < areaWavesLeft.Count; i++)
        {
            var placed = areaWavesLeft[i];
            if (placed.GetDistance() > currentDistance)
                continue;
            areaWavesLeft.RemoveAt(i--);
            if (placed.GetEnabled() && waveDic.TryGetValue(placed.GetWaveId(), out var wave))
                OnEnterNewWave?.Invoke(wave.waveType, wave);
        }
    }

    public void Finish() => areaWavesLeft.Clear();
}
