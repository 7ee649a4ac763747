namespace Emberway;

/// <summary>Reminders for a player who has left.</summary>
public static partial class LocalNotificationManager
{
    /// <summary>The reminder that has brought the player back; none when he came by himself.</summary>
    public static LocalNotificationType? openedBy;

    /// <summary>Takes back what was scheduled when he left.</summary>
    public static void Init() { }

    public static void SetClosingNotifications() { }
}
