/*
 * Builds the lookups for loot tables and answers queries from them. Init fills the dictionaries
 * from the lists, so it must run before a lookup by id, name or tier can find anything, and again
 * after the lists change. Tables by id and by name are built first, because the later steps
 * resolve their ids and names through them.
 */
namespace Emberway;

public partial class LootTableData
{
    public Dictionary<int, LootTable> lootTablesById = [];
    public Dictionary<string, LootTable> lootTablesByName = [];
    /// <summary>
    /// Keyed by the entries' defId. An id whose entries name no tables has no key at all.
    /// </summary>
    public Dictionary<int, List<LootTable?>> enemyTablesById = [];
    public Dictionary<int, List<LootTable?>> levelTablesById = [];
    public Dictionary<int, List<LootTable?>> areaTablesById = [];

    /// <summary>By the names of the tables: "EliteGear" is what elite monsters carry.</summary>
    public Dictionary<MonsterRarity, LootTable?> gearTablesOfMonsterRarity = [];

    /// <summary>
    /// Has a key for each rarity but Other; the value is null when no table bears the expected
    /// name.
    /// </summary>
    public Dictionary<MonsterRarity, LootTable?> dropletTablesOfMonsterRarity = [];
    public Dictionary<MonsterRarity, LootTable?> itemTablesOfMonsterRarity = [];

    Dictionary<MonsterTier, MonsterTierRandomDropTable> _monsterRandomDropsByTier = [];

    public void Init()
    {
        lootTablesById = tables.FirstBy(table => table.id);
        lootTablesByName = tables.FirstBy(table => table.name);
        enemyTablesById = Applied(enemyTables);
        levelTablesById = Applied(levelTables);
        areaTablesById = Applied(areaTables);
        // Other gets no key, so reading one of these three dictionaries by index throws for it.
        var rarities = Enum.GetValues<MonsterRarity>().Where(rarity => rarity != MonsterRarity.Other).ToArray();
        gearTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Gear"));
        itemTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Items"));
        dropletTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Droplet"));
        _monsterRandomDropsByTier = monsterTierRandomDropTables.FirstBy(table => table.monsterTier);
    }

    /// <summary>Several entries for one id add up. An id that names no table leaves a gap, which rolls pass over.</summary>
    Dictionary<int, List<LootTable?>> Applied(List<AppliedTables> entries) =>
        entries.Where(entry => entry.tableIds.Count > 0).GroupBy(entry => entry.defId)
            .ToDictionary(group => group.Key, group => group.SelectMany(entry => GetTablesOfIds(entry.tableIds)).ToList());

    public LootTable? GetTableOfName(string name) => lootTablesByName.GetValueOrDefault(name);

    public LootTable? GetTableOfId(int id) => lootTablesById.GetValueOrDefault(id);

    /// <summary>
    /// The result has the length and order of the ids, with null in place of each unknown one.
    /// </summary>
    public LootTable?[] GetTablesOfIds(IReadOnlyList<int> ids) => [.. ids.Select(GetTableOfId)];

    public MonsterTierRandomDropTable? GetMonsterTierRandomDropTable(MonsterTier tier) => _monsterRandomDropsByTier.GetValueOrDefault(tier);

    /// <summary>
    /// The distance from gearCommon is the rarity's number: gearCommon itself gives 0, the type two
    /// above it gives 2. Types outside the range give None.
    /// </summary>
    public static Rarity GetGearRarityForLootItemType(LootItemTypes type) =>
        type is >= LootItemTypes.gearCommon and <= LootItemTypes.gearLegendary ? (Rarity)(type - LootItemTypes.gearCommon) : Rarity.None;

    /// <summary>
    /// Counts from randomCommonItem in the same way; gear types give None here.
    /// </summary>
    public static Rarity GetRarityForLootItemType(LootItemTypes type) =>
        type is >= LootItemTypes.randomCommonItem and <= LootItemTypes.randomLegendaryItem ? (Rarity)(type - LootItemTypes.randomCommonItem) : Rarity.None;
}
