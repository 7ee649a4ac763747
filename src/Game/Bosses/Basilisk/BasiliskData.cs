namespace Emberway;

/// <summary>The parameters of the basilisk's breath and its underground attacks.</summary>
public sealed class BasiliskData : BossData
{
    public OrvSprite.HighlightArgs onDrainHighlight = new();

    /// <summary>The offset from the basilisk to the place where a cloud appears at its mouth.</summary>
    public Vector2 acidCloudPos;
    public MovingHazardArgs cloudArgs = new();
    public OrvSprite.HighlightArgs snakeSkinHighlight = new();

    /// <summary>Seconds between two puffs of dust while it is underground, and their distance from it.</summary>
    public float undergroundEffectTime = 0.6f;
    public Vector2 dustSpawnOffset;

    /// <summary>The damage of the eruption; it grows with the basilisk's level, and its maximum radius is the eruption's radius.</summary>
    public DamageData knockupDamage = new();
    public float knockupAmount;

    /// <summary>Seconds from the eruption to its hit; the fall follows after half that time.</summary>
    public float knockupDamageWait;
    public float knockupDamageFallWait;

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
