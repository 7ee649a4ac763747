/*
 * Lists what the player owns, one type at a time, with tabs, marks for equip positions and the
 * hero's stats. OnMade creates the tabs and the stats and has to run before Init, which prepares
 * the displayed hero and refreshes everything. Taps on tabs and RefreshUI both go through
 * ShowInvOfType, which rebuilds marks and cards for selectedInventoryType. Tick keeps the count of
 * used space current, and CheckForNewNotifications updates the badges on the tabs.
 */
namespace Emberway;

/// <summary>The player's possessions of one type at a time, as cards for equipping, upgrading and selling, below the hero's attributes.</summary>
public sealed class InnerScreenInventory : UIInnerScreen
{
    const int FlashingCards = 5;
    const float FlashDelay = 0.05f;

    readonly List<CmpInventoryItem> cmpInventoryItems = [];
    readonly List<CmpMiniEquipSlot> _cmpMiniEquipSlots = [];
    CmpCharacterStats characterStats = null!;
    /// <summary>
    /// Set by the first Init, so that later ones keep the tab that the player opened last.
    /// </summary>
    bool _defaultedToWeapons;

    Transform StatContainer_T = null!;
    UILabel InvSpaceVal_UILabel = null!;
    Transform InvSpace_T = null!;
    Transform NothingHere_T = null!;
    OrvLabel ListName_OrvLabel = null!;
    (int, int) spaceShown;
    Transform MiniEquipSlotGrid_T = null!;
    UIGrid MiniEquipSlotGrid_UIGrid = null!;
    Transform InventoryGrid_T = null!;
    UIGrid InventoryGrid_UIGrid = null!;
    UIScrollView InventoryScroll_UIScrollView = null!;
    UIScrollBar InventoryScrollBar_UIScrollBar = null!;

    public InventoryType selectedInventoryType = InventoryType.None;

    /// <summary>Null until a screen has created the inventory.</summary>
    public static InnerScreenInventory? instance;

    protected override void OnMade()
    {
        MakeTabs();
        characterStats = CmpCharacterStats.Spawn(StatContainer_T, showCharacterSelect: false, showStatPopup: true);
        instance = this;
    }

    public override void Init()
    {
        base.Init();
        Game.ToggleDisplayPlayer(true);
        // Fills the display data from the current class, so it has to come before the line that
        // hands this data to the displayed hero.
        PlayerManager.SetDisplayDataFromClass(PlayerManager.CurrentCharacterClass);
        Game.displayPlayer.SetDisplayData(PlayerManager.displayData, "FrontIdle", 1, false);
        if (!_defaultedToWeapons)
            ShowInvOfType(InventoryType.Weapons, false);
        _defaultedToWeapons = true;
        // The list is rebuilt even if the type is the same as before, because possessions may have
        // changed since the last Init.
        RefreshUI(true);
        initialized = true;
    }

    /// <summary>A tap on the tab that is already open flashes its first cards.</summary>
    public void ShowInvOfType(InventoryType inventoryType, bool forced)
    {
        // Must run before the cards are replaced, since Shown reads the things from the list that
        // is being left. A forced rebuild of the same type leaves the badges alone.
        if (inventoryType != selectedInventoryType)
            HaveSeen(Shown);
        if (inventoryType != selectedInventoryType || forced)
        {
            selectedInventoryType = inventoryType;
            ShowTabs();
            if (inventoryType != InventoryType.None)
                ShowListName((int)inventoryType);
            _cmpMiniEquipSlots.Fill(MiniEquipSlotGrid_UIGrid, MiniEquipSlotGrid_T, SlotOf(inventoryType));
            cmpInventoryItems.Fill(Listed(inventoryType), InventoryGrid_T, InventoryGrid_UIGrid, InventoryScroll_UIScrollView, InventoryScrollBar_UIScrollBar);
            // The count of used space appears only for types without marks, so the marks have to
            // be filled first.
            InvSpace_T.SetActive(_cmpMiniEquipSlots.Count == 0);
            NothingHere_T.SetActive(inventoryType != InventoryType.None && cmpInventoryItems.Count == 0);
        }
        // Runs after a rebuild as well, so RefreshUI with a new list also flashes the first cards.
        FlashCurrentItems();
    }

    /// <summary>
    /// Evaluated anew at each enumeration, so it follows the cards in the list at that moment and
    /// isn't a snapshot.
    /// </summary>
    public IEnumerable<IInventoryItem> Shown => cmpInventoryItems.Select(card => card.inventoryItem).OfType<IInventoryItem>();

