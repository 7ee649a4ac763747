namespace Emberway;

/// <summary>The cloud copy of the save. On a desktop it is a folder, which the player may keep where it is synchronised.</summary>
public static class OrvCLOUD
{
    static string saveFileName = "cloud.dat";
    static Func<bool>? isLoggedIn;

    static string Slot => Path.Combine(Game.GetSaveLocation(), "cloud", saveFileName);

    public static void Initialize(string SaveFileName, Func<bool> IsLoggedInFN)
    {
        saveFileName = SaveFileName;
        isLoggedIn = IsLoggedInFN;
    }

    public static bool CanSaveToCloud() => isLoggedIn?.Invoke() ?? false;

    public static void SaveData(byte[] DataBuffer)
    {
        if (!CanSaveToCloud())
            return;
        try
        {
            SafeFile.Write(Slot, System.Text.Encoding.UTF8.GetString(DataBuffer));
        }
        catch (Exception error)
        {
            Log.Error("[OrvCLOUD] Can't write the cloud copy", error);
        }
    }

    /// <summary>Answers exactly once: with the copy, or with none.</summary>
    public static void LoadData(Action<byte[]?> callback)
    {
        byte[]? copy = null;
        try
        {
            if (CanSaveToCloud() && File.Exists(Slot))
                copy = File.ReadAllBytes(Slot);
        }
        catch (Exception error)
        {
            Log.Error("[OrvCLOUD] Can't read the cloud copy", error);
        }
        callback(copy);
    }

    public static void Reset() => isLoggedIn = null;
}
