namespace Emberway;

/// <summary>
/// The hub's tab with the adventure map: a long road with a node for each area. The player selects the difficulty, and taps an area to start a run.
/// </summary>
public sealed partial class InnerScreenBattle : UIInnerScreen
{
    UIPanel Blackout_UIPanel = null!;
    UILabel RelicLabel_UILabel = null!;
    OrvButton RelicPlate_OrvButton = null!;
    UILabel WheelLabel_UILabel = null!;
    OrvButton WheelPlate_OrvButton = null!;

    public static InnerScreenBattle? instance;

    /// <summary>The map is playing a transition and ignores input.</summary>
    public bool inTransition;

    protected override void OnMade()
    {
        instance = this;
        Mask_UIScrollView.ContentSource = MapBounds;
        BindGames();
        StarBar_Icon_OrvButton.Subscribe(ClickedStars);
        RelicPlate_OrvButton.Subscribe(() =>
            UI.labelOverlay?.ShowInfoThing(Game.TEXT("ui_map_relics_left"), Game.TEXT("ui_map_relics_hint"), RelicPlate_OrvButton.Transform.Position.Vec2())
        );
        WheelPlate_OrvButton.Subscribe(() =>
            UI.labelOverlay?.ShowInfoThing(Game.TEXT("ui_wheel_title"), PopupWheel_V3.SpinsLeft, WheelPlate_OrvButton.Transform.Position.Vec2())
        );
        RecenterButton_OrvButton.Subscribe(() => Routines.Start(GlideToCR(HeroView), Object));
        NormalButton_OrvButton.Subscribe(() => SetDifficulty(MapModeDifficulty.Normal));
        HardButton_OrvButton.Subscribe(() => SetDifficulty(MapModeDifficulty.Hard));
        HeroicButton_OrvButton.Subscribe(() => SetDifficulty(MapModeDifficulty.Heroic));
        LegendaryButton_OrvButton.Subscribe(() => SetDifficulty(MapModeDifficulty.Legendary));
    }

    public override void Init()
    {
        base.Init();
        if (ScreenGame.selectedInnerScreen != this)
            return;
        Game.StopCR(ref switching);
        (inTransition, Blackout_UIPanel.Alpha) = (false, 0);
        if (!CrumblePending)
            ChooseDifficulty();
        main?.SetSize((int)ScreenGame.finalLocalInnerScreenSize.X, (int)ScreenGame.finalLocalInnerScreenSize.Y);
        SetUp();
        TryShowingCrumble();
        OfferLegend(true);
        initialized = true;
    }

    void SetUp()
    {
        SetCurrentNodeStatus(true);
        FillStarBar();
        WheelLabel_UILabel.Text = $"{PlayerManager.FreeSpinWheels}/{DefManager.mapModeFile.dailyWheelSpins}";
        ShowRelicsLeft();
        ShowGames();
        NameDifficulties();
        foreach (var marker in RelicMarkers)
            marker.SetActive(false);
        Game.RunNextFrame(RefreshDifficultyButtons);
    }

    /// <summary>Called after a free relic was used.</summary>
    public void ShowRelicsLeft() => RelicLabel_UILabel.Text = $"{PlayerManager.FreeRelics}/{DefManager.mapModeFile.dailyFreeRelics}";

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        NameDifficulties();
        ShowProgress();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!inTransition && initialized && ScreenGame.selectedInnerScreen == this)
            UpdateNodeAndBGVisibility();
    }

    /// <summary>Called when a run begins: frees what only the map needs. The map is built again when the player returns.</summary>
    public void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(mapBGs);
        Game.UnloadRes(mapAtlas);
        mapAtlas = null;
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
