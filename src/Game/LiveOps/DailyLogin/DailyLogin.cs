namespace Emberway;

/// <summary>The gift for coming back, once a day. It is the player's, and saved, in the moment in which the day is booked; the window only shows it.</summary>
public static class DailyLogin
{
    /// <summary>What the latest visit has brought.</summary>
    /// <param name="Day">Counted from 0, in the row of gifts.</param>
    /// <param name="DaysBefore">Days that counted for the long row before today.</param>
    /// <param name="Long">The gift at the end of the long row's present part; none when there is no such row.</param>
    /// <param name="LongIsPaid">Today was the last day that it took.</param>
    public sealed record Visit(LiveOps.DailyLoginBonus Bonus, int Day, int DaysBefore, LiveOps.DailyLoginBonus.CumulativeReward? Long, bool LongIsPaid)
    {
        public RewardDef Gift => Bonus.rewards[Day];
    }

    /// <summary>For the window.</summary>
    public static Visit? latest;

    [StaticReset]
    internal static void ResetStatics() => latest = null;

    static PlayerData Data => PlatformManager.saveData!.playerData;

    public static void Book()
    {
        if (LiveOps.inst?.dailyLoginBonus is not { rewards.Count: > 0 } bonus)
            return;
        PlayerManager.SaveAsOne(() =>
        {
            Data.dailyLoginUnixStamp = Data.giftedUntilUnixStamp = Data.dailyResetUnixStamp;
            latest = Count(bonus, Data.loginCompletion ??= new());
            Give(latest.Gift);
            if (latest is { LongIsPaid: true, Long.reward: { } reward })
                Give(reward);
            OrvMetrics.PlayerMetrics?.dailyLogins.Add(1);
        });
    }

    /// <summary>Both rows begin again when they are over, and when a server has made them shorter.</summary>
    static Visit Count(LiveOps.DailyLoginBonus bonus, DailyLoginCompletion progress)
    {
        var day = progress.currentDay;
        if (day < 0 || day >= bonus.rewards.Count)
            day = 0;
        progress.currentDay = day + 1;
        if (bonus.cumulativeRewards.Count == 0)
            return new(bonus, day, 0, null, false);
        if (progress.cumulativeIndex < 0 || progress.cumulativeIndex >= bonus.cumulativeRewards.Count)
            progress.cumulativeIndex = progress.cumulativeDay = 0;
        var (before, goal) = (progress.cumulativeDay, bonus.cumulativeRewards[progress.cumulativeIndex]);
        var reached = ++progress.cumulativeDay >= goal.requiredDays;
        if (reached && ++progress.cumulativeIndex == bonus.cumulativeRewards.Count)
            progress.cumulativeIndex = progress.cumulativeDay = 0;
        return new(bonus, day, before, goal, reached);
    }

    static void Give(RewardDef gift)
    {
        Game.GivePlayerRewards(gift, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
        var tap = gift.rewardType switch
        {
            RewardType.Gold => OrvMetrics.tapsAndSinks.goldTapDailyLogin,
            RewardType.Gems => OrvMetrics.tapsAndSinks.gemTapDailyLogin,
            RewardType.Energy => OrvMetrics.tapsAndSinks.energyTapDailyLogin,
            _ => null,
        };
        tap?.Add(gift.amount);
    }
}
