namespace Emberway;

/// <summary>The daily reset, at four in the morning UTC. It is checked each time the hub opens.</summary>
public static class DailyRollover
{
    const int HourOfReset = 4;

    /// <summary>The longest valid time until the reset in seconds. A longer one means that the clock was wrong.</summary>
    const int LongestDay = 86500;

    const int LongestSetBack = 8 * 86400;

    static PlayerData Data => PlatformManager.saveData!.playerData;

    /// <summary>
    /// Setting the clock back repeats days, but not their rewards. A difference of more than a week is ignored, since the clock must have been wrong
    /// before.
    /// </summary>
    static bool HasHadGift => (long)Data.giftedUntilUnixStamp - Data.dailyResetUnixStamp is >= 0 and < LongestSetBack;

    /// <summary>The 32-bit clock stops in January 2038. From then on every stored time would always be due, so no new day begins.</summary>
    static bool ClockHasEnded => ServerManager.CurrentUnixTime == int.MaxValue;

    /// <summary>The Unix time of the next daily reset.</summary>
    public static int EndOfDay => Data.dailyResetUnixStamp;

    /// <summary>True when the time of the daily reset has passed.</summary>
    public static bool IsDue => Data.dailyResetUnixStamp <= ServerManager.CurrentUnixTime && !ClockHasEnded;

    /// <summary>On a new day, resets the daily limits and sets when the login reward is due.</summary>
    public static void Check()
    {
        var now = Data.latestUnixTimeStamp = ServerManager.CurrentUnixTime;
        var left = (long)Data.dailyResetUnixStamp - now;
        if (left > LongestDay)
        {
            ResetDailyResetTime();
            // Only a login reward that isn't due yet is moved.
            if (Data.dailyLoginUnixStamp > now)
                Data.dailyLoginUnixStamp = Data.dailyResetUnixStamp;
        }
        else if (IsDue)
        {
            BeginDay();
        }
        Game.RUN_DAILY_LOGIN = Data.dailyLoginUnixStamp <= now && !HasHadGift && !ClockHasEnded;
    }

    static void BeginDay()
    {
        var lastDayEnded = Data.dailyResetUnixStamp;
        ResetDailyResetTime();
        Data.dailyRewardsCollected = [];
        PlayerManager.ModifyFreeWheels(DefManager.mapModeFile.dailyWheelSpins, false);
        PlayerManager.ModifyAdWatches(DefManager.iapShopData.rewardedAdCount, false);
        PlayerManager.ModifyFreeRelics(DefManager.mapModeFile.dailyFreeRelics, false);
        PlayerManager.ModifyFreeRelicStrikes(DefManager.mapModeFile.dailyFreeRelicStrikes, false);
        Data.mapCompletion.SetRandomRelicOpportunitys();
        PlayerManager.ModifyFreeRevives(DefManager.mapModeFile.dailyFreeRevives, false);
        PlayerManager.ModifyAdRevives(DefManager.iapShopData.dailyAdRevives, false);
        if (SpecialEventCompletion.Instance is { active: true } progress)
            progress.BeginDay(isFirst: LiveOps.inst?.raid?.timeSpan.StartUnix >= lastDayEnded);
        PlayerManager.ModifyDailyFreeBoosts(DefManager.iapShopData.dailyFreeBoosts, true);
    }

    /// <summary>Sets the next reset: today's if it is still to come, otherwise tomorrow's.</summary>
    public static void ResetDailyResetTime() =>
        Data.dailyResetUnixStamp = ServerManager.GetTimeLeftUnix(ServerManager.CurrentDateTime.AddHours(-HourOfReset).Date.AddDays(1).AddHours(HourOfReset));
}
