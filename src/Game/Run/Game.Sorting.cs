/*
 * Comparers for the inventory's lists, by creation time, by equip id or by whether the item is
 * worn.
 */
namespace Emberway;

/// <summary>The orders of the inventory's lists. Equals keep the order they came in.</summary>
public sealed partial class Game
{
    /// <summary>
    /// Oldest first.
    /// </summary>
    public static int SortItemsForGearTab(IInventoryItem a, IInventoryItem b) => a.GetCreationUnixTime().CompareTo(b.GetCreationUnixTime());

    public static int SortItems(IInventoryItem a, IInventoryItem b) => WornFirst(a).CompareTo(WornFirst(b));

    public static int SortTools(IInventoryItem a, IInventoryItem b) => a.GetEquipInstanceId().CompareTo(b.GetEquipInstanceId());

    public static int SortToolMods(IInventoryItem a, IInventoryItem b) => SortTools(a, b);

    public static int SortKeyItems(IInventoryItem a, IInventoryItem b) => SortTools(a, b);

    /// <summary>
    /// The swapped arguments turn the order round: the highest id comes first.
    /// </summary>
    public static int SortAbilities(IInventoryItem a, IInventoryItem b) => SortTools(b, a);

    /// <summary>
    /// Without a current class each item gets 1, so SortItems treats them all as equal.
    /// </summary>
    static int WornFirst(IInventoryItem item) => PlayerManager.CurrentClassInst is { } current && item.IsEquipped(current) ? 0 : 1;
}
