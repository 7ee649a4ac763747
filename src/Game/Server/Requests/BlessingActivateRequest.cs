namespace Emberway;

public sealed class BlessingActivateRequest : AuthenticatedServerRequest
{
    public int blessingId;

    /// <summary>From the hub's shop. The alchemist has other prices.</summary>
    public bool fromShop;

    /// <summary>The sales of the shop's offer.</summary>
    public SalesDef? salesDef;

    public bool freeUse;
}
