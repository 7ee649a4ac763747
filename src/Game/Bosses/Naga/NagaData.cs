namespace Emberway;

/// <summary>What the naga can do. Places are counted from the naga; those of the left side are mirrored.</summary>
public sealed class NagaData : BossData
{
    /// <summary>Seconds before the first lull, after each, and of the laugh at its end.</summary>
    public float sleepCastTime;
    public float sleepWaitTime;
    public float sleepProjCastY;
    public float sleepLaughWait;

    /// <summary>It grows with the naga's level, as do the other two.</summary>
    public DamageData sleepDamage = new();

    /// <summary>Seconds over which all eggs of a summon fall, and where to.</summary>
    public float summonSnakesCastTime;
    public Vector2 summonBoundsPos;
    public Vector2 summonBoundsSize;

    /// <summary>Eggs of a summon, phase by phase.</summary>
    public int[] summonSnakeCount = [];
    public float afterSummonWait = 2;
    public EggFallArgs eggFallArgs = new()
    {
        egg = GenEffectType.SnakeEgg,
        shadow = GenEffectType.MediumShadow,
        shadowShowTime = 0.6f,
        fallTime = 1,
    };

    /// <summary>Seconds that the naga waits for its underground snakes.</summary>
    public float spikeStrikeCastTime;

    /// <summary>Units a second, and from puff to puff and from rock to rock.</summary>
    public float spikeMoveSpeed;
    public float spikeEffectDist;
    public float spikeRockDist;

    /// <summary>Seconds from the warning to the burst, and from there to its hit; the second hit takes twice as long.</summary>
    public float spikeBurstWait = 2;
    public float spikeDamageWait = 0.3f;
    public float spikeBurstJumpAmount = 0.5f;
    public Vector2 spikeRockSpawnOffset;
    public Vector2 spikeSpawnPos;
    public Vector2 spikeBurstPos;
    public DamageData spikeDamage = new();

    public float snakeTurretCastTime;
    public Vector2 snakeTurretPos;

    /// <summary>Level of the right one; the left one has the naga's.</summary>
    public int snakeTurretBaseLevel = 10;

    /// <summary>Percent faster while it dashes from side to side.</summary>
    public float speedModifier = 2;
    public float zigzagDamageModifier = 1;
    public float dustEmitTime = 0.4f;
    public Vector2 zigzagPosition;
    public float zigzagRadius;
    public float offsetAttackDelay = 0.35f;

    /// <summary>How far beyond the outer lanes it turns.</summary>
    public float offsetExtendX = 0.1f;

    /// <summary>How far above the hero it stands to petrify two of the lanes.</summary>
    public float petrifyOffsetY = 6;
    public Vector2 petrifyFXOffset;
    public DamageData petrifyDamage = new();

    /// <summary>Poison levels for each level of the naga.</summary>
    public float poisonStatusMultiplier = 1;
    public float poisonProjCastY;
    public float multiStrikeWait = 0.5f;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "BASIC_MELEE" or "PARRY" => ClipTime(boss, NagaBoss.ATTACK),
            "MULTI_STRIKE" => 3 * (ClipTime(boss, NagaBoss.ATTACK) + multiStrikeWait),
            "POISON_STRIKE" => ClipTime(boss, NagaBoss.POISON_STRIKE),
            "SLEEP" => ClipTime(boss, NagaBoss.SLEEP_START) + sleepCastTime + boss.bossPhases.Length * sleepWaitTime + sleepLaughWait,
            "SUMMON_SNAKES" => summonSnakesCastTime + afterSummonWait,
            "SPIKE_ATTACK" => ClipTime(boss, NagaBoss.SNAKE_ATTACK) + spikeStrikeCastTime,
            "SNAKE_TURRETS" => snakeTurretCastTime + NagaBoss.TurretRest,
            "OFFSET_STRIKE" => offsetAttackDelay + ClipTime(boss, NagaBoss.DASH_ATTACK),
            "PETRIFY" => ClipTime(boss, NagaBoss.PETRIFY),
            _ => 0,
        };

    public override IEnumerable<string> Faults()
    {
        foreach (
            var fault in MustBePositive(
                (nameof(spikeMoveSpeed), spikeMoveSpeed),
                (nameof(summonSnakesCastTime), summonSnakesCastTime),
                (nameof(zigzagRadius), zigzagRadius)
            )
        )
            yield return fault;
        if (summonSnakeCount.Length == 0 || summonSnakeCount.Any(count => count < 0))
            yield return $"{nameof(summonSnakeCount)} needs a number for each phase";
    }
}
