using Emberway.Engine;

namespace Emberway.Tests.Run;

public sealed class StartTests
{
    [Fact]
    public void The_game_comes_from_its_first_picture_to_the_hub()
    {
        using var game = new TestGame(untilIdle: false);
        game.Until(() => ScreenLoad.instance.Exists());
        Assert.Equal(GameState.Loading, Game.state);
        var bar = TestGame.Find("ScreenLoad/BarFill").Get<UISprite>()!;
        var seen = new List<float>();
        while (Game.state == GameState.Loading)
        {
            seen.Add(bar.FillAmount);
            game.Steps();
        }
        Assert.True(seen.Distinct().Count() > 8, "the bar must be seen to move");
        Assert.Equal(seen.Order(), seen);
        game.Until(() => UI.IsInScreenGame() && UI.activeScreen!.state == UIBase.State.Active);
        Assert.False(ScreenLoad.instance!.Object.ActiveSelf);
        Assert.True(File.Exists(Path.Combine(game.Folder, "settings.dat")), "the language found at the first start must be kept");
    }

    [Fact]
    public void Bad_content_is_named_on_the_loading_screen()
    {
        using var game = new TestGame(untilIdle: false);
        Game.Def.CameraController = "World/Nowhere";
        game.Until(() => ScreenLoad.instance.Exists() && ScreenLoad.instance.Object.Find("Fault")!.ActiveSelf);
        Assert.Contains("World/Nowhere.xml", TestGame.Find("ScreenLoad/FaultText").Get<UILabel>()!.Text);
        Assert.Contains(game.Complaints, line => line.Contains("World/Nowhere.xml"));
        game.Seconds(1);
        Assert.Equal(GameState.Loading, Game.state);
    }

    [Theory]
    [InlineData("tuning/AudioData.json", "{\n\"musicData\" [] }", "line 2")]
    [InlineData("UI/Popups/PopupConfirm.xml", "<Object>\n<UIPanel>\n</Object>", "line 3")]
    [InlineData("World/Effects/New.xml", "<Object>\n<Nonsense />\n</Object>", "Nonsense")]
    public void The_content_check_finds_an_invalid_file(string file, string text, string told)
    {
        using var game = new TestGame(untilIdle: false);
        GameContent.Check();
        Launcher.Stop();
        var bad = new FileInfo(Path.Combine(game.Folder, "content", file));
        bad.Directory!.Create();
        File.WriteAllText(bad.FullName, text);
        Resources.AddRoot(Path.Combine(game.Folder, "content"));
        Launcher.Start(game.Folder);
        var fault = Assert.Throws<ContentException>(GameContent.Check);
        Assert.Equal(file, fault.Path);
        Assert.Contains(told, fault.Message);
    }

    [Fact]
    public void An_animation_that_is_listed_twice_is_named_and_the_first_one_plays()
    {
        const string File = "tuning/UIAnimations.json";
        using var game = new TestGame(untilIdle: false);
        var text = Resources.ReadText(File)!;
        game.Kill();
        var changed = new FileInfo(Path.Combine(game.Folder, "content", File));
        changed.Directory!.Create();
        System.IO.File.WriteAllText(changed.FullName, text.Insert(text.LastIndexOf(']'), """, { "type": "Coin", "animationName": "gem_", "frameCount": 6 }"""));
        Resources.AddRoot(Path.Combine(game.Folder, "content"));

        using var next = new TestGame(game.Folder);
        Assert.Contains(next.Complaints, line => line.Contains($"{UIAnimationType.Coin} twice"));
        Assert.Equal("coin_", Game.Def.uiAnimations.animationDefs[UIAnimationType.Coin].animationName);
    }

