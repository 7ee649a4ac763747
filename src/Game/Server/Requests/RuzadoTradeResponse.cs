namespace Emberway;

public sealed class RuzadoTradeResponse : BaseServerResponse
{
    public bool success;
    public RuzadoTradeInst? trade;

    /// <summary>Granted already, and the price is paid.</summary>
    public RewardData reward = new();

    /// <summary>The offers were out of date; these are the new ones.</summary>
    public bool refreshed;

    public RuzadoInstData? ruzadoData;
}
