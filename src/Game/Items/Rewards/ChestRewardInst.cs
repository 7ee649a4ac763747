namespace Emberway;

/// <summary>A chest that was opened, and what lay in it.</summary>
public sealed class ChestRewardInst
{
    public int chestDefId;
    public int level;
    public RewardData rewardData = new();
}
