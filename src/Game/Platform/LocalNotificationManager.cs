namespace Emberway;

/// <summary>Reminders for a player who has left. A desktop has nobody to deliver them, so none is ever due.</summary>
public static class LocalNotificationManager
{
    /// <summary>The reminder that has brought the player back; none when he came by himself.</summary>
    public static LocalNotificationType? openedBy;

    /// <summary>Takes back what was scheduled when he left.</summary>
    public static void Init() => PlatformManager.scheduledNotifications.Clear();

    public static void SetClosingNotifications() { }
}
