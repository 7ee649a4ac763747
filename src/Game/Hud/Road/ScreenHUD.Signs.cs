namespace Emberway;

/// <summary>Choices on the road for which the hero stops until the player has answered.</summary>
public sealed partial class ScreenHUD
{
    const float SignsY = 41;

    CmpAreaSplitChoice? cmpAreaSplitChoice;
    CmpGameModeChoice? cmpGameModeChoice;
    ConfirmRequest? portalQuestion;

    /// <summary>Shows the question for which the hero has stopped; null when it is answered.</summary>
    Action? question;

    /// <summary>The hero has stopped for a question. It closes when the hero dies, and is asked again when the hero gets up.</summary>
    public void AskForWay(Action ask)
    {
        question = ask;
        if (Game.RunGoesOn)
            ask();
    }

    void AskAgain() => question?.Invoke();

    void Answered() => question = null;

    /// <summary>Called when the hero dies.</summary>
    public void CloseQuestion()
    {
        if (question is null)
            return;
        HideSigns();
        UI.Withdraw(request => request == portalQuestion);
    }

    /// <summary>When the fork doesn't lead to two known areas, the hero continues without a choice.</summary>
    public void ShowAreaSignUI(SplitAreaChoiceNC node)
    {
        cmpAreaSplitChoice ??= Placed(CmpAreaSplitChoice.Spawn(C_T));
        cmpAreaSplitChoice.answered = Answered;
        if (cmpAreaSplitChoice.Init(node) is not null)
            return;
        Log.Error($"The fork {node.globalId} doesn't lead to two areas");
        _player.ContinueWalking();
    }

    public void ShowGameModeChoiceSignUI(GameModeChoiceNC node)
    {
        cmpGameModeChoice ??= Placed(CmpGameModeChoice.Spawn(C_T));
        cmpGameModeChoice.answered = Answered;
        cmpGameModeChoice.Init(node);
    }

    /// <summary>When the player declines, the hero walks on.</summary>
    public void ShowWarpPortalUI(WarpPortalNC portal)
    {
        if (Map.CurrentMap?.GetMapArea(portal.areaId) is not { } area)
        {
            _player.ContinueWalking();
            return;
        }
        portalQuestion = new ConfirmRequest
        {
            title = Game.TEXT("ui_warp_portal_confirm_title"),
            body = Game.TEXT("ui_warp_portal_confirm_body").Replace("{AREANAME}", area.Name),
            yesText = Game.TEXT("ui_common_okay"),
            confirmCallBack = () => Answer(() => _player.MadeWarpZoneChoice(portal)),
            noCallBack = () => Answer(_player.ContinueWalking),
        };
        UI.ShowConfirmation(portalQuestion);
    }

    /// <summary>An answer in the step of the hero's death doesn't count.</summary>
    void Answer(Action follow)
    {
        if (!Game.RunGoesOn)
            return;
        Answered();
        follow();
    }

    static T Placed<T>(T signs)
        where T : OrvCmp
    {
        signs.transform.LocalPosition = new Vector3(0, SignsY, 0);
        return signs;
    }

    /// <summary>Called at the end of a run to hide all signs.</summary>
    public void HideSigns()
    {
        cmpAreaSplitChoice?.Hide();
        cmpGameModeChoice?.Hide();
    }
}
