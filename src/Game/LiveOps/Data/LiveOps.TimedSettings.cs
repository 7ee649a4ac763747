namespace Emberway;

public sealed partial class LiveOps
{
    public sealed class TimedSettings : LiveOpsTable
    {
        public ServerTimeSpan timeSpan = new();
        public float monsterXPMult;
        public float goldMult;
        public bool useEnergyCostModifier;
        public int energyCostZoneId;
        public float energyCostModifier;
        public MapModeDifficulty energyCostDifficulty;
    }
}
