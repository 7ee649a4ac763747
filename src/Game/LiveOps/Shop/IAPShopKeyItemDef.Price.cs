namespace Emberway;

public partial class IAPShopKeyItemDef
{
    /// <summary>A sale makes it cheaper, but never free.</summary>
    public int TodaysCost => salesDef.sales.Find(sale => sale.timeSpans.IsActive) is { } sale ? Math.Max(1, cost - (int)(sale.saleAmount / 100f * cost)) : cost;
}
