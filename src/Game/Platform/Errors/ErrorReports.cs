using System.Runtime.InteropServices;

namespace Emberway;

/// <summary>
/// Offers the player to save an error report. The report is a file beside the saves and contains only the log's text of the error: no keys, no tokens
/// and nothing from the profile.
/// </summary>
public static class ErrorReports
{
    static readonly Lock gate = new();
    static (string Message, string Trace)? noted;
    static bool offered;

    public static string FilePath => Path.Combine(Game.GetSaveLocation(), "error-report.txt");

    /// <summary>Starts listening to the log. Only the game in its window does this; tests and tools read the log themselves.</summary>
    public static void Watch() => Log.Faulted += Note;

    /// <summary>
    /// Keeps the first exception only, since later ones are often its consequences. Called from any thread. Trouble with files is no fault of the game,
    /// but a catch that takes every exception logs it like one.
    /// </summary>
    static void Note(string message, Exception error)
    {
        if (error is IOException or UnauthorizedAccessException)
            return;
        lock (gate)
            noted ??= (message, error.ToString());
    }

    /// <summary>Offers the report in the hub, once per launch, when no popup is open.</summary>
    public static void Tick()
    {
        if (offered || noted is not { } error || !UI.IsInScreenGame() || UI.IsBusyWithPopups())
            return;
        offered = true;
        UI.ShowSubmitErrorPopup(error.Message, error.Trace);
    }

    /// <summary>Writes the report. The callback receives true when that succeeded.</summary>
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
        Log.Faulted -= Note;
        (noted, offered) = (null, false);
    }
}
