namespace Emberway;

/// <summary>The current free items of the shop, and which of them were collected.</summary>
public sealed class FreeItemsInst
{
    public const int TOTAL_OPS = 4;

    /// <summary>A longer remaining time means that the clock was set back.</summary>
    const int LongestWait = 86400;

    public int generatedTimestamp;
    public List<RewardDef> opportunities = [];
    public List<int> collectedIndexes = [];

    public static FreeItemsInst GenerateNew() =>
        new()
        {
            generatedTimestamp = ServerManager.CurrentUnixTime,
            opportunities = [.. DefManager.iapShopData.freeItems.possibleRewards.Take(TOTAL_OPS).Select(reward => reward.Clone())],
        };

    public bool HasCollected(int index) => collectedIndexes.Contains(index);

    /// <summary>The items can only be collected in order.</summary>
    public bool CanCollect(int index) => index < opportunities.Count && !HasCollected(index) && (index == 0 || HasCollected(index - 1));

    public void Collect(int index)
    {
        collectedIndexes.Add(index);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>The time until the items are replaced. Null until the first one is collected, since untouched items aren't replaced.</summary>
    public TimeSpan? TimeLeft =>
        collectedIndexes.Count == 0 ? null : ServerManager.GetTimeSpanUntil(generatedTimestamp + DefManager.iapShopData.freeItems.refreshTimer);

    public bool IsOver => opportunities.Count == 0 || TimeLeft is { TotalSeconds: <= 0 or > LongestWait };
}
