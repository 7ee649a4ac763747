namespace Emberway;

public sealed class PurchaseIAPKeyItemResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The player's already.</summary>
    public KeyItemInst? newKeyItemInst;

    public long newGoldBalance;
    public long newGemBalance;
}
