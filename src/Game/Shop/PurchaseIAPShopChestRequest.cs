namespace Emberway;

public sealed class PurchaseIAPShopChestRequest : AuthenticatedServerRequest
{
    public int chestIndex;
}
