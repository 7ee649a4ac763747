using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The bar at the top of the hub: level, experience, energy, gold and gems. Each screen owns one, from <see cref="Spawn"/> to <see cref="Kill"/>;
/// only the newest is ticked and receives flying rewards.
/// </summary>
public sealed partial class CmpTopInfo : Component
{
    const float PopTime = 0.1f;

    /// <summary>The bars that have an owner, the newest last.</summary>
    static readonly List<CmpTopInfo> bars = [];

    public static Action? RefreshEvent;

    public static CmpTopInfo? instance;

    /// <summary>The hero is showing a rare item; the values wait.</summary>
    public static bool itemRetrieveInProcess;

    Transform CmpTopInfo_T = null!;
    UIWidget CmpTopInfo_UIWidget = null!;
    UISprite TopBg_UISprite = null!;
    UIWidget TL_UIWidget = null!;
    UIWidget TC_UIWidget = null!;
    UIWidget TR_UIWidget = null!;
    OrvUIAnim NetworkSpinner_OrvUIAnim = null!;
    Routine? fading;

    // The icons beside the values; rewards fly to them.
    public Transform Gold_T = null!;
    public Transform Gems_T = null!;
    public Transform Energy_T = null!;

    public static CmpTopInfo? Spawn(Transform targetParent)
    {
        if (Game.LoadRes<SceneObject>(Game.Def.uiCmpPrefabs.cmpTopInfo)?.Get<CmpTopInfo>() is not { } template)
            return null;
        var bar = ObjectPooling.Spawn(template, Vector3.Zero)!;
        bars.Add(bar);
        RefreshEvent += bar.Refresh;
        PlayerManager.OnCurrencyChange -= RefreshAll;
        PlayerManager.OnCurrencyChange += RefreshAll;
        PlayerManager.OnClassSwitch -= RefreshAll;
        PlayerManager.OnClassSwitch += RefreshAll;
        bar.Init(targetParent);
        instance = bar;
        bar.InitializeSlideouts();
        return bar;
    }

    /// <summary>Returns the bar to its pool. The bar of the screen below takes over.</summary>
    public static void Kill(ref CmpTopInfo? cmp)
    {
        if (cmp is not null && bars.Remove(cmp))
        {
            RefreshEvent -= cmp.Refresh;
            cmp.StopMoving();
            ObjectPooling.Despawn(cmp);
            if (instance == cmp && bars.Count > 0)
                bars[^1].TakeOver();
        }
        cmp = null;
    }

    void TakeOver()
    {
        instance = this;
        InitializeSlideouts();
    }

    public static void RefreshAll() => RefreshEvent?.Invoke();

    protected override void OnCreate()
    {
        UIComponents.Bind(this, Object);
        WireButtons();
        IAPShortcuts_T.SetActive(true);
    }

    void Init(Transform targetParent)
    {
        ShowNetworkSpinner(false);
        CmpTopInfo_UIWidget.Alpha = 1;
        DimButtons(false);
        CmpTopInfo_T.SetParent(targetParent, false);
        CmpTopInfo_UIWidget.SetAnchors(null, Vector2.Zero, null, Vector2.UnitX, new Vector2(1, UI.TOP_BAR_OFFSET));
        foreach (var part in (ReadOnlySpan<UIWidget>)[TopBg_UISprite, TL_UIWidget, TC_UIWidget, TR_UIWidget])
            part.UpdateAnchors();
        IAPShortcuts_T.LocalPosition = new Vector3(0, IAP_SHORTCUTS_HIDING_Y, 0);
        QuestCheckNotif_UIWidget.Alpha = 0;
        QuestCheckNotif_UIWidget.Object.SetActive(false);
        MarkNews();
        Refresh();
    }

    /// <summary>Stops all animations, because the bar may soon belong to another screen.</summary>
    void StopMoving()
    {
        StopShortcuts();
        Game.StopCR(ref fading);
        ResetXPBonus();
        if (instance == this)
            StopSlides();
    }

    public void Fade(float from, float to, float time)
    {
        Game.StopCR(ref fading);
        fading = Game.StartCR(TweenRoutines.Fade(CmpTopInfo_UIWidget, from, to, time));
    }

    public void ShowNetworkSpinner(bool show)
    {
        if (show)
            UIComponents.ShowSpinner(NetworkSpinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(NetworkSpinner_OrvUIAnim);
    }

    [StaticReset]
    internal static void ResetStatics()
    {
        bars.Clear();
        (RefreshEvent, instance, itemRetrieveInProcess) = (null, null, false);
        _xpBlessing = null;
        coming.Clear();
        ResetBanners();
    }

    /// <summary>
    /// False while the hero or a boss is dying, during lessons and messages, while the hero shows a rare item or trades on the road, and while the
    /// run is ending.
    /// </summary>
    public static bool CanShowStatusOrOptions() =>
        !Game.InTutorial
        && !itemRetrieveInProcess
        && !(Game.focus == GameFocus.AdventureMode && UI.IsScreenActive(UISubType.ScreenShop))
        && !(Game.focus == GameFocus.AdventureMode && (Game.player.IsDeadOrDying() || Game.IsLeavingRoad || UI.IsShowingPopup() || UI.PopupRequests.Count > 0))
        && !(Game.state == GameState.Playing && Game.currentBoss.OrNone() is { } boss && !boss.monster.IsAlive());
}
