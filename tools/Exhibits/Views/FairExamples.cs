namespace Emberway;

/// <summary>Sets up a raid or a season that has been running for a day, with some progress by the player.</summary>
static class FairExamples
{
    public static void Begin(bool season) => Begin(raid => raid.specialEvent.Length > 0 == season);

    public static void Begin(int raidId) => Begin(raid => raid.raidId == raidId);

    static void Begin(Func<LiveOps.Raid, bool> isWanted)
    {
        var now = ServerManager.CurrentDateTime;
        var week = now;
        var day = LiveCalendar.At(week);
        while (!isWanted(day.raid!))
            day = LiveCalendar.At(week = week.AddDays(7));
        day.raid!.timeSpan = LiveCalendar.Span(now.AddDays(-1), now.AddDays(4.3));
        LiveOps.SetLiveOpsInstance(day);
        PopupEventInfo.MarkAsShown();
        // Otherwise the calendar would replace this raid with its own.
        OrvApiServer.localServer = null;
        // The level that the raid requires.
        PlayerManager.CurrentClassInst!.level = Math.Max(day.raid.minPlayerLevelEntry, PlayerManager.PlayerLevel);
        Game.currentStats = new GameStats();
        var run = 820f;
        MapRaids.SyncProgress(560, ref run);
        Game.currentStats = null;
        if (SpecialEventCompletion.Instance is not { } progress)
            return;
        progress.EarnCurrencyFromMonster(140, false, out _);
        progress.AddDailyActivityProgress(progress.dailyActivities[0].type, 200);
        progress.AddDailyActivityProgress(progress.dailyActivities[1].type, 2);
        progress.AddDailyActivityProgress(progress.dailyActivities[2].type, progress.dailyActivities[2].required);
        progress.Collect(progress.dailyActivities[2]);
    }

    /// <summary>Marks the announcement as seen, so that it doesn't cover the exhibit.</summary>
    public static void Open(UISubType popup, bool season)
    {
        Begin(season);
        UI.ShowPopup(popup);
    }

    public static void ShowSoldOut()
    {
        Begin(season: true);
        SpecialEventCompletion.Instance!.collectedCurrencyRewards = [.. SpecialEvent.Instance!.currencyRewards.Select(entry => entry.stock)];
        UI.ShowPopup(UISubType.PopupEventRewards);
    }
}
