using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>
/// Tells the player on Windows why there is no window: the published game has no console there. On other systems nothing is shown, since errors reach
/// the console.
/// </summary>
public static partial class SystemMessage
{
    public static void Show(string title, string reason)
    {
        if (OperatingSystem.IsWindows())
            MessageBox(0, reason, title, 0);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
