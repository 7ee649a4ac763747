/*
 * Follows the chests of a distance event from reaching a goal through collecting, new launches, a
 * killed process and the end of the event. The event's level counts reached goals, while
 * GetAllProgressChests holds the chests that still have an icon in the run. The bags are checked
 * separately, because a chest enters them as soon as its goal is reached.
 */
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Items;

public sealed class DistanceChestTests : RunTest
{
    /// <summary>
    /// Looked up on every use, so after a Launch it gives the event of the current run.
    /// </summary>
    static ChestDistanceEventInst Event => Game.currentStartGameParams!.chestEventInst!;

    void Reach(int goal)
    {
        // Starts half a unit short so that the running game crosses the goal itself. Goals count
        // from 0: reaching goal 0 gives level 1.
        Event.progress = Event.Def!.distanceRewards[goal].distance - 0.5f;
        game.Until(() => Event.level == goal + 1);
    }

    [Fact]
    public void Each_distance_goal_gives_one_chest_that_death_cannot_take()
    {
        // Full bags make no difference.
        PlayerManager.SetGearInventoryRowCount(0);
        var last = Event.Def!.distanceRewards.Length - 1;
        for (var goal = 0; goal <= last; goal++)
            Reach(goal);
        game.Seconds(2);
        var goals = Event.Def!.distanceRewards.Select(goal => goal.chestDefId);
        Assert.Equal(goals, PlayerManager.GetAllChests().Select(chest => chest.defId));
        // The chests are already in the bags, so none may be left among the loot that can still be
        // lost.
        Game.SpawnLootDroplets();
        Assert.Empty(Game.currentStats!.unsecuredLoot);

        game.Tap("CmpCollectable/Icon");
        game.Until(() => TestGame.Find("CmpEvent/body").Get<UILabel>()!.Text == Game.TEXT("ui_purchase_success_body"));
        game.Seconds(1);
        // Collecting one icon lowers only this count. With five goals, four progress chests remain
        // beside five in the bags, and deleting a chest below leaves three.
        Assert.Equal(last, PlayerManager.GetAllProgressChests().Count);
        Launch(FirstArea());
        Assert.Equal((last + 1, true), (Event.level, Event.Maxed));
        Assert.Equal(goals, PlayerManager.GetAllChests().Select(chest => chest.defId));
        Assert.NotNull(Scene.Find("CmpCollectable"));

        // Opened chests have no icon any more, also when the bags hold another one of the same kind.
        PlayerManager.DeleteChestInstance(PlayerManager.GetAllChests()[1].id);
        Assert.Equal(last - 1, PlayerManager.GetAllProgressChests().Count);
        PlayerManager.GetAllChests().ForEach(chest => PlayerManager.DeleteChestInstance(chest.id));
        Launch(FirstArea());
        Assert.Null(Scene.Find("CmpCollectable"));

        // An end time of now already counts as over, so the next launch starts again from level 0.
        Event.endTimeUnix = ServerManager.CurrentUnixTime;
        Launch(FirstArea());
        Assert.Equal((0, 0), (Event.level, PlayerManager.GetAllProgressChests().Count));
    }

    [Fact]
    public void A_killed_process_neither_loses_nor_repeats_a_chest()
    {
        Reach(0);
        // Taken before the kill because Event depends on the state of the current run.
        var id = Event.eventId;
        game.Kill();
        using var next = new TestGame(game.Folder);
        Assert.Single(PlayerManager.GetAllChests());
        Assert.Equal((1, 1), (PlayerManager.GetChestDistanceEvent(id)!.level, PlayerManager.GetAllProgressChests().Count));
    }
}
