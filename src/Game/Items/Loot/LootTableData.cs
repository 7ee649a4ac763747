/*
 * Holds the loot tables, finds them by id, name, monster or tier, and rolls them for defeated
 * monsters. Init builds the lookups from the lists and must run before they are used. TableRoll is
 * the main path: it checks whether a table applies, clones it, lets the hero's attributes change
 * the weights, removes entries without weight and rolls once. The Modify methods work in place, so
 * they must be given a clone, never a table from the lists. Tables can also be generated from the
 * rows of a monster tier, or added and removed by editing tools.
 */
namespace Emberway;

public class LootTableData
{
    public int version;
    public List<LootTable> tables = [];
    public List<AppliedTables> enemyTables = [];
    public List<AppliedTables> levelTables = [];
    public List<AppliedTables> areaTables = [];
    public List<MonsterTierRandomDropTable> monsterTierRandomDropTables = [];

    public Dictionary<int, LootTable> lootTablesById = [];
    public Dictionary<string, LootTable> lootTablesByName = [];
    /// <summary>
    /// Entries without table ids produce no key, so callers must allow for a missing id as well as
    /// for null tables in a list.
    /// </summary>
    public Dictionary<int, List<LootTable?>> enemyTablesById = [];
    public Dictionary<int, List<LootTable?>> levelTablesById = [];
    public Dictionary<int, List<LootTable?>> areaTablesById = [];

    /// <summary>Assigned by the tables' names: "EliteGear" is the table for the gear of elite monsters.</summary>
    public Dictionary<MonsterRarity, LootTable?> gearTablesOfMonsterRarity = [];

    /// <summary>
    /// Null stands for a rarity whose table doesn't exist; Other has no key.
    /// </summary>
    public Dictionary<MonsterRarity, LootTable?> dropletTablesOfMonsterRarity = [];
    public Dictionary<MonsterRarity, LootTable?> itemTablesOfMonsterRarity = [];

    Dictionary<MonsterTier, MonsterTierRandomDropTable> _monsterRandomDropsByTier = [];

    /// <summary>
    /// The lookups are snapshots of the lists. After tables are added, removed or renamed, this
    /// must run again.
    /// </summary>
    public void Init()
    {
        // These two come first, since Applied finds tables by id and the rarity lookups find them
        // by name.
        lootTablesById = tables.FirstBy(table => table.id);
        lootTablesByName = tables.FirstBy(table => table.name);
        enemyTablesById = Applied(enemyTables);
        levelTablesById = Applied(levelTables);
        areaTablesById = Applied(areaTables);
        var rarities = Enum.GetValues<MonsterRarity>().Where(rarity => rarity != MonsterRarity.Other).ToArray();
        // The link is the enum member's name plus a suffix. Renaming either the member or the
        // table breaks it without an error and leaves null.
        gearTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Gear"));
        itemTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Items"));
        dropletTablesOfMonsterRarity = rarities.ToDictionary(rarity => rarity, rarity => GetTableOfName(rarity + "Droplet"));
        _monsterRandomDropsByTier = monsterTierRandomDropTables.FirstBy(table => table.monsterTier);
    }

    /// <summary>Several entries for the same id are combined. An unknown table id gives null, which rolls skip.</summary>
    Dictionary<int, List<LootTable?>> Applied(List<AppliedTables> entries) =>
        entries
            .Where(entry => entry.tableIds.Count > 0)
            .GroupBy(entry => entry.defId)
            .ToDictionary(group => group.Key, group => group.SelectMany(entry => GetTablesOfIds(entry.tableIds)).ToList());

    public LootTable? GetTableOfName(string name) => lootTablesByName.GetValueOrDefault(name);

    public LootTable? GetTableOfId(int id) => lootTablesById.GetValueOrDefault(id);

    /// <summary>
    /// Keeps the length and order of the ids; unknown ones become null, which TableRoll accepts.
    /// </summary>
    public LootTable?[] GetTablesOfIds(IReadOnlyList<int> ids) => [.. ids.Select(GetTableOfId)];

