/*
 * Default free rewards and their refresh time, 14400 seconds or four hours, which FreeItemsInst
 * counts from when it generated the set.
 */
namespace Emberway;

public class FreeItemsDef
{
    public int refreshTimer = 14400;

    /// <summary>The first ones are offered.</summary>
    public List<RewardDef> possibleRewards =
    [
        new() { rewardType = RewardType.Gold, amount = 100 },
        new() { rewardType = RewardType.Gold, amount = 100 },
        new() { rewardType = RewardType.Gold, amount = 100 },
        new() { rewardType = RewardType.HealthPotion, amount = 1 },
    ];
}
