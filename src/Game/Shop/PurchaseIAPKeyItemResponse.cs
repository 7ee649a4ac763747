namespace Emberway;

public sealed class PurchaseIAPKeyItemResponse : BaseServerResponse
{
    public bool success;

    /// <summary>The new key item, already granted.</summary>
    public KeyItemInst? newKeyItemInst;

    public long newGoldBalance;
    public long newGemBalance;
}
