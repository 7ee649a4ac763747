namespace Emberway;

public class MysteryChestReward
{
    public MysteryChestRewardType type;
    public int weight;

    /// <summary>The amount; of experience, the percentage of what the hero's level needs.</summary>
    public MysteryChestRewardValue value = new();
    public MysteryChestGearReward[] bonusGearRewards = [];
    public MysteryChestItemReward[] items = [];
}
