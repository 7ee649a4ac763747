namespace Emberway;

/// <summary>The state of the in-process server. It is part of the save.</summary>
public sealed class LocalServerData
{
    public List<MerchantStock> merchants = [];

    /// <summary>The last id of an offered piece of gear. Ids are never reused, so the player always gets the piece that was shown.</summary>
    public long lastOfferId;

    public RuzadoInstData trader = new();
    public List<ChestDistanceEventInst> chestEvents = [];
    public List<ProgressChestInst> progressChests = [];
    public List<MysteryChestInst> mysteryChests = [];

    /// <summary>When the latest ordinary mystery chests were found. Their number within a few hours is limited.</summary>
    public List<int> mysteryChestTimes = [];
    public List<MailInstance> mails = [];

    /// <summary>The highest fish id so far. Ids are never reused.</summary>
    public long lastMailId;

    /// <summary>Mail that is sent only once, even after it has been deleted.</summary>
    public List<int> sentMailDefIds = [];

    public List<ScoreRecord> scores = [];

    /// <summary>The highest fish id so far. Ids are never reused.</summary>
    public int lastFishId;

    /// <summary>The player's state in each rush seen so far.</summary>
    public List<PlayerRushInstance> rushes = [];

    /// <summary>All blessings, including expired ones.</summary>
    public List<BlessingInst> blessings = [];

    public ShopStock shop = new();

    /// <summary>The calendar season in which the player last received a gift from support, or first played.</summary>
    public int supportSeason;

    /// <summary>The reported progress in percent, by the achievement's id at the games service.</summary>
    public Dictionary<string, float> achievementReports = [];
}
