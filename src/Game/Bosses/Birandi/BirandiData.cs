namespace Emberway;

/// <summary>The parameters of Birandi's animals and of her calls.</summary>
public sealed class BirandiData : BossData
{
    /// <summary>Seconds for which she keeps calling after the animals have started.</summary>
    public float summoningHoldWait;

    /// <summary>Seconds for which the bird's head is shown before the birds come.</summary>
    public float zuRushHeadShowTime = 1;

    /// <summary>The number of additional birds in each phase, and the seconds between two birds, which decrease.</summary>
    public int additionalZuPerPhase = 1;
    public float zuSpawnDelay = 2;
    public float zuSpawnDelayPhaseDrop = 0.1f;

    /// <summary>How far outside the outer lanes the birds fly.</summary>
    public float zuXLaneOffset = 0.5f;
    public MovingHazardArgs zuHazard = new();

    /// <summary>The angle of a whole volley of feathers in degrees, and the seconds between two volleys.</summary>
    public float featherSpreadAngle = 45;
    public float featherSpurtWait;
    public Vector2 featherSpawnOffset;
    public float featherCenterRadius = 1;

    /// <summary>Its amount is a fraction of Birandi's own damage, so that it grows with her level.</summary>
    public DamageData featherDamageData = new();
    public int additionalWargsPerPhase = 1;
    public float wargSpawnDelay = 2;
    public float wargSpawnDelayPhaseDrop = 0.1f;
    public MovingHazardArgs wargHazard = new();

    /// <summary>How far a parry pushes her back, and how far she jumps when she retreats.</summary>
    public float parryKnockBackAmount = 0.3f;
    public float parryKnockBackTime = 0.1f;
    public float jumpBackAmount = 1;
    public float jumpBackTime = 0.2f;

    /// <summary>Seconds until an altar answers the call, and the number of taps that silence it.</summary>
    public float shroudSummonTime = 3;
    public int alterClickHp = 2;

    /// <summary>The height of the bear's hit, relative to its centre.</summary>
    public float beastAttackPosY;
    public float beastAttackRadius = 1;

    /// <summary>Seconds by which each phase shortens the calls.</summary>
    public float castTimeReduction = 0.1f;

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
