namespace Emberway;

/// <summary>What differs between the platforms, and the record of the player that the process lives on.</summary>
public static class PlatformManager
{
    static IPlatform? _platform;

    public static PlatformSaveData? saveData;

    /// <summary>From here on this is the record that the process lives on.</summary>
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
        scheduledNotifications.Clear();
    }

    /// <summary>Reminders that are still to come, by kind, with the game clock's second at which they are due.</summary>
    public static readonly Dictionary<int, int> scheduledNotifications = [];

    /// <summary>Leaves everything alone while the player wants no reminders.</summary>
    public static void CancelLocalNotification(int type)
    {
        if (!Game.gameSettings.noNotifications)
            scheduledNotifications.Remove(type);
    }
}
