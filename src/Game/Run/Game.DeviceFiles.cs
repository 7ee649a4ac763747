namespace Emberway;

/// <summary>The small files that belong to the device, not to the player's account.</summary>
public sealed partial class Game
{
    public static GameSettingsData gameSettings = new();
    public static LocalData localDataInstance = NewLocalData();

    public static string GetGameSettingsDataFilename() => GetSaveLocation() + "/settings.dat";

    public static string GetNotificationDataFilename() => GetSaveLocation() + "/notifications.dat";

    public static string GetCharacterDisplayDataFilename() => GetSaveLocation() + "/display.dat";

    public static string GetFavouriteDataFilename() => GetSaveLocation() + "/fav.dat";

    public static GameSettingsData LoadGameSettingsDataFromDisk() => LoadDataFile<GameSettingsData>(GetGameSettingsDataFilename(), false) ?? new GameSettingsData();

    public static void SaveGameSettingsToDisk() => SaveDataFile(GetGameSettingsDataFilename(), gameSettings, false, false, false);

    public static LocalData LoadNotificationDataFromDisk()
    {
        if (LoadDataFile<LocalData>(GetNotificationDataFilename(), true) is not { } data)
            return NewLocalData();
        data.OnPostLoad();
        return data;
    }

    /// <summary>Waits until there is a profile: what happens before is written with the next change.</summary>
    public static void SaveLocalDataToDisk()
    {
        if (PlayerManager.initialized)
            SaveDataFile(GetNotificationDataFilename(), localDataInstance, true, false, false);
    }

    public static void SaveCharacterDisplayDataToDisk(PlayerDisplayData displayData) =>
        SaveDataFile(GetCharacterDisplayDataFilename(), displayData, false, false, false);

    static LocalData NewLocalData()
    {
        var data = new LocalData();
        data.CheckedMail();
        return data;
    }
}
