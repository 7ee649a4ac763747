namespace Emberway;

/// <summary>The monsters that the heart calls, and the positions of its fire and its root.</summary>
public sealed class HeartBossData : BossData
{
    /// <summary>One wave for each third of the heart's health.</summary>
    public MonsterSpawnWave mandorasSpawnWave = new();
    public MonsterSpawnWave treantSpawnWave = new();
    public MonsterSpawnWave parasitePlantSpawnWave = new();

    /// <summary>Seconds before each fireball.</summary>
    public float projectileChargeTime = 1;

    /// <summary>Offsets from the heart: where it glows, and where fireballs start.</summary>
    public Vector2 chargeEffectOffset;
    public Vector2 projectileSpawnOffset;

    /// <summary>The offset from the hero to the root, and its largest random deviation.</summary>
    public Vector2 rootSpawnOffset;

    /// <summary>The root's damage as a fraction of the heart's own damage.</summary>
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
