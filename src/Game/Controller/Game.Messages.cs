using System.Runtime.CompilerServices;

namespace Emberway;

/// <summary>Messages for the log that say more than their text.</summary>
public sealed partial class Game
{
    /// <summary>Marks the message of an error that is already known.</summary>
    public const string ATTENTION_PREFIX = "[ATN]";

    public static void Attention(string message) => Log.Error($"{ATTENTION_PREFIX} {message}");

    public static void NotSupported(string? feature = null) => Log.Error($"{feature ?? "Functionality"} is not supported!");

    /// <summary>Names the calling method, which has nothing to run yet.</summary>
    public static void LogNotImplemented([CallerFilePath] string file = "", [CallerLineNumber] int line = 0, [CallerMemberName] string method = "") =>
        Log.Error("FUNCTION NOT IMPLEMENTED ==> " + GetCurrentMethod(file, line, method));

    public static string GetCurrentMethod([CallerFilePath] string file = "", [CallerLineNumber] int line = 0, [CallerMemberName] string method = "") =>
        $"File:{Path.GetFileName(file)} Line:{line} Func:{method}";
}
