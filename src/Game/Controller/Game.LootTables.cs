namespace Emberway;

public sealed partial class Game
{
    static void LoadLootTables()
    {
        lootTableData = DefManager.LoadDataFile<LootTableData>(LootTableData.FILE_NAME) ?? new LootTableData();
        lootTableData.Init();
    }

    // Loot that the game server decides on, whether remote or in-process.

    /// <summary>The run may have ended before the answer arrived.</summary>
    static bool RoadIsOpen => state is GameState.Playing or GameState.Paused or GameState.Cutscene or GameState.Quitting;

    public static void CheckServerForRandomItemInTier(LootItemTypes itemDropType) =>
        ServerManager.SendRequest(
            new CheckForRandomRarityItemDropRequest
            {
                function = "BattleService.CheckForRandomTierItemDrop",
                rarity = LootTableData.GetRarityForLootItemType(itemDropType),
            },
            CheckForRandomItemTierDropResponseCallback
        );

    public static void CheckForRandomItemTierDropResponseCallback(string jsonData)
    {
        if (ServerManager.GetResponseOfType(jsonData, out CheckForRandomRarityItemDropResponse reply) && reply is { success: true, item: { } item })
            AddLootDrop(item);
    }

    /// <summary>Places in the bags that chests leave free when they drop in place of gear.</summary>
    const int PlacesToSpare = 10;

    /// <summary>
    /// When the player already owns every possible piece, a chest drops instead. Chests are found faster than they unlock: when the bags are nearly
    /// full, an item drops.
    /// </summary>
    public static void CheckServerForGearDrop(Vector3 spawnPosition, LootItemTypes gearDropType, int areaId, bool ignoreLvlOffset, bool fromLevelUp) =>
        ServerManager.SendRequest(
            new CheckForGearDropRequest
            {
                function = "BattleService.CheckForGearDrop",
                rarity = LootTableData.GetGearRarityForLootItemType(gearDropType),
                ignoreLevelOffset = ignoreLvlOffset,
                fromLevelUp = fromLevelUp,
            },
            json =>
            {
                if (!ServerManager.GetResponseOfType(json, out CheckForGearDropResponse reply) || !RoadIsOpen)
                    return;
                if (reply is { success: true, gear: { } gear })
                    CreateGearDroplet(spawnPosition, gear, areaId);
                else if (
                    PlayerManager.HasEnoughRoomForNewGear(PlacesToSpare + 1)
                    || LootFinder.FindItem(LootTableData.GetGearRarityForLootItemType(gearDropType)) is not { } item
                )
                    CheckServerForChestDrop(spawnPosition, gearDropType, areaId, ignoreLvlOffset, fromLevelUp);
                else
                    CreateGenericDroplet(spawnPosition, item, LootItemTypes.itemDroplet, areaId);
            }
        );

    public static void CheckServerForChestDrop(Vector3 spawnPosition, LootItemTypes gearDropType, int areaId, bool ignoreLvlOffset, bool fromLevelUp) =>
        ServerManager.SendRequest(
            new CheckForChestDropRequest
            {
                function = "BattleService.CheckForChestDrop",
                rarity = LootTableData.GetGearRarityForLootItemType(gearDropType),
                areaId = areaId,
                ignoreLevelOffset = ignoreLvlOffset,
                fromLevelUp = fromLevelUp,
            },
            json =>
            {
                if (ServerManager.GetResponseOfType(json, out CheckForChestDropResponse reply) && reply is { success: true, chest: { } chest } && RoadIsOpen)
                    CreateChestDroplet(spawnPosition, chest, areaId);
            }
        );

