namespace Emberway;

// Lures as a remote server would sell them; here they are merchants' goods.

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
