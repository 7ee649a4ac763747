namespace Emberway;

public static partial class V3ServerCalls
{
    /// <summary>What support wants to know when a raid is missing. Whole seconds; -1 is none.</summary>
    public sealed class SendRaidInfoRequest : AuthenticatedServerRequest_V3
    {
        public string platform = "";
        public string OS = "";
        public bool madeServerTimeConnection;
        public int serverUnixTime = -1;
        public int unbiasedUnixTime = -1;
        public int localUnixTime;
        public bool liveOpsInstIsNull;
        public bool raidInstIsNull;
        public int raidId = -1;
        public bool raidIsActive;
        public int currentUnixTime;
        public string raidStartTime = "---";
        public int raidSecondsLeft = -1;
        public int raidSecondsUntil = -1;
        public int raidEntryCount = -1;
        public int raidTotalDist = -1;
    }
}
