namespace Emberway;

public static partial class PlayerManager
{
    public static void SavePlayerData(bool toCloud) => SavePlayerData(PlatformManager.saveData, toCloud);

    /// <summary>A record that was never taken as the profile is written as it stands: the tables here belong to another one.</summary>
    public static void SavePlayerData(PlatformSaveData? data, bool toCloud)
    {
        if (data is null)
            return;
        if (data.playerData == installed)
            WriteBack(data.playerData);
        Game.SavePlatformData(data, toCloud);
        SaveFavourites();
    }

    static void WriteBack(PlayerData playerData)
    {
        playerData.seenFlags = (long)SeenFlags.currentFlags;
        playerData.characterData = [.. _classInstances.Values, .. disabledClasses];
        playerData.itemData = [.. _itemInstances.Values, .. disabledItems];
        playerData.perks = [.. _playerPerkInstances.Values, .. disabledPerks];
        playerData.tools = [.. _toolInstances.Values, .. disabledTools];
        playerData.chests = [.. _chestsByInstId.Values];
        WriteCarriedLoot(playerData);
        playerData.achievementData = playerAchievements.ToArray();
        playerData.stats = PlayerStatManager.ToArray();
        playerData.keyItemData = keyItems.ToArray();
        foreach (var inst in _classInstances.Values)
            inst.WriteBack();
        playerData.monsterStats = [.. monsterMastery.monsterStatsDic.Values];
        playerData.gear = [.. _gearInstances.Values];
        playerData.gearInventoryRows = _gearInventoryRows;
        playerData.gold = _gold;
        playerData.gems = _gems;
        playerData.socialMediaData = socialMediaData;
        playerData.newGearData = [.. _newGearData.Values];
        playerData.currentClass = _currentClass;
        areaData.WriteBack();
    }
}
