namespace Emberway;

/// <summary>What the in-process service has to remember. It lies in the save.</summary>
public sealed class LocalServerData
{
    public List<MerchantStock> merchants = [];

    /// <summary>No two pieces of gear were ever offered under one number: the player gets the piece that was shown.</summary>
    public long lastOfferId;

    public RuzadoInstData trader = new();
    public List<MysteryChestInst> mysteryChests = [];

    /// <summary>When the latest ordinary ones were found: there are only so many in a few hours.</summary>
    public List<int> mysteryChestTimes = [];
    public List<MailInstance> mails = [];

    /// <summary>Ids only grow.</summary>
    public long lastMailId;

    /// <summary>Letters that come once, however long they are kept.</summary>
    public List<int> sentMailDefIds = [];

    public List<ScoreRecord> scores = [];

    /// <summary>Ids only grow.</summary>
    public int lastFishId;

    /// <summary>One for each rush that the player has seen.</summary>
    public List<PlayerRushInstance> rushes = [];

    /// <summary>Also those that have run out.</summary>
    public List<BlessingInst> blessings = [];

    public ShopStock shop = new();

    /// <summary>The season of the calendar in which support has sent something last, or has met the player.</summary>
    public int supportSeason;

    /// <summary>In percent, by the id that a games service would know.</summary>
    public Dictionary<string, float> achievementReports = [];
}