    public MonsterTierRandomDropTable? GetMonsterTierRandomDropTable(MonsterTier tier) => _monsterRandomDropsByTier.GetValueOrDefault(tier);

    /// <summary>
    /// Subtracts the start of the range, so the five gear types must follow each other in the order
    /// of Rarity. For example, the type one above gearCommon gives (Rarity)1.
    /// </summary>
    public static Rarity GetGearRarityForLootItemType(LootItemTypes type) =>
        type is >= LootItemTypes.gearCommon and <= LootItemTypes.gearLegendary ? (Rarity)(type - LootItemTypes.gearCommon) : Rarity.None;

    /// <summary>
    /// Needs the same matching order for the random item types.
    /// </summary>
    public static Rarity GetRarityForLootItemType(LootItemTypes type) =>
        type is >= LootItemTypes.randomCommonItem and <= LootItemTypes.randomLegendaryItem ? (Rarity)(type - LootItemTypes.randomCommonItem) : Rarity.None;

    // The loot of a defeated monster: the hero's luck and gear modify a copy of the table before the roll.

    const int ChanceForWeakMonsters = 50;

    /// <summary>Adds at most one entry to the list.</summary>
    /// <param name="passMonsterLevelThreshhold">True when the monster's level wasn't far below the hero's.</param>
    /// <param name="randomTierRoll">The random number that one kill uses for all rare loot.</param>
    public static void TableRoll(
        LootTable? theTable,
        List<Item> itemsList,
        Player player,
        MonsterDef def,
        DamageData damageCausingDeath,
        bool passMonsterLevelThreshhold,
        bool randomTierRoll
    )
    {
        // The level check comes after the rules because it may draw a random number, which a table
        // that is ruled out doesn't need. Tables that don't require the tier roll ignore its
        // result.
        if (
            theTable is null
            || !theTable.DoesTablePass(def)
            || !PassesLevel(theTable, passMonsterLevelThreshhold)
            || theTable.reqRandomTierRoll && !randomTierRoll
        )
            return;
        // The changes below must not reach the shared table, or each kill would raise its weights
        // further. Clone returns a table that is already a clone as it is, so changes to such a
        // table add up.
        var table = theTable.Clone();
        ModifyLootTableForPlayer(table, player, damageCausingDeath);
        // The roll gives null when no entry kept its weight. An empty entry can win too; it stands
        // for no loot and isn't added.
        if (table.TableRoll() is { IsEmpty: false } rolled)
            itemsList.Add(rolled);
    }

    /// <summary>
    /// A monster that fails the level check gets a second chance by a random roll, drawn anew for
    /// each table that requires the level.
    /// </summary>
    static bool PassesLevel(LootTable table, bool passed) => !table.reqMonsterLevel || passed || Utils.Random.PassesRandomRoll(ChanceForWeakMonsters);

    /// <summary>
    /// Each table is rolled on its own, so three tables can add up to three entries. Null tables
    /// are passed over, and all share the same tier roll.
    /// </summary>
    public static void TablesRoll(
        IReadOnlyList<LootTable?> theTables,
        List<Item> itemsList,
        Player player,
        MonsterDef def,
        DamageData damageCausingDeath,
        bool passMonsterLevelThreshhold,
        bool randomTierRoll
    )
    {
        foreach (var table in theTables)
            TableRoll(table, itemsList, player, def, damageCausingDeath, passMonsterLevelThreshhold, randomTierRoll);
    }

    /// <summary>
    /// The order matters. Super droplets are set to zero after the droplet bonuses, which would
    /// otherwise lift them above 0 again, and the removal comes last to catch them.
    /// </summary>
    public static void ModifyLootTableForPlayer(LootTable cloneTable, Player player, DamageData damageCausingDeath)
    {
        ModifyLootTableForBetterRareItems(cloneTable, player);
        ModifyLootTableForMoreDroplets(cloneTable, player, damageCausingDeath);
        if (player.superAbility is null)
            DropSuperDropletWeightsToZero(cloneTable);
        RemoveInvalidWeightItems(cloneTable);
    }

