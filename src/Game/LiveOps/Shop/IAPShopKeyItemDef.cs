namespace Emberway;

public partial class IAPShopKeyItemDef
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
}
