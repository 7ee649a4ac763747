namespace Emberway;

/// <summary>
/// The HUD: everything that is drawn over the world during a run. One object is used for all runs; other classes access it through <see
/// cref="instance"/>.
/// </summary>
public sealed partial class ScreenHUD : UIBase
{
    /// <summary>Null before the first run.</summary>
    public static ScreenHUD? instance;

    /// <summary>Called once, when the HUD is ready for the next run.</summary>
    public static Action? OnInitialization;

    /// <summary>Set when another screen was open over the run, which now continues.</summary>
    public static bool resumesRun;

    Transform TL_T = null!;
    Transform TC_T = null!;
    Transform TR_T = null!;
    Transform C_T = null!;
    UIWidget TL_UIWidget = null!;
    UIWidget TC_UIWidget = null!;
    UIWidget TR_UIWidget = null!;
    UIWidget BL_UIWidget = null!;
    UIWidget BC_UIWidget = null!;
    UIWidget BR_UIWidget = null!;

    Player _player = null!;

    /// <summary>Above the numbers of the run, so that the event doesn't cover the fight.</summary>
    protected override float EventPosition => 137;

    /// <summary>True when the current touch began on the interface, or when a popup or the developer's screen lies over the run.</summary>
    public static bool DidClickUiElement() => UIPointer.IsOnInterface || UI.isShowingDebug || UI.IsShowingPopup();

    public static bool HasFocus => instance.Exists() && instance.hasFocus;

    protected override void OnMade()
    {
        instance = this;
        _player = Game.player;
        MakeButtons();
        MakeFishing();
        MakeElements();
        BindOutpost();
        MakeBossBar();
        MakeGlow();
        MakeTeaching();
        FXManager.FXInit(Transform);
        Game.DamageLabelCreated += ShowNumber;
        PlayerStatManager.OnPerkEarned += TellPerk;
        FingerAction.StaticInitialize();
    }

    /// <summary>An item that the hero has just found isn't used up by taps that were going on where its button appears.</summary>
    protected internal override bool InterruptsFight(OrvButton button) =>
        button.asks || Array.Exists(itemButtons, shown => shown.IsNew && shown.button == button);

    /// <summary>Subscribes to the hero's events again each time, after removing the old callbacks.</summary>
    public override void Init()
    {
        _player = Game.player;
        ClearPlayerCallbacks();
        HearPlayer();
        HearMastery();
        OpenPicture();
        OpenTop();
        HideAllArrows();
        OpenBossBar();
        OpenShoutouts();
        (waitingPress, question) = (null, null);
        OpenTeaching();
        InitializeCollectables();
        damageFlasher.Disable();
        EndNowEntering();
        OpenButtons();
        OpenBars();
        RecordPlaces();
        HideAllElements();
        RefreshUI(0);
        base.Init();
        var ready = OnInitialization;
        OnInitialization = null;
        ready?.Invoke();
        InRunUnlockEnabled = true;
        if (!resumesRun)
            Game.SetPlayerToNewAreaAndNode(Map.currentArea);
    }

    void HearPlayer()
    {
        _player.OnNewAreaEntered += NewAreaEntered;
        _player.OnOutpostArrival += OnOutpostArrival;
        _player.OnOutpostAtCenter += OnOutpostCentered;
        _player.OnOutpostLeave += OnOutpostLeave;
        _player.OnAreaSplitArrival += OnAreaSplitArrival;
        _player.OnAreaSplitLeave += OnAreaSplitLeave;
        _player.OnWarpZoneArrival += OnWarpZoneArrival;
        _player.OnWarpZoneLeave += OnWarpZoneLeave;
        _player.OnStatusEffectsChanged += RefreshStatusEffects;
        _player.OnRevive += AskAgain;
    }

