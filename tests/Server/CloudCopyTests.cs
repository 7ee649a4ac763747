/*
 * Checks when the save is copied to the cloud, when a copy is held back, and how a copy is offered
 * to the player and loaded. The constructor starts a saved profile and points OrvCLOUD at a slot
 * file, with the play time read from the field played, so a test changes it by assignment.
 * SaveWithGems writes and GemsThere reads back, the gem count telling which save a copy holds. The
 * later tests run a TestGame and answer its popups.
 */
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Server;

public sealed class CloudCopyTests : Profile.ProfileTest
{
    /// <summary>
    /// 86400 + 3600 + 60 + 1 seconds, which the first test expects to read as 1.01:01:01.
    /// </summary>
    TimeSpan played = TimeSpan.FromSeconds(90061);

    public CloudCopyTests()
    {
        StartSaved();
        OrvCLOUD.Initialize("cloud.dat", () => true, () => played);
    }

    public override void Dispose()
    {
        var cloud = CloudFolder.Location;
        base.Dispose();
        if (Directory.Exists(cloud))
            Directory.Delete(cloud, true);
    }

    static string Slot => Path.Combine(CloudFolder.Location, "cloud.dat");

    /// <summary>
    /// The result is returned as soon as LoadData returns, so this needs a slot that answers within
    /// the call; a later answer would look like an empty cloud.
    /// </summary>
    static int? GemsThere()
    {
        int? gems = null;
        OrvCLOUD.LoadData(bytes => gems = Game.LoadDataFromCloud(bytes)?.playerData.gems);
        return gems;
    }

    static void SaveWithGems(int gems)
    {
        // ModifyGems takes a difference: going from 5 to 6 gems passes 1.
        PlayerManager.ModifyGems(gems - PlayerManager.Gems);
        PlayerManager.SavePlayerData(toCloud: true);
    }

    [Fact]
    public void The_cloud_copy_equals_the_save_and_is_never_made_in_the_tutorial()
    {
        PlatformManager.saveData!.finishedTutorial = false;
        SaveWithGems(1);
        Assert.Null(GemsThere());

        PlatformManager.saveData.finishedTutorial = true;
        SaveWithGems(2);
        Assert.Equal(2, GemsThere());
        Assert.Equal(File.ReadAllText(SaveFile), File.ReadAllText(Slot));
        Assert.Contains("Saved Game Playtime: 1.01:01:01", File.ReadAllText(Path.ChangeExtension(Slot, ".json")));
    }

    [Fact]
    public void A_cloud_copy_with_more_play_time_is_kept_until_the_player_decides()
    {
        SaveWithGems(5);
        // The play time falls from a day to 3 minutes, so the copy with 5 gems now has more of it
        // and must survive the next save.
        played = TimeSpan.FromMinutes(3);
        SaveWithGems(6);
        Assert.Equal(5, GemsThere());

        var old = File.ReadAllText(Slot);
        OrvCLOUD.Decide();
        SaveWithGems(7);
        // A second save after the decision shows that the old copy stays in the .replaced file and
        // is not overwritten by the one with 7 gems.
        SaveWithGems(8);
        Assert.Equal(8, GemsThere());
        Assert.Equal(old, File.ReadAllText(Slot + ".replaced"));
    }

    [Fact]
    public void A_cloud_that_does_not_answer_times_out_and_is_not_written_to()
    {
        var slot = new SilentSlot();
        OrvCLOUD.Slot = slot;
        var answers = new List<byte[]?>();
        OrvCLOUD.LoadData(answers.Add);
        SaveWithGems(9);
        for (var i = 0; i < 700; i++)
            Routines.Advance(Clock.StepLength);
        // This answer comes after the timeout has already reported null, so it must not add a
        // second entry to answers.
        slot.Answer!(new CloudCopy([1], played));

        Assert.Equal([null], answers);
        Assert.Equal(0, slot.Written);
        Assert.Equal(CloudState.Idle, OrvCLOUD.CloudCurrentState);
    }

    [Fact]
    public void A_player_who_lost_the_files_gets_the_cloud_copy_before_the_story_begins()
    {
        using var first = new TestGame(teach: true);
        PlatformManager.saveData!.finishedTutorial = true;
        first.Until(() => OrvSOCIAL.IsLoggedIn);
        SaveWithGems(77);
        first.Kill();
        Directory.Delete(first.Folder, true);

        using var next = new TestGame(first.Folder, untilIdle: false, teach: true);
        next.Until(IsAsked);
        Assert.Contains("77", TestGame.Find("PopupConfirm/Body").Get<UILabel>()!.Text);
        next.Tap("PopupConfirm/Yes");
        // A popup of the same kind was just answered and may still be active, so leaving the
        // tutorial marks the second one.
        next.Until(() => !Game.InTutorial && IsAsked());
        next.Tap("PopupConfirm/Ok");
        next.Until(() => Game.loadComplete);

        Assert.False(Game.InTutorial);
        Assert.Equal(77, PlayerManager.Gems);
    }

    [Fact]
    public void A_copy_is_not_loaded_while_the_save_that_it_replaces_cannot_be_kept()
    {
        using var game = new TestGame();
        game.UntilInHub();
        SaveWithGems(3);
        // The open handle shares nothing, so the game cannot replace its save file until the test
        // ends.
        using var held = File.Open(Game.GetSaveFileLocation(), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Game.LoadCloudPrompt(Game.CreateDefaultSaveData());
        game.Until(IsAsked);
        game.Tap("PopupConfirm/Yes");
        game.Until(() => IsAsked() && TestGame.Find("PopupConfirm/Body").Get<UILabel>()!.Text == Game.TEXT("ui_save_failed_body"));
        Assert.Equal(3, PlayerManager.Gems);
    }

    static bool IsAsked() => UI.activePopup.OrNone() is PopupConfirm { state: UIBase.State.Active };

    sealed class SilentSlot : ICloudSlot
    {
        public Action<CloudCopy?>? Answer;
        public int Written;

        public bool IsEmpty => false;

        public void Read(Action<CloudCopy?> answer) => Answer ??= answer;

        public void Write(CloudCopy copy, bool keepOld) => Written++;
    }
}
