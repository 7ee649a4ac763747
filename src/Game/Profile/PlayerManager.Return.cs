namespace Emberway;

/// <summary>Rewards for returning after several days; they grow with the time away.</summary>
public static partial class PlayerManager
{
    const int SecondsAnHour = 3600;

    /// <summary>The reward for returning. It has been granted, but not been shown yet.</summary>
    public static RewardData? pendingReturnRewardData;

    /// <summary>Called at the start, before the time of this visit is stored.</summary>
    public static void WelcomeBack()
    {
        var rules = DefManager.globalPlayerDataFile.returnRewards;
        var hours = (ServerManager.CurrentUnixTime - Data.latestUnixTimeStamp) / SecondsAnHour;
        if (Data.latestUnixTimeStamp == 0 || hours < rules.minHours)
            return;
        var share = Math.Clamp((float)(hours - rules.minHours) / Math.Max(1, rules.maxHours - rules.minHours), 0, 1);
        var chosen = rules.items.Length == 0 ? null : rules.items[Utils.Array.Weights([.. rules.items.Select(item => item.weight)])];
        pendingReturnRewardData = new RewardData
        {
            valid = true,
            gold = Grown(rules.minBaseGold, rules.maxBaseGold, rules.goldGrowth),
            items = chosen is null
                ? []
                : [new ItemInst { itemDefId = chosen.itemDefId, count = Grown(chosen.minBaseAmount, chosen.maxBaseAmount, chosen.growth) }],
        };
        Data.latestUnixTimeStamp = ServerManager.CurrentUnixTime;
        pendingReturnRewardData.Grant();

        int Grown(int least, int most, float growth) => (int)(float.Lerp(least, most, share) + growth * (PlayerLevel - 1));
    }
}