    public void ClearPlayerCallbacks()
    {
        _player.OnNewAreaEntered -= NewAreaEntered;
        _player.OnOutpostArrival -= OnOutpostArrival;
        _player.OnOutpostAtCenter -= OnOutpostCentered;
        _player.OnOutpostLeave -= OnOutpostLeave;
        _player.OnAreaSplitArrival -= OnAreaSplitArrival;
        _player.OnAreaSplitLeave -= OnAreaSplitLeave;
        _player.OnWarpZoneArrival -= OnWarpZoneArrival;
        _player.OnWarpZoneLeave -= OnWarpZoneLeave;
        _player.OnStatusEffectsChanged -= RefreshStatusEffects;
        _player.OnRevive -= AskAgain;
    }

    protected override IEnumerator TransInCR()
    {
        HideAllElements();
        if (Map.CurrentArea?.areaType is MapAreaType.Normal or MapAreaType.Dungeon or MapAreaType.Rush && !_player.OnSpecialNode)
            InitiateScreenTransition(HUDScreenTransitions.LevelBegin);
        if (resumesRun)
            Resume();
        yield return null;
    }

    void Resume()
    {
        resumesRun = false;
        RefreshStatusEffects(_player);
        if (_player.IsResting)
            OnOutpostCentered(canShowBonuses: false);
    }

    protected override IEnumerator TransOutCR()
    {
        ClearPlayerCallbacks();
        InitiateScreenTransition(HUDScreenTransitions.LevelEnd);
        yield return null;
        yield return Wait.While(() => Game.gameOverInTransition);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        CleanupStatusEffects();
        CmpTopInfo.Kill(ref topInfoBar);
    }

    /// <summary>Leaves space for the hub's top and bottom bars.</summary>
    public override void SetTopAndBottomAnchors()
    {
        base.SetTopAndBottomAnchors();
        foreach (var top in (UIWidget[])[TL_UIWidget, TC_UIWidget, TR_UIWidget])
            OffsetTopAndBottomAnchors(top, UI.TOP_BAR_OFFSET);
        foreach (var bottom in (UIWidget[])[BL_UIWidget, BC_UIWidget, BR_UIWidget])
            OffsetTopAndBottomAnchors(bottom, UI.BOTTOM_BAR_OFFSET);
    }

    [StaticReset]
    internal static void ResetStatics()
    {
        (instance, OnInitialization, OnSucessfulEmberprint, lastCircleZoomPosition) = (null, null, null, default);
        (currentMask, InRunUnlockEnabled, dungeonTime, resumesRun) = (HUDElementType.None, false, 0, false);
        (overrideCircleWipePosition, overridenCircleWipeWorldTransform) = (false, null);
    }

    /// <summary>The edge of the screen behind which a group is hidden.</summary>
    public enum HUDHideDirection
    {
        Up = 0,
        Down = 1,
        Left = 2,
        Right = 3,
    }

    /// <summary>The moments in a run at which the HUD shows other groups.</summary>
    public enum HUDScreenTransitions
    {
        NONE = -1,
        LevelBegin = 0,
        LevelEnd = 1,
        SuperActive = 2,
        SuperEnd = 3,
        OutpostEnter = 4,
        OutpostExit = 5,
        AreaSplitEnter = 6,
        AreaSplitExit = 7,
        WarpZoneEnter = 8,
        WarpZoneExit = 9,
    }

    // The switch for automatic play.

    OrvButton AutorunToggle_OrvButton = null!;
    UISprite AutorunToggle_UISprite = null!;

    Transform AutorunContainer_T = null!;

    /// <summary>Automatic play isn't available in the tutorial and in minigames.</summary>
    void ShowAutoMode() => AutorunContainer_T.SetActive(!Game.InTutorial && !Game.InMinigame && !FishingManager.fishing && Game.state != GameState.Cutscene);

    public void ToggleAutoMode()
    {
        if (currentLargeShoutout is { IsShowing: true } || ExplainAutoMode())
            return;
        Game.autoModeEnabled = !Game.autoModeEnabled;
        ShowAutoModeStatus();
    }

    void ShowAutoModeStatus() => AutorunToggle_UISprite.Sprite = Game.autoModeEnabled ? "hud_auto_on" : "hud_auto";
}
