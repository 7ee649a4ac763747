namespace Emberway;

public sealed class PurchaseIAPShopGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The shelf was filled anew, and nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopGearInst[] gear = [];
    public long newGoldBalance;
    public long newGemBalance;

    /// <summary>The player's already.</summary>
    public GearInstance? newGear;
}
