namespace Emberway;

/// <summary>What the last dragon can do. Places are counted from the dragon; those of the right-hand side are mirrored with it.</summary>
public sealed class ZaruData : BossData
{
    /// <summary>Fireballs of one volley below half health, and the seconds after each.</summary>
    public int fireballCount = 3;
    public float fireballFireTime = 0.2f;

    /// <summary>Where fire leaves the mouth: straight ahead, and with the head turned.</summary>
    public Vector2 fireballSpawnOffsetC;
    public Vector2 fireballSpawnOffsetR;

    /// <summary>Of fireballs, waves of flame and condemning fire. It grows with the dragon's level.</summary>
    public DamageData fireballDamageData = new();

    /// <summary>Where a claw comes down, and how far it hurts and can be hurt.</summary>
    public Vector2 crushDamageOffset;
    public float crushDamageRadius;
    public Vector2 biteDamageOffset;
    public float biteDamageRadius;

    public Vector2 flameWaveFxOffset;

    /// <summary>Seconds before the second and the third shot, and after the last.</summary>
    public float condemnShootWait;
    public float condemnEndWait;

    public float bonePillarSpawnYOffset;

    /// <summary>How far the bones run straight on before they turn towards a lane.</summary>
    public float boneTunnelTurnDist = 1;
    public Vector2 boneTunnelStartPos;

    /// <summary>Units a second, and from bone to bone.</summary>
    public float boneTunnelSpawnSpeed;
    public float boneTunnelSpawnDist;
    public float boneTunnelFinishedCastWait = 2;

    /// <summary>How far a bone may stand beside the way.</summary>
    public Vector2 boneTunnelSpacing;

    public OrvSprite.HighlightArgs spawnFlash = new();
    public Vector2 monsterSpawnOffset;
    public Vector2 monsterSpawnSize;

    /// <summary>-1 calls nobody.</summary>
    public int spawnId = 32;
    public int spawnCount = 10;
    public float spawnDelay = 0.1f;
    public float spawnWaitTime = 3;

    /// <summary>How much the fire between hero and heart grows with each return, and how many returns it takes.</summary>
    public float bounceScalingAmount = 0.2f;
    public int reflectionCount = 3;

    /// <summary>Seconds for which the dragon lies with its face open, and from then until it acts again.</summary>
    public float heartVulnerableTime = 3;
    public float heartReviveTime = 1.2f;
    public OrvSprite.HighlightArgs heartDamageHighlight = new();
    public float heartHitRadius = 1;

    /// <summary>From the dragon to its heart; the other three are counted from the heart.</summary>
    public Vector2 heartSpawnOffset;
    public Vector2 heartHitOffset;
    public Vector2 heartProjSpawnOffset;
    public Vector2 heartCollisionOffset;
    public float heartChargeTime = 1.5f;

    /// <summary>Seconds, and percent of the hero's health, of the whole inferno.</summary>
    public float infernoShootTime = 3;
    public float infernoPercentHPDmg = 10;
    public float infernoDmgTickTime = 0.3f;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "CRUSH" => ClipTime(boss, ZaruBoss.CRUSH),
            "CHOMP" => ClipTime(boss, ZaruBoss.BITE),
            "FIREBALL" => ClipTime(boss, ZaruBoss.FIREBALL_MULTI),
            "SPAWN" => ClipTime(boss, ZaruBoss.SHOW_HEART) + spawnCount * spawnDelay + spawnWaitTime,
            "BIG_BOUNCE" => ClipTime(boss, ZaruBoss.SHOW_HEART) + heartChargeTime + reflectionCount * LongestExchange + heartVulnerableTime + heartReviveTime,
            "CONDEMN" => ClipTime(boss, ZaruBoss.CHARGE_CONDEMN, ZaruBoss.FIREBALL, ZaruBoss.FIREBALL) + 2 * condemnShootWait + condemnEndWait,
            "BONE_PILLAR" => 3 * ClipTime(boss, ZaruBoss.BONE_PILLAR),
            "BONE_TUNNEL" => ClipTime(boss, ZaruBoss.BONE_TUNNEL) + TunnelTime,
            "FLAME_WAVE" => ClipTime(boss, ZaruBoss.CHARGE_FLAME_WAVE, ZaruBoss.CHARGE_FLAME_WAVE_RIGHT),
            "DARK_INFERNO" => ClipTime(boss, ZaruBoss.INFERNO_CHARGE, ZaruBoss.INFERNO_START, ZaruBoss.INFERNO_LOOP, ZaruBoss.INFERNO_END) + infernoShootTime,
            _ => 0,
        };

    /// <summary>Seconds from the heart to the hero and back.</summary>
    const float LongestExchange = 2.5f;

    const float ArenaHeight = 9;

    float TunnelTime => ArenaHeight / MathF.Max(boneTunnelSpawnSpeed, 0.1f) + boneTunnelFinishedCastWait;

    public override IEnumerable<string> Faults() =>
        MustBePositive(
            (nameof(reflectionCount), reflectionCount),
            (nameof(infernoShootTime), infernoShootTime),
            (nameof(infernoDmgTickTime), infernoDmgTickTime),
            (nameof(boneTunnelSpawnSpeed), boneTunnelSpawnSpeed),
            (nameof(boneTunnelSpawnDist), boneTunnelSpawnDist)
        );
}
