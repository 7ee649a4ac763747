namespace Emberway;

/// <summary>The files of the player's data folder.</summary>
public sealed partial class Game
{
    public static string GetSaveFileLocation() => GetSaveLocation() + "/save.dat";

    /// <summary>Writes a record. What goes wrong is logged and leaves the old file as it was.</summary>
    /// <param name="fast">Without waiting for the disk.</param>
    public static void SaveDataFile<T>(string filename, T data, bool encrypted, bool prettyPrint, bool toCloud, bool fast = false)
    {
        try
        {
            var text = Json.Write(data, prettyPrint);
            if (encrypted)
                text = OV_StringExtension.EncryptString(text);
            if (toCloud)
                OrvCLOUD.SaveData(System.Text.Encoding.UTF8.GetBytes(text));
            if (fast)
                SafeFile.WriteFast(filename, text);
            else
                SafeFile.Write(filename, text);
        }
        catch (Exception error)
        {
            Log.Error("Error saving file " + filename, error);
            PlayerNotices.Add(new PlayerNotice("ui_save_trouble_title", "ui_save_failed_body"));
        }
    }

    /// <summary>Reads a record; none when there is no file, or none that can be read.</summary>
    /// <exception cref="IOException">The key to encrypted files can't be had now. They are left alone.</exception>
    public static T? LoadDataFile<T>(string filename, bool encrypted) where T : class => LoadDataFile<T>(filename, encrypted, out _);

    public static T? LoadDataFile<T>(string filename, bool encrypted, out FileState state) where T : class
    {
        // Without the key every file would seem damaged.
        if (encrypted)
            _ = CipherSettings.Current;
        var damaged = false;
        foreach (var copy in SafeFile.Copies(filename).ToArray())
        {
            try
            {
                var text = SafeFile.Read(copy);
                var record = Json.Read<T>(encrypted ? OV_StringExtension.DecryptString(text) : text, copy);
                if (copy != filename)
                    SafeFile.PutInPlace(copy, filename);
                state = damaged ? FileState.Restored : FileState.Good;
                return record;
            }
            catch (Exception error)
            {
                Log.Error("Error loading file " + copy, error);
                SafeFile.SetAside(copy);
                damaged = true;
            }
        }
        state = damaged ? FileState.Damaged : FileState.Missing;
        return null;
    }
}
