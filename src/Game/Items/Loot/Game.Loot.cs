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

    public static void CreateDroplet(Vector3 position, LootItemTypes dropletType, int areaId = -1) =>
        LootBurst?.Invoke([new Item { type = dropletType }], position, areaId);

    public static void CreateDropletBurst(Vector3 pos, int amount, LootItemTypes type, int areaId, float minDelay = 0, float maxDelay = 1)
    {
        for (var i = 0; i < amount; i++)
            DelayedFunction(() => CreateDroplet(pos, type, areaId), Rng.Range(minDelay, maxDelay));
    }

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

    /// <summary>Pieces that only decorate the ground, one of every variant.</summary>
    public static void CreateDropletsAllVariants(Vector3 position, LootItemTypes type, int areaId, float randomOffset, Transform? parent) =>
        CreateDropletsVariantRange(position, type, areaId, 0, 0, randomOffset);

    public static void CreateGoldDroplet(Vector3 position, int areaId, int gold) =>
        LootBurst?.Invoke([new Item { type = LootItemTypes.goldDroplet, specificCount = gold }], position, areaId);

    /// <summary>Raised for every kill by the hero's hand, so that its loot can be rolled.</summary>
    public static event Action<Player, Monster, DamageData, int>? MonsterLooted;

    public static void TryLootDrop(Player player, Monster monster, DamageData damageCausingDeath, int areaId) =>
        MonsterLooted?.Invoke(player, monster, damageCausingDeath, areaId);
}
