/*
 * Shows the player's lures in pages of slots, with one lure picked out in detail and a button to
 * equip it. SetContent clears what an earlier call built, then creates the detail slot, the pages
 * and the page dots, and selects the equipped lure. Taps come back through the static instance to
 * Select, which copies the lure into _equipSlot. That slot holds the current selection: CanEquip,
 * RefreshEquip and EquipSelected read the lure from it and not from the grid.
 */
namespace Emberway;

/// <summary>The player's lures with their descriptions. One lure is always equipped.</summary>
public sealed class PopupLureInventory : UIWindow
{
    const int ROWS_PER_PAGE = 3;
    const int LURES_PER_ROW = 5;
    /// <summary>
    /// 3 rows of 5 make 15 slots a page.
    /// </summary>
    const int LURES_PER_PAGE = ROWS_PER_PAGE * LURES_PER_ROW;

    /// <summary>The open window. The slots report their taps to it.</summary>
    public static PopupLureInventory? instance;

    OrvButton EquipButton_OrvButton = null!;
    OrvLabel EquipButtonLBL_OrvLabel = null!;
    OrvButton DoneButton_OrvButton = null!;
    UILabel LureNameLBL_UILabel = null!;
    OrvLabel LureNameLBL_OrvLabel = null!;
    UILabel LureDescLBL_UILabel = null!;
    UILabel LureRequirementLBL_UILabel = null!;
    Transform SelectedLureContainer_T = null!;
    UIGrid LurePagesGrid_UIGrid = null!;
    UICenterOnChild LurePagesGrid_UICenterOnChild = null!;
    UIGrid LureMiniSelectionGrid_UIGrid = null!;
    UILabel LurePageCount_UILabel = null!;

    readonly List<CmpLureInventoryPage> _inventoryPages = [];
    readonly List<CmpLureInventorySlot> _inventorySlots = [];
    readonly List<CmpMiniSelection> pageMiniSelections = [];
    /// <summary>
    /// The large display slot, whose Lure is the current selection. It is null before SetContent
    /// and after CleanupComponents.
    /// </summary>
    CmpLureInventorySlot? _equipSlot;
    int _selectedPage;

    /// <summary>The lure that is selected on opening makes no sound.</summary>
    bool silent;

    /// <summary>
    /// Read anew on each use, so a replaced anglerData object is picked up.
    /// </summary>
    static AnglerData Angler => FishingManager.anglerData;

    protected override void OnMade()
    {
        instance = this;
        transInPos = transOutPos = UIPosition.BottomCenter;
        EquipButton_OrvButton.Subscribe(EquipSelected, SoundFXType.None);
        DoneButton_OrvButton.Subscribe(Close, SoundFXType.UiClickPositive);
        LurePagesGrid_UICenterOnChild.Centered += page =>
        {
            // FindIndex gives -1 for an object that isn't one of the pages; Max turns that into
            // the first page.
            _selectedPage = int.Max(_inventoryPages.FindIndex(each => each.gameObject == page), 0);
            UpdatePageCount();
        };
    }

    public override void SetContent(UIRequest request)
    {
        // The window can be filled again while it is open; without this the old pages would stay
        // beside the new ones.
        CleanupComponents();
        Angler.RefreshLureInstances();
        _equipSlot = CmpLureInventorySlot.Spawn(SelectedLureContainer_T);
        _equipSlot.DesignateDisplay();
        var lures = Angler.lureInstances;
        // The test for 0 makes one page of empty slots even without lures. 15 lures give one page,
        // 16 give two.
        for (var first = 0; first == 0 || first < lures.Count; first += LURES_PER_PAGE)
        {
            var page = CmpLureInventoryPage.Spawn(LurePagesGrid_UIGrid.Transform);
            // Row 1 of the second page starts at lure 15 + 1 * 5 = 20.
            _inventorySlots.AddRange(page.SetContent(Enumerable.Range(0, ROWS_PER_PAGE).Select(row => Row(lures, first + row * LURES_PER_ROW))));
            _inventoryPages.Add(page);
        }
        LurePagesGrid_UIGrid.Reposition();
        // A single page gets no dots.
        CmpMiniSelection.Populate(pageMiniSelections, LureMiniSelectionGrid_UIGrid, _inventoryPages.Count > 1 ? _inventoryPages.Count : 0);
        _selectedPage = 0;
        UpdatePageCount();
        silent = true;
        // Exists is used for its side effect and stops at the first slot that returns true. The
        // flag around it is read in Select and must be cleared again, or later taps would be mute.
        _inventorySlots.Exists(slot => slot.SetSelectedIfDef(Angler.equippedLureId));
        silent = false;
    }

