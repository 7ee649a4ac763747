namespace Emberway;

public sealed class BlessingActivateRequest : AuthenticatedServerRequest
{
    public int blessingId;

    /// <summary>The sales of the shop's offer. The alchemist, who has prices of his own, leaves it empty.</summary>
    public SalesDef? salesDef;

    public bool freeUse;
}
