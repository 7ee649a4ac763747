/*
 * Describes an offer that sells an amount of energy for gems.
 */
namespace Emberway;

public class IAPShopEnergyItemDef
{
    public int id;
    public int gemCost;
    public int energyAmount;
    public string iconImage = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();
}
