/*
 * Owns the live metric tables that game code adds to. Init attaches the profile's player table,
 * replaces the session tables with empty ones and lists them in metricTables, which the dump
 * methods read. It has to run before anything is sent, since that list is empty until then. The
 * tables find their metrics by reflection in MetricTable.Init, so they are created through Made,
 * or initialised by TakePlayer in the player's case.
 */
namespace Emberway;

/// <summary>The game's metrics. All tables except the player's start empty with each launch.</summary>
public static partial class OrvMetrics
{
    /// <summary>
    /// Usable before Init, but only as a placeholder: what is counted here is dropped when Init or
    /// TakePlayer puts another table in its place.
    /// </summary>
    public static Player player = Made<Player>();
    public static Sessions session = Made<Sessions>();
    public static Ads ads = Made<Ads>();
    public static TapsAndSinks tapsAndSinks = Made<TapsAndSinks>();
    public static PushNotifs pushNotifs = Made<PushNotifs>();
    public static RateUs rateUs = Made<RateUs>();
    public static Raids raids = Made<Raids>();
    public static SpecialEvent specialEvent = Made<SpecialEvent>();
    public static SpecialEventPurchases specialEventPurchases = Made<SpecialEventPurchases>();

    /// <summary>The session tables, in the order in which they are sent.</summary>
    public static MetricTable[] metricTables = [];

    /// <summary>
    /// Builds a new array from the current fields on each read. The SQL generation uses it too, and
    /// so doesn't depend on Init.
    /// </summary>
    static MetricTable[] SessionTables => [session, ads, tapsAndSinks, pushNotifs, raids, rateUs, specialEvent, specialEventPurchases];

    /// <summary>
    /// Reads the table from the loaded save, not from the player field; null without a save.
    /// </summary>
    public static Player? PlayerMetrics => PlatformManager.saveData?.playerData.playerMetrics;

    public static void Init(Player? savedPlayerMetrics)
    {
        TakePlayer(savedPlayerMetrics);
        // Must follow TakePlayer, which sets this to the current time. From 0, the first count
        // takes in the whole clock: with Init at 12 and a dump at 72, 72 seconds are added, not
        // 60.
        player.lastSentIngameTime = 0;
        session = Made<Sessions>();
        ads = Made<Ads>();
        tapsAndSinks = Made<TapsAndSinks>();
        pushNotifs = Made<PushNotifs>();
        rateUs = Made<RateUs>();
        raids = Made<Raids>();
        specialEvent = Made<SpecialEvent>();
        specialEventPurchases = Made<SpecialEventPurchases>();
        // Has to come after the tables are replaced. An earlier array would still hold the old
        // ones, and new counts would never be sent.
        metricTables = SessionTables;
        // Without player metrics in the save, the launch isn't counted in either table.
        if (PlayerMetrics is not { } saved)
            return;
        session.totalSessions.Add(1);
        // The session counter is reset by its dump, while this one keeps the total over all
        // launches.
        saved.totalSessions.Add(1);
    }

    /// <summary>Switches to another profile's table. Earlier play time isn't counted for it.</summary>
    public static void TakePlayer(Player? saved)
    {
        // The new table is not put into the save here. Init runs for a loaded table too, to
        // rebuild Fields and create metrics an old save lacks.
        player = saved ?? new Player();
        player.Init();
        player.lastSentIngameTime = (int)Clock.RealTime;
    }

    /// <summary>
    /// Without Init, Fields is empty: dumps would have no values, and the lookups by index would
    /// throw.
    /// </summary>
    public static T Made<T>()
        where T : MetricTable, new()
    {
        var table = new T();
        table.Init();
        return table;
    }

    /// <summary>The changed values of a table since it was last sent.</summary>
    public sealed class MetricTableDump
    {
        /// <summary>
        /// The name of the table's class, such as Sessions.
        /// </summary>
        public string className = "";
        public FinalMetric[] values = [];
    }

    /// <summary>A metric in the form in which it is sent.</summary>
    public sealed class FinalMetric
    {
        /// <summary>
        /// The name of the metric's class. After one launch, the session count is sent as
        /// IntMetric, totalSessions and "1".
        /// </summary>
        public string type = "";
        public string fieldName = "";
        public string fieldValue = "";
    }

    /// <summary>Starts and runs since the last dump.</summary>
    public sealed class Sessions : MetricTable
    {
        public IntMetric totalSessions = new();
        public IntMetric totalAreasRunTime_s = new();
        public IntMetric totalAreasEntered = new();
        public IntMetric totalAreasCompleted = new();
    }

