namespace Emberway;

/// <summary>How far the player has come in the running event.</summary>
public sealed partial class SpecialEventCompletion
{
    public bool active;
    public int currency;
    public int earnableCurrency;
    public int dailyEarnCap;
    public int dailyTier1Index;
    public int dailyTier1MaxIndex;
    public int dailyTier2Index;
    public int dailyTier2MaxIndex;
    public int dailyTier3Index;
    public int dailyTier3MaxIndex;
    public DailyActivityTier? tier1Activities;
    public DailyActivityTier? tier2Activities;
    public DailyActivityTier? tier3Activities;
    public List<DailyActivityProgress> dailyActivities = [];
    public List<int> collectedCurrencyRewards = [];
    public List<int> seenNotifsCurrencyRewards = [];
    public int shownChallengeProgress;
    public int shownDailyProgress;
    public bool showDailyRolloverNotif;
    public float finalGoldConversion;
}
