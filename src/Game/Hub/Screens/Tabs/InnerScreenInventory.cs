namespace Emberway;

/// <summary>What the player owns of one kind at a time, as cards that wear, raise and sell it, below the hero in numbers.</summary>
public sealed partial class InnerScreenInventory : UIInnerScreen
{
    const int FlashingCards = 5;
    const float FlashDelay = 0.05f;

    readonly List<CmpInventoryItem> cmpInventoryItems = [];
    readonly List<CmpMiniEquipSlot> _cmpMiniEquipSlots = [];
    CmpCharacterStats characterStats = null!;
    bool _defaultedToWeapons;

    Transform StatContainer_T = null!;
    UILabel InvSpaceVal_UILabel = null!;
    Transform InvSpace_T = null!;
    Transform NothingHere_T = null!;
    (int, int) spaceShown;
    Transform MiniEquipSlotGrid_T = null!;
    UIGrid MiniEquipSlotGrid_UIGrid = null!;
    Transform InventoryGrid_T = null!;
    UIGrid InventoryGrid_UIGrid = null!;
    UIScrollView InventoryScroll_UIScrollView = null!;
    UIScrollBar InventoryScrollBar_UIScrollBar = null!;

    public InventoryType selectedInventoryType = InventoryType.None;

    /// <summary>None until a screen has made one.</summary>
    public static InnerScreenInventory? instance;

    protected override void OnMade()
    {
        MakeTabs();
        characterStats = CmpCharacterStats.Spawn(StatContainer_T, false, true);
        instance = this;
    }

    public override void Init()
    {
        base.Init();
        Game.ToggleDisplayPlayer(true);
        PlayerManager.SetDisplayDataFromClass(PlayerManager.CurrentCharacterClass);
        Game.displayPlayer.SetDisplayData(PlayerManager.displayData, "FrontIdle", 1, false);
        if (!_defaultedToWeapons)
            ShowInvOfType(InventoryType.Weapons, false);
        _defaultedToWeapons = true;
        RefreshUI(true);
        initialized = true;
    }

    /// <summary>Touching the tab that is open lets its first cards flash.</summary>
    public void ShowInvOfType(InventoryType inventoryType, bool forced)
    {
        if (inventoryType != selectedInventoryType || forced)
        {
            selectedInventoryType = inventoryType;
            ShowTabs();
            _cmpMiniEquipSlots.Fill(MiniEquipSlotGrid_UIGrid, MiniEquipSlotGrid_T, SlotOf(inventoryType));
            cmpInventoryItems.Fill(Listed(inventoryType), InventoryGrid_T, InventoryGrid_UIGrid, InventoryScroll_UIScrollView, InventoryScrollBar_UIScrollBar);
            InvSpace_T.SetActive(_cmpMiniEquipSlots.Count == 0);
            NothingHere_T.SetActive(inventoryType != InventoryType.None && cmpInventoryItems.Count == 0);
        }
        FlashCurrentItems();
    }

    /// <summary>Hair is no helmet to be sold.</summary>
    static List<IInventoryItem> Listed(InventoryType type) =>
        PlayerManager.GetInventoryForType(type, PlayerManager.CurrentClassInst).FindAll(thing => thing is not GearInstance { gearDefId: GearDef.HAIR_ID });

    void FlashCurrentItems()
    {
        for (var i = 0; i < Math.Min(FlashingCards, cmpInventoryItems.Count); i++)
        {
            var (card, thing) = (cmpInventoryItems[i], cmpInventoryItems[i].inventoryItem);
            Game.DelayedFunction(() => Flash(card, thing), i * FlashDelay);
        }
    }

    /// <summary>By then the card may serve something else.</summary>
    static void Flash(CmpInventoryItem card, IInventoryItem? thing)
    {
        if (card.inventoryItem != thing || !card.gameObject.ActiveInTree)
            return;
        card.quickFlashOnRefresh = true;
        card.Refresh();
    }

    /// <param name="recreateItemList">A thing has come or gone. The list stays where it was scrolled to.</param>
    public void RefreshUI(bool recreateItemList)
    {
        if (recreateItemList)
        {
            var scrolled = InventoryScrollBar_UIScrollBar.Value;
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
        var (count, room) = (PlayerManager.GetGearCount(), PlayerManager.MaxGearInventorySpace());
        if ((count, room) == spaceShown)
            return;
        spaceShown = (count, room);
        InvSpaceVal_UILabel.Text = $"{count}/{room}";
    }

    /// <summary>For whoever points at something in the list.</summary>
    public CmpInventoryItem? GetComponentForInventoryItem(IInventoryItem item) => cmpInventoryItems.Find(card => card.inventoryItem == item);
}
