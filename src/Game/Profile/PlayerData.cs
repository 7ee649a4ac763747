namespace Emberway;

/// <summary>
/// The whole profile, as it is saved. Features change it through the player manager, which keeps some of it in tables
/// of its own and writes them back here before each save.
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

    /// <summary>Stored energy without what lies over the maximum.</summary>
    public int energy;

    public int overCapEnergy;
    public int additionalMaxEnergy;

    /// <summary>The second from which regeneration counts.</summary>
    public int energyUnixStamp;

    public int legendaryCount;
    public bool hasLegendary = true;
    public int legendaryMonsterLevelAdd;
    public int legendaryEnergyCostAdd;
    public int legendaryMaxLevel = 99;
    public List<int> trackRewardedAdWatchTimestamps = [];
    public int dailyResetUnixStamp;
    public int dailyLoginUnixStamp;

    /// <summary>The end of the latest day that has brought its gift.</summary>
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

    /// <summary>Who has come home to the town; empty until somebody was met.</summary>
    public string npcTracking = "";

    public ChestInst[] chests = [];

    /// <summary>On their way home from a run that is not over.</summary>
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

    /// <summary>The last few before it, in the order in which they were left.</summary>
    public List<RaidCompletion> leftRaids = [];

    public string raidStartPopupShown = "";
    public DailyLoginCompletion? loginCompletion;
    public List<int> collectedNewsRewardIds = [];

    /// <summary>Gifts of the calendar up to this news are past, and no longer remembered one by one.</summary>
    public int newsRewardsPastId;
    public LiveOps? liveOpsInst;
    public string offerwallSaleStart = "";
    public List<string> GamePromoFollowedURLS = [];
    public List<string> GamePromoNoThanksURLS = [];
    public DungeonData dungeonData = new();
    public AnglerData anglerData = new();
    public LocalServerData localServer = new();
}
