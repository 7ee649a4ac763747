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

    /// <summary>Takes a profile. Every table is made anew, so nothing of an earlier one stays.</summary>
    public static void SetData(PlayerData playerData)
    {
        installed = playerData;
        _playerId = playerData.playerId;
        _registerUnixTimestamp = playerData.registerUnixTimestamp;
        areaData = playerData.areaData.Init();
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
    static void Fill<TKey, TValue>(Dictionary<TKey, TValue> table, IEnumerable<TValue> saved, Func<TValue, TKey> keyOf) where TKey : notnull
    {
        foreach (var entry in saved)
        {
            if (!table.TryAdd(keyOf(entry), entry))
                Log.Warning($"The profile holds {typeof(TValue).Name} {keyOf(entry)} twice; the first one stays.");
        }
    }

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
        (furthestDistance, betterLocalDistance) = (0, false);
        hero = null;
        OnClassSwitch = OnEnergyChange = OnCurrencyChange = null;
        OnLookChange = null;
        OnAbilityLearnt = null;
        OnRelicFound = null;
        OnKeyItemFound = null;
        OnToolFound = null;
        OnClassJoined = null;
        OnFishCaught = null;
    }
}
