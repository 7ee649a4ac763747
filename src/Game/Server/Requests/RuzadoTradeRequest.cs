namespace Emberway;

public sealed class RuzadoTradeRequest : AuthenticatedServerRequest
{
    /// <summary>The offers that the player saw.</summary>
    public long tradeId;

    public int tradeDefId;
}
