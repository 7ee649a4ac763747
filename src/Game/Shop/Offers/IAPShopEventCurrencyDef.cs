namespace Emberway;

public class IAPShopEventCurrencyDef : IIAPShopItem
{
    public int id;
    public int gemCost;
    public int currencyAmount;

    /// <summary>When empty, the icon of the current event's currency is used.</summary>
    public string iconImage = "";

    /// <summary>When empty, the name of the current event's currency is used.</summary>
    public string nameToken = "";

    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>Includes the bonus of a sale.</summary>
    public int TodaysAmount => salesDef.Enlarge(currencyAmount);

    public string GetIAPShopName() => Game.TEXT(nameToken != "" ? nameToken : SpecialEvent.Instance?.currencyToken ?? "ui_common_event_currency");

    public string GetIAPShopSpriteName() => iconImage != "" ? iconImage : SpecialEvent.Instance?.currency.GetLargeIconName() ?? "";

    public int GetIAPShopCost() => gemCost;

    public string GetIAPShopCurrencyQuantity() => salesDef.Mark("+" + TodaysAmount.ToCommaString());

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
