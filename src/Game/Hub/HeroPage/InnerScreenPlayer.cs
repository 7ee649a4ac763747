/*
 * Runs a page with the hero on a podium above one tabbed list of classes, abilities or skills.
 * OnMade builds the tab records that SelectTab loops over; Init then subscribes to class switches
 * and card use, prepares the podium and opens the remembered tab, which FillTab fills. After that,
 * ThingsChanged and OnClassSwitch answer events, while Tick polls the badges and the taps on the
 * podium. OnDisable drops the subscriptions and the podium, so Init has to run again before the
 * page works.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The older page about the hero: the podium above the lists of classes, abilities and skills.</summary>
public sealed partial class InnerScreenPlayer : UIInnerScreen
{
    public enum TabType
    {
        Classes = 0,
        Abilities = 1,
        Skills = 2,
    }

    const int FlashingCards = 5;
    /// <summary>
    /// The flashes run along the list instead of coming all at once: five cards get delays of 0,
    /// 0.05, 0.1, 0.15 and 0.2.
    /// </summary>
    const float FlashDelay = 0.05f;

    /// <summary>How long the hero's colours are changed, in seconds.</summary>
    const float CLASS_ANIM_TIME = 1.2f;

    const float PopTime = 0.2f;

    /// <summary>
    /// Shared by the Classes and Abilities tabs. FillTab doesn't refill it for Skills, where
    /// SelectTab hides the whole section instead.
    /// </summary>
    readonly List<CmpInventoryItem> cmpInventoryItems = [];
    readonly List<CmpMiniEquipSlot> cmpMiniEquipSlots = [];
    readonly OrvSprite miniClassHighlight = new();
    Tab[] tabs = [];
    /// <summary>
    /// Null until Init and again after OnDisable, hence the null checks in the event handlers and
    /// in Tick.
    /// </summary>
    CmpHeroPodium? heroPodium;
    /// <summary>
    /// Keeps its value through OnDisable, so the next Init opens the tab that was open last.
    /// </summary>
    TabType currentTab = TabType.Abilities;

    Transform Main_T = null!;
    OrvButton ClassesTab_OrvButton = null!;
    OrvButton AbilityTab_OrvButton = null!;
    OrvButton SkillsTab_OrvButton = null!;
    Transform ClassesButtonIcon_T = null!;
    UISprite ClassesButtonIcon_UISprite = null!;
    Transform AbilityButtonIcon_T = null!;
    Transform SkillsButtonIcon_T = null!;
    OrvUIAnim ClassesNewIcon_OrvUIAnim = null!;
    OrvUIAnim AbilityNewIcon_OrvUIAnim = null!;
    OrvUIAnim SkillsNewIcon_OrvUIAnim = null!;
    UILabel SkillPoints_UILabel = null!;
    Transform InventorySection_T = null!;
    UIScrollView InventoryScroll_UIScrollView = null!;
    UIScrollBar InventoryScrollBar_UIScrollBar = null!;
    UIGrid InventoryGrid_UIGrid = null!;
    Transform AbilityContent_T = null!;
    UIGrid MiniEquipSlotGrid_UIGrid = null!;
    Transform SkillsContent_T = null!;

    static CharacterClassInst Class => PlayerManager.CurrentClassInst!;

    /// <summary>
    /// HasNews is a function, not a value, because CheckForNewNotifications asks it anew on each
    /// Tick.
    /// </summary>
    sealed record Tab(TabType Type, UISprite Sprite, Transform Icon, TweenPosition Tween, OrvUIAnim Badge, Func<bool> HasNews);

    protected override void OnMade()
    {
        tabs =
        [
            Make(TabType.Classes, ClassesTab_OrvButton, ClassesButtonIcon_T, ClassesNewIcon_OrvUIAnim, PlayerManager.AnyNewClasses),
            Make(TabType.Abilities, AbilityTab_OrvButton, AbilityButtonIcon_T, AbilityNewIcon_OrvUIAnim, () =>
                PlayerManager.AnyNewItemsInInventoryType(InvSlotsType.Abilities)
            ),
            Make(TabType.Skills, SkillsTab_OrvButton, SkillsButtonIcon_T, SkillsNewIcon_OrvUIAnim, PlayerManager.AnyNewSkills),
        ];
        miniClassHighlight.Init(ClassesButtonIcon_UISprite);
        SkillInfo_Buy_OrvButton.Subscribe(TryUpgradeSkill);
        ResetSkillPoints_OrvButton.Subscribe(ResetSkillPoints);
    }

    Tab Make(TabType tab, OrvButton button, Transform icon, OrvUIAnim badge, Func<bool> hasNews)
    {
        // Passing false makes a tap on the open tab do nothing.
        button.Subscribe(() => SelectTab(tab, false), SoundFXType.UiTabSwitch);
        var tween = UI.AddTweenFromTo(icon.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        return new Tab(tab, button.Object.Get<UISprite>()!, icon, tween, badge, hasNews);
    }

    public override void Init()
    {
        base.Init();
        Game.ToggleDisplayPlayer(true);
        heroPodium ??= CmpHeroPodium.Spawn(Main_T);
        heroPodium.Init(PlayerManager.CurrentCharacterClass, false, 0);
        // Removes the handlers before adding them. Removing one that isn't there does nothing, but
        // after a second Init without OnDisable in between, an event would otherwise be handled
        // twice.
        ClearWidgets();
        PlayerManager.OnClassSwitch += OnClassSwitch;
        CmpInventoryItem.OnChanged += ThingsChanged;
        // True gets past the early return in SelectTab, which would otherwise stop here because
        // the tab equals currentTab.
        SelectTab(currentTab, true);
        initialized = true;
    }

    void ClearWidgets()
    {
        PlayerManager.OnClassSwitch -= OnClassSwitch;
        CmpInventoryItem.OnChanged -= ThingsChanged;
    }

    protected override void OnDisable()
    {
        ClearWidgets();
        heroPodium?.Destroy();
        heroPodium = null;
    }

    public void SelectTab(TabType tab, bool init)
    {
        if (tab == currentTab && !init)
            return;
        currentTab = tab;
        foreach (var other in tabs)
            UI.SetTabSelected(other.Type == tab, other.Sprite, other.Icon, other.Tween);
        AbilityContent_T.SetActive(tab == TabType.Abilities);
        SkillsContent_T.SetActive(tab == TabType.Skills);
        // Classes and Abilities use the same section of cards. Abilities shows its own content as
        // well, while Skills replaces the cards.
        InventorySection_T.SetActive(tab != TabType.Skills);
        FillTab();
        RefreshSkillPoints();
        ClassesButtonIcon_UISprite.Sprite = CmpCharacterStats.GetMiniIconName();
    }

    void FillTab()
    {
        // Done for all tabs, so that leaving Abilities also removes its equip slots.
        UIComponents.CleanupOrvCmpList(cmpMiniEquipSlots);
        if (currentTab == TabType.Skills)
        {
            InitSkills();
            return;
        }
        if (currentTab == TabType.Abilities)
            cmpMiniEquipSlots.Fill(MiniEquipSlotGrid_UIGrid, MiniEquipSlotGrid_UIGrid.Transform, EquipSlotType.Ability);
        var things = currentTab == TabType.Classes ? PlayerManager.GetAllClassIItems() : Class.GetAllAbilityInventoryIItems();
        cmpInventoryItems.Fill(things, InventoryGrid_UIGrid.Transform, InventoryGrid_UIGrid, InventoryScroll_UIScrollView, InventoryScrollBar_UIScrollBar);
        FlashCurrentItems();
    }

    void FlashCurrentItems()
    {
        foreach (var (i, card) in cmpInventoryItems.Take(FlashingCards).Index())
        {
            // Remembers the item at the time of scheduling, since a quick change of tabs can
            // refill the cards before the delay is over.
            var thing = card.inventoryItem;
            Game.DelayedFunction(
                () =>
                {
                    // The card may show another item by now.
                    if (card.inventoryItem != thing || !card.gameObject.ActiveInTree)
                        return;
                    card.quickFlashOnRefresh = true;
                    card.Refresh();
                },
                i * FlashDelay
            );
        }
    }

    public void Refresh()
    {
        cmpMiniEquipSlots.Refresh();
        cmpInventoryItems.Refresh();
    }

    /// <summary>Called when a card was used: an ability was equipped or upgraded, or a class selected.</summary>
    void ThingsChanged(bool listChanged)
    {
        // A changed list needs new cards, which also flash again; otherwise the existing ones are
        // redrawn in place.
        if (listChanged)
            FillTab();
        else
            Refresh();
        heroPodium?.PlayPodiumCheerAnim();
    }

    void OnClassSwitch()
    {
        ClassesButtonIcon_UISprite.Sprite = CmpCharacterStats.GetMiniIconName();
        RefreshSkillPoints();
        // The podium gets the new class before CelebrateClass plays the effect on it. With a popup
        // open the celebration is left out, but labels, podium and cards still follow the new
        // class.
        heroPodium?.Init(PlayerManager.CurrentCharacterClass, false, 0);
        if (!UI.hasActivePopup)
            CelebrateClass();
        Refresh();
    }

    void CelebrateClass()
    {
        TweenRoutines.Pop(ClassesButtonIcon_T, PopTime, 0.2f);
        TweenRoutines.Pop(SkillPoints_UILabel.Transform, PopTime, 0.2f);
        miniClassHighlight.Highlight(Game.Def.heroPodiumData.onSelectHighlight);
        // Without a card for the new class, as in a list of abilities, there is no burst.
        if (cmpInventoryItems.Find(card => card.inventoryItem is CharacterClassDef def && def.id == PlayerManager.CurrentCharacterClass) is { } card)
            CmpUIAnim.ShowStarBurst(card.transform.Position.Vec2());
        heroPodium?.PlayClassSwitchEffect(PlayerManager.CurrentCharacterClass);
    }

    /// <summary>The tabs are drawn in front of the podium, so taps on them don't count for it.</summary>
    bool IsOverTabs(Vector2 place) => tabs.Any(tab => tab.Sprite.GetWorldBounds().Contains(new Vector3(place, tab.Sprite.Transform.Position.Z)));

    public override bool CheckForNewNotifications()
    {
        var any = false;
        foreach (var tab in tabs)
        {
            // Asked for each tab without stopping at the first hit, because the loop also updates
            // the badges.
            var isNew = tab.HasNews();
            any |= isNew;
            // Tick comes here again and again, so Show is called just when the badge differs from
            // the news; otherwise the animation would keep being restarted.
            if (tab.Badge.Object.ActiveSelf != isNew)
                tab.Badge.Show(isNew ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        }
        return any;
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        CheckForNewNotifications();
        if (heroPodium is null)
            return;
        heroPodium.Tick(dt);
        // A tap counts when no popup is open, it lies within the hero's bounds and it misses the
        // tabs. The order matters, since the bounds check sets the place that IsOverTabs reads.
        if (UI.hasActivePopup || !Game.ClickingWithinUIBounds(heroPodium.heroBounds, out var place) || IsOverTabs(place))
            return;
        heroPodium.PlayPodiumCheerAnim();
        heroPodium.PlayPaletteAnim(Game.Def.animPaletteDefs.shockAnim, CLASS_ANIM_TIME);
    }
}
