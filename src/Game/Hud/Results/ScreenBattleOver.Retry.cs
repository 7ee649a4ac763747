namespace Emberway;

/// <summary>Two further ways to go on, which the template hides: the same run again, and the hero's tab in the hub.</summary>
public sealed partial class ScreenBattleOver
{
    OrvButton RetryButton_OrvButton = null!;
    UISprite RetryButton_UISprite = null!;
    OrvLabel RetryButton_LBL_OrvLabel = null!;
    OrvButton GearButton_OrvButton = null!;

    static StartGameParams? LastRun => Game.currentStartGameParams;

    /// <summary>The energy for the same run; null when it can't be repeated, like a raid.</summary>
    static int? RetryCost => LastRun is { difficulty: { } difficulty, zone: { } zone } ? difficulty.GetRunCost(zone.GetId()) : null;

    static bool CanRetry => PlayerManager.Energy >= RetryCost;

    void BindRetry()
    {
        RetryButton_OrvButton.Subscribe(ClickedRetry);
        GearButton_OrvButton.Subscribe(ClickedUpgrade);
    }

    void ShowRetryCost()
    {
        RetryButton_UISprite.Color = CanRetry ? Colors.WHITE : Colors.DISABLED_COLOR;
        RetryButton_LBL_OrvLabel.SetColorAndStroke(
            CanRetry ? UILabelColorType.White : UILabelColorType.Gray,
            CanRetry ? UILabelStrokeType.DarkGreen : UILabelStrokeType.Gray
        );
    }

    void ClickedRetry()
    {
        if (!CanClick() || RetryCost is not { } cost)
            return;
        if (!CanRetry)
        {
            UI.ShowText(Game.TEXT("ui_common_not_enough_energy"), Transform.Position, UILabelColorType.Red);
            return;
        }
        var run = LastRun!;
        Game.SetGameState(GameState.Idle);
        Close();
        PlayerManager.ModifyEnergy(-cost, false);
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.MapMode, run.area, run.difficulty, run.zoneArea, run.zone, StartGameEntryPoint.MapMode),
            1
        );
    }

    void ClickedUpgrade()
    {
        if (CanClick())
            GoHome(InnerScreenType.InnerScreenPlayer_V3);
    }
}
