namespace Emberway;

/// <summary>Whom the heart calls, and where its fire and its root come from.</summary>
public sealed class HeartBossData : BossData
{
    /// <summary>One wave for each third of its health.</summary>
    public MonsterSpawnWave mandorasSpawnWave = new();
    public MonsterSpawnWave treantSpawnWave = new();
    public MonsterSpawnWave parasitePlantSpawnWave = new();

    /// <summary>Seconds before each fireball.</summary>
    public float projectileChargeTime = 1;

    /// <summary>From the heart: where it glows, and where fireballs start.</summary>
    public Vector2 chargeEffectOffset;
    public Vector2 projectileSpawnOffset;

    /// <summary>From the hero to the root, and how far it may come up elsewhere.</summary>
    public Vector2 rootSpawnOffset;

    /// <summary>What the root deals, as a part of the heart's own damage.</summary>
    public float rootDamageMultiplier;

    public override IEnumerable<string> Faults()
    {
        foreach (var (name, wave) in Waves.Where(wave => wave.Wave.monsterSpawnIds.Count == 0))
            yield return $"{name} is empty: it would never count as beaten";
        foreach (var fault in MustBePositive((nameof(rootDamageMultiplier), rootDamageMultiplier)))
            yield return fault;
    }

    (string Name, MonsterSpawnWave Wave)[] Waves =>
        [(nameof(mandorasSpawnWave), mandorasSpawnWave), (nameof(treantSpawnWave), treantSpawnWave), (nameof(parasitePlantSpawnWave), parasitePlantSpawnWave)];
}
