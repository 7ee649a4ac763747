namespace Emberway;

public sealed partial class SpecialEventCompletion
{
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
