namespace Emberway;

public class MerchantShopFile : BaseDataFile
{
    public int merchRefreshGemCostPer10Min = 5;
    public int merchRefreshGemCostMax = 10;
    public MerchantShopDef[] defs = [];

    /// <summary>Gems for other goods at once: by each ten minutes that have begun.</summary>
    public int RefreshCost(TimeSpan timeLeft) =>
        Math.Min(Math.Max(1, (int)Math.Ceiling(timeLeft.TotalMinutes / 10)) * merchRefreshGemCostPer10Min, merchRefreshGemCostMax);
}
