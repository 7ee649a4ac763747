namespace Emberway;

/// <summary>The daily login reward. It is given and saved together with the login; the window only shows it.</summary>
public static class DailyLogin
{
    /// <summary>The result of a daily login.</summary>
    /// <param name="Day">The index of the reward in the daily series.</param>
    /// <param name="DaysBefore">The number of earlier logins that count towards the cumulative reward.</param>
    /// <param name="Long">The next cumulative reward; null when there is none.</param>
    /// <param name="LongIsPaid">True when this login completes the cumulative reward.</param>
    public sealed record Visit(LiveOps.DailyLoginBonus Bonus, int Day, int DaysBefore, LiveOps.DailyLoginBonus.CumulativeReward? Long, bool LongIsPaid)
    {
        public RewardDef Gift => Bonus.rewards[Day];
    }

    /// <summary>The latest login, for the window.</summary>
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

    /// <summary>Counts the login. Both series start again when they are complete, and when the server has made them shorter.</summary>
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
        CmpTopInfo.Await(gift);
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
