namespace Emberway;

/// <summary>How far the player has come in the running event.</summary>
public sealed class SpecialEventCompletion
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

    /// <summary>What was done yesterday and not collected is paid now.</summary>
    public void BeginDay()
    {
        earnableCurrency = dailyEarnCap;
        showDailyRolloverNotif = true;
        foreach (var activity in dailyActivities.Where(activity => activity.progress >= activity.required && !activity.collected))
        {
            activity.collected = true;
            currency += activity.rewardAmount;
            OrvMetrics.specialEvent.currencyEarnedChallenges.Add(activity.rewardAmount);
        }
    }

    /// <summary>Takes it in full; what may still be earned shrinks when it was earned.</summary>
    public void Earn(int amount, bool counts)
    {
        currency += amount;
        if (Game.currentStats is { } run)
            run.specialCurrencyEarned += amount;
        if (!counts || earnableCurrency <= 0)
            return;
        if (earnableCurrency < amount)
            OrvMetrics.specialEvent.reachedEarningCap.Add(1);
        earnableCurrency = Math.Max(0, earnableCurrency - amount);
    }

    public static SpecialEventCompletion? Instance => PlatformManager.saveData?.playerData.raidCompletion?.specialEvent;

    /// <summary>A day's kills earn no more than the cap, but for a few that may go beyond it.</summary>
    public void EarnCurrencyFromMonster(int amount, bool canGoOverCap, out int earned)
    {
        if (earnableCurrency > 0 && amount > earnableCurrency)
            OrvMetrics.specialEvent.reachedEarningCap.Add(1);
        earned = canGoOverCap ? amount : Math.Min(amount, earnableCurrency);
        earnableCurrency = Math.Max(0, earnableCurrency - amount);
        currency += earned;
    }

    public void AddDailyActivityProgress(ActivityType type, int amount)
    {
        foreach (var activity in dailyActivities.FindAll(activity => activity.type == type))
            activity.progress = Math.Min(activity.progress + amount, activity.required);
    }
}
