namespace Emberway;

public sealed class CollectMysteryChestBonusResponse : BaseServerResponse
{
    public bool success;
    public bool collected;

    /// <summary>The contents, already granted.</summary>
    public RewardData rewardData = new();
}