    /// <summary>Clears the "new" badges. Called when the player leaves a list.</summary>
    public static void HaveSeen(IEnumerable<IInventoryItem> things)
    {
        // ToList completes the search before the loop clears the flags that the filter tests. With
        // no class or nothing new, there is no save.
        if (PlayerManager.CurrentClassInst is not { } hero || things.Where(thing => thing.DO_NOT_USE_IsNew(hero)).ToList() is not { Count: > 0 } news)
            return;
        foreach (var thing in news)
            thing.DO_NOT_USE_ClearNewFlag(hero);
        Game.SaveLocalDataToDisk();
    }

    /// <param name="tab">The index from the left; tabs that another page adds continue the numbering.</param>
    public void ShowListName(int tab) => ListName_OrvLabel.Token = $"ui_inventory_tab_{tab}";

    /// <summary>Hair is stored as a helmet, but it isn't listed.</summary>
    static List<IInventoryItem> Listed(InventoryType type) =>
        PlayerManager.GetInventoryForType(type, PlayerManager.CurrentClassInst).FindAll(thing => thing is not GearInstance { gearDefId: GearDef.HAIR_ID });

    void FlashCurrentItems()
    {
        for (var i = 0; i < Math.Min(FlashingCards, cmpInventoryItems.Count); i++)
        {
            // Declared inside the loop, so each delayed call captures its own card and the thing
            // that the card shows now. Five cards start after 0, 0.05, 0.1, 0.15 and 0.2 seconds.
            var (card, thing) = (cmpInventoryItems[i], cmpInventoryItems[i].inventoryItem);
            Game.DelayedFunction(() => Flash(card, thing), i * FlashDelay);
        }
    }

    /// <summary>The card may show another item by now.</summary>
    static void Flash(CmpInventoryItem card, IInventoryItem? thing)
    {
        if (card.inventoryItem != thing || !card.gameObject.ActiveInTree)
            return;
        card.quickFlashOnRefresh = true;
        card.Refresh();
    }

    /// <param name="recreateItemList">True when an item was added or removed. The list keeps its scroll position.</param>
    public void RefreshUI(bool recreateItemList)
    {
        if (recreateItemList)
        {
            // Filling the list sets the scroll bar to 0, so its value is kept here and put back
            // after the rebuild.
            var scrolled = InventoryScrollBar_UIScrollBar.Value;
            // Forced, because the type is unchanged and the list would otherwise stay as it is.
            ShowInvOfType(selectedInventoryType, true);
            InventoryScrollBar_UIScrollBar.Value = scrolled;
        }
        characterStats.Refresh();
        characterStats.RefreshStats(null);
        _cmpMiniEquipSlots.Refresh();
        cmpInventoryItems.Refresh();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Chests take up room too.
        var (count, room) = (PlayerManager.GetGearCount() + PlayerManager.GetChestCount(), PlayerManager.MaxGearInventorySpace());
        // Tick runs all the time, so the label's text is built only when one of the two numbers
        // has changed.
        if ((count, room) == spaceShown)
            return;
        spaceShown = (count, room);
        InvSpaceVal_UILabel.Text = $"{count}/{room}";
    }

    /// <summary>For tutorial tips that point at an item in the list.</summary>
    public CmpInventoryItem? GetComponentForInventoryItem(IInventoryItem item) => cmpInventoryItems.Find(card => card.inventoryItem == item);

    // One tab for each type of item, with a badge while it contains new items.

    static readonly Vector2 iconLow = new(0, 10);
    static readonly Vector2 iconHigh = new(0, 12);

    /// <summary>
    /// Ties an inventory type to its equip position and widgets, so selection, badges and lookups
    /// can loop over the tabs.
    /// </summary>
    sealed record Tab(InventoryType Type, EquipSlotType Slot, OrvButton Button, UISprite Sprite, Transform Icon, TweenPosition Tween, OrvUIAnim Badge);

    /// <summary>
    /// Filled by MakeTabs. While it is empty, lookups find no tab, and SlotOf answers None.
    /// </summary>
    Tab[] tabs = [];

    OrvButton WeaponTab_OrvButton = null!;
    OrvButton ArmorTab_OrvButton = null!;
    OrvButton HelmetTab_OrvButton = null!;
    OrvButton AccessoryTab_OrvButton = null!;
    OrvButton ToolTab_OrvButton = null!;
    OrvButton ItemTab_OrvButton = null!;
    Transform WeaponTabIcon_T = null!;
    Transform ArmorTabIcon_T = null!;
    Transform HelmetTabIcon_T = null!;
    Transform AccessoryTabIcon_T = null!;
    Transform ToolTabIcon_T = null!;
    Transform ItemTabIcon_T = null!;
    OrvUIAnim WeaponTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ArmorTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim HelmetTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim AccessoryTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ToolTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ItemTabNewIcon_OrvUIAnim = null!;

