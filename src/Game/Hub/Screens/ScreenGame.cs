namespace Emberway;

/// <summary>
/// The hub, where the player is between runs: balances above, a bar of tabs below, and between them the screen of the tab
/// that is open. It is made once and set anew whenever it is shown.
/// </summary>
public sealed partial class ScreenGame : UIBase
{
    const float FadeTime = 0.3f;

    UIPanel Main_UIPanel = null!;
    UISprite BotBar_UISprite = null!;
    CmpTopInfo? topInfoBar;

    public static ScreenGame? instance;

    /// <summary>The player comes out of a black screen.</summary>
    public static bool showBlackFadeOut;

    protected override void OnMade()
    {
        instance = this;
        RaidTimeUntil_UILabel.Text = "";
    }

    public override void Init()
    {
        Preload();
        if (!Game.InTutorial)
            MapRaids.FetchData();
        if (PlatformManager.saveData is { finishedTutorial: true })
            Mailbox.Deliver();
        ShowHero();
        if (PlatformManager.saveData is { finishedTutorial: true })
            Audio.PlayMusic(MusicType.Menu);
        if (showBlackFadeOut)
            UI.blackOverlay?.FadeOut(FadeTime);
        showBlackFadeOut = false;
        topInfoBar ??= CmpTopInfo.Spawn(Main_UIPanel.Transform);
        EndSlide();
        foreach (var tab in Tabs)
            tab.Init();
        Greet();
        OpenWantedTab();
        BotBar_UISprite.Alpha = 1;
        CheckInnerScreensForNewNotifications();
        RefreshUI();
        eventBodyTransparency = 200 / 255f;
        base.Init();
        SetAlternateSortOrder();
        if (!Game.InTutorial)
            StartVisit();
        MarkUpgrades();
    }

    static void ShowHero()
    {
        Game.ResetDisplayPlayerPosition();
        Game.SetGameState(GameState.Idle);
        Game.displayPlayer.UseInBattle(false);
        Game.player.specialAttack.ResetSpecial();
    }

    /// <summary>A tip for who sees something for the first time, or news of a raid.</summary>
    void Greet()
    {
        if (Game.currentStartGameParams is { showWallCrumbleIfComplete: false })
            TryShowingTips();
        else
            TryShowingRaidPopup();
    }

    /// <summary>All that the hub opens lies over it.</summary>
    public override void SetAlternateSortOrder() => panel.SortingOrder = -1;

    public override void SetTopAndBottomAnchors()
    {
        base.SetTopAndBottomAnchors();
        OffsetTopAndBottomAnchors(BC_UIWidget, UI.BOTTOM_BAR_OFFSET);
        OffsetTopAndBottomAnchors(BotBar_UISprite, UI.BOTTOM_BAR_OFFSET);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var tab in Tabs)
            tab.Tick(dt);
        if (!inTransition && BackPressed())
            GoBack();
        if (hasFocus && state == State.Active && !Game.InTutorial && DailyRollover.IsDue)
            BeginNewDay();
        CountDownToRaid();
    }

    /// <summary>To the tab with which the hub begins, and from there out of the game.</summary>
    void GoBack()
    {
        var home = DefManager.globalPlayerDataFile.defaultScreen;
        if (selectedInnerScreen.OrNone()?.type == home)
            UI.ShowConfirmation(
                new ConfirmRequest
                {
                    title = Game.TEXT("ui_close_title"),
                    body = Game.TEXT("ui_close_body"),
                    confirmCallBack = Launcher.Leave,
                    yesColor = ButtonColorType.Red,
                    noColor = ButtonColorType.Green,
                }
            );
        else
            SelectTab(home, false, null);
    }

    /// <summary>The badges are looked at on every step on which the player looks at the hub.</summary>
    public override void SetFocus(bool focus)
    {
        // Whatever was open over the hub may have changed the hero.
        if (focus && !hasFocus)
            InnerScreenPlayer_V3.instance.OrNone()?.Init();
        base.SetFocus(focus);
        if (focus)
            CheckInnerScreensForNewNotifications();
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var tab in Tabs)
            tab.LocalizationChanged(newLanguage);
    }

    public void RefreshUI() => CmpTopInfo.RefreshAll();

    public override bool SceneCanBeClicked() => false;

    protected override IEnumerator TransOutCR()
    {
        CmpTopInfo.Kill(ref topInfoBar);
        yield return null;
    }

    /// <summary>In the first area of the road, without a choice.</summary>
    public static void StartFirstRun(int transition)
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        var area = zone.areas[0];
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, StartGameEntryPoint.MapMode),
            transition
        );
    }
}
