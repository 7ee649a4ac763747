namespace Emberway;

public partial class RaidReward : OrvDefinition
{
    public int raidID;
    public int distance;
    public StarMilestone.Unlock unlockType;
    public int rewardDefId;
    public int rewardAmount;
    public RaidReward.DistType distType;
}
