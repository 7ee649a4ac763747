namespace Emberway.Engine;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}

/// <summary>One line a message, to every listener. Warnings and errors always get through.</summary>
public static class Log
{
    /// <summary>Lines below this level are dropped. Warnings and errors can't be.</summary>
    public static LogLevel Level { get; set; } = LogLevel.Info;

    public static event Action<LogLevel, string>? Written;

    public static void Debug(string message) => Write(LogLevel.Debug, message);

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>Errors in the content say where they are; all others need a stack trace.</summary>
    public static void Error(string message, Exception error) => Write(LogLevel.Error, $"{message}: {(error is ContentException ? error.Message : error)}");

    static void Write(LogLevel level, string message)
    {
        if (level >= Level || level >= LogLevel.Warning)
            Written?.Invoke(level, message);
    }
}
