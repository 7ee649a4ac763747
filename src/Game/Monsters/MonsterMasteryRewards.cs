namespace Emberway;

public class MonsterMasteryRewards
{
    public MonsterMasteryRewardType tier1Reward = MonsterMasteryRewardType.None;
    public MonsterMasteryRewardType tier2Reward = MonsterMasteryRewardType.None;
    public MonsterMasteryRewardType tier3Reward = MonsterMasteryRewardType.None;

    public MonsterMasteryRewardType OfTier(int tier) =>
        tier switch
        {
            1 => tier1Reward,
            2 => tier2Reward,
            3 => tier3Reward,
            _ => MonsterMasteryRewardType.None,
        };
}
