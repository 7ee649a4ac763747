namespace Emberway;

/// <summary>How Birandi's beasts come, and how long she calls them.</summary>
public sealed class BirandiData : BossData
{
    /// <summary>Seconds for which she goes on calling after a rush has begun.</summary>
    public float summoningHoldWait;

    /// <summary>Seconds for which the bird's head shows before the birds come.</summary>
    public float zuRushHeadShowTime = 1;

    /// <summary>More birds with every phase; and the seconds from one to the next, which become fewer.</summary>
    public int additionalZuPerPhase = 1;
    public float zuSpawnDelay = 2;
    public float zuSpawnDelayPhaseDrop = 0.1f;

    /// <summary>How far outside the outer lanes they fly.</summary>
    public float zuXLaneOffset = 0.5f;
    public MovingHazardArgs zuHazard = new();

    /// <summary>Degrees of a whole spurt of feathers, and seconds from one to the next.</summary>
    public float featherSpreadAngle = 45;
    public float featherSpurtWait;
    public Vector2 featherSpawnOffset;
    public float featherCenterRadius = 1;

    /// <summary>Its amount is a part of what she deals herself, so that it grows with her.</summary>
    public DamageData featherDamageData = new();
    public int additionalWargsPerPhase = 1;
    public float wargSpawnDelay = 2;
    public float wargSpawnDelayPhaseDrop = 0.1f;
    public MovingHazardArgs wargHazard = new();

    /// <summary>How a parry throws her back, and how far she jumps in a retreat.</summary>
    public float parryKnockBackAmount = 0.3f;
    public float parryKnockBackTime = 0.1f;
    public float jumpBackAmount = 1;
    public float jumpBackTime = 0.2f;

    /// <summary>Seconds until an altar has answered, and the taps that silence it.</summary>
    public float shroudSummonTime = 3;
    public int alterClickHp = 2;

    /// <summary>Where the bear hits, from its middle.</summary>
    public float beastAttackPosY;
    public float beastAttackRadius = 1;

    /// <summary>Seconds by which each phase shortens her calling.</summary>
    public float castTimeReduction = 0.1f;

    public override float RoutineTime(BossDef boss, BossState state)
    {
        var call = ClipTime(boss, BirandiBoss.SUMMON_START, BirandiBoss.SUMMON_LOOP);
        return state.name switch
        {
            "AXE_SWIPE" => ClipTime(boss, BirandiBoss.AXE_SWIPE),
            "OVERHEAD_SMASH" => ClipTime(boss, BirandiBoss.OVERHEAD_SMASH),
            "BEAST_SWING" => ClipTime(boss, BirandiBoss.BEAST_SWING),
            "PARRY" => ClipTime(boss, BirandiBoss.BLOCK),
            "RETREAT" => ClipTime(boss, BirandiBoss.JUMP),
            "BEAR_SHROUD" or "WARG_SHROUD" or "ZU_SHROUD" => call + shroudSummonTime,
            "ZU_FEATHERS" or "WARG_SPIRIT_RUSH" or "ZU_SPIRIT_RUSH" => call + summoningHoldWait,
            _ => 0,
        };
    }

    public override IEnumerable<string> Faults()
    {
        foreach (
            var fault in MustBePositive(
                ("zuHazard.moveSpeed", zuHazard.moveSpeed),
                ("wargHazard.moveSpeed", wargHazard.moveSpeed),
                (nameof(alterClickHp), alterClickHp)
            )
        )
            yield return fault;
        if (!zuHazard.comesBack)
            yield return "the birds must come back";
    }
}
