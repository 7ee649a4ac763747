/*
 * Ties a rarity and a weight to its possible costs.
 */
namespace Emberway;

public partial class MerchantGearChoiceDef
{
    public Rarity rarity;
    public int weight;
    public MerchantGearCostDef[] costs = [];
}
