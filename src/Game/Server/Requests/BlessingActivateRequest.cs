namespace Emberway;

public sealed class BlessingActivateRequest : AuthenticatedServerRequest
{
    public int blessingId;

    /// <summary>From the hub's shop. The alchemist has prices of his own.</summary>
    public bool fromShop;

    /// <summary>The sales of the shop's offer.</summary>
    public SalesDef? salesDef;

    public bool freeUse;
}
