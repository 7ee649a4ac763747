namespace Emberway;

public sealed class PurchaseIAPKeyItemRequest : AuthenticatedServerRequest
{
    public IAPShopKeyItemType iapType;
    public int iapId;

    /// <summary>The sale that the player saw. The server uses the one that is currently active.</summary>
    public SalesDef? salesDef;
}
