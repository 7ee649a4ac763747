/*
 * Holds the player's items, tools, chests and perks and answers what is owned, equipped or new.
 * Items, tools and perks are keyed by definition id, so there is one entry for each definition,
 * while chests have ids of their own and can repeat. The Set methods rebuild a store from saved
 * data and, except for chests, put disabled entries in a separate list that the lookups don't see.
 * Later additions go through the Add methods, which merge a stack, keep the instance already owned
 * or assign a free id. The inventory lists at the end are built anew from these stores and from
 * the gear.
 */
namespace Emberway;

public static partial class PlayerManager
{
    static Dictionary<int, ItemInst> _itemInstances = [];

    /// <summary>They stay in the save: a later version may know them again.</summary>
    static List<ItemInst> disabledItems = [];

    static void SetItems(ItemInst[] saved)
    {
        _itemInstances = [];
        // An item without a definition is set aside like a disabled one, so the rest of the code
        // doesn't meet it among the owned items.
        disabledItems = [.. saved.Where(item => DefManager.IsItemDisabled(item.itemDefId) || DefManager.GetItemDef(item.itemDefId) is null)];
        foreach (var item in saved.Except(disabledItems))
        {
            item.Initialize();
            // Saved stacks of the same item are merged here. Nothing is marked as new or equipped,
            // because loading isn't a find.
            AddItems(item, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        }
    }

    /// <summary>Adds items to the player's stack, up to its limit. Returns the slot in which the item was equipped, or -1.</summary>
    public static int AddItems(ItemInst itemIn, bool setNewFlag, bool tryToEquip, bool refreshEquipCount)
    {
        SaveSoon();
        if (_itemInstances.TryGetValue(itemIn.itemDefId, out var entry))
        {
            // The limit never takes away what is already held. With a limit of 50, 45 and 10 more
            // make 50, while a stack of 60 stays at 60. An item without a definition has no limit
            // here.
            entry.count = Math.Min(Add(entry.count, itemIn.count), Math.Max(entry.count, entry.Def?.maxQuantity ?? int.MaxValue));
        }
        else
        {
            // The caller's object becomes the owned stack, with its count as it is. Only a first
            // stack can be marked as new here; adding to an existing one leaves its flag alone.
            entry = itemIn;
            entry.isNew |= setNewFlag;
            _itemInstances.Add(entry.itemDefId, entry);
        }
        var slot = tryToEquip ? TryEquipItem(entry) : -1;
        if (slot >= 0)
            HandToHero(slot);
        // Done after the attempt to equip, so that it works with the slots as they are now.
        if (refreshEquipCount)
            entry.RefreshEquipCount(CurrentClassInst);
        return slot;
    }

    /// <summary>Called when an item was equipped automatically. In a run it can be used at once.</summary>
    static void HandToHero(int slot)
    {
        // Outside a run there is nothing to hand over, since CreateBattleItems fills all slots
        // when one starts.
        if (Game.focus != GameFocus.AdventureMode)
            return;
        CreateBattleItem(slot);
        ScreenHUD.instance.OrNone()?.ResetItemButton(slot);
    }

    /// <summary>
    /// An item that isn't owned counts as zero. With a limit of 50 and 45 held, 5 more fit and 6
    /// don't.
    /// </summary>
    public static bool HasRoomForItems(ItemDef def, int count) => (GetItemInstance(def.id)?.count ?? 0) + count <= def.maxQuantity;

    public static ItemInst? GetItemInstance(int itemDefId) => _itemInstances.GetValueOrDefault(itemDefId);

    /// <summary>
    /// Without an entry the answer is false, even for a count of zero.
    /// </summary>
    public static bool HasItemCount(int itemDefId, int count) => GetItemInstance(itemDefId) is { } item && item.count >= count;

    /// <summary>Leaves out equipped items that were used up: they keep their slots until the run ends.</summary>
    public static List<ItemInst> GetAllItemInstances() => [.. _itemInstances.Values.Where(item => item.count > 0)];

    /// <summary>
    /// Gives the slot, or -1 when there is no current class or the item can't be equipped by it.
    /// </summary>
    public static int TryEquipItem(ItemInst item) =>
        CurrentClassInst is { } current && item.CanEquip(current, out _) ? current.TryEquip(EquipSlotType.Item, item.itemDefId) : -1;

    /// <summary>
    /// Other types of item are not used up. The last one takes the stack out of the store but,
    /// unlike DeleteItem, leaves the slots of the classes alone.
    /// </summary>
    public static void UseConsumable(ItemInst item)
    {
        if (item.Def?.type != ItemType.Consumable)
            return;
        item.count--;
        if (item.count <= 0)
            _itemInstances.Remove(item.itemDefId);
    }

    public static void DeleteItem(ItemInst item)
    {
        _itemInstances.Remove(item.itemDefId);
        foreach (var inst in _classInstances.Values)
            inst.UnequipItem(item);
    }

    /// <summary>
    /// The count passed in is what remains after the sale, not what was sold: with 10 owned and a
    /// count of 4, the stack becomes 4. A negative count is taken as zero, and an item that isn't
    /// owned is ignored.
    /// </summary>
    public static void SetItemCountFromSoldInstance(ItemInst item)
    {
        if (GetItemInstance(item.itemDefId) is not { } entry)
            return;
        entry.count = Math.Max(item.count, 0);
        // On the road, the hero carries some of them and keeps no more than are left.
        entry.equippedCount = Math.Min(entry.equippedCount, entry.count);
        // An empty stack also has to leave the slots of all classes, which DeleteItem sees to.
        if (entry.count == 0)
            DeleteItem(entry);
    }

    public static bool IsItemCurrentlyEquipped(ItemInst item) => _classInstances.Values.Any(inst => inst.IsItemCurrentlyEquipped(item));

    public static bool IsItemCurrentlyEquippedInSlotIndex(int index) => CurrentClassInst?.IsItemCurrentlyEquippedInSlotIndex(index) ?? false;

    /// <summary>
    /// A negative id means that no key item is required.
    /// </summary>
    public static bool HasRequiredClassItem(int requiredKeyItemDefId) => requiredKeyItemDefId < 0 || keyItems.HasKeyItem(requiredKeyItemDefId);

    static Dictionary<int, ToolInst> _toolInstances = [];
    static List<ToolInst> disabledTools = [];

    static void SetTools(ToolInst[] saved)
    {
        _toolInstances = [];
        disabledTools = [.. saved.Where(tool => DefManager.IsToolDisabled(tool.toolDefId) || DefManager.GetToolDef(tool.toolDefId) is null)];
        foreach (var tool in saved.Except(disabledTools))
        {
            // The tool is initialized in here, before its modification is checked against its
            // level.
            AddToolInstance(tool, false);
            tool.DropModAboveLevel();
        }
    }

    /// <summary>Adds a tool. If the player already has it, that one is kept and equipped.</summary>
    public static int AddToolInstance(ToolInst tool, bool tryToEquip)
    {
        tool.Initialize();
        // Keeps the first instance of a definition. Equipping goes by definition id, so it works
        // the same when the tool passed in was not the one kept.
        _toolInstances.TryAdd(tool.toolDefId, tool);
        return tryToEquip ? TryEquipTool(tool) : -1;
    }

    public static int TryEquipTool(ToolInst? tool) => tool is null ? -1 : CurrentClassInst?.TryEquip(EquipSlotType.Tool, tool.toolDefId) ?? -1;

    /// <summary>Reports the modification that a tool already has.</summary>
    public static void SendToolModEquip(ToolInst tool, int toolModDefId) =>
        ServerManager.SendRequest(
            new EquipToolModRequest
            {
                function = "PlayerService.EquipToolMod",
                toolDefId = tool.toolDefId,
                toolModDefId = toolModDefId,
            },
            null,
            _ => { }
        );

    public static bool HasToolInst(int defId) => _toolInstances.ContainsKey(defId);

    public static ToolInst? GetToolInst(int defId) => _toolInstances.GetValueOrDefault(defId);

    public static List<ToolInst> GetAllTools() => [.. _toolInstances.Values];

    /// <summary>
    /// The argument is looked up as a tool's definition id. A tool that isn't owned has level 0.
    /// </summary>
    public static int GetToolLevel(int toolType) => GetToolInst(toolType)?.level ?? 0;

    static Dictionary<long, ChestInst> _chestsByInstId = [];

    static void SetChests(ChestInst[] saved)
    {
        _chestsByInstId = [];
        Fill(_chestsByInstId, saved, chest => chest.id);
        // Goes through the store rather than the saved array, so only chests that were taken in
        // are initialized.
        foreach (var chest in _chestsByInstId.Values)
            chest.Initialize();
    }

    /// <summary>Adds a chest. It gets a new id if its own is missing or taken.</summary>
    public static void AddChestInstance(ChestInst chest)
    {
        // The id must be free before the chest is added, because Add throws on a key that exists.
        // With chests 3 and 7, another 7 becomes 8; in an empty store the first id given is 1.
        if (chest.id <= 0 || _chestsByInstId.ContainsKey(chest.id))
            chest.id = _chestsByInstId.Keys.DefaultIfEmpty().Max() + 1;
        _chestsByInstId.Add(chest.id, chest);
    }

    /// <summary>An opened chest needs no icon in the HUD any more.</summary>
    public static void DeleteChestInstance(long chestId)
    {
        _chestsByInstId.Remove(chestId);
        Data.localServer.progressChests.RemoveAll(earned => earned.chestId == chestId);
    }

    public static ChestInst? GetChestInst(long id) => _chestsByInstId.GetValueOrDefault(id);

    public static int GetChestCount() => _chestsByInstId.Count;

    public static List<ChestInst> GetAllChests() => [.. _chestsByInstId.Values];

    public static bool HasChestUnlocking() => _chestsByInstId.Values.Any(chest => chest.CurrentState == ChestState.Unlocking);

    static Dictionary<int, PlayerPerkInst> _playerPerkInstances = [];
    static List<PlayerPerkInst> disabledPerks = [];

    static void SetPlayerPerks(PlayerPerkInst[] saved)
    {
        _playerPerkInstances = [];
        disabledPerks = [.. saved.Where(perk => DefManager.IsPlayerPerkDisabled(perk.perkDefId))];
        foreach (var perk in saved.Except(disabledPerks))
            AddPlayerPerkInstance(perk);
    }

    public static void AddPlayerPerkInstance(PlayerPerkInst perk)
    {
        // Initialize runs before TryAdd looks for the key, so it also runs on a perk that is
        // already owned, whose stored instance then stays.
        if (!DefManager.IsPlayerPerkDisabled(perk.perkDefId))
            _playerPerkInstances.TryAdd(perk.perkDefId, perk.Initialize());
    }

    public static PlayerPerkInst? GetPlayerPerkInstance(int defId) => _playerPerkInstances.GetValueOrDefault(defId);

    public static bool HasPlayerPerk(int defId) => _playerPerkInstances.ContainsKey(defId);

    public static List<PlayerPerkInst> PlayerPerks() => [.. _playerPerkInstances.Values];

    public static int GetNumberOfActivePerks() => _playerPerkInstances.Values.Count(perk => perk.active);

    public static int GetTotalPlayerPerks() => _playerPerkInstances.Count;

    public static bool HasNewPlayerPerks() => _playerPerkInstances.Values.Any(perk => perk.isNew);

    const int PlacesPerRow = 5;

    static int _gearInventoryRows;

    /// <summary>
    /// The stored row count may exceed the table; the surplus is ignored on reading and not cut
    /// from the field.
    /// </summary>
    public static int NumGearInventoryRows => Math.Min(_gearInventoryRows, DefManager.globalPlayerDataFile.gearInventoryRows.Length);

    public static void SetGearInventoryRowCount(int newRowCount) => _gearInventoryRows = newRowCount;

    /// <summary>
    /// Four rows give 20 places, and the best expansion item adds its value, cut to a whole number.
    /// Only the best one counts, so expansions don't add up.
    /// </summary>
    public static int MaxGearInventorySpace() =>
        NumGearInventoryRows * PlacesPerRow + (int)(keyItems.BestItemInCategory(KeyItemCategory.InvExpansion)?.Def?.value ?? 0);

    /// <summary>True when the bags have room for that many more pieces. Chests take up room too.</summary>
    public static bool HasEnoughRoomForNewGear(int numNewGear) => MaxGearInventorySpace() >= numNewGear + GetGearCount() + GetChestCount();

    /// <summary>
    /// Unsorted contents of one store, without chests. The character makes no difference here.
    /// </summary>
    public static List<IInventoryItem> GetInventoryForType(InventoryType type, CharacterClassInst? character) =>
        type switch
        {
            InventoryType.Weapons => GetGearInventoryOfType(GearType.Weapon),
            InventoryType.Armor => GetGearInventoryOfType(GearType.Armor),
            InventoryType.Helmets => GetGearInventoryOfType(GearType.Helmet),
            InventoryType.Accessories => GetGearInventoryOfType(GearType.Accessory),
            InventoryType.Tools => [.. _toolInstances.Values],
            InventoryType.Items => [.. GetAllItemInstances()],
            _ => [],
        };

    public static List<IInventoryItem> GetGearInventoryOfType(GearType type) => [.. _gearInstances.Values.Where(gear => gear.GearDef.type == type)];

    /// <summary>
    /// The sorted lists for the tabs. Only abilities use the character, and a null one gives an
    /// empty list.
    /// </summary>
    public static List<IInventoryItem> GetInventoryForType(InvSlotsType type, CharacterClassInst? character) =>
        type switch
        {
            InvSlotsType.Gear => GetCurrentInventoryGear(),
            InvSlotsType.Items => GetCurrentItemInventory(),
            InvSlotsType.Abilities => GetAbilityInventory(character),
            InvSlotsType.Tools => GetCurrentTools(),
            _ => [],
        };

    public static List<IInventoryItem> GetCurrentInventoryGear() => Sorted([.. _gearInstances.Values, .. _chestsByInstId.Values], Game.SortItemsForGearTab);

    public static List<IInventoryItem> GetCurrentItemInventory() =>
        Sorted(GetAllItemInstances().Where(item => item.Def is { showInInventory: true }), Game.SortItems);

    public static List<IInventoryItem> GetAbilityInventory(CharacterClassInst? character) =>
        Sorted(character?.GetAllAbilityInventoryItems() ?? [], Game.SortAbilities);

    public static List<IInventoryItem> GetCurrentTools() => Sorted(_toolInstances.Values, Game.SortTools);

    /// <summary>True when a list contains something that the player hasn't looked at, for the badge on its tab.</summary>
    public static bool AnyNewItemsInInventoryType(InvSlotsType type) =>
        CurrentClassInst is { } current && GetInventoryForType(type, current).Exists(item => item.DO_NOT_USE_IsNew(current));

    /// <summary>
    /// Gear and items have their own checks because they look beyond the current class. Whatever
    /// else is listed is equipped only if the current class has it, and never without such a class.
    /// </summary>
    public static bool IsInventoryItemCurrentlyEquipped(IInventoryItem? item) =>
        item switch
        {
            null => false,
            GearInstance gear => IsGearCurrentlyEquipped(gear),
            ItemInst stack => IsItemCurrentlyEquipped(stack),
            _ => CurrentClassInst is { } current && item.IsEquipped(current),
        };

    /// <summary>
    /// Sorts into a new list and leaves the store as it is. The sort is stable, so equal entries
    /// don't change places between calls while the store stays the same.
    /// </summary>
    static List<IInventoryItem> Sorted(IEnumerable<IInventoryItem> items, Comparison<IInventoryItem> order) =>
        [.. items.OrderBy(item => item, Comparer<IInventoryItem>.Create(order))];
}
