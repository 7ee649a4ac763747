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
        GrantGear();
        foreach (var chest in chestRewardInsts ?? [])
            chest.rewardData.GrantAll();
        if (levelUpData is not null)
        {
            PlayerManager.CurrentClassInst?.AddPossibleLevelUpData(levelUpData);
            PlayerManager.AddNewClassInstances(levelUpData.newCharacters);
        }
        if (xp > 0)
            PlayerManager.AddXp(xp, true);
    }

    /// <summary>As much as the bags take. The rest is his too, once he has made room.</summary>
    void GrantGear()
    {
        var all = gear ?? [];
        var taken = all.TakeWhile(piece =>
        {
            var hasRoom = PlayerManager.HasEnoughRoomForNewGear(1);
            if (hasRoom)
                PlayerManager.AddGearInstance(piece);
            return hasRoom;
        }).ToArray();
        (gear, pendingGear) = (taken, [.. pendingGear ?? [], .. all[taken.Length..]]);
        PlayerManager.OfferLoot(pendingGear);
    }
}
