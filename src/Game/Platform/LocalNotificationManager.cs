namespace Emberway;

/// <summary>Reminders for a player who has left.</summary>
public static partial class LocalNotificationManager
{
    /// <summary>Takes back what was scheduled when he left.</summary>
    public static void Init() { }

    public static void SetClosingNotifications() { }
}
