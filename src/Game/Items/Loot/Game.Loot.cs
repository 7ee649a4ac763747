namespace Emberway;

/// <summary>What things on the road leave behind.</summary>
public sealed partial class Game
{
    /// <summary>Waits to be turned into drops.</summary>
    public static readonly List<Item> currentRewards = [];

    /// <summary>Raised with what has burst out, where, and for which area.</summary>
    public static event Action<Item[], Vector3, int>? LootBurst;

    public static void ProcessLootDrops(Vector3 spawnPosition, int areaId, bool ignoreLevelOffset, bool fromLevelUp)
    {
        var items = currentRewards.ToArray();
        currentRewards.Clear();
        LootBurst?.Invoke(items, spawnPosition, areaId);
    }

    public static void CheckServerForSpecificDrop(Vector3 spawnPosition, Item item, bool instaGrab, bool forceShow) { }

    public static void AddItemAtOnce(int itemId, int count) =>
        PlayerManager.AddItems(new ItemInst { itemDefId = itemId, count = count, isNew = true }, true, true, true);

    /// <summary>Pieces that only decorate the ground, one of each variant.</summary>
    public static void CreateDropletsVariantRange(Vector3 position, LootItemTypes type, int areaId, int firstVariant, int lastVariant, float randomOffset)
    {
        var pieces = Enumerable.Range(firstVariant, lastVariant - firstVariant + 1).Select(_ => new Item { type = type });
        LootBurst?.Invoke([.. pieces], position + new Vector3(Rng.InsideUnitCircle * randomOffset, 0), areaId);
    }

    public static void CreateRandomPebble(Vector3 position, int count)
    {
        var pieces = Enumerable.Range(0, count).Select(_ => new Item { type = LootItemTypes.pebble0 + Rng.Range(0, 4) });
        LootBurst?.Invoke([.. pieces], position, -1);
    }
}
