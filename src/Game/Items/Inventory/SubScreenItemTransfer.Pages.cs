namespace Emberway;

/// <summary>The upper and the lower half, with one selected slot between them.</summary>
public sealed partial class SubScreenItemTransfer
{
    const int FOUND_ROWS_PER_PAGE = 1;
    const int ROWS_PER_PAGE = 2;

    UIScrollView FoundScroll_UIScrollView = null!;
    UIGrid FoundPages_UIGrid = null!;
    UICenterOnChild FoundPages_UICenterOnChild = null!;
    UIGrid FoundDots_UIGrid = null!;
    UILabel FoundCount_UILabel = null!;
    UIScrollView InvScroll_UIScrollView = null!;
    UIGrid InvPages_UIGrid = null!;
    UICenterOnChild InvPages_UICenterOnChild = null!;
    UIGrid InvDots_UIGrid = null!;
    UILabel InvCount_UILabel = null!;
    OrvLabel InvCount_OrvLabel = null!;
    UISprite OneRowPage_UISprite = null!;
    UISprite TwoRowPage_UISprite = null!;

    InvSlotsData foundSlotData = null!;
    InvSlotsData invSlotData = null!;
    Dictionary<int, UISprite> _pageBackgroundsByRowCount = [];
    CmpInventorySlot? currentSelectedSlot;
    bool foundSlotClicked;
    double _lastLootClickTime;
    (int Used, int Room)? roomShown;

    void MakePages()
    {
        foundSlotData = new(
            FoundScroll_UIScrollView,
            FoundCount_UILabel,
            FoundPages_UIGrid,
            FoundDots_UIGrid,
            FoundPages_UICenterOnChild,
            FOUND_ROWS_PER_PAGE,
            Game.SLOTS_PER_ROW,
            OnFoundSelection
        );
        invSlotData = new(
            InvScroll_UIScrollView,
            InvCount_UILabel,
            InvPages_UIGrid,
            InvDots_UIGrid,
            InvPages_UICenterOnChild,
            ROWS_PER_PAGE,
            Game.SLOTS_PER_ROW,
            OnInvSelection
        );
        FoundPages_UICenterOnChild.Centered += foundSlotData.OnCenterPage;
        InvPages_UICenterOnChild.Centered += invSlotData.OnCenterPage;
        _pageBackgroundsByRowCount = new() { [FOUND_ROWS_PER_PAGE] = OneRowPage_UISprite, [ROWS_PER_PAGE] = TwoRowPage_UISprite };
    }

    void BuildLootScroll(bool refresh)
    {
        foundSlotData.currentItems = [.. unclaimedLoot.OfType<IInventoryItem>()];
        if (refresh)
            Game.RefreshInvSlotData(foundSlotData, ClickedFound, ShowDetails);
        else
            Game.SetInvSlots(
                foundSlotData,
                InvSlotsData.Pages(foundSlotData.currentItems.Count, Game.SLOTS_PER_ROW),
                FOUND_ROWS_PER_PAGE,
                InvSlotsType.Other,
                null,
                ClickedFound,
                _pageBackgroundsByRowCount,
                ShowDetails
            );
        FoundCount_UILabel.Text = $"{foundSlotData.currentItems.Count}";
    }

    void SetPlayerGearSlots(bool refresh)
    {
        var owned = PlayerManager.GetCurrentInventoryGear().Where(thing => thing is not GearInstance { gearDefId: GearDef.HAIR_ID });
        invSlotData.currentItems = [.. owned, .. claimedLoot.OfType<IInventoryItem>()];
        if (refresh)
            Game.RefreshInvSlotData(invSlotData, invSlotData.OnSelection, ShowDetails);
        else
            Game.SetInvSlots(
                invSlotData,
                invSlotData.BagPages(),
                ROWS_PER_PAGE,
                InvSlotsType.Gear,
                PurchaseGearInventoryRowClicked,
                invSlotData.OnSelection,
                _pageBackgroundsByRowCount,
                ShowDetails
            );
        roomShown = null;
        ShowRoom();
    }

    /// <summary>Counts only the rows that the player owns, not those that can be bought.</summary>
    void ShowRoom()
    {
        var (used, room) = (invSlotData.currentItems.Count, PlayerManager.MaxGearInventorySpace());
        if (roomShown == (used, room))
            return;
        roomShown = (used, room);
        InvCount_UILabel.Text = $"{used}/{room}";
        InvCount_OrvLabel.Color = used < room ? UILabelColorType.Green : UILabelColorType.Red;
    }

    /// <summary>A double click on a piece of loot takes it.</summary>
    void ClickedFound(int index, bool surpressSound, bool realClick)
    {
        var (before, since) = (currentSelectedSlot, Clock.Time - _lastLootClickTime);
        foundSlotData.OnSelection(index, surpressSound, realClick);
        _lastLootClickTime = Clock.Time;
        if (before != currentSelectedSlot || since > UI.CurrentSettings!.doubleClickTime)
            return;
        _lastLootClickTime = double.NegativeInfinity;
        OnTakeClick();
    }

    void OnFoundSelection(CmpInventorySlot slot)
    {
        (currentSelectedSlot, foundSlotClicked) = (slot, true);
        invSlotData.ResetSlotSelections();
    }

    void OnInvSelection(CmpInventorySlot slot)
    {
        (currentSelectedSlot, foundSlotClicked) = (slot, false);
        foundSlotData.ResetSlotSelections();
    }

    void ShowDetails()
    {
        if (CanTrade)
            InvSlotsData.ShowDetailsForItem(currentSelectedSlot?.data);
    }

    void PurchaseGearInventoryRowClicked(int rowIndex)
    {
        if (claiming || DefManager.GetGearInventoryRowDef(rowIndex) is not { } row)
            return;
        if (row.currencyType == CurrencyType.Gem && PlayerManager.Gems < row.cost)
            UI.ShowNotEnoughGems(false);
        else if (row.currencyType == CurrencyType.Gold && PlayerManager.Gold < row.cost)
            UI.ShowNotEnoughGoldPopup(
                "PurchaseGearRowInnerItemTransfer",
                row.cost,
                () => PurchaseGearInventoryRowClicked(rowIndex),
                () => UI.ShowNotEnoughGems(false)
            );
        else
            Game.PurchaseGearInventoryRow(rowIndex, invSlotData.currentPages);
    }
}
