namespace Emberway;

public sealed class PurchaseIAPShopItemResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The shelf was filled anew, and nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopItemInst[] items = [];

    /// <summary>The player's already.</summary>
    public RewardData? rewardData;
}
