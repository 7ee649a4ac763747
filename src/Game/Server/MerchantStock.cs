namespace Emberway;

/// <summary>A merchant's goods until he has others.</summary>
public sealed class MerchantStock
{
    public int expiresUnixTimestamp;
    public ServerMerchantData goods = new();
}
