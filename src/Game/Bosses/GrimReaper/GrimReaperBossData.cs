namespace Emberway;

/// <summary>The parameters of the reaper's soul attack, and the monsters that fight while it is away.</summary>
public sealed class GrimReaperBossData : BossData
{
    /// <summary>The number of souls in an attack, and their distance from the reaper.</summary>
    public int projCount = 6;
    public float projRadius = 1.5f;

    /// <summary>Seconds between two souls, when they appear and when they are thrown.</summary>
    public float spawnInRate = 1;
    public float shootRate = 0.5f;

    /// <summary>The offset from the hero to a soul's target.</summary>
    public Vector2 finalPositionOffset;
    public EnemyProjectileType projType = EnemyProjectileType.None;
    public MonsterSpawnWave phantomSpawnWave = new();

    /// <summary>Seconds from the call until the reaper disappears.</summary>
    public float phantomSpawnDisappearDelay = 2.5f;

    /// <summary>Seconds after which the reaper returns, even if phantoms are left.</summary>
    public float phantomSpawnMaxInvulnTime = 12;

    public override IEnumerable<string> Faults()
    {
        if (projCount < 2)
            yield return $"{nameof(projCount)} must be 2 or more, or there is no ring";
        if (phantomSpawnWave.monsterSpawnIds.Count == 0)
            yield return $"{nameof(phantomSpawnWave)} is empty";
        foreach (var fault in MustBeNamed((nameof(projType), projType)))
            yield return fault;
    }
}
