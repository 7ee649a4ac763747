using System.Diagnostics;

namespace Emberway.Tests.Platform;

/// <summary>The real program, started as a player does, on a virtual screen and with a separate data folder.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("emberway-home-").FullName;
    readonly List<Process> started = [];

    /// <summary>Without a screen, the game starts a virtual one.</summary>
    readonly Dictionary<string, string> environment = new() { ["DISPLAY"] = "" };

    string Saves => Path.Combine(home, "Emberway");

    string LogText => File.Exists(Path.Combine(Saves, "log.txt")) ? Read(Path.Combine(Saves, "log.txt")) : "";

    internal static string Read(string file)
    {
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }

    /// <summary>The language is already chosen, so the game continues to the hub by itself.</summary>
    Process Start()
    {
        if (!File.Exists(Saves))
        {
            Directory.CreateDirectory(Saves);
            File.WriteAllText(Path.Combine(Saves, "settings.dat"), """{"initialLanguageSet":true}""");
        }
        return Start("dotnet", ProgramFile());
    }

    Process Start(string command, params string[] words)
    {
        var start = new ProcessStartInfo(command, words) { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment["XDG_DATA_HOME"] = home;
        foreach (var (name, value) in environment)
            start.Environment[name] = value;
        var process = Process.Start(start)!;
        started.Add(process);
        return process;
    }

    /// <summary>The program file that was built beside these tests, with the same settings.</summary>
    internal static string ProgramFile()
    {
        var output = new DirectoryInfo(AppContext.BaseDirectory);
        var tests = output.Parent!.Parent!.Parent!;
        return Path.Combine(tests.Parent!.FullName, "src/Desktop", Path.GetRelativePath(tests.FullName, output.FullName), "Emberway.dll");
    }

    static void Until(Func<bool> holds, string what)
    {
        var watch = Stopwatch.StartNew();
        while (!holds())
        {
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(1), what);
            Thread.Sleep(50);
        }
    }

    [Fact]
    public void A_second_instance_of_the_game_exits_with_a_message_and_changes_nothing()
    {
        Start();
        Until(() => LogText.Contains("The hub stood open"), "The first game didn't start");

        var second = Start();
        var said = second.StandardError.ReadToEnd();
        second.WaitForExit();

        Assert.Contains("already running", said);
        Assert.Equal(1, second.ExitCode);
        Assert.Contains("The hub stood open", LogText);
        Assert.False(File.Exists(Path.Combine(Saves, "log-before.txt")));
    }

    [Theory]
    [InlineData("Emberway")]
    [InlineData("")]
    public void A_save_folder_that_cannot_be_used_is_reported(string blocked)
    {
        // A file in place of the folder, or of the folder above it, makes saving fail even for the superuser.
        var file = Path.Combine(home, blocked).TrimEnd('/');
        if (blocked == "")
            Directory.Delete(home);
        File.WriteAllText(file, "");
        var game = Start("dotnet", ProgramFile());
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        File.Delete(file);
        Directory.CreateDirectory(home);

        Assert.StartsWith("Emberway can't use the folder of its saves", said);
        Assert.Contains(file, said);
        Assert.Equal(1, game.ExitCode);
    }

    [Theory]
    [InlineData(true, "Error: The screen \":9999\" can't be reached\n")]
    [InlineData(false, "Emberway can't use the folder")]
    public void A_missing_display_is_reported_without_a_stack_trace(bool canSave, string message)
    {
        environment["DISPLAY"] = ":9999";
        if (!canSave)
            File.WriteAllText(Saves, "");
        var game = Start();
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();

        Assert.Contains(message, said);
        Assert.DoesNotContain("   at ", said);
        Assert.Equal(1, game.ExitCode);
    }

    [Fact]
    public void A_missing_OpenGL_3_is_reported_in_the_log_and_on_the_console()
    {
        environment["MESA_GL_VERSION_OVERRIDE"] = "2.1";
        var game = Start();
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();

        Assert.Contains("the game needs OpenGL 3.3", said);
        Assert.Contains("the game needs OpenGL 3.3", LogText);
        Assert.Equal(1, game.ExitCode);
    }

    [Fact]
    public void A_game_killed_at_any_moment_starts_again_without_damaged_files()
    {
        foreach (var milliseconds in new[] { 0, 150, 700 })
        {
            var game = Start();
            Until(() => LogText.Contains("The hub stood open"), "The game didn't start");
            Thread.Sleep(milliseconds);
            game.Kill(entireProcessTree: true);
            game.WaitForExit();
            Assert.Empty(Directory.GetFiles(Saves, "*.damaged*"));
        }
    }

    [Fact]
    public void A_full_disk_neither_ends_the_game_nor_harms_its_saves()
    {
        // A small separate disk that only this process sees.
        var settings = """{"initialLanguageSet":true}""";
        var game = Start(
            "unshare",
            "-rm",
            "sh",
            "-c",
            $"mount -t tmpfs -o size=20m none {home} && mkdir {Saves} && echo '{settings}' > {Saves}/settings.dat && exec dotnet {ProgramFile()}"
        );
        var disk = $"/proc/{game.Id}/root{home}";
        var log = $"{disk}/Emberway/log.txt";
        Until(() => game.HasExited || File.Exists(log) && Read(log).Contains("The hub stood open"), "The game didn't start");
        Assert.False(game.HasExited, "The small disk can't be made here, or the game ended");
        using var fill = Process.Start("dd", ["if=/dev/zero", $"of={disk}/filler", "bs=64k", "status=none"]);
        fill.WaitForExit();
        // The file is read only now, because the shop is still adding its offers while the hub opens.
        var save = File.ReadAllBytes($"{disk}/Emberway/save.dat");

        using var folder = File.OpenHandle($"{disk}/Emberway/save.dat");
        Process.Start("kill", ["-TERM", $"{game.Id}"]).WaitForExit();
        var said = game.StandardError.ReadToEnd();

        Assert.True(game.WaitForExit(60_000) && game.ExitCode == 0, said);
        Assert.Contains("Error saving file", said);
        var kept = new byte[save.Length];
        Assert.Equal(save.Length, RandomAccess.Read(folder, kept, 0));
        Assert.Equal(save, kept);
    }

    /// <summary>At a logout the sound server may end before the game. Its device then takes no more sound, and closing it takes forever.</summary>
    [Fact]
    public void A_sound_device_that_has_stopped_answering_does_not_keep_the_game_from_ending()
    {
        var (device, settings) = (Path.Combine(home, "device"), Path.Combine(home, "asoundrc"));
        Start("mkfifo", device).WaitForExit();
        // Nobody reads what the game writes there, so it soon has to wait.
        using var full = new FileStream(device, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
        File.WriteAllText(settings, $$"""pcm.!default { type file slave.pcm { type null } file "{{device}}" }""");
        environment["ALSA_CONFIG_PATH"] = settings;
        var game = Start();
        Until(() => LogText.Contains("The hub stood open"), "The game didn't start");
        Assert.DoesNotContain("no sound device", LogText);

        Process.Start("kill", ["-TERM", $"{game.Id}"]).WaitForExit();

        Assert.True(game.WaitForExit(60_000), "The game waits for its sound device");
        Assert.Equal(0, game.ExitCode);
    }

    [Fact]
    public void The_game_knows_that_the_desktop_has_locked_the_screen()
    {
        environment["DBUS_SESSION_BUS_ADDRESS"] = Start("dbus-daemon", "--session", "--nofork", "--print-address").StandardOutput.ReadLine()!;
        Start();
        Until(() => LogText.Contains("The hub stood open"), "The game didn't start");

        foreach (var (locked, told) in new[] { ("true", "onWindowLostFocus"), ("false", "onWindowGainedFocus") })
        {
            Assert.DoesNotContain(told, LogText);
            Until(() => Tell(locked) && LogText.Contains(told), $"The game didn't say {told}");
        }

        bool Tell(string locked) =>
            Start("dbus-send", "--session", "--type=signal", "/ScreenSaver", "org.freedesktop.ScreenSaver.ActiveChanged", $"boolean:{locked}")
                .WaitForExit(60_000);
    }

    [Fact]
    public void The_published_game_runs_from_another_folder()
    {
        var program = Path.Combine(home, "program");
        var output = new DirectoryInfo(Path.GetDirectoryName(ProgramFile())!);
        var publishing = Start("dotnet", "publish", output.Parent!.Parent!.Parent!.FullName, "--no-build", "-c", output.Parent!.Name, "-nologo", "-o", program);
        var said = publishing.StandardOutput.ReadToEnd();
        publishing.WaitForExit();
        Assert.True(publishing.ExitCode == 0, said);
        Directory.CreateDirectory(Saves);
        File.WriteAllText(Path.Combine(Saves, "settings.dat"), """{"initialLanguageSet":true}""");

        Start("dotnet", Path.Combine(program, "Emberway.dll"));

        Until(() => LogText.Contains("The hub stood open"), "The published game didn't start");
    }

    public void Dispose()
    {
        foreach (var process in started.Where(process => !process.HasExited))
        {
            process.Kill(entireProcessTree: true);
            process.WaitForExit();
        }
        Directory.Delete(home, recursive: true);
    }
}
