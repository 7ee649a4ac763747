using Emberway.Engine;
using Emberway.Tests.Engine;
using Emberway.Tests.Profile;

namespace Emberway.Tests.Run;

/// <summary>Messages about the save files, in the running game.</summary>
public sealed class NoticeTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;

    public void Dispose()
    {
        Directory.Delete(folder, true);
        if (Directory.Exists(folder + ".cloud"))
            Directory.Delete(folder + ".cloud", true);
    }

    static string Read(TestGame game)
    {
        game.Until(() => UI.IsPopupActive(UISubType.PopupConfirm) && !UI.TransitionInProgress());
        var text = TestGame.Find("PopupConfirm/Body").Get<UILabel>()!.Text;
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsPopupActive(UISubType.PopupConfirm));
        return text;
    }

    [Theory]
    [InlineData(false, "ui_save_restored_body", 7)]
    [InlineData(true, "ui_save_lost_body", 0)]
    public void A_damaged_save_is_told_about_before_anything_else(bool copyToo, string told, int gems)
    {
        using (new TestGame(folder))
        {
            PlayerManager.ModifyGems(7);
            PlayerManager.SavePlayerData(toCloud: false);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        foreach (var file in Directory.GetFiles(folder, copyToo ? "save.dat*" : "save.dat"))
            File.WriteAllText(file, File.ReadAllText(file)[..100]);

        using var game = new TestGame(folder, untilIdle: false);
        var text = Read(game);
        Assert.Equal(Game.TEXT(told).Replace("{FOLDER}", folder), text);
        game.Until(() => Game.loadComplete);
        Assert.Equal(gems, PlayerManager.Gems);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_faults_of_the_game_are_offered_for_a_report(bool inContent)
    {
        const string Trace = "\n   at Here";
        using var game = new TestGame(folder);
        ErrorReports.Watch();
        game.UntilInHub();
        Game.Attention("An old acquaintance" + Trace);
        Game.NotSupported();
        Game.LogNotImplemented();
        Assert.Equal("[ATN] An old acquaintance" + Trace, game.Complaints[^3]);
        Assert.Matches(@"File:NoticeTests\.cs Line:\d+ Func:Only_faults", game.Complaints[^1]);
        Log.Error("What another program said" + Trace);
        LoseSound();
        // A catch that takes every exception can't tell what it met.
        Log.Error("A button failed", Assert.ThrowsAny<IOException>(() => File.ReadAllText(Path.Combine(folder, "gone"))));
        game.Seconds(1);
        Assert.False(UI.IsShowingPopup());
        Log.Error("A button failed", inContent ? new ContentException("UI/Button.xml", 3, "it is broken") : new InvalidOperationException("it is broken"));
        game.Until(UI.IsShowingPopup);
    }

    void LoseSound()
    {
        var file = Path.Combine(folder, "sound.wav");
        Waves.Write(file, new short[100]);
        var sound = new AudioClip("sound", file);
        File.Delete(file);
        sound.Load();
        Assert.Equal(AudioClipState.Failed, sound.State);
    }

    [Fact]
    public void A_save_that_cannot_be_written_is_reported_once()
    {
        using var game = new TestGame(folder);
        ErrorReports.Watch();
        SaveFileTests.FillDisk();
        PlayerManager.SavePlayerData(toCloud: false);
        Assert.Equal(Game.TEXT("ui_save_failed_body"), Read(game));
        SaveFileTests.FillDisk();
        PlayerManager.SavePlayerData(toCloud: false);
        game.Seconds(1);
        Assert.False(UI.IsShowingPopup());
    }

    /// <summary>The report ends in quitting. The player has already been told about the save, and can go on.</summary>
    [Fact]
    public void Trouble_with_files_leads_to_no_error_report()
    {
        using (new TestGame(folder))
        {
            PlayerManager.SavePlayerData(toCloud: false);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        foreach (var file in new[] { "save.dat", "notifications.dat", "settings.dat" })
            File.WriteAllText(Path.Combine(folder, file), "damaged");
        File.WriteAllText(folder + ".cloud", "a file in the place of the folder");

        using var game = new TestGame(folder, untilIdle: false);
        ErrorReports.Watch();
        Read(game);
        game.UntilInHub();
        OrvCLOUD.Initialize("cloud.dat", () => true, () => TimeSpan.Zero);
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.SavePlayerData(toCloud: true);
        File.Delete(folder + ".cloud");
        Directory.CreateDirectory(folder + ".cloud/cloud.dat");
        OrvCLOUD.LoadData(_ => { });
        Assert.Null(Game.LoadDataFromCloud([1, 2, 3]));
        WebLinks.opener = _ => throw new InvalidOperationException("no browser");
        Assert.False(WebLinks.Open("https://localhost"));
        game.Seconds(1);
        Assert.Equal((false, true), (UI.IsShowingPopup(), game.Complaints.Count >= 6));
        Assert.DoesNotContain(game.Complaints, complaint => complaint.Contains("\n   at "));
    }
}