    /// <summary>Only has an effect when the hero's gear improves the quality of loot; luck alone isn't enough.</summary>
    public static void ModifyLootTableForBetterRareItems(LootTable table, Player player)
    {
        var rare = player.GetAttributeValue(Attrib.BetterQualityRareLoot);
        var mythic = player.GetAttributeValue(Attrib.BetterQualityMythicalLoot);
        var legendary = player.GetAttributeValue(Attrib.BetterQualityLegendaryLoot);
        if (rare == 0 && mythic == 0 && legendary == 0)
            return;
        // The score is added as a flat number, and to magical entries only; the higher rarities
        // grow by their own attribute instead.
        var score = (int)player.GetAttributeValue(Attrib.LootScore);
        foreach (var item in table.items)
        {
            item.itemWeight = QualityOf(item.type) switch
            {
                Rarity.Magical => item.itemWeight + score,
                Rarity.Rare => Raised(item.itemWeight, rare),
                Rarity.Mythic => Raised(item.itemWeight, mythic),
                Rarity.Legendary => Raised(item.itemWeight, legendary),
                _ => item.itemWeight,
            };
        }
    }

    /// <summary>
    /// The attribute is a fraction of the weight: 40 raised by 0.25 becomes 50. Rounding down means
    /// that small weights may stay the same, as 3 raised by 0.25 gives 3.75 and so 3.
    /// </summary>
    static int Raised(int weight, float by) => (int)MathF.Floor(weight * (1 + by));

    /// <summary>
    /// itemID_0 takes its rarity from the item definition with id 0. Other types are tried as gear
    /// first, then as random items; None leaves the weight unchanged.
    /// </summary>
    static Rarity QualityOf(LootItemTypes type)
    {
        if (type == LootItemTypes.itemID_0)
            return DefManager.GetItemDef(0)?.rarity ?? Rarity.None;
        return GetGearRarityForLootItemType(type) is not Rarity.None and var gear ? gear : GetRarityForLootItemType(type);
    }

    /// <summary>
    /// Raises the weights of droplets only. The bonus for AP droplets also depends on the killing
    /// blow, since Light damage adds a second attribute.
    /// </summary>
    public static void ModifyLootTableForMoreDroplets(LootTable table, Player player, DamageData damageCausingDeath)
    {
        var ap = (int)player.GetAttributeValue(Attrib.APDropletWeightIncrease);
        if (damageCausingDeath.damageElement == DamageElement.Light)
            ap += (int)player.GetAttributeValue(Attrib.ApDropletIncreaseEnemyKOByLightDamage);
        var hp = (int)player.GetAttributeValue(Attrib.HPDropletWeightIncrease);
        var super = (int)player.GetAttributeValue(Attrib.SuperChargeDropletWeightIncrease);
        var all = (int)player.GetAttributeValue(Attrib.AllDropletWeightIncrease);
        // An attribute of 0 gives a factor of 1, and 100 gives 2. The factor is rounded to a whole
        // number.
        var factor = (int)MathF.Round(Game.player.GetAttributeValue(Attrib.DropletDropChanceInc) / 100 + 1);
        foreach (var item in table.items.Where(item => (int)item.type is >= FirstDroplet and <= LastDroplet))
        {
            item.itemWeight += item.type switch
            {
                LootItemTypes.smDropletHP or LootItemTypes.lgDropletHP => hp,
                LootItemTypes.smDropletAP or LootItemTypes.lgDropletAP => ap,
                LootItemTypes.smDropletSuper or LootItemTypes.lgDropletSuper => super,
                _ => 0,
            };
            // The bonus for the kind is already in the weight here, so the factor multiplies both
            // bonuses too: weight 20 with 5 for HP, 10 for all and a factor of 2 becomes (25 + 10)
            // * 2 = 70.
            item.itemWeight = (item.itemWeight + all) * factor;
        }
    }

