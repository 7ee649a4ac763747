namespace Emberway;

/// <summary>The parameters of Patchtooth's leaps and fire pillars.</summary>
public partial class PatchtoothBossData : BossData
{
    public Vector2 topLeftPosOffset;
    public Vector2 topRightPosOffset;
    public Vector2 topMiddlePosOffset;
    public float jumpSpeed = 1;
    public float laughTimeShort = 1.25f;
    public float laughTimeLong = 1.25f;
    public float tauntTime = 1.25f;
    public EnemyProjectileType smallProjectile;
    public EnemyProjectileType largeProjectile;

    /// <summary>Seconds of swelling before the explosion.</summary>
    public float deathCharge = 1.5f;

    /// <summary>The distance to the hero within which a pillar hits.</summary>
    public float pillarRadius = 1;
    public float pillarAnimSpeed = 1.25f;
    public float pillarCount = 8;

    /// <summary>Seconds from the first pillar to the end of the last one.</summary>
    public float pillarDuration = 2;
    public float tombstoneRadius = 1;

    /// <summary>Seconds from the pillar that hits the hero to the damage.</summary>
    public float pillarDamageDelay = 0.3f;

    /// <summary>The offset from the hero's last position to the landing place.</summary>
    public Vector2 buttSlamOffset;
    public float buttSlamDelay = 0.25f;
    public float buttSlamFirstStunDelay = 0.5f;

    /// <summary>The fraction of the flight time after which the boss moves down.</summary>
    public float downwardsPercent = 0.75f;

    /// <summary>Seconds in the air, of crouching before the leap, and of resting after it.</summary>
    public float targetedButtSlamDuration = 1;
    public float targetedButtSlamDelay = 0.3f;
    public float targetedButtSlamIdle = 0.2f;

    /// <summary>The fraction of the distance, and the height, by the fraction of the flight time.</summary>
    public Curve? gotoCryPosCurve;
    public Curve? cryScaleCurve;

    /// <summary>How much larger the boss appears at the highest point, and how much smaller its shadow.</summary>
    public float maxAirScale = 1.2f;
    public Vector2 shadowOffset;

    public override IEnumerable<string> Faults() =>
        [
            .. MustBePositive(
                (nameof(pillarCount), pillarCount),
                (nameof(pillarDuration), pillarDuration),
                (nameof(targetedButtSlamDuration), targetedButtSlamDuration)
            ),
            .. MustEndAtZero(nameof(cryScaleCurve), cryScaleCurve),
        ];
}
