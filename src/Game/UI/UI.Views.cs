namespace Emberway;

/// <summary>The views: each is created from its template once and reused afterwards.</summary>
public static partial class UI
{
    public const string ScreensPath = "UI/Screens/";
    public const string SubScreeensPath = "UI/SubScreens/";
    public const string PopupsPath = "UI/Popups/";

    public static readonly Dictionary<UISubType, UIBase> ScreensCache = [];
    public static readonly Dictionary<UISubType, UIBase> SubScreensCache = [];
    public static readonly Dictionary<UISubType, UIBase> PopupsCache = [];

    public static UIBase? GetScreen(UISubType subType) => GetView(UIType.Screen, subType);

    public static UIBase? GetSubScreen(UISubType subType) => GetView(UIType.SubScreen, subType);

    public static UIBase? GetPopup(UISubType subType) => GetView(UIType.Popup, subType);

    static (Dictionary<UISubType, UIBase> Cache, string Folder) Place(UIType type) =>
        type switch
        {
            UIType.Screen => (ScreensCache, ScreensPath),
            UIType.SubScreen => (SubScreensCache, SubScreeensPath),
            _ => (PopupsCache, PopupsPath),
        };

    static UIBase? GetView(UIType type, UISubType subType)
    {
        var cache = Place(type).Cache;
        if (!cache.TryGetValue(subType, out var view))
        {
            if (FindTemplate(type, subType) is not { } template)
                return null;
            view = Scene.Instantiate(template, parent: Main_T).Get<UIBase>()!;
            (view.type, view.subType) = (type, subType);
            cache[subType] = view;
        }
        view.Transform.LocalPosition = Vector3.Zero;
        view.Transform.LocalRotation = 0;
        view.Transform.LocalScale = Vector3.One;
        return view;
    }

    static SceneObject? FindTemplate(UIType type, UISubType subType)
    {
        var path = Place(type).Folder + subType;
        var template = Resources.Load<SceneObject>(path);
        if (template?.Get<UIBase>() is not null)
            return template;
        Log.Error(template is null ? $"There is no view {path}" : $"{path} has no view class on its first object");
        return null;
    }

    /// <summary>Creates a screen behind the current one without opening it.</summary>
    public static UIBase? PreLoadScreen(UISubType subType)
    {
        if (GetScreen(subType) is not { } screen)
            return null;
        screen.Object.SetActive(true);
        screen.SetContent(MakeRequest(subType, UIType.Screen));
        screen.Preload();
        return screen;
    }

    /// <summary>Makes a preloaded screen the active one at once.</summary>
    public static void SetActiveScreen(UIBase screen)
    {
        activeScreen = screen;
        screen.hasFocus = true;
        screen.state = UIBase.State.Active;
        screen.Init();
        screen.Open();
        screen.SetTopAndBottomAnchors();
    }

    /// <summary>The debug screen lies above all others and doesn't replace any of them.</summary>
    public static void ShowDebugScreen(bool active)
    {
        if (active == isShowingDebug || !ScreenDebug.IsDeveloper || GetScreen(UISubType.ScreenDebug) is not ScreenDebug screen)
            return;
        isShowingDebug = active;
        screen.Show(active);
    }

    // Requests for views.

    public static readonly Queue<UIRequest> ScreenRequests = [];
    public static readonly Queue<UIRequest> SubScreenRequests = [];
    public static readonly Queue<UIRequest> PopupRequests = [];

    /// <summary>Screens that are shown whatever else is requested: without them the player would be stuck in an empty run.</summary>
    static bool MustCome(UISubType subType) =>
        subType is UISubType.ScreenGame or UISubType.ScreenBattleOver or UISubType.ScreenDungeonComplete or UISubType.ScreenRaidComplete;

    /// <summary>
    /// Ignored when another screen is already requested, or when the screen is already open. The hub and the end of a run are always shown.
    /// </summary>
    public static void ShowScreen(UISubType subType)
    {
        if (MustCome(subType) ? IsComing(subType) : ScreenRequests.Count > 0 || IsScreenActive(subType))
            return;
        ScreenRequests.Enqueue(MakeRequest(subType, UIType.Screen));
    }

    /// <summary>True when the screen is the last one requested, or is open and not about to be replaced.</summary>
    static bool IsComing(UISubType subType) =>
        ScreenRequests.Count > 0
            ? ScreenRequests.Last().subType == subType
            : IsScreenActive(subType) && activeScreen!.state is UIBase.State.Active or UIBase.State.TransIn;

    /// <summary>Ignored when another sub-screen is already requested.</summary>
    public static void ShowSubScreen(UISubType subType)
    {
        if (SubScreenRequests.Count == 0)
            SubScreenRequests.Enqueue(MakeRequest(subType, UIType.SubScreen));
    }

    public static void ShowPopup(UISubType subType) => PopupRequests.Enqueue(MakeRequest(subType, UIType.Popup));

    public static UIRequest MakeRequest(UISubType sub, UIType type) => new(sub, type);

    public static void ShowPreviousScreen()
    {
        if (previousScreen.Exists())
            ShowScreen(previousScreen.subType);
    }

    public static void CloseActiveSubscreenOrPopup()
    {
        activeSubscreen.OrNone()?.Close();
        activePopup.OrNone()?.Close();
    }

    /// <summary>Drops the requests for these popups, and closes the open popup if it is one of them.</summary>
    public static void Withdraw(Predicate<UIRequest> which)
    {
        var others = PopupRequests.Where(request => !which(request)).ToArray();
        PopupRequests.Clear();
        Array.ForEach(others, PopupRequests.Enqueue);
        if (shownPopup is not null && which(shownPopup))
            activePopup.OrNone()?.Close();
    }

    // Banners that drop in at the top of a screen; they can be queued for a screen that isn't open yet.

    static readonly Dictionary<UISubType, List<CmpEventContent>> _queuedScreenEvents = [];

    /// <param name="screen">None means the open screen, or the next one that opens.</param>
    public static void QueueEventOnScreen(
        string title,
        string body,
        UIAnimationType iconAnim,
        float showTime,
        UISubType screen = UISubType.None,
        Action? onDoneShowingEvent = null
    )
    {
        var content = new CmpEventContent
        {
            title = title,
            body = body,
            animType = iconAnim,
            showTime = showTime,
            OnDoneShowingEvent = onDoneShowingEvent,
        };
        if (activeScreen.Exists() && (screen == UISubType.None || activeScreen.subType == screen))
        {
            activeScreen.QueueEvent(content);
            return;
        }
        if (!_queuedScreenEvents.TryGetValue(screen, out var waiting))
            _queuedScreenEvents[screen] = waiting = [];
        waiting.Add(content);
    }

    static void HandOverEvents(UIBase screen)
    {
        foreach (var wanted in new[] { screen.subType, UISubType.None })
        {
            if (!_queuedScreenEvents.Remove(wanted, out var waiting))
                continue;
            foreach (var content in waiting)
                screen.QueueEvent(content);
        }
    }
}
