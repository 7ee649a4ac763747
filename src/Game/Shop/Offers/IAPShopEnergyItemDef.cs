namespace Emberway;

public class IAPShopEnergyItemDef : IIAPShopItem
{
    public int id;
    public int gemCost;
    public int energyAmount;
    public string iconImage = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    /// <summary>Includes the bonus of a sale.</summary>
    public int TodaysAmount => salesDef.Enlarge(energyAmount);

    public string GetIAPShopName() => Game.TEXT($"iap_energy_bundle_name_{id}");

    public string GetIAPShopSpriteName() => iconImage;

    public int GetIAPShopCost() => gemCost;

    public string GetIAPShopCurrencyQuantity() => salesDef.Mark("+" + TodaysAmount.ToCommaString());

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
