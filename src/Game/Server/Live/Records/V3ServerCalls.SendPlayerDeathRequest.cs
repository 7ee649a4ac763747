namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class SendPlayerDeathRequest : AuthenticatedServerRequest_V3
    {
        public int areaId;
        public int areaDifficulty;
        public int raidId = -1;
        public int raidFloor = -1;
        public int playerStartLevel;
        public int playerEndLevel;
        public int runSeconds;
        public bool killedByBoss;
        public bool killedByMonster;
    }
}
