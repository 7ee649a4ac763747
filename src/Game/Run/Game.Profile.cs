namespace Emberway;

/// <summary>The save file: reading it at the start, the profile of a new player, and taking over a copy from elsewhere.</summary>
public sealed partial class Game
{
    /// <summary>The process began without a save: some things greet a new player.</summary>
    public static bool FIRST_SESSION;

    const long LeastFreeSpace = 16 * 1024 * 1024;

    /// <summary>Warns a player whose disk is nearly full. Saving goes on as long as it can.</summary>
    public static void CheckForFreeSpace(long free)
    {
        if (free is >= 0 and < LeastFreeSpace)
            PlayerNotices.Add(new PlayerNotice("ui_low_free_disk_space_title", "ui_low_free_disk_space_body"));
    }

    /// <summary>In the middle of a run nothing may hold the picture up; its end writes for good.</summary>
    public static void SavePlatformData(PlatformSaveData data, bool toCloud) =>
        SaveDataFile(GetSaveFileLocation(), data, true, false, toCloud && data.finishedTutorial, !toCloud && focus == GameFocus.AdventureMode);

    /// <summary>The player's record, or a new one. Who left in the middle of the tutorial begins again, but stays the same player.</summary>
    public static PlatformSaveData LoadPlatformData()
    {
        var data = LoadDataFile<PlatformSaveData>(GetSaveFileLocation(), true, out var state);
        if (state == FileState.Restored)
            PlayerNotices.Add(new PlayerNotice("ui_save_trouble_title", "ui_save_restored_body"));
        if (state == FileState.Damaged)
            PlayerNotices.Add(new PlayerNotice("ui_save_trouble_title", "ui_save_lost_body", ("FOLDER", GetSaveLocation())));
        if (data is null)
        {
            FIRST_SESSION = true;
            return CreateDefaultSaveData();
        }
        if (data.version > PlatformSaveData.CURRENT_SAVEDATA_VERSION)
            Log.Warning("The save comes from a newer version. A copy of it stays as " + SafeFile.Keep(GetSaveFileLocation(), "v" + data.version));
        data.version = PlatformSaveData.CURRENT_SAVEDATA_VERSION;
        if (data.finishedTutorial)
            return data;
        var fresh = CreateDefaultSaveData();
        fresh.playerData.playerCode = data.playerData.playerCode;
        fresh.playerData.authToken = data.playerData.authToken;
        return fresh;
    }

    /// <summary>A record from the bytes of a save, or none when they are no such thing.</summary>
    public static PlatformSaveData? LoadDataFromBytes(byte[] DataBytes, bool Encrypted)
    {
        try
        {
            var text = System.Text.Encoding.UTF8.GetString(DataBytes);
            return Json.Read<PlatformSaveData>(Encrypted ? OV_StringExtension.DecryptString(text) : text, "save copy");
        }
        catch (Exception error)
        {
            Log.Error("Error loading bytes", error);
            return null;
        }
    }

    public static PlatformSaveData? LoadDataFromCloud(byte[]? CloudBytes) =>
        CloudBytes is not null && LoadDataFromBytes(CloudBytes, true) is { version: > 0 } data ? data : null;

    /// <summary>Makes a copy from elsewhere the player's record. The one it replaces stays beside the save.</summary>
    public static void ApplyCloudData(PlatformSaveData cloudData)
    {
        if (File.Exists(GetSaveFileLocation()))
            SafeFile.Keep(GetSaveFileLocation(), "replaced");
        PlatformManager.saveData = cloudData;
        TakeProfile(cloudData.playerData);
        OrvMetrics.TakePlayer(cloudData.playerData.playerMetrics ??= new OrvMetrics.Player());
        PlayerManager.SavePlayerData(false);
        FIRST_SESSION = false;
        PlayerManager.RefreshDisplayData();
        PlayerManager.LookChanged(null);
    }
}
