namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class FetchGameDataResponse : BaseServerResponse_V3
    {
        public SupportGiftData[] supportGifts = [];

        /// <summary>None keeps the catalogue that the game has.</summary>
        public IAPShopDataFile? iapShopDataFile;

        public LiveOps? liveOpsInstance;
    }
}
