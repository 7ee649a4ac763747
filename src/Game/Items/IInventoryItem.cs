namespace Emberway;

/// <summary>
/// Whatever can stand in an inventory slot. The slots, shops and windows work through this alone; where a thing has nothing
/// of its own to say, it is an ordinary one that can't be worn, bought or counted down.
/// </summary>
public interface IInventoryItem
{
    /// <summary>Prepares the thing once it is loaded or made; a waiting badge is taken over here.</summary>
    void Initialize();

    /// <summary>In the atlas of the interface.</summary>
    string GetIconSpriteName();

    bool IsEquipped(CharacterClassInst character);

    void Equip(CharacterClassInst character, EquipSlotType equipSlotType, int slotIndex) { }

    void Unequip(CharacterClassInst character) { }

    int GetOwnedCount() => 1;

    int GetBaseLevel(CharacterClassInst character) => 0;

    /// <summary>The level shown, after bonuses.</summary>
    int GetModifiedLevel(CharacterClassInst character) => GetBaseLevel(character);

    /// <param name="equipRuleViolationText">Why not; empty when there is nothing to say.</param>
    bool CanEquip(CharacterClassInst character, out string equipRuleViolationText)
    {
        equipRuleViolationText = "";
        return false;
    }

    EquipSlotType GetEquipSlotType();

    Rarity GetRarity() => Rarity.None;

    /// <summary>The player chooses one of several slots for it.</summary>
    bool HasEquipMode() => false;

    bool DO_NOT_USE_IsNew(CharacterClassInst character) => false;

    void DO_NOT_USE_ClearNewFlag(CharacterClassInst character) { }

    /// <summary>0 when nobody noted it.</summary>
    int GetCreationUnixTime() => 0;

    bool ShowTrashIcon() => false;

    bool ShowDetailsIcon() => false;

    /// <summary>Plays over the icon.</summary>
    UIAnimationType GetOverlayAnimation() => UIAnimationType.NONE;

    string GetCountdownTimeLeft() => "";

    /// <summary>From 1 at the start to 0 at the end.</summary>
    float GetCountdownPercentLeft() => 0;

    /// <summary>The slot has to be drawn anew on every step.</summary>
    bool HasUITick() => false;

    MerchantItemType GetMerchantType() => MerchantItemType.NONE;

    int GetMerchantDefId() => (int)GetEquipInstanceId();

    int GetMerchantBuyCost() => 0;

    bool CostsGemsForMerchant() => false;

    int GetMerchantGemBuyCost() => GetMerchantBuyCost();

    /// <summary>-1 when there is no merchant to sell to.</summary>
    int GetMerchantSellCost() => 0;

    void SetFromMerchantShop() { }

    bool InMerchantShop() => false;

    /// <summary>Fills a window of details, as the class sees the thing.</summary>
    void SetUIInfoDetails(UIDetailsRefs refs, CharacterClassInst classInst) { }

    string GetItemName();

    /// <summary>What a class's equip slot holds for this thing.</summary>
    long GetEquipInstanceId();
}
