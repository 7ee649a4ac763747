/*
 * Builds and refreshes the small marks for the equip positions of one type. Fill cleans up the old
 * marks first, and stops there when the current class has fewer than two such positions or when
 * there is no current class.
 */
namespace Emberway;

public static class CmpMiniEquipExtentions
{
    /// <summary>Creates one mark for each position of that type; a single position needs none.</summary>
    public static void Fill(this List<CmpMiniEquipSlot> list, UIGrid grid, Transform parent, EquipSlotType slotType)
    {
        UIComponents.CleanupOrvCmpList(list);
        var slots = PlayerManager.CurrentClassInst?.GetEquipSlotsOfType(slotType) ?? [];
        if (slots.Length <= 1)
            return;
        foreach (var slot in slots)
        {
            var mark = CmpMiniEquipSlot.Spawn(parent);
            mark.SetContent(slot);
            list.Add(mark);
        }
        grid.Reposition();
    }

    public static void Refresh(this List<CmpMiniEquipSlot> list)
    {
        foreach (var mark in list)
            mark.Refresh();
    }
}
