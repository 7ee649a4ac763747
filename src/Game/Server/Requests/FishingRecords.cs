namespace Emberway;

// Buying lures from a remote server; here merchants sell them.

public sealed class PurchaseLureRequest : AuthenticatedServerRequest
{
    public int lureId;
}

public sealed class PurchaseLureResponse : BaseServerResponse
{
    public long newGoldBalance;
    public long newGemBalance;
    public ItemInst? newLures;
    public bool success;
}
