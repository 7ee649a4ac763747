namespace Emberway;

public class IAPShopGoldItemDef : IIAPShopItem
{
    public int id;
    public int gemCost;
    public int goldAmount;
    public string iconImage = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>Includes the bonus of a sale.</summary>
    public int TodaysAmount => salesDef.Enlarge(goldAmount);

    public string GetIAPShopName() => Game.TEXT($"iap_gold_bundle_name_{id}");

    public string GetIAPShopSpriteName() => iconImage;

    public int GetIAPShopCost() => gemCost;

    public string GetIAPShopCurrencyQuantity() => salesDef.Mark("+" + TodaysAmount.ToCommaString());

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
