namespace Emberway;

public class MerchantShopFile : BaseDataFile
{
    public int merchRefreshGemCostPer10Min = 5;
    public int merchRefreshGemCostMax = 10;
    public MerchantShopDef[] defs = [];

    /// <summary>The price in gems for new stock before the time is over. It depends on the remaining time, in steps of ten minutes.</summary>
    public int RefreshCost(TimeSpan timeLeft) =>
        Math.Min(Math.Max(1, (int)Math.Ceiling(timeLeft.TotalMinutes / 10)) * merchRefreshGemCostPer10Min, merchRefreshGemCostMax);
}