    /// <summary>
    /// Types are recognized as droplets by their number, both ends included. A new droplet type
    /// needs a number in this range to receive the bonuses.
    /// </summary>
    const int FirstDroplet = 1000;
    const int LastDroplet = 1999;

    /// <summary>Sets the weight of droplets for the super form to 0, for heroes without one.</summary>
    public static void DropSuperDropletWeightsToZero(LootTable table)
    {
        foreach (var item in table.items.Where(item => item.type is LootItemTypes.smDropletSuper or LootItemTypes.lgDropletSuper))
            item.itemWeight = 0;
    }

    /// <summary>
    /// Drops zero and negative weights alike. This can empty the table, and its roll then gives
    /// null.
    /// </summary>
    public static void RemoveInvalidWeightItems(LootTable table) => table.items.RemoveAll(item => item.itemWeight < 1);

    /// <summary>The gear that monsters of a tier drop for a player of that level.</summary>
    public LootTable? GenerateLootTableForMonsterTierAndPlayerLevel(MonsterTier tier, int playerLevel) =>
        GetMonsterTierRandomDropTable(tier) is { } table ? GenerateLootTableFromMonsterTierTableAndPlayerLevel(table, playerLevel) : null;

    /// <summary>
    /// The tier's table needs at least one row. Weights between two rows are interpolated: 100 at
    /// level 10 and 50 at level 20 give 75 at level 15. The new table keeps the default
    /// requirements, so TableRoll asks for both the level check and the tier roll.
    /// </summary>
    public static LootTable GenerateLootTableFromMonsterTierTableAndPlayerLevel(MonsterTierRandomDropTable table, int playerLevel)
    {
        var row = table.GetDropRowForLevel(playerLevel);
        var generated = new LootTable { id = -1, name = "MonsterTierRandomGearDrop" };
        AddItemIfNonZero(generated, row.basicWeight, LootItemTypes.gearCommon);
        AddItemIfNonZero(generated, row.magicalWeight, LootItemTypes.gearMagic);
        AddItemIfNonZero(generated, row.rareWeight, LootItemTypes.gearRare);
        AddItemIfNonZero(generated, row.mythicWeight, LootItemTypes.gearMythic);
        AddItemIfNonZero(generated, row.legendaryWeight, LootItemTypes.gearLegendary);
        generated.CalculateTotals();
        return generated;
    }

    /// <summary>
    /// Rarities without weight get no entry, so a row of zeros yields an empty table.
    /// </summary>
    public static void AddItemIfNonZero(LootTable table, int weight, LootItemTypes type)
    {
        if (weight > 0)
            table.items.Add(new Item { type = type, itemWeight = weight });
    }

    // For tools that edit the tables. The game itself never changes them.

    public const string FILE_NAME = "LootTableData";

    public static string GetFilePath() => Resources.TryFind(DefManager.PathOf(FILE_NAME), out var path) ? path : "";

    /// <summary>
    /// Doesn't call Init itself.
    /// </summary>
    public static LootTableData Load() => Json.Read<LootTableData>(File.ReadAllText(GetFilePath()), GetFilePath());

    /// <summary>Adds an empty table with the lowest free id.</summary>
    public void AddTable(LootTableType type)
    {
        // Counts how many ids match their position: 0, 1, 3 gives 2, so the new table gets id 2
        // and goes between 1 and 3. This relies on the list being in the order of ids, which the
        // insertion keeps.
        var free = tables.Select(table => table.id).TakeWhile((id, index) => id == index).Count();
        tables.Insert(free, new LootTable { id = free, type = type });
    }

    /// <summary>
    /// References to the id in the applied lists remain; after the next Init they resolve to null.
    /// </summary>
    public void RemoveTable(int id) => tables.RemoveAll(table => table.id == id);
}
