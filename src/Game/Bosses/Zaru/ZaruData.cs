namespace Emberway;

/// <summary>The parameters of the dragon's attacks. Positions are relative to the dragon; those for the right side are mirrored.</summary>
public sealed class ZaruData : BossData
{
    /// <summary>The number of fireballs in a volley below half health, and the seconds after each.</summary>
    public int fireballCount = 3;
    public float fireballFireTime = 0.2f;

    /// <summary>Where fire leaves the mouth: when the dragon looks straight ahead, and when its head is turned.</summary>
    public Vector2 fireballSpawnOffsetC;
    public Vector2 fireballSpawnOffsetR;

    /// <summary>The damage of fireballs, flame waves and condemning fire. It grows with the dragon's level.</summary>
    public DamageData fireballDamageData = new();

    /// <summary>Where a claw lands, and the radius in which it deals and takes damage.</summary>
    public Vector2 crushDamageOffset;
    public float crushDamageRadius;
    public Vector2 biteDamageOffset;
    public float biteDamageRadius;

    public Vector2 flameWaveFxOffset;

    /// <summary>Seconds before the second and the third shot, and after the last one.</summary>
    public float condemnShootWait;
    public float condemnEndWait;

    public float bonePillarSpawnYOffset;

    /// <summary>The distance after which the bones turn towards a lane.</summary>
    public float boneTunnelTurnDist = 1;
    public Vector2 boneTunnelStartPos;

    /// <summary>The speed in units per second, and the distance between two bones.</summary>
    public float boneTunnelSpawnSpeed;
    public float boneTunnelSpawnDist;
    public float boneTunnelFinishedCastWait = 2;

    /// <summary>The largest random offset of a bone from the path.</summary>
    public Vector2 boneTunnelSpacing;

    public OrvSprite.HighlightArgs spawnFlash = new();
    public Vector2 monsterSpawnOffset;
    public Vector2 monsterSpawnSize;

    /// <summary>The id of the monsters that are called; -1 calls none.</summary>
    public int spawnId = 32;
    public int spawnCount = 10;
    public float spawnDelay = 0.1f;
    public float spawnWaitTime = 3;

    /// <summary>How much the fireball between hero and heart grows with each return, and the number of returns that defeat the heart.</summary>
    public float bounceScalingAmount = 0.2f;
    public int reflectionCount = 3;

    /// <summary>Seconds for which the dragon's face can be hit, and seconds from then until the dragon acts again.</summary>
    public float heartVulnerableTime = 3;
    public float heartReviveTime = 1.2f;
    public OrvSprite.HighlightArgs heartDamageHighlight = new();
    public float heartHitRadius = 1;

    /// <summary>The offset from the dragon to its heart; the other three are relative to the heart.</summary>
    public Vector2 heartSpawnOffset;
    public Vector2 heartHitOffset;
    public Vector2 heartProjSpawnOffset;
    public Vector2 heartCollisionOffset;
    public float heartChargeTime = 1.5f;

    /// <summary>The duration of the whole inferno in seconds, and its damage in percent of the hero's health.</summary>
    public float infernoShootTime = 3;
    public float infernoPercentHPDmg = 10;
    public float infernoDmgTickTime = 0.3f;

    public override IEnumerable<string> Faults() =>
        MustBePositive(
            (nameof(reflectionCount), reflectionCount),
            (nameof(infernoShootTime), infernoShootTime),
            (nameof(infernoDmgTickTime), infernoDmgTickTime),
            (nameof(boneTunnelSpawnSpeed), boneTunnelSpawnSpeed),
            (nameof(boneTunnelSpawnDist), boneTunnelSpawnDist)
        );
}
