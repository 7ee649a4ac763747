using System.Diagnostics;

namespace Emberway.Look;

/// <summary>The graphics library wants a screen even for pictures that no one sees on it.</summary>
static class VirtualScreen
{
    public static bool IsNeeded => OperatingSystem.IsLinux()
        && Environment.GetEnvironmentVariable("DISPLAY") is null or "" && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or "";

    /// <summary>A running program can't be given a screen, so it starts itself on one.</summary>
    public static int RunAgain(string[] args)
    {
        string[] words = ["-a", "-s", "-screen 0 640x480x24", Environment.ProcessPath!, .. Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? [typeof(VirtualScreen).Assembly.Location] : Array.Empty<string>(), .. args];
        try
        {
            using var run = Process.Start("xvfb-run", words);
            run.WaitForExit();
            return run.ExitCode;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            throw new LookException("There is no screen, and no virtual one: apt-get install xvfb xauth");
        }
    }
}
