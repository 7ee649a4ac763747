namespace Emberway;

/// <summary>A timed gift to the hero: changes of attributes that run out by the game clock.</summary>
public class BlessingDef
{
    /// <summary>The one that makes experience count more.</summary>
    public const int XP_BONUS_ID = 0;

    public const int FISHING_ID = 6;

    public string name = "";
    public int id;
    public bool disabled;

    /// <summary>Of the player's highest class; -1 is for everybody.</summary>
    public int requiredLevel = -1;

    public AttributeChangeDef[] Attributes = [];
    public CurrencyType currencyType;
    public AnimPaletteType onPurchaseAnim;
    public int cost;
    public int durationMinutes;

    /// <summary>It can be had for nothing once in so many hours.</summary>
    public bool allowFreeUse;

    public int freeUseIntervalHours;

    public string LocalizedName => Game.TEXT($"blessing_name_{id}");

    /// <summary>With the first change's size.</summary>
    public string LocalizedDesc =>
        Game.TEXT($"blessing_desc_{id}").Replace("{VALUE}", $"{Attributes.Select(change => change.baseIncrease + change.multiplier).FirstOrDefault()}");

    public string DurationText => Game.TEXT("ui_common_active_for").Replace("{TIMESPAN}", TimeSpan.FromMinutes(durationMinutes).LocalizedFormattedSpan());

    public string IconSpriteName => $"Pastimes/blessing_icon_{id}";

    public AnimPaletteData? GetPurchasePaletteAnim => Game.Def.animPaletteDefs.GetPaletteByType(onPurchaseAnim);

    /// <summary>Of the player's own one, or what is missing for it.</summary>
    public string TimeLeftText =>
        IsLocked ? Game.TEXT("ui_common_requireslevel").Replace("{LEVEL}", $"{requiredLevel}")
        : BlessingManager.Get(id) is { Expired: false } mine ? Game.TEXT("ui_common_amount_left").Replace("{VALUE}", mine.GetActiveEffectTimeLeft())
        : Game.TEXT("ui_common_not_active");

    public bool IsLocked => PlayerManager.HighestLevel() < requiredLevel;
}
