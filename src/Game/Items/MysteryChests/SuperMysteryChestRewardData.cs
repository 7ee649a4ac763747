namespace Emberway;

public class SuperMysteryChestRewardData
{
    public int startBattleResetTimeHours;
    public MysteryChestRewardValue guaranteedGold = new();
    public AmountChance[] rewardAmountWeights = [];
    public MysteryChestReward[] rewardWeights = [];
}
