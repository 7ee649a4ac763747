using System.Globalization;
using System.Text;
using Emberway.Engine;

namespace Emberway;

/// <summary>Writes the game's log to the user's data folder, and keeps the previous session's log in a second file.</summary>
sealed class LogFile : IDisposable
{
    readonly FileStream? file;
    int lost;

    public LogFile(string folder)
    {
        Path = System.IO.Path.Combine(folder, "log.txt");
        try
        {
            if (File.Exists(Path))
                File.Move(Path, System.IO.Path.Combine(folder, "log-before.txt"), true);
            // Unbuffered: a line that couldn't be written must not be written again with the next one.
            file = new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"There is no log this time: {error.Message}");
        }
        Log.Written += Write;
    }

    public string Path { get; }

    void Write(LogLevel level, string message)
    {
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {message}");
        lock (this)
            WriteToFile(line);
        if (level >= LogLevel.Warning)
            Console.Error.WriteLine(line);
    }

    /// <summary>When the disk is full, log lines are lost, but the game goes on.</summary>
    void WriteToFile(string line)
    {
        try
        {
            file?.Write(Encoding.UTF8.GetBytes(lost > 0 ? $"({lost} lines could not be written)\n{line}\n" : line + "\n"));
            lost = 0;
        }
        catch (IOException)
        {
            lost++;
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        file?.Dispose();
    }
}
