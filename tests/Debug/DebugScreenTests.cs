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
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !UI.IsShowingPopup());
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

    static bool Leaves(string button) => button is "Close" or "ExitOnClick" or "SpinWheel" or "Slots";

    void PressEverything()
    {
        Open();
        var monsters = 0;
        foreach (var tab in new[] { "Tab_0", "Tab_1", "Tab_5" })
        {
            game.Tap("ScreenDebug/" + tab);
            foreach (var button in TestGame.Find("ScreenDebug/TabContent_" + tab[4..]).GetAllInChildren<OrvButton>(false).Where(button => !Leaves(button.Name)))
            {
                // The first ones stand for the whole list: the others lie below the window on it.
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
    public void Every_button_can_be_pressed_in_the_hub_and_in_a_run()
    {
        PressEverything();
        SetOut();
        PressEverything();
        Assert.Equal(4, ActorFactory.activeMonsterList.Count(monster => monster.monsterDef.id < 4));
    }

    [Fact]
    public void The_screen_holds_a_run_still_and_ends_it()
    {
        SetOut();
        Open();
        Assert.Equal(GameState.Paused, Game.state);
        game.Tap("ScreenDebug/Close");
        Assert.Equal(GameState.Playing, Game.state);
        Open();
        game.Tap("ScreenDebug/ExitOnClick");
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress());
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Money_is_given_up_to_the_purse_and_taken_to_nothing()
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Prizes_open_in_its_place_and_a_run_waits_for_them(bool inRun)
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
    }
}
