namespace Emberway;

public static partial class PlatformManager
{
    /// <summary>Reminders that are still to come, by kind, with the game clock's second at which they are due.</summary>
    public static readonly Dictionary<int, int> scheduledNotifications = [];

    /// <summary>Leaves everything alone while the player wants no reminders.</summary>
    public static void CancelLocalNotification(int type)
    {
        if (!Game.gameSettings.noNotifications)
            scheduledNotifications.Remove(type);
    }
}
