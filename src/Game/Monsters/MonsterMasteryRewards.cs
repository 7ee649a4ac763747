namespace Emberway;

public class MonsterMasteryRewards
{
    public MonsterMasteryRewardType tier1Reward = MonsterMasteryRewardType.None;
    public MonsterMasteryRewardType tier2Reward = MonsterMasteryRewardType.None;
    public MonsterMasteryRewardType tier3Reward = MonsterMasteryRewardType.None;
}
