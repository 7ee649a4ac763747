namespace Emberway;

/// <summary>
/// Anything that can be in an inventory slot. Slots, shops and windows only use this interface; the default methods describe an item that can't be
/// equipped or bought and has no countdown.
/// </summary>
public interface IInventoryItem
{
    /// <summary>Called after the item was loaded or created; also takes over a pending "new" badge.</summary>
    void Initialize();

    /// <summary>The name of the icon in the interface's atlas.</summary>
    string GetIconSpriteName();

    bool IsEquipped(CharacterClassInst character);

    void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex) { }

    void Unequip(CharacterClassInst character) { }

    int GetOwnedCount() => 1;

    int GetBaseLevel(CharacterClassInst character) => 0;

    /// <summary>The level for display, including bonuses.</summary>
    int GetModifiedLevel(CharacterClassInst character) => GetBaseLevel(character);

    /// <param name="equipRuleViolationText">The reason why it can't be equipped; may be empty.</param>
    bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return false;
    }

    EquipSlotType GetEquipSlotType();

    Rarity GetRarity() => Rarity.None;

    /// <summary>True when the player has to choose one of several slots.</summary>
    bool HasEquipMode() => false;

    /// <summary>True until the player has looked at the item. In normal use, despite its name.</summary>
    bool DO_NOT_USE_IsNew(CharacterClassInst character) => false;

    void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) { }

    /// <summary>0 when the time is unknown.</summary>
    int GetCreationUnixTime() => 0;

    bool ShowTrashIcon() => false;

    bool ShowDetailsIcon() => false;

    /// <summary>An animation over the icon.</summary>
    UIAnimationType GetOverlayAnimation() => UIAnimationType.NONE;

    string GetCountdownTimeLeft() => "";

    /// <summary>The remaining part of the countdown, from 1 to 0.</summary>
    float GetCountdownPercentLeft() => 0;

    /// <summary>True when the slot has to be redrawn every step.</summary>
    bool HasUITick() => false;

    MerchantItemType GetMerchantType() => MerchantItemType.NONE;

    int GetMerchantDefId() => (int)GetEquipInstanceId();

    int GetMerchantBuyCost() => 0;

    bool CostsGemsForMerchant() => false;

    int GetMerchantGemBuyCost() => GetMerchantBuyCost();

    /// <summary>-1 outside a merchant's shop.</summary>
    int GetMerchantSellCost() => 0;

    void SetFromMerchantShop() { }

    bool InMerchantShop() => false;

    /// <summary>Fills the details window with the values for that class.</summary>
    void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst) { }

    string GetItemName();

    /// <summary>The id by which a class's equip slot refers to this item.</summary>
    long GetEquipInstanceId();
}
