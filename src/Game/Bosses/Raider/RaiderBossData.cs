namespace Emberway;

/// <summary>The parameters of the raider's jumps, storms and laughs.</summary>
public sealed class RaiderBossData : BossData
{
    /// <summary>Jump targets relative to the raider's home.</summary>
    public Vector2 topLeftPosOffset;
    public Vector2 topRightPosOffset;
    public Vector2 topMiddlePosOffset;

    /// <summary>The speed in units per second.</summary>
    public float jumpSpeed = 1;

    /// <summary>The duration in seconds; during a long laugh, reflected projectiles stun the raider.</summary>
    public float laughTimeShort = 1.25f;
    public float laughTimeLong = 1.25f;
    public float tauntTime = 1.25f;
    public EnemyProjectileType smallProjectile = EnemyProjectileType.None;
    public EnemyProjectileType largeProjectile = EnemyProjectileType.None;

    public override IEnumerable<string> Faults() =>
        [
            .. MustBePositive((nameof(jumpSpeed), jumpSpeed)),
            .. MustBeNamed((nameof(smallProjectile), smallProjectile), (nameof(largeProjectile), largeProjectile)),
        ];
}
