namespace Emberway;

/// <summary>
/// The one way to the player's profile. What is looked up by id lives in tables here and goes back into the record at each
/// save; the rest is read and written in the record itself.
/// </summary>
public static partial class PlayerManager
{
    public static bool initialized;

    static PlayerData? installed;
    static int _playerId;
    static int _registerUnixTimestamp;

    public static PlayerDisplayData displayData = new();
    public static MonsterMastery monsterMastery = new();
    public static PlayerAchievements playerAchievements = new();
    public static KeyItems keyItems = new();
    public static AreaData areaData = new();
    public static NPCTracking npcStateData = new();
    public static MinigameData minigameData = new();
    public static DungeonData dungeonData = new();
    public static SocialMediaData[] socialMediaData = [];

    static PlayerData Data => PlatformManager.saveData!.playerData;

    public static int PlayerId => _playerId;

    public static int RegisterUnixTimestamp => _registerUnixTimestamp;

    public static string DisplayName => displayData.name;

    public static bool DisplayNameIsEmptyOrNull() => string.IsNullOrEmpty(displayData.name);

    public static int TotalInGameMins => (OrvMetrics.PlayerMetrics?.totalIngameTime_s.value ?? 0) / 60;

    public static int Stars => Data.mapCompletion.completionStars;

    public static bool HasCollectedSlotsOpportunity(int areaId) => Data.mapCompletion.collectedSlotSpins.Contains(areaId);

    public static FreeItemsInst? FreeItemsInst => Data.freeItems;

    /// <summary>Loads a profile and rebuilds all tables, so that nothing of the previous one remains.</summary>
    public static void SetData(PlayerData playerData)
    {
        OldSaves.Mend(playerData);
        installed = playerData;
        _playerId = playerData.playerId;
        _registerUnixTimestamp = playerData.registerUnixTimestamp;
        areaData = playerData.areaData.Init();
        npcStateData = new NPCTracking();
        npcStateData.ReloadNPCTracking(playerData.npcTracking);
        minigameData = playerData.minigameData;
        minigameData.Initialize();
        dungeonData = playerData.dungeonData;
        dungeonData.Initialize();
        monsterMastery = new MonsterMastery();
        monsterMastery.Init(playerData.monsterStats);
        playerAchievements = new PlayerAchievements();
        playerAchievements.Init(playerData.achievementData);
        keyItems = new KeyItems();
        keyItems.Init(playerData.keyItemData);
        _currentClass = playerData.currentClass;
        displayData = playerData.displayData;
        _gold = playerData.gold;
        _gems = playerData.gems;
        _gearInventoryRows = playerData.gearInventoryRows;
        SetClasses(playerData.characterData);
        SetGear(playerData.gear);
        SetItems(playerData.itemData);
        SetPlayerPerks(playerData.perks);
        SetTools(playerData.tools);
        SetChests(playerData.chests);
        TakeCarriedLoot(playerData);
        SetNewGearData(playerData.newGearData);
        PlayerStatManager.InitializeStats(playerData.stats);
        _favouriteData = Game.LoadDataFile<FavouriteData>(Game.GetFavouriteDataFilename(), false) ?? new FavouriteData();
        _favouriteData.Initialize();
        initialized = true;
        socialMediaData = playerData.socialMediaData;
    }

    /// <summary>Adds each entry under its key. A save that names one twice keeps the first.</summary>
    static void Fill<TKey, TValue>(Dictionary<TKey, TValue> table, IEnumerable<TValue> saved, Func<TValue, TKey> keyOf)
        where TKey : notnull
    {
        foreach (var entry in saved)
        {
            if (!table.TryAdd(keyOf(entry), entry))
                Log.Warning($"The profile holds {typeof(TValue).Name} {keyOf(entry)} twice; the first one stays.");
        }
    }

    [StaticReset]
    public static void Reset()
    {
        initialized = processingRequest = unsaved = false;
        installed = null;
        (_playerId, _registerUnixTimestamp, _gold, _gems, _gearInventoryRows, _currentClass) = (0, 0, 0, 0, 0, default);
        (_classInstances, _gearInstances, _itemInstances, _toolInstances) = ([], [], [], []);
        (_playerPerkInstances, _chestsByInstId, _newGearData) = ([], [], []);
        (disabledClasses, disabledItems, disabledTools, disabledPerks) = ([], [], [], []);
        _favouriteData = new FavouriteData();
        unclaimedLoot = [];
        pendingReturnRewardData = null;
        (furthestDistance, betterLocalDistance) = (0, false);
        OnClassSwitch = OnEnergyChange = OnCurrencyChange = null;
        OnLookChange = null;
    }

    /// <summary>The menu figure must be drawn anew: these pieces flash, and it takes this pose when one is named.</summary>
    public static event Action<EquipSlotType[], string?>? OnLookChange;

    public static void SetDisplayDataFromClass(CharacterClass characterClass) => ApplyAppearance(displayData, characterClass);

    /// <summary>
    /// The player's own face in what that class wears, or in a beginner's clothes while it has none. The profile's look stays as it is.
    /// </summary>
    public static PlayerDisplayData GetDisplayDataFromClass(CharacterClass characterClass)
    {
        var look = displayData.Copy();
        ApplyAppearance(look, characterClass);
        if (look.armorDefId < 0)
            look.armorDefId = startingGear[1];
        if (look.helmetDefId < 0)
            look.helmetDefId = startingGear[2];
        return look;
    }

    static void ApplyAppearance(PlayerDisplayData look, CharacterClass characterClass)
    {
        var inst = GetClassInstance(characterClass);
        look.classDefId = (int)(inst?.classDefId ?? 0);
        look.level = inst?.level ?? 0;
        look.weaponDefId = inst?.GetWeapon()?.gearDefId ?? -1;
        look.armorDefId = inst?.GetArmor()?.gearDefId ?? -1;
        look.helmetDefId = inst?.GetHelmet()?.gearDefId ?? -1;
    }

    /// <summary>Follows what the current class wears. New armour and helmets flash on the figure; weapons don't.</summary>
    public static void RefreshDisplayData()
    {
        var (armor, helmet) = (displayData.armorDefId, displayData.helmetDefId);
        SetDisplayDataFromClass(_currentClass);
        var changed = new List<EquipSlotType>();
        if (displayData.armorDefId != armor)
            changed.Add(EquipSlotType.Armor);
        if (displayData.helmetDefId != helmet)
            changed.Add(EquipSlotType.Helmet);
        if (changed.Count > 0)
            OnLookChange?.Invoke([.. changed], null);
    }

    public static void LookChanged(string? animation)
    {
        Game.player.OrNone()?.RefreshEquipment();
        OnLookChange?.Invoke([], animation);
    }

    static bool unsaved;
    static bool savingAsOne;

    /// <summary>For what comes by the dozen in a run: one save for all of a step.</summary>
    public static void SaveSoon() => unsaved = true;

    /// <summary>Ends each step of a run: even if the process ends then, the player keeps what was granted.</summary>
    public static void SaveGranted()
    {
        if (unsaved)
            SavePlayerData(toCloud: false);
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
        SavePlayerData(toCloud: false);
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
        playerData.npcTracking = npcStateData.PrepareAndReturnSerializedJSONString();
    }
}
