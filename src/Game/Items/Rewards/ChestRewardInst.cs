namespace Emberway;

/// <summary>An opened chest and its contents.</summary>
public sealed class ChestRewardInst
{
    public int chestDefId;
    public int level;
    public RewardData rewardData = new();
}
