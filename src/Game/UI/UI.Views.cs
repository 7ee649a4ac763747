namespace Emberway;

/// <summary>The views themselves: each is made from its template once, and used again for every later opening.</summary>
public static partial class UI
{
    public static readonly Dictionary<UISubType, UIBase> ScreensCache = [];
    public static readonly Dictionary<UISubType, UIBase> SubScreensCache = [];
    public static readonly Dictionary<UISubType, UIBase> PopupsCache = [];

    public static UIBase? GetScreen(UISubType subType) => GetView(UIType.Screen, subType);

    public static UIBase? GetSubScreen(UISubType subType) => GetView(UIType.SubScreen, subType);

    public static UIBase? GetPopup(UISubType subType) => GetView(UIType.Popup, subType);

    static (Dictionary<UISubType, UIBase> Cache, string Folder) Place(UIType type) =>
        type switch
        {
            UIType.Screen => (ScreensCache, "UI/Screens/"),
            UIType.SubScreen => (SubScreensCache, "UI/SubScreens/"),
            _ => (PopupsCache, "UI/Popups/"),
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

    /// <summary>Makes a screen ready behind another, without opening it.</summary>
    public static UIBase? PreLoadScreen(UISubType subType)
    {
        if (GetScreen(subType) is not { } screen)
            return null;
        screen.Object.SetActive(true);
        screen.SetContent(MakeRequest(subType, UIType.Screen));
        screen.Preload();
        return screen;
    }

    /// <summary>Puts a screen that stands ready into its place at once.</summary>
    public static void SetActiveScreen(UIBase screen)
    {
        activeScreen = screen;
        screen.hasFocus = true;
        screen.state = UIBase.State.Active;
        screen.Init();
        screen.Open();
        screen.SetTopAndBottomAnchors();
    }

    /// <summary>The developer's screen lies over all others and takes nobody's place.</summary>
    public static void ShowDebugScreen(bool active)
    {
        if (active == isShowingDebug || !ScreenDebug.IsDeveloper || GetScreen(UISubType.ScreenDebug) is not ScreenDebug screen)
            return;
        isShowingDebug = active;
        screen.Show(active);
    }

    // Asking for views.

    public static readonly Queue<UIRequest> ScreenRequests = [];
    public static readonly Queue<UIRequest> SubScreenRequests = [];
    public static readonly Queue<UIRequest> PopupRequests = [];

    /// <summary>Screens that must come whatever else waits: without them the player would be left in an empty run.</summary>
    static bool MustCome(UISubType subType) =>
        subType is UISubType.ScreenGame or UISubType.ScreenBattleOver or UISubType.ScreenDungeonComplete or UISubType.ScreenRaidComplete;

    /// <summary>Passed over while another screen is waited for, or when it already shows. The hub and the end of a run always come.</summary>
    public static void ShowScreen(UISubType subType)
    {
        if (MustCome(subType) ? IsComing(subType) : ScreenRequests.Count > 0 || IsScreenActive(subType))
            return;
        ScreenRequests.Enqueue(MakeRequest(subType, UIType.Screen));
    }

    /// <summary>The last screen asked for is this one, or it stands open and stays.</summary>
    static bool IsComing(UISubType subType) =>
        ScreenRequests.Count > 0
            ? ScreenRequests.Last().subType == subType
            : IsScreenActive(subType) && activeScreen!.state is UIBase.State.Active or UIBase.State.TransIn;

    /// <summary>Passed over while another sub-screen is waited for.</summary>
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

    // Banners that drop in at the top of a screen, also of one that isn't open yet.

    static readonly Dictionary<UISubType, List<CmpEventContent>> _queuedScreenEvents = [];

    /// <param name="screen">None is whichever is open, or opens next.</param>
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
