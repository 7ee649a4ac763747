namespace Emberway;

/// <summary>Buys new goods before the merchant's next regular change.</summary>
public sealed class RefreshMerchantRequest : AuthenticatedServerRequest
{
    /// <summary>The price that was shown to the player.</summary>
    public int gemCost;

    public int merchantId;
    public int playerLevel;
}
