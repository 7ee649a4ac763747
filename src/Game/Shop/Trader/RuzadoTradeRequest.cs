namespace Emberway;

public sealed class RuzadoTradeRequest : AuthenticatedServerRequest
{
    /// <summary>The id of the set of offers that was shown to the player.</summary>
    public long tradeId;

    public int tradeDefId;
}
