/*
 * Keeps two separate clocks for a blessing: when its effect ends and when it can be used for free
 * again. An expired instance therefore still matters, because it holds the second clock. The
 * definition is looked up by id on first use, and the members that need it fall back to empty
 * results when there is none.
 */
namespace Emberway;

/// <summary>A blessing that the player has or had, and the time of the next free use.</summary>
public sealed class BlessingInst : IActiveEffect
{
    public int blessingDefId;

    /// <summary>The blessing is active until this time.</summary>
    public int expirationUnixTimestamp;

    public int freeUseExpireUnixTimestamp;

    BlessingDef? _def;

    /// <summary>
    /// A failed lookup isn't kept, so the next access tries again.
    /// </summary>
    public BlessingDef? BlessingDef => _def ??= DefManager.GetBlessingByDefId(blessingDefId);

    /// <summary>
    /// The end time itself already counts as expired.
    /// </summary>
    public bool Expired => ServerManager.CurrentUnixTime >= expirationUnixTimestamp;

    /// <summary>
    /// The interval is converted from hours to minutes; without a definition it is 0.
    /// </summary>
    public bool FreeUseTimeCheck => ServerManager.IsOver(freeUseExpireUnixTimestamp, (BlessingDef?.freeUseIntervalHours ?? 0) * 60);

    /// <summary>
    /// A player who never had the blessing has no instance and so gets the free use at once. With
    /// an instance, its free-use time must be over.
    /// </summary>
    public static bool HasFreeUse(BlessingInst? inst, BlessingDef? def) => def is { allowFreeUse: true } && inst is not { FreeUseTimeCheck: false };

    /// <summary>
    /// True only while the player has to wait; false without an instance, when there is nothing to
    /// count down.
    /// </summary>
    public static bool IsFreeUseTicking(BlessingInst? inst) => inst is { BlessingDef.allowFreeUse: true, FreeUseTimeCheck: false };

    public void ApplyBonus(Attributes attributes)
    {
        // Does nothing without a definition. Whether a change is expired is up to the caller.
        foreach (var change in BlessingDef?.Attributes ?? [])
        {
            if (change.isRawBonus)
                attributes.AddRawBonus(new RawAttributeBonus(change, true));
            else
                attributes.AddFinalBonus(new FinalAttributeBonus(change, true));
        }
    }

    public SpriteSet? GetActiveEffectUIAtlas() => Game.Def.miscAtlas;

    public string GetActiveEffectIconName() => BlessingDef?.IconSpriteName ?? "";

    public string GetActiveEffectName() => BlessingDef?.LocalizedName ?? "";

    public string GetActiveEffectDesc() => BlessingDef?.LocalizedDesc ?? "";

    public string GetActiveEffectTimeLeft() => ServerManager.GetTimeLeftString(expirationUnixTimestamp);

    /// <summary>
    /// Zero or negative once the blessing has expired.
    /// </summary>
    public float GetActiveEffectSecondsLeft() => expirationUnixTimestamp - ServerManager.CurrentUnixTime;

    public bool IsActiveEffectExpired() => Expired;
}
