namespace Emberway;

public sealed partial class RewardData
{
    /// <summary>The player has it. A server that has given it says so too.</summary>
    public bool granted;

    /// <summary>Gives the player everything in it, once, and saves. What has no room waits for whoever shows it.</summary>
    public void Grant(bool showLevelUpEffect = false)
    {
        GrantAll(showLevelUpEffect);
        PlayerManager.SavePlayerData(false);
    }

    void GrantAll(bool showLevelUpEffect)
    {
        if (granted)
            return;
        granted = true;
        PayForTwins();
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

    /// <summary>Nobody has a piece of gear twice: he gets its price.</summary>
    void PayForTwins()
    {
        if (gear is null)
            return;
        var fresh = gear.DistinctBy(piece => piece.gearDefId).Where(piece => PlayerManager.GetGearById(piece.gearDefId) is null).ToArray();
        gold += gear.Except(fresh).Sum(piece => piece.GetGoldSellCost());
        gear = fresh;
    }

    void GrantThings()
    {
        foreach (var keyItem in keyItems ?? [])
        {
            keyItem.isNew = true;
            PlayerManager.keyItems.AddKeyItem(keyItem);
        }
        foreach (var item in items ?? [])
            PlayerManager.AddItems(item.CloneIt(), true, false, true);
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
