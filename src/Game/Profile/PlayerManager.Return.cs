namespace Emberway;

/// <summary>Something for who comes back after days: the longer, the more.</summary>
public static partial class PlayerManager
{
    const int SecondsAnHour = 3600;

    /// <summary>The player has it, and hasn't been told yet.</summary>
    public static RewardData? pendingReturnRewardData;

    /// <summary>At the start, before this visit is noted.</summary>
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
