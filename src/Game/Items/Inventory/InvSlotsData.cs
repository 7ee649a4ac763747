namespace Emberway;

/// <summary>An inventory with pages: its content, the selected slot and the visible page.</summary>
public sealed class InvSlotsData
{
    const float Jump = 100000000;

    public readonly List<CmpPage> currentPages = [];
    public readonly List<CmpMiniSelection> pageMiniSelections = [];

    /// <summary>The slots of all pages, in reading order.</summary>
    public readonly List<CmpInventorySlot> totalInvSlots = [];

    public List<IInventoryItem> currentItems = [];
    public CmpInventorySlot? selectedSlot;
    public readonly UIScrollView scrollView;
    public readonly UICenterOnChild? pageCenterOnChild;
    public readonly UILabel pageCount;
    public readonly UIGrid pageGrid;
    public readonly UIGrid miniSelectionGrid;
    public readonly float originalSpringStrength;
    public int currentPageIndex;
    public int invSlotSelectionIndex;
    public readonly int rowsPerPage;
    public readonly int slotsPerRow;
    public bool slotClickingDisabled;

    public event Action<CmpInventorySlot>? OnSlotSelection;

    public InvSlotsData(
        UIScrollView scrollView,
        UILabel pageCount,
        UIGrid pageGrid,
        UIGrid miniSelectionGrid,
        UICenterOnChild? pageCenterOnChild,
        int rowsPerPage,
        int slotsPerRow,
        Action<CmpInventorySlot>? onSlotSelection
    )
    {
        (this.scrollView, this.pageCount, this.pageGrid, this.miniSelectionGrid) = (scrollView, pageCount, pageGrid, miniSelectionGrid);
        (this.pageCenterOnChild, this.rowsPerPage, this.slotsPerRow) = (pageCenterOnChild, rowsPerPage, slotsPerRow);
        originalSpringStrength = pageCenterOnChild?.SpringStrength ?? 0;
        OnSlotSelection += onSlotSelection;
    }

    /// <summary>Called by the slots when they are tapped.</summary>
    public void OnSelection(int invSlotIndex, bool surpressSound, bool realClick)
    {
        if (slotClickingDisabled || totalInvSlots.Count == 0)
            return;
        invSlotSelectionIndex = Math.Clamp(invSlotIndex, 0, totalInvSlots.Count - 1);
        ResetSlotSelections();
        selectedSlot = totalInvSlots[invSlotSelectionIndex];
        selectedSlot.SetSelected(true, surpressSound, PlayerManager.CurrentClassInst);
        OnSlotSelection?.Invoke(selectedSlot);
    }

    public void ResetSlotSelections()
    {
        foreach (var slot in totalInvSlots)
            slot.SetSelected(active: false, surpressSound: false, null);
        selectedSlot = null;
    }

    /// <summary>Selects the same slot again after a refresh, without a sound.</summary>
    public void ReselectCurrent() => OnSelection(invSlotSelectionIndex, surpressSound: true, realClick: false);

    /// <summary>When things were removed, selects the last remaining slot.</summary>
    public void ReselectViableData()
    {
        OnSelection(Math.Min(invSlotSelectionIndex, currentItems.Count - 1), surpressSound: true, realClick: false);
        CenterOnSelectedSlotsPage();
    }

    /// <summary>Enough pages for the rows that the player owns, the rows that can be bought, and all items beyond them.</summary>
    public int BagPages() =>
        int.Max(
            DefManager.GetNumGearInventoryPages(rowsPerPage),
            Pages(int.Max(DefManager.globalPlayerDataFile.gearInventoryRows.Length, Pages(currentItems.Count, slotsPerRow)), rowsPerPage)
        );

    public static int Pages(int count, int each) => (count + each - 1) / each;

    public CmpInventorySlot? GetLastSlotWithData()
    {
        var empty = totalInvSlots.FindIndex(slot => slot.data is null);
        return totalInvSlots.ElementAtOrDefault(empty < 0 ? totalInvSlots.Count - 1 : Math.Max(empty - 1, 0));
    }

    public void SelectAndCenterOnLast()
    {
        if (GetLastSlotWithData() is not { } last)
            return;
        OnSelection(last.index, surpressSound: false, realClick: false);
        CenterOnSelectedSlotsPage();
    }

    public void CenterOnSelectedSlotsPage() => CenterOn(PageOf(invSlotSelectionIndex));

    int PageOf(int slotIndex) => UI.GetSlotPageIndex(slotIndex, rowsPerPage, slotsPerRow);

    public bool IsOnVisiblePage(CmpInventorySlot slot) => PageOf(slot.index) == currentPageIndex;

    /// <summary>Shows the page at once, without scrolling.</summary>
    public void InstaCenterOnPage(int index)
    {
        if (pageCenterOnChild is not null)
            pageCenterOnChild.SpringStrength = Jump;
        CenterOn(index);
    }

    void CenterOn(int page)
    {
        if (currentPages.Count > 0)
            pageCenterOnChild?.CenterOn(currentPages[Math.Clamp(page, 0, currentPages.Count - 1)].transform);
    }

    /// <summary>Called at the end of a swipe.</summary>
    public void OnCenterPage(SceneObject? centeredObject)
    {
        currentPageIndex = centeredObject?.Transform.SiblingIndex ?? currentPageIndex;
        foreach (var dot in pageMiniSelections)
            dot.SetSelected(dot.index == currentPageIndex);
        miniSelectionGrid.Reposition();
        if (pageCenterOnChild is not null)
            pageCenterOnChild.SpringStrength = originalSpringStrength;
    }

    /// <summary>Called for long presses.</summary>
    public void OnClickInvDetails() => ShowDetailsForItem(selectedSlot?.data);

    public static void ShowDetailsForItem(IInventoryItem? item)
    {
        if (item is GearInstance gear)
            UI.ShowGearDetailsPopup(gear, PlayerManager.CurrentClassInst, showSell: false, showReroll: false, showUpgrade: false, showBuyButton: false, null);
        else if (item is ItemInst stack)
            UI.ShowItemDetailsPopup(PlayerManager.CurrentClassInst, stack, showSell: false, showUse: false);
        else if (item is ChestInst chest)
            UI.ShowChestDetailsPopup(chest, false);
    }
}
