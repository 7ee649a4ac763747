namespace Emberway;

public class MysteryChestRewardData
{
    public int numChests;
    public int resetTimeHours;
    public MysteryChestRewardValue rewardTime = new();
    public MysteryChestRewardValue guaranteedGold = new();
    public AmountChance[] rewardAmountWeights = [];
    public MysteryChestReward[] rewardWeights = [];
}
