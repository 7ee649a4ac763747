namespace Emberway;

public sealed class SyncMerchantResponse : BaseServerResponse
{
    public ServerMerchantData merchantData = new();
    public bool success;
}
