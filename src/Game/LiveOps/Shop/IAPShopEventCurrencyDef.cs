namespace Emberway;

public class IAPShopEventCurrencyDef
{
    public int id;
    public int gemCost;
    public int currencyAmount;
    public string iconImage = "";
    public string nameToken = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();
}
