namespace Emberway;

/// <summary>
/// The whole saved profile. It is changed through the player manager, which keeps parts of it in its own tables and writes them back here before each
/// save.
/// </summary>
public sealed class PlayerData
{
    public int playerId;
    public string playerCode = "";
    public string authToken = "";
    public PlayerDisplayData displayData = new();
    public int registerUnixTimestamp;
    public CharacterClass currentClass;
    public int gold;
    public int gems;

    /// <summary>The stored energy, without the part above the maximum.</summary>
    public int energy;

    public int overCapEnergy;
    public int additionalMaxEnergy;

    /// <summary>The Unix time from which energy regeneration is counted.</summary>
    public int energyUnixStamp;

    public int legendaryCount;
    public bool hasLegendary = true;
    public int legendaryMonsterLevelAdd;
    public int legendaryEnergyCostAdd;
    public int legendaryMaxLevel = 99;
    public List<int> trackRewardedAdWatchTimestamps = [];
    public int dailyResetUnixStamp;
    public int dailyLoginUnixStamp;

    /// <summary>The end of the last day whose daily gift was given.</summary>
    public int giftedUntilUnixStamp;

    public int latestUnixTimeStamp;
    public List<RewardType> dailyRewardsCollected = [];
    public int adWatchesLeft;
    public int dailyWheelsLeft;
    public int dailyRelicsLeft;
    public int dailyRelicStrikesLeft;
    public int dailyRevivesLeft;
    public int dailyAdRevivesLeft;
    public int dailyFreeBoostsLeft;
    public int gearInventoryRows;
    public GearInstance[] gear = [];
    public CharacterClassInst[] characterData = [];
    public ItemInst[] itemData = [];
    public PlayerPerkInst[] perks = [];
    public ToolInst[] tools = [];
    public PlayerStatInst[] stats = [];
    public PlayerAchievementInst[] achievementData = [];
    public KeyItemInst[] keyItemData = [];
    public AreaData areaData = new();

    /// <summary>The characters who have returned to the town; empty until the first one has been met.</summary>
    public string npcTracking = "";

    public ChestInst[] chests = [];

    /// <summary>Gear found in a run that hasn't ended yet.</summary>
    public GearInstance[] carriedGear = [];

    public ChestInst[] carriedChests = [];
    public MinigameData minigameData = new();
    public MonsterStats[] monsterStats = [];
    public SocialMediaData[] socialMediaData = [];
    public AdBonusData adBonusData = new();
    public MapInfo mapCompletion = new();
    public NewGearData[] newGearData = [];
    public int numHealthPotions;
    public bool hasPendingRunBoost;
    public FreeItemsInst? freeItems;
    public long seenFlags;
    public OrvMetrics.Player? playerMetrics;
    public RaidCompletion? raidCompletion;
    public RaidDebt raidDebt = new();

    /// <summary>The last few raids before the current one, in the order in which the player left them.</summary>
    public List<RaidCompletion> leftRaids = [];

    public string raidStartPopupShown = "";
    public DailyLoginCompletion? loginCompletion;
    public List<int> collectedNewsRewardIds = [];

    /// <summary>The highest id of past calendar news. Their gifts are over, and aren't listed one by one any more.</summary>
    public int newsRewardsPastId;
    public LiveOps? liveOpsInst;
    public string offerwallSaleStart = "";
    public List<string> GamePromoFollowedURLS = [];
    public List<string> GamePromoNoThanksURLS = [];
    public DungeonData dungeonData = new();
    public AnglerData anglerData = new();
    public LocalServerData localServer = new();
}
