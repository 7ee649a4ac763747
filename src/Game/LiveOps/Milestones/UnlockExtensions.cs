/*
 * Maps what a star milestone unlocks to the matching reward type. Zone has no case here, so it
 * gives None, as does an undefined number.
 */
namespace Emberway;

public static class UnlockExtensions
{
    public static RewardType ToRewardType(this StarMilestone.Unlock unlock) =>
        unlock switch
        {
            StarMilestone.Unlock.Energy => RewardType.Energy,
            StarMilestone.Unlock.Relic => RewardType.Relic,
            StarMilestone.Unlock.Gems => RewardType.Gems,
            StarMilestone.Unlock.Gold => RewardType.Gold,
            StarMilestone.Unlock.Potion => RewardType.HealthPotion,
            _ => RewardType.None,
        };
}
