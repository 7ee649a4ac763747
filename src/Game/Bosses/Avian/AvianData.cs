namespace Emberway;

/// <summary>How the duelist throws swords, and who comes when it whistles.</summary>
public sealed class AvianData : BossData
{
    /// <summary>Swords of one ring, and how far from the boss they circle.</summary>
    public int projCount = 5;
    public float projRadius = 1.5f;

    /// <summary>Seconds from sword to sword: as they appear, and as they are shot.</summary>
    public float spawnInRate = 0.1f;
    public float shootRate = 0.1f;

    /// <summary>Seconds for which the ring turns, and from which to which angle, in degrees.</summary>
    public float rotateTime = 1;
    public float startRotation;
    public float finalRotation = 180;
    public Curve? rotateCurve;

    /// <summary>From the hero to where a sword flies.</summary>
    public Vector2 finalPositionOffset;

    public MonsterSpawnWave avianSpawnWave = new();

    /// <summary>Seconds of rest after the call.</summary>
    public float avianSpawnDelay = 1.5f;

    /// <summary>From the hero's middle to where the dash ends.</summary>
    public Vector2 dashFinalOffset;

    /// <summary>Units a second.</summary>
    public float dashTime = 1;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "ATTACK" => ClipTime(boss, AvianBoss.ATTACK),
            "SWORD_DASH" => LongestDash / MathF.Max(dashTime, 0.1f) + ClipTime(boss, AvianBoss.ATTACK) + AvianBoss.DashRest,
            "SUMMON_SWORDS" => ClipTime(boss, AvianBoss.SURPRISE) + projCount * (spawnInRate + shootRate) + rotateTime,
            "SUMMON_BIRDS" => ClipTime(boss, AvianBoss.SURPRISE) + avianSpawnDelay,
            _ => 0,
        };

    const float LongestDash = 6;

    public override IEnumerable<string> Faults()
    {
        foreach (var fault in MustBePositive((nameof(projCount), projCount), (nameof(rotateTime), rotateTime), (nameof(dashTime), dashTime)))
            yield return fault;
        if (avianSpawnWave.monsterSpawnIds.Count == 0)
            yield return $"{nameof(avianSpawnWave)} is empty";
    }
}
