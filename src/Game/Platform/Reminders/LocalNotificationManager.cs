namespace Emberway;

/// <summary>Decides which reminders a player gets who turns away from the game.</summary>
public static class LocalNotificationManager
{
    const int SECONDS_IN_A_DAY = 86400;
    const int SecondsToNextFreeItem = 120;
    const int LeastSecondsToRaid = 120;
    const int LeastSecondsToEventReminder = 3600;
    const int SecondsAfterDailyReset = 43200;

    /// <summary>Each kind is scheduled at most once between two visits.</summary>
    static readonly HashSet<LocalNotificationType> _scheduledNotifications = [];

    /// <summary>The reminder that has brought the player back; none when the player came alone.</summary>
    public static LocalNotificationType? openedBy;

    /// <summary>Takes back what was scheduled when the player left.</summary>
    public static void Init()
    {
        if (!Game.loadComplete)
            return;
        ClearPendingNotifications();
        PlatformManager.CancelAllNotifications();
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

    public static void ClearNotification(LocalNotificationType type)
    {
        _scheduledNotifications.Remove(type);
        PlatformManager.CancelLocalNotification(type);
    }

    /// <summary>While the player looks at another window.</summary>
    public static void Tick()
    {
        DesktopReminders.Tick();
        if (PlatformManager.GetNotificationCallback() is { } callback)
            openedBy = callback.notifType;
    }

    [StaticReset]
    public static void Reset()
    {
        _scheduledNotifications.Clear();
        openedBy = null;
    }
}
