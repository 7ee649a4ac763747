/*
 * Turns a kill into loot in two stages. TryLootDrop rolls several tables into the shared list
 * currentRewards, then ProcessLootDrops hands each entry to Drop, which picks a way of creating it
 * by type, and empties the list. Since the list is shared, whatever is still in it when a kill is
 * processed drops along with that kill's loot.
 */
namespace Emberway;

/// <summary>What a monster leaves behind.</summary>
public sealed partial class Game
{
    /// <summary>Rolled, and waiting to become loot. Whoever adds something ends with <see cref="ProcessLootDrops"/>.</summary>
    public static readonly List<Item> currentRewards = [];

    public static void TryLootDrop(Player player, Monster monster, DamageData damageCausingDeath, int areaId)
    {
        var def = monster.monsterDef;
        // A rollChance of 30 passes when the random number is 30 or less. A tier without values
        // counts as 0. The roll is made once and holds for all tables of this kill.
        var passesTier = (DefManager.GetMonsterValuesForTier(def.tier)?.rollChance ?? 0) >= Rng.Range(0f, 100f);
        // Only a hero too far above the monster fails: with a threshold of 10, level 20 against
        // level 11 passes and level 20 against level 10 does not.
        var passesLevel = player.GetLevel() - monster.level < Def.MonsterLevelLootDropThreshold;
        var droplets = DropletTable(player, monster);
        // Droplets are rolled DropletRolls times from the same table, and the hero's level never
        // counts against them.
        for (var roll = 0; roll < def.DropletRolls; roll++)
            Roll([droplets], true);
        Roll(lootTableData.enemyTablesById.GetValueOrDefault(def.id), passesLevel);
        // Without a current area the lookup uses -1; a missing list of tables becomes an empty one
        // in Roll.
        Roll(lootTableData.areaTablesById.GetValueOrDefault(player.currentArea?.id ?? -1), passesLevel);
        var rarity = monster.isElite ? MonsterRarity.Elite : def.rarity;
        Roll([lootTableData.itemTablesOfMonsterRarity.GetValueOrDefault(rarity), lootTableData.gearTablesOfMonsterRarity.GetValueOrDefault(rarity)], passesLevel);
        // Gear that is due skips both the level test and the tier roll.
        if (GearIsDue(player))
            Roll([lootTableData.GenerateLootTableForMonsterTierAndPlayerLevel(def.tier, PlayerManager.PlayerLevel)], true, true);
        ProcessLootDrops(monster.RewardPoint with { Z = 0 }, areaId, false, false);

        // The argument sure replaces a failed tier roll, but not a failed level test.
        void Roll(IReadOnlyList<LootTable?>? tables, bool levelTest, bool sure = false) =>
            LootTableData.TablesRoll(tables ?? [], currentRewards, player, def, damageCausingDeath, levelTest, sure || passesTier);
    }

    /// <summary>Some heroes find more on elites: there, less of the table is nothing.</summary>
    static LootTable? DropletTable(Player player, Monster monster)
    {
        // Monsters that aren't elite share the Basic table here, whatever rarity their definition
        // has.
        var table = lootTableData.dropletTablesOfMonsterRarity.GetValueOrDefault(monster.isElite ? MonsterRarity.Elite : MonsterRarity.Basic);
        if (table is null || !monster.isElite || player.GetAttributeValue(Attrib.EliteDropChanceIncrease) is not (> 0 and var increase))
            return table;
        // An increase of 1 gives 2, so an empty entry of weight 100 falls to 50. An increase of
        // 0.4 rounds to 1 and changes nothing.
        var share = (int)MathF.Round(increase + 1);
        // The weights are divided on items taken from a clone; dividing those of the loaded table
        // would shrink them further with every elite kill.
        table = new LootTable { rules = table.rules, reqMonsterLevel = table.reqMonsterLevel, reqRandomTierRoll = table.reqRandomTierRoll, items = table.Clone().items };
        foreach (var nothing in table.items.Where(item => item.IsEmpty))
            nothing.itemWeight /= share;
        return table;
    }

    /// <summary>Every kill makes it likelier that the next one has gear on it.</summary>
    static bool GearIsDue(Player player)
    {
        // A ticker of 0 or less never pays out, and a failed roll leaves it as it was.
        if (player.gearDropTicker <= 0 || !Utils.Random.PassesRandomRoll(player.gearDropTicker))
            return false;
        player.gearDropTicker = 0;
        return true;
    }

    public static void ProcessLootDrops(Vector3 spawnPosition, int areaId, bool ignoreLevelOffset, bool fromLevelUp)
    {
        // Drop must not add to currentRewards, as changing a list while it is enumerated throws.
        foreach (var item in currentRewards)
            Drop(item, spawnPosition, areaId, ignoreLevelOffset, fromLevelUp);
        currentRewards.Clear();
    }

    /// <summary>
    /// The first matching case wins, so a specific item goes ahead of its type. The gem droplet is
    /// left out of the droplet range and falls through to the later tests; a type that matches
    /// nothing drops nothing.
    /// </summary>
    static void Drop(Item item, Vector3 place, int areaId, bool ignoreLevelOffset, bool fromLevelUp)
    {
        if (item.useSpecificType)
            CheckServerForSpecificDrop(place, item, false, false);
        else if (item.type is >= LootItemTypes.smDropletHP and <= LootItemTypes.heal_potion and not LootItemTypes.smGemDroplet)
            CreateDroplet(place, item.type, areaId);
        else if (LootTableData.GetGearRarityForLootItemType(item.type) != Rarity.None)
            CheckServerForGearDrop(place, item.type, areaId, ignoreLevelOffset, fromLevelUp);
        else if (item.type == LootItemTypes.chestDroplet)
            CheckServerForChestDrop(place, item.type, areaId, ignoreLevelOffset, fromLevelUp);
        else if (LootTableData.GetRarityForLootItemType(item.type) != Rarity.None)
            CheckServerForRandomItemInTier(item.type);
    }
}
