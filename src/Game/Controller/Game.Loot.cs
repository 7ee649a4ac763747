namespace Emberway;

/// <summary>The loot that monsters drop.</summary>
public sealed partial class Game
{
    public static void TryLootDrop(Player player, Monster monster, DamageData damageCausingDeath, int areaId)
    {
        var def = monster.monsterDef;
        var passesTier = (DefManager.GetMonsterValuesForTier(def.tier)?.rollChance ?? 0) >= Rng.Range(0f, 100f);
        var passesLevel = player.GetLevel() - monster.level < Def.MonsterLevelLootDropThreshold;
        var droplets = DropletTable(player, monster);
        for (var roll = 0; roll < def.DropletRolls; roll++)
            Roll([droplets], true);
        Roll(lootTableData.enemyTablesById.GetValueOrDefault(def.id), passesLevel);
        Roll(lootTableData.areaTablesById.GetValueOrDefault(player.currentArea?.id ?? -1), passesLevel);
        var rarity = monster.isElite ? MonsterRarity.Elite : def.rarity;
        Roll(
            [lootTableData.itemTablesOfMonsterRarity.GetValueOrDefault(rarity), lootTableData.gearTablesOfMonsterRarity.GetValueOrDefault(rarity)],
            passesLevel
        );
        if (GearIsDue(player))
            Roll([lootTableData.GenerateLootTableForMonsterTierAndPlayerLevel(def.tier, PlayerManager.PlayerLevel)], levelTest: true, sure: true);
        ProcessLootDrops(monster.RewardPoint with { Z = 0 }, areaId, ignoreLevelOffset: false, fromLevelUp: false);

        void Roll(IReadOnlyList<LootTable?>? tables, bool levelTest, bool sure = false) =>
            LootTableData.TablesRoll(tables ?? [], currentRewards, player, def, damageCausingDeath, levelTest, sure || passesTier);
    }

    /// <summary>The loot table for droplets. Some heroes have a better chance on elites, which is done by using only part of the table.</summary>
    static LootTable? DropletTable(Player player, Monster monster)
    {
        var table = lootTableData.dropletTablesOfMonsterRarity.GetValueOrDefault(monster.isElite ? MonsterRarity.Elite : MonsterRarity.Basic);
        if (table is null || !monster.isElite || player.GetAttributeValue(Attrib.EliteDropChanceIncrease) is not (> 0 and var increase))
            return table;
        table = new LootTable
        {
            rules = table.rules,
            reqMonsterLevel = table.reqMonsterLevel,
            reqRandomTierRoll = table.reqRandomTierRoll,
            items = table.Clone().items,
        };
        // Weights are small whole numbers. A random part decides about the fraction, or most of the smaller increases would change nothing.
        foreach (var nothing in table.items.Where(item => item.IsEmpty))
            nothing.itemWeight = (int)(nothing.itemWeight / (increase + 1) + Rng.Value);
        return table;
    }

    /// <summary>Every kill increases the chance of gear at the next one.</summary>
    static bool GearIsDue(Player player)
    {
        if (player.gearDropTicker <= 0 || !Utils.Random.PassesRandomRoll(player.gearDropTicker))
            return false;
        player.gearDropTicker = 0;
        return true;
    }

    public static void ProcessLootDrops(Vector3 spawnPosition, int areaId, bool ignoreLevelOffset, bool fromLevelUp)
    {
        foreach (var item in currentRewards)
            Drop(item, spawnPosition, areaId, ignoreLevelOffset, fromLevelUp);
        currentRewards.Clear();
    }

    static void Drop(Item item, Vector3 place, int areaId, bool ignoreLevelOffset, bool fromLevelUp)
    {
        if (item.useSpecificType)
            CheckServerForSpecificDrop(place, item, instaGrab: false, forceShow: false);
        else if (item.type is >= LootItemTypes.smDropletHP and <= LootItemTypes.heal_potion and not LootItemTypes.smGemDroplet)
            CreateDroplet(place, item.type, areaId);
        else if (LootTableData.GetGearRarityForLootItemType(item.type) != Rarity.None)
            CheckServerForGearDrop(place, item.type, areaId, ignoreLevelOffset, fromLevelUp);
        else if (item.type == LootItemTypes.chestDroplet)
            CheckServerForChestDrop(place, item.type, areaId, ignoreLevelOffset, fromLevelUp);
        else if (LootTableData.GetRarityForLootItemType(item.type) != Rarity.None)
            CheckServerForRandomItemInTier(item.type);
    }

    /// <summary>Returns null and logs an error for a type without a definition.</summary>
    public static LootDroplet? CreateDroplet(Vector3 position, LootItemTypes dropletType, int areaId = -1)
    {
        if (MakeDroplet(position, dropletType, areaId) is not { } droplet)
            return null;
        currentDroplets.Add(droplet);
        return droplet;
    }

