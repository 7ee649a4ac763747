namespace Emberway;

public sealed partial class LiveOps
{
    public sealed class Raid : LiveOpsTable
    {
        public int raidId;
        public string raidBGSprite = "Events/event_1";
        public string raidTabIcon = "";

        /// <summary>Its start, as text, names this raid among all others.</summary>
        public ServerTimeSpan timeSpan = new();

        public int difficultyBase = 10;
        public float difficultyGrowth = 2;
        public float difficultyStep;
        public float difficultyStepGrowth;
        public int bossFloorSpawn = 5;
        public float xpMultiplier = 1;
        public float goldMultiplier = 1;
        public bool showsAdWheel;
        public string wheelLootTable = "";
        public int skippedAdWheelsInterstitial;
        public int adFirstShowFloor = 5;
        public int adShowNextFloors = 5;
        public int minPlayerLevelEntry = 10;
        public int raidEntryCost = 20;
        public List<RaidReward> overrideBestRewards = [];
        public List<RaidReward> overrideTotalRewards = [];
        public SpecialEvent[] specialEvent = [];

        public string Name => MapRaids.GetDefOfId(raidId)?.Name ?? "";
    }
}
