namespace Emberway;

public sealed class PurchaseIAPKeyItemRequest : AuthenticatedServerRequest
{
    public IAPShopKeyItemType iapType;
    public int iapId;

    /// <summary>The sale that the player saw. What counts is the one that is on.</summary>
    public SalesDef? salesDef;
}
