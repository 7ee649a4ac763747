namespace Emberway;

/// <summary>A merchant's goods until the next change.</summary>
public sealed class MerchantStock
{
    public int expiresUnixTimestamp;
    public ServerMerchantData goods = new();
}
