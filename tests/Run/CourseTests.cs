using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>Runs from the hub and back.</summary>
public sealed class CourseTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    void Launch()
    {
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress());
        game.SetOut();
        game.Until(() => Game.state == GameState.Playing && UI.IsInHud() && !Game.startingGame && !CmpTransition.IsActive);
    }

    void UntilHub() => game.Until(() => Game.state == GameState.Idle && UI.IsInScreenGame() && !UI.TransitionInProgress() && !CmpTransition.IsActive);

    void Fall()
    {
        Game.player.SetCurrentHP(0);
        game.Until(() => Game.player.state == PlayerState.Dying);
    }

    [Fact]
    public void The_player_starts_a_run_and_leaves_it()
    {
        Launch();
        var start = Game.player.Position.Y;
        game.Seconds(4);
        Assert.True(Game.player.Position.Y > start + 4, "he runs by himself");
        Assert.InRange(Game.player.Position.Y, CameraController.Min.Y, CameraController.Max.Y);

        game.QuitRun();
        UntilHub();
        Assert.False(Game.player.Object.ActiveSelf);
    }

    [Fact]
    public void The_end_of_the_road_pays_once_and_leads_home()
    {
        Launch();
        Game.player.AddRunBonus(new RawAttributeBonus(Attrib.Health, 100000, 0, false));
        Game.player.ResetHP();
        for (var taps = 0; taps < 600 && !UI.IsSubScreenActive(UISubType.SubScreenGrades); taps++)
        {
            game.Swing();
            game.Steps(12);
        }
        Assert.True(UI.IsSubScreenActive(UISubType.SubScreenGrades), $"he has come {Game.currentStats!.distance} far, to {Game.player.onSection?.currentNode}");
        game.Until(() => UI.activePopup is PopupNewThing { state: UIBase.State.Active });
        game.Tap("PopupNewThing/ContinueButton");
        game.Until(() => !UI.TransitionInProgress());
        game.Tap("SubScreenGrades/Continue");
        game.Until(UI.IsInScreenGame);
        Assert.Equal(1, PlayerManager.Stars);
        Assert.Equal(BattleSessionEndType.Quit, Game.currentStats!.sessionStats.endType);
    }

    [Fact]
    public void A_fallen_hero_whom_nobody_raises_ends_the_run()
    {
        Launch();
        game.Seconds(2);
        Fall();
        game.Until(() => ScreenHUD.instance!.showingReviveUI);
        game.Until(() => UI.IsScreenActive(UISubType.ScreenBattleOver), 20);
        Assert.Equal(GameState.Idle, Game.state);
        Assert.Equal(BattleSessionEndType.Death, Game.currentStats!.sessionStats.endType);
        game.Until(() => !UI.TransitionInProgress());
        game.Tap("ScreenBattleOver/ContinueButton");
        UntilHub();
    }

    [Fact]
    public void Gems_raise_him_and_the_next_time_costs_more()
    {
        Launch();
        PlayerManager.ModifyGems(1000);
        var cost = Game.GetCurrentGemReviveCost();
        game.Seconds(2);
        Fall();
        game.Until(() => ScreenHUD.instance!.showingReviveUI);
        game.Seconds(1);
        game.Tap("ScreenHUD/GemCostButton");
        game.Until(() => Game.player.state == PlayerState.Alive && !Game.player.inRefillLife, 20);
        Assert.Equal(1000 - cost, PlayerManager.Gems);
        Assert.Equal(Game.player.GetMaxHP(), Game.player.GetCurrentHP());
        Assert.Equal(cost + 1, Game.GetCurrentGemReviveCost());
        var place = Game.player.Position.Y;
        game.Seconds(2);
        Assert.True(Game.player.Position.Y > place, "the run goes on");
    }
}
