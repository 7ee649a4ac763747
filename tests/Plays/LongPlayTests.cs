using Emberway.Pilot;

namespace Emberway.Tests.Plays;

// Long plays, each in a class of its own so that they can run side by side. One that gets no further ends in a DeadEndException, which tells
// where it stands.

public sealed class TourTests
{
    [Fact]
    public void Every_area_is_beaten_on_every_difficulty_by_the_classes_in_turn()
    {
        using var session = new Session(2);
        var won = Tour.Play(session, Skill.Good, lead: 12).Where(run => run.End == RunEnd.Finished).ToList();
        Assert.Equal(Road.All.ToHashSet(), won.Select(run => run.Road).ToHashSet());
        Assert.Equal(won.Count, PlayerManager.Stars);
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
    }
}

public sealed class LaunchTests
{
    [Fact]
    public void Two_hundred_launches_and_ends_leave_no_more_behind_than_fifty()
    {
        using var session = new Session(3);
        new Walker(session).GoHome();
        // The windows that wait for this level open before the count begins.
        Guest.Become(CharacterClass.Adventurer, 5);
        Launches.Play(session, 50);
        var early = Gauge.Read();
        Launches.Play(session, 150);
        var late = Gauge.Read();
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        // He grows meanwhile, and pools fill for what he finds. Four objects or 20 kB for each launch would show.
        Assert.True(late.Objects - early.Objects < 600 && late.Routines - early.Routines < 10 && late.Held - early.Held < 3_000_000, $"From {early} to {late}");
    }
}

public sealed class KilledProcessTests
{
    [Fact]
    public void A_killed_process_loses_and_doubles_nothing()
    {
        var kills = Kills.Play(4, 6).ToList();
        Assert.All(kills, kill => Assert.Equal(kill.Before, kill.After));
        Assert.True(kills.DistinctBy(kill => kill.Before).Count() > 2, "He has hardly won anything between the kills");
    }
}

public sealed class ReturnTests
{
    [Fact]
    public void Who_comes_back_after_days_plays_on()
    {
        var folder = Directory.CreateTempSubdirectory("emberway-return-").FullName;
        try
        {
            foreach (var (visit, days) in ((int[])[0, 2, 40]).Index())
            {
                using var session = new Session(days, folder, teach: true, later: TimeSpan.FromDays(days));
                var life = new Life(session, Skill.Good);
                life.Play(TimeSpan.FromMinutes(1));
                Assert.Equal(new Road(visit + 1), Assert.Single(life.Runs).Road);
                Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
            }
        }
        finally
        {
            Session.Forget(folder);
        }
    }
}

public sealed class MonkeyTests
{
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void A_monkey_breaks_nothing_and_gets_stuck_nowhere(int seed, bool isNew)
    {
        using var session = new Session(seed, teach: isNew);
        if (!isNew)
            Guest.BecomeRich(session, 20);
        var monkey = new Monkey(session);
        monkey.Play(TimeSpan.FromMinutes(12));
        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        Assert.True(session.Seen.Count >= 5, string.Join(", ", session.Seen));
    }
}
