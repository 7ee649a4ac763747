namespace Emberway;

public sealed class PurchaseIAPShopItemRequest : AuthenticatedServerRequest
{
    public int itemIndex;
}
