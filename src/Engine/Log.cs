namespace Emberway.Engine;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}

/// <summary>Sends each message as one line to every listener. Warnings and errors are never filtered out.</summary>
public static class Log
{
    /// <summary>Lines below this level are dropped, except for warnings and errors.</summary>
    public static LogLevel Level { get; set; } = LogLevel.Info;

    public static event Action<LogLevel, string>? Written;

    /// <summary>An error was logged together with its exception.</summary>
    public static event Action<string, Exception>? Faulted;

    public static void Debug(string message) => Write(LogLevel.Debug, message);

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>
    /// For faults of the game: the player is asked to report them. For trouble with the user's files, disk or network, log a message with the
    /// exception's text. Errors in the content contain their position; all others need a stack trace.
    /// </summary>
    public static void Error(string message, Exception error)
    {
        Write(LogLevel.Error, $"{message}: {(error is ContentException ? error.Message : error)}");
        Faulted?.Invoke(message, error);
    }

    static void Write(LogLevel level, string message)
    {
        if (level >= Level || level >= LogLevel.Warning)
            Written?.Invoke(level, message);
    }
}
