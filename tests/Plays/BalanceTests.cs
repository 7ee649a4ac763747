using Emberway.Pilot;

namespace Emberway.Tests.Plays;

/// <summary>Checks the difficulty of fights with numbers.</summary>
public sealed class BalanceTests : IDisposable
{
    readonly Session session = new(7);

    public void Dispose() => session.Dispose();

    RunReport Play(Skill skill, int area, int level, CharacterClass kind = CharacterClass.Adventurer)
    {
        new Walker(session).GoHome();
        Guest.Become(kind, level);
        return Guest.Play(session, skill, new Road(area));
    }

    [Fact]
    public void A_player_who_only_taps_survives_the_first_area_and_not_the_third()
    {
        var first = Play(Skill.Taps, 1, 1);
        Assert.Equal(RunEnd.Finished, first.End);
        Assert.InRange(first.PlainBlows.Value, 2, 3.2);
        Assert.InRange(first.Crowd.Value, 3, 8);
        Assert.Equal(RunEnd.Fallen, Play(Skill.Taps, 3, 5).End);
    }

    /// <summary>
    /// Fights at the levels at which players meet the boss for the first time and later. There are so many that the random numbers of a few don't
    /// decide.
    /// </summary>
    [Fact]
    public void The_first_boss_defeats_some_beginners_and_not_all()
    {
        var ends = Enumerable.Range(0, 16).Select(tries => Play(Skill.Novice, 3, 4 + tries % 4)).ToList();
        var story = string.Join("\n", ends);
        Assert.True(ends.Count(run => run is { End: RunEnd.Fallen, BossHealth: not null }) >= 2, story);
        Assert.True(ends.Count(run => run is { End: RunEnd.Finished }) >= 2, story);
    }

    /// <summary>The test hero has learnt no skills and upgraded no gear, so a higher level makes up for it.</summary>
    [Fact]
    public void A_legend_can_win_the_first_road()
    {
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Adventurer, 50);
        InnerScreenBattle.LegendaryMapReset();
        session.Wait(5);
        var runs = Enumerable.Range(0, 3).Select(_ => Play(Skill.Decent, 1, 50)).ToList();
        Assert.True(runs.Exists(run => run.End == RunEnd.Finished), string.Join("\n", runs));
    }
}