    /// <summary>Raids since the last dump.</summary>
    public sealed class Raids : MetricTable
    {
        /// <summary>
        /// Add to these through the raids field, as Init replaces the object and an older reference
        /// would no longer be dumped.
        /// </summary>
        public IntMetric totalDistance = new();
        public IntMetric totalPlayCount = new();
        public IntMetric uniquePlayCount = new();
        public IntMetric floorCount = new();
        public IntMetric bossesKilled = new();
        public IntMetric monstersKilled = new();
    }

    /// <summary>The special event since the last dump.</summary>
    public sealed class SpecialEvent : MetricTable
    {
        public IntMetric uniquePlaycount = new();
        public IntMetric currencySpent = new();
        public IntMetric currencyEarnedChallenges = new();
        public IntMetric currencyEarnedEventEnemy = new();
        public IntMetric reachedEarningCap = new();
        public IntMetric dailyRelicsCompleted = new();
        public IntMetric dailyBonusWheelCompleted = new();
        public IntMetric dailyBoostCompleted = new();
        public IntMetric dailyAreasCompleted = new();
        public IntMetric completedAllDailyChallenges = new();
        public IntMetric watchedAdForCurrency = new();

        /// <summary>
        /// Lets the SQL generation add the column with ALTER TABLE when only new fields are wanted,
        /// instead of dropping and creating the table again.
        /// </summary>
        [NewColumn]
        public IntMetric currencyEarnedFromEnemies = new();
    }

    /// <summary>Purchases in the event shop, by the reward's position in the shop.</summary>
    public sealed class SpecialEventPurchases : MetricTable
    {
        /// <summary>
        /// The position among the fields is the shop index, so don't reorder these or put another
        /// metric before them.
        /// </summary>
        public IntMetric i_0 = new();
        public IntMetric i_1 = new();
        public IntMetric i_2 = new();
        public IntMetric i_3 = new();
        public IntMetric i_4 = new();
        public IntMetric i_5 = new();
        public IntMetric i_6 = new();
        public IntMetric i_7 = new();
        public IntMetric i_8 = new();
        public IntMetric i_9 = new();
        public IntMetric i_10 = new();
        public IntMetric i_11 = new();
        public IntMetric i_12 = new();

        public void AddToIndex(int count, int index)
        {
            // The limit is the number of i_ fields: 12 reaches i_12, while -1 and 13 are ignored.
            // A fourteenth position needs both a new field and a higher limit.
            if (index is >= 0 and < 13)
                ((IntMetric)Fields[index].Metric).Add(count);
        }
    }

    /// <summary>Adverts watched since the last dump.</summary>
    public sealed class Ads : MetricTable
    {
        /// <summary>
        /// Counted on its own, not as a sum of the three counters below.
        /// </summary>
        public IntMetric totalRewardedAds = new();
        public IntMetric rewardedAdWheel = new();
        public IntMetric rewardedAdPanel = new();
        public IntMetric rewardedAdRevive = new();
        public IntMetric totalInterstitialAds = new();
        public IntMetric totalOffersCompleted = new();
        public IntMetric totalOfferClicked = new();
        public IntMetric totalOfferGemsRewarded = new();
    }

    /// <summary>Launches from a reminder, by the kind of reminder.</summary>
    public sealed class PushNotifs : MetricTable
    {
        /// <summary>
        /// The field numbers start at 1 but the kinds at 0, so kind 0 counts here and kind 9 in
        /// totalNotifs10Clicked.
        /// </summary>
        public IntMetric totalNotifs1Clicked = new();
        public IntMetric totalNotifs2Clicked = new();
        public IntMetric totalNotifs3Clicked = new();
        public IntMetric totalNotifs4Clicked = new();
        public IntMetric totalNotifs5Clicked = new();
        public IntMetric totalNotifs6Clicked = new();
        public IntMetric totalNotifs7Clicked = new();
        public IntMetric totalNotifs8Clicked = new();
        public IntMetric totalNotifs9Clicked = new();
        public IntMetric totalNotifs10Clicked = new();

        /// <summary>Counts a launch from a reminder of that kind; unknown kinds are ignored.</summary>
        public void AddTo(LocalNotificationType type)
        {
            // Every kind below Count needs a field at its position, so a new kind beyond the tenth
            // needs a new field at the end.
            if (type is >= 0 and < LocalNotificationType.Count)
                ((IntMetric)Fields[(int)type].Metric).Add(1);
        }
    }

    /// <summary>Answers to the rating prompt.</summary>
    public sealed class RateUs : MetricTable
    {
        public IntMetric shown = new();
        public IntMetric dismissed = new();
        public IntMetric thumbsUp = new();
        public IntMetric thumbsDown = new();
    }

    /// <summary>
    /// With the list empty, neither the session dump nor the player dump sends anything until Init
    /// runs again. The tables themselves keep their values until Init replaces them.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics() => metricTables = [];
}
