namespace Emberway;

/// <summary>How the basilisk breathes, digs and breaks out.</summary>
public sealed class BasiliskData : BossData
{
    public OrvSprite.HighlightArgs onDrainHighlight = new();

    /// <summary>From the basilisk to where a cloud leaves its mouth.</summary>
    public Vector2 acidCloudPos;
    public MovingHazardArgs cloudArgs = new();
    public OrvSprite.HighlightArgs snakeSkinHighlight = new();

    /// <summary>Seconds between two bursts of dust underground, and how far from it they come up.</summary>
    public float undergroundEffectTime = 0.6f;
    public Vector2 dustSpawnOffset;

    /// <summary>Of the eruption; it grows with the basilisk's level, and its maximum radius is the eruption's.</summary>
    public DamageData knockupDamage = new();
    public float knockupAmount;

    /// <summary>Seconds from the eruption to its hit, and half of those to the fall.</summary>
    public float knockupDamageWait;
    public float knockupDamageFallWait;

    public override float RoutineTime(BossDef boss, BossState state) =>
        state.name switch
        {
            "ATTACK1" => ClipTime(boss, BasiliskBoss.ATTACK1),
            "ATTACK2" => ClipTime(boss, BasiliskBoss.ATTACK2),
            "ACID_BREATH" => ClipTime(boss, BasiliskBoss.ACID_BREATH),
            "TAIL_SWIPE" => ClipTime(boss, BasiliskBoss.TAIL_SWIPE),
            "SNAKE_SKIN" => ClipTime(boss, BasiliskBoss.ANTICIPATE),
            "UN_BURROW_ATTACK_3" => ClipTime(boss, BasiliskBoss.BURROW_DOWN, BasiliskBoss.UN_BURROW_ATTACK_3, BasiliskBoss.UN_BURROW_TO_IDLE),
            "UN_BURROW_ATTACK_4" => ClipTime(boss, BasiliskBoss.BURROW_DOWN, BasiliskBoss.UN_BURROW_ATTACK_4, BasiliskBoss.UN_BURROW_TO_IDLE),
            _ => 0,
        };

    public override IEnumerable<string> Faults()
    {
        foreach (
            var fault in MustBePositive(
                ($"{nameof(cloudArgs)}.{nameof(cloudArgs.moveSpeed)}", cloudArgs.moveSpeed),
                (nameof(knockupDamage), knockupDamage.maximumRadius)
            )
        )
            yield return fault;
        if (cloudArgs.type == GenEffectType.None)
            yield return $"{nameof(cloudArgs)} must name an effect";
    }
}