    [Fact]
    public void A_fault_after_the_loading_screen_stops_the_game_instead_of_leaving_half_a_hub()
    {
        using var game = new TestGame(untilIdle: false);
        game.Until(() => UI.ScreensCache.ContainsKey(UISubType.ScreenGame));
        Resources.AssetLoaded += _ => throw new ContentException("late.json", 3, "broken");
        Assert.Equal("late.json", Assert.Throws<ContentException>(() => game.Seconds(1)).Path);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_the_key_to_the_save_the_start_stops_and_touches_nothing(bool locked)
    {
        using var first = new TestGame();
        PlatformManager.saveData!.finishedTutorial = true;
        PlayerManager.ModifyGems(7);
        PlayerManager.SavePlayerData(toCloud: false);
        first.Kill();
        var key = Path.Combine(first.Folder, "save.key");
        if (!locked)
        {
            File.Move(key, key + ".kept");
            File.Delete(key + ".old");
        }
        using (locked ? new FileStream(key, FileMode.Open, FileAccess.Read, FileShare.None) : null)
        using (var blocked = new TestGame(first.Folder, untilIdle: false))
        {
            blocked.Until(() => ScreenLoad.instance.Exists() && ScreenLoad.instance.Object.Find("Fault")!.ActiveSelf);
            Assert.Contains("save.key", TestGame.Find("ScreenLoad/FaultText").Get<UILabel>()!.Text);
        }
        if (!locked)
            File.Move(key + ".kept", key);
        using var next = new TestGame(first.Folder);
        Assert.Equal(7, PlayerManager.Gems);
    }

    [Fact]
    public void A_save_with_levels_beyond_all_numbers_starts()
    {
        using var first = new TestGame();
        foreach (var id in new[] { 1, 6 })
            PlayerManager.CurrentClassInst!.Learn(id, showNewThing: false).level = int.MaxValue;
        PlatformManager.saveData!.playerData.legendaryMaxLevel = int.MinValue;
        PlayerManager.SavePlayerData(toCloud: false);
        first.Kill();

        using var next = new TestGame(first.Folder);
        Assert.InRange(PlayerManager.AbilityPowerLevel, 2, int.MaxValue);
    }

    /// <summary>Otherwise a new player would skip the story and its ending, or a player who comes back would get them again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Seen_scenes_and_tips_are_restored_only_together_with_the_cloud_save(bool accept)
    {
        using var first = new TestGame();
        Game.instance.Login(true);
        first.Until(() => OrvSOCIAL.IsLoggedIn);
        Game.localDataInstance.SetCutSceneSeen(CutSceneId.ZaruPosession);
        var id = Game.localDataInstance.installId;
        first.Focus(false);
        first.Kill();
        foreach (var file in Directory.GetFiles(first.Folder, "save.dat*"))
            File.Delete(file);

        // The game is closed at the question, and asks again.
        foreach (var answered in new[] { false, true })
        {
            using var next = new TestGame(first.Folder, untilIdle: false, teach: true);
            next.Until(() => UI.IsPopupActive(UISubType.PopupConfirm) && !UI.TransitionInProgress(), 20);
            Assert.False(Game.localDataInstance.HasCutSceneBeenSeen(CutSceneId.ZaruPosession));
            if (!answered)
            {
                next.Focus(false);
                continue;
            }
            next.Tap(accept ? "PopupConfirm/Yes" : "PopupConfirm/No");
            next.Seconds(2);
            next.Tap(Key.Escape);
            next.Until(() => Game.loadComplete);
            Assert.Equal((accept, id), (Game.localDataInstance.HasCutSceneBeenSeen(CutSceneId.ZaruPosession), Game.localDataInstance.installId));
            Assert.Equal(accept, Game.LoadNotificationDataFromDisk().HasCutSceneBeenSeen(CutSceneId.ZaruPosession));
        }
    }

    [Fact]
    public void A_language_that_the_game_does_not_speak_lets_the_player_choose()
    {
        using var game = new TestGame(untilIdle: false, language: "eo");
        game.Until(() => ScreenLoad.instance.Exists() && ScreenLoad.instance.Object.GetAllInChildren<Transform>(false).Any(part => part.Name == "OkayButton"));
        game.Seconds(5);
        Assert.Equal(GameState.Loading, Game.state);
        game.Tap("ScrollGrid/BG");
        game.Tap("OkayButton");
        game.Until(() => Game.loadComplete);
        Assert.True(Game.gameSettings.initialLanguageSet);
    }

    [Fact]
    public void The_game_can_restart_in_one_process_and_leaves_no_static_state()
    {
        for (var i = 0; i < 2; i++)
        {
            using var game = new TestGame();
            game.UntilInHub();
            foreach (var view in Resources.Names("UI/SubScreens"))
                Assert.NotNull(UI.GetSubScreen(Enum.Parse<UISubType>(view)));
            foreach (var view in Resources.Names("UI/Popups"))
                Assert.NotNull(UI.GetPopup(Enum.Parse<UISubType>(view)));
            ScreenGame.StartFirstRun(0);
            game.UntilInRun();
            game.Seconds(8);
        }
        // Static fields that may keep their values: cached facts about types, counters that only rise, and data that is only used while drawing.
        string[] kept =
        [
            "ValueSetter.known",
            "BoundFields.known",
            "Messages.tables",
            "SceneThing.lastId",
            "ComponentTypes.byName",
            "UIWidget.<Builds>k__BackingField",
            "UILabel.colors",
            "UILabel.markedAlpha",
            "Picture.cameras",
            "Rng.<FirstSeed>k__BackingField",
        ];
        var fresh = StaticState.Fresh();
        var left = StaticState
            .Now()
            .Where(now => !kept.Contains(now.Key) && fresh[now.Key] != now.Value)
            .Select(now => $"{now.Key}: {now.Value}, not {fresh[now.Key]}");
        Assert.True(!left.Any(), string.Join("\n", left));
    }
}
