namespace Emberway;

/// <summary>The merchant of a shop and the current stock.</summary>
public sealed class MerchantContent : UIRequest
{
    public MerchantShopDef? merchantDef;
    public SyncMerchantResponse? merchantResponse;

    /// <summary>When the stock was received, in seconds since the game was started.</summary>
    public float syncTime;

    public static MerchantContent Of(SyncMerchantResponse stock) =>
        new()
        {
            merchantDef = DefManager.GetMerchDef(stock.merchantData.merchantId),
            merchantResponse = stock,
            syncTime = (float)Clock.RealTime,
        };
}
