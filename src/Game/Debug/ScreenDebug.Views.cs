/*
 * Wires the buttons of one tab of the developer's screen to views and tips elsewhere in the game.
 * Most actions go through LeaveFor, which hides this screen and then opens the view if the game
 * screen is up, or else shows a red refusal. ShowDungeonDoor has the opposite condition and needs
 * a run. The lambdas run at the click, so they read the player's gear, class and the server time
 * as they are then.
 */
namespace Emberway;

/// <summary>Buttons for views that otherwise only a server opens, or nothing does yet.</summary>
public sealed partial class ScreenDebug
{
    /// <summary>Seconds until the event that a banner announces.</summary>
    const int BannerNotice = 630;

    /// <summary>
    /// OnMade calls this after it has filled the table of parts. A button that the template lacks
    /// makes OnClick throw a ContentException, so names here and in the template must change
    /// together.
    /// </summary>
    void SetUpViews()
    {
        OnClick("Naming", () => LeaveFor(() => Game.StartCR(ScreenGame.ShowNamingPopupCR())));
        OnClick("News", () => LeaveFor(() => Game.StartCR(ScreenGame.ShowNewsCR())));
        OnClick("Invitation", () =>
            LeaveFor(() => UI.PopupRequests.Enqueue(new PopupGamePromoRequest { gamePromo = new GamePromoDef { FollowURL = "https://example.org/game" } }))
        );
        // Uses the newest piece of gear.
        OnClick("DeleteGear", () => LeaveFor(() => PopupGearDetails.ShowDeleteGearPopup(PlayerManager.GetAllGear()[^1], null, null)));
        // The start lies 630 seconds ahead of the server's clock: at 1000 the banner gets 1630.
        OnClick("Maintenance", () => LeaveFor(() => CmpTopInfo.SetMaintenanceModeStartTime(ServerManager.CurrentUnixTime + BannerNotice)));
        OnClick("DebugShop", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenDebugShop)));
        OnClick("HeroScreen", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenPlayer)));
        OnClick("MapMode", () => LeaveFor(() => UI.ShowPopup(UISubType.PopupMapMode)));
        // Needs a current class with at least one skill, as [^1] takes the last entry of the list.
        OnClick("SkillInfo", () => LeaveFor(() => UI.PopupRequests.Enqueue(PopupSkillInfo.About(PlayerManager.CurrentClassInst!.GetAllSkillInstances()[^1]))));
        OnClick("InBeta", () => LeaveFor(() => UI.ShowPopup(UISubType.PopupInBeta)));
        OnClick("EmptyMap", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenMap_V3)));
        OnClick("EmptyShop", () => LeaveFor(() => UI.ShowSubScreen(UISubType.SubScreenShop_V3)));
        OnClick("DungeonDoor", ShowDungeonDoor);
        OnClick("TipSkills", () => LeaveFor(() => TipManager.Check(TipType.SkillPointsInfo, forceShow: true)));
        OnClick("TipAttributes", () => LeaveFor(() => TipManager.Check(TipType.AttributesInfo, forceShow: true)));
        OnClick("TipUpgrade", () => LeaveFor(() => TipManager.Check(TipType.GearUpgradingLight, forceShow: true, PlayerManager.GetAllGear()[^1])));
        OnClick("WholeMap", () => LeaveFor(ShowWholeMap));
        // Skips LeaveFor, so it also works during a run.
        OnClick("FrameRate", () =>
        {
            Hide();
            DebugGUI.Show();
        });
        OnClick("NewVersion", () => LeaveFor(() => CmpTopInfo.SetNewVersionStartTime(ServerManager.CurrentUnixTime + BannerNotice)));
    }

    static void ShowWholeMap()
    {
        ScreenGame.instance!.SelectTab(InnerScreenType.InnerScreenBattle, instant: true, scrollComplete: null);
        InnerScreenBattle.instance!.ScrollToTop();
    }

    /// <summary>The entrance of a dungeon, like that of a minigame; it works on the road only.</summary>
    static void ShowDungeonDoor()
    {
        // Read before Hide, because closing the screen lets the run go on; the choice below rests
        // on the state at the click.
        var (ready, id) = (InRun, DungeonId.GoblinFortress);
        Hide();
        if (ready)
            UI.ShowMiniEntrance(
                new()
                {
                    infoType = CmpGameInfo.Type.Dungeon,
                    dungeonDef = DefManager.GetDungeonDef(id),
                    dungeonInst = PlayerManager.dungeonData.GetInst((int)id),
                }
            );
        else
            Refuse("Only in a run");
    }

    static void Refuse(string reason) => UI.ShowText(reason, UI.Main_T.Position, UILabelColorType.Red);

    /// <summary>Opens views that are only available in the hub.</summary>
    static void LeaveFor(Action open)
    {
        // Hiding comes first in both cases, since this screen would cover the opened view as well
        // as the refusal.
        Hide();
        if (UI.IsInScreenGame())
            open();
        else
            Refuse("Only in the hub");
    }
}