    void UpdatePageCount()
    {
        // Counts slots, not lures: the second of three pages shows 30/45, however many slots are
        // filled.
        LurePageCount_UILabel.Text = $"{(_selectedPage + 1) * LURES_PER_PAGE}/{_inventoryPages.Count * LURES_PER_PAGE}";
        foreach (var dot in pageMiniSelections)
            dot.SetSelected(dot.index == _selectedPage);
    }

    /// <summary>
    /// Pads with null past the end of the list: with 7 lures, the row from 5 holds two lures and
    /// three nulls.
    /// </summary>
    static LureInstance?[] Row(List<LureInstance> lures, int first) =>
        [.. Enumerable.Range(first, LURES_PER_ROW).Select(index => lures.ElementAtOrDefault(index))];

    /// <summary>Called when a slot is tapped. The second tap on a lure equips it.</summary>
    public void Select(CmpLureInventorySlot slot)
    {
        if (!silent)
            Audio.PlaySound(SoundFXType.UiSelectItem);
        // EquipSelected checks CanEquip itself, so a second tap on a lure that can't be equipped
        // does nothing.
        if (Show(slot))
            EquipSelected();
    }

    /// <summary>Returns true when the lure was already shown.</summary>
    bool Show(CmpLureInventorySlot chosen)
    {
        var again = false;
        // The |= operator doesn't short-circuit, so the loop also deselects the slots after a
        // match.
        foreach (var slot in _inventorySlots)
            again |= slot.SetSelected(slot == chosen);
        // The chosen slot must hold a lure; an empty one mustn't be passed here.
        var lure = chosen.Lure!;
        _equipSlot!.SetContent(lure);
        LureNameLBL_UILabel.Text = lure.lureDef.Name();
        LureNameLBL_OrvLabel.Color = (lure.lureDef.ItemDef?.rarity ?? Rarity.None).GetRarityColorType();
        LureDescLBL_UILabel.Text = lure.lureDef.Description();
        LureRequirementLBL_UILabel.Text = lure.lureDef.Requirement();
        RefreshEquip();
        return again;
    }

    bool CanEquip => _equipSlot?.Lure is { IsEquipped: false } lure && lure.IsEquipable();

    void RefreshEquip()
    {
        EquipButton_OrvButton.EnableButton(CanEquip);
        EquipButtonLBL_OrvLabel.Stroke = CanEquip ? UILabelStrokeType.DarkGreen : UILabelStrokeType.Gray;
    }

    void EquipSelected()
    {
        if (!CanEquip)
            return;
        Angler.EquipLure(_equipSlot!.Lure!.defId);
        // All slots are refreshed, because the lure equipped before has to lose its mark too.
        foreach (var slot in _inventorySlots)
            slot.RefreshEquipped();
        _equipSlot.PlayEquipEffect();
        RefreshEquip();
        FishingManager.CheckLures();
    }

    public override void Cleanup()
    {
        CleanupComponents();
        base.Cleanup();
    }

    void CleanupComponents()
    {
        _equipSlot?.Destroy();
        _equipSlot = null;
        // The slots are released first, because they are children of the pages.
        UIComponents.CleanupOrvCmpList(_inventorySlots);
        UIComponents.CleanupOrvCmpList(_inventoryPages);
        UIComponents.CleanupOrvCmpList(pageMiniSelections);
    }

    /// <summary>
    /// A static field outlives the window and would keep it reachable.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
