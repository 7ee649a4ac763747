namespace Emberway;

/// <summary>
/// The other game modes, with one tab for each page, and the button for the current or next rush. Each page is an inner screen whose template has the
/// name that is listed here.
/// </summary>
public sealed class SubScreenMain_V3 : HubPage
{
    const string Folder = "UI/InnerScreens/";
    const float TabsBesideRush = -36;
    const float TabsAlone = -5;

    static readonly string[] pages = ["InnerScreenMiniGames", "InnerScreenDungeons"];

    Transform Pages_T = null!;
    UIGrid Tabs_UIGrid = null!;
    Transform Rush_T = null!;
    UISprite Rush_UISprite = null!;
    OrvButton Rush_OrvButton = null!;

    RushDef? openRush;
    RushDef? nextRush;

    /// <summary>True while the server is asked about the rush.</summary>
    bool openingRush;

    readonly List<(UIInnerScreen Page, UISprite Tab)> open = [];
    UIInnerScreen? shown;

    /// <summary>True from the first star on, even when a legendary reset has taken it back, if one of the pages exists.</summary>
    public static bool IsOpen =>
        (PlayerManager.Stars > 0 || PlatformManager.saveData!.playerData.legendaryCount > 0)
        && Array.Exists(pages, page => Resources.Load<SceneObject>(Folder + page) is not null);

    /// <summary>True when a dungeon or minigame was found that the player hasn't looked at.</summary>
    public static bool HasNews => PlayerManager.dungeonData.HasNewDungeon() || PlayerManager.minigameData.HasNewMinigame();

    protected override void OnMade()
    {
        base.OnMade();
        Rush_OrvButton.Subscribe(OpenRush, SoundFXType.UiClickPositive);
        foreach (var name in pages)
        {
            var tab = Tabs_UIGrid.Object.Find(name.Replace("InnerScreen", "") + "Tab")!;
            var template = Resources.Load<SceneObject>(Folder + name);
            tab.SetActive(template is not null);
            if (template is null)
                continue;
            var page = Scene.Instantiate(template, parent: Pages_T).Get<UIInnerScreen>()!;
            open.Add((page, tab.Get<UISprite>()!));
            tab.Get<OrvButton>()!.Subscribe(() => Show(page), SoundFXType.UiTabSwitch);
        }
        Tabs_UIGrid.Reposition();
    }

    public override void Init()
    {
        base.Init();
        openingRush = false;
        // The tabs have no badges of their own.
        Show(open.Find(static tab => tab.Page.CheckForNewNotifications()).Page ?? shown ?? open[0].Page);
        ShowRush();
    }

    /// <summary>The tabs move aside for the rush button.</summary>
    void ShowRush()
    {
        (openRush, nextRush) = (Rushes.ActiveRush(), Rushes.PreviewRush());
        var shows = (openRush ?? nextRush) is not null;
        Tabs_UIGrid.Transform.LocalPosition = Tabs_UIGrid.Transform.LocalPosition with { X = shows ? TabsBesideRush : TabsAlone };
        Rush_T.SetActive(shows);
        Rush_UISprite.Sprite = openRush is null ? "button_small_wood" : "button_small_blue";
    }

    void OpenRush()
    {
        if (!CanClick() || openingRush)
            return;
        openingRush = true;
        SubScreenRush.Open(() => openingRush = false);
    }

    void Show(UIInnerScreen page)
    {
        shown = page;
        foreach (var (other, tab) in open)
        {
            other.Object.SetActive(other == page);
            tab.Sprite = other == page ? "button_small_yellow" : "button_small_wood";
        }
        page.Init();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (openRush != Rushes.ActiveRush() || nextRush != Rushes.PreviewRush())
            ShowRush();
        shown?.Tick(dt);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var (page, _) in open)
            page.LocalizationChanged(newLanguage);
    }
}
