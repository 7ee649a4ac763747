namespace Emberway;

public sealed class SellMerchantRequest : AuthenticatedServerRequest
{
    public int merchantId;
    public MerchantItemType itemType;

    /// <summary>The piece of gear itself; of everything else its kind.</summary>
    public long itemId;

    public int count;
}