    /// <summary>A named thing drops without a decision by the server. Things that can be owned only once drop only once.</summary>
    /// <param name="instaGrab">The loot flies to the hero at once.</param>
    /// <param name="forceShow">The message about it shows wherever the player is.</param>
    public static void CheckServerForSpecificDrop(Vector3 spawnPosition, Item item, bool instaGrab, bool forceShow)
    {
        var droplet = item.specificType switch
        {
            LootItemSpecificType.Item when DefManager.GetItemDef(item.specificId) is not null => CreateGenericDroplet(
                spawnPosition,
                new ItemInst { itemDefId = item.specificId, count = Math.Max(1, item.specificCount) },
                LootItemTypes.itemDroplet,
                -1,
                forceShow
            ),
            LootItemSpecificType.KeyItem
                when DefManager.GetKeyItemDef(item.specificId) is not null
                    && !PlayerManager.keyItems.HasKeyItem(item.specificId)
                    && !currentDroplets.Exists(lying => lying.lootDrop is KeyItemInst key && key.keyItemId == item.specificId) => CreateGenericDroplet(
                spawnPosition,
                new KeyItemInst { keyItemId = item.specificId, isNew = true },
                LootItemTypes.keyItemDroplet,
                -1,
                forceShow
            ),
            LootItemSpecificType.Tool
                when DefManager.GetToolDef(item.specificId) is { } tool
                    && !PlayerManager.HasToolInst(tool.id)
                    && !currentDroplets.Exists(lying => lying.lootDrop is ToolInst { toolDefId: var id } && id == tool.id) => CreateGenericDroplet(
                spawnPosition,
                tool.MakeNew(),
                LootItemTypes.toolDroplet,
                -1,
                forceShow
            ),
            LootItemSpecificType.Gear when DefManager.GetGearDef(item.specificId) is { } gear && PlayerManager.GetGearById(gear.id) is null =>
                CreateGearDroplet(spawnPosition, Given(gear), -1),
            _ => null,
        };
        if (instaGrab)
            droplet?.FlyToPlayer();
    }

    static GearInstance Given(GearDef def)
    {
        var gear = DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel);
        gear.createdAtUnixTime = ServerManager.CurrentUnixTime;
        gear.savedToInventory = true;
        return gear;
    }

    public static void AddItemAtOnce(int itemId, int count)
    {
        if (DefManager.GetItemDef(itemId) is null)
            return;
        Audio.PlaySound(SoundFXType.BattleItemCollected);
        LootDroplet.TakeItem(
            new ItemInst
            {
                itemDefId = itemId,
                count = count,
                isNew = true,
            }
        );
    }

    /// <summary>Adds the collected loot to the run and shows it in the HUD.</summary>
    public static void AddLootDrop(ILootDrop lootDrop)
    {
        lootDrop.Initialize();
        pendingLootDrops.Enqueue(lootDrop);
        currentStats?.AddLoot(lootDrop);
        currentStats?.AddNewLoot(lootDrop);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    // The order of loot in lists: by type, then the best first.

    public static int SortLoot(ILootDrop a, ILootDrop b) =>
        (a, b) switch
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

    public static int SortCurrencyLoot(CurrencyLoot a, CurrencyLoot b) => (b.type, b.amount).CompareTo((a.type, a.amount));

    public static int SortGearLoot(GearInstance a, GearInstance b) => BestFirst(a, a.level, b, b.level);

    public static int SortItemLoot(ItemInst a, ItemInst b) => BestFirst(a, a.count, b, b.count);

    public static int SortChestLoot(ChestInst a, ChestInst b) => BestFirst(a, a.level, b, b.level);

    static int BestFirst(ILootDrop a, int amountA, ILootDrop b, int amountB)
    {
        var better = (b.GetLootDropRarity(), amountB).CompareTo((a.GetLootDropRarity(), amountA));
        return better != 0 ? better : string.Compare(a.GetLootDropName(), b.GetLootDropName(), StringComparison.CurrentCulture);
    }

    /// <summary>Only gear and chests have a rarity among droplets.</summary>
    public static int GetLootDropRarity(ILootDrop? lootDrop) => lootDrop is GearInstance or ChestInst ? (int)lootDrop.GetLootDropRarity() : -1;

    public static int SortLootDroplets(LootDroplet a, LootDroplet b)
    {
        var better = GetLootDropRarity(b.lootDrop).CompareTo(GetLootDropRarity(a.lootDrop));
        return better != 0 || a.lootDrop is null || b.lootDrop is null ? better : SortLoot(a.lootDrop, b.lootDrop);
    }
}