    static LootDroplet? MakeDroplet(Vector3 position, LootItemTypes dropletType, int areaId)
    {
        var defs = Def.dropletDefs;
        if (defs.GetDef(dropletType) is null || defs.dropletTemplate is null)
        {
            Log.Error($"There is no droplet {dropletType}");
            return null;
        }
        var droplet = ObjectPooling.Spawn(defs.dropletTemplate, position)!;
        droplet.Init(dropletType, areaId);
        return droplet;
    }

    public static LootDroplet? CreateGoldDroplet(Vector3 position, int areaId, int gold)
    {
        var droplet = CreateDroplet(position, LootItemTypes.goldDroplet, areaId);
        droplet?.overrideGoldAmount(gold);
        return droplet;
    }

    public static LootDroplet? CreateGearDroplet(Vector3 position, GearInstance gear, int areaId)
    {
        var droplet = CreateDroplet(position, LootItemTypes.gearDroplet, areaId);
        droplet?.InitGearDroplet(gear);
        return droplet;
    }

    public static LootDroplet? CreateChestDroplet(Vector3 position, ChestInst chest, int areaId)
    {
        var droplet = CreateDroplet(position, LootItemTypes.chestDroplet, areaId);
        droplet?.InitChestDroplet(chest);
        return droplet;
    }

    public static LootDroplet? CreateGenericDroplet(Vector3 position, ILootDrop lootDrop, LootItemTypes lootItemTypes, int areaId, bool forceShow = false)
    {
        if (CreateDroplet(position, lootItemTypes, areaId) is not { } droplet)
            return null;
        droplet.forceShow = forceShow;
        droplet.InitDropletLookFromDefIcon(lootDrop);
        return droplet;
    }

    public static LootDroplet? CreateDropletWithRandomVariant(Vector3 position, LootItemTypes dropletType, int areaId, float randOffset)
    {
        var droplet = CreateDroplet(Scattered(position, randOffset), dropletType, areaId);
        droplet?.PlayRandomIdleClip();
        return droplet;
    }

    static Vector3 Scattered(Vector3 position, float offset) => position + new Vector3(Rng.Range(-offset, offset), Rng.Range(-offset, offset), 0);

    /// <summary>One droplet of each variant from the first to the last, both included.</summary>
    public static List<LootDroplet> CreateDropletsVariantRange(
        Vector3 position,
        LootItemTypes dropletType,
        int areaId,
        int startIndex,
        int endIndex,
        float randOffset,
        Transform? parent = null
    )
    {
        var made = new List<LootDroplet>();
        for (var index = startIndex; index <= endIndex; index++)
        {
            if (CreateDroplet(Scattered(position, randOffset), dropletType, areaId) is not { } droplet)
                break;
            if (parent is not null)
                droplet.Transform.SetParent(parent);
            droplet.PlayIdleClipVariantIndex(index);
            made.Add(droplet);
        }
        return made;
    }

    public static List<LootDroplet> CreateDropletsAllVariants(
        Vector3 position,
        LootItemTypes dropletType,
        int areaId,
        float randOffset,
        Transform? parent = null
    ) =>
        CreateDropletsVariantRange(
            position,
            dropletType,
            areaId,
            0,
            (Def.dropletDefs.GetDef(dropletType)?.idleClipVariations.Count ?? 0) - 1,
            randOffset,
            parent
        );

    public static void CreateRandomPebble(Vector3 position, int count)
    {
        for (; count > 0; count--)
            CreateDroplet(position.ModXY(Rng.Range(-0.5f, 0.5f), Rng.Range(-0.5f, 0.5f)), LootDroplet.pebbles.RandElement());
    }

    /// <summary>Creates droplets one after another.</summary>
    public static void CreateDropletBurst(Vector3 pos, int amount, LootItemTypes type, int areaId, float minDelay = 0, float maxDelay = 1) =>
        StartRunCR(CreateDropletBurstCR(pos, amount, type, areaId, minDelay, maxDelay));

    static IEnumerator CreateDropletBurstCR(Vector3 pos, int amount, LootItemTypes type, int areaId, float minDelay, float maxDelay)
    {
        for (; amount > 0; amount--)
        {
            CreateDroplet(pos, type, areaId);
            yield return Wait.Seconds(Rng.Range(minDelay, maxDelay));
        }
    }

    public static void UpdateLootDroplets(float dt)
    {
        for (var i = 0; i < currentDroplets.Count; i++)
        {
            var droplet = currentDroplets[i];
            if (droplet.state != LootDropletState.Dead)
            {
                droplet.Tick(dt);
                continue;
            }
            currentDroplets.RemoveAt(i--);
            Release(droplet);
        }
    }

