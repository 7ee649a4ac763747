/*
 * Empties the lists behind an inventory's pages and wires its slots to one shared callback. The
 * callbacks are set after the slot list has been refilled, since only slots in it at that moment
 * are wired.
 */
namespace Emberway;

/// <summary>The pages of inventories.</summary>
public static partial class UI
{
    public static void ResetPagesAndMiniSelections(List<CmpPage> invPages, List<CmpMiniSelection> miniSelections, List<CmpInventorySlot> totalInvSlots)
    {
        UIComponents.CleanupOrvCmpList(invPages);
        UIComponents.CleanupOrvCmpList(miniSelections);
        totalInvSlots.Clear();
    }

    /// <param name="callback">Gets the slot's index, whether to be silent, and that a finger did it.</param>
    public static void SetPagesCallBacks(List<CmpInventorySlot> totalInvSlots, Action<int, bool, bool> callback, Action? longPushcallback)
    {
        foreach (var (index, slot) in totalInvSlots.Index())
        {
            // The index is the place in the whole list, so reordering or removing slots later
            // calls for wiring them again.
            slot.index = index;
            slot.SetClickCallback(() => callback(index, false, true), SoundFXType.None);
            slot.SetLongPressCallback(longPushcallback is null ? null : () =>
            {
                // Reports the slot just as a click does before the long-press action runs, because
                // that action gets no index.
                callback(index, false, true);
                longPushcallback();
            });
        }
    }
}
