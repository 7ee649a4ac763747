namespace Emberway;

/// <summary>A group of rewards that are given together.</summary>
public sealed class RewardData
{
    /// <summary>True when the object contains data.</summary>
    public bool valid;

    public KeyItemInst[]? keyItems;
    public ItemInst[]? items;
    public ToolInst[]? tools;
    public GearInstance[]? gear;

    /// <summary>Gear that waits until the player has room for it.</summary>
    public GearInstance[]? pendingGear;

    public ChestRewardInst[]? chestRewardInsts;
    public int xp;
    public int gems;
    public int gold;
    public CharacterLevelUpData? levelUpData;
    public long newGoldBalance = -1;
    public long newGemBalance = -1;

    public bool IsEmpty() =>
        IsEmpty(keyItems)
        && IsEmpty(items)
        && IsEmpty(tools)
        && IsEmpty(gear)
        && IsEmpty(pendingGear)
        && IsEmpty(chestRewardInsts)
        && xp == 0
        && gold == 0
        && gems == 0
        && levelUpData is not { IsEmpty: false };

    static bool IsEmpty(Array? list) => list is not { Length: > 0 };

    /// <summary>The player has received the rewards. Also set by a server that has already granted them.</summary>
    public bool granted;

    /// <summary>Gives all rewards to the player, once, and saves. Gear that doesn't fit waits for the screen that shows it.</summary>
    public void Grant(bool showLevelUpEffect = false)
    {
        GrantAll(showLevelUpEffect);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    void GrantAll(bool showLevelUpEffect)
    {
        if (granted)
            return;
        granted = true;
        PayForTwins();
        PayForOverflow();
        PlayerManager.ModifyGold(gold, true);
        PlayerManager.ModifyGems(gems);
        GrantThings();
        foreach (var chest in chestRewardInsts ?? [])
            chest.rewardData.GrantAll(showLevelUpEffect);
        if (levelUpData is not null)
        {
            PlayerManager.CurrentClassInst?.AddPossibleLevelUpData(levelUpData);
            PlayerManager.AddNewClassInstances(levelUpData.newCharacters);
        }
        if (xp > 0)
            PlayerManager.AddXp(xp, showLevelUpEffect);
    }

    /// <summary>Replaces gear that the player already owns by its price, since there is only one of each piece.</summary>
    void PayForTwins()
    {
        if (gear is null)
            return;
        var fresh = gear.DistinctBy(piece => piece.gearDefId).Where(piece => PlayerManager.GetGearById(piece.gearDefId) is null).ToArray();
        gold += gear.Except(fresh).Sum(piece => piece.GetGoldSellCost());
        gear = fresh;
    }

    /// <summary>Sells the items that don't fit on a full stack.</summary>
    void PayForOverflow()
    {
        if (items is null)
            return;
        var kept = new Dictionary<int, int>();
        foreach (var item in items)
        {
            if (item.Def is not { maxQuantity: > 0 } def)
                continue;
            var held = (PlayerManager.GetItemInstance(item.itemDefId)?.count ?? 0) + kept.GetValueOrDefault(item.itemDefId);
            var fits = Math.Clamp(def.maxQuantity - held, 0, item.count);
            gold += (item.count - fits) * item.GetMerchantSellCost();
            item.count = fits;
            kept[item.itemDefId] = kept.GetValueOrDefault(item.itemDefId) + fits;
        }
        items = Array.FindAll(items, item => item.count > 0);
    }

    void GrantThings()
    {
        foreach (var keyItem in keyItems ?? [])
        {
            keyItem.isNew = true;
            PlayerManager.keyItems.AddKeyItem(keyItem);
        }
        foreach (var item in items ?? [])
            PlayerManager.AddItems(item.CloneIt(), setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
        foreach (var tool in tools ?? [])
        {
            tool.isNew = true;
            PlayerManager.AddToolInstance(tool, false);
        }
        foreach (var piece in gear ?? [])
        {
            piece.DO_NOT_USE_isNew = true;
            PlayerManager.AddGearInstance(piece);
        }
        PlayerManager.OfferLoot(pendingGear ?? []);
    }
}
