using System.Buffers.Binary;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Emberway.Engine;

namespace Emberway.Tests.Engine;

/// <summary>A separate virtual screen with one real window, and control of its mouse and keyboard.</summary>
sealed partial class Desk : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway-desk-").FullName;
    readonly Process server;
    readonly Process program;
    readonly string display;
    readonly nint connection;
    readonly string title;

    /// <param name="dots">The pixel density that the desktop reports: 96 dots per inch is a scale of 1.</param>
    public Desk(int dots, params string[] command)
        : this(dots, "Look", new ProcessStartInfo("dotnet", command)) { }

    /// <param name="title">The title of the program's window.</param>
    public Desk(int dots, string title, ProcessStartInfo start)
    {
        this.title = title;
        server = Process.Start(
            new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-nolisten", "tcp", "-screen", "0", "1280x1024x24", "-fbdir", folder])
            {
                RedirectStandardOutput = true,
            }
        )!;
        display = ":" + server.StandardOutput.ReadLine();
        connection = OpenDisplay(display);
        var setting = $"Xft.dpi:\t{dots}\n";
        ChangeProperty(connection, RootWindow(connection), Atom(connection, "RESOURCE_MANAGER", 0), 31, 8, 0, setting, setting.Length);
        Flush(connection, 0);
        start.Environment["DISPLAY"] = display;
        program = Process.Start(start)!;
    }

    /// <summary>Closes the window in the same way as the button in its title bar, which only a window manager would draw.</summary>
    public unsafe void CloseWindow()
    {
        const int clientMessage = 33;
        var message = stackalloc long[24];
        new Span<long>(message, 24).Clear();
        message[0] = clientMessage;
        message[4] = long.Parse(Do());
        message[5] = Atom(connection, "WM_PROTOCOLS", 0);
        message[6] = 32;
        message[7] = Atom(connection, "WM_DELETE_WINDOW", 0);
        SendEvent(connection, (nint)message[4], 0, 0, message);
        Flush(connection, 0);
    }

    public int ProcessId => program.Id;

    public void Kill()
    {
        program.Kill(entireProcessTree: true);
        program.WaitForExit();
    }

    public int ExitCode => program.WaitForExit(10_000) ? program.ExitCode : -1;

    /// <summary>Runs an xdotool command on the window, which is the first one on the tool's stack.</summary>
    public string Do(params string[] words)
    {
        var start = new ProcessStartInfo("xdotool", ["search", "--sync", "--onlyvisible", "--name", $"^{title}$", .. words]) { RedirectStandardOutput = true };
        start.Environment["DISPLAY"] = display;
        using var hand = Process.Start(start)!;
        return hand.StandardOutput.ReadToEnd();
    }

    /// <summary>Reads the window's content from the screen's memory.</summary>
    public Pixels Read()
    {
        var place = Do("getwindowgeometry", "--shell")
            .Split('\n')
            .Select(line => line.Split('='))
            .Where(pair => pair.Length == 2)
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
        var data = File.ReadAllBytes(Path.Combine(folder, "Xvfb_screen0"));
        int Field(int index) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(index * 4));
        var (start, stride) = (Field(0) + Field(19) * 12, Field(12));
        var (width, height) = (Math.Min(place["WIDTH"], Field(4)), Math.Min(place["HEIGHT"], Field(5)));
        var picture = new Pixels(width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var from = start + (place["Y"] + y) * stride + (place["X"] + x) * 4;
                var to = (y * width + x) * 4;
                (picture.Data[to], picture.Data[to + 1], picture.Data[to + 2], picture.Data[to + 3]) = (data[from + 2], data[from + 1], data[from], 255);
            }
        }
        return picture;
    }

    public void Dispose()
    {
        if (!program.HasExited)
            program.Kill(true);
        CloseDisplay(connection);
        server.Kill();
        server.WaitForExit();
        Directory.Delete(folder, true);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint OpenDisplay(string name);

    [LibraryImport("libX11.so.6", EntryPoint = "XDefaultRootWindow")]
    private static partial nint RootWindow(nint display);

    [LibraryImport("libX11.so.6", EntryPoint = "XInternAtom", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Atom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6", EntryPoint = "XChangeProperty", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ChangeProperty(nint display, nint window, nint property, nint type, int format, int mode, string data, int count);

    [LibraryImport("libX11.so.6", EntryPoint = "XSendEvent")]
    private static unsafe partial int SendEvent(nint display, nint window, int propagate, nint mask, void* message);

    [LibraryImport("libX11.so.6", EntryPoint = "XSync")]
    private static partial int Flush(nint display, int discard);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int CloseDisplay(nint display);
}
