/*
 * Builds the hub's tabs once. Preload works out their common size, fills the arrays for buttons,
 * sprites, icons and badges, has MakeInnerScreen create the screens, and then subscribes the
 * buttons. CheckInnerScreensForNewNotifications reads all these arrays with one index, so their
 * entries must stay in the order of InnerScreenType.
 */
namespace Emberway;

public sealed partial class ScreenGame
{
    const string InnerScreensPath = "UI/InnerScreens";

    /// <summary>Indexed by tab; null for a tab without a screen.</summary>
    public readonly UIInnerScreen?[] innerScreens = new UIInnerScreen?[(int)InnerScreenType.COUNT];
    bool initialized;

    Transform InnerScreens_T = null!;
    UIWidget BC_UIWidget = null!;
    OrvButton CharTab_OrvButton = null!;
    OrvButton BattleTab_OrvButton = null!;
    OrvButton ShopTab_OrvButton = null!;
    OrvButton RaidTab_OrvButton = null!;
    UISprite CharTab_UISprite = null!;
    UISprite BattleTab_UISprite = null!;
    UISprite ShopTab_UISprite = null!;
    UISprite RaidTab_UISprite = null!;
    UISprite CharTabIcon_UISprite = null!;
    UISprite BattleIcon_UISprite = null!;
    UISprite ShopTabIcon_UISprite = null!;
    UISprite RaidTabIcon_UISprite = null!;
    OrvUIAnim BattleNotif_OrvUIAnim = null!;
    OrvUIAnim ShopNotif_OrvUIAnim = null!;
    OrvUIAnim RaidNotif_OrvUIAnim = null!;

    // Indexed by tab.
    OrvButton[] tabButtons = [];
    UISprite[] tabSprites = [];
    UISprite[] tabIcons = [];
    OrvUIAnim?[] innerScreenNewNotifications = [];

    /// <summary>The size of each tab's screen.</summary>
    public static Vector2 finalLocalInnerScreenSize;

    /// <summary>The tabs that have a screen.</summary>
    IEnumerable<UIInnerScreen> Tabs => innerScreens.OfType<UIInnerScreen>();

    public override void Preload()
    {
        // A second pass would create the screens again and subscribe each button twice.
        if (initialized)
            return;
        initialized = true;
        var settings = UI.CurrentSettings!;
        // Must be set before the loop below, because the containers take their size from it. With
        // a settings width of 1000, a cached width of 1200 and a padding of 20, the width is 1220.
        finalLocalInnerScreenSize = new Vector2(Math.Max(settings.Width, UI.cachedSize.X) + settings.innerScreenPadding, UI.cachedSize.Y);
        tabButtons = [CharTab_OrvButton, BattleTab_OrvButton, ShopTab_OrvButton, RaidTab_OrvButton];
        tabSprites = [CharTab_UISprite, BattleTab_UISprite, ShopTab_UISprite, RaidTab_UISprite];
        tabIcons = [CharTabIcon_UISprite, BattleIcon_UISprite, ShopTabIcon_UISprite, RaidTabIcon_UISprite];
        // The hero's tab has no badge, and ShowBadge skips the null.
        innerScreenNewNotifications = [null, BattleNotif_OrvUIAnim, ShopNotif_OrvUIAnim, RaidNotif_OrvUIAnim];
        for (var tab = InnerScreenType.InnerScreenPlayer_V3; tab < InnerScreenType.COUNT; tab++)
            innerScreens[(int)tab] = MakeInnerScreen(tab);
        CharTab_OrvButton.Subscribe(() => SelectTab(InnerScreenType.InnerScreenPlayer_V3, false, null));
        BattleTab_OrvButton.Subscribe(() => SelectTab(InnerScreenType.InnerScreenBattle, false, null));
        // Shop and raid have their own handlers: ClickedShop also clears the free items' notice,
        // and ClickedRaid shows a text instead of the tab while no raid is active.
        ShopTab_OrvButton.Subscribe(ClickedShop);
        RaidTab_OrvButton.Subscribe(ClickedRaid);
    }

    UIInnerScreen? MakeInnerScreen(InnerScreenType tab)
    {
        // Without a layout the tab's entry stays null, so IsOpen returns false and SelectTab
        // leaves the current tab open.
        if (!Resources.TryFind($"{InnerScreensPath}/{tab}.xml", out _))
            return null;
        var container = MakeInnerScreenContainer($"{tab}", InnerScreens_T);
        var made = Scene.Instantiate(Game.LoadRes<SceneObject>($"{InnerScreensPath}/{tab}")!, parent: container);
        made.Name = $"{tab}";
        var screen = made.Get<UIInnerScreen>()!;
        // SelectTab compares this type to recognise the open tab and to choose the direction of
        // the slide.
        screen.type = tab;
        screen.Tick(0);
        return screen;
    }

    static Transform MakeInnerScreenContainer(string name, Transform parent)
    {
        var container = new SceneObject(name + "Container", parent);
        // The casts drop fractions: a width of 1220.7 becomes 1220.
        container.Add<UIWidget>().SetSize((int)finalLocalInnerScreenSize.X, (int)finalLocalInnerScreenSize.Y);
        return container.Transform;
    }
}