    void MakeTabs() =>
        tabs = [
            Make(InventoryType.Weapons, EquipSlotType.Weapon, WeaponTab_OrvButton, WeaponTabIcon_T, WeaponTabNewIcon_OrvUIAnim),
            Make(InventoryType.Armor, EquipSlotType.Armor, ArmorTab_OrvButton, ArmorTabIcon_T, ArmorTabNewIcon_OrvUIAnim),
            Make(InventoryType.Helmets, EquipSlotType.Helmet, HelmetTab_OrvButton, HelmetTabIcon_T, HelmetTabNewIcon_OrvUIAnim),
            Make(InventoryType.Accessories, EquipSlotType.Accessory, AccessoryTab_OrvButton, AccessoryTabIcon_T, AccessoryTabNewIcon_OrvUIAnim),
            Make(InventoryType.Tools, EquipSlotType.Tool, ToolTab_OrvButton, ToolTabIcon_T, ToolTabNewIcon_OrvUIAnim),
            Make(InventoryType.Items, EquipSlotType.Item, ItemTab_OrvButton, ItemTabIcon_T, ItemTabNewIcon_OrvUIAnim),
        ];

    Tab Make(InventoryType type, EquipSlotType slot, OrvButton button, Transform icon, OrvUIAnim badge)
    {
        // Not forced, so tapping the open tab flashes its cards without rebuilding the list.
        button.Subscribe(() => ShowInvOfType(type, false), SoundFXType.UiTabSwitch);
        // Hidden at first. CheckForNewNotifications shows the badge when the type has something
        // new.
        badge.Object.SetActive(false);
        return new Tab(
            type,
            slot,
            button,
            button.Object.Get<UISprite>()!,
            icon,
            UI.AddTweenFromTo(icon.Object, iconLow, iconHigh, UI.curves.playerStatArrow),
            badge
        );
    }

    void ShowTabs()
    {
        foreach (var tab in tabs)
            UI.SetTabSelected(tab.Type == selectedInventoryType, tab.Sprite, tab.Icon, tab.Tween);
    }

    /// <summary>
    /// InventoryType.None has no tab and gives EquipSlotType.None.
    /// </summary>
    EquipSlotType SlotOf(InventoryType type) => Array.Find(tabs, tab => tab.Type == type)?.Slot ?? EquipSlotType.None;

    public override bool CheckForNewNotifications()
    {
        // Goes through all tabs and doesn't stop at the first hit, because each badge is brought
        // up to date on the way.
        var any = false;
        foreach (var tab in tabs)
        {
            var isNew = HasNew(tab.Type);
            any |= isNew;
            // A badge that is already right is left alone, as playing its animation again on each
            // call would restart it.
            if (tab.Badge.Object.ActiveSelf == isNew)
                continue;
            if (isNew)
                tab.Badge.PlayAnimation(UIAnimationType.NewNotification);
            else
                tab.Badge.Object.SetActive(false);
        }
        return any;
    }

    /// <summary>
    /// Searches the same filtered list that the cards use, so hair, which the player can't see
    /// there, doesn't light a badge. Without a current class nothing counts as new.
    /// </summary>
    static bool HasNew(InventoryType type) => PlayerManager.CurrentClassInst is { } hero && Listed(type).Exists(thing => thing.DO_NOT_USE_IsNew(hero));

    /// <summary>True when the inventory contains items that the player hasn't looked at.</summary>
    public static bool HasNewThings() => Enumerable.Range(0, (int)InventoryType.Items + 1).Any(type => HasNew((InventoryType)type));

    /// <summary>For tips that point at a tab.</summary>
    public Transform? GetTabToPointTo(InventoryType type) => Array.Find(tabs, tab => tab.Type == type)?.Button.Transform;

    /// <summary>
    /// Covers the four types of gear that have a tab. Other gear gives None, for which
    /// GetTabToPointTo finds no tab.
    /// </summary>
    public static InventoryType GetInventoryTypeForGear(GearInstance gear) =>
        gear.GearDef.type switch
        {
            GearType.Helmet => InventoryType.Helmets,
            GearType.Armor => InventoryType.Armor,
            GearType.Weapon => InventoryType.Weapons,
            GearType.Accessory => InventoryType.Accessories,
            _ => InventoryType.None,
        };

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
