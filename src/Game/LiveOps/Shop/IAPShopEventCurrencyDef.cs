namespace Emberway;

public class IAPShopEventCurrencyDef : IIAPShopItem
{
    public int id;
    public int gemCost;
    public int currencyAmount;

    /// <summary>Empty is the currency of the festival that runs.</summary>
    public string iconImage = "";

    /// <summary>Empty is what the festival calls it.</summary>
    public string nameToken = "";

    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>With what a sale adds to it.</summary>
    public int TodaysAmount => salesDef.Enlarge(currencyAmount);

    public string GetIAPShopName() => Game.TEXT(nameToken != "" ? nameToken : SpecialEvent.Instance?.currencyToken ?? "ui_common_event_currency");

    public string GetIAPShopSpriteName() => iconImage != "" ? iconImage : SpecialEvent.Instance?.currency.GetLargeIconName() ?? "";

    public int GetIAPShopCost() => gemCost;

    public string GetIAPShopCurrencyQuantity() => salesDef.Mark("+" + TodaysAmount.ToCommaString());

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
