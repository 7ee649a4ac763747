namespace Emberway;

/// <summary>Decides which reminders the player gets after leaving the game's window.</summary>
public static class LocalNotificationManager
{
    const int SECONDS_IN_A_DAY = 86400;
    const int SecondsToNextFreeItem = 120;
    const int LeastSecondsToRaid = 120;
    const int LeastSecondsToEventReminder = 3600;
    const int SecondsAfterDailyReset = 43200;

    /// <summary>The kinds scheduled since the player's last visit; each is scheduled only once.</summary>
    static readonly HashSet<LocalNotificationType> _scheduledNotifications = [];

    /// <summary>The reminder that the player has clicked to return to the game; null when there was none.</summary>
    public static LocalNotificationType? openedBy;

    /// <summary>Cancels the reminders that were scheduled when the player left, and removes those that were shown.</summary>
    public static void Init()
    {
        if (!Game.loadComplete)
            return;
        ClearPendingNotifications();
        PlatformManager.CancelAllNotifications();
        ClearRecievedNotifications();
    }

    public static void ClearPendingNotifications()
    {
        _scheduledNotifications.Clear();
        for (var type = 0; type < (int)LocalNotificationType.Count; type++)
            PlatformManager.CancelLocalNotification((LocalNotificationType)type);
    }

    public static void SetClosingNotifications()
    {
        if (!Game.loadComplete)
            return;
        ScheduleNotification(LocalNotificationType.ComeBack24H, SECONDS_IN_A_DAY);
        ScheduleNotification(LocalNotificationType.ComeBack72H, 3 * SECONDS_IN_A_DAY);
        if (PlayerManager.Energy < PlayerManager.MaxEnergy)
            ScheduleNotification(LocalNotificationType.FullEnergy, PlayerManager.SecondsUntilFullEnergy);
        var now = ServerManager.CurrentUnixTime;
        var untilReset = PlatformManager.saveData!.playerData.dailyResetUnixStamp - now;
        if (untilReset > 0)
            ScheduleNotification(LocalNotificationType.DailyRewardsReset, untilReset);
        if (PlayerManager.FreeItemsInst is { collectedIndexes.Count: > 0 } items)
            ScheduleNotification(LocalNotificationType.FreeItemsRefreshed, items.generatedTimestamp + DefManager.iapShopData.freeItems.refreshTimer - now);
        else
            ScheduleNotification(LocalNotificationType.FreeItemToGetReminder, SecondsToNextFreeItem);
        if (LiveOps.inst?.raid is { } raid)
            SetRaidReminders(raid, untilReset);
    }

    static void SetRaidReminders(LiveOps.Raid raid, int untilReset)
    {
        var untilStart = (int)raid.timeSpan.TimeUntil.TotalSeconds;
        if (!LiveOps.RaidActive && PlayerManager.PlayerLevel >= raid.minPlayerLevelEntry && untilStart > LeastSecondsToRaid)
            ScheduleNotification(LocalNotificationType.UpcomingRaidIsActive, untilStart);
        if (!LiveOps.RaidActive || SpecialEvent.Instance is null)
            return;
        var left = (int)raid.timeSpan.TimeLeft.TotalSeconds;
        if (left >= 4 * SECONDS_IN_A_DAY)
            ScheduleNotification(LocalNotificationType.EventCurrencyReadyToCollect, untilReset + SecondsAfterDailyReset);
        Before(LocalNotificationType.EventTimeRunningOut, 3);
        Before(LocalNotificationType.EventLastChanceTimeRunningOut, 2);
        Before(LocalNotificationType.EventLastChanceTimeRunningOut, 1);

        void Before(LocalNotificationType type, int days)
        {
            if (left - days * SECONDS_IN_A_DAY >= LeastSecondsToEventReminder)
                ScheduleNotification(type, left - days * SECONDS_IN_A_DAY);
        }
    }

    public static void ScheduleNotification(LocalNotificationType type, int secondsDelay, params LocalizationSubStringToken[] tokens)
    {
        if (_scheduledNotifications.Add(type))
            PlatformManager.QueueLocalNotification(secondsDelay, type, tokens);
    }

    /// <summary>What is said about a raid and its season may be wrong a day later. The other reminders hold for as long as the player is away.</summary>
    public static bool HoldsForADay(int id) =>
        (LocalNotificationType)id is >= LocalNotificationType.UpcomingRaidIsActive and <= LocalNotificationType.EventLastChanceTimeRunningOut;

    public static void ClearNotification(LocalNotificationType type)
    {
        _scheduledNotifications.Remove(type);
        PlatformManager.CancelLocalNotification(type);
    }

    public static void ClearRecievedNotifications() => PlatformManager.ClearRecievedNotifications();

    /// <summary>Shows what is due. A click on a reminder brings the game back to the player.</summary>
    public static void Tick()
    {
        DesktopReminders.Tick();
        if (PlatformManager.GetNotificationCallback() is not { } callback)
            return;
        openedBy = callback.notifType;
        Screen.BringToFront();
    }

    [StaticReset]
    public static void Reset()
    {
        _scheduledNotifications.Clear();
        openedBy = null;
    }
}
