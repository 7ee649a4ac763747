using Emberway.Pilot;
using Emberway.Tests.Platform;

namespace Emberway.Tests.Plays;

/// <summary>
/// Plays from the story on, with the scripted player's taps only. The limits hold for any seed, so that other random numbers don't break the test.
/// </summary>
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
        // Whether the hero dies within the hour depends on the random numbers, but the health always gets low.
        Assert.True(life.Runs.Exists(run => run.LeastHealth < 0.25f), story);
        Assert.InRange(life.Runs.Count(run => run.End == RunEnd.Fallen), 0, 4);
        // About one level for each run, and some for the fair and the first dungeon.
        Assert.InRange(PlayerManager.PlayerLevel, 14, 22);
        Assert.True(life.Runs.TrueForAll(run => run.End != RunEnd.Left), story);
        Assert.InRange(PlayerManager.Stars, 7, 20);
        Assert.Equal(TimeSpan.Zero, life.Stalled);
        Assert.True(life.Spent > 2 * PlayerManager.Gold, $"He has spent {life.Spent} gold, and finds no use for {PlayerManager.Gold}");

        // Every player causes these events in the first hour.
        string[] told = ["FTUE_P0", "FTUE_P1", "AreaDiscovered", "ProgressLevelAdventurer", "NOT_USED_2"];
        Assert.Subset(moments.Told.Select(moment => moment.Split(' ')[0]).ToHashSet(), told.ToHashSet());
        Assert.DoesNotContain(moments.Told, moment => moment.Contains("Emberway.") || moment.Contains("System."));

        // Every new land loads its textures and music, and pools are still growing. Smaller leaks are found by the test that starts many runs.
        var (middle, end) = (gauges[gauges.Count / 2], gauges[^1]);
        Assert.True(end.Held - middle.Held < 45_000_000 && end.Objects - middle.Objects < 3500, $"From {middle} to {end}");
        Assert.InRange(session.Garbage.Value, 1, 30_000);

        foreach (var kind in DefManager._classDefs.Keys.Where(kind => kind != CharacterClass.Adventurer))
            new Steward(session).SwitchTo(kind);
    }
}
