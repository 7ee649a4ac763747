namespace Emberway;

/// <summary>A temporary bonus for the hero: changes to attributes that end by the real clock.</summary>
public class BlessingDef
{
    /// <summary>The id of the blessing that increases experience.</summary>
    public const int XP_BONUS_ID = 0;

    public const int FISHING_ID = 6;

    public string name = "";
    public int id;
    public bool disabled;

    /// <summary>The required level of the player's highest class; -1 for none.</summary>
    public int requiredLevel = -1;

    public AttributeChangeDef[] Attributes = [];
    public CurrencyType currencyType;
    public AnimPaletteType onPurchaseAnim;
    public int cost;
    public int durationMinutes;

    /// <summary>The blessing can be used for free once in every interval.</summary>
    public bool allowFreeUse;

    public int freeUseIntervalHours;

    public string LocalizedName => Game.TEXT($"blessing_name_{id}");

    /// <summary>Contains the amount of the first attribute change.</summary>
    public string LocalizedDesc =>
        Game.TEXT($"blessing_desc_{id}").Replace("{VALUE}", $"{Attributes.Select(change => change.baseIncrease + change.multiplier).FirstOrDefault()}");

    public string DurationText => Game.TEXT("ui_common_active_for").Replace("{TIMESPAN}", TimeSpan.FromMinutes(durationMinutes).LocalizedFormattedSpan());

    public string IconSpriteName => $"Pastimes/blessing_icon_{id}";

    public AnimPaletteData? GetPurchasePaletteAnim => Game.Def.animPaletteDefs.GetPaletteByType(onPurchaseAnim);

    /// <summary>The remaining time of the player's blessing, or the reason why it isn't active.</summary>
    public string TimeLeftText =>
        IsLocked ? Game.TEXT("ui_common_requireslevel").Replace("{LEVEL}", $"{requiredLevel}")
        : BlessingManager.Get(id) is { Expired: false } mine ? Game.TEXT("ui_common_amount_left").Replace("{VALUE}", mine.GetActiveEffectTimeLeft())
        : Game.TEXT("ui_common_not_active");

    public bool IsLocked => PlayerManager.HighestLevel() < requiredLevel;
}
