using Emberway.Pilot;

namespace Emberway.Tests.LiveOperations;

/// <summary>A raid as a player plays it, starting from the fair's tab.</summary>
public sealed class RaidTests : IDisposable
{
    readonly Session session = new(5);

    public void Dispose() => session.Dispose();

    [Fact]
    public void A_raid_can_be_climbed_past_its_boss_and_pays_its_reward()
    {
        new Walker(session).GoHome();
        var fair = new Fairgoer(session);
        Guest.Become(CharacterClass.Adventurer, 35);
        var energy = PlayerManager.Energy;
        var floors = fair.Climb(Skill.Good, 6).ToList();

        Assert.All(floors, floor => Assert.Equal(RunEnd.Finished, floor.End));
        Assert.Equal(0, floors[4].BossHealth);
        // Some energy has regenerated in the meantime.
        Assert.InRange(energy - PlayerManager.Energy, 1, LiveOps.inst!.raid!.raidEntryCost);
        var progress = MapRaids.CurrentCompletion!;
        Assert.InRange(progress.bestDist, 300, 500);
        Assert.Equal(progress.bestDist, progress.totalDist, 0.01f);
        Assert.Equal(1, progress.entryCount);

        // The progress bars rise to the reached rewards, which can then be collected.
        var reached = progress.pendingTotalRewards.Concat(progress.pendingBestRewards).Order().ToList();
        Assert.NotEmpty(reached);
        var gold = PlayerManager.Gold;
        fair.Collect();
        Assert.True(PlayerManager.Gold > gold);
        Assert.Equal((0, 0), (progress.pendingBestRewards.Count, progress.pendingTotalRewards.Count));
        Assert.Equal(reached, progress.rewardedIds.Order());
        Assert.Empty(session.Complaints);
    }

    /// <summary>The monsters' level on the first and the twentieth floor.</summary>
    static (int First, int Twentieth) Levels()
    {
        MapRaids.currentFloor = 1;
        var first = MapRaids.GetMonsterLevel();
        MapRaids.currentFloor = 20;
        return (first, MapRaids.GetMonsterLevel());
    }

    [Fact]
    public void A_raid_is_as_strong_as_the_current_class_and_stays_so_during_a_run()
    {
        new Walker(session).GoHome();
        foreach (var (kind, level) in new[] { (CharacterClass.Rogue, 99), (CharacterClass.Mage, 45), (CharacterClass.Warrior, 6) })
        {
            Guest.Become(kind, level);
            session.Wait(1);
            Game.currentStartGameParams = new(StartGameType.Raid, null, null, null, MapRaids.currentDef, StartGameEntryPoint.Raid);
            var (first, twentieth) = Levels();
            Assert.InRange(first, level / 2, level - 1);
            Assert.True(twentieth > level * 1.4f, $"level {twentieth} on the twentieth floor");
        }
        new Fairgoer(session).OpenTab();
        new Walker(session).Tap("PlayButton");
        session.Expect("The first floor", () => Walker.IsFighting, 20);
        var strength = LiveOps.inst!.raid!.difficultyBase;
        PlayerManager.CurrentClassInst!.level = 50;
        MapRaids.RefreshStrength();
        session.Wait(1);
        Assert.Equal(strength, LiveOps.inst.raid.difficultyBase);
    }
}
