namespace Emberway;

public sealed class PurchaseIAPShopChestResponse : BaseServerResponse
{
    public bool success;

    /// <summary>True when the shop's goods had expired and were replaced; nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopChestInst[] chests = [];
    public IAPShopChestInst? freeChest;
    public long newGoldBalance;
    public long newGemBalance;

    /// <summary>The contents of the chest, already granted.</summary>
    public RewardData? rewards;
}
