/*
 * Works out what the ability's card may offer from its definition, the current class and the
 * player's level and gold. RefreshState sets all the flags in one pass, and the later ones build
 * on the earlier, so their order matters.
 */
namespace Emberway;

/// <summary>What the player can do with it, as of the last refresh.</summary>
public sealed partial class CmpAbility
{
    public bool locked;
    public bool owned;
    public bool equipped;
    public bool canEquip;
    public bool canUpgrade;
    public bool canPurchase;
    public bool hasEnoughGold;
    public bool isNew;

    /// <summary>It isn't sold but won in an area of the map.</summary>
    public bool isUnlockedFromNode;
    public string unlockNodeName = "";
    public string unlockDifficulty = "";

    public void RefreshState()
    {
        var current = PlayerManager.CurrentClassInst;
        inst = def is null ? null : current?.GetAbilityInstance(def.id);
        owned = inst is not null;
        // An owned ability skips the lookup, so it never counts as one still to be won.
        var area = def is null || owned ? null : DefManager.GetMapZoneArea(def.areaUnlockId);
        isUnlockedFromNode = area is not null;
        (unlockNodeName, unlockDifficulty) = area is null ? ("", "") : (area.Name, def!.areaUnlockDifficulty.LocalizedNameEX());
        // With a required level of 5, level 4 is locked and level 5 isn't.
        locked = def is not null && !owned && !isUnlockedFromNode && PlayerManager.PlayerLevel < def.playerReqLevel;
        canPurchase = def is { canBuy: true } && !owned && !locked && !isUnlockedFromNode;
        // An instance can only have come from a class, so current isn't null here.
        equipped = inst is not null && inst.IsEquipped(current!);
        isNew = inst is not null && (inst.isNew || inst.HasNewUnlockedEnchantments());
        canEquip = owned && !equipped;
        canUpgrade = inst is { MaxLevel: false };
        hasEnoughGold = canUpgrade && inst!.UpgradeCost < PlayerManager.Gold;
    }
}
