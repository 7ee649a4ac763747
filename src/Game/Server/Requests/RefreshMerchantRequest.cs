namespace Emberway;

/// <summary>For other goods before their time.</summary>
public sealed class RefreshMerchantRequest : AuthenticatedServerRequest
{
    /// <summary>What the player was told that it costs.</summary>
    public int gemCost;

    public int merchantId;
    public int playerLevel;
}
