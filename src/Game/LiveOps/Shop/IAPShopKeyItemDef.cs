/*
 * Describes a key item's offer and works out today's price: the first running sale takes
 * saleAmount percent off, with the cut rounded down, so cost 99 at 20 percent gives 80.
 */
namespace Emberway;

public class IAPShopKeyItemDef
{
    public int id;
    public int keyItemId;
    public CurrencyType currencyType = CurrencyType.Gem;
    public int cost;
    public string iconImage = "";
    public string NameToken = "";
    public string DescToken = "";
    public int AddedValue;
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>A sale makes it cheaper, but never free.</summary>
    public int TodaysCost => salesDef.sales.Find(sale => sale.timeSpans.IsActive) is { } sale ? Math.Max(1, cost - (int)(sale.saleAmount / 100f * cost)) : cost;
}
