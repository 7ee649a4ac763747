namespace Emberway;

public sealed class PurchaseIAPShopItemResponse : BaseServerResponse
{
    public bool success;

    /// <summary>True when the shop's goods had expired and were replaced; nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopItemInst[] items = [];

    /// <summary>The bought items, already granted.</summary>
    public RewardData? rewardData;
}
