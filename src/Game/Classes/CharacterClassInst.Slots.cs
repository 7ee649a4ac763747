using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The class's equipped gear, items, abilities and tools. A slot stores a definition id; the profile owns the item itself.</summary>
public sealed partial class CharacterClassInst
{
    static readonly EquipSlotType[] gearTypes = [EquipSlotType.Weapon, EquipSlotType.Armor, EquipSlotType.Helmet, EquipSlotType.Accessory];

    [JsonIgnore]
    public Dictionary<EquipSlotType, EquipSlot[]> slots = [];

    /// <summary>Always creates the full set of slots; additional ones in the save are ignored.</summary>
    public void InitializeEquipSlots()
    {
        slots = [];
        for (var type = EquipSlotType.Weapon; type < EquipSlotType.Count; type++)
            CreateEquipSlots(type, EquipSlot.GetMaxEquipSlotCountForType(type));
        gearSlots = [];
        foreach (var type in gearTypes)
            AddEquipSlotsOfTypeToList(gearSlots, type);
        foreach (var saved in equipSlots)
            StoreInSlot(saved);
    }

    void StoreInSlot(EquipSlot given)
    {
        if (slots.TryGetValue(given.slotType, out var ofType) && given.slotIndex >= 0 && given.slotIndex < ofType.Length)
            ofType[given.slotIndex].defId = given.defId;
    }

    public void CreateEquipSlots(EquipSlotType type, int count) =>
        slots[type] = [.. Enumerable.Range(0, count).Select(index => new EquipSlot { slotType = type, slotIndex = index })];

    public void AddEquipSlotsOfTypeToList(List<EquipSlot> list, EquipSlotType type) => list.AddRange(GetEquipSlotsOfType(type));

    public EquipSlot[] GetEquipSlotsOfType(EquipSlotType type) => slots.GetValueOrDefault(type) ?? [];

    public List<EquipSlot> GetGearSlots() => gearSlots;

    public long GetInstanceIdForSlot(EquipSlotType type, int index)
    {
        var ofType = GetEquipSlotsOfType(type);
        return ofType.Length == 0 ? -1 : ofType[Math.Clamp(index, 0, ofType.Length - 1)].defId;
    }

    public bool IsEquipped(EquipSlotType type, int index, long instanceId) => instanceId != -1 && GetInstanceIdForSlot(type, index) == instanceId;

    public bool IsGearCurrentlyEquipped(GearInstance gear) => gearSlots.Exists(slot => slot.defId == gear.gearDefId);

    public bool IsItemCurrentlyEquipped(ItemInst item) => Array.Exists(GetEquipSlotsOfType(EquipSlotType.Item), slot => slot.defId == item.itemDefId);

    public bool IsItemCurrentlyEquippedInSlotIndex(int index) => GetInstanceIdForSlot(EquipSlotType.Item, index) != -1;

    public GearInstance? GetWeapon() => GetGearForDefId(GetInstanceIdForSlot(EquipSlotType.Weapon, 0));

    public GearInstance? GetArmor() => GetGearForDefId(GetInstanceIdForSlot(EquipSlotType.Armor, 0));

    public GearInstance? GetHelmet() => GetGearForDefId(GetInstanceIdForSlot(EquipSlotType.Helmet, 0));

    public static GearInstance? GetGearForDefId(long id) => id == -1 ? null : PlayerManager.GetGearById(id);

    public List<GearInstance> GetEquippedGear() => [.. gearSlots.Select(slot => GetGearForDefId(slot.defId)).OfType<GearInstance>()];

    public ToolInst? GetEquippedTool() => PlayerManager.GetToolInst((int)GetInstanceIdForSlot(EquipSlotType.Tool, 0));

    /// <summary>The index of the slot that contains the item, or -1.</summary>
    public int GetEquipSlotIndex(IInventoryItem item) =>
        Array.FindIndex(GetEquipSlotsOfType(item.GetEquipSlotType()), slot => slot.defId == item.GetEquipInstanceId());

    public IInventoryItem? GetInventoryItemForEquipSlot(EquipSlotType type, int index)
    {
        var id = GetInstanceIdForSlot(type, index);
        return type switch
        {
            EquipSlotType.Item => PlayerManager.GetItemInstance((int)id),
            EquipSlotType.Ability => GetAbilityInstance((int)id) is null ? null : GetAbilityInventoryItem((int)id),
            EquipSlotType.Tool => PlayerManager.GetToolInst((int)id),
            _ => GetGearForDefId(id),
        };
    }

    /// <summary>Removes used-up stacks from the inventory and their slots.</summary>
    public void DeleteItemsWithZeroQuantity()
    {
        foreach (var slot in GetEquipSlotsOfType(EquipSlotType.Item))
        {
            if (PlayerManager.GetItemInstance((int)slot.defId) is { count: <= 0 } item)
                PlayerManager.DeleteItem(item);
        }
    }

