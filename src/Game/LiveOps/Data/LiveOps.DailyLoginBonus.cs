namespace Emberway;

public sealed partial class LiveOps
{
    public sealed class DailyLoginBonus : LiveOpsTable
    {
        /// <summary>One a day, then from the first again.</summary>
        public List<RewardDef> rewards =
        [
            new() { rewardType = RewardType.Gold, amount = 1250 },
            new() { rewardType = RewardType.Gems, amount = 5 },
            new() { rewardType = RewardType.HealthPotion, amount = 2 },
            new()
            {
                rewardType = RewardType.Relic,
                defId = 1,
                amount = 1,
            },
            new() { rewardType = RewardType.Gold, amount = 4500 },
            new()
            {
                rewardType = RewardType.Relic,
                defId = 8,
                amount = 1,
            },
            new() { rewardType = RewardType.Gems, amount = 15 },
        ];

        public List<CumulativeReward> cumulativeRewards =
        [
            new()
            {
                requiredDays = 14,
                reward = new() { rewardType = RewardType.Gold, amount = 25000 },
            },
            new()
            {
                requiredDays = 21,
                reward = new() { rewardType = RewardType.Gold, amount = 60000 },
            },
            new()
            {
                requiredDays = 30,
                reward = new() { rewardType = RewardType.Gold, amount = 125000 },
            },
        ];

        public sealed class CumulativeReward
        {
            public int requiredDays;
            public RewardDef? reward;
        }
    }
}
