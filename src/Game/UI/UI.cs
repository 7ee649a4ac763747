namespace Emberway;

/// <summary>
/// The screen manager. Any code can request a view; one request is handled each step, as soon as the previous view of the same layer has closed.
/// Views are created once and kept.
/// </summary>
public static partial class UI
{
    const string rootName = "UIRoot";
    const string cameraName = "UICamera";

    static IDisposable? clicksHeldBack;

    /// <summary>The parent of all views.</summary>
    public static Transform Main_T = null!;

    public static UIRoot uiRoot = null!;
    public static Camera camera = null!;
    public static UICamera uiCamera = null!;

    /// <summary>The screen's size in interface pixels, measured once: its aspect ratio never changes.</summary>
    public static Vector2 cachedSize;

    public static float topY;
    public static float botY;

    /// <summary>The space that views leave free for the hub's bars.</summary>
    public static int TOP_BAR_OFFSET;
    public static int BOTTOM_BAR_OFFSET;

    /// <summary>The overlay above all layers; it is never closed.</summary>
    public static ScreenLabelOverlay? labelOverlay;

    public static CmpOverlay? blackOverlay;

    /// <summary>The hand that guides the player through the interface.</summary>
    public static UIGuideHand? guideHand;

    static UISettings? currentSettings;

    /// <summary>Null before the game has started.</summary>
    public static UISettings? CurrentSettings => currentSettings;

    public static UIStyle Style => Game.Def.CurrentUIStyle;

    public static Curves curves => Game.Def.curves;

    public static void Init(UISettings settings)
    {
        var root = new SceneObject(rootName);
        root.Transform.Position = settings.defaultPos;
        uiRoot = root.Add<UIRoot>();
        var eye = new SceneObject(cameraName, root.Transform);
        Main_T = eye.Transform;
        camera = eye.Add<Camera>();
        uiCamera = eye.Add<UICamera>();
        SetSettings(settings);
        cachedSize = FinalSize();
        topY = cachedSize.Y * 0.5f;
        botY = -topY;
        blackOverlay = CmpOverlay.Spawn(Main_T);
        labelOverlay = GetScreen(UISubType.ScreenLabelOverlay) as ScreenLabelOverlay;
        labelOverlay?.Init();
        guideHand = new UIGuideHand(Main_T);
    }

    public static void SetSettings(UISettings settings)
    {
        currentSettings = settings;
        (uiRoot.Width, uiRoot.Height) = (settings.Width, settings.Height);
        (uiRoot.FitWidth, uiRoot.FitHeight) = (settings.FitWidth, settings.FitHeight);
        camera.HalfHeight = 1;
        camera.Mask = 1 << Layer.Interface;
        uiCamera.ClickThreshold = settings.mouseClickThreshold;
        uiCamera.DragThreshold = settings.mouseDragThreshold;
    }

    /// <summary>
    /// With false, no widget receives clicks until it is called with true. Sequences that may be cut short should use a token of <see
    /// cref="UIPointer.Block"/> instead.
    /// </summary>
    public static void EnableClicking(bool enable)
    {
        if (!enable)
        {
            clicksHeldBack ??= UIPointer.Block("UI");
            return;
        }
        clicksHeldBack?.Dispose();
        clicksHeldBack = null;
    }

    /// <summary>Updates every existing view, open or not, to the new language.</summary>
    public static void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        foreach (var cache in new[] { ScreensCache, SubScreensCache, PopupsCache })
        {
            foreach (var view in cache.Values.ToArray())
                view.LocalizationChanged(newLanguage);
        }
        CmpTopInfo.LocalizationChanged();
    }

    [StaticReset]
    public static void Reset()
    {
        EnableClicking(true);
        foreach (var cache in new[] { ScreensCache, SubScreensCache, PopupsCache })
            cache.Clear();
        foreach (var requests in new[] { ScreenRequests, SubScreenRequests, PopupRequests })
            requests.Clear();
        _queuedScreenEvents.Clear();
        particleAnimations.Clear();
        activeScreen = activeSubscreen = activePopup = previousScreen = null;
        shownPopup = null;
        hasActiveScreen = hasActiveSubScreen = hasActivePopup = activePopupOrSubscreen = isShowingDebug = false;
        sceneStuffCanBeClicked = true;
        currentSettings = null;
        (cachedSize, topY, botY) = (default, 0, 0);
        labelOverlay = null;
        blackOverlay = null;
        guideHand = null;
        (Main_T, uiRoot, camera, uiCamera) = (null!, null!, null!, null!);
    }
}
