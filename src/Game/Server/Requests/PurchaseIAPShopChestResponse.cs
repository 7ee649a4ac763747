namespace Emberway;

public sealed class PurchaseIAPShopChestResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The shelf was filled anew, and nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopChestInst[] chests = [];
    public IAPShopChestInst? freeChest;
    public long newGoldBalance;
    public long newGemBalance;

    /// <summary>What lay in it; the player's already.</summary>
    public RewardData? rewards;
}
