namespace Emberway;

public sealed class PurchaseIAPShopGearRequest : AuthenticatedServerRequest
{
    public int gearIndex;
}
