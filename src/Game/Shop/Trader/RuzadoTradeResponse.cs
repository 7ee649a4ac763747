namespace Emberway;

public sealed class RuzadoTradeResponse : BaseServerResponse
{
    public bool success;
    public RuzadoTradeInst? trade;

    /// <summary>The reward. It has been granted, and the price has been paid.</summary>
    public RewardData reward = new();

    /// <summary>True when the offers had expired; the response then contains the new ones.</summary>
    public bool refreshed;

    public RuzadoInstData? ruzadoData;
}
