namespace Emberway;

/// <summary>Arranges inventories in pages of rows with five slots, and sells additional rows.</summary>
public sealed partial class Game
{
    const float RowFlashSeconds = 0.2f;

    /// <summary>The pages that have to show a row that is being bought.</summary>
    static List<CmpPage> pagesToRefresh = [];

    /// <param name="boughtRowCallback">Called with the row that the player wants to buy.</param>
    /// <param name="pageBackgroundsByRowCount">The backgrounds of pages, by their number of rows.</param>
    public static void SetInvSlots(
        InvSlotsData invSlotData,
        int numPages,
        int rowsPerPage,
        InvSlotsType slotType,
        Action<int>? boughtRowCallback,
        Action<int, bool, bool> OnInvSelection,
        IReadOnlyDictionary<int, UISprite>? pageBackgroundsByRowCount,
        Action? OnLongInvSelection
    )
    {
        invSlotData.selectedSlot = null;
        UI.ResetPagesAndMiniSelections(invSlotData.currentPages, invSlotData.pageMiniSelections, invSlotData.totalInvSlots);
        for (var index = 0; index < Math.Max(numPages, 1); index++)
        {
            var page = CmpPage.Spawn(invSlotData.pageGrid.Transform);
            page.transform.SiblingIndex = page.index = index;
            invSlotData.currentPages.Add(page);
            FillPage(page, rowsPerPage, slotType, boughtRowCallback, invSlotData.totalInvSlots);
            if (pageBackgroundsByRowCount?.GetValueOrDefault(rowsPerPage) is { } background)
                page.SetBackground(background);
        }
        CmpMiniSelection.Populate(invSlotData.pageMiniSelections, invSlotData.miniSelectionGrid, invSlotData.currentPages.Count);
        RefreshInvSlotData(invSlotData, OnInvSelection, OnLongInvSelection);
        invSlotData.pageGrid.Reposition();
        invSlotData.scrollView.Restrict();
        invSlotData.scrollView.ResetPosition();
    }

    static void FillPage(CmpPage page, int rowCount, InvSlotsType slotType, Action<int>? boughtRowCallback, List<CmpInventorySlot> slots)
    {
        for (var i = 0; i < rowCount; i++)
        {
            var row = CmpInventoryRow.Spawn(page.grid.Transform);
            row.transform.SiblingIndex = i;
            row.SetData(slotType, i + page.index * rowCount, boughtRowCallback);
            CmpInventorySlot.Populate(slots, row.inventorySlots, row.grid.Transform, SLOTS_PER_ROW);
            row.grid.Reposition();
            page.rows.Add(row);
        }
        page.grid.Reposition();
    }

    /// <summary>Updates the existing slots with the current items.</summary>
    public static void RefreshInvSlotData(InvSlotsData invSlotData, Action<int, bool, bool> OnInvSelection, Action? OnLongSelection)
    {
        var (slots, items) = (invSlotData.totalInvSlots, invSlotData.currentItems);
        for (var i = 0; i < slots.Count; i++)
            slots[i].SetContent(items.ElementAtOrDefault(i), PlayerManager.CurrentClassInst);
        foreach (var page in invSlotData.currentPages)
            page.rows.ForEach(row => row.Refresh());
        UI.SetPagesCallBacks(slots, OnInvSelection, OnLongSelection);
        invSlotData.pageCount.Text = $"{items.Count}/{slots.Count}";
    }

    public static void PurchaseGearInventoryRow(int rowIndex, List<CmpPage> pages)
    {
        if (PurchaseGearInventoryRowRequest.inRequest)
            return;
        PurchaseGearInventoryRowRequest.inRequest = true;
        pagesToRefresh = pages;
        ServerManager.SendRequest(
            new PurchaseGearInventoryRowRequest { function = "PlayerService.PurchaseGearInventoryRow", rowIndex = rowIndex },
            OnPurchaseGearInventoryRowCallback,
            _ => PurchaseGearInventoryRowRequest.inRequest = false
        );
    }

    public static void OnPurchaseGearInventoryRowCallback(string jsonData)
    {
        PurchaseGearInventoryRowRequest.inRequest = false;
        if (!ServerManager.GetResponseOfType(jsonData, out PurchaseGearInventoryRowResponse reply) || !reply.success)
            return;
        PlayerManager.SetGearInventoryRowCount(reply.numGearRows);
        PlayerManager.SetGoldAndGemsFromServer((int)reply.goldBalance, (int)reply.gemBalance, true);
        StartCR(PlayInventoryRowUnlockCR(reply.numGearRows - 1));
    }

    /// <summary>Lets the new row flash white.</summary>
    static IEnumerator PlayInventoryRowUnlockCR(int unlockRowIndex)
    {
        var rows = pagesToRefresh.SelectMany(page => page.rows).ToList();
        if (rows.Find(row => row.rowIndex == unlockRowIndex) is { } bought)
        {
            bought.WhiteFlash.Object.SetActive(true);
            yield return Utils.TweenRoutines.Fade(bought.WhiteFlash, 0, 1, RowFlashSeconds);
            yield return Utils.TweenRoutines.Fade(bought.WhiteFlash, 1, 0, RowFlashSeconds);
        }
        foreach (var row in rows)
            row.Refresh();
    }

    // The sort orders of the inventory's lists. Equal items keep their order.

    public static int SortItemsForGearTab(IInventoryItem a, IInventoryItem b) => a.GetCreationUnixTime().CompareTo(b.GetCreationUnixTime());

    public static int SortItems(IInventoryItem a, IInventoryItem b) => WornFirst(a).CompareTo(WornFirst(b));

    public static int SortTools(IInventoryItem a, IInventoryItem b) => a.GetEquipInstanceId().CompareTo(b.GetEquipInstanceId());

    public static int SortToolMods(IInventoryItem a, IInventoryItem b) => SortTools(a, b);

    public static int SortKeyItems(IInventoryItem a, IInventoryItem b) => SortTools(a, b);

    public static int SortAbilities(IInventoryItem a, IInventoryItem b) => SortTools(b, a);

    static int WornFirst(IInventoryItem item) => PlayerManager.CurrentClassInst is { } current && item.IsEquipped(current) ? 0 : 1;
}
