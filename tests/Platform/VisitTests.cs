using System.Diagnostics;
using System.Numerics;
using Emberway.Engine;
using Emberway.Pilot;
using Emberway.Tests.Engine;

namespace Emberway.Tests.Platform;

/// <summary>
/// The real program with a real mouse. The positions of the clicks are first found in this process, with a copy of the same player. The program is
/// killed at the end. Its separate network has no connection to the outside, and counts every attempt to use it.
/// </summary>
public sealed class VisitTests : IDisposable
{
    const int Scale = 3;

    /// <summary>The copy in this process starts on a date in the past, but the real program uses today's date.</summary>
    static readonly TimeSpan today = DateTime.UtcNow - new DateTime(2024, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// How long the test waits for the game to show something. It is as long as the start took, because a busy machine does everything slowly.
    /// </summary>
    TimeSpan glance;

    readonly string home = Directory.CreateTempSubdirectory("emberway-visit-").FullName;

    string Saves => Path.Combine(home, "Emberway");

    string SaveFile => Path.Combine(Saves, "save.dat");

    public void Dispose() => Directory.Delete(home, true);

    static void Buy(Session session)
    {
        var walker = new Walker(session);
        walker.OpenPage("WeaponButton");
        walker.Tap(
            Eyes.All<CmpGear>()
                .First(cell => cell.def is { goldCost: > 0 } def && PlayerManager.GetGearById(def.id) is null && def.requiredLevel <= 5)
                .gameObject
        );
        walker.Tap("BuyButton");
    }

    [Fact]
    public void A_purchase_is_never_half_saved_when_the_program_is_killed()
    {
        SetUp();
        var (taps, before, bought) = Rehearse(Buy);
        using (var desk = Open())
        {
            Click(desk, taps.SkipLast(1));
            var moment = Random.Shared.Next(250);
            Click(desk, taps.TakeLast(1), TimeSpan.FromMilliseconds(moment));
            End(desk);
        }
        Assert.Contains(Look(), new[] { before, bought });
    }

    [Fact]
    public void A_purchase_is_saved_before_the_program_can_be_killed()
    {
        SetUp();
        var (taps, _, bought) = Rehearse(Buy);
        using (var desk = Open())
        {
            var saved = File.GetLastWriteTimeUtc(SaveFile);
            Click(desk, taps);
            Until(() => File.GetLastWriteTimeUtc(SaveFile) > saved, "Nothing was bought");
            End(desk);
        }
        Assert.Equal(bought, Look());
    }

    [Fact]
    public void Rewards_of_a_run_survive_a_program_killed_during_it()
    {
        SetUp();
        var (taps, before, _) = Rehearse(session => new Walker(session).SetOut(new Road(1, MapModeDifficulty.Normal)));
        using (var desk = Open())
        {
            Click(desk, taps);
            // The start of a run is saved too, so the test waits until coins and monsters have caused further saves, and then for a random moment.
            var (saves, enough) = (new HashSet<DateTime>(), Random.Shared.Next(8, 30));
            Until(() => saves.Add(File.GetLastWriteTimeUtc(SaveFile + ".run")) && saves.Count > enough, "The run gave nothing", () => Swing(desk));
            Thread.Sleep(Random.Shared.Next(250));
            End(desk);
        }
        Assert.NotEqual(before, Look());
    }

    /// <summary>A player who has read all of today's messages and has some gold.</summary>
    void SetUp()
    {
        using var session = new Session(1, Saves, later: today);
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Adventurer, 5);
        PlayerManager.ModifyGold(10_000, false);
        // Marks all tutorials as seen, because they stop the fight until their button is used.
        foreach (var lesson in Enum.GetValues<SeenFlag>())
            SeenFlags.SetSeenFlag(lesson, true);
        Game.gameSettings.initialLanguageSet = true;
        Game.SaveGameSettingsToDisk();
        session.Wait(5);
        new Walker(session).GoHome();
        PlayerManager.SavePlayerData(toCloud: false);
    }

    (List<Vector2> Taps, string Before, string After) Rehearse(Action<Session> play)
    {
        var copy = Directory.CreateTempSubdirectory("emberway-rehearsal-").FullName;
        foreach (var file in Directory.GetFiles(Saves))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        using var session = new Session(1, copy, later: today);
        var taps = new List<Vector2>();
        session.Stepped += () =>
        {
            if (Input.Touches is [{ Phase: TouchPhase.Began } touch])
                taps.Add(touch.Position);
        };
        session.Expect("The hub", () => UI.IsInScreenGame() && Eyes.IsCalm, 30);
        var before = Belongings.Now();
        play(session);
        var after = Belongings.Now();
        session.Dispose();
        Session.DeleteFolder(copy);
        return (taps, before, after);
    }

    string Look()
    {
        using var session = new Session(1, Saves, later: today);
        session.Expect("The start", () => Game.loadComplete);
        Assert.Empty(session.Complaints);
        return Belongings.Now();
    }

    Desk Open()
    {
        var start = new ProcessStartInfo("unshare", ["-rn", "dotnet", ProgramTests.ProgramFile()]);
        start.Environment["XDG_DATA_HOME"] = home;
        var watch = Stopwatch.StartNew();
        var desk = new Desk(96, "Emberway", start);
        var log = Path.Combine(Saves, "log.txt");
        Until(() => File.Exists(log) && ProgramTests.Read(log).Contains("The hub stood open"), "The game didn't start");
        glance = watch.Elapsed;
        Thread.Sleep(glance);
        return desk;
    }

    void Click(Desk desk, IEnumerable<Vector2> taps, TimeSpan? pause = null)
    {
        foreach (var place in taps)
        {
            desk.Do("mousemove", "--window", "%1", $"{place.X:0}", $"{Screen.ArtHeight * Scale - place.Y:0}");
            Swing(desk);
            Thread.Sleep(pause ?? glance);
        }
    }

    /// <summary>Clicks at the mouse's current position.</summary>
    static void Swing(Desk desk) => desk.Do("mousedown", "1", "sleep", "0.05", "mouseup", "1");

    static void End(Desk desk)
    {
        var counts = File.ReadLines($"/proc/{desk.ProcessId}/net/snmp")
            .Where(line => line.StartsWith("Ip:", StringComparison.Ordinal))
            .Select(line => line.Split(' '))
            .ToArray();
        desk.Kill();
        Assert.Equal("0", counts[1][Array.IndexOf(counts[0], "OutNoRoutes")]);
    }

    static void Until(Func<bool> holds, string what, Action? meanwhile = null)
    {
        for (var watch = Stopwatch.StartNew(); !holds(); Thread.Sleep(5))
        {
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(1), what);
            meanwhile?.Invoke();
        }
    }
}
