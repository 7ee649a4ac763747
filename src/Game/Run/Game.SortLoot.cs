/*
 * Compares loot for lists and for droplets. SortLoot separates the kinds first and then hands two
 * of a kind to their own comparer. Gear, items and chests share BestFirst, while SortLootDroplets
 * ranks by rarity before it falls back on SortLoot.
 */
namespace Emberway;

/// <summary>The order in which loot is listed: by kind, and the best of each kind first.</summary>
public sealed partial class Game
{
    /// <summary>
    /// The first arm catches differing kinds, so the typed arms only settle ties within a kind. A
    /// pair that fits none of them counts as equal.
    /// </summary>
    public static int SortLoot(ILootDrop a, ILootDrop b) => (a, b) switch
    {
        _ when a.GetLootDropType() != b.GetLootDropType() => a.GetLootDropType().CompareTo(b.GetLootDropType()),
        (CurrencyLoot first, CurrencyLoot second) => SortCurrencyLoot(first, second),
        (GearInstance first, GearInstance second) => SortGearLoot(first, second),
        (ItemInst first, ItemInst second) => SortItemLoot(first, second),
        (ChestInst first, ChestInst second) => SortChestLoot(first, second),
        (KeyItemInst first, KeyItemInst second) => SortKeyItems(first, second),
        (ToolInst first, ToolInst second) => SortTools(first, second),
        _ => 0,
    };

    /// <summary>
    /// The operands are swapped to get a descending order: the higher type first, then the larger
    /// amount, so 50 comes before 20 of the same type.
    /// </summary>
    public static int SortCurrencyLoot(CurrencyLoot a, CurrencyLoot b) => (b.type, b.amount).CompareTo((a.type, a.amount));

    public static int SortGearLoot(GearInstance a, GearInstance b) => BestFirst(a, a.level, b, b.level);

    public static int SortItemLoot(ItemInst a, ItemInst b) => BestFirst(a, a.count, b, b.count);

    public static int SortChestLoot(ChestInst a, ChestInst b) => BestFirst(a, a.level, b, b.level);

    /// <summary>
    /// Rarity outweighs the amount: a higher rarity at level 1 comes before a lower one at level 9.
    /// Names settle a full tie, ascending in the player's culture.
    /// </summary>
    static int BestFirst(ILootDrop a, int amountA, ILootDrop b, int amountB)
    {
        var better = (b.GetLootDropRarity(), amountB).CompareTo((a.GetLootDropRarity(), amountA));
        return better != 0 ? better : string.Compare(a.GetLootDropName(), b.GetLootDropName(), StringComparison.CurrentCulture);
    }

    /// <summary>Only gear and chests have a rank among droplets.</summary>
    public static int GetLootDropRarity(ILootDrop? lootDrop) => lootDrop is GearInstance or ChestInst ? (int)lootDrop.GetLootDropRarity() : -1;

    /// <summary>
    /// Loot without a rank, or none at all, counts as -1 and goes last. SortLoot needs two drops,
    /// so a tie with an empty droplet stays 0.
    /// </summary>
    public static int SortLootDroplets(LootDroplet a, LootDroplet b)
    {
        var better = GetLootDropRarity(b.lootDrop).CompareTo(GetLootDropRarity(a.lootDrop));
        return better != 0 || a.lootDrop is null || b.lootDrop is null ? better : SortLoot(a.lootDrop, b.lootDrop);
    }
}
