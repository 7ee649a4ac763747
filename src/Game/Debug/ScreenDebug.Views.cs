namespace Emberway;

/// <summary>Doors to what only a server, or nobody yet, opens for players.</summary>
public sealed partial class ScreenDebug
{
    /// <summary>Seconds until what the banners announce.</summary>
    const int BannerNotice = 630;

    void SetUpViews()
    {
        OnClick("Naming", () => LeaveFor(() => Game.StartCR(ScreenGame.ShowNamingPopupCR())));
        OnClick("News", () => LeaveFor(() => Game.StartCR(ScreenGame.ShowNewsCR())));
        OnClick("Invitation", () =>
            LeaveFor(() => UI.PopupRequests.Enqueue(new PopupGamePromoRequest { gamePromo = new GamePromoDef { FollowURL = "https://example.org/game" } }))
        );
        // About the last piece that was found.
        OnClick("DeleteGear", () => LeaveFor(() => PopupGearDetails.ShowDeleteGearPopup(PlayerManager.GetAllGear()[^1], null, null)));
        OnClick("Maintenance", () => LeaveFor(() => CmpTopInfo.SetMaintenanceModeStartTime(ServerManager.CurrentUnixTime + BannerNotice)));
        OnClick("DebugShop", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenDebugShop)));
        OnClick("HeroScreen", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenPlayer)));
        OnClick("MapMode", () => LeaveFor(() => UI.ShowPopup(UISubType.PopupMapMode)));
        OnClick("SkillInfo", () => LeaveFor(() => UI.PopupRequests.Enqueue(PopupSkillInfo.About(PlayerManager.CurrentClassInst!.GetAllSkillInstances()[^1]))));
        OnClick("InBeta", () => LeaveFor(() => UI.ShowPopup(UISubType.PopupInBeta)));
        OnClick("EmptyMap", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenMap_V3)));
        OnClick("EmptyShop", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenShop_V3)));
        OnClick("FrameRate", () =>
        {
            Hide();
            DebugGUI.Show();
        });
        OnClick("NewVersion", () => LeaveFor(() => CmpTopInfo.SetNewVersionStartTime(ServerManager.CurrentUnixTime + BannerNotice)));
    }

    /// <summary>They belong to the hub.</summary>
    static void LeaveFor(Action open)
    {
        Hide();
        if (UI.IsInScreenGame())
            open();
        else
            UI.ShowText("Only in the hub", UI.Main_T.Position, UILabelColorType.Red);
    }
}
