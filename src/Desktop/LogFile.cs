using System.Globalization;
using Emberway.Engine;

namespace Emberway;

/// <summary>Keeps what the game reports in the user's data folder, and the session before in a second file.</summary>
sealed class LogFile : IDisposable
{
    readonly StreamWriter writer;

    public LogFile()
    {
        var folder = System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create),
            "Emberway"
        );
        Directory.CreateDirectory(folder);
        Path = System.IO.Path.Combine(folder, "log.txt");
        if (File.Exists(Path))
            File.Move(Path, System.IO.Path.Combine(folder, "log-before.txt"), true);
        writer = new StreamWriter(Path) { AutoFlush = true };
        Log.Written += Write;
    }

    public string Path { get; }

    void Write(LogLevel level, string message)
    {
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level}: {message}");
        lock (writer)
            writer.WriteLine(line);
        if (level >= LogLevel.Warning)
            Console.Error.WriteLine(line);
    }

    public void Dispose()
    {
        Log.Written -= Write;
        writer.Dispose();
    }
}
