namespace Emberway;

/// <summary>Access to the current platform and to the save data that the game is using.</summary>
public static class PlatformManager
{
    static IPlatform? _platform;

    public static PlatformSaveData? saveData;

    /// <summary>Sets the save data that the game uses from now on.</summary>
    public static void Initialize(PlatformSaveData save)
    {
        saveData = save;
        _platform = new DesktopPlatform();
        _platform.InitializePlatform();
    }

    public static PlatformType GetPlatformType() => _platform?.GetPlatformType() ?? PlatformType.Unknown;

    public static string GetPlayerCode() => saveData?.playerData?.playerCode ?? "";

    public static void ShowMoreGames() => _platform?.ShowMoreGames();

    public static void Rate() => _platform?.ShowRateUs();

    public static void OpenGameURL() => _platform?.ShowGamePage();

    public static void PostDistanceRanScore(int distanceRan) => _platform?.PostDistanceRanScore(distanceRan);

    public static long GetAvailableDiskSpaceInBytes() => _platform?.GetAvailableDiskSpaceInBytes() ?? -1;

    [StaticReset]
    public static void Reset()
    {
        (saveData, _platform) = (null, null);
    }

    /// <summary>The data attached to a reminder, returned when the reminder is clicked.</summary>
    public sealed class LocalNotifCallback
    {
        public LocalNotificationType notifType;
        public int creationUnix;
    }

    public static void QueueLocalNotification(int secondsLeft, LocalNotificationType type, params LocalizationSubStringToken[] tokens)
    {
        if (Game.gameSettings.noNotifications || LocalNotificationDefs.GetNotificationForType(type) is not { } def)
            return;
        var (title, body) = (def.LocalizedTitle, def.LocalizedMessage);
        if (type == LocalNotificationType.EventCurrencyReadyToCollect)
            body = body.Replace("{CURRENCY}", SpecialEvent.Instance is { } running ? Game.TEXT(running.currencyToken) : "");
        foreach (var token in tokens)
            (title, body) = (title.Replace(token.token, token.value), body.Replace(token.token, token.value));
        CancelLocalNotification(type);
        ScheduleDeviceNotification(title, body, type, secondsLeft, def);
    }

    /// <summary>Does nothing when the player has switched reminders off.</summary>
    public static void CancelLocalNotification(LocalNotificationType type)
    {
        if (!Game.gameSettings.noNotifications)
            DesktopReminders.Cancel((int)type);
    }

    /// <param name="alternateLargeIcon">Replaces the definition's large icon, unless it is empty.</param>
    public static void ScheduleDeviceNotification(
        string title,
        string body,
        LocalNotificationType type,
        int secondsLeft,
        LocalNotificationDef notifDef,
        string alternateLargeIcon = ""
    )
    {
        if (secondsLeft < 1)
            return;
        var reminder = new DesktopReminders.Reminder
        {
            id = (int)type,
            title = title,
            body = body,
            callback = GetNotifCallbackJson(type),
            largeIcon = alternateLargeIcon != "" ? alternateLargeIcon : notifDef.androidIconLarge,
            smallIcon = notifDef.androidIconSmall,
        };
        DesktopReminders.Send(reminder, secondsLeft);
    }

    public static string GetNotifCallbackJson(LocalNotificationType type) =>
        Json.Write(new LocalNotifCallback { notifType = type, creationUnix = ServerManager.CurrentUnixTime });

    /// <summary>The reminder that the player has clicked to return to the game; null when there was none.</summary>
    public static LocalNotifCallback? GetNotificationCallback()
    {
        var data = DesktopReminders.TakeClicked();
        return data == "" ? null : Json.Read<LocalNotifCallback>(data, "a clicked reminder");
    }

    public static void CancelAllNotifications() => DesktopReminders.CancelAll();

    /// <summary>Removes the reminders that the desktop still shows.</summary>
    public static void ClearRecievedNotifications() => DesktopReminders.RemoveShown();
}
