/*
 * Checks the data that belongs to the device instead of the hero: tips, marks, seen dialogues,
 * reminders and favourites. Several tests change Game.localDataInstance, save it and load it
 * again, and then compare the loaded copy, because that is what the next launch would get.
 */
using Emberway.Engine;

namespace Emberway.Tests.Profile;

public sealed class DeviceFileTests : ProfileTest
{
    public DeviceFileTests() => StartSaved();

    [Theory]
    [InlineData(31)]
    [InlineData(10)]
    public void A_loaded_file_has_one_tip_state_for_each_tip_of_this_version(int saved)
    {
        Game.localDataInstance = new LocalData { playerTips = [.. Enumerable.Repeat(TipState.Seen, saved)] };
        Game.SaveLocalDataToDisk();

        var tips = Game.LoadNotificationDataFromDisk().playerTips;

        Assert.Equal((int)TipType.Count, tips.Count);
        // A list that is too long is cut and one that is too short is filled up with states other
        // than Seen. With 10 saved, exactly those 10 are still seen.
        Assert.Equal(Math.Min(saved, tips.Count), tips.Count(tip => tip == TipState.Seen));
    }

    [Fact]
    public void A_new_item_mark_from_an_old_file_is_applied_once()
    {
        Game.localDataInstance = new LocalData { notifications = [new NotificationInst { type = NotificationType.Tools, id = 4 }] };
        // OnPostLoad must run before the tool is added: the mark waits for tool 4, is moved to it,
        // and is gone from the saved file.
        Game.localDataInstance.OnPostLoad();

        PlayerManager.AddToolInstance(new ToolInst { toolDefId = 4 }, false);
        Game.SaveLocalDataToDisk();

        Assert.True(PlayerManager.GetToolInst(4)!.isNew);
        Assert.Empty(Game.LoadNotificationDataFromDisk().notifications);
    }

    [Fact]
    public void Seen_dialogues_and_news_are_saved_once()
    {
        var data = Game.localDataInstance;
        data.SetDialogueSeen(DialogueTreeId.Merchant, 3);
        data.SetDialogueSeen(DialogueTreeId.Merchant, 3);
        data.SetCutSceneSeen(CutSceneId.DoomPortal);
        // The 7 is repeated within one call and the 8 across two calls; both are stored once, in
        // the order in which they were first seen.
        data.MarkNewsItemsSeen([7, 8, 7]);
        data.MarkNewsItemsSeen([8, 9]);

        var loaded = Game.LoadNotificationDataFromDisk();
        Assert.Single(loaded.seenDialogues);
        Assert.True(loaded.HasDialogueBeenSeen(DialogueTreeId.Merchant, 3));
        Assert.True(loaded.HasCutSceneBeenSeen(CutSceneId.DoomPortal));
        Assert.Equal([7, 8, 9], loaded.seenNews);
    }

    [Fact]
    public void Switching_reminders_off_cancels_the_scheduled_ones()
    {
        DesktopReminders.Send(new DesktopReminders.Reminder { id = (int)LocalNotificationType.FullEnergy }, 100);

        Game.gameSettings.NotificationSuppression(true);

        Assert.False(DesktopReminders.IsScheduled((int)LocalNotificationType.FullEnergy));
        Assert.True(Game.gameSettings.noNotifications);
        // The settings are static, so they are replaced to keep the suppression out of other
        // tests.
        Game.gameSettings = new GameSettingsData();
    }

    [Fact]
    public void The_favourite_is_one_of_the_most_used()
    {
        var favourites = new FavouriteData();
        Assert.Null(favourites.GetMostUsedDataForType(UsageType.Weapons));
        foreach (var (id, count) in new[] { (1, 5), (2, 4), (3, 5) })
            favourites.AddUsage(UsageType.Weapons, id, count);

        // Items 1 and 3 share the highest count, 5, and the choice between them is random. With 40
        // picks both turn up, and the seed makes that repeatable.
        Rng.Seed(1);
        var picked = Enumerable.Range(0, 40).Select(_ => favourites.GetMostUsedDataForType(UsageType.Weapons)!.defId).Distinct().Order();

        Assert.Equal([1, 3], picked);
    }
}
