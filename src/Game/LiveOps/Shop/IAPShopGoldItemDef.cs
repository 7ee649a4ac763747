/*
 * Describes an offer that sells an amount of gold for gems.
 */
namespace Emberway;

public class IAPShopGoldItemDef
{
    public int id;
    public int gemCost;
    public int goldAmount;
    public string iconImage = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();
}