    static void Release(LootDroplet droplet)
    {
        droplet.Transform.SetParent(null);
        ObjectPooling.Despawn(droplet);
    }

    /// <summary>After a revive the droplets nearby fly to the hero.</summary>
    public static void DropletsFlyToPlayer()
    {
        for (var i = currentDroplets.Count - 1; i >= 0; i--)
            currentDroplets[i].TryFlyToPlayer();
    }

    public static void ClearDroplets()
    {
        foreach (var droplet in currentDroplets)
            Release(droplet);
        currentDroplets.Clear();
        lootDroplets.Clear();
        ScreenHUD.instance.OrNone()?.CleanUpUnclaimedGearDroplets();
    }

    public static bool IsAutoSecuredRarity(Rarity rarity) => rarity is Rarity.Basic or Rarity.Magical;

    /// <summary>
    /// Shows the loot that is lost at death: only good chests can be lost, and some are saved by chance. Returns the number of droplets for the
    /// others.
    /// </summary>
    public static int SpawnLootDroplets()
    {
        if (currentStats is not { } run)
            return lootDroplets.Count;
        lootDroplets = [];
        var lost = run.collectedLoot.FindAll(IsAtStake);
        run.numSecuredLoot += run.collectedLoot.Count(drop => drop is GearInstance or ChestInst) - lost.Count;
        if (lost.Count == 0)
            return 0;
        for (; run.numSecuredLoot < Def.guarenteedLootToSave && lost.Count > 0; run.numSecuredLoot++)
            lost.RemoveAt(Rng.Range(0, lost.Count));
        lost.RemoveAll(_ => Utils.Random.PassesRandomRoll(Def.chanceToSecureLoot));
        run.collectedLoot.RemoveAll(lost.Contains);
        run.unsecuredLoot = lost;
        foreach (var chest in lost.Cast<ChestInst>())
            ShowLost(chest);
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
        return lootDroplets.Count;
    }

    static bool IsAtStake(ILootDrop drop) =>
        drop is ChestInst { fromLevelUp: false } chest && !IsAutoSecuredRarity(chest.GetRarity()) && PlayerManager.GetChestInst(chest.id) != chest;

    static void ShowLost(ChestInst chest)
    {
        if (player.Exists() && CreateChestDroplet(new Vector3(player.CenterPos, 0), chest, -1) is { } onTheRoad)
        {
            Rest(onTheRoad);
            lootDroplets.Add(onTheRoad);
        }
        if (ScreenHUD.instance is not { } hud || MakeDroplet(default, LootItemTypes.chestDroplet, -1) is not { } inTheRow)
            return;
        inTheRow.InitChestDroplet(chest);
        Rest(inTheRow);
        hud.unclaimedLootDropInlets.Add(inTheRow);
    }

    static void Rest(LootDroplet droplet) => droplet.canBeClicked = droplet.fliesToPlayer = droplet.playDeathAnim = false;

    /// <summary>The hero is revived: the loot at stake flies back.</summary>
    public static void ReturnLootDroplets()
    {
        if (currentStats is { } run)
        {
            run.collectedLoot.AddRange(run.unsecuredLoot);
            run.unsecuredLoot = [];
        }
        foreach (var droplet in lootDroplets)
        {
            droplet.lootDrop = null;
            droplet.canBeClicked = droplet.fliesToPlayer = true;
            droplet.FlyToPlayer();
        }
        lootDroplets = [];
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
    }

    /// <summary>
    /// Moves the loot found so far into the bags, where a death can't take it; what has no room stays with the hero. Returns the things that were
    /// secured.
    /// </summary>
    public static List<ILootDrop> SecureCollectedLoot()
    {
        if (currentStats is not { } run)
            return [];
        var kept = PlayerManager.ClaimLoot(run.collectedLoot);
        var secured = run.collectedLoot.FindAll(drop => !kept.Contains(drop));
        run.collectedLoot = kept;
        run.numSecuredLoot += secured.Count;
        PlayerManager.SavePlayerData(toCloud: false);
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
        OutpostSyncRequest.Report(secured);
        return secured;
    }

    /// <summary>Ends the run's loot lists. A caller that gives the loot to the player copies the list first.</summary>
    public static void AddAndClearSecuredGearAndChests(out long[] securedGearIds, out long[] securedChestIds)
    {
        (securedGearIds, securedChestIds) = ([], []);
        if (currentStats is not { } run)
            return;
        securedGearIds = [.. run.collectedLoot.OfType<GearInstance>().Select(gear => gear.id)];
        securedChestIds = [.. run.collectedLoot.OfType<ChestInst>().Select(chest => chest.id)];
        run.collectedLoot.Clear();
        run.unsecuredLoot = [];
        ScreenHUD.instance.OrNone()?.RefreshLootCounter();
    }
}
