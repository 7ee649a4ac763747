namespace Emberway;

/// <summary>The parameters of the sword throws, and the monsters that the whistle calls.</summary>
public sealed class AvianData : BossData
{
    /// <summary>The number of swords in a ring, and the ring's radius around the boss.</summary>
    public int projCount = 5;
    public float projRadius = 1.5f;

    /// <summary>Seconds between two swords, when they appear and when they are shot.</summary>
    public float spawnInRate = 0.1f;
    public float shootRate = 0.1f;

    /// <summary>Seconds for which the ring rotates, and its start and end angles in degrees.</summary>
    public float rotateTime = 1;
    public float startRotation;
    public float finalRotation = 180;
    public Curve? rotateCurve;

    /// <summary>The offset from the hero to a sword's target.</summary>
    public Vector2 finalPositionOffset;

    public MonsterSpawnWave avianSpawnWave = new();

    /// <summary>Seconds of rest after the whistle.</summary>
    public float avianSpawnDelay = 1.5f;

    /// <summary>The offset from the hero's centre to the end of the dash.</summary>
    public Vector2 dashFinalOffset;

    /// <summary>The speed in units per second.</summary>
    public float dashTime = 1;

    public override IEnumerable<string> Faults()
    {
        foreach (var fault in MustBePositive((nameof(projCount), projCount), (nameof(rotateTime), rotateTime), (nameof(dashTime), dashTime)))
            yield return fault;
        if (avianSpawnWave.monsterSpawnIds.Count == 0)
            yield return $"{nameof(avianSpawnWave)} is empty";
    }
}
