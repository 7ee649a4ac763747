namespace Emberway;

public sealed partial class RewardData
{
    bool granted;

    /// <summary>Gives the player everything in it, once, and saves. What has no room waits for whoever shows it.</summary>
    public void Grant()
    {
        GrantAll();
        PlayerManager.SavePlayerData(false);
    }

    void GrantAll()
    {
        if (granted)
            return;
        granted = true;
        PlayerManager.ModifyGold(gold, true);
        PlayerManager.ModifyGems(gems);
        foreach (var keyItem in keyItems ?? [])
            PlayerManager.keyItems.AddKeyItem(keyItem);
        foreach (var item in items ?? [])
            PlayerManager.AddItems(item.CloneIt(), true, false, true);
        foreach (var tool in tools ?? [])
            PlayerManager.AddToolInstance(tool, false);
        foreach (var piece in gear ?? [])
            PlayerManager.AddGearInstance(piece);
        foreach (var chest in chestRewardInsts ?? [])
            chest.rewardData.GrantAll();
        if (levelUpData is not null)
            PlayerManager.CurrentClassInst?.AddPossibleLevelUpData(levelUpData);
        if (xp > 0)
            PlayerManager.AddXp(xp, true);
    }
}
