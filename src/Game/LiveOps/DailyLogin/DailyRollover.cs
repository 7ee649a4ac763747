namespace Emberway;

/// <summary>The game's day turns at four in the morning, UTC. Each opening of the hub checks it.</summary>
public static class DailyRollover
{
    const int HourOfReset = 4;

    /// <summary>A reset further ahead than this comes from a clock that was wrong.</summary>
    const int LongestDay = 86500;

    const int LongestSetBack = 8 * 86400;

    static PlayerData Data => PlatformManager.saveData!.playerData;

    /// <summary>A clock that was set back brings days again, but not their gifts. One that was wrong by more than a week is forgotten.</summary>
    static bool HasHadGift => (long)Data.giftedUntilUnixStamp - Data.dailyResetUnixStamp is >= 0 and < LongestSetBack;

    /// <summary>Midnight has passed since the last look.</summary>
    public static bool IsDue => Data.dailyResetUnixStamp <= ServerManager.CurrentUnixTime;

    /// <summary>Fills the day's allowances when a new one has begun, and notes when the gift for logging in is due.</summary>
    public static void Check()
    {
        var now = Data.latestUnixTimeStamp = ServerManager.CurrentUnixTime;
        var left = (long)Data.dailyResetUnixStamp - now;
        if (left > LongestDay)
        {
            ResetDailyResetTime();
            // A gift that is due stays due.
            if (Data.dailyLoginUnixStamp > now)
                Data.dailyLoginUnixStamp = Data.dailyResetUnixStamp;
        }
        else if (left < 1)
        {
            BeginDay();
        }
        Game.RUN_DAILY_LOGIN |= Data.dailyLoginUnixStamp <= now && !HasHadGift;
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
        PlayerManager.ModifyAdRevives(DefManager.iapShopData.dailyAdRevives, false);
        if (SpecialEventCompletion.Instance is { active: true } progress)
            progress.BeginDay(isFirst: LiveOps.inst?.raid?.timeSpan.StartUnix >= lastDayEnded);
        PlayerManager.ModifyDailyFreeBoosts(DefManager.iapShopData.dailyFreeBoosts, true);
    }

    /// <summary>Tomorrow's date, whatever the hour now.</summary>
    public static void ResetDailyResetTime() =>
        Data.dailyResetUnixStamp = ServerManager.GetTimeLeftUnix(ServerManager.CurrentDateTime.Date.AddDays(1).AddHours(HourOfReset));
}
