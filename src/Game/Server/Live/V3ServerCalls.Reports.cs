namespace Emberway;

/// <summary>Reports that the game sends without waiting for a response.</summary>
public static partial class V3ServerCalls
{
    public static void PlayerMetricsDump(SendPlayerMetricsRequest request) => Tell("player/playerMetricsDump", request);

    public static void GeneralMetricsDump(SendMetricsRequest request) => Tell("player/generalMetricsDump", request);

    public static void GeneralPlayerDeath(SendPlayerDeathRequest request) => Tell("player/playerDeath", request);

    static void Tell(string endpoint, BaseServerRequest_V3 request) => OrvApiServer.SendRequest(endpoint, request, null, null);

    public static void SendRaidInfo()
    {
        var raid = LiveOps.inst?.raid;
        var progress = MapRaids.CurrentCompletion;
        var request = new SendRaidInfoRequest
        {
            platform = Platform,
            OS = Environment.OSVersion.VersionString,
            madeServerTimeConnection = UnbiasedTimeServer.IsValid,
            localUnixTime = ServerManager.GetTimeLeftUnix(Clock.UtcNow),
            liveOpsInstIsNull = LiveOps.inst is null,
            raidInstIsNull = raid is null,
            raidIsActive = LiveOps.RaidActive,
            currentUnixTime = ServerManager.CurrentUnixTime,
        };
        if (UnbiasedTimeServer.IsValid)
            request.serverUnixTime = ServerManager.GetTimeLeftUnix(UnbiasedTimeServer.Instance.NowUTC);
        if (raid is not null)
        {
            (request.raidId, request.raidStartTime) = (raid.raidId, raid.timeSpan.startTime);
            (request.raidSecondsLeft, request.raidSecondsUntil) = ((int)raid.timeSpan.TimeLeft.TotalSeconds, (int)raid.timeSpan.TimeUntil.TotalSeconds);
        }
        if (progress is not null)
            (request.raidEntryCount, request.raidTotalDist) = (progress.entryCount, (int)progress.totalDist);
        Tell("player/depositRaidInfo", request);
    }
}
