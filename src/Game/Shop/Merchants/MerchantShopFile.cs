namespace Emberway;

public class MerchantShopFile : BaseDataFile
{
    public int merchRefreshGemCostPer10Min = 5;
    public int merchRefreshGemCostMax = 10;
    public MerchantShopDef[] defs = [];

    /// <summary>The price in gems for new stock before the time is over. It depends on the whole minutes left, in steps of ten.</summary>
    public int RefreshCost(TimeSpan timeLeft) =>
        Math.Min(Math.Max(1, ((int)timeLeft.TotalMinutes + 9) / 10) * merchRefreshGemCostPer10Min, merchRefreshGemCostMax);

    public override void ProcessDataForDefEditor() => Sort(defs, def => def.id);
}
