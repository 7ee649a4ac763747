namespace Emberway;

/// <summary>Whom the player deals with, and what lies on the counter.</summary>
public sealed class MerchantContent : UIRequest
{
    public MerchantShopDef? merchantDef;
    public SyncMerchantResponse? merchantResponse;

    /// <summary>When the stock was told, in seconds since the start.</summary>
    public float syncTime;

    public static MerchantContent Of(SyncMerchantResponse stock) =>
        new()
        {
            merchantDef = DefManager.GetMerchDef(stock.merchantData.merchantId),
            merchantResponse = stock,
            syncTime = (float)Clock.RealTime,
        };
}
