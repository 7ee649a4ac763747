using System.Runtime.InteropServices;

namespace Emberway;

/// <summary>
/// Offers the player to keep a report of an error. The report is a file beside the saves, and holds what the log holds of the error:
/// no key, no token, nothing of the profile.
/// </summary>
public static class ErrorReports
{
    /// <summary>Errors whose text begins so are no news to anyone.</summary>
    const string Known = "[ATN]";

    static readonly Lock gate = new();
    static (string Message, string Trace)? noted;
    static bool offered;

    public static string FilePath => Path.Combine(Game.GetSaveLocation(), "error-report.txt");

    /// <summary>Begins to listen. Only the game in its window does; tests and tools read the log themselves.</summary>
    public static void Watch() => Log.Written += Note;

    /// <summary>Keeps the first exception; those that follow are often its consequences. Any thread may log.</summary>
    static void Note(LogLevel level, string message)
    {
        var trace = message.IndexOf("\n   at ", StringComparison.Ordinal);
        if (level != LogLevel.Error || trace < 0 || message.StartsWith(Known, StringComparison.Ordinal))
            return;
        lock (gate)
            noted ??= (message[..trace], message[(trace + 1)..]);
    }

    /// <summary>In the idle hub, once a launch, when nothing else is open.</summary>
    public static void Tick()
    {
        if (offered || noted is not { } error || !UI.IsInScreenGame() || UI.IsBusyWithPopups())
            return;
        offered = true;
        UI.ShowSubmitErrorPopup(error.Message, error.Trace);
    }

    /// <summary>Says in the callback whether the report could be written.</summary>
    public static void Submit(string message, string stackTrace, Action<bool>? callback)
    {
        var written = false;
        try
        {
            File.WriteAllText(
                FilePath,
                $"{Clock.UtcNow:u}\nEmberway {SubScreenOptions.VersionText}\n{RuntimeInformation.OSDescription}\n\n{message}\n\n{stackTrace}\n"
            );
            written = true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The error report can't be written to {FilePath}: {error.Message}");
        }
        callback?.Invoke(written);
    }

    [StaticReset]
    public static void Reset()
    {
        Log.Written -= Note;
        (noted, offered) = (null, false);
    }
}
