namespace Emberway;

/// <summary>An event that rides on a raid, with a currency, daily challenges and a shop of its own.</summary>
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

    /// <summary>The event that rides on the present raid.</summary>
    public static SpecialEvent? Instance => LiveOps.inst?.raid?.specialEvent?.FirstOrDefault();

    public string Name => Game.TEXT(nameToken);

    public string Desc => Game.TEXT(descToken);

    public string PopupDesc => Game.TEXT(popupDescToken);

    public string CurrencyCollected => Game.TEXT(currencyToken);

    public DailyActivityTier?[] Tiers => [tier1Activities, tier2Activities, tier3Activities];

    /// <summary>One of each tier; none where a tier has no such one.</summary>
    public DailyActivity?[] GetDailyActivitiesAtIndicies(int first, int second, int third) =>
        [tier1Activities?.list.ElementAtOrDefault(first), tier2Activities?.list.ElementAtOrDefault(second), tier3Activities?.list.ElementAtOrDefault(third)];

    /// <summary>What a kill yields: always something from the event's own guests and from bosses, now and then something from others.</summary>
    public int GetCurrencyAmount(MonsterDef monsterDef, int level, bool isBoss)
    {
        if (MonsterDef.SPECIAL_EVENT_GIMMICK_IDS.Contains(monsterDef.id))
            return CurrencyEventMonster;
        var levels = level - 1;
        var steps = CurrencyStep > 0 ? MathF.Floor(levels / CurrencyStep) : 0;
        var amount = CurrencyBase + (CurrencyGrowth + CurrencyStepGrowth * steps) * levels;
        if (!isBoss)
            return Utils.Random.PassesRandomRoll(CurrencyDropChance) ? (int)MathF.Floor(amount) : 0;
        return ((int)MathF.Floor(CurrencyBossMultiplier * amount)).RoundTo(Math.Max(1, (int)CurrencyBossMultiplier));
    }
}
