namespace Emberway;

public class RaidReward : OrvDefinition
{
    public int raidID;
    public int distance;
    public StarMilestone.Unlock unlockType;
    public int rewardDefId;
    public int rewardAmount;
    public RaidReward.DistType distType;

    public enum DistType
    {
        Best = 0,
        Total = 1,
    }
}
