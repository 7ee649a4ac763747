using System.Diagnostics;

namespace Emberway.Pilot;

/// <summary>
/// One player's progress, played by several real processes in turn. Each process is killed, and what the player had at that moment must still be
/// there at the next start.
/// </summary>
public static class Kills
{
    const string Told = "has ";

    /// <summary>The kinds of players, used in turn.</summary>
    static readonly string[] players = ["sensible", "angler", "sensible", "monkey"];

    const int LongestLife = 170;

    /// <summary>The longest time to wait for a change before the kill.</summary>
    static readonly TimeSpan longestWait = TimeSpan.FromMinutes(1);

    /// <summary>The time between two starts, by the player's clock.</summary>
    static readonly TimeSpan apart = TimeSpan.FromMinutes(5);

    /// <returns>For each kill, what the player had before it and what the next start loaded.</returns>
    public static IEnumerable<(string Before, string After)> Play(int seed, int times)
    {
        var folder = Directory.CreateTempSubdirectory("emberway-kills-").FullName;
        var luck = new Random(seed);
        try
        {
            for (var i = 0; i < times; i++)
            {
                var later = i * apart;
                var before = Kill(
                    "-folder",
                    folder,
                    "-seed",
                    $"{luck.Next()}",
                    "-later",
                    $"{later.TotalMinutes}",
                    "-seconds",
                    $"{luck.Next(LongestLife)}",
                    "-moment",
                    $"{(KillMoment)(i % 3)}",
                    "-player",
                    players[i % players.Length]
                );
                yield return (before, StartAgain(folder, later + apart * 0.9));
            }
        }
        finally
        {
            Session.DeleteFolder(folder);
        }
    }

    static string Kill(params string[] options)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Kills).Assembly.Location, "victim", .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var victim = Process.Start(start)!;
        var said = victim.StandardOutput.ReadLine();
        victim.Kill();
        victim.WaitForExit();
        return said?.StartsWith(Told, StringComparison.Ordinal) == true
            ? said[Told.Length..]
            : throw new DeadEndException($"The game didn't live to be killed: {victim.StandardError.ReadToEnd()}");
    }

    static string StartAgain(string folder, TimeSpan later)
    {
        using var session = new Session(0, folder, later: later);
        session.Expect("The start", () => Game.loadComplete);
        return string.Join(" ", [Belongings.Now(), .. session.Complaints]);
    }

    /// <summary>Runs in the process that is killed: plays until the chosen moment, prints what the player has, and takes no further step.</summary>
    public static void BeVictim(Session session, TimeSpan after, KillMoment moment, string? player)
    {
        string? had = null;
        session.Stepped += () =>
        {
            if (session.Played < after || !Game.loadComplete)
                return;
            var has = Belongings.Now();
            if (moment == KillMoment.Change && has == (had ??= has) && session.Played < after + longestWait)
                return;
            Console.WriteLine(Told + has);
            AwaitEnd(moment);
        };
        if (player == "monkey")
            new Monkey(session).Play(apart);
        else if (player == "angler")
            Pond.Stay(session);
        else
            new Life(session, Skill.Decent).Play(apart);
    }

    static void AwaitEnd(KillMoment moment)
    {
        for (var waited = Stopwatch.StartNew(); waited.Elapsed < apart; )
        {
            if (moment == KillMoment.Writing)
                PlayerManager.SavePlayerData(toCloud: true);
            else
                Thread.Sleep(100);
        }
        Environment.FailFast("Nobody came to kill this process");
    }
}
