namespace Emberway;

public sealed class BlessingActivateRequest : AuthenticatedServerRequest
{
    public int blessingId;

    /// <summary>True for a purchase in the hub's shop; the alchemist has other prices.</summary>
    public bool fromShop;

    /// <summary>The sale that applies to the shop's offer.</summary>
    public SalesDef? salesDef;

    public bool freeUse;
}
