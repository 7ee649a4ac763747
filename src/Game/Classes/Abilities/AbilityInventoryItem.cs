/*
 * Adapts an ability definition to the inventory interface, so that it can be listed, equipped and
 * upgraded like other items. It stores no level or equipped state; each query asks the given
 * class, through its AbilityInst or its ability slots. An ability that isn't learnt has no
 * AbilityInst, so it reports level 0 and can't be equipped.
 */
namespace Emberway;

/// <summary>An ability as inventories show it, learnt or not. Its progress is stored in the class.</summary>
public sealed class AbilityInventoryItem(Ability_Def def) : IInventoryItem
{
    public readonly Ability_Def def = def;
    public bool inMerchantShop;

    public void Initialize() { }

    public string GetIconSpriteName() => def.IconSpriteName;

    public string GetItemName() => def.LocalizedName;

    public bool IsEquipped(CharacterClassInst character) => SlotOf(character) >= 0;

    static int OpenSlots => CharacterClassInst.GetNumberOfEquipSlots(EquipSlotType.Ability);

    /// <summary>
    /// Returns -1 when the ability isn't in an open slot. FindIndex throws if the slot array is
    /// shorter than OpenSlots.
    /// </summary>
    int SlotOf(CharacterClassInst character) =>
        Array.FindIndex(character.GetEquipSlotsOfType(EquipSlotType.Ability), 0, OpenSlots, slot => slot.defId == def.id);

    public void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex) => character.Equip(equipSlotType, slotIndex, def.id);

    public void Unequip(CharacterClassInst character)
    {
        // Slot 0 is a valid slot, so the test must include it.
        if (SlotOf(character) is >= 0 and var slot)
            character.Unequip(EquipSlotType.Ability, slot, updateServer: true, refreshUI: true);
    }

    public int GetBaseLevel(CharacterClassInst character) => character.GetAbilityInstance(def.id)?.level ?? 0;

    public int GetModifiedLevel(CharacterClassInst character) => GetBaseLevel(character);

    public bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return character.GetAbilityInstance(def.id) is not null && !IsEquipped(character);
    }

    public EquipSlotType GetEquipSlotType() => EquipSlotType.Ability;

    public bool DO_NOT_USE_IsNew(CharacterClassInst character) => character.GetAbilityInstance(def.id)?.isNew ?? false;

    /// <summary>
    /// The flag belongs to the class's AbilityInst, so other items for the same ability see the
    /// change too.
    /// </summary>
    public void DO_NOT_USE_ClearNewFlag(CharacterClassInst character)
    {
        if (character.GetAbilityInstance(def.id) is { } owned)
            owned.isNew = false;
    }

    public int GetCreationUnixTime() => 0;

    /// <summary>
    /// This is the definition's id, so two items for the same ability share it.
    /// </summary>
    public long GetEquipInstanceId() => def.id;

    /// <summary>
    /// Compares gold with the next price and doesn't consider whether the ability is already at its
    /// maximum level.
    /// </summary>
    public bool CanAffordUpgrade() => PlayerManager.CurrentClassInst?.GetAbilityInstance(def.id) is { } owned && PlayerManager.Gold >= owned.UpgradeCost;
}
