namespace Emberway;

public sealed class PurchaseIAPShopGearResponse : BaseServerResponse
{
    public bool success;

    /// <summary>True when the shop's goods had expired and were replaced; nothing was bought.</summary>
    public bool regenerated;

    public int expireUnixTimestamp;
    public IAPShopGearInst[] gear = [];
    public long newGoldBalance;
    public long newGemBalance;

    /// <summary>The bought gear, already granted.</summary>
    public GearInstance? newGear;
}
