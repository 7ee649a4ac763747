using Emberway.Pilot;

namespace Emberway.Tests.PlayMode;

/// <summary>
/// Every area can be chosen on the map, and its road has an end. Monsters die by themselves and the hero can't die; other tests check whether a
/// normal hero can win.
/// </summary>
public sealed class LevelTests(LevelTests.Evening evening) : IClassFixture<LevelTests.Evening>
{
    /// <summary>In seconds of the game's own time.</summary>
    const float LongestRoad = 420;

    public static IEnumerable<object[]> GetLevels() =>
        Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas).Select(area => new object[] { area.Name, area.id });

    [Theory]
    [MemberData(nameof(GetLevels), DisableDiscoveryEnumeration = true)]
    public void Test_Levels(string areaName, int areaId)
    {
        var (session, walker) = (evening.Session, new Walker(evening.Session));
        walker.GoHome();
        PlayerManager.ModifyEnergy(100, canGoOverCap: true);
        walker.SetOut(new Road(areaId));
        Game.player.Invincible = Game.player.DebugNoDamage = ScreenDebug.instaMonsterKill = true;
        var report = new Fighter(session, Skill.Taps).Run(LongestRoad);
        Assert.True(report.End == RunEnd.Finished, $"{areaName} has no end: {Game.currentStats?.distance:0} m in {report.Seconds:0} s. {Eyes.Situation()}");
        walker.ReadUntil("The window of the cleared area", () => UI.activeSubscreen is SubScreenGrades);
        ScreenDebug.instaMonsterKill = false;
    }

    /// <summary>A hero who has finished all tutorials starts a run, stops on command, and walks on.</summary>
    [Fact]
    public void Test_Playground()
    {
        var walker = new Walker(evening.Session);
        walker.GoHome();
        TestHelper.GiveAllAbilities();
        walker.SetOut(new Road(1));
        evening.Session.Wait(2);
        var hero = Game.player;
        hero.Invincible = hero.DebugNoDamage = ScreenDebug.disableMonsterSpawning = true;
        foreach (var walks in new[] { false, true })
        {
            TestHelper.StopPlayerMovement(hero);
            var far = Game.currentStats!.distance;
            evening.Session.Wait(3);
            Assert.Equal(walks, Game.currentStats.distance - far > 1);
        }
        ScreenDebug.disableMonsterSpawning = false;
        ScreenDebug.instaMonsterKill = true;
        new Fighter(evening.Session, Skill.Taps).Run(LongestRoad);
        ScreenDebug.instaMonsterKill = false;
    }

    /// <summary>A developer's game in which every area is open.</summary>
    public sealed class Evening : IDisposable
    {
        public Session Session { get; } = new(7);

        public Evening()
        {
            new Walker(Session).GoHome();
            ScreenDebug.IsDeveloper = true;
            TestHelper.ProgressAllNodes(MapModeDifficulty.Normal);
            TestHelper.GrantAllMilestoneRewards();
            UI.activeScreen!.Init();
        }

        public void Dispose() => Session.Dispose();
    }
}
