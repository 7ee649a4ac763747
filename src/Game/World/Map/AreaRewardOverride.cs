/*
 * Plain data for one reward: its type, def id and count.
 */
namespace Emberway;

public sealed class AreaRewardOverride
{
    public RewardType rewardType;
    public int defId;
    public int count;
}
