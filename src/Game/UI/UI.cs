namespace Emberway;

/// <summary>
/// The screen manager. Anybody asks for a view; one request a step is answered, when the view that has its layer has closed.
/// Views are made once and kept.
/// </summary>
public static partial class UI
{
    const string rootName = "UIRoot";
    const string cameraName = "UICamera";

    static IDisposable? clicksHeldBack;

    /// <summary>Every view hangs below this.</summary>
    public static Transform Main_T = null!;

    public static UIRoot uiRoot = null!;
    public static Camera camera = null!;
    public static UICamera uiCamera = null!;

    /// <summary>The screen in interface pixels, measured once: it never changes its shape.</summary>
    public static Vector2 cachedSize;

    public static float topY;
    public static float botY;

    /// <summary>Room that views leave for the hub's bars.</summary>
    public static int TOP_BAR_OFFSET;
    public static int BOTTOM_BAR_OFFSET;

    /// <summary>Lies above all layers and is never closed.</summary>
    public static ScreenLabelOverlay? labelOverlay;

    public static CmpOverlay? blackOverlay;

    /// <summary>Leads the player from one thing to the next.</summary>
    public static UIGuideHand? guideHand;

    static UISettings? currentSettings;

    /// <summary>None before the start.</summary>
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
    /// Clicks reach no widget until it is called with true. A sequence that may be cut short takes a token of <see cref="UIPointer.Block"/> instead.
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

    /// <summary>Every view that was ever made, open or not, takes the new language.</summary>
    public static void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        foreach (var cache in new[] { ScreensCache, SubScreensCache, PopupsCache })
        {
            foreach (var view in cache.Values.ToArray())
                view.LocalizationChanged(newLanguage);
        }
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
        activeScreen = activeSubscreen = activePopup = previousScreen = null;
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
