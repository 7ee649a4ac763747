namespace Emberway;

public sealed partial class ItemInst : IInventoryItem
{
    ItemDef? _def;

    public ItemDef? Def => _def ??= DefManager.GetItemDef(itemDefId);

    public void Initialize() => isNew |= Game.localDataInstance.CheckForNotification(itemDefId, NotificationType.Items);

    public bool IsEquipped(CharacterClassInst character) => character.IsItemCurrentlyEquipped(this);

    public EquipSlotType GetEquipSlotType() => EquipSlotType.Item;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => isNew;

    public int GetCreationUnixTime() => 0;

    public long GetEquipInstanceId() => itemDefId;

    /// <summary>Only battle items are carried, and only one potion of each kind.</summary>
    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        if (Def is not { } def)
            return false;
        var potion = def.sharedCooldownType switch
        {
            ItemSharedCooldownType.HPPotion => "ui_hp_potion_name",
            ItemSharedCooldownType.APPotion => "ui_ap_potion_name",
            ItemSharedCooldownType.AltPotion => "ui_alt_potion_name",
            _ => null,
        };
        if (potion is not null && character.GetEquipSlotsOfType(EquipSlotType.Item).Any(slot => PlayerManager.GetItemInstance((int)slot.defId)?.Def?.sharedCooldownType == def.sharedCooldownType))
        {
            equipRuleViolationText = LocalizationManager.GetText("ui_potion_rule").Replace("{POTION_TYPE}", LocalizationManager.GetText(potion));
            return false;
        }
        return def.type == ItemType.Battle && !IsEquipped(character);
    }

    /// <summary>How many go into a run: all, but of potions no more than the class can carry.</summary>
    public void RefreshEquipCount(CharacterClassInst? character) =>
        equippedCount = Def?.subtype == ItemSubtype.Potion && character is not null ? Math.Min(count, character.PotionCapacity) : count;
}
