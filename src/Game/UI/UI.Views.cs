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

    static (Dictionary<UISubType, UIBase> Cache, string Folder) Place(UIType type) => type switch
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

    /// <summary>Whether there is such a view, without making it.</summary>
    public static bool HasView(UISubType subType, UIType type) => Resources.Load<SceneObject>(Place(type).Folder + subType)?.Get<UIBase>() is not null;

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
        if (GetScreen(UISubType.ScreenDebug) is not { } screen)
            return;
        screen.Object.SetActive(active);
        isShowingDebug = active;
    }
}
