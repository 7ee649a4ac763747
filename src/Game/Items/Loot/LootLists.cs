/*
 * Turns a sequence of drops into a sorted list in which repeated drops share an entry. Both public
 * methods sum into new objects through the Add overloads, keyed by item id or currency type, and
 * pass the drops they don't merge through as the same objects. Sorted then puts the result in the
 * order of Game.SortLoot.
 */
namespace Emberway;

/// <summary>Prepares loot for lists. The drops themselves aren't changed: some are already in the player's bags.</summary>
public static class LootLists
{
    /// <summary>One entry for each item, each currency and all experience, the best first.</summary>
    public static List<ILootDrop> Merge(IEnumerable<ILootDrop> loot)
    {
        var others = new List<ILootDrop>();
        var items = new Dictionary<int, ItemInst>();
        var money = new Dictionary<CurrencyType, CurrencyLoot>();
        var xp = new XpLoot();
        foreach (var drop in loot)
        {
            // Runs before the item case reads Def for its limit.
            drop.Initialize();
            switch (drop)
            {
                case ItemInst item:
                    // The sum stops at the item's maxQuantity: with a limit of 99, drops of 60 and
                    // 50 become 99. Without a Def there is no limit.
                    Add(items, item, item.count, item.Def?.maxQuantity ?? int.MaxValue);
                    break;
                case CurrencyLoot coins:
                    Add(money, coins);
                    break;
                case XpLoot gained:
                    xp.amount += gained.amount;
                    break;
                default:
                    others.Add(drop);
                    break;
            }
        }
        others.AddRange(items.Values);
        others.AddRange(money.Values);
        // Without any experience, no empty entry is shown.
        if (xp.amount > 0)
            others.Add(xp);
        return Sorted(others);
    }

    /// <summary>One entry for each item, with the number that was found. Money isn't merged.</summary>
    public static List<ILootDrop> CondenseNewLoot(IEnumerable<ILootDrop> loot)
    {
        var others = new List<ILootDrop>();
        var items = new Dictionary<int, ItemInst>();
        foreach (var drop in loot)
        {
            // A count below 1 still stands for one found item, so two drops with count 0 become an
            // entry of 2. No stack limit applies here.
            if (drop is ItemInst item)
                Add(items, item, int.Max(1, item.count), int.MaxValue);
            else
                others.Add(drop);
        }
        foreach (var item in items.Values)
        {
            // The sums are new objects, so they are initialized here before they are sorted; other
            // drops pass through as they came.
            item.Initialize();
            others.Add(item);
        }
        return Sorted(others);
    }

    /// <summary>
    /// A new entry takes over only the id and starts at 0, which leaves the drop's own count
    /// untouched. The limit is applied after each addition.
    /// </summary>
    static void Add(Dictionary<int, ItemInst> items, ItemInst drop, int count, int most)
    {
        if (!items.TryGetValue(drop.itemDefId, out var entry))
            items[drop.itemDefId] = entry = new ItemInst { itemDefId = drop.itemDefId };
        entry.count = int.Min(entry.count + count, most);
    }

    static void Add(Dictionary<CurrencyType, CurrencyLoot> money, CurrencyLoot drop)
    {
        if (!money.TryGetValue(drop.type, out var entry))
            money[drop.type] = entry = new CurrencyLoot { type = drop.type };
        entry.amount += drop.amount;
    }

    /// <summary>Equal entries keep their order.</summary>
    static List<ILootDrop> Sorted(List<ILootDrop> loot) => [.. loot.Order(Comparer<ILootDrop>.Create(Game.SortLoot))];
}
