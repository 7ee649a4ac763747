/*
 * Serves as the settings window of the main menu and as the pause window of a run, with InHub
 * choosing between them. OnMade wires the buttons; Init then holds the run, shows or hides the
 * parts that belong to each use, and fits the frame to the space they need. Refresh fills in the
 * texts and states, and runs again when the language changes. The two transitions also hide and
 * restore the label overlay.
 */
namespace Emberway;

/// <summary>The settings, and during a run its pause. Every change is written at once, so no way out loses one.</summary>
public sealed partial class SubScreenOptions : UIWindow
{
    /// <summary>Without the run's two buttons below it, the window stands in the middle.</summary>
    const float HubDrop = -7;

    /// <summary>The template is drawn for all links.</summary>
    const int FullLinksHeight = 69;
    const int FullHeight = 266;
    const int FrameTop = 134;

    /// <summary>During a run the window holds the settings and the two buttons only.</summary>
    const int PauseHeight = 152;

    Transform Content_T = null!;
    UISprite Frame_UISprite = null!;
    Transform Foot_T = null!;
    Transform SignInContainer_T = null!;
    UILabel Title_UILabel = null!;
    OrvButton Close_OrvButton = null!;
    Transform GameplayButtonGrid_T = null!;
    OrvButton ResumeButton_OrvButton = null!;
    OrvButton QuitButton_OrvButton = null!;

    public static SubScreenOptions? instance;

    static bool InHub => Game.focus == GameFocus.MainMenu;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.TopCenter;
        Close_OrvButton.Subscribe(Exit, SoundFXType.UiClickNegative);
        ResumeButton_OrvButton.Subscribe(Exit, SoundFXType.UiClickPositive);
        QuitButton_OrvButton.Subscribe(Quit, SoundFXType.UiClickNegative);
        WireSettings();
        WireAccount();
        WireLinks();
    }

    /// <summary>
    /// The request is not read. The rows spawned here are the ones that Cleanup takes away again.
    /// </summary>
    public override void SetContent(UIRequest request) => SpawnAdditionalSettings();

    public override void Init()
    {
        base.Init();
        instance = this;
        HoldRun();
        // The button grid needs a run that is not over, with neither the shop nor the town view on
        // screen.
        var canLeave = !InHub && Game.state != GameState.GameOver && !UI.IsScreenActive(UISubType.ScreenShop) && !UI.IsScreenActive(UISubType.ScreenTownView);
        GameplayButtonGrid_T.SetActive(canLeave);
        foreach (var part in (Transform[])[SignInContainer_T, Links_UIGrid.Transform, Pages_T, Foot_T])
            part.SetActive(InHub);
        // The height of the template that goes unused. In a pause it is 266 - 152 = 114, so the
        // frame becomes 152 high and is placed at 134 - 76 = 58, the foot goes to 114 and the
        // content to -7 - 57 = -64. In the hub it is 0 when ArrangeLinks returns the full 69.
        var spare = InHub ? FullLinksHeight - ArrangeLinks() : FullHeight - PauseHeight;
        Frame_UISprite.SetSize(Frame_UISprite.Width, FullHeight - spare);
        Frame_UISprite.Transform.LocalPosition = new Vector3(0, FrameTop - Frame_UISprite.Height / 2f, 0);
        // Anchors depend on the frame, so they are updated only once its new size and place are
        // set.
        foreach (var anchored in Frame_UISprite.Object.GetAllInChildren<UIWidget>())
            anchored.UpdateAnchors();
        Foot_T.LocalPosition = new Vector3(0, spare, 0);
        Content_T.LocalPosition = new Vector3(0, HubDrop - spare / 2, 0);
        Refresh();
    }

    public void Refresh()
    {
        RefreshTitle();
        RefreshSettings();
        if (InHub)
            RefreshLinks();
        SetLoginStateUI(OrvSOCIAL.LoginState);
        SetBuildNumAndPlayerCode();
    }

    void RefreshTitle() => Title_UILabel.Text = Game.TEXT(InHub ? "ui_common_options" : "ui_common_paused");

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        languageSelector?.LocalizationChanged(newLanguage);
        foreach (var row in additionalSettings)
            row.LocalizationChanged(newLanguage);
        Refresh();
    }

    /// <summary>
    /// An open language popover takes the back press first, so one press does not close the window
    /// along with it.
    /// </summary>
    protected override void Back()
    {
        if (LanguagePopover_UIPanel.Object.ActiveSelf)
            languageSelector!.OkClicked();
        else
            Close();
    }

    void Exit()
    {
        if (CanClick())
            Close();
    }

    void Quit()
    {
        if (!CanClick())
            return;
        Game.QuitRun();
        Close();
    }

    // Words that fly over the run would hang still above the window.
    protected override IEnumerator TransInCR()
    {
        // There is no yield in this method, so the overlay is hidden as soon as it is called,
        // before the base's coroutine takes its first step.
        ShowOverlay(false);
        return base.TransInCR();
    }

    protected override IEnumerator TransOutCR()
    {
        ShowOverlay(true);
        return base.TransOutCR();
    }

    static void ShowOverlay(bool shown)
    {
        if (UI.labelOverlay is { } overlay)
            overlay.panel.Alpha = shown ? 1 : 0;
    }

    public override void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(additionalSettings);
        languageSelector?.Destroy();
        languageSelector = null;
        base.Cleanup();
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
