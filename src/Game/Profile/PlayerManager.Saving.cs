namespace Emberway;

public static partial class PlayerManager
{
    static bool unsaved;
    static bool savingAsOne;

    /// <summary>For what comes by the dozen in a run: one save for all of a step.</summary>
    public static void SaveSoon() => unsaved = true;

    /// <summary>Ends each step of a run: whatever ends the process then, the player keeps what he was given.</summary>
    public static void SaveGranted()
    {
        if (unsaved)
            SavePlayerData(false);
    }

    /// <summary>For changes that belong together although some of them save by themselves: the file gets all of them or none.</summary>
    public static void SaveAsOne(Action changes)
    {
        savingAsOne = true;
        try
        {
            changes();
        }
        finally
        {
            savingAsOne = false;
        }
        SavePlayerData(false);
    }

    public static void SavePlayerData(bool toCloud)
    {
        if (!savingAsOne)
            SavePlayerData(PlatformManager.saveData, toCloud);
    }

    /// <summary>A record that was never taken as the profile is written as it stands: the tables here belong to another one.</summary>
    public static void SavePlayerData(PlatformSaveData? data, bool toCloud)
    {
        if (data is null)
            return;
        if (data.playerData == installed)
            WriteBack(data.playerData);
        unsaved = false;
        Game.SavePlatformData(data, toCloud);
        if (Game.focus != GameFocus.AdventureMode)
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
