using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Emberway.Engine.Raylib;

/// <summary>Servers and build machines have no screen, but the graphics library wants one even for pictures that no one sees there.</summary>
public static partial class VirtualScreen
{
    /// <summary>Starts one where there is none, and tells whether it did. It ends with the window that is opened next.</summary>
    public static bool StartIfNeeded(int width = 1920, int height = 1080)
    {
        if (!OperatingSystem.IsLinux() || IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY"))
            return false;
        try
        {
            using var server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-terminate", "-nolisten", "tcp", "-screen", "0", $"{width}x{height}x24"])
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var number = server.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The virtual screen doesn't start: " + server.StandardError.ReadToEnd());
            Environment.SetEnvironmentVariable("DISPLAY", ":" + number);
            // The library reads the process's own table, which .NET leaves alone.
            SetForLibraries("DISPLAY", ":" + number, 1);
            return true;
        }
        catch (Win32Exception)
        {
            throw new InvalidOperationException("There is no screen, and no virtual one either: install Xvfb (on Debian and its relatives: apt-get install xvfb)");
        }
    }

    static bool IsSet(string name) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(name));

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetForLibraries(string name, string value, int overwrite);
}
