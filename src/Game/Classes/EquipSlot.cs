namespace Emberway;

/// <summary>One of the class's slots for gear, an item, an ability or a tool.</summary>
public sealed class EquipSlot
{
    public const int MAX_WEAPON_SLOTS = 1;
    public const int MAX_ARMOR_SLOTS = 1;
    public const int MAX_HELMET_SLOTS = 1;
    public const int MAX_ACCESSORY_SLOTS = 1;
    public const int MAX_ITEM_SLOTS = 4;
    public const int MAX_ABILITY_SLOTS = 3;
    public const int MAX_TOOL_SLOTS = 1;
    public const int MAX_EQUIP_SLOTS = 5;

    public EquipSlotType slotType;
    public int slotIndex;

    /// <summary>The definition id of the slot's content, -1 when it is empty.</summary>
    public long defId = -1;

    public static int GetMaxEquipSlotCountForType(EquipSlotType type) =>
        type switch
        {
            EquipSlotType.Weapon => MAX_WEAPON_SLOTS,
            EquipSlotType.Armor => MAX_ARMOR_SLOTS,
            EquipSlotType.Helmet => MAX_HELMET_SLOTS,
            EquipSlotType.Accessory => MAX_ACCESSORY_SLOTS,
            EquipSlotType.Item => MAX_ITEM_SLOTS,
            EquipSlotType.Ability => MAX_ABILITY_SLOTS,
            EquipSlotType.Tool => MAX_TOOL_SLOTS,
            _ => 0,
        };

    public static int GetMaxSlotSize(EquipSlotType type) => GetMaxEquipSlotCountForType(type);
}
