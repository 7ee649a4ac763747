namespace Emberway;

/// <summary>Reads a record from the newest copy of its file that isn't damaged.</summary>
static class RecordFile
{
    sealed record Found<T>(string Copy, T Record);

    /// <summary>
    /// Only what was read completely can be called damaged, and is moved aside. When a copy can't even be opened, the player's progress may be in it:
    /// that ends the start of the game, and nothing is renamed.
    /// </summary>
    public static T? Load<T>(string path, bool encrypted, out FileState state)
        where T : class
    {
        // Without the key every file would look damaged.
        if (encrypted)
            _ = CipherSettings.Current;
        List<string> damaged = Directory.Exists(path) ? [path] : [];
        var saved = SafeFile.Copies(path).Select(Read).FirstOrDefault(found => found is not null);
        var newest = SafeFile.RunningCopies(path).Select(Read).Append(saved).OfType<Found<T>>().MaxBy(Age);
        foreach (var copy in damaged)
            SafeFile.SetAside(copy);
        if (saved is not null)
            SafeFile.KeepFromNextWrite(saved.Copy, path);
        if (newest is not null && newest != saved)
            SafeFile.TakeOver(newest.Copy, path);
        state = (newest, damaged.Count) switch
        {
            (null, 0) => FileState.Missing,
            (null, _) => FileState.Damaged,
            (_, 0) => FileState.Good,
            _ => FileState.Restored,
        };
        return newest?.Record;

        Found<T>? Read(string copy)
        {
            var text = SafeFile.Read(copy);
            try
            {
                return new Found<T>(copy, Json.Read<T>(encrypted ? text.DecryptString() : text, copy));
            }
            catch (Exception error)
            {
                Log.Error("Error loading file " + copy, error);
                damaged.Add(copy);
                return null;
            }
        }
    }

    /// <summary>Saves of older versions have no numbers, so the time of the file decides between them.</summary>
    static (long Number, DateTime Time) Age<T>(Found<T> found) => ((found.Record as PlatformSaveData)?.saveNumber ?? 0, File.GetLastWriteTimeUtc(found.Copy));
}
