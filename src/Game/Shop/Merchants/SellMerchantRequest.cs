namespace Emberway;

public sealed class SellMerchantRequest : AuthenticatedServerRequest
{
    public int merchantId;
    public MerchantItemType itemType;

    /// <summary>The id of the piece for gear; for everything else the id of its definition.</summary>
    public long itemId;

    public int count;
}
