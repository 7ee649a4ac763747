namespace Emberway;

/// <summary>What the game counts about itself. All but the player's table begin empty at every start.</summary>
public static partial class OrvMetrics
{
    public static Player player = Made<Player>();
    public static Sessions session = Made<Sessions>();
    public static Ads ads = Made<Ads>();
    public static TapsAndSinks tapsAndSinks = Made<TapsAndSinks>();
    public static PushNotifs pushNotifs = Made<PushNotifs>();
    public static RateUs rateUs = Made<RateUs>();
    public static Raids raids = Made<Raids>();
    public static SpecialEvent specialEvent = Made<SpecialEvent>();
    public static SpecialEventPurchases specialEventPurchases = Made<SpecialEventPurchases>();

    /// <summary>The session tables in the order in which they are sent.</summary>
    public static MetricTable[] metricTables = [];

    public static Player? PlayerMetrics => PlatformManager.saveData?.playerData.playerMetrics;

    public static void Init(Player? savedPlayerMetrics)
    {
        TakePlayer(savedPlayerMetrics);
        player.lastSentIngameTime = 0;
        session = Made<Sessions>();
        ads = Made<Ads>();
        tapsAndSinks = Made<TapsAndSinks>();
        pushNotifs = Made<PushNotifs>();
        rateUs = Made<RateUs>();
        raids = Made<Raids>();
        specialEvent = Made<SpecialEvent>();
        specialEventPurchases = Made<SpecialEventPurchases>();
        metricTables = [session, ads, tapsAndSinks, pushNotifs, raids, rateUs, specialEvent, specialEventPurchases];
        if (PlayerMetrics is not { } saved)
            return;
        session.totalSessions.Add(1);
        saved.totalSessions.Add(1);
    }

    /// <summary>Another profile has been taken: from now on its table counts, and none of the time before.</summary>
    public static void TakePlayer(Player? saved)
    {
        player = saved ?? new Player();
        player.Init();
        player.lastSentIngameTime = (int)Clock.RealTime;
    }

    public static T Made<T>() where T : MetricTable, new()
    {
        var table = new T();
        table.Init();
        return table;
    }
}
