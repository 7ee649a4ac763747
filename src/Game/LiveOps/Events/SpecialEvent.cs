/*
 * Describes a raid's event: its text tokens, currency rules, three optional tiers of daily
 * activities and a shop with default entries. Instance takes the first event of the current raid
 * and is null when there is no raid or it has no event. GetCurrencyAmount turns a kill into
 * currency from the Currency fields, while the text properties look up their tokens at each read.
 */
namespace Emberway;

/// <summary>An event that runs together with a raid and has its own currency, daily challenges and shop.</summary>
public sealed class SpecialEvent
{
    public int id;
    public CurrencyType currency = CurrencyType.Gift;
    public string nameToken = "event_name_1";
    public string descToken = "event_desc_1";
    public string popupDescToken = "event_popup_desc_1";
    public string currencyToken = "ui_event_currency_1";
    public string shopTitleToken = "ui_iap_section_event_christmas";
    public string shopDescToken = "ui_iap_section_event_christmas_toptext";
    public float CurrencyDropChance = 10;
    public float CurrencyBase = 3;
    public float CurrencyGrowth = 0.5f;
    /// <summary>
    /// After each such number of levels above the first, the growth per level rises by
    /// CurrencyStepGrowth; zero or less turns the steps off.
    /// </summary>
    public float CurrencyStep = 20;
    public float CurrencyStepGrowth = 0.025f;
    public float CurrencyBossMultiplier = 5;
    public int CurrencyEventMonster = 5;
    public int dailyEarnCap = 1000;
    public int watchAddCurrency;
    public float finalGoldConversion = 100;
    public DailyActivityTier? tier1Activities;
    public DailyActivityTier? tier2Activities;
    public DailyActivityTier? tier3Activities;
    public List<SE_Reward> currencyRewards =
    [
        new()
        {
            cost = 100,
            stock = 3,
            reward = new() { rewardType = RewardType.Gold, amount = 1000 },
        },
        new()
        {
            cost = 200,
            stock = 3,
            reward = new() { rewardType = RewardType.Gems, amount = 2500 },
        },
        new()
        {
            cost = 300,
            stock = 3,
            reward = new() { rewardType = RewardType.Relic, amount = 1 },
        },
        new()
        {
            cost = 400,
            stock = 3,
            reward = new() { rewardType = RewardType.Gold, amount = 10000 },
        },
        new()
        {
            cost = 500,
            stock = 3,
            reward = new() { rewardType = RewardType.HealthPotion, amount = 10 },
        },
    ];

    /// <summary>The event of the current raid.</summary>
    public static SpecialEvent? Instance => LiveOps.inst?.raid?.specialEvent?.FirstOrDefault();

    public string Name => Game.TEXT(nameToken);

    public string Desc => Game.TEXT(descToken);

    public string PopupDesc => Game.TEXT(popupDescToken);

    public string CurrencyCollected => Game.TEXT(currencyToken);

    /// <summary>
    /// A missing tier stays in its place as null, so index 2 is tier 3 whatever the others hold.
    /// </summary>
    public DailyActivityTier?[] Tiers => [tier1Activities, tier2Activities, tier3Activities];

    /// <summary>One activity of each tier; null when the tier has none at that index.</summary>
    public DailyActivity?[] GetDailyActivitiesAtIndicies(int first, int second, int third) =>
        [tier1Activities?.list.ElementAtOrDefault(first), tier2Activities?.list.ElementAtOrDefault(second), tier3Activities?.list.ElementAtOrDefault(third)];

    /// <summary>The currency for a kill: the event's own monsters and bosses always give some, others only by chance.</summary>
    public int GetCurrencyAmount(MonsterDef monsterDef, int level, bool isBoss)
    {
        // Checked first, so level, drop chance and boss multiplier have no effect on these
        // monsters.
        if (MonsterDef.SPECIAL_EVENT_GIMMICK_IDS.Contains(monsterDef.id))
            return CurrencyEventMonster;
        var levels = level - 1;
        var steps = CurrencyStep > 0 ? MathF.Floor(levels / CurrencyStep) : 0;
        // The raised growth applies to all levels, not just those after the last step. With the
        // defaults, level 21 gives 20 levels and 1 step: 3 + (0.5 + 0.025) * 20 = 13.5.
        var amount = CurrencyBase + (CurrencyGrowth + CurrencyStepGrowth * steps) * levels;
        // A failed roll gives 0; a passed one drops the fraction, so 13.5 pays 13.
        if (!isBoss)
            return Utils.Random.PassesRandomRoll(CurrencyDropChance) ? (int)MathF.Floor(amount) : 0;
        // A boss skips the roll. For 13.5 the product is 67.5, cut to 67 and then rounded to a
        // multiple of 5; Math.Max keeps that step at 1 or more when the multiplier is below 1.
        return ((int)MathF.Floor(CurrencyBossMultiplier * amount)).RoundTo(Math.Max(1, (int)CurrencyBossMultiplier));
    }
}
