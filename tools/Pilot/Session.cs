using System.Globalization;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The game from one start to its end, controlled by input alone. The same seed and folder always give the same result.</summary>
public sealed class Session : IDisposable
{
    static readonly DateTime firstDay = new(2024, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    readonly ScriptedGame play;
    readonly bool ownFolder;
    bool ended;

    /// <param name="folder">The folder of the player's files, which are kept; null starts a new player and deletes the files afterwards.</param>
    /// <param name="teach">True shows the story and the tutorial to a new player.</param>
    /// <param name="window">The window that shows every step.</param>
    /// <param name="later">The time since noon of the first day.</param>
    public Session(int seed, string? folder = null, bool teach = false, Window? window = null, TimeSpan later = default)
    {
        CultureInfo.CurrentUICulture = CultureInfo.GetCultureInfo("en-GB");
        ownFolder = folder is null;
        Folder = folder ?? Directory.CreateTempSubdirectory("emberway-pilot-").FullName;
        Luck = new Random(seed);
        Log.Written += Note;
        Rng.Seed(seed);
        Clock.FollowSteps(firstDay + later);
        var game = Launcher.Start(Folder, teach);
        WebLinks.opener = _ => { };
        var step = window?.Show(game) ?? new GameLoop(game).Step;
        play = new ScriptedGame(() =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            step();
            if (Game.state == GameState.Playing)
                Garbage.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            Steps++;
            if (Eyes.View is { } view)
                Seen.Add(view.subType);
            Stepped?.Invoke();
        });
        Hand = new Hand(play);
    }

    public event Action? Stepped;

    public string Folder { get; }

    public Hand Hand { get; }

    /// <summary>The scripted player's random numbers, separate from the game's.</summary>
    public Random Luck { get; }

    /// <summary>Bytes that are allocated in each step of a run.</summary>
    public Average Garbage { get; } = new();

    public long Steps { get; private set; }

    public TimeSpan Played => TimeSpan.FromSeconds(Steps * (double)Clock.StepLength);

    /// <summary>Every view that was opened so far.</summary>
    public SortedSet<UISubType> Seen { get; } = [];

    /// <summary>Warnings and errors, each with its time.</summary>
    public List<string> Complaints { get; } = [];

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            Complaints.Add($@"{Played:h\:mm\:ss} {message}");
    }

    public void Wait(float seconds) => play.Wait(seconds);

    /// <returns>False when the condition isn't met within that time.</returns>
    public bool Until(Func<bool> holds, float seconds) => play.WaitUntil(holds, seconds);

    /// <summary>Waits for something that must happen, and throws when it doesn't.</summary>
    public void Expect(string what, Func<bool> holds, float seconds = 10)
    {
        if (!Until(holds, seconds))
            throw DeadEnd($"{what} didn't come in {seconds} s");
    }

    public DeadEndException DeadEnd(string what) =>
        new($@"{Played:h\:mm\:ss} {what}. {Eyes.Situation()} The game said: {string.Join(" | ", Complaints.Take(3))}");

    /// <summary>Ends the game as if the process had been killed: nothing more is saved.</summary>
    public void Dispose()
    {
        if (ended)
            return;
        ended = true;
        Log.Written -= Note;
        Launcher.Stop();
        if (ownFolder)
            DeleteFolder(Folder);
    }

    /// <summary>Deletes a player's files and their copy in the cloud.</summary>
    public static void DeleteFolder(string folder)
    {
        foreach (var path in new[] { folder, folder + ".cloud" }.Where(Directory.Exists))
            Directory.Delete(path, true);
    }
}
