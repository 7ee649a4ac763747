using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>Servers and build machines have no screen, but the graphics library wants one even for pictures that no one sees there.</summary>
public static partial class VirtualScreen
{
    /// <summary>Starts one where there is none, and tells whether it did. It ends with this process.</summary>
    public static bool StartIfNeeded(int width = 1920, int height = 1080)
    {
        if (!OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            return false;
        // In a session of its own, so that Ctrl+C reaches the game and not its screen.
        var start = new ProcessStartInfo("setsid", ["Xvfb", "-displayfd", "1", "-terminate", "-nolisten", "tcp", "-screen", "0", $"{width}x{height}x24"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var server = Process.Start(start)!;
        var number = server.StandardOutput.ReadLine()
            ?? throw new InvalidOperationException(
                $"There is no screen, and no virtual one either (on Debian and its relatives: apt-get install xvfb): {server.StandardError.ReadToEnd().Trim()}"
            );
        Environment.SetEnvironmentVariable("DISPLAY", ":" + number);
        // The library reads the process's own table, which .NET leaves alone.
        SetForLibraries("DISPLAY", ":" + number, 1);
        // The server leaves with its last visitor, and this one stays as long as the process does, even if it crashes.
        XOpenDisplay(0);
        return true;
    }

    /// <summary>The window library falls over a screen that doesn't answer, so it is asked first.</summary>
    internal static void Check()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var display = XOpenDisplay(0);
        if (display == 0)
            throw new InvalidOperationException($"The screen \"{Environment.GetEnvironmentVariable("DISPLAY")}\" can't be reached");
        XCloseDisplay(display);
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetForLibraries(string name, string value, int overwrite);
}
