namespace Emberway;

public sealed partial class LiveOps
{
    public sealed class NewUpdateReward : LiveOpsTable
    {
        public int buildNumber;
        public List<LocalizedText> text = [];
        public List<RewardDef> rewards = [];
    }
}
