/*
 * Describes an offer that sells a blessing, referenced by id, for gems.
 */
namespace Emberway;

public class IAPShopBlessingDef
{
    public int id;
    public int gemCost;
    public int blessingDefId;
    public string iconName = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();
}
