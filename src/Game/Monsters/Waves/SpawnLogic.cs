namespace Emberway;

/// <summary>
/// Starts the waves of a run according to the distance that the hero has run, and spawns their monsters. Each run has its own instance.
/// </summary>
public sealed class SpawnLogic
{
    readonly Dictionary<int, Wave> waveDic = [];
    readonly List<IAreaWave> areaWavesLeft = [];

    /// <summary>The active waves, in the order in which they started.</summary>
    public readonly List<Wave> activeWaves = [];

    public float curDistance;
    public int wavesLeft;
    public int activeWaveCount;
    public bool hasBossWave;

    /// <summary>Raised with the wave's definition, not with the running copy.</summary>
    public event Action<WaveType, Wave>? OnEnterNewWave;

    /// <summary>The wave with the boss at the end of the road; null until it has started.</summary>
    public Wave? BossWave => activeWaves.Find(wave => wave.waveType == WaveType.BOSS);

    public void Init(IEnumerable<Wave> waves, List<IAreaWave> areaWaves)
    {
        foreach (var wave in waves)
            waveDic.TryAdd(wave.id, wave);
        areaWavesLeft.Clear();
        areaWavesLeft.AddRange(areaWaves);
        hasBossWave = areaWaves.Exists(placed => waveDic.GetValueOrDefault(placed.GetWaveId())?.waveType == WaveType.BOSS);
    }

    public void Finish()
    {
        activeWaves.Clear();
        areaWavesLeft.Clear();
    }

    public void Tick(float currentDistance, float dt)
    {
        if (Game.InTutorial || Game.inMeeting || CutSceneManager.cutSceneActiveOrSuspended)
            return;
        curDistance = currentDistance;
        wavesLeft = areaWavesLeft.Count;
        for (var i = areaWavesLeft.Count - 1; i >= 0; i = Math.Min(i, areaWavesLeft.Count) - 1)
        {
            var placed = areaWavesLeft[i];
            if (placed.GetDistance() > currentDistance)
                continue;
            areaWavesLeft.RemoveAt(i);
            if (waveDic.TryGetValue(placed.GetWaveId(), out var wave))
                Begin(wave, placed.GetSpawnRateOverride());
        }
        activeWaveCount = activeWaves.Count;
        for (var i = activeWaves.Count - 1; i >= 0; i = Math.Min(i, activeWaves.Count) - 1)
        {
            var wave = activeWaves[i];
            TickWave(dt, wave);
            if (wave.dead)
                activeWaves.Remove(wave);
        }
    }

    void Begin(Wave wave, float spawnRate)
    {
        var running = wave.Clone();
        if (spawnRate != -1)
            running.spawnRate = spawnRate;
        OnEnterNewWave?.Invoke(wave.waveType, wave);
        activeWaves.Add(running);
    }

    /// <summary>Only normal waves spawn on a timer; the others wait until the end of the road.</summary>
    void TickWave(float dt, Wave wave)
    {
        wave.runTime += dt;
        if (wave.waveType != WaveType.NORMAL || wave.runTime <= wave.spawnRate)
            return;
        SpawnMonster(wave, false, Vector3.Zero);
        wave.runTime -= wave.spawnRate;
    }

    /// <summary>The spawn area, just above the screen on the hero's lane.</summary>
    public Bounds spawnBounds;

    static int RunLevel => Map.MonsterLevel;

    static int AreaId => Game.player.OrNone()?.currentArea?.id ?? -1;

    /// <summary>Spawns one group of the wave.</summary>
    /// <param name="isBoss">Spawns the whole group at the boss's position.</param>
    public void SpawnMonster(Wave wave, bool isBoss, Vector3 bossSpawnPos)
    {
        if (wave.GetWeightedSpawnInfo() is { } group && Game.Def.MonsterDefs.GetDefOfId(group.id) is { } def)
        {
            var level = RunLevel;
            // A rush takes its level from the hero's, which has grown with the legend already.
            if (!Game.InRush && PlatformManager.saveData?.playerData is { legendaryCount: > 0 } profile)
                level += profile.legendaryMonsterLevelAdd;
            SetCurrentSpawnBounds();
            for (var i = 0; i < group.count; i++)
                ActorFactory.CreateMonster(def, level, AreaId, isBoss ? bossSpawnPos : AnywhereInBounds());
        }
        wave.CountSpawn();
    }

    public void SpawnMonster(MonsterDef? def, int count, bool canBeElite)
    {
        SetCurrentSpawnBounds();
        for (var i = 0; i < count && def is not null; i++)
            ActorFactory.CreateMonster(def, RunLevel, AreaId, AnywhereInBounds(), canBeElite: canBeElite);
    }

    public void SpawnMonsterInRadius(MonsterDef? def, Vector3 spawnPos, float radius, int count, bool canBeElite)
    {
        for (var i = 0; i < count && def is not null; i++)
            ActorFactory.CreateMonster(def, RunLevel, AreaId, spawnPos + new Vector3(Rng.InsideUnitCircle * radius, 0), canBeElite: canBeElite);
    }

    Vector3 AnywhereInBounds() => new(spawnBounds.RandomPointWithinBounds(), 0);

    public void SetCurrentSpawnBounds()
    {
        var size = Game.Def.spawnSize;
        var y = CameraController.Max.Y + size.Y / 2;
        var x = Game.player.OrNone()?.GetLaneXPositionFromCurrentY(y) ?? CameraController.worldBounds.Center.X;
        spawnBounds = Bounds.FromSize(new Vector3(x, y, 0), new Vector3(size, 0));
    }
}
