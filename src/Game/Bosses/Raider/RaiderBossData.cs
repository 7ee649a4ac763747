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

    float JumpTime(Vector2 from, Vector2 to) => Vector2.Distance(from, to) / jumpSpeed;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "AXE_SWIPE" => ClipTime(boss, RaiderBoss.AXE_SWIPE),
            "OVERHEAD_SMASH" or "OVERHEAD_TAUNT" => ClipTime(boss, RaiderBoss.OVERHEAD_SMASH),
            "BEAST_SWING" => ClipTime(boss, RaiderBoss.BEAST_SWING),
            "JUMP" => ClipTime(boss, RaiderBoss.JUMP),
            "JUMP_TL" => JumpTime(Vector2.Zero, topLeftPosOffset) + ClipTime(boss, RaiderBoss.BEAST_SWING) + laughTimeShort,
            "JUMP_TR" => JumpTime(Vector2.Zero, topRightPosOffset) + ClipTime(boss, RaiderBoss.BEAST_SWING) + laughTimeShort,
            "PROJECTILESEQUENCE" => JumpTime(Vector2.Zero, topLeftPosOffset)
                + JumpTime(topLeftPosOffset, topRightPosOffset)
                + JumpTime(topRightPosOffset, topMiddlePosOffset)
                + 2 * ClipTime(boss, RaiderBoss.BEAST_SWING_SHORT)
                + ClipTime(boss, RaiderBoss.BEAST_SWING)
                + laughTimeLong,
            _ => 0,
        };

    public override IEnumerable<string> Faults() =>
        [
            .. MustBePositive((nameof(jumpSpeed), jumpSpeed)),
            .. MustBeNamed((nameof(smallProjectile), smallProjectile), (nameof(largeProjectile), largeProjectile)),
        ];
}
