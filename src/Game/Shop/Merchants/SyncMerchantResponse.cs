namespace Emberway;

public sealed class SyncMerchantResponse : BaseServerResponse
{
    public ServerMerchantData merchantData = new();
    public bool success;

    /// <summary>The merchant has nothing else to sell, so no new goods were paid.</summary>
    public bool soldOut;
}
