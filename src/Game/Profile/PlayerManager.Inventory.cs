/*
 * Works out how much room the bags have and builds the lists that show what the player owns. One
 * GetInventoryForType gives the plain contents of a store, the other gives sorted lists for the
 * tabs, with chests among the gear and hidden items left out. Each call builds a new list, so
 * changing a list doesn't change the stores behind it.
 */
namespace Emberway;

public static partial class PlayerManager
{
    const int PlacesPerRow = 5;

    static int _gearInventoryRows;

    /// <summary>
    /// Limited on reading by the length of the row table, so a larger stored count gives no more
    /// room than the table has rows.
    /// </summary>
    public static int NumGearInventoryRows => Math.Min(_gearInventoryRows, DefManager.globalPlayerDataFile.gearInventoryRows.Length);

    public static void SetGearInventoryRowCount(int newRowCount) => _gearInventoryRows = newRowCount;

    public static int MaxGearInventorySpace() =>
        NumGearInventoryRows * PlacesPerRow + (int)(keyItems.BestItemInCategory(KeyItemCategory.InvExpansion)?.Def?.value ?? 0);

    /// <summary>Each chest takes a place too.</summary>
    public static bool HasEnoughRoomForNewGear(int numNewGear) => MaxGearInventorySpace() >= numNewGear + GetGearCount() + GetChestCount();

    public static List<IInventoryItem> GetInventoryForType(InventoryType type, CharacterClassInst? character) => type switch
    {
        InventoryType.Weapons => GetGearInventoryOfType(GearType.Weapon),
        InventoryType.Armor => GetGearInventoryOfType(GearType.Armor),
        InventoryType.Helmets => GetGearInventoryOfType(GearType.Helmet),
        InventoryType.Accessories => GetGearInventoryOfType(GearType.Accessory),
        InventoryType.Tools => [.. _toolInstances.Values],
        InventoryType.Items => [.. _itemInstances.Values],
        _ => [],
    };

    public static List<IInventoryItem> GetGearInventoryOfType(GearType type) => [.. _gearInstances.Values.Where(gear => gear.GearDef.type == type)];

    /// <summary>
    /// Only the abilities depend on the character, and without one that list is empty.
    /// </summary>
    public static List<IInventoryItem> GetInventoryForType(InvSlotsType type, CharacterClassInst? character) => type switch
    {
        InvSlotsType.Gear => GetCurrentInventoryGear(),
        InvSlotsType.Items => GetCurrentItemInventory(),
        InvSlotsType.Abilities => GetAbilityInventory(character),
        InvSlotsType.Tools => GetCurrentTools(),
        _ => [],
    };

    public static List<IInventoryItem> GetCurrentInventoryGear() => Sorted([.. _gearInstances.Values, .. _chestsByInstId.Values], Game.SortItemsForGearTab);

    public static List<IInventoryItem> GetCurrentItemInventory() => Sorted(_itemInstances.Values.Where(item => item.Def is { showInInventory: true }), Game.SortItems);

    public static List<IInventoryItem> GetAbilityInventory(CharacterClassInst? character) => Sorted(character?.GetAllAbilityInventoryItems() ?? [], Game.SortAbilities);

    public static List<IInventoryItem> GetCurrentTools() => Sorted(_toolInstances.Values, Game.SortTools);

    /// <summary>Whether a list holds something the player hasn't looked at, for the badge on its tab.</summary>
    public static bool AnyNewItemsInInventoryType(InvSlotsType type) =>
        CurrentClassInst is { } current && GetInventoryForType(type, current).Exists(item => item.DO_NOT_USE_IsNew(current));

    /// <summary>
    /// Gear and items count as equipped when another class wears them too, gear only if that class
    /// was played or is the current one. Other kinds are checked against the current class alone.
    /// </summary>
    public static bool IsInventoryItemCurrentlyEquipped(IInventoryItem? item) => item switch
    {
        null => false,
        GearInstance gear => IsGearCurrentlyEquipped(gear),
        ItemInst stack => IsItemCurrentlyEquipped(stack),
        _ => CurrentClassInst is { } current && item.IsEquipped(current),
    };

    /// <summary>
    /// OrderBy is stable, so entries that compare as equal keep the order of their store.
    /// </summary>
    static List<IInventoryItem> Sorted(IEnumerable<IInventoryItem> items, Comparison<IInventoryItem> order) => [.. items.OrderBy(item => item, Comparer<IInventoryItem>.Create(order))];
}
