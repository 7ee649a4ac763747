namespace Emberway;

/// <summary>Choices on the road for which the hero stops until the player has answered.</summary>
public sealed partial class ScreenHUD
{
    const float SignsY = 41;

    CmpAreaSplitChoice? cmpAreaSplitChoice;
    CmpGameModeChoice? cmpGameModeChoice;

    /// <summary>When the fork doesn't lead to two known areas, the hero continues without a choice.</summary>
    public void ShowAreaSignUI(SplitAreaChoiceNC node)
    {
        cmpAreaSplitChoice ??= Placed(CmpAreaSplitChoice.Spawn(C_T));
        if (cmpAreaSplitChoice.Init(node) is not null)
            return;
        Log.Error($"The fork {node.globalId} doesn't lead to two areas");
        _player.ContinueWalking();
    }

    public void ShowGameModeChoiceSignUI(GameModeChoiceNC node)
    {
        cmpGameModeChoice ??= Placed(CmpGameModeChoice.Spawn(C_T));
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
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT("ui_warp_portal_confirm_title"),
                body = Game.TEXT("ui_warp_portal_confirm_body").Replace("{AREANAME}", area.Name),
                yesText = Game.TEXT("ui_common_okay"),
                confirmCallBack = () => _player.MadeWarpZoneChoice(portal),
                noCallBack = _player.ContinueWalking,
            }
        );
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
