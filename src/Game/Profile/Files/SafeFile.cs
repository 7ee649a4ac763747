namespace Emberway;

/// <summary>
/// Files that are never lost halfway. A text is written beside its file, flushed, and only then put in place; the copy before
/// it stays as ".old". What can't be read is moved aside under a name of its own.
/// </summary>
public static class SafeFile
{
    const string Fresh = ".new";
    const string LastGood = ".old";
    const string Running = ".run";
    const string NextRunning = ".run2";
    const string Spare = ".run.new";

    /// <summary>Unreadable files that couldn't be moved yet. Nothing is written over them.</summary>
    static readonly HashSet<string> inTheWay = [];

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlyMemory<byte> text)
    {
        foreach (var _ in WriteInSteps(path, text)) { }
    }

    /// <summary>The steps of a write one by one: a process may end after any of them.</summary>
    public static IEnumerable<string> WriteInSteps(string path, ReadOnlyMemory<byte> text)
    {
        if (inTheWay.Contains(path) && SetAside(path) is null)
            throw new IOException("an unreadable file can't be moved out of the way");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var stream = new FileStream(path + Fresh, PrivateFile(FileMode.Create)))
        {
            stream.Write(text.Span);
            stream.Flush(true);
        }
        yield return "written beside";
        if (File.Exists(path))
            File.Move(path, path + LastGood, true);
        yield return "last copy kept";
        File.Move(path + Fresh, path, true);
        yield return "put in place";
        foreach (var running in new[] { Running, NextRunning, Spare })
            File.Delete(path + running);
    }

    /// <summary>
    /// For what changes many times a minute: written beside the file without waiting for the disk. It outlives the process; should a
    /// power cut spoil it, the file itself is still there. Two names take turns and the file before the last is written over, since replacing
    /// and deleting files makes some file systems wait.
    /// </summary>
    public static void WriteFast(string path, ReadOnlySpan<byte> text)
    {
        using (var stream = new FileStream(path + Spare, PrivateFile(FileMode.OpenOrCreate)))
        {
            stream.Write(text);
            stream.SetLength(text.Length);
        }
        var (last, next) = File.Exists(path + Running) ? (Running, NextRunning) : (NextRunning, Running);
        File.Move(path + Spare, path + next, true);
        if (File.Exists(path + last))
            File.Move(path + last, path + Spare, true);
    }

    /// <summary>Only the user can read it. Elsewhere than on Unix the folder's own rights see to that.</summary>
    static FileStreamOptions PrivateFile(FileMode mode)
    {
        var options = new FileStreamOptions
        {
            Mode = mode,
            Access = FileAccess.Write,
            Share = FileShare.None,
        };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    /// <summary>Virus scanners and the like may hold a file for a moment; that doesn't make it unreadable.</summary>
    public static string Read(string path)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return File.ReadAllText(path);
            }
            catch (IOException) when (attempt < 5)
            {
                Thread.Sleep(40);
            }
        }
    }

    /// <summary>The file and what may stand in for it, newest first. A fresh copy is complete when the file itself is gone.</summary>
    public static IEnumerable<string> Copies(string path)
    {
        var saved = File.GetLastWriteTimeUtc(path);
        var running = new[] { path + Running, path + NextRunning }.Where(copy => File.Exists(copy) && File.GetLastWriteTimeUtc(copy) >= saved);
        return running.OrderByDescending(File.GetLastWriteTimeUtc).Concat(new[] { path, path + Fresh, path + LastGood }.Where(File.Exists));
    }

    /// <summary>Makes a copy the file itself, so that the next write doesn't start by overwriting the only good one.</summary>
    public static void PutInPlace(string copy, string path)
    {
        File.Copy(copy, path + ".back", true);
        File.Move(path + ".back", path, true);
    }

    /// <summary>Moves a file out of the way of the next write; gives its new name, or null when it won't move.</summary>
    public static string? SetAside(string path)
    {
        try
        {
            var name = FreeName(path + ".damaged");
            if (File.Exists(path))
                File.Move(path, name);
            inTheWay.Remove(path);
            return name;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("Can't move a damaged file aside: " + path, error);
            inTheWay.Add(path);
            return null;
        }
    }

    /// <summary>Keeps a copy that no later write touches.</summary>
    public static string Keep(string path, string reason)
    {
        var name = FreeName($"{path}.{reason}");
        File.Copy(path, name);
        return name;
    }

    static string FreeName(string wanted)
    {
        var name = wanted;
        for (var i = 2; File.Exists(name); i++)
            name = $"{wanted}{i}";
        return name;
    }
}
