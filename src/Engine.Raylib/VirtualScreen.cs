using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>Servers and build machines have no screen, but the graphics library needs one even for pictures that aren't shown.</summary>
public static partial class VirtualScreen
{
    /// <summary>Starts a virtual screen if there is none, and returns true when it did. The screen ends with this process.</summary>
    public static bool StartIfNeeded(int width = 1920, int height = 1080)
    {
        if (!OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            return false;
        // Runs in its own session, so that Ctrl+C reaches the game and not the virtual screen.
        var start = new ProcessStartInfo("setsid", ["Xvfb", "-displayfd", "1", "-terminate", "-nolisten", "tcp", "-screen", "0", $"{width}x{height}x24"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var server = Process.Start(start)!;
        var number = server.StandardOutput.ReadLine()
            ?? throw new ScreenException(
                $"There is no screen, and no virtual one either (on Debian and its relatives: apt-get install xvfb): {server.StandardError.ReadToEnd().Trim()}"
            );
        Environment.SetEnvironmentVariable("DISPLAY", ":" + number);
        // The library reads the process's native environment variables, which .NET doesn't change.
        SetForLibraries("DISPLAY", ":" + number, 1);
        // The server ends with its last client. This connection stays open until the process ends, even if it crashes.
        XOpenDisplay(0);
        return true;
    }

    /// <summary>
    /// The window library crashes when the screen doesn't respond, so this is checked first. The connection must stay open until the library has its
    /// own: a screen without any client restarts, and doesn't respond meanwhile.
    /// </summary>
    internal static nint Connect()
    {
        if (!OperatingSystem.IsLinux())
            return 0;
        var connection = XOpenDisplay(0);
        if (connection == 0)
            throw new ScreenException($"The screen \"{Environment.GetEnvironmentVariable("DISPLAY")}\" can't be reached");
        return connection;
    }

    internal static void Disconnect(nint connection)
    {
        if (connection != 0)
            XCloseDisplay(connection);
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetForLibraries(string name, string value, int overwrite);
}
