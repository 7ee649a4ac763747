/*
 * Puts lists of classes, chests and abilities beside the tabs of an embedded inventory, with one
 * list visible at a time. Shown tells which: Things leaves the space to the inventory, any other
 * value fills this page's own cards or chest slots. Show switches to an own list and sets the
 * inventory to None; TickLists notices when an inventory tab is selected again and switches back.
 * SetContent has to run before Init, which reads the requested list, and Cleanup marks what was
 * shown as seen.
 */
namespace Emberway;

/// <summary>Everything that belongs to the hero: items and gear, classes, chests and abilities.</summary>
public sealed class SubScreenPlayer_V3 : HubPage
{
    InnerScreenInventory InnerScreenInventory_InnerScreenInventory = null!;

    protected override void OnMade()
    {
        base.OnMade();
        ClassTab_OrvButton.Subscribe(() => Show(List.Classes), SoundFXType.UiTabSwitch);
        ChestTab_OrvButton.Subscribe(() => Show(List.Chests), SoundFXType.UiTabSwitch);
        AbilityTab_OrvButton.Subscribe(() => Show(List.Abilities), SoundFXType.UiTabSwitch);
        // ShowLists hands the three tweens to SetTabSelected, so they have to exist before Init.
        abilityTween = UI.AddTweenFromTo(AbilityTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        classTween = UI.AddTweenFromTo(ClassTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
        chestTween = UI.AddTweenFromTo(ChestTabIcon_T.Object, new Vector2(0, 10), new Vector2(0, 12), UI.curves.playerStatArrow);
    }

    /// <summary>
    /// A request of another type, or none, gives null, and Init then opens the list that was shown
    /// last.
    /// </summary>
    public override void SetContent(UIRequest request) => opensAt = (request as Content)?.list;

    public override void Init()
    {
        base.Init();
        // Cleanup removes the handler again. Without a Cleanup between two Inits, a change would
        // be handled twice.
        CmpInventoryItem.OnChanged += ThingsChanged;
        InnerScreenInventory_InnerScreenInventory.Init();
        // Shown isn't changed here. If another list was open last, TickLists finds an inventory
        // tab selected and sets Shown to Things.
        if (opensAt == List.Things)
            InnerScreenInventory_InnerScreenInventory.ShowInvOfType(InventoryType.Weapons, false);
        if (opensAt is { } wanted and not List.Things)
            Show(wanted);
        else
            ShowLists();
    }

    /// <summary>Opens the screen at a certain list instead of the one that was open last.</summary>
    public sealed class Content(List list) : UIRequest(UISubType.SubScreenPlayer_V3, UIType.SubScreen)
    {
        public readonly List list = list;
    }

    void ThingsChanged(bool listChanged)
    {
        // The inventory is told in both cases, while the own list is rebuilt just when its
        // contents changed.
        InnerScreenInventory_InnerScreenInventory.RefreshUI(listChanged);
        if (listChanged)
            FillList();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.Tick(dt);
        InnerScreenInventory_InnerScreenInventory.CheckForNewNotifications();
        // Runs after the inventory's Tick, so it works with the tab that the inventory has
        // selected by then.
        TickLists(dt);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        CmpInventoryItem.OnChanged -= ThingsChanged;
        InnerScreenInventory.HaveSeen(InnerScreenInventory_InnerScreenInventory.Shown);
        // Has to come before the lists are emptied, because it collects the seen things from them.
        HaveSeenList();
        UIComponents.CleanupOrvCmpList(cards);
        UIComponents.CleanupOrvCmpList(chestSlots);
    }

    // Classes, chests and abilities have their own tabs beside those of the inventory; their lists replace the inventory's list.

    public enum List
    {
        /// <summary>
        /// The order counts: Show adds the value to InventoryType.Items to find the list's name.
        /// Things is 0 and therefore also the value that Shown starts with.
        /// </summary>
        Things,
        Classes,
        Chests,
        Abilities,
    }

    /// <summary>
    /// Holds classes or abilities, which also share a grid and a scroll view; chests have their own
    /// of all three.
    /// </summary>
    readonly List<CmpInventoryItem> cards = [];
    readonly List<CmpInventorySlot> chestSlots = [];
    TweenPosition classTween = null!;
    TweenPosition chestTween = null!;
    TweenPosition abilityTween = null!;
    /// <summary>
    /// Cleanup leaves it alone, so the page can reopen at the same list.
    /// </summary>
    public List Shown { get; private set; }
    List? opensAt;

    OrvButton ClassTab_OrvButton = null!;
    UISprite ClassTab_UISprite = null!;
    Transform ClassTabIcon_T = null!;
    OrvUIAnim ClassTabNewIcon_OrvUIAnim = null!;
    OrvButton ChestTab_OrvButton = null!;
    UISprite ChestTab_UISprite = null!;
    Transform ChestTabIcon_T = null!;
    OrvUIAnim ChestTabNewIcon_OrvUIAnim = null!;
    OrvButton AbilityTab_OrvButton = null!;
    UISprite AbilityTab_UISprite = null!;
    Transform AbilityTabIcon_T = null!;
    Transform NoAbilities_T = null!;
    Transform ClassGrid_T = null!;
    UIGrid ClassGrid_UIGrid = null!;
    UIScrollView ClassScroll_UIScrollView = null!;
    Transform ChestGrid_T = null!;
    UIGrid ChestGrid_UIGrid = null!;
    UIScrollView ChestScroll_UIScrollView = null!;
    Transform NoChests_T = null!;
    UIDragScrollView InventoryBg_UIDragScrollView = null!;
    UIScrollView InventoryScroll_UIScrollView = null!;

    /// <summary>
    /// Both lists can be joined without checking Shown, since FillList empties both and fills at
    /// most one.
    /// </summary>
    void HaveSeenList() => InnerScreenInventory.HaveSeen([.. cards.Select(card => card.inventoryItem!), .. chestSlots.Select(slot => slot.data!)]);

    void Show(List list)
    {
        // Comes before ShowLists, which replaces the cards that are to be marked as seen.
        HaveSeenList();
        Shown = list;
        // None stands for no inventory tab. With another type still selected, TickLists would take
        // it for a tap and go straight back to Things.
        InnerScreenInventory_InnerScreenInventory.ShowInvOfType(InventoryType.None, false);
        // Classes, Chests and Abilities are 1, 2 and 3, so their names are looked up at Items + 1,
        // + 2 and + 3. A new list has to fit this numbering.
        InnerScreenInventory_InnerScreenInventory.ShowListName((int)InventoryType.Items + (int)list);
        ShowLists();
    }

    void ShowLists()
    {
        UI.SetTabSelected(Shown == List.Classes, ClassTab_UISprite, ClassTabIcon_T, classTween);
        UI.SetTabSelected(Shown == List.Chests, ChestTab_UISprite, ChestTabIcon_T, chestTween);
        UI.SetTabSelected(Shown == List.Abilities, AbilityTab_UISprite, AbilityTabIcon_T, abilityTween);
        ClassScroll_UIScrollView.Object.SetActive(Shown is List.Classes or List.Abilities);
        ChestScroll_UIScrollView.Object.SetActive(Shown == List.Chests);
        // All lists share one background, so a drag between two slots has to scroll the visible list.
        InventoryBg_UIDragScrollView.ScrollView = Shown switch
        {
            List.Things => InventoryScroll_UIScrollView,
            List.Chests => ChestScroll_UIScrollView,
            _ => ClassScroll_UIScrollView,
        };
        FillList();
    }

    void FillList()
    {
        // Both are emptied whatever comes next; for Things they stay empty, as the inventory shows
        // its own list.
        UIComponents.CleanupOrvCmpList(cards);
        UIComponents.CleanupOrvCmpList(chestSlots);
        if (Shown == List.Classes)
            cards.Fill(PlayerManager.GetAllClassIItems(), ClassGrid_T, ClassGrid_UIGrid, ClassScroll_UIScrollView, null, (a, b) =>
                a.GetEquipInstanceId().CompareTo(b.GetEquipInstanceId())
            );
        else if (Shown == List.Abilities)
            cards.Fill([.. LearntAbilities()], ClassGrid_T, ClassGrid_UIGrid, ClassScroll_UIScrollView, null);
        else if (Shown == List.Chests)
            FillChests();
        // Set on each fill, so the hint also disappears when another list is shown.
        NoAbilities_T.SetActive(Shown == List.Abilities && cards.Count == 0);
    }

    /// <summary>
    /// Drops the abilities for which the hero has no instance. It needs a current class.
    /// </summary>
    static IEnumerable<AbilityInventoryItem> LearntAbilities() =>
        PlayerManager
            .CurrentClassInst!.GetAllAbilityInventoryItems()
            .Where(ability => PlayerManager.CurrentClassInst.GetAbilityInstance(ability.def.id) is not null);

    void FillChests()
    {
        var chests = PlayerManager.GetAllChests();
        NoChests_T.SetActive(chests.Count == 0);
        foreach (var chest in chests)
        {
            var slot = CmpInventorySlot.Spawn(ChestGrid_T);
            slot.SetContent(chest, PlayerManager.CurrentClassInst);
            // The loop variables are new in each pass, so each callback keeps its own slot and
            // chest.
            slot.SetClickCallback(() => Open(slot, chest), SoundFXType.None);
            chestSlots.Add(slot);
        }
        // Arranges the grid once all slots are in it, and then scrolls back to the start.
        ChestGrid_UIGrid.Reposition();
        ChestScroll_UIScrollView.ResetPosition();
    }

    void Open(CmpInventorySlot touched, ChestInst chest)
    {
        // Goes through all slots, so that selecting one also deselects the one before.
        foreach (var slot in chestSlots)
            slot.SetSelected(slot == touched, false, PlayerManager.CurrentClassInst);
        UI.ShowChestDetailsPopup(chest, true);
    }

    void TickLists(float dt)
    {
        // A tab of the inventory was tapped.
        if (Shown != List.Things && InnerScreenInventory_InnerScreenInventory.selectedInventoryType != InventoryType.None)
        {
            // The cards still belong to the list being left; ShowLists empties them.
            HaveSeenList();
            Shown = List.Things;
            ShowLists();
        }
        // The number of chests is polled, as they can come or go while the page is open. With 4
        // slots but 3 chests left, the list is rebuilt.
        if (Shown == List.Chests && chestSlots.Count != PlayerManager.GetChestCount())
            FillList();
        foreach (var slot in chestSlots)
            slot.Tick(dt);
        ClassTabNewIcon_OrvUIAnim.Object.SetActive(PlayerManager.AnyNewClasses());
        ChestTabNewIcon_OrvUIAnim.Object.SetActive(HasNewChests());
    }

    /// <summary>
    /// An unlocked chest counts even when it is no longer new, so the badge stays on while one is
    /// waiting.
    /// </summary>
    static bool HasNewChests() => PlayerManager.GetAllChests().Exists(chest => chest.isNew || chest.CurrentState == ChestState.Unlocked);

    /// <summary>True when there is something new that the player hasn't looked at.</summary>
    public static bool HasNews() => PlayerManager.AnyNewClasses() || HasNewChests() || InnerScreenInventory.HasNewThings();
}
