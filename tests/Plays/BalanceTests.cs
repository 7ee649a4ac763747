using Emberway.Pilot;

namespace Emberway.Tests.Plays;

/// <summary>How the fights feel, in numbers.</summary>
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
    public void Who_only_taps_survives_the_first_area_and_not_the_third()
    {
        var first = Play(Skill.Taps, 1, 1);
        Assert.Equal(RunEnd.Finished, first.End);
        Assert.InRange(first.PlainBlows.Value, 2, 3.2);
        Assert.InRange(first.Crowd.Value, 3.5, 7);
        Assert.Equal(RunEnd.Fallen, Play(Skill.Taps, 3, 5).End);
    }
}
