using System.Runtime.InteropServices;

namespace Emberway;

/// <summary>Links to other pages. A link without an address has no button, and features that aren't available yet are grey.</summary>
public sealed partial class SubScreenOptions
{
    const int LinkColumns = 2;
    const int PagesHeight = 12;

    UIGrid Links_UIGrid = null!;
    Transform Pages_T = null!;
    OrvButton NewsButton_OrvButton = null!;
    OrvUIAnim NewsNotif_OrvUIAnim = null!;
    OrvButton LeaderboardButton_OrvButton = null!;
    OrvButton CreditsButton_OrvButton = null!;
    OrvButton SupportButton_OrvButton = null!;
    OrvButton RateButton_OrvButton = null!;
    OrvButton MoreGamesButton_OrvButton = null!;
    OrvButton PrivacyButton_OrvButton = null!;
    OrvButton TOSButton_OrvButton = null!;
    UILabel VersionLabel_UILabel = null!;
    UILabel PlayerCodeLabel_UILabel = null!;

    internal static string VersionText => $"{BuildVersion.VersionString} {Game.TEXT("ui_build_number").Replace("{VALUE}", $"{BuildVersion.BUILDNUMBER}")}";

    void WireLinks()
    {
        NewsButton_OrvButton.Subscribe(() => UI.ShowPopup(UISubType.PopupNews));
        LeaderboardButton_OrvButton.Subscribe(Leaderboard);
        CreditsButton_OrvButton.Subscribe(Credits);
        SupportButton_OrvButton.Subscribe(EmailSupport);
        RateButton_OrvButton.Subscribe(Rate);
        MoreGamesButton_OrvButton.Subscribe(PlatformManager.ShowMoreGames);
        PrivacyButton_OrvButton.Subscribe(Privacy);
        TOSButton_OrvButton.Subscribe(TermsOfService);
    }

    /// <summary>Arranges the links and returns their height.</summary>
    int ArrangeLinks()
    {
        SupportButton_OrvButton.Object.SetActive(Game.Def.supportAddress != "");
        RateButton_OrvButton.Object.SetActive(Game.Def.ratingPage != "");
        MoreGamesButton_OrvButton.Object.SetActive(Game.Def.gamesPage != "");
        Links_UIGrid.Reposition();
        var shown = Links_UIGrid.Object.GetAllInChildren<OrvButton>(false).ToArray();
        if (shown.Length % LinkColumns == 1)
            shown[^1].Transform.LocalPosition = shown[^1].Transform.LocalPosition with { X = 0 };
        var height = (shown.Length + 1) / LinkColumns * (int)Links_UIGrid.Cell.Y;
        Pages_T.LocalPosition = Links_UIGrid.Transform.LocalPosition - new Vector3(0, height, 0);
        return height + PagesHeight;
    }

    void RefreshLinks()
    {
        var hasNews = LiveOps.inst?.newsPosts.Exists(post => post.IsCurrent) == true;
        Enable(NewsButton_OrvButton, hasNews);
        NewsNotif_OrvUIAnim.Show(hasNews && ScreenGame.ShowNewsNotif() ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        Enable(CreditsButton_OrvButton, InHub);
    }

    static void Enable(OrvButton button, bool enabled)
    {
        button.EnableButton(enabled);
        Stroke(button, enabled);
    }

    static void Stroke(OrvButton button, bool enabled) =>
        button.Object.GetInChildren<OrvLabel>(true)!.Stroke = enabled ? UILabelStrokeType.Brown : UILabelStrokeType.Gray;

    void SetBuildNumAndPlayerCode()
    {
        VersionLabel_UILabel.Text = VersionText;
        PlayerCodeLabel_UILabel.Text = PlatformManager.GetPlayerCode() is { Length: > 0 } code
            ? Game.TEXT("ui_screen_load_player_id").Replace("{PLAYERID}", code)
            : "";
    }

    void Leaderboard()
    {
        if (!CanClick())
            return;
        Close();
        DesktopPlatform.ShowLeaderboard();
    }

    void Credits()
    {
        if (!CanClick())
            return;
        Close();
        Game.StartCredits();
    }

    static void Rate()
    {
        Game.localDataInstance.neverRateUs = true;
        Game.SaveLocalDataToDisk();
        PlatformManager.Rate();
    }

    void Privacy() => ShowPage(Game.Def.privacyPage, "ui_options_privacy", "reading/Privacy");

    void TermsOfService() => ShowPage(Game.Def.termsPage, "ui_options_terms", "reading/Terms");

    /// <summary>Without an address the game shows the text itself, and then returns to the options.</summary>
    void ShowPage(string address, string title, string text)
    {
        if (!CanClick() || address != "" && WebLinks.Open(address))
            return;
        Close();
        UI.ShowTextReaderPopup(Game.TEXT(title), text, UI.MakeRequest(UISubType.SubScreenOptions, UIType.SubScreen));
    }

    /// <summary>
    /// Opens a new message in the player's mail program. It contains the player's code, so that support can find the save on the server.
    /// </summary>
    public static void EmailSupport()
    {
        var body =
            "Please enter your message here\n\n\n\n______\n\nPlease Do Not Modify This\n\n"
            + $"Device: {RuntimeInformation.OSArchitecture}\n\nOS: {RuntimeInformation.OSDescription}\n\nGame Version: {VersionText}\n\nPlayerCode: {PlatformManager.GetPlayerCode()}\n\n______";
        var address = Game.Def.supportAddress;
        if (address != "" && WebLinks.Open($"mailto:{address}?subject={Uri.EscapeDataString("Support Request")}&body={Uri.EscapeDataString(body)}"))
            V3ServerCalls.SendPlayerSave(PlayerSaveSource.Support);
        else
            UI.Tell("ui_options_support", "ui_options_no_letters");
    }
}
