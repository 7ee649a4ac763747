namespace Emberway;

/// <summary>
/// All access to the player's profile goes through this class. Parts that are looked up by id are kept in tables here and written back to the record
/// with each save; the rest is read and written directly in the record.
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
        // First, because a file that can't be opened ends this method.
        _favouriteData = Game.LoadDataFile<FavouriteData>(Game.GetFavouriteDataFilename(), false) ?? new FavouriteData();
        _favouriteData.Initialize();
        OldSaves.Mend(playerData);
        ProfileLimits.Apply(playerData);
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
        initialized = true;
        socialMediaData = playerData.socialMediaData;
        // The game may have been closed in a run in which they were used up.
        foreach (var item in _itemInstances.Values.Where(item => item.count <= 0).ToArray())
            DeleteItem(item);
    }

    /// <summary>Adds each entry under its key. When a save contains a key twice, the first entry is kept.</summary>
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
        initialized = processingRequest = unsaved = _showingNotInGuildPopup = false;
        installed = null;
        (_playerId, _registerUnixTimestamp, _gold, _gems, _gearInventoryRows, _currentClass) = (0, 0, 0, 0, 0, default);
        (_classInstances, _gearInstances, _itemInstances, _toolInstances) = ([], [], [], []);
        (_playerPerkInstances, _chestsByInstId, _newGearData) = ([], [], []);
        (disabledClasses, disabledItems, disabledTools, disabledPerks) = ([], [], [], []);
        _favouriteData = new FavouriteData();
        unclaimedLoot = [];
        _pendingMysteryChests.Clear();
        pendingReturnRewardData = null;
        (furthestDistance, betterLocalDistance, RarePayments) = (0, false, 0);
        OnClassSwitch = OnEnergyChange = OnCurrencyChange = null;
        OnLookChange = null;
    }

    /// <summary>Raised when the menu figure has to be redrawn: with the slots whose gear flashes, and a pose or null.</summary>
    public static event Action<EquipSlotType[], string?>? OnLookChange;

    public static void SetDisplayDataFromClass(CharacterClass characterClass) => ApplyAppearance(displayData, characterClass);

    /// <summary>
    /// The player's face with the gear of that class, or with starting clothes if it has none. The profile's own look isn't changed.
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

    /// <summary>Updates the look to the gear of the current class. New armour and helmets flash on the figure; weapons don't.</summary>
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

    /// <summary>Marks the profile as changed. For frequent changes in a run, which are saved together at the end of the step.</summary>
    public static void SaveSoon() => unsaved = true;

    /// <summary>Called at the end of each step of a run, so that the player keeps what was granted even if the process ends.</summary>
    public static void SaveGranted()
    {
        if (unsaved)
            SavePlayerData(toCloud: false);
    }

    /// <summary>Runs several changes that may save on their own, and saves them together: the file contains all of them or none.</summary>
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

    /// <summary>If the record isn't the loaded profile, it is written unchanged, because the tables here belong to another profile.</summary>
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
