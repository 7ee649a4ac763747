using System.ComponentModel;
using System.Diagnostics;

namespace Emberway;

/// <summary>
/// Reminders shown by the desktop's notification service while the game runs in the background. Nothing is shown after the game has been closed,
/// since it installs no timer or service.
/// </summary>
public static class DesktopReminders
{
    const int SecondsBetweenLooks = 1;
    const int SecondsPerDay = 86400;

    /// <summary>The notification service's answer when the player has clicked the reminder.</summary>
    const string ClickAnswer = "default";

    sealed class Reminder
    {
        public int id;
        public int dueUnix;
        public string title = "";
        public string body = "";
        public string callback = "";
    }

    sealed class Schedule
    {
        public List<Reminder> waiting = [];

        /// <summary>The time at which each kind was last shown, so that it appears at most once a day.</summary>
        public List<Reminder> shown = [];
    }

    static Schedule schedule = new();
    static bool loaded;
    static double nextLook;
    static volatile string clicked = "";

    /// <summary>Shows a reminder with a title, a text and a callback for the click. Tests replace it.</summary>
    public static Action<string, string, Action> notifier = NotifyBySystem;

    static string FilePath => Path.Combine(Game.GetSaveLocation(), "reminders.json");

    static int Now => (int)new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();

    public static bool IsScheduled(int id) => schedule.waiting.Exists(reminder => reminder.id == id);

    public static void Send(int id, int delaySeconds, string title, string body, string callback)
    {
        Load();
        schedule.waiting.RemoveAll(reminder => reminder.id == id);
        schedule.waiting.Add(
            new Reminder
            {
                id = id,
                dueUnix = Now + delaySeconds,
                title = title,
                body = body,
                callback = callback,
            }
        );
        Save();
    }

    public static void Cancel(int id)
    {
        Load();
        if (schedule.waiting.RemoveAll(reminder => reminder.id == id) > 0)
            Save();
    }

    public static void CancelAll()
    {
        Load();
        if (schedule.waiting.Count == 0)
            return;
        schedule.waiting.Clear();
        Save();
    }

    /// <summary>Returns the callback data of the clicked reminder and clears it.</summary>
    public static string TakeClicked()
    {
        var data = clicked;
        clicked = "";
        return data;
    }

    /// <summary>Shows the reminders that are due, by the system clock, since the computer may have been asleep.</summary>
    public static void Tick()
    {
        if (schedule.waiting.Count == 0 || Clock.RealTime < nextLook)
            return;
        nextLook = Clock.RealTime + SecondsBetweenLooks;
        var now = Now;
        foreach (var reminder in schedule.waiting.Where(reminder => reminder.dueUnix <= now).ToArray())
        {
            schedule.waiting.Remove(reminder);
            var last = schedule.shown.Find(before => before.id == reminder.id);
            if (last is not null && Math.Abs((long)now - last.dueUnix) < SecondsPerDay)
                continue;
            schedule.shown.RemoveAll(before => before.id == reminder.id);
            schedule.shown.Add(new Reminder { id = reminder.id, dueUnix = now });
            Show(reminder);
        }
        Save();
    }

    static void Show(Reminder reminder)
    {
        try
        {
            notifier(reminder.title, reminder.body, () => clicked = reminder.callback);
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException or PlatformNotSupportedException)
        {
            Log.Info($"This desktop shows no reminders: {error.Message}");
        }
    }

    /// <summary>The texts are passed as separate arguments, never through a shell.</summary>
    static void NotifyBySystem(string title, string body, Action click)
    {
        if (!OperatingSystem.IsLinux())
            throw new PlatformNotSupportedException("only Linux desktops are asked so far");
        var start = new ProcessStartInfo("notify-send") { RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var argument in new[] { "--app-name=Emberway", $"--action={ClickAnswer}=Emberway", "--", title, body })
            start.ArgumentList.Add(argument);
        var process = Process.Start(start) ?? throw new InvalidOperationException("notify-send doesn't start");
        process.EnableRaisingEvents = true;
        process.Exited += (_, _) =>
        {
            using (process)
            {
                if (process.StandardOutput.ReadToEnd().Trim() == ClickAnswer)
                    click();
            }
        };
    }

    static void Load()
    {
        if (loaded)
            return;
        loaded = true;
        if (!File.Exists(FilePath))
            return;
        try
        {
            schedule = Json.Read<Schedule>(SafeFile.Read(FilePath), FilePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ContentException)
        {
            Log.Warning($"The reminders in {FilePath} can't be read and begin anew: {error.Message}");
        }
    }

    static void Save()
    {
        try
        {
            SafeFile.Write(FilePath, Json.Write(schedule));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The reminders can't be written to {FilePath}: {error.Message}");
        }
    }

    [StaticReset]
    public static void Reset()
    {
        (schedule, loaded, nextLook, clicked) = (new Schedule(), false, 0, "");
        notifier = NotifyBySystem;
    }
}
