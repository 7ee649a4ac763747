using Emberway.Pilot;
using Emberway.Tests.Platform;

namespace Emberway.Tests.Plays;

/// <summary>From the story on, by the scripted player's taps alone. The bounds hold for any seed, so that no change of luck breaks them.</summary>
public sealed class FirstHourTests
{
    [Fact]
    public void A_new_player_has_a_good_first_hour_that_leaves_nothing_behind()
    {
        using var moments = new Moments();
        using var session = new Session(1, teach: true);
        var life = new Life(session, Skill.Novice) { VisitsFair = true };
        List<Gauge> gauges = [];
        life.CameHome += _ => gauges.Add(Gauge.Read());

        life.Play(TimeSpan.FromHours(1));

        Assert.True(session.Complaints.Count == 0, string.Join("\n", session.Complaints));
        var story = string.Join("\n", life.Runs);
        Assert.True(life.Runs.Exists(run => run is { End: RunEnd.Finished, BossHealth: not null }), story);
        // Whether the hero dies within the hour depends on luck. That it comes close doesn't.
        Assert.True(life.Runs.Exists(run => run.LeastHealth < 0.25f), story);
        Assert.InRange(life.Runs.Count(run => run.End == RunEnd.Fallen), 0, 4);
        // About a level a run, and some for the fair and the first dungeon.
        Assert.InRange(PlayerManager.PlayerLevel, 14, 22);
        Assert.True(life.Runs.TrueForAll(run => run.End != RunEnd.Left), story);
        Assert.InRange(PlayerManager.Stars, 7, 20);
        Assert.Equal(TimeSpan.Zero, life.Stalled);
        Assert.True(life.Spent > 2 * PlayerManager.Gold, $"He has spent {life.Spent} gold, and finds no use for {PlayerManager.Gold}");

        // Nobody gets through the first hour without these.
        string[] told = ["FTUE_P0", "FTUE_P1", "AreaDiscovered", "ProgressLevelAdventurer", "NOT_USED_2"];
        Assert.Subset(moments.Told.Select(moment => moment.Split(' ')[0]).ToHashSet(), told.ToHashSet());
        Assert.DoesNotContain(moments.Told, moment => moment.Contains("Emberway.") || moment.Contains("System."));

        // Every new land brings its textures and music, and pools still fill. Smaller leaks are for the many launches to find.
        var (middle, end) = (gauges[gauges.Count / 2], gauges[^1]);
        Assert.True(end.Held - middle.Held < 45_000_000 && end.Objects - middle.Objects < 3500, $"From {middle} to {end}");
        Assert.InRange(session.Garbage.Value, 1, 30_000);

        foreach (var kind in DefManager._classDefs.Keys.Where(kind => kind != CharacterClass.Adventurer))
            new Steward(session).SwitchTo(kind);
    }
}
