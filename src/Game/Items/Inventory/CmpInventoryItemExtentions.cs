/*
 * Fills a scrolling list with one card for each thing, in sorted order, and refreshes those cards
 * later. Fill starts afresh: it cleans up the old cards, sorts, spawns, lays out the grid and then
 * rewinds the scroll view. The default sort depends on the current class and treats all things as
 * equal when there is none.
 */
namespace Emberway;

/// <summary>Extensions for lists of cards.</summary>
public static class CmpInventoryItemExtentions
{
    public static void Fill(
        this List<CmpInventoryItem> list,
        List<IInventoryItem> items,
        Transform p,
        UIGrid grid,
        UIScrollView sv,
        UIScrollBar? sb,
        Comparison<IInventoryItem>? customSort = null
    )
    {
        UIComponents.CleanupOrvCmpList(list);
        IInventoryItem[] sorted = [.. items.Order(Comparer<IInventoryItem>.Create(customSort ?? SortInventoryItems))];
        // The caller's own list is put in order too, so a card's index is also the index of its
        // thing in items.
        items.Clear();
        items.AddRange(sorted);
        foreach (var item in items)
        {
            var card = CmpInventoryItem.Spawn(p);
            card.SetContent(item, list.Count);
            list.Add(card);
            // Compares the height of the whole list with the visible area: ten cards of 40 need
            // 400 and scroll in an area of 300.
            card.EnableScrolling(card.Height * items.Count > sv.Panel.ClipArea.Height);
        }
        // The last card sets the cell height for the whole grid, so a list should hold cards of
        // one height.
        grid.CellHeight = list.Count > 0 ? list[^1].Height : 1;
        grid.Reposition();
        sv.ForgetBounds();
        sv.ResetPosition();
        if (sb is not null)
            sb.Value = 0;
        sv.Restrict();
    }

    public static void Refresh(this List<CmpInventoryItem> list)
    {
        foreach (var card in list)
            card.Refresh();
    }

    /// <summary>Sorts equipped things first, in the order of their slots, then those that can be equipped, then by quality.</summary>
    public static int SortInventoryItems(IInventoryItem a, IInventoryItem b)
    {
        if (PlayerManager.CurrentClassInst is not { } current)
            return 0;
        var (aWorn, bWorn) = (a.IsEquipped(current), b.IsEquipped(current));
        if (aWorn != bWorn)
            return aWorn ? -1 : 1;
        if (aWorn && a is not CharacterClassDef && current.GetEquipSlotIndex(a).CompareTo(current.GetEquipSlotIndex(b)) is not 0 and var slots)
            return slots;
        var (aFits, bFits) = (a.CanEquip(current, out _), b.CanEquip(current, out _));
        if (aFits != bFits)
            return aFits ? -1 : 1;
        // The operands are swapped from here on, so higher rarity and then higher level come
        // first. A result of 0 passes on to the next criterion.
        if (b.GetRarity().CompareTo(a.GetRarity()) is not 0 and var rarity)
            return rarity;
        if (b.GetBaseLevel(current).CompareTo(a.GetBaseLevel(current)) is not 0 and var level)
            return level;
        return a.GetMerchantDefId().CompareTo(b.GetMerchantDefId());
    }
}