    public static bool CanEquipGearSubtype(GearSubtype subtype) => true;

    /// <summary>Finds the first unlocked slot that is empty; the index is -1 when all are in use.</summary>
    public bool HasOpenEquipSlot(EquipSlotType type, out int openSlotIndex)
    {
        openSlotIndex = Array.FindIndex(GetEquipSlotsOfType(type), IsOpen);
        if (openSlotIndex >= GetNumberOfEquipSlots(type))
            openSlotIndex = -1;
        return openSlotIndex >= 0;
    }

    /// <summary>What the game no longer has doesn't keep its place.</summary>
    static bool IsOpen(EquipSlot slot) =>
        slot.slotType switch
        {
            EquipSlotType.Item => DefManager.GetItemDef((int)slot.defId) is null,
            EquipSlotType.Ability => DefManager.GetAbilityDef((int)slot.defId) is null,
            EquipSlotType.Tool => DefManager.GetToolDef((int)slot.defId) is null,
            _ => DefManager.GetGearDef((int)slot.defId) is null,
        };

    public int TryEquip(EquipSlotType type, long id)
    {
        if (HasOpenEquipSlot(type, out var index))
            Equip(type, index, id);
        return index;
    }

    public void Equip(EquipSlotType type, int index, long instanceId)
    {
        var slot = GetEquipSlotsOfType(type)[index];
        var changed = slot.defId != instanceId;
        slot.defId = instanceId;
        PlayerManager.RefreshDisplayData();
        if (changed)
            UpdateEquipSlotResponse();
        PlayerManager.LookChanged(null);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    public void Unequip(EquipSlotType type, int index, bool updateServer, bool refreshUI)
    {
        var slot = GetEquipSlotsOfType(type)[index];
        var changed = slot.defId != -1;
        slot.defId = -1;
        PlayerManager.RefreshDisplayData();
        if (changed && updateServer)
            UpdateEquipSlotResponse();
        if (refreshUI)
            PlayerManager.LookChanged(null);
    }

    /// <summary>What the hero looks like is stored in a file of its own.</summary>
    static void UpdateEquipSlotResponse() => Game.SaveCharacterDisplayDataToDisk(PlayerManager.displayData);

    public void UnequipGearInstance(GearInstance gear)
    {
        foreach (var slot in gearSlots.Where(slot => slot.defId == gear.gearDefId))
            Unequip(slot.slotType, slot.slotIndex, updateServer: false, refreshUI: false);
    }

    public void UnequipItem(ItemInst item)
    {
        foreach (var slot in GetEquipSlotsOfType(EquipSlotType.Item).Where(slot => slot.defId == item.itemDefId))
            Unequip(slot.slotType, slot.slotIndex, updateServer: false, refreshUI: false);
    }

    /// <summary>
    /// An item in a locked slot is still used in runs, and no view can take it out. Besides a reset of skills, which locks slots, saves of earlier
    /// versions have such items, in any class. The hero must have this class already, since the number of slots is the hero's.
    /// </summary>
    public void EmptyLockedItemSlots()
    {
        foreach (var slot in GetEquipSlotsOfType(EquipSlotType.Item).Skip(GetNumberOfEquipSlots(EquipSlotType.Item)))
            Unequip(slot.slotType, slot.slotIndex, updateServer: true, refreshUI: false);
    }

    public void DEBUG_DeleteAllGear()
    {
        foreach (var slot in gearSlots)
            slot.defId = -1;
    }

    /// <summary>The number of unlocked slots. The hero's attributes unlock more of them for items.</summary>
    public static int GetNumberOfEquipSlots(EquipSlotType type) =>
        type switch
        {
            EquipSlotType.Item => Math.Min(STARTING_ITEM_SLOTS + PlayerManager.HeroValue(Attrib.AddItemSlot), EquipSlot.MAX_ITEM_SLOTS),
            EquipSlotType.Ability => Math.Min(STARTING_ABILITY_SLOTS + PlayerManager.HeroValue(Attrib.AddAbilitySlot), EquipSlot.MAX_ABILITY_SLOTS),
            >= EquipSlotType.Weapon and <= EquipSlotType.Tool => 1,
            _ => -1,
        };

    /// <summary>The number of slots that menus show as locked.</summary>
    public static int GetNumberOfLockedSlots(EquipSlotType type) =>
        type switch
        {
            EquipSlotType.Item => EquipSlot.MAX_ITEM_SLOTS - STARTING_ITEM_SLOTS - PlayerManager.HeroValue(Attrib.AddItemSlot),
            EquipSlotType.Ability => EquipSlot.MAX_ABILITY_SLOTS - STARTING_ABILITY_SLOTS - PlayerManager.HeroValue(Attrib.AddAbilitySlot),
            _ => 0,
        };
}
