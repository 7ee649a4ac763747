namespace Emberway;

public class MysteryChestReward
{
    public MysteryChestRewardType type;
    public int weight;
    public MysteryChestRewardValue value = new();
    public MysteryChestGearReward[] bonusGearRewards = [];
    public MysteryChestItemReward[] items = [];
}
