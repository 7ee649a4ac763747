using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Debug;

public sealed class DebugScreenTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;
    readonly TestGame game;

    public DebugScreenTests()
    {
        File.WriteAllText(Path.Combine(folder, "settings.dat"), """{"initialLanguageSet":true,"developer":true}""");
        game = new TestGame(folder);
        game.UntilInHub();
    }

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, true);
    }

    void Open()
    {
        game.Tap("FpsButton");
        Assert.True(UI.isShowingDebug);
    }

    void SetOut()
    {
        ScreenGame.StartFirstRun(0);
        game.Until(() => Game.state == GameState.Playing, 20);
        game.Seconds(2);
    }

    static bool Leaves(string button) =>
        button
            is "Close"
                or "GiveAllGear"
                or "ExitOnClick"
                or "Interstitial"
                or "Rewarded"
                or "RequestPermission"
                or "SpinWheel"
                or "Slots"
                or "OpenedBy"
                or "CmpDebugGotoArea";

    void PressEverything()
    {
        Open();
        var monsters = 0;
        foreach (var tab in new[] { "Tab_0", "Tab_1", "Tab_2", "Tab_4", "Tab_5", "Tab_6", "Tab_7", "Tab_9" })
        {
            game.Tap("ScreenDebug/" + tab);
            foreach (var button in TestGame.Find("ScreenDebug/TabContent_" + tab[4..]).GetAllInChildren<OrvButton>(false).Where(button => !Leaves(button.Name)))
            {
                // Only the first buttons of the list are tested, because the others are below its visible part.
                if (button.Name == "CmpDebugSpawnEnemy" && monsters++ > 3)
                    continue;
                var callback = button.clickCallback!;
                var answered = false;
                button.clickCallback = () => answered = true;
                game.Tap(button.Object);
                Assert.True(answered, $"{button.Name} can't be pressed");
                (button.clickCallback = callback)();
                game.Steps();
                Assert.True(UI.isShowingDebug, $"{button.Name} closed the screen");
            }
        }
        game.Tap(Key.Escape);
        Assert.False(UI.isShowingDebug);
        game.Seconds(1);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Every_button_of_the_developers_screen_works_in_the_hub_and_in_a_run()
    {
        PressEverything();
        SetOut();
        PressEverything();
        Assert.Equal(4, ActorFactory.activeMonsterList.Count(monster => monster.monsterDef.id < 4));
    }

    [Fact]
    public void The_developers_screen_pauses_a_run_and_can_end_it()
    {
        SetOut();
        Open();
        Assert.Equal(GameState.Paused, Game.state);
        game.Tap("ScreenDebug/Close");
        Assert.Equal(GameState.Playing, Game.state);
        Open();
        game.Tap("ScreenDebug/ExitOnClick");
        game.UntilInHub();
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Money_buttons_fill_gold_up_to_the_maximum_and_reset_to_0()
    {
        Open();
        game.Tap("ScreenDebug/Tab_1");
        PlayerManager.ModifyGold((int)PlayerManager.GetMaxGoldAmount() - PlayerManager.Gold - 30, true);
        game.Tap("GoldPlus100");
        Assert.Equal(PlayerManager.GetMaxGoldAmount(), PlayerManager.Gold);
        game.Tap("GoldZero");
        game.Tap("GemsPlus1k");
        game.Tap("GemsZero");
        game.Tap("EnergyPlus100");
        Assert.True(PlayerManager.Energy > 100);
        game.Tap("EnergyZero");
        Assert.Equal((0, 0, 0), (PlayerManager.Gold, PlayerManager.Gems, PlayerManager.Energy));
    }

    [Fact]
    public void Gear_and_items_are_given_by_id()
    {
        Open();
        game.Tap("Tab_2");
        var sword = DefManager.GetGearDefsOfType(GearType.Weapon).First(def => PlayerManager.GetGearById(def.id) is null);
        var item = DefManager.GetAllItemDefs().First(def => PlayerManager.GetItemInstance(def.id) is null);
        void Write(params (string Field, int Number)[] values)
        {
            foreach (var (field, number) in values)
            {
                game.Tap(field + "Input");
                game.Type($"{number}");
            }
        }

        Write(("GearDefId", sword.id), ("Level", 100), ("Rarity", 3));
        game.Tap("GiveGear");
        game.Seconds(1);
        Assert.Null(PlayerManager.GetGearById(sword.id));
        TestGame.Find("LevelInput").Get<UIInput>()!.Value = "7";
        game.Tap("GiveGear");
        game.Until(() => PlayerManager.GetGearById(sword.id) is { level: 7, rarity: Rarity.Mythic });
        Write(("ItemDefId", item.id), ("ItemCount", 12));
        game.Tap("GiveItem");
        game.Until(() => PlayerManager.GetItemInstance(item.id)?.count == 12);

        game.Tap("DeleteAllGear");
        Assert.Equal(PlayerManager.startingGear.Order(), PlayerManager.GetAllGear().Select(gear => gear.gearDefId).Order());
        game.Tap("GiveAllGear");
        game.Until(() => UI.IsPopupActive(UISubType.PopupConfirm) && !UI.isShowingDebug);
        Assert.Equal(DefManager.GetAllGearDefs().Count, PlayerManager.GetAllGear().Count);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Unlock_buttons_give_everything_and_a_new_save_keeps_a_copy_of_the_old_one()
    {
        foreach (var button in new[] { "AllKeyItemsButton", "AllPlayerPerksButton", "AnglerButton", "UnlockVellTownBtn" })
        {
            Open();
            game.Tap("Tab_8");
            game.Tap(button);
            game.Until(() => UI.activePopup is PopupConfirm { state: UIBase.State.Active });
            game.Tap(Key.Escape);
            game.Until(() => !UI.IsShowingPopup());
        }
        Assert.All(DefManager.keyItemDefs.Keys, id => Assert.True(PlayerManager.keyItems.HasKeyItem(id)));
        Assert.All(DefManager.GetAllPlayerPerkDefs(), perk => Assert.True(PlayerManager.HasPlayerPerk(perk.id)));
        Open();
        game.Tap("ResetSaveButton");
        game.Until(() => UI.activePopup is PopupConfirm { state: UIBase.State.Active });
        game.Tap("PopupConfirm/Yes");
        game.Until(() => UI.IsPopupActive(UISubType.PopupStory));
        Assert.False(PlayerManager.keyItems.HasKeyItem(DefManager.keyItemDefs.Keys.Max()));
        Assert.Contains(Directory.GetFiles(folder), file => file.Contains("replaced"));

        PlayerManager.ModifyGems(9);
        ScreenDebug.ResetChar();
        game.Until(() => PlayerManager.Gems == 0);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Hero_attributes_are_listed_in_order_with_and_without_zeros()
    {
        Open();
        game.Tap("ScreenDebug/Tab_6");
        string[] Names() =>
            [.. TestGame.Find("PlayerAttribsGrid").GetAllInChildren<UILabel>(false).Where(label => label.Name == "AttributeName").Select(label => label.Text)];
        var all = Names();
        Assert.Equal((int)Attrib.Count, all.Length);
        game.Tap("ToggleAttributes");
        var some = Names();
        Assert.InRange(some.Length, 10, all.Length - 10);
        Assert.Equal(all.Where(some.Contains), some);
    }

    [Theory]
    [InlineData("Interstitial")]
    [InlineData("Rewarded")]
    [InlineData("RequestPermission")]
    public void Device_requests_end_and_leave_the_game_usable(string button)
    {
        Open();
        game.Tap("ScreenDebug/Tab_9");
        game.Tap("ScreenDebug/" + button);
        game.Until(() => !OrvADS.IsShowingAd, 60);
        game.Seconds(1);
        Open();
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Start_times_are_logged_for_every_bench_sample()
    {
        var said = "";
        void Note(LogLevel level, string message) => said += message;
        Open();
        game.Tap("ScreenDebug/Tab_9");
        Log.Written += Note;
        game.Tap("Benches");
        Log.Written -= Note;
        Assert.Matches(@"^Times of the start:\nSample `\w", said);
        Assert.Equal(BenchIt.BenchList.Count, said.Count(letter => letter == '\n') - 1);
        Assert.All((string[])["Init", "Defs.LoadAllDefs", "Def.LoadGearDefs", "Res.MonsterDefs", "Auth", "LoadingComplete"], name =>
            Assert.Single(BenchIt.BenchList, sample => sample.SampleName == name)
        );
    }

    [Fact]
    public void Views_that_only_the_developers_screen_opens_can_be_closed()
    {
        var others = (string[])["MapMode", "SkillInfo", "InBeta", "EmptyMap", "EmptyShop", "DebugShop", "HeroScreen"];
        foreach (var button in (string[])["Naming", "News", "Invitation", "DeleteGear", "Maintenance", "NewVersion", .. others])
        {
            Open();
            game.Tap("ScreenDebug/Tab_3");
            game.Tap("ScreenDebug/" + button);
            if (button is "Maintenance" or "NewVersion")
            {
                game.Seconds(1);
                Assert.True(TestGame.Find(button == "Maintenance" ? "MaintenanceModeContainer" : "NewVersionContainer").Transform.LocalPosition.Y < 0);
                continue;
            }
            game.Until(() => (UI.activePopup ?? UI.activeSubscreen) is { state: UIBase.State.Active });
            for (var tries = 0; IsOpen() && tries < 10; tries++)
            {
                game.Tap(Key.Escape);
                game.Seconds(1);
            }
            Assert.False(IsOpen(), $"{button} stays");
        }
        Assert.Empty(game.Complaints);
        static bool IsOpen() => UI.IsShowingPopup() || UI.IsShowingSubscreen();
    }

    [Fact]
    public void The_dungeon_entrance_pauses_the_run_until_it_is_closed()
    {
        SetOut();
        Open();
        game.Tap("ScreenDebug/Tab_3");
        game.Tap("DungeonDoor");
        game.Until(() => UI.activeSubscreen is SubScreenMiniEntrance { state: UIBase.State.Active });
        Assert.Equal(GameState.Paused, Game.state);
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen() && Game.state == GameState.Playing);
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData("TipSkills", "SubScreenSkills_V3")]
    [InlineData("TipAttributes", "SubScreenAttributes")]
    [InlineData("TipUpgrade", "SubScreenPlayer_V3")]
    public void Tips_started_from_the_developers_screen_lead_to_their_view(string button, string view)
    {
        Open();
        game.Tap("ScreenDebug/Tab_3");
        game.Tap(button);
        for (var tries = 0; tries < 40 && $"{UI.activeSubscreen?.subType}" != view; tries++)
        {
            if (UI.IsShowingPopup())
                game.Tap(Key.Escape);
            else if (UI.guideHand!.IsActive)
                game.Tap("GuideHand/Background/ClickArea");
            game.Seconds(0.5f);
        }
        Assert.Equal(view, $"{UI.activeSubscreen?.subType}");
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_map_popup_describes_an_area_and_starts_it()
    {
        UI.ShowPopup(UISubType.PopupMapMode);
        game.Until(() => UI.activePopup is { state: UIBase.State.Active });
        var energy = PlayerManager.Energy;
        for (var times = 0; times < 2; times++)
        {
            game.Tap("PopupMapMode/CmpMapModeNode/Frame");
            game.Seconds(1);
            var (window, cross) = (TestGame.Find("CmpMapNodeInfo/BG"), TestGame.Find("CmpMapNodeInfo/Close"));
            Assert.True(cross.Transform.Position.Y > window.Transform.Position.Y + 0.3f);
            if (times == 0)
                game.Tap(Key.Escape);
            game.Seconds(1);
        }
        game.Tap("CmpDifficultyButton/DifficultyButton");
        game.Until(() => Game.state == GameState.Playing);
        Assert.True(PlayerManager.Energy < energy);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_skill_can_be_bought_once_in_its_popup()
    {
        var current = PlayerManager.CurrentClassInst!;
        current.level = 20;
        current.TryAddingNewSkills();
        var skill = current.GetAllSkillInstances().First(skill => skill.level == 0);
        current.skillPoints = skill.skillDef!.costPerLevel;
        UI.PopupRequests.Enqueue(PopupSkillInfo.About(skill));
        game.Until(() => UI.activePopup is { state: UIBase.State.Active });
        game.Tap("PopupSkillInfo/Buy");
        game.Tap("PopupSkillInfo/Buy");
        Assert.Equal((1, 0), (skill.level, current.skillPoints));
        Assert.Contains("1", TestGame.Find("PopupSkillInfo/Level").Get<UILabel>()!.Text);
    }

    [Fact]
    public void An_area_starts_from_the_hub_and_from_another_area()
    {
        var before = PlayerManager.Energy;
        UI.ShowSubScreen(UISubType.SubScreenDebugShop);
        game.Seconds(1);
        Assert.True(UI.activeSubscreen.Exists());
        foreach (var index in new[] { 1, 4 })
        {
            Open();
            game.Tap("ScreenDebug/Tab_7");
            game.Tap(TestGame.Find("AreasGrid").Transform.GetChild(index).Object);
            game.Seconds(3);
            Assert.Equal(
                (GameState.Playing, Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas).ElementAt(index).def),
                (Game.state, Map.currentArea)
            );
            Assert.False(UI.activeSubscreen.Exists(), "A page of the hub lies over the road");
        }
        game.Seconds(5);
        Assert.Equal((GameState.Playing, before), (Game.state, PlayerManager.Energy));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Clicking_the_road_drops_gold_only_when_that_is_switched_on()
    {
        SetOut();
        Game.player.currentAcceleration = Game.player.walkVelocity = 0;
        void ClickRoad() => game.TapWorld(Game.player.Position.AddY(4));
        static int Gold() => Game.currentDroplets.Count(droplet => droplet.Type == LootItemTypes.goldDroplet);
        ClickRoad();
        game.Steps(10);
        Assert.Equal(0, Gold());
        Open();
        game.Tap("ScreenDebug/Tab_9");
        foreach (var button in (string[])["DropletOnClick", "GoldRainMode", "ExplosionClick"])
            game.Tap("ScreenDebug/" + button);
        game.Tap("ScreenDebug/Close");
        ClickRoad();
        game.Until(() => Gold() >= 5);
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_battle_log_shows_the_last_hits_and_can_be_hidden()
    {
        SetOut();
        Open();
        game.Tap("ToggleBattleDebugLog");
        game.Tap("ScreenDebug/Close");
        var log = TestGame.Find("DebugLogLabel");
        for (var i = 1; i <= 12; i++)
            Game.CreateDamageLabel(Game.player.Transform.Position, i, DamageFontType.Normal);
        Assert.Equal(11, log.Get<UILabel>()!.Text.Split('\n').Length);
        Assert.EndsWith("12", log.Get<UILabel>()!.Text);
        Open();
        game.Tap("ToggleBattleDebugLog");
        Assert.False(log.ActiveInTree);
    }

    [Fact]
    public void Every_kind_of_support_gift_is_given()
    {
        foreach (var gift in Enum.GetValues<eSupportGiftType>().Where(gift => gift != eSupportGiftType.None))
        {
            var (gold, gems, points) = (PlayerManager.Gold, PlayerManager.Gems, PlayerManager.CurrentClassInst!.skillPoints);
            Open();
            game.Tap("ScreenDebug/Tab_8");
            game.Tap("Gift_" + gift);
            game.Seconds(2);
            for (var tries = 0; UI.IsShowingPopup() && tries < 10; tries++)
            {
                game.Tap(Key.Escape);
                game.Seconds(1);
            }
            Assert.False(UI.IsShowingPopup(), $"{gift} stays");
            Assert.Equal(gift == eSupportGiftType.Gold ? gold + 50 : gold, PlayerManager.Gold);
            Assert.Equal(gift == eSupportGiftType.Gems ? gems + 50 : gems, PlayerManager.Gems);
            Assert.True(PlayerManager.CurrentClassInst.skillPoints >= points + (gift == eSupportGiftType.SkillPoints ? 50 : 0));
        }
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_reminder_opens_its_tab()
    {
        foreach (var tab in new[] { InnerScreenType.InnerScreenShop, InnerScreenType.InnerScreenBattle })
        {
            Open();
            game.Tap("ScreenDebug/Tab_9");
            game.Tap("OpenedBy");
            game.Seconds(2);
            Assert.Equal(tab, ScreenGame.selectedInnerScreen!.type);
        }
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_frame_rate_panel_shows_device_info_and_closes()
    {
        Open();
        game.Tap("ScreenDebug/Tab_3");
        game.Tap("FrameRate");
        game.Tap("DebugGUI/ToggleInfo");
        Assert.Equal(19, TestGame.Find("GUIInfoGrid").Transform.ChildCount);
        Assert.True(TestGame.Find("GUIInfoGrid").ActiveInTree);
        var panel = TestGame.Find("DebugGUI");
        game.Tap("DebugGUI/CloseGUI");
        Assert.False(panel.ActiveSelf);
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Wheel_and_slot_machine_replace_the_developers_screen_and_pause_a_run(bool inRun)
    {
        if (inRun)
            SetOut();
        var before = Game.state;
        Open();
        game.Tap("SpinWheel");
        game.Until(() => UI.activePopup is PopupWheel_V3 { state: UIBase.State.Active });
        Assert.NotEqual(GameState.Playing, Game.state);
        game.Tap("PopupWheel_V3/SkipButton");
        game.Until(() => !UI.IsShowingPopup());
        Open();
        game.Tap("ScreenDebug/Slots");
        game.Until(() => UI.activePopup is PopupPopupSlots_V3 { state: UIBase.State.Active });
        game.Seconds(1);
        game.Tap("PopupPopupSlots_V3/ContinueButton");
        game.Until(() => !UI.IsShowingPopup() && Game.state == before);
        Assert.Empty(game.Complaints);
    }
}

public sealed class NoDebugScreenTests
{
    [Fact]
    public void Players_never_reach_the_developers_screen()
    {
        using var game = new TestGame();
        UI.ShowDebugScreen(true);
        Assert.Equal((false, null), (UI.isShowingDebug, Scene.Find("FpsButton")));
        var refused = 0;
        foreach (var request in (AuthenticatedServerRequest[])[new DEBUG_GiveAllGearRequest(), new DEBUG_GiveItemRequest { count = 1 }])
            ServerManager.SendRequest(request, _ => Assert.Fail("A player was given something"), _ => refused++);
        game.Until(() => refused == 2);
    }
}
